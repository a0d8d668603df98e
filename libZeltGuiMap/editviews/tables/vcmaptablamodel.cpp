/*
 * Presents the sub-objects of a table with columns for type, length and link, and creates new
 * ones. The table aTiposEnTabla holds what differs between kinds; data(), flags() and
 * GetPropiedadMapInfo() look up the row's kind there, so they agree on which property a cell
 * shows. Cells without a special rule go to the base model. The new...() methods check
 * PuedeModificarse(), create the object and let ConFila() add its row.
 */
#include "vcmaptablamodel.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/data/variable.h"
#include "catalogue/dictionary/historico.h"

namespace {

// How the tree shows sub-objects that have a type. The rows are those in the property table of their kind.
struct TipoEnTabla
{
    EMITipoMapObjeto eTipo;
    int nFilaTipo;
    int nFilaLongitud;                                   // -1: none
    QString (*Descripcion)(VCMapObjeto const *);         // null: the type replaces the identifier
    void (*Icono)(VCMapObjeto const *, QString &);       // null: icon of the kind
};

QString DescripcionCampoEnTabla(VCMapObjeto const *pCampo)
{
    const QString szTipo = GetDescripcionTipoCampo(pCampo);
    // A field of type Objeto also tells which kind of object it holds, after a space; other types
    // show their description alone.
    return GetTipoCampo(pCampo) == EMITipoCampo::Objeto ? szTipo + QLatin1Char(' ') + GetDescripcionTipoCampoObjeto(pCampo) : szTipo;
}

void IconoVariableEnTabla(VCMapObjeto const *pVariable, QString &szPath)
{
    GetMimeSourceIcosTipoVariable(GetTipoVariable(pVariable), szPath, GetArrayVariable(pVariable));
}

// One entry for each kind with a type. Adding a kind here gives it text, icon and property rows at
// once, and a non-null description also leaves its cells editable in flags().
constexpr TipoEnTabla aTiposEnTabla[] = {
    {EMITipoMapObjeto::Campo, FilaCampo::Tipo, FilaCampo::Longitud, DescripcionCampoEnTabla, GetMimeSourceIcosCampo},
    {EMITipoMapObjeto::Indice, FilaIndice::TipoDeIndice, FilaIndice::LongitudDeLaClave, GetDescripcionTipoIndice, GetMimeSourceIcosIndice},
    {EMITipoMapObjeto::Variable, FilaVariable::Tipo, -1, GetDescripcionTipoVariable, IconoVariableEnTabla},
    {EMITipoMapObjeto::Trigger, FilaTrigger::Tipo, -1, nullptr, nullptr},
};

TipoEnTabla GetTipoEnTabla(VCMapObjeto const *pObjeto)
{
    for (TipoEnTabla const &tipo : aTiposEnTabla) {
        if (pObjeto && tipo.eTipo == pObjeto->GetTipo())
            return tipo;
    }
    // Null, as for a folder, and kinds without an entry get this neutral value: rows of -1 and no
    // functions. Callers can therefore use the result without checking the object first.
    return {EMITipoMapObjeto::Ninguno, -1, -1, nullptr, nullptr};
}

}

VCMapTablaModel::VCMapTablaModel(QObject *pParent) : VCCeldasObjetoModel(pParent)
{
    headerLabels << tr("Tipo") << tr("Long.") << tr("Enlace");
}

int VCMapTablaModel::GetPropiedadMapInfo(QModelIndex const &index) const
{
    const TipoEnTabla tipo = GetTipoEnTabla(GetSubObjeto(index));
    // Returns the property row behind a cell. For an index, the length column gives
    // LongitudDeLaClave; for a variable or trigger it gives -1.
    return index.column() == eColTipo ? tipo.nFilaTipo : index.column() == eColLongitud ? tipo.nFilaLongitud : -1;
}

Qt::ItemFlags VCMapTablaModel::flags(QModelIndex const &index) const
{
    const TipoEnTabla tipo = GetTipoEnTabla(GetSubObjeto(index));
    // The length is editable for fields alone: an index shows the length of its key, but as a
    // result. In the other columns the description decides, so folders, triggers, histories and
    // updates can't be edited.
    const bool bSeEdita = index.column() == eColLongitud ? tipo.eTipo == EMITipoMapObjeto::Campo : tipo.Descripcion != nullptr;
    const Qt::ItemFlags base = VCCeldasObjetoModel::flags(index);
    // Takes the flag away but never adds it, so a cell the base model locks stays locked.
    return bSeEdita ? base : base & ~Qt::ItemIsEditable;
}

QString VCMapTablaModel::GetTextoObjetoEnlazado(VCMapObjeto const *pCampo)
{
    // Sibling links have no table to name, so they give an empty text and GetTextoEnlace() shows
    // just the kind of link.
    switch (GetTipoCampoPuntero(pCampo)) {
    case EMITipoCampoPuntero::Ninguno:
    case EMITipoCampoPuntero::Hermano: return QString();
    case EMITipoCampoPuntero::Estatica: return GetIDLegibleTablaEstaticaEnlazada(pCampo);
    default: return GetIDLegibleTablaEnlazada(pCampo);
    }
}

QVariant VCMapTablaModel::GetTextoEnlace(VCMapObjeto const *pObjeto)
{
    // A history names its table and its index, as in "A Indice: B".
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Historico)
        return tr("%1 Indice: %2").arg(GetIDLegibleTablaHistorico(pObjeto), GetIndiceHistorico(pObjeto).GetTexto());
    // The kind is tested first, because the link type is asked just of fields. An invalid QVariant
    // leaves the cell empty.
    if (pObjeto->GetTipo() != EMITipoMapObjeto::Campo || GetTipoCampoPuntero(pObjeto) == EMITipoCampoPuntero::Ninguno)
        return QVariant();
    const QString szEnlace = GetDescripcionTipoCampoPuntero(pObjeto), szEnlazado = GetTextoObjetoEnlazado(pObjeto);
    // With the link text "X" and the target "T" the cell reads "X -> T"; without a target it reads
    // "X".
    return szEnlazado.isEmpty() ? szEnlace : szEnlace + QLatin1String(" -> ") + szEnlazado;
}

QVariant VCMapTablaModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pObjeto = GetSubObjeto(index);
    // Folders have no sub-object, and the code below reads pObjeto without further checks.
    if (!pObjeto)
        return VCCeldasObjetoModel::data(index, nRole);
    const TipoEnTabla tipo = GetTipoEnTabla(pObjeto);
    const int nColumna = index.column(), nFila = GetPropiedadMapInfo(index);
    if (nRole == Qt::DisplayRole) {
        // A trigger is shown by its type in the first column, so its type column isn't filled
        // here.
        if (nColumna == eColIdentificador && tipo.eTipo == EMITipoMapObjeto::Trigger)
            return GetDescripcionTipoTrigger(pObjeto);
        if (nColumna == eColTipo && tipo.Descripcion)
            return tipo.Descripcion(pObjeto);
        // A row of -1 means the kind has no length, and the cell goes to the base model. For row 0
        // or above, the property's value is shown as a whole number.
        if (nColumna == eColLongitud && nFila >= 0)
            return QString::number(pObjeto->variantDataPropiedad(nFila).toInt());
        if (nColumna == eColEnlace)
            return GetTextoEnlace(pObjeto);
    } else if (nRole == Qt::DecorationRole && nColumna == eColIdentificador && tipo.Icono) {
        QString szPath;
        tipo.Icono(pObjeto, szPath);
        return FilasSelector::Icono(szPath);
    } else if (nRole == Qt::TextAlignmentRole && nColumna == eColLongitud) {
        return int(Qt::AlignRight | Qt::AlignVCenter);
    }
    return VCCeldasObjetoModel::data(index, nRole);
}

// --- New sub-objects -----------------------------------------------------------------------------------------------------

VCMapObjeto *VCMapTablaModel::ConFila(VCMapObjeto *pNuevo)
{
    // The object already belongs to the table; this adds its row under the folder of its kind. It
    // reads the kind from pNuevo, which therefore must not be null.
    InsertMapObjeto(pNuevo, GetItemCarpeta(pNuevo->GetTipo()), -1);
    return pNuevo;
}

VCMapObjeto *VCMapTablaModel::newCampo(EMITipoCampo eTipo)
{
    // The check comes before CrearCampo(), so a refusal creates neither object nor row. The same
    // holds for indexes and triggers below.
    return PuedeModificarse(m_pMapObjeto) ? ConFila(CrearCampo(m_pMapObjeto, eTipo)) : nullptr;
}

VCMapObjeto *VCMapTablaModel::newIndice(EMITipoIndice eTipo)
{
    return PuedeModificarse(m_pMapObjeto) ? ConFila(CrearIndice(m_pMapObjeto, eTipo)) : nullptr;
}

VCMapObjeto *VCMapTablaModel::newTrigger(EMITipoTrigger eTipo)
{
    return PuedeModificarse(m_pMapObjeto) ? ConFila(CrearTriggerTabla(m_pMapObjeto, eTipo)) : nullptr;
}

VCMapObjeto *VCMapTablaModel::newActualizacion(VCMapObjeto const *pCampo)
{
    if (!PuedeModificarse(m_pMapObjeto))
        return nullptr;
    VCMapObjeto *pActualizacion = m_pMapObjeto->NewObjeto(EMITipoMapObjeto::Actualizacion);
    // The update takes the identifier of the field, and is linked to that field by the same
    // identifier. Both are set before ConFila(), so the row is complete when it appears.
    pActualizacion->SetIdentificadorOnly(pCampo->GetIdentificador(), true);
    SetCampoEnlazadoActualizacion(pActualizacion, pCampo->GetIdentificador());
    return ConFila(pActualizacion);
}
