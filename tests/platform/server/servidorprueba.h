#pragma once
#include <QProcess>
#include <QTemporaryDir>
#include <QtTest>
#include <csignal>
#include <sys/prctl.h>

// Runs the server program with a temporary data folder.
class ServidorPrueba
{
public:
    explicit ServidorPrueba(QStringList const &opciones = {}) : m_opciones(opciones) {}
    ~ServidorPrueba() { Para(); }

    // Runs a command of the server program, such as "deploy", also while the server runs.
    // Returns the exit code; -1: it has crashed.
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
    int Para()                               // returns 0 if the server has ended normally
    {
        if (m_proceso.state() == QProcess::NotRunning)
            return m_proceso.exitStatus();
        m_proceso.terminate();
        m_proceso.waitForFinished(15000);
        return m_proceso.exitCode();
    }
    void Mata()                              // kills the process, to simulate a crash
    {
        m_proceso.kill();
        m_proceso.waitForFinished();
    }
    void Congela(bool bCongelar)             // true: the process pauses, so it doesn't reply
    {
        ::kill(pid_t(m_proceso.processId()), bCongelar ? SIGSTOP : SIGCONT);
    }
    void PonSitio(qint64 nBytes)             // simulates a full disk: maximum file size; -1: none
    {
        const QString szBytes = nBytes < 0 ? QStringLiteral("unlimited") : QString::number(nBytes);
        QProcess::execute("prlimit", {"--pid", QString::number(GetPid()), QStringLiteral("--fsize=%1:unlimited").arg(szBytes)});
    }
    QString LeeAvisos()                      // new text on standard error; needs m_bGuardaAvisos
    {
        m_proceso.waitForReadyRead(50);
        return QString::fromUtf8(m_proceso.readAllStandardError()).trimmed();
    }
    int GetMegasMaximos() const              // most memory that it has used since its start
    {
#ifdef __SANITIZE_ADDRESS__                  // the sanitizer keeps freed memory for a while
        return 0;
#endif
        QFile estado(QStringLiteral("/proc/%1/status").arg(m_proceso.processId()));
        estado.open(QIODevice::ReadOnly);
        return QRegularExpression("VmHWM:\\s*(\\d+)").match(estado.readAll()).captured(1).toInt() / 1024;
    }
    qint64 GetPid() const { return m_proceso.processId(); }
    QString GetUrl() const { return QStringLiteral("krtl://127.0.0.1:%1").arg(m_nPuerto); }
    QString GetSenda(QString const &szNombre) const { return m_datos.filePath(szNombre); }

    QString m_szSalida;                      // standard output of the last Verbo()
    QString m_szErrores;
    QStringList m_aszDirecciones;
    int m_nPuerto = 0;                       // the same after a restart
    int m_nMaximoFicheros = 0;               // maximum of open files; 0: as for the test
    bool m_bGuardaAvisos = false;

private:
    static QString Programa() { return qEnvironmentVariable("BIN") + QStringLiteral("/haldur"); }
    // Turns off the sanitizers' complete stacks: only tests with windows need them, and they make the server five times slower.
    static QProcessEnvironment Entorno()
    {
        QProcessEnvironment entorno = QProcessEnvironment::systemEnvironment();
        entorno.insert("ASAN_OPTIONS", entorno.value("ASAN_OPTIONS") + ":fast_unwind_on_malloc=1:verify_asan_link_order=0");
        return entorno;
    }
    QTemporaryDir m_datos;
    // Kills the server when the test crashes. Otherwise the test runner would wait for the server.
    struct Hijo : QProcess
    {
        void setupChildProcess() override { prctl(PR_SET_PDEATHSIG, SIGKILL); }
    } m_proceso;
    QStringList m_opciones;
};
