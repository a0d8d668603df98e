#pragma once
#include <QDialog>

class QAbstractItemModel;
class QBoxLayout;
class QGroupBox;
class QPushButton;
class VCCookieExceptionsModel;
class VCNetworkCookieJar;
class VCTableView;

// Base of the two dialogs of the cookie jar: a table whose rows can be deleted. Changes apply at once.
class VCCookieTablaDlg : public QDialog
{
    Q_OBJECT
protected:
    VCCookieTablaDlg(QString const &szTitulo, QWidget *pParent);

    void SetModel(QAbstractItemModel *pModel);
    QBoxLayout *CreaFilaBorrar() const;                      // ends with a stretch
    QPushButton *CreaBotonSalir();

    VCTableView *m_pTabla;

private:
    void onDelSelect();
    void onDelAll();
    void onModelChanged();

    QPushButton *m_pBorrarUna;
    QPushButton *m_pBorrarTodas;
};

class VCCookieDlg : public VCCookieTablaDlg
{
    Q_OBJECT
public:
    explicit VCCookieDlg(VCNetworkCookieJar *pJar, QWidget *pParent = nullptr);
};

class VCCookieExceptionsDlg : public VCCookieTablaDlg
{
    Q_OBJECT
public:
    explicit VCCookieExceptionsDlg(VCNetworkCookieJar *pJar, QWidget *pParent = nullptr);

private:
    QGroupBox *CreaGrupoNueva(VCNetworkCookieJar *pJar);
    QGroupBox *CreaGrupoExcepciones();

    VCCookieExceptionsModel *m_pModel;
};
