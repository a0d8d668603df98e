#pragma once
#include <QColor>
#include <QFont>
#include <QHash>
#include <QVariant>

// The data of a chart, before it is drawn. There is a generator for each series of the chart's definition.
// It contains a series for each group, which contains the items. The classes have no locks: one thread
// fills them and then passes them to the chart.

class VCSeriesChart;

class VCItemSeriesChart
{
public:
    explicit VCItemSeriesChart(VCSeriesChart *pSeries) : m_pSeries(pSeries) {}
    void SetValor(double dValor);

    VCSeriesChart *m_pSeries;
    QVariant m_vCategoria;                                // a QString, a double or a QDateTime
    QString m_szTexto;                                    // label of the category
    double m_dValor = 0;
    QColor m_color;                                       // invalid: the theme's colour
    void *m_pDatos = nullptr;                             // for the caller; not owned
};

class VCSeriesChart
{
public:
    VCSeriesChart() = default;
    ~VCSeriesChart() { qDeleteAll(m_aItems); }
    Q_DISABLE_COPY(VCSeriesChart)

    // Adds the value to the item of the same text category. Without one, and for numbers and times, it adds an item. If
    // pDatos is null, the item keeps the pointer that it has.
    VCItemSeriesChart *AddDato(QVariant const &vCategoria, QString const &szTexto, double dValor, QColor const &color, void *pDatos);
    void OrdenarPorCategoria(bool bAscendente);
    void OrdenarPorValor(bool bAscendente);

    QList<VCItemSeriesChart *> m_aItems;                  // owned
    QHash<QString, VCItemSeriesChart *> m_mapItemsPorCategoria;
    QString m_szNombre;
    QString m_szTitulo;
    double m_dTotal = 0;
    double m_dMinimo = 0;                                 // also of the subtotals of items that got several values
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
    // Adds a value to the series of this name. A new series gets the title; later titles are ignored.
    VCItemSeriesChart *AddDato(QVariant const &vCategoria, QString const &szTexto, double dValor, QString const &szNombre,
                               QString const &szTitulo, QColor const &color, void *pDatos);
    void AplicaOrdenacion();
    void OrdenarPorCategoria(bool bAscendente);
    void OrdenarPorValor(bool bAscendente);
    bool EsDePuntos() const;                              // lines, areas, points, curves: categories may also be numbers or times

    int m_nTipoSerie;                                     // QAbstractSeries::SeriesType
    QList<VCSeriesChart *> m_aSeries;                     // owned
    int m_nMaximoCategorias = 0;                          // 0: no limit
    bool m_bEtiquetasVisibles = false;
    int m_nPosicionEtiquetasBarras = 0;                   // QAbstractBarSeries::LabelsPosition
    int m_nPosicionEtiquetasTarta = 0;                    // QPieSlice::LabelPosition
    QFont m_fontEtiquetas;
    QColor m_colorEtiquetas;
    double m_dAnguloEtiquetas = 0;
    QString m_szPrefijoEtiquetas;
    QString m_szSufijoEtiquetas;
    double m_dAnchoBarra = 0;                             // fraction of the available width; 0: default
    double m_dDiametroInteriorTarta = 0;                  // fraction of the pie's diameter
    int m_nTipoCategoria = eTexto;
    int m_nOrdenarPor = eSinOrden;
    bool m_bAscendente = true;

private:
    QHash<QString, VCSeriesChart *> m_porNombre;
};

Q_DECLARE_METATYPE(VCItemSeriesChart *)
Q_DECLARE_METATYPE(VCSeriesChart *)
