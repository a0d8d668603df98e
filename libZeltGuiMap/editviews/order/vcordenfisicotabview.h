#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/windows/vcview.h"
#include <QMainWindow>

class QItemSelection;
class QTabWidget;
class VCAction;
class VCOrdenFisicoView;

// Lists the sub-objects of an object, with a tab for each kind. If the object is a sub-object itself, the first tab lists
// its siblings. Users can create, move, delete, copy and paste them here. Other views make the undo steps from the notices.
class VCOrdenFisicoTabView : public QMainWindow, public VCView
{
    Q_OBJECT
public:
    explicit VCOrdenFisicoTabView(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }
    bool PosicionaObjetoEnVista(VCMapObjeto const *pObjeto);
    void SetSoloLectura(bool bSoloLectura);                  // also read-only while the box may not be changed

    bool HayMapObjetosSeleccionados() const;
    bool GetMapObjetosSeleccionados(QList<VCMapObjeto *> &objetos) const;
    bool EsSubObjetoSeleccionadoBorrable() const;

    virtual void Cortar();
    void Copiar() const;
    void Pegar(bool bRenombrar);
    bool IsCopiarEnabled() const { return HayMapObjetosSeleccionados(); }
    bool IsPegarEnabled() const { return GetDestinoPegar(); }

    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void Activated(VCMapObjeto *pMapObjeto);
    void SelectionChanged(QItemSelection const &elegidas, QItemSelection const &dejadas);

public slots:
    void SetMapObjeto(VCMapObjeto *pMapObjeto);              // an object without kinds of sub-objects is shown in its parent
    void UpdateUserInterface();
    void OnSubirSubobjetosSelect();
    void OnBajarSubobjetosSelect();
    void OnAnyadirSubobjeto();
    void OnSubobjetoNuevo(QAction *pAction);                 // an action from the menu of OnAnyadirSubobjeto()
    void OnBorrarSubobjeto(bool bPedirConfirmacion = true);
    void OnPadreSubobjeto();
    void onVerTabText(bool bVer);

protected:
    bool EsEditable() const;
    VCOrdenFisicoView *GetVistaActual() const;               // null without tabs

    VCAction *m_pActionPadre;                                // hidden by default
    VCAction *m_pActionSubir, *m_pActionBajar, *m_pActionAnyadir, *m_pActionBorrar;

private:
    using Lista = std::pair<VCMapObjeto *, EMITipoMapObjeto>;            // parent, kind of its sub-objects

    void CreateActionsAndToolbar();
    QList<Lista> GetAltas() const;
    bool PideLenguaje(int &nLenguaje);
    VCMapObjeto *GetDestinoPegar() const;

    QList<Lista> GetListas() const;
    Lista GetLista(int nTab) const;
    VCOrdenFisicoView *GetVista(int nTab) const;
    void OlvidaOtrasSelecciones(VCOrdenFisicoView const *pVista);
    void ActualizaTabs();
    int AddTab(VCMapObjeto *pObjeto, EMITipoMapObjeto eTipo, int nPosicion);

    static bool m_bVerTexto;                                 // tabs show texts, in all windows
    QTabWidget *m_pTabs;
    QToolBar *m_pToolBar;
    QMenu *m_pMenuNuevos;
    VCObjetoVivo m_pMapObjeto;
    VCObjetoVivo m_pPadre;                                   // shown instead if m_pMapObjeto is deleted
    bool m_bSoloLectura = false;
    bool m_bMostrando = false;                               // SetMapObjeto() is running
};
