#include "vcdobletabladirmaeshistrunview.h"
#include "processes/records/vctabladir.h"
#include "processes/vcprocesadorlistaclient.h"
#include "session/vcclientficha.h"
#include "shell/itemviews/vctableview.h"
#include "shell/vcwaitcursor.h"
#include "vctabladirrunview.h"
#include <QSplitter>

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
    connect(m_pMaestro->GetModelo(), &QAbstractItemModel::modelReset, this, &V::onChangeMaestroSelect);
    connect(m_pMaestro, &VCTabladirRunView::focusIn, this, &V::onFocusInMaestro);
    connect(m_pHistorico, &VCTabladirRunView::focusIn, this, &V::onFocusInHistorico);
}

VCDobleTabladirMaesHistRunView::~VCDobleTabladirMaesHistRunView()
{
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

// The row of a master that is being added lies beyond the list, and has none.
void VCDobleTabladirMaesHistRunView::onChangeMaestroSelect()
{
    const VCWaitCursor espera;
    VCProcesadorListaClient *pMaestros = m_pMaestro->GetModelo()->GetLista();
    const std::unique_ptr<VCProcesadorLista> pSuyas(pMaestros->CargarHistoricoTabladirOnly(unsigned(m_pMaestro->GetCurrentIndex()), m_idHistorico, true));
    m_pHistorico->GetModelo()->SetTabladir(pSuyas ? pSuyas->CapturaTabladir() : new VCTabladir);
}

void VCDobleTabladirMaesHistRunView::focusInEvent(QFocusEvent *pEvento)
{
    VCRunView::focusInEvent(pEvento);
    (m_bFocoEnHistorico ? m_pHistorico : m_pMaestro)->setFocus(Qt::OtherFocusReason);
}
