#pragma once
#include <QDialog>

class QTextBrowser;
class VCHeaderBox;

// About dialog: the program's version and the computer that it runs on. Add the program's own texts, then call exec().
class VCDlgAcercaDe : public QDialog
{
    Q_OBJECT
public:
    VCDlgAcercaDe(QString const &szPrograma, QWidget *pParent);

    static QString GetCopyrightString();
    static QString GetAdvertenciatString();
    void AddTexto(QString const &szTexto);               // rich text
    void AddTextoSslInfo(QString const &szServidor);     // adds nothing for a session without TLS
    QString GetSystemInfoString();

public slots:
    int exec() override;
    void onCreditos();

protected:
    void mousePressEvent(QMouseEvent *) override { close(); }

private:
    VCHeaderBox *m_pHeaderBox;
    QTextBrowser *m_pBrowser;
    QString m_szTextoAnadido;
    QString m_szPrograma;
};

// Dialog with the licences of the software that the system uses.
class VCDlgCreditos : public QDialog
{
    Q_OBJECT
public:
    VCDlgCreditos(QString const &szPrograma, QWidget *pParent);

public slots:
    int exec() override;

protected:
    void mousePressEvent(QMouseEvent *) override { close(); }

private:
    VCHeaderBox *m_pHeaderBox;
    QTextBrowser *m_pBrowser;
};
