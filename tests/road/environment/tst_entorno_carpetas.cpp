/*
 * Works with shared folders on a running server and compares what the view, the model and the
 * folder field show with the files on the server's disk. One environment, held in e, serves all
 * the tests: it is opened and given the folders "copias" and "docs" before the first test. The
 * tests therefore depend on their order, since borraEnVariasRamas() expects "docs" to end empty
 * and counts on the test before it having left nothing there. Dialogs are modal, so each answer is
 * registered before the action that opens the dialog.
 */
#include "boxes/files/vccarpetacompartida.h"
#include "browse/disk/vcdosdirmodel.h"
#include "browse/disk/vceditbrowserdosdir.h"
#include "entornoabierto.h"
#include "ficheros.h"
#include "libZeltGuiMap/browse/tiendaprueba.h"
#include <QFileDialog>
#include <QInputDialog>
#include <QSignalSpy>

// Shared folders of a server: their view in the environment, its model, and the field to choose a folder.
class tst_EntornoCarpetas : public QObject
{
    Q_OBJECT

    QString EnDisco(QString const &szSenda) const { return e->m_servidor.GetSenda("shared/" + szSenda); }
    // Writes straight to the server's disk, without telling any model, so the tests call it before
    // they connect one. A failed QVERIFY leaves only this function; the calling test goes on,
    // already marked as failed.
    void Crea(QString const &szSenda, int nBytes = 0) const
    {
        QVERIFY(QDir().mkpath(QFileInfo(EnDisco(szSenda)).path()) && EscribeFichero(EnDisco(szSenda), QByteArray(nBytes, 'x')));
    }
    // Sorting by name fixes the first rows: "copias" is row 0 and "docs" is row 1.
    // carpetasSoloEnElModelo() relies on it when it takes row 2 for the folder it adds.
    void Conecta(VCDosDirModel &model) const
    {
        model.SetInfo(e->Solucion().GetServidor(), e->Solucion().GetClave(), VCDosDirModel::TodasLasCarpetas, {}, QDir::Name);
    }
    // Call it before the action that asks for the text. The text is captured by value because the
    // answer runs after this function has returned.
    static void RespondeTexto(QString const &szTexto)
    {
        AlAbrirDialogo([szTexto](QWidget *pDialogo) {
            static_cast<QInputDialog *>(pDialogo)->setTextValue(szTexto);
            static_cast<QDialog *>(pDialogo)->accept();
        });
    }

    std::unique_ptr<EntornoAbierto> e = std::make_unique<EntornoAbierto>();

private slots:
    void initTestCase()
    {
        // A native file dialog has no Qt widgets inside, so the tests could not find or press
        // anything in it.
        QCoreApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
        QVERIFY(e->AbreEnServidor());
        for (char const *pszCarpeta : {"copias", "docs"})
            QCOMPARE(e->m_servidor.Verbo({"share", pszCarpeta}), 0);
    }
    void cleanupTestCase() { e.reset(); }

    void deEnviarAEliminar()
    {
        QTemporaryDir local;
        // 1025 is one byte more than 1 KB, so the size column must round up to "2 KB". The same
        // number later proves that the download brought back the whole file.
        QVERIFY(EscribeFichero(local.filePath("tarifa.csv"), QByteArray(1025, 't')));
        e->Elige("Carpetas compartidas");
        QWidget *pVista = e->Ventana().GetCurrentVistaMDI();
        auto *pArbol = pVista->findChild<QTreeView *>();
        QAbstractItemModel const &model = *pArbol->model();
        // The row is looked up by its path on each call, because the gestures before it may have
        // added, renamed or moved rows. It must be current before the action is triggered.
        const auto haz = [&](QString const &szFila, QString const &szAccion) {
            pArbol->setCurrentIndex(Fila(model, szFila));
            Accion(pVista, szAccion)->trigger();
            e->Calma();
        };
        RespondeTexto("2024");
        haz("docs", "Crear directorio...");
        QCOMPARE(pArbol->currentIndex().data(), "2024");
        EligeFichero(local.filePath("tarifa.csv"));
        haz("docs/2024", "Enviar ficheros...");
        QCOMPARE(Fila(model, "docs/2024/tarifa.csv").siblingAtColumn(1).data(), "2 KB");
        e->Foto("carpetas");

        RespondeTexto("2025");
        haz("docs/2024", "Renombrar...");
        RespondeTexto("precios.csv");
        haz("docs/2025/tarifa.csv", "Renombrar...");     // this file was listed under the folder's old name
        EligeFichero(local.filePath("vuelta.csv"));
        haz("docs/2025/precios.csv", "Descargar...");
        QCOMPARE(QFileInfo(local.filePath("vuelta.csv")).size(), 1025);

        const Avisos avisos(QMessageBox::Yes);
        // From "docs", this name would climb over "docs" and then over the root of the shared
        // folders. It must be refused with a message, and the directory must keep its name, as the
        // next steps still look for "docs/2025".
        RespondeTexto("../../fuera");
        haz("docs/2025", "Renombrar...");
        QVERIFY2(avisos.Textos().contains("no vale"), qPrintable(avisos.Textos()));
        // A shared folder itself can't be deleted from this view, only what it contains.
        pArbol->setCurrentIndex(Fila(model, "docs"));
        QVERIFY(!Accion(pVista, "Eliminar")->isEnabled());
        pArbol->setCurrentIndex(Fila(model, "docs/2025"));
        // Selects a directory together with the file inside it. setCurrentIndex() comes first
        // because it replaces the selection, while this call adds to it. The file has to go before
        // its directory, since the server keeps a directory that is not empty.
        pArbol->selectionModel()->select(Fila(model, "docs/2025/precios.csv"), QItemSelectionModel::Select | QItemSelectionModel::Rows);
        pArbol->setFocus();
        e->Pulsa("Del");
        QVERIFY(QDir(EnDisco("docs")).isEmpty());
        QCOMPARE(model.rowCount(Fila(model, "docs")), 0);
    }

    void borraEnVariasRamas()
    {
        for (char const *pszFichero : {"copias/a/b/1", "copias/a/b/2", "copias/a/lleno/3", "docs/z/y/4", "docs/5"})
            Crea(pszFichero);
        VCDosDirModel model;
        Conecta(model);
        // The list mixes branches and levels. "docs/z/y" can go because its only file is in the
        // list too, "copias/a/lleno" must stay because "3" is not, and "docs" must stay as a
        // shared folder.
        const QModelIndexList filas {Fila(model, "docs/z/y/4"), Fila(model, "docs/z/y"), Fila(model, "copias/a/lleno"),
                                     Fila(model, "docs"), Fila(model, "copias/a/b/1")};
        QModelIndex actual;
        model.DelNodos(filas, actual);
        QCOMPARE(actual, Fila(model, "copias/a"));
        QCOMPARE(model.rowCount(actual), 2);             // the server keeps a directory that is not empty
        // Of "1" and "2" only "2" is left, so "b" stays as well and "copias/a" has two children.
        QCOMPARE(model.rowCount(Fila(model, "copias/a/b")), 1);
        QCOMPARE(model.rowCount(Fila(model, "docs/z")), 0);

        // DelDirectorio() must refuse a file and leave it in place, otherwise DelFichero() would
        // have nothing to delete.
        QVERIFY(!model.DelDirectorio(Fila(model, "docs/5")) && model.DelFichero(Fila(model, "docs/5")));
        QVERIFY(model.DelDirectorio(Fila(model, "docs/z")));
        QVERIFY(QDir(EnDisco("docs")).isEmpty() && !model.hasChildren(Fila(model, "docs")));
    }

    void carpetasSoloEnElModelo()
    {
        Crea("docs/leeme");
        VCDosDirModel model;
        Conecta(model);
        VCCarpetaCompartida carpeta;
        // The name differs from the path on purpose: the files must be listed as "docs/leeme", by
        // the path and not by the name.
        carpeta.m_szNombre = "por su senda";
        carpeta.m_szPath = "docs";
        carpeta.m_nAtributos = VCCarpetaCompartida::eTerceraClase | VCCarpetaCompartida::eDestinoCopias;
        model.AddCarpetaCompartida(carpeta);
        QStringList aszFicheros;
        QVERIFY(model.GetFicherosHijos(model.index(2, 0), aszFicheros));
        QCOMPARE(aszFicheros, QStringList {"docs/leeme"});
        carpeta.m_szNombre = "otra";
        // The folder is found by its old name, because carpeta already carries the new one. The
        // single result below shows that the entry was replaced and not added a second time.
        model.ModCarpetaCompartida("por su senda", carpeta);
        model.DelCarpetaCompartida(Fila(model, "copias"));
        QList<VCCarpetaCompartida *> destinos;
        model.GetCarpetasDestinoCopias(destinos);
        QVERIFY(destinos.size() == 1 && destinos.first()->m_szNombre == "otra" && !model.ExisteCarpetaCompartida("copias"));
    }

    void elCampoEligeUnDirectorioNuevo()
    {
        Crea("docs/leeme");
        VCEditBrowserDosDir campo(nullptr, true);
        campo.SetInfo(e->Solucion().GetServidor(), e->Solucion().GetClave(), VCCarpetaCompartida::eFiltroNormales);
        QSignalSpy editado(&campo, &VLineEditBrowser::textEdited);
        AlAbrirDialogo([this](QWidget *pDialogo) {
            auto *pArbol = pDialogo->findChild<QTreeView *>();
            pArbol->setCurrentIndex(Fila(*pArbol->model(), "docs"));
            // This answer is for the second dialog, which the button opens on top of the first, so
            // it is registered from inside the first one's answer.
            RespondeTexto("datos");
            Boton(pDialogo, "Crear directorio")->click();
            // The file exists on disk, but this dialog lists directories only.
            QVERIFY(!Fila(*pArbol->model(), "docs/leeme").isValid());
            e->Foto("elegir_carpeta", pDialogo);
            Boton(pDialogo, "Aceptar")->click();
        });
        campo.onPressBrowser();
        QCOMPARE(campo.GetPathDosDir(), "docs/datos");
        QVERIFY(QFileInfo(EnDisco("docs/datos")).isDir());
        // Accepting again without choosing anything else must not count as an edit, so the signal
        // count stays at 1.
        AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Aceptar")->click(); });
        campo.onPressBrowser();
        QCOMPARE(editado.size(), 1);
    }
};

ENTORNO_MAIN(tst_EntornoCarpetas)
#include "tst_entorno_carpetas.moc"
