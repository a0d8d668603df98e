#pragma once
#include <QStringList>

class VCAlmacen;

// What the server's own command line changes, also beside a running server. Each answers 0, or 1 when it refused:
// then nothing has changed and one line on standard error says why.
struct VCCambiosUsuario {
    bool bAdministrador = false;
    bool bDesactiva = false;
    QStringList puede;
    QStringList noPuede;
};
int VerboUser(VCAlmacen &almacen, QString const &szNombre, VCCambiosUsuario const &cambios);
int VerboUsers(VCAlmacen &almacen);
int VerboDeploy(VCAlmacen &almacen, QString const &szSolucion, QString const &szCarpeta);
int VerboRemove(VCAlmacen &almacen, QString const &szInstancia);
int VerboShare(VCAlmacen &almacen, QString const &szNombre, QString const &szCarpeta);
int VerboCopy(VCAlmacen &almacen, QString const &szCarpeta);

int Rechaza(QString const &szTexto);         // prints it and answers 1
void Imprime(QString const &szTexto);
