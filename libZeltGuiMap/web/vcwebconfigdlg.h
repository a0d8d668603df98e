#pragma once
#include <QDialog>
#include <QUrl>

class QCheckBox;
class QComboBox;
class QLineEdit;
class VCEditBrowserFont;
class VFilePathEditBrowser;

// The browser's settings. Accepting stores them and applies them to every open view.
class VCWebConfigDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCWebConfigDlg(QUrl const &urlActual, QWidget *pParent = nullptr);

    void accept() override;

private:
    QWidget *CreaPaginaGeneral(QUrl const &urlActual);
    QWidget *CreaPaginaApariencia();
    QWidget *CreaPaginaPrivacidad();
    QWidget *CreaGrupoCookies();
    void LoadInfoFromSettings();
    void SaveInfo() const;

    QLineEdit *m_pHome = nullptr;
    VFilePathEditBrowser *m_pCarpetaDescargas = nullptr;
    QList<VCEditBrowserFont *> m_aFuentes;                   // these two: in the order of ajustesmotor.h
    QList<QCheckBox *> m_aInterruptores;
    QComboBox *m_pAceptarCookies = nullptr;
    QComboBox *m_pGuardarCookies = nullptr;
};
