// In the client: going from a list to related ones with a diagram (esquema), and the image
// editor in a form, a cell and a process.
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "dialogs/vcesquemarundlg.h"
#include "editviews/image/vcimageeditorscrollarea.h"
#include "editviews/image/vimageedit.h"
#include "editviews/schema/vcesquemaitems.h"
#include "editviews/schema/vcesquematablanode.h"
#include "forms/vcpvcontrolformulario.h"
#include "road/listasprueba.h"
#include "shell/widgets/vimagewidget.h"
#include <QGraphicsView>
#include <QListWidget>
#include <QPushButton>
#include <QTableView>

using T = EMITipoMapObjeto;

// The tests share one opened client and its server data, and Qt Test runs them in the order of
// their declaration. The last three build on each other through the photo of client 10: the first
// leaves it empty, the second paints one dot into it, and the third expects this dot and removes
// it.
class tst_EsquemasYDibujos : public QObject
{
    Q_OBJECT
    ListasPrueba m_cliente;

    static void Foto(QString const &szNombre, QWidget *pVentana) { Retrata(pVentana, "cliente_" + szNombre); }
    static void Activa(QWidget const *pDialogo, QString const &szTabla)
    {
        // Double-clicks the first table node whose text is szTabla. The click goes to the
        // viewport, so the node's scene position is converted to viewport coordinates first. If
        // there is no such node, QFAIL marks the test as failed but leaves just this function, not
        // its caller.
        auto *pVista = pDialogo->findChild<QGraphicsView *>();
        for (QGraphicsItem *pGrafico : pVista->items()) {
            if (auto *pNodo = qgraphicsitem_cast<VCEsquemaTablaNode *>(pGrafico); pNodo && pNodo->GetTexto() == szTabla)
                return QTest::mouseDClick(pVista->viewport(), Qt::LeftButton, {}, pVista->mapFromScene(pNodo->pos()));
        }
        QFAIL(qPrintable(szTabla));
    }
    // Returns the object and the size of the list that opens.
    QString Navega(char const *pszEntrada, std::function<void(QWidget *)> const &enEsquema)
    {
        // The handlers are set from the outside in, each before the step that opens its dialog:
        // this one before Elige(), the one for the diagram before the menu's action is triggered.
        AlAbrirDialogo([&](QWidget *pNavegante) {
            AlAbrirDialogo(enEsquema);
            Accion(qobject_cast<QPushButton *>(Boton(pNavegante, "Por un esquema"))->menu(), "El taller")->trigger();
        });
        m_cliente.Elige(pszEntrada);
        // For example, a list ESL_ORDENES with 20 records gives "ESL_ORDENES20", so one comparison
        // checks both the object and the size.
        return m_cliente.Lista()->objectName() + QString::number(m_cliente.Lista()->listSize());
    }
    // Operates the next image editor: stores its picture and title, paints a dot
    // (bEnBlanco: clears the picture), and accepts.
    static void AlEditar(QImage &recibida, QString &szTitulo, bool bEnBlanco = false)
    {
        // This method returns before the editor opens. The image and the title are therefore
        // captured by reference and must outlive the dialog, while bEnBlanco is copied because the
        // parameter is gone by then.
        AlAbrirDialogo([&recibida, &szTitulo, bEnBlanco](QWidget *pDialogo) {
            auto *pLienzo = pDialogo->findChild<VCImageEditorCanvas *>();
            // A deep copy, so that the dot painted below can't change what the test has received.
            recibida = pLienzo->GetImagen()->GetImage().copy();
            szTitulo = pDialogo->windowTitle();
            // At zoom 3 the click at (7, 7) falls on image pixel 7 / 3 = 2, so it paints pixel (2,
            // 2). The tests look at this pixel, and at (3, 3) for one that stays unpainted.
            pLienzo->setZoomFactor(3);
            Foto("editor_imagen", pDialogo);
            bEnBlanco ? pLienzo->Cortar() : QTest::mouseClick(pLienzo, Qt::LeftButton, {}, {7, 7});
            Boton(pDialogo, "Aceptar")->click();
        });
    }

private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void cleanup() { m_cliente.CierraVistas(); }
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

    void variosCaminosSeEligen()
    {
        m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_CLIENTES"), 10)->setCurrentSelect(2);
        QStringList aszCaminos;
        const auto aOrdenes = [&](QWidget *pDialogo) {
            Activa(pDialogo, "Órdenes");
            Activa(pDialogo, "Datos fiscales");           // its node has no view, so nothing happens
            auto *pCaminos = pDialogo->findChild<QListWidget *>();
            // The handler runs once for each navigation, so the paths of the run before must go.
            aszCaminos.clear();
            for (int n = 0; n < pCaminos->count(); n++)
                aszCaminos.append(pCaminos->item(n)->text());
            QCoreApplication::processEvents();
            Foto("caminos", pDialogo);
            // Row 1 is the second path, the one through the vehicles. The list that opens holds
            // the orders reached that way: 20 for all ten clients, 2 for the selected one.
            pCaminos->setCurrentRow(1);
            QTest::keyClick(pCaminos, Qt::Key_Return);
        };
        QCOMPARE(Navega("Plurales de todos...", aOrdenes), QString("ESL_ORDENES20"));
        QCOMPARE(aszCaminos, QStringList({R"("Órdenes" de los "Clientes")", R"("Órdenes" de los "Vehículos" de los "Clientes")"}));
        // Leaves the list of orders, so that the next navigation starts from the clients again.
        m_cliente.Ventana()->closeView();
        QCOMPARE(Navega("Plurales", aOrdenes), QString("ESL_ORDENES2"));
        QCOMPARE(aszCaminos.first(), QString(R"("Órdenes" del "Cliente")"));
    }

    void unSoloCaminoSeSigueYNadaSeEdita()
    {
        VCMapObjeto const *pEsquema = ListasPrueba::Objeto(T::Esquema, "ESQ_TALLER");
        // Clears the mark first, so that a mark found at the end can come only from what the user
        // does in the diagram.
        pEsquema->GetCaja()->SetUnModified();
        m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "ESL_LINEAS"), 3);
        QCOMPARE(Navega("Maestros...", [](QWidget *pDialogo) {
            auto *pVista = pDialogo->findChild<QGraphicsView *>();
            for (QGraphicsItem *pGrafico : pVista->items()) {
                if (auto *pTexto = qgraphicsitem_cast<VCEsquemaTextItem *>(pGrafico)) {
                    // A double-click and two keys would change the text if it could be edited
                    // here. It must stay as it was.
                    QTest::mouseDClick(pVista->viewport(), Qt::LeftButton, {}, pVista->mapFromScene(pTexto->sceneBoundingRect().center()));
                    QTest::keyClicks(pVista, "xx");
                    QCOMPARE(pTexto->toPlainText(), QString("Del cliente al artículo"));
                }
            }
            // Just one path leads from the lines to the articles, so the list opens without a
            // choice of paths.
            Activa(pDialogo, "Artículos");
        }), QString("REJ_ARTICULOS3"));
        QVERIFY(!pEsquema->IsModified());
    }

    void unProcesoEditaLaFoto()
    {
        QImage primera, segunda;
        QString szTitulo;
        // Only prepares the answer to the editor. Elige() then opens it, and the picture and the
        // title are filled in.
        AlEditar(primera, szTitulo);
        m_cliente.Elige("Editor de dibujos: la foto de un cliente");
        // The title is compared with the name that a second client reads from the server.
        QCOMPARE(szTitulo, m_cliente.OtroClienteLee({"CLIENTES", "10", "NAME"}));
        AlEditar(segunda, szTitulo, true);
        m_cliente.Elige("Editor de dibujos: la foto de un cliente");
        QCOMPARE(segunda.size(), QSize(96, 96));
        // The second editor must show the dot that the first one saved: pixel (2, 2) is now less
        // than half as bright as before. This second visit then clears the picture.
        QVERIFY(qGray(segunda.pixel(2, 2)) < qGray(primera.pixel(2, 2)) / 2);
    }

    // The test before has left the client without a photo. In the new photo, everything that isn't painted is transparent.
    void unFormularioGuardaLoPintado()
    {
        // Rows count from 0, so this is the tenth client, the one whose photo the process edits.
        m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_CLIENTES"), 10)->setCurrentSelect(9);
        m_cliente.Lista()->execEditForm();
        auto *pFoto = m_cliente.Control()->findChild<VImageEdit *>();
        QVERIFY(pFoto && pFoto->GetImage().isNull());
        QImage imagen;
        QString szTitulo;
        AlEditar(imagen, szTitulo);
        QTest::mouseDClick(pFoto->GetImageWidget(), Qt::LeftButton);
        Boton(m_cliente.Control(), "Aceptar")->click();
        // Waits until the form has given way to the list before the process reads the photo.
        QTRY_VERIFY(m_cliente.Lista());

        AlEditar(imagen, szTitulo);
        m_cliente.Elige("Editor de dibujos: la foto de un cliente");
        // qRgb() gives an opaque black, so this would also fail for a transparent pixel.
        QCOMPARE(imagen.pixel(2, 2), qRgb(0, 0, 0));
        QCOMPARE(qAlpha(imagen.pixel(3, 3)), 0);
    }

    void unaCeldaGuardaLoPintado()
    {
        // Changes the definition of the grid in memory: its second column now shows the photo and
        // can be edited. This must be done before Abre() builds the view from it.
        VCMapObjeto *pRejilla = ListasPrueba::Objeto(T::Rejilla, "ESL_CLIENTES");
        SetEditableRejilla(pRejilla, true);
        VCMapObjeto *pColumna = GetColumnaRejilla(pRejilla, 1);
        SetContenidoCuerpoColumna(pColumna, VCFormula("#FOTO"));
        SetEditableCuerpoColumna(pColumna, true);
        auto *pTabla = m_cliente.Abre(pRejilla, 10)->findChild<QTableView *>();
        const QModelIndex celda = pTabla->model()->index(9, 1);
        pTabla->setCurrentIndex(celda);
        pTabla->edit(celda);
        QImage imagen;
        QString szTitulo;
        // This must come before F4, the key that opens the editor from the cell.
        AlEditar(imagen, szTitulo, true);
        ListasPrueba::Tecla(Qt::Key_F4);
        QCOMPARE(imagen.pixel(2, 2), qRgb(0, 0, 0));
        // Tab leaves the cell and so stores the cleared picture before the views are closed.
        ListasPrueba::Tecla(Qt::Key_Tab);
        m_cliente.CierraVistas();

        AlEditar(imagen, szTitulo);
        m_cliente.Elige("Editor de dibujos: la foto de un cliente");
        // The dot was there when the cell's editor opened. If it is transparent now, the cell has
        // saved the empty picture.
        QCOMPARE(qAlpha(imagen.pixel(2, 2)), 0);
    }
};

QTEST_MAIN(tst_EsquemasYDibujos)
#include "tst_esquemasydibujos.moc"
