// Editors of colours, fonts, texts in several languages and serial ports, and the models
// of the property grid and the lists.
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/forms/control.h"
#include "catalogue/processes/instruccion.h"
#include "dialogosprueba.h"
#include "editviews/order/vcordenfisicomodel.h"
#include "libZeltGuiMap/browse/tiendaprueba.h"
#include "model/tiposdedato.h"
#include "properties/sheet/valorpropiedad.h"
#include "properties/sheet/vcmapdelegate.h"
#include "properties/sheet/vcmapitemspropiedadmodel.h"
#include "properties/sheet/vcmapobjetopropertymodel.h"
#include "properties/values/vcbotoncolor.h"
#include "properties/values/vcdlgcolor.h"
#include "properties/values/vcdlgcolorpopup.h"
#include "properties/values/vcdlgconfigserialport.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "properties/values/vceditbrowserreffont.h"
#include "properties/values/vceditbrowserserialport.h"
#include "shell/vcapplicationmap.h"
#include "shell/widgets/vcpaletawidget.h"
#include "shell/widgets/vcpaletawidgetitem.h"
#include <QAbstractItemModelTester>
#include <QAction>
#include <QComboBox>
#include <QItemSelection>
#include <QSignalSpy>
#include <QSpinBox>
#include <QTextEdit>
#include <pty.h>
#include <unistd.h>

using T = EMITipoMapObjeto;

// Qt Test calls init() and cleanup() around every test function, and around every row of one with
// data. So each run gets its own project in t and may change it freely, while the application is
// made once for the whole class. The expected texts are Spanish, as the locale is set again before
// each run.
class tst_EditoresValores : public QObject
{
    Q_OBJECT
    std::unique_ptr<VCApplicationMap> m_pApp;
    // Must be released before m_pApp. cleanup() does so after each run, and cleanupTestCase()
    // drops the application only at the end.
    std::unique_ptr<TiendaPrueba> t;

    // Takes the first action below the field whose text begins with szTexto, with case respected.
    // The result is null when there is none, and the callers use it at once, so szTexto must
    // belong to an entry that exists.
    static QAction *Entrada(QWidget const &en, QString const &szTexto)
    {
        for (QAction *pAction : en.findChildren<QAction *>()) {
            if (pAction->text().startsWith(szTexto))
                return pAction;
        }
        return nullptr;
    }
    // The keys go through KeyLocale(), so that maps built from names such as "es_MX" can be
    // compared with == to those that an editor returns.
    static VCStringsMapIdiomas Textos(QMap<QString, QString> const &porIdioma)
    {
        VCStringsMapIdiomas textos;
        for (auto it = porIdioma.begin(); it != porIdioma.end(); ++it)
            textos.m_aszTextos.insert(VCStringsMapIdiomas::KeyLocale(QLocale(it.key())), *it);
        return textos;
    }
    // Reads a top-level row as its cells joined by '|'. Inside the class this name hides the free
    // function Fila() that looks a row up by its path, which is why objetosElegibles() has to
    // write ::Fila.
    static QString Fila(QAbstractItemModel const &model, int nFila)
    {
        QStringList celdas;
        for (int n = 0; n < model.columnCount(); n++)
            celdas.append(model.index(nFila, n).data().toString());
        return celdas.join('|');
    }

private slots:
    void initTestCase() { m_pApp = std::make_unique<VCApplicationMap>("Prueba", nullptr); }
    void cleanupTestCase() { m_pApp.reset(); }
    void init()
    {
        m_pApp->SetCurrentLocale(QLocale("es_ES"), false);
        t = std::make_unique<TiendaPrueba>();
    }
    void cleanup() { t.reset(); }

    // --- Colours ---

    void unColorAceptadoSinTocarEsElMismo_data()
    {
        QTest::addColumn<VCColor>("color");
        // Three ways to say a colour: fixed values with alpha, a role in a group of the palette,
        // and a role in a named palette. The dialog must give back the whole description and not
        // just the colour that it amounts to on the screen.
        VCColor inactivo(QPalette::Link), dePaleta(QPalette::Base);
        inactivo.m_nGrupo = QPalette::Inactive;
        dePaleta.m_nTipo = VCColor::RolPaleta;
        // This name is not the first key of the map that the test fills in. A dialog that fell
        // back to the first palette would return "caja:ARENA" and be noticed.
        dePaleta.m_valor = "caja:MAR";
        QTest::newRow("fixed, with alpha") << VCColor(QColor(1, 2, 3, 4));
        QTest::newRow("role of the inactive group") << inactivo;
        QTest::newRow("role of a box's palette") << dePaleta;
    }
    void unColorAceptadoSinTocarEsElMismo()
    {
        QFETCH(VCColor, color);
        VCGestorPaletas paletas;
        paletas.m_mapPaletas = {{"caja:ARENA", QPalette(Qt::yellow)}, {"caja:MAR", QPalette(Qt::blue)}};
        VCColor elegido = color;
        // The action has to be registered before getColor(), because that call returns only when
        // its dialog has been closed.
        AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Aceptar")->click(); });
        // The colour goes in and comes out through the same variable, so it is compared afterwards
        // with the untouched copy from the table. The 1 is the value of QDialog::Accepted.
        QCOMPARE(VCDlgColor::getColor(elegido, nullptr, &paletas), 1);
        QVERIFY(elegido == color);
    }

    void coloresPersonalizados()
    {
        VCBotonColor boton;
        QSignalSpy elegidos(&boton, &VCBotonColor::colorSelected);
        // Cancelling comes first. The check at the start of the second pass then proves that it
        // kept neither the custom colours nor the chosen one.
        for (char const *pszFinal : {"Cancelar", "Aceptar"}) {
            QVERIFY(VCDlgColor::getCustomColorList().isEmpty() && boton.getColor() == VCColor());
            AlAbrirDialogo([pszFinal](QWidget *pDialogo) {
                // Only the first spin box changes, so the colours are (10,0,0), (20,0,0), the same
                // again, and (30,0,0). The repeated one must not be listed twice. The deletion
                // takes (30,0,0) off the list, but it stays as the colour being edited and is what
                // the button receives.
                for (const int nRojo : {10, 20, 20, 30}) {
                    pDialogo->findChild<QSpinBox *>()->setValue(nRojo);
                    Boton(pDialogo, "Añadir color")->click();
                }
                Boton(pDialogo, "Eliminar color")->click();
                Boton(pDialogo, pszFinal)->click();
            });
            boton.click();
        }
        QVERIFY(elegidos.size() == 2 && boton.getColor() == VCColor(QColor(30, 0, 0)));
        // The list is loaded again before it is compared. It holds 10 and 20: one of the two 20s
        // was dropped, and 30 was deleted.
        VCDlgColor::LoadCustomColors();
        QCOMPARE(VCDlgColor::getCustomColorList(), QList<QColor>({{10, 0, 0}, {20, 0, 0}}));

        VCDlgColorPopup popup(nullptr, VCColor());
        // The popup knows nothing of the button. Only this connection carries the choice to it, so
        // the check below covers the signal as well as the closing of the popup.
        connect(&popup, &VCDlgColorPopup::colorSelected, &boton, &VCBotonColor::setColor);
        popup.show();
        Retrata(&popup, "color_popup");
        // Picks the tenth colour, index 9, of the last palette in the popup.
        QTest::mouseClick(popup.findChildren<VCPaletaWidget *>().last()->findChildren<VCPaletaWidgetItem *>().at(9), Qt::LeftButton);
        QVERIFY(!popup.isVisible() && boton.getColor() == VCColor(QColor(192, 192, 0)));
    }

    // --- Fonts and languages ---

    void fuentes()
    {
        t->pDatos->m_mapDefinesFont.insert("TITULO", QFont("Serif", 20));
        VCEditBrowserRefFont campo(nullptr, t->pAplicacion);
        // The spy exists before SetFont() is called. The count at the end therefore also shows
        // that setting a font from code does not report an edit.
        QSignalSpy cambios(&campo, &VLineEditBrowser::editingFinished);
        campo.SetFont(QFont("Serif", 9, QFont::Normal, true));
        // An italic font of its own counts as a custom font. The entry for italics stays
        // unchecked, since it belongs to the variations of the system font.
        QVERIFY(Entrada(campo, "Personalizada")->isChecked() && !Entrada(campo, "Cursiva")->isChecked());
        // The steps build on each other. Bold leaves the custom font for the system one,
        // strike-out is added and then the size +0.5. Italic takes the place of bold, the second
        // strike-out removes the first, and the normal size removes +0.5. The project's font at
        // the end replaces everything.
        const std::pair<char const *, char const *> aPasos[] = {
            {"Negrita", "Sistema, negrita"}, {"Tachado", "Sistema, negrita, tachado"}, {"Aumentar", "Sistema,+0.5, negrita, tachado"},
            {"Cursiva", "Sistema,+0.5, cursiva, tachado"}, {"Tachado", "Sistema,+0.5, cursiva"}, {"Tamaño normal", "Sistema, cursiva"},
            {"Tienda datos:TITULO", "Tienda datos:TITULO(Serif,20)"},
        };
        for (auto const &[pszEntrada, pszFuente] : aPasos) {
            Entrada(campo, pszEntrada)->trigger();
            QCOMPARE(campo.GetFont().getDescripcion(), pszFuente);
        }
        // Closing the font dialog without accepting must leave things as they were: the signals
        // stay at seven, one for each step, and the mark returns to the project's font even though
        // another entry was triggered.
        AlAbrirDialogo([](QWidget *pDialogo) { pDialogo->close(); });
        Entrada(campo, "Personalizada")->trigger();
        QVERIFY(cambios.size() == int(std::size(aPasos)) && Entrada(campo, "Tienda datos:TITULO")->isChecked());
    }

    // The locale is es_ES and the map has no such entry, so the field shows the text of the same
    // language in another country.
    void vaciarLaLineaNoVaciaOtroIdioma()
    {
        VCEditBrowserIdiomas campo;
        campo.setStringsMapIdiomas(Textos({{"es_MX", "carro"}, {"en_GB", "car"}}));
        QCOMPARE(campo.text(), "carro");
        campo.clear();
        // Read twice on purpose. After the line was emptied, reading must not have side effects,
        // such as taking the English text for the one being edited and removing that too.
        campo.getStringsMapIdiomas();
        QVERIFY(campo.getStringsMapIdiomas() == Textos({{"en_GB", "car"}}));
        // New text goes back to es_MX, where the emptied one came from, and not to a new entry for
        // es_ES.
        campo.setText("auto");
        QVERIFY(campo.getStringsMapIdiomas() == Textos({{"es_MX", "auto"}, {"en_GB", "car"}}));
    }

    // Each row gives the languages of the project, the texts before, and the texts after "coche"
    // is typed over "car" under the locale es_ES.
    void loTecleadoNoPisaOtroIdioma_data()
    {
        using M = QMap<QString, QString>;
        QTest::addColumn<QStringList>("delProyecto");
        QTest::addColumn<M>("antes");
        QTest::addColumn<M>("despues");
        // The English text is shown only for want of a Spanish one. As Spanish is a language of
        // the project, typing adds an entry and leaves the English one alone.
        QTest::newRow("another language") << QStringList {"en_GB", "es_ES"} << M {{"en_GB", "car"}} << M {{"en_GB", "car"}, {"es_ES", "coche"}};
        // The new entry takes the country that the project uses, es_MX, and not that of the
        // locale.
        QTest::newRow("the project's country") << QStringList {"en_GB", "es_MX"} << M {{"en_GB", "car"}} << M {{"en_GB", "car"}, {"es_MX", "coche"}};
        // A text in the same language is the one being edited, whatever its country. It is changed
        // in place and no es_ES entry appears beside it.
        QTest::newRow("another country") << QStringList {"en_GB", "es_ES"} << M {{"es_MX", "car"}} << M {{"es_MX", "coche"}};
        // Spanish is no language of this project, so there is nowhere to add an entry and the text
        // shown is the one that changes.
        QTest::newRow("not in the project") << QStringList {"en_GB"} << M {{"en_GB", "car"}} << M {{"en_GB", "coche"}};
        // A text under the C locale belongs to no language, and is edited in place even though the
        // project has Spanish.
        QTest::newRow("without a language") << QStringList {"en_GB", "es_ES"} << M {{"C", "car"}} << M {{"C", "coche"}};
    }
    void loTecleadoNoPisaOtroIdioma()
    {
        using M = QMap<QString, QString>;
        QFETCH(M, antes);
        QFETCH(M, despues);
        QFETCH(QStringList, delProyecto);
        VCEditBrowserIdiomas campo;
        campo.setIdiomas(QList<QLocale>(delProyecto.begin(), delProyecto.end()));
        campo.setStringsMapIdiomas(Textos(antes));
        QCOMPARE(campo.text(), "car");
        // Showing a text borrowed from another language must not by itself create an entry for the
        // current one.
        QVERIFY(campo.getStringsMapIdiomas() == Textos(antes));
        // Going back to "car" must restore the first map exactly. In the first row the Spanish
        // entry appears with "coche", goes away with "car" and appears again, so the field has to
        // compare with the texts it was given and not with the last ones typed.
        for (bool bTeclea : {true, false, true}) {
            // Selects everything, so that the keys that follow replace the text.
            QTest::keyClick(campo.GetEditor(), Qt::Key_A, Qt::ControlModifier);
            QTest::keyClicks(campo.GetEditor(), bTeclea ? "coche" : "car");
            QVERIFY(campo.getStringsMapIdiomas() == Textos(bTeclea ? despues : antes));
        }
        campo.setStringsMapIdiomas(Textos(antes));
        QTest::keyClick(campo.GetEditor(), Qt::Key_Delete);
        QVERIFY(campo.getStringsMapIdiomas().IsEmpty());     // removes the text that was shown
    }

    void tablaDeIdiomas()
    {
        VCEditBrowserIdiomas campo;
        campo.setIdiomas({QLocale("en_GB"), QLocale("es_ES")});
        campo.setStringsMapIdiomas(Textos({{"es_ES", "coche"}, {"fr_FR", "voiture"}}));
        campo.show();
        // Escape comes first. The second pass finds "coche" again, which shows that both texts
        // typed in the first one were thrown away.
        for (const Qt::Key eTecla : {Qt::Key_Escape, Qt::Key_Return}) {
            QCOMPARE(campo.text(), "coche");
            campo.onPressBrowser();
            QWidget *pPopup = QApplication::activePopupWidget();
            // The popup opens with the focus on the text that the field shows, here the Spanish
            // one, and not on the first row.
            QCOMPARE(pPopup->focusWidget()->property("text"), "coche");
            QTest::keyClicks(pPopup->focusWidget(), "auto");
            // The rows follow the order given to setIdiomas(), so the one above es_ES is en_GB.
            // Leaving a cell with the arrow must keep what was typed in it.
            QTest::keyClick(pPopup->focusWidget(), Qt::Key_Up);
            QTest::keyClicks(pPopup->focusWidget(), "car");
            QTest::keyClick(pPopup->focusWidget(), eTecla);
            QVERIFY(!pPopup->isVisible());
        }
        // French is not a language of the project, yet its text must survive the editing of the
        // others.
        QVERIFY(campo.getStringsMapIdiomas() == Textos({{"es_ES", "auto"}, {"en_GB", "car"}, {"fr_FR", "voiture"}}));
    }

    // --- Serial ports ---

    void ajustesSerie_data()
    {
        // The settings are one string: the port, then numbers split by commas. Accepting the
        // dialog untouched must give the same string back, even for values that its lists do not
        // offer. Only the row that was never set changes, as it receives the defaults.
        QTest::addColumn<int>("plataforma");
        QTest::addColumn<QString>("antes");
        QTest::addColumn<QString>("despues");
        QTest::newRow("a time-out that a double can't hold") << 2 << "/dev/ttyS1,19,2,1,2,1,2,300" << "/dev/ttyS1,19,2,1,2,1,2,300";
        QTest::newRow("a port and a time-out not offered") << 2 << "/dev/ttyACM0,12,3,0,0,0,120,0" << "/dev/ttyACM0,12,3,0,0,0,120,0";
        QTest::newRow("a speed of Windows alone") << 1 << "COM3,21,3,0,0,0,0,1" << "COM3,21,3,0,0,0,0,1";
        QTest::newRow("never set") << 1 << "" << "COM1,12,3,0,0,0,10,0";
    }
    void ajustesSerie()
    {
        QFETCH(int, plataforma);
        QFETCH(QString, antes);
        VCEditBrowserSerialPort campo;
        // The platform is a property of the field and not that of the machine. Thus the rows with
        // COM ports run here too, on a system that has pty.h.
        campo.m_nPlataforma = plataforma;
        campo.Init(t->Nuevo(T::DispositivoSerie), antes);
        AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Aceptar")->click(); });
        campo.onPressBrowser();
        QTEST(campo.m_szConfiguracion, "despues");
    }

    // A pair of pseudo-terminals stands for the cable. The test holds one end and plays the
    // device, while the dialog opens the other by its path as if it were a serial port.
    void pruebaDelPuerto()
    {
        int nAparato = -1, nLinea = -1;
        if (::openpty(&nAparato, &nLinea, nullptr, nullptr, nullptr) != 0)
            QSKIP("This machine has no pseudo-terminals");
        QFile aparato;
        // From here on the file owns its end and closes it. Without a buffer each answer reaches
        // the line at once, so that it is there when the dialog reads.
        QVERIFY(aparato.open(nAparato, QIODevice::ReadWrite | QIODevice::Unbuffered, QFile::AutoCloseHandle));
        const QString szAjustes = QString(::ttyname(nLinea)) + ",12,3,0,0,0,0,200";
        VCEditBrowserSerialPort campo;
        campo.m_nPlataforma = VCDlgConfigSerialPort::ePosix;
        campo.Init(t->Hijo(t->pAplicacion, T::DispositivoSerie, "PESO", "Báscula"), szAjustes);
        QStringList aszRecibido;
        AlAbrirDialogo([&](QWidget *pAjustes) {
            Retrata(pAjustes, "serie");
            // Registered within the first action, as the second dialog opens only when "Test..."
            // is clicked further down. Both actions capture locals by reference, which is sound
            // because onPressBrowser() does not return before the dialogs are closed.
            AlAbrirDialogo([&](QWidget *pPrueba) {
                auto *pCodecs = pPrueba->findChild<QComboBox *>();
                pCodecs->setCurrentIndex(0);
                for (char const *pszRespuesta : {"1 kg ", "ñ"}) {
                    // The answer is written before the command is sent, so it already waits in the
                    // line and the test needs no second thread.
                    aparato.write(pszRespuesta);
                    // The line edit receives a backslash and an n, not a line break. The dialog
                    // must turn them into one before sending: the device reads "P\nP\n", four
                    // bytes for two commands.
                    pPrueba->findChild<QLineEdit *>()->setText("P\\n");
                    Boton(pPrueba, "Enviar")->click();
                }
                aszRecibido.append(pPrueba->findChild<QTextEdit *>()->toPlainText());
                Retrata(pPrueba, "serie_prueba");
                pCodecs->setCurrentText("ISO-8859-1");
                // Qt emits activated() only when a user picks an entry, not when the code sets the
                // text, so the signal is sent by hand.
                emit pCodecs->activated(pCodecs->currentIndex());
                // Only the last answer is decoded again. Its "ñ" came as the two UTF-8 bytes C3
                // B1, which ISO-8859-1 reads as "Ã±".
                aszRecibido.append(pPrueba->findChild<QTextEdit *>()->toPlainText());
                pPrueba->close();
            });
            // The speed is changed and the dialog is then closed without accepting, so that the
            // last check can show that a test of the port does not store the settings being tried.
            pAjustes->findChildren<QComboBox *>().at(1)->setCurrentText("4800");
            Boton(pAjustes, "Test...")->click();
            pAjustes->close();
        });
        campo.onPressBrowser();
        QCOMPARE(aszRecibido, QStringList({"1 kg ñ", "Ã±"}));
        QCOMPARE(aparato.read(4), "P\nP\n");
        QCOMPARE(campo.m_szConfiguracion, szAjustes);
        ::close(nLinea);
    }

    // --- The grid's models and delegate ---

    void filasYTextosDeLaRejilla()
    {
        VCMapObjetoPropertyModel model;
        // Checks the model's signals and indexes at each change made below. It is declared after
        // the model, so it goes away first.
        const QAbstractItemModelTester vigilante(&model);
        t->pFormulario->SetEstilos(VCMapObjeto::Privado | VCMapObjeto::Heredable);
        model.setMapObjeto(t->pFormulario);
        // GetIndex() takes the number of a property and not a row. Property 0 is at row 5, so five
        // other rows come before it.
        QCOMPARE(model.GetIndex(0, 1).row(), 5);
        QCOMPARE(model.GetIndex(VCMapObjeto::Estilos, 1).data(), "Privado Heredable ");
        QCOMPARE(model.GetObjetoPropiedad(model.GetIndex(VCMapObjeto::TablaAsociada, 1)), t->pPedidos);

        // When a sub-object gets another identifier, its row moves to the new place.
        const QPersistentModelIndex plazo = model.AddSubObjeto(t->pFormulario, t->pFormulario->GetSubcaja(T::Variable)->first());
        // The rows are sorted by identifier, so ALTA goes above PLAZO although it was added later.
        model.AddSubObjeto(t->pFormulario, t->Hijo(t->pFormulario, T::Variable, "ALTA"));
        QCOMPARE(Filas(model, plazo.parent()), "ALTA PLAZO");
        // The first child row of the sub-object holds its identifier. PLAZO at row 1 becomes ABONO
        // at row 0, and the persistent index has to follow it there.
        QVERIFY(model.setData(model.index(0, 1, model.index(0, 0, plazo)), QVariant::fromValue(VCIdentificadorPrimario("ABONO"))));
        QCOMPARE(Filas(model, plazo.parent()), "ABONO ALTA");
        QCOMPARE(plazo.row(), 0);

        // The project can be edited only while this flag is true. Without it setData() must refuse
        // the value, and the cell must not offer an editor either.
        t->pAplicacion->m_bBloqueada = false;
        const QModelIndex comentarios = model.GetIndex(VCMapObjeto::Comentarios, 1);
        QVERIFY(!model.setData(comentarios, "no") && comentarios.flags() == (Qt::ItemIsEnabled | Qt::ItemIsSelectable));
        t->pAplicacion->m_bBloqueada = true;
    }

    void objetosElegibles()
    {
        VCMapObjeto *pRejilla = t->Nuevo(T::Rejilla, t->pPedidos);
        VCMapItemsPropiedadModel model;
        model.SetMapObjeto(pRejilla, 0, true);
        QCOMPARE(model.index(0, 0).data(), ".Ninguno");
        // With the last argument true the tree starts with an empty choice and has a level for
        // each kind of object. With false that level is absent: "Tienda/Formularios/PEDIDO"
        // becomes "Tienda/PEDIDO".
        QCOMPARE(model.GetObjeto(::Fila(model, "Tienda/Formularios/PEDIDO")), t->pFormulario);
        model.SetMapObjeto(pRejilla, 0, false);
        QCOMPARE(model.GetIndex(t->pFormulario), ::Fila(model, "Tienda/PEDIDO"));
    }

    void unParametroQueYaNoValeSoloSeVaSiSePide()
    {
        VCMapObjeto *pLinea = t->Nuevo(T::Proceso)->NewObjeto(T::Instruccion);
        SetComandoInstruccion(pLinea, EMIComandoInstruccion::CargarLista);
        SetParamInstruccion(pLinea, 1, t->pPedidos->GetFullID().GetTexto());
        // Parameter 1 names the table and parameter 2 now holds a name that this table does not
        // have, so the editor has no such entry to show.
        SetParamInstruccion(pLinea, 2, "DE_OTRA_TABLA");
        VCMapObjetoPropertyModel model;
        model.setMapObjeto(pLinea);
        const QModelIndex indice = model.GetIndex(2, 1);
        const VCMapDelegate delegate;
        const std::unique_ptr<QWidget> pEditor(delegate.createEditor(nullptr, {}, indice));
        delegate.setEditorData(pEditor.get(), indice);
        // Ordinary saving must not touch the value when the user has not chosen anything, or just
        // opening the row would lose it. GuardaLoMostrado() is the explicit request: it writes
        // what the editor shows, which here is nothing.
        delegate.setModelData(pEditor.get(), &model, indice);
        QCOMPARE(GetParamInstruccion(pLinea, 2), "DE_OTRA_TABLA");
        delegate.GuardaLoMostrado(pEditor.get(), &model, indice);
        QCOMPARE(GetParamInstruccion(pLinea, 2), "");

        // An editor that was opened for a parameter of one command doesn't change that of another.
        SetComandoInstruccion(pLinea, EMIComandoInstruccion::SetVariableLocal);
        SetParamInstruccion(pLinea, 2, "1 < 2");
        // The index is the same as before, but the command behind it has changed. The old editor
        // still shows an empty text, which must not overwrite "1 < 2".
        delegate.GuardaLoMostrado(pEditor.get(), &model, indice);
        QCOMPARE(GetParamInstruccion(pLinea, 2), "1 < 2");
    }

    // A click on a row opens its editor. But the wheel must still scroll the property grid, and not change the value.
    void laRuedaNoCambiaPropiedades()
    {
        for (VCMapObjeto *pObjeto : {t->pFormulario, t->Hijo(t->pPedidos, T::Campo, "TOTAL")}) {
            VCMapObjetoPropertyModel model;
            model.setMapObjeto(pObjeto);
            const VCMapDelegate delegate;
            for (int n = 0; n < model.rowCount(); n++) {
                const QModelIndex indice = model.index(n, 1);
                const QVariant antes = indice.data(Qt::EditRole);
                const std::unique_ptr<QWidget> pEditor(delegate.createEditor(nullptr, {}, indice));
                // Some properties have no editor, and nothing can be turned there.
                if (!pEditor)
                    continue;
                delegate.setEditorData(pEditor.get(), indice);
                pEditor->show();
                // Several Qt widgets react to the wheel only when they have the focus, so without
                // this the test could pass for the wrong reason.
                pEditor->setFocus();
                // A turn of -240 is two notches of 120 towards the user, enough to change a combo
                // box or a spin box that accepted the event.
                QWheelEvent rueda(QPointF(5, 5), pEditor->mapToGlobal(QPoint(5, 5)), QPoint(), QPoint(0, -240), Qt::NoButton, Qt::NoModifier,
                                  Qt::NoScrollPhase, false);
                QCoreApplication::sendEvent(pEditor.get(), &rueda);
                delegate.setModelData(pEditor.get(), &model, indice);
                QCOMPARE(indice.data(Qt::EditRole), antes);
            }
        }
    }

    // The tooltip of each event lists the parameters that its handler receives, numbered from 1.
    // An event without parameters has no tooltip at all, rather than an empty heading.
    void cadaEventoDiceQueRecibeSuManejador()
    {
        VCMapObjetoPropertyModel model;
        model.setMapObjeto(t->Hijo(t->pFormulario, T::EventoConnect, "TECLA"));
        const QModelIndex indice = model.GetIndex(1, 1);
        const VCMapDelegate delegate;
        const std::unique_ptr<QWidget> pEditor(delegate.createEditor(nullptr, {}, indice));
        delegate.setEditorData(pEditor.get(), indice);
        auto const *pEventos = static_cast<QComboBox *>(pEditor.get());
        QCOMPARE(pEventos->itemData(pEventos->findText("Load progress"), Qt::ToolTipRole), "EVENT_PARAMS\n1: Porcentaje progreso");
        QVERIFY(pEventos->itemData(pEventos->findText("Timer"), Qt::ToolTipRole).isNull());
    }

    // --- Physical order ---

    void desplazar_data()
    {
        QTest::addColumn<QList<int>>("filas");
        QTest::addColumn<int>("desplazamiento");
        QTest::addColumn<QString>("orden");
        QTest::addColumn<int>("movidas");
        QTest::newRow("a block") << QList<int> {2, 3, 4} << 1 << "ID FECHA FOTO CLIENTE ESTADO TOTAL SECRETO" << 3;
        // The order of the indexes and the repeated one must not matter. FECHA goes from 1 to 0
        // and ESTADO from 3 to 2, once each, so two rows are moved and not three.
        QTest::newRow("scattered, one twice") << QList<int> {3, 1, 3} << -1 << "FECHA ID ESTADO CLIENTE TOTAL FOTO SECRETO" << 2;
        // ID is already at the top and stays. FECHA is not held back by it: it passes above, and
        // only one row counts as moved.
        QTest::newRow("past one that is stuck") << QList<int> {0, 1} << -1 << "FECHA ID CLIENTE ESTADO TOTAL FOTO SECRETO" << 1;
        // Row 5 would go to 7, but the last of the seven rows is 6. The row stays where it is
        // instead of stopping at the end.
        QTest::newRow("out of the list") << QList<int> {5} << 2 << "ID FECHA CLIENTE ESTADO TOTAL FOTO SECRETO" << 0;
    }
    void desplazar()
    {
        QFETCH(QList<int>, filas);
        QFETCH(int, desplazamiento);
        VCOrdenFisicoModel model;
        model.SetMapObjeto(t->pPedidos, T::Campo);
        QModelIndexList indices;
        for (const int nFila : qAsConst(filas))
            indices.append(model.index(nFila, 0));
        QItemSelection seleccion;
        model.DesplazaSubobjetosEnLista(indices, desplazamiento, seleccion);
        QTEST(Filas(model), "orden");
        // The selection receives one range for each row that moved, even when they are neighbours:
        // the block of three gives 3.
        QTEST(seleccion.size(), "movidas");
    }

    void moverPartesAfectaALosEnlacesPlurales()
    {
        CrearIndiceCodigo(t->pClientes);
        VCMapObjeto *pLineas = t->Tabla("LINEAS");
        CrearEnlace(t->pClientes, pLineas, true);
        // The link has given LINEAS an index. With the two parts added here it has three, so that
        // a move can be made that leaves the first in its place.
        VCMapObjeto *pIndice = pLineas->GetSublista(T::Indice)->last();
        pIndice->NewObjeto(T::ParteIndice);
        pIndice->NewObjeto(T::ParteIndice);
        // Clears what the preparation above has recorded, so that only the moves made below can be
        // notified.
        GetEstibador()->ReinitHistoricos();
        QSignalSpy avisos(t->pDatos, &VCMapCaja::signalMapHistoricoAfectado);
        VCOrdenFisicoModel model;
        model.SetMapObjeto(pIndice, T::ParteIndice);
        QItemSelection seleccion;
        // Swapping the second and third parts leaves the first part alone, and the plural link is
        // not affected. The next move puts another part first, and that one must be notified
        // exactly once.
        model.DesplazaSubobjetosEnLista({model.index(2, 0)}, -1, seleccion);
        QCOMPARE(avisos.size(), 0);
        model.DesplazaSubobjetosEnLista({model.index(1, 0)}, -1, seleccion);
        QCOMPARE(avisos.size(), 1);
    }

    void laUltimaLineaDeUnBloqueConservaSuFila()
    {
        VCMapObjeto *pBloque = t->Nuevo(T::Proceso)->NewObjeto(T::Instruccion);
        SetComandoInstruccion(pBloque, EMIComandoInstruccion::If);
        pBloque->NewObjeto(T::Instruccion);
        VCOrdenFisicoModel model;
        model.SetMapObjeto(pBloque, T::Instruccion);
        QSignalSpy reinicios(&model, &QAbstractItemModel::modelReset);
        // Row 0 is named twice, through two columns, as a selection of whole rows would do. It
        // must count once. Although all the rows given are to be deleted, the block keeps one
        // line, and views see a single reset.
        QVERIFY(model.DeleteSubobjetosEnLista({model.index(0, 0), model.index(0, 1), model.index(1, 0)}));
        QVERIFY(model.rowCount() == 1 && reinicios.size() == 1);
    }

    void columnas()
    {
        VCMapObjeto *pControl = t->Hijo(t->pFormulario, T::Control, "TITULO", "Título");
        // Properties 3 and 4 make up the position and 1 and 2 the size, as the expected "(10, 20)"
        // and "(100, 25)" show.
        for (auto const &[nFila, nValor] : {std::pair(1, 100), {2, 25}, {3, 10}, {4, 20}})
            pControl->SetDataPropiedad(nFila, quint16(nValor));
        VCOrdenFisicoModel model;
        model.SetMapObjeto(t->pFormulario, T::Control);
        QCOMPARE(Fila(model, 0), "TITULO|Título| (10, 20)| (100, 25)");
        // The formula is stored with the internal identifier of the box, while the column shows
        // its name.
        SetContenidoControl(pControl, VCFormula("~" + t->pDatos->m_szID + "@IVA"));
        QCOMPARE(model.index(0, 1).data(), "~Tienda datos@IVA");

        // New sub-objects of all kinds can be shown, although they refer to nothing yet.
        for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
            const std::unique_ptr<VCMapObjeto> pPadre = NuevoObjetoSuelto(T(nTipo));
            for (int n = 0; n < VCMapObjeto::GetNumeroTiposSubObjetos(T(nTipo)); n++) {
                model.SetMapObjeto(pPadre.get(), pPadre->NewObjeto(VCMapObjeto::GetTipoSubObjeto(T(nTipo), n))->GetTipo());
                const QAbstractItemModelTester vigilante(&model);
                QVERIFY(!Fila(model, 0).isEmpty());
            }
            // The parent dies at the end of this pass, so the model must let go of it first. It
            // would otherwise keep a pointer to a destroyed object when the next type is set.
            model.SetMapObjeto(nullptr, T::Ninguno);
        }
    }
};

QTEST_MAIN(tst_EditoresValores)
#include "tst_editoresvalores.moc"
