#pragma once
#include "model/values/vcidentificadorref.h"
#include "model/vcobjeto.h"
#include "vcserialport.h"

class QTextCodec;
class VCMapObjeto;

// A serial device of a running application: its settings, its port and the last data received.
class VCRunDispositivoSerie : public VCObjeto
{
public:
    explicit VCRunDispositivoSerie(VCMapObjeto const *pObjeto = nullptr);
    void InitBasico();                                    // default settings

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    // "port,speed,data bits,parity,stop bits,flow,seconds,milliseconds", as codes. Missing values are read as 0.
    QString getStringConfig() const;
    void setStringConfig(QString const &szConfiguracion);
    QString getDescripcion() const;
    // Load and save the user's own settings, which override those of the box. Without a map object they do nothing.
    void LoadSettings();
    void SaveSettings() const;

    bool open() { return m_puerto.open(m_ajustes); }
    bool isOpen() const { return m_puerto.isOpen(); }
    void close() { m_puerto.close(); }
    bool sendData(QByteArray const &datos) { return m_puerto.WriteAllSincro(datos, m_ajustes.GetEspera()); }
    bool sendData(QString const &szTexto);
    bool receiveDataSincrono();                           // waits for the whole time-out; false if not open
    void getDataReceived(QString &szTexto) const;

    VCAjustesSerie m_ajustes;
    QTextCodec *m_pCodec = nullptr;                       // null: sends texts as UTF-8, reads them as Latin-1
    QByteArray m_baRecibido;

private:
    VCIdentificadorRef m_idObjeto;                        // empty: no map object
    VCSerialPort m_puerto;
};
