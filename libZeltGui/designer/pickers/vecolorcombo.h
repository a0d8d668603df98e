#pragma once
#include <QComboBox>

// Combo box with colour swatches of its own width: first the user's own colour, then a fixed palette.
class VEColorCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VEColorCombo(QWidget *parent = nullptr);

    void setColor(QColor const &color);
    void setColor(QString const &name) { setColor(QColor(name)); }
    QColor color() const { return m_color; }
    QString colorName() const { return m_color.name(); }
    void showEmptyList();                               // empty until the next setColor()
    void populateList();                                // inserts "Custom..." and all named colours

signals:
    void activated(QColor const &col);
    void highlighted(QColor const &col);

protected:
    void resizeEvent(QResizeEvent *event) override;

private slots:
    void slotActivated(int index);
    void slotHighlighted(int index);

private:
    static QVector<QColor> const &createStandardPalette();
    void addColors();
    QColor colorAt(int index) const { return createStandardPalette().value(index - 1, m_customColor); }
    QPixmap swatch(QColor const &color, QString const &text = QString()) const;

    QColor m_customColor = Qt::white;
    QColor m_color = Qt::white;
    bool m_emptyList = false;
};
