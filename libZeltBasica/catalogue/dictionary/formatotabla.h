#pragma once
#include "catalogue/dictionary/campo.h"
#include "model/values/vcstringsmapidiomas.h"
#include "model/vcderivado.h"
#include <QHash>
#include <QVector>
#include <mutex>

// The format of a table's records, for quick access without reading the properties of its fields. A format never changes: a
// changed table gets a new one. Code that keeps records shares ownership of their format (QExplicitlySharedDataPointer) and
// compares its serial number with that of the table's current format.
struct VCFormatoCampo
{
    quint32 nPosicion;                         // offset in the record; byte 0 belongs to no field
    quint16 nLongitud;                         // bytes; 0 for computed fields
    EMITipoCampo eTipo;
    EMITipoCampoPuntero eTipoPuntero;
    quint8 nDecimales;
    bool bSigno;
};

class VCFormatoTabla : public VCDerivado
{
public:
    static VCFormatoTabla const &De(VCMapObjeto const *pTabla);         // thread-safe

    int GetNumeroCampo(VCIdentificadorPrimario const &id) const { return m_numeros.value(id, -1); }
    VCFormatoCampo const &GetCampo(int nCampo) const                    // all zeros if out of range
    {
        static constexpr VCFormatoCampo ninguno {};
        return uint(nCampo) < uint(m_campos.size()) ? m_campos.constData()[nCampo] : ninguno;
    }
    // Returns the fields that depend on this one, by their value or by the record they point to, in physical order.
    QVector<int> GetDependientes(VCMapObjeto const *pTabla, int nCampo) const;

    quint32 m_nSerie = 0;                      // different for each format
    quint32 m_nLongitud = 1;                   // length of the record in bytes
    QVector<VCFormatoCampo> m_campos;          // in physical order
    QHash<VCIdentificadorPrimario, int> m_numeros;
    VCStringsMapIdiomas m_nombre;              // name of the table, to find it if its identifier has changed
    QVector<VCStringsMapIdiomas> m_nombres;    // names of the fields, in the order of m_campos
    QString m_szOrigen;                        // origin of the table (boxes/historiatablas.h)
    QStringList m_origenes;                    // origins of the fields, in the order of m_campos
    VCIdentificadorRef m_idTabla;              // full reference of the table
    QString m_szCaja;                          // identifier of its box when m_idTabla was made

private:
    mutable std::once_flag m_dependientesHechos;
    mutable QVector<QVector<int>> m_dependientes;      // by field number
};
