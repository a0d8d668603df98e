/*
 * Builds a QAction from a map object and limits double clicks on buttons. The constructor copies
 * name, icon, texts, shortcut and current state once; later only the enabled and visible states
 * follow the object, through signalRun. The button functions are independent of the class and work
 * through a shared event filter.
 */
#include "vcrunaction.h"
#include "catalogue/frames/action.h"
#include <QEvent>
#include <QIcon>
#include <QWidget>

VCRunAction::VCRunAction(VCMapObjeto const *pAction, QObject *pParent) : QAction(pAction->GetNombre(), pParent)
{
    setData(QVariant::fromValue(pAction));
    QIcon icono;
    GetIconoAction(pAction, icono);
    if (!icono.isNull())
        setIcon(icono);
    // Skips empty texts, so that QAction goes on deriving the tooltip and the icon text from the
    // name.
    const auto pon = [this](void (QAction::*pon)(QString const &), QString const &szTexto) {
        if (!szTexto.isEmpty())
            (this->*pon)(szTexto);
    };
    pon(&QAction::setToolTip, GetTextoDeTooltipAction(pAction));
    pon(&QAction::setStatusTip, GetTextoDeEstadoAction(pAction));
    pon(&QAction::setIconText, GetTextoDeIconoAction(pAction));
    pon(&QAction::setWhatsThis, GetTextoDeAyudaAction(pAction));
    if (TieneTeclaAceleradoraAction(pAction))
        setShortcut(GetKeySequenceQtAction(pAction));
    setEnabled(pAction->TieneEstadoRun(VCMapObjeto::Habilitado));
    setVisible(pAction->TieneEstadoRun(VCMapObjeto::Visible));
    connect(pAction, &VCMapObjeto::signalRun, this, &VCRunAction::onSignalRun);
}

void VCRunAction::onSignalRun(int nSignal)
{
    // 0 enables, 1 disables, 2 shows and 3 hides; other values change nothing.
    if (nSignal == 0 || nSignal == 1)
        setEnabled(nSignal == 0);
    else if (nSignal == 2 || nSignal == 3)
        setVisible(nSignal == 2);
}

// --- Double clicks -----------------------------------------------------------------------------------------------------

namespace {
struct VCUnClic : QObject
{
    // Returning true swallows the event. Qt sends it instead of the second press, so the button
    // never goes down again and the second release causes no click.
    bool eventFilter(QObject *, QEvent *pEvento) override { return pEvento->type() == QEvent::MouseButtonDblClick; }
};
}

void EscuchaUnClic(QWidget *pBoton)
{
    // The filter has no state, so one object serves all buttons.
    static VCUnClic unClic;
    pBoton->installEventFilter(&unClic);
}

void EscuchaUnClic(QWidget *pBoton, VCMapObjeto const *pAction)
{
    switch (GetComandoAction(pAction)) {
    case EMIComandoAction::DispararSenal:                 // such a button may be a key of a keypad
    case EMIComandoAction::EditarPegar:
    case EMIComandoAction::ListaQuitarSeleccionado:
    case EMIComandoAction::VentanaCerrar:
    case EMIComandoAction::VentanaPanelAnterior:
    case EMIComandoAction::VentanaPanelSiguiente: break;
    default: EscuchaUnClic(pBoton);
    }
}
