#pragma once
#include "model/values/vcidentificadorref.h"
#include <QMap>
#include <QMutex>
#include <QObject>
#include <memory>

class VCMapCaja;
class VCMapObjeto;
class VCRunDispositivoSerie;

// The serial devices of the process, by the reference of their map object, and the possible settings of a serial port.
class VCGestorDispositivosSerie : public QObject
{
    Q_OBJECT
public:
    void ConstruirDispositivos(VCMapCaja const *pCaja);                      // also those of the boxes it inherits from
    VCRunDispositivoSerie *NewDispositivoSerie(VCMapObjeto const *pObjeto);  // default settings; replaces the object's former device
    // Null if there is none. Shared, because events are handled during a read and may replace the device.
    std::shared_ptr<VCRunDispositivoSerie> GetDispositivoSerie(VCIdentificadorRef const &id) const;
    void DeleteDispositivoSerie(VCIdentificadorRef const &id);
    void DeleteAllDispositivosSerie();

    static void GetPorts(QStringList &puertos) { GetPortsPosix(puertos); }
    static void GetPortsPosix(QStringList &puertos);
    static void GetPortsWindows(QStringList &puertos);

    // Return the codes that can be chosen, and the place of the usual one.
    static int GetBaudRates(QList<int> &codigos) { return GetBaudRatesPosix(codigos); }
    static int GetBaudRatesPosix(QList<int> &codigos);
    static int GetBaudRatesWindows(QList<int> &codigos);
    static int GetDataBits(QList<int> &codigos);
    static int GetParitys(QList<int> &codigos);
    static int GetStopBits(QList<int> &codigos);
    static int GetFlowControls(QList<int> &codigos);

    // Return an empty text if the code is unknown.
    static QString GetDescripcionBaudRate(int nCodigo);
    static QString GetDescripcionDataBits(int nCodigo);
    static QString GetDescripcionParity(int nCodigo);
    static QString GetDescripcionStopBits(int nCodigo);
    static QString GetDescripcionFlowControl(int nCodigo);

private:
    mutable QMutex m_mutex;                               // for the table
    QMap<VCIdentificadorRef, std::shared_ptr<VCRunDispositivoSerie>> m_dispositivos;
};

VCGestorDispositivosSerie *GetGestorDispositivosSerie();
