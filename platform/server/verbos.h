#pragma once
#include <QStringList>

class VCAlmacen;

// Changes of a user by "haldur user".
struct VCCambiosUsuario {
    bool bAdministrador = false;
    bool bDesactiva = false;
    QStringList puede;
    QStringList noPuede;
};

// The verbs of the server's command line, except "run". They also work while a server is running. Each returns 0, or 1
// after a refusal: then the database is unchanged, and a line on standard error gives the reason.
int VerboUser(VCAlmacen &almacen, QString const &szNombre, VCCambiosUsuario const &cambios);
int VerboUsers(VCAlmacen &almacen);
int VerboDeploy(VCAlmacen &almacen, QString const &szSolucion, QString const &szCarpeta);
int VerboRemove(VCAlmacen &almacen, QString const &szInstancia);
int VerboShare(VCAlmacen &almacen, QString const &szNombre, QString const &szCarpeta);
int VerboCopy(VCAlmacen &almacen, QString const &szCarpeta);

int Rechaza(QString const &szTexto);         // prints it to standard error and returns 1
void Imprime(QString const &szTexto);
