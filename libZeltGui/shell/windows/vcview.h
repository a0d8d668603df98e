#pragma once
#include <QtGlobal>

class VCMainWindow;

// Second base class of all views that show a part of the project. OnUpdateView() is called at every change that another
// view makes. GUI thread only. A view belongs to the main window that was current when the view was created.
class VCView
{
public:
    // Notices come in pairs, before and after a change. p1 is the map object or its
    // container; numbers are passed as pointers to int.
    enum EHint {
        eHintAntesInsertar, eHintInsertado,
        eHintAntesModificar, eHintModificado,
        eHintAntesEliminar, eHintEliminado,
        eHintAntesOrdenFisico, eHintOrdenFisico,
        eHintAntesDeshacerObjeto, eHintDeshechoObjeto,       // undo and redo send these with pEmisor null
        eHintAntesDeshacerProyecto, eHintDeshechoProyecto,
        eHintAntesHistoricos, eHintHistoricos,               // the plural links of all tables are created again
    };

    VCView();
    virtual ~VCView();

    virtual void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6);

    // Notifies all views except pEmisor, which may be null.
    static void NotificaUpdate(VCView *pEmisor, int nHint, void *p1 = nullptr, void *p2 = nullptr, void *p3 = nullptr,
                               void *p4 = nullptr, void *p5 = nullptr, void *p6 = nullptr);

private:
    Q_DISABLE_COPY(VCView)
    friend class VCMainWindow;
    VCMainWindow *m_pMainWindow = nullptr;                   // the window whose list contains this view; null once it is deleted
};
