#pragma once
#include <QAbstractSlider>
#include <memory>

class VThumbWheelPrivate;

// Slider that looks like a ribbed wheel seen from its edge. Dragging from one end to the other rolls it by half a turn.
class VThumbWheel : public QAbstractSlider
{
    Q_OBJECT
    Q_PROPERTY(double transmissionRatio READ transmissionRatio WRITE setTransmissionRatio)
    Q_PROPERTY(bool wrapsAround READ wrapsAround WRITE setWrapsAround)
    Q_PROPERTY(int cogCount READ cogCount WRITE setCogCount)
    Q_PROPERTY(bool limitedDrag READ limitedDrag WRITE setLimitedDrag)
public:
    explicit VThumbWheel(QWidget *pParent = nullptr);
    VThumbWheel(int nMinimum, int nMaximum, int nPageStep, int nValue, Qt::Orientation orientacion,
                QWidget *pParent = nullptr);
    ~VThumbWheel() override;

    virtual void setTransmissionRatio(double dRatio);                   // turns of the wheel for the whole range; above 0
    double transmissionRatio() const;
    void setWrapsAround(bool bSigue);                                   // true: continues at the other end of the range
    bool wrapsAround() const;
    void setCogCount(int nDientes);                                     // on the visible half; above 0
    int cogCount() const;
    void setLimitedDrag(bool bLimitado);                                // true: dragging beyond the wheel's ends has no effect
    bool limitedDrag() const;

    QSize sizeHint() const override;

protected:
    bool event(QEvent *pEvent) override;
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseReleaseEvent(QMouseEvent *pEvent) override;
    void mouseMoveEvent(QMouseEvent *pEvent) override;
    void wheelEvent(QWheelEvent *pEvent) override;
    void keyPressEvent(QKeyEvent *pEvent) override;
    void paintEvent(QPaintEvent *pEvent) override;
    void resizeEvent(QResizeEvent *pEvent) override;

private:
    friend class VThumbWheelPrivate;
    std::unique_ptr<VThumbWheelPrivate> d;
};
