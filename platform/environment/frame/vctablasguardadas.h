#pragma once
#include "catalogue/dictionary/correspondencia.h"
#include <QStringList>

class VCMapCaja;

// The tables of a box as stored on its server. Compares them with the open boxes, or with new versions of the boxes, to
// find records and values that would be lost.
class VCTablasGuardadas
{
public:
    VCTablasGuardadas() = default;
    explicit VCTablasGuardadas(VCMapCaja const *pCaja, QList<VCMapCaja const *> const &nuevas = {});

    QStringList GetTablasQueFaltan() const;
    QStringList GetCamposPerdidos() const { return GetCampos(ePerdido); }        // "TABLA.CAMPO"
    QStringList GetCamposSinBytes() const { return GetCampos(eSinBytes); }       // fields that are now computed
    QStringList GetCamposEstrechos() const { return GetCampos(eEstrecho); }      // fields too small for some possible old values
    QStringList GetEnlacesAlargados() const { return GetCampos(eEnlaceAlargado); }       // links that became longer
    QStringList GetTablasSinCodigo(VCMapCaja const *pCaja) const;        // tables that have lost their code
    QStringList GetItemsQueFaltan(VCMapCaja const *pCaja) const;         // lost items of static tables: "ESTATICA.ITEM"
    QStringList GetIdsAnteriores() const;                                // old identifiers of renamed tables and fields
    QStringList GetCajasDeMovidas() const;                               // other boxes that now contain tables of this one

private:
    enum ECampo { ePerdido, eSinBytes, eEstrecho, eEnlaceAlargado };
    QStringList GetCampos(ECampo eCuales) const;
    // Calls visita with each stored table and the table that now has its records (null: none).
    template <typename Visita> void Recorre(Visita visita) const;

    QString m_szCaja;
    QList<VCMapCaja const *> m_nuevas;                   // empty: the open boxes
    VCTablasDeCajas m_tablas;
    QList<VCIdentificadorPrimario> m_conCodigo;          // tables with a code, by which links find records
    QMap<VCIdentificadorPrimario, QList<VCIdentificadorPrimario>> m_items;       // key: static table
};
