/*
 * Lists the kinds of object that a box accepts, either as groups with their kinds or as one flat
 * list. The constructor filters and sorts the kinds once, and each reload builds the items again
 * from that list. An item holds a number and a tag, and the tag tells whether the number is a row
 * in the table of groups or a kind. Changing the layout resets the model, so views lose their
 * current row and expanded groups.
 */
#include "vcgaleriaobjetosmodel.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include "model/values/vcstringsmapidiomas.h"
#include "shell/itemviews/vctreeitem.h"
#include <QCollator>
#include <QIcon>
#include <QPalette>

namespace {
using TipoGaleria = EMITipoMapObjeto;

// One row of the table of groups: its untranslated name, the kind that lends its icon, and its
// kinds. A kind may be in several groups, but the groups that one box shows don't share any.
struct GrupoGaleria
{
    char const *pszNombre;
    TipoGaleria eIcono;
    std::vector<TipoGaleria> tipos;
};

// Group n has bit n in the masks of GetMascaraGruposGaleria().
constexpr int nGrupoPrincipal = 1;                       // the only group for data boxes
// Both constants are positions in the table below, so they must change if a group is inserted
// before them or moved.
constexpr int nGrupoOtros = 6;
std::vector<GrupoGaleria> const &GetGruposGaleria()
{
    using T = TipoGaleria;
    // The names are only marked for translation here, as the table is built once. data()
    // translates them each time they are shown.
    static const std::vector<GrupoGaleria> grupos = {
        {QT_TRANSLATE_NOOP("VCGaleriaObjetosModel", "Datos"), T::Constante, {T::Constante}},
        {QT_TRANSLATE_NOOP("VCGaleriaObjetosModel", "Principal"), T::Tabla,
         {T::Tabla, T::IndiceComplejo, T::Variable, T::TablaEstatica, T::Dibujo, T::Busqueda, T::Proceso, T::Funcion, T::Dll,
          T::TuboLista, T::TuboFicha, T::Constante, T::Cola, T::Esquema, T::FicheroAdjunto}},
        {QT_TRANSLATE_NOOP("VCGaleriaObjetosModel", "Interfaz"), T::Dibujo,
         {T::Dibujo, T::Action, T::Menu, T::Toolbar, T::Marco, T::Svg, T::Svgcontrol}},
        {QT_TRANSLATE_NOOP("VCGaleriaObjetosModel", "Vistas de datos"), T::Casillero,
         {T::Rejilla, T::Arbol, T::Casillero, T::Formulario, T::MultiVista, T::Informe, T::BlocFormularios, T::CoverFlow,
          T::AlternadorLista, T::ComboBox, T::ListView, T::PVCListaQML, T::TitanGrid, T::FormularioQML, T::Chart}},
        {QT_TRANSLATE_NOOP("VCGaleriaObjetosModel", "Búsquedas"), T::Busqueda, {T::Busqueda, T::Lupa, T::Localizador, T::Cesta}},
        {QT_TRANSLATE_NOOP("VCGaleriaObjetosModel", "Ejecución"), T::Demonio,
         {T::Proceso, T::Funcion, T::TuboLista, T::TuboFicha, T::Cola}},
        {QT_TRANSLATE_NOOP("VCGaleriaObjetosModel", "Otros objetos"), T::Dll,
         {T::ImpresoraLogica, T::Dll, T::ProtocoloTCP, T::ProtocoloUDP, T::Esquema, T::DispositivoSerie, T::FicheroAdjunto}},
    };
    return grupos;
}
}

// Compares the names of two kinds as the current language sorts them.
bool fsortTiposMapObjeto(int nTipo, int nOtro)
{
    return QCollator(VCStringsMapIdiomas::m_localeCurrent).compare(GetNombreTipo(EMITipoMapObjeto(nTipo)), GetNombreTipo(EMITipoMapObjeto(nOtro))) < 0;
}

VCGaleriaObjetosModel::VCGaleriaObjetosModel(VCMapCaja *pCaja, QObject *pParent) : VCTreeModel(pParent), m_pCaja(pCaja)
{
    headerLabels << tr("Galería de objetos");
    for (int n = 0; n < NumeroTiposMapObjeto; n++) {
        // Checked only at construction: later reloads change the layout, not the set of kinds.
        if (EsTipoParaGaleria(EMITipoMapObjeto(n)))
            m_aTipos.append(n);
    }
    std::sort(m_aTipos.begin(), m_aTipos.end(), fsortTiposMapObjeto);
    Recarga();
}

bool VCGaleriaObjetosModel::EsTipoParaGaleria(EMITipoMapObjeto eTipoObjeto) const
{
    if (!m_pCaja->EsTipoValidoParaContenerlo(eTipoObjeto) || VCMapObjeto::EsObjetoAuto(eTipoObjeto)
        || VCMapObjeto::ImpedirAltaManual(eTipoObjeto))
        return false;
    // A kind that needs a table is offered in data boxes, and elsewhere only if the box inherits
    // data.
    const bool bNecesitaTabla = VCMapObjeto::EsObjetoAsociadoTabla(eTipoObjeto) && !VCMapObjeto::PermiteTablaVacia(eTipoObjeto);
    return m_pCaja->m_eTipoCaja == VCMapCaja::CajaDatos || !bNecesitaTabla || m_pCaja->HayHerenciaDeDatos();
}

// Sets one bit for each group that lists the kind. Proceso is in groups 1 and 5, so its mask is 2
// + 32 = 34. A kind in no group gives 0, which CargarNodo() treats separately.
unsigned int VCGaleriaObjetosModel::GetMascaraGruposGaleria(EMITipoMapObjeto eTipoObjeto)
{
    unsigned int nMascara = 0, nBit = 1;
    for (GrupoGaleria const &grupo : GetGruposGaleria()) {
        if (std::count(grupo.tipos.begin(), grupo.tipos.end(), eTipoObjeto))
            nMascara |= nBit;
        nBit <<= 1;
    }
    return nMascara;
}

void VCGaleriaObjetosModel::Recarga()
{
    beginResetModel();
    root->ReinitRoot(nullptr);
    // The qualified call bypasses virtual dispatch, as this also runs from the constructor. The
    // whole tree is built between the two reset calls, so views don't see it half filled.
    VCGaleriaObjetosModel::CargarNodo(root);
    endResetModel();
}

void VCGaleriaObjetosModel::SetSizeIcono(signed char nSize)
{
    // Reloads only if the size differs from the previous one.
    if (std::exchange(m_nSizeIcono, nSize) != nSize)
        Recarga();
}

void VCGaleriaObjetosModel::SetVistaLineal(bool bLineal)
{
    m_bVistaLineal = bLineal;
    // Reloads even if the flag stays the same, as when changing from list to icons, so the views
    // also pick up a new alignment.
    Recarga();
}

void VCGaleriaObjetosModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (pItem == root && !m_bVistaLineal) {
        for (int nGrupo = 0; nGrupo < int(GetGruposGaleria().size()); nGrupo++) {
            // Data boxes get group 1 alone, and other boxes get every group except 1. For group 3
            // in a data box the test is false == true, so it is skipped.
            if ((nGrupo == nGrupoPrincipal) == (m_pCaja->m_eTipoCaja == VCMapCaja::CajaDatos))
                VCGaleriaObjetosModel::CargarNodo(root->AddChild(DatoDeNumero(nGrupo), eGrupo));
        }
    } else if (pItem->tag != eTipo) {
        // Reached for a group, or for the root of the flat list. The kinds come in the order of
        // m_aTipos, so they are sorted by name and not as in the table.
        for (const int nTipo : m_aTipos) {
            const unsigned int nGrupos = GetMascaraGruposGaleria(EMITipoMapObjeto(nTipo));
            // A kind without a group uses the mask 2 | 64 = 66, "Principal" and "Otros objetos",
            // so it can be found in either sort of box. The shift binds tighter than &: with mask
            // 8, a kind goes under group 3 because 8 & 1 << 3 isn't 0. The root is tested first,
            // as its number isn't a group.
            if (pItem == root || (nGrupos ? nGrupos : 1u << nGrupoPrincipal | 1u << nGrupoOtros) & 1u << NumeroDeItem(pItem))
                pItem->AddChild(DatoDeNumero(nTipo), eTipo);
        }
    }
}

EMITipoMapObjeto VCGaleriaObjetosModel::GetTipoMapObjeto(QModelIndex const &index) const
{
    VCTreeItem const *pItem = ItemDeIndex(index);
    // The tag must be checked, because group 3 and kind 3 hold the same number.
    return pItem && pItem->tag == eTipo ? EMITipoMapObjeto(NumeroDeItem(pItem)) : EMITipoMapObjeto::Ninguno;
}

QModelIndex VCGaleriaObjetosModel::GetIndexTipoMapObjeto(EMITipoMapObjeto eTipoObjeto) const
{
    return GetIndexItem(root->FindData(DatoDeNumero(int(eTipoObjeto)), eTipo));
}

QVariant VCGaleriaObjetosModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return QVariant();
    if (const EMITipoMapObjeto eTipoObjeto = GetTipoMapObjeto(index); eTipoObjeto != EMITipoMapObjeto::Ninguno) {
        switch (nRole) {
        case Qt::DisplayRole:
        case Qt::ToolTipRole: return GetNombreTipo(eTipoObjeto);
        case Qt::DecorationRole: return GetIconoTipo(eTipoObjeto, m_nSizeIcono);
        case Qt::TextAlignmentRole: return m_nAlineacion;
        default: return QVariant();
        }
    }
    // Whatever isn't a kind is a group here, so its number is a valid row of the table.
    GrupoGaleria const &grupo = GetGruposGaleria().at(size_t(NumeroDeItem(ItemDeIndex(index))));
    switch (nRole) {
    case Qt::DisplayRole: return tr(grupo.pszNombre);
    case Qt::DecorationRole: return GetIconoTipo(grupo.eIcono, m_nSizeIcono);
    case Qt::FontRole: return FuenteNegrita();
    case Qt::BackgroundRole: return QPalette().alternateBase();
    default: return QVariant();
    }
}
