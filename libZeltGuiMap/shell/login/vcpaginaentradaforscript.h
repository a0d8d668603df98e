#pragma once
#include <QObject>

class QDialog;
class QQuickWidget;

// Base of the objects with which a QML page controls the login dialog that it replaces.
// Also creates the widget for the page.
class VCPaginaEntradaForScript : public QObject
{
    Q_OBJECT
public:
    explicit VCPaginaEntradaForScript(QDialog *pDlg);

    // True: the page may get the user's password, because it comes from this computer or by https.
    static bool EsDeConfianza(QString const &szPagina);  // false: has logged a warning
    // Creates the widget, without source and layout, and removes the dialog's frame. The page
    // can use this object under the name szNombre.
    QQuickWidget *CreaWidget(QString const &szNombre);
    static void AnotaErrores(QQuickWidget const *pWidget);
    void PonBarraTitulo();

public slots:
    void setWindowTitle(QString szTitle);                // these two also restore the window's title bar
    void setWindowIcon(QString szIcon);
    void accept();
    void reject();
    QString applicationDirPath();
    QString configuration();                             // contents of Login.json beside the program
    QString storageKey();                                // key that hides saved passwords; created if not in the settings

private:
    QDialog *m_pDialogo;
};
