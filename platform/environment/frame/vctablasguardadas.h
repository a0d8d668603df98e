#pragma once
#include "catalogue/dictionary/correspondencia.h"
#include <QStringList>

class VCMapCaja;

// The tables of a box as its server has them: a save can leave records and values behind.
class VCTablasGuardadas
{
public:
    VCTablasGuardadas() = default;
    explicit VCTablasGuardadas(VCMapCaja const *pCaja);

    QStringList GetTablasQueFaltan(VCMapCaja const *pCaja) const;
    QStringList GetCamposPerdidos(VCMapCaja const *pCaja) const;         // "TABLA.CAMPO"
    QStringList GetTablasSinCodigo(VCMapCaja const *pCaja) const;        // that had one
    QStringList GetItemsQueFaltan(VCMapCaja const *pCaja) const;         // "ESTATICA.ITEM"
    QStringList GetIdsAnteriores(VCMapCaja const *pCaja) const;          // that renamed tables and fields had

private:
    VCFormatosTablas m_formatos;
    QList<VCIdentificadorPrimario> m_conCodigo;          // tables whose records links can find
    QMap<VCIdentificadorPrimario, QList<VCIdentificadorPrimario>> m_items;       // by static table
};
