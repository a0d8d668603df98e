// Runs the scripts of docs/scripts.md as a reader would: adds them to the workshop
// application, saves it, and runs them in the client.
#include "boxes/files/vcbankfile.h"
#include "catalogue/frames/action.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/proceso.h"
#include "datosprueba.h"
#include "entornoabierto.h"
#include "ficheros.h"
#include "road/listasprueba.h"
#include "servidorweb.h"

using T = EMITipoMapObjeto;

// Tests the example scripts of a documentation page by really running them. initTestCase cuts the
// examples out of the page, puts them into the box TALLER as files, processes with menu entries
// and one event handler, then saves, closes the environment and enters the client. The test slots
// after it work in that client: they start a script by its menu entry or type into a form, and
// compare messages, records or written files. They share one server and its data, so what one
// script stores is still there for the next.
class tst_EntornoPaginaDeScripts : public QObject
{
    Q_OBJECT

    QString m_szPagina;
    // Stays alive after AbreCliente has closed its environment, because it also holds the server
    // that the client talks to.
    std::unique_ptr<EntornoAbierto> e = std::make_unique<EntornoAbierto>();
    ListasPrueba c;
    ServidorWeb m_web;

    // Returns the example that begins with this text.
    QString Ejemplo(char const *pszComienzo) const
    {
        // The text must directly follow "// " on the first line of a js block. The lazy ".*?"
        // stops at the first closing fence, so the next example isn't captured too. Without a
        // match the result is an empty string.
        const QRegularExpression bloque(QString("\n```js\n(// %1.*?\n)```\n").arg(pszComienzo), QRegularExpression::DotMatchesEverythingOption);
        return bloque.match(m_szPagina).captured(1).replace("http://localhost:8000", m_web.Url("").toString());
    }
    void PonFichero(char const *pszNombre) const
    {
        e->Caja("TALLER")->m_bankDir.NewItemFile(pszNombre)->m_baContenido = Ejemplo(pszNombre).toUtf8();
    }
    // Creates a process with this file, and an entry in the menu "Taller" that runs it. The entry has the name of the file.
    void PonProceso(char const *pszFichero, char const *pszTabla = nullptr) const
    {
        PonFichero(pszFichero);
        VCMapCaja *pCaja = e->Caja("TALLER");
        VCMapObjeto *pProceso = pCaja->NewObjeto(T::Proceso), *pAction = pCaja->NewObjeto(T::Action);
        // "add_vehicles.js" loses its last 3 characters and becomes ADD_VEHICLES, the name under
        // which initTestCase looks the process up again.
        pProceso->SetIdentificador(VCIdentificadorPrimario(QByteArray(pszFichero).chopped(3).toUpper().constData()), true);
        pProceso->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, QString("(CurrentProject)/") + pszFichero);
        pAction->SetNombre(pszFichero);
        if (pszTabla) {
            // Process and action must agree on the table and on a list as origin, so both are set
            // in the same way.
            for (VCMapObjeto *pObjeto : {pProceso, pAction})
                static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(e->Objeto(T::Tabla, pszTabla)->GetFullID());
            pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Lista));
            SetOrigenAction(pAction, EMIOrigenDeDatos::Lista);
        }
        // The entry refers to the action and the action to the process, so they are created in the
        // opposite order of the calls at run time.
        SetIdObjetosAction(pAction, {IdTotal(pProceso)});
        VCMapObjeto *pEntrada = e->Objeto(T::Menu, "TALLER")->NewObjeto(T::LanzadorAction);
        SetEstiloLanzadorAction(pEntrada, EMIEstiloLanzadorAction::Accion);
        SetActionLanzadorAction(pEntrada, pAction->GetFullID());
    }
    void PonManejador(char const *pszFormulario, char const *pszControl, char const *pszEjemplo) const
    {
        VCMapObjeto *pFormulario = e->Objeto(T::Formulario, pszFormulario), *pManejador = pFormulario->NewObjeto(T::EventoSlot);
        SetLenguajeEventoSlot(pManejador, 1);
        SetFileScriptEventoSlot(pManejador, Ejemplo(pszEjemplo));
        VCMapObjeto *pConexion = pFormulario->NewObjeto(T::EventoConnect);
        pConexion->SetDataPropiedad(FilaEventoConnect::Control, QString(pszControl));
        pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(EMISignalEventoConnect::PierdeFoco));
        // The connection finds its handler by identifier, so the handler has to exist first. Its
        // script is stored in the object itself, not as a file of the box.
        pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, pManejador->GetIdentificador());
    }
    bool AbreCliente()
    {
        // Must come before the reset: the client sees only what has been saved on the server.
        e->Elige("Guardar todo");
        e->m_pEntorno.reset();                            // the environment and the client can't run in one process at once
        GetEstibador()->m_bModoEdicion = false;
        return c.EntraEn(e->GetUrl("/TALLER"));
    }
    // Runs a script, and returns the texts of its messages.
    QString Corre(char const *pszFichero) const
    {
        // Must exist before the entry is chosen, so that it catches the messages of the script. An
        // empty result means that the script showed none.
        const Avisos avisos;
        c.Elige(pszFichero);
        return avisos.Textos();
    }
    // Returns these fields of all records with this key, such as "A B, A B".
    QString Guardado(char const *pszTabla, char const *pszIndice, QList<VCDato> const &clave, QStringList const &campos) const
    {
        const std::unique_ptr<VCProcesadorListaClient> pLista(static_cast<VCProcesadorListaClient *>(ProcesadorClient_CargarLista(
            c.m_pCliente->m_pRaiz, c.Objeto(T::Tabla, pszTabla)->GetFullID(), VCIdentificadorPrimario(pszIndice), clave)));
        QStringList fichas;
        // If the list couldn't be loaded, the loop doesn't run and the result is empty, so the
        // comparison of the caller fails instead of the program. LeerFicha has to precede
        // GetCampo, which reads from the current record.
        for (unsigned int n = 0; pLista && n < pLista->GetTabladir().GetCuenta(); n++) {
            pLista->LeerFicha(pLista->GetTabladir().GetDir(n));
            QStringList valores;
            for (QString const &szCampo : campos) {
                VCDato dato;
                pLista->GetCampo(szCampo, dato);
                valores.append(dato.GetTexto());
            }
            fichas.append(valores.join(' '));
        }
        return fichas.join(", ");
    }

private slots:
    void initTestCase()
    {
        QCoreApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
        QFile pagina(DatosPrueba("../docs/scripts.md"));
        QVERIFY(pagina.open(QIODevice::ReadOnly));
        m_szPagina = pagina.readAll();
        QVERIFY(e->AbreEnServidor(true) && e->Solucion().Bloquea(e->Caja("TALLER")));
        PonFichero("record.js");
        for (char const *pszFichero : {"add_vehicles.js", "import.js", "prices.js", "order.js", "rate.js"})
            PonProceso(pszFichero);
        // This script works on a list of orders, so it needs the table; exportar opens such a list
        // before it runs the script.
        PonProceso("export.js", "ORDENES");
        CreaVariable(e->Objeto(T::Proceso, "ADD_VEHICLES"), "TEXT", EMITipoVariable::Alfabetico);
        PonManejador("F_CLIENTE", "ED_TELEFONO", "An event");
        QCOMPARE(e->GetErrores(), QStringList());
        QVERIFY(AbreCliente());
    }

    void importar()
    {
        const QTemporaryDir carpeta;
        const QString szLineas = QRegularExpression("\n\n((?:    .*;.*\n)+)").match(m_szPagina).captured(1).remove("    ")
            + "99999001SX;9997XYZ;Berlina;900\n";             // a NIF that is too long: the index compares only its beginning
        QVERIFY(EscribeFichero(carpeta.filePath("vehicles.txt"), szLineas.toUtf8()));
        EligeFichero(carpeta.filePath("vehicles.txt"));
        QCOMPARE(Corre("import.js"), "1 added, 2 refused\n" + szLineas.section('\n', 1, 2));
        QCOMPARE(Guardado("VEHICULOS", "MATRICULA", {QString("9999XYZ")}, {"CLIENTES.NIF", "NAME", "KM"}), QString("99999001S Turismo 1.6 12000"));
    }
    void precios()
    {
        // The empty key selects all articles. Guardado joins records with ", ", so splitting there
        // gives one price for each record.
        const auto precios = [this] { return Guardado("ARTICULOS", "ID", {}, {"PRECIO"}).split(", "); };
        const QStringList antes = precios();
        QCOMPARE(Corre("prices.js"), QString());
        const QStringList ahora = precios();
        QCOMPARE(ahora.size(), 140);
        // Allows for rounding to two decimals, at most 0.005, plus a little for the arithmetic
        // with doubles: 2.50 * 1.03 is 2.575, and both 2.57 and 2.58 pass.
        for (int n = 0; n < ahora.size(); n++)
            QVERIFY2(qAbs(ahora.at(n).toDouble() - antes.at(n).toDouble() * 1.03) < 0.0051, qPrintable(antes.at(n) + " -> " + ahora.at(n)));
    }
    void orden()
    {
        QCOMPARE(Corre("order.js"), QString());
        QCOMPARE(Guardado("ORDENES", "ID", {401}, {"CLIENTES", "VEHICULOS.MATRICULA", "FECHA", "ESTADOS", "TOTAL"}),
                 "3 1419BHV " + VCDato(QDate::currentDate()).GetTexto() + " A 10.05");
        // The two amounts add up to the total checked above: 2.70 + 7.35 = 10.05.
        QCOMPARE(Guardado("LINEAS", "ORDENES", {401}, {"ARTICULOS", "IMPORTE"}), QString("1 2.70, 7 7.35"));
    }
    void exportar()
    {
        const QTemporaryDir carpeta;
        QFile fichero(carpeta.filePath("orders.txt"));
        QVERIFY(EscribeFichero(fichero.fileName(), "an older one\n") && c.Abre(c.Objeto(T::Rejilla, "REJ_ORDENES"), 2));
        // Remembers the current folder before it changes, and restores it even if a check below
        // leaves the slot early. It is declared after the temporary folder, so it runs before that
        // folder is deleted.
        const auto vuelve = qScopeGuard([szAntes = QDir::currentPath()] { QDir::setCurrent(szAntes); });
        QDir::setCurrent(carpeta.path());
        QCOMPARE(Corre("export.js"), QString());
        QVERIFY(fichero.open(QIODevice::ReadOnly));
        QCOMPARE(QString(fichero.readAll()), QString("1;MUÑOZ RUBIO, Clara;20240109;210.9\n2;MORENO RAMOS, Rosa;20240116;297.4\n"));
    }
    void servicioWeb()
    {
        // The address in the script was replaced by that of this server when Ejemplo read it, so
        // only the answer has to be set here.
        m_web.Sirve("/rate.json", "{\"rate\": 1.08}");
        QCOMPARE(Corre("rate.js"), QString("1.08"));
    }
    void suceso()
    {
        c.Abre(c.Objeto(T::Rejilla, "REJ_CLIENTES"), 1);
        c.Tecla(Qt::Key_Return);
        QLineEdit *pTelefono = nullptr;
        QTRY_VERIFY(pTelefono = c.Control()->findChild<QLineEdit *>("ED_TELEFONO"));
        pTelefono->setFocus();
        pTelefono->selectAll();
        QTest::keyClicks(pTelefono, "600 11 22 33");
        // Tab takes the focus away, which is the signal that PonManejador connected. The handler
        // then removes the spaces from the number.
        c.Tecla(Qt::Key_Tab);
        QCOMPARE(pTelefono->text(), QString("600112233"));
        Boton(c.Control(), "Aceptar")->click();
        QTRY_COMPARE(Guardado("CLIENTES", "ID", {1}, {"TELEFONO"}), QString("600112233"));
    }
    void cleanupTestCase()
    {
        // The client goes first, as the boxes deleted below are those it works with.
        c.m_pCliente.reset();
        GetEstibador()->DeleteAllCajasAplicacion();       // while their server still exists
        GetEstibador()->DeleteAllCajasDatos();
    }
};

ENTORNO_MAIN(tst_EntornoPaginaDeScripts)
#include "tst_entorno_paginadescripts.moc"
