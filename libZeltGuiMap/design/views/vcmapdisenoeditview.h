#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class QActionGroup;
class QScrollArea;
class VCAvisoTablas;
class VCTrackerContenedor;

// Base of the designers of forms and reports: the toolbar "Maquetar", the clipboard, and
// notices of the changes in a tracker.
class VCMapDisenoEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    // Returns the tracker that commands are for. Null while a report has no active section.
    virtual VCTrackerContenedor *GetTrackerActivo() const = 0;

    void OnViewCreated() override;
    void SetSoloLectura(bool bSoloLectura) override;
    void Cortar() override;
    void Copiar() const override;
    void Pegar(bool bRenombrar) override;
    bool IsCopiarEnabled() const override;
    bool IsPegarEnabled() const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    // Moves pasted controls so that users can see and reach them. Other views that paste controls call this,
    // too. Ignores objects that aren't controls.
    static void ColocaPegados(QList<VCMapObjeto *> const &pegados);

protected:
    VCMapDisenoEditView(VCMapObjeto *pObjeto, QToolBar *pBarraNuevos, QWidget *pParent, Qt::WindowFlags flags);

    virtual QList<VCTrackerContenedor *> GetTrackers() const = 0;
    virtual void OnMapControlAdded(VCMapObjeto *pControl);
    // Moves a new group box or layout to its place in the order of the controls. False: another kind of control.
    static bool PonEnSuOrden(VCMapObjeto *pControl);
    virtual void UpdateUserInterface();

    // Call this for each tracker, after it has got its container.
    void ConectaTracker(VCTrackerContenedor *pTracker, int nFilaAnchoContenedor);
    // Creates a tool: the next click or drag creates a control.
    QAction *CreateActionNuevoControl(QIcon const &icono, QString const &szTexto, int nTipo, int nSubtipo = 0);
    // False: no tracker shows the object as a control.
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
        int nControles;                                  // needs at least so many selected controls
    };
    QList<AccionMaquetar> m_aAccionesMaquetar;
    VCAvisoTablas *m_pAviso;
    QAction *m_pActionGrid;
    QAction *m_pActionDimCtrls;
    QAction *m_pActionNinguno;
    bool m_bHayElegidos = false;
};
