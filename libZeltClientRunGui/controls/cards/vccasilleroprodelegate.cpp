#include "vccasilleroprodelegate.h"
#include "catalogue/forms/formulario.h"
#include "controls/models/vcselloformulario.h"
#include "forms/vcpvcontrolformulario.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "vccasilleropromodel.h"
#include <QAbstractItemView>
#include <QElapsedTimer>
#include <QKeyEvent>
#include <QPainter>

VCCasilleroProDelegate::VCCasilleroProDelegate(VCCasilleroProModel *pModelo, QAbstractItemView *pVista, VCPVControl *pControl)
    : QItemDelegate(pVista)
    , m_pModelo(pModelo)
    , m_pVista(pVista)
    , m_pControl(pControl)
{
    m_pVista->viewport()->installEventFilter(this);
    m_reloj.setSingleShot(true);
    connect(&m_reloj, &QTimer::timeout, this, &VCCasilleroProDelegate::HazPendientes);
}

VCCasilleroProDelegate::~VCCasilleroProDelegate() = default;

// --- Pictures ----------------------------------------------------------------------------------------------------------

void VCCasilleroProDelegate::Caduca()
{
    m_nEpoca++;
    m_pVista->viewport()->update();
}

// Returns the cached picture, even if a newer one must be drawn. Null if there is no record or no picture yet.
QPixmap VCCasilleroProDelegate::GetDibujo(QModelIndex const &index, QSize const &size) const
{
    bool bPendiente = false;
    VCClientFicha const *pFicha = m_pModelo->GetFichaLeida(index, bPendiente);
    VCCasilla const *pCasilla = pFicha || bPendiente ? m_casillas.object(m_pModelo->GetDir(index)) : nullptr;
    const bool bAlDia = pCasilla && pFicha && pCasilla->size == size && pCasilla->nEpoca == m_nEpoca
        && pCasilla->registro == pFicha->m_pRegistro->GetBuffer();
    if (pFicha && !bAlDia) {
        if (!m_pendientes.contains(m_pModelo->GetPundir(index)))
            m_pendientes.append(m_pModelo->GetPundir(index));
        m_reloj.start(0);
    }
    return pCasilla ? pCasilla->dibujo : QPixmap();
}

// Draws the picture of a card. False: handlers of the form have deleted the view.
bool VCCasilleroProDelegate::HazDibujo(unsigned int nLugar)
{
    const QModelIndex index = m_pModelo->GetIndex(nLugar);
    const QRect rect = m_pVista->visualRect(index);
    bool bPendiente = false;
    VCClientFicha *pFicha = rect.intersects(m_pVista->viewport()->rect()) ? m_pModelo->GetFichaLeida(index, bPendiente) : nullptr;
    if (!m_pSello)
        m_pSello = std::make_unique<VCSelloFormulario>(m_pModelo->GetFormulario());
    if (!pFicha || m_pSello->FaltaAlgo(*m_pModelo->GetLista(), pFicha, int(nLugar)))
        return true;                                      // the card is painted again when the data have been read
    const unsigned int nDir = m_pModelo->GetDir(index);
    const qreal dEscala = m_pVista->devicePixelRatioF();
    auto pCasilla = std::make_unique<VCCasilla>(VCCasilla {QPixmap(), rect.size(), pFicha->m_pRegistro->GetBuffer(), m_nEpoca});
    const QPointer<QObject> este(this);
    pCasilla->dibujo = m_pSello->Pinta(*m_pModelo->GetLista(), nDir, rect.size(), dEscala);
    if (!este)
        return false;
    // The cache must have room for several screens. Otherwise cards on the screen would remove each other from it.
    const auto coste = [dEscala](QSize const &size) { return int(size.width() * size.height() * dEscala * dEscala) / 256 + 1; };
    m_casillas.setMaxCost(3 * coste(m_pVista->viewport()->size() + 2 * rect.size()));
    m_casillas.insert(nDir, pCasilla.release(), coste(rect.size()));
    m_pVista->viewport()->update(rect);
    return true;
}

void VCCasilleroProDelegate::HazPendientes()
{
    constexpr int nTurno = 12;                            // milliseconds; then the event loop continues
    if (std::exchange(m_bHaciendo, true))
        return;                                           // a handler of the form processes events
    QElapsedTimer turno;
    turno.start();
    while (!m_pendientes.isEmpty() && turno.elapsed() < nTurno) {
        if (!HazDibujo(m_pendientes.takeFirst()))
            return;
    }
    m_bHaciendo = false;
    if (!m_pendientes.isEmpty())
        m_reloj.start(0);
}

// The picture fills its cell. The edge is cut off to leave a gap between the cards.
void VCCasilleroProDelegate::paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    VCMapObjeto const *pFormulario = m_pModelo->GetFormulario();
    if (!pFormulario) {
        QItemDelegate::paint(pPintor, opcion, index);
        return;
    }
    constexpr qreal dBorde = 3.5, dRadio = 6;
    const QRectF tarjeta = QRectF(opcion.rect).adjusted(dBorde, dBorde, -dBorde, -dBorde);
    const bool bElegida = opcion.state & QStyle::State_Selected, bFoco = opcion.state & QStyle::State_HasFocus;
    QColor realce = opcion.palette.color(QPalette::Active, QPalette::Highlight);
    pPintor->fillRect(opcion.rect, opcion.palette.window());                 // covers the view's own highlight of selected cells
    pPintor->save();
    pPintor->setRenderHint(QPainter::Antialiasing);
    if (m_pModelo->GetDir(index)) {
        const QPixmap dibujo = GetDibujo(index, opcion.rect.size());
        pPintor->setPen(QPen(bElegida ? realce : opcion.palette.color(QPalette::Midlight).darker(112), 1));
        pPintor->setBrushOrigin(opcion.rect.topLeft());
        pPintor->setBrush(dibujo.isNull() ? QBrush(GetColorFondoFormulario(pFormulario).getColor(QPalette::Active)) : QBrush(dibujo));
        pPintor->drawRoundedRect(tarjeta, dRadio, dRadio);
    }
    if (bElegida || bFoco) {
        pPintor->setPen(bFoco ? QPen(realce, 2) : QPen(Qt::NoPen));
        realce.setAlpha(bElegida ? 28 : 0);
        pPintor->setBrush(realce);
        pPintor->drawRoundedRect(tarjeta, dRadio, dRadio);
    }
    pPintor->restore();
}

// --- Editing -----------------------------------------------------------------------------------------------------------

VCPVControlFormulario *VCCasilleroProDelegate::GetEditor() const { return m_pEditor; }

QWidget *VCCasilleroProDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    const unsigned int nDir = m_pModelo->GetDir(index);
    if (!nDir || !m_pModelo->GetFormulario())
        return nullptr;
    std::unique_ptr<VCProcesadorFichaClient> pFicha(static_cast<VCProcesadorFichaClient *>(m_pModelo->GetLista()->CrearProcesadorFichaMismaTabla()));
    pFicha->InitObjetoMain(m_pModelo->GetFormulario());
    auto pEditor = std::make_unique<VCPVControlFormulario>(pParent);
    pEditor->setWindowFlags(Qt::SubWindow);               // Tab doesn't leave the form
    if (m_pControl && m_pControl->GetTransaccion().EstaAbierta())
        pEditor->UneTransaccion(m_pControl->GetTransaccion());
    if (!pFicha->GetFicha()->Leer(nDir) || !pEditor->InitOrigenFicha(pFicha.release()))
        return nullptr;
    pEditor->setFocusToFirst();
    // ConectaDespues(): the form is still working when it emits these signals.
    using F = VCPVControlFormulario;
    auto *pEste = const_cast<VCCasilleroProDelegate *>(this);
    VCEsperaServidor::ConectaDespues(pEditor.get(), &F::aceptado, this, [pEste] { pEste->Cierra(); });
    VCEsperaServidor::ConectaDespues(pEditor.get(), &F::cancelado, this, [pEste] { pEste->Cierra(); });
    VCEsperaServidor::ConectaDespues(pEditor.get(), &F::signalAceptado, this, [this](unsigned int nDir) { emit fichaModificada(nDir); });
    VCEsperaServidor::ConectaDespues(pEditor.get(), &F::signalEliminado, this, [this](unsigned int nDir) { emit fichaBorrada(nDir); });
    m_pEditor = pEditor.release();
    return m_pEditor;
}

// Unlocks the record at once, because the next editor may need to lock it.
void VCCasilleroProDelegate::destroyEditor(QWidget *pEditor, QModelIndex const &index) const
{
    if (pEditor == m_pEditor)
        std::exchange(m_pEditor, nullptr)->SueltaFicha();
    QItemDelegate::destroyEditor(pEditor, index);
}

void VCCasilleroProDelegate::updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &) const
{
    pEditor->setGeometry(opcion.rect);
}

static bool GuardaEditor(VCCasilleroProDelegate const &delegado, VCPVControlFormulario *pEditor)
{
    if (pEditor->TerminaEdicion(VCPVControl::eMira) != VCPVControl::eSigue)
        return true;
    if (!pEditor->doAltaModificacion())
        return false;
    emit delegado.fichaModificada(pEditor->GetDir());
    return true;
}

// Called when another card becomes the current one without a click.
void VCCasilleroProDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *, QModelIndex const &) const
{
    GuardaEditor(*this, static_cast<VCPVControlFormulario *>(pEditor));
}

bool VCCasilleroProDelegate::Guarda()
{
    if (m_pEditor && !GuardaEditor(*this, m_pEditor)) {
        if (QWidget *pCampo = m_pEditor ? m_pEditor->focusWidget() : nullptr)
            pCampo->setFocus(Qt::OtherFocusReason);       // a click outside has taken the focus
        return false;
    }
    Cierra();
    return true;
}

void VCCasilleroProDelegate::Cierra()
{
    if (!m_pEditor)
        return;
    const bool bFoco = m_pEditor->isAncestorOf(m_pVista->window()->focusWidget());
    emit closeEditor(m_pEditor, NoHint);
    if (bFoco)
        m_pVista->setFocus(Qt::OtherFocusReason);
}

static bool LlevaAOtraTarjeta(int nTecla)
{
    switch (nTecla) {
    case Qt::Key_Up: case Qt::Key_Down: case Qt::Key_Left: case Qt::Key_Right:
    case Qt::Key_PageUp: case Qt::Key_PageDown: case Qt::Key_Home: case Qt::Key_End: return true;
    default: return false;
    }
}

// Handles keys that the form's widgets haven't used. A click outside the form saves and closes it, and
// so do keys for the view, such as arrows. If it can't be saved, it stays open. Ignores all other
// events, because the focus moves inside the form.
bool VCCasilleroProDelegate::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto == m_pVista->viewport())
        return m_pEditor && pEvento->type() == QEvent::MouseButtonPress && !Guarda();
    if (pObjeto != m_pEditor || pEvento->type() != QEvent::KeyPress)
        return false;
    auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
    const bool bIntro = pTecla->key() == Qt::Key_Return || pTecla->key() == Qt::Key_Enter;
    if (pTecla->key() == Qt::Key_Escape)
        Cierra();
    else if (pTecla->key() == Qt::Key_Backtab || (bIntro && pTecla->modifiers() & Qt::ControlModifier))
        Guarda();
    else if (bIntro)
        m_pEditor->PulsaBotonPorDefecto();
    else
        return LlevaAOtraTarjeta(pTecla->key()) && !Guarda();
    return true;
}
