#pragma once
#include <QColor>
#include <QCoreApplication>
#include <QPainterPath>
#include <QRectF>
#include <QRegExp>
#include <QXmlStreamReader>

class QPainter;

// Draws the bars and texts of an SVG document from zint, as large as the target allows, from its top
// left corner. Each object can draw only once.
class VERadizoBarcodeRenderer : public QXmlStreamReader
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoBarcodeRenderer)
public:
    VERadizoBarcodeRenderer(QPainter *painter, QByteArray const &svg, QRectF const &target);

    // Removes the matches of `remover` from each text that is longer than keptLength.
    void setTextRemover(QRegExp const &remover, int keptLength = 0);
    bool render(bool showText, bool paintsError);       // false: invalid SVG, or an error message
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
    QPainterPath m_bars;                                // one path: separate bars would have pale lines between them
    QColor m_barColor;
    QString m_errorText;                                // the message, if there is no drawing
    QRegExp m_textRemover;
    int m_keptLength = 0;
};
