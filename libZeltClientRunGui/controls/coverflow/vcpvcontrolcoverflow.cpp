/*
 * Puts a list's records into a cover flow and links that view to the rest of the program. Init()
 * reads the sizes, font, title formula and forms from the map object and hands the processor to
 * the model, which was created for the view. From then on the view's signals lead to the record
 * forms and to the control's own signals. The record in front is the current row, so selecting a
 * record means moving the view. Handlers of the signals may delete the control, which is why a
 * QPointer is tested between one signal and the next.
 */
#include "vcpvcontrolcoverflow.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/lists/coverflow.h"
#include "graphics/vccoverflow.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "vccoverflowmodel.h"

VCPVControlCoverFlow::VCPVControlCoverFlow(QWidget *pParent)
    : VCPVControlListPro(DataViewViewFlow, pParent)
    , m_pVista(new VCCoverFlow(0, 0, this))
{
    m_pModelo = std::make_unique<VCCoverFlowModel>(m_pVista);
    m_pVista->installEventFilter(this);
    SetMainWidget(m_pVista);
    connect(m_pVista, &VCCoverFlow::currentSelChanged, this, &VCPVControlCoverFlow::onSelectChanged);
    connect(m_pVista, &VCCoverFlow::activated, this, &VCPVControlCoverFlow::onItemActivated);
    connect(m_pVista, &VCCoverFlow::insertPressed, this, [this] { onFormularioAlta(); });
    connect(m_pVista, &VCCoverFlow::deletePressed, this, [this] { onFormularioBaja(); });
    // The two signals go to different receivers, and a handler of the first may destroy this
    // control. The second is sent only if the QPointer is still set. Its index is invalid, because
    // the cover flow works with plain numbers.
    connect(m_pVista, &VCCoverFlow::clicked, this, [this](int nIndex) {
        const QPointer<VCPVControl> este(this);
        emitSignalItemClicked(m_pVista, nIndex);
        if (este)
            emit itemClicked(QModelIndex());
    });
    connect(m_pVista, &VCCoverFlow::doubleClicked, this, [this](int nIndex) {
        const QPointer<VCPVControl> este(this);
        emitSignalItemDoubleClicked(m_pVista, nIndex);
        if (este)
            emit itemDoubleClicked(QModelIndex());
    });
}

bool VCPVControlCoverFlow::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *p = pProcesador->m_pMOMain;
    const bool bFormulario = GetModoCoverFlow(p) == EMIModoCoverFlow::Formulario;
    m_pVista->InitSizes(GetAnchoCoverFlow(p), GetAltoCoverFlow(p));
    m_pVista->InitFont(GetFuenteCoverFlow(p).getFont(), GetColorTextCoverFlow(p).getColor(QPalette::Active));
    // The model gets either a picture field or a form, depending on the mode: in form mode the
    // field name is empty, otherwise the form is null.
    static_cast<VCCoverFlowModel &>(*m_pModelo).Init(pProcesador, &GetFormulaTituloCoverFlow(p),
        bFormulario ? QString() : GetIDCampoObjetoDibujoCoverFlow(p).GetTexto(),
        bFormulario ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioCoverFlow(p)) : nullptr);
    if (!EmpiezaInit())
        return false;
    // Connected after EmpiezaInit(), so a model reset during that call doesn't reach
    // onSelectChanged(). The call on the next line announces the first record instead.
    connect(m_pModelo.get(), &QAbstractItemModel::modelReset, this, &VCPVControlCoverFlow::onSelectChanged);
    onSelectChanged();

    SetFormularios(GetFormularioAltaCoverFlow(p), GetFormularioModificacionCoverFlow(p), GetFormularioBajaCoverFlow(p));
    PonMenuDeObjeto(m_pVista, GetTipoDeMenupopupCoverFlow(p), GetMenupopupCoverFlow(p));
    PonToolbarDeObjeto(GetToolbarCoverFlow(p), GetPosicionToolbarCoverFlow(p));
    if (p->TieneEstilo(VCMapObjeto::SimpleClick))
        connect(m_pVista, &VCCoverFlow::pressed, this, [this](int nIndex) { onFormularioModificacionAtIndex(unsigned(nIndex)); });
    TerminaInit(int(GetTimerCoverFlow(p)));
    return true;
}

QWidget *VCPVControlCoverFlow::GetWidgetMain() { return m_pVista; }
// An empty view has no current row, whatever GetActual() returns, so the result is -1 then.
int VCPVControlCoverFlow::GetFilaActual() const { return m_pVista->GetCuenta() ? m_pVista->GetActual() : -1; }
bool VCPVControlCoverFlow::isTitleVisible() const { return m_pVista->EsTituloVisible(); }
void VCPVControlCoverFlow::setTitleVisible(bool bVisible) { m_pVista->SetTituloVisible(bVisible); }

// The record in front is always the current one.
void VCPVControlCoverFlow::SetCurrentPundir(unsigned int nPosicion) { m_pVista->SelectAtIndex(int(nPosicion)); }

void VCPVControlCoverFlow::RemoveTabladir(VCTabladir *pTabladir)
{
    // The record is noted before the removal, because the positions of the remaining records can
    // shift. Selecting it again by position would show another one.
    const unsigned int nDir = GetDirActual();
    m_pModelo->RemoveTabladir(pTabladir);
    SelectDir(nDir);
    emit tabladirChanged();
}

void VCPVControlCoverFlow::onSelectChanged()
{
    const QPointer<VCPVControl> este(this);
    // The row is stored before the signals are sent, so handlers already find the new one. With an
    // empty list the row becomes -1 and no signal follows.
    PonFilaActual(GetFilaActual());
    if (GetFilaActual() < 0)
        return;
    emitSignalCurrentChanged(m_pVista, GetFilaActual());
    if (este)
        emit currentChanged(QModelIndex(), QModelIndex());
}

void VCPVControlCoverFlow::onItemActivated(int nIndex)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemActivated(m_pVista, nIndex);
    // While a record is being chosen (m_bElegir), activation opens no form and is just reported.
    // The pointer is tested first, since m_bElegir can't be read once the control is gone, and
    // again below, because the form may have taken the control with it.
    if (este && !m_bElegir)
        onFormularioModificacion();
    if (este)
        emit activated(QModelIndex());
}
