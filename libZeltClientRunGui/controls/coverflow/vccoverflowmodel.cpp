/*
 * Feeds a cover flow with items, titles and pictures from the list model. Changes of the model are
 * passed on to the view, while the view's picture requests are queued and served by a timer in
 * short turns, so that scrolling isn't held up. A picture is delivered only when its data have
 * been read; a title may wait for the server if the caller allows it.
 */
#include "vccoverflowmodel.h"
#include "controls/models/vcselloformulario.h"
#include "graphics/vccoverflow.h"
#include "model/values/vcdato.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include <QElapsedTimer>
#include <QPointer>
#include <QScopedValueRollback>

VCCoverFlowModel::VCCoverFlowModel(VCCoverFlow *pVista)
    : m_pVista(pVista)
{
    using M = QAbstractItemModel;
    // The view keeps this function and may outlive the model; it then gets empty titles.
    pVista->m_titulo = [este = QPointer(this)](int nFila, bool bEsperar) { return este ? este->GetTitulo(nFila, bEsperar) : QString(); };
    connect(this, &M::modelReset, this, &VCCoverFlowModel::Rellena);
    connect(this, &M::layoutChanged, this, &VCCoverFlowModel::Rellena);
    // The last row is included: rows 3 to 5 are 3 items.
    connect(this, &M::rowsInserted, pVista, [pVista](QModelIndex const &, int nPrimera, int nUltima) { pVista->InsertItems(nPrimera, nUltima - nPrimera + 1); });
    connect(this, &M::rowsRemoved, pVista, [pVista](QModelIndex const &, int nFila) { pVista->RemoveItemAt(nFila); });
    connect(this, &M::dataChanged, pVista, [pVista](QModelIndex const &desde, QModelIndex const &hasta) { pVista->RenuevaImagenes(desde.row(), hasta.row()); });
    connect(pVista, &VCCoverFlow::needImage, this, [this](int nFila) {
        // A repeated request moves to the end instead of being there twice: 4, 5, 4 leaves 5, 4,
        // and 4 is drawn first. The timer of 0 ms lets a burst of requests gather before any is
        // served.
        m_pedidas.removeOne(nFila);
        m_pedidas.append(nFila);
        m_servicio.start(0);
    });
    m_servicio.setSingleShot(true);
    connect(&m_servicio, &QTimer::timeout, this, &VCCoverFlowModel::SirvePedidas);
}

VCCoverFlowModel::~VCCoverFlowModel() = default;

void VCCoverFlowModel::Init(VCProcesadorListaClient *pLista, VCFormula const *pTitulo, QString const &szCampoDibujo, VCMapObjeto const *pFormulario)
{
    // Title, field and form are set before the base class receives the list, so that they are
    // ready when the view asks for items.
    m_pTitulo = pTitulo;
    m_campoDibujo = VCCampoLista(pLista->GetMapTabla(), szCampoDibujo);
    m_pSello.reset(pFormulario ? new VCSelloFormulario(pFormulario) : nullptr);
    pLista->m_nLeerPorDelante = 256;                      // other records are read when they are shown
    VCListProModel::Init(pLista, QString());
}

void VCCoverFlowModel::Rellena()
{
    // Waiting requests contain row numbers of the old contents, so they are dropped before the
    // items are replaced.
    m_pedidas.clear();
    m_pVista->RemoveAllItems();
    m_pVista->AddItems(GetCuenta());
}

QString VCCoverFlowModel::GetTitulo(int nFila, bool bEsperar) const
{
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const VCMainSucursalRunData::SoloMuestra muestra;
    bool bPendiente;
    const bool bLeer = bEsperar && !m_bSinServidor;
    // Only the first call may wait for the server; the second takes just records that have already
    // been read.
    VCClientFicha *pFicha = bLeer ? GetFichaAt(index(nFila, 0)) : GetFichaLeida(index(nFila, 0), bPendiente);
    // No record and a row still unread means that the server didn't reply. The flag is reset once
    // control is back in the event loop, so a search through many rows waits only once, and a
    // later one tries again.
    if (bLeer && !pFicha && !m_pLista->EstaLeida(unsigned(nFila))) {
        m_bSinServidor = true;
        QTimer::singleShot(0, this, [this] { m_bSinServidor = false; });
    }
    if (!pFicha)
        return QString();
    // The position is put back on return, so calculating a title doesn't change the current
    // record.
    const QScopedValueRollback<int> lugar(m_pLista->GetPropietario()->m_nDirActual, nFila);      // for sysListPos
    QString szNombre;
    if (!m_pTitulo)
        pFicha->m_pRegistro->GetCampoNombre(szNombre);
    // Without a formula the title is the record's name; an empty formula gives an empty title.
    return m_pTitulo && !m_pTitulo->IsEmpty() ? m_pLista->CalcularFormula(*m_pTitulo).GetTexto() : szNombre;
}

// Draws requested pictures for a short time. The view requests the others again when it is repainted.
void VCCoverFlowModel::SirvePedidas()
{
    constexpr int nTurno = 12;                            // milliseconds
    const QPointer<VCCoverFlowModel> este(this);
    // The queue is emptied first, so requests that arrive during the drawing wait for the next
    // turn. The time is checked between pictures, hence a slow one can exceed the limit.
    QList<int> pedidas = std::exchange(m_pedidas, {});
    QElapsedTimer reloj;
    for (reloj.start(); este && !pedidas.isEmpty() && !reloj.hasExpired(nTurno);)
        Sirve(pedidas.takeLast());
    if (este && !pedidas.isEmpty())
        m_pVista->update();
}

// Draws a picture. While some of its data are being read, does nothing: the row is repainted when they have been read.
void VCCoverFlowModel::Sirve(int nFila)
{
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const QPointer<VCCoverFlow> pVista(m_pVista);
    bool bPendiente;
    VCClientFicha *pFicha = GetFichaLeida(index(nFila, 0), bPendiente);
    QImage imagen;
    if (pFicha && m_pSello) {
        bPendiente = m_pSello->FaltaAlgo(*m_pLista, pFicha, nFila);
        if (!bPendiente)
            imagen = m_pSello->Pinta(*m_pLista, GetDir(index(nFila, 0)), pVista->GetSizeImagen(), pVista->devicePixelRatioF()).toImage();
    } else if (pFicha && m_campoDibujo.EsDibujo()) {
        // Only object fields need a separate load; other pictures are taken from the record at
        // once.
        bPendiente = m_campoDibujo.EsObjeto() && !m_campoDibujo.CargaObjeto(*pFicha, *m_pLista, nFila, 0);
        if (!bPendiente)
            imagen = m_campoDibujo.GetImagen(*m_pLista, nFila, 0);
    }
    // An empty image is delivered too, for example if there is neither a form nor a picture field.
    if (pVista && !bPendiente)
        pVista->SetImageItem(nFila, imagen);
}
