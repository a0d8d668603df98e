#pragma once
#include <QtGlobal>

class VCMainWindow;

// Second base of everything that shows part of the project: it hears of every change that another view makes.
// GUI thread only. A view belongs to the main window that was current when it was made.
class VCView
{
public:
    // Notices come in pairs, before and after the change. The first argument is the map object or its container;
    // numbers travel as pointers to int.
    enum EHint {
        eHintAntesInsertar, eHintInsertado,
        eHintAntesModificar, eHintModificado,
        eHintAntesEliminar, eHintEliminado,
        eHintAntesOrdenFisico, eHintOrdenFisico,
        eHintAntesDeshacerObjeto, eHintDeshechoObjeto,       // undo and redo send these without a sender
        eHintAntesDeshacerProyecto, eHintDeshechoProyecto,
        eHintAntesHistoricos, eHintHistoricos,               // the plural links of all tables are made anew
    };

    VCView();
    virtual ~VCView();

    virtual void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6);

    // Reaches every view but the sender; a null sender reaches all.
    static void NotificaUpdate(VCView *pEmisor, int nHint, void *p1 = nullptr, void *p2 = nullptr, void *p3 = nullptr,
                               void *p4 = nullptr, void *p5 = nullptr, void *p6 = nullptr);

private:
    Q_DISABLE_COPY(VCView)
    friend class VCMainWindow;
    VCMainWindow *m_pMainWindow = nullptr;                   // whose list holds this view; null once that window is gone
};
