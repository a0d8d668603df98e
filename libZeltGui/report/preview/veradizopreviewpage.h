#pragma once
#include <QPicture>
#include <QWidget>
#include <optional>

// Shows a recorded page, in the size of its paper times the zoom.
class VERadizoPreviewPage : public QWidget
{
    Q_OBJECT
public:
    static constexpr double smallestRate = 0.1;
    static constexpr double largestRate = 7;

    explicit VERadizoPreviewPage(QWidget *parent = nullptr);

    void setContent(QByteArray const &picture);         // does not repaint
    QByteArray content() const { return m_content; }
    void setPageSizeMM(QSizeF const &size);
    QSizeF pageSizeMM() const { return m_pageSize; }
    void setScaleRate(double rate);
    double scaleRate() const { return m_scaleRate; }
    static QSize sizeOnScreen(QSizeF const &sizeMM, double rate);
    void drawBackground(QPainter *painter);
    void setDropShadow(bool) { }                        // no shadow is painted; only for external callers
    bool dropShadow() const { return true; }

    static void loadPicture(QPicture &picture, QByteArray const &bytes);
    static void savePicture(QPicture &picture, QByteArray &bytes);

signals:
    void pageDoubleClicked(QPoint const &pos);

protected:
    bool event(QEvent *event) override;
    void mouseDoubleClickEvent(QMouseEvent *event) override;
    void keyPressEvent(QKeyEvent *event) override;
    void paintEvent(QPaintEvent *) override;

private:
    QByteArray m_content;
    std::optional<QPicture> m_picture;                  // read when the content is first painted
    double m_scaleRate = 1;
    QSizeF m_pageSize {0, 0};
};
