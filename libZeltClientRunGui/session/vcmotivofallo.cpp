/*
 * Collects the failures of one thread during a user's action and turns them into a single message.
 * Each object puts itself on top of a thread-local chain and silences the remote calls. Anota()
 * writes to the top object, and Avisa() stops listening and sends the text. Objects must end in
 * the reverse order of their creation, because each one restores what it found.
 */
#include "vcmotivofallo.h"
#include "model/vcgestormensajes.h"
#include "operacionesrun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/vcclientficha.h"
#include "vcgestorsucursalesrun.h"
#include <QCoreApplication>

static thread_local VCMotivoFallo *pMotivoDelHilo = nullptr;

VCMotivoFallo::VCMotivoFallo()
    : m_pAnterior(std::exchange(pMotivoDelHilo, this))
    , m_bSilencioAnterior(std::exchange(VCLlamadaRemota::EnSilencio(), true))
{
}

void VCMotivoFallo::DejaDeOir()
{
    // Avisa() calls this and the destructor calls it again. The flag makes the second call do
    // nothing, so it can't overwrite the state of an object created in between.
    if (std::exchange(m_bTerminado, true))
        return;
    pMotivoDelHilo = m_pAnterior;
    VCLlamadaRemota::EnSilencio() = m_bSilencioAnterior;
}

bool VCMotivoFallo::Hay() { return pMotivoDelHilo; }

bool VCMotivoFallo::Anota(unsigned short nError, QString const &szMotivo)
{
    // The first failure stays, except that eEnDuda replaces it. Example: after eClaveRepetida, a
    // later eCampoModificado is dropped, but a later eEnDuda is stored.
    if (pMotivoDelHilo && (!pMotivoDelHilo->m_nError || nError == eEnDuda)) {
        pMotivoDelHilo->m_nError = nError;
        pMotivoDelHilo->m_szMotivo = szMotivo;
    }
    // True even if an earlier failure was kept and this one was dropped.
    return pMotivoDelHilo;
}

bool VCMotivoFallo::EsDeRed() const
{
    return VCLlamadaRun::EsFalloDeRed(m_nError) || m_nError == eClaveIncorrecta;
}

QString VCMotivoFallo::GetTexto(unsigned short nError)
{
    if (nError == eEnDuda)
        return QCoreApplication::translate("VCMotivoFallo", "El servidor no ha confirmado los cambios: no se sabe si están guardados. "
                                                            "Compruébelo cuando vuelva a responder.");
    if (VCLlamadaRun::EsFalloDeRed(nError))
        return QCoreApplication::translate("VCMotivoFallo", "El servidor no responde. Vuelva a intentarlo cuando esté disponible.");
    if (nError == eClaveIncorrecta)
        return QCoreApplication::translate("VCMotivoFallo", "Su sesión en el servidor ha terminado. Para seguir, entre otra vez en el programa.");
    return VCKrtlBlockingSocket::GetMensajeError(nError);
}

QString VCMotivoFallo::Detalla(QList<VCClientFicha *> const &fichas) const
{
    QString szDetalle;
    if (m_nError == eClaveRepetida) {
        for (VCClientFicha *pFicha : fichas)
            szDetalle += pFicha->GetRepetidos();
    } else if (m_nError == eCampoModificado) {
        GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
        for (VCClientFicha *pFicha : fichas)
            pFicha->MezclaCambiosDeOtros(&szDetalle);
    }
    return szDetalle;
}

void VCMotivoFallo::Avisa(QString const &szTexto, QString const &szDetalle)
{
    // Listening ends first, so a failure during Send() goes to the enclosing object, if there is
    // one, and not to this one.
    DejaDeOir();
    QStringList partes;
    if (m_nError != eEnDuda)                              // eEnDuda: the action may have succeeded
        partes.append(szTexto);
    // With error 0 the message is szTexto alone, and szDetalle is not used.
    if (m_nError)
        partes.append((m_szMotivo.isEmpty() ? GetTexto(m_nError) : m_szMotivo) + szDetalle);
    GetGestorMensajes()->Send(partes.join(QLatin1String("\n\n")), VCGestorMensajes::Aviso, 0);
}
