/*
 * Inserts, modifies, moves and deletes single records of a table, together with the checks, the
 * updates of masters and details, and the triggers. A trigger runs on a copy of the record held by
 * one processor, which is created for the first trigger and then reused. Its changes must be taken
 * from there before the next trigger runs: DisparaAntes puts them in a record that isn't stored
 * yet, Retoca stores them afterwards. Results are error codes, where Bien is success, but a
 * transaction lost in a trigger is an exception. Nothing here undoes earlier writes after an
 * error.
 */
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

// Over a copy of the record. True also when the table has no such trigger.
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
    pFicha->InitAllFichasMaestros();                      // this write may have changed them since
    m_pProcesador->m_nTransaccion = nTransaccion;
    const bool bRespuesta = m_pProcesador->EjecutarProceso(pTrigger, nullptr, nullptr);
    // Earlier writes belong to nTransaccion. If it was 7 and the processor now has another number,
    // that transaction is gone, and going on would store only the rest of the work.
    if (m_pProcesador->EstaSinFondo() || (nTransaccion && m_pProcesador->m_nTransaccion != nTransaccion))
        throw VCTransaccionException(Deshecha);
    return bRespuesta;
}

// The record as the last trigger left it; null when none ran.
VCRegistro *VCEscrituraRegistro::TomaDisparado()
{
    // Clearing the flag makes sure that a trigger's changes are taken only once. The record still
    // belongs to the processor, and the next trigger overwrites it.
    return std::exchange(m_bDisparado, false) ? m_pProcesador->GetFicha()->m_pRegistro : nullptr;
}

bool VCEscrituraRegistro::DisparaAntes(EMITipoTrigger eTipo, VCRegistro &registro)
{
    const bool bSigue = Dispara(eTipo, registro);
    if (VCRegistro const *pSuyo = TomaDisparado()) {
        // Done even if the trigger refuses, so the caller's record may have changed after
        // NegadaPorTrigger.
        registro.SetBufferOnlyNew(pSuyo->GetBuffer());
        registro.CopyCampoObjetosFrom(*pSuyo);
    }
    return bSigue;
}

// Stores what the last trigger has changed in a record that is stored already. No trigger runs for that.
unsigned short VCEscrituraRegistro::Retoca(VCRegistro &registro, bool bMaestros)
{
    VCRegistro *pSuyo = TomaDisparado();
    if (!pSuyo)
        return Bien;
    // Contents with the same bytes lose their changed mark, so that the test below finds only what
    // the trigger altered, and a needless second write is avoided.
    for (auto it = registro.GetCamposObjeto().begin(); it != registro.GetCamposObjeto().end(); ++it) {
        VCCampoObjeto *pObjeto = pSuyo->GetCampoObjeto(it.key());
        if (pObjeto && pObjeto->GetContenido().GetBytes() == it.value()->GetContenido().GetBytes())
            pObjeto->SetCambiado(false);
    }
    if (*pSuyo == registro && !pSuyo->IsModifiedAlgunCampoObjeto())
        return Bien;
    // The old buffer becomes the record as it was before the trigger, so the difference is the
    // trigger's own work. PonSobreGuardado needs this difference, and must come after.
    pSuyo->m_nPosicion = registro.m_nPosicion;
    pSuyo->SetBufferOnlyVie(registro.GetBuffer());
    if (!PonSobreGuardado(*pSuyo))
        return Bien;                                      // the trigger has deleted it, too
    bool bCambiaCodigo = false;
    if (const unsigned short nError = GuardaCambio(*pSuyo, bCambiaCodigo))
        return nError;
    VCEnlacesRegistro enlaces(m_tabla);
    // False after AltaInterno, since Alta updates the masters later from the whole record. If the
    // trigger raises an amount from 100 to 120, they get 120 once, and not another 20 for the
    // change.
    if (bMaestros)
        enlaces.ActualizaMaestros(VCEnlacesRegistro::Modificacion, *pSuyo);
    if (bCambiaCodigo)
        enlaces.TrasladaPlurales(*pSuyo);
    registro.SetBufferOnlyNew(pSuyo->GetBuffer());
    registro.CopyCampoObjetosFrom(*pSuyo);
    return Bien;
}

// --- the stored record

bool VCEscrituraRegistro::LeeGuardado(unsigned int nPosicion, QByteArray &buffer)
{
    VCRegistro guardado(m_pTabla);
    guardado.m_nPosicion = nPosicion;
    if (!m_tabla.Lee(guardado, false))
        return false;
    buffer = guardado.GetBuffer();
    return true;
}

// A trigger's own writes may have reached the stored record, as a total does: only the fields changed here go over it.
bool VCEscrituraRegistro::PonSobreGuardado(VCRegistro &registro)
{
    QByteArray guardado;
    if (!LeeGuardado(registro.m_nPosicion, guardado))
        return false;
    // If this write changes a name while the stored total went from 10 to 15, the result has the
    // new name and the total 15.
    registro.PonSobre(guardado);
    return true;
}

// It may be its own master, or have been written by a trigger. Contents that it no longer names are forgotten.
void VCEscrituraRegistro::Relee(VCRegistro &registro)
{
    QByteArray guardado;
    if ((m_pProcesador || NumeroActualizaciones(m_pTabla) > 0) && LeeGuardado(registro.m_nPosicion, guardado)) {
        // From here the old buffer keeps what was written, and the new one gets what is stored
        // now. The loop compares both at each object field.
        registro.IgualaBuffers();
        registro.SetBufferOnlyNew(guardado);
        VCFormatoTabla const &formato = VCFormatoTabla::De(m_pTabla);
        // A copy of the keys, because the loop removes entries.
        const QList<VCIdentificadorPrimario> objetos = registro.GetCamposObjeto().keys();
        for (VCIdentificadorPrimario const &id : objetos) {
            VCFormatoCampo const &campo = formato.GetCampo(formato.GetNumeroCampo(id));
            if (guardado.mid(int(campo.nPosicion), campo.nLongitud) != registro.GetBufferViejo().mid(int(campo.nPosicion), campo.nLongitud))
                registro.EliminarCampoObjeto(id);
        }
    }
    registro.IgualaBuffers();
}

// Checks may give the record a code: each attempt begins with what was asked for.
unsigned short VCEscrituraRegistro::Comprueba(VCRegistro &registro, std::function<unsigned short()> const &comprueba)
{
    // If a first attempt gave the record code 12, the second would otherwise take 12 for a code
    // that the caller had asked for.
    const QByteArray pedido = registro.GetBuffer();
    return m_tabla.Paso([&] {
        registro.SetBufferOnlyNew(pedido);
        return comprueba();
    });
}

unsigned short VCEscrituraRegistro::GuardaCambio(VCRegistro &registro, bool &bCambiaCodigo)
{
    VCReglasRegistro reglas(m_pTabla, m_tabla);
    // On an error nothing is stored. When bCambiaCodigo is set, the caller must move the details
    // after the write.
    const unsigned short nError = Comprueba(registro, [&] { return reglas.CompruebaModificacion(registro, bCambiaCodigo); });
    if (nError == Bien)
        m_tabla.Guarda(registro);
    return nError;
}

// --- the writes

unsigned short VCEscrituraRegistro::Alta(VCRegistro &registro)
{
    // A new record has no place and no old values, whatever the caller's object held before.
    registro.m_nPosicion = 0;
    registro.SetBufferOnlyVie(QByteArray());
    // Runs before the checks, so that they also cover what the trigger changes.
    if (!DisparaAntes(EMITipoTrigger::AltaAnterior, registro))
        return NegadaPorTrigger;
    VCReglasRegistro reglas(m_pTabla, m_tabla);
    if (const unsigned short nError = Comprueba(registro, [&] { return reglas.CompruebaAlta(registro); }))
        return nError;
    m_tabla.Guarda(registro);
    // Runs before the masters are updated, and AltaPosterior after. The record is already stored,
    // so their answers are ignored.
    Dispara(EMITipoTrigger::AltaInterno, registro);
    if (const unsigned short nError = Retoca(registro, false))
        return nError;
    VCEnlacesRegistro(m_tabla).ActualizaMaestros(VCEnlacesRegistro::Alta, registro);
    Dispara(EMITipoTrigger::AltaPosterior, registro);
    if (const unsigned short nError = Retoca(registro, true))
        return nError;
    Relee(registro);
    return Bien;
}

unsigned short VCEscrituraRegistro::Modifica(VCRegistro &registro)
{
    QByteArray guardado;
    if (!LeeGuardado(registro.m_nPosicion, guardado))
        return NoExiste;
    // Changes are measured against the stored record, not against what the caller once read.
    registro.SetBufferOnlyVie(guardado);
    if (!DisparaAntes(EMITipoTrigger::ModificacionAnterior, registro))
        return NegadaPorTrigger;
    // The trigger may have written to this record or deleted it. The processor stays after its
    // first use, so a later call reads again even without a trigger.
    if (m_pProcesador && !PonSobreGuardado(registro))
        return NoExiste;
    bool bCambiaCodigo = false;
    if (const unsigned short nError = GuardaCambio(registro, bCambiaCodigo))
        return nError;
    Dispara(EMITipoTrigger::ModificacionInterno, registro);
    VCEnlacesRegistro enlaces(m_tabla);
    enlaces.ActualizaMaestros(VCEnlacesRegistro::Modificacion, registro);
    if (bCambiaCodigo)
        enlaces.TrasladaPlurales(registro);
    Dispara(EMITipoTrigger::ModificacionPosterior, registro);
    Relee(registro);
    return Bien;
}

unsigned short VCEscrituraRegistro::ModificaCambiados(VCRegistro &registro)
{
    // Needs the old buffer as the caller read it, and Modifica then replaces it. Fields that the
    // caller left alone keep what others have stored meanwhile.
    return PonSobreGuardado(registro) ? Modifica(registro) : static_cast<unsigned short>(NoExiste);
}

unsigned short VCEscrituraRegistro::Traslada(VCRegistro &registro)
{
    VCRegistro visto(registro);                           // by the first trigger
    // The trigger's changes wait in its copy until the move is stored. Retoca must take them
    // before the next trigger overwrites the copy.
    if (!Dispara(EMITipoTrigger::ModificacionAnterior, visto))
        return NegadaPorTrigger;
    // If the trigger has deleted the record, there is nothing left to move, which is no error.
    if (m_pProcesador && !PonSobreGuardado(registro))
        return Bien;
    m_tabla.Guarda(registro);
    VCRegistro viejo(m_pTabla);
    viejo.SetBuffer(registro.GetBufferViejo());
    VCReglasRegistro reglas(m_pTabla, m_tabla);
    if (reglas.GetClaveCodigo(viejo) != reglas.GetClaveCodigo(registro))         // a sub-master, with records of its own
        VCEnlacesRegistro(m_tabla).TrasladaPlurales(registro);
    if (const unsigned short nError = Retoca(visto, true))                       // the trigger's changes are like any others
        return nError;
    Dispara(EMITipoTrigger::ModificacionInterno, registro);
    Dispara(EMITipoTrigger::ModificacionPosterior, registro);
    return Bien;
}

unsigned short VCEscrituraRegistro::Baja(unsigned int nPosicion, bool bActualiza)
{
    VCRegistro registro(m_pTabla);
    registro.m_nPosicion = nPosicion;
    if (!m_tabla.Lee(registro, false))
        return NoExiste;
    if (!Dispara(EMITipoTrigger::BajaAnterior, registro))
        return NegadaPorTrigger;
    if (TomaDisparado() && !m_tabla.Lee(registro, false))                        // deleting its details changes its totals
        return NoExiste;
    VCEnlacesRegistro enlaces(m_tabla);
    // Checked after the trigger, which can delete the details first. Any that remain stop the
    // deletion before the record is removed.
    if (const unsigned short nError = m_tabla.Paso([&] { return enlaces.TienePlurales(registro) ? ConPlurales : Bien; }))
        return nError;
    m_tabla.Quita(registro);
    Dispara(EMITipoTrigger::BajaInterno, registro);
    if (bActualiza)
        enlaces.ActualizaMaestros(VCEnlacesRegistro::Baja, registro);
    Dispara(EMITipoTrigger::BajaPosterior, registro);
    return Bien;
}
