#pragma once
#include "model/values/vcidentificadorref.h"
#include "model/vcobjeto.h"
#include "vcserialport.h"

class QTextCodec;
class VCMapObjeto;

// A serial device of a running application: its settings, its line and what was last received.
class VCRunDispositivoSerie : public VCObjeto
{
public:
    explicit VCRunDispositivoSerie(VCMapObjeto const *pObjeto = nullptr);
    void InitBasico();                                    // the settings of a new one

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    // "port,speed,data bits,parity,stop bits,flow,seconds,milliseconds", in codes. What is missing reads 0.
    QString getStringConfig() const;
    void setStringConfig(QString const &szConfiguracion);
    QString getDescripcion() const;
    // The user's own choice, which holds over the box's. Nothing without an object.
    void LoadSettings();
    void SaveSettings() const;

    bool open() { return m_puerto.open(m_ajustes); }
    bool isOpen() const { return m_puerto.isOpen(); }
    void close() { m_puerto.close(); }
    bool sendData(QByteArray const &datos) { return m_puerto.WriteAllSincro(datos, m_ajustes.GetEspera()); }
    bool sendData(QString const &szTexto);
    bool receiveDataSincrono();                           // lasts the whole time-out; false when it isn't open
    void getDataReceived(QString &szTexto) const;

    VCAjustesSerie m_ajustes;
    QTextCodec *m_pCodec = nullptr;                       // null: texts go as UTF-8 and come as Latin-1
    QByteArray m_baRecibido;

private:
    VCIdentificadorRef m_idObjeto;                        // empty without one
    VCSerialPort m_puerto;
};
