#pragma once
#include <QColor>
#include <QFont>
#include <QHash>
#include <QVariant>

// What a chart shows, before it is drawn: a generator for each series of the chart's definition, which holds a series for each
// group, which holds the items. Plain classes without locks: filled by one thread, then handed to the chart.

class VCSeriesChart;

class VCItemSeriesChart
{
public:
    explicit VCItemSeriesChart(VCSeriesChart *pSeries) : m_pSeries(pSeries) {}
    void SetValor(double dValor);

    VCSeriesChart *m_pSeries;
    QVariant m_vCategoria;                                // a QString, a double or a QDateTime
    QString m_szTexto;                                    // shown for the category
    double m_dValor = 0;
    QColor m_color;                                       // invalid: the theme's
    void *m_pDatos = nullptr;                             // the caller's
};

class VCSeriesChart
{
public:
    VCSeriesChart() = default;
    ~VCSeriesChart() { qDeleteAll(m_aItems); }
    Q_DISABLE_COPY(VCSeriesChart)

    // Values of the same text category add up in one item; others never do. A null pDatos leaves the item's.
    VCItemSeriesChart *AddDato(QVariant const &vCategoria, QString const &szTexto, double dValor, QColor const &color, void *pDatos);
    void OrdenarPorCategoria(bool bAscendente);
    void OrdenarPorValor(bool bAscendente);

    QList<VCItemSeriesChart *> m_aItems;                  // owned
    QHash<QString, VCItemSeriesChart *> m_mapItemsPorCategoria;
    QString m_szNombre;
    QString m_szTitulo;
    double m_dTotal = 0;
    double m_dMinimo = 0;                                 // that any item has held, also while it was adding up
    double m_dMaximo = 0;
    bool m_bSinDatos = true;
};

class VCGeneradorSeriesChart
{
public:
    enum ETipoCategoria { eTexto, eNumero, eTiempo };
    enum EOrden { eSinOrden, ePorCategoria, ePorValor };

    explicit VCGeneradorSeriesChart(int nTipoSerie) : m_nTipoSerie(nTipoSerie) {}
    ~VCGeneradorSeriesChart() { qDeleteAll(m_aSeries); }
    Q_DISABLE_COPY(VCGeneradorSeriesChart)

    VCSeriesChart *GetSeries(QString const &szNombre) const { return m_porNombre.value(szNombre); }
    // A series takes the title that comes with its first value.
    VCItemSeriesChart *AddDato(QVariant const &vCategoria, QString const &szTexto, double dValor, QString const &szNombre,
                               QString const &szTitulo, QColor const &color, void *pDatos);
    void AplicaOrdenacion();
    void OrdenarPorCategoria(bool bAscendente);
    void OrdenarPorValor(bool bAscendente);
    bool EsDePuntos() const;                              // lines, areas, points, curves: only their categories may be no texts

    int m_nTipoSerie;                                     // QAbstractSeries::SeriesType
    QList<VCSeriesChart *> m_aSeries;                     // owned
    int m_nMaximoCategorias = 0;                          // 0: all
    bool m_bEtiquetasVisibles = false;
    int m_nPosicionEtiquetasBarras = 0;                   // QAbstractBarSeries::LabelsPosition
    int m_nPosicionEtiquetasTarta = 0;                    // QPieSlice::LabelPosition
    QFont m_fontEtiquetas;
    QColor m_colorEtiquetas;
    double m_dAnguloEtiquetas = 0;
    QString m_szPrefijoEtiquetas;
    QString m_szSufijoEtiquetas;
    double m_dAnchoBarra = 0;                             // of its place, 0 to 1; 0: the usual
    double m_dDiametroInteriorTarta = 0;                  // of the pie, likewise
    int m_nTipoCategoria = eTexto;
    int m_nOrdenarPor = eSinOrden;
    bool m_bAscendente = true;

private:
    QHash<QString, VCSeriesChart *> m_porNombre;
};

Q_DECLARE_METATYPE(VCItemSeriesChart *)
Q_DECLARE_METATYPE(VCSeriesChart *)
