#pragma once
#include "model/values/vcidentificadorref.h"
#include <QMap>
#include <QMutex>
#include <QObject>
#include <memory>

class VCMapCaja;
class VCMapObjeto;
class VCRunDispositivoSerie;

// The serial devices of the process, by the reference of their object, and what a serial line can be set to.
class VCGestorDispositivosSerie : public QObject
{
    Q_OBJECT
public:
    void ConstruirDispositivos(VCMapCaja const *pCaja);                      // also of the boxes it inherits from
    VCRunDispositivoSerie *NewDispositivoSerie(VCMapObjeto const *pObjeto);  // not yet configured; in place of its former one
    // Null when there is none. Shared: events run during a read, and may replace it.
    std::shared_ptr<VCRunDispositivoSerie> GetDispositivoSerie(VCIdentificadorRef const &id) const;
    void DeleteDispositivoSerie(VCIdentificadorRef const &id);
    void DeleteAllDispositivosSerie();

    static void GetPorts(QStringList &puertos) { GetPortsPosix(puertos); }
    static void GetPortsPosix(QStringList &puertos);
    static void GetPortsWindows(QStringList &puertos);

    // The codes to choose from; each answers the position of the usual one.
    static int GetBaudRates(QList<int> &codigos) { return GetBaudRatesPosix(codigos); }
    static int GetBaudRatesPosix(QList<int> &codigos);
    static int GetBaudRatesWindows(QList<int> &codigos);
    static int GetDataBits(QList<int> &codigos);
    static int GetParitys(QList<int> &codigos);
    static int GetStopBits(QList<int> &codigos);
    static int GetFlowControls(QList<int> &codigos);

    // Empty for a code that names nothing.
    static QString GetDescripcionBaudRate(int nCodigo);
    static QString GetDescripcionDataBits(int nCodigo);
    static QString GetDescripcionParity(int nCodigo);
    static QString GetDescripcionStopBits(int nCodigo);
    static QString GetDescripcionFlowControl(int nCodigo);

private:
    mutable QMutex m_mutex;                               // the table
    QMap<VCIdentificadorRef, std::shared_ptr<VCRunDispositivoSerie>> m_dispositivos;
};

VCGestorDispositivosSerie *GetGestorDispositivosSerie();
