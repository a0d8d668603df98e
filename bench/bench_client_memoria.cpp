// Compares a table in memory that has three indexes with SQLite: additions, then searches by the beginning of a key.
#include "libZeltClientRunGui/server/ensayo.h"
#include "medida.h"
#include "memory/vcruntablamemclient.h"
#include <QApplication>
#include <QSqlDatabase>
#include <QSqlQuery>

// Times the same work on the branch's table in memory and on an SQLite database in memory: 200,000
// additions, then 100,000 searches by prefix. main() builds one list of texts for both sides, so
// they store and look for the same values. EnMemoria() and EnSQLite() empty or drop their table
// before they return, so that they can be run again. The exit code compares their counts of hits,
// so speed with wrong results does not pass.
static constexpr int nAltas = 200000, nBusquedas = 100000, nPrefijo = 6;

static void CreaPiezas(VCMapCaja *pDatos, VCMapCaja *)
{
    VCMapObjeto *pPiezas = NuevaTabla(pDatos, "PIEZAS", "Pieza", "Piezas");
    pPiezas->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
    SetLongitudCampo(CrearCampoCodigo(pPiezas, EMIModoGenerarClaves::SiguienteAlUltimo), 4);
    Campo(pPiezas, EMITipoCampo::AlfaLatin1, "TEXTO", "Texto", 20);
    Campo(pPiezas, EMITipoCampo::Numerico, "GRUPO", "Grupo", 3);
    CrearIndiceCodigo(pPiezas);
    // Repeated keys have to be accepted: GRUPO takes just 997 values for 200,000 records, and
    // nothing keeps the texts unique.
    Indice(pPiezas, EMITipoIndice::AceptaRepetidas, {"TEXTO"});
    Indice(pPiezas, EMITipoIndice::AceptaRepetidas, {"GRUPO"});
}

// Adds and searches records by functions of the branch, like a process. This function and
// EnSQLite() return the number of found records.
static qint64 EnMemoria(Ensayo const &ensayo, QStringList const &textos)
{
    VCMainSucursalRunData &datos = *ensayo.Datos();
    const VCIdentificadorPrimario piezas("PIEZAS"), texto("TEXTO");
    VCRegistro registro(datos.GetMapTabla(piezas));
    for (int i = 0; i < nAltas; i++) {
        registro.Init(true);
        // Fields are set by position, so 1 and 2 depend on the order in which CreaPiezas() creates
        // them after the code.
        registro.SetCampo(1, textos.at(i));
        registro.SetCampo(2, i % 997);
        // A refused record gives 0 hits, which main() can't take for a good result.
        if (!datos.AgregarRegistro(1, &registro))
            return 0;
    }
    qint64 nHalladas = 0;
    VCTabladir lista;
    for (int i = 0; i < nBusquedas; i++) {
        if (datos.BusTdParte(piezas, texto, textos.at(i).toLatin1().constData(), nPrefijo, lista))
            nHalladas += lista.GetCuenta();
    }
    datos.GetTablaEnMemoria(piezas)->DeleteAllRegistros();
    return nHalladas;
}

static qint64 EnSQLite(QSqlDatabase const &base, QStringList const &textos)
{
    QSqlQuery sql(base);
    sql.setForwardOnly(true);
    // The indexes exist before the rows, so each insert updates them. BEGIN puts the inserts into
    // one transaction instead of one each.
    for (char const *psz : {"CREATE TABLE piezas (id INTEGER PRIMARY KEY, texto TEXT, grupo INTEGER)", "CREATE INDEX a ON piezas (texto)",
                            "CREATE INDEX b ON piezas (grupo)", "BEGIN"})
        sql.exec(psz);
    sql.prepare("INSERT INTO piezas VALUES (NULL, ?, ?)");
    for (int i = 0; i < nAltas; i++) {
        sql.bindValue(0, textos.at(i));
        sql.bindValue(1, i % 997);
        sql.exec();
    }
    sql.exec("COMMIT");
    qint64 nHalladas = 0;
    // '~' sorts after digits, so "P43576" up to "P43576~" covers "P435760 pieza" to "P435769
    // pieza", the same as the prefix search.
    sql.prepare("SELECT id FROM piezas WHERE texto >= ? AND texto < ?");
    for (int i = 0; i < nBusquedas; i++) {
        sql.bindValue(0, textos.at(i).left(nPrefijo));
        sql.bindValue(1, QString(textos.at(i).left(nPrefijo) + '~'));
        for (sql.exec(); sql.next();)
            nHalladas++;
    }
    sql.exec("DROP TABLE piezas");
    return nHalladas;
}

int main(int argc, char *argv[])
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    Ensayo::EscribeSiLoPiden(CreaPiezas);
    Ensayo ensayo;
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE");
    base.setDatabaseName(":memory:");
    if (!ensayo.Abre() || !base.open())
        return 1;
    QStringList textos;
    // The unsigned product wraps at 2^32 and scatters the keys: 1 gives "P435761 pieza", 2 gives
    // "P904226 pieza". Padding to six digits keeps the prefix at P and five digits.
    for (quint32 i = 0; i < nAltas; i++)
        textos.append(QString("P%1 pieza").arg(i * 2654435761u % 1000000, 6, 10, QLatin1Char('0')));
    qint64 nNuestras = 0, nSuyas = 0;
    Muestra("200,000 additions with 3 indexes and 100,000 searches, against SQLite",
            MideRazon([&] { nNuestras = EnMemoria(ensayo, textos); }, [&] { nSuyas = EnSQLite(base, textos); }), 1);
    // Each prefix comes from a stored text, so there must be at least one hit for each search.
    return nNuestras == nSuyas && nSuyas >= nBusquedas ? 0 : 1;
}
