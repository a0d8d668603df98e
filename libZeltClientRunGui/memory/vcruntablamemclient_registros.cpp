#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include "processes/vcintento.h"
#include "records/vcescrituraregistro.h"
#include "records/vcregistro.h"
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

VCResultado VCRunTablaMemClient::LeerRegistro(VCRegistro *pRegistro) const
{
    const unsigned int nPosicion = pRegistro->m_nDir;
    const QMutexLocker cierre(&m_mutex);
    Hueco const *pHueco = GetHueco(nPosicion);
    pRegistro->Init(!pHueco);
    if (!pHueco) {
        pRegistro->m_nError = eFichaNoExiste;
        return eFichaNoExiste;
    }
    pRegistro->m_nDir = nPosicion;
    pRegistro->SetBuffer(pHueco->buffer);
    for (auto it = pHueco->contenidos.begin(); it != pHueco->contenidos.end(); ++it)
        PonContenidoGuardado(*pRegistro, GetCampo(m_pTabla, it.key())->GetIdentificador(), it.value());
    return eBien;
}

// The caller will write the record back. So it must not be read in the middle of another thread's write.
VCResultado VCRunTablaMemClient::LockLeerRegistro(unsigned int, VCRegistro *pRegistro) const
{
    const VCEscrituraMemoria::Turno turno;
    return LeerRegistro(pRegistro);
}

VCResultado VCRunTablaMemClient::LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) const
{
    const QMutexLocker cierre(&m_mutex);
    Hueco const *pHueco = GetHueco(pRegistro->m_nDir);
    if (pHueco && !pRegistro->IsModifiedCampoObjeto(idCampo))
        PonContenidoGuardado(*pRegistro, idCampo, pHueco->contenidos.value(VCFormatoTabla::De(m_pTabla).GetNumeroCampo(idCampo)));
    return pHueco ? eBien : eElementoNoExiste;
}

bool VCRunTablaMemClient::ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices)
{
    return VCEscrituraMemoria(*this, 0).ExisteEnIndicesClaveUnica(*pRegistro, indices);
}

// --- Writing -----------------------------------------------------------------------------------------------------------

// If the write is refused, the record gets its old number and its old buffer back, but
// keeps what a "before" trigger has changed.
VCResultado VCRunTablaMemClient::Escribe(unsigned int nTransaccion, VCRegistro *pRegistro,
                                  std::function<unsigned short(VCEscrituraRegistro &)> const &escribe)
{
    const unsigned int nPosicion = pRegistro->m_nDir;
    const QByteArray leido = pRegistro->GetBufferViejo();
    const VCResultado resultado(VCEscrituraMemoria(*this, nTransaccion).Haz(escribe));
    pRegistro->m_nError = resultado.GetCodigo();
    if (resultado) {
        pRegistro->SetUnmodifiedAllCampoObjetos();
        return resultado;
    }
    pRegistro->m_nDir = nPosicion;
    pRegistro->SetBufferOnlyVie(leido);
    if (!VCIntento::Anota(resultado))
        VCMotivoFallo::Anota(resultado.GetCodigo());
    return resultado;
}

VCResultado VCRunTablaMemClient::AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(nTransaccion, pRegistro, [pRegistro](VCEscrituraRegistro &escritura) { return escritura.Alta(*pRegistro); });
}

// Only writes the changed fields. Otherwise an old total could replace the present one in a master.
VCResultado VCRunTablaMemClient::ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    VCRegistro mezcla(*pRegistro);
    const VCResultado resultado
        = Escribe(nTransaccion, &mezcla, [&mezcla](VCEscrituraRegistro &escritura) { return escritura.ModificaCambiados(mezcla); });
    if (resultado)
        *pRegistro = mezcla;
    else
        pRegistro->m_nError = mezcla.m_nError;
    return resultado;
}

VCResultado VCRunTablaMemClient::ModificarRegistroNoAsegurado(VCRegistro *pRegistro) { return ModificarRegistro(0, pRegistro); }

VCResultado VCRunTablaMemClient::BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(nTransaccion, pRegistro, [pRegistro](auto &escritura) { return escritura.Baja(pRegistro->m_nDir, true); });
}

VCResultado VCRunTablaMemClient::BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(nTransaccion, pRegistro, [pRegistro](auto &escritura) { return escritura.Baja(pRegistro->m_nDir, false); });
}
