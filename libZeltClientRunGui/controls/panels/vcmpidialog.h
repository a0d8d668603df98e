#pragma once
#include "controls/vcpvcontrol.h"
#include <QDialog>
#include <QVBoxLayout>

// Contains the control of a panel. It is a dialog, so the control opens its record forms as dialogs, too.
class VCMPIDialog : public QDialog
{
    Q_OBJECT
public:
    explicit VCMPIDialog(VCPVControl *pControl, QWidget *pParent = nullptr)  // takes ownership of the control
        : QDialog(pParent, Qt::Dialog | Qt::BypassGraphicsProxyWidget)       // otherwise menus and dialogs would be zoomed
        , m_pControl(pControl)
    {
        auto *pLayout = new QVBoxLayout(this);
        pLayout->setContentsMargins(0, 0, 0, 0);
        pLayout->addWidget(pControl);
    }

    VCPVControl *GetPVC() const { return m_pControl; }
    void reject() override { emit escapado(); }           // stays open: closing it would leave a gap between the panels
    void setVisible(bool bVisible) override { QWidget::setVisible(bVisible); }     // QDialog's would send a focus event

signals:
    void escapado();

private:
    VCPVControl *m_pControl;
};
