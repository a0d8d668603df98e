/*
 * Joins two list views in a splitter, so that moving through the left one loads the linked records
 * into the right one. A change of row or a reset on the left ends in onChangeMaestroSelect(),
 * which first has the right half finish its edit, then loads the details and hands them to the
 * right model. m_nMaestro remembers whose details are shown, so a repeated notice for the same
 * stored master does nothing.
 */
#include "vcdobletabladirmaeshistrunview.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vctabladir.h"
#include "shell/itemviews/vctableview.h"
#include "shell/vcwaitcursor.h"
#include "vctabladirrunview.h"
#include <QSplitter>
#include <QTimer>

VCDobleTabladirMaesHistRunView::VCDobleTabladirMaesHistRunView(QWidget *pParent, Qt::WindowFlags flags)
    : VCRunView(pParent, flags)
    , m_pMaestro(new VCTabladirRunView)
    , m_pHistorico(new VCTabladirRunView)
{
    using V = VCDobleTabladirMaesHistRunView;
    m_eTipo = eMaestroHistorico;
    auto *pDivisor = new QSplitter;
    pDivisor->addWidget(m_pMaestro);
    pDivisor->addWidget(m_pHistorico);
    setCentralWidget(pDivisor);
    connect(m_pMaestro->GetVista()->selectionModel(), &QItemSelectionModel::currentRowChanged, this, &V::onChangeMaestroSelect);
    // A selection model emits no currentRowChanged when its model is reset, so a new list on the
    // left needs this second signal.
    connect(m_pMaestro->GetModelo(), &QAbstractItemModel::modelReset, this, &V::onChangeMaestroSelect);
    connect(m_pMaestro, &VCTabladirRunView::focusIn, this, &V::onFocusInMaestro);
    connect(m_pHistorico, &VCTabladirRunView::focusIn, this, &V::onFocusInHistorico);
}

VCDobleTabladirMaesHistRunView::~VCDobleTabladirMaesHistRunView()
{
    // The halves are child widgets, deleted by the base class destructor when this part of the
    // object is already gone. A late signal would still call onChangeMaestroSelect(), so both
    // connections are cut here.
    m_pMaestro->GetVista()->selectionModel()->disconnect(this);
    m_pMaestro->GetModelo()->disconnect(this);
}

void VCDobleTabladirMaesHistRunView::Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir,
                                          VCIdentificadorPrimario const &idHistorico)
{
    auto *pLista = new VCProcesadorListaClient(pSucursal, idTabla);
    pLista->SetTabladir(pTabladir);
    Init(pLista, idHistorico);
}

void VCDobleTabladirMaesHistRunView::Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idHistorico)
{
    // Set before the left half gets its list, because the reset of that model can already lead to
    // a load with this identifier.
    m_idHistorico = idHistorico;
    m_pMaestro->Init(pProcesador);
    VCIdentificadorPrimario idTabla, idIndice;
    if (VCMainSucursalRunData *pSucursal = pProcesador->GetClientFicha()->GetInfoHistorico(idHistorico, idTabla, idIndice))
        m_pHistorico->Init(pSucursal, idTabla, new VCTabladir);
}

void VCDobleTabladirMaesHistRunView::Refrescar()
{
    m_pMaestro->Refrescar();
    m_pHistorico->Refrescar();
}

// Details come first: if they can't be written, the master row isn't tried and stays in edit.
bool VCDobleTabladirMaesHistRunView::TerminaEdicion() { return m_pHistorico->TerminaEdicion() && m_pMaestro->TerminaEdicion(); }

// Shows the details of the current master. A new master that isn't stored yet has none.
void VCDobleTabladirMaesHistRunView::onChangeMaestroSelect()
{
    VCModeloDeLista const *pModelo = m_pMaestro->GetModelo();
    const unsigned int nDir = pModelo->GetDir(pModelo->index(m_pMaestro->GetCurrentIndex(), 0));
    if (m_nMaestro && nDir == m_nMaestro)
        return;
    // The details can't be left: selects their master again, after the click that has selected another one.
    if (!m_pHistorico->TerminaEdicion()) {
        // m_nMaestro still holds the old master, so the row change caused by this selection ends
        // at the comparison above.
        QTimer::singleShot(0, m_pMaestro, [this, pModelo] { m_pMaestro->SelectRow(pModelo->Localiza(m_nMaestro)); });
        return;
    }
    m_nMaestro = nDir;
    const VCWaitCursor espera;
    VCProcesadorListaClient *pMaestros = m_pMaestro->GetModelo()->GetLista();
    // The loaded list lives only until this function ends; its table of records goes on to the
    // right model. If nothing was loaded, an empty table clears the previous details.
    const std::unique_ptr<VCProcesadorLista> pSuyas(pMaestros->CargarHistoricoTabladirOnly(unsigned(m_pMaestro->GetCurrentIndex()), m_idHistorico, true));
    m_pHistorico->GetModelo()->SetTabladir(pSuyas ? pSuyas->CapturaTabladir() : new VCTabladir);
}

void VCDobleTabladirMaesHistRunView::focusInEvent(QFocusEvent *pEvento)
{
    VCRunView::focusInEvent(pEvento);
    (m_bFocoEnHistorico ? m_pHistorico : m_pMaestro)->setFocus(Qt::OtherFocusReason);
}
