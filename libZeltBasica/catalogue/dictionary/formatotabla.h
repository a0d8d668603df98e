#pragma once
#include "catalogue/dictionary/campo.h"
#include "model/values/vcstringsmapidiomas.h"
#include "model/vcderivado.h"
#include <QHash>
#include <QVector>
#include <mutex>

// How the record of a table is laid out, without a look at the rows of its fields. A layout never changes; whoever keeps
// records shares its ownership (QExplicitlySharedDataPointer) and compares the serial number with the table's.
struct VCFormatoCampo
{
    quint32 nPosicion;                         // in the record; its first byte belongs to no field
    quint16 nLongitud;                         // bytes; 0 for what is computed
    EMITipoCampo eTipo;
    EMITipoCampoPuntero eTipoPuntero;
    quint8 nDecimales;
    bool bSigno;
};

class VCFormatoTabla : public VCDerivado
{
public:
    static VCFormatoTabla const &De(VCMapObjeto const *pTabla);         // any thread

    int GetNumeroCampo(VCIdentificadorPrimario const &id) const { return m_numeros.value(id, -1); }
    VCFormatoCampo const &GetCampo(int nCampo) const                    // all zeros out of range
    {
        static constexpr VCFormatoCampo ninguno {};
        return uint(nCampo) < uint(m_campos.size()) ? m_campos.constData()[nCampo] : ninguno;
    }
    // The fields whose value, or that of what they point to, follows from this one's, in physical order.
    QVector<int> GetDependientes(VCMapObjeto const *pTabla, int nCampo) const;

    quint32 m_nSerie = 0;                      // another for every layout
    quint32 m_nLongitud = 1;                   // of the record, in bytes
    QVector<VCFormatoCampo> m_campos;          // in physical order
    QHash<VCIdentificadorPrimario, int> m_numeros;
    VCStringsMapIdiomas m_nombre;              // the table's: it tells what has only changed its identifier …
    QVector<VCStringsMapIdiomas> m_nombres;    // … and the fields', as m_campos
    QString m_szOrigen;                        // the table's (boxes/historiatablas.h) …
    QStringList m_origenes;                    // … and the fields', as m_campos
    VCIdentificadorRef m_idTabla;              // its full reference …
    QString m_szCaja;                          // … while its box has this identifier

private:
    mutable std::once_flag m_dependientesHechos;
    mutable QVector<QVector<int>> m_dependientes;      // by field
};
