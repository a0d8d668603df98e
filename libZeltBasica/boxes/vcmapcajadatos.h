#pragma once
#include "vcmapcaja.h"
#include <QSet>

// A box of the data model: tables, fields, indexes.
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

    void LimpiarHistoricos();                                        // the derived plural links of every table
    bool ArreglaInfoTablas(bool bAvisar);
    bool ArreglaCamposPunteros(VCMapObjeto *pTabla, QString &szInforme);

    // What the plural links that its indexes make are called, each in its master, whoever else comes or goes:
    // "BASE@CLIENTES.ORDENES1": ["ORDENES", "POR_VENDEDOR", "VENDEDOR"], their table, index and the origin of the field that it
    // follows. The names of those that have gone stay: "~" ends a table that has moved, and is a fourth part behind one renamed.
    QVariantMap m_plurales;
    QSet<QString> m_pluralesGuardados;                               // those of indexes that it was saved with

private:
    bool m_bArreglandoInfoTablas = false;                            // a repair that starts another returns at once
};
