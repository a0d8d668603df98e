#pragma once
#include "taller/registrostaller.h"
#include <QString>

class QUrl;
class VCClientFicha;
class VCMainSucursalRunApp;

// A client without windows, with one application open.
class VCSesionTaller
{
public:
    ~VCSesionTaller();
    bool Abre(QUrl const &url);                                              // krtl://user:password@host:port/INSTANCE
    bool Llena(QVector<VCTablaTaller> const &tablas);                        // adds all records, a transaction for each table

    // Of the record with that code; in a transaction of its own.
    bool Cambia(QString const &szTabla, QString const &szCodigo, QString const &szCampo, QString const &szValor);
    bool Borra(QString const &szTabla, unsigned int nDir);                   // by its number: not all tables have a code
    bool Lee(QString const &szTabla, QString const &szCodigo, QString const &szRuta, QString &szValor);
    bool ProgramaTarea(QUrl const &url, QString const &szProceso, int nSegundos);        // its user must be an administrator

    QString m_szError;

private:
    bool Falla(QString const &szQue, int nError);
    bool Busca(VCClientFicha &ficha, QString const &szTabla, QString const &szCodigo);

    VCMainSucursalRunApp *m_pRaiz = nullptr;                                 // the registry's
};
