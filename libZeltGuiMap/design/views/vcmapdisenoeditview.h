#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class QActionGroup;
class QScrollArea;
class VCAvisoTablas;
class VCTrackerContenedor;

// What the designers of forms and reports share: the toolbar "Maquetar", the clipboard and the notices of their trackers.
class VCMapDisenoEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    // The one that the commands act on; null while a report has no active section.
    virtual VCTrackerContenedor *GetTrackerActivo() const = 0;

    void OnViewCreated() override;
    void SetSoloLectura(bool bSoloLectura) override;
    void Cortar() override;
    void Copiar() const override;
    void Pegar(bool bRenombrar) override;
    bool IsCopiarEnabled() const override;
    bool IsPegarEnabled() const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    // Where one can see and reach them, whoever has pasted them. What isn't a control stays as it is.
    static void ColocaPegados(QList<VCMapObjeto *> const &pegados);

protected:
    VCMapDisenoEditView(VCMapObjeto *pObjeto, QToolBar *pBarraNuevos, QWidget *pParent, Qt::WindowFlags flags);

    virtual QList<VCTrackerContenedor *> GetTrackers() const = 0;
    virtual void OnMapControlAdded(VCMapObjeto *pControl);
    static bool PonEnSuOrden(VCMapObjeto *pControl);     // a new one among those there were; true for group boxes and layouts
    virtual void UpdateUserInterface();

    // For each tracker, when it has its container.
    void ConectaTracker(VCTrackerContenedor *pTracker, int nFilaAnchoContenedor);
    // A tool: its control is made by the next click or drag.
    QAction *CreateActionNuevoControl(QIcon const &icono, QString const &szTexto, int nTipo, int nSubtipo = 0);
    // False for an object that no tracker shows as a control.
    bool ActualizaMapControl(VCMapObjeto const *pControl, int nFila, EPropiedadComun eComun);

    QScrollArea *m_pScrollArea;
    QToolBar *m_pToolBarMaquetar;
    QToolBar *m_pToolBarNuevos;
    QActionGroup *m_pGrupoNuevos;

private:
    void CreateActionsMaquetar();
    void CreateActionsGrid();
    void AplicaAjustes(VCTrackerContenedor *pTracker) const;
    void SetOperacionNinguna();
    void NotificaFilas(VCMapObjeto *pObjeto, std::initializer_list<int> filas);
    static QPoint GetDesplazamiento(QList<VCMapObjeto *> const &controles);
    static void DesplazaMOControl(VCMapObjeto *pControl, QPoint const &paso);

    struct AccionMaquetar
    {
        QAction *pAction;
        int nControles;                                  // that it needs selected
    };
    QList<AccionMaquetar> m_aAccionesMaquetar;
    VCAvisoTablas *m_pAviso;
    QAction *m_pActionGrid;
    QAction *m_pActionDimCtrls;
    QAction *m_pActionNinguno;
    bool m_bHayElegidos = false;
};
