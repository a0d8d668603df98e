#include "vcpvcontrollistpro.h"
#include "catalogue/graphics/dibujo.h"
#include "formula/vcformula.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "controls/models/vclistpromodel.h"
#include "tinta.h"
#include <QGuiApplication>

VCPVControlListPro::VCPVControlListPro(Tipo eTipo, QWidget *pParent)
    : VCPVControlListPro(eTipo, new VCListProModel, pParent)
{
}

VCPVControlListPro::VCPVControlListPro(Tipo eTipo, VCListProModel *pModelo, QWidget *pParent)
    : VCPVControlLista(eTipo, pParent)
    , m_pModelo(pModelo)
{
}

VCPVControlListPro::~VCPVControlListPro() = default;

void VCPVControlListPro::InitModelo(VCProcesadorListaClient *pProcesador, VCFormula const &contenido, VCFormula const &icono)
{
    const int nClase = icono.GetClase();
    const bool bCampo = nClase == VCFormula::eCampo || nClase == VCFormula::eRutaCampo;
    m_pModelo->Init(pProcesador, contenido, bCampo ? icono.GetTextoCompacto().mid(1) : QString());
}

void VCPVControlListPro::PonAspecto(QWidget *pVista, VCFont const &fuente, VCColor const &color, VCMapObjeto const *pIconoVacio)
{
    pVista->setFont(fuente.getFont());
    const auto colores = [pVista, color] {
        QPalette paleta = pVista->palette();
        for (const QPalette::ColorGroup eGrupo : {QPalette::Active, QPalette::Inactive, QPalette::Disabled}) {
            const bool bApagado = color.m_nTipo == VCColor::Fijo && eGrupo == QPalette::Disabled;
            const QColor tinta = TintaLegible(color.getColor(eGrupo), paleta.color(QPalette::Base));
            paleta.setColor(eGrupo, QPalette::Text, bApagado ? tinta.darker(200) : tinta);
        }
        pVista->setPalette(paleta);
    };
    colores();
    connect(qGuiApp, &QGuiApplication::paletteChanged, pVista, [pVista, colores] {
        if (pVista->palette().color(QPalette::Base) == QPalette().color(QPalette::Base))       // false: a form has set the palette
            colores();
    }, Qt::QueuedConnection);
    if (pIconoVacio) {
        QIcon icono;
        GetIconoDibujo(pIconoVacio, icono);
        m_pModelo->SetIconoVacio(icono);
    }
}

VCProcesador *VCPVControlListPro::GetProcesadorInterno() { return m_pModelo->GetLista(); }
void VCPVControlListPro::ResetModel() { ConMismaFicha([this] { m_pModelo->Reset(); }); }

void VCPVControlListPro::Refrescar()
{
    m_pModelo->Repinta();
    emitSignalListaCambiada(CambioPintado);
}

// --- The current record ------------------------------------------------------------------------------------------------

unsigned int VCPVControlListPro::GetCurrentPundir() const
{
    VCProcesadorListaClient *pLista = m_pModelo->GetLista();
    return pLista ? unsigned(pLista->GetPropietario()->m_nDirActual) : SinPosicion;
}

void VCPVControlListPro::PonFilaActual(int nFila)
{
    if (VCProcesadorListaClient *pLista = m_pModelo->GetLista())
        pLista->GetPropietario()->m_nDirActual = nFila;
}

// Resetting the model makes the view lose its current record, or select the first one.
// Selects the same record again after cambio.
void VCPVControlListPro::ConMismaFicha(std::function<void()> const &cambio)
{
    const unsigned int nDir = GetDirActual();
    {
        QSignalBlocker calla(GetWidgetMain());
        if (!nDir)
            calla.unblock();
        cambio();
    }
    SelectDir(nDir);
}

// --- The list ----------------------------------------------------------------------------------------------------------

void VCPVControlListPro::SetTabladir(VCTabladir *pTabladir)
{
    m_pModelo->SetTabladir(pTabladir, false);
    emit tabladirChanged();
}

void VCPVControlListPro::AddTabladir(VCTabladir *pTabladir)
{
    ConMismaFicha([&] { m_pModelo->AddTabladir(pTabladir); });
    emit tabladirChanged();
}

void VCPVControlListPro::RemoveTabladir(VCTabladir *pTabladir)
{
    const unsigned int nActual = GetCurrentPundir();
    m_pModelo->RemoveTabladir(pTabladir);
    SetCurrentPundir(nActual);
    emit tabladirChanged();
}

void VCPVControlListPro::cruzarTabladir(VCTabladir *pTabladir)
{
    const unsigned int nDir = GetDirActual();
    m_pModelo->cruzarTabladir(pTabladir);
    SelectDir(nDir);
    emit tabladirChanged();
}

void VCPVControlListPro::AddDir(unsigned int nDir)
{
    const unsigned int n = m_pModelo->AddDir(nDir);
    if (n == VCTabladir::NoEsta)
        return;
    SetCurrentPundir(n);
    emit tabladirChanged();
}

void VCPVControlListPro::RemoveAt(unsigned int nPosicion)
{
    if (QuitaFila(nPosicion))
        emit tabladirChanged();
}

// The view keeps its current record, whose place may have changed: stores the new place in the list.
bool VCPVControlListPro::QuitaFila(unsigned int nPosicion)
{
    if (!m_pModelo->RemoveAt(nPosicion))
        return false;
    PonFilaActual(GetFilaActual());
    return true;
}

void VCPVControlListPro::onQuitar()
{
    const unsigned int nActual = GetCurrentPundir();
    if (!QuitaFila(nActual))
        return;
    SetCurrentPundir(nActual);
    emit tabladirChanged();
}

// --- Records changed elsewhere -----------------------------------------------------------------------------------------

void VCPVControlListPro::onFichaAgregada(unsigned int nDir)
{
    AddDir(nDir);
    SelectDir(nDir);
}

void VCPVControlListPro::onFichaBorrada(unsigned int nDir)
{
    const bool bActual = GetDirActual() == nDir;
    const unsigned int n = GetPosicion(nDir);
    if (!QuitaFila(n))
        return;
    if (bActual)
        SetCurrentPundir(qMin(n, unsigned(m_pModelo->rowCount() - 1)));
    emit tabladirChanged();
}

void VCPVControlListPro::onFichaModificada(unsigned int)
{
    m_pModelo->Repinta();
    emitSignalListaCambiada(CambioFicha);
}

bool VCPVControlListPro::onFormularioModificacionAtIndex(unsigned int nPosicion)
{
    return nPosicion < unsigned(m_pModelo->rowCount())
        && ModificaConFormulario(m_pModelo->GetDir(m_pModelo->index(int(nPosicion), 0)));
}

bool VCPVControlListPro::onFormularioBaja()
{
    const unsigned int nActual = GetCurrentPundir();
    if (!BorraConFormulario(GetDirActual(), QModelIndex()))
        return false;
    QuitaFila(nActual);
    SetCurrentPundir(nActual);
    emit tabladirChanged();
    return true;
}
