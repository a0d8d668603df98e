#pragma once
#include "boxes/packages/vcinstalacioninfo.h"
#include <QCoreApplication>
#include <QTemporaryDir>
#include <memory>
#include <vector>

class VCMapCaja;
class VCMultiFileDirItem;
class VCMultiFileRun;

// An installation package. It is extracted to a temporary folder and checked before any of it is sent to a server. Names
// in the package are never used as paths here.
class VCPaquete
{
    Q_DECLARE_TR_FUNCTIONS(VCPaquete)
public:
    struct Fichero
    {
        QString szNombre;
        QString szPath;                                  // where the file was extracted to
    };
    struct Caja
    {
        std::shared_ptr<VCMapCaja> pCaja;                // not in the registry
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

    VCInstalacionInfo m_info;                            // pictures and licence: paths of extracted files, or empty
    std::vector<Solucion> m_soluciones;                  // inherited solutions first, then the package's own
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
