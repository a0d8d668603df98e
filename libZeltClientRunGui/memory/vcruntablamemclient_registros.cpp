#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include "processes/records/vcescrituraregistro.h"
#include "processes/records/vcregistro.h"
#include "session/vcmotivofallo.h"
#include "vcescrituramemoria.h"
#include "vcruntablamemclient.h"

static void PonContenidoGuardado(VCRegistro &registro, VCIdentificadorPrimario const &idCampo, QByteArray const &contenido)
{
    if (VCCampoObjeto *pObjeto = registro.NewCampoObjeto(idCampo)) {
        pObjeto->SetContenido(VCBuffer(contenido));
        pObjeto->SetCambiado(false);
    }
}

// --- Reading -----------------------------------------------------------------------------------------------------------

bool VCRunTablaMemClient::LeerRegistro(VCRegistro *pRegistro) const
{
    const unsigned int nPosicion = pRegistro->m_nPosicion;
    const QMutexLocker cierre(&m_mutex);
    Hueco const *pHueco = GetHueco(nPosicion);
    pRegistro->Init(!pHueco);
    if (!pHueco) {
        pRegistro->m_nError = VCEscrituraRegistro::NoExiste;
        return false;
    }
    pRegistro->m_nPosicion = nPosicion;
    pRegistro->SetBuffer(pHueco->buffer);
    for (auto it = pHueco->contenidos.begin(); it != pHueco->contenidos.end(); ++it)
        PonContenidoGuardado(*pRegistro, GetCampo(m_pTabla, it.key())->GetIdentificador(), it.value());
    return true;
}

// It will be written back: not from the middle of another thread's write.
bool VCRunTablaMemClient::LockLeerRegistro(unsigned int, VCRegistro *pRegistro) const
{
    const VCEscrituraMemoria::Turno turno;
    return LeerRegistro(pRegistro);
}

bool VCRunTablaMemClient::LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) const
{
    const QMutexLocker cierre(&m_mutex);
    Hueco const *pHueco = GetHueco(pRegistro->m_nPosicion);
    if (pHueco && !pRegistro->IsModifiedCampoObjeto(idCampo))
        PonContenidoGuardado(*pRegistro, idCampo, pHueco->contenidos.value(VCFormatoTabla::De(m_pTabla).GetNumeroCampo(idCampo)));
    return pHueco != nullptr;
}

bool VCRunTablaMemClient::ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices)
{
    return VCEscrituraMemoria(*this, 0).ExisteEnIndicesClaveUnica(*pRegistro, indices);
}

// --- Writing -----------------------------------------------------------------------------------------------------------

// A refused record is the one that its holder had, with what a "before" trigger has changed in it.
bool VCRunTablaMemClient::Escribe(unsigned int nTransaccion, VCRegistro *pRegistro,
                                  std::function<unsigned short(VCEscrituraRegistro &)> const &escribe)
{
    const unsigned int nPosicion = pRegistro->m_nPosicion;
    const QByteArray leido = pRegistro->GetBufferViejo();
    pRegistro->m_nError = VCEscrituraMemoria(*this, nTransaccion).Haz(escribe);
    if (pRegistro->m_nError == VCEscrituraRegistro::Bien) {
        pRegistro->SetUnmodifiedAllCampoObjetos();
        return true;
    }
    pRegistro->m_nPosicion = nPosicion;
    pRegistro->SetBufferOnlyVie(leido);
    VCMotivoFallo::Anota(pRegistro->m_nError);
    return false;
}

bool VCRunTablaMemClient::AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(nTransaccion, pRegistro, [pRegistro](VCEscrituraRegistro &escritura) { return escritura.Alta(*pRegistro); });
}

// A master would otherwise be saved with the total that was once read.
bool VCRunTablaMemClient::ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    VCRegistro mezcla(*pRegistro);
    if (!Escribe(nTransaccion, &mezcla, [&mezcla](VCEscrituraRegistro &escritura) { return escritura.ModificaCambiados(mezcla); })) {
        pRegistro->m_nError = mezcla.m_nError;
        return false;
    }
    *pRegistro = mezcla;
    return true;
}

bool VCRunTablaMemClient::ModificarRegistroNoAsegurado(VCRegistro *pRegistro) { return ModificarRegistro(0, pRegistro); }

bool VCRunTablaMemClient::BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(nTransaccion, pRegistro, [pRegistro](auto &escritura) { return escritura.Baja(pRegistro->m_nPosicion, true); });
}

bool VCRunTablaMemClient::BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(nTransaccion, pRegistro, [pRegistro](auto &escritura) { return escritura.Baja(pRegistro->m_nPosicion, false); });
}
