#pragma once
#include "model/vcobjeto.h"
#include <QString>

// Information about the data file of a table. Nothing reads m_nCampo1 to m_nCampo6; they are part of the protocol.
class VCRegFileInfo : public VCObjeto
{
public:
    enum ETipoFichero : unsigned char { eDatos, eIndice, eDibujos, eIndiceDibujos, eIndiceComplejo };

    VCRegFileInfo() = default;
    using VCObjeto::operator=;

    static void GetExtension(unsigned char nTipo, QString &szExtension);
    static void GetMimeSourceIcos(unsigned char nTipo, QString &szIcono);
    static void CalculaFilename(unsigned char nTipo, QString const &szNombre, QString &szFichero);
    static void CalculaFilenameDatOld(QString const &szFichero, QString &szViejo);      // the file's previous copy

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    quint8 m_nCampo1 = 1;
    quint8 m_nCampo2 = 0;
    qint16 m_nCampo3 = -1;
    QString m_szFichero;
    qint16 m_nCampo5 = 0;                                 // 1 from the server and for tables in memory
    qint16 m_nCampo6 = 0;
    qint32 m_nSiguiente = 0;                              // the next record number
    qint32 m_nLibre = 0;                                  // deleted record number that is used next; 0: none
    qint32 m_nFichas = 0;
    qint32 m_nCreacion = 0;                               // seconds since 1970, UTC
    qint32 m_nModificacion = 0;
};
