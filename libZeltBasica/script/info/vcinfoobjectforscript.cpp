#include "vcinfoobjectforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/instruccion.h"
#include "formula/vcformula.h"
#include "infoscript.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "script/registraclase.h"

using InfoObjeto = VCInfoObjectForScript;

static_assert(InfoObjeto::TypeCount == NumeroTiposMapObjeto, "a name for each kind");

VCInfoObjectForScript *VCMapObjeto::GetObjectInfo() const { return InfoDe<InfoObjeto>(this, m_pObjectInfo); }
void registerVObjectInfoClass(QScriptEngine *pMotor) { RegistraClaseScript(pMotor, "VObjectInfo", InfoObjeto::staticMetaObject); }

InfoObjeto::VCInfoObjectForScript(VCMapObjeto const *pObjeto) : m_pObjeto(pObjeto) {}

InfoObjeto::~VCInfoObjectForScript() { delete m_pTableInfo; }

InfoObjeto *InfoObjeto::Nulo() { return InfoNula<InfoObjeto>(); }
InfoObjeto *InfoObjeto::De(VCMapObjeto const *pObjeto) { return pObjeto ? pObjeto->GetObjectInfo() : Nulo(); }

VCMapObjeto const *InfoObjeto::HijoEn(VCContenedorMapObjetos const *pPadre, int nTipo, int nPosicion)
{
    const auto eTipo = EMITipoMapObjeto(nTipo);
    if (!pPadre || !EsTipo(nTipo) || nPosicion < 0 || nPosicion >= pPadre->GetNumeroObjetos(eTipo))
        return nullptr;
    if (VCMapObjeto::Sublista const *pLista = pPadre->GetSublista(eTipo))
        return pLista->value(nPosicion);
    return *std::next(pPadre->GetSubcaja(eTipo)->begin(), nPosicion);
}

QLocale InfoObjeto::Idioma(int nLenguaje, int nPais)
{
    const bool bConocido = nLenguaje >= 0 && nLenguaje <= QLocale::LastLanguage && nPais >= 0 && nPais <= QLocale::LastCountry;
    return bConocido ? QLocale(QLocale::Language(nLenguaje), QLocale::Country(nPais)) : QLocale::c();
}

// --- Identity ----------------------------------------------------------------------------------------------------------

bool InfoObjeto::equals(QObject *pOtro) const
{
    VCMapObjeto const *pSuyo = nullptr;
    if (auto const *pInfo = qobject_cast<InfoObjeto *>(pOtro))
        pSuyo = pInfo->m_pObjeto;
    else if (auto const *pInfoTabla = qobject_cast<VCInfoTableObjectForScript *>(pOtro))
        pSuyo = pInfoTabla->GetMapObjeto();
    return m_pObjeto && pSuyo && *m_pObjeto == *pSuyo;
}

QString InfoObjeto::id() const { return m_pObjeto ? m_pObjeto->GetIdentificador().GetTexto() : QString(); }
QString InfoObjeto::idRef() const { return m_pObjeto ? m_pObjeto->GetIdRefForJavaScript() : QString(); }
QString InfoObjeto::name() const { return m_pObjeto ? m_pObjeto->GetNombre() : QString(); }
int InfoObjeto::type() const { return m_pObjeto ? int(m_pObjeto->GetTipo()) : int(TypeNone); }
QString InfoObjeto::comments() const { return m_pObjeto ? m_pObjeto->GetComentarios() : QString(); }

QString InfoObjeto::name(int nLenguaje, int nPais) const
{
    return m_pObjeto ? m_pObjeto->GetNombres().GetString(Idioma(nLenguaje, nPais)) : QString();
}

QString InfoObjeto::iconPath() const
{
    QString szSenda;
    if (m_pObjeto)
        m_pObjeto->GetMapInfoMimeSourceIcos(szSenda, 0);
    return szSenda.replace(QLatin1String(":/Resources"), QLatin1String("qrc:///Resources"));
}

QString InfoObjeto::instructionDescription() const
{
    QString szTexto;
    if (type() == TypeInstruction)
        VCFormula::CambiaIdCajaPorNombreCaja(GetDescripcionInstruccion(m_pObjeto), szTexto);
    return szTexto;
}

// --- Styles ------------------------------------------------------------------------------------------------------------

uint InfoObjeto::style() const { return m_pObjeto ? uint(m_pObjeto->GetEstilos()) : 0; }
bool InfoObjeto::isPrivate() const { return style() & VCMapObjeto::Privado; }
bool InfoObjeto::isDragCopyEnabled() const { return style() & VCMapObjeto::ArrastrableCopiar; }
bool InfoObjeto::isDragMoveEnabled() const { return style() & VCMapObjeto::ArrastrableMover; }
bool InfoObjeto::isInsertPoint() const { return style() & VCMapObjeto::PuntoInsercion; }
bool InfoObjeto::isRemoteFunction() const { return type() == TypeFunction && (style() & VCMapObjeto::EjecutableRemoto); }
bool InfoObjeto::isAccessibleFromWeb() const { return type() == TypeProcess && (style() & VCMapObjeto::AccesibleWeb); }
bool InfoObjeto::isHardLock() const { return (type() == TypeForm || type() == TypeQmlForm) && (style() & VCMapObjeto::BloqueoDuro); }
bool InfoObjeto::isVertical() const { return type() == TypeMultiView && (style() & VCMapObjeto::Vertical); }
bool InfoObjeto::isRunOnSimpleClick() const { return style() & VCMapObjeto::SimpleClick; }
bool InfoObjeto::isOnlyOneExpanded() const { return style() & VCMapObjeto::SoloUnaRama; }
bool InfoObjeto::isDelayedEdition() const { return style() & VCMapObjeto::RetardoValueChanged; }
bool InfoObjeto::isDataView() const { return m_pObjeto && m_pObjeto->EsAparcable(); }

// --- Input and output --------------------------------------------------------------------------------------------------

int InfoObjeto::inputType() const
{
    VCIdentificadorRef tabla;
    return m_pObjeto ? int(m_pObjeto->GetOrigen(tabla)) : int(IONone);
}

int InfoObjeto::outputType() const
{
    VCIdentificadorRef tabla;
    return m_pObjeto ? int(m_pObjeto->GetDestino(tabla)) : int(IONone);
}

QObject *InfoObjeto::inputTable() { return Tabla(m_pTablaEntrada, true); }
QObject *InfoObjeto::outputTable() { return Tabla(m_pTablaSalida, false); }

QObject *InfoObjeto::Tabla(QPointer<QObject> &pRecordada, bool bOrigen)
{
    QMutexLocker cierre(&m_mutex);
    if (pRecordada)
        return pRecordada;
    cierre.unlock();                                      // not during the call: the registry has its own lock
    VCIdentificadorRef tabla;
    if (m_pObjeto)
        bOrigen ? m_pObjeto->GetOrigen(tabla) : m_pObjeto->GetDestino(tabla);
    QObject *pInfo = VCInfoTableObjectForScript::De(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla));
    cierre.relock();
    return pRecordada = pInfo;
}

// --- Other objects -----------------------------------------------------------------------------------------------------

int InfoObjeto::subObjectCount(int nSubType) const
{
    return m_pObjeto && EsTipo(nSubType) ? m_pObjeto->GetNumeroObjetos(EMITipoMapObjeto(nSubType)) : 0;
}

QObject *InfoObjeto::subObjectInfo(int nSubType, QString const &szIdSubobject) const
{
    return subObjectCount(nSubType) ? De(m_pObjeto->GetObjeto(EMITipoMapObjeto(nSubType), VCIdentificadorPrimario(szIdSubobject))) : Nulo();
}

QObject *InfoObjeto::subObjectInfo(int nSubType, int nIndexObject) const { return De(HijoEn(m_pObjeto, nSubType, nIndexObject)); }

QObjectList InfoObjeto::usedObjects() const
{
    QList<VCIdentificadorTotal> ids;
    if (m_pObjeto)
        m_pObjeto->GetObjetosQueUsas(ids);
    QObjectList usados;
    for (VCIdentificadorTotal const &id : qAsConst(ids)) {
        if (VCMapObjeto const *pUsado = id.GetMapObjeto())
            usados.append(pUsado->GetObjectInfo());
    }
    return usados;
}

// --- Properties --------------------------------------------------------------------------------------------------------

int InfoObjeto::propertyCount() const { return m_pObjeto ? VCMapObjeto::GetNumeroPropiedades(m_pObjeto->GetTipo()) : 0; }

QString InfoObjeto::propertyName(int nPropiedad) const
{
    QString szNombre;
    if (m_pObjeto)
        VCMapObjeto::GetNombrePropiedad(m_pObjeto->GetTipo(), nPropiedad, szNombre);
    return szNombre;
}

int InfoObjeto::propertyDataType(int nPropiedad) const
{
    return m_pObjeto ? int(VCMapObjeto::GetTipoDeDatoPropiedad(m_pObjeto->GetTipo(), nPropiedad)) : -1;
}

int InfoObjeto::propertyObjectType(int nPropiedad) const
{
    return m_pObjeto ? int(VCMapObjeto::GetTipoMapObjetoPropiedad(m_pObjeto->GetTipo(), nPropiedad)) : -1;
}

int InfoObjeto::propertyEditType(int nPropiedad) const
{
    return m_pObjeto ? int(VCMapObjeto::GetTipoEditorPropiedad(m_pObjeto->GetTipo(), nPropiedad)) : -1;
}

QVariant InfoObjeto::propertyData(int nPropiedad) const { return m_pObjeto ? m_pObjeto->variantDataPropiedad(nPropiedad) : QString(); }
QObject *InfoObjeto::propertyObjectInfo(int nPropiedad) const { return m_pObjeto ? De(m_pObjeto->GetObjetoPropiedad(nPropiedad)) : Nulo(); }
