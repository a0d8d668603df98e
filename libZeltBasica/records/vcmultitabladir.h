#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "model/vcobjeto.h"
#include <QMap>

class VCTabladir;

// Lists of record numbers, one for each of several tables. The server sends the changed records in this form.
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
    VCTabladir *GetTabladir(VCIdentificadorPrimario const &idTabla);        // created if missing; owned by this object
    Tabladirs const &GetTabladirs() const { return m_mapTabladirs; }

    unsigned int Add(VCIdentificadorPrimario const &idTabla, unsigned int nDir);
    void Add(VCIdentificadorPrimario const &idTabla, VCTabladir const *pTabladir);       // adds those that the list doesn't have
    void Add(VCMultiTabladir const *pOtra);               // also marks the tables as notified
    void SetFlagNotified(VCIdentificadorPrimario const &idTabla, bool bNotificada) { m_mapNotificados.insert(idTabla, bNotificada); }
    bool GetFlagNotified(VCIdentificadorPrimario const &idTabla) const { return m_mapNotificados.value(idTabla); }
    void ResetFlagsNotified() { m_mapNotificados.clear(); }

    bool IsEmpty() const;
    bool EliminarDuplicidades();

    // Replaces the lists of those tables that the data contains. False: damaged data; nothing changes.
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

private:
    Tabladirs m_mapTabladirs;                             // owned
    QMap<VCIdentificadorPrimario, bool> m_mapNotificados;
};
