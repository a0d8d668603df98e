// The editors of tables, static tables and searches in the development environment.
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "editoresprueba.h"
#include "editviews/tables/listadotabla.h"
#include "editviews/tables/vcmaptablaeditview.h"
#include "editviews/tables/vcmaptablaestaticaeditview.h"
#include "frame/vchistorial.h"
#include "project/objetosproyecto.h"
#include <QListWidget>
#include <QTreeWidget>

using E = EntornoAbierto;

// Drives the editors of tables, static tables and searches with keys, clicks and dialogs, and
// checks the rows of their trees and the contents of the edited object. Hijo, Celdas and Enlaza
// work on the editor in m_pVista, so a test that opens another one without the inherited Abre must
// set m_pVista first. Many tests keep a copy of the contents, make changes, undo them and compare
// the bytes. Questions and dialogs need their answer arranged before the key or button that raises
// them.
class tst_EntornoTablas : public QObject, EditoresPrueba
{
    Q_OBJECT

    VCMapObjeto *Hijo(T eTipo, char const *pszID) const { return m_pVista->GetMapObjeto()->GetObjeto(eTipo, VCIdentificadorPrimario(pszID)); }
    // Joins the cells of the object's row with '|', so an empty last cell leaves a bar at the end:
    // a field with five columns reads "EMAIL|Correo|Alfa 256|40|". The object must exist, as the
    // result of Hijo goes straight to Fila.
    QString Celdas(T eTipo, char const *pszID) const
    {
        QStringList aszCeldas;
        for (int n = 0; n < Arbol()->model()->columnCount(); n++)
            aszCeldas.append(Fila(Hijo(eTipo, pszID)).siblingAtColumn(n).data().toString());
        return aszCeldas.join('|');
    }
    // Opens the list of a button that creates links, and chooses the table. Returns all entries of the list.
    QString Enlaza(char const *pszAccion, char const *pszTabla)
    {
        // The button opens a popup, which must still be the active one when the tree is looked up
        // in it.
        Haz(pszAccion);
        auto *pLista = QApplication::activePopupWidget()->findChild<QTreeWidget *>();
        QStringList aszEntradas;
        // The loop goes on after a match, because the caller wants the whole list. If several
        // entries contain the text, the last one stays current.
        for (int n = 0; n < pLista->topLevelItemCount(); n++) {
            aszEntradas.append(pLista->topLevelItem(n)->text(0));
            if (aszEntradas.last().contains(pszTabla))
                pLista->setCurrentItem(pLista->topLevelItem(n));
        }
        // The picture is taken before Return, which takes the current entry.
        m_p->Foto("tabla_enlace", QApplication::activePopupWidget());
        QTest::keyClick(pLista, Qt::Key_Return);
        m_p->Calma();
        return aszEntradas.join(' ');
    }

private slots:
    // Builds a new environment for each test, so changes to the boxes don't reach the next one.
    void init() { m_p = std::make_unique<EntornoAbierto>(); }
    // Destroys the environment here and not in the next init, where make_unique would build the
    // new one while the old one still exists.
    void cleanup() { m_p.reset(); }

    // Adds a field on a server, saves, and reads records through a client: the old values must
    // stay and the new field must be known but empty.
    void unCampoNuevoLlegaAlCliente()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        VCMapObjeto const *pTabla = Abre(T::Tabla, "CLIENTES");
        // Read before the change, to compare with the same value after the new version is served.
        const QString szUltimo = m_p->ClienteLee({"CLIENTES", "200", "NAME"});
        const QByteArray baAntes = Contenido(pTabla);
        Haz("Nuevo campo");
        // Tab ends the cell and goes on to the next one. The focused widget is fetched again after
        // Calma, because the next cell has an editor of its own. The identifier typed in small
        // letters is stored as EMAIL.
        QTest::keyClicks(QApplication::focusWidget(), "email\t");
        m_p->Calma();
        QTest::keyClicks(QApplication::focusWidget(), "Correo\t");
        m_p->Calma();
        QCOMPARE(Celdas(T::Campo, "EMAIL"), QString("EMAIL|Correo|Alfa 256|40|"));
        QCOMPARE(m_p->Ventana().GetObjetoActual(), Hijo(T::Campo, "EMAIL"));
        m_p->Foto("tabla");
        const QByteArray baDespues = Contenido(pTabla);

        // Three steps: the new field, its identifier and its caption. Undoing them must give back
        // the very same bytes, and redoing them the later ones.
        for (int n = 0; n < 3; n++)
            m_p->Pulsa("Ctrl+Z");
        QVERIFY(Contenido(pTabla) == baAntes);
        for (int n = 0; n < 3; n++)
            m_p->Pulsa("Ctrl+Shift+Z");
        QVERIFY(Contenido(pTabla) == baDespues);
        m_p->Pulsa("Ctrl+S");
        QVERIFY(!GetEstibador()->HayCajasModificadas());
        // Records that existed before the field give an empty text for it. A field that doesn't
        // exist gives "?", as checked below, so the empty text proves that the client knows EMAIL.
        for (char const *pszCodigo : {"1", "200"})
            QCOMPARE(m_p->ClienteLee({"CLIENTES", pszCodigo, "EMAIL"}), QString());
        QCOMPARE(m_p->ClienteLee({"CLIENTES", "200", "NAME"}), szUltimo);
        QCOMPARE(m_p->ClienteLee({"CLIENTES", "200", "NO_EXISTE"}), QString("?"));
    }

    void celdas()
    {
        QVERIFY(m_p->AbreLocal());
        Abre(T::Tabla, "CLIENTES");
        QCOMPARE(Arbol()->model()->rowCount(), 7);
        // Section 2 is the third cell, as sections count from 0.
        QCOMPARE(Celdas(T::Campo, "FOTO").section('|', 2, 2), QString("Objeto Dibujo"));
        QVERIFY(Celdas(T::Campo, "PROVINCIAS").contains("|1|Estática -> PROVINCIAS"));
        // Three bars in a row stand for two empty cells: a plural link shows neither type nor
        // length, and its last cell ends with the index that it uses.
        QVERIFY2(Celdas(T::Historico, "VEHICULOS").contains(QRegularExpression(R"(\|\|\|VEHICULOS.* Índice: ID$)")), qPrintable(Celdas(T::Historico, "VEHICULOS")));
        // The row of a plural link and the fourth cell of an index can be seen but not edited.
        QVERIFY(!Fila(Hijo(T::Historico, "VEHICULOS")).flags().testFlag(Qt::ItemIsEditable));
        QVERIFY(!Fila(Hijo(T::Indice, "NIF")).siblingAtColumn(3).flags().testFlag(Qt::ItemIsEditable));

        // Making the cell current opens its editor, so the list of types has the focus in the next
        // line.
        Arbol()->setCurrentIndex(Fila(Hijo(T::Campo, "TELEFONO")).siblingAtColumn(2));
        EligeEnLista(QApplication::focusWidget(), "Fecha");
        // The length is compared with the default of the new type, so a change of type must also
        // replace the old length.
        QCOMPARE(Celdas(T::Campo, "TELEFONO"), QString("TELEFONO|Teléfono|Fecha|%1|").arg(GetDefaultLongitudCampo(EMITipoCampo::Fecha)));
        m_p->Pulsa("Ctrl+Z");

        // The identifier NIF is refused: the editor keeps the focus and shows TELEFONO again.
        // Ctrl+A then selects that text, so that MOVIL replaces it.
        Arbol()->setCurrentIndex(Fila(Hijo(T::Campo, "TELEFONO")));
        m_p->Escribe("NIF");                              // another field has this identifier
        QCOMPARE(QApplication::focusWidget()->property("text").toString(), QString("TELEFONO"));
        m_p->Pulsa("Ctrl+A");
        m_p->Escribe("MOVIL");
        QVERIFY(Hijo(T::Campo, "MOVIL"));
        QCOMPARE(E::GetErrores(), QStringList());         // the form and the grid use the new identifier
    }

    void enlacesIndicesYActualizaciones()
    {
        QVERIFY(m_p->AbreLocal());
        Abre(T::Tabla, "VEHICULOS");
        // Kept because the next Abre puts another editor in m_pVista. This one stays open, to
        // check that it shows the new plural link.
        VCMapObjetoTreeEditView *pMaestro = m_pVista;
        VCMapObjeto const *pTabla = Abre(T::Tabla, "ARTICULOS");
        const QByteArray baAntes = Contenido(pTabla);
        const QString szMaestros = Enlaza("Nuevo enlace a maestro", "VEHICULOS");
        // The table may link to itself, so ARTICULOS is in its own list. LINEAS must not be
        // offered as a master.
        QVERIFY2(szMaestros.contains("ARTICULOS") && !szMaestros.contains("LINEAS"), qPrintable(szMaestros));
        QCOMPARE(Actual(), Hijo(T::Campo, "VEHICULOS"));
        // The new link goes directly below the field CLIENTES, not merely somewhere among the
        // fields.
        QCOMPARE(Fila(Hijo(T::Campo, "CLIENTES")).row() + 1, Fila(Actual()).row());
        // The search is recursive because plural links lie below a group row, and one hit is
        // enough.
        QVERIFY(pMaestro->GetTreeView()->model()->match(pMaestro->GetTreeView()->model()->index(0, 0), Qt::DisplayRole, "ARTICULOS", 1,
                                                        Qt::MatchRecursive | Qt::MatchStartsWith).size());
        Haz("Nueva actualización");
        QCOMPARE(Actual(), Hijo(T::Actualizacion, "VEHICULOS"));
        // Creating the update moved the current row to it. Back on the field, the action must be
        // disabled, as the field now has its update.
        m_pVista->SelectMapObjeto(Hijo(T::Campo, "VEHICULOS"));
        QVERIFY(!Accion("Nueva actualización")->isEnabled());

        Enlaza("Nuevo enlace a estática", "ESTADOS");
        QCOMPARE(Actual(), Hijo(T::Campo, "ESTADOS"));
        Haz("Nuevo índice del campo");
        // The index takes the identifier of the field, and its first part must be over that same
        // field.
        QCOMPARE(GetCampoParte(GetParteIndice(Hijo(T::Indice, "ESTADOS"), 0)).GetTexto(), QString("ESTADOS"));
        QCOMPARE(E::GetErrores(), QStringList());
        // Four steps: the link to the master, the update, the link to the static table and the
        // index.
        for (int n = 0; n < 4; n++)
            m_p->Pulsa("Ctrl+Z");
        QVERIFY(Contenido(pTabla) == baAntes);

        Abre(T::Tabla, "LINEAS");
        m_pVista->SelectMapObjeto(Hijo(T::Campo, "IMPORTE"));
        QVERIFY(!Accion("Nuevo índice del campo")->isEnabled() && Accion("Borrar subobjeto")->isEnabled());
        // The first row is a group and not an object, so there is nothing to delete.
        Arbol()->setCurrentIndex(Arbol()->model()->index(0, 0));
        QVERIFY(!Accion("Borrar subobjeto")->isEnabled());
    }

    void triggers()
    {
        QVERIFY(m_p->AbreLocal());
        Abre(T::Tabla, "CLIENTES");
        // With nine triggers free, the dialog lists nine and row 8 is chosen; then eight and row
        // 7, down to one and row 0. Taking the last entry leaves the first one of the list for the
        // end.
        for (int nLibres = 9; nLibres > 0; nLibres--) {
            // Arranged before the button is pressed, because the dialog opens while Haz runs. The
            // count is captured by value.
            AlAbrirDialogo([nLibres](QWidget *pDialogo) {
                QCOMPARE(pDialogo->findChild<QListWidget *>()->count(), nLibres);
                pDialogo->findChild<QListWidget *>()->setCurrentRow(nLibres - 1);
                Boton(pDialogo, "Aceptar")->click();
            });
            Haz("Nuevo trigger");
        }
        QString szAviso;
        // Now that no trigger is free, the button must give a message in place of the dialog.
        AlAvisar(szAviso);
        Haz("Nuevo trigger");
        QVERIFY(szAviso.contains("ya tiene definidos todos"));
        // The first entry of the list was created last, so it's the current row. The next lines
        // open and delete this trigger, A1.
        QCOMPARE(Arbol()->currentIndex().data().toString(), QString("Alta: Anterior a un alta de ficha"));
        QVERIFY(!m_pVista->IsCopiarEnabled());

        m_p->Pulsa("Return");
        // A QPointer turns null when its object is destroyed. That shows below that deleting the
        // trigger also closed its editor.
        const QPointer<VCMapObjetoEditView> pDelTrigger = m_p->Ventana().GetEditViewActual();
        QCOMPARE(pDelTrigger->GetMapObjeto(), Hijo(T::Trigger, "A1"));
        Abre(T::Tabla, "CLIENTES");
        AlAvisar(szAviso, QMessageBox::Yes);
        m_p->Pulsa("Del");
        QCOMPARE(szAviso, QString("¿Está seguro de eliminar el objeto Trigger: A1?"));
        QVERIFY(!Hijo(T::Trigger, "A1") && !pDelTrigger);
    }

    // Undoing the creation of an object closes its editor. Redoing it must also restore
    // changes that were undone in the editor before.
    void loDeshechoHastaElPrincipioSeRehaceEntero()
    {
        QVERIFY(m_p->AbreLocal());
        VCVentanaEntorno &ventana = m_p->Ventana();
        // The table is created in this box, and the undo loop below must come back to it from
        // another one.
        ventana.SetCajaActual(E::Caja("TALLERDAT"));
        CreaYAbre(ventana, [](VCMapCaja *pCaja) { return pCaja->NewObjeto(T::Tabla); });
        // CreaYAbre opens the editor without the Abre of this class, so m_pVista has to be set by
        // hand. The same holds after Return opens the trigger.
        m_pVista = qobject_cast<VCMapObjetoTreeEditView *>(ventana.GetEditViewActual());
        Haz("Nuevo campo");
        m_p->Escribe("email");
        AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Aceptar")->click(); });
        Haz("Nuevo trigger");
        m_p->Pulsa("Return");
        m_pVista = qobject_cast<VCMapObjetoTreeEditView *>(ventana.GetEditViewActual());
        QCOMPARE(m_pVista->GetMapObjeto()->GetTipo(), T::Trigger);
        Haz("Añadir línea");
        // Holds the table with its field, trigger and line, which is the state that redoing must
        // reach.
        const QByteArray baEntera = Contenido(E::Objeto(T::Tabla, "TABLA"));
        m_pVista = m_p->Abre<VCMapObjetoTreeEditView>(T::Tabla, "TABLA");
        Haz("Nuevo índice");
        m_p->Pulsa("Ctrl+Z");                                // not redone below, as other changes follow
        QVERIFY(Contenido(E::Objeto(T::Tabla, "TABLA")) == baEntera);
        // Adds a step after those of the table, so undoing has to pass through another object
        // first.
        CreaYAbre(ventana, [](VCMapCaja *pCaja) { return pCaja->NewObjeto(T::Dibujo); });

        // The second round checks that undoing and redoing everything leaves a history that can be
        // undone and redone again.
        for (int nVeces = 0; nVeces < 2; nVeces++) {
            // Leaves the box of the table, so that the check of the current box proves a change
            // made by undoing.
            ventana.SetCajaActual(E::Caja("TALLER"));
            ventana.MuestraDock(&m_p->Arbol());
            // GetPilaDeshacer gives null when nothing is left to undo, which ends the loop. The
            // creation of the table is undone too.
            while (ventana.GetHistorial().GetPilaDeshacer())
                m_p->Pulsa("Ctrl+Z");
            QVERIFY(!E::Objeto(T::Tabla, "TABLA"));
            QCOMPARE(ventana.GetCajaActual(), E::Caja("TALLERDAT"));     // shows the box in which something was undone
            while (ventana.GetHistorial().GetPilaRehacer())
                m_p->Pulsa("Ctrl+Shift+Z");
            QVERIFY(E::Objeto(T::Tabla, "TABLA") && Contenido(E::Objeto(T::Tabla, "TABLA")) == baEntera);
        }
    }

    void borrarCortarYPegar()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapObjeto const *pTabla = Abre(T::Tabla, "CLIENTES");
        const QByteArray baAntes = Contenido(pTabla);
        // Closes the second group of the tree, to check further down that deleting and undoing
        // don't open it.
        Arbol()->collapse(Arbol()->model()->index(1, 0));
        m_pVista->SelectMapObjeto(Hijo(T::Campo, "FECHA_ALTA"));
        // Extends the selection by one row, from FECHA_ALTA to LIMITE, so Del deletes two fields
        // after one question.
        m_p->Pulsa("Shift+Down");
        QString szAviso;
        AlAvisar(szAviso, QMessageBox::Yes);
        m_p->Pulsa("Del");
        QVERIFY2(szAviso.startsWith("¿Está seguro de eliminar los objetos?\n\nLo usan: "), qPrintable(szAviso));
        QVERIFY(!Hijo(T::Campo, "FECHA_ALTA") && !Hijo(T::Campo, "LIMITE"));
        // The row after the deleted ones becomes current, and it stays so when the fields come
        // back.
        QCOMPARE(Actual(), Hijo(T::Campo, "ACTIVO"));
        m_p->Pulsa("Ctrl+Z");
        QVERIFY(Contenido(pTabla) == baAntes);
        QCOMPARE(Actual(), Hijo(T::Campo, "ACTIVO"));
        QVERIFY(!Arbol()->isExpanded(Arbol()->model()->index(1, 0)));

        m_pVista->Select({Hijo(T::Campo, "LIMITE"), Hijo(T::Campo, "ACTIVO")});
        m_p->Pulsa("Ctrl+X");
        QVERIFY(!Hijo(T::Campo, "LIMITE"));
        Abre(T::Tabla, "ARTICULOS");
        // Pastes the two cut fields into another table. Both end up selected, with the last one
        // current, and one undo takes the paste back.
        m_p->Pulsa("Ctrl+V");
        QCOMPARE(Actual(), Hijo(T::Campo, "ACTIVO"));
        QCOMPARE(Arbol()->selectionModel()->selectedRows().size(), 2);
        m_p->Pulsa("Ctrl+Z");
        QVERIFY(!Hijo(T::Campo, "ACTIVO"));
    }

    void trasUnClickLasTeclasSonDeLaFila()
    {
        QVERIFY(m_p->AbreLocal());
        Abre(T::Tabla, "CLIENTES");
        // Returns null if the click opened no text editor, so callers can use the result as a
        // check.
        const auto pincha = [this](char const *pszID) {          // clicks a cell, which opens its editor
            const QModelIndex celda = Fila(Hijo(T::Campo, pszID)).siblingAtColumn(1);
            QTest::mouseClick(Arbol()->viewport(), Qt::LeftButton, {}, Arbol()->visualRect(celda).center());
            m_p->Calma();
            return qobject_cast<QLineEdit *>(QApplication::focusWidget());
        };
        QVERIFY(pincha("LIMITE"));
        // The cell editor is open but nothing was typed, so these keys act on the row: they copy
        // the field and paste it as LIMITE1.
        m_p->Pulsa("Ctrl+C");
        m_p->Pulsa("Ctrl+V");
        QVERIFY(Hijo(T::Campo, "LIMITE1") && pincha("LIMITE1"));
        QString szAviso;
        AlAvisar(szAviso, QMessageBox::Yes);
        m_p->Pulsa("Del");
        QVERIFY(!Hijo(T::Campo, "LIMITE1"));

        QVERIFY(pincha("LIMITE"));                               // after typing, these keys edit the text
        // The typed text replaces the old caption. It's then selected, copied, deleted and pasted
        // again, so "Tope" at the end shows that the keys worked on the text and the field
        // survived Del.
        QTest::keyClicks(QApplication::focusWidget(), "Tope");
        m_p->Pulsa("Ctrl+A");
        m_p->Pulsa("Ctrl+C");
        m_p->Pulsa("Del");
        m_p->Pulsa("Ctrl+V");
        m_p->Pulsa("Return");
        QCOMPARE(Hijo(T::Campo, "LIMITE")->GetNombre(), QString("Tope"));
    }

    void listado()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapObjeto *pTabla = Abre(T::Tabla, "CLIENTES");
        // A caption with characters that HTML reserves, as is the title below: both must come out
        // escaped.
        Hijo(T::Campo, "NIF")->SetNombre("<b> & co");
        // Created in the reverse of the order in which the listing must show them: modification
        // comes before deletion.
        CrearTriggerTabla(pTabla, EMITipoTrigger::BajaAnterior);
        CrearTriggerTabla(pTabla, EMITipoTrigger::ModificacionAnterior);
        const QString szHtml = printTabla(pTabla, "A < B");
        for (char const *pszTrozo : {"> A &lt; B</h2>Tipo: <b>Maestro</b>&nbsp;", "<td>&lt;b&gt; &amp; co</td>", "<td>Objeto <small>Dibujo</small></td>",
                                     "<td>Estática: <small>PROVINCIAS", "<th align=\"left\" width=\"28%\">Tipo de enlace</th>"})
            QVERIFY2(szHtml.contains(pszTrozo), pszTrozo);
        QVERIFY(szHtml.indexOf("Modificación: ") < szHtml.indexOf("Baja: ") && !szHtml.contains("iActua"));
        // A table without fields or indexes must not leave empty HTML tables behind.
        QVERIFY(!printTabla(NuevoObjetoSuelto(T::Tabla).get(), "").contains("<table"));

        const QString szTexto = ExportaPdf("CLIENTES.pdf");
        QVERIFY2(szTexto.contains(QRegularExpression("TELEFONO +Teléfono +Alfa.* +20")), qPrintable(szTexto));
        // Must exist before the export, to catch its warning. Writing to /dev/full fails on Linux
        // as if the disk were full.
        const Avisos avisos;
        ExportaPdf("CLIENTES.pdf", "/dev/full");
        // Waits for the warning, which may arrive after ExportaPdf has returned.
        QTRY_VERIFY2(avisos.Textos().contains("No se ha podido escribir el fichero /dev/full"), qPrintable(avisos.Textos()));
    }

    void tablaEstatica()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapObjeto const *pTabla = Abre(T::TablaEstatica, "ESTADOS");
        const QByteArray baAntes = Contenido(pTabla);
        QVERIFY(Celdas(T::TablaEstaticaItem, "A").startsWith("A|Abierta|ESTADO_A"));
        m_p->Pulsa("Ctrl+N");
        QCOMPARE(Actual(), Hijo(T::TablaEstaticaItem, "1"));
        // An item's identifier has one character, so "xy" gives X.
        QTest::keyClicks(QApplication::focusWidget(), "xy\t");
        m_p->Calma();
        QTest::keyClicks(QApplication::focusWidget(), "Anulada\t");
        m_p->Calma();
        EligeEnLista(QApplication::focusWidget(), "ESTADO_F");
        QVERIFY2(Celdas(T::TablaEstaticaItem, "X").startsWith("X|Anulada|ESTADO_F"), qPrintable(Celdas(T::TablaEstaticaItem, "X")));
        m_p->Foto("tabla_estatica");
        m_p->Pulsa("Ctrl+N");                            // also while a cell is edited
        // The code 1 is free again, since the first new item was renamed to X.
        QCOMPARE(Actual(), Hijo(T::TablaEstaticaItem, "1"));
        m_p->Pulsa("Ctrl+Z");

        QString szNuevos;
        for (int n = 0; n < 31; n++) {
            Haz("Nuevo ítem");
            szNuevos += Actual()->GetIdentificador().GetTexto();
        }
        // New items take the free codes in order. A, C, F, T and X are in use, which leaves 30
        // codes for 31 presses: the last press adds nothing, and Z, still current, is noted twice.
        QCOMPARE(szNuevos, QString("123456789BDEGHIJKLMNOPQRSUVWYZZ"));
        QString szAviso;
        AlAvisar(szAviso, QMessageBox::Yes);
        m_p->Pulsa("Del");
        // The 5 items in use and 30 new ones make 35, less the deleted one.
        QCOMPARE(pTabla->GetNumeroObjetos(T::TablaEstaticaItem), 34);
        // Goes back over the whole stack at once, whatever the number of steps.
        m_pVista->GetUndoStack()->setIndex(0);
        QVERIFY(Contenido(pTabla) == baAntes);
    }

    void busqueda()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapObjeto const *pBusqueda = Abre(T::Busqueda, "BUS_CLIENTES");
        const QByteArray baAntes = Contenido(pBusqueda);
        const int nComponentes = pBusqueda->GetNumeroObjetos(T::ComponenteBusqueda);
        // Reads columns 2 to 4 of a component by its position. It asks m_pVista at each call, so
        // it also works for the second search opened below.
        const auto celdas = [this](int nFila) {
            const QModelIndex fila = Fila(m_pVista->GetMapObjeto()->GetSublista(T::ComponenteBusqueda)->at(nFila));
            return QStringList {fila.siblingAtColumn(2).data().toString(), fila.siblingAtColumn(3).data().toString(),
                                fila.siblingAtColumn(4).data().toString()}.join('|');
        };
        // Moves to another column of the current row, and waits for its editor before choosing
        // from the list.
        const auto elige = [this](int nColumna, QString const &szTexto) {
            Arbol()->setCurrentIndex(Arbol()->currentIndex().siblingAtColumn(nColumna));
            m_p->Calma();
            EligeEnLista(QApplication::focusWidget(), szTexto);
        };
        QCOMPARE(celdas(0), QString("NAME||Entre límites"));
        Haz("Nuevo componente de búsqueda");
        elige(2, "WORDS");
        elige(3, "Quitar");
        // The new component goes to the end, so the old count is its position.
        QCOMPARE(celdas(nComponentes), QString("WORDS|Quitar|"));
        m_p->Foto("busqueda");
        QString szAviso;
        AlAvisar(szAviso, QMessageBox::Yes);
        Haz("Borrar componente de búsqueda");
        QCOMPARE(pBusqueda->GetNumeroObjetos(T::ComponenteBusqueda), nComponentes);
        // The new component, two choices and the deletion. Each choice must be one step.
        QCOMPARE(m_pVista->GetUndoStack()->count(), 4);
        m_pVista->GetUndoStack()->setIndex(0);
        QVERIFY(Contenido(pBusqueda) == baAntes);

        VCMapObjeto const *pComplejo = Abre(T::Busqueda, "BUS_GARCIA")->GetSublista(T::ComponenteBusqueda)->first();
        // The cell of this component holds a text with '@' in place of a plain field name, and it
        // can't be edited.
        QVERIFY2(celdas(0).contains('@'), qPrintable(celdas(0)));
        QVERIFY(!Fila(pComplejo).siblingAtColumn(2).flags().testFlag(Qt::ItemIsEditable));
    }
};

ENTORNO_MAIN(tst_EntornoTablas)
#include "tst_entorno_tablas.moc"
