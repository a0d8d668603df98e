#pragma once
#include "vcmapcaja.h"
#include <QSet>

// A data box: tables, fields, indexes.
class VCMapCajaDatos : public VCMapCaja
{
    Q_OBJECT
public:
    VCMapCajaDatos() : VCMapCaja(CajaDatos) { m_bCajaCompleta = true; }
    VCMapCajaDatos(VCMapCajaDatos const &otra) : VCMapCaja(otra), m_plurales(otra.m_plurales), m_pluralesGuardados(otra.m_pluralesGuardados)
    {
        m_bCajaCompleta = true;
    }
    using VCMapCaja::operator=;
    VCMapCajaDatos &operator=(VCMapCajaDatos const &otra)
    {
        VCMapCaja::operator=(otra);
        m_plurales = otra.m_plurales;
        m_pluralesGuardados = otra.m_pluralesGuardados;
        return *this;
    }

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    void LimpiarHistoricos();                                        // deletes the plural links of all tables
    bool ArreglaInfoTablas(bool bAvisar);
    bool ArreglaCamposPunteros(VCMapObjeto *pTabla, QString &szInforme);

    // The names of the plural links that are derived from this box's indexes. A link keeps its name when others are added
    // or deleted. "BASE@CLIENTES.ORDENES1": ["ORDENES", "POR_VENDEDOR", "VENDEDOR"] is a link of the master CLIENTES in the
    // box BASE. It leads to the table ORDENES by the index POR_VENDEDOR, which follows the field with the origin VENDEDOR.
    // Names of former links are kept. "~" behind the identifier of a table or index: a former one, not the one that has
    // this identifier now. "~" as a fourth part: an earlier name of the link.
    QVariantMap m_plurales;
    QSet<QString> m_pluralesGuardados;                               // keys of m_plurales at the last load or save

private:
    bool m_bArreglandoInfoTablas = false;                            // true: ArreglaInfoTablas() returns at once
};
