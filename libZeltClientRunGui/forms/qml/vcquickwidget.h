#pragma once
#include <QQuickWidget>

// The size hint is the original size of the page, even after the widget was resized.
class VCQuickWidget : public QQuickWidget
{
    Q_OBJECT
public:
    explicit VCQuickWidget(QWidget *pParent = nullptr);
    ~VCQuickWidget() override;

    QSize sizeHint() const override { return m_sizeInicial.isEmpty() ? QQuickWidget::sizeHint() : m_sizeInicial; }

    QSize m_sizeInicial {0, 0};
};
