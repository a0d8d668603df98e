#pragma once
#include "veradizoprinteroutput.h"
#include <QPointer>

class QPrintPreviewDialog;
class QPrintPreviewWidget;
class VERadizo;

// Output for Qt's print preview. Stores no pages: the report runs again each time the dialog or the widget needs them.
class VERadizoQtPreviewOutput : public VERadizoPrinterOutput
{
    Q_OBJECT
public:
    explicit VERadizoQtPreviewOutput(QObject *parent = nullptr);        // the caller owns the widget
    VERadizoQtPreviewOutput(bool createDialog, VERadizoPrinter::PrinterMode mode, int dpi, QObject *parent = nullptr);
    ~VERadizoQtPreviewOutput() override;

    bool setup() override;

    void setReport(VERadizo *report) { m_report = report; }             // its current output must be this object
    void setPreviewWidget(QPrintPreviewWidget *widget);
    QPrintPreviewDialog *dialog() const;

public slots:
    bool printPreview(QPrinter *printer);

private:
    QPointer<QPrintPreviewDialog> m_dialog;
    QPointer<QPrintPreviewWidget> m_widget;
    VERadizo *m_report = nullptr;
    int m_requestedCopies = 1;
    bool m_ownsViews = false;
};
