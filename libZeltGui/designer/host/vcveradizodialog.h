#pragma once
#include <QDialog>

class VERDMainWindow;

// Modal dialog that contains the designer's window. It closes only after all reports have been closed.
class VCVERadizoDialog : public QDialog
{
    Q_OBJECT
public:
    VCVERadizoDialog(QWidget *pParent, VERDMainWindow *pMainWindow);   // takes ownership of the window

    bool CierraVentanas();                              // false: a report stays open
    void done(int nResultado) override;

protected:
    void closeEvent(QCloseEvent *pEvento) override;

private:
    bool Termina();

    VERDMainWindow *m_pMainWindow;
};
