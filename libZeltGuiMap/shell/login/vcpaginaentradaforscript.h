#pragma once
#include <QObject>

class QDialog;
class QQuickWidget;

// What every page that stands in for a dialog of the login sees of that dialog, and the widget that shows the page.
class VCPaginaEntradaForScript : public QObject
{
    Q_OBJECT
public:
    explicit VCPaginaEntradaForScript(QDialog *pDlg);

    // A page may get the password that is typed: it comes from this machine or by a road that nobody else can change.
    static bool EsDeConfianza(QString const &szPagina);  // false: it has been logged
    // Without its source yet, and in no layout. The page knows this object by that name; the dialog loses its frame.
    QQuickWidget *CreaWidget(QString const &szNombre);
    static void AnotaErrores(QQuickWidget const *pWidget);
    void PonBarraTitulo();

public slots:
    void setWindowTitle(QString szTitle);                // these two give the window its title bar back
    void setWindowIcon(QString szIcon);
    void accept();
    void reject();
    QString applicationDirPath();
    QString configuration();                             // what Login.json beside the program says
    QString storageKey();                                // hides the saved passwords; a setting, made up where there is none

private:
    QDialog *m_pDialogo;
};
