#include "vcescrituraregistro.h"
#include "catalogue/data/trigger.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include "processes/data/vcaccesodatos.h"
#include "processes/data/vcfichadatos.h"
#include "processes/data/vcprocesadorfichadatos.h"
#include "processes/vctransaccionexception.h"
#include "vcenlacesregistro.h"
#include "vcregistro.h"

VCEscrituraRegistro::VCEscrituraRegistro(VCTablaGuardada &tabla)
    : m_tabla(tabla), m_pTabla(tabla.GetMapTabla())
{
}

VCEscrituraRegistro::~VCEscrituraRegistro() = default;

// --- triggers

// Runs a trigger with a copy of the record and returns its result. Returns true if the table has no such trigger.
bool VCEscrituraRegistro::Dispara(EMITipoTrigger eTipo, VCRegistro const &registro)
{
    VCMapObjeto const *pTrigger = GetTriggerTabla(m_pTabla, eTipo);
    m_bDisparado = pTrigger != nullptr;
    if (!pTrigger)
        return true;
    unsigned int nTransaccion = 0;
    VCAccesoDatos &datos = m_tabla.PreparaTrigger(nTransaccion);
    if (!m_pProcesador) {
        VCEntornoDatos &entorno = *datos.GetEntorno();
        m_pProcesador.reset(entorno.CreaProcesadorFicha(entorno.CreaFicha(&datos, m_pTabla->GetIdentificador())));
        m_pProcesador->InitObjetoMain(m_pTabla);
    }
    VCFicha *pFicha = m_pProcesador->GetFicha();
    *pFicha->m_pRegistro = registro;
    pFicha->InitAllFichasMaestros();                      // this write may have changed the masters
    m_pProcesador->m_nTransaccion = nTransaccion;
    const bool bRespuesta = m_pProcesador->EjecutarProceso(pTrigger, nullptr, nullptr);
    if (m_pProcesador->EstaSinFondo() || (nTransaccion && m_pProcesador->m_nTransaccion != nTransaccion))
        throw VCTransaccionException(eTransaccionDeshecha);
    return bRespuesta;
}

// Returns the record as the trigger of the last Dispara() has left it. Null if there was no
// trigger, or if this function was called since.
VCRegistro *VCEscrituraRegistro::TomaDisparado()
{
    return std::exchange(m_bDisparado, false) ? m_pProcesador->GetFicha()->m_pRegistro : nullptr;
}

bool VCEscrituraRegistro::DisparaAntes(EMITipoTrigger eTipo, VCRegistro &registro)
{
    const bool bSigue = Dispara(eTipo, registro);
    if (VCRegistro const *pSuyo = TomaDisparado()) {
        registro.SetBufferOnlyNew(pSuyo->GetBuffer());
        registro.CopyCampoObjetosFrom(*pSuyo);
    }
    return bSigue;
}

// Stores what the last trigger has changed in a record that is already stored. Doesn't run the record's triggers again.
unsigned short VCEscrituraRegistro::Retoca(VCRegistro &registro, bool bMaestros)
{
    VCRegistro *pSuyo = TomaDisparado();
    if (!pSuyo)
        return eBien;
    for (auto it = registro.GetCamposObjeto().begin(); it != registro.GetCamposObjeto().end(); ++it) {
        VCCampoObjeto *pObjeto = pSuyo->GetCampoObjeto(it.key());
        if (pObjeto && pObjeto->GetContenido().GetBytes() == it.value()->GetContenido().GetBytes())
            pObjeto->SetCambiado(false);
    }
    if (*pSuyo == registro && !pSuyo->IsModifiedAlgunCampoObjeto())
        return eBien;
    pSuyo->m_nDir = registro.m_nDir;
    pSuyo->SetBufferOnlyVie(registro.GetBuffer());
    if (!PonSobreGuardado(*pSuyo))
        return eBien;                                      // the trigger has deleted the record
    if (const unsigned short nError = GuardaCambio(*pSuyo))
        return nError;
    if (bMaestros) {
        if (const unsigned short nError = VCEnlacesRegistro(m_tabla).ActualizaMaestros(VCEnlacesRegistro::Modificacion, *pSuyo))
            return nError;
    }
    pSuyo->PonSobre(registro.GetBuffer());                // without what other writes have stored since
    registro.SetBufferOnlyNew(pSuyo->GetBuffer());
    registro.CopyCampoObjetosFrom(*pSuyo);
    return eBien;
}

// --- the stored record

bool VCEscrituraRegistro::LeeGuardado(unsigned int nPosicion, QByteArray &buffer)
{
    VCRegistro guardado(m_pTabla);
    guardado.m_nDir = nPosicion;
    if (!m_tabla.Lee(guardado, false))
        return false;
    buffer = guardado.GetBuffer();
    return true;
}

// Takes the fields that weren't changed here from the stored record, where writes of a trigger may have changed them, for
// example a total. False: the record no longer exists.
bool VCEscrituraRegistro::PonSobreGuardado(VCRegistro &registro)
{
    QByteArray guardado;
    if (!LeeGuardado(registro.m_nDir, guardado))
        return false;
    registro.PonSobre(guardado);
    return true;
}

// Reads the record again: it may be its own master, or a trigger may have written it. Drops the
// contents of object fields that have changed since.
void VCEscrituraRegistro::Relee(VCRegistro &registro)
{
    QByteArray guardado;
    if ((m_pProcesador || NumeroActualizaciones(m_pTabla) > 0) && LeeGuardado(registro.m_nDir, guardado)) {
        registro.IgualaBuffers();
        registro.SetBufferOnlyNew(guardado);
        VCFormatoTabla const &formato = VCFormatoTabla::De(m_pTabla);
        const QList<VCIdentificadorPrimario> objetos = registro.GetCamposObjeto().keys();
        for (VCIdentificadorPrimario const &id : objetos) {
            VCFormatoCampo const &campo = formato.GetCampo(formato.GetNumeroCampo(id));
            if (guardado.mid(int(campo.nPosicion), campo.nLongitud) != registro.GetBufferViejo().mid(int(campo.nPosicion), campo.nLongitud))
                registro.EliminarCampoObjeto(id);
        }
    }
    registro.IgualaBuffers();
}

// The checks can give the record a code. If they are repeated, they begin with the original record.
unsigned short VCEscrituraRegistro::Comprueba(VCRegistro &registro, std::function<unsigned short()> const &comprueba)
{
    const QByteArray pedido = registro.GetBuffer();
    return m_tabla.Paso([&] {
        registro.SetBufferOnlyNew(pedido);
        return comprueba();
    });
}

unsigned short VCEscrituraRegistro::GuardaCambio(VCRegistro &registro)
{
    VCReglasRegistro reglas(m_pTabla, m_tabla);
    bool bCambiaCodigo = false;
    if (const unsigned short nError = Comprueba(registro, [&] { return reglas.CompruebaModificacion(registro, bCambiaCodigo); }))
        return nError;
    if (bCambiaCodigo && !TrasladaPlurales(registro))
        return eFichaNoExiste;
    m_tabla.Guarda(registro);
    return eBien;
}

// The triggers of the details can also write this record. False: one has deleted it.
bool VCEscrituraRegistro::TrasladaPlurales(VCRegistro &registro)
{
    VCEnlacesRegistro(m_tabla).TrasladaPlurales(registro);
    return PonSobreGuardado(registro);
}

// Runs the "inside" trigger, then updates the totals. Finds the masters before the trigger can change their codes.
unsigned short VCEscrituraRegistro::TrasGuardar(EMITipoTrigger eInterno, VCRegistro &registro, bool bActualiza)
{
    const auto eOperacion = eInterno == EMITipoTrigger::AltaInterno ? VCEnlacesRegistro::Alta
        : eInterno == EMITipoTrigger::BajaInterno                   ? VCEnlacesRegistro::Baja
                                                                    : VCEnlacesRegistro::Modificacion;
    VCEnlacesRegistro enlaces(m_tabla);
    if (bActualiza && GetTriggerTabla(m_pTabla, eInterno))
        enlaces.RecuerdaMaestros(registro);
    Dispara(eInterno, registro);
    if (eOperacion != VCEnlacesRegistro::Baja) {
        if (const unsigned short nError = Retoca(registro, false))
            return nError;
    }
    return bActualiza ? enlaces.ActualizaMaestros(eOperacion, registro) : static_cast<unsigned short>(eBien);
}

// --- the writes

unsigned short VCEscrituraRegistro::Alta(VCRegistro &registro)
{
    registro.m_nDir = 0;
    registro.SetBufferOnlyVie(QByteArray());
    if (!DisparaAntes(EMITipoTrigger::AltaAnterior, registro))
        return eNegadaPorTrigger;
    VCReglasRegistro reglas(m_pTabla, m_tabla);
    if (const unsigned short nError = Comprueba(registro, [&] { return reglas.CompruebaAlta(registro); }))
        return nError;
    m_tabla.Guarda(registro);
    if (const unsigned short nError = TrasGuardar(EMITipoTrigger::AltaInterno, registro))
        return nError;
    Dispara(EMITipoTrigger::AltaPosterior, registro);
    if (const unsigned short nError = Retoca(registro, true))
        return nError;
    Relee(registro);
    return eBien;
}

unsigned short VCEscrituraRegistro::Modifica(VCRegistro &registro)
{
    QByteArray guardado;
    if (!LeeGuardado(registro.m_nDir, guardado))
        return eFichaNoExiste;
    registro.SetBufferOnlyVie(guardado);
    if (!DisparaAntes(EMITipoTrigger::ModificacionAnterior, registro))
        return eNegadaPorTrigger;
    if (m_pProcesador && !PonSobreGuardado(registro))
        return eFichaNoExiste;
    if (const unsigned short nError = GuardaCambio(registro))
        return nError;
    if (const unsigned short nError = TrasGuardar(EMITipoTrigger::ModificacionInterno, registro))
        return nError;
    Dispara(EMITipoTrigger::ModificacionPosterior, registro);
    if (const unsigned short nError = Retoca(registro, true))
        return nError;
    Relee(registro);
    return eBien;
}

unsigned short VCEscrituraRegistro::ModificaCambiados(VCRegistro &registro)
{
    return PonSobreGuardado(registro) ? Modifica(registro) : static_cast<unsigned short>(eFichaNoExiste);
}

unsigned short VCEscrituraRegistro::Traslada(VCRegistro &registro)
{
    VCRegistro visto(registro);                           // the copy that the triggers see
    if (!Dispara(EMITipoTrigger::ModificacionAnterior, visto))
        return eNegadaPorTrigger;
    if (m_pProcesador && !PonSobreGuardado(registro))
        return eBien;
    VCRegistro viejo(m_pTabla);
    viejo.SetBuffer(registro.GetBufferViejo());
    VCReglasRegistro reglas(m_pTabla, m_tabla);
    // True for a sub-master: its key also contains the code of its master.
    const bool bConPlurales = reglas.GetClaveCodigo(viejo) != reglas.GetClaveCodigo(registro);
    if (bConPlurales && !TrasladaPlurales(registro))
        return eBien;
    QList<VCMapObjeto *> repetidas;
    if (const unsigned short nError
        = Comprueba(registro, [&] { return reglas.ExisteEnIndicesClaveUnica(registro, repetidas, true) ? eClaveRepetida : eBien; }))
        return nError;
    m_tabla.Guarda(registro);
    if (const unsigned short nError = VCEnlacesRegistro(m_tabla).ActualizaMaestros(VCEnlacesRegistro::Traslado, registro))
        return nError;
    if (const unsigned short nError = Retoca(visto, true))                       // the trigger's changes also update masters
        return nError;
    visto.PonSobre(registro.GetBuffer());                 // other writes may have changed the record since
    visto.SetBufferOnlyVie(registro.GetBufferViejo());
    Dispara(EMITipoTrigger::ModificacionInterno, visto);
    if (const unsigned short nError = Retoca(visto, true))
        return nError;
    Dispara(EMITipoTrigger::ModificacionPosterior, visto);
    return Retoca(visto, true);
}

unsigned short VCEscrituraRegistro::Baja(unsigned int nPosicion, bool bActualiza)
{
    VCRegistro registro(m_pTabla);
    registro.m_nDir = nPosicion;
    if (!m_tabla.Lee(registro, false))
        return eFichaNoExiste;
    if (!Dispara(EMITipoTrigger::BajaAnterior, registro))
        return eNegadaPorTrigger;
    // The trigger may have deleted details, which changes totals.
    if (TomaDisparado() && !m_tabla.Lee(registro, false))
        return eFichaNoExiste;
    VCEnlacesRegistro enlaces(m_tabla);
    if (const unsigned short nError = m_tabla.Paso([&] { return enlaces.TienePlurales(registro) ? eFichaConPlurales : eBien; }))
        return nError;
    m_tabla.Quita(registro);
    enlaces.BorraExtensiones(registro, bActualiza);
    if (const unsigned short nError = TrasGuardar(EMITipoTrigger::BajaInterno, registro, bActualiza))
        return nError;
    Dispara(EMITipoTrigger::BajaPosterior, registro);
    return eBien;
}
