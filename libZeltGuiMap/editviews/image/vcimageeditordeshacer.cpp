/*
 * Keeps the undo history of a canvas in a QUndoStack, bounded by steps and by bytes, and offers it
 * as actions with menus. A stroke is recorded in three phases: BeginAddOperacionDeshacer() opens
 * it, CalculaRectanguloDeshacer() saves squares before they are painted over, and
 * EndAddOperacionDeshacer() makes one step of them. Operations on the whole picture call
 * AddOperacionDeshacer() before they change it. Changes of the stack's index update the canvas's
 * modified flag and the actions.
 */
#include "vcimageeditordeshacer.h"
#include "shell/vcgestorrecursos.h"
#include "vcimageeditorcanvas.h"

VCImageEditorDeshacer::VCImageEditorDeshacer(VCImageEditorCanvas *pCanvas) : QObject(pCanvas), m_pCanvas(pCanvas)
{
    // QUndoStack accepts a limit just while it is empty.
    m_pila.setUndoLimit(nMaximoPasos);
    connect(&m_pila, &QUndoStack::indexChanged, this, [this](int nHechos) {
        m_ePendiente = VCImageEditorOperacion::eNinguna;         // ends a stroke: its squares are outdated
        // nHechos is the number of steps in effect. Once old steps have been dropped, 0 no longer
        // means the original picture, so the flag stays set.
        m_pCanvas->m_bModificada = nHechos > 0 || m_bDesbordada;
        UpdateActions();
        emit Changed();
    });
}

VCImageEditorDeshacer::~VCImageEditorDeshacer()
{
    // Destroying the stack clears it, which would emit indexChanged and run the lambda on a canvas
    // that is itself being destroyed.
    m_pila.blockSignals(true);
}

// --- Recording -----------------------------------------------------------------------------------------------------------

void VCImageEditorDeshacer::BeginAddOperacionDeshacer(EOperacionImagen eOperacion)
{
    // Turns a stroke that is still open into a step of its own.
    EndAddOperacionDeshacer();
    m_ePendiente = eOperacion;
    m_rectPendiente = QRect();
    m_cuadros.clear();
}

void VCImageEditorDeshacer::CalculaRectanguloDeshacer(QRect const &rect)
{
    constexpr int nLado = 64;
    QImage const &imagen = m_pCanvas->GetImagen()->GetImage();
    const QRect dentro = rect & imagen.rect();
    m_rectPendiente |= dentro;
    // Rounds down to the grid of squares: columns 70 to 130 need those at 64 and 128.
    for (int y = dentro.top() / nLado * nLado; y <= dentro.bottom(); y += nLado) {
        for (int x = dentro.left() / nLado * nLado; x <= dentro.right(); x += nLado) {
            // The [] operator inserts a null image for a new square. A square saved earlier in the
            // stroke is kept, because it holds the pixels from before the stroke.
            if (QImage &cuadro = m_cuadros[{x, y}]; cuadro.isNull())
                cuadro = imagen.copy(QRect(x, y, nLado, nLado) & imagen.rect());
        }
    }
}

void VCImageEditorDeshacer::EndAddOperacionDeshacer()
{
    // Resets the pending operation first, so a further call finds nothing to close.
    const EOperacionImagen eOperacion = std::exchange(m_ePendiente, VCImageEditorOperacion::eNinguna);
    if (eOperacion == VCImageEditorOperacion::eNinguna)
        return;
    QVector<VCImageEditorOperacion::Trozo> trozos;
    for (auto it = m_cuadros.cbegin(); it != m_cuadros.cend(); ++it) {
        const QRect cuadro(QPoint(it.key().first, it.key().second), it->size()), usado = cuadro & m_rectPendiente;
        // Keeps just the part inside the stroke's bounding rectangle. For the square at x = 64 and
        // a stroke starting at x = 70, the copy starts at column 6 of the square.
        trozos.append({usado.topLeft(), usado == cuadro ? *it : it->copy(usado.translated(-cuadro.topLeft()))});
    }
    m_cuadros.clear();
    Apila(new VCImageEditorOperacion(m_pCanvas, eOperacion, VCImageEditorOperacion::eTrozos, trozos));
}

void VCImageEditorDeshacer::AddOperacionDeshacer(EOperacionImagen eOperacion, bool bEntera)
{
    using O = VCImageEditorOperacion;
    EndAddOperacionDeshacer();
    Apila(new O(m_pCanvas, eOperacion, bEntera ? O::eImagenEntera : O::CalculaTipoInfoDeshacer(eOperacion)));
}

void VCImageEditorDeshacer::Apila(VCImageEditorOperacion *pOperacion)
{
    // Makes room first, so that the new step itself isn't among those that can be dropped.
    HazSitio(pOperacion->GetBytes());
    // At the limit, the push deletes the oldest step and with it the way back to the original
    // picture.
    m_bDesbordada |= m_pila.index() >= nMaximoPasos;
    m_pila.push(pOperacion);
}

// QUndoStack can't delete its oldest steps on request, so this clears the stack and pushes the steps that fit again.
void VCImageEditorDeshacer::HazSitio(qint64 nBytes)
{
    int nPrimera = m_pila.index();
    // Walks from the newest step back while the total fits. With a limit of 100, a new step of 30
    // and older ones of 50, 40 and 20, it keeps 20 and 40 and drops 50. Undone steps aren't
    // counted, as the push discards them.
    while (nPrimera > 0 && (nBytes += GetOperacion(nPrimera - 1)->GetBytes()) <= nMaximoBytes)
        nPrimera--;
    if (nPrimera == 0)
        return;
    QList<VCImageEditorOperacion *> quedan;
    // clear() deletes the steps, so those that stay are duplicated beforehand.
    for (int n = nPrimera; n < m_pila.index(); n++)
        quedan.append(GetOperacion(n)->Duplica());
    // Set before clear(), whose indexChanged would otherwise mark the picture as unmodified.
    m_bDesbordada = true;
    m_pila.clear();
    for (VCImageEditorOperacion *pOperacion : qAsConst(quedan))
        m_pila.push(pOperacion);
}

// Unlike HazSitio(), this includes the steps that can be redone.
qint64 VCImageEditorDeshacer::GetBytes() const
{
    qint64 nBytes = 0;
    for (int n = 0; n < m_pila.count(); n++)
        nBytes += GetOperacion(n)->GetBytes();
    return nBytes;
}

// --- Undo and redo -------------------------------------------------------------------------------------------------------

void VCImageEditorDeshacer::Deshacer(int nNivel)
{
    // An open stroke becomes a step and is then the first to be undone. A negative nNivel goes
    // back as far as possible.
    EndAddOperacionDeshacer();
    for (; nNivel != 0 && m_pila.canUndo() && !m_pCanvas->EsSoloLectura(); nNivel--)
        m_pila.undo();
}

void VCImageEditorDeshacer::Rehacer(int nNivel)
{
    EndAddOperacionDeshacer();
    for (; nNivel != 0 && m_pila.canRedo() && !m_pCanvas->EsSoloLectura(); nNivel--)
        m_pila.redo();
}

void VCImageEditorDeshacer::UpdateActions()
{
    emit EnableDeshacerChanged(m_pila.canUndo() && !m_pCanvas->EsSoloLectura());
    emit EnableRehacerChanged(m_pila.canRedo() && !m_pCanvas->EsSoloLectura());
    // Without a step the text is empty, and trimmed() removes the space left over.
    emit TextoDeshacerChanged((tr("Deshacer") + QLatin1Char(' ') + m_pila.undoText()).trimmed());
    emit TextoRehacerChanged((tr("Rehacer") + QLatin1Char(' ') + m_pila.redoText()).trimmed());
}

QAction *VCImageEditorDeshacer::CreaAction(bool bDeshacer, QObject *pParent)
{
    using D = VCImageEditorDeshacer;
    auto *pAction = new VCActionDeshacer(this, bDeshacer, pParent);
    connect(pAction, &QAction::triggered, this, [this, bDeshacer] { bDeshacer ? Deshacer() : Rehacer(); });
    connect(this, bDeshacer ? &D::TextoDeshacerChanged : &D::TextoRehacerChanged, pAction, &VCActionDeshacer::SetTextSlot);
    connect(this, bDeshacer ? &D::EnableDeshacerChanged : &D::EnableRehacerChanged, pAction, &QAction::setEnabled);
    // Runs after the connections, so that the new action receives the current text and state.
    UpdateActions();
    return pAction;
}

VCActionDeshacer::VCActionDeshacer(VCImageEditorDeshacer *pDeshacer, bool bDeshacer, QObject *pParent)
    : QAction(pParent), m_menu(pDeshacer, bDeshacer)
{
    setIcon(GetGestorRecursos()->GetIcono(bDeshacer ? VCGestorRecursos::tg_deshacer : VCGestorRecursos::tg_rehacer));
    // setMenu() doesn't take ownership; the menu is a member and lives as long as the action.
    setMenu(&m_menu);
}

VCMenuDeshacer::VCMenuDeshacer(VCImageEditorDeshacer *pDeshacer, bool bDeshacer) : m_pDeshacer(pDeshacer), m_bDeshacer(bDeshacer)
{
    // The entries are rebuilt each time the menu opens, so they match the stack at that moment.
    connect(this, &QMenu::aboutToShow, this, &VCMenuDeshacer::UpdateItems);
    connect(this, &QMenu::triggered, this, &VCMenuDeshacer::OnAction);
}

void VCMenuDeshacer::UpdateItems()
{
    clear();
    const int nHechos = m_pDeshacer->GetPila()->index();
    // Lists the nearest step first and ends when GetOperacion() returns null. With 5 of 7 steps
    // done, undo shows indexes 4 down to 0 and redo shows 5 and 6. The stored n is the number of
    // steps up to and including that entry, which OnAction() passes on as the level.
    for (int n = 1; auto const *pOperacion = m_pDeshacer->GetOperacion(m_bDeshacer ? nHechos - n : nHechos + n - 1); n++)
        addAction(QIcon(pOperacion->GetIconoOperacion()), pOperacion->GetDescripcionOperacion())->setData(n);
}

void VCMenuDeshacer::OnAction(QAction *pAction)
{
    m_bDeshacer ? m_pDeshacer->Deshacer(pAction->data().toInt()) : m_pDeshacer->Rehacer(pAction->data().toInt());
}
