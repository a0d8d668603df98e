#include "servidortaller.h"
#include <QCoreApplication>
#include <QTemporaryDir>

static QString Programa(char const *pszNombre)
{
    return QCoreApplication::applicationDirPath() + QLatin1Char('/') + QLatin1String(pszNombre);
}

VCServidorTaller::~VCServidorTaller()
{
    if (m_proceso.state() != QProcess::NotRunning) {
        m_proceso.terminate();
        m_proceso.waitForFinished(15000);
    }
}

bool VCServidorTaller::Verbo(QStringList const &argumentos)
{
    QProcess proceso;
    proceso.start(Programa("haldur"), argumentos);
    proceso.write("\n");                                                     // an empty password
    proceso.closeWriteChannel();
    proceso.waitForFinished(-1);
    m_szError = QString::fromUtf8(proceso.readAllStandardError()).trimmed();
    return proceso.exitStatus() == QProcess::NormalExit && proceso.exitCode() == 0;
}

bool VCServidorTaller::Despliega(bool bMuestras)
{
    // Runs in a process of its own, as this process will get the same boxes from the server.
    const QTemporaryDir cajas;
    QStringList argumentos {QStringLiteral("boxes"), cajas.path()};
    if (bMuestras)
        argumentos.append(QStringLiteral("--specimens"));
    return QProcess::execute(Programa("taller"), argumentos) == 0
        && Verbo({QStringLiteral("deploy"), m_szDatos, QStringLiteral("Taller"), cajas.path()})
        && Verbo({QStringLiteral("user"), m_szDatos, QStringLiteral("ana")});
}

bool VCServidorTaller::Empieza()
{
    m_proceso.setProcessChannelMode(QProcess::ForwardedErrorChannel);
    m_proceso.start(Programa("haldur"), {QStringLiteral("run"), m_szDatos, QStringLiteral("--port"), QStringLiteral("0")});
    if (!m_proceso.waitForReadyRead(60000)) {
        m_szError = QStringLiteral("The server doesn't start");
        return false;
    }
    m_url = QUrl(QString::fromUtf8(m_proceso.readLine()).trimmed());
    m_url.setUserName(QStringLiteral("ana"));
    m_url.setPassword(QStringLiteral(""));
    m_url.setPath(QStringLiteral("/TALLER"));
    return true;
}
