/*
 * Adds to a transaction its operations and the names of their objects. The names are in two maps,
 * because the same object number can have one name for types 5 and 6 and another for the other
 * types. The stream holds the base data, the two maps and the list, and reading must follow that
 * order.
 */
#include "vctransaccioninfocompleta.h"
#include "flujo.h"

void VCTransaccionInfoCompleta::AddOperacion(unsigned char nTipo, unsigned int nObjeto, QString const &szNombre, unsigned int nValor)
{
    QMultiMap<unsigned int, QString> &nombres = nTipo == 5 || nTipo == 6 ? m_mapNombresTipo56 : m_mapNombres;
    if (!nombres.contains(nObjeto))
        nombres.insert(nObjeto, szNombre);
    m_aOperaciones.append(VCTransaccionItemInfo(nTipo, nObjeto, nValor));
}

static bool LeeNombres(QDataStream &flujo, QMultiMap<unsigned int, QString> &nombres)
{
    nombres.clear();
    quint32 nCuantos = 0;
    flujo >> nCuantos;
    return LeeContados(flujo, nCuantos, [&nombres](QDataStream &f) {
        quint32 nObjeto = 0;
        QString szNombre;
        f >> nObjeto >> szNombre;
        // A pair cut off by the end of the stream isn't inserted.
        if (f.status() == QDataStream::Ok)
            nombres.insert(nObjeto, szNombre);
    });
}

bool VCTransaccionInfoCompleta::LoadBinary(QDataStream &flujo)
{
    // The first part that fails ends the reading, so the later members keep their old contents.
    return VCTransaccionInfo::LoadBinary(flujo) && LeeNombres(flujo, m_mapNombres) && LeeNombres(flujo, m_mapNombresTipo56)
        && LeeLista(flujo, m_aOperaciones);
}

void VCTransaccionInfoCompleta::SaveBinary(QDataStream &flujo) const
{
    VCTransaccionInfo::SaveBinary(flujo);
    flujo << m_mapNombres << m_mapNombresTipo56 << m_aOperaciones;
}
