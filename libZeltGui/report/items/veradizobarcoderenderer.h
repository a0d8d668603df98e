#pragma once
#include <QColor>
#include <QCoreApplication>
#include <QPainterPath>
#include <QRectF>
#include <QRegExp>
#include <QXmlStreamReader>

class QPainter;

// Draws, once, the bars and texts of an SVG document as zint writes it: as large as fits, from the top left corner.
class VERadizoBarcodeRenderer : public QXmlStreamReader
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoBarcodeRenderer)
public:
    VERadizoBarcodeRenderer(QPainter *painter, QByteArray const &svg, QRectF const &target);

    // Its matches are deleted from every text that is longer than keptLength.
    void setTextRemover(QRegExp const &remover, int keptLength = 0);
    bool render(bool showText, bool paintsError);       // whether it was a whole drawing
    void paintError();

private:
    void renderContents();
    double rc(char const *name) const;
    QColor fill(QColor const &otherwise) const;
    void renderText();
    void addElement(QRectF const &rect, QColor const &color);
    void paintBars();
    void fixText(QString &text) const;
    void paintText(QString const &text, QPointF const &anchor, Qt::Alignment side, QString const &family, double size,
                   QColor const &color);

    QPainter *m_painter;
    QRectF m_target;
    double m_scale = 0;
    bool m_showText = true;
    QPainterPath m_bars;                                // in one piece: between two there would be a pale line
    QColor m_barColor;
    QString m_errorText;                                // in place of a drawing
    QRegExp m_textRemover;
    int m_keptLength = 0;
};
