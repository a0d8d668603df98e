#pragma once
#include "veradizoprinteroutput.h"
#include <QPointer>

class QPrintPreviewDialog;
class QPrintPreviewWidget;
class VERadizo;

// For Qt's own print preview. It keeps nothing: each time the dialog or widget wants its pages, the report runs again.
class VERadizoQtPreviewOutput : public VERadizoPrinterOutput
{
    Q_OBJECT
public:
    explicit VERadizoQtPreviewOutput(QObject *parent = nullptr);        // the widget stays the caller's
    VERadizoQtPreviewOutput(bool createDialog, VERadizoPrinter::PrinterMode mode, int dpi, QObject *parent = nullptr);
    ~VERadizoQtPreviewOutput() override;

    bool setup() override;

    void setReport(VERadizo *report) { m_report = report; }             // whose current output this must be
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
