#pragma once
#include <QProcess>
#include <QTemporaryDir>
#include <QtTest>
#include <csignal>
#include <sys/prctl.h>

// The server's own program with a data folder that lives as long as the test.
class ServidorPrueba
{
public:
    explicit ServidorPrueba(QStringList const &opciones = {}) : m_opciones(opciones) {}
    ~ServidorPrueba() { Para(); }

    // One of its verbs, also beside the running server; answers the exit code.
    int Verbo(QStringList const &argumentos, QByteArray const &entrada = "\n")
    {
        QProcess proceso;
        proceso.setProcessEnvironment(Entorno());
        QStringList todos = argumentos;
        todos.insert(1, m_datos.path());
        proceso.start(Programa(), todos);
        proceso.write(entrada);
        proceso.closeWriteChannel();
        proceso.waitForFinished();
        m_szSalida = QString::fromUtf8(proceso.readAllStandardOutput()).trimmed();
        m_szErrores = QString::fromUtf8(proceso.readAllStandardError()).trimmed();
        return proceso.exitStatus() == QProcess::NormalExit ? proceso.exitCode() : -1;
    }
    bool Empieza()
    {
        QStringList orden = QStringList {Programa(), "run", m_datos.path(), "--port", QString::number(m_nPuerto)} + m_opciones;
        if (m_nMaximoFicheros > 0)
            orden = QStringList {"prlimit", QStringLiteral("--nofile=%1").arg(m_nMaximoFicheros)} + orden;
        m_proceso.setProcessEnvironment(Entorno());
        m_proceso.setProcessChannelMode(m_bGuardaAvisos ? QProcess::SeparateChannels : QProcess::ForwardedErrorChannel);
        m_proceso.start(orden.first(), orden.mid(1));
        if (!m_proceso.waitForReadyRead(60000))
            return false;
        m_aszDirecciones = QString::fromUtf8(m_proceso.readAllStandardOutput()).split('\n', Qt::SkipEmptyParts);
        m_nPuerto = m_aszDirecciones.last().section(':', 2).toInt();
        return true;
    }
    int Para()                               // 0: it ended well, now or before
    {
        if (m_proceso.state() == QProcess::NotRunning)
            return m_proceso.exitStatus();
        m_proceso.terminate();
        m_proceso.waitForFinished(15000);
        return m_proceso.exitCode();
    }
    void Mata()                              // as a power cut would
    {
        m_proceso.kill();
        m_proceso.waitForFinished();
    }
    void Congela(bool bCongelar)             // lives on, but answers nobody
    {
        ::kill(pid_t(m_proceso.processId()), bCongelar ? SIGSTOP : SIGCONT);
    }
    void PonSitio(qint64 nBytes)             // as on a full disk: files only grow up to that; -1: without a limit
    {
        const QString szBytes = nBytes < 0 ? QStringLiteral("unlimited") : QString::number(nBytes);
        QProcess::execute("prlimit", {"--pid", QString::number(GetPid()), QStringLiteral("--fsize=%1:unlimited").arg(szBytes)});
    }
    QString LeeAvisos()                      // its standard error since the last call; needs m_bGuardaAvisos
    {
        m_proceso.waitForReadyRead(50);
        return QString::fromUtf8(m_proceso.readAllStandardError()).trimmed();
    }
    int GetMegasMaximos() const              // of memory, since it started
    {
#ifdef __SANITIZE_ADDRESS__                  // it keeps for a while what was given back
        return 0;
#endif
        QFile estado(QStringLiteral("/proc/%1/status").arg(m_proceso.processId()));
        estado.open(QIODevice::ReadOnly);
        return QRegularExpression("VmHWM:\\s*(\\d+)").match(estado.readAll()).captured(1).toInt() / 1024;
    }
    qint64 GetPid() const { return m_proceso.processId(); }
    QString GetUrl() const { return QStringLiteral("krtl://127.0.0.1:%1").arg(m_nPuerto); }
    QString GetSenda(QString const &szNombre) const { return m_datos.filePath(szNombre); }

    QString m_szSalida;                      // of the last verb
    QString m_szErrores;
    QStringList m_aszDirecciones;
    int m_nPuerto = 0;                       // kept over a restart
    int m_nMaximoFicheros = 0;               // open at once; 0: as this program
    bool m_bGuardaAvisos = false;

private:
    static QString Programa() { return qEnvironmentVariable("BIN") + QStringLiteral("/haldur"); }
    // What the sanitizers need to know the leaks of a program with windows makes the server five times slower.
    static QProcessEnvironment Entorno()
    {
        QProcessEnvironment entorno = QProcessEnvironment::systemEnvironment();
        entorno.insert("ASAN_OPTIONS", entorno.value("ASAN_OPTIONS") + ":fast_unwind_on_malloc=1:verify_asan_link_order=0");
        return entorno;
    }
    QTemporaryDir m_datos;
    // It ends with a test that crashes, whose runner would wait for it.
    struct Hijo : QProcess
    {
        void setupChildProcess() override { prctl(PR_SET_PDEATHSIG, SIGKILL); }
    } m_proceso;
    QStringList m_opciones;
};
