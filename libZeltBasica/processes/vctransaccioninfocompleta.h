#pragma once
#include "processes/vctransaccioninfo.h"
#include "processes/vctransaccioniteminfo.h"
#include <QList>
#include <QMap>

// A transaction with its operations and the names of the objects that they touch.
class VCTransaccionInfoCompleta : public VCTransaccionInfo
{
public:
    VCTransaccionInfoCompleta() = default;
    using VCTransaccionInfo::operator=;

    void AddOperacion(unsigned char nTipo, unsigned int nObjeto, QString const &szNombre, unsigned int nValor);     // the first name stays

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QMultiMap<unsigned int, QString> m_mapNombres;             // by object number …
    QMultiMap<unsigned int, QString> m_mapNombresTipo56;       // … and those that operations of kinds 5 and 6 refer to
    QList<VCTransaccionItemInfo> m_aOperaciones;
};
