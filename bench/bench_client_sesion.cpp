// Compares reading records in the client: from its cache with a QHash, and from the server with PostgreSQL. PostgreSQL runs
// as its own user in a temporary folder, and both are accessed over TCP. For the server's part pin it to one core: taskset
// -c 2 bench_client_sesion servidor; bench_client_sesion cache
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "medida.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include <QCoreApplication>
#include <QFile>
#include <QHash>
#include <QLibrary>
#include <QProcess>
#include <QTemporaryDir>
#include <QUrl>
#include <QtEndian>
#include <cstring>
#include <thread>

// --- The cache ---------------------------------------------------------------------------------------------------------

static std::atomic<quint64> g_nSuma;                     // result of the reads, so that the compiler doesn't remove them

// Runs a copy of the reader in each thread with the seeds 1, 2 and so on, so two threads read
// different sequences. Each adds its sum once, when it ends, so the shared counter doesn't slow
// the reads. The joins keep the caller's variables alive while the threads refer to them.
template <typename Lee> static void EnHilos(int nHilos, Lee lee)
{
    std::vector<std::thread> hilos;
    for (int i = 0; i < nHilos; i++)
        hilos.emplace_back([=] { g_nSuma += lee(quint32(i + 1)); });
    for (std::thread &hilo : hilos)
        hilo.join();
}

// Fills a cache and a QHash with the same million records and compares the speed of random reads
// and the memory. The order matters: memory is taken before the cache, between the two and after
// the hash, so each difference belongs to one container.
static int Cache()
{
    constexpr quint32 nRegistros = 1000000, nLecturas = 2000000;
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    VCMapObjeto *pTabla = pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pTabla->SetIdentificadorOnly(VCIdentificadorPrimario("FICHAS"), false);
    SetLongitudCampo(CrearCampo(pTabla, EMITipoCampo::AlfaLatin1, "TEXTO"), 199);
    VCRegistro registro(pTabla);

    const qint64 nInicio = MemoriaUsada();
    VCCacheRegistrosTabla cache(pTabla);
    for (quint32 n = 1; n <= nRegistros; n++) {
        // Each record gets a buffer of its own. One shared QByteArray would be counted once in
        // memory, however many records referred to it. The hash below is filled in the same way.
        registro.SetBuffer(QByteArray(200, char(n)));
        registro.m_nDir = n;
        cache.AddRegistro(registro);
    }
    const qint64 nCache = MemoriaUsada();
    QHash<quint32, QByteArray> hash;
    for (quint32 n = 1; n <= nRegistros; n++)
        hash.insert(n, QByteArray(200, char(n)));
    const qint64 nHash = MemoriaUsada();

    // Steps a generator whose product wraps at 2^32, and brings the result into 1 to 1,000,000, so
    // each read finds a record. Seed 1 leads to record 568749. The state belongs to the caller, so
    // threads don't share it.
    const auto siguiente = [](quint32 &nAzar) {
        nAzar = nAzar * 1664525u + 1013904223u;
        return nAzar % nRegistros + 1;
    };
    // Reads bytes from the whole record, like a reader of its fields.
    const auto usa = [](VCRegistro const &leido) {
        // Position 199 is the last byte of the buffers of 200 made above; shorter ones would be
        // read past their end.
        char const *p = leido.GetBuffer().constData();
        return quint64(quint8(p[0])) + quint8(p[70]) + quint8(p[140]) + quint8(p[199]);
    };
    // The record that receives the data is local, so threads share the cache but not the place
    // they read into.
    const auto deCache = [&](quint32 nAzar) {
        VCRegistro leido(pTabla);
        quint64 nSuma = 0;
        for (quint32 i = 0; i < nLecturas; i++) {
            cache.GetRegistro(siguiente(nAzar), leido);
            nSuma += usa(leido);
        }
        return nSuma;
    };
    const auto deHash = [&](quint32 nAzar) {
        VCRegistro leido(pTabla);
        quint64 nSuma = 0;
        for (quint32 i = 0; i < nLecturas; i++) {
            // value() returns a QByteArray that shares its bytes with the one in the hash, so a
            // counter is raised and the 200 bytes aren't copied. Threads can do this together
            // because nobody changes the hash meanwhile.
            leido.SetBuffer(hash.value(siguiente(nAzar)));
            nSuma += usa(leido);
        }
        return nSuma;
    };
    Muestra("cached record / the same out of a QHash without a lock", MideRazon([&] { EnHilos(1, deCache); }, [&] { EnHilos(1, deHash); }), 1.1);
    Muestra("the same from two threads at once", MideRazon([&] { EnHilos(2, deCache); }, [&] { EnHilos(2, deHash); }), 1.1);
    Muestra("memory of 1,000,000 cached records / QHash", double(nCache - nInicio) / double(nHash - nCache), 1.0);
    GetEstibador()->DeleteAllCajasDatos();
    return 0;
}

// --- PostgreSQL --------------------------------------------------------------------------------------------------------

// A PostgreSQL server that is called by its C library. The library's functions are
// declared here, so that no headers are needed.
struct Postgres
{
    // Finds each function in the library by name and keeps it in the member of the same name. The
    // other methods call through these pointers, so this has to succeed before Empieza() is of
    // use.
    Postgres()
    {
        m_libreria.load();
        // The cast takes its type from the member itself. resolve() knows no signatures, so the
        // declarations below must agree with the library by hand.
        const auto busca = [this](auto &pFuncion, char const *pszNombre) {
            pFuncion = reinterpret_cast<std::remove_reference_t<decltype(pFuncion)>>(m_libreria.resolve(pszNombre));
        };
        busca(PQconnectdb, "PQconnectdb");
        busca(PQstatus, "PQstatus");
        busca(PQexec, "PQexec");
        busca(PQprepare, "PQprepare");
        busca(PQexecPrepared, "PQexecPrepared");
        busca(PQntuples, "PQntuples");
        busca(PQgetvalue, "PQgetvalue");
        busca(PQgetlength, "PQgetlength");
        busca(PQclear, "PQclear");
        busca(PQfinish, "PQfinish");
    }
    // Closes the connection, stops the server and then removes its folder, in this order because
    // the server still uses the folder. An immediate stop skips the orderly shutdown, which is
    // enough for data that is thrown away. It runs on each return of Servidor() after the object
    // exists.
    ~Postgres()
    {
        if (m_pConexion)
            PQfinish(m_pConexion);
        Como(szProgramas + "pg_ctl", {"-D", m_szCarpeta + "/datos", "-m", "immediate", "stop"});
        Como("rm", {"-rf", m_szCarpeta});
    }
    // Runs a program as the user postgres, because PostgreSQL refuses to run as root, while
    // runuser itself needs root. It returns the trimmed output, which Empieza() needs for the name
    // of the folder. Waiting ends after 60 seconds, and the exit code isn't reported.
    QString Como(QString const &szPrograma, QStringList const &argumentos)
    {
        QProcess proceso;
        // The user postgres may have no access to the current folder, so the program starts from
        // the root folder.
        proceso.setWorkingDirectory("/");
        proceso.start("runuser", QStringList {"-u", "postgres", "--", szPrograma} + argumentos);
        proceso.waitForFinished(60000);
        return QString::fromLocal8Bit(proceso.readAllStandardOutput()).trimmed();
    }
    // The folder is made by the user postgres, so it belongs to the account that runs the server.
    // Then the database is initialised, started and connected to, and each step needs the one
    // before. A status of 0 is libpq's value for a good connection.
    bool Empieza()
    {
        m_szCarpeta = Como("mktemp", {"-d"});
        Como(szProgramas + "initdb", {"-D", m_szCarpeta + "/datos", "--auth=trust"});
        // -w waits until the server is ready, so the connection can follow at once. -k puts its
        // local socket into the temporary folder too.
        Como(szProgramas + "pg_ctl", {"-D", m_szCarpeta + "/datos", "-o", "-h 127.0.0.1 -p 17391 -k " + m_szCarpeta, "-l", m_szCarpeta + "/log", "-w", "start"});
        m_pConexion = PQconnectdb("host=127.0.0.1 port=17391 user=postgres dbname=postgres");
        return PQstatus(m_pConexion) == 0;
    }
    // The result is freed without being looked at. Whether the inserts arrived shows later, when
    // juntasPostgres() counts the rows.
    void Haz(QByteArray const &sql) { PQclear(PQexec(m_pConexion, sql.constData())); }

    // Connections and results are both void pointers here, so the compiler can't tell them apart.
    // PQexec, PQprepare, PQexecPrepared and PQfinish take a connection; PQntuples, PQgetvalue,
    // PQgetlength and PQclear take a result.
    void *(*PQconnectdb)(char const *);
    int (*PQstatus)(void const *);
    void *(*PQexec)(void *, char const *);
    void *(*PQprepare)(void *, char const *, char const *, int, void const *);
    void *(*PQexecPrepared)(void *, char const *, int, char const *const *, int const *, int const *, int);
    int (*PQntuples)(void const *);
    char *(*PQgetvalue)(void const *, int, int);
    int (*PQgetlength)(void const *, int, int);
    void (*PQclear)(void *);
    void (*PQfinish)(void *);
    // Stays null until Empieza() connects, and the destructor relies on that.
    void *m_pConexion = nullptr;

private:
    const QString szProgramas = "/usr/lib/postgresql/15/bin/";
    QLibrary m_libreria {"pq", 5};
    QString m_szCarpeta;
};

// --- The server --------------------------------------------------------------------------------------------------------

static bool Haldur(QStringList const &argumentos)
{
    QProcess proceso;
    proceso.start(QCoreApplication::applicationDirPath() + "/haldur", argumentos);
    // A command that asks something gets an empty line and then the end of its input, so it can't
    // wait for a keyboard. abre() likewise connects with an empty password.
    proceso.write("\n");
    proceso.closeWriteChannel();
    return proceso.waitForFinished() && proceso.exitCode() == 0;
}

// Prepares a branch, starts both servers, stores the same records in both and times the reads.
// Then it starts our server again with a log to count commands. The result tells the stage that
// failed: 1 the branch, 2 PostgreSQL, 3 the connection, 4 an operation on the records. A failure
// inside a timed run aborts instead, so it can't pass for a fast one.
static int Servidor()
{
    constexpr unsigned int nRegistros = 10000, nSueltas = 1000;
    QTemporaryDir dir;
    // Child processes inherit this, so what they keep in the home folder goes into the temporary
    // one.
    qputenv("HOME", dir.path().toLocal8Bit());
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    const QString szDatos = dir.filePath("datos"), szLog = dir.filePath("log");
    // The order is needed: the boxes are written first, deployed into the data folder next, and
    // the user is added to that folder last.
    if (QProcess::execute(QCoreApplication::applicationDirPath() + "/taller", {"boxes", dir.filePath("cajas")}) != 0
        || !Haldur({"deploy", szDatos, "Taller", dir.filePath("cajas")}) || !Haldur({"user", szDatos, "ana"}))
        return 1;
    // Port 0 lets the system choose a free one. The server's first line of output says where it
    // listens, and abre() takes that line as its URL.
    const auto empieza = [&](QProcess &servidor, QStringList const &opciones) {
        servidor.start(QCoreApplication::applicationDirPath() + "/haldur", QStringList {"run", szDatos, "--port", "0"} + opciones);
        servidor.waitForReadyRead(10000);
        return QString::fromUtf8(servidor.readLine()).trimmed();
    };
    // The client's branches are deleted while the server still runs. Pointers from abre() are no
    // longer valid afterwards, which is why the part with the log opens a new branch and makes a
    // new record.
    const auto acaba = [](QProcess &servidor) {
        GetGestorSucursalesRun()->DeleteAllSucursalesRun();
        servidor.terminate();
        servidor.waitForFinished();
    };
    const VCIdentificadorPrimario idTabla("CLIENTES");
    // Puts the user into the URL and adds the name of the box, lets the manager split it into its
    // parts, and connects with them. It returns the first child of the new root, or null when the
    // connection fails.
    const auto abre = [](QString const &szUrl) -> VCMainSucursalRunData * {
        QString szServidor, szUsuario, szClave, szCaja, szNombre;
        unsigned int nInstancia = 0;
        unsigned short nError = 0;
        const QUrl url(QString(szUrl).replace("krtl://", "krtl://ana:@") + "/TALLER");
        GetGestorEnganchesClient()->RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr);
        auto *pRaiz = new VCMainSucursalRunApp(nullptr);
        const bool bAbierta = pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr);
        return bAbierta ? static_cast<VCMainSucursalRunData *>(pRaiz->m_hijas.first()) : nullptr;
    };

    Postgres postgres;
    if (!postgres.Empieza())
        return 2;
    // Holds the bytes of our own record buffers, so both servers deliver the same contents.
    postgres.Haz("CREATE TABLE fichas (numero int PRIMARY KEY, buffer bytea NOT NULL)");
    QProcess servidor;
    VCMainSucursalRunData *pDatos = abre(empieza(servidor, {}));
    if (!pDatos)
        return 3;
    VCRegistro registro(pDatos->GetMapTabla(idTabla));
    unsigned int nTransaccion = 0;
    if (!pDatos->IniciarTransaccion("Llena", &nTransaccion))
        return 4;
    postgres.Haz("BEGIN");
    for (unsigned int n = 1; n <= nRegistros; n++) {
        registro.Init(true);
        registro.SetCampoNombre(QStringLiteral("Cliente %1").arg(n));
        registro.SetCampo(registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NIF")), QString::number(n));
        if (!pDatos->AgregarRegistro(nTransaccion, &registro))
            return 4;
        // PostgreSQL reads bytes from hexadecimal digits after \x, so the bytes 4A 01 go as
        // '\x4a01'. The number n is meant to equal the record's number on our server, since both
        // sides are read by the same numbers later.
        postgres.Haz("INSERT INTO fichas VALUES (" + QByteArray::number(n) + ", '\\x" + registro.GetBuffer().toHex() + "')");
    }
    postgres.Haz("COMMIT");
    // Gives the planner statistics about the new table before its queries are prepared.
    postgres.Haz("ANALYZE");
    if (!pDatos->FinalizarTransaccion(nTransaccion))
        return 4;
    // Prepared once, so the timed runs don't parse the query again. The cast to int fixes the
    // parameter at the four bytes that are sent in binary form.
    postgres.PQclear(postgres.PQprepare(postgres.m_pConexion, "una", "SELECT buffer FROM fichas WHERE numero = $1::int", 1, nullptr));
    postgres.PQclear(postgres.PQprepare(postgres.m_pConexion, "todas", "SELECT numero, buffer FROM fichas ORDER BY numero", 0, nullptr));

    VCCacheRegistrosTabla *pCache = pDatos->GetCacheRegistros(idTabla);
    const auto unaAUna = [&] {
        // Without this, the records would come from the cache after the first run and the server
        // wouldn't be measured.
        pCache->RemoveAll();
        for (unsigned int n = 1; n <= nSueltas; n++) {
            // Reads 7, 14 and so on up to 7,000, so that the records aren't neighbours. nSueltas
            // times 7 must not exceed nRegistros.
            registro.m_nDir = n * 7;
            if (!pDatos->LeerRegistro(&registro))
                std::abort();
        }
    };
    const auto unaAUnaPostgres = [&] {
        for (unsigned int n = 1; n <= nSueltas; n++) {
            // Binary integers travel with the highest byte first: 7 goes as 00 00 00 07.
            const quint32 nNumero = qToBigEndian<quint32>(n * 7);
            char const *apValores[] = {reinterpret_cast<char const *>(&nNumero)};
            const int anBytes[] = {4}, anFormatos[] = {1};
            // The formats of 1 ask for binary in both directions, so no time goes into converting
            // text.
            void *pFilas = postgres.PQexecPrepared(postgres.m_pConexion, "una", 1, apValores, anBytes, anFormatos, 1);
            const QByteArray buffer(postgres.PQgetvalue(pFilas, 0, 0), postgres.PQgetlength(pFilas, 0, 0));
            // Compares with the last record read on our side, which relies on the buffers in this
            // table having one length.
            if (buffer.size() != registro.GetBuffer().size())
                std::abort();
            postgres.PQclear(pFilas);
        }
    };
    Muestra("1,000 records read one by one / prepared statements of PostgreSQL", MideRazon(unaAUna, unaAUnaPostgres, 15), 1.15);

    VCTabladir todos;
    // The range stands for records 1 to 10,000, so it relies on the numbering of the new table
    // starting at 1.
    todos.Add(1, nRegistros);
    // Empties the cache, reads the records together and checks that the cache holds them all, so
    // that a partial read can't count as a fast one.
    const auto juntas = [&] {
        pCache->RemoveAll();
        if (!pDatos->MultiLeerRegistros(&registro, &todos) || pCache->GetCuenta() != int(nRegistros))
            std::abort();
    };
    // Copies the rows into a hash, so that both sides end with records that can be found by
    // number, not just with an answer received.
    const auto juntasPostgres = [&] {
        QHash<quint32, QByteArray> filas;
        void *pFilas = postgres.PQexecPrepared(postgres.m_pConexion, "todas", 0, nullptr, nullptr, nullptr, 1);
        for (int i = 0; i < postgres.PQntuples(pFilas); i++)
            filas.insert(qFromBigEndian<quint32>(postgres.PQgetvalue(pFilas, i, 0)),
                         QByteArray(postgres.PQgetvalue(pFilas, i, 1), postgres.PQgetlength(pFilas, i, 1)));
        postgres.PQclear(pFilas);
        if (filas.size() != int(nRegistros))
            std::abort();
    };
    Muestra("10,000 records at once, cached / one query of PostgreSQL into a QHash", MideRazon(juntas, juntasPostgres, 15), 3);
    acaba(servidor);

    // Counts the commands for opening a list, from the server's log.
    pDatos = abre(empieza(servidor, {"--log", szLog}));
    VCRegistro otro(pDatos->GetMapTabla(idTabla));
    QFile log(szLog);
    // The first call makes the client ask the server something, which adds a line of its own to
    // the log. The lines are then counted from a file opened anew.
    const auto comandos = [&] {
        pDatos->IsEngancheActivo();
        log.open(QIODevice::ReadOnly);
        const int nLineas = log.readAll().count('\n');
        log.close();
        return nLineas;
    };
    const int nAntes = comandos();
    VCTabladir lista, pagina;
    // A null text of length 0 is a prefix of each name, so the list holds the whole table in the
    // order of NAME.
    if (!pDatos->BusTdParte(idTabla, VCIdentificadorPrimario("NAME"), nullptr, 0, lista))
        return 4;
    // Collects records of the list that aren't in the cache, with 500 as the limit, so that one
    // command can read them together.
    pDatos->GetCacheRegistros(idTabla)->BuscaNoLeidos(lista, 0, lista.GetCuenta(), 500, pagina);
    if (!pDatos->MultiLeerRegistros(&otro, &pagina))
        return 4;
    // These reads should be served by the cache. A record that had to be fetched again would show
    // as one more command.
    for (quint32 nDir : pagina) {
        otro.m_nDir = nDir;
        if (!pDatos->LeerRegistro(&otro))
            return 4;
    }
    // The 1 taken off is the line that the second count adds itself: 10 lines before and 13 after
    // mean two commands.
    Muestra("commands to open a list of 10,000 records and show its first page", comandos() - nAntes - 1, 2);
    acaba(servidor);
    return 0;
}

int main(int argc, char **argv)
{
    // Needed for the path of the programs that are started; no window is opened, so the
    // application without a graphical interface is enough.
    QCoreApplication aplicacion(argc, argv);
    if (argc == 2 && !std::strcmp(argv[1], "cache"))
        return Cache();
    if (argc == 2 && !std::strcmp(argv[1], "servidor"))
        return Servidor();
    std::printf("bench_client_sesion cache | servidor\n");
    return 1;
}
