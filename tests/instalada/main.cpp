// Logs in, opens the application, finds a customer by his NIF and changes his telephone, without a window.
#include <QCoreApplication>
#include <QUrl>
#include <model/vcmapobjeto.h>
#include <records/clavesbusqueda.h>
#include <records/vcregistro.h>
#include <processes/vctransaccionexception.h>
#include <protocol/sockets/vckrtlclientsocket.h>
#include <records/vcclientficha.h>
#include <records/vctransaccion.h>
#include <services/sessions/vcgestorenganchesclient.h>
#include <session/vcgestorsucursalesrun.h>
#include <session/vcmainsucursalrunapp.h>
#include <session/vcmotivofallo.h>

// Returns an empty text, or the reason of the failure.
static QString CambiaTelefono(VCMainSucursalRunApp *pAplicacion, QString const &szNif, QString const &szTelefono)
{
    const VCIdentificadorPrimario idNif("NIF"), idTelefono("TELEFONO");
    VCMotivoFallo motivo;                                // keeps the first failure; no messages appear
    VCClientFicha cliente(pAplicacion->GetSucursalDatos("tallerdat.kcd"), VCIdentificadorPrimario("CLIENTES"));
    QByteArray clave;
    CalcularBufferClave(cliente.GetMapTabla(), idNif, {szNif}, clave, eBusLimiteInferior);
    if (!cliente.BuscaLeeKey(idNif, clave.constData(), 0))
        return "Nobody has that NIF";
    VCTransaccion transaccion;                           // rolls back if Finaliza() isn't called
    try {
        if (transaccion.Inicia(pAplicacion, "Teléfono") && cliente.LockLeer(cliente.GetDir(), transaccion.GetNumero())) {
            cliente.SetCampo(cliente.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idTelefono), szTelefono);
            if (cliente.Modificar(transaccion.GetNumero()) && transaccion.Finaliza())
                return {};
        }
    } catch (VCTransaccionException const &) {           // rolled back, for instance because another user has locked the record
    }
    return VCMotivoFallo::GetTexto(motivo.GetError());
}

// Arguments: krtl://USER:PASSWORD@HOST:PORT/INSTANCE NIF TELEPHONE
int main(int argc, char *argv[])
{
    QCoreApplication app(argc, argv);
    const QStringList argumentos = app.arguments();
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;         // false: each call opens its own connection
    QString szServidor, szUsuario, szClave, szCaja, szNombre;
    unsigned int nInstancia = 0;
    VCGestorEnganchesClient *pSesiones = GetGestorEnganchesClient();
    unsigned short nError = pSesiones->RemotoRunConectar(QUrl(argumentos.value(1)), szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr);
    QString szFallo;
    if (!nError) {
        auto pAplicacion = std::make_unique<VCMainSucursalRunApp>(nullptr);
        if (pAplicacion->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, false, nullptr))
            szFallo = CambiaTelefono(pAplicacion.release(), argumentos.value(2), argumentos.value(3));      // owned by the registry now
        GetGestorSucursalesRun()->DeleteAllSucursalesRun();
        pSesiones->RemotoRunDesconectar(szServidor, szClave, false);
    }
    if (nError)
        szFallo = VCMotivoFallo::GetTexto(nError);
    std::puts(szFallo.isEmpty() ? "Done" : qPrintable(szFallo));
    return !szFallo.isEmpty();
}
