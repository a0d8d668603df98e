// Searches the solution for errors, uses, texts and pictures. Each result leads to its
// object, even if that has been changed since.
#include "browse/inspectors/vcfoundinmapobjetosmodel.h"
#include "browse/inspectors/vcinspectordibujosview.h"
#include "browse/inspectors/vcinspectorerroresmodel.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/forms/control.h"
#include "catalogue/graphics/dibujo.h"
#include "entornoabierto.h"
#include "libZeltGuiMap/browse/tiendaprueba.h"
#include "model/filaobjeto.h"
#include "project/objetosproyecto.h"
#include <QAbstractItemModelTester>
#include <QCheckBox>
#include <QComboBox>
#include <QLineEdit>
#include <QListView>

using T = EMITipoMapObjeto;
using E = EntornoAbierto;

// Drives the docks that list errors, uses, found texts and pictures through keys and menu entries,
// and compares their models with the objects of the solution. A test changes or deletes objects,
// reads the rows of a dock as text and follows a row to see which object becomes current. Changes
// made directly are wrapped in a pair of notifications where a dock must react without a new
// search. Each test starts with a new environment, so what one deletes or renames doesn't reach
// the next.
static VCMapObjeto *Campo(char const *pszTabla, char const *pszCampo)
{
    return E::Objeto(T::Tabla, pszTabla)->GetObjeto(T::Campo, VCIdentificadorPrimario(pszCampo));
}

// Returns "first cell=second cell" for each row below this index.
static QStringList Celdas(QModelIndex const &padre)
{
    QStringList aszFilas;
    // An invalid index has no model, so validity is tested first in the condition and such a
    // parent gives an empty list.
    for (int n = 0; padre.isValid() && n < padre.model()->rowCount(padre); n++)
        aszFilas += padre.model()->index(n, 0, padre).data().toString() + '=' + padre.model()->index(n, 1, padre).data().toString();
    return aszFilas;
}

class tst_EntornoInspectores : public QObject
{
    Q_OBJECT

    QAbstractItemModel &Dibujos() const { return *e->EnDock<QListView>("Dibujos")->model(); }
    QTreeView *Arbol(char const *pszDock) const { return e->EnDock<QTreeView>(pszDock); }
    QAbstractItemModel &Hallazgos(char const *pszDock) const { return *Arbol(pszDock)->model(); }
    // Presses Return on a row, and returns the object that becomes current.
    VCMapObjeto *Sigue(char const *pszDock, QModelIndex const &fila) const
    {
        // Cleared first, so that a row that leads nowhere returns null and not the object that was
        // current before.
        e->Ventana().SetObjetoActual(nullptr);
        e->Ventana().MuestraDock(Arbol(pszDock));
        // Return acts on the current row, so the row must be set before the key is pressed.
        Arbol(pszDock)->setCurrentIndex(fila);
        e->Pulsa("Return");
        return e->Ventana().GetObjetoActual();
    }
    void Busca(QString const &szTexto) const
    {
        e->Pulsa("Ctrl+Shift+B");
        e->Escribe(szTexto);
    }
    static void Comenta(VCMapObjeto *pObjeto, QString const &szTexto)
    {
        // Comments are one of the properties common to all objects, so the row is -1 and the last
        // argument names the property. For a property with a row of its own it is the other way
        // round: its row number and NingunaComun.
        NotificaAntesModificar(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
        pObjeto->SetComentarios(szTexto);
        NotificaModificado(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
    }
    void Borra(VCMapObjeto *pObjeto) const
    {
        // Must exist before Del is pressed and until it has been handled, as it answers the
        // message boxes that come up meanwhile.
        const Avisos avisos(QMessageBox::Yes);
        e->Senala(pObjeto);
        e->Pulsa("Del");
    }

    std::unique_ptr<EntornoAbierto> e;

private slots:
    void init()
    {
        e = std::make_unique<EntornoAbierto>();
        // The name of the test function chooses the kind of solution: one that contains "Servidor"
        // works on a server, the others locally. Renaming a test can therefore change its setup.
        QVERIFY(QByteArray(QTest::currentTestFunction()).contains("Servidor") ? e->AbreEnServidor() : e->AbreLocal());
        for (char const *pszDock : {"Errores", "Usos", "Usados", "BuscarEnObjetos"})
            new QAbstractItemModelTester(&Hallazgos(pszDock), &Hallazgos(pszDock));
    }
    void cleanup() { e.reset(); }

    void errores()
    {
        QAbstractItemModel &errores = Hallazgos("Errores");
        // Before the first search the list has a single row that asks for one, and Return on that
        // row starts it.
        QCOMPARE(errores.index(0, 1).data(), "Refrescar para buscar errores");
        Sigue("Errores", errores.index(0, 0));
        QCOMPARE(errores.index(0, 1).data(), "No se han encontrado errores");

        Borra(E::Objeto(T::Proceso, "CERRAR_ORDENES"));
        e->Pulsa("Ctrl+Alt+E");
        e->Foto("errores");
        QCOMPARE(Filas(errores), "PREGUNTAR_CIERRE");
        QModelIndex error = errores.index(0, 0);
        // Follows the first child down to the deepest level, where the row of the error itself is,
        // with text in both columns.
        while (errores.rowCount(error) > 0)
            error = errores.index(0, 0, error);
        QVERIFY(!error.data().toString().isEmpty() && !error.siblingAtColumn(1).data().toString().isEmpty());
        VCMapObjeto *pLinea = Sigue("Errores", error);
        QVERIFY(pLinea && pLinea->GetTipo() == T::Instruccion);
        // Following the error also selects the property at fault, whose value still names the
        // deleted process.
        QVERIFY(Arbol("Propiedades")->currentIndex().siblingAtColumn(1).data().toString().contains("CERRAR_ORDENES"));
        QCOMPARE(e->Ventana().GetEditViewActual()->GetMapObjeto(), E::Objeto(T::Proceso, "PREGUNTAR_CIERRE"));

        // This was the only object in the list. The errors of objects that use it must appear without a new search.
        Borra(E::Objeto(T::Proceso, "PREGUNTAR_CIERRE"));
        QVERIFY(errores.rowCount() > 0 && !Filas(errores).contains("PREGUNTAR_CIERRE"));
        // The list that was kept up to date must equal the result of a separate, complete check.
        QCOMPARE(Filas(errores), E::GetErrores().join(' '));
        // Two deletions were made, so two steps bring both processes back.
        e->Pulsa("Ctrl+Z");
        e->Pulsa("Ctrl+Z");
        e->Pulsa("Ctrl+Alt+E");
        QCOMPARE(Filas(errores), "OK");
    }

    // "Deshacer" works while the list of errors has the focus and an editor is open. Errors that are mended leave the list.
    void loArregladoDejaDeSerUnError()
    {
        QAbstractItemModel &errores = Hallazgos("Errores");
        e->Abre(T::Formulario, "F_CLIENTE");
        Borra(E::Objeto(T::Proceso, "CERRAR_ORDENES"));
        e->Elige("Buscar errores");
        QCOMPARE(Filas(errores), "PREGUNTAR_CIERRE");
        e->Pulsa("Ctrl+Z");
        QVERIFY(E::Objeto(T::Proceso, "CERRAR_ORDENES") && !Filas(errores).contains("PREGUNTAR_CIERRE"));

        // No search follows most of these calls, so the notifications are what tells the list that
        // an error may have gone or changed.
        const auto condicion = [](VCMapObjeto *pControl, char const *pszFormula) {
            NotificaAntesModificar(nullptr, pControl, FilaControl::CondicionDeVisible, VCMapObjeto::NingunaComun);
            pControl->SetDataPropiedad(FilaControl::CondicionDeVisible, VCFormula(pszFormula));
            NotificaModificado(nullptr, pControl, FilaControl::CondicionDeVisible, VCMapObjeto::NingunaComun);
        };
        QList<VCMapObjeto *> controles;
        RecorreHijos(E::Objeto(T::Formulario, "F_CLIENTE"), [&](VCMapObjeto *p) {
            // Controls that can't have this condition are left out. The form must have at least
            // two that can, since the first two are used below.
            if (p->GetTipo() == T::Control && p->IsEnablePropiedad(FilaControl::CondicionDeVisible))
                controles += p;
        });
        for (int n = 0; n < 2; n++)
            condicion(controles.at(n), "#PRISE");
        e->Elige("Buscar errores");
        // Joins the errors of the first object in the list, two levels below it: the object, then
        // its parts, then their errors. With an empty list the index is invalid and the result is
        // an empty text.
        const auto textos = [&errores] {
            const QModelIndex formulario = errores.index(0, 0);
            QStringList aszTextos;
            for (int n = 0; n < errores.rowCount(formulario); n++)
                aszTextos += Celdas(errores.index(n, 0, formulario)).join('|');
            return aszTextos.join(' ');
        };
        QVERIFY2(textos().count("PRISE") == 2, qPrintable(Filas(errores) + "//" + textos()));
        condicion(controles.at(0), "#PRIZE");                                // still wrong, but another error
        QVERIFY2(textos().count("PRISE") == 1 && textos().count("PRIZE") == 1, qPrintable(textos()));
        condicion(controles.at(0), "");
        QVERIFY2(textos().count("PRISE") == 1 && !textos().contains("PRIZE"), qPrintable(textos()));
        condicion(controles.at(1), "");
        QVERIFY(!Filas(errores).contains("F_CLIENTE"));

        // Of two wrong formulas in one property only the one that is mended leaves the list.
        VCMapObjeto *pComponente = E::Objeto(T::Busqueda, "BUS_CLIENTES")->GetSublista(T::ComponenteBusqueda)->first();
        // Both formulas are in one property of one object, so the list can't tell their errors
        // apart by object and property alone.
        const auto limites = [pComponente](char const *pszPrimera, char const *pszSegunda) {
            NotificaAntesModificar(nullptr, pComponente, FilaComponenteBusqueda::LimiteInicial, VCMapObjeto::NingunaComun);
            pComponente->SetDataPropiedad(FilaComponenteBusqueda::LimiteInicial, VCListaFormulas {VCFormula(pszPrimera), VCFormula(pszSegunda)});
            NotificaModificado(nullptr, pComponente, FilaComponenteBusqueda::LimiteInicial, VCMapObjeto::NingunaComun);
        };
        limites("#PRISE", "#PRIZE");
        e->Elige("Buscar errores");
        QVERIFY2(textos().count("PRISE") == 1 && textos().count("PRIZE") == 1, qPrintable(textos()));
        // Only the first formula is mended. The error of the second must stay, though the whole
        // property has been written again.
        limites("1", "#PRIZE");
        QVERIFY2(!textos().contains("PRISE") && textos().count("PRIZE") == 1, qPrintable(textos()));
    }

    void usos()
    {
        QAbstractItemModel &usos = Hallazgos("Usos"), &usados = Hallazgos("Usados");
        e->Senala(E::Objeto(T::Proceso, "CERRAR_ORDENES"));
        e->Elige("Qué usa");
        // The top row is the object that was asked about, the rows below it are the objects it
        // uses, and the cells below those tell where.
        const QModelIndex tabla = usados.index(0, 0, usados.index(0, 0));
        QVERIFY2(Celdas(tabla).contains("Tabla asociada="), qPrintable(Celdas(tabla).join('|')));
        QCOMPARE(Sigue("Usados", tabla), E::Objeto(T::Tabla, "ORDENES"));

        e->Ventana().SetObjetoActual(Campo("LINEAS", "IMPORTE"));
        e->Elige("Dónde se usa");
        e->Foto("usos");
        QCOMPARE(usos.index(0, 0).data(Qt::ToolTipRole), "Tabla: LINEAS\n   Campo: IMPORTE");
        // Searches the users below the top row. Without a match, value(0) gives an invalid index,
        // which the checks after the deletion rely on.
        const auto usuario = [&](char const *pszID) {
            return usos.match(usos.index(0, 0, usos.index(0, 0)), Qt::DisplayRole, pszID, 1, Qt::MatchContains).value(0);
        };
        QVERIFY2(usuario("SUMA_LINEAS").isValid(), qPrintable(Filas(usos, usos.index(0, 0))));
        QVERIFY(Celdas(usuario("SUMA_LINEAS")).value(0).contains("SUMA + #IMPORTE"));

        // Counted before the deletion, to prove that exactly one user leaves the list and the
        // others stay.
        const int nUsuarios = usos.rowCount(usos.index(0, 0));
        Borra(E::Objeto(T::Proceso, "SUMA_LINEAS"));
        QVERIFY(!usuario("SUMA_LINEAS").isValid() && usos.rowCount(usos.index(0, 0)) == nUsuarios - 1);
        // The field asked about belongs to this table and goes with it, so not even the top row
        // may remain.
        Borra(E::Objeto(T::Tabla, "LINEAS"));
        QCOMPARE(usos.rowCount(), 0);
    }

    void textos()
    {
        auto &hallados = static_cast<VCFoundInMapObjetosModel &>(Hallazgos("BuscarEnObjetos"));
        // The capital letter shows that the search ignores case, and the line break that the value
        // is shown whole when it is short.
        Comenta(Campo("CLIENTES", "NIF"), "una\nZanfona");
        Campo("LINEAS", "IMPORTE")->SetDataPropiedad(FilaCampo::Formula, VCFormula("1 +\r\n\t /* zanfona */ 2  \r\n+ 3"));
        E::Objeto(T::Proceso, "SUMA_LINEAS")->SetNombre("La zanfona");
        Busca("zanfona");
        e->Foto("buscar");
        QCOMPARE(Filas(hallados), "NIF IMPORTE SUMA_LINEAS");
        QCOMPARE(Celdas(hallados.index(0, 0)), QStringList("Comentarios=una\nZanfona"));
        // The formula has three lines and the match is in the second. Only that line is shown,
        // without its tab and outer blanks, and the dots on each side stand for the lines left
        // out.
        QCOMPARE(hallados.CalculaIndex(1, 0).siblingAtColumn(1).data(), ".../* zanfona */ 2...");
        QCOMPARE(hallados.index(1, 0).data(Qt::ToolTipRole), "Taller, datos\nTabla: LINEAS\n   Campo: IMPORTE");
        QCOMPARE(hallados.index(1, 1).data(), "Importe (LINEAS@Taller, datos)");
        QStringList aszPaseo;
        // There are three results, so the fourth F8 starts again at the first. Shift+F8 then goes
        // back from the first to the last.
        for (char const *pszTecla : {"F8", "F8", "F8", "F8", "Shift+F8"}) {
            e->Pulsa(pszTecla);
            aszPaseo += e->Ventana().GetObjetoActual()->GetIdentificador().GetTexto();
        }
        QCOMPARE(aszPaseo.join(' '), "NIF IMPORTE SUMA_LINEAS NIF SUMA_LINEAS");

        // After this click the field NIF is no longer found, as its only match is in its comments.
        e->EnDock<QCheckBox>("BuscarEnObjetos")->click();
        Busca("zanfona");
        QCOMPARE(Filas(hallados), "IMPORTE SUMA_LINEAS");
        // The field IMPORTE belongs to the data box and not to the project, so only the process
        // remains.
        e->EnDock<QComboBox>("BuscarEnObjetos")->setCurrentText("Solo el proyecto");
        Busca("zanfona");
        QCOMPARE(Filas(hallados), "SUMA_LINEAS");
        Borra(E::Objeto(T::Proceso, "SUMA_LINEAS"));
        e->Pulsa("F8");
        // The last result has gone with its object, so the command for the next one must be
        // disabled as well.
        QVERIFY(!hallados.HayResultados() && !e->Entrada("Objeto encontrado siguiente")->isEnabled());
    }

    // Searches for a text that more than 1,000 objects contain. Each result must have an object,
    // and each of its rows a property and a value.
    void todoLoHalladoSePuedeMostrar()
    {
        Busca("A");
        auto &hallados = static_cast<VCFoundInMapObjetosModel &>(Hallazgos("BuscarEnObjetos"));
        // Makes sure that the text is common enough for the loop below to prove something.
        QVERIFY(hallados.rowCount() > 1000);
        for (int n = 0; n < hallados.rowCount(); n++) {
            QVERIFY(hallados.GetObjetoAt(hallados.CalculaIndex(n, 0)));
            for (QString const &szFila : Celdas(hallados.index(n, 0)))
                QVERIFY2(!szFila.startsWith('=') && !szFila.endsWith('='), qPrintable(hallados.index(n, 0).data().toString() + ' ' + szFila));
        }
    }

    void trasRenombrarDeshacerYReleerDelServidor()
    {
        // The box is locked before its first change, and the lock serves the later renames and
        // both saves too.
        QVERIFY(e->Solucion().Bloquea(E::Caja("TALLERDAT")));
        Comenta(Campo("LINEAS", "IMPORTE"), "zanfona");
        QVERIFY(e->Solucion().GuardaTodas());
        Busca("zanfona");
        e->Ventana().SetObjetoActual(Campo("LINEAS", "CANTIDAD"));
        e->Elige("Dónde se usa");
        QAbstractItemModel &usos = Hallazgos("Usos"), &hallados = Hallazgos("BuscarEnObjetos");
        // Persistent indexes, as the same rows must still be there after renaming, undoing and
        // reading again. A plain index must not be kept over changes of the model.
        const QPersistentModelIndex hallado = hallados.index(0, 0);
        const QPersistentModelIndex uso = usos.match(usos.index(0, 0), Qt::DisplayRole, "IMPORTE", 1, Qt::MatchRecursive).value(0);
        // True if the found row shows the new identifier and both rows lead to the object that has
        // this name now. The object is looked up anew each time, so a row that holds on to a
        // replaced object fails.
        const auto llevanA = [&](char const *pszTabla, char const *pszCampo) {
            return hallado.data() == pszCampo && Sigue("BuscarEnObjetos", hallado) == Campo(pszTabla, pszCampo)
                && Sigue("Usos", uso) == Campo(pszTabla, pszCampo);
        };
        QVERIFY(llevanA("LINEAS", "IMPORTE"));
        QVERIFY(CambiaIdentificador(nullptr, Campo("LINEAS", "IMPORTE"), VCIdentificadorPrimario("SUBTOTAL")));
        QVERIFY(llevanA("LINEAS", "SUBTOTAL"));
        e->Elige("Deshacer");
        QVERIFY(llevanA("LINEAS", "IMPORTE"));
        // Gives the field the name SUBTOTAL again before its table is renamed, so the checks that
        // follow look for DETALLE and SUBTOTAL together.
        e->Elige("Rehacer");
        QVERIFY(CambiaIdentificador(nullptr, E::Objeto(T::Tabla, "LINEAS"), VCIdentificadorPrimario("DETALLE")));
        QVERIFY(llevanA("DETALLE", "SUBTOTAL"));
        const Avisos avisos;                             // closes warnings
        // Saved first, so that reading the box again brings back the renamed objects and not the
        // former ones.
        QVERIFY(e->Solucion().GuardaTodas() && e->Solucion().Recarga(E::Caja("TALLERDAT")));
        QVERIFY(llevanA("DETALLE", "SUBTOTAL"));
        e->Elige("Cerrar solución");
        QCOMPARE(usos.rowCount() + hallados.rowCount(), 0);
    }

    void nadaDeUnProyectoConContrasena()
    {
        E::Caja("MUESTRAS")->SetPassword("secreto");
        // The project now has a password, and the one entered is empty, so it doesn't match.
        E::Caja("MUESTRAS")->SetIntroPassword(QString());
        Busca("SUMA_LINEAS");
        QCOMPARE(Filas(Hallazgos("BuscarEnObjetos")), "");
        e->Ventana().SetObjetoActual(Campo("LINEAS", "IMPORTE"));
        e->Elige("Dónde se usa");
        QAbstractItemModel &usos = Hallazgos("Usos");
        const QModelIndex usuario = Fila(usos, "IMPORTE/SUMA_LINEAS");
        // The process is still named as a user of the field, but has no rows below it, which would
        // show parts of its contents.
        QVERIFY2(usuario.isValid() && usos.rowCount(usuario) == 0, qPrintable(Filas(usos, usos.index(0, 0))));
    }

    void dibujos()
    {
        e->Ventana().SetCajaActual(E::Caja("TALLERDAT"));
        e->Ventana().MuestraDock(e->EnDock<VCInspectorDibujosView>("Dibujos"));
        CreaObjetos(e->Ventana(), E::Caja("TALLERDAT"), [] {
            // Twice as wide as high, so the thumbnail can't fill its square and must leave a
            // margin above and below.
            QImage imagen(256, 128, QImage::Format_RGB32);
            imagen.fill(Qt::red);
            VCMapObjeto *pDibujo = TiendaPrueba::Hijo(E::Caja("TALLERDAT"), T::Dibujo, "ANCHO");
            pDibujo->SetDataPropiedad(FilaDibujo::Imagen, VCImagen(imagen));
            return QList<VCMapObjeto *> {pDibujo};
        });
        e->Foto("dibujos");
        QCOMPARE(Filas(Dibujos()), "ANCHO ESTADO_A ESTADO_C ESTADO_F ESTADO_T");
        const QModelIndex ancho = Dibujos().index(0, 0);
        QVERIFY(ancho.data(Qt::ToolTipRole).toString().startsWith("Tamaño: 256x128"));
        const QImage miniatura = ancho.data(Qt::DecorationRole).value<QPixmap>().toImage();
        // The picture of 256x128 is halved to 128x64 and centred in 128x128, which leaves (128 -
        // 64) / 2 = 32 white rows above it. Row 31 is therefore the last white one and row 32 the
        // first red one.
        QVERIFY(miniatura.size() == QSize(128, 128) && miniatura.pixelColor(0, 31) == Qt::white && miniatura.pixelColor(0, 32) == Qt::red);
        emit e->EnDock<QListView>("Dibujos")->activated(ancho);
        QCOMPARE(e->Ventana().GetObjetoActual(), E::Objeto(T::Dibujo, "ANCHO"));
        Borra(E::Objeto(T::Dibujo, "ANCHO"));
        QCOMPARE(Dibujos().rowCount(), 4);

        e->Ventana().SetCajaActual(E::Caja("TALLER"));
        const int nPropios = Dibujos().rowCount();
        e->EnDock<QCheckBox>("Dibujos")->click();
        // With the box ticked, the four pictures left in the data box are added to those of the
        // project itself.
        QCOMPARE(Dibujos().rowCount(), nPropios + 4);
    }
};

ENTORNO_MAIN(tst_EntornoInspectores)
#include "tst_entorno_inspectores.moc"
