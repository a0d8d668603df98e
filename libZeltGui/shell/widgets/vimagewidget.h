#pragma once
#include <QFrame>

// Paints an image that the caller owns, fitted in one of six ways.
class VImageWidget : public QFrame
{
    Q_OBJECT
public:
    enum EViewMode {
        ViewModeOriginalCenter,
        ViewModeStrechShrink,
        ViewModeProportionalNotStrech,
        ViewModeProportional,
        ViewModeTile,
        ViewModeOriginalLeftTop
    };
    Q_ENUM(EViewMode)

    explicit VImageWidget(QWidget *pParent = nullptr);

    QSize sizeHint() const override;

    // Callers set these members and then call update().
    QImage const *imagen = nullptr;           // not owned
    int modo = ViewModeProportionalNotStrech;
    bool dibujaFoco = true;

public slots:
    int viewMode() { return modo; }
    void setViewMode(int nMode) { modo = nMode; }

protected:
    void paintEvent(QPaintEvent *pEvento) override;
};
