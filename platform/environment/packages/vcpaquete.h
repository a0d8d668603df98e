#pragma once
#include "boxes/packages/vcinstalacioninfo.h"
#include <QCoreApplication>
#include <QTemporaryDir>
#include <memory>
#include <vector>

class VCMapCaja;
class VCMultiFileDirItem;
class VCMultiFileRun;

// An installation package, unpacked into a folder of its own and found whole, before any of it goes to a server.
// No name that the package gives becomes a path here.
class VCPaquete
{
    Q_DECLARE_TR_FUNCTIONS(VCPaquete)
public:
    struct Fichero
    {
        QString szNombre;
        QString szPath;                                  // where it lies meanwhile
    };
    struct Caja
    {
        std::shared_ptr<VCMapCaja> pCaja;                // outside the registry
        QByteArray baImagen;
    };
    struct Solucion
    {
        QString szNombre;
        bool bCompartida;
        QList<Caja> cajas;
        QList<Fichero> adjuntos;
    };

    bool Abre(QString const &szPath);                    // false: m_szError says why

    VCInstalacionInfo m_info;                            // its pictures and its licence are files here, or empty
    std::vector<Solucion> m_soluciones;                  // those that it inherits from, then its own
    QList<Fichero> m_datos;
    QString m_szError;

private:
    bool Falla(QString const &szError);
    bool Extrae(VCMultiFileRun &archivo, VCMultiFileDirItem const &item, QString &szPath);
    bool ExtraeFichero(VCMultiFileRun &archivo, VCMultiFileDirItem const &item, QList<Fichero> &ficheros);
    bool LeeInfo(VCMultiFileRun &archivo);
    bool LeeSolucion(VCMultiFileRun &archivo, VCMultiFileDirItem const &carpeta, Solucion solucion, bool bConOtras);
    bool LeeCaja(VCMultiFileRun &archivo, VCMultiFileDirItem const &item, Solucion &solucion);
    bool CompruebaAdjuntos(Solucion const &solucion);
    bool CompruebaHerencia();

    QTemporaryDir m_carpeta;
    int m_nExtraidos = 0;
};
