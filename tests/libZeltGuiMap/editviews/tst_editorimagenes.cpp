// The image editor, used in its dialog with mouse and keys, and the picture field that opens it.
#include "dialogosprueba.h"
#include "editviews/image/vcimageeditordeshacer.h"
#include "editviews/image/vcimageeditordlg.h"
#include "editviews/image/vcimageeditorscrollarea.h"
#include "editviews/image/vcselectorimagenes.h"
#include "editviews/image/vimageedit.h"
#include "shell/widgets/vcpaletawidget.h"
#include "shell/widgets/vimagewidget.h"
#include <QClipboard>
#include <QComboBox>
#include <QImageReader>
#include <QSignalSpy>
#include <QSpinBox>
#include <QTemporaryDir>
#include <QTreeView>

using Canvas = VCImageEditorCanvas;

// The fill is needed because QImage(size, format) leaves its pixels uninitialised. ARGB32 stores
// colour and alpha as given, without premultiplying, so pixels can be compared exactly.
static QImage Lisa(QSize const &size, QColor const &color = Qt::white)
{
    QImage imagen(size, QImage::Format_ARGB32);
    imagen.fill(color);
    return imagen;
}

// QtTest runs init() and cleanup() around each test function and each data row, so each works on a
// dialog of its own. The clipboard belongs to the application and outlives them; a test that
// pastes has to fill it first.
class tst_EditorImagenes : public QObject
{
    Q_OBJECT
    std::unique_ptr<VCImageEditorDlg> m_pDialogo;

    VCImageEditor &Editor() const { return m_pDialogo->m_editor; }
    Canvas *Lienzo() const { return Editor().m_pScrollArea->GetCanvas(); }
    QImage &Imagen() const { return m_pDialogo->GetImage(); }
    void Haz(char const *pszAccion) const { Accion(&Editor(), pszAccion)->trigger(); }
    // Activates the window first, since Qt matches a window's shortcuts while that window is
    // active.
    static void Pulsa(QWidget *pEn, char const *pszTeclas)
    {
        QApplication::setActiveWindow(pEn->window());
        QTest::keySequence(pEn, QKeySequence(pszTeclas));
    }
    void Pulsa(char const *pszTeclas) const { Pulsa(Lienzo(), pszTeclas); }
    // Draws with the mouse through these pixels of the picture.
    void Traza(QList<QPoint> const &puntos, Qt::MouseButton eBoton = Qt::LeftButton) const
    {
        // Points are in picture pixels, the mouse in widget pixels: at zoom 3 the point (2, 8) is
        // pressed at (6, 24), the top left corner of its enlarged pixel. A list with one point
        // gives a plain click, as mid(1) is then empty.
        const int nZoom = Lienzo()->getZoomFactor();
        QTest::mousePress(Lienzo(), eBoton, {}, puntos.first() * nZoom);
        for (QPoint const &punto : puntos.mid(1)) {
            // A move event names no button as its cause but carries the held one in buttons(),
            // which is how a widget tells a drag from a hover.
            QMouseEvent paso(QEvent::MouseMove, punto * nZoom, Qt::NoButton, eBoton, {});
            QCoreApplication::sendEvent(Lienzo(), &paso);
        }
        QTest::mouseRelease(Lienzo(), eBoton, {}, puntos.last() * nZoom);
    }
    int Cuenta(QColor const &color) const
    {
        int n = 0;
        // One index walks the picture row by row: at width 20, i = 45 is x 5, y 2. Alpha is
        // compared too, so a blended colour isn't counted.
        for (int i = 0; i < Imagen().width() * Imagen().height(); i++)
            n += Imagen().pixel(i % Imagen().width(), i / Imagen().width()) == color.rgba();
        return n;
    }

private slots:
    void init()
    {
        m_pDialogo = std::make_unique<VCImageEditorDlg>(nullptr);
        m_pDialogo->SetImage(Lisa({20, 10}));
        m_pDialogo->show();
        // Shortcuts sent before the window is active would be lost, so the test waits here.
        QVERIFY(QTest::qWaitForWindowActive(m_pDialogo.get()));
    }
    void cleanup() { m_pDialogo.reset(); }

    void cadaHerramientaPinta_data()
    {
        using Puntos = QList<QPoint>;
        QTest::addColumn<QString>("szHerramienta");
        QTest::addColumn<int>("nForma");
        QTest::addColumn<Puntos>("puntos");
        QTest::addColumn<int>("nIzquierdo");
        QTest::addColumn<int>("nDerecho");
        // Column 2 from y 2 to 8 gives 7 pixels and row 8 from x 3 to 19 another 17, together 24.
        // The last point lies outside the picture, which is 20 wide, so the line must be clipped
        // and not dropped.
        QTest::newRow("a fast pencil leaves no gaps") << "Lapiz" << -1 << Puntos {{2, 2}, {2, 3}, {2, 8}, {40, 8}} << 24 << 0;
        QTest::newRow("brush: they are") << "Pincel" << 0 << Puntos {{2, 2}, {9, 2}} << 8 << 0;
        QTest::newRow("square brush") << "Pincel" << 4 << Puntos {{5, 5}} << 16 << 0;
        QTest::newRow("eraser: the right colour") << "Goma" << 0 << Puntos {{5, 5}} << 0 << 4;
        // From (8, 6) back to (3, 2) is 6 wide and 5 high. The outline alone has 2 * (6 + 5) - 4 =
        // 18 pixels; a filled one would have 30.
        QTest::newRow("rectangle dragged backwards") << "Rectangulo" << 0 << Puntos {{8, 6}, {3, 2}} << 18 << 0;
        QTest::newRow("fill") << "Rellenar con color" << -1 << Puntos {{8, 6}} << 200 << 0;
    }
    void cadaHerramientaPinta()
    {
        QFETCH(QString, szHerramienta);
        QFETCH(int, nForma);
        QFETCH(QList<QPoint>, puntos);
        // The left colour is translucent on purpose: mixed with the white ground it would give
        // another value, and Cuenta() wouldn't find it. The tools must set the pixel, alpha
        // included.
        const QColor izquierdo(200, 0, 0, 100), derecho(Qt::blue);
        Editor().setZoomFactor(3);
        Editor().setColorDraw1(izquierdo);
        Editor().setColorDraw2(derecho);
        Haz(qPrintable(szHerramienta));
        // More than one selector may exist, so the shape is clicked where the selector is enabled
        // for the current tool. For -1 button() returns null, as QButtonGroup gives no button that
        // id, and no shape is chosen.
        for (auto *pFormas : Editor().findChildren<VCSelectorImagenes *>()) {
            if (pFormas->isEnabled() && pFormas->m_grupo.button(nForma))
                pFormas->m_grupo.button(nForma)->click();
        }
        Traza(puntos);
        QTEST(Cuenta(izquierdo), "nIzquierdo");
        QTEST(Cuenta(derecho), "nDerecho");
        // Press, moves and release together make one undo step, however many points the stroke
        // has.
        QCOMPARE(Lienzo()->GetDeshacer()->GetPila()->count(), 1);
    }

    void todoSeDeshaceYSeRehace_data()
    {
        QTest::addColumn<int>("nFormato");
        QTest::newRow("monochrome") << int(QImage::Format_Mono);
        QTest::newRow("palette") << int(QImage::Format_Indexed8);
        QTest::newRow("opaque") << int(QImage::Format_RGB32);
        QTest::newRow("translucent") << int(QImage::Format_ARGB32);
    }
    void todoSeDeshaceYSeRehace()
    {
        QFETCH(int, nFormato);
        QImage original(150, 70, QImage::Format_ARGB32);
        // Vertical stripes 7 pixels wide: x 0 to 6 is opaque blue, x 7 to 13 a red with alpha 9,
        // and so on. The picture isn't square, so a rotation by 90 degrees also changes its size.
        for (int i = 0; i < 150 * 70; i++)
            original.setPixel(i % 150, i / 150, i % 150 / 7 % 2 ? qRgba(201, 33, 77, 9) : qRgb(0, 90, 200));
        original = original.convertToFormat(QImage::Format(nFormato), {qRgb(201, 33, 77), qRgb(0, 90, 200)});
        m_pDialogo->SetImage(original);
        QApplication::clipboard()->setImage(Lisa({5, 5}));
        // estados.at(n) is the picture after n changes, with the original at 0. The undo loop and
        // the redo menu below both count on this numbering.
        QList<QImage> estados {original};
        const auto anota = [&] {
            // A step that changed nothing would make the later comparison after undo meaningless.
            // On failure the macro returns from the lambda, not from the test.
            QVERIFY(Imagen() != estados.last());
            estados.append(Imagen().copy());
        };
        for (char const *pszHerramienta : {"Pincel", "Goma", "Rectangulo", "Lapiz"}) {
            Haz(pszHerramienta);
            Traza({{3, 3 + estados.size()}, {10, 30}, {140, 66}});
            anota();
        }
        Haz("Rellenar con color");
        Traza({{100, 1}});
        anota();
        for (char const *pszAccion : {"Girar 90 izquierda", "Espejo horizontal", "Espejo vertical", "Girar 90 &derecha"}) {
            Haz(pszAccion);
            anota();
        }
        // The two mirrors make a half turn and the two rotations cancel out, so the picture has
        // its first size again. Format and colour table are compared here, before the rotation by
        // 30 degrees.
        QCOMPARE(int(Imagen().format()), nFormato);
        QCOMPARE(Imagen().colorTable(), original.colorTable());
        Editor().m_pScrollArea->girar(30);
        anota();
        for (char const *pszTeclas : {"Ctrl+V", "Ctrl+X"}) {
            Pulsa(pszTeclas);
            anota();
        }

        // Starts at size - 2 because the last state is the one on show. With 13 states n runs from
        // 11 to 0, one undo for each change.
        for (int n = estados.size() - 2; n >= 0; n--) {
            QVERIFY(m_pDialogo->IsImagenModified());
            Pulsa("Ctrl+Z");
            QCOMPARE(Imagen(), estados.at(n));
        }
        QVERIFY(!m_pDialogo->IsImagenModified());
        QVERIFY(!Accion(&Editor(), "Deshacer")->isEnabled());
        QMenu *pPasos = Accion(&Editor(), "Rehacer pincel")->menu();
        // The list of steps is filled when the menu is about to show, so the signal is sent by
        // hand before the actions are read.
        emit pPasos->aboutToShow();
        QCOMPARE(pPasos->actions().at(5)->text(), QString("girar 90 grados a la izquierda"));
        // Entry 5 is the sixth step, after four strokes and the fill. Choosing it redoes all steps
        // up to and including it, which leads to estados.at(6).
        pPasos->actions().at(5)->trigger();
        QCOMPARE(Imagen(), estados.at(6));
        // With -1 the history goes to its end. The last step was the cut, which leaves a null
        // picture.
        Lienzo()->GetDeshacer()->Rehacer(-1);
        QVERIFY(Imagen().isNull());
    }

    void elRellenoNoCruzaEsquinasNiOtroAlfa()
    {
        QImage imagen = Lisa({1000, 1000});
        // Ten pixels from (0, 9) to (9, 0) touch at their corners only and differ from the white
        // ground by one level of alpha. They shut off the 45 pixels where x + y < 9; with the 10
        // of the line, 55 stay unpainted.
        for (int i = 0; i < 10; i++)
            imagen.setPixel(i, 9 - i, qRgba(255, 255, 255, 254));
        m_pDialogo->SetImage(imagen);
        Haz("Rellenar con color");
        Traza({{50, 50}});
        QCOMPARE(Cuenta(Qt::black), 1000 * 1000 - 55);
    }

    void laHistoriaTieneLimites()
    {
        VCImageEditorDeshacer *pHistoria = Lienzo()->GetDeshacer();
        // Each click blackens another pixel. Of 65 steps 64 are kept, each with one pixel of 4
        // bytes. Undoing them all leaves the pixel of the dropped step, so the picture still
        // counts as modified.
        for (int n = 0; n < 65; n++)
            Traza({{1 + n % 19, n / 19}});
        QCOMPARE(pHistoria->GetBytes(), 64 * 4);
        pHistoria->Deshacer(-1);
        QCOMPARE(Cuenta(Qt::black), 1);
        QVERIFY(m_pDialogo->IsImagenModified());

        m_pDialogo->SetImage(Lisa({4000, 3000}));
        Haz("Pincel");
        QList<QPoint> diagonal;
        for (int n = 1; n < 100; n++)
            diagonal.append({40 * n, 30 * n});
        Traza(diagonal);
        // The diagonal's bounding box is nearly the whole picture of 48,000,000 bytes. Staying
        // under a tenth means that a stroke mustn't store that box.
        QVERIFY(pHistoria->GetBytes() < Imagen().sizeInBytes() / 10);
        for (int n = 0; n < 7; n++)
            Lienzo()->setFormato(n % 2 ? VCImagen::Argb32 : VCImagen::Rgb32);
        // Of the stroke and seven format changes the last five steps remain, n = 2 to 6. Undoing
        // them goes back to the state after n = 1, which is Argb32, and the stroke can no longer
        // be undone.
        QCOMPARE(pHistoria->GetPila()->count(), 5);
        pHistoria->Deshacer(-1);
        QCOMPARE(Imagen().format(), QImage::Format_ARGB32);
        QCOMPARE(Imagen().pixel(40, 30), qRgb(0, 0, 0));
    }

    void unaPaletaMandaEnLosColores()
    {
        const QRgb nRojo = qRgb(200, 0, 0), nVerde = qRgb(0, 200, 0);
        m_pDialogo->SetImage(Lisa({8, 8}, nVerde).convertToFormat(QImage::Format_Indexed8, {nRojo, nVerde}));
        // The first two entries of the colour table become the left and right colours, although
        // the picture itself is all green.
        QCOMPARE(Lienzo()->getColorDraw1().rgba(), nRojo);
        QCOMPARE(Lienzo()->getColorDraw2().rgba(), nVerde);
        QVERIFY(!Accion(&Editor(), "Color transparente")->isEnabled());
        QString szAviso;
        AlAvisar(szAviso);
        Editor().setColorDraw1(Qt::blue);
        QCOMPARE(szAviso, QString("El color especificado no pertenece a la paleta de colores de esta imagen"));

        Haz("Color derecho");
        Editor().findChild<VCPaletaWidget *>()->eligeColor(nRojo);
        Traza({{1, 1}}, Qt::RightButton);
        QCOMPARE(Cuenta(nRojo), 1);
        Haz("Pincel");
        // Chosen twice, the colour picker mustn't remember itself as the previous tool: after
        // picking, the brush has to be active again.
        Haz("Seleccionar color");
        Haz("Seleccionar color");
        Traza({{5, 5}});
        QCOMPARE(Lienzo()->getColorDraw1().rgba(), nVerde);
        QVERIFY(Accion(&Editor(), "Pincel")->isChecked());
    }

    void laLupaYLaRejilla()
    {
        Haz("Lupa");
        Traza({{1, 1}}, Qt::RightButton);
        QVERIFY(!Accion(&Editor(), "Reducir zoom")->isEnabled());
        for (int nZoom = 1; nZoom <= 16; nZoom++) {
            QCOMPARE(Lienzo()->size(), QSize(20, 10) * nZoom);
            QCOMPARE(Accion(&Editor(), "Rejilla")->isEnabled(), nZoom >= 4);
            // The point (nZoom, 1) is in the first widget column of the second picture pixel,
            // where a grid line runs once the zoom reaches 4.
            QCOMPARE(Lienzo()->grab().toImage().pixel(nZoom, 1) == qRgb(0, 0, 4), nZoom >= 4);
            // Clicks after the checks, so each round sees its own zoom. The sixteenth click comes
            // at the upper limit and must change nothing.
            Traza({{1, 1}});
        }
        QCOMPARE(Editor().findChild<QComboBox *>()->currentText(), QString("1600 %"));
        QVERIFY(!Accion(&Editor(), "Ampliar zoom")->isEnabled() && !m_pDialogo->IsImagenModified());
    }

    void lasPropiedadesRecortanYConvierten()
    {
        Traza({{1, 1}});
        // The handler is set up before the keys are sent, as the dialog is worked from inside it
        // while the shortcut is still being handled.
        AlAbrirDialogo([](QWidget *pDialogo) {
            auto *pHoja = pDialogo->findChild<QTreeView *>();
            QCOMPARE(pHoja->model()->index(2, 1).data().toInt(), 16777216);
            const auto edita = [pHoja](int nFila) {
                pHoja->setCurrentIndex(pHoja->model()->index(nFila, 1));
                return pHoja->indexWidget(pHoja->currentIndex());
            };
            // A height of -3 isn't taken over: the result below is still 10 high, while the width
            // becomes 7.
            qobject_cast<QSpinBox *>(edita(1))->setValue(-3);
            qobject_cast<QSpinBox *>(edita(0))->setValue(7);
            qobject_cast<QComboBox *>(edita(3))->setCurrentText("Paleta personalizada (8bpp)");
            Retrata(pDialogo, "imagen_propiedades");
            // Moving to another row makes the view commit and close the combo box of row 3 before
            // the dialog is accepted.
            edita(0);
            Boton(pDialogo, "Aceptar")->click();
        });
        Pulsa("Alt+Return");
        QCOMPARE(Imagen().size(), QSize(7, 10));
        QCOMPARE(Imagen().format(), QImage::Format_Indexed8);
        QCOMPARE(Cuenta(Qt::black), 1);
        Pulsa("Ctrl+Z");
        QCOMPARE(Imagen().size(), QSize(20, 10));
    }

    void exportaEImporta()
    {
        const QTemporaryDir carpeta;
        Traza({{1, 1}});
        const QImage pintada = Imagen().copy();
        // The first round finds no file, the second finds the one just written. That the question
        // names "sin sufijo.png" shows that the suffix is added before the check for an existing
        // file.
        for (const bool bYaEsta : {false, true}) {
            const Avisos avisos(QMessageBox::Yes);
            EligeFichero(carpeta.filePath("sin sufijo"));
            Haz("Exportar imagen");
            QCOMPARE(avisos.Textos().contains("sin sufijo.png"), bYaEsta);
        }
        QVERIFY(Lienzo()->exportarImage(carpeta.filePath("foto.jpg")));
        QCOMPARE(QImageReader::imageFormat(carpeta.filePath("foto.jpg")), QByteArray("jpeg"));
        // An unknown suffix must fail without leaving an empty file behind.
        QVERIFY(!Lienzo()->exportarImage(carpeta.filePath("foto.raro")) && !QFile::exists(carpeta.filePath("foto.raro")));
        QVERIFY(!Lienzo()->exportarImage(carpeta.filePath("no/existe.png")));
        QVERIFY(!Lienzo()->importarImage(QCoreApplication::applicationFilePath()));
        // Empties the editor first, otherwise the final comparison would hold even if the import
        // did nothing.
        Haz("Cor&tar");
        EligeFichero(carpeta.filePath("sin sufijo.png"));
        Haz("Importar imagen");
        QCOMPARE(Imagen(), pintada);
    }

    void enSoloLecturaSoloSeCopia()
    {
        // Drawn before the lock, so that Ctrl+Z has a step it could take back.
        Traza({{1, 1}});
        const QImage antes = Imagen().copy();
        Editor().SetSoloLectura(true);
        Traza({{5, 5}});
        for (char const *pszTeclas : {"Ctrl+Z", "Ctrl+X", "Ctrl+V", "Ctrl+C"})
            Pulsa(pszTeclas);
        QCOMPARE(Imagen(), antes);
        QCOMPARE(QApplication::clipboard()->image(), antes);
    }

    void elCampoTomaLoAceptado()
    {
        VImageEdit campo(nullptr, true, Qt::AlignRight);
        const QSignalSpy cambios(&campo, &VImageEdit::imageChanged);
        campo.show();
        const auto edita = [&](bool bDeshacer, char const *pszBoton) {
            AlAbrirDialogo([=](QWidget *pDialogo) {
                QTest::mouseClick(pDialogo->findChild<Canvas *>(), Qt::LeftButton, {}, {4, 4});
                // The keys go to the button and not to the canvas: undo has to work wherever the
                // focus is in the dialog.
                if (bDeshacer)
                    Pulsa(Boton(pDialogo, pszBoton), "Ctrl+Z");
                Boton(pDialogo, pszBoton)->click();
            });
            QTest::keyClick(campo.GetImageWidget(), Qt::Key_F4);
        };
        {
            const Avisos avisos(QMessageBox::Discard);
            edita(false, "Cancelar");
            QCOMPARE(avisos.Textos(), "Se perderá lo que ha dibujado.");
        }
        // Drawn and undone, the picture counts as unmodified, so accepting it sends no signal and
        // the field stays null. The empty spy covers the cancelled round as well.
        edita(true, "Aceptar");
        QVERIFY(cambios.isEmpty() && campo.GetImage().isNull());
        edita(false, "Aceptar");
        QCOMPARE(cambios.size(), 1);
        QCOMPARE(campo.GetImage().size(), QSize(100, 100));
        QCOMPARE(campo.GetImage().pixel(4, 4), qRgb(0, 0, 0));
    }
};

QTEST_MAIN(tst_EditorImagenes)
#include "tst_editorimagenes.moc"
