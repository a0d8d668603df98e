#pragma once
#include "taller/registrostaller.h"
#include <QString>

class QUrl;
class VCClientFicha;
class VCMainSucursalRunApp;

// A client without windows that has one application open.
class VCSesionTaller
{
public:
    ~VCSesionTaller();
    bool Abre(QUrl const &url);                                              // krtl://user:password@host:port/INSTANCE
    bool Llena(QVector<VCTablaTaller> const &tablas);                        // adds all records, a transaction for each table

    // Change, delete and read a record. A table without codes needs the record number in place of
    // the code. Each write has its own transaction.
    bool Cambia(QString const &szTabla, QString const &szCodigo, QString const &szCampo, QString const &szValor);
    bool Borra(QString const &szTabla, unsigned int nDir);
    bool Lee(QString const &szTabla, QString const &szCodigo, QString const &szRuta, QString &szValor);
    bool ProgramaTarea(QUrl const &url, QString const &szProceso, int nSegundos);        // the user must be an administrator

    QString m_szError;

private:
    bool Falla(QString const &szQue, int nError);
    bool Busca(VCClientFicha &ficha, QString const &szTabla, QString const &szCodigo);

    VCMainSucursalRunApp *m_pRaiz = nullptr;                                 // owned by VCGestorSucursalesRun
};
