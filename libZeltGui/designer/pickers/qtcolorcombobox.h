#pragma once
#include <QComboBox>

// Combo box with named colours, colours that the user has added and, if enabled, a last entry that opens the colour dialog.
class QtColorComboBox : public QComboBox
{
    Q_OBJECT
    Q_PROPERTY(QColor currentColor READ currentColor WRITE showColor USER true)
public:
    explicit QtColorComboBox(QWidget *parent = nullptr, char const *name = nullptr);

    void setStandardColors();
    void insertColor(int index, QColor const &color, QString const &name);
    int colorCount() const { return count() - (m_colorDialogEnabled ? 1 : 0); }
    QColor color(int index) const { return itemData(index).value<QColor>(); }
    QColor currentColor() const { return color(currentIndex()); }
    void setCurrentColor(QColor const &color, bool addIfMissing);
    void setColorDialogEnabled(bool enabled);
    bool isColorDialogEnabled() const { return m_colorDialogEnabled; }
    QSize sizeHint() const override;
    QSize minimumSizeHint() const override { return sizeHint(); }

signals:
    void activated(QColor const &color);
    void highlighted(QColor const &color);

private slots:
    void emitActivatedColor(int index);
    void emitHighlightedColor(int index);

private:
    void showColor(QColor const &color) { setCurrentColor(color, true); }
    void addUserColor(QColor const &color);

    QColor m_lastActivated;                             // selected again if the colour dialog is cancelled
    int m_userColors = 0;
    bool m_colorDialogEnabled = false;
};
