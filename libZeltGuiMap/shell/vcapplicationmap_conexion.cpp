#include "boxes/registry/vcmapestibador.h"
#include "shell/login/errorconectar.h"
#include "model/vcgestormensajes.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "vcapplicationmap.h"
#include "shell/login/vcdlgserverconnect.h"
#include "shell/login/vcuserpassworddlg.h"
#include <QApplication>
#include <QLineEdit>
#include <QMessageBox>
#include <QUrl>

static bool HayWidgets()
{
    return qobject_cast<QApplication *>(QCoreApplication::instance()) != nullptr;
}

static bool EsDireccionKrtl(QUrl const &url)
{
    return url.scheme() == QLatin1String("krtl") || url.scheme() == QLatin1String("krtls");
}

static QString GetServidor(QUrl const &url)
{
    return url.adjusted(QUrl::RemoveUserInfo | QUrl::RemovePath | QUrl::RemoveQuery | QUrl::RemoveFragment).toString();
}

namespace {
// User and password of a login with a URL. If the password is "*", asks for it (and for a missing user or user "*"), and
// asks again if the connection or the password fails, until the user cancels. If the URL has no password at all, the
// user may have none: asks for one only if the server refuses the login.
struct VCPeticion
{
    explicit VCPeticion(QUrl const &url)
        : szHost(url.host(QUrl::FullyDecoded)), szUsuario(url.userName(QUrl::FullyDecoded)),
          szPassword(url.password(QUrl::FullyDecoded)), bPideUsuario(szUsuario.isEmpty() || szUsuario == QLatin1String("*")),
          bPidePassword(szPassword == QLatin1String("*")), bSinPassword(!url.userInfo(QUrl::FullyEncoded).contains(QLatin1Char(':')))
    {
    }
    bool Pide(QString const &szMensaje)
    {
        VCUserPasswordDlg dlg(QPixmap(), szMensaje, nullptr);
        dlg.setWindowTitle(szHost);
        if (szUsuario != QLatin1String("*"))
            dlg.m_pEditUsuario->setText(szUsuario);
        dlg.m_pEditUsuario->setEnabled(bPideUsuario);
        if (!dlg.m_pEditUsuario->text().isEmpty())
            dlg.m_pEditPassword->setFocus();
        if (dlg.exec() != QDialog::Accepted)
            return false;
        if (bPideUsuario)
            szUsuario = dlg.GetUser();
        szPassword = dlg.GetPassword();
        return true;
    }
    // Returns the code of the last login, or -1 if the user cancelled.
    template <typename Login> int Conecta(bool bPreguntar, QString const &szServidor, Login conecta)
    {
        for (QString szMensaje;;) {
            if (bPreguntar && !Pide(szMensaje))
                return -1;
            unsigned short nError = conecta();
            if (nError == eErrorSocket && HayWidgets() && VCDlgServerConnect::HayErroresTls(szServidor)
                && VCDlgServerConnect::PreguntaExcepcionTls(szServidor, nullptr))
                nError = conecta();
            if (!bPreguntar && bSinPassword && nError == eErrorUsuarioPassword && HayWidgets()) {
                bPreguntar = true;
                continue;
            }
            if (!bPreguntar || (nError != eErrorSocket && nError != eErrorUsuarioPassword))
                return nError;
            szMensaje = GetMensajeErrorConectar(nError, szServidor);
        }
    }

    QString szHost;
    QString szUsuario;
    QString szPassword;
    bool bPideUsuario;
    bool bPidePassword;
    bool bSinPassword;
};
}

bool VCApplicationMap::GetLumoFromArgs(QUrl &url) const
{
    const QStringList aszArgumentos = QCoreApplication::arguments();
    const auto it = std::find_if(aszArgumentos.cbegin(), aszArgumentos.cend(), VCKrtlBlockingSocket::IsServerConProtocolo);
    if (it == aszArgumentos.cend())
        return false;
    url = QUrl::fromUserInput(*it);
    return true;
}

bool VCApplicationMap::ConectaLumoRun(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave,
                                      unsigned int &nInstancia, QString &szCaja, QString &szNombre) const
{
    int nError = eErrorDireccion;
    if (EsDireccionKrtl(url)) {
        szUsuario = url.userName(QUrl::FullyDecoded);
        szServidor = GetServidor(url);
        VCPeticion peticion(url);
        nError = peticion.Conecta(peticion.bPidePassword && HayWidgets(), szServidor, [&] {
            url.setUserName(peticion.szUsuario, QUrl::DecodedMode);
            url.setPassword(peticion.szPassword, QUrl::DecodedMode);
            return GetGestorEnganchesClient()->RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr);
        });
    }
    if (nError > 0)
        AvisaErrorConectar(static_cast<unsigned short>(nError), szServidor);
    return nError == 0;
}

bool VCApplicationMap::ConectaLumoDev(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave,
                                      QList<VCSitio *> &aSitios) const
{
    int nError = eErrorDireccion;
    if (EsDireccionKrtl(url)) {
        szServidor = GetServidor(url);
        szUsuario = url.userName(QUrl::FullyDecoded);
        VCGestorEnganchesClient *pGestor = GetGestorEnganchesClient();
        VCEngancheClient const *pEnganche = pGestor->GetEnganche(szServidor);
        const bool bHabia = pEnganche && !pEnganche->m_szClave.isEmpty();
        if (bHabia && pGestor->RemotoDevEsValidoEnganche(szServidor, pEnganche->m_szUsuario, pEnganche->m_szClave)) {
            szUsuario = pEnganche->m_szUsuario;
            szClave = pEnganche->m_szClave;
            nError = eErrorYaConectado;
        } else {
            VCPeticion peticion(url);
            nError = peticion.Conecta(peticion.bPidePassword, szServidor, [&] {
                szUsuario = peticion.szUsuario;
                url.setPassword(peticion.szPassword, QUrl::DecodedMode);
                return pGestor->RemotoDevConectar(szServidor, szUsuario, peticion.szPassword, szClave, aSitios, nullptr);
            });
            if (nError == 0 && bHabia)
                GetEstibador()->RepararBloqueosCajas(szServidor);        // the server deleted them with the old session
        }
    }
    if (nError > 0)
        AvisaErrorConectar(static_cast<unsigned short>(nError), szServidor);
    return nError == 0;
}

bool VCApplicationMap::ConectaLumoAdmin(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave) const
{
    int nError = eErrorDireccion;
    if (EsDireccionKrtl(url)) {
        szServidor = GetServidor(url);
        szUsuario = url.userName(QUrl::FullyDecoded);
        VCPeticion peticion(url);
        nError = peticion.Conecta(peticion.bPidePassword, szServidor, [&] {
            szUsuario = peticion.szUsuario;
            url.setPassword(peticion.szPassword, QUrl::DecodedMode);
            return GetGestorEnganchesClient()->RemotoAdminConectar(szServidor, szUsuario, peticion.szPassword, szClave, nullptr);
        });
    }
    if (nError > 0)
        AvisaErrorConectar(static_cast<unsigned short>(nError), szServidor);
    return nError == 0;
}

bool VCApplicationMap::CompruebaErrorConectar(unsigned short nError, QString const &szServidor, QString &szMensaje) const
{
    const QString szPropio = GetMensajeErrorConectar(nError, szServidor);
    if (!szPropio.isNull())
        szMensaje = szPropio;
    return nError == 0;
}

void VCApplicationMap::AvisaErrorConectar(unsigned short nError, QString const &szServidor) const
{
    QString szMensaje = VCKrtlBlockingSocket::GetMensajeError(nError);   // used if the code has no text of its own
    CompruebaErrorConectar(nError, szServidor, szMensaje);
    if (nError == eErrorSocket && !VCDlgServerConnect::HayErroresTls(szServidor))
        szMensaje += QLatin1Char(' ') + szServidor + VCDlgServerConnect::GetMensajeNoResponde();
    if (HayWidgets())
        QMessageBox::warning(nullptr, QCoreApplication::applicationName(), szMensaje);
    else
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaEstandar, szMensaje, VCGestorMensajes::Aviso, 0);
    if (nError == eErrorVersionAnticuada)
        QCoreApplication::quit();
}
