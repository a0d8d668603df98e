// A clerk (dependiente) uses the client at random. Each value that he types is unique, so the server's
// database shows who typed a value, where and when. What he accepted must be stored, what he cancelled
// must not, and nothing else may have changed.
// DIARIO=1 prints each step at once.
#include "azar.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/drop.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/frames/action.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "catalogue/views/alternadorlista.h"
#include "catalogue/views/blocformularios.h"
#include "catalogue/views/multipanel.h"
#include "catalogue/views/multivista.h"
#include "controls/alternator/vcpvcontrolalternadorlista.h"
#include "controls/formblock/vcpvcontrolblocformularios.h"
#include "controls/grids/advanced/vcpvcontroltitangrid.h"
#include "controls/grids/advanced/vctitangridmodel.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "controls/multiview/vcpvcontrolmultivista.h"
#include "controls/panels/vcpvcontrolmultipanel.h"
#include "controls/runviews/vctabladirrunview.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "flujo.h"
#include "forms/vcpvcontrolformulario.h"
#include "gridkit/grid.h"
#include "gridkit/gridviewbase.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "road/listasprueba.h"
#include "session/vcgestorsucursalesrun.h"
#include "shell/itemviews/vctableview.h"
#include <QClipboard>
#include <QInputDialog>
#include <QLineEdit>
#include <QMimeData>
#include <QSqlDatabase>
#include <QSqlError>
#include <QSqlQuery>
#include <QTabBar>
#include <QTabWidget>
#include <QTreeView>

using T = EMITipoMapObjeto;

// --- The server's database, read without any cache ----------------------------------------------------------------------

namespace {
// Names one field of one record in the server's database. Number 0 stands for a record that has no
// number yet, and an empty szCampo for the record as a whole, which is how Borra() notes a
// deletion. There is no operator==, so places are compared by Texto() or member by member.
struct Lugar
{
    QString szTabla;
    quint32 nFicha;
    QString szCampo;
    // Lets QMap use a place as its key. Table comes first, then record number, then field, so the
    // fields of one record stay together when Sesion() goes through the changes.
    bool operator<(Lugar const &otro) const
    {
        return std::tie(szTabla, nFicha, szCampo) < std::tie(otro.szTabla, otro.nFicha, otro.szCampo);
    }
    // Gives for instance "CLIENTES 12 NAME". For a whole record the text ends in a blank, as in
    // "LINEAS 7 ", so it can't equal the text of a field in that record.
    QString Texto() const { return QStringLiteral("%1 %2 %3").arg(szTabla).arg(nFicha).arg(szCampo); }
};
}
using Almacenado = QMap<QPair<QString, quint32>, QByteArray>;

// Takes a snapshot of the five tables that the test compares: table name and record number lead to
// the raw bytes of the record. Rows without a buffer count as absent. Sesion() takes one snapshot
// before the gestures and one after them; changes in other tables go unnoticed.
static Almacenado LeeAlmacenado(ServidorPrueba const &servidor)
{
    Almacenado fichas;
    // Adds the named connection at the first call and finds it again later, because adding a name
    // twice makes Qt replace the connection with a warning. The false keeps database() from
    // opening it before the file name and the options are set.
    QSqlDatabase base = QSqlDatabase::contains("almacenado") ? QSqlDatabase::database("almacenado", false) : QSqlDatabase::addDatabase("QSQLITE", "almacenado");
    base.setDatabaseName(servidor.GetSenda("server.db"));
    // The server works with the same file. So it is opened for reading only, and a lock held by
    // the server is waited for up to 10 seconds instead of failing at once.
    base.setConnectOptions("QSQLITE_OPEN_READONLY;QSQLITE_BUSY_TIMEOUT=10000");
    if (!base.open())
        qFatal("%s", qPrintable(base.lastError().text()));
    QSqlQuery consulta("SELECT nombre, fichas.numero, buffer FROM fichas JOIN tablas ON tablas.numero = tabla"
                       " WHERE buffer IS NOT NULL AND nombre IN ('CLIENTES', 'FISCALES', 'VEHICULOS', 'ORDENES', 'LINEAS')", base);
    while (consulta.next())
        fichas.insert({consulta.value(0).toString(), consulta.value(1).toUInt()}, consulta.value(2).toByteArray());
    return fichas;
}

// Decodes a raw record into the text of each field of its table. The result has a key for each
// field even if the buffer is empty, and Diferencias() relies on that when one of the two
// snapshots lacks the record.
static QMap<Lugar, QString> Campos(QString const &szTabla, quint32 nFicha, QByteArray const &buffer)
{
    QMap<Lugar, QString> campos;
    VCMapObjeto const *pTabla = TallerPrueba::Objeto(T::Tabla, szTabla.toLatin1());
    VCRegistro registro(pTabla);
    registro.SetBuffer(buffer);
    for (int n = 0; n < pTabla->GetSublista(T::Campo)->size(); n++)
        registro.GetCampo(n, campos[{szTabla, nFicha, pTabla->GetSublista(T::Campo)->at(n)->GetIdentificador().GetTexto()}]);
    return campos;
}

// Returns the fields that differ, with both values. If one of the two lacks a record, its
// fields are compared with empty ones.
static QMap<Lugar, QPair<QString, QString>> Diferencias(Almacenado const &antes, Almacenado const &ahora)
{
    QMap<Lugar, QPair<QString, QString>> cambios;
    // Compares the raw bytes first, so that just the records that differ are decoded. A set is
    // used because the two loops below add to the same collection.
    QSet<QPair<QString, quint32>> fichas;
    // Finds records that were changed or deleted: for a record that is gone, value() returns an
    // empty array, which differs from the stored bytes.
    for (auto it = antes.begin(); it != antes.end(); ++it)
        if (ahora.value(it.key()) != *it)
            fichas.insert(it.key());
    // Finds the records that are new. Those in both snapshots have been dealt with by the loop
    // above.
    for (auto it = ahora.begin(); it != ahora.end(); ++it)
        if (!antes.contains(it.key()))
            fichas.insert(it.key());
    for (auto const &[szTabla, nFicha] : fichas) {
        const auto viejos = Campos(szTabla, nFicha, antes.value({szTabla, nFicha}));
        const auto nuevos = Campos(szTabla, nFicha, ahora.value({szTabla, nFicha}));
        // Going through the new fields is enough, because both maps have the same keys: the fields
        // of this table. Bytes that differ but decode to the same texts give no entry.
        for (auto it = nuevos.begin(); it != nuevos.end(); ++it)
            if (viejos.value(it.key()) != *it)
                cambios.insert(it.key(), {viejos.value(it.key()), *it});
    }
    return cambios;
}

// Returns the records whose master doesn't exist. They would belong to the next master that gets this code.
static QStringList Huerfanas(Almacenado const &fichas)
{
    // The codes that exist, each after its table, such as "CLIENTES 12". The code of a car is
    // preceded by that of its client, because cars are looked up within a client: car 3 of client
    // 12 is "VEHICULOS 12 3".
    QSet<QString> codigos;
    QMap<QString, QString> punteros;                      // by record: the code of its master
    for (auto it = fichas.begin(); it != fichas.end(); ++it) {
        auto const &[szTabla, nFicha] = it.key();
        const auto campos = Campos(szTabla, nFicha, *it);
        // Reads a field of this record as text; a field that the table doesn't have gives an empty
        // text. The record number is captured by a copy of its own and the table is passed as an
        // argument, because C++17 lambdas can't capture structured bindings.
        const auto valor = [&, nFicha = nFicha](QString const &szTabla, char const *pszCampo) { return campos.value({szTabla, nFicha, pszCampo}); };
        const QString szCliente = valor(szTabla, "CLIENTES"), szVehiculo = valor(szTabla, "VEHICULOS"), szOrden = valor(szTabla, "ORDENES");
        codigos.insert(szTabla + (szTabla == "VEHICULOS" ? ' ' + szCliente : QString()) + ' ' + valor(szTabla, "ID"));
        const QString szFicha = QStringLiteral("%1 %2: no ").arg(szTabla).arg(nFicha);
        // An empty code and the code 0 both mean that there is no master, and toInt() gives 0 for
        // both. Such a record can't be an orphan.
        if (szCliente.toInt())
            punteros.insert(szFicha + "client", "CLIENTES " + szCliente);
        if (szVehiculo.toInt())
            punteros.insert(szFicha + "vehicle", "VEHICULOS " + szCliente + ' ' + szVehiculo);
        if (szOrden.toInt())
            punteros.insert(szFicha + "order", "ORDENES " + szOrden);
        // Tax data have no separate pointer: their own code is that of the client, so a client
        // with this code must exist.
        if (szTabla == "FISCALES")
            punteros.insert(szFicha + "client", "CLIENTES " + valor(szTabla, "ID"));
    }
    QStringList huerfanas;
    // Looks the masters up in a second pass, when the codes of all records are known. The snapshot
    // is sorted by table name, so LINEAS comes before the ORDENES that its records point to.
    for (auto it = punteros.begin(); it != punteros.end(); ++it)
        if (!codigos.contains(*it))
            huerfanas.append(it.key() + ' ' + *it);
    return huerfanas;
}

// Finds a record by its code, by decoding one record of the table after another. Returns 0 if
// there is none, which the callers take as "not stored" or as "a new record".
static quint32 BuscaFicha(QString const &szTabla, QString const &szCodigo, Almacenado const &fichas)
{
    for (auto it = fichas.begin(); it != fichas.end(); ++it)
        if (it.key().first == szTabla && Campos(szTabla, it.key().second, *it).value({szTabla, it.key().second, "ID"}) == szCodigo)
            return it.key().second;
    return 0;
}

// Tells the long texts from the other fields. A record holds just a reference to such a text, so
// its value can't be compared in the snapshots and Sesion() reads it through another client.
static bool EsTexto(Lugar const &lugar) { return lugar.szCampo == "NOTAS" || lugar.szCampo == "OBSERVACIONES"; }

static const QString szFalla = QStringLiteral("fails on purpose");

// The order matters. From eRejilla on the views edit rows, which SonFilas() tests, and Pasa()
// leaves out those up to eOrdenNueva. The names in apszVistas follow the same order, and alAzar()
// gets a value of this type from the seed, modulo the number of names.
enum EVistaAbierta { eFormulario, eOrdenNueva, eOrdenYCliente, eBloc, eCadena, ePaneles, eRejilla, eRejillaEnCadena, eRejillaEnPaneles, eAlternador, eAvanzada, eTodosLosCampos };
static char const *const apszVistas[] = {"form", "new form", "order with its client", "block", "multiview", "panels", "grid", "grid in a multiview", "grid in panels", "alternator", "advanced grid", "all fields"};

// --- The clerk ----------------------------------------------------------------------------------------------------------

class tst_Dependiente : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void alAzar_data() { AlAzar::Rondas(40); }
    void alAzar();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // What the database must show for a value in the end. eEnCurso is a value whose fate is still
    // open, until Acaba() settles it. eAceptado must be found, and a change can't be explained by
    // an eCancelado one. eLibre explains a change without demanding it, so a doubtful case gets
    // this value.
    enum EDestino { eEnCurso, eAceptado, eCancelado, eLibre };           // eLibre: it may be stored or not
    // One expectation about the database. Typed values become entries, and so do changes by
    // others, links to masters and deletions, which have an empty field and no value. The entries
    // stay in the order of the events, because Sesion() lets a later one replace an earlier one.
    struct Escrito
    {
        Lugar lugar;                                      // record 0: a new one
        // In the form in which Campos() returns it; see Guardado(). It is compared as the
        // beginning of the stored text, so the field may contain more after it.
        QString szValor;
        EDestino eDestino = eEnCurso;
        bool bDeOtro = false;                             // typed in another client
        // The master's code may change after it has been chosen. So the entry keeps the record
        // number, and Sesion() fills szValor at the end with the code that the master has by then.
        quint32 nMaestro = 0;                             // record number of the master that a link refers to
    };
    struct Gesto
    {
        char const *pszNombre;
        bool (tst_Dependiente::*pHace)();                 // false: this gesture isn't possible now
    };
    static const QVector<Gesto> s_gestos;

    VCMapObjeto *Nuevo(T eTipo) const;
    void CreaOrdenYCliente();
    void CreaManejadores();
    void PonManejadores(QString const &szScript = QString(), QByteArray const &baInstrucciones = QByteArray());
    // Returns a number from 0 to nHasta - 1. nHasta must be at least 1, so callers with a row
    // count test for an empty list first. The numbers come from m_azar, which Sesion() seeds anew
    // for each gesture: what a gesture draws doesn't depend on the gestures before it.
    int Azar(int nHasta) { return std::uniform_int_distribution<int>(0, nHasta - 1)(m_azar); }
    QStringList Sesion(QVector<quint32> const &gestos);   // returns the faults
    void Abre();
    VCPVControlFormulario *Formulario() const;
    VCPVControlRejilla *Rejilla() const;                  // grid of order lines or clients; may be null
    struct Celdas                                         // cells of that grid or of another view; pVista may be null
    {
        QAbstractItemView *pVista = nullptr;
        VCModeloDeCeldas *pModelo = nullptr;
        GridKit::Grid *pAvanzada = nullptr;
        // Asks the view's window for its focus widget, because panels have windows of their own.
        bool HayEditor() const
        {
            QWidget const *pFoco = pVista->window()->focusWidget();
            return pFoco && pFoco != pVista && pVista->isAncestorOf(pFoco);
        }
    };
    Celdas GetCeldas() const;
    bool SonFilas() const { return m_nVista >= eRejilla; }             // rows are stored when they are left, without a question
    QString Valor(QString const &szCampo);                // returns a new value for this field
    bool Escribe(Lugar const &lugar, QString const &szValor);
    void TecleaLoQueNoCabe(QWidget *pEditor);             // types something invalid, which must change nothing
    void Acaba(EDestino eDestino, EDestino eSiAvisa = eLibre);           // sets eDestino of all values that have eEnCurso
    bool Pulsa(char const *pszBoton, EDestino eDestino);
    // Adds a line to the diary that a failed session prints. It returns true, so that a gesture
    // can end with it and counts as done even if the program refused what was tried.
    bool Anota(QString const &sz)
    {
        m_diario.append(sz);
        if (qEnvironmentVariableIsSet("DIARIO"))          // useful if the test hangs
            qInfo().noquote() << sz;
        return true;
    }

    bool TecleaCelda();
    bool Ordena();
    bool Pega();
    bool Borra();
    bool FallaLinea();
    bool NuevaFila();
    bool Escapa();
    bool OtroCambia();
    bool OtroBorra();
    bool TecleaCampo();
    bool TecleaPagina();
    bool EligeCliente();
    bool EligeCoche();
    bool TecleaPedido();
    bool FallaManejador();
    bool Refresca();
    quint32 NuevoCoche(QString const &szCliente);
    bool OtroCambiaMaestro();
    bool CorrigeOrden(quint32 nOrden, char const *pszPuntero, QString const &szCodigo);
    bool OtroCorrige();
    // Leaves the typed values undecided, so a later "Aceptar" or "Cancelar" still settles them.
    // Just a message turns them into eLibre.
    bool Totaliza() { return Pulsa("Imprimir", eEnCurso); }
    bool Acepta() { return Pulsa("Aceptar", eAceptado); }
    bool Cancela()
    {
        m_eRespuesta = QMessageBox::No;                   // also deletes a new order that was stored with its lines
        return Pulsa("Cancelar", eCancelado);
    }
    bool Pasa();
    bool Parte();
    bool Quita();
    bool Suelta();
    bool ModificaCampo();
    bool OtraPestana();
    bool Reinicia();
    bool Cierra();

    ListasPrueba m_cliente;
    // Indexed by m_bOrdenes for the first two: 0 gives the process for clients, 1 the one for
    // orders. Index 2 is for views whose second part is a grid and needs a list.
    VCMapObjeto *m_pProcesos[3] = {};                     // return the client, the order, a list with the client
    VCMapObjeto *m_pClientes = nullptr;                   // editable grid of clients
    VCMapObjeto *m_pAvanzada = nullptr;                   // advanced grid of clients
    VCMapObjeto *m_pOrdenYCliente = nullptr;              // form for an order and its client
    QList<VCMapObjeto *> m_manejadores;                   // event handlers for fields of the forms
    // Gets no entry among the values typed. If it ends up in the database although its handler has
    // failed, no entry explains the change and Sesion() reports it.
    QString m_szFallido;                                  // value written by the handler that fails next
    quint32 m_nFallida = 0;                               // client in which m_szFallido is written
    QStringList m_aLaVista;                               // values of m_szFallido that others saw while the error was shown
    std::mt19937 m_azar;
    int m_nVista = 0;
    // Chooses the table for the whole session: ORDENES or CLIENTES. Nuevo() reads it, too, so it
    // must be set before an object is created.
    bool m_bOrdenes = true;
    quint32 m_nPrimera = 0;                               // first of the three records shown
    // Grows with each new value, which makes the values of a session different from each other.
    // Sesion() sets it back to 1000 between sessions once it is above 90000.
    int m_nValor = 1000;                                  // number in the last value typed
    QList<Escrito> m_escritos;
    // Records that were deleted by the clerk or by others. Their fields are left out of both
    // comparisons in Sesion(); whether the record itself is gone is checked by the entry that
    // Borra() makes.
    QSet<QPair<QString, quint32>> m_borradas;
    // Set by Borra() just before it presses the key. The timer in initTestCase() uses it up with
    // the first form that asks.
    bool m_bElimina = false;                              // answer to the form that asks before deleting
    QStringList m_avisos;                                 // messages of the current gesture, without questions
    QStringList m_diario;
    // The button that the timer presses in message boxes. Sesion() sets it to Yes before each
    // gesture, and a gesture that wants another answer changes it before it causes the question.
    QMessageBox::StandardButton m_eRespuesta = QMessageBox::Yes;
    QString m_szModificado;                               // typed when "Modificar campo" asks for a value
    QTimer m_contesta;
};

// Gestures are drawn by index, so one that is listed twice is twice as likely: "cell" has 2
// chances in 35. Adding, removing or moving an entry changes what a given seed does, and an old
// seed no longer repeats its session.
const QVector<tst_Dependiente::Gesto> tst_Dependiente::s_gestos {
    {"cell", &tst_Dependiente::TecleaCelda}, {"cell", &tst_Dependiente::TecleaCelda}, {"new row", &tst_Dependiente::NuevaFila},
    {"order", &tst_Dependiente::Ordena},
    {"field", &tst_Dependiente::TecleaCampo}, {"form page", &tst_Dependiente::TecleaPagina}, {"total", &tst_Dependiente::Totaliza}, {"accept", &tst_Dependiente::Acepta},
    {"cancel", &tst_Dependiente::Cancela}, {"page", &tst_Dependiente::Pasa}, {"close", &tst_Dependiente::Cierra},
    {"restart", &tst_Dependiente::Reinicia}, {"escape", &tst_Dependiente::Escapa}, {"other changes", &tst_Dependiente::OtroCambia},
    {"other deletes", &tst_Dependiente::OtroBorra}, {"split", &tst_Dependiente::Parte}, {"take out", &tst_Dependiente::Quita},
    {"drop", &tst_Dependiente::Suelta}, {"change all", &tst_Dependiente::ModificaCampo}, {"other tab", &tst_Dependiente::OtraPestana},
    {"client", &tst_Dependiente::EligeCliente}, {"car", &tst_Dependiente::EligeCoche}, {"car", &tst_Dependiente::EligeCoche},
    {"beside the order", &tst_Dependiente::TecleaPedido}, {"beside the order", &tst_Dependiente::TecleaPedido},
    {"a master changes", &tst_Dependiente::OtroCambiaMaestro}, {"a master changes", &tst_Dependiente::OtroCambiaMaestro},
    {"a colleague corrects it", &tst_Dependiente::OtroCorrige}, {"a colleague corrects it", &tst_Dependiente::OtroCorrige},
    {"paste", &tst_Dependiente::Pega}, {"delete", &tst_Dependiente::Borra},
    {"the line breaks", &tst_Dependiente::FallaLinea}, {"the line breaks", &tst_Dependiente::FallaLinea},
    {"a handler will fail", &tst_Dependiente::FallaManejador}, {"a handler will fail", &tst_Dependiente::FallaManejador},
};

// The order is also that of the columns in m_pClientes and m_pAvanzada, which initTestCase()
// builds from this array. TecleaCelda() and Ordena() use an index into it as the column number.
static char const *const apszCampos[] = {"NAME", "TELEFONO", "NIF", "FECHA_ALTA", "LIMITE"};        // fields of clients
static constexpr int nCampos = int(std::size(apszCampos));

// Creates an object in the map of the sample program and ties it to the table that m_bOrdenes
// selects. The cast requires a type whose objects belong to a table.
VCMapObjeto *tst_Dependiente::Nuevo(T eTipo) const
{
    auto *pObjeto = static_cast<VCMapObjDeTabla *>(ListasPrueba::Objeto(T::Casillero, "CAS_EQUIPO")->GetCaja()->NewObjeto(eTipo));
    pObjeto->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, m_bOrdenes ? "ORDENES" : "CLIENTES")->GetFullID());
    return pObjeto;
}

void tst_Dependiente::initTestCase()
{
    QVERIFY(m_cliente.AbreMuestras() && m_cliente.EntraPorLinea("/MUESTRAS"));
    m_cliente.CierraVistas();                             // the application opens with the orders
    m_cliente.Ventana()->resize(1200, 800);
    // Builds the two processes that take a record and return the same one. m_bOrdenes is set in
    // the loop because Nuevo() takes the table from it.
    for (const bool bOrdenes : {false, true}) {
        m_bOrdenes = bOrdenes;
        VCMapObjeto *pProceso = m_pProcesos[bOrdenes] = Nuevo(T::Proceso);
        pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
        pProceso->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
        pProceso->SetDataPropiedad(FilaProceso::TablaDestino, static_cast<VCMapObjDeTabla *>(pProceso)->GetTablaAsociada());
        EscribeProceso(pProceso, "AddFichaSalida");
    }
    // Back to clients: the process for lists and both grids below are made for their table.
    m_bOrdenes = false;
    m_pProcesos[2] = Nuevo(T::Proceso);
    m_pProcesos[2]->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    m_pProcesos[2]->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    m_pProcesos[2]->SetDataPropiedad(FilaProceso::TablaDestino, static_cast<VCMapObjDeTabla *>(m_pProcesos[2])->GetTablaAsociada());
    EscribeProceso(m_pProcesos[2], "AddFichaSalida");
    m_pClientes = Nuevo(T::Rejilla);
    SetEditableRejilla(m_pClientes, true);
    // With this form the grid asks before it deletes a row. The timer below answers it through its
    // button "Eliminar".
    SetFormularioBajaRejilla(m_pClientes, IdTotal(ListasPrueba::Objeto(T::Formulario, "B_CLIENTE")));
    for (char const *pszCampo : apszCampos) {
        VCMapObjeto *pColumna = m_pClientes->NewObjeto(T::Columna);
        SetContenidoCuerpoColumna(pColumna, VCFormula(QLatin1Char('#') + QLatin1String(pszCampo)));
        SetEditableCuerpoColumna(pColumna, true);
    }
    // Lets the grid take clients that are dropped on it, which Suelta() does.
    VCMapObjeto *pDrop = m_pClientes->NewObjeto(T::Drop);
    pDrop->SetDataPropiedad(FilaDrop::TablaOrigen, ListasPrueba::Objeto(T::Tabla, "CLIENTES")->GetFullID());
    pDrop->SetDataPropiedad(FilaDrop::Proceso, ListasPrueba::Objeto(T::Proceso, "SOLTAR_CLIENTES")->GetFullID());
    m_pAvanzada = Nuevo(T::TitanGrid);
    for (char const *pszCampo : apszCampos) {
        constexpr quint16 nAlPedirlo = 512;               // the editor opens with F2
        VCMapObjeto *pColumna = m_pAvanzada->NewObjeto(T::TitanCol);
        SetContenidoCuerpoTitanCol(pColumna, VCFormula(QLatin1Char('#') + QLatin1String(pszCampo)));
        SetEditorTitanCol(pColumna, EMIEditorTitalCol::Auto);
        SetEditorFocusPolicyTitanCol(pColumna, nAlPedirlo);
    }
    ListasPrueba::ImprimirEjecuta("CargarHistorico | LINEAS\n RecorrerListaSoloLectura\n  Rem\nModificarCampo | TOTAL | #TOTAL");
    // CreaManejadores() must come second, as it also adds handlers to the form that
    // CreaOrdenYCliente() makes.
    CreaOrdenYCliente();
    CreaManejadores();
    // Answers all dialogs. Stores messages that aren't questions, or that say what has been undone.
    connect(&m_contesta, &QTimer::timeout, this, [this] {
        QWidget *pDialogo = QApplication::activeModalWidget();
        auto *pAviso = qobject_cast<QMessageBox *>(pDialogo);
        if (auto *pTexto = qobject_cast<QInputDialog *>(pDialogo)) {
            pTexto->setTextValue(m_szModificado);
            pTexto->accept();
        } else if (auto *pCampos = pDialogo && !pAviso ? pDialogo->findChild<QTreeView *>() : nullptr) {
            const QModelIndex primero = pCampos->model()->index(0, 0);
            pCampos->setCurrentIndex(pCampos->model()->match(primero, Qt::DisplayRole, QStringLiteral("Teléfono"), 1, Qt::MatchRecursive).value(0));
            static_cast<QDialog *>(pDialogo)->accept();
        } else if (auto *pEliminar = pDialogo && !pAviso ? Boton(pDialogo, "Eliminar") : nullptr) {
            // Deletes only once, because the deletion may be refused and the dialog open again.
            const bool bElimina = std::exchange(m_bElimina, false);
            // Clicks after this slot has returned. The click can open a message box, and Qt
            // doesn't fire a timer again while its slot is still running, so nobody would answer
            // that box. With the button as context the call is dropped if the dialog has gone by
            // then.
            QTimer::singleShot(0, pEliminar, [=] { bElimina ? pEliminar->click() : void(pDialogo->close()); });
        }
        if (!pAviso)
            return;
        Anota("    \"" + pAviso->text().left(150).replace('\n', ' ') + '"');
        // A handler has failed or found a locked record. Others must not see what it has written.
        if (pAviso->text().contains("MEVENTO")) {
            // The handlers are emptied first, or the next field that is left would fail again.
            // Then another client reads the phone while the box is still open: if it sees
            // m_szFallido, the unfinished change was visible to others. The box isn't added to
            // m_avisos, so this failure alone doesn't excuse a lost value.
            PonManejadores();
            if (!m_szFallido.isEmpty() && m_cliente.OtroClienteLee({"CLIENTES", QString::number(m_nFallida), "TELEFONO"}) == m_szFallido)
                m_aLaVista.append(m_szFallido);
            pAviso->buttons().last()->click();
            return;
        }
        // Acaba() takes an entry in m_avisos as a sign that the gesture may have been refused. A
        // plain question says nothing of that kind and is left out.
        if (pAviso->icon() != QMessageBox::Question || pAviso->text().contains("ha sido deshecha"))
            m_avisos.append(pAviso->text());
        // Not each box has the button that the gesture wants. Then the first one is pressed, so
        // that the box doesn't stay open and block the test.
        QAbstractButton *pBoton = pAviso->button(m_eRespuesta);
        (pBoton ? pBoton : pAviso->buttons().first())->click();
    });
    m_contesta.start(5);
}

// Creates a form for orders that doesn't lock its record. It also shows the client's phone, as a field of a second record.
// The total of a new order starts with the client's limit.
void tst_Dependiente::CreaOrdenYCliente()
{
    using K = EMITipoControl;
    // Nuevo() must tie the form to the orders.
    m_bOrdenes = true;
    m_pOrdenYCliente = Nuevo(T::Formulario);
    // The second record of the form is the client that the order's field CLIENTES points to. When
    // the clerk selects another client, the phone shown belongs to another record.
    VCMapObjeto *pCliente = m_pOrdenYCliente->NewObjeto(T::FichaExtension);
    pCliente->SetDataPropiedad(FilaFichaExtension::CampoPuntero, VCIdentificadorPrimario("CLIENTES"));
    constexpr unsigned char nSeModifica = 8;
    // Both for a new order and for an existing one, the client is changed and not added. So a
    // phone typed in this form is expected in the record of the client.
    for (const int nFila : {int(FilaFichaExtension::AltaFichaPrincipal), int(FilaFichaExtension::ModificacionFichaPrincipal)})
        pCliente->SetDataPropiedad(nFila, nSeModifica);
    int y = 0;
    // Puts a control for a field 30 pixels below the one before. The gestures look these controls
    // up by names such as ED_NAME, ED_ID, ED_TOTAL and ED_TELEFONO, so leaving one out here makes
    // them do nothing or fail.
    const auto campo = [&](K eTipo, char const *pszTabla, char const *pszCampo, char const *pszFormula) {
        VCMapObjeto *pCampo = ListasPrueba::Objeto(T::Tabla, pszTabla)->GetObjeto(T::Campo, VCIdentificadorPrimario(pszCampo));
        return NewMapControlDeCampo(m_pOrdenYCliente, eTipo, pCampo, pszFormula, 10, y += 30, -1);
    };
    campo(K::EdicionAlfabetica, "CLIENTES", "NAME", "#CLIENTES.NAME");
    campo(K::EdicionNumerica, "VEHICULOS", "ID", "#VEHICULOS");
    campo(K::EdicionNumerica, "ORDENES", "TOTAL", "#TOTAL");
    // Ties the control to the second record; without this, the formula #TELEFONO would be looked
    // up in the order.
    SetIDFichaExtensionControl(campo(K::EdicionAlfabetica, "CLIENTES", "TELEFONO", "#TELEFONO"), pCliente->GetIdentificador());
    // This changes the table and not just this form, so it applies to new orders in the other
    // views, too. Choosing a client can therefore replace a total that was typed before, and
    // EligeCliente() takes that into account.
    ListasPrueba::Objeto(T::Tabla, "ORDENES")->GetObjeto(T::Campo, VCIdentificadorPrimario("TOTAL"))
        ->SetDataPropiedad(FilaCampo::ContenidoInicial, VCFormula("#CLIENTES.LIMITE"));
    for (const bool bAceptar : {true, false}) {
        VCMapObjeto *pBoton = m_pOrdenYCliente->NewObjeto(T::Control);
        SetTipoControl(pBoton, K::Boton);
        pBoton->SetNombre(bAceptar ? "Aceptar" : "Cancelar");
        SetComandoControl(pBoton, bAceptar ? EMIComandosControl::Aceptar : EMIComandosControl::Cancelar);
        SetRectControl(pBoton, 10, y += 30, 100, 25);
    }
}

// Creates event handlers for fields that are left or typed in. They do nothing before FallaManejador().
void tst_Dependiente::CreaManejadores()
{
    // Each of the three forms gets one handler and ten connections to it: five controls with two
    // signals each. The same control names are used for each form, although m_pOrdenYCliente, for
    // one, has no ED_NIF.
    for (VCMapObjeto *pFormulario : {ListasPrueba::Objeto(T::Formulario, "F_CLIENTE"), ListasPrueba::Objeto(T::Formulario, "F_ORDEN"), m_pOrdenYCliente}) {
        VCMapObjeto *pManejador = pFormulario->NewObjeto(T::EventoSlot);
        SetLenguajeEventoSlot(pManejador, 1);
        m_manejadores.append(pManejador);
        for (char const *pszControl : {"ED_NAME", "ED_TELEFONO", "ED_NIF", "ED_ID", "ED_TOTAL"}) {
            for (const auto eSenal : {EMISignalEventoConnect::PierdeFoco, EMISignalEventoConnect::TeclaPulsada}) {
                VCMapObjeto *pConexion = pFormulario->NewObjeto(T::EventoConnect);
                pConexion->SetDataPropiedad(FilaEventoConnect::Control, QString::fromLatin1(pszControl));
                pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(eSenal));
                pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, pManejador->GetIdentificador());
            }
        }
    }
}

// Gives the handlers of all three forms the same content: either a script or instructions. Without
// arguments both are empty, and the handlers do nothing.
void tst_Dependiente::PonManejadores(QString const &szScript, QByteArray const &baInstrucciones)
{
    for (VCMapObjeto *pManejador : qAsConst(m_manejadores)) {
        // A copy of the list, since deleting an instruction changes the original while the loop
        // goes through it. A handler that has no instructions yet has no list at all.
        const auto antes = pManejador->GetSublista(T::Instruccion) ? *pManejador->GetSublista(T::Instruccion) : VCContenedorMapObjetos::Sublista();
        for (VCMapObjeto *pInstruccion : antes)
            pManejador->DeleteObjeto(pInstruccion);
        EscribeProceso(pManejador, baInstrucciones);
        // Language 1 stands for the script, 0 for the instructions. Without instructions the
        // script is used, even if it is empty.
        SetLenguajeEventoSlot(pManejador, baInstrucciones.isEmpty());
        SetFileScriptEventoSlot(pManejador, szScript);
    }
}

// The next event handler that runs changes another client, maybe also the record that is shown, and fails.
bool tst_Dependiente::FallaManejador()
{
    if (!Formulario())
        return false;
    m_szFallido = Valor("TELEFONO");
    // Gives a client from 10 to 109 that is not among the three whose numbers start at m_nPrimera:
    // 5 leads to 15, 150 to 60. So a change there can't be mistaken for one in a client on screen.
    m_nFallida = m_nPrimera % 100 + 10;
    const bool bMostrada = Azar(2);
    if (Azar(3) == 0) {
        // Writes the phone of the other client first and then meets a formula that can't be
        // computed. The order matters: the error must come when there is already something to
        // undo.
        PonManejadores(QString(), "CargarLista | " + ListasPrueba::Objeto(T::Tabla, "CLIENTES")->GetFullID().GetTexto().toLatin1() + " | ID | " + QByteArray::number(m_nFallida) + "\n    RecorrerListaLecturaEscritura\n        ModificarCampo | TELEFONO | \""
                                      + m_szFallido.toLatin1() + "\"\nModificarCampo | " + (m_bOrdenes ? "FECHA" : "NAME") + " | noHay(1)");
        return Anota(QStringLiteral("    instructions, %1 into client %2").arg(m_szFallido).arg(m_nFallida));
    }
    // Begins a transaction, changes the locked client and throws without ending the transaction.
    // In half of the cases it also writes the value into the record on screen before that, so the
    // form has to drop it as well.
    PonManejadores(QStringLiteral("theRoot.beginTrans('x'); var l = new VRegisterList(theRoot); l.setTable('TALLERDAT/CLIENTES'); l.load('ID', [%1]);"
                             "var r = l.readLockingAt(0); r.setField('TELEFONO', '%2'); r.modifyRegister();%3 throw '%4';")
                  .arg(m_nFallida).arg(m_szFallido, bMostrada ? QStringLiteral("theRoot.dataView().root().content().setField('%1', '%2');").arg(m_bOrdenes ? "OBSERVACIONES" : "TELEFONO", m_szFallido) : QString(), szFalla));
    return Anota(QStringLiteral("    %1 into client %2%3").arg(m_szFallido).arg(m_nFallida).arg(bMostrada ? " and the one shown" : ""));
}

// Opens the view of this session with three consecutive records, such as 40, 41 and 42, or a form
// with one of them. Sesion() calls it whenever no view is open, so one session may open several,
// and OtraPestana() uses it for a second tab.
void tst_Dependiente::Abre()
{
    VCMapObjeto *pFormulario = ListasPrueba::Objeto(T::Formulario, m_bOrdenes ? "F_ORDEN" : "F_CLIENTE");
    VCTabladir fichas;
    fichas.Add(m_nPrimera, 3);
    switch (m_nVista) {
    case eFormulario: {
        auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, GetIDTablaAsociada(pFormulario));
        pFicha->InitObjetoMain(pFormulario);
        // Picks one of the three records, as a plain form shows a single one.
        pFicha->GetFicha()->Leer(m_nPrimera + unsigned(Azar(3)));
        m_cliente.Ventana()->addNewViewFormularioModificacion(pFicha, nullptr);
        break;
    }
    case eOrdenNueva:
        m_cliente.Elige("Nueva orden");
        EligeCliente();
        break;
    case eOrdenYCliente: {
        // One order in three is new. The record number is drawn in either case, but it is used
        // just for an existing order.
        const bool bNueva = Azar(3) == 0;
        const quint32 nOrden = m_nPrimera + unsigned(Azar(3));
        if (!bNueva && Azar(2))
            CorrigeOrden(nOrden, "VEHICULOS", "0");       // without a car, others can change just the client
        auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, GetIDTablaAsociada(pFormulario));
        pFicha->InitObjetoMain(m_pOrdenYCliente);
        // A new record must get its initial contents, while an existing one is read. The form is
        // then opened with the matching function for adding or for changing.
        if (bNueva)
            pFicha->GetFicha()->InitContenidos();
        else
            pFicha->GetFicha()->Leer(nOrden);
        bNueva ? m_cliente.Ventana()->addNewViewFormularioAlta(pFicha, nullptr) : m_cliente.Ventana()->addNewViewFormularioModificacion(pFicha, nullptr);
        if (bNueva)
            EligeCliente();
        break;
    }
    case eBloc: {
        VCMapObjeto *pBloc = Nuevo(T::BlocFormularios);
        SetFormularioBlocFormularios(pBloc, pFormulario->GetFullID());
        m_cliente.Abre(pBloc, fichas);
        break;
    }
    case eCadena: {
        VCMapObjeto *pCadena = Nuevo(T::MultiVista);
        SetIdObjetoMultiVista(pCadena, 0, IdTotal(ListasPrueba::Objeto(T::Rejilla, m_bOrdenes ? "REJ_ORDENES" : "REJ_CLIENTES")));
        // The process hands the record selected in the list to the form, which is the second view.
        // For this reason Formulario() takes viewAt(1) and Pasa() moves in viewAt(0).
        SetIdProcesoMultiVista(pCadena, 0, m_pProcesos[m_bOrdenes]->GetFullID());
        SetIdObjetoMultiVista(pCadena, 1, IdTotal(pFormulario));
        m_cliente.Abre(pCadena, fichas);
        break;
    }
    case eRejilla:
        m_cliente.Abre(m_pClientes, fichas);
        break;
    case eAlternador: {
        VCMapObjeto *pAlternador = Nuevo(T::AlternadorLista);
        // View 0 can be edited and view 1 can't. Rejilla() returns a grid just for view 0, so
        // nothing is typed while the other one is shown.
        SetIdObjetoAlternadorLista(pAlternador, 0, IdTotal(m_pClientes));
        SetIdObjetoAlternadorLista(pAlternador, 1, IdTotal(ListasPrueba::Objeto(T::Rejilla, "REJ_CLIENTES")));
        m_cliente.Abre(pAlternador, fichas);
        break;
    }
    case eAvanzada:
        m_cliente.Abre(m_pAvanzada, fichas);
        break;
    case eTodosLosCampos: {
        m_cliente.Abre(m_pClientes, fichas);
        // The command works on an open list and adds a view of its own. The first view is
        // remembered before that and closed afterwards, so just the new one is left.
        VCViewDezAzodaz *pLista = m_cliente.Ventana()->GetCurrentView();
        m_cliente.Elige("Ver todos los campos de la lista");
        m_cliente.Ventana()->closeView(pLista);
        break;
    }
    case eRejillaEnCadena: {
        VCMapObjeto *pCadena = Nuevo(T::MultiVista);
        SetIdObjetoMultiVista(pCadena, 0, IdTotal(ListasPrueba::Objeto(T::Rejilla, "REJ_CLIENTES")));
        SetIdProcesoMultiVista(pCadena, 0, m_pProcesos[2]->GetFullID());
        SetIdObjetoMultiVista(pCadena, 1, IdTotal(m_pClientes));
        m_cliente.Abre(pCadena, fichas);
        break;
    }
    default: {
        VCMapObjeto *pPaneles = Nuevo(T::Multipanel);
        // Two kinds of view come here. With rows, the panel gets a list and the editable grid;
        // otherwise it gets a single record and the form of the table.
        SetProcesoMultipanel(pPaneles, m_pProcesos[SonFilas() ? 2 : m_bOrdenes]->GetFullID());
        SetIdObjetoPVCMultipanel(pPaneles, IdTotal(SonFilas() ? m_pClientes : pFormulario));
        m_cliente.Abre(pPaneles, fichas);
        break;
    }
    }
    QTest::qWait(20);
}

// Finds the form that the clerk works in, through the block, the panels or the multiview that
// contains it. Returns null if no view is open or if the active part isn't a form, and gestures
// that need a form then return false.
VCPVControlFormulario *tst_Dependiente::Formulario() const
{
    VCPVControl *pControl = m_cliente.Ventana()->GetNumeroViews() ? m_cliente.Control() : nullptr;
    if (auto *pBloc = qobject_cast<VCPVControlBlocFormularios *>(pControl))
        return pBloc->GetFormulario();
    if (auto *pPaneles = qobject_cast<VCPVControlMultiPanel *>(pControl))
        return qobject_cast<VCPVControlFormulario *>(pPaneles->GetPVCPanelActivo());
    if (auto *pCadena = qobject_cast<VCPVControlMultiVista *>(pControl))
        return qobject_cast<VCPVControlFormulario *>(static_cast<VCPVControl *>(pCadena->viewAt(1)));
    return qobject_cast<VCPVControlFormulario *>(pControl);
}

// --- Gestures -----------------------------------------------------------------------------------------------------------

static const QString szFormatoFecha = QStringLiteral("d/M/yyyy");

// Makes a value that suits the field and hasn't been used in this session. With m_nValor at 1000,
// a name becomes "Z1001", a limit "1001.25", a quantity "1001" and a date 28/9/2002, which is 1001
// days after 1/1/2000. The Z marks texts, and Escribe() and Pega() test for it.
QString tst_Dependiente::Valor(QString const &szCampo)
{
    m_nValor++;
    if (szCampo == "FECHA_ALTA")
        return QDate(2000, 1, 1).addDays(m_nValor).toString(szFormatoFecha);
    if (szCampo == "LIMITE")
        return QString::number(m_nValor) + ".25";
    return (szCampo == "CANTIDAD" || szCampo == "PRECIO" || szCampo == "TOTAL" ? "" : "Z") + QString::number(m_nValor);
}

// Converts a typed value into the text that Campos() gives for it later. Just the date differs: it
// is typed as 28/9/2002, but the database returns it in the format of VCDato.
static QString Guardado(QString const &szCampo, QString const &szValor)
{
    return szCampo == "FECHA_ALTA" ? VCDato(QDate::fromString(szValor, szFormatoFecha)).GetTexto() : szValor;
}

// The three ways of selecting are all text, one more character to the left, and nothing new. With
// each of them the character may come from a key, a long text from the clipboard or a character
// from an input method. An editor that deletes the selection before it refuses the input would
// lose the value, and Sesion() would then miss it.
void tst_Dependiente::TecleaLoQueNoCabe(QWidget *pEditor)
{
    const QString szLetra = QStringLiteral("王");
    const int nSobre = Azar(3), nComo = Azar(3);
    if (nSobre == 0)
        QTest::keyClick(pEditor, Qt::Key_A, Qt::ControlModifier);
    else if (nSobre == 1)
        QTest::keyClick(pEditor, Qt::Key_Left, Qt::ShiftModifier);
    if (nComo == 0) {
        QTest::sendKeyEvent(QTest::Click, pEditor, Qt::Key_unknown, szLetra, Qt::NoModifier);
    } else if (nComo == 1) {
        QApplication::clipboard()->setText(QString(300, 'X'));
        QTest::keyClick(pEditor, Qt::Key_V, Qt::ControlModifier);
    } else {                                              // with an input method
        // First comes unfinished input, which the editor shows without taking it over, then the
        // final character. An editor that checks just key presses would let it through.
        QInputMethodEvent letras("wang", {}), palabra;
        palabra.setCommitString(szLetra);
        QApplication::sendEvent(pEditor, &letras);
        QApplication::sendEvent(pEditor, &palabra);
    }
    Anota(QStringLiteral("    what has no place %1 %2").arg(nSobre).arg(nComo));
}

// Replaces the content of the editor that has the focus and notes what the database should contain
// later. The caller must have opened the right editor, as nothing here checks that it belongs to
// this place.
bool tst_Dependiente::Escribe(Lugar const &lugar, QString const &szValor)
{
    QApplication::setActiveWindow(m_cliente.Ventana());                      // a message box may have been active
    QWidget *pEditor = QApplication::focusWidget();
    if (!pEditor)
        return Anota("    no focus");
    // Selects the old content, so that the typed text replaces it instead of being added to it.
    QTest::keyClick(pEditor, Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(pEditor, szValor);
    // Numbers and dates are left out, and so are long texts, which have room for such input.
    if (szValor.startsWith('Z') && !EsTexto(lugar) && Azar(2))
        TecleaLoQueNoCabe(pEditor);
    // For instance, after Z1001 and then Z1002 in the same field, Z1001 may have been stored in
    // between but needn't be there at the end.
    for (Escrito &escrito : m_escritos)                   // marks older values in this place as replaced
        if (escrito.eDestino == eEnCurso && escrito.lugar.Texto() == lugar.Texto())
            escrito.eDestino = eLibre;
    m_escritos.append({lugar, Guardado(lugar.szCampo, szValor)});
    return Anota(QStringLiteral("    %1 = %2").arg(lugar.Texto(), szValor));
}

VCPVControlRejilla *tst_Dependiente::Rejilla() const
{
    // In a view with a form, the grid meant is the one with the lines of the order, so there is
    // none for clients.
    if (!SonFilas())                                      // by its name, as the client's field has a grid, too
        return Formulario() && m_bOrdenes ? Formulario()->findChild<VCPVControlRejilla *>("VISTA") : nullptr;
    VCPVControl *pControl = m_cliente.Ventana()->GetNumeroViews() ? m_cliente.Control() : nullptr;
    // Goes from the outer view to the part that contains the grid. Each cast gives null for
    // another kind of view, which leaves the control as it was; at the end null means that there
    // is no grid to edit now.
    if (auto *pCadena = qobject_cast<VCPVControlMultiVista *>(pControl))
        pControl = static_cast<VCPVControl *>(pCadena->viewAt(1));
    if (auto *pPaneles = qobject_cast<VCPVControlMultiPanel *>(pControl))
        pControl = pPaneles->GetPVCPanelActivo();
    if (auto *pAlternador = qobject_cast<VCPVControlAlternadorLista *>(pControl))
        pControl = pAlternador->indexDataViewActive() ? nullptr : static_cast<VCPVControl *>(pAlternador->dataViewActive());
    return qobject_cast<VCPVControlRejilla *>(pControl);
}

// Gives the gestures one way to reach cells, whether they are in a plain grid, in the advanced one
// or in the view of all fields. pAvanzada is set just for the advanced grid, whose focus is moved
// through its root view. Without cells all three pointers are null.
tst_Dependiente::Celdas tst_Dependiente::GetCeldas() const
{
    if (VCPVControlRejilla *pRejilla = Rejilla())
        return {pRejilla->GetVista(), pRejilla->GetModelo()};
    if (!m_cliente.Ventana()->GetNumeroViews())
        return {};
    if (auto *pAvanzada = qobject_cast<VCPVControlTitanGrid *>(m_cliente.Control()))
        return {pAvanzada->GetGrid(), pAvanzada->GetModelo(), pAvanzada->GetGrid()};
    if (auto *pCampos = m_cliente.Ventana()->GetCurrentView()->findChild<VCTabladirRunView *>())
        return {pCampos->GetVista(), pCampos->GetModelo()};
    return {};
}

// Opens a cell at random, types into it and perhaps leaves it by a key. Opening it can first make
// the grid store the row that was edited before, which may be refused. So the position is checked
// again before anything is typed.
bool tst_Dependiente::TecleaCelda()
{
    const Celdas celdas = GetCeldas();
    const int nFilas = celdas.pModelo ? int(celdas.pModelo->GetLista()->GetTabladir().GetCuenta()) : 0;
    if (!nFilas)
        return false;
    const int nFila = Azar(nFilas), nCampo = m_bOrdenes ? Azar(2) : Azar(nCampos);
    // In the lines of an order, the quantity is in column 2 and the price in column 3, so nCampo 1
    // leads to column 3. The grids of clients have their columns in the order of apszCampos.
    int nColumna = m_bOrdenes ? 2 + nCampo : nCampo;
    if (auto const *pCampos = qobject_cast<VCTabladirModel *>(celdas.pModelo)) {
        // The view of all fields has the columns of the table, so the field is looked up by its
        // name. The loop ends just because the table has this field.
        for (nColumna = 0; pCampos->GetMapCampo(nColumna)->GetIdentificador().GetTexto() != apszCampos[nCampo];)
            nColumna++;
    }
    if (VCPVControlRejilla *pRejilla = Rejilla()) {
        pRejilla->editItem(nFila, nColumna);
    } else {
        celdas.pVista->setFocus();
        if (celdas.pAvanzada) {
            celdas.pAvanzada->rootView()->setFocusedColumnIndex(nColumna);
            celdas.pAvanzada->rootView()->setFocusedRowIndex(nFila);
        } else {
            celdas.pVista->setCurrentIndex(celdas.pModelo->index(nFila, nColumna));
        }
        // In these views the editor may already open when the cell gets the focus. F2 is pressed
        // just if it hasn't.
        if (!celdas.HayEditor())
            ListasPrueba::Tecla(Qt::Key_F2);
    }
    QTest::qWait(1);                                      // if the last row can't be stored, its editor opens again
    const bool bAbre = QTest::qWaitFor([&] { return celdas.HayEditor(); }, 500);
    const QPoint actual = celdas.pAvanzada ? QPoint(celdas.pAvanzada->rootView()->focusedColumnIndex(), celdas.pAvanzada->rootView()->focusedRowIndex())
                                           : QPoint(celdas.pVista->currentIndex().column(), celdas.pVista->currentIndex().row());
    // If the row before was refused, its editor is open instead and the focus is still there.
    // Typing now would put the value into that row while the entry named another one.
    if (!bAbre || actual != QPoint(nColumna, nFila))
        return Anota("    doesn't open");
    // Read after the cell has opened, since storing the row before can change the list. The entry
    // must name the record that is in this row now.
    const quint32 nDir = celdas.pModelo->GetLista()->GetTabladir().GetDir(unsigned(nFila));
    const QString szCampo = m_bOrdenes ? (nCampo ? "PRECIO" : "CANTIDAD") : apszCampos[nCampo];
    Escribe({m_bOrdenes ? "LINEAS" : "CLIENTES", nDir, szCampo}, Valor(szCampo));
    static const Qt::Key aTeclas[] = {Qt::Key_Return, Qt::Key_Tab, Qt::Key_Down};
    // Leaves the cell with one of these keys, or keeps it open. In the view of all fields Down
    // isn't pressed, as it would change a number.
    if (const int n = Azar(5); n < (m_nVista == eTodosLosCampos ? 2 : 3)) {
        Anota(QStringLiteral("    ") + QKeySequence(aTeclas[n]).toString());
        ListasPrueba::Tecla(aTeclas[n]);
    }
    return true;
}

// Sorts or groups the advanced grid while a row is being edited. The editor must stay in the same row.
bool tst_Dependiente::Ordena()
{
    const Celdas celdas = GetCeldas();
    GridKit::GridViewBase *pVista = celdas.pAvanzada ? celdas.pAvanzada->rootView() : nullptr;
    // Needs a focused row and a last value that is still undecided. The next test makes sure that
    // this value belongs to the focused row, so that there really is an edit to disturb.
    if (!pVista || pVista->focusedRowIndex() < 0 || m_escritos.isEmpty() || m_escritos.last().eDestino != eEnCurso)
        return false;
    const quint32 nDir = celdas.pModelo->GetLista()->GetTabladir().GetDir(unsigned(pVista->focusedRowIndex()));
    if (m_escritos.last().lugar.nFicha != nDir)
        return false;
    const int nColumna = Azar(nCampos), nOtra = Azar(nCampos);
    if (Azar(2))
        pVista->getColumn(nColumna)->setSortOrder(Azar(2) ? GridKit::Ascending : GridKit::Descending);
    else
        pVista->groupBy(nColumna, pVista->getColumn(nColumna)->groupIndex() < 0 ? 0 : -1);
    QTest::qWait(1);
    Anota(QStringLiteral("    by %1").arg(apszCampos[nColumna]));
    // A message says that the row may have been refused. Then it isn't clear where the editor
    // should be, and nothing more is typed.
    if (!m_avisos.isEmpty())
        return true;
    // Opens another cell of what should be the same row and types there. The entry uses the record
    // number from before the sorting: if the focus had moved to another row, the value would
    // appear in another record and Sesion() would report it.
    celdas.pVista->setFocus();
    pVista->setFocusedColumnIndex(nOtra);
    ListasPrueba::Tecla(Qt::Key_F2);
    return celdas.HayEditor() ? Escribe({"CLIENTES", nDir, apszCampos[nOtra]}, Valor(apszCampos[nOtra])) : Anota("    doesn't open");
}

// Inserts a row and types one value in it. The record has no number before it is stored, so the
// entry gets 0 and Sesion() accepts any new record for it.
bool tst_Dependiente::NuevaFila()
{
    VCPVControlRejilla *pRejilla = Rejilla();
    if (!pRejilla)
        return false;
    pRejilla->GetVista()->setFocus();
    ListasPrueba::Tecla(Qt::Key_Insert);
    if (!pRejilla->GetModelo()->EsEdicionAlta() || !pRejilla->GetCurrentControlEdicion())
        return false;
    QApplication::setActiveWindow(m_cliente.Ventana());   // after a message no window is active
    if (m_bOrdenes) {
        // A line needs an article first, a code from 1 to 20. Two tabs then lead from the first
        // column to the quantity in column 2.
        QTest::keyClicks(QApplication::focusWidget(), QString::number(1 + Azar(20)));
        ListasPrueba::Tecla(Qt::Key_Tab);
        ListasPrueba::Tecla(Qt::Key_Tab);
        // The tabs can end the edit, for example if a handler or a refusal takes the focus away.
        // Without an editor, the quantity would go elsewhere.
        if (!pRejilla->GetCurrentControlEdicion())
            return Anota("    left");
        Escribe({"LINEAS", 0, "CANTIDAD"}, QString::number(++m_nValor));
    } else {
        Escribe({"CLIENTES", 0, "NAME"}, QStringLiteral("Z%1").arg(++m_nValor));
    }
    if (Azar(2))
        ListasPrueba::Tecla(Qt::Key_Return);
    return true;
}

// Pastes a text over the one being typed. May undo that at once.
bool tst_Dependiente::Pega()
{
    // Searches from the end for the latest value that is undecided. It must also be the one in the
    // focused line, or the pasted text would be noted for the wrong field.
    const auto it = std::find_if(m_escritos.rbegin(), m_escritos.rend(), [](Escrito const &escrito) { return escrito.eDestino == eEnCurso; });
    auto *pLinea = qobject_cast<QLineEdit *>(QApplication::focusWidget());
    if (it == m_escritos.rend() || !pLinea || !pLinea->text().contains(it->szValor))
        return false;
    // Copied because append() below may move the entries and make the iterator invalid. For the
    // same reason the old entry is changed before the new one is added.
    const Lugar lugar = it->lugar;
    const QString szValor = Valor(lugar.szCampo);
    // A text from a table or a document often ends in a tab or a new line. What follows the value
    // may be kept or cut off, as the comparison looks just at the beginning of the field.
    QApplication::clipboard()->setText(szValor + (szValor.startsWith('Z') ? "\tlargo\n" : ""));
    const QString szAntes = pLinea->text();
    QTest::keyClick(pLinea, Qt::Key_A, Qt::ControlModifier);
    QTest::keyClick(pLinea, Qt::Key_V, Qt::ControlModifier);
    // If the field refuses the text, the old value stays in place and its entry stays valid.
    if (pLinea->text() == szAntes)
        return Anota("    no room");
    // After undoing, the old value is back, so its entry remains undecided and the pasted one
    // isn't noted.
    if (Azar(3) == 0) {
        QTest::keyClick(pLinea, Qt::Key_Z, Qt::ControlModifier);
        return Anota("    undone");
    }
    it->eDestino = eLibre;
    m_escritos.append({lugar, Guardado(lugar.szCampo, szValor)});
    return Anota(QStringLiteral("    %1 = %2").arg(lugar.Texto(), szValor));
}

// Deletes a row. Clients with orders can't be deleted.
bool tst_Dependiente::Borra()
{
    VCPVControlRejilla *pRejilla = Rejilla();
    // At least one row is kept, so that the later gestures still find something to edit.
    if (!pRejilla || pRejilla->listSize() < 2)
        return false;
    const int nFila = Azar(pRejilla->listSize());
    const quint32 nDir = pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(unsigned(nFila));
    pRejilla->GetVista()->setFocus();
    pRejilla->GetVista()->setCurrentIndex(pRejilla->GetModelo()->index(nFila, 0));
    if (GetCeldas().HayEditor())                          // the key would clear the cell
        return Anota("    opens");
    // The clerk confirms in three cases of four. In the fourth the form is closed, and the row
    // must stay.
    m_bElimina = Azar(4);
    ListasPrueba::Tecla(Qt::Key_Delete);
    // The list is read again after the key: if the record is no longer in it, the row has been
    // deleted. This covers a refusal as well as a "no".
    const VCTabladir quedan = pRejilla->GetModelo()->GetLista()->GetTabladir();
    const bool bBorrada = std::find(quedan.begin(), quedan.end(), nDir) == quedan.end();
    Anota(QStringLiteral("    %1 %2").arg(nDir).arg(bBorrada ? "deleted" : "stays"));
    // Moving to the row made the grid leave the one edited before, which may have been stored or
    // dropped.
    Acaba(eLibre);
    if (bBorrada) {
        const Lugar lugar {m_bOrdenes ? "LINEAS" : "CLIENTES", nDir, QString()};
        m_borradas.insert({lugar.szTabla, nDir});
        // The record was deleted before and has come back, or it is one that he has just added.
        for (Escrito &escrito : m_escritos)
            if (escrito.lugar.Texto() == lugar.Texto() || !escrito.lugar.nFicha)
                escrito.eDestino = eLibre;
        // An empty field marks the deletion of the whole record. In a grid it takes effect at
        // once; in an order it waits for "Aceptar" or "Cancelar", like the typed values. After a
        // cancel the line must still be there.
        m_escritos.append({lugar, QString(), SonFilas() ? eAceptado : eEnCurso});
    }
    return true;
}

// Breaks the connection during the next calls, in the middle of the request or of the reply.
bool tst_Dependiente::FallaLinea()
{
    const bool bRespuesta = Azar(2);
    const int nBytes = 1 + Azar(bRespuesta ? 40 : 400), nVeces = 1 + Azar(3);
    m_cliente.m_pLinea->Corta(bRespuesta, nBytes, nVeces);
    return Anota(QStringLiteral("    %1 times, byte %2 of the %3").arg(nVeces).arg(nBytes).arg(bRespuesta ? "answer" : "call"));
}

// Drops the row that is being typed. Pressing Esc a second time would leave the cell.
bool tst_Dependiente::Escapa()
{
    const Celdas celdas = GetCeldas();
    if (!celdas.pVista || !celdas.HayEditor())
        return false;
    ListasPrueba::Tecla(Qt::Key_Escape);
    Acaba(eLibre);                                        // rows that were left before are stored
    return true;
}

// Another program changes a client. In the sample data, codes and record numbers are the same.
bool tst_Dependiente::OtroCambia()
{
    if (m_bOrdenes)
        return false;
    const quint32 nFicha = m_nPrimera + unsigned(Azar(3));
    const char *pszCampo = apszCampos[Azar(nCampos)];
    const QString szValor = Valor(pszCampo);
    if (m_cliente.OtroClienteCambia({"CLIENTES", QString::number(nFicha), pszCampo, szValor}) != 0)
        return Anota("    refused");
    // Already stored, so it must be there at the end unless a later value for the same field
    // replaces it. If the clerk's program writes back an old value of this field, it is reported.
    m_escritos.append({{"CLIENTES", nFicha, pszCampo}, Guardado(pszCampo, szValor), eAceptado, true});
    Anota(QStringLiteral("    %1 = %2").arg(m_escritos.last().lugar.Texto(), szValor));
    return true;
}

// Another program deletes a line of the open order. One line must remain, and a row that isn't
// stored yet has the number 0 and can't be deleted from outside.
bool tst_Dependiente::OtroBorra()
{
    VCPVControlRejilla *pRejilla = m_bOrdenes ? Rejilla() : nullptr;
    if (!pRejilla || pRejilla->listSize() < 2)
        return false;
    const quint32 nDir = pRejilla->GetModelo()->GetLista()->GetTabladir().GetDir(unsigned(Azar(pRejilla->listSize())));
    if (!nDir || m_cliente.OtroClienteBorra("LINEAS", nDir) != 0)
        return Anota("    refused");
    Anota(QStringLiteral("    LINEAS %1").arg(nDir));
    // From now on the fields of this line aren't checked. If the clerk saves the order afterwards,
    // the line may come back or not.
    m_borradas.insert({"LINEAS", nDir});
    for (Escrito &escrito : m_escritos)                   // the line may have been new, or already deleted and restored
        if (!escrito.lugar.nFicha || (escrito.lugar.nFicha == nDir && escrito.lugar.szCampo.isEmpty()))
            escrito.eDestino = eLibre;
    return true;
}

// Types into a field of a client's form. The controls have the name of the field after ED_; a
// missing one ends the test, since the form then no longer fits apszCampos.
bool tst_Dependiente::TecleaCampo()
{
    VCPVControlFormulario *pFormulario = Formulario();
    if (!pFormulario || m_bOrdenes)
        return false;
    char const *pszCampo = apszCampos[Azar(nCampos)];
    auto *pControl = pFormulario->findChild<QWidget *>(QStringLiteral("ED_") + pszCampo);
    if (!pControl)
        qFatal("no control for %s", pszCampo);
    if (!pControl->isVisible())                           // the limit is hidden for inactive clients
        return false;
    pControl->setFocus();
    QTest::qWait(1);                                      // the focus must not return to the previous field
    Escribe({"CLIENTES", pFormulario->GetFicha()->GetDir(), pszCampo}, Valor(pszCampo));
    if (Azar(2))
        ListasPrueba::Tecla(Qt::Key_Tab);
    return true;
}

// Types a value that is stored apart from the record: its long text, or the client's tax
// data. Adds these if there are none.
bool tst_Dependiente::TecleaPagina()
{
    VCPVControlFormulario *pFormulario = Formulario();
    // An order without a record number isn't stored yet, and its page is left alone.
    if (!pFormulario || (m_bOrdenes && !pFormulario->GetDir()))
        return false;
    const bool bFiscales = !m_bOrdenes && Azar(2);
    if (m_nVista == eOrdenYCliente)
        return false;
    const VCIdentificadorPrimario idPaginas("PAGINAS"), idPagina(bFiscales ? "S_EXTENSIONES1" : m_bOrdenes ? "S_OBSERVACIONES" : "S_NOTAS");
    // The button on the second tab adds the page with the tax data, which a client may not have
    // yet. Without it there would be no field to type in.
    if (bFiscales && !pFormulario->IsEnabledSubFormulario(idPaginas, idPagina))
        static_cast<QAbstractButton *>(static_cast<QTabWidget *>(pFormulario->GetControl(idPaginas))->tabBar()->tabButton(1, QTabBar::RightSide))->click();
    QCoreApplication::processEvents();                    // adds the page
    pFormulario->ActivateSubFormulario(idPaginas, idPagina);
    VCPVControlFormulario *pPagina = pFormulario->GetSubFormulario(idPaginas, idPagina);
    QWidget *pControl = bFiscales ? pPagina->findChild<QWidget *>("ED_IBAN") : pPagina->findChild<QAbstractScrollArea *>();
    if (!pControl || !pControl->isVisible() || !pControl->isEnabled())
        return Anota("    not there");
    pControl->setFocus();
    const quint32 nDir = pFormulario->GetDir();
    const QString szValor = QStringLiteral("Z%1").arg(++m_nValor);
    // Tax data are a record of their own, found by the code of the client, which is the same as
    // the record number in the sample data. If the client has none yet, BuscaFicha() returns 0 and
    // the entry stands for a new record.
    if (bFiscales)
        return Escribe({"FISCALES", BuscaFicha("FISCALES", QString::number(nDir), LeeAlmacenado(m_cliente.m_servidor)), "IBAN"}, szValor);
    return Escribe({m_bOrdenes ? "ORDENES" : "CLIENTES", nDir, m_bOrdenes ? "OBSERVACIONES" : "NOTAS"}, szValor);
}

// Creates a client and selects him in the order. Another program may delete him or change
// his code before the order is saved.
bool tst_Dependiente::EligeCliente()
{
    VCPVControlFormulario *pFormulario = m_bOrdenes ? Formulario() : nullptr;
    auto *pControl = pFormulario ? pFormulario->findChild<QWidget *>("ED_NAME") : nullptr;
    if (!pControl)
        return false;
    VCMapObjeto const *pTabla = ListasPrueba::Objeto(T::Tabla, "CLIENTES");
    VCClientFicha cliente(m_cliente.m_pCliente->m_pRaiz, pTabla->GetFullID());
    const QString szNombre = QStringLiteral("Z%1").arg(++m_nValor);
    cliente.SetCampo(GetNumeroCampoNombre(pTabla), szNombre);
    if (!cliente.Agregar(0)) {
        // The client may be stored: perhaps only the reply was lost.
        m_escritos.append({{"CLIENTES", 0, "NAME"}, szNombre, eLibre, true});
        return Anota("    refused");
    }
    QString szCodigo;
    cliente.m_pRegistro->GetCampoCodigo(szCodigo);
    const unsigned int nDir = cliente.GetDir();
    m_escritos.append({{"CLIENTES", nDir, "NAME"}, szNombre, eLibre, true});
    QApplication::setActiveWindow(m_cliente.Ventana());
    pControl->setFocus();
    // Types the name of the new client, which is unique, so the field can find just this one. In
    // half of the cases the field is left by Tab; otherwise the input is still unfinished when the
    // next gesture comes.
    if (QWidget *pEditor = QApplication::focusWidget()) {
        QTest::keyClick(pEditor, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pEditor, szNombre);
        QApplication::setActiveWindow(m_cliente.Ventana());                  // a handler's message may have been active
        pControl->setFocus();                             // without a window manager nothing else does so
        if (Azar(2))
            ListasPrueba::Tecla(Qt::Key_Tab);
    }
    Anota(QStringLiteral("    %1, %2").arg(szNombre, szCodigo));
    for (Escrito &escrito : m_escritos)                   // a new client resets the car and the total
        if (escrito.lugar.szTabla == "ORDENES" && !EsTexto(escrito.lugar))
            escrito.eDestino = eLibre;
    // In panels the result is uncertain: without a screen, the list below the field takes the keys.
    m_escritos.append({{"ORDENES", pFormulario->GetDir(), "CLIENTES"}, QString(), m_nVista == ePaneles ? eLibre : eEnCurso, false, nDir});
    // In one case of five the client is deleted and in another one he gets a new code, such as
    // 101005 when m_nValor is 1005. Codes above 100000 are kept apart from those of the sample
    // data.
    const int n = Azar(5);
    if (n == 1 && m_cliente.OtroClienteBorra("CLIENTES", nDir) == 0)
        Anota("    deleted");
    if (n == 2 && m_cliente.OtroClienteCambia({"CLIENTES", szCodigo, "ID", QString::number(100000 + m_nValor)}) == 0)
        Anota("    has another code");
    return true;
}

// Reads what others have changed, as the program does every few seconds.
bool tst_Dependiente::Refresca()
{
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    m_cliente.Control()->Refrescar();
    return Anota("    heard of it");
}

static const VCIdentificadorPrimario idCliente("CLIENTES");

// Creates a car with the code m_nValor for this client. Returns its record number; 0 if that fails.
quint32 tst_Dependiente::NuevoCoche(QString const &szCliente)
{
    VCMapObjeto const *pTabla = ListasPrueba::Objeto(T::Tabla, "VEHICULOS");
    VCClientFicha coche(m_cliente.m_pCliente->m_pRaiz, pTabla->GetFullID());
    coche.SetCampo(pTabla->LocalizaIdObjeto(T::Campo, idCliente), szCliente);
    coche.SetCampo(GetNumeroCampoCodigo(pTabla), QString::number(++m_nValor));
    return coche.Agregar(0) ? coche.GetDir() : 0;
}

// Creates a car for the order's client and selects it in the order.
bool tst_Dependiente::EligeCoche()
{
    VCPVControlFormulario *pFormulario = m_bOrdenes ? Formulario() : nullptr;
    auto *pControl = pFormulario ? pFormulario->findChild<QWidget *>("ED_ID") : nullptr;
    if (!pControl)
        return false;
    QApplication::setActiveWindow(m_cliente.Ventana());
    pControl->setFocus();                                 // also ends the input of the client
    Refresca();
    // Asks the form which client the order has at this moment, because the choice of a client may
    // have been refused. The next lines then read his record from the database: he may have been
    // deleted, or have a code that the form doesn't know yet.
    VCFicha const *pCliente = pFormulario->GetFicha()->TicarMaestro(idCliente);
    const quint32 nCliente = pCliente ? pCliente->GetDir() : 0;
    const QByteArray guardado = LeeAlmacenado(m_cliente.m_servidor).value({"CLIENTES", nCliente});
    if (guardado.isEmpty())
        return Anota("    no client");
    const QString szCliente = Campos("CLIENTES", nCliente, guardado).value({"CLIENTES", nCliente, "ID"});
    const quint32 nCoche = NuevoCoche(szCliente);
    if (!nCoche)
        return Anota("    refused");
    Escribe({"ORDENES", pFormulario->GetDir(), "VEHICULOS"}, QString::number(m_nValor));
    // Turns the typed code into a link, so that at the end the order must contain the code that
    // this car has by then.
    m_escritos.last().nMaestro = nCoche;
    if (m_nVista == ePaneles)
        m_escritos.last().eDestino = eLibre;              // as in EligeCliente()
    ListasPrueba::Tecla(Qt::Key_Tab);                     // selects the car before others change its client
    return true;
}

// Types the order's total, which the client would preset, or the client's phone.
bool tst_Dependiente::TecleaPedido()
{
    VCPVControlFormulario *pFormulario = m_nVista == eOrdenYCliente ? Formulario() : nullptr;
    if (!pFormulario)
        return false;
    const bool bTelefono = Azar(2);
    pFormulario->findChild<QWidget *>(bTelefono ? "ED_TELEFONO" : "ED_TOTAL")->setFocus();
    if (!bTelefono)
        return Escribe({"ORDENES", pFormulario->GetDir(), "TOTAL"}, Valor("TOTAL"));
    VCFicha const *pCliente = pFormulario->GetFicha()->TicarMaestro(idCliente);
    // The phone is shown in the order but belongs to the client, so it is expected in his record.
    return pCliente ? Escribe({"CLIENTES", pCliente->GetDir(), "TELEFONO"}, Valor("TELEFONO")) : Anota("    no client");
}

// A colleague changes the client or the car of an order that isn't locked.
bool tst_Dependiente::CorrigeOrden(quint32 nOrden, char const *pszPuntero, QString const &szCodigo)
{
    VCMapObjeto const *pTabla = ListasPrueba::Objeto(T::Tabla, "ORDENES");
    VCClientFicha orden(m_cliente.m_pCliente->m_pRaiz, pTabla->GetFullID());
    if (!orden.Leer(nOrden))
        return false;
    orden.m_bLimpiarPunterosHijos = true;
    orden.SetCampo(pTabla->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario(pszPuntero)), szCodigo);
    for (Escrito &escrito : m_escritos)                   // the clerk's value may be replaced
        if (escrito.nMaestro && escrito.eDestino == eAceptado && escrito.lugar.nFicha == nOrden)
            escrito.eDestino = eLibre;
    // Lets Sesion() accept another client or car in this order. For that nMaestro just has to
    // differ from 0; as the entry is eLibre, its value is never demanded.
    m_escritos.append({{"ORDENES", nOrden, "CLIENTES"}, QString(), eLibre, true, nOrden});
    // The change is stored here, inside the expression for the diary. The line can't be dropped
    // without losing the write.
    return Anota(QStringLiteral("    %1 %2 = %3").arg(nOrden).arg(pszPuntero, szCodigo) + (orden.ModificarNoAsegurada() ? "" : ", refused"));
}

// A colleague gives the open order another client, or another car of the same client.
bool tst_Dependiente::OtroCorrige()
{
    const quint32 nOrden = m_nVista == eOrdenYCliente && Formulario() ? Formulario()->GetDir() : 0;
    if (!nOrden)
        return false;
    // Read from the database, as a new car must belong to the client that the stored order has,
    // not to one that the clerk has just chosen.
    const QString szCliente = Campos("ORDENES", nOrden, LeeAlmacenado(m_cliente.m_servidor).value({"ORDENES", nOrden})).value({"ORDENES", nOrden, "CLIENTES"});
    if (Azar(2))
        CorrigeOrden(nOrden, "CLIENTES", QString::number(1 + Azar(200)));
    else if (NuevoCoche(szCliente))
        CorrigeOrden(nOrden, "VEHICULOS", QString::number(m_nValor));
    // In two cases of three the clerk's program hears of the change before the next gesture.
    // Otherwise it goes on with the old record and must find out when it saves.
    return Azar(3) ? Refresca() : true;
}

// Another program changes the client of the open order. The clerk's program may notice it at once, or not yet. Only clients
// that were created in this session get another code, as that changes all their records.
bool tst_Dependiente::OtroCambiaMaestro()
{
    VCPVControlFormulario *pFormulario = m_bOrdenes ? Formulario() : nullptr;
    VCFicha const *pCliente = pFormulario ? pFormulario->GetFicha()->TicarMaestro(idCliente) : nullptr;
    if (!pCliente)
        return false;
    const Lugar nombre {"CLIENTES", pCliente->GetDir(), "NAME"};
    // EligeCliente() notes the name of each client that it creates. Such an entry is how a client
    // of this session is recognised, and just then is "ID" among the three fields to choose from.
    const bool bNuevo = std::any_of(m_escritos.begin(), m_escritos.end(), [&](Escrito const &escrito) { return escrito.lugar.Texto() == nombre.Texto(); });
    const QString szCampo = QStringList {"TELEFONO", "LIMITE", "ID"}.at(Azar(bNuevo ? 3 : 2));
    const QString szValor = szCampo == "ID" ? QString::number(100000 + ++m_nValor) : Valor(szCampo);
    QString szCodigo;
    pCliente->m_pRegistro->GetCampoCodigo(szCodigo);
    if (m_cliente.OtroClienteCambia({"CLIENTES", szCodigo, szCampo, szValor}) != 0)
        return Anota("    refused");
    Anota(QStringLiteral("    %1 %2 = %3").arg(szCodigo, szCampo, szValor));
    // A new code needs no entry of its own: the links read the code of their master at the end,
    // and Huerfanas() finds the records that still have the old one.
    if (szCampo != "ID")
        m_escritos.append({{"CLIENTES", nombre.nFicha, szCampo}, szValor, eAceptado, true});
    return Azar(3) ? Refresca() : true;
}

// Decides the fate of the values that are still open. If the gesture has caused a message, they
// get eSiAvisa instead, because the program may have refused to store them. Values that were
// settled before keep their state.
void tst_Dependiente::Acaba(EDestino eDestino, EDestino eSiAvisa)
{
    for (Escrito &escrito : m_escritos)
        if (escrito.eDestino == eEnCurso)
            escrito.eDestino = m_avisos.isEmpty() ? eDestino : eSiAvisa;
}

// Clicks the button as its shortcut does: without setting the focus to it.
bool tst_Dependiente::Pulsa(char const *pszBoton, EDestino eDestino)
{
    QAbstractButton *pBoton = Formulario() ? Boton(Formulario(), pszBoton) : nullptr;
    if (!pBoton)
        return false;
    pBoton->click();
    QTest::qWait(20);
    Acaba(eDestino);
    return true;
}

bool tst_Dependiente::Pasa()
{
    // A single form has no other record to go to. In the other views one of the three records is
    // selected, in a multiview through its first part, the list.
    VCPVControl *pControl = m_nVista <= eOrdenNueva || !m_cliente.Ventana()->GetNumeroViews() ? nullptr : m_cliente.Control();
    if (!pControl || m_nVista == eRejilla)
        return false;
    m_eRespuesta = Azar(2) ? QMessageBox::Yes : QMessageBox::No;
    if (auto *pAlternador = qobject_cast<VCPVControlAlternadorLista *>(pControl))
        pAlternador->activateNextDataView();
    if (auto *pCadena = qobject_cast<VCPVControlMultiVista *>(pControl))
        pControl = static_cast<VCPVControl *>(pCadena->viewAt(0));
    pControl->SetCurrentPundir(unsigned(Azar(3)));
    QTest::qWait(20);
    Acaba(eLibre);                                        // each kind of view treats changes differently
    return true;
}

// A menu command for the active list, which stores the open row first.
bool tst_Dependiente::Parte()
{
    VCVentanaCliente *pVentana = m_cliente.Ventana();
    const int nVistas = pVentana->GetNumeroViews();
    if (!nVistas || !m_cliente.Control())
        return false;
    pVentana->RunComando(EMIComandoAction::ListaPartir);
    // Success shows in the number of views, as the command opens one for the new list. That view
    // is closed below, so the following gestures work in the same view as before.
    const bool bPartida = pVentana->GetNumeroViews() > nVistas;              // false for a new row
    Acaba(bPartida && SonFilas() ? eAceptado : eLibre);
    if (!bPartida)
        return Anota("    nothing");
    pVentana->closeView(pVentana->GetCurrentView());
    return true;
}

bool tst_Dependiente::Quita()
{
    if (!m_cliente.Ventana()->GetNumeroViews() || !m_cliente.Control())
        return false;
    m_cliente.Ventana()->RunComando(EMIComandoAction::ListaQuitarSeleccionado);
    // Taking a row out of the list doesn't delete its record. In a grid the open row is stored
    // first, so its value is expected at the end.
    Acaba(SonFilas() ? eAceptado : eLibre);
    return true;
}

bool tst_Dependiente::Suelta()
{
    VCPVControlRejilla *pRejilla = SonFilas() ? Rejilla() : nullptr;
    if (!pRejilla)
        return false;
    // Builds the data of a drag: the table first and then the list of records, in the order in
    // which the program reads them. Numbers 0 to 2 after m_nPrimera are clients that the list was
    // opened with, 3 to 5 are others.
    QByteArray imagen;
    VCFlujo flujo(&imagen, QIODevice::WriteOnly);
    VCTabladir una;
    una.Add(m_nPrimera + unsigned(Azar(6)));
    ListasPrueba::Objeto(T::Tabla, "CLIENTES")->GetFullID().SaveBinary(flujo);
    una.SaveBinary(flujo);
    QMimeData datos;
    datos.setData("pvc/items", imagen);
    if (!ListasPrueba::Suelta(&datos, pRejilla, QPoint(50, 50)))
        return Anota("    refused");
    Acaba(eAceptado);
    return true;
}

bool tst_Dependiente::ModificaCampo()
{
    VCPVControlLista *pLista = SonFilas() && m_cliente.Ventana()->GetNumeroViews() ? m_cliente.Lista() : nullptr;
    pLista = pLista ? pLista->GetListaActiva() : nullptr;
    if (!pLista || !pLista->listSize())
        return false;
    m_szModificado = QStringLiteral("Z%1").arg(++m_nValor);
    m_eRespuesta = QMessageBox::Yes;                      // "No" leads back to the dialog
    m_cliente.Ventana()->RunComando(EMIComandoAction::ListaModificarCampo);
    // Must come before the new entries: it settles the values of the open row, which the command
    // stores first, while the entries below get their state directly.
    Acaba(eAceptado);
    // The command changes the phone of each client in the list, so each gets an entry with the
    // same value. A message may mean that some were skipped, and then none is demanded.
    const VCTabladir fichas = pLista->GetLista()->GetTabladir();
    for (const unsigned int nDir : fichas)
        m_escritos.append({{"CLIENTES", nDir, "TELEFONO"}, m_szModificado, m_avisos.isEmpty() ? eAceptado : eLibre});
    return Anota("    " + m_szModificado);
}

// Opens the same records in another tab, or changes tabs. An open editor in the first tab stays open.
bool tst_Dependiente::OtraPestana()
{
    VCVentanaCliente *pVentana = m_cliente.Ventana();
    if (!pVentana->GetNumeroViews())
        return false;
    if (pVentana->GetNumeroViews() > 1)
        pVentana->nextView();
    else
        Abre();
    QTest::qWait(1);
    Acaba(eLibre);
    return true;
}

bool tst_Dependiente::Reinicia()
{
    // Restarting takes time, so three times in four it gives way to another gesture.
    if (Azar(4))
        return false;
    m_cliente.m_servidor.Mata();
    if (!m_cliente.m_servidor.Empieza())
        qFatal("no server");
    // Values that are still being typed may be lost with the server. Accepted ones keep their
    // state: they must have survived the kill.
    for (Escrito &escrito : m_escritos)
        if (escrito.eDestino == eEnCurso)
            escrito.eDestino = eLibre;
    return true;
}

bool tst_Dependiente::Cierra()
{
    const bool bGuarda = Azar(2);
    m_eRespuesta = bGuarda ? QMessageBox::Yes : QMessageBox::No;
    Anota(bGuarda ? "    yes" : "    no");
    m_cliente.CierraVistas();
    // After "no" the values of a form are free and not cancelled, because an order may have been
    // stored before the question.
    Acaba(bGuarda || SonFilas() ? eAceptado : eLibre);                    // only forms ask whether to save; grids store their rows
    return true;
}

// --- Sessions -----------------------------------------------------------------------------------------------------------

QStringList tst_Dependiente::Sesion(QVector<quint32> const &gestos)
{
    m_escritos.clear();
    m_borradas.clear();
    m_diario.clear();
    if (m_nValor > 90000)
        m_nValor = 1000;
    m_aLaVista.clear();
    PonManejadores();
    const Almacenado antes = LeeAlmacenado(m_cliente.m_servidor);
    for (const quint32 nGesto : gestos) {
        // Since each gesture has its own seed, alAzar() can leave one out and the others still
        // draw the same numbers. They may act differently if the program is in another state.
        m_azar.seed(nGesto);
        m_avisos.clear();
        m_eRespuesta = QMessageBox::Yes;
        if (!m_cliente.Ventana()->GetNumeroViews())
            Abre();
        QApplication::setActiveWindow(m_cliente.Ventana());                  // as a window manager would
        // Draws until a gesture is possible in the present state, at most 20 times. The name is
        // written first, for a test that hangs, and removed again if the gesture did nothing.
        for (int n = 0; n < 20; n++) {
            Gesto const &gesto = s_gestos.at(Azar(s_gestos.size()));
            Anota(gesto.pszNombre);
            if ((this->*gesto.pHace)())
                break;
            m_diario.removeLast();
        }
        if (!m_avisos.isEmpty())
            Acaba(eLibre);
    }
    m_avisos.clear();
    // Sets the cut back, because what follows must be able to save and close.
    m_cliente.m_pLinea->Corta(false, 0, 0);
    if (const int n = Azar(3)) {                          // accepts or cancels what is still open, or leaves it open
        Anota(n == 1 ? "accept" : "cancel");
        n == 1 ? Acepta() : Cancela();
    }
    Cierra();
    // Answering "discard" gets rid of rows that the server refuses. After three rounds with a view
    // still open, the session gives up before the comparison, and alAzar() can't repeat it.
    for (int n = 0; m_cliente.Ventana()->GetNumeroViews(); n++) {        // in the end, discards what can't be saved
        if (n == 3)
            return {"a view doesn't close"};
        QTest::qWait(1);                                  // the editor of a refused row opens again
        Cancela();
        m_eRespuesta = QMessageBox::Discard;
        m_cliente.CierraVistas();
    }

    const Almacenado ahora = LeeAlmacenado(m_cliente.m_servidor);
    for (Escrito &escrito : m_escritos) {
        // For a link such as ORDENES 12 VEHICULOS, the field name is also the table in which the
        // master is found. If the master has been deleted, nothing can be demanded of the link.
        const QString szTabla = escrito.lugar.szCampo;    // a link has the name of its table
        const QByteArray maestro = escrito.nMaestro ? ahora.value({szTabla, escrito.nMaestro}) : QByteArray();
        if (escrito.nMaestro)
            escrito.szValor = Campos(szTabla, escrito.nMaestro, maestro).value({szTabla, escrito.nMaestro, "ID"});
        if (escrito.nMaestro && maestro.isEmpty())
            escrito.eDestino = eLibre;
    }
    // Orphans that were there before the session aren't its fault and are removed from the list.
    QStringList faltas = Huerfanas(ahora);
    if (!faltas.isEmpty()) {
        for (QString const &szDeAntes : Huerfanas(antes))
            faltas.removeAll(szDeAntes);
    }
    for (QString const &szFallido : qAsConst(m_aLaVista))
        faltas += szFallido + ": seen by others while its handler's error is on screen";
    // First direction: each field that differs must be explained by something that was typed or
    // changed on purpose. This finds values in the wrong record and cancelled ones that were
    // stored.
    const auto cambios = Diferencias(antes, ahora);
    for (auto it = cambios.begin(); it != cambios.end(); ++it) {
        if (m_borradas.contains({it.key().szTabla, it.key().nFicha}))
            continue;
        const bool bNueva = !antes.contains({it.key().szTabla, it.key().nFicha});
        // In a new record just the quantity, the order, the name and the IBAN are checked, as the
        // program fills the other fields itself.
        if (it.key().szCampo == "TOTAL" || it.key().szCampo == "IMPORTE" || (bNueva && it.key().szCampo != "CANTIDAD" && it.key().szCampo != "ORDENES" && it.key().szCampo != "NAME" && it.key().szCampo != "IBAN"))
            continue;                                     // these fields are computed
        if (it.key().szTabla == "ORDENES" && (it.key().szCampo == "CLIENTES" || it.key().szCampo == "VEHICULOS")) {
            if (std::none_of(m_escritos.begin(), m_escritos.end(), [&](Escrito const &escrito) {
                    return escrito.nMaestro && (bNueva || escrito.lugar.nFicha == it.key().nFicha);
                }))
                faltas += QStringLiteral("%1: \"%2\" became \"%3\"").arg(it.key().Texto(), it->first, it->second);
            continue;                                     // the master is checked below
        }
        if (bNueva && it.key().szCampo == "ORDENES") {
            // The order must be new, or one of those shown.
            const unsigned int nOrden = BuscaFicha("ORDENES", it->second, ahora);
            // With m_nPrimera at 40, a new line may belong to the orders 40 to 42 or to one that
            // was added in the session. A line in order 50 would mean that it was stored with the
            // wrong master.
            if (!nOrden || (antes.contains({"ORDENES", nOrden}) && (nOrden < m_nPrimera || nOrden > m_nPrimera + 2)))
                faltas += it.key().Texto() + ": of another order, " + it->second;
            continue;
        }
        const bool bTexto = EsTexto(it.key());            // true: the record contains only a reference to the text
        const bool bSuyo = std::any_of(m_escritos.begin(), m_escritos.end(), [&](Escrito const &escrito) {
            // For an entry without a record number any new record will do. A value matches by its
            // beginning, and a long text by its field alone, since the snapshot has no text to
            // compare.
            return escrito.eDestino != eCancelado && escrito.lugar.szCampo == it.key().szCampo
                && (escrito.lugar.nFicha == it.key().nFicha || (bNueva && !escrito.lugar.nFicha)) && (bTexto || it->second.startsWith(escrito.szValor));
        });
        if (!bSuyo)
            faltas += QStringLiteral("%1: \"%2\" became \"%3\"").arg(it.key().Texto(), it->first, it->second);
    }
    // Second direction: what was accepted must be in the database.
    for (int n = 0; n < m_escritos.size(); n++) {
        Escrito const &escrito = m_escritos.at(n);
        if (escrito.lugar.szCampo.isEmpty()) {
            const QPair<QString, quint32> ficha(escrito.lugar.szTabla, escrito.lugar.nFicha);
            const bool bHay = ahora.contains(ficha);
            // An accepted deletion must have removed the record, and a cancelled one must have
            // left it. A record that was added in this session may be gone after a cancel, so then
            // it must also have been there before.
            if (escrito.eDestino == (bHay ? eAceptado : eCancelado) && (bHay || antes.contains(ficha)))
                faltas += escrito.lugar.Texto() + (bHay ? ": deleted and still stored" : ": not deleted and gone");
            continue;
        }
        if (escrito.eDestino != eAceptado || m_borradas.contains({escrito.lugar.szTabla, escrito.lugar.nFicha}))
            continue;
        // A later value may have replaced this one.
        bool bEsta = std::any_of(m_escritos.begin() + n + 1, m_escritos.end(), [&](Escrito const &otro) {
            const auto nueva = [&](Lugar const &lugar) { return !antes.contains({lugar.szTabla, lugar.nFicha}); };
            // In a record that existed before, the numbers must be equal. For new ones, a later
            // entry counts if it has a number, as the row may have got it when it was stored. Two
            // entries with 0 don't replace each other, because they may be two different rows.
            return otro.lugar.szCampo == escrito.lugar.szCampo && otro.eDestino != eCancelado
                && (nueva(otro.lugar) ? nueva(escrito.lugar) && otro.lugar.nFicha : otro.lugar.nFicha == escrito.lugar.nFicha);
        });
        // Reads the long text through another client, which needs the code of the record and not
        // its number. If the entry has no number, each record that is new is tried until one
        // contains the text.
        for (auto it = ahora.begin(); it != ahora.end() && EsTexto(escrito.lugar) && !bEsta; ++it) {
            auto const &[szTabla, nFicha] = it.key();
            if (szTabla != escrito.lugar.szTabla || (escrito.lugar.nFicha ? nFicha != escrito.lugar.nFicha : antes.contains(it.key())))
                continue;
            const QString szCodigo = Campos(szTabla, nFicha, *it).value({szTabla, nFicha, "ID"});
            bEsta = m_cliente.OtroClienteLee({szTabla, szCodigo, escrito.lugar.szCampo}).contains(escrito.szValor);
        }
        // The record number isn't compared here, as it may have been unknown when the value was
        // typed. That the value is in the right record was checked in the first direction.
        for (auto it = cambios.begin(); it != cambios.end(); ++it)
            bEsta |= it.key().szTabla == escrito.lugar.szTabla && it.key().szCampo == escrito.lugar.szCampo && it->second.startsWith(escrito.szValor);
        // Another value that was typed in this field may be stored instead: with eLibre that isn't certain.
        for (Escrito const &otro : qAsConst(m_escritos))
            bEsta |= &otro != &escrito && otro.eDestino == eLibre && otro.lugar.Texto() == escrito.lugar.Texto();
        if (!bEsta)
            faltas += escrito.lugar.Texto() + ": accepted and not stored, " + escrito.szValor;
    }
    return faltas;
}

void tst_Dependiente::alAzar()
{
    QFETCH(quint32, semilla);
    QVERIFY2(!m_cliente.Ventana()->GetNumeroViews(), "the session before has left its view open");
    std::mt19937 azar(semilla);
    // Twelve seeds in a row thus cover all twelve views.
    m_nVista = int(semilla % std::size(apszVistas));      // each view in turn
    // Two views exist just for orders, and the views with rows show clients. In the remaining ones
    // two sessions of three use orders.
    m_bOrdenes = m_nVista == eOrdenNueva || m_nVista == eOrdenYCliente || (azar() % 3 && !SonFilas());
    // Draws from 2 to 8 as the basis for the number of gestures. The vector is then filled with
    // one seed for each.
    QVector<quint32> gestos(AlAzar::Veces(int(2 + azar() % 7)));
    std::generate(gestos.begin(), gestos.end(), azar);
    // Sesion() clears the diary, so this line is seen just when steps are printed at once. The
    // message at the end repeats it.
    Anota(QStringLiteral("%1 of %2").arg(apszVistas[m_nVista], m_bOrdenes ? "orders" : "clients"));
    const auto sesion = [&] {
        // Each repetition starts at other records, because the session before has already changed
        // its own. The first is at most 397 for orders and 197 for clients, so the three go up to
        // 399 and 199.
        m_nPrimera = 1 + azar() % (m_bOrdenes ? 397 : 197);
        return Sesion(gestos);
    };
    QStringList faltas = sesion(), diario = m_diario;
    if (faltas.isEmpty())
        return;
    // Repeats the session with fewer gestures, to report only those that cause the fault.
    for (int n = gestos.size() - 1; n >= 0 && !m_cliente.Ventana()->GetNumeroViews(); n--) {
        const quint32 nGesto = gestos.takeAt(n);
        const QStringList menos = sesion();
        if (menos.isEmpty()) {
            gestos.insert(n, nGesto);
        } else {
            // Keeps the faults and the diary of the shortest session that failed so far, which the
            // message below prints.
            faltas = menos;
            diario = m_diario;
        }
    }
    QFAIL(qPrintable(QStringLiteral("%1 of %2\n%3\n  => %4").arg(apszVistas[m_nVista], m_bOrdenes ? "orders" : "clients",
                                                                 diario.join('\n'), faltas.join("\n     "))));
}

QTEST_MAIN(tst_Dependiente)
#include "tst_dependiente.moc"
