// The docks "Propiedades" and "Subobjetos", operated with the keys.
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/reglas.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/seccioninforme.h"
#include "editviews/order/vcordenfisicomodel.h"
#include "editviews/order/vcordenfisicotabview.h"
#include "editviews/order/vcordenfisicoview.h"
#include "entornoabierto.h"
#include "frame/vchistorial.h"
#include "model/filaobjeto.h"
#include "properties/formula/vceditbrowserformulalist.h"
#include "properties/formula/vceditbrowserreferencias.h"
#include "properties/sheet/vcmapobjetopropertymodel.h"
#include "properties/values/vceditbrowsercolor.h"
#include "properties/values/vceditbrowserreffont.h"
#include "properties/values/vceditbrowserserialport.h"
#include "protocol/comprime.h"
#include "shell/browsers/vceditbrowserestilos.h"
#include "shell/browsers/vceditbrowserstringlist.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vclistboxtext.h"
#include <QAbstractItemModelTester>
#include <QAbstractSpinBox>
#include <QInputDialog>
#include <QListWidget>
#include <QScopedValueRollback>
#include <QStatusBar>
#include <QTabWidget>

using T = EMITipoMapObjeto;

// Visits the object first and then its children, recursively, so a parent is handled before what
// it contains. Callers use it to collect or search; the tests that edit do so after the walk has
// finished.
static void ParaCadaUno(VCMapObjeto *pObjeto, std::function<void(VCMapObjeto *)> const &haz)
{
    haz(pObjeto);
    RecorreHijos(pObjeto, [&haz](VCMapObjeto *pHijo) { ParaCadaUno(pHijo, haz); });
}

// Tests that act as a user would: a helper makes an object current, a value cell is selected, keys
// go to the widget with the focus, and the result is read back from the objects, the grid, the
// tree or the status bar. Selecting a value cell is what opens its editor, so the usual order is
// Muestra, then VeA, then typing. Where two tests need different endings, the way of typing
// matters: Escribe also stores the text, while QTest::keyClicks leaves it half-typed.
class tst_EntornoPropiedades : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> e;

    QTreeView *Rejilla() const { return e->EnDock<QTreeView>("Propiedades"); }
    VCOrdenFisicoTabView *Orden() const { return e->EnDock<VCOrdenFisicoTabView>("Subobjetos"); }
    // The main object must exist, because it is dereferenced at once. The child may be missing:
    // the result is then null, which subobjetos uses to prove a deletion.
    static VCMapObjeto *Hijo(T eTipo, char const *pszID, T eHijo, char const *pszHijo)
    {
        return EntornoAbierto::Objeto(eTipo, pszID)->GetObjeto(eHijo, VCIdentificadorPrimario(pszHijo));
    }
    static VCMapObjeto *Control(EMITipoControl eTipo)
    {
        // F_CLIENTE must contain a control of the requested type, since the result of the search
        // is dereferenced directly. If there are several, the first in the sublist is returned.
        // The list is kept in a local variable so that both iterators belong to the same
        // container.
        const QList<VCMapObjeto *> controles = *EntornoAbierto::Objeto(T::Formulario, "F_CLIENTE")->GetSublista(T::Control);
        return *std::find_if(controles.begin(), controles.end(), [eTipo](VCMapObjeto *p) { return GetTipoControl(p) == eTipo; });
    }

    // Returns the value cell of a property of the current object; invalid if the grid doesn't show the property.
    QModelIndex Celda(QString const &szPropiedad) const
    {
        // The properties looked up by name are the children of the first top-level row. The match
        // starts at the first of them and isn't recursive, so nested rows and other top-level rows
        // aren't searched. With no hit, value(0) gives an invalid index, and its sibling in column
        // 1 is invalid too.
        QAbstractItemModel const *pModel = Rejilla()->model();
        const QModelIndex primera = pModel->index(0, 0, pModel->index(0, 0));
        return pModel->match(primera, Qt::DisplayRole, szPropiedad, 1, Qt::MatchExactly).value(0).siblingAtColumn(1);
    }
    // Finds the cell by property number instead of by name. A negative nFila means that eComun
    // selects one of the common properties. The index is made in the source model and mapped
    // through the filter, so a property that the filter hides comes back as an invalid index.
    QModelIndex Celda(int nFila, EPropiedadComun eComun) const
    {
        auto const *pFiltro = static_cast<QSortFilterProxyModel *>(Rejilla()->model());
        auto const *pModel = static_cast<VCMapObjetoPropertyModel *>(pFiltro->sourceModel());
        return pFiltro->mapFromSource(nFila < 0 ? pModel->GetIndex(eComun, 1) : pModel->GetIndex(nFila, 1));
    }
    void Muestra(VCMapObjeto *pObjeto) const
    {
        e->Senala(pObjeto);
        e->Ventana().SetObjetoActual(pObjeto);
        e->Pulsa("Alt+4");
        // Goes to the top-level row, which isn't a property. A later VeA is then a real change of
        // the current cell, even if the same property was current before; Qt signals no change
        // when the index stays the same.
        Rejilla()->setCurrentIndex(Rejilla()->model()->index(0, 0));
    }
    // Callers expect the editor to be open when this returns, unless the object can't be edited,
    // as when another user holds the lock of its box.
    void VeA(QModelIndex const &celda) const
    {
        Rejilla()->setCurrentIndex(celda);
        e->Calma();
    }
    // Returns the open editor of the property grid; null if none is open.
    QWidget *Editor() const
    {
        // The focus may be in a widget inside a compound editor, so this climbs until it reaches
        // the direct child of the viewport. If the focus is outside the grid, the climb ends at
        // null; an editor without the focus therefore counts as none.
        QWidget *pEditor = QApplication::focusWidget();
        while (pEditor && pEditor->parentWidget() != Rejilla()->viewport())
            pEditor = pEditor->parentWidget();
        return pEditor;
    }
    void Cambia(QString const &szPropiedad, QString const &szTexto) const
    {
        VeA(Celda(szPropiedad));
        // Selects the old text so that the new text replaces it instead of being added to it.
        e->Pulsa("Ctrl+A");
        e->Escribe(szTexto);
    }
    // Selects an entry without opening the list. Without a window manager, a popup would
    // deactivate the window, which ends editing.
    void EligeEntrada(int nEntrada) const
    {
        auto *pCombo = static_cast<QComboBox *>(Editor());
        pCombo->setCurrentIndex(nEntrada);
        // QComboBox emits activated for choices by the user, not for setCurrentIndex, so the
        // signal is sent by hand to make this look like a user's choice.
        emit pCombo->activated(nEntrada);
        e->Calma();
    }

    // Returns the first leaf of the levels 2 to 4 that isn't the selected one.
    static QModelIndex OtraHoja(QAbstractItemModel const *pModel, QModelIndex const &elegida, QModelIndex const &padre = {}, int nNivel = 0)
    {
        // nNivel is 0 for the top level, so a leaf there is skipped and leaves are accepted at
        // nNivel 1 to 3. If the selected leaf is the first child of the first branch, the second
        // child is returned. The limit of 4 also ends the recursion in deeper models. The result
        // is invalid if no other leaf exists, and callers then pass that on as "no current index".
        for (int n = 0; nNivel < 4 && n < pModel->rowCount(padre); n++) {
            const QModelIndex fila = pModel->index(n, 0, padre);
            const QModelIndex hoja = pModel->hasChildren(fila) ? OtraHoja(pModel, elegida, fila, nNivel + 1) : nNivel ? fila : QModelIndex();
            if (hoja.isValid() && hoja != elegida)
                return hoja;
        }
        return QModelIndex();
    }
    void EnDialogo(std::function<void(QWidget *)> const &haz) const
    {
        // The handler has to be registered before F4 opens the dialog. It holds a copy of haz, so
        // it doesn't depend on how long the caller's function object lives. The dialog is accepted
        // after haz has run, and the Return afterwards goes to the editor.
        AlAbrirDialogo([haz](QWidget *pDialogo) {
            haz(pDialogo);
            static_cast<QDialog *>(pDialogo)->accept();
        });
        e->Pulsa("F4");
        e->Pulsa("Return");
    }
    // Gives the property another value as a user would, if it has any other.
    void PonOtroValor(QWidget *pEditor) const
    {
        const auto otraHoja = [](QWidget *pDialogo) {
            auto *pArbol = pDialogo->findChild<QTreeView *>();
            pArbol->setCurrentIndex(OtraHoja(pArbol->model(), pArbol->currentIndex()));
        };
        // The branches are tried in order and the first match wins. An editable combo box isn't
        // taken by the second branch, so it can reach a later one, and whatever no branch claims
        // is treated as a text field.
        if (auto *pArbol = qobject_cast<VCComboTree *>(pEditor)) {
            pArbol->view()->setCurrentIndex(OtraHoja(pArbol->model(), pArbol->chosenIndex));
            QTest::keyClick(pArbol->view(), Qt::Key_Return);
        } else if (auto *pCombo = qobject_cast<QComboBox *>(pEditor); pCombo && !pCombo->isEditable()) {
            // Chooses the first entry, or the last if the first or none is current. With 5
            // entries, 3 becomes 0, and both 0 and -1 become 4. With a single entry that is
            // already current nothing changes, which cadaEditorCambiaYSeDeshace tolerates by
            // trying the same combination on another object.
            EligeEntrada(pCombo->currentIndex() > 0 ? 0 : pCombo->count() - 1);
        } else if (qobject_cast<VCEditBrowserColor *>(pEditor)) {
            EnDialogo([](QWidget *pDialogo) { Boton(pDialogo, "RGB")->click(); });
        } else if (qobject_cast<VCEditBrowserRefFont *>(pEditor)) {
            e->Pulsa("Ctrl+U");
        } else if (qobject_cast<VCEditBrowserSerialPort *>(pEditor)) {
            EnDialogo([](QWidget *pDialogo) { pDialogo->findChild<QComboBox *>()->setCurrentIndex(2); });
        } else if (qobject_cast<VCEditBrowserControles *>(pEditor) || qobject_cast<VCEditBrowserPlataformasSos *>(pEditor)
                   || qobject_cast<VCEditBrowserScriptFilePath *>(pEditor)) {
            EnDialogo(otraHoja);
        } else if (auto *pLista = qobject_cast<VCEditBrowserFormulaList *>(pEditor)) {
            pLista->m_aFormulas = {VCFormula("77")};         // these two dialogs have their own tests
            e->Pulsa("Return");
        } else if (auto *pPares = qobject_cast<VCEditBrowserFormulaIdentificadorList *>(pEditor)) {
            pPares->m_aPares.append({VCIdentificadorPrimario("ID"), VCFormula("77")});
            e->Pulsa("Return");
        } else if (qobject_cast<VCEditBrowserEstilos *>(pEditor) || qobject_cast<VCEditBrowserStringList *>(pEditor)) {
            // These two editors work in a popup. A text list gets a new entry; in the other kind,
            // Space acts on the item that has the focus. No Return follows: closing the popup has
            // to be enough for the editor to take the change.
            e->Pulsa("F4");
            QWidget *pPopup = QApplication::activePopupWidget();
            if (auto *pTextos = pPopup->findChild<VCListBoxText *>())
                pTextos->AddStrings({"otro"});
            else
                QTest::keyClick(pPopup->focusWidget(), Qt::Key_Space);
            pPopup->close();
        } else {
            // 77 can be typed in a number field as well as in a text field.
            e->Pulsa("Ctrl+A");
            e->Escribe("77");
        }
        e->Calma();
    }

    // Joins the identifiers of the first nCuantos children in their stored order, so one string
    // comparison checks both which children there are and their order. If there are fewer
    // children, the string is just shorter.
    static QString Ids(VCMapObjeto const *pObjeto, T eTipo, int nCuantos)
    {
        QStringList ids;
        for (VCMapObjeto const *pHijo : pObjeto->GetSublista(eTipo)->mid(0, nCuantos))
            ids.append(pHijo->GetIdentificador().GetTexto());
        return ids.join(' ');
    }

    // Simulates that another user has saved a newer version of the box. The image is written while
    // m_nHistoria is one higher: if it is 7 here, the image is saved as 8. Returns whether the
    // other user's operation succeeded.
    bool OtroGuarda(VCMapCaja *pCaja) const
    {
        QByteArray baImagen;
        {
            // The rollback gives the local box its old number again at the end of this block. The
            // block also destroys the stream before baImagen is compressed, so the image is
            // complete by then.
            const QScopedValueRollback historia(pCaja->m_nHistoria, pCaja->m_nHistoria + 1);
            VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
            pCaja->SaveBinary(flujo);
        }
        return e->OtroBloquea(pCaja, ComprimeKrtl(baImagen));
    }

private slots:
    // Qt Test calls init before and cleanup after each test function, also when a check has
    // failed. Every test therefore opens its own project, and no object pointer may be kept from
    // one test to the next.
    void init() { e = std::make_unique<EntornoAbierto>(); }
    void cleanup() { e.reset(); }

    void elNombreTecleadoEnChinoQuedaJuntoAlIngles()
    {
        QVERIFY(e->AbreLocal("zh_CN"));
        const QLocale chino(QLocale::Chinese, QLocale::China), ingles(QLocale::English, QLocale::UnitedKingdom);
        VCMapObjeto *pTabla = e->Objeto(T::Tabla, "CLIENTES");
        pTabla->GetCaja()->m_aIdiomas = {chino, ingles};
        // The current language is a static member, so it applies to all names and not just to
        // those of this table.
        VCStringsMapIdiomas::m_localeCurrent = chino;
        VCStringsMapIdiomas nombres;
        nombres.m_aszTextos.insert(VCStringsMapIdiomas::KeyLocale(ingles), "Customers");
        pTabla->SetNombres(nombres);
        Muestra(pTabla);
        VeA(Celda(-1, VCMapObjeto::Nombre));
        // The table has no Chinese name yet, so the cell shows the English one. What is typed must
        // be added under the Chinese key and mustn't replace the English text.
        QCOMPARE(Celda(-1, VCMapObjeto::Nombre).data().toString(), "Customers");
        // An input method delivers such characters as a commit string and not as key presses, so
        // the event is sent directly.
        QInputMethodEvent tecleado;
        tecleado.setCommitString("客户");
        QCoreApplication::sendEvent(QApplication::focusWidget(), &tecleado);
        e->Pulsa("Return");
        // The site is fetched before the project is closed, because it is needed to open the
        // project again. After reopening, the table must be looked up anew; pTabla belongs to the
        // closed project. The comparison then covers what was really saved.
        VCSitio *pSitio = e->Solucion().GetSitio();
        QVERIFY(e->Solucion().GuardaTodas() && e->Solucion().Cierra() && e->Solucion().Abre(pSitio));
        nombres.m_aszTextos.insert(VCStringsMapIdiomas::KeyLocale(chino), "客户");
        QVERIFY(e->Objeto(T::Tabla, "CLIENTES")->GetNombres() == nombres);
    }

    // A half-typed number isn't stored when the user changes to another program. When he
    // comes back, he can continue typing.
    void loTecleadoSigueTrasOtroPrograma()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pFormulario = e->Objeto(T::Formulario, "F_CLIENTE");
        const int nAncho = GetAnchoFormulario(pFormulario);
        Muestra(pFormulario);
        VeA(Celda("Ancho"));
        // No Ctrl+A is needed here: the value is selected when the editor opens, so the digits
        // replace it.
        QTest::keyClicks(QApplication::focusWidget(), "47");
        QApplication::setActiveWindow(nullptr);
        QCOMPARE(int(GetAnchoFormulario(pFormulario)), nAncho);
        e->Calma();
        // The 5 is added after the 47 that was left in the editor, which gives 475. This fails if
        // the editor was closed, or if its text was reset or selected again on the way back.
        e->Escribe("5");
        QCOMPARE(int(GetAnchoFormulario(pFormulario)), 475);
        e->Pulsa("Ctrl+A");
        QTest::keyClicks(QApplication::focusWidget(), "480");
        QApplication::setActiveWindow(nullptr);
        // Before saving, text that is still being typed must be stored even though no window is
        // active, or the save would miss it.
        emit e->Ventana().GetSolucion().antesDeGuardar();    // as if the window were closed meanwhile
        QCOMPARE(int(GetAnchoFormulario(pFormulario)), 480);

        // The property grid is now in a window of its own. Going to the main window ends the input.
        QWidget *pDock = Rejilla();
        // The grid is nested somewhere inside its dock, so this climbs to the QDockWidget that can
        // be made floating.
        while (!qobject_cast<QDockWidget *>(pDock))
            pDock = pDock->parentWidget();
        static_cast<QDockWidget *>(pDock)->setFloating(true);
        QApplication::setActiveWindow(pDock);
        Rejilla()->setFocus();
        // "Ancho" is still the current cell from before. Going to "Alto" and back makes a real
        // change of cell and so opens a fresh editor.
        VeA(Celda("Alto"));
        VeA(Celda("Ancho"));
        QTest::keyClicks(QApplication::focusWidget(), "490");
        // Leaving for another program keeps the 490 unstored, so the width is still 480.
        // Activating the main window of this program stores it.
        QApplication::setActiveWindow(nullptr);
        QCOMPARE(int(GetAnchoFormulario(pFormulario)), 480);
        QApplication::setActiveWindow(&e->Ventana());
        QCOMPARE(int(GetAnchoFormulario(pFormulario)), 490);
        static_cast<QDockWidget *>(pDock)->setFloating(false);
    }

    // Text that can't be read as a number must stop both the closing of the view and the closing
    // of the window; otherwise the user would lose it without notice. After the refusal the
    // project is still open, and the user can correct the text in the same field.
    void loQueNoSeEntiendeNoSePierdeAlCerrar()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pFormulario = e->Objeto(T::Formulario, "F_CLIENTE");
        e->Ventana().AbreObjeto(pFormulario);
        Muestra(pFormulario);
        VeA(Celda("Ancho"));
        e->Pulsa("Ctrl+A");
        QTest::keyClicks(QApplication::focusWidget(), "4.5.6");
        e->Pulsa("Ctrl+W");
        QCOMPARE(e->Ventana().GetNumeroVistasMDI(), 1);
        QVERIFY(!e->Ventana().close() && e->Solucion().GetSitio());
        e->Pulsa("Ctrl+A");                              // the focus is in the field again
        e->Escribe("456");
        QCOMPARE(int(GetAnchoFormulario(pFormulario)), 456);
    }

    void unNombreLargoSigueEnOtraLinea()
    {
        QVERIFY(e->AbreLocal());
        Muestra(Control(EMITipoControl::Boton));
        // The row is looked up again on each call, and "Ancho", a short name, gives the height of
        // a single line.
        const auto alto = [this](char const *pszPropiedad) { return Rejilla()->visualRect(Celda(pszPropiedad)).height(); };
        Rejilla()->setColumnWidth(0, 120);
        // At a width of 120 the long name needs a second line, so its row must be taller by about
        // one line of text, with one pixel of tolerance. At 280 it fits again. The checks are
        // repeated until they hold, as the row heights may follow the column width with a delay.
        QTRY_VERIFY(alto("Seleccionable con Tab") >= alto("Ancho") + Rejilla()->fontMetrics().height() - 1);
        Rejilla()->setColumnWidth(0, 280);
        QTRY_COMPARE(alto("Seleccionable con Tab"), alto("Ancho"));
    }

    // Changes a value for each combination of editor and data type in the catalogue, with the real editor.
    void cadaEditorCambiaYSeDeshace()
    {
        QVERIFY(e->AbreLocal());
        // Adds an object of each of these types so that their properties are tried too.
        VCMapCaja *pMuestras = e->Caja("MUESTRAS");
        for (const T eTipo : {T::FicheroAdjunto, T::TuboFicha, T::FormularioQML})
            pMuestras->NewObjeto(eTipo);
        // The objects are collected before any is edited, because edits and undo may change the
        // children during a walk. The handles are tested again before each property, since an
        // object may be gone by then.
        QList<VCObjetoVivo> objetos;
        for (VCMapObjeto *pPrincipal : Principales())
            ParaCadaUno(pPrincipal, [&objetos](VCMapObjeto *p) { objetos.append(p); });
        // A combination consists of the editor type, the data type declared for the property and
        // the data type resolved for this object. The last two can differ, so both are part of the
        // key.
        const auto caso = [](VCMapObjeto const *p, int n) {
            return QString("editor %1, dato %2/%3").arg(int(p->ResuelveTipoEditorPropiedad(n)))
                .arg(int(VCMapObjeto::GetTipoDeDatoPropiedad(p->GetTipo(), n))).arg(int(p->ResuelveTipoDeDatoPropiedad(n)));
        };
        QSet<QString> vistos, hechos;
        for (VCObjetoVivo const &pObjeto : qAsConst(objetos)) {
            // The numbers -5 to -1 stand for the common properties 0 to 4, and the numbers from 0
            // on are the object's own properties. Thus -5 becomes EPropiedadComun(0) and -1
            // becomes EPropiedadComun(4).
            for (int n = -5; pObjeto && !pObjeto->EsObjetoAuto() && n < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); n++) {
                const auto eComun = n < 0 ? EPropiedadComun(n + 5) : VCMapObjeto::NingunaComun;
                const QString szCaso = n < 0 ? VCMapObjeto::GetNombrePropiedadComun(eComun) : caso(pObjeto, n);
                // The test is against hechos and not vistos: a combination that was seen but
                // couldn't be changed on one object is tried again on the next. IsEnablePropiedad
                // is asked for own properties only, as a negative number isn't a valid row for it.
                if (hechos.contains(szCaso) || (n >= 0 && !pObjeto->IsEnablePropiedad(n)) || pObjeto->GetTipo() == T::Dibujo)
                    continue;
                Muestra(pObjeto);
                if (!Celda(n, eComun).isValid())
                    continue;
                const QByteArray baCaso = (szCaso + ", " + pObjeto->GetFullID().GetTexto()).toUtf8();
                // The whole main object is compared, not just the property, so side effects on
                // other parts of it must be undone as well.
                const QByteArray baAntes = Contenido(pObjeto->GetObjetoPrincipal());
                vistos.insert(szCaso);
                VeA(Celda(n, eComun));
                QVERIFY2(Editor(), baCaso);
                PonOtroValor(Editor());
                const QByteArray baDespues = Contenido(pObjeto->GetObjetoPrincipal());
                if (baDespues == baAntes)
                    continue;
                hechos.insert(szCaso);
                // Undo, redo and undo again. Before each key the editor must still be open on the
                // same property, and the last undo leaves the object as it was for the properties
                // that follow. The cell is looked up each time because a change can add or remove
                // rows.
                for (const bool bDeshacer : {true, false, true}) {
                    QVERIFY2(Editor() && Rejilla()->currentIndex().row() == Celda(n, eComun).row(), baCaso);
                    e->Pulsa(bDeshacer ? "Ctrl+Z" : "Ctrl+Shift+Z");
                    QVERIFY2(Contenido(pObjeto->GetObjetoPrincipal()) == (bDeshacer ? baAntes : baDespues), baCaso);
                }
            }
        }
        // Each combination that the grid showed must have been changed on at least one object.
        // Comparing lists makes a failure report the first one that differs by name.
        QCOMPARE((vistos - hechos).values(), QStringList());
    }

    void renombrarOrdenes()
    {
        QVERIFY(e->AbreEnServidor());
        VCMapObjeto *pOrdenes = e->Objeto(T::Tabla, "ORDENES");
        const VCIdentificadorTotal idViejo = GetIdTotal(pOrdenes);
        // Collects the main objects that refer to the given identifier, without the table itself.
        // The same function is used for the old and the new identifier, so the sets can be
        // compared directly.
        const auto usuarios = [pOrdenes](VCIdentificadorTotal const &id) {
            QSet<QString> ids;
            for (VCMapObjeto const *pObjeto : Principales()) {
                if (pObjeto != pOrdenes && pObjeto->UsasElObjeto(id))
                    ids.insert(pObjeto->GetIdentificador().GetTexto());
            }
            return ids;
        };
        const QSet<QString> antes = usuarios(idViejo);
        QVERIFY(antes.contains({"F_ORDEN", "CERRAR_ORDENES", "LINEAS"}));

        Muestra(pOrdenes);
        // A table CLIENTES exists already, so the name is refused: the cell goes back to ORDENES
        // and the status bar names the conflict. The typed lower case letters are converted to
        // capitals before the comparison.
        Cambia("Identificador", "clientes");
        QCOMPARE(Celda("Identificador").data().toString(), "ORDENES");
        QVERIFY(e->Ventana().statusBar()->currentMessage().contains("CLIENTES"));
        Cambia("Identificador", "partes");
        // The object is renamed in place, so the same pointer is found under the new identifier.
        // All its users must now refer to the new one and none to the old one, and the earlier
        // message must be gone.
        QCOMPARE(e->Objeto(T::Tabla, "PARTES"), pOrdenes);
        QCOMPARE(e->Ventana().statusBar()->currentMessage(), "");
        QCOMPARE(e->Arbol().currentIndex().data().toString(), "PARTES");
        QCOMPARE(usuarios(GetIdTotal(pOrdenes)), antes);
        QCOMPARE(usuarios(idViejo), QSet<QString>());
        QCOMPARE(e->GetErrores(), QStringList());
        e->Foto("renombrar");

        e->Pulsa("Ctrl+Z");
        QCOMPARE(usuarios(idViejo), antes);
        QCOMPARE(e->GetErrores(), QStringList());
    }

    void loQueNoSeEntiendeSeDice()
    {
        QVERIFY(e->AbreLocal());
        Muestra(e->Objeto(T::Formulario, "F_CLIENTE"));
        // "650px" isn't understood, so the width stays 700 and a message quotes the text. "650" is
        // stored and gives no message. The two strings of a pair differ exactly when a message is
        // expected, and the check below relies on that.
        for (auto const &[szTexto, szQueda] : {std::pair(QString("650px"), QString("700")), {"650", "650"}}) {
            VeA(Celda("Ancho"));
            e->Pulsa("Ctrl+A");
            QTest::keyClicks(QApplication::focusWidget(), szTexto);
            e->Ventana().SetObjetoActual(e->Objeto(T::Formulario, "F_ORDEN"));
            QCOMPARE(e->Ventana().statusBar()->currentMessage().contains("650px"), szTexto != szQueda);
            // Removes the message of the first round so that it can't be found in the second.
            e->Ventana().statusBar()->clearMessage();
            Muestra(e->Objeto(T::Formulario, "F_CLIENTE"));
            QCOMPARE(Celda("Ancho").data().toString(), szQueda);
        }
    }

    // A refused identifier must not take earlier undo steps of other objects with it. The loop
    // undoes everything that is left; the comment of F_ORDEN is empty again at the end only if its
    // step was still there.
    void unIdentificadorRechazadoDejaLosPasosDeLosDemas()
    {
        QVERIFY(e->AbreLocal());
        Muestra(e->Objeto(T::Formulario, "F_ORDEN"));
        Cambia("Comentarios", "visto");
        e->Abre(T::Tabla, "ORDENES");
        Muestra(e->Objeto(T::Tabla, "ORDENES"));
        Cambia("Identificador", "clientes");
        e->Ventana().MuestraDock(&e->Arbol());
        while (e->Ventana().GetHistorial().GetPilaDeshacer())
            e->Pulsa("Ctrl+Z");
        QCOMPARE(e->Objeto(T::Formulario, "F_ORDEN")->GetComentarios(), QString());
    }

    void loQueElEditorNoPuedeMostrarSeQueda()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pControl = Control(EMITipoControl::NombreDeCampo), *pFormulario = pControl->GetObjetoPrincipal();
        // These values are set directly, without the grid, so they leave no undo step: a reference
        // to an object that isn't there, an expression in place of a plain field, and a number
        // with nine decimals.
        VCIdentificadorRef ausente;
        ausente.SetID("otra.kca@MENU");
        SetCampoControl(pControl, VCFormula("#NAME+1"));
        Control(EMITipoControl::Boton)->SetDataPropiedad(FilaControl::Icono, ausente);
        Hijo(T::Tabla, "ARTICULOS", T::Campo, "PRECIO")->SetDataPropiedad(FilaCampo::Minimo, 0.123456789);
        for (VCMapObjeto *pObjeto : {pControl, Control(EMITipoControl::Boton), Hijo(T::Tabla, "ARTICULOS", T::Campo, "PRECIO")}) {
            Muestra(pObjeto);
            // Presses Down and Return by turns, 35 times each, to pass through the rows and their
            // editors without typing. An editor that stored its own version of a value it can't
            // show would leave an undo step, which the next check would find.
            for (int n = 0; n < 70; n++)
                e->Pulsa(n % 2 ? "Return" : "Down");
            QVERIFY(!e->Ventana().GetHistorial().GetPilaDeshacer());
        }
        Muestra(Control(EMITipoControl::Boton));
        VeA(Celda("Icono"));
        e->Foto("propiedades");
        // The combo box has no entry for the missing object, so it shows the reference as
        // placeholder text. Choosing entry 0 is a deliberate choice and does clear the property.
        QCOMPARE(static_cast<QComboBox *>(Editor())->placeholderText(), ausente.ObtenerIDLegible());
        EligeEntrada(0);
        QCOMPARE(Celda("Icono").data().toString(), "");
        QVERIFY(pFormulario->IsModified());
    }

    void teclasYFilasQueCambian()
    {
        QVERIFY(e->AbreLocal());
        const VCObjetoVivo pControl = Control(EMITipoControl::EdicionAlfabetica);
        Muestra(pControl);
        VeA(Celda("Ancho"));
        e->Pulsa("Ctrl+A");
        QTest::keyClicks(Editor(), "222");
        // Down inside the editor stores the number and opens the next property. Esc, further on,
        // closes the editor and drops what was typed, so the 9 never reaches the height.
        e->Pulsa("Down");
        QCOMPARE(GetAnchoControl(pControl), 222);
        QCOMPARE(Rejilla()->currentIndex(), Celda("Alto"));
        const int nAlto = GetAltoControl(pControl);
        QTest::keyClicks(Editor(), "9");
        e->Pulsa("Esc");
        QVERIFY(!Editor() && GetAltoControl(pControl) == nAlto);
        e->Pulsa("Return");
        QVERIFY(Editor());
        QTest::keyClicks(Editor(), "33");
        // Saving must first store the 33 that is still in the editor and then write the box. The
        // editor is closed, and the focus returns to the grid.
        e->Pulsa("Ctrl+S");
        QCOMPARE(GetAltoControl(pControl), 33);
        QVERIFY(!GetEstibador()->HayCajasModificadas());
        QCOMPARE(QApplication::focusWidget(), Rejilla());

        // The type decides which properties are shown: an edit control has "Máscara", a button has
        // "Comando". When the type changes, the rows around the open editor are replaced, but the
        // editor itself must remain the same widget.
        QVERIFY(Celda("Máscara").isValid() && !Celda("Comando").isValid());
        VeA(Celda("Tipo"));
        QWidget const *pTipos = Editor();
        EligeEntrada(static_cast<QComboBox const *>(pTipos)->findData(int(EMITipoControl::Boton)));
        QVERIFY(!Celda("Máscara").isValid() && Celda("Comando").isValid() && Editor() == pTipos);

        // When another object becomes current, the text being typed is stored, and the
        // grid selects the same row for the new object.
        VeA(Celda("Comentarios"));
        QTest::keyClicks(Editor(), "a medias");
        e->Ventana().SetObjetoActual(Control(EMITipoControl::NombreDeCampo));
        QCOMPARE(pControl->GetComentarios(), "a medias");
        QCOMPARE(Rejilla()->currentIndex().row(), Celda("Comentarios").row());

        // Undo in the project tree updates the grid, and the focus stays in the tree.
        e->Senala(pControl->GetObjetoPrincipal());
        e->Ventana().SetObjetoActual(pControl);
        e->Pulsa("Ctrl+Z");
        QCOMPARE(Celda("Comentarios").data().toString(), "");
        QVERIFY(e->Arbol().hasFocus());
    }

    // Qt would select another property that begins with the typed character, and the rest would be typed there.
    void loTecleadoTrasEscapeEsDeSuPropiedad()
    {
        QVERIFY(e->AbreLocal());
        const VCObjetoVivo pControl = Control(EMITipoControl::EdicionAlfabetica);
        // Gives width and height known values that differ from anything typed below, so a digit
        // that goes to the wrong property would show.
        SetRectControl(pControl, 0, 0, 222, 333);
        Muestra(pControl);
        for (const bool bClic : {false, true}) {
            VeA(Celda("Ancho"));
            e->Pulsa("Esc");
            QVERIFY(!Editor());
            if (bClic)
                QTest::mouseClick(Rejilla()->viewport(), Qt::LeftButton, {}, Rejilla()->visualRect(Celda("Ancho")).center());
            // The focus is asked for again before each character, because the first one opens the
            // editor and moves the focus into it. The results 32 and 31 differ, so the second
            // round can't pass with the value left by the first.
            for (char c : {'3', bClic ? '1' : '2'})
                QTest::keyClick(QApplication::focusWidget(), c);
            e->Pulsa("Return");
            QCOMPARE(GetAnchoControl(pControl), bClic ? 31 : 32);
            QCOMPARE(GetAltoControl(pControl), 333);
        }
    }

    // The expression is still half-typed when the command is given. The form can appear in the
    // list of errors only if the command stores the text before it looks at the project.
    void unComandoVeLoQueSeEstaEscribiendo()
    {
        QVERIFY(e->AbreLocal());
        Muestra(Control(EMITipoControl::EdicionAlfabetica));
        VeA(Celda("Condición de visible"));
        QTest::keyClicks(QApplication::focusWidget(), "#NO_EXISTE");
        e->Pulsa("Ctrl+Alt+E");
        QCOMPARE(e->EnDock<QTreeView>("Errores")->model()->index(0, 0).data(), "F_CLIENTE");
    }

    void unComandoNuevoSeLlevaLasLineasDeDentro()
    {
        QVERIFY(e->AbreLocal());
        VCObjetoVivo pBloque;
        // Finds the first instruction that has other instructions inside it; once pBloque is set,
        // later ones are ignored.
        ParaCadaUno(e->Objeto(T::Proceso, "CERRAR_ORDENES"), [&pBloque](VCMapObjeto *p) {
            if (!pBloque && p->GetTipo() == T::Instruccion && p->GetNumeroObjetos(T::Instruccion) > 0)
                pBloque = p;
        });
        Muestra(pBloque);
        QAbstractItemModel *pModel = Rejilla()->model();
        // Watches the model during the following changes and makes the test fail if its signals
        // and its row counts don't agree.
        const QAbstractItemModelTester vigilante(pModel);
        const int nLineas = pBloque->GetNumeroObjetos(T::Instruccion);
        Rejilla()->expandRecursively(pModel->index(1, 0));
        VeA(Celda(0, VCMapObjeto::NingunaComun));
        // A Rem can't hold other instructions, so the nested lines disappear from the second
        // top-level row. Undo must bring back all of them, and the row must be expanded as before.
        EligeEntrada(static_cast<QComboBox *>(Editor())->findData(int(EMIComandoInstruccion::Rem)));
        QCOMPARE(pModel->rowCount(pModel->index(1, 0)), 0);
        e->Pulsa("Ctrl+Z");
        QCOMPARE(pModel->rowCount(pModel->index(1, 0)), nLineas);
        QVERIFY(Rejilla()->isExpanded(pModel->index(1, 0)));
    }

    // Showing properties doesn't lock the box, but selecting a value does. That may read a newer version of the box.
    void editarTomaElBloqueo()
    {
        QVERIFY(e->AbreEnServidor());
        VCMapCaja *pCaja = e->Caja("TALLER");
        // Two situations are prepared: one box has a newer version saved by another user but can
        // be locked, and the other is locked by that user.
        QVERIFY(OtroGuarda(pCaja) && e->OtroBloquea(e->Caja("TALLERDAT")));
        // The QPointer turns null when the object is deleted. That shows whether the box was read
        // again: its objects are then replaced, while the box itself remains, so the control has
        // to be looked up anew.
        const QPointer<VCMapObjeto> pViejo = Control(EMITipoControl::Boton);
        Muestra(pViejo);
        QVERIFY(!pCaja->m_bBloqueada);
        Cambia("Comentarios", "de ana");
        QVERIFY(!pViejo && pCaja->m_bBloqueada);
        QCOMPARE(Control(EMITipoControl::Boton)->GetComentarios(), "de ana");

        Muestra(e->Objeto(T::Tabla, "CLIENTES"));
        VeA(Celda("Comentarios"));
        // Another user holds the lock, so no editor opens and the message says who it is.
        QVERIFY(!Editor() && e->Ventana().statusBar()->currentMessage().contains("luis"));
        e->Foto("propiedades_lectura");
    }

    void irAlObjetoYCrearlo()
    {
        QVERIFY(e->AbreLocal());
        Muestra(Control(EMITipoControl::EdicionAlfabetica));
        VeA(Celda("Contenido"));
        // Drops the first character, which marks a field in an expression: "#NAME" would give
        // "NAME".
        const QString szCampo = Celda("Contenido").data().toString().mid(1);
        e->Pulsa("F12");
        QCOMPARE(e->Ventana().GetObjetoActual(), Hijo(T::Tabla, "CLIENTES", T::Campo, szCampo.toLatin1()));

        const VCObjetoVivo pBoton = Control(EMITipoControl::Boton);
        Muestra(pBoton);
        VeA(Celda("Icono"));
        // The same key with Shift creates the object that the property lacks. The new picture
        // becomes current, and the button must already refer to it.
        e->Pulsa("Shift+F12");
        VCMapObjeto const *pNuevo = e->Ventana().GetObjetoActual();
        QVERIFY(pNuevo->GetTipo() == T::Dibujo && pBoton->GetObjetoPropiedad(FilaControl::Icono) == pNuevo);
        QCOMPARE(e->GetErrores(), QStringList());
    }

    void subobjetos()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pTabla = e->Objeto(T::Tabla, "CLIENTES");
        const QByteArray baAntes = Contenido(pTabla);
        const QStringList ids = Ids(pTabla, T::Campo, 4).split(' ');
        const auto elegidos = [this] {
            QList<VCMapObjeto *> objetos;
            Orden()->GetMapObjetosSeleccionados(objetos);
            return objetos;
        };
        e->Senala(pTabla);
        e->Pulsa("Alt+6");
        // Home and two times Down lead to the third field, ids[2].
        for (char const *pszTeclas : {"Home", "Down", "Down"})
            e->Pulsa(pszTeclas);
        QCOMPARE(Celda("Identificador").data().toString(), ids[2]);
        e->Foto("subobjetos");
        // Shift+Down adds the fourth field to the selection, and Ctrl+Up moves both up one place.
        // The order 0, 1, 2, 3 becomes 0, 2, 3, 1. Both fields move in a single undo step.
        for (char const *pszTeclas : {"Shift+Down", "Ctrl+Up"})
            e->Pulsa(pszTeclas);
        QCOMPARE(Ids(pTabla, T::Campo, 4), QStringList({ids[0], ids[2], ids[3], ids[1]}).join(' '));
        e->Pulsa("Ctrl+Z");
        QCOMPARE(Contenido(pTabla), baAntes);

        e->Ventana().SetObjetoActual(GetHijo(pTabla, T::Campo, 2));
        // After the cut, the field that moved up to the same position becomes current. Pasting
        // adds the field at the end of the list and selects it.
        e->Pulsa("Ctrl+X");
        QCOMPARE(Ids(pTabla, T::Campo, 3), QStringList({ids[0], ids[1], ids[3]}).join(' '));
        QCOMPARE(e->Ventana().GetObjetoActual(), GetHijo(pTabla, T::Campo, 2));
        e->Pulsa("Ctrl+V");
        QCOMPARE(elegidos(), {pTabla->GetSublista(T::Campo)->last()});
        QCOMPARE(elegidos().first()->GetIdentificador().GetTexto(), ids[2]);
        QString szPregunta;
        // The answer is prepared before Del, because the question appears while the key is being
        // handled.
        AlAvisar(szPregunta, QMessageBox::Yes);
        e->Pulsa("Del");
        QVERIFY(!Hijo(T::Tabla, "CLIENTES", T::Campo, ids[2].toLatin1()));
        // Undoes the deletion, the paste and the cut, so the table must be the same as at the
        // start.
        for (int n = 0; n < 3; n++)
            e->Pulsa("Ctrl+Z");
        QCOMPARE(Contenido(pTabla), baAntes);
    }

    // A sub-object stays selected if a change moves it. Clicking one makes it current,
    // even if it was already selected on its tab.
    void elSubobjetoElegidoEsElQueSeVe()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pInforme = e->Objeto(T::Informe, "INF_LINEAS");
        VCMapObjeto *pSeccion = GetHijo(pInforme, T::SeccionInforme, 0);
        Muestra(pSeccion);
        VeA(Celda("Tipo de sección"));
        // The enumeration value serves as the position in the list, so the entries must be in the
        // order of the enumeration. The new type moves the section away from the first place, and
        // the selection must follow the object and not the row.
        EligeEntrada(int(EMITipoSeccionInforme::PieDeInforme));
        e->Calma();
        QVERIFY(GetHijo(pInforme, T::SeccionInforme, 0) != pSeccion);
        QList<VCMapObjeto *> elegidos;
        Orden()->GetMapObjetosSeleccionados(elegidos);
        QCOMPARE(elegidos, {pSeccion});

        e->Ventana().SetObjetoActual(pInforme);
        e->Calma();
        auto *pTabs = Orden()->findChild<QTabWidget *>();
        // Each tab is visited twice. On the second visit its first row is already selected, so the
        // click changes no selection but must still make the object current.
        for (const T eTipo : {T::AgrupamientoInforme, T::CalculoInforme, T::AgrupamientoInforme, T::CalculoInforme}) {
            const auto esSuya = [pTabs, eTipo](int n) {
                return static_cast<VCOrdenFisicoView *>(pTabs->widget(n))->GetModel()->GetTipo() == eTipo;
            };
            // Looks for the tab by the type of its model and not by a fixed position. A tab for
            // that type must exist, or the search would run past the last one.
            int nTab = 0;
            while (!esSuya(nTab))
                nTab++;
            pTabs->setCurrentIndex(nTab);
            e->Calma();
            auto *pVista = static_cast<VCOrdenFisicoView *>(pTabs->widget(nTab));
            QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, pVista->visualRect(pVista->model()->index(0, 0)).center());
            e->Calma();
            QCOMPARE(e->Ventana().GetObjetoActual(), GetHijo(pInforme, eTipo, 0));
        }
    }

    void losElegidosSiguenSiendoloEnUnProyectoMasNuevo()
    {
        QVERIFY(e->AbreEnServidor() && OtroGuarda(e->Caja("TALLER")));
        e->Senala(e->Objeto(T::Formulario, "F_ARTICULO"));
        // A persistent index keeps pointing to the item while the selection moves. It is added to
        // the selection afterwards without becoming the current item, so F_CLIENTE remains the
        // object that the grid shows.
        const QPersistentModelIndex otro = e->Arbol().currentIndex();
        e->Senala(e->Objeto(T::Formulario, "F_CLIENTE"));
        e->Arbol().selectionModel()->select(otro, QItemSelectionModel::Select | QItemSelectionModel::Rows);
        e->Calma();
        e->Pulsa("Alt+4");
        // Selecting the value takes the lock and reads the newer version of the box, which
        // replaces its objects. Both forms must still be selected in the tree at that moment, or
        // just one would get the text. They are looked up again for the same reason.
        Cambia("Comentarios", "de ambos");
        QCOMPARE(e->Objeto(T::Formulario, "F_CLIENTE")->GetComentarios(), "de ambos");
        QCOMPARE(e->Objeto(T::Formulario, "F_ARTICULO")->GetComentarios(), "de ambos");
        QCOMPARE(e->Arbol().GetElegidos().size(), 2);
    }

    // The editor of a picture doesn't record changes of comments, but the project's undo stack
    // does. Undo must not include the step before.
    void unDibujoAbiertoNoArrastraElPasoAnterior()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pFormulario = e->Objeto(T::Formulario, "F_CLIENTE");
        // The box must contain at least two pictures, otherwise first() and last() would be the
        // same object.
        const QList<VCMapObjeto *> dibujos = pFormulario->GetCaja()->GetSubcaja(T::Dibujo)->values().mid(0, 2);
        Muestra(pFormulario);
        Cambia("Comentarios", "antes");
        e->Ventana().AbreObjeto(dibujos.first());
        e->Senala(dibujos.last());
        const QPersistentModelIndex otro = e->Arbol().currentIndex();
        e->Senala(dibujos.first());
        e->Arbol().selectionModel()->select(otro, QItemSelectionModel::Select | QItemSelectionModel::Rows);
        e->Calma();
        e->Pulsa("Alt+4");
        Cambia("Comentarios", "de ambos");
        QCOMPARE(dibujos.last()->GetComentarios(), "de ambos");
        e->Pulsa("Ctrl+Z");
        // The three comments are joined into one string. The result "antes" means that one undo
        // cleared both pictures and left the earlier change of the form alone.
        QCOMPARE(pFormulario->GetComentarios() + dibujos.first()->GetComentarios() + dibujos.last()->GetComentarios(), "antes");
    }

    void losElegidosCambianALaVez()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pUno = e->Objeto(T::Formulario, "F_CLIENTE"), *pOtro = e->Objeto(T::Formulario, "F_ARTICULO");
        e->Senala(pOtro);
        const QPersistentModelIndex otro = e->Arbol().currentIndex();
        e->Senala(pUno);
        e->Arbol().selectionModel()->select(otro, QItemSelectionModel::Select | QItemSelectionModel::Rows);
        const auto textos = [&] { return pUno->GetComentarios() + "|" + pOtro->GetComentarios(); };
        e->Calma();
        e->Pulsa("Alt+4");
        Cambia("Comentarios", "de ambos");
        QCOMPARE(textos(), "de ambos|de ambos");
        // An identifier must be unique, so it is changed for the current object alone, although
        // two are selected. The two undo steps after it are this one and the common comment.
        Cambia("Identificador", "F_SOLO_UNO");
        QCOMPARE(pOtro->GetIdentificador().GetTexto(), "F_ARTICULO");
        e->Pulsa("Ctrl+Z");
        e->Pulsa("Ctrl+Z");
        QCOMPARE(textos(), "|");
        e->Pulsa("Ctrl+Y");
        QCOMPARE(textos(), "de ambos|de ambos");

        // Several sub-objects of one object, whose editor records the change.
        VCMapObjeto *pRejilla = e->Objeto(T::Rejilla, "REJ_ARTICULOS");
        e->Abre(T::Rejilla, "REJ_ARTICULOS");
        e->Pulsa("Alt+6");
        auto *pVista = static_cast<VCOrdenFisicoView *>(Orden()->findChild<QTabWidget *>()->currentWidget());
        // A plain click selects the first column, and a click with Ctrl adds the second. The third
        // column stays unselected, and columnas() includes it to show that it isn't changed.
        for (int n = 0; n < 2; n++)
            QTest::mouseClick(pVista->viewport(), Qt::LeftButton, n ? Qt::ControlModifier : Qt::NoModifier,
                              pVista->visualRect(pVista->model()->index(n, 0)).center());
        e->Calma();
        const auto columnas = [&] {
            QStringList aszTextos;
            for (int n = 0; n < 3; n++)
                aszTextos.append(GetHijo(pRejilla, T::Columna, n)->GetComentarios());
            return aszTextos.join('|');
        };
        e->Pulsa("Alt+4");
        Cambia("Comentarios", "las dos");
        QCOMPARE(columnas(), "las dos|las dos|");
        e->Pulsa("Ctrl+Z");
        QCOMPARE(columnas(), "||");
    }

    void subobjetoNuevo()
    {
        QVERIFY(e->AbreLocal());
        VCMapObjeto *pFormulario = e->Objeto(T::Formulario, "S_NOTAS");
        const auto tabs = [this] { return Orden()->findChild<QTabWidget *>()->count(); };
        e->Senala(pFormulario);
        e->Pulsa("Alt+6");
        QCOMPARE(tabs(), 1);
        e->Pulsa("Ctrl+N");
        auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
        QVERIFY(pMenu);
        // Finds the entry by the type stored in its data, so neither its text nor its position
        // matters. Return, further on, then triggers it.
        for (QAction *pEntrada : pMenu->actions()) {
            if (pEntrada->data() == int(T::EventoSlot))
                pMenu->setActiveAction(pEntrada);
        }
        // Must be registered before Return, because that key opens the dialog. The second entry of
        // the combo box is JavaScript, as the check of the language confirms.
        AlAbrirDialogo([](QWidget *pDialogo) {
            pDialogo->findChild<QComboBox *>()->setCurrentIndex(1);
            static_cast<QDialog *>(pDialogo)->accept();
        });
        QTest::keyClick(pMenu, Qt::Key_Return);
        e->Calma();
        VCMapObjeto const *pNuevo = e->Ventana().GetObjetoActual();
        QVERIFY(pNuevo->GetObjetoPadre() == pFormulario && GetLenguajeEventoSlot(pNuevo) == VCFormula::eJavaScript);
        e->Senala(pFormulario);
        e->Calma();
        // The first event brings a tab of its own for that type, and undoing its creation removes
        // the tab again.
        QCOMPARE(tabs(), 2);
        e->Pulsa("Ctrl+Z");
        QCOMPARE(tabs(), 1);

        e->Senala(Control(EMITipoControl::Boton));
        e->Ventana().SetObjetoActual(Control(EMITipoControl::Boton));
        e->Foto("subobjetos_control");

        // A new sub-object can be added beside the selected one, not only inside it.
        VCMapObjeto *pInforme = e->Objeto(T::Informe, "INF_LINEAS");
        // Adds a sub-object of the given type to or beside the current one and returns it, as the
        // new object becomes current. The steps are the same as above, but without a dialog.
        const auto anade = [this](T eTipo) {
            e->Pulsa("Alt+6");
            e->Pulsa("Ctrl+N");
            auto *pTipos = qobject_cast<QMenu *>(QApplication::activePopupWidget());
            for (QAction *pEntrada : pTipos ? pTipos->actions() : QList<QAction *>()) {
                if (pEntrada->data() == int(eTipo))
                    pTipos->setActiveAction(pEntrada);
            }
            QTest::keyClick(pTipos, Qt::Key_Return);
            e->Calma();
            return e->Ventana().GetObjetoActual();
        };
        e->Ventana().SetObjetoActual(pInforme->GetSublista(T::SeccionInforme)->first());
        VCMapObjeto const *pSeccion = anade(T::SeccionInforme);
        QVERIFY(pSeccion->GetTipo() == T::SeccionInforme && pSeccion->GetObjetoPadre() == pInforme);
        // The new section is current now, so the control is created inside it and not beside it.
        // It must have a width from the start.
        VCMapObjeto const *pControl = anade(T::ControlInforme);
        QVERIFY(pControl->GetObjetoPadre() == pSeccion && GetAnchoControlInforme(pControl) > 0);
    }
};

// The class with Q_OBJECT is defined in this source file and not in a header, so the generated moc
// code is included after it.
ENTORNO_MAIN(tst_EntornoPropiedades)
#include "tst_entorno_propiedades.moc"
