/*
 * Shows a list as a cover flow in a run view and keeps the list's current position equal to the
 * item in front. The model owns the connection between list and view; this class adds the context
 * menu, the focus signal and the commands on the list. Init() must come first: before it there is
 * no list, and the methods that need one test for this.
 */
#include "vccoverflowrunview.h"
#include "graphics/vccoverflow.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "vccoverflowmodel.h"
#include <QEvent>

VCCoverFlowRunView::VCCoverFlowRunView(QWidget *pParent, Qt::WindowFlags flags)
    : VCRunViewLista(pParent, flags)
    , m_pVista(new VCCoverFlow(this))
    , m_pModelo(new VCCoverFlowModel(m_pVista))
{
    m_eTipo = eCoverFlow;
    setCentralWidget(m_pVista);
    setFocusProxy(m_pVista);
    m_pVista->installEventFilter(this);
    CreaMenuContexto(m_pVista, VCMenuListas::eListaCorta, VCMenuListas::eModificarCampos);
    connect(m_pVista, &VCCoverFlow::currentSelChanged, this, &VCCoverFlowRunView::onCurrentSelChanged);
    // The model connected its own refill in its constructor, so that runs first and the position
    // is read from the new items.
    connect(m_pModelo.get(), &QAbstractItemModel::modelReset, this, &VCCoverFlowRunView::onCurrentSelChanged);
}

VCCoverFlowRunView::~VCCoverFlowRunView() = default;

void VCCoverFlowRunView::Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idCampoDibujo)
{
    // No title formula and no form: titles are record names, and pictures come from the field.
    m_pModelo->Init(pProcesador, nullptr, idCampoDibujo.GetTexto(), nullptr);
    PonOrigenDeProcesos();
}

void VCCoverFlowRunView::Reinit() { m_pModelo->Reset(); }
void VCCoverFlowRunView::Refrescar() { m_pModelo->Repinta(); }
VCModeloDeLista *VCCoverFlowRunView::GetModelo() const { return m_pModelo.get(); }
// -1 in an empty view, whatever GetActual() returns.
int VCCoverFlowRunView::GetCurrentIndex() const { return m_pVista->GetCuenta() ? m_pVista->GetActual() : -1; }
void VCCoverFlowRunView::SelectRow(int nRow) { m_pVista->SelectAtIndex(nRow); }

void VCCoverFlowRunView::onCurrentSelChanged()
{
    if (VCProcesadorListaClient *pLista = m_pModelo->GetLista())
        pLista->GetPropietario()->m_nDirActual = GetCurrentIndex();
}

// The selection is the whole list. Without a list an empty table is written; the result is true if
// there is at least one record.
bool VCCoverFlowRunView::GetMultiSeleccion(VCTabladir *pTabladir) const
{
    *pTabladir = m_pModelo->GetLista() ? m_pModelo->GetLista()->GetTabladir() : VCTabladir();
    return pTabladir->GetCuenta();
}

VCProcesadorListaClient *VCCoverFlowRunView::onPartir(unsigned int pundir)
{
    VCProcesadorListaClient *pLista = m_pModelo->GetLista();
    if (!pLista)
        return nullptr;
    // The copy receives the records that Partir() returns, and the caller must take ownership of
    // it. The view is reset afterwards, as its own list has changed.
    auto *pResto = new VCProcesadorListaClient(*pLista);
    pResto->SetTabladir(pLista->Partir(pundir));
    Reinit();
    return pResto;
}

bool VCCoverFlowRunView::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto == m_pVista && pEvento->type() == QEvent::FocusIn)
        emit focusIn();
    return VCRunViewLista::eventFilter(pObjeto, pEvento);
}
