/*
 * Holds one control as a view that answers keys like a dialog when the control is a form.
 * PonControl() comes first: until it has run, both processors are null and the base class decides
 * size and keys. A form view also remembers the list it came from and the masters of that list at
 * that moment. GetListaDeAlta() compares them later, to tell whether the list still shows the
 * records of the same masters.
 */
#include "vcvistacliente.h"
#include "controls/vcpvcontrollista.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "shell/vcmainwindowdezazodaz.h"
#include <QKeyEvent>
#include <QScrollArea>
#include <QTimer>

void VCVistaCliente::PonControl(VCPVControl *pControl)
{
    m_pControl = pControl;
    if (pControl->EsTipoLista()) {
        setCentralWidget(pControl);
    } else {
        // Scrolls a form that is higher than the window, so that the window keeps its size.
        auto *pArea = new QScrollArea(this);
        pArea->setFrameShape(QFrame::NoFrame);
        pArea->setWidgetResizable(true);
        // Focus given to the area passes on to the form inside it.
        pArea->setFocusProxy(pControl);
        pArea->setWidget(pControl);
        setCentralWidget(pArea);
    }
    // m_nTipo: views number the kinds of controls from 1, with forms before grids. Charts are 0.
    const VCPVControl::Tipo eTipo = VCPVControl::Tipo(pControl->viewType());
    m_nTipo = eTipo == VCPVControl::DataViewForm ? 1 : eTipo == VCPVControl::DataViewGrid ? 2 : eTipo == VCPVControl::DataViewChart ? 0 : eTipo + 1;
}

VCProcesador *VCVistaCliente::GetProcesadorActivo() { return m_pControl ? m_pControl->GetProcesadorActivo() : nullptr; }
VCProcesador *VCVistaCliente::GetProcesadorInterno() { return m_pControl ? m_pControl->GetProcesadorInterno() : nullptr; }

QSize VCVistaCliente::sizeHint() const
{
    if (!m_pControl)
        return VCViewPVC::sizeHint();
    // A form gets the larger of its two hints in each direction, plus 4. Hints of 300x200 and
    // 320x150 give 324x204.
    if (!m_pControl->EsTipoLista())
        return m_pControl->sizeHint().expandedTo(m_pControl->minimumSizeHint()) + QSize(4, 4);
    constexpr int nBarra = 40, nAncho = 640, nAlto = 420;
    auto const *pColumnas = qobject_cast<VCMapRejillaTableView *>(m_pControl->GetWidgetMain());
    return {pColumnas ? pColumnas->CalculaAnchoOriginalMap() + nBarra : nAncho, nAlto};
}

// Escape closes the view later, when the key has been handled.
void VCVistaCliente::keyPressEvent(QKeyEvent *pEvento)
{
    // Enter on the number pad carries KeypadModifier, so that one is ignored. With Ctrl or Shift
    // the key isn't alone and goes to the base class.
    const bool bSola = !(pEvento->modifiers() & ~Qt::KeypadModifier);
    const bool bAcepta = bSola && (pEvento->key() == Qt::Key_Return || pEvento->key() == Qt::Key_Enter);
    if (!m_pControl || m_pControl->EsTipoLista() || (!bAcepta && !(bSola && pEvento->key() == Qt::Key_Escape))) {
        VCViewPVC::keyPressEvent(pEvento);
        return;
    }
    if (!bAcepta) {
        if (auto *pVentana = qobject_cast<VCMainWindowDezAzodaz *>(window()))
            QTimer::singleShot(0, this, [this, pVentana] { pVentana->closeView(this); });
        return;
    }
    m_pControl->PulsaBotonPorDefecto();
}

void VCVistaCliente::SetLista(VCPVControlLista *pLista)
{
    m_pLista = pLista ? pLista->GetDuenoDeLista() : nullptr;
    m_maestros = m_pLista ? m_pLista->GetDirsDeMaestros() : QList<unsigned int>();
}

VCPVControlLista *VCVistaCliente::GetListaDeAlta() const
{
    // The masters are compared in order with the saved ones: saved {7} and now {9} gives null. A
    // destroyed list has already turned m_pLista into null.
    return m_pLista && m_pLista->GetDirsDeMaestros() == m_maestros ? m_pLista.data() : nullptr;
}
