#include "vcenlacesregistro.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/vcgestormensajes.h"
#include "records/vcregistro.h"
#include <QCoreApplication>
#include <QScopeGuard>

using ECampo = EMITipoCampo;

static constexpr int nMaximoNivel = 20;                  // stops endless recursion of links and computed fields

namespace {
// True for a script: it can read any field, by number or in a function that it includes.
bool PuedeLeerTodo(VCFormula const &formula)
{
    return formula.AnalizaTipoLenguaje() == VCFormula::eJavaScript;
}

// Computes formulas of stored records. Paths can lead to masters, which are read when needed.
class CalculadorEnlaces : public VCCalculador
{
public:
    CalculadorEnlaces(VCTablaGuardada &tabla, VCRegistro const &registro, int nNivel = 0)
        : VCCalculador(&registro), m_tabla(tabla), m_registro(registro), m_nNivel(nNivel) {}

    VCDato GetCampo(QString const &szRuta) override
    {
        const int nPunto = szRuta.indexOf(QLatin1Char('.'));
        const int nCampo = m_pMapTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szRuta.left(nPunto)));
        if (nCampo < 0 || m_nNivel >= nMaximoNivel)
            return VCCalculador::GetCampo(szRuta);
        VCMapObjeto const *pCampo = ::GetCampo(m_pMapTabla, nCampo);
        if (nPunto > 0 && GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Estatica) {
            VCTablaGuardada::Ptr pOtra;
            const auto pMaestro = VCEnlacesRegistro(m_tabla).GetMaestro(m_registro, nCampo, false, &pOtra);
            return pMaestro ? CalculadorEnlaces(*pOtra, *pMaestro, m_nNivel + 1).GetCampo(szRuta.mid(nPunto + 1)) : VCCalculador::GetCampo(szRuta);
        }
        if (nPunto < 0 && EsCampoFormula(GetTipoCampo(pCampo)) && TieneFormulaCampo(pCampo) && SaleDeLaTabla(GetFormulaCampo(pCampo)))
            return CalculadorEnlaces(m_tabla, m_registro, m_nNivel + 1).Calcular(GetFormulaCampo(pCampo));
        return VCCalculador::GetCampo(szRuta);
    }

private:
    bool SaleDeLaTabla(VCFormula const &formula)
    {
        QList<VCMapObjeto const *> campos;
        GetCamposFormula(formula, campos);
        return PuedeLeerTodo(formula) || std::any_of(campos.begin(), campos.end(), [this](VCMapObjeto const *pCampo) { return pCampo->GetObjetoPadre() != m_pMapTabla; });
    }
    VCTablaGuardada &m_tabla;
    VCRegistro const &m_registro;
    int m_nNivel;
};
}

bool VCTablaGuardada::QuedanExtensiones(VCRegistro &registro)
{
    return VCEnlacesRegistro(*this).TieneExtensiones(registro);
}

VCEnlacesRegistro::VCEnlacesRegistro(VCTablaGuardada &tabla)
    : m_tabla(tabla), m_pTabla(tabla.GetMapTabla())
{
}

// --- masters

std::unique_ptr<VCRegistro> VCEnlacesRegistro::GetMaestro(VCRegistro const &registro, int nCampo, bool bBloquea, VCTablaGuardada::Ptr *ppTabla)
{
    VCMapObjeto const *pCampo = ::GetCampo(m_pTabla, nCampo);
    const EMITipoCampoPuntero ePuntero = GetTipoCampoPuntero(pCampo);
    if (registro.IsEmpty(nCampo) || (ePuntero != EMITipoCampoPuntero::Maestro && ePuntero != EMITipoCampoPuntero::IndirectoReal))
        return nullptr;
    const VCTablaGuardada::Ptr pOtra = m_tabla.GetEnlazada(GetIDTablaEnlazada(pCampo));
    if (!pOtra)
        return nullptr;
    VCMapObjeto const *pTablaOtra = pOtra->GetMapTabla();
    auto pMaestro = std::make_unique<VCRegistro>(pTablaOtra);
    int nIndice = GetNumeroIndiceCodigo(pTablaOtra);
    QByteArray clave;
    if (ePuntero == EMITipoCampoPuntero::IndirectoReal) {
        nIndice = pTablaOtra->LocalizaIdObjeto(EMITipoMapObjeto::Indice, GetIDIndicePunteroIndirectoCampo(pCampo));
        registro.GetCampoBuffer(nCampo, clave);
    } else {
        VCDato codigo;
        registro.GetCampo(nCampo, codigo);
        pMaestro->SetCampoCodigo(codigo);
        QList<VCIdentificadorPrimario> ascendientes;
        GetIDCamposAscendientes(pCampo, ascendientes);
        for (int i = 0; nIndice >= 0 && i < ascendientes.size(); i++) {          // the key begins with the masters above
            const int nAscendiente = m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, ascendientes.at(i));
            const int nSuyo = pMaestro->LocalizaCampoParte(nIndice, i);
            if (nAscendiente < 0 || nSuyo < 0)
                return nullptr;
            VCDato valor;
            registro.GetCampo(nAscendiente, valor);
            pMaestro->SetCampo(nSuyo, valor);
        }
        clave = VCReglasRegistro(pTablaOtra, *pOtra).GetClaveCodigo(*pMaestro);
    }
    if (nIndice < 0 || clave.isEmpty())
        return nullptr;
    bool bLeido = false;
    unsigned int &nRecordado = m_maestros[{nCampo, clave}];
    m_tabla.Paso([&] {
        pMaestro->m_nDir = pOtra->BusKeyCual(VCClavesGuardadas::Igual, nIndice, clave, nullptr);
        if (pMaestro->m_nDir == 0)
            pMaestro->m_nDir = nRecordado;
        bLeido = pMaestro->m_nDir != 0 && pOtra->Lee(*pMaestro, bBloquea);
        return eBien;
    });
    if (!bLeido)
        return nullptr;
    nRecordado = pMaestro->m_nDir;
    if (ppTabla)
        *ppTabla = pOtra;
    return pMaestro;
}

// --- totals and values in masters

bool VCEnlacesRegistro::HaCambiado(VCRegistro const &registro, VCMapObjeto const *pCampo, int nNivel) const
{
    if (pCampo->GetObjetoPadre() != m_pTabla || nNivel >= nMaximoNivel)
        return false;
    if (!EsCampoFormula(GetTipoCampo(pCampo)))
        return registro.HaCambiado(m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, pCampo->GetIdentificador()));
    QList<VCMapObjeto const *> campos;
    VCCalculador(m_pTabla).GetCamposFormula(GetFormulaCampo(pCampo), campos);
    return PuedeLeerTodo(GetFormulaCampo(pCampo)) || std::any_of(campos.begin(), campos.end(), [&](VCMapObjeto const *pOtro) { return HaCambiado(registro, pOtro, nNivel + 1); });
}

bool VCEnlacesRegistro::HaCambiadoMaestro(VCRegistro const &registro, int nCampo) const
{
    VCMapObjeto const *pCampo = ::GetCampo(m_pTabla, nCampo);
    if (registro.HaCambiado(nCampo))
        return true;
    QList<VCIdentificadorPrimario> ascendientes;
    if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro)
        GetIDCamposAscendientes(pCampo, ascendientes);
    return std::any_of(ascendientes.begin(), ascendientes.end(), [&](VCIdentificadorPrimario const &id) {
        const int nAscendiente = m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id);
        return nAscendiente >= 0 && registro.HaCambiado(nAscendiente);
    });
}

// For a record that follows its master: returns true if the field pointed to another record before, not to the same one
// with its old code. For example, if an order gets another client, its lines get that client, too.
bool VCEnlacesRegistro::HaPasadoAOtroMaestro(VCRegistro &registro, int nCampo)
{
    if (!HaCambiadoMaestro(registro, nCampo))
        return false;
    const auto pAhora = GetMaestro(registro, nCampo, false);
    VCRegistro antes(m_pTabla);
    antes.SetBuffer(registro.GetBufferViejo());
    const auto pAntes = GetMaestro(antes, nCampo, false);
    return pAhora && pAntes && pAhora->m_nDir != pAntes->m_nDir;
}

bool VCEnlacesRegistro::AfectaCambio(VCRegistro const &registro, VCMapObjeto const *pActualizacion) const
{
    VCCalculador calculador(m_pTabla);
    QList<VCMapObjeto const *> campos;
    for (int i = 0; i < NumeroComponentesActualizacion(pActualizacion); i++) {
        VCMapObjeto const *pComponente = GetComponenteActualizacion(pActualizacion, i);
        for (VCFormula const &formula : {GetCondicionComponenteActualizacion(pComponente), GetFormulaValorComponenteActualizacion(pComponente)}) {
            if (PuedeLeerTodo(formula))
                return true;
            calculador.GetCamposFormula(formula, campos);
        }
    }
    return std::any_of(campos.begin(), campos.end(), [&](VCMapObjeto const *pCampo) { return HaCambiado(registro, pCampo); });
}

void VCEnlacesRegistro::Aplica(VCMapObjeto const *pActualizacion, bool bQuita, VCRegistro &registro, VCRegistro &maestro, Totales &totales)
{
    CalculadorEnlaces calculador(m_tabla, registro);
    for (int i = 0; i < NumeroComponentesActualizacion(pActualizacion); i++) {
        VCMapObjeto const *pComponente = GetComponenteActualizacion(pActualizacion, i);
        VCFormula const &condicion = GetCondicionComponenteActualizacion(pComponente);
        const int nCampo = maestro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetIDCampoComponenteActualizacion(pComponente));
        if (nCampo < 0 || (!condicion.IsEmpty() && calculador.Calcular(condicion).GetValor().IsZero()))
            continue;
        const ECampo eTipo = GetTipoCampo(maestro.GetMapTabla(), nCampo);
        const VCDato dato = calculador.Calcular(GetFormulaValorComponenteActualizacion(pComponente));
        const EMIModoActualizacion eModo = GetModoComponenteActualizacion(pComponente);
        if (EsCampoFormula(eTipo) || eModo > EMIModoActualizacion::ValorAbsoluto)
            continue;
        if (eModo == EMIModoActualizacion::ValorAbsoluto) {
            totales.remove(nCampo);
            maestro.SetCampo(nCampo, dato);
            continue;
        }
        const VCDecimal nValor = bQuita ? -dato.GetValor() : dato.GetValor();
        if (nValor.IsZero())
            continue;
        if (eTipo == ECampo::Numerico) {
            if (!totales.contains(nCampo))
                maestro.GetCampo(nCampo, totales[nCampo].nValor);
            Total &total = totales[nCampo];
            total.nValor += nValor;
            (bQuita ? total.nQuitado : total.nPuesto) += dato.GetValor();
        } else if (eTipo == ECampo::Fecha) {
            QDate fecha;
            maestro.GetCampo(nCampo, fecha);
            maestro.SetCampo(nCampo, fecha.addDays(nValor.toInt32()));
        } else if (eTipo == ECampo::Hora) {
            QTime hora;
            maestro.GetCampo(nCampo, hora);
            maestro.SetCampo(nCampo, hora.addSecs(nValor.toInt32()));
        } else if (eTipo == ECampo::Tiempo) {
            QDateTime tiempo;
            maestro.GetCampo(nCampo, tiempo);
            maestro.SetCampo(nCampo, tiempo.addDays(nValor.toInt32()));
        }
    }
}

// A write that only takes back what the record had added, or a part of it, must always be possible.
unsigned short VCEnlacesRegistro::PonTotales(Totales const &totales, VCRegistro &maestro)
{
    for (auto it = totales.cbegin(); it != totales.cend(); ++it) {
        Total const &total = it.value();
        const VCDecimal nCero;
        const bool bDevuelve = qMin(nCero, total.nQuitado) <= total.nPuesto && total.nPuesto <= qMax(nCero, total.nQuitado);
        if (!bDevuelve && maestro.Desborda(it.key(), total.nValor)) {
            const QString szTexto = QCoreApplication::translate("VCEnlacesRegistro", "No puede guardarse: el campo %1 de %2 no admite el total %3");
            VCMapObjeto const *pTabla = maestro.GetMapTabla();
            SendMensajeError(szTexto.arg(::GetCampo(pTabla, it.key())->GetNombre(), GetNombreSingularTabla(pTabla).GetCurrentString(true),
                                         VCDato(total.nValor).GetTexto()), VCGestorMensajes::Aviso);
            return eNegadaPorTrigger;
        }
        maestro.AvisaSiDesborda(it.key(), total.nValor);
        maestro.SetCampo(it.key(), total.nValor);
    }
    return eBien;
}

void VCEnlacesRegistro::RecuerdaMaestros(VCRegistro &registro)
{
    const QByteArray nuevo = registro.GetBuffer();
    const auto repone = qScopeGuard([&] { registro.SetBufferOnlyNew(nuevo); });
    for (int i = 0; i < NumeroActualizaciones(m_pTabla); i++) {
        const int nCampo = m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetCampoEnlazadoActualizacion(::GetActualizacion(m_pTabla, i)));
        for (QByteArray const &buffer : {registro.GetBufferViejo(), nuevo}) {
            registro.SetBufferOnlyNew(buffer);
            if (nCampo >= 0)
                GetMaestro(registro, nCampo, false);
        }
    }
}

unsigned short VCEnlacesRegistro::ActualizaMaestros(EOperacion eOperacion, VCRegistro &registro)
{
    const QByteArray nuevo = registro.GetBuffer();
    const QByteArray viejo = eOperacion == Baja ? nuevo : registro.GetBufferViejo();
    const auto repone = qScopeGuard([&] { registro.SetBufferOnlyNew(nuevo); });
    Totales totales;                         // kept outside the fields: intermediate totals may not fit
    const auto guarda = [&totales](VCTablaGuardada::Ptr const &pTabla, std::unique_ptr<VCRegistro> const &pMaestro) -> unsigned short {
        const Totales propios = std::exchange(totales, {});
        if (!pMaestro)
            return eBien;
        if (const unsigned short nError = PonTotales(propios, *pMaestro))
            return nError;
        if (pMaestro->GetBuffer() != pMaestro->GetBufferViejo())
            pTabla->Modifica(*pMaestro);
        return eBien;
    };
    for (int i = 0; i < NumeroActualizaciones(m_pTabla); i++) {
        VCMapObjeto const *pActualizacion = ::GetActualizacion(m_pTabla, i);
        const int nCampo = m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetCampoEnlazadoActualizacion(pActualizacion));
        if (nCampo < 0)
            continue;
        const bool bOtroMaestro = eOperacion == Traslado ? HaPasadoAOtroMaestro(registro, nCampo)
            : eOperacion != Modificacion || HaCambiadoMaestro(registro, nCampo);
        if (!bOtroMaestro && (eOperacion == Traslado || !AfectaCambio(registro, pActualizacion)))
            continue;
        VCTablaGuardada::Ptr pTabla;
        std::unique_ptr<VCRegistro> pMaestro;
        if (eOperacion != Alta) {
            registro.SetBufferOnlyNew(viejo);
            pMaestro = GetMaestro(registro, nCampo, true, &pTabla);
            if (pMaestro)
                Aplica(pActualizacion, true, registro, *pMaestro, totales);
            registro.SetBufferOnlyNew(nuevo);
        }
        if (bOtroMaestro && eOperacion != Baja) {
            if (const unsigned short nError = guarda(pTabla, pMaestro))
                return nError;
            pMaestro = GetMaestro(registro, nCampo, true, &pTabla);
        }
        if (pMaestro && eOperacion != Baja)
            Aplica(pActualizacion, false, registro, *pMaestro, totales);
        if (const unsigned short nError = guarda(pTabla, pMaestro))
            return nError;
    }
    return eBien;
}

// --- records that point here

// True if the link also exists in the table that pTabla extends. Then the details belong
// to the extended record, and stay with it.
static bool EsDeLaExtendida(VCMapObjeto const *pTabla, VCMapObjeto const *pEnlace)
{
    VCMapObjeto const *pExtendida = GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension ? GetMapTablaDatosPadre(pTabla) : nullptr;
    QList<VCMapObjeto const *> enlaces;
    if (pExtendida)
        pExtendida->GetObjetos(EMITipoMapObjeto::Historico, enlaces);
    return std::any_of(enlaces.begin(), enlaces.end(), [pEnlace](VCMapObjeto const *p) {
        return GetIDTablaHistorico(p) == GetIDTablaHistorico(pEnlace) && GetIndiceHistorico(p) == GetIndiceHistorico(pEnlace);
    });
}

QList<VCEnlacesRegistro::Enlace> VCEnlacesRegistro::GetPlurales() const
{
    QList<Enlace> plurales;
    QList<VCMapObjeto const *> enlaces;
    m_pTabla->GetObjetos(EMITipoMapObjeto::Historico, enlaces);
    for (VCMapObjeto const *pEnlace : qAsConst(enlaces)) {
        if (EsDeLaExtendida(m_pTabla, pEnlace))
            continue;
        for (VCTablaGuardada::Ptr const &pTabla : m_tabla.GetPlurales(GetIDTablaHistorico(pEnlace)))
            plurales.append({pTabla, pTabla->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Indice, GetIndiceHistorico(pEnlace))});
    }
    return plurales;
}

QList<VCEnlacesRegistro::Enlace> VCEnlacesRegistro::GetExtensiones() const
{
    QList<Enlace> extensiones;
    for (int i = 0; i < NumeroCampos(m_pTabla); i++) {
        if (GetTipoCampoPuntero(m_pTabla, i) != EMITipoCampoPuntero::MaestroExtension)
            continue;
        for (VCTablaGuardada::Ptr const &pTabla : m_tabla.GetPlurales(GetIDTablaEnlazada(::GetCampo(m_pTabla, i))))
            extensiones.append({pTabla, GetNumeroIndiceCodigo(pTabla->GetMapTabla())});
    }
    return extensiones;
}

template <typename Toma> bool VCEnlacesRegistro::Recorre(QList<Enlace> const &enlaces, VCRegistro &registro, Toma toma)
{
    const QByteArray codigo = enlaces.isEmpty() ? QByteArray() : VCReglasRegistro(m_pTabla, m_tabla).GetClaveCodigo(registro);
    if (codigo.isNull())
        return false;
    for (Enlace const &enlace : enlaces) {
        if (enlace.nIndice < 0)
            continue;
        QList<unsigned int> fichas;
        m_tabla.Paso([&] {
            fichas = enlace.pTabla->GetFichasParte(enlace.nIndice, codigo);
            return eBien;
        });
        for (unsigned int nFicha : qAsConst(fichas)) {
            if (toma(*enlace.pTabla, nFicha))
                return true;
        }
    }
    return false;
}

bool VCEnlacesRegistro::TienePlurales(VCRegistro &registro)
{
    return Recorre(GetPlurales(), registro, [](VCTablaGuardada &, unsigned int) { return true; });
}

bool VCEnlacesRegistro::TieneExtensiones(VCRegistro &registro)
{
    return Recorre(GetExtensiones(), registro, [](VCTablaGuardada &, unsigned int) { return true; });
}

bool VCEnlacesRegistro::Bloquea(VCTablaGuardada &tabla, unsigned int nFicha, VCRegistro &registro)
{
    bool bLeido = false;
    registro.m_nDir = nFicha;
    m_tabla.Paso([&] {
        bLeido = tabla.Lee(registro, true);
        return eBien;
    });
    return bLeido;
}

void VCEnlacesRegistro::BorraExtensiones(QList<Enlace> const &extensiones, VCRegistro &registro, bool bActualiza)
{
    Recorre(extensiones, registro, [&](VCTablaGuardada &tabla, unsigned int nFicha) {
        VCRegistro extension(tabla.GetMapTabla());
        if (Bloquea(tabla, nFicha, extension))
            tabla.Borra(nFicha, bActualiza);
        return false;
    });
}

// Returns the code of a record and the fields before it in the key, as texts: pointer
// fields of other tables contain the same values.
static QStringList TextosCodigo(VCRegistro const &registro, QList<int> const &campos)
{
    QStringList textos;
    for (int nCampo : campos) {
        QString szTexto;
        registro.GetCampo(nCampo, szTexto);
        textos.append(szTexto);
    }
    return textos;
}

static QList<int> CamposCodigo(VCMapObjeto const *pTabla, int nCampo)
{
    QList<int> campos;
    QList<VCIdentificadorPrimario> ascendientes;
    GetIDCamposAscendientes(::GetCampo(pTabla, nCampo), ascendientes);
    for (VCIdentificadorPrimario const &id : qAsConst(ascendientes))
        campos.append(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id));
    campos.append(nCampo);
    return campos;
}

bool VCEnlacesRegistro::Traslada(VCTablaGuardada &tabla, unsigned int nFicha, VCRegistro &viejo, VCRegistro &registro)
{
    const QList<int> propios = CamposCodigo(m_pTabla, GetNumeroCampoCodigo(m_pTabla));
    VCMapObjeto const *pPlural = tabla.GetMapTabla();
    VCRegistro plural(pPlural);
    if (!Bloquea(tabla, nFicha, plural))
        return false;
    for (int i = 0; i < NumeroCampos(pPlural); i++) {
        if (GetTipoCampoPuntero(pPlural, i) != EMITipoCampoPuntero::Maestro || GetMapTablaEnlazada(::GetCampo(pPlural, i)) != m_pTabla)
            continue;
        const QList<int> campos = CamposCodigo(pPlural, i);
        if (campos.contains(-1) || TextosCodigo(plural, campos) != TextosCodigo(viejo, propios))
            continue;
        const QStringList ahora = TextosCodigo(registro, propios);
        for (int n = 0; n < campos.size(); n++)
            plural.SetCampo(campos.at(n), ahora.at(n));
    }
    if (plural.GetBuffer() == plural.GetBufferViejo())
        return false;
    tabla.Traslada(plural);
    return true;
}

void VCEnlacesRegistro::TrasladaPlurales(VCRegistro &registro)
{
    VCRegistro viejo(m_pTabla);
    viejo.SetBuffer(registro.GetBufferViejo());
    viejo.m_nDir = registro.m_nDir;
    // Done before the first wait, because another record could get the same code during a wait. If a record has it
    // already, no key is added: the check before storing would find this key, and overlook the other record.
    VCReglasRegistro reglas(m_pTabla, m_tabla);
    const auto estaLibre = [&] { return reglas.YaExisteCodigo(registro) ? eCodigoRepetido : eBien; };
    if (!reglas.GetClaveCodigo(registro).isNull() && m_tabla.Paso(estaLibre) == eBien)
        m_tabla.GuiaCodigo(registro);
    bool bAlguna = true;
    const auto traslada = [&](VCTablaGuardada &tabla, unsigned int nFicha) {
        bAlguna |= Traslada(tabla, nFicha, viejo, registro);
        return false;
    };
    // Repeated, since triggers run meanwhile: they can add details, or restore the old
    // code. The limit stops endless changes.
    constexpr int nMaximoVueltas = 10;
    for (int i = 0; i < nMaximoVueltas && std::exchange(bAlguna, false); i++)
        Recorre(GetPlurales(), viejo, traslada);
    for (Enlace const &extension : GetExtensiones()) {
        Recorre({extension}, viejo, [&](VCTablaGuardada &tabla, unsigned int nFicha) {
            BorraExtensiones({extension}, registro, true);           // left over from a deleted record: there can be only one
            return traslada(tabla, nFicha);
        });
    }
}
