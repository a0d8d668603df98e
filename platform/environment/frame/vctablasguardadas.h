#pragma once
#include "catalogue/dictionary/correspondencia.h"
#include <QStringList>

class VCMapCaja;

// The tables of a box as its server has them: another version can leave records and values behind. Compared with the open
// boxes, or with those that are to replace it.
class VCTablasGuardadas
{
public:
    VCTablasGuardadas() = default;
    explicit VCTablasGuardadas(VCMapCaja const *pCaja, QList<VCMapCaja const *> const &nuevas = {});

    QStringList GetTablasQueFaltan() const;
    QStringList GetCamposPerdidos() const { return GetCampos(ePerdido); }        // "TABLA.CAMPO"
    QStringList GetCamposSinBytes() const { return GetCampos(eSinBytes); }       // that are still there, computed now
    QStringList GetCamposEstrechos() const { return GetCampos(eEstrecho); }      // into which not every old value fits
    QStringList GetEnlacesAlargados() const { return GetCampos(eEnlaceAlargado); }       // they have followed their keys
    QStringList GetTablasSinCodigo(VCMapCaja const *pCaja) const;        // that had one
    QStringList GetItemsQueFaltan(VCMapCaja const *pCaja) const;         // "ESTATICA.ITEM"
    QStringList GetIdsAnteriores() const;                                // that renamed tables and fields had
    QStringList GetCajasDeMovidas() const;                               // where its tables are now, beside itself

private:
    enum ECampo { ePerdido, eSinBytes, eEstrecho, eEnlaceAlargado };
    QStringList GetCampos(ECampo eCuales) const;
    // Each table with what continues it; that is null when nothing does.
    template <typename Visita> void Recorre(Visita visita) const;

    QString m_szCaja;
    QList<VCMapCaja const *> m_nuevas;                   // empty: the open ones
    VCTablasDeCajas m_tablas;
    QList<VCIdentificadorPrimario> m_conCodigo;          // tables whose records links can find
    QMap<VCIdentificadorPrimario, QList<VCIdentificadorPrimario>> m_items;       // by static table
};
