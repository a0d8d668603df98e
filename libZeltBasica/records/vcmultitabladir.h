#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "model/vcobjeto.h"
#include <QMap>

class VCTabladir;

// Record positions of several tables, a list for each: how the server tells which records have changed.
class VCMultiTabladir : public VCObjeto
{
public:
    using Tabladirs = QMap<VCIdentificadorPrimario, VCTabladir *>;

    VCMultiTabladir() = default;
    VCMultiTabladir(VCMultiTabladir const &otra);
    ~VCMultiTabladir() override;
    using VCObjeto::operator=;
    VCMultiTabladir &operator=(VCMultiTabladir const &otra);

    void Limpiar();
    VCTabladir *GetTabladir(VCIdentificadorPrimario const &idTabla);        // made when missing; this object's
    Tabladirs const &GetTabladirs() const { return m_mapTabladirs; }

    unsigned int Add(VCIdentificadorPrimario const &idTabla, unsigned int nDir);
    void Add(VCIdentificadorPrimario const &idTabla, VCTabladir const *pTabladir);       // those not there yet
    void Add(VCMultiTabladir const *pOtra);               // the tables count as notified
    void SetFlagNotified(VCIdentificadorPrimario const &idTabla, bool bNotificada) { m_mapNotificados.insert(idTabla, bNotificada); }
    bool GetFlagNotified(VCIdentificadorPrimario const &idTabla) const { return m_mapNotificados.value(idTabla); }
    void ResetFlagsNotified() { m_mapNotificados.clear(); }

    bool IsEmpty() const;
    bool EliminarDuplicidades();

    // Replaces the lists of the tables in the image; a damaged one changes nothing.
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

private:
    Tabladirs m_mapTabladirs;                             // owned
    QMap<VCIdentificadorPrimario, bool> m_mapNotificados;
};
