// Random gestures in the editors of many kinds of objects.
#include "azar.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "disenoprueba.h"
#include "editviews/order/vcordenfisicomodel.h"
#include "frame/vchistorial.h"
#include "model/values/vcidentificadortotal.h"
#include "properties/sheet/vcmapobjetopropertymodel.h"
#include <QAbstractScrollArea>
#include <QAbstractSpinBox>
#include <QComboBox>
#include <QLineEdit>
#include <QRandomGenerator>
#include <QScopedValueRollback>
#include <QToolBar>
#include <QToolButton>

using T = EMITipoMapObjeto;

// Drives the editors of a project with random mouse, key, toolbar and property gestures, and
// checks what must still hold afterwards. Each test opens a project through m_p, lets Abre choose
// an object and set m_pVista, and has Gesticula or the tree and renaming gestures act on it;
// snapshots of contents and undo stack positions are then compared. The gestures draw from m_azar,
// which init seeds for each round. They leave a trail in m_gestos for failure messages, and the
// first mismatch noticed on the way waits in m_baAnticuado until cleanup reports it.
class tst_EntornoAzar : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> m_p;
    // A gesture can destroy the editor. The QPointer then turns null, so it is tested again after
    // steps that may close the view.
    QPointer<VCMapObjetoEditView> m_pVista;
    // An added, removed or reordered draw changes all later gestures of the same seed.
    QRandomGenerator m_azar;
    QStringList m_gestos;
    QByteArray m_baAnticuado;                                // first fault found while gesturing; empty: none
    QTimer m_portero;
    bool m_bVarios = false;                                  // true: changes between several editors

    // The list must not be empty: the index would be 0 and lie outside it. The element is returned
    // by value.
    template <typename Lista> auto Uno(Lista const &lista) { return lista[m_azar.bounded(int(std::size(lista)))]; }

    // Returns a random point, often near the upper left corner, where small objects are, or in the row of titles.
    QPoint Punto()
    {
        QWidget const *pCentro = m_pVista->centralWidget();
        // If the central widget is itself a main window, its own bars are passed over and points
        // are taken in its scroll area.
        auto const *pArea = qobject_cast<QMainWindow const *>(pCentro) ? pCentro->findChild<QAbstractScrollArea *>() : pCentro;
        // The zone never exceeds the area: with an area of 500 x 300, the choice 600 x 30 becomes
        // 500 x 30. The size 600 x 400 is listed twice, so it is drawn half of the time.
        const QSize zona = pArea->size().boundedTo(Uno(std::array {QSize(600, 30), QSize(120, 120), QSize(600, 400), QSize(600, 400)}));
        // Raton sends its events to the view, so the point is converted to the coordinates of the
        // view.
        return pArea->mapTo(m_pVista, QPoint(m_azar.bounded(zona.width()), m_azar.bounded(zona.height())));
    }
    // Changes to another program in the middle of typing, and back. The half-typed text must not be stored.
    void SaleAMedias()
    {
        VCHistorial const &historial = m_p->Ventana().GetHistorial();
        // Adds the positions of the project stack and the editor's stack, so that a step recorded
        // in either one shows up as a difference.
        const auto pasos = [&] { return historial.GetPilaProyecto()->index() + (m_pVista ? m_pVista->GetUndoStack()->index() : 0); };
        const int nAntes = pasos();
        m_gestos << "away";
        QApplication::setActiveWindow(nullptr);
        if (m_baAnticuado.isEmpty() && pasos() != nAntes)
            m_baAnticuado = "Half typed: " + Historia();
        m_p->Calma();
    }
    void Escribe(QString const &szTexto)
    {
        // The first character goes alone, so that the editor is in the middle of typing when
        // SaleAMedias may interrupt it, one time in three. "300" is typed as "3" and then "00";
        // for "X" nothing is left. A widget must have the focus.
        QTest::keyClicks(QApplication::focusWidget(), szTexto.left(1));
        if (m_azar.bounded(3) == 0)
            SaleAMedias();
        m_p->Escribe(szTexto.mid(1));
    }
    void Raton()
    {
        // Half of the gestures are drags to a second point; the others press and release at the
        // same point, which makes a click.
        const QPoint desde = Punto(), hasta = m_azar.bounded(2) ? Punto() : desde;
        const Qt::KeyboardModifiers teclas = m_azar.bounded(5) ? Qt::NoModifier : Qt::ShiftModifier;
        m_gestos << QString("(%1,%2)-(%3,%4)").arg(desde.x()).arg(desde.y()).arg(hasta.x()).arg(hasta.y());
        DisenoPrueba::Raton(QTest::MousePress, m_pVista, desde, teclas);
        // A drag passes through the midpoint, so the view gets a move before the final one: from
        // (10,10) to (50,30) it goes through (30,20).
        DisenoPrueba::Raton(QTest::MouseMove, m_pVista, (desde + hasta) / 2, teclas);
        DisenoPrueba::Raton(QTest::MouseMove, m_pVista, hasta, teclas);
        DisenoPrueba::Raton(QTest::MouseRelease, m_pVista, hasta, teclas);
    }
    void Tecla()
    {
        // A key listed twice is drawn twice as often: Ctrl+Z has 2 chances in 19, so that undoing
        // mixes with the other changes.
        static constexpr char const *apszTeclas[] = {"Del", "Ins", "Left", "Down", "Up", "Shift+Right", "Ctrl+Down", "Alt+Left", "Esc",
            "Return", "Ctrl+A", "Ctrl+C", "Ctrl+X", "Ctrl+V", "Ctrl+Z", "Ctrl+Z", "Ctrl+Y", "Home", "x"};
        char const *pszTeclas = Uno(apszTeclas);
        m_gestos << pszTeclas;
        // The focus may still be in a panel, where the key would miss the editor. If it is already
        // on a child of the view, such as a text being edited, it stays there.
        if (!m_pVista->isAncestorOf(QApplication::focusWidget()))
            m_pVista->setFocus();
        m_p->Pulsa(pszTeclas);
        // In diagrams (esquemas) a half-typed text is stored.
        if (pszTeclas == QByteArray("x") && m_pVista && m_pVista->GetMapObjeto()->GetTipo() != T::Esquema)
            SaleAMedias();
    }
    // Triggers a random command of the toolbars in this widget or of their menus.
    void Accion(QWidget const *pEn)
    {
        QList<QAction *> acciones;
        for (QToolButton const *pBoton : pEn->findChildren<QToolButton *>()) {
            // A button with a menu contributes one random entry, so a long menu does not outweigh
            // the plain buttons.
            if (pBoton->menu() && !pBoton->menu()->isEmpty())
                acciones << Uno(pBoton->menu()->actions());
            else if (pBoton->defaultAction())
                acciones << pBoton->defaultAction();
        }
        // Uno needs at least one element, and a widget may have no toolbar buttons.
        QAction *pAction = acciones.isEmpty() ? nullptr : Uno(acciones);
        // A disabled command is neither triggered nor noted. Printing is left out.
        if (pAction && pAction->isEnabled() && !pAction->text().contains("Imprimir")) {
            m_gestos << pAction->text();
            pAction->trigger();
        }
    }
    // Changes a random property in the property grid, if it is a number, a choice or a text.
    void Propiedad()
    {
        auto *pHoja = m_p->EnDock<QTreeView>("Propiedades");
        pHoja->setFocus();                                   // ends editing, which may change the list of properties
        // The properties are read as children of the first top row, with the name in column 0 and
        // the value in column 1.
        const QModelIndex grupo = pHoja->model()->index(0, 0);
        const int nFilas = pHoja->model()->rowCount(grupo);
        // The editor of a picture records only changes of the image.
        if (nFilas == 0 || m_pVista->GetMapObjeto()->GetTipo() == T::Dibujo)
            return;
        const QModelIndex celda = pHoja->model()->index(m_azar.bounded(nFilas), 1, grupo);
        const QString szPropiedad = celda.siblingAtColumn(0).data().toString();
        // The name is compared as the grid shows it, so this depends on the displayed text.
        if (szPropiedad == "Lenguaje")                       // would open another kind of editor
            return;
        auto const *pModelo = m_p->Ventana().findChild<VCMapObjetoPropertyModel *>();
        if (m_bVarios && szPropiedad == "Identificador" && NoSeRenombra(pModelo->GetMapObjeto()))
            return;
        m_gestos << "[" + szPropiedad + "]";
        pHoja->setCurrentIndex(celda);
        m_p->Calma();
        // The editor of the cell is found through the focus, once pending events have been
        // handled. If the property has some other kind of editor, none of the branches below
        // applies and nothing changes.
        QWidget *pEditor = QApplication::focusWidget();
        if (auto *pLista = qobject_cast<QComboBox *>(pEditor); pLista && pLista->count()) {
            pLista->setCurrentIndex(m_azar.bounded(pLista->count()));
            // Setting the index from code does not emit activated, which Qt reserves for a choice
            // by the user, so it is emitted by hand.
            emit pLista->activated(pLista->currentIndex());
        } else if (qobject_cast<QAbstractSpinBox *>(pEditor)) {
            // Selects the old number, so that the typed one replaces it instead of being added to
            // it.
            m_p->Pulsa("Ctrl+A");
            Escribe(QString::number(Uno(std::array {0, 1, 2, 40, 300})));
        } else if (qobject_cast<QLineEdit *>(pEditor)) {
            // Texts are extended, not replaced: "ABC" may become "ABC_B".
            m_p->Pulsa("End");
            Escribe(Uno(std::array {"X", "1", "_B"}));
        }
        // Taking the focus from the grid ends the editing of the cell.
        m_pVista->setFocus();
    }
    // Writes a model as one string, depth first: each cell is followed by a bar, and the children
    // of column 0 stand in braces. A single row with "Name" and "5" and no children gives
    // "Name|5|{}".
    static QString Textos(QAbstractItemModel const &modelo, QModelIndex const &padre = QModelIndex())
    {
        QString szTextos;
        for (int n = 0; n < modelo.rowCount(padre); n++) {
            for (int nColumna = 0; nColumna < modelo.columnCount(padre); nColumna++)
                szTextos += modelo.index(n, nColumna, padre).data().toString() + '|';
            szTextos += '{' + Textos(modelo, modelo.index(n, 0, padre)) + '}';
        }
        return szTextos;
    }
    // The property grid and the lists of sub-objects must be up to date: new models must show the same texts.
    void MiraPaneles()
    {
        // A fresh model reads the object as it is now. If the one on display has other texts, it
        // missed a change.
        for (auto const *pModelo : m_p->Ventana().findChildren<VCMapObjetoPropertyModel *>()) {
            VCMapObjetoPropertyModel nuevo;
            nuevo.setMapObjeto(pModelo->GetMapObjeto());
            // Only the first mismatch is kept, as later ones may just follow from it.
            if (m_baAnticuado.isEmpty() && Textos(*pModelo) != Textos(nuevo))
                m_baAnticuado = "Propiedades: " + Historia();
        }
        for (auto const *pModelo : m_p->Ventana().findChildren<VCOrdenFisicoModel *>()) {
            VCOrdenFisicoModel nuevo;
            // The new list needs the same kind of sub-objects as the one on display, or the texts
            // would differ without a reason.
            nuevo.SetMapObjeto(pModelo->GetMapObjeto(), pModelo->GetTipo());
            if (m_baAnticuado.isEmpty() && Textos(*pModelo) != Textos(nuevo))
                m_baAnticuado = "Subobjetos: " + Historia();
        }
    }
    void Gesticula(int nGestos)
    {
        for (int n = 0; n < nGestos && m_pVista; n++) {
            // Of ten draws, three are mouse gestures, two keys, two commands of the editor, one a
            // command of the sub-object panel, and two (8 and 9) property changes.
            switch (m_azar.bounded(10)) {
            case 0: case 1: case 2: Raton(); break;
            case 3: case 4: Tecla(); break;
            case 5: case 6: Accion(m_pVista); break;
            case 7: Accion(m_p->Ventana().findChild<QDockWidget *>("Subobjetos")); break;
            default: Propiedad();
            }
            m_p->Calma();
            // With 30 gestures the panels are checked after the 5th, 15th and 25th. A series of
            // fewer than five is not checked at all.
            if (n % 10 == 4)                                 // not more often: checking takes longer than a gesture
                MiraPaneles();
            if (m_pVista)
                m_p->Ventana().AbreObjeto(m_pVista->GetMapObjeto());         // a gesture may have opened another view
        }
        // Text still being edited must be settled before the callers read contents or positions in
        // the undo stacks.
        m_p->Ventana().MuestraDock(&m_p->Arbol());       // ends editing
        m_p->Calma();
    }
    VCMapObjeto *Abre(T eTipo)
    {
        QList<VCMapObjeto *> objetos = Principales();
        objetos.erase(std::remove_if(objetos.begin(), objetos.end(), [=](auto *p) {
            // Processes in JavaScript have another kind of editor.
            return p->GetTipo() != eTipo || (eTipo == T::Proceso && GetLenguajeScript(p) != 0);
        }), objetos.end());
        // The object returned may therefore be of another kind than requested. At least one object
        // of some listed kind must remain, or this would not end.
        if (objetos.isEmpty())
            return Abre(Uno(aTipos));                        // the last object of this kind has been deleted
        // Sorting makes the choice depend on the seed and the identifiers, not on the order in
        // which the objects are delivered.
        std::sort(objetos.begin(), objetos.end(), [](auto *a, auto *b) { return a->GetIdentificador() < b->GetIdentificador(); });
        VCMapObjeto *pObjeto = Uno(objetos);
        // Starts a new trail with the name of the object; the gestures of the previous one are
        // dropped.
        m_gestos = QStringList {pObjeto->GetIdentificador().GetTexto()};
        m_pVista = qobject_cast<VCMapObjetoEditView *>(m_p->Ventana().AbreObjeto(pObjeto));
        m_p->Calma();
        return pObjeto;
    }
    static QString Carpetas(VCProyectoCarpeta const &carpeta)
    {
        // Nested folders are written inside the brackets of their parent, so a folder A holding an
        // empty folder B gives "A(B())". Items keep their order, so moving one counts as a change,
        // and so does a new colour.
        QString szItems = carpeta.m_szTitulo + '(';
        for (VCProyectoItem const *pItem : carpeta.GetItems()) {
            auto const *pCarpeta = dynamic_cast<VCProyectoCarpeta const *>(pItem);
            szItems += pCarpeta ? Carpetas(*pCarpeta) : QString::number(int(pItem->m_eTipo)) + pItem->m_id.GetTexto() + pItem->m_color.name() + ' ';
        }
        return szItems + ')';
    }
    // Returns the contents of all objects by kind and identifier, and the folders of each box. Leaves out
    // breakpoints, as changing them is no undo step.
    static QMap<QString, QByteArray> TodoElProyecto()
    {
        QMap<QString, QByteArray> contenidos;
        for (VCMapObjeto const *pObjeto : Principales()) {
            // Works on a copy, because removing the breakpoints from the object itself would
            // change the project under test.
            VCMapObjeto copia(*pObjeto);
            copia.RemoveAllBreakPoints();
            contenidos.insert(GetNombreTipo(pObjeto->GetTipo()) + ' ' + pObjeto->GetFullID().GetTexto(), Contenido(&copia));
        }
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
            contenidos[pCaja->m_szID] = Carpetas(pCaja->m_carpetaProyecto).toUtf8();
        }
        return contenidos;
    }
    // True: after renaming this object the test couldn't undo everything. If it is a table, editors of objects that refer
    // to it drop undo steps. The editor of a picture records only changes of the image.
    bool NoSeRenombra(VCMapObjeto const *pObjeto) const { return pObjeto->GetTipo() == T::Tabla || pObjeto->GetTipo() == T::Dibujo; }
    void EnElArbol()
    {
        static constexpr char const *apszTeclas[] = {"Ctrl+C", "Ctrl+X", "Ctrl+V", "Ctrl+V", "Ctrl+Z", "Ctrl+Y", "Del", "Alt+Up", "Alt+Down",
            "F2", "F2", "Ctrl+Shift+N"};
        char const *pszTeclas = Uno(apszTeclas);
        // Half of the time the gesture hits the object of the current editor, or the main object
        // that contains it, where interference is likeliest.
        VCMapObjeto *pObjeto = m_azar.bounded(2) ? m_pVista->GetMapObjeto()->GetObjetoPrincipal() : Uno(Principales());
        // The QByteArray makes these comparisons look at the characters; two plain pointers would
        // compare addresses.
        const bool bRenombra = pszTeclas == QByteArray("F2"), bQuita = pszTeclas == QByteArray("Ctrl+X") || pszTeclas == QByteArray("Del");
        if ((bQuita && m_p->Ventana().GetVista(pObjeto)) || (bRenombra && NoSeRenombra(pObjeto)))
            return;                                          // undo steps of editors would be lost
        m_gestos << QString("tree %1 %2").arg(pObjeto->GetIdentificador().GetTexto(), pszTeclas);
        m_p->Senala(pObjeto);
        m_p->Pulsa(pszTeclas);
        // A line edit has the focus if the key started the typing of a name. The trail length and
        // a random number make clashes rare: length 2 and draw 417 give "R2417".
        if (qobject_cast<QLineEdit *>(QApplication::focusWidget()))
            Escribe("R" + QString::number(m_gestos.size()) + QString::number(m_azar.bounded(1000)));
    }
    void RenombraCampo()
    {
        QList<VCMapObjeto *> campos;
        for (VCMapObjeto *pTabla : Principales()) {
            if (pTabla->GetTipo() == T::Tabla)
                campos += pTabla->GetSubcaja(T::Campo)->values();
        }
        // The project must contain at least one table with a field.
        VCMapObjeto *pCampo = Uno(campos);
        // Noted before the renaming, so the trail shows the old name.
        m_gestos << pCampo->GetFullID().GetTexto() + " renamed";
        CambiaIdentificador(nullptr, pCampo, VCIdentificadorPrimario("C" + QByteArray::number(m_azar.bounded(100000))));
    }
    // A series of gestures in one editor, with the places in the undo stacks where it began. Later turns are undone first:
    // a renaming may have updated formulas that were changed in another editor.
    struct Turno { QPointer<VCMapObjetoEditView> pVista; int nSuyos, nProyecto; };
    void DeshazTodo(QList<Turno> const &turnos)
    {
        VCHistorial const &historial = m_p->Ventana().GetHistorial();
        for (auto it = turnos.crbegin(); it != turnos.crend(); ++it) {
            // An editor closed in the meantime is not reopened; for its turn only the project
            // stack counts.
            if (it->pVista)
                m_p->Ventana().AbreObjeto(it->pVista->GetMapObjeto());
            m_p->Ventana().MuestraDock(&m_p->Arbol());
            m_p->Calma();
            // Goes on while either stack is above the place where the turn began. If the turn
            // started at 3 in the project and 2 in the editor, and they are now at 5 and 4, it
            // stops once both are back. It also ends when there is no stack left to undo from.
            while (historial.GetPilaDeshacer() && (historial.GetPilaProyecto()->index() > it->nProyecto
                                                   || (it->pVista && it->pVista->GetUndoStack()->index() > it->nSuyos)))
                m_p->Pulsa("Ctrl+Z");
        }
    }
    // Keeps the end of the trail, where the gestures closest to the failure are.
    QByteArray Historia() const { return m_gestos.join(' ').right(900).toUtf8(); }

    static constexpr T aTipos[] = {T::Formulario, T::Informe, T::Rejilla, T::TitanGrid, T::Chart, T::Busqueda, T::TuboFicha, T::TuboLista,
                                   T::Menu, T::Toolbar, T::Esquema, T::Dibujo, T::Tabla, T::TablaEstatica, T::Proceso};

private slots:
    void initTestCase()
    {
        // Answers questions with "Yes", and closes all other dialogs and menus.
        connect(&m_portero, &QTimer::timeout, [] {
            // One window is handled per tick, menus first, as a menu can be open on top of a
            // dialog. A message box without a "Yes" button is closed like other dialogs.
            auto *pPregunta = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
            if (QWidget *pMenu = QApplication::activePopupWidget())
                pMenu->close();
            else if (pPregunta && pPregunta->button(QMessageBox::Yes))
                pPregunta->button(QMessageBox::Yes)->click();
            else if (QWidget *pDialogo = QApplication::activeModalWidget())
                pDialogo->close();
        });
        // The timer also fires inside the event loop of a modal dialog, which would otherwise hold
        // up the test until someone answered it.
        m_portero.start(5);
    }
    void init()
    {
        QFETCH(quint32, semilla);
        // Seeded anew for each data row, so a failing round can be repeated alone.
        m_azar.seed(semilla);
        m_p = std::make_unique<EntornoAbierto>();
    }
    void cleanup()
    {
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        m_p.reset();
        // Emptied before the check, because QVERIFY2 leaves the function on failure and the next
        // round would report the same mismatch again.
        const QByteArray baAnticuado = std::exchange(m_baAnticuado, QByteArray());
        QVERIFY2(baAnticuado.isEmpty(), baAnticuado);
    }

    void loQueTieneOtroNoCambia_data() { AlAzar::Rondas(1); }
    void loQueTieneOtroNoCambia()
    {
        QVERIFY(m_p->AbreEnServidor());
        // All boxes are locked by the other user before any editor opens.
        for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas())
            QVERIFY(m_p->OtroBloquea(pCaja));
        for (const T eTipo : aTipos) {
            VCMapObjeto *pObjeto = Abre(eTipo);
            const QByteArray baAntes = Contenido(pObjeto);
            Gesticula(AlAzar::Veces(30));
            // Uses count, not index: a step that was recorded and then undone still counts as a
            // change.
            QVERIFY2(m_pVista && m_pVista->GetUndoStack()->count() == 0, Historia());
            // Closed before comparing, so that a change stored on closing is noticed too.
            m_p->Elige("Cerrar pestaña");
            QVERIFY2(Contenido(pObjeto) == baAntes, Historia());
        }
    }

    void todoSeDeshaceYSeRehace_data() { AlAzar::Rondas(1); }
    void todoSeDeshaceYSeRehace()
    {
        QVERIFY(m_p->AbreLocal());
        // All objects: a renaming also changes those that refer to the renamed object.
        const QMap<QString, QByteArray> antes = TodoElProyecto();
        for (const T eTipo : aTipos) {
            VCMapObjeto const *pObjeto = Abre(eTipo);
            Gesticula(AlAzar::Veces(50));
            QVERIFY2(m_pVista, Historia());
            const QByteArray baDespues = Contenido(pObjeto);
            QUndoStack *pPila = m_pVista->GetUndoStack();
            // The gestures may include undoing, so the index can be below the count. With 7 steps
            // and 2 of them undone it is 5, and redoing must stop there to match baDespues.
            const int nPasos = pPila->index();
            pPila->setIndex(0);
            QVERIFY2(TodoElProyecto() == antes, Historia());
            pPila->setIndex(nPasos);
            QVERIFY2(Contenido(pObjeto) == baDespues, Historia());
            // The next kind of object must start from the original project again, because antes is
            // taken only once.
            pPila->setIndex(0);
            m_p->Elige("Cerrar pestaña");
            QVERIFY2(TodoElProyecto() == antes, Historia());
        }
    }

    // Gestures in several editors and in the project tree, and renamings of fields. All of them can be undone.
    void variosALaVezSeDeshacen_data() { AlAzar::Rondas(2); }
    void variosALaVezSeDeshacen()
    {
        // A failed check returns early; the guard resets the flag on that way out as well.
        const QScopedValueRollback<bool> varios(m_bVarios, true);
        QVERIFY(m_p->AbreLocal());
        const QMap<QString, QByteArray> antes = TodoElProyecto();
        QList<QPointer<VCMapObjetoEditView>> vistas;
        QList<Turno> turnos;
        QStringList aszGestos;
        for (int n = 0; n < AlAzar::Veces(40); n++) {
            vistas.removeAll(nullptr);
            // Keeps at least two editors in play, and opens a further one about one time in six.
            if (vistas.size() < 2 || m_azar.bounded(6) == 0) {
                Abre(Uno(aTipos));
                // Abre may return an editor that is already in the list; it must not be there
                // twice.
                vistas.removeAll(m_pVista);
                vistas.append(m_pVista);
            } else {
                m_pVista = Uno(vistas);
                m_gestos = QStringList("| " + m_pVista->GetMapObjeto()->GetIdentificador().GetTexto());
                m_p->Ventana().AbreObjeto(m_pVista->GetMapObjeto());
            }
            // Recorded after the editor is open and before the gesture, so that DeshazTodo comes
            // back to exactly this place.
            turnos.append({m_pVista, m_pVista->GetUndoStack()->index(), m_p->Ventana().GetHistorial().GetPilaProyecto()->index()});
            const int nGesto = m_azar.bounded(8);
            if (nGesto == 0)
                EnElArbol();
            else if (nGesto == 1)
                RenombraCampo();
            else
                Gesticula(1 + m_azar.bounded(4));
            aszGestos += m_gestos;
        }
        // Each turn had its own trail; the messages below need all of them.
        m_gestos = aszGestos;
        DeshazTodo(turnos);
        const QMap<QString, QByteArray> despues = TodoElProyecto();
        // Keys of both sides are visited. An object present on one side only gives an empty value
        // on the other, so lost and left-over objects are both found.
        for (QString const &szObjeto : antes.keys() + despues.keys())
            QVERIFY2(antes.value(szObjeto) == despues.value(szObjeto), szObjeto.toUtf8() + ": " + Historia());
    }

    void loQueUsaPuedeBorrarseDebajo_data() { AlAzar::Rondas(1); }
    void loQueUsaPuedeBorrarseDebajo()
    {
        QVERIFY(m_p->AbreLocal());
        for (const T eTipo : aTipos) {
            VCMapObjeto const *pObjeto = Abre(eTipo);
            Gesticula(5);
            QList<VCIdentificadorTotal> usados;
            pObjeto->GetObjetosQueUsas(usados);
            // The associated table goes first, so that it is among the two used objects that are
            // tried.
            if (VCMapObjeto const *pTabla = GetTablaAsociada(pObjeto))
                usados.prepend(GetIdTotal(pTabla));
            for (VCIdentificadorTotal const &usado : usados.mid(0, 2)) {
                // Passes over identifiers that lead to no object, the edited object itself, and
                // sub-objects, which have a parent.
                if (!usado.GetMapObjeto() || usado.GetMapObjeto() == pObjeto || usado.GetMapObjeto()->GetObjetoPadre())
                    continue;
                m_p->Senala(usado.GetMapObjeto());
                m_p->Elige("Eliminar");
                QVERIFY2(!usado.GetMapObjeto(), Historia());
                m_p->Ventana().AbreObjeto(m_pVista->GetMapObjeto());
                // The editor must survive gestures while something it refers to is gone.
                Gesticula(8);
                m_p->Senala(m_pVista->GetMapObjeto());
                // Undoes until the deleted object exists again, or until nothing is left to undo.
                while (!usado.GetMapObjeto() && m_p->Entrada("Deshacer")->isEnabled())
                    m_p->Elige("Deshacer");
                QVERIFY2(m_pVista, Historia());
            }
            m_p->Ventana().GetHistorial().GetPilaProyecto()->clear();    // otherwise Ctrl+Y could delete an object that is open later
        }
    }
};

ENTORNO_MAIN(tst_EntornoAzar)
#include "tst_entorno_azar.moc"
