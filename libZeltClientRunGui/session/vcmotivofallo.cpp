#include "vcmotivofallo.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "operacionesrun.h"
#include "processes/records/vcregistro.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "vcgestorsucursalesrun.h"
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
    if (pMotivoDelHilo && (!pMotivoDelHilo->m_nError || nError == eEnDuda)) {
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
    Termina();
    QStringList partes;
    if (m_nError != eEnDuda)                              // else nobody can say that it has failed
        partes.append(szTexto);
    if (m_nError)
        partes.append((m_szMotivo.isEmpty() ? GetTexto(m_nError) : m_szMotivo) + szDetalle);
    GetGestorMensajes()->Send(partes.join(QLatin1String("\n\n")), VCGestorMensajes::Aviso, 0);
}

static void BuscaMaestrosPerdidos(VCClientFicha &ficha, QMap<ECodigo, QString> &perdidos)
{
    VCMapObjeto const *pTabla = ficha.GetMapTabla();
    for (int i = 0; i < NumeroCampos(pTabla); i++) {
        VCMapObjeto const *pCampo = GetCampo(pTabla, i);
        if (GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Maestro || ficha.IsEmpty(i) || !ficha.HaCambiado(i))
            continue;
        auto *pMaestro = static_cast<VCClientFicha *>(ficha.GetFichaMaestro(pCampo->GetIdentificador()));
        const unsigned int nDir = pMaestro && pMaestro->m_pRegistro ? pMaestro->m_pRegistro->m_nPosicion : 0;
        if (!nDir || !ficha.EsFichaMaestroDelCampo(i, pMaestro))
            continue;
        VCClientFicha guardado(*pMaestro);
        guardado.m_pRegistro->m_nPosicion = nDir;
        const VCResultado leido = guardado.GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Escribir, guardado.m_pRegistro);
        if (leido.EsFalloDeRed())
            break;                                        // nor will it be saved
        const bool bDeOtro = leido && guardado.HaPasadoAOtro(*pMaestro->m_pRegistro);
        if (leido && !bDeOtro && !ficha.EsFichaMaestroDelCampo(i, &guardado))
            ficha.SetMaestro(i, &guardado);               // it has got another code
        if (!bDeOtro && leido.GetCodigo() != eFichaNoExiste)
            continue;
        QString szNombre;
        pMaestro->GetCampo(GetNumeroCampoNombre(pMaestro->GetMapTabla()), szNombre);
        perdidos[bDeOtro ? eCampoModificado : eFichaNoExiste] += QStringLiteral("\n%1: %2").arg(pCampo->GetNombre(), szNombre);
    }
}

bool VCMotivoFallo::EstanSusMaestros(QList<VCClientFicha *> const &fichas)
{
    VCMotivoFallo motivo;
    QMap<ECodigo, QString> perdidos;                      // by what has become of them
    for (VCClientFicha *pFicha : fichas)
        BuscaMaestrosPerdidos(*pFicha, perdidos);
    motivo.Termina();
    QStringList partes;
    for (auto it = perdidos.cbegin(); it != perdidos.cend(); ++it)
        partes.append(GetTexto(it.key()) + it.value());
    if (!partes.isEmpty())
        GetGestorMensajes()->Send(partes.join(QLatin1String("\n\n")), VCGestorMensajes::Aviso, 0);
    return partes.isEmpty();
}
