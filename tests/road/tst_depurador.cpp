// The debuggers in the whole client. While a process is stopped, the call that started it doesn't return. So the tests give
// in advance what the developer does at each stop.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/instruccion.h"
#include "editviews/processes/vcdebugprocesosview.h"
#include "editviews/processes/vcinstruccionestreeview.h"
#include "forms/vcpvcontrolformulario.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "road/clienteabierto.h"
#include "script/debugger/vcscriptenginedebugger.h"
#include "records/vcclientficha.h"
#include "session/vcmainsucursalrunapp.h"
#include "tools/debugger/vcdebuggerprocesos.h"
#include "tools/debugger/vcdebuginstruccionesmodel.h"
#include "../platform/sample/piezas/procesotexto.h"
#include <QDockWidget>
#include <QInputDialog>
#include <QLabel>
#include <QLineEdit>
#include <QScopedValueRollback>
#include <QSplitter>
#include <QTextEdit>
#include <QThread>
#include <QToolBar>
#include <QTreeWidget>

using T = EMITipoMapObjeto;
using Paso = std::function<void()>;

static void Foto(QString const &szNombre, QWidget *pWidget) { Retrata(pWidget, "cliente_" + szNombre, 100); }

// Returns the cells of all rows, such as "a|b; c|d". Children follow their row. Empty cells and rows are left out.
static QString Filas(QAbstractItemModel const *pModel, QModelIndex const &padre = QModelIndex())
{
    // The recursion puts the cells of child rows after their parent at the same level of the text,
    // so the depth of a row can't be seen in the result.
    QStringList aszFilas;
    for (int n = 0; n < pModel->rowCount(padre); n++) {
        QStringList aszCeldas;
        for (int c = 0; c < pModel->columnCount(padre); c++)
            aszCeldas.append(pModel->index(n, c, padre).data().toString());
        // QString() is equal to an empty string, so this takes out cells without text. A row "N",
        // "", "1" becomes "N|1", and the column of a cell can't be told from its position.
        aszCeldas.removeAll(QString());
        aszFilas << aszCeldas.join('|') << Filas(pModel, pModel->index(n, 0, padre));
    }
    // Rows without children have added an empty string for them. Without this line the text would
    // have "; ; " after each such row.
    aszFilas.removeAll(QString());
    return aszFilas.join("; ");
}

// Each test gives Depura or DepuraScript a list of steps and a call that starts a process. A timer
// that fires inside that call notices each stop and runs the next step, and the test then compares
// the stops, the messages and what the panels showed. The client, the boxes and the debugger
// window are shared by the tests and keep their state, so the order of the tests matters: the ones
// that exit the program come last.
class tst_Depurador : public QObject
{
    Q_OBJECT
    ClienteAbierto m_cliente;
    // Depura overwrites it when the process has ended. DepuraScript leaves it alone and returns
    // its messages instead.
    QString m_szAvisos;                                   // messages of the last run

    // Looks the object up again at each call, so the same process and the changes made to it are
    // shared by all tests.
    static VCMapObjeto *Proceso(char const *pszID, char const *pszCaja = "MUESTRAS") { return GetEstibador()->GetObjeto(T::Proceso, pszCaja, pszID); }
    static VCInstruccionesTreeView *Lineas() { return GetDebuggerProcesos()->findChild<VCInstruccionesTreeView *>(); }
    static VCDebugInstruccionesModel *Modelo() { return GetDebuggerProcesos()->findChild<VCDebugInstruccionesModel *>(); }
    static QDockWidget *Dock(char const *pszNombre) { return GetDebuggerProcesos()->findChild<QDockWidget *>(pszNombre); }
    static QString Texto(char const *pszDock) { return Dock(pszDock)->findChild<QTextEdit *>()->toPlainText(); }

    // Returns the first tree of a dock. With n = 1: the tree that shows details of its current row.
    static QTreeView *Arbol(char const *pszDock, int n = 0)
    {
        // Reading a panel also brings its dock to the front. The pictures taken after a call to
        // Panel rely on this, and so the order of Panel and Foto matters.
        Dock(pszDock)->raise();
        // This handles events in the middle of a step, so the timer of Depura can fire here. Its
        // flag bEnPaso keeps the next step from starting inside this one.
        QCoreApplication::processEvents();
        // Docks with details hold a splitter with two trees. In the others the tree is the dock's
        // own widget, and n has no effect.
        auto const *pPartes = Dock(pszDock)->findChild<QSplitter *>();
        return qobject_cast<QTreeView *>(pPartes ? pPartes->widget(n) : Dock(pszDock)->widget());
    }
    static QString Panel(char const *pszDock, int n = 0) { return Filas(Arbol(pszDock, n)->model()); }
    // Selects a row in the first tree, which makes the second tree show the details of that row.
    // So it comes before a call to Panel with n = 1.
    static void EligeFila(char const *pszDock, int nFila) { Arbol(pszDock)->setCurrentIndex(Arbol(pszDock)->model()->index(nFila, 0)); }

    // Returns where the process is stopped, such as "PROCESS 1.0": the rows from the top level down to the current line.
    static QString Parada()
    {
        QStringList aszFilas;
        // Goes from the current line up through its parents and puts each row number in front. The
        // first child of the first child of row 1 gives "1.0.0". Rows count from 0. With no
        // current line only the name and a space are left.
        for (QModelIndex i = Modelo()->GetIndexObjeto(Modelo()->m_pMOInstruccionParada); i.isValid(); i = i.parent())
            aszFilas.prepend(QString::number(i.row()));
        // The invalid index stands for the process itself. Its prefix "DEP_" is taken out, so
        // DEP_PASOS appears as "PASOS" in the expected texts.
        return Modelo()->GetMapObjeto(QModelIndex())->GetIdentificador().GetTexto().remove("DEP_") + ' ' + aszFilas.join('.');
    }
    static void Senala(QList<int> const &anFilas)
    {
        QModelIndex linea;
        // Each number is a row below the line found so far. {1, 0} selects the first child of the
        // second line, and {} selects nothing.
        for (const int nFila : anFilas)
            linea = Modelo()->index(nFila, 0, linea);
        Lineas()->setCurrentIndex(linea);
    }
    static QAction *Comando(QString const &szComando)
    {
        for (QAction *pAction : GetDebuggerProcesos()->findChildren<QAction *>()) {
            if (pAction->text().startsWith(szComando))
                return pAction;
        }
        // Da takes this as a sign that the text is a key sequence. A command whose text is
        // misspelt is therefore sent as keys, and not reported here.
        return nullptr;
    }
    // Executes a command, given by its keys or by the beginning of its text.
    static void Da(QString const &szComando)
    {
        // Qt gives shortcuts only to the active window. Without this, keys such as F5 would have
        // no effect when the client's window is active.
        QApplication::setActiveWindow(GetDebuggerProcesos());
        QAction *pAction = Comando(szComando);
        if (!pAction)
            return QTest::keySequence(Lineas(), QKeySequence(szComando));
        // A failed check leaves only this function. The step that called it goes on with its next
        // line.
        QVERIFY2(pAction->isEnabled(), qPrintable(szComando));
        pAction->trigger();
    }
    // The text is captured by value, because the step runs later, when the caller's string may be
    // gone.
    static Paso Manda(QString const &szComando) { return [szComando] { Da(szComando); }; }

    // Calls lanza, and one of pasos at each stop. Returns where the process has stopped.
    // After the last step it continues by itself.
    QString Depura(Paso const &lanza, QList<Paso> pasos)
    {
        // Collects the messages shown while this object lives, so it has to exist before lanza is
        // called.
        const Avisos avisos;
        QStringList aszParadas;
        QTimer reloj;
        bool bEnPaso = false;
        connect(&reloj, &QTimer::timeout, [&] {
            // A visible debugger window means that a process is stopped. The flag is needed
            // because steps can run event loops of their own, and the timer would then call the
            // next step too early.
            if (bEnPaso || !GetDebuggerProcesos()->isVisible())
                return;
            // The flag is reset on every way out of the step. If a check in a step fails and
            // returns before the process has been continued, the next tick takes the next step, or
            // F5 when none are left, so the test doesn't hang.
            const QScopedValueRollback<bool> enPaso(bEnPaso, true);
            // The place is noted before the step runs, because the step may continue the process
            // or change its lines.
            aszParadas.append(Parada());
            (pasos.isEmpty() ? Manda("F5") : pasos.takeFirst())();
        });
        // The timer has to run before lanza is called, since lanza comes back only when the
        // process has ended. Its ticks arrive in the event loop that runs during a stop.
        reloj.start(5);
        lanza();
        m_szAvisos = avisos.Textos();
        // Da has made the debugger the active window. The client gets this back, so that later
        // commands go to it.
        QApplication::setActiveWindow(m_cliente.Ventana());
        return aszParadas.join(", ");
    }
    QString DepuraPasos(QList<Paso> const &pasos) { return Depura([this] { m_cliente.Elige("Un proceso, paso a paso"); }, pasos); }

    // Sets a breakpoint as if it had been saved in the development environment.
    static void PonPunto(VCMapObjeto *pObjeto, QList<int> const &anFilas)
    {
        // A box that the client hasn't locked can't be changed in the normal way. The flag is set
        // for this function only and gets its old value back at the end.
        const QScopedValueRollback<bool> bloqueada(pObjeto->GetCaja()->m_bBloqueada, true);
        // Earlier breakpoints go first, so that the process has exactly one afterwards. It must be
        // done here, while pObjeto is still the process and not yet one of its lines.
        pObjeto->RemoveAllBreakPoints();
        for (const int nFila : anFilas)
            pObjeto = pObjeto->GetSublista(T::Instruccion)->at(nFila);
        // After the loop pObjeto is the line at the end of the path. The new style is added to the
        // ones that it has, so a line that is off stays off.
        pObjeto->SetEstilos(pObjeto->GetEstilos() | VCMapObjeto::PuntoInterrupcion);
        // The breakpoint must not count as an unsaved change. A test checks later that the box
        // isn't modified.
        pObjeto->GetCaja()->SetUnModified();
    }
    VCMapObjeto *NuevoProceso(char const *pszTexto) const
    {
        // New processes go into the box of DEP_PASOS and stay there for the rest of the run. In
        // the text each line is an instruction, "|" separates its parts, and each space at the
        // beginning puts it one level deeper.
        VCMapCaja *pCaja = Proceso("DEP_PASOS")->GetCaja();
        const QScopedValueRollback<bool> bloqueada(pCaja->m_bBloqueada, true);
        VCMapObjeto *pProceso = pCaja->NewObjeto(T::Proceso);
        EscribeProceso(pProceso, pszTexto);
        return pProceso;
    }
    void Ejecuta(VCMapObjeto const *pProceso) const
    {
        // The processor is a temporary object that lives until the process has ended, stops
        // included. The process has no origin record.
        VCProcesadorSinOrigenClient(m_cliente.m_pCliente->m_pRaiz, pProceso).EjecutarProceso(pProceso, nullptr, nullptr);
    }
    VCPVControlFormulario *AbreOrden(char const *pszCodigo) const
    {
        const VCIdentificadorRef tabla = GetEstibador()->GetObjeto(T::Tabla, "TALLERDAT", "ORDENES")->GetFullID();
        auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, tabla);
        pFicha->InitObjetoMain(GetEstibador()->GetObjeto(T::Formulario, "TALLER", "F_ORDEN"));
        // The record is read before the view is made, so the form opens on an existing order.
        pFicha->GetClientFicha()->BuscaLeeCodigo(pszCodigo, 0);
        m_cliente.Ventana()->addNewViewFormularioModificacion(pFicha, nullptr);
        QCoreApplication::processEvents();
        // Null if the current control of the client isn't such a form.
        return qobject_cast<VCPVControlFormulario *>(m_cliente.Control());
    }

    // Runs a script, and calls one of pasos each time the script debugger stops. Returns the messages.
    QString DepuraScript(QList<Paso> pasos, VCMapObjeto const *pScript = Proceso("DEP_SCRIPT"))
    {
        const Avisos avisos;
        QTimer reloj;
        connect(&reloj, &QTimer::timeout, [&] {
            // Asked again at each tick, because each script can have its own debugger and there is
            // none when no script runs.
            VCScriptEngineDebugger *pDepurador = VCProcesador::getDebugger();
            if (!pDepurador || !pDepurador->EstaParado())
                return;
            // True: no step has been called at this stop yet. The debugger doesn't continue at once after a step.
            constexpr char Nueva[] = "paradaNueva";
            // The mark is kept in the debugger itself, not in a variable, so that nested scripts
            // don't mix up their stops. The first time a debugger is seen it is already stopped
            // and its signal has passed, so the mark is set by hand. The signal sets it at later
            // stops.
            if (!pDepurador->property(Nueva).isValid()) {
                pDepurador->setProperty(Nueva, true);
                connect(pDepurador, &QScriptEngineDebugger::evaluationSuspended, [=] { pDepurador->setProperty(Nueva, true); });
            }
            if (!pDepurador->property(Nueva).toBool())
                return;
            // Cleared before the step, so that a stop which the step causes can set it again. As
            // there is one step for each stop, a step must itself make the script go on.
            pDepurador->setProperty(Nueva, false);
            // Steps can run event loops, and even other scripts. The timer is off meanwhile, so
            // that no step starts inside another.
            reloj.stop();
            (pasos.isEmpty() ? [] { VCProcesador::actionDebugger(QScriptEngineDebugger::ContinueAction)->trigger(); } : pasos.takeFirst())();
            reloj.start();
        });
        reloj.start(20);
        Ejecuta(pScript);
        // With fewer stops than steps the result gets this ending. A comparison with the plain
        // messages therefore also proves that every step has been called.
        return avisos.Textos() + (pasos.isEmpty() ? "" : " and steps left over");
    }

private slots:
    void initTestCase()
    {
        // The flag has to be set before the client is opened with the samples.
        m_cliente.m_bDepurar = true;
        QVERIFY(m_cliente.AbreMuestras());
    }
    // Before each test DEP_PASOS gets a single breakpoint on its first line, whatever the test
    // before has left. This is why most expected stops begin with "PASOS 0". It also clears the
    // modified mark of the box.
    void init() { PonPunto(Proceso("DEP_PASOS"), {0}); }

    void dentroDeUnBucle()
    {
        // The line inside the loop that adds an amount to SUMA. The process stops there once for
        // each record.
        PonPunto(Proceso("SUMA_LINEAS"), {1, 0, 0});
        QStringList aszSumas;
        QString szStack, szFicha;
        const Paso mira = [&] {
            // The last cell of the panel is the value of the sum before the current line is
            // executed: 0 at the first stop, and 75.30 after the first record.
            aszSumas.append(Panel("DEBUGVARLOC").section('|', -1));
            if (aszSumas.size() == 2) {
                Foto("depurador", GetDebuggerProcesos());
                szStack = Panel("DEBUGSTACK");
                szFicha = Panel("DEBUGSTACK", 1);
                Foto("depurador_stack", GetDebuggerProcesos());
            }
            Da("F10");
        };
        const Paso acaba = [] {
            // With the breakpoint still there, F5 would stop again at the next record.
            Da("Quitar todos");
            Da("F5");
        };
        const QString szParadas = Depura([this] { Ejecuta(Proceso("SUMA_LINEAS")); }, {mira, mira, acaba});
        // The third stop is compared by its process only, not by its line.
        QVERIFY2(szParadas.startsWith("SUMA_LINEAS 1.0.0, SUMA_LINEAS 1.0.0, SUMA_LINEAS "), qPrintable(szParadas));
        // The decimal sign depends on the locale, so a comma is turned into a point.
        QCOMPARE(aszSumas.join(' ').replace(',', '.'), QString("0 75.30"));
        QCOMPARE(szStack, QString("Set ( SUMA, SUMA + #IMPORTE ); Recorrer lista solo lectura; Cargar lista ( LINEAS@Taller, datos, ORDENES, , , ,  )"));
        QVERIFY2(szFicha.startsWith("Origen|Ficha; Tabla|LINEAS; Dirección|") && szFicha.contains("Modificada|No; Campos|"), qPrintable(szFicha));
        // When the process has ended, the variables, the stack and the lines must be empty.
        QCOMPARE(Panel("DEBUGVARLOC") + Panel("DEBUGSTACK") + Filas(Modelo()), QString());
    }

    void pasos_data()
    {
        QTest::addColumn<QStringList>("comandos");
        QTest::addColumn<QString>("paradas");
        QTest::newRow("continuing stops at the assertion that fails") << QStringList {"F5"} << "PASOS 0, PASOS 9";
        QTest::newRow("into blocks, not into calls") << QStringList {"F11", "F11", "F11", "F11"} << "PASOS 0, PASOS 1, PASOS 1.0, PASOS 3, PASOS 3.0, PASOS 9";
        QTest::newRow("over a block and a line that is off") << QStringList {"F10", "F10"} << "PASOS 0, PASOS 1, PASOS 3, PASOS 9";
        QTest::newRow("into a call, and out of its loop") << QStringList {"F10", "F10", "Entrar", "F11", "Salir"}
            << "PASOS 0, PASOS 1, PASOS 3, LLAMADO 0, LLAMADO 0.0, PASOS 3.0, PASOS 9";
        QTest::newRow("into an object, and over its end") << QStringList {"F10", "F10", "F10", "F10", "Entrar", "F10"}
            << "PASOS 0, PASOS 1, PASOS 3, PASOS 4, PASOS 5, LLAMADO 0, PASOS 6, PASOS 9";
    }
    void pasos()
    {
        QFETCH(QStringList, comandos);
        QFETCH(QString, paradas);
        QList<Paso> pasos;
        std::transform(comandos.begin(), comandos.end(), std::back_inserter(pasos), Manda);
        QCOMPARE(DepuraPasos(pasos), paradas);
        // The message is the same for each list of commands, so stepping doesn't change what the
        // process does.
        QCOMPARE(m_szAvisos, QString("N = 1"));
    }

    void pasoQueSaleDeUnManejador()
    {
        // DENTRO has one line with a breakpoint, and FUERA calls it in its first line. F10 on the
        // only line of DENTRO must stop at the second line of FUERA, and not run on to the end.
        VCMapCaja *pCaja = Proceso("DEP_PASOS")->GetCaja();
        const QScopedValueRollback<bool> bloqueada(pCaja->m_bBloqueada, true);
        VCMapObjeto *pFormulario = pCaja->NewObjeto(T::Formulario);
        const auto manejador = [pFormulario](char const *pszID, char const *pszTexto) {
            VCMapObjeto *pManejador = pFormulario->NewObjeto(T::EventoSlot);
            pManejador->SetIdentificadorOnly(VCIdentificadorPrimario(pszID), false);
            EscribeProceso(pManejador, pszTexto);
            return pManejador;
        };
        PonPunto(manejador("DENTRO", "Rem"), {0});
        VCMapObjeto const *pFuera = manejador("FUERA", "InterfazEjecutarManejadorEvento | DENTRO | OK\nRem");
        // PonPunto has cleared the mark before FUERA was added, so it is cleared again here.
        pCaja->SetUnModified();
        // Made for the form and not for one handler, because the first line of FUERA looks for
        // DENTRO by its name.
        VCProcesadorSinOrigenClient procesador(m_cliente.m_pCliente->m_pRaiz, pFormulario);
        QCOMPARE(Depura([&] { procesador.EjecutarProceso(pFuera, nullptr, nullptr); }, {Manda("F10")}), QString("DENTRO 0, FUERA 1"));
    }

    // Breakpoints and lines can be changed although the client hasn't locked the box.
    void puntosYLineasDesactivadas()
    {
        const Paso prepara = [] {
            Senala({0});
            // At the first line of the outermost process there is nothing to run to, to enter or
            // to leave.
            QVERIFY(!Comando("Ejecutar hasta")->isEnabled() && !Comando("Entrar")->isEnabled() && !Comando("Salir")->isEnabled());
            Da("F9");
            const QRect margen = Lineas()->visualRect(Modelo()->index(6, VCDebugInstruccionesModel::eColPunto));
            QTest::mouseClick(Lineas()->viewport(), Qt::LeftButton, {}, margen.center());
            Senala({2});
            Da("Activar/Desactivar");
            Senala({4});
            Da("Ctrl+F10");
        };
        // Turns off the line at which the process is stopped, which must be possible without
        // disturbing the run.
        const Paso desactivaEsta = [] {
            Senala({9});
            Da("Activar/Desactivar");
            Da("F5");
        };
        QCOMPARE(DepuraPasos({prepara, Manda("F5"), Manda("F5"), desactivaEsta}), QString("PASOS 0, PASOS 4, PASOS 6, PASOS 9"));
        QCOMPARE(m_szAvisos, QString("N = 99"));
        const Paso deshace = [] {
            for (const int nFila : {2, 9}) {
                Senala({nFila});
                Da("Activar/Desactivar");
            }
            Da("Quitar todos");
            Da("F5");
        };
        QCOMPARE(DepuraPasos({deshace}), QString("PASOS 6, PASOS 9"));
        QVERIFY(!Proceso("DEP_PASOS")->HayBreakPoints());
        VCMapCaja const *pCaja = Proceso("DEP_PASOS")->GetCaja();
        QVERIFY(!pCaja->m_bBloqueada && !pCaja->IsModified());
    }

    void paneles()
    {
        // The output of earlier tests stays in the window, and the text is compared as a whole
        // below.
        Da("Limpiar ventana Debug");
        const Paso mira = [] {
            QCOMPARE(Panel("DEBUGVARLOC"), QString("N|Numérico|1; SERIE|Numérico; SERIE[0]|0; SERIE[1]|7"));
            QVERIFY2(Panel("DEBUGVARGLOB").contains("JS_CUENTA|Numérico|0"), qPrintable(Panel("DEBUGVARGLOB")));
            QCOMPARE(Panel("DEBUGTRANS"), QString());
            QCOMPARE(Panel("DEBUGMEMREG"), QString("nuevo|CLIENTES"));
            // The details stay empty until a record is chosen. The choice must also survive the
            // next step, which sigueElegida checks.
            EligeFila("DEBUGMEMREG", 0);
            QVERIFY2(Panel("DEBUGMEMREG", 1).contains("No está dada de alta; Modificada|Sí;"), qPrintable(Panel("DEBUGMEMREG", 1)));
            Foto("depurador_ficha", GetDebuggerProcesos());
            QVERIFY(Panel("DEBUGOBJETOS").startsWith("contador|Proceso DEP_LLAMADO; todos|Cesta CLIENTES"));
            EligeFila("DEBUGOBJETOS", 0);
            QCOMPARE(Panel("DEBUGOBJETOS", 1), QString("Origen|Ninguno; Variables|Dato; I|4"));
            EligeFila("DEBUGOBJETOS", 1);
            QCOMPARE(Panel("DEBUGOBJETOS", 1), QString("Tabla|CLIENTES; Número de fichas|200"));
            QCOMPARE(Texto("DEBUGOUTPUT"), QString("1\n2\n3\n1\n2\n3\nDebug Assert. No se cumple la condición: N = 2"));
            // Closed here to check at the next stop that the debugger doesn't open it again by
            // itself.
            Dock("DEBUGTRANS")->close();
            Da("F10");
        };
        const Paso sigueElegida = [] {
            QVERIFY(Panel("DEBUGMEMREG", 1).contains("NAME|Eva"));
            QVERIFY(Dock("DEBUGTRANS")->isHidden() && !Dock("DEBUGSTACK")->isHidden());
            // Opened again for the later tests, which share this window.
            Dock("DEBUGTRANS")->show();
            Da("F5");
        };
        QCOMPARE(DepuraPasos({Manda("F5"), mira, sigueElegida}), QString("PASOS 0, PASOS 9, PASOS 10"));
    }

    void duranteLaParadaNadaSeCierra()
    {
        // Stops the form in the middle of accepting, when it has a transaction in progress.
        PonPunto(GetEstibador()->GetObjeto(T::Formulario, "TALLER", "F_ORDEN")->GetObjeto(T::EventoSlot, VCIdentificadorPrimario("ACEPTAR")), {0});
        // Read by another client, so it is the value in the database and not the one in this form.
        const QString szGuardado = m_cliente.OtroClienteLee({"ORDENES", "5", "TOTAL"});
        const QPointer<VCPVControlFormulario> pOrden = AbreOrden("5");
        // Gives the form an unsaved change, so that a save during the stop would be seen from the
        // other client.
        pOrden->GetFicha()->SetCampo(pOrden->GetFicha()->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("TOTAL")), VCDato(1));
        pOrden->FichaToControles(-1);
        // While the handler is stopped its form is still in use further up the call stack. Closing
        // the debugger, the client or the view, saving, accepting and cancelling must therefore
        // all have no effect.
        const Paso intenta = [&] {
            QVERIFY(Panel("DEBUGTRANS").startsWith("Número de Transacción|"));
            QVERIFY(!GetDebuggerProcesos()->close() && !m_cliente.Ventana()->close());
            m_cliente.Ventana()->closeAllViews();
            QVERIFY(!pOrden->saveRegister());
            pOrden->accept();
            pOrden->cancel();
            QTest::qWait(50);
            // Deferred deletions wait for the outer event loop. Sending them now shows whether one
            // of the calls above has ordered the form to be deleted.
            QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
            QVERIFY(pOrden && pOrden->isVisible() && GetDebuggerProcesos()->isVisible());
            QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "5", "TOTAL"}), szGuardado);
            // DEP_PASOS has its breakpoint and a failing assertion, but runs to its end. Its
            // message is the "N = 1" expected below.
            Ejecuta(Proceso("DEP_PASOS"));                // a second process doesn't stop
            Da("F5");
        };
        QCOMPARE(Depura([&] { Boton(pOrden, "Aceptar")->click(); }, {intenta}), QString("ACEPTAR 0"));
        QCOMPARE(m_szAvisos, QString("N = 1"));
        // The form closes once the handler has gone on. The pointer becomes null when the form is
        // deleted, which happens later in the event loop.
        QTRY_VERIFY(!pOrden);
    }

    void otroHiloNoSePara()
    {
        // A breakpoint and a failing assertion would both stop this process in the main thread.
        VCMapObjeto *pProceso = NuevoProceso("MensajeToDebugOutput | \"de otro hilo\"\nDebugAssert | 0");
        PonPunto(pProceso, {0});
        const std::unique_ptr<QThread> pHilo(QThread::create([&] { Ejecuta(pProceso); }));
        pHilo->start();
        // Fails after ten seconds if the process has stopped. The main thread handles no events
        // while it waits.
        QVERIFY(pHilo->wait(10000));
        // The text isn't there yet, because the output of another thread is passed on through the
        // event loop. The next line lets that loop run.
        QVERIFY(!Texto("DEBUGOUTPUT").contains("de otro hilo"));
        QTRY_VERIFY(Texto("DEBUGOUTPUT").endsWith("de otro hilo"));
    }

    void elPanelQueSigueUnProceso()
    {
        VCMapObjeto const *pProceso = Proceso("DEP_PASOS");
        VCDebugProcesosView panel;
        const auto variables = [&panel] { return Filas(panel.findChild<QDockWidget *>("DEBUGVARLOC")->findChild<QTreeView *>()->model()); };
        auto const *pLineas = panel.findChild<VCInstruccionesTreeView *>();
        {
            // The processor is destroyed at the end of this block, before the panel is read. So
            // the panel must not need it to show the variables.
            VCProcesadorSinOrigenClient procesador(m_cliente.m_pCliente->m_pRaiz, pProceso);
            panel.onSetCurrentProcesador(&procesador, pProceso);
        }
        panel.onSetCurrentInstruccion(pProceso->GetSublista(T::Instruccion)->at(1));
        QCOMPARE(pLineas->currentIndex().data().toString(), QString("If ( N = 1 )"));
        // The process hasn't been executed, so N still has 0.
        QVERIFY(variables().startsWith("N|Numérico|0; SERIE|Numérico"));
        Foto("panel_depuracion", &panel);
        // A line of another process isn't in this tree. Nothing may stay selected then, or the
        // panel would point at a wrong line.
        panel.onSetCurrentInstruccion(Proceso("DEP_LLAMADO")->GetSublista(T::Instruccion)->first());
        QVERIFY(!pLineas->selectionModel()->hasSelection());
        panel.onClearCurrentProceso();
        QCOMPARE(variables() + Filas(pLineas->model()), QString());
    }

    void scriptConExpresiones()
    {
        const auto da = [](int nAccion) { VCProcesador::actionDebugger(nAccion)->trigger(); };
        // Looked up at each call, because the debugger and its window are made anew for each
        // script.
        const auto dock = [] { return VCProcesador::getDebugger()->standardWindow()->findChild<QDockWidget *>("DockExpresiones"); };
        const auto expresiones = [&] { return Filas(dock()->findChild<QTreeWidget *>()->model()); };
        const Paso escribe = [&] {
            for (char const *pszExpresion : {"suma", "noExiste", ""}) {
                dock()->findChild<QToolBar *>()->actions().first()->trigger();
                // The last editor is the one that the action has just opened.
                const QPointer<QLineEdit> pEditor = dock()->findChildren<QLineEdit *>().last();
                QTest::keyClicks(pEditor, pszExpresion);
                QTest::keyClick(pEditor, Qt::Key_Return);
                // Waits until the editor is deleted. Otherwise the next round could find the old
                // one as the last.
                QTRY_VERIFY(!pEditor);
            }
            da(QScriptEngineDebugger::StepOverAction);
        };
        QStringList aszVistas;
        const Paso mira = [&] {
            aszVistas.append(expresiones());
            Foto("depurador_script", VCProcesador::getDebugger()->standardWindow());
            da(QScriptEngineDebugger::StepOverAction);
        };
        // Five steps need five stops, or the result would end with the text about steps left over.
        QCOMPARE(DepuraScript({escribe, mira, mira, mira, mira}), QString("12"));
        QVERIFY2(aszVistas.first().startsWith("suma|0; noExiste|Error en script: ReferenceError"), qPrintable(aszVistas.first()));
        // The expressions are evaluated again at each stop, so the sum must have changed by the
        // last one.
        QVERIFY2(!aszVistas.last().startsWith("suma|0"), qPrintable(aszVistas.last()));
        QVERIFY(!VCProcesador::getDebugger());            // deleted, with the commands that it had queued

        const Paso siguen = [&] {
            // The expressions are kept from the first debugger to the next. At the first stop suma
            // has no value yet, and so it is undefined instead of 0.
            QVERIFY2(expresiones().startsWith("suma|undefined; noExiste|"), qPrintable(expresiones()));
            QVERIFY(!m_cliente.Ventana()->close());
            Ejecuta(Proceso("DEP_SCRIPT"));               // doesn't stop: the debugger belongs to the first script
            da(QScriptEngineDebugger::ContinueAction);
        };
        // The first 12 comes from the script started during the stop, the second from the script
        // that was stopped.
        QCOMPARE(DepuraScript({siguen}), QString("12 // 12"));
    }

    // A script calls another one. Stepping over the call stops at the breakpoint in the inner script,
    // and then at the next line of the outer one.
    void scriptDentroDeScript()
    {
        QStringList aszVentanas;
        const auto da = [&aszVentanas](int nAccion) -> Paso {
            return [&aszVentanas, nAccion] {
                // The address tells which debugger is active at a stop. The outer one still exists
                // while the inner one runs, so the two can't have the same address.
                aszVentanas.append(QString::number(quintptr(VCProcesador::getDebugger())));
                VCProcesador::actionDebugger(nAccion)->trigger();
            };
        };
        const Paso salta = da(QScriptEngineDebugger::StepOverAction), sigue = da(QScriptEngineDebugger::ContinueAction);
        QCOMPARE(DepuraScript({salta, sigue, sigue}, Proceso("DEP_SCRIPT_LLAMA")), QString("12 // De vuelta"));
        // Stops 0 and 2 belong to the outer script, and stop 1 to the inner one with its own
        // debugger.
        QVERIFY(aszVentanas.at(0) == aszVentanas.at(2) && aszVentanas.at(0) != aszVentanas.at(1));
    }

    void unaFormulaMalaQuedaEnElErrorLog()
    {
        const Avisos avisos;
        Da("Limpiar ventana Error");
        // The closing bracket is missing, so the formula can't be read.
        Ejecuta(NuevoProceso("If | (1 + NO_EXISTE"));
        QTRY_VERIFY2(Texto("DEBUGERRORLOG").contains("Fórmula"), qPrintable(avisos.Textos()));
    }

    void proyectoProtegido()
    {
        VCMapObjeto *pProceso = Proceso("DEP_LLAMADO");
        PonPunto(pProceso, {0});
        const auto contesta = [&](VCMapObjeto const *pCual, QString const &szPassword) {
            // Has to be set up before the process starts, because the dialog opens inside that
            // call and blocks it. A null password stands for cancelling.
            AlAbrirDialogo([szPassword](QWidget *pDialogo) {
                qobject_cast<QInputDialog *>(pDialogo)->setTextValue(szPassword);
                static_cast<QDialog *>(pDialogo)->done(szPassword.isNull() ? QDialog::Rejected : QDialog::Accepted);
            });
            return Depura([&] { Ejecuta(pCual); }, {});
        };
        pProceso->GetCaja()->m_baPassword = VCMapCaja::EncriptaPassword("clave");
        QCOMPARE(contesta(pProceso, QString()), QString());
        QCOMPARE(contesta(pProceso, "otra"), QString());
        QCOMPARE(m_szAvisos, QString("Contraseña incorrecta"));
        // No answer is prepared here. After a wrong password the process runs without asking again
        // and without stopping.
        QCOMPARE(Depura([&] { Ejecuta(pProceso); }, {}), QString());

        delete GetDebuggerProcesos();                     // as after a restart of the program
        createDebuggerProcesos(m_cliente.Ventana(), Qt::Window);
        // The new debugger has forgotten the wrong answer and asks again. With the right one the
        // process stops, and the next run stops without asking.
        QCOMPARE(contesta(pProceso, "clave"), QString("LLAMADO 0"));
        QCOMPARE(Depura([&] { Ejecuta(pProceso); }, {}), QString("LLAMADO 0"));
    }

    void salirDelProgramaCortaElScript()
    {
        DepuraScript({[] { QCoreApplication::exit(); }});
        // The exit ends the wait at the stop. The stop must be marked as abandoned and no longer
        // be the current one.
        QVERIFY(VCParadaDebug::EstaAbandonada() && !VCParadaDebug::GetActual());
        QTimer::singleShot(0, qApp, &QCoreApplication::quit);                // after exit(), only exec() lets event loops run again
        QApplication::exec();
        // The test that follows needs stops again.
        VCProcesador::setDebugMode();
    }

    // The last test, as no event loop runs after it. Ending the program must undo what the stopped process has written. The
    // order's form has the same transaction, and commits it when it is closed.
    void salirDelProgramaLoDeshace()
    {
        // Compared at the end with what another client reads then.
        const QString szAntes = m_cliente.OtroClienteLee({"ORDENES", "1", "TOTAL"});
        const QByteArray baTabla = GetEstibador()->GetObjeto(T::Tabla, "TALLERDAT", "ORDENES")->GetFullID().GetBytes();
        VCMapObjeto *pProceso = NuevoProceso("CargarLista | " + baTabla + " | ID\n RecorrerListaLecturaEscritura\n  ModificarCampo | TOTAL | 1");
        // The path leads through the list and its loop to the line that writes TOTAL.
        PonPunto(pProceso, {0, 0, 0});
        VCProcesadorSinOrigenClient procesador(m_cliente.m_pCliente->m_pRaiz, pProceso);
        // The process writes in the transaction of the form, so closing the form would commit its
        // changes too.
        procesador.m_nTransaccion = AbreOrden("6")->GetTransaccionEnCurso();
        QVERIFY(procesador.m_nTransaccion);
        // At the third stop two orders have already been changed in the transaction, and the
        // program exits there.
        const QString szParadas = Depura([&] { procesador.EjecutarProceso(pProceso, nullptr, nullptr); },
                                         {Manda("F5"), Manda("F5"), [] { QCoreApplication::exit(); }});
        QCOMPARE(szParadas.count("0.0.0"), 3);
        // Closing the form commits what is left in the transaction. The changes of the process
        // must have been undone before this.
        m_cliente.m_pCliente->m_pVentana->GetCurrentView()->findChild<VCPVControlFormulario *>()->CloseBloqueoDuro();
        QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "1", "TOTAL"}), szAntes);
        // If the total had been 1 from the start, the comparison above would prove nothing.
        QVERIFY(szAntes.toDouble() != 1);
    }

    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }
};

QTEST_MAIN(tst_Depurador)
#include "tst_depurador.moc"
