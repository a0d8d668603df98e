#pragma once
#include <QByteArray>
#include <QString>

class VCAlmacen;
class VUser;
class VUserGroup;

// Users and groups. A new one gets its number here, from one counter, for lists hold both; a new user has no password yet.
void InsertaUsuario(VCAlmacen &almacen, VUser &usuario);
void InsertaGrupo(VCAlmacen &almacen, VUserGroup &grupo);
void GuardaUsuario(VCAlmacen &almacen, VUser const &usuario);
void GuardaGrupo(VCAlmacen &almacen, VUserGroup const &grupo);

// Passwords. What travels is a digest that opens the account by itself: kept is only a salted, slow hash of it.
struct VCHashPassword {
    QByteArray sal;
    QByteArray hash;
    int nVueltas = 0;
};
VCHashPassword CalculaHash(QByteArray const &digest);
void GuardaPassword(VCAlmacen &almacen, quint32 nUsuario, QByteArray const &digest);     // lifts a blocking too
int CierraSesiones(VCAlmacen &almacen, quint32 nUsuario, quint32 nMenosFamilia = 0);     // answers how many

struct VCResultadoLogin {
    unsigned short nError = 0;               // ECodigo
    quint32 nUsuario = 0;
};
// Counts failures in a row and blocks the user after ten of them. bLocal: the peer is on this machine.
VCResultadoLogin CompruebaLogin(VCAlmacen &almacen, QString const &szUsuario, QByteArray const &digest, bool bLocal);

QByteArray AleatorioSeguro(int nBytes);
