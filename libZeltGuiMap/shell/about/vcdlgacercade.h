#pragma once
#include <QDialog>

class QTextBrowser;
class VCHeaderBox;

// A program's version and the machine that it runs on. Add its own lines, then exec().
class VCDlgAcercaDe : public QDialog
{
    Q_OBJECT
public:
    VCDlgAcercaDe(QString const &szPrograma, QWidget *pParent);

    static QString GetCopyrightString();
    static QString GetAdvertenciatString();
    void AddTexto(QString const &szTexto);               // rich text
    void AddTextoSslInfo(QString const &szServidor);     // nothing for a session without TLS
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

// The licences of what the system stands on.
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
