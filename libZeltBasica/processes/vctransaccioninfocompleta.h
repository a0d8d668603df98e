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

    // An object keeps the first name that it gets.
    void AddOperacion(unsigned char nTipo, unsigned int nObjeto, QString const &szNombre, unsigned int nValor);

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QMultiMap<unsigned int, QString> m_mapNombres;             // names by object number, except for operations of types 5 and 6
    QMultiMap<unsigned int, QString> m_mapNombresTipo56;       // names by object number, for operations of types 5 and 6
    QList<VCTransaccionItemInfo> m_aOperaciones;
};
