/*
 * Shows tables with their fields as a tree that grows on demand, and turns a row into a dotted
 * path or formula and back. setMapTabla() stores the options and builds the top level;
 * CargarNodo() later adds the children of one node, chosen by its tag. The top level has a fixed
 * order: the optional row for no choice, the main table, then the extensions. GetIndexTabla() and
 * GetExtension() calculate with that order, so change them together with CargaRaiz().
 */
#include "vccampostreemodel.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "editviews/base/edicion.h"
#include "filasselector.h"
#include "formula/vcformula.h"
#include "model/vcmapobjeto.h"
#include "shell/vcgestorrecursos.h"

using namespace FilasSelector;

VCCamposTreeModel::VCCamposTreeModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = Cabeceras();
    root->loaded = true;
}

QModelIndex VCCamposTreeModel::setMapTabla(VCMapObjeto const *pTabla, bool bExpandirPunteros, bool bNinguno, unsigned int nFiltrosON,
                                           unsigned int nFiltrosOFF, unsigned int nEstilosON, unsigned int nEstilosOFF)
{
    // The members must be set before CargarNodo(root), because loading reads the table, the flags
    // and the masks. All of it happens inside the reset, so that views drop their old indexes.
    beginResetModel();
    m_pMapTabla = pTabla;
    m_bExpandirPunteros = bExpandirPunteros;
    m_bNinguno = bNinguno;
    m_filtro = {nFiltrosON, nFiltrosOFF, nEstilosON, nEstilosOFF};
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
    return GetIndexTabla();
}

QModelIndex VCCamposTreeModel::GetIndexTabla() const
{
    return m_pMapTabla ? index(m_bNinguno ? 1 : 0, 0) : QModelIndex();
}

int VCCamposTreeModel::GetExtension(QModelIndex const &index) const
{
    // Only top-level rows have the tag eNodoTabla. With a row for no choice and a main table, the
    // first extension is in row 2: 2 - 1 - 1 = 0. The main table in row 1 gives -1.
    return index.isValid() && Nodo(index)->tag == eNodoTabla ? index.row() - int(m_bNinguno) - int(m_pMapTabla != nullptr) : -1;
}

VCMapObjeto const *VCCamposTreeModel::getMapObjeto(QModelIndex const &index) const
{
    // An invalid index has a null pointer, which Objeto() passes on as null. The row for no choice
    // gives null too.
    return Objeto(Nodo(index));
}

VCMapObjeto *VCCamposTreeModel::getMapObjeto(QModelIndex const &index)
{
    return Objeto(Nodo(index));
}

// --- Loading -----------------------------------------------------------------------------------------------------------

void VCCamposTreeModel::CargarNodo(VCTreeItem *pItem) const
{
    if (pItem == root)
        CargaRaiz();
    else if (pItem->tag == eNodoTabla)
        CargaCampos(pItem, Objeto(pItem));
    else if (pItem->tag == eNodoCampo && m_bExpandirPunteros)
        CargaEnlace(pItem);
    // Set for every tag. Nodes without a branch above, and fields when links aren't expanded, thus
    // become leaves.
    pItem->loaded = true;
}

void VCCamposTreeModel::CargaRaiz() const
{
    if (m_bNinguno)
        Cuelga(root, nullptr, eNodoNinguno);
    if (m_pMapTabla)
        Cuelga(root, m_pMapTabla, eNodoTabla);
    for (VCMapObjeto const *pExtension : m_aTablasExtensiones)
        Cuelga(root, pExtension, eNodoTabla);
}

void VCCamposTreeModel::CargaEnlace(VCTreeItem *pItem) const
{
    VCMapObjeto const *pCampo = Objeto(pItem);
    if (GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Estatica) {
        // For a field that is no link the table is null, and CargaCampos() then adds nothing.
        CargaCampos(pItem, TablaTrasEnlace(pCampo));
        return;
    }
    // A static table offers at most two rows, its name and its icon. Both hold the table itself as
    // their object, so only the tag tells them apart.
    if (m_filtro.AdmiteCategorias(VCFiltroSubObjetos::Alfabetico))
        Cuelga(pItem, TablaEstaticaTrasEnlace(pCampo), eNodoNombreEstatica);
    if (m_filtro.AdmiteCategorias(VCFiltroSubObjetos::Dibujo))
        Cuelga(pItem, TablaEstaticaTrasEnlace(pCampo), eNodoIconoEstatica);
}

void VCCamposTreeModel::CargaCampos(VCTreeItem *pItem, VCMapObjeto const *pTabla) const
{
    if (!pTabla)
        return;
    for (VCMapObjeto const *pCampo : Hijos(pTabla, EMITipoMapObjeto::Campo)) {
        if (SeOfrece(pCampo) && (EsPunteroValido(pCampo) || EsNodoPermitidoPorFiltros(pCampo)))
            Cuelga(pItem, pCampo, eNodoCampo);
    }
}

bool VCCamposTreeModel::EsPunteroValido(VCMapObjeto const *pCampo) const
{
    const EMITipoCampoPuntero eEnlace = GetTipoCampoPuntero(pCampo);
    if (!m_bExpandirPunteros || eEnlace == EMITipoCampoPuntero::Ninguno)
        return false;
    if (eEnlace != EMITipoCampoPuntero::Estatica)
        return true;
    constexpr unsigned int nDeEstatica = VCFiltroSubObjetos::Alfabetico | VCFiltroSubObjetos::Numerico | VCFiltroSubObjetos::Dibujo;
    // A link to a static table is shown if the ON mask names one of the three categories, or if
    // the OFF mask is set but leaves at least one of them. OFF = Alfabetico | Numerico still
    // leaves Dibujo, so the result is true; with all three in OFF it is false. When both masks are
    // 0 the result is false, and EsNodoPermitidoPorFiltros() alone decides about the field.
    return (m_filtro.nFiltrosON & nDeEstatica) || (m_filtro.nFiltrosOFF && (m_filtro.nFiltrosOFF & nDeEstatica) != nDeEstatica);
}

// --- Paths -------------------------------------------------------------------------------------------------------------

QByteArray VCCamposTreeModel::getIdCampo(QModelIndex const &index, bool bComoFormula) const
{
    QByteArrayList partes;
    // Column 0 has the identifier; another column would put names into the path. The loop stops at
    // the top-level row, which adds a part only if it is an extension. The main table, the row for
    // no choice and an invalid index therefore give an empty path.
    QModelIndex nodo = index.siblingAtColumn(0);
    for (; nodo.parent().isValid(); nodo = nodo.parent())
        partes.prepend(GetTexto(nodo).toString().toLatin1());
    const int nExtension = GetExtension(nodo);
    if (nExtension >= 0)
        partes.prepend(m_aIdsExtensiones.value(nExtension).GetBytes());
    if (!bComoFormula || partes.isEmpty())
        return partes.join('.');
    return (nExtension >= 0 ? "##" : "#") + partes.join('.');
}

// Loads only nodes whose path the formula begins with. So the search ends, although links may form a circle.
bool VCCamposTreeModel::GetIndexFromFormula(VCFormula const &formula, QModelIndex &hallado, QModelIndex const &desde) const
{
    if (formula.IsEmpty())
        return false;
    const QString szSenda = QString::fromLatin1(getIdCampo(desde, true));
    if (formula.GetFormula() == szSenda) {
        hallado = desde;
        return true;
    }
    // The root and the main table have an empty path, with which each formula begins, so the
    // search passes through them. For #PUNTERO.CAMPO it goes on into PUNTERO. A field PUN passes
    // this test too, but its branch finds nothing and the loop in the caller moves on to the next
    // sibling.
    if (!formula.GetFormula().startsWith(szSenda, Qt::CaseInsensitive))
        return false;
    for (int n = 0; n < rowCount(desde); n++) {
        if (GetIndexFromFormula(formula, hallado, index(n, 0, desde)))
            return true;
    }
    return false;
}

// --- Cells -------------------------------------------------------------------------------------------------------------

QVariant VCCamposTreeModel::data(QModelIndex const &index, int nRole) const
{
    if (!Nodo(index))
        return QVariant();
    switch (nRole) {
    case Qt::DisplayRole: return GetTexto(index);
    case Qt::DecorationRole: return index.column() == 0 ? GetIcono(index) : QVariant();
    case Qt::FontRole: return Fuente(Nodo(index)->tag == eNodoTabla);
    case Qt::UserRole: return index.column() == 0 ? getIdCampo(index, true) : QVariant();
    default: return QVariant();
    }
}

QVariant VCCamposTreeModel::GetIcono(QModelIndex const &index) const
{
    switch (Nodo(index)->tag) {
    // A negative result means the main table here, so m_pMapTabla isn't null.
    case eNodoTabla: return GetIconoTipo(GetExtension(index) >= 0 ? EMITipoMapObjeto::FichaExtension : m_pMapTabla->GetTipo());
    case eNodoCampo: return IconoCampo(getMapObjeto(index));
    case eNodoNinguno: return GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_delete);
    default: return QVariant();
    }
}

// getIdCampo() builds paths from the text of column 0. Whoever changes that text for a field, a
// static row or an extension also changes the formulas.
QVariant VCCamposTreeModel::GetTexto(QModelIndex const &index) const
{
    const bool bIdentificador = index.column() == 0;
    switch (Nodo(index)->tag) {
    case eNodoNombreEstatica:
        return bIdentificador ? GetIdentificadorCampoNombreTablaEstatica().GetTexto() : headerLabels.at(1);
    case eNodoIconoEstatica:
        return bIdentificador ? GetIdentificadorCampoIconoTablaEstatica().GetTexto() : tr("Icono");
    case eNodoNinguno:
        return bIdentificador ? tr(".Ninguno") : QVariant();
    default:
        // An extension appears under its identifier from m_aIdsExtensiones, not under that of its
        // table. The name column still comes from the table.
        if (bIdentificador && GetExtension(index) >= 0)
            return m_aIdsExtensiones.value(GetExtension(index)).GetTexto();
        return IdentificadorONombre(getMapObjeto(index), index.column());
    }
}
