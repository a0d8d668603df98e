// Compares the server's database with 200,000 records with PostgreSQL and a similar table on the same disk. Needs the
// package postgresql and takes some minutes. An argument sets another number of records.
#include "medida.h"
#include "platform/server/clientecrudo.h"
#include "platform/server/datosdesplegados.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include <future>
#include <unistd.h>

using Datos = DatosDesplegados;
// Both loads use this length: pgbench gets it as its duration and the clients of Servido as their
// deadline.
static constexpr int nSegundosCarga = 3;

static double Segundos(std::function<void()> const &trabajo)
{
    QElapsedTimer reloj;
    reloj.start();
    trabajo();
    return double(reloj.nsecsElapsed()) / 1e9;
}

// Unlike an assertion this also works in a release build, so calls with side effects can be passed
// as bBien. A failure ends the whole program.
static void Exige(bool bBien, char const *pszQue)
{
    if (!bBien)
        qFatal("%s failed", pszQue);
}

// A PostgreSQL server with its default settings.
class Postgres
{
public:
    // Creates the database cluster, starts it and fills the table, in this order, as each step
    // needs the one before. When the constructor returns, the records are indexed, analysed and
    // written out by the checkpoint, so that this work does not fall into the measured load.
    explicit Postgres(int nFichas) : m_nFichas(nFichas)
    {
        // Qt creates a temporary folder for its owner alone, but Ejecuta may run the programs as
        // the user postgres, who has to write here too.
        QFile::setPermissions(m_dir.path(), QFileDevice::Permissions(0x7777));
        Ejecuta("initdb", {"-A", "trust", "-U", "prueba", m_dir.filePath("datos")});
        Ejecuta("pg_ctl", {"-D", m_dir.filePath("datos"), "-l", m_dir.filePath("log"), "-o", "-p 17432 -k " + m_dir.path(), "start"});
        Ejecuta("psql", m_conexion + QStringList {"-c", QStringLiteral(
            "CREATE TABLE clientes (id int PRIMARY KEY, nombre varchar(40), nif int UNIQUE, ciudad varchar(12), precio numeric(7, 2));"
            "INSERT INTO clientes SELECT n, 'Cliente ' || n || ' de prueba', n, 'Soria', 0 FROM generate_series(1, %1) n;"
            "CREATE INDEX ON clientes (nombre); ANALYZE; CHECKPOINT").arg(nFichas), "postgres"});
    }
    // An immediate stop skips the orderly shutdown, which is enough because the data is thrown
    // away. It must happen here: m_dir deletes the folder only after this body has run.
    ~Postgres() { Ejecuta("pg_ctl", {"-D", m_dir.filePath("datos"), "-m", "immediate", "stop"}); }

    double CambiosPorSegundo(int nClientes)
    {
        // The script does the same work as Servido::Cambia: lock and read one random record, add 1
        // to its price and commit. The two must stay alike for the ratio in MideCambios to mean
        // anything.
        EscribeFichero(m_dir.filePath("guion"), QStringLiteral("\\set id random(1, %1)\nBEGIN;\n"
                                                               "SELECT * FROM clientes WHERE id = :id FOR UPDATE;\n"
                                                               "UPDATE clientes SET precio = precio + 1 WHERE id = :id RETURNING *;\n"
                                                               "COMMIT;\n").arg(m_nFichas).toUtf8());
        const QString szClientes = QString::number(nClientes);
        // Each client gets its own thread, as in Servido::CambiosPorSegundo. Prepared statements
        // spare PostgreSQL from parsing the script's commands again in each round.
        const QString szSalida = Ejecuta("pgbench", m_conexion + QStringList {"-n", "-M", "prepared", "-c", szClientes, "-j", szClientes, "-T",
                                                                              QString::number(nSegundosCarga), "-f", m_dir.filePath("guion"),
                                                                              "postgres"});
        // Takes the number after the first \"tps = \" in the output. Without a match the captured
        // text is empty and the result is 0.
        return QRegularExpression("tps = ([0-9.]+)").match(szSalida).captured(1).toDouble();
    }

private:
    QString Ejecuta(QString const &szPrograma, QStringList argumentos)
    {
        const QDir versiones("/usr/lib/postgresql");
        // Uses the last version folder in name order: with 14 and 16 installed, the programs of 16
        // run.
        argumentos.prepend(versiones.filePath(versiones.entryList(QDir::Dirs).last() + "/bin/" + szPrograma));
        if (::geteuid() == 0)                // PostgreSQL refuses to run as root
            argumentos = QStringList {"runuser", "-u", "postgres", "--"} + argumentos;
        QProcess proceso;
        proceso.setWorkingDirectory(m_dir.path());
        proceso.start(argumentos.first(), argumentos.mid(1));
        // The limit is ten minutes, since filling the table can take long. The error output of the
        // program becomes part of the message.
        Exige(proceso.waitForFinished(600000) && proceso.exitCode() == 0, qPrintable(szPrograma + ' ' + proceso.readAllStandardError()));
        return QString::fromUtf8(proceso.readAllStandardOutput());
    }
    QTemporaryDir m_dir;
    const QStringList m_conexion {"-h", "127.0.0.1", "-p", "17432", "-U", "prueba"};
    const int m_nFichas;
};

// A server whose table has nFichas records.
struct Servido {
    explicit Servido(int nFichas) : m_datos(m_servidor), m_nFichas(nFichas)
    {
        // The order matters and && keeps it: the user is created and the application deployed
        // before the server starts. ana can log in only after that.
        Exige(m_servidor.Verbo({"user", "ana"}) == 0 && m_datos.Despliega() && m_servidor.Empieza(), "starting");
        Exige(m_ana.Entra(m_servidor.GetUrl(), "ana"), "logging in");
        // The commit is inside the measured time, so the rate covers the whole transaction and not
        // just the calls that add records.
        m_dAltas = nFichas / Segundos([&] { m_ana.Finaliza(Anade(1, nFichas)); });
    }
    QString Anade(int nDesde, int nHasta)    // adds records; returns the transaction, which is still open
    {
        const QString szTransaccion = m_ana.Inicia();
        for (int n = nDesde; n <= nHasta; n++) {
            VCRegistro registro(m_datos.m_pClientes);
            registro.SetCampo(Datos::Nombre, QStringLiteral("Cliente %1 de prueba").arg(n));
            // The number is also the nif, so a later call must continue after the last record, as
            // main does with nFichas + 1. Otherwise values would repeat.
            registro.SetCampo(Datos::Nif, n);
            registro.SetCampo(Datos::Ciudad, QStringLiteral("Soria"));
            Exige(m_ana.Alta(registro, szTransaccion), "adding");
        }
        return szTransaccion;
    }
    bool Cambia(ClienteCrudo &cliente, unsigned int nFicha)
    {
        VCRegistro registro(m_datos.m_pClientes);
        const QString szTransaccion = cliente.Inicia();
        // The lock comes before the increment, so that two clients that draw the same record
        // change it one after the other and neither addition is lost.
        if (!cliente.Bloquea(registro, nFicha, szTransaccion))
            return false;
        registro.IncrementaCampo(Datos::Precio);
        return cliente.Modifica(registro, szTransaccion) && cliente.Finaliza(szTransaccion);
    }
    double CambiosPorSegundo(int nClientes)
    {
        std::vector<ClienteCrudo> clientes {size_t(nClientes)};
        // All clients log in before the deadline is set, so connecting costs none of the measured
        // time.
        for (ClienteCrudo &cliente : clientes)
            Exige(cliente.Entra(m_ana.szUrl, "ana"), "logging in");
        const QDeadlineTimer plazo(nSegundosCarga * 1000);
        std::atomic<int> nHechos {0};
        const double dSegundos = Segundos([&] {
            // The destructor of a future from std::async waits for its thread. The vector
            // therefore ends the lambda only when all clients have finished, and the time includes
            // their last change and logout.
            std::vector<std::future<void>> hilos;
            for (ClienteCrudo &cliente : clientes) {
                hilos.push_back(std::async(std::launch::async, [&] {
                    // Each thread has its own generator, seeded from the global one. The upper
                    // bound is excluded, so 200,000 records give numbers from 1 to 199,999. A
                    // change is counted after it has succeeded.
                    for (QRandomGenerator azar(QRandomGenerator::global()->generate()); !plazo.hasExpired(); nHechos++)
                        Exige(Cambia(cliente, azar.bounded(1u, unsigned(m_nFichas))), "changing");
                    cliente.Sale();
                }));
            }
        });
        // Divides by the time that really passed, which is longer than the deadline because
        // changes under way are completed.
        return nHechos / dSegundos;
    }
    void Sondea()
    {
        for (int i = 0; i < 2000; i++)
            m_ana.Cambios();
    }

    // The order of the members matters: m_datos is constructed with m_servidor, which must exist
    // before it and outlive it.
    ServidorPrueba m_servidor;
    Datos m_datos;
    ClienteCrudo m_ana;
    const int m_nFichas;
    double m_dAltas = 0;                     // additions per second
};

// Returns the longest time that a call of orden took while trabajo was running.
static double MayorEspera(std::function<bool()> const &orden, std::function<void()> const &trabajo)
{
    std::atomic<bool> bAcabado {false};
    auto mayor = std::async(std::launch::async, [&] {
        double dMayor = 0;
        while (!bAcabado)
            dMayor = qMax(dMayor, Segundos([&] { Exige(orden(), "a command beside the work"); }));
        return dMayor;
    });
    trabajo();
    // The flag must be set before get(), which waits for the thread: the loop there ends only when
    // it sees the flag.
    bAcabado = true;
    return mayor.get();
}

static void MideCambios(Servido &grande)
{
    Postgres postgres(grande.m_nFichas);
    for (int nClientes : {1, 8}) {
        QVector<double> razones;
        // The two servers take turns, so a slow spell of the machine touches both. The median of
        // the five ratios, at index 2, ignores single outliers.
        for (int i = 0; i < 5; i++) {
            const double dNuestros = grande.CambiosPorSegundo(nClientes);
            const double dSuyos = postgres.CambiosPorSegundo(nClientes);
            std::printf("    %d: %.0f a second, PostgreSQL %.0f\n", nClientes, dNuestros, dSuyos);
            razones.append(dNuestros / dSuyos);
        }
        std::sort(razones.begin(), razones.end());
        if (nClientes > 1)
            Muestra("lock, change and commit by 8 clients, against PostgreSQL", razones.at(razones.size() / 2), 0.5, true);
    }
}

static void MideVersiones(Servido &grande)
{
    Datos otros(grande.m_servidor, "OTROS");
    ClienteCrudo luis;
    Exige(otros.Despliega() && luis.Conecta(grande.m_ana.szUrl, "ana") && luis.Abre(2), "another instance");
    const auto parada = [&] {                // longest wait of a user who opens the instance, or works in another
        ClienteCrudo &ana = grande.m_ana;
        // Deploys whatever was changed in the catalogue since the last call, then logs ana out and
        // in again, so that the timed Abre is the one that meets the new version.
        Exige(grande.m_datos.Despliega() && ana.Sale() && ana.Conecta(luis.szUrl, "ana"), "deploying");
        double dApertura = 0;
        const double dOtro = MayorEspera([&] { return luis.Llama(45, {}); }, [&] { dApertura = Segundos([&] { ana.Abre(); }); });
        // Proves that the version really changed; otherwise the measured wait would say nothing
        // about taking it over.
        Exige(ana.nHistoria == grande.m_datos.m_pCaja->m_nHistoria, "taking the version over");
        return qMax(dApertura, dOtro);
    };
    // The changes add up: the caption first, then an index, then a field. Each only alters the
    // catalogue until parada deploys it.
    grande.m_datos.Campo(Datos::Precio)->SetNombre("Precio por hora");
    Muestra("seconds stopped by a new version with another caption", parada(), 1);
    CrearParteIndiceCampoCompleto(CrearIndice(grande.m_datos.m_pClientes, EMITipoIndice::AceptaRepetidas), grande.m_datos.Campo(Datos::Precio));
    std::printf("    with a new index %.2f s\n", parada());
    CrearCampo(grande.m_datos.m_pClientes, EMITipoCampo::Fecha, "ALTA");
    std::printf("    with a new field %.2f s\n", parada());
}

int main(int argc, char **argv)
{
    QTemporaryDir casa;
    // Set before the servers are created, so that what they keep under the home folder goes to a
    // temporary one.
    qputenv("HOME", casa.path().toLocal8Bit());
    QCoreApplication aplicacion(argc, argv);
    qputenv("BIN", aplicacion.applicationDirPath().toLocal8Bit());
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    Servido grande(aplicacion.arguments().value(1, "200000").toInt());
    std::printf("    added in one transaction: %.0f a second\n", grande.m_dAltas);
    {
        // The block ends this second server before the loads start, so it takes nothing from them.
        Servido taller(2000);                // the sample application has as many records
        grande.Sondea();                     // changes are sent twice: polls until none are left
        taller.Sondea();
        // With the default number there are 100 times as many records on one side, so a ratio near
        // 1 means that a poll does not depend on the size of the table.
        Muestra("a poll with nothing changed, against one of 2,000 records", MideRazon([&] { grande.Sondea(); }, [&] { taller.Sondea(); }), 1.1);
    }
    VCRegistro registro(grande.m_datos.m_pClientes);
    std::printf("    counting %.2f ms, listing all %.0f ms\n", 1000 * Segundos([&] { grande.m_ana.CuentaSinLista(registro); }),
                1000 * Segundos([&] { grande.m_ana.Todas(registro); }));
    MideCambios(grande);

    ClienteCrudo luis;
    Exige(luis.Entra(grande.m_ana.szUrl, "ana"), "logging in");
    // Anade leaves the transaction open, and Aborta then has 20,000 additions to undo. luis
    // changes record 1, which is not one of them, so he does not wait for a lock on an added
    // record.
    const QString szLarga = grande.Anade(grande.m_nFichas + 1, grande.m_nFichas + 20000);
    std::printf("    longest change beside the undo of 20,000 additions: %.0f ms\n",
                1000 * MayorEspera([&] { return grande.Cambia(luis, 1); }, [&] { grande.m_ana.Aborta(szLarga); }));
    luis.Sale();
    MideVersiones(grande);
}
