#include "vceditobjectforscript.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjdetabla.h"
#include "script/info/vcinfoobjectforscript.h"

VCEditObjectForScript::VCEditObjectForScript(VCMapObjeto *pObjeto, QObject *pParent)
    : VCEditForScript(pObjeto, pParent)
    , m_pObjeto(pObjeto)
{
}

static VCIdentificadorRef ReferenciaDeScript(QString const &szCaja, QString const &szID)
{
    VCIdentificadorRef id;
    id.Componer(szCaja, VCIdentificadorPrimario(szID));
    return id;
}

QObject *VCEditObjectForScript::objectInfo() const
{
    if (m_pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
        return m_pObjeto->GetTableInfo();
    return m_pObjeto->GetObjectInfo();
}

QObject *VCEditObjectForScript::newSubObject(int nType)
{
    if (!VCInfoObjectForScript::EsTipo(nType) || !VCMapObjeto::EsSubObjetoDelObjeto(m_pObjeto->GetTipo(), EMITipoMapObjeto(nType)))
        return nullptr;
    VCMapObjeto *pHijo = SiSeDeja([&] { return m_pObjeto->NewObjeto(EMITipoMapObjeto(nType)); });
    return pHijo ? new VCEditObjectForScript(pHijo, this) : nullptr;
}

void VCEditObjectForScript::setId(QString const &szId)
{
    SiSeDeja([&] { m_pObjeto->SetIdentificador(VCIdentificadorPrimario(szId), true); });
}

void VCEditObjectForScript::setName(QString const &szName)
{
    VCStringsMapIdiomas nombres = m_pObjeto->GetNombres();
    nombres.m_aszTextos[nombres.BuscaKeyLocale(VCStringsMapIdiomas::m_localeCurrent)] = szName;
    SiSeDeja([&] { m_pObjeto->SetNombresOnly(nombres); });
}

void VCEditObjectForScript::setComments(QString const &szComments)
{
    SiSeDeja([&] { m_pObjeto->SetComentarios(szComments); });
}

bool VCEditObjectForScript::setTable(QString const &szIdProjectTable, QString const &szIdTable)
{
    return m_pObjeto->EsObjetoAsociadoTabla() && SiSeDeja([&] {
        static_cast<VCMapObjDeTabla *>(m_pObjeto)->SetTablaAsociada(ReferenciaDeScript(szIdProjectTable, szIdTable));
        return true;
    });
}

// --- Properties --------------------------------------------------------------------------------------------------------

static VCStringsMapIdiomas ConTextoDeScript(VCStringsMapIdiomas textos, QVariant const &texto, QVariant const &lenguaje, QVariant const &pais)
{
    const QLocale idioma = lenguaje.isNull() ? VCStringsMapIdiomas::m_localeCurrent : VCInfoObjectForScript::Idioma(lenguaje.toInt(), pais.toInt());
    textos.m_aszTextos[VCStringsMapIdiomas::KeyLocale(idioma)] = texto.toString();
    return textos;
}

static VCListaFormulas FormulasDeScript(QStringList const &textos)
{
    VCListaFormulas formulas;
    for (QString const &szTexto : textos)
        formulas.append(VCFormula(szTexto));
    return formulas;
}

bool VCEditObjectForScript::setProperty(int n, QVariant const &p1, QVariant const &p2, QVariant const &p3, QVariant const &)
{
    using Dato = EMITipoDeDato;
    const auto pon = [&](auto const &valor) { return SiSeDeja([&] { return m_pObjeto->SetDataPropiedad(n, valor); }); };
    switch (VCMapObjeto::GetTipoDeDatoPropiedad(m_pObjeto->GetTipo(), n)) {
    case Dato::Identificador: return pon(VCIdentificadorPrimario(p1.toString()));
    case Dato::Referencia: return pon(ReferenciaDeScript(p1.toString(), p2.toString()));
    case Dato::IdentificadorTotal:
        return p3.toInt() >= -1 && p3.toInt() < NumeroTiposMapObjeto
            && pon(VCIdentificadorTotal(EMITipoMapObjeto(p3.toInt()), ReferenciaDeScript(p1.toString(), p2.toString())));
    case Dato::TextoIdiomas: return pon(ConTextoDeScript(*static_cast<VCStringsMapIdiomas *>(m_pObjeto->GetDataPropiedad(n)), p1, p2, p3));
    case Dato::Texto:
    case Dato::SegunObjeto:
    case Dato::SendaControl:
    case Dato::SendaScript: return pon(p1.toString());
    case Dato::ListaTextos: return pon(p1.toStringList());
    case Dato::Formula: return pon(VCFormula(p1.toString()));
    case Dato::ListaFormulas: return pon(FormulasDeScript(p1.toStringList()));
    case Dato::Logico: return pon(p1.toBool());
    case Dato::Real: return pon(p1.toDouble());
    case Dato::Entero8: return pon(qint8(p1.toInt()));
    case Dato::Natural8: return pon(quint8(p1.toUInt()));
    case Dato::Entero16: return pon(qint16(p1.toInt()));
    case Dato::Natural16: return pon(quint16(p1.toUInt()));
    case Dato::Entero32: return pon(p1.toInt());
    case Dato::Natural32: return pon(p1.toUInt());
    default: return false;
    }
}
