/*
 * Searches objects for a text and shows the hits as a tree with two levels: objects, and below
 * each one the properties that matched. Both searches collect their hits and pass them to
 * Muestra(), which replaces the previous nodes. The nodes keep a pointer to the object and a
 * property code, and the cells read names and values from the object when they are drawn. So
 * onObjetoDeleted() has to be called when an object goes away, before its nodes are used again.
 */
#include "vcfoundinmapobjetosmodel.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/reglas.h"
#include "editviews/base/edicion.h"
#include "formula/vcformula.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcfoundmapobjetos.h"
#include <QIcon>

namespace {

// Returns the property's value, with the names of boxes in place of their identifiers.
QString GetValorLegible(VCMapObjeto const *pObjeto, int nPropiedad)
{
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Instruccion && nPropiedad == FilaInstruccion::Comando)
        return GetDescripcionComandoInstruccion(pObjeto);
    EMITipoDeDato eDato = VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nPropiedad);
    // The declared type decides what GetDataPropiedad() points to, so each cast is valid only
    // under its own test.
    if (eDato == EMITipoDeDato::Referencia)
        return static_cast<VCIdentificadorRef const *>(pObjeto->GetDataPropiedad(nPropiedad))->ObtenerIDLegible();
    if (eDato == EMITipoDeDato::IdentificadorTotal)
        return static_cast<VCIdentificadorTotal const *>(pObjeto->GetDataPropiedad(nPropiedad))->ObtenerIDLegibleConTipoObjeto();
    const QVariant valor = pObjeto->variantDataPropiedad(nPropiedad);
    // A list is joined by line breaks, since toString() gives no text for a list of several
    // strings. GetLineaHallada() can later pick out the line that matched.
    const QString szValor = valor.canConvert<QStringList>() ? valor.toStringList().join(QLatin1Char('\n')) : valor.toString();
    // The type depends on the object here. It is resolved after the casts above, because such a
    // value is read as text and the identifier has to be parsed from it.
    if (eDato == EMITipoDeDato::SegunObjeto)
        eDato = pObjeto->ResuelveTipoDeDatoPropiedad(nPropiedad);
    VCIdentificadorTotal id;
    // Text that can't be parsed as an identifier falls through and is shown as it is.
    if (eDato == EMITipoDeDato::Referencia && id.SetID(szValor))
        return id.ObtenerIDLegible();
    if (eDato == EMITipoDeDato::IdentificadorTotal && id.SetIDCompuesto(szValor))
        return id.ObtenerIDLegibleConTipoObjeto();
    QString szLegible = szValor;
    if (eDato == EMITipoDeDato::Formula || eDato == EMITipoDeDato::ListaFormulas || eDato == EMITipoDeDato::ListaIdFormulas)
        VCFormula::CambiaIdCajaPorNombreCaja(szValor, szLegible);
    return szLegible;
}

QString GetValorComunLegible(VCMapObjeto const *pObjeto, EPropiedadComun eComun)
{
    switch (eComun) {
    case VCMapObjeto::Identificador: return pObjeto->GetIdentificador().GetTexto();
    case VCMapObjeto::Nombre: return pObjeto->GetNombre();
    case VCMapObjeto::Comentarios: return pObjeto->GetComentarios();
    case VCMapObjeto::TablaAsociada: return GetIDTablaAsociada(pObjeto).ObtenerIDLegible();
    default: return QString();
    }
}
}

void VCFoundInMapObjetosModel::SetCaja(VCMapCaja const *pCaja)
{
    m_pCaja = pCaja;
    // The old results belong to the previous box.
    Limpiar();
}

void VCFoundInMapObjetosModel::Limpiar()
{
    Muestra(VCFoundMapObjetos(), QString(), m_eMayusculas);
}

bool VCFoundInMapObjetosModel::Buscar(VCContenedorMapObjetos const *pDonde, bool bConHerencia, QString const &szTexto,
                                      Qt::CaseSensitivity eMayusculas)
{
    m_bVariasCajas = bConHerencia;
    // The QPointer becomes null when the box is destroyed.
    if (!m_pCaja)
        return false;
    VCMapCaja const *pCaja = pDonde ? GetCajaDe(pDonde) : m_pCaja.data();
    VCFoundMapObjetos hallados;
    // The cast gives null for a box and for a null pDonde, so both go on to the box searches. For
    // a single object, bConHerencia has no effect on the search.
    if (auto const *pObjeto = qobject_cast<VCMapObjeto const *>(pDonde))
        pObjeto->GetObjetosByContent(szTexto, hallados, eMayusculas);
    else if (bConHerencia)
        pCaja->GetAllObjetosByContent(szTexto, hallados, eMayusculas);
    else
        pCaja->GetObjetosByContent(szTexto, hallados, eMayusculas);
    return Muestra(hallados, szTexto, eMayusculas);
}

bool VCFoundInMapObjetosModel::Buscar(QList<VCMapCaja *> const &cajas, QString const &szTexto, Qt::CaseSensitivity eMayusculas)
{
    m_bVariasCajas = cajas.size() > 1;
    VCFoundMapObjetos hallados;
    // The hits of all the boxes gather in one result, in the order of the list.
    for (VCMapCaja const *pCaja : cajas)
        pCaja->GetObjetosByContent(szTexto, hallados, eMayusculas);
    return Muestra(hallados, szTexto, eMayusculas);
}

bool VCFoundInMapObjetosModel::Muestra(VCFoundMapObjetos const &hallados, QString const &szTexto, Qt::CaseSensitivity eMayusculas)
{
    Rehaz([&] {
        m_szTexto = szTexto;
        m_eMayusculas = eMayusculas;
        for (VCFoundMOItem const *pHallado : hallados.GetItems()) {
            Nodo *pNodo = Cuelga(root, eObjeto, pHallado->m_pMapObjeto);
            // The children keep the order of the codes, which is the row that CalculaIndex()
            // expects as nPropiedad.
            for (const int nCodigo : pHallado->m_aCodigos)
                Cuelga(pNodo, ePropiedad, pHallado->m_pMapObjeto, nCodigo);
        }
    });
    return HayResultados();
}

QModelIndex VCFoundInMapObjetosModel::CalculaIndex(int nObjeto, int nPropiedad) const
{
    const QModelIndex objeto = index(nObjeto, 0);
    // An invalid parent means the top level, so without this test a missing object would give the
    // row of another object instead of a property.
    return objeto.isValid() ? index(nPropiedad, 0, objeto) : QModelIndex();
}

void VCFoundInMapObjetosModel::onObjetoDeleted(VCMapObjeto *pObjeto)
{
    // Property nodes carry the same pointer as their object's node, so the condition matches both
    // levels.
    Poda([pObjeto](Nodo const *pNodo) { return pNodo->pObjeto == pObjeto; });
}

// --- Cells ---------------------------------------------------------------------------------------------------------------

QString VCFoundInMapObjetosModel::GetLineaHallada(QString const &szValor) const
{
    const int nLugar = szValor.indexOf(m_szTexto, 0, m_eMayusculas);
    // The value shown can lack the text, as names have replaced identifiers in it. Then, or if it
    // has a single line, it is shown whole.
    if (nLugar < 0 || !szValor.contains(QLatin1Char('\n')))
        return szValor;
    const int nLinea = szValor.leftRef(nLugar + 1).count(QLatin1Char('\n'));
    return QStringLiteral("...%1...").arg(szValor.section(QLatin1Char('\n'), nLinea, nLinea).trimmed());
}

QString VCFoundInMapObjetosModel::GetTextoPropiedad(Nodo const *pNodo, int nColumna) const
{
    // Negative codes are properties common to all kinds of object. The identifier has a code of
    // its own, and the others are the negated enum value, so -3 means EPropiedadComun(3).
    if (pNodo->nCodigo < 0) {
        const bool bIdentificador = pNodo->nCodigo == VCFoundMOItem::Identificador;
        const auto eComun = bIdentificador ? VCMapObjeto::Identificador : EPropiedadComun(-pNodo->nCodigo);
        return nColumna == 0 ? VCMapObjeto::GetNombrePropiedadComun(eComun) : GetValorComunLegible(pNodo->pObjeto, eComun);
    }
    if (nColumna == 1)
        return GetLineaHallada(GetValorLegible(pNodo->pObjeto, pNodo->nCodigo));
    QString szPropiedad;
    VCMapObjeto::GetNombrePropiedad(pNodo->pObjeto->GetTipo(), pNodo->nCodigo, szPropiedad);
    return szPropiedad;
}

// Appends the main object to the name of a sub-object, because many tables have fields with the same name.
QString VCFoundInMapObjetosModel::GetNombreYDueno(VCMapObjeto const *pObjeto)
{
    VCMapObjeto const *pPrincipal = pObjeto->GetObjetoPrincipal();
    // Trimming removes the leading space that an unnamed sub-object would leave before the
    // parenthesis.
    return pPrincipal == pObjeto ? pObjeto->GetNombre()
                                 : QStringLiteral("%1 (%2)").arg(pObjeto->GetNombre(), pPrincipal->GetFullID().ObtenerIDLegible()).trimmed();
}

QVariant VCFoundInMapObjetosModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pObjeto = GetObjetoAt(index);
    if (!pObjeto)
        return QVariant();
    // Property rows answer just the display role, so the bold font, icon and tooltip below are for
    // objects.
    if (GetNodo(index)->tag == ePropiedad)
        return nRole == Qt::DisplayRole ? GetTextoPropiedad(GetNodo(index), index.column()) : QVariant();
    const bool bPrimera = index.column() == 0;
    if (nRole == Qt::DisplayRole)
        return bPrimera ? GetTextoObjeto(pObjeto) : GetNombreYDueno(pObjeto);
    if (nRole == Qt::FontRole)
        return FuenteNegrita();
    if (nRole == Qt::DecorationRole && bPrimera)
        return GetIconoTipo(pObjeto->GetTipo());
    // The name of the box comes first if the search could cover several boxes, where it tells
    // apart objects with equal names.
    if (nRole == Qt::ToolTipRole && bPrimera)
        return (m_bVariasCajas ? pObjeto->GetCaja()->m_szNombre + QLatin1Char('\n') : QString()) + GetCadena(pObjeto);
    return QVariant();
}
