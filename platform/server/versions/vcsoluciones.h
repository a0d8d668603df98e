#pragma once
#include <QByteArray>
#include <QDateTime>
#include <QMutex>
#include <QStringList>
#include <memory>

class VCAlmacen;
class VCMapCaja;
class VCSitio;

// What the header of a box's image tells without loading the box.
struct VCCabeceraCaja {
    bool Lee(QByteArray const &imagen);

    QString szID;
    QString szAlias;
    QString szNombre;
    qint32 nHistoria = 0;
    int nPosHistoria = 0;                    // where the history number lies in the image
    QStringList heredadas;
};

// The solutions' folders: solutions/NAME/ with the box files, solutions/NAME/attached/ with the rest. What instances
// serve is kept apart from them.
class VCSoluciones
{
public:
    explicit VCSoluciones(VCAlmacen &almacen) : m_almacen(almacen) {}

    static bool EsNombreSolucion(QString const &szNombre);
    static bool EsNombreCaja(QString const &szCaja);     // a plain file name with a box's extension
    static bool EsNombreAdjunto(QString const &szNombre);
    // Outside the registry; null unless the image is that box to its end.
    static std::unique_ptr<VCMapCaja> CargaEntera(QString const &szCaja, QByteArray const &imagen);

    QString GetSenda(QString const &szSolucion, QString const &szFichero = QString()) const;
    QString GetSendaAdjunto(QString const &szSolucion, QString const &szNombre) const;
    QStringList GetCajas(QString const &szSolucion) const;
    bool LeeCaja(QString const &szSolucion, QString const &szCaja, QByteArray &imagen) const;
    bool GuardaCaja(QString const &szSolucion, QByteArray const &imagen);
    // The image as it is to be stored: history numbers only grow, since caches take equal ones for equal boxes.
    QByteArray Numera(QString const &szSolucion, QByteArray imagen) const;
    // Files that are good and wait in a folder of the solution take their places: all of them, be it when the server starts again.
    bool Coloca(VCSitio sitio, QString const &szEspera);
    void ColocaPendientes(VCSitio const &sitio);

    // Inside a VCEscritura.
    void GuardaSitio(VCSitio const &sitio, quint32 nCreador);
    void CuentaBuild(VCSitio &sitio);

    QMutex m_mutex;                          // one change of solutions, their boxes or their locks at a time

private:
    VCAlmacen &m_almacen;
};
