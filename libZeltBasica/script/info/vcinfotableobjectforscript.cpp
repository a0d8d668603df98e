/*
 * Answers a script's questions about one table, its fields, its indexes and its plural links.
 * Campo(), Indice() and Plural() first turn a number into a VCMapObjeto, or into null if there is
 * none. NumeroDe(), TextoDeId() and ComoObjeto() then read that object or supply a default for
 * null, so the slots need few tests of their own. The find functions return -1 for an unknown
 * identifier, and this can be passed on as a number and leads to the same defaults.
 */
#include "vcinfotableobjectforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "infoscript.h"
#include "script/registraclase.h"
#include "vcinfoobjectforscript.h"

using InfoTabla = VCInfoTableObjectForScript;

// Calls pLee only if there is an object. Valor is deduced from the function, so those that return
// an enumeration, a bool or a number can all be passed. Callers give nSinObjeto where 0 is a real
// value: fieldType() passes -1 because 0 is FieldTypeAlpha256, while fieldBufferLen() keeps the 0.
template <typename Valor>
static int NumeroDe(VCMapObjeto const *pObjeto, Valor (*pLee)(VCMapObjeto const *), int nSinObjeto = 0)
{
    return pObjeto ? int(pLee(pObjeto)) : nSinObjeto;
}

template <typename Identificador>
static QString TextoDeId(VCMapObjeto const *pObjeto, Identificador const &(*pLee)(VCMapObjeto const *))
{
    return pObjeto ? pLee(pObjeto).GetTexto() : QString();
}

// Dereferences the result of De() without a test, so De() has to return an object for null too.
// That object then supplies the texts for a missing table, field, index or link.
static VCInfoObjectForScript const &ComoObjeto(VCMapObjeto const *pObjeto) { return *VCInfoObjectForScript::De(pObjeto); }

// The pointer is stored in the VCInfoObjectForScript. Few map objects are tables, and in
// VCMapObjeto it would need memory in all of them.
VCInfoTableObjectForScript *VCMapObjeto::GetTableInfo() const { return InfoDe<InfoTabla>(this, GetObjectInfo()->m_pTableInfo); }
void registerVTableInfoClass(QScriptEngine *pMotor) { RegistraClaseScript(pMotor, "VTableInfo", InfoTabla::staticMetaObject); }

InfoTabla::VCInfoTableObjectForScript(VCMapObjeto const *pTabla) : m_pObjeto(pTabla) {}

InfoTabla *InfoTabla::Nulo() { return InfoNula<InfoTabla>(); }
InfoTabla *InfoTabla::De(VCMapObjeto const *pTabla) { return pTabla ? pTabla->GetTableInfo() : Nulo(); }

// --- The table ---------------------------------------------------------------------------------------------------------

QString InfoTabla::id() const { return ComoObjeto(m_pObjeto).id(); }
QString InfoTabla::idRef() const { return ComoObjeto(m_pObjeto).idRef(); }
QString InfoTabla::name() const { return ComoObjeto(m_pObjeto).name(); }
QString InfoTabla::name(int nLenguaje, int nPais) const { return ComoObjeto(m_pObjeto).name(nLenguaje, nPais); }
QString InfoTabla::comments() const { return ComoObjeto(m_pObjeto).comments(); }
QString InfoTabla::singleName() const { return m_pObjeto ? GetNombreSingularTabla(m_pObjeto).GetCurrentString(true) : QString(); }
// Without a table this is 0, the same number as TypeMaster, so the type alone doesn't show that
// the table is missing.
int InfoTabla::type() const { return NumeroDe(m_pObjeto, GetTipoTabla); }
bool InfoTabla::isInMemory() const { return m_pObjeto && GetResidenciaTabla(m_pObjeto) == EMIResidenciaTabla::Memoria; }
int InfoTabla::registerLength() const { return NumeroDe(m_pObjeto, GetLongitudRegistro); }

QString InfoTabla::singleName(int nLenguaje, int nPais) const
{
    return m_pObjeto ? GetNombreSingularTabla(m_pObjeto).GetString(VCInfoObjectForScript::Idioma(nLenguaje, nPais)) : QString();
}

// --- Fields ------------------------------------------------------------------------------------------------------------

VCMapObjeto const *InfoTabla::Campo(int nCampo) const { return m_pObjeto ? GetCampo(m_pObjeto, nCampo) : nullptr; }

int InfoTabla::findField(QString const &szIDPrimarioCampo) const
{
    // The position returned is the number that Campo() takes.
    return m_pObjeto ? m_pObjeto->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szIDPrimarioCampo)) : -1;
}

int InfoTabla::fieldCount() const { return NumeroDe(m_pObjeto, NumeroCampos); }
QString InfoTabla::fieldId(int nCampo) const { return ComoObjeto(Campo(nCampo)).id(); }
QString InfoTabla::fieldName(int nCampo) const { return ComoObjeto(Campo(nCampo)).name(); }
QString InfoTabla::fieldName(int nCampo, int nLenguaje, int nPais) const { return ComoObjeto(Campo(nCampo)).name(nLenguaje, nPais); }
// An unknown identifier needs no test: findField() gives -1, Campo(-1) gives null, and
// ComoObjeto() answers for null.
QString InfoTabla::fieldName(QString const &szID, int nLenguaje, int nPais) const { return fieldName(findField(szID), nLenguaje, nPais); }
QString InfoTabla::fieldComments(int nCampo) const { return ComoObjeto(Campo(nCampo)).comments(); }
int InfoTabla::fieldType(int nCampo) const { return NumeroDe(Campo(nCampo), GetTipoCampo, -1); }
// GetTipoCampoObjeto() is only reached for a field of type FieldTypeObject (11). A missing field
// has type -1, so the comparison also keeps a null pointer away from it.
int InfoTabla::fieldObjectType(int nCampo) const { return fieldType(nCampo) == FieldTypeObject ? int(GetTipoCampoObjeto(Campo(nCampo))) : -1; }
int InfoTabla::fieldBufferLen(int nCampo) const { return NumeroDe(Campo(nCampo), GetLongitudCampo); }
int InfoTabla::fieldDecimals(int nCampo) const { return NumeroDe(Campo(nCampo), GetDecimalesCampo); }
bool InfoTabla::fieldIsSigned(int nCampo) const { return NumeroDe(Campo(nCampo), GetSignoCampo); }
int InfoTabla::fieldBindType(int nCampo) const { return NumeroDe(Campo(nCampo), GetTipoCampoPuntero); }
QString InfoTabla::fieldBoundedTableId(int nCampo) const { return TextoDeId(Campo(nCampo), GetIDTablaEnlazada); }
// Two cases end in Nulo(): the field doesn't exist, or it exists and GetMapTablaEnlazada() returns
// null, which De() handles.
QObject *InfoTabla::fieldBoundedTableInfo(int nCampo) const { return Campo(nCampo) ? De(GetMapTablaEnlazada(Campo(nCampo))) : Nulo(); }
QString InfoTabla::fieldParentFieldId(int nCampo) const { return TextoDeId(Campo(nCampo), GetIDCampoPadre); }

std::pair<double, double> InfoTabla::Rango(int nCampo) const
{
    // The pair starts as 0 and 0, and these are the limits reported for a field that doesn't
    // exist.
    std::pair<double, double> rango;
    if (VCMapObjeto const *pCampo = Campo(nCampo))
        GetRangosMinimoMaximoCampo(pCampo, rango.first, rango.second);
    return rango;
}

// --- Indexes -----------------------------------------------------------------------------------------------------------

VCMapObjeto const *InfoTabla::Indice(int nIndex) const { return m_pObjeto ? GetIndice(m_pObjeto, nIndex) : nullptr; }

int InfoTabla::findIndex(QString const &szIDPrimarioIndice) const
{
    return m_pObjeto ? m_pObjeto->LocalizaIdObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario(szIDPrimarioIndice)) : -1;
}

int InfoTabla::indexCount() const { return NumeroDe(m_pObjeto, NumeroIndices); }
QString InfoTabla::indexId(int nIndex) const { return ComoObjeto(Indice(nIndex)).id(); }
QString InfoTabla::indexName(int nIndex) const { return ComoObjeto(Indice(nIndex)).name(); }
// The default is -1 because 0 is IndexTypeSingleKey.
int InfoTabla::indexType(int nIndex) const { return NumeroDe(Indice(nIndex), GetTipoIndice, -1); }

// --- Plural links ------------------------------------------------------------------------------------------------------

VCMapObjeto const *InfoTabla::Plural(int nPlural) const
{
    // Without a table pluralCount() is 0, so this rejects all numbers and m_pObjeto isn't null
    // below. With 3 links, the numbers 0 to 2 pass.
    if (nPlural < 0 || nPlural >= pluralCount())
        return nullptr;
    // Steps forward from the first entry, so number 2 is the third link in the order of the
    // container. The range test above is needed because std::next() doesn't stop at the end.
    return *std::next(m_pObjeto->GetSubcaja(EMITipoMapObjeto::Historico)->begin(), nPlural);
}

int InfoTabla::findPlural(QString const &szIDPrimarioHist) const
{
    // keys() has the same order as the iteration in Plural(), so the position found is the number
    // of the link. The test of pluralCount() comes first because m_pObjeto may be null.
    return pluralCount() ? m_pObjeto->GetSubcaja(EMITipoMapObjeto::Historico)->keys().indexOf(VCIdentificadorPrimario(szIDPrimarioHist)) : -1;
}

int InfoTabla::pluralCount() const { return NumeroDe(m_pObjeto, NumeroHistoricos); }
QString InfoTabla::pluralId(int nPlural) const { return ComoObjeto(Plural(nPlural)).id(); }
QString InfoTabla::pluralName(int nPlural) const { return ComoObjeto(Plural(nPlural)).name(); }
QString InfoTabla::pluralBoundedTableId(int nPlural) const { return TextoDeId(Plural(nPlural), GetIDTablaHistorico); }
QString InfoTabla::pluralBoundedIndexId(int nPlural) const { return TextoDeId(Plural(nPlural), GetIndiceHistorico); }

VCMapObjeto const *InfoTabla::TablaDePlural(int nPlural) const
{
    VCMapObjeto const *pPlural = Plural(nPlural);
    // The link gives only the identifier of its table, so the table itself is looked up through
    // GetEstibador().
    return pPlural ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaHistorico(pPlural)) : nullptr;
}

QObject *InfoTabla::pluralBoundedIndexInfo(int nPlural) const
{
    // The index belongs to the table at the other end of the link, not to this one, so that table
    // is asked for it. If the link is missing, ComoObjeto() receives null and answers instead.
    return ComoObjeto(TablaDePlural(nPlural)).subObjectInfo(VCInfoObjectForScript::TypeIndex, pluralBoundedIndexId(nPlural));
}
