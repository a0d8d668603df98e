// The wizard for tables, and the editors of diagrams (esquemas) and pictures (dibujos).
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/image/vcimageeditorscrollarea.h"
#include "editviews/image/vcmapdibujoeditview.h"
#include "editviews/schema/vcesquemaflecha.h"
#include "editviews/schema/vcesquemaitems.h"
#include "editviews/schema/vcesquemascene.h"
#include "editviews/schema/vcesquematablanode.h"
#include "editviews/schema/vcmapesquemaeditview.h"
#include "entornoabierto.h"
#include "properties/values/vceditbrowseridiomas.h"
#include <QColorDialog>
#include <QComboBox>
#include <QGraphicsView>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QToolBar>
#include <QToolButton>
#include <QTreeWidget>
#include <QUndoStack>

using T = EMITipoMapObjeto;

// Drives the real editors with simulated mouse, keys, menus and dialogs, then checks both the
// stored objects and what the scene shows. Each test gets a fresh environment from init(), opens a
// view and works through the helpers, which find widgets, nodes and menus below m_pVista. That
// pointer must be set before a helper that uses it is called. Answers to modal dialogs are
// registered before the action that opens them. Most checks go through undo and redo, comparing
// the objects with their earlier state.
class tst_EntornoEsquemas : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> m_p;
    // Becomes null by itself when the view is destroyed. The helpers below use it without a check,
    // so a test that calls them has to open a diagram first.
    QPointer<VCMapEsquemaEditView> m_pVista;

    QGraphicsView *Lienzo() const { return m_pVista->findChild<QGraphicsView *>(); }
    VCEsquemaScene *Escena() const { return m_pVista->findChild<VCEsquemaScene *>(); }
    VCEsquemaTablaNode *Nodo(char const *pszTabla) const { return Escena()->GetNodoTabla(m_p->Objeto(T::Tabla, pszTabla)); }
    void Haz(char const *pszAccion) const { Accion(m_pVista, pszAccion)->trigger(); }
    // Takes scene coordinates. Both ends are converted to viewport pixels before the press, so
    // nothing that happens during the drag can move the target.
    void Arrastra(QPointF const &desde, QPointF const &hasta) const
    {
        QWidget *pVisor = Lienzo()->viewport();
        const QPoint inicio = Lienzo()->mapFromScene(desde), fin = Lienzo()->mapFromScene(hasta);
        QTest::mousePress(pVisor, Qt::LeftButton, {}, inicio);
        // Two moves, halfway and at the end, so that the scene sees a drag and not just a press
        // and release. The events are built by hand to carry the left button as held down.
        for (QPoint const &punto : {(inicio + fin) / 2, fin}) {
            QMouseEvent paso(QEvent::MouseMove, punto, pVisor->mapToGlobal(punto), Qt::NoButton, Qt::LeftButton, {});
            QCoreApplication::sendEvent(pVisor, &paso);
        }
        QTest::mouseRelease(pVisor, Qt::LeftButton, {}, fin);
    }
    void Clic(char const *pszTabla) const
    {
        QTest::mouseClick(Lienzo()->viewport(), Qt::LeftButton, {}, Lienzo()->mapFromScene(Nodo(pszTabla)->pos()));
    }
    // Chooses the entry of a menu, if it exists. Returns all entries.
    QStringList EligeDeMenu(char const *pszMenu, QString const &szEntrada) const
    {
        QStringList aszEntradas;
        for (QMenu *pMenu : m_pVista->findChildren<QMenu *>(QString(), Qt::FindDirectChildrenOnly)) {
            if (pMenu->title() != pszMenu)
                continue;
            // The menu is never shown, so the signal is emitted by hand to let whatever fills the
            // menu on opening run before its entries are read.
            emit pMenu->aboutToShow();
            for (QAction *pEntrada : pMenu->findChildren<QAction *>()) {
                // Entries without data, such as separators, aren't counted as choices.
                if (pEntrada->data().isValid())
                    aszEntradas.append(pEntrada->text());
            }
            // Emits the signal of the menu, not that of the action, so only what is connected to
            // the menu itself reacts. A text that no entry has, such as "", just lists the
            // entries.
            if (aszEntradas.contains(szEntrada))
                emit pMenu->triggered(Accion(pMenu, szEntrada));
        }
        return aszEntradas;
    }
    // Compares only the end of the tooltip, so a button may have other text before it. QFAIL
    // leaves just this method: the test is marked as failed, but its next lines still run.
    void EligePuntero(QString const &szPuntero) const
    {
        for (QToolButton *pBoton : m_pVista->findChildren<QToolButton *>()) {
            if (pBoton->toolTip().endsWith(szPuntero) && pBoton->isVisible())
                return pBoton->click();
        }
        QFAIL(qPrintable(szPuntero));
    }
    // Makes a new diagram and adds the tables in the given order, in two columns: the first node
    // goes to (120, 120), the second to (340, 210), the third to (120, 300). The distance leaves
    // room to drag between nodes and to drop beside them.
    void AbreEsquemaDeDatos(std::initializer_list<char const *> tablas)
    {
        VCMapObjeto *pEsquema = m_p->Caja("TALLERDAT")->NewObjeto(T::Esquema);
        m_pVista = qobject_cast<VCMapEsquemaEditView *>(m_p->Ventana().AbreObjeto(pEsquema));
        m_p->Calma();
        int n = 0;
        for (char const *pszTabla : tablas) {
            EligeDeMenu("Añadir nodo tabla", pszTabla);
            Nodo(pszTabla)->setPos(120 + 220 * (n % 2), 120 + 90 * n);
            n++;
        }
    }

    // Joins the identifiers in the order of the sublist, so comparisons also check that order. An
    // object without such a sublist gives an empty text.
    static QString Ids(VCMapObjeto const *pObjeto, T eTipo)
    {
        QStringList aszIds;
        for (VCMapObjeto const *pHijo : pObjeto->GetSublista(eTipo) ? *pObjeto->GetSublista(eTipo) : VCMapObjeto::Sublista())
            aszIds.append(pHijo->GetIdentificador().GetTexto());
        return aszIds.join(' ');
    }
    // Returns the first visible widget of this class, or null. In the wizard this finds the widget
    // of the current page, as those of the other pages are hidden.
    template <typename Widget> static Widget *Visible(QWidget const *pEn)
    {
        for (Widget *pWidget : pEn->findChildren<Widget *>()) {
            if (pWidget->isVisible())
                return pWidget;
        }
        return nullptr;
    }
    // Creates the table "Citas" of this type with the wizard. aszDeseos: texts of buttons to click, "^TABLE" to choose a
    // parent, ">TABLE" to choose a master. Each is tried on every page.
    void RespondeAsistente(int nTipo, QStringList const &aszDeseos)
    {
        // Only registers the answers: the caller must then trigger the action that opens the
        // wizard. The lambda copies its arguments because it runs after this method has returned.
        AlAbrirDialogo([=](QWidget *pAsistente) {
            const QList<VCEditBrowserIdiomas *> nombres = pAsistente->findChildren<VCEditBrowserIdiomas *>();
            QTest::keyClicks(nombres.at(0)->GetEditor(), "Citas");
            QTest::keyClicks(nombres.at(1)->GetEditor(), "Cita");
            // The names alone aren't enough to go on: a type must be chosen too.
            QVERIFY(!Boton(pAsistente, "Siguiente >")->isEnabled());
            Visible<QListWidget>(pAsistente)->setCurrentRow(nTipo);
            // Goes on until the button is missing or disabled, which is the last page. Wishes
            // aren't tried there.
            for (int nPagina = 0; Boton(pAsistente, "Siguiente >") && Boton(pAsistente, "Siguiente >")->isEnabled(); nPagina++) {
                for (QString const &szDeseo : aszDeseos) {
                    auto *pPadres = Visible<QComboBox>(pAsistente);
                    auto *pMaestros = Visible<QListWidget>(pAsistente);
                    if (QAbstractButton *pBoton = Boton(pAsistente, szDeseo))
                        pBoton->click();
                    else if (pPadres && szDeseo.startsWith('^'))
                        pPadres->setCurrentIndex(pPadres->findText(szDeseo.mid(1), Qt::MatchContains));
                    else if (pMaestros && szDeseo.startsWith('>') && nPagina)
                        for (QListWidgetItem *pFila : pMaestros->findItems(szDeseo.mid(1), Qt::MatchContains))
                            pFila->setCheckState(Qt::Checked);
                }
                m_p->Foto(QString("asistente_tabla_%1_%2").arg(nTipo).arg(nPagina), pAsistente);
                Boton(pAsistente, "Siguiente >")->click();
            }
            m_p->Foto("asistente_tabla_fin", pAsistente);
            Boton(pAsistente, "Finalizar")->click();
        });
    }

private slots:
    void init()
    {
        m_p = std::make_unique<EntornoAbierto>();
        QVERIFY(m_p->AbreLocal());
    }
    void cleanup()
    {
        // Clears the modified mark of every box before the environment is destroyed, so that it
        // closes without pending changes.
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        m_p.reset();
    }

    // nBytes is the length of the code field, 0 if the table has none. nObjetos is how much the
    // number of main objects must grow: an extension adds 4, the other types 1.
    void elAsistenteHaceCadaTipoDeTabla_data()
    {
        QTest::addColumn<int>("nTipo");
        QTest::addColumn<QStringList>("aszDeseos");
        QTest::addColumn<QString>("szCampos");
        QTest::addColumn<QString>("szIndices");
        QTest::addColumn<int>("nBytes");
        QTest::addColumn<int>("nObjetos");
        QTest::newRow("master") << 0 << QStringList {"4 bytes - 4.000 millones", "Fecha", "Índice", "Foto", ">CLIENTES"}
                                << "ID NAME FECHA FOTO CLIENTES" << "ID NAME WORDS PARTS FECHA CLIENTES" << 4 << 1;
        // The wish ">CLIENTES" must find nothing to tick here. The field CLIENTES comes with the
        // parent VEHICULOS, so it's there once and, unlike in the first row, has no index of its
        // own.
        QTest::newRow("sub-master of a sub-master, whose ancestors aren't offered")
            << 1 << QStringList {"^VEHICULOS", "Índice de palabras", ">CLIENTES"} << "CLIENTES VEHICULOS ID NAME" << "ID NAME PARTS" << 2 << 1;
        QTest::newRow("tree") << 2 << QStringList {"Teléfono"} << "ID NAME TELEFONO" << "ID NAME WORDS PARTS" << 4 << 1;
        QTest::newRow("history") << 3 << QStringList {"Observaciones", ">ARTICULOS"} << "OBSERVACIONES ARTICULOS" << "ARTICULOS" << 0 << 1;
        QTest::newRow("extension") << 4 << QStringList {"^ARTICULOS"} << "ID" << "ID" << 3 << 4;
    }
    void elAsistenteHaceCadaTipoDeTabla()
    {
        QFETCH(int, nTipo);
        QFETCH(QStringList, aszDeseos);
        // The expected values aren't fetched here, because QTEST below reads them by column name.
        QFETCH(int, nObjetos);
        m_p->Senala(m_p->Objeto(T::Tabla, "CLIENTES"));
        const int nAntes = Principales().size();
        // Counts the plurals of CLIENTES each time it's called, to compare before, after and once
        // undone.
        const auto plurales = [this] { return m_p->Objeto(T::Tabla, "CLIENTES")->GetSubcaja(T::Historico)->size(); };
        const int nPlurales = plurales();
        RespondeAsistente(nTipo, aszDeseos);
        m_p->Elige("Nueva tabla");

        VCMapObjeto const *pTabla = m_p->Ventana().GetEditViewActual()->GetMapObjeto();
        QCOMPARE(pTabla, m_p->Objeto(T::Tabla, "CITAS"));
        QCOMPARE(GetNombreSingularTabla(pTabla).GetCurrentString(true), QString("Cita"));
        QTEST(Ids(pTabla, T::Campo), "szCampos");
        QTEST(Ids(pTabla, T::Indice), "szIndices");
        QTEST(GetCampoCodigo(pTabla) ? int(GetLongitudCampo(GetCampoCodigo(pTabla))) : 0, "nBytes");
        QCOMPARE(Principales().size(), nAntes + nObjetos);
        // Only types 0 and 1 have a field CLIENTES in their rows, so only they may add a plural to
        // that table.
        QCOMPARE(plurales() > nPlurales, nTipo <= 1);
        QCOMPARE(m_p->GetErrores(), QStringList());

        // A single undo must take back everything the wizard did: all the new objects and also the
        // plural added to CLIENTES.
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(Principales().size(), nAntes);
        QCOMPARE(plurales(), nPlurales);
    }

    // Keeps a list of states where the one at position n is the content after n undo steps. This
    // lets the end of the test walk back and forth through the same list.
    void cadaGestoEsUnPaso()
    {
        m_pVista = m_p->Abre<VCMapEsquemaEditView>(T::Esquema, "ESQ_TALLER");
        VCMapObjeto const *pEsquema = m_pVista->GetMapObjeto();
        m_p->Foto("esquema");
        QList<QByteArray> estados {Contenido(pEsquema)};
        // Called after each gesture. The content must have changed, and the undo stack must hold
        // exactly one step more: with only the initial state in the list, the first gesture has to
        // leave a count of 1.
        const auto anota = [&] {
            m_p->Calma();
            QVERIFY(Contenido(pEsquema) != estados.last());
            QCOMPARE(m_pVista->GetUndoStack()->count(), estados.size());
            estados.append(Contenido(pEsquema));
        };
        Arrastra(Nodo("CLIENTES")->pos(), Nodo("CLIENTES")->pos() + QPointF(10, 40));
        anota();
        // The node started at (110, 130) and was dragged by (10, 40). The dragged item has also
        // become the current object.
        QCOMPARE(GetPointEsquemaItem(m_p->Ventana().GetObjetoActual()), QPointF(120, 170));
        Haz("Negrita");
        anota();
        QVERIFY(Nodo("CLIENTES")->GetFont().bold());
        // Must be registered before "Color fondo" is triggered, because the colour dialog is
        // modal.
        AlAbrirDialogo([](QWidget *pDialogo) {
            qobject_cast<QColorDialog *>(pDialogo)->setCurrentColor(Qt::yellow);
            QMetaObject::invokeMethod(pDialogo, "accept");
        });
        Haz("Color fondo");
        anota();
        // The next key must reach the diagram, so the view needs the focus again after the actions
        // and the dialog.
        m_pVista->setFocus();
        m_p->Pulsa("End");
        anota();
        // "End" sends the selected node behind the others.
        QVERIFY(Nodo("CLIENTES")->zValue() < Nodo("ORDENES")->zValue());
        EligeDeMenu("Añadir imagen svg", "SVG_RUEDA");
        anota();
        EligeDeMenu("Añadir dibujo", "TG_IMPRIMIR");
        anota();

        Clic("ARTICULOS");
        const int nItems = pEsquema->GetSublista(T::EsquemaItem)->size();
        m_p->Pulsa("Del");
        anota();
        QCOMPARE(pEsquema->GetSublista(T::EsquemaItem)->size(), nItems - 2);         // also deletes the process that led to the table
        // Chooses nothing, only reads the entries: a process can't be offered while the table it
        // leads to isn't in the diagram.
        QVERIFY(!EligeDeMenu("Añadir proceso", "").contains("ARTICULOS_DE_LINEAS"));
        m_pVista->findChild<QToolBar *>("TbarEsquemas")->actions().first()->trigger();
        auto *pTablas = Visible<QTreeWidget>(m_pVista);
        // The tree lists only tables that aren't in the diagram yet. CLIENTES is still there,
        // while ARTICULOS has just been deleted and can be added again.
        QVERIFY(pTablas->findItems("CLIENTES", Qt::MatchRecursive).isEmpty());
        emit pTablas->itemActivated(pTablas->findItems("ARTICULOS", Qt::MatchRecursive).first(), 0);
        anota();
        EligeDeMenu("Añadir proceso", "ARTICULOS_DE_LINEAS");
        anota();

        // The last state is the current one, so the first undo must give the last but one. The
        // nine gestures leave ten states, and n runs from 8 down to 0.
        for (int n = estados.size() - 2; n >= 0; n--) {
            m_p->Pulsa("Ctrl+Z");
            QVERIFY2(Contenido(pEsquema) == estados.at(n), QByteArray::number(n));
        }
        // Checks the scene as well, since the comparisons above only look at the stored object.
        QCOMPARE(Nodo("CLIENTES")->pos(), QPointF(110, 130));
        for (int n = 1; n < estados.size(); n++)
            m_p->Pulsa("Ctrl+Y");
        QVERIFY(Contenido(pEsquema) == estados.last());
    }

    void unTextoCambiaSoloEnSuIdioma()
    {
        m_pVista = m_p->Abre<VCMapEsquemaEditView>(T::Esquema, "ESQ_TALLER");
        const VCObjetoVivo pTitulo = m_pVista->GetMapObjeto()->GetObjeto(T::EsquemaItem, VCIdentificadorPrimario("TITULO"));
        const QPoint centro = Lienzo()->mapFromScene(Escena()->GetGrafico(pTitulo)->sceneBoundingRect().center());
        // A double click on the text starts editing it in place.
        QTest::mouseDClick(Lienzo()->viewport(), Qt::LeftButton, {}, centro);
        QTest::mouseRelease(Lienzo()->viewport(), Qt::LeftButton, {}, centro);
        for (char const *pszTecla : {"Home", "Del", "Del", "Del"})           // keys for the text, not for the diagram
            m_p->Pulsa(pszTecla);
        QTest::keyClicks(Lienzo(), "Un");
        // A click elsewhere ends the editing and stores the text. "Home" and three "Del" removed
        // the word "Del" from "Del cliente al artículo", and "Un" took its place.
        Clic("CLIENTES");
        QCOMPARE(pTitulo->GetNombre(), QString("Un cliente al artículo"));
        // The text in the other language must stay as it was.
        QVERIFY(pTitulo->GetNombres().m_aszTextos.values().contains("From customer to part"));
        // All the typing is one undo step, and the graphic item must show the old text again.
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(qgraphicsitem_cast<VCEsquemaTextItem *>(Escena()->GetGrafico(pTitulo))->toPlainText(), QString("Del cliente al artículo"));

        Haz("Añadir texto");
        QTest::keyClicks(Lienzo(), "Nota");
        // Saves while the text is still being edited, so saving has to store the pending text
        // first.
        m_p->Pulsa("Ctrl+S");
        QCOMPARE(m_pVista->GetMapObjeto()->GetObjeto(T::EsquemaItem, VCIdentificadorPrimario("TXT"))->GetNombre(), QString("Nota"));
    }

    // The drag always goes from ARTICULOS to CLIENTES; the pointer decides which table gets the
    // field. baTabla is the one that gets it and baMaestro the one it points to, which also gives
    // the field its name.
    void unEnlaceDibujadoHaceSuCampoYSuIndice_data()
    {
        QTest::addColumn<QString>("szPuntero");
        QTest::addColumn<QByteArray>("baTabla");
        QTest::addColumn<QByteArray>("baMaestro");
        QTest::newRow("singular") << "Crear enlace singular" << QByteArray("ARTICULOS") << QByteArray("CLIENTES");
        QTest::newRow("plural") << "Crear enlace plural" << QByteArray("CLIENTES") << QByteArray("ARTICULOS");
    }
    void unEnlaceDibujadoHaceSuCampoYSuIndice()
    {
        QFETCH(QString, szPuntero);
        QFETCH(QByteArray, baTabla);
        QFETCH(QByteArray, baMaestro);
        AbreEsquemaDeDatos({"ARTICULOS", "CLIENTES", "LINEAS"});
        VCMapObjeto const *pTabla = m_p->Objeto(T::Tabla, baTabla);
        const QString szCampos = Ids(pTabla, T::Campo), szIndices = Ids(pTabla, T::Indice);
        EligePuntero(szPuntero);
        QString szAviso;
        AlAvisar(szAviso);
        // Ends at (320, 80), where there is no node, so a warning must appear and nothing be
        // created. The pointer stays chosen for the next drag.
        Arrastra(Nodo("ARTICULOS")->pos(), Nodo("ARTICULOS")->pos() + QPointF(200, -40));
        QCOMPARE(szAviso, QString("Ha de soltar sobre un nodo tabla"));
        Arrastra(Nodo("ARTICULOS")->pos(), Nodo("CLIENTES")->pos());
        QCOMPARE(GetIDTablaEnlazada(pTabla->GetObjeto(T::Campo, VCIdentificadorPrimario(baMaestro))), Nodo(baMaestro)->GetTabla()->GetFullID());
        // The new index is added after the existing ones and is named after the master.
        QCOMPARE(Ids(pTabla, T::Indice), szIndices + ' ' + baMaestro);
        // The same link is seen from both ends: singular from the table with the field, plural
        // from its master.
        QVERIFY(Nodo(baTabla)->GetEnlace(VCEsquemaEnlace::eSingular, Nodo(baMaestro)));
        QVERIFY(Nodo(baMaestro)->GetEnlace(VCEsquemaEnlace::ePlural, Nodo(baTabla)));
        QCOMPARE(m_p->GetErrores(), QStringList());
        m_p->Foto("esquema_enlace");

        m_p->Pulsa("Ctrl+Z");
        // One undo removes the field and its index together.
        QCOMPARE(Ids(pTabla, T::Campo) + Ids(pTabla, T::Indice), szCampos + szIndices);
        QVERIFY(!Nodo(baTabla)->GetEnlace(VCEsquemaEnlace::eSingular, Nodo(baMaestro)));

        m_p->Pulsa("Ctrl+Y");
        // Looks the table up again after the redo.
        VCMapObjeto *pCambiada = m_p->Objeto(T::Tabla, baTabla);
        m_p->Abre(T::Tabla, baTabla);
        // Changes the table from outside the diagram, with both notifications around the change,
        // so that the open views know of it.
        NotificaAntesModificar(nullptr, pCambiada, -1, VCMapObjeto::Comentarios);
        pCambiada->SetComentarios("después");
        NotificaModificado(nullptr, pCambiada, -1, VCMapObjeto::Comentarios);
        m_p->Ventana().AbreObjeto(m_pVista->GetMapObjeto());
        m_p->Pulsa("Ctrl+Z");                                // must not undo the comment
        QCOMPARE(pCambiada->GetComentarios(), QString("después"));
    }

    void unaTablaCreadaQuedaEnElEsquema()
    {
        AbreEsquemaDeDatos({"CLIENTES"});
        // The answers come first because "Crear tabla" opens the wizard at once. With CLIENTES as
        // master, the new node must appear already linked to it.
        RespondeAsistente(0, {">CLIENTES"});
        Haz("Crear tabla");
        QVERIFY(Nodo("CLIENTES")->GetEnlace(VCEsquemaEnlace::ePlural, Nodo("CITAS")));
        m_p->Calma();
        QTest::mouseDClick(Lienzo()->viewport(), Qt::LeftButton, {}, Lienzo()->mapFromScene(Nodo("CITAS")->pos()));
        QCOMPARE(m_p->Ventana().GetEditViewActual()->GetMapObjeto(), m_p->Objeto(T::Tabla, "CITAS"));
        m_p->Senala(m_p->Objeto(T::Tabla, "CITAS"));
        QCOMPARE(m_p->Arbol().currentIndex().data().toString().left(5), QString("CITAS"));
    }

    void loQueFaltaNoImpideEditarNiImprimir()
    {
        VCMapObjeto *pEsquema = m_p->Objeto(T::Esquema, "ESQ_TALLER");
        // An item of the diagram refers to the diagram itself, which isn't a table.
        SetTablaEsquemaItem(pEsquema->GetObjeto(T::EsquemaItem, VCIdentificadorPrimario("LINEAS")), pEsquema->GetFullID());
        // Both defects, the wrong reference and the empty picture, are set before the view opens,
        // so the scene is built with them.
        m_p->Objeto(T::Dibujo, "TG_IMPRIMIR")->SetDataPropiedad(FilaDibujo::Imagen, VCImagen());
        m_pVista = m_p->Abre<VCMapEsquemaEditView>(T::Esquema, "ESQ_TALLER");
        QCOMPARE(Escena()->GetNodosTabla().size(), 5);
        QLabel const *pAviso = m_pVista->centralWidget()->findChild<QLabel *>();
        QVERIFY(pAviso->isVisible() && pAviso->text().startsWith("No se encuentra la tabla ESQ_TALLER"));
        // An item whose picture is empty must still take up some space in the scene.
        QVERIFY(!Escena()->GetGrafico(pEsquema->GetObjeto(T::EsquemaItem, VCIdentificadorPrimario("IMPRESORA")))->boundingRect().isEmpty());

        const QTemporaryDir carpeta;
        AlAbrirDialogo([&](QWidget *pDialogo) {
            // "fileNameEdit" is the object name of the line edit in the file dialog of Qt itself,
            // so this doesn't work with a native dialog.
            pDialogo->findChild<QLineEdit *>("fileNameEdit")->setText(carpeta.filePath("esquema.pdf"));
            QMetaObject::invokeMethod(pDialogo, "accept");
        });
        Haz("Imprimir a fichero");
        // Needs the program pdftotext in the path; without it the check fails. Finding the word
        // shows that the PDF holds real text and not just a picture of it.
        QProcess lector;
        lector.start("pdftotext", {carpeta.filePath("esquema.pdf"), "-"});
        QVERIFY(lector.waitForFinished() && QString::fromUtf8(lector.readAll()).contains("Vehículos"));
    }

    void unDibujoSePintaConLosComandosDeLaVentana()
    {
        m_pVista = m_p->Abre<VCMapEsquemaEditView>(T::Esquema, "ESQ_TALLER");
        auto *pVista = m_p->Abre<VCMapObjetoEditView>(T::Dibujo, "TG_IMPRIMIR");
        VCMapObjeto const *pDibujo = pVista->GetMapObjeto();
        const QByteArray baAntes = Contenido(pDibujo);
        auto *pLienzo = pVista->findChild<VCImageEditorCanvas *>();
        // Zooms in until the point (1, 1) of the canvas lies within the pixel (0, 0) of the image,
        // which is the one checked later.
        for (int n = 0; n < 11; n++)
            m_p->Pulsa("Ctrl++");
        Accion(pVista, "Pincel")->trigger();
        QTest::mouseClick(pLienzo, Qt::LeftButton, {}, {1, 1});
        m_p->Foto("dibujo");
        QVERIFY(pDibujo->IsModified());
        m_p->Pulsa("Ctrl+X");
        QVERIFY(GetImagenDibujo(pDibujo)->isNull());
        m_p->Pulsa("Ctrl+V");
        QCOMPARE(GetImagenDibujo(pDibujo)->GetImage().pixel(0, 0), qRgb(0, 0, 0));
        QVERIFY(m_p->Entrada("Deshacer: pegar imagen"));
        // The three steps are paste, cut and the brush stroke.
        for (int n = 0; n < 3; n++)
            m_p->Pulsa("Ctrl+Z");
        QVERIFY(Contenido(pDibujo) == baAntes);

        // Brings back just the stroke, then closes the drawing to return to the diagram that was
        // opened first.
        m_p->Pulsa("Ctrl+Y");
        m_p->Pulsa("Ctrl+W");
        VCMapObjeto const *pItem = m_pVista->GetMapObjeto()->GetObjeto(T::EsquemaItem, VCIdentificadorPrimario("IMPRESORA"));
        // The diagram may update its picture a little later, so this waits for the pixel to turn
        // black.
        QTRY_COMPARE(qgraphicsitem_cast<VCEsquemaDibujoItem *>(Escena()->GetGrafico(pItem))->pixmap().toImage().pixel(0, 0), qRgb(0, 0, 0));
    }

    // Despite how it may sound, m_bBloqueada must be true for the drawing to be editable. While
    // it's false, a click mustn't even create an image.
    void unDibujoVacioSinBloqueoSigueVacio()
    {
        VCMapCaja *pCaja = m_p->Caja("TALLER");
        VCMapObjeto *pDibujo = pCaja->NewObjeto(T::Dibujo);
        pCaja->m_bBloqueada = false;
        VCMapDibujoEditView vista(pDibujo);
        QTest::mouseClick(vista.findChild<VCImageEditorCanvas *>(), Qt::LeftButton, {}, {1, 1});
        QVERIFY(GetImagenDibujo(pDibujo)->isNull());
        pCaja->m_bBloqueada = true;
        // The view was built while the box wasn't locked, so it has to be told that it may now
        // edit.
        vista.SetSoloLectura(false);
        QTest::mouseClick(vista.findChild<VCImageEditorCanvas *>(), Qt::LeftButton, {}, {1, 1});
        // The first click creates the image and paints it. Without zoom, the point (1, 1) of the
        // canvas is the pixel (1, 1), unlike in the test above.
        QCOMPARE(GetImagenDibujo(pDibujo)->GetImage().pixel(1, 1), qRgb(0, 0, 0));
    }
};

// The moc file is included below because the class with Q_OBJECT is declared in this .cpp and not
// in a header.
ENTORNO_MAIN(tst_EntornoEsquemas)
#include "tst_entorno_esquemas.moc"
