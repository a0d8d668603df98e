#pragma once
#include <QByteArray>
#include <QDateTime>
#include <QMutex>
#include <QStringList>
#include <memory>

class VCAlmacen;
class VCMapCaja;
class VCSitio;

// Data from the header of a box's image, read without loading the box.
struct VCCabeceraCaja {
    bool Lee(QByteArray const &imagen);

    QString szID;
    QString szAlias;
    QString szNombre;
    qint32 nHistoria = 0;
    int nPosHistoria = 0;                    // position of nHistoria in the image; 0: none
    QStringList heredadas;
};

// The solutions' folders: solutions/NAME/ with the box files, solutions/NAME/attached/ with the rest.
// The deployed versions are in the database.
class VCSoluciones
{
public:
    explicit VCSoluciones(VCAlmacen &almacen) : m_almacen(almacen) {}

    static bool EsNombreSolucion(QString const &szNombre);
    static bool EsNombreCaja(QString const &szCaja);     // a plain file name with a box's extension
    static bool EsNombreAdjunto(QString const &szNombre);
    // Loads a box outside of the registry. Null if the image is damaged or belongs to another box.
    static std::unique_ptr<VCMapCaja> CargaEntera(QString const &szCaja, QByteArray const &imagen);

    QString GetSenda(QString const &szSolucion, QString const &szFichero = QString()) const;
    QString GetSendaAdjunto(QString const &szSolucion, QString const &szNombre) const;
    QStringList GetCajas(QString const &szSolucion) const;
    bool LeeCaja(QString const &szSolucion, QString const &szCaja, QByteArray &imagen) const;
    bool GuardaCaja(QString const &szSolucion, QByteArray const &imagen);
    // Returns the image for storing. If the box has changed, its history number becomes higher than the stored one, because
    // caches take boxes with the same number for equal.
    QByteArray Numera(QString const &szSolucion, QByteArray imagen) const;
    // Moves checked files from a folder of the solution to their places. If the server ends meanwhile, ColocaPendientes()
    // continues at the next start. False: not all were moved.
    bool Coloca(VCSitio sitio, QString const &szEspera);
    void ColocaPendientes(VCSitio const &sitio);

    // The caller must have a VCEscritura.
    void GuardaSitio(VCSitio const &sitio, quint32 nCreador);
    void CuentaBuild(VCSitio &sitio);

    QMutex m_mutex;                          // locked while solutions or their boxes change, and while boxes get locked

private:
    VCAlmacen &m_almacen;
};
