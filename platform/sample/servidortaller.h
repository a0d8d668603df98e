#pragma once
#include <QProcess>
#include <QUrl>

// The server's program, beside this one, with a data folder.
class VCServidorTaller
{
public:
    explicit VCServidorTaller(QString const &szDatos) : m_szDatos(szDatos) {}
    ~VCServidorTaller();

    bool Despliega(bool bMuestras);                                          // the application, and the user ana without a password
    bool Empieza();
    QUrl GetUrl() const { return m_url; }                                    // of the application

    QString m_szError;

private:
    bool Verbo(QStringList const &argumentos);

    QString m_szDatos;
    QProcess m_proceso;
    QUrl m_url;
};
