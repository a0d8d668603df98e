#include "errorconectar.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QObject>

QString GetMensajeErrorConectar(unsigned short nError, QString const &szServidor)
{
    switch (nError) {
    case eErrorSocket: return QObject::tr("Conexión con servidor");
    case eErrorDireccion: return QObject::tr("Dirección krtl incorrecta");
    case eErrorUsuarioPassword: return QObject::tr("Usuario/contraseña incorrectos");
    case eErrorYaConectado: return QObject::tr("Ya está conectado al servidor %1").arg(szServidor);
    case eErrorVersionAnticuada: return QObject::tr("Esta versión está anticuada. Actualiza a la nueva versión");
    case eErrorVersionDiferente: return QObject::tr("Estás usando una versión diferente de la del servidor");
    case eErrorUsuarioBloqueado: return QObject::tr("Bloqueo de contraseña. Espere y reintente");
    case eErrorOperacion:
    case eErrorLectura:
    case eErrorEscritura: return VCKrtlBlockingSocket::GetMensajeError(nError);          // such as a full disk
    default: return QString();
    }
}
