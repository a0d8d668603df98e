#pragma once
#include "controls/vcpvcontrol.h"
#include <QDialog>
#include <QVBoxLayout>

// What holds the control of a panel. As a dialog it makes the control open its record forms as dialogs.
class VCMPIDialog : public QDialog
{
    Q_OBJECT
public:
    explicit VCMPIDialog(VCPVControl *pControl, QWidget *pParent = nullptr)  // takes the control
        : QDialog(pParent, Qt::Dialog | Qt::BypassGraphicsProxyWidget)       // menus and boxes would be zoomed and cut off
        , m_pControl(pControl)
    {
        auto *pLayout = new QVBoxLayout(this);
        pLayout->setContentsMargins(0, 0, 0, 0);
        pLayout->addWidget(pControl);
    }

    VCPVControl *GetPVC() const { return m_pControl; }
    void reject() override { emit escapado(); }           // it stays: closed, it would leave a hole among the panels
    void setVisible(bool bVisible) override { QWidget::setVisible(bVisible); }     // a dialog's tells a widget that it has the focus

signals:
    void escapado();

private:
    VCPVControl *m_pControl;
};
