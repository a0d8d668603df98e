#pragma once
#include <QByteArray>
#include <QString>

class VCAlmacen;
class VUser;
class VUserGroup;

// InsertaUsuario() and InsertaGrupo() set the number. Users and groups share one counter, because lists
// contain both. A new user has no password yet.
void InsertaUsuario(VCAlmacen &almacen, VUser &usuario);
void InsertaGrupo(VCAlmacen &almacen, VUserGroup &grupo);
void GuardaUsuario(VCAlmacen &almacen, VUser const &usuario);
void GuardaGrupo(VCAlmacen &almacen, VUserGroup const &grupo);

// Clients send a digest of the password, which is enough to log in. So the server only stores a salted, slow hash of it.
struct VCHashPassword {
    QByteArray sal;
    QByteArray hash;
    int nVueltas = 0;
};
VCHashPassword CalculaHash(QByteArray const &digest);
void GuardaPassword(VCAlmacen &almacen, quint32 nUsuario, QByteArray const &digest);     // also unblocks the user
int CierraSesiones(VCAlmacen &almacen, quint32 nUsuario, quint32 nMenosFamilia = 0);     // returns their number

struct VCResultadoLogin {
    unsigned short nError = 0;               // ECodigo
    quint32 nUsuario = 0;
};
// Checks a login. Blocks the user after ten consecutive failures. bDeEstaCuenta: the client runs in
// the server's account, so an empty password is allowed.
VCResultadoLogin CompruebaLogin(VCAlmacen &almacen, QString const &szUsuario, QByteArray const &digest, bool bDeEstaCuenta);

QByteArray AleatorioSeguro(int nBytes);
