#pragma once
#include <QProcess>
#include <QUrl>

// Runs the server program haldur, from the folder of this program, with a data folder.
class VCServidorTaller
{
public:
    explicit VCServidorTaller(QString const &szDatos) : m_szDatos(szDatos) {}
    ~VCServidorTaller();

    bool Despliega(bool bMuestras);                                          // also adds the user ana, without a password
    bool Empieza();
    QUrl GetUrl() const { return m_url; }                                    // URL of the application

    QString m_szError;

private:
    bool Verbo(QStringList const &argumentos);

    QString m_szDatos;
    QProcess m_proceso;
    QUrl m_url;
};
