#pragma once
#include "ui_verdopenfromdbdialog.h"

class VERadizoSource;
class VERDMainWindow;

// Asks for the row and column of a database table that contain a report. Doesn't connect
// to the database or load the report.
class VERDOpenFromDBDialog : public QDialog, private Ui::VERDOpenFromDBDialogUI
{
    Q_OBJECT
public:
    explicit VERDOpenFromDBDialog(VERDMainWindow *mainWindow);

    void setReportSource(VERadizoSource *source) { m_source = source; }        // not owned; accept() fills it
    VERadizoSource *reportSource() const { return m_source; }

public slots:
    void accept() override;

private:
    VERadizoSource *m_source = nullptr;
};
