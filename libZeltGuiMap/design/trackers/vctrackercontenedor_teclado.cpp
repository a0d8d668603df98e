/*
 * Turns key presses into changes of the selection, of the selected controls or of the container's
 * size. OnTecla decides who handles a key: it returns true if the key is used up and false if
 * others may have it. Changes to several controls are left to m_gestor, while selection changes
 * made here are announced here. Arrow keys share one undo step, which stays open between calls and
 * is marked by m_bPasoDeFlechas.
 */
#include "geometriadiseno.h"
#include "vctrackercontenedor.h"
#include <QKeyEvent>

bool VCTrackerContenedor::OnTecla(QKeyEvent const *pTecla)
{
    if (pTecla->key() == Qt::Key_Escape)
        return OnEscape();
    // During a drag all keys but Escape are swallowed, because a change to the selection or the
    // controls would invalidate the rubber bands.
    if (m_eGesto != eSinGesto)
        return true;
    const Qt::KeyboardModifiers modificadores = pTecla->modifiers();
    if (modificadores & Qt::AltModifier)
        return false;
    if (pTecla->matches(QKeySequence::SelectAll)) {
        for (auto const &pFantasma : m_fantasmas)
            m_gestor.AddTracker(pFantasma.get());
        AnunciaSeleccion();
        return true;
    }
    switch (const int nTecla = pTecla->key()) {
    case Qt::Key_Tab:
    case Qt::Key_Backtab:
        if (m_fantasmas.empty() || modificadores & Qt::ControlModifier)
            return false;
        ChangeTrackerToNextControl(nTecla == Qt::Key_Backtab || modificadores & Qt::ShiftModifier ? -1 : 1);
        return true;
    case Qt::Key_Left:
    case Qt::Key_Right:
    case Qt::Key_Up:
    case Qt::Key_Down:
        // Without a selection, the arrows act only with Shift, and then they resize the container.
        if (!EsEditable() || !(m_gestor.GetTrackerLider() || modificadores & Qt::ShiftModifier))
            return false;                                // the scroll area handles the key
        OnFlecha(nTecla == Qt::Key_Left || nTecla == Qt::Key_Right ? Qt::Horizontal : Qt::Vertical,
                 nTecla == Qt::Key_Left || nTecla == Qt::Key_Up ? -1 : 1, modificadores);
        return true;
    case Qt::Key_Return:
    case Qt::Key_Enter:
        if (m_eOperacion != eNuevoControl)
            return false;
        CreaControl(QRect(GetLugarLibre(), QSize(0, 0)));
        return true;
    case Qt::Key_Delete:
        m_gestor.RemoveAll();
        return true;
    case Qt::Key_F7:
        m_gestor.ResizeControlesToContent();
        return true;
    default:
        return false;
    }
}

// Cancels only one of these: the drag, the tool or the selection.
bool VCTrackerContenedor::OnEscape()
{
    // With both a tool and a selection, the first Escape drops the tool and the second one clears
    // the selection.
    if (m_eGesto != eSinGesto)
        CancelaGesto();
    else if (m_eOperacion != eNinguna)
        SetOperacionNinguna();
    else if (m_gestor.GetTrackerLider())
        SeleccionaMapControles({});
    else
        return false;
    return true;
}

QString VCTrackerContenedor::GetTextoRedimensionar() const
{
    return tr("Redimensionar %1").arg(m_pContenedor->GetMapObjetoContenedor()->GetIdentificador().GetTexto());
}

// A key that repeats makes a single undo step.
void VCTrackerContenedor::OnFlecha(Qt::Orientation orientacion, int nSentido, Qt::KeyboardModifiers modificadores)
{
    const bool bSize = modificadores & Qt::ShiftModifier;
    const bool bLargo = modificadores & Qt::ControlModifier || m_pContenedor->IsGridEnabled();
    const int nPixels = nSentido * (bLargo ? GeometriaDiseno::PasoGrid : 1);
    const bool bControles = m_gestor.GetTrackerLider();
    // Only the first key opens the step and gives it its text. Later keys join it until it is
    // closed, for example by CancelaGesto at the next mouse press.
    if (!m_bPasoDeFlechas) {
        AbrePaso(!bControles ? GetTextoRedimensionar()
                 : bSize     ? VCWidgetTrackerGestor::tr("Redimensionar") : VCWidgetTrackerGestor::tr("Mover"));
        m_bPasoDeFlechas = true;
    }
    if (!bControles)
        PonSizeContenedor(m_pContenedor->size() + (orientacion == Qt::Horizontal ? QSize(nPixels, 0) : QSize(0, nPixels)));
    else if (bSize)
        m_gestor.ResizeTrackers(orientacion, nPixels);
    else
        m_gestor.DesplazaTrackers(orientacion, nPixels);
    AsomaLider();
    Repinta();
}

// If several controls are selected, makes the next of them the leader. Otherwise selects the next control of the container.
void VCTrackerContenedor::ChangeTrackerToNextControl(int nSentido)
{
    // The index wraps around: of 5 controls, 4 is followed by 0, and 0 is preceded by 4. With
    // nothing selected n is -1, which leads forwards to 0. Backwards the formula would give 3, so
    // the last index is returned directly. nTotal must not be 0, which OnTecla ensures.
    const auto siguiente = [nSentido](int n, int nTotal) { return n < 0 && nSentido < 0 ? nTotal - 1 : (n + nSentido + nTotal) % nTotal; };
    QList<VCWidgetTracker *> const &trackers = m_gestor.GetTrackers();
    VCWidgetTracker *pLider = m_gestor.GetTrackerLider();
    if (trackers.size() > 1) {
        m_gestor.SetTrackerLider(trackers.at(siguiente(trackers.indexOf(pLider), trackers.size())));
        AsomaLider();
        return AnunciaSeleccion();
    }
    // The index comes from the container's list but is used in m_fantasmas, so both must have the
    // same order.
    const int nActual = pLider ? m_pContenedor->GetControles().indexOf(pLider->GetFantasma()->m_pControl) : -1;
    SeleccionaMapControles({m_fantasmas.at(size_t(siguiente(nActual, int(m_fantasmas.size()))))->GetMapObjeto()});
}
