#pragma once
#include <QDialog>

class VERDMainWindow;

// Holds the designer's window, so that it can be modal. It ends only once all its reports have closed.
class VCVERadizoDialog : public QDialog
{
    Q_OBJECT
public:
    VCVERadizoDialog(QWidget *pParent, VERDMainWindow *pMainWindow);   // takes the window

    bool CierraVentanas();                              // false when a report stays open
    void done(int nResultado) override;

protected:
    void closeEvent(QCloseEvent *pEvento) override;

private:
    bool Termina();

    VERDMainWindow *m_pMainWindow;
};
