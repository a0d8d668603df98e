#pragma once
#include <QQuickWidget>

// Asks for the size that its page was written for, whatever size it has been given since.
class VCQuickWidget : public QQuickWidget
{
    Q_OBJECT
public:
    explicit VCQuickWidget(QWidget *pParent = nullptr);
    ~VCQuickWidget() override;

    QSize sizeHint() const override { return m_sizeInicial.isEmpty() ? QQuickWidget::sizeHint() : m_sizeInicial; }

    QSize m_sizeInicial {0, 0};
};
