#include "vcmotivofallo.h"
#include "model/vcgestormensajes.h"
#include "operacionesrun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QCoreApplication>

static thread_local VCMotivoFallo *pMotivoDelHilo = nullptr;

VCMotivoFallo::VCMotivoFallo()
    : m_pAnterior(std::exchange(pMotivoDelHilo, this))
    , m_bSilencioAnterior(std::exchange(VCLlamadaRemota::EnSilencio(), true))
{
}

void VCMotivoFallo::Termina()
{
    if (std::exchange(m_bTerminado, true))
        return;
    pMotivoDelHilo = m_pAnterior;
    VCLlamadaRemota::EnSilencio() = m_bSilencioAnterior;
}

bool VCMotivoFallo::Anota(unsigned short nError, QString const &szMotivo)
{
    if (pMotivoDelHilo && (!pMotivoDelHilo->m_nError || nError == EnDuda)) {
        pMotivoDelHilo->m_nError = nError;
        pMotivoDelHilo->m_szMotivo = szMotivo;
    }
    return pMotivoDelHilo;
}

bool VCMotivoFallo::EsDeRed() const
{
    return m_nError && VCLlamadaRun::EsFalloDeRed(m_nError);
}

QString VCMotivoFallo::GetTexto(unsigned short nError)
{
    if (nError == EnDuda)
        return QCoreApplication::translate("VCMotivoFallo", "El servidor no ha confirmado los cambios: no se sabe si están guardados. "
                                                            "Compruébelo cuando vuelva a responder.");
    if (VCLlamadaRun::EsFalloDeRed(nError))
        return QCoreApplication::translate("VCMotivoFallo", "El servidor no responde. Vuelva a intentarlo cuando esté disponible.");
    return VCKrtlBlockingSocket::GetMensajeError(nError);
}

void VCMotivoFallo::Avisa(QString const &szTexto)
{
    Termina();
    QStringList partes;
    if (m_nError != EnDuda)                              // else nobody can say that it has failed
        partes.append(szTexto);
    if (m_nError)
        partes.append(m_szMotivo.isEmpty() ? GetTexto(m_nError) : m_szMotivo);
    GetGestorMensajes()->Send(partes.join(QLatin1String("\n\n")), VCGestorMensajes::Aviso, 0);
}
