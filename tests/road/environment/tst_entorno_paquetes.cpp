// Bringing a solution to another server: as a package, or by importing it from a server that shares it.
#include "boxes/packages/vcinstalacioncreator.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "browse/disk/vceditbrowserdosdir.h"
#include "ficheros.h"
#include "libZeltGuiMap/browse/tiendaprueba.h"
#include "paquetesprueba.h"
#include "protocol/cargaskrtl.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include <QComboBox>
#include <QLockFile>
#include <QTreeView>

// Tests how a solution gets from one server to another, as a package file or by a direct import.
// initTestCase builds a solution with attached and shared files, packs it, and keeps the contents
// of its objects in m_contenidos. The later slots install or import it elsewhere and compare
// Contenidos() with that map. They share one environment and one package and run in the order of
// their declaration, so each has to leave the environment in a state from which the next can
// start, mostly by closing the solution and disconnecting.
class tst_EntornoPaquetes : public QObject
{
    Q_OBJECT
    using Entradas = QMap<QString, QByteArray>;

    // A file that can't be opened gives "?", so that a missing file differs from an empty one in
    // the comparisons.
    static QByteArray Lee(QString const &szSenda)
    {
        QFile fichero(szSenda);
        return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : "?";
    }
    // Returns the contents of all top-level objects of the open solution.
    static QMap<QString, QByteArray> Contenidos()
    {
        QMap<QString, QByteArray> contenidos;
        // The key joins box, type and identifier, because objects of different types or boxes may
        // have the same identifier.
        for (VCMapObjeto const *p : Principales())
            contenidos.insert(p->GetCaja()->m_szID + QString::number(int(p->GetTipo())) + p->GetIdentificador().GetTexto(), Contenido(p));
        return contenidos;
    }
    // Flattens the folder tree of an archive into a map from full path to contents, such as
    // "solutions/manual.txt". The prefix grows by one folder name and a slash at each level. The
    // index operator creates the entry, and ExtractFile fills it in place.
    static void Reune(VCMultiFileRun &archivo, VCMultiFileDirItem const &carpeta, QString const &szPrefijo, Entradas &entradas)
    {
        for (VCMultiFileDirItem const *pItem : carpeta.m_items) {
            if (pItem->EsCarpeta())
                Reune(archivo, *pItem, szPrefijo + pItem->m_szNombre + '/', entradas);
            else
                archivo.ExtractFile(pItem, entradas[szPrefijo + pItem->m_szNombre], nullptr);
        }
    }
    static void EligeEnServidor(QString const &szSenda)
    {
        // Only prepares the answer to the next dialog, so callers call this before the step that
        // opens it. The path is captured by value because the function has returned by the time
        // the dialog appears.
        AlAbrirDialogo([szSenda](QWidget *pDialogo) {
            auto *pArbol = pDialogo->findChild<QTreeView *>();
            pArbol->setCurrentIndex(Fila(*pArbol->model(), szSenda));
            Boton(pDialogo, "Aceptar")->click();
        });
    }
    static void EligeCarpetaDeDatos(QWidget *pAsistente)
    {
        // The wizard mustn't let the user install before there is a folder for the shared files of
        // the package. The tests that use this function first create the share "datos" on their
        // server.
        QVERIFY(!Boton(pAsistente, "Instalar")->isEnabled());
        EligeEnServidor("datos");
        pAsistente->findChild<VCEditBrowserDosDir *>()->onPressBrowser();
    }
    // Runs the whole import as this user. Two handlers are prepared before the menu entry is
    // chosen: one for the login, and a timer that looks for the import dialog. The entry returns
    // only when its dialogs are closed, so the handlers can refer to local variables.
    void Importa(char const *pszUsuario, QString const &szDestino)
    {
        QTimer usuario;
        connect(&usuario, &QTimer::timeout, [&] {
            QWidget *pDialogo = QApplication::activeModalWidget();
            // Login and message boxes have no such button and are passed over until the import
            // dialog is the active one. If the import ends before that, for example because
            // nothing is shared, the timer just ends with this function.
            if (QAbstractButton *pImportar = pDialogo ? Boton(pDialogo, "Importar") : nullptr) {
                // Stopped before the click, since the import may run an event loop in which the
                // timer would fire again on the same dialog.
                usuario.stop();
                pDialogo->findChildren<QComboBox *>().last()->setCurrentText(szDestino);
                e->Foto("importar", pDialogo);
                pImportar->click();
                pDialogo->close();
            }
        });
        usuario.start(10);
        AlAbrirDialogo([&](QWidget *pLogin) {
            pLogin->findChild<QComboBox *>()->setCurrentText(e->m_servidor.GetUrl());
            // Looks at direct children only, which leaves out a line edit inside another widget,
            // such as the one of an editable combo box.
            pLogin->findChildren<QLineEdit *>(QString(), Qt::FindDirectChildrenOnly).first()->setText(pszUsuario);
            static_cast<QDialog *>(pLogin)->accept();
        });
        e->Elige("Importar solución compartida");
    }
    QString Paquete() const { return m_local.filePath("taller.kin"); }

    std::unique_ptr<EntornoAbierto> e = std::make_unique<EntornoAbierto>();
    // Stands for the disk of the developer: files to attach, the licence, and the packages that
    // the tests write.
    QTemporaryDir m_local;
    QMap<QString, QByteArray> m_contenidos;

private slots:
    void initTestCase()
    {
        QCoreApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
        QVERIFY(e->AbreEnServidor());
        QCOMPARE(e->m_servidor.Verbo({"share", "docs"}), 0);
        // The content of each file is its own name, so enOtroServidorEsLaMisma can tell where an
        // installed file came from.
        for (char const *pszNombre : {"tarifa.csv", "notas.txt"})
            QVERIFY(EscribeFichero(e->m_servidor.GetSenda("shared/docs/") + pszNombre, pszNombre));
        QVERIFY(EscribeFichero(m_local.filePath("manual.txt"), "Así se usa") && EscribeFichero(m_local.filePath("licencia.txt"), "<b>Libre"));
        QVERIFY(e->Solucion().Bloquea(e->Caja("TALLER")));
        e->Senala(e->Objeto(EMITipoMapObjeto::Rejilla, "REJ_CLIENTES"));
        EligeFichero(m_local.filePath("manual.txt"));
        e->Elige("Adjuntar fichero");
        // Another developer has attached the second file, but hasn't saved his box yet.
        QVERIFY(EscribeFichero(m_local.filePath("notas.txt"), "mías")
                && EscribeFichero(e->m_servidor.GetSenda("solutions/Taller/attached/notas.txt"), "de luis"));
        // Both names are taken, the first by this developer's own file and the second by the one
        // that lies on the server. The answer is No, so "Así se usa" has to remain the content of
        // manual.txt in all later slots.
        for (char const *pszNombre : {"manual.txt", "notas.txt"}) {
            const Avisos avisos(QMessageBox::No);
            EligeFichero(m_local.filePath(pszNombre));
            e->Elige("Adjuntar fichero");
            QCOMPARE(avisos.Textos(), QString("Ya existe %1. ¿Reemplazarlo?").arg(pszNombre));
        }
        QVERIFY(e->Solucion().GuardaTodas());
        // Taken after saving, because packages and imports contain the saved state.
        m_contenidos = Contenidos();

        const Avisos avisos;
        Empaqueta(*e, Paquete(), [this](QWidget *pDialogo) {
            // The last path field of the dialog is the one for the licence. The files added after
            // it come from the share "docs" of the server, not from the local disk.
            pDialogo->findChildren<VFilePathEditBrowser *>().last()->setText(m_local.filePath("licencia.txt"));
            for (char const *pszSenda : {"docs/tarifa.csv", "docs/notas.txt"}) {
                EligeEnServidor(pszSenda);
                Boton(pDialogo, "Añadir...")->click();
            }
        });
        QCOMPARE(avisos.Textos(), QString());
        // Packing must leave the open solution as it was.
        QVERIFY(QFile::exists(Paquete()) && Contenidos() == m_contenidos);
    }
    void cleanupTestCase() { e.reset(); }

    void elTrabajoEmpezadoSigueYQuedaFuera()
    {
        const QPointer<QWidget> vista = e->Abre(EMITipoMapObjeto::Rejilla, "REJ_CLIENTES");
        VCMapObjeto *pRejilla = e->Objeto(EMITipoMapObjeto::Rejilla, "REJ_CLIENTES");
        // Taken before the new name is set, as this is the state that the package should contain.
        const QByteArray baGuardada = Contenido(pRejilla);
        pRejilla->SetNombre("Sin guardar");
        const QString szPaquete = m_local.filePath("a_medias.kin");
        {
            // Cancel stops the packing, so no file may appear. No, in the next block, packs
            // without the unsaved changes.
            const Avisos avisos(QMessageBox::Cancel);
            Empaqueta(*e, szPaquete);
            QVERIFY2(avisos.Textos().contains("cambios sin guardar") && !QFile::exists(szPaquete), qPrintable(avisos.Textos()));
        }
        {
            const Avisos avisos(QMessageBox::No);
            Empaqueta(*e, szPaquete);
        }
        VCMapCaja *pCaja = e->Caja("TALLER");
        // The view, the lock, the changed state and the new name all have to survive the packing.
        QVERIFY(vista && vista->isVisible() && pCaja->m_bBloqueada && pCaja->IsModified() && pRejilla->GetNombre() == "Sin guardar");
        // Reads the box back from the package, without installing it, and compares the grid in it
        // with the saved one.
        VCMultiFileRun archivo(szPaquete);
        QByteArray baImagen;
        VCMapCajaAplicacion empaquetada;
        QVERIFY(archivo.LoadDir() && archivo.ExtractFile("solutions/" + pCaja->m_szID, baImagen) && LeeImagenKrtl(baImagen, empaquetada));
        QCOMPARE(Contenido(empaquetada.GetObjeto(EMITipoMapObjeto::Rejilla, pRejilla->GetIdentificador())), baGuardada);
        const Avisos avisos(QMessageBox::Discard);
        // Drops the new name, so that the following slots find the contents of m_contenidos again.
        QVERIFY(e->Solucion().Recarga(pCaja) && Contenidos() == m_contenidos);
    }

    void elPaqueteSeVeYSeExtrae()
    {
        // Three dialogs follow each other: choosing the package, the viewer, and the name for the
        // extracted file. Each handler is set just before the step that opens its dialog, so the
        // calls are nested.
        EligeFichero(Paquete(), [this] {
            AlAbrirDialogo([this](QWidget *pDialogo) {
                auto *pArbol = pDialogo->findChild<QTreeView *>();
                pArbol->setCurrentIndex(Fila(*pArbol->model(), "/solutions/manual.txt"));
                e->Foto("archivo", pDialogo);
                EligeFichero(m_local.filePath("extraido.txt"));
                Boton(pDialogo, "Extraer...")->click();
                pDialogo->close();
            });
        });
        e->Elige("Ver el contenido de un archivo");
        QCOMPARE(Lee(m_local.filePath("extraido.txt")), QByteArray("Así se usa"));
    }

    void enOtroServidorEsLaMisma()
    {
        ServidorPrueba otro;
        // The new server already has a notas.txt of its own. The installation has to add
        // tarifa.csv beside it and keep "las mías", although the package also brings a notas.txt.
        QVERIFY(otro.Verbo({"share", "datos"}) == 0 && EscribeFichero(otro.GetSenda("shared/datos/notas.txt"), "las mías") && PasaA(*e, otro));
        QCOMPARE(Instala(*e, Paquete(), EligeCarpetaDeDatos).last(), QString("FIN"));
        QVERIFY(Contenidos() == m_contenidos);
        QCOMPARE(Lee(otro.GetSenda("solutions/Taller/attached/manual.txt")), QByteArray("Así se usa"));
        QCOMPARE(Lee(otro.GetSenda("shared/datos/tarifa.csv")), QByteArray("tarifa.csv"));
        QCOMPARE(Lee(otro.GetSenda("shared/datos/notas.txt")), QByteArray("las mías"));
        QCOMPARE(otro.Verbo({"deploy", "Taller"}), 0);

        const Avisos avisos(QMessageBox::Yes);
        // The second installation finds the solution in place. It asks, gets Yes, and must end
        // with the same contents.
        QCOMPARE(Instala(*e, Paquete(), EligeCarpetaDeDatos).last(), QString("FIN"));
        QVERIFY2(avisos.Textos().contains("ya tiene: Taller"), qPrintable(avisos.Textos()));
        QVERIFY(Contenidos() == m_contenidos && e->Solucion().Cierra() && e->Solucion().Desconecta());
    }

    // If another user has locked one of the boxes, the installation names him and changes none of them.
    void noSustituyeLoQueOtroTiene()
    {
        ServidorPrueba otro;
        QVERIFY(otro.Verbo({"share", "datos"}) == 0 && PasaA(*e, otro));
        QCOMPARE(Instala(*e, Paquete(), EligeCarpetaDeDatos).last(), QString("FIN"));
        QCOMPARE(otro.Verbo({"user", "luis", "--admin"}), 0);
        const QDir solucion(otro.GetSenda("solutions/Taller"));
        // Reads all files of the solution on the server by name, to show that a refused
        // installation didn't change one of them.
        const auto cajas = [&] {
            QMap<QString, QByteArray> cajas;
            for (QString const &szCaja : solucion.entryList(QDir::Files))
                cajas.insert(szCaja, Lee(solucion.filePath(szCaja)));
            return cajas;
        };
        const auto antes = cajas();
        // Two rounds with the same lock but different owners. The lock of luis stops the
        // installation. That of ana belongs to another session of the installing user, so it gives
        // a question, which is answered with Yes, and the installation goes through.
        for (char const *pszUsuario : {"luis", "ana"}) {
            VCGestorEnganchesClient sesiones;
            QString szClave;
            QList<VCSitio *> sitios;
            QCOMPARE(sesiones.RemotoDevConectar(otro.GetUrl(), pszUsuario, "", szClave, sitios, nullptr), 0);
            // The list of sites belongs to the caller and isn't needed here.
            qDeleteAll(sitios);
            const VCFilaLlamada bloquear {"Bloquear", 'D', 7, 0};
            VCLlamadaRemota bloqueo(bloquear, otro.GetUrl(), szClave);
            // Locks the box by a direct call in a second session, without a second environment.
            // The reply is a character and then the box; both are read and dropped, because only
            // the lock matters.
            QVERIFY(bloqueo.Param(QString("Taller")).Param(solucion.entryList({"*.kca"}).last()).Param(QString("0")).Ejecuta({}, [](VCKrtlBlockingSocket &s) {
                char cActual = 0;
                QByteArray baCaja;
                s.ReadResponse(&cActual, 1, 60);
                s.ReadResponse(baCaja);
            }));
            const Avisos avisos(QMessageBox::Yes);
            const QStringList aszPasos = Instala(*e, Paquete(), EligeCarpetaDeDatos);
            const bool bAjeno = qstrcmp(pszUsuario, "luis") == 0;
            QVERIFY2(aszPasos.last().startsWith(bAjeno ? "Error: luis tiene desprotegido" : "FIN"), qPrintable(aszPasos.join('\n')));
            QVERIFY((!bAjeno || cajas() == antes) && e->Solucion().GetSitio());       // closed for the installation, and open again
            QVERIFY2(bAjeno || avisos.Textos().contains("otra sesión suya"), qPrintable(avisos.Textos()));
            const VCFilaLlamada salir {"Salir", 'D', 12, 0};
            // Ends the second session before the next round. The lock of luis must be gone by
            // then, or the round of ana couldn't end with "FIN".
            VCLlamadaRemota(salir, otro.GetUrl(), szClave).Ejecuta();
        }
        QVERIFY(e->Solucion().Cierra() && e->Solucion().Desconecta());
    }

    void sinServidorNoSeDaPorInstalado()
    {
        ServidorPrueba otro;
        QVERIFY(otro.Verbo({"share", "datos"}) == 0 && PasaA(*e, otro));
        const Avisos avisos;
        const QStringList aszPasos = Instala(*e, Paquete(), [&](QWidget *pAsistente) {
            EligeCarpetaDeDatos(pAsistente);
            // The server dies after the wizard has been filled in, so the failure happens during
            // the installation itself.
            otro.Mata();
        });
        QVERIFY2(aszPasos.last().startsWith("Error"), qPrintable(aszPasos.join('\n')));
        QVERIFY(!e->Solucion().GetSitio());
        // The result isn't checked, as there is no server left to answer.
        e->Solucion().Desconecta();
    }

    void unPaqueteMaloNoLlegaAlServidor()
    {
        Entradas buenas;
        VCMultiFileRun bueno(Paquete());
        QVERIFY(bueno.LoadDir());
        Reune(bueno, bueno.m_root, QString(), buenas);
        const QString szDatos = buenas.keys().filter(".kcd").first();
        // Reads the data box, enters its own ID among the boxes it inherits from, and writes it
        // back, which gives the shortest possible circle.
        const auto circular = [&](Entradas &entradas) {
            VCMapCajaDatos caja;
            LeeImagenKrtl(entradas[szDatos], caja);
            caja.m_aIDCajasHeredadas.append(caja.m_szID);
            entradas[szDatos] = ImagenKrtl(caja);
        };
        // Pairs a part of the expected message with the change that causes it. In the first two
        // cases the name leads out of its folder: "solutions/../fuera.txt" means "fuera.txt", and
        // "dat/../../fuera.txt" ends one level above the root.
        const std::pair<char const *, std::function<void(Entradas &)>> aCasos[] = {
            {"nombre no válido", [](Entradas &entradas) { entradas["solutions/../fuera.txt"] = "x"; }},
            {"nombre no válido", [](Entradas &entradas) { entradas["dat/../../fuera.txt"] = "x"; }},
            {"Le falta manual.txt", [](Entradas &entradas) { entradas.remove("solutions/manual.txt"); }},
            {"Le falta", [&](Entradas &entradas) { entradas.remove(szDatos); }},
            {"está dañado", [&](Entradas &entradas) { entradas[szDatos].chop(40); }},
            {"es circular", circular},
            {"No es un paquete", [](Entradas &entradas) { entradas["installinfo.kii"].truncate(5); }},
        };
        ServidorPrueba otro;
        QVERIFY(PasaA(*e, otro));
        const QString szMalo = m_local.filePath("malo.kin");
        // Returns the messages only if the installation had no steps at all. If it did start, the
        // result is empty, and the search for the expected text fails.
        const auto rechazo = [&] {
            const Avisos avisos;
            return Instala(*e, szMalo).isEmpty() ? avisos.Textos() : QString();
        };
        for (auto const &[pszMotivo, estropea] : aCasos) {
            Entradas entradas = buenas;
            estropea(entradas);
            // Removed first, so that the new archive doesn't begin with the entries of the
            // previous case.
            QFile::remove(szMalo);
            VCMultiFileRun malo(szMalo);
            for (auto it = entradas.cbegin(); it != entradas.cend(); ++it)
                QVERIFY(malo.AgregarFile(it.value(), it.key(), 1));
            const QString szAviso = rechazo();
            QVERIFY2(szAviso.contains(QString::fromUtf8(pszMotivo)), qPrintable(pszMotivo + (": " + szAviso)));
        }
        // Here the archive file itself is cut short, while the cases above are complete archives
        // with wrong contents.
        QVERIFY(EscribeFichero(szMalo, Lee(Paquete()).chopped(3)));
        QVERIFY(rechazo().contains("No se puede instalar"));
        QVERIFY(QDir(otro.GetSenda("solutions")).isEmpty() && e->Solucion().Desconecta());
    }

    void soloSeImportaLoCompartido()
    {
        const Avisos avisos;
        Importa("ana", "Este equipo");
        QVERIFY2(avisos.Textos().contains("no comparte ninguna"), qPrintable(avisos.Textos()));

        // Uses the session that the developer had before the import.
        VCSitio *pSitio = GetEstibador()->GetSitioRemoto(e->m_servidor.GetUrl(), "Taller");
        // Sets the flag for sharing and keeps the other bits of the style.
        pSitio->m_nEstilo |= VCSitio::Compartida;
        QVERIFY(GetEstibador()->ModificarSitioRemoto(pSitio) && e->Solucion().Desconecta());
        QCOMPARE(e->m_servidor.Verbo({"user", "eva", "--may", "TALLER"}), 0);
        // The solution is shared now, but the import by eva still must not leave one open.
        Importa("eva", "Este equipo");
        QVERIFY(!e->Solucion().GetSitio());
    }

    void seImportaAEsteEquipoYAOtroServidor()
    {
        QString szObstaculo;
        // Asks for the temporary folder of the import, so that the blocks below can put obstacles
        // exactly there.
        GetEstibador()->CalculaDirProvisional(szObstaculo);
        {
            QLockFile otroPrograma(szObstaculo + ".lock");                   // another program that imports at the same time
            const Avisos avisos;
            // The folder has to exist before the lock file can be created in it, so the order of
            // the two conditions matters.
            QVERIFY(QDir().mkpath(szObstaculo) && otroPrograma.lock());
            Importa("ana", "Este equipo");
            QVERIFY2(avisos.Textos().contains("No se ha podido importar"), qPrintable(avisos.Textos()));
        }
        szObstaculo += QDir(e->m_servidor.GetSenda("solutions/Taller")).entryList({"*.kca"}).last();
        // A folder of this name, so that the file can't be written.
        QVERIFY(QDir().mkpath(szObstaculo));
        {
            const Avisos avisos;
            Importa("ana", "Este equipo");
            QVERIFY2(avisos.Textos().contains("No se ha podido importar"), qPrintable(avisos.Textos()));
            // A failed import mustn't leave a local solution behind. rmdir succeeds only on an
            // empty folder, and it clears the way for the imports below.
            QVERIFY(!GetEstibador()->GetSitioLocal("Taller") && QDir().rmdir(szObstaculo));
        }
        {
            // A solution that is missing in the list, but still on the disk.
            VCSitio perdida;
            perdida.m_szNombre = "Taller";
            QString szSuya;
            perdida.GetPathLocal(szSuya);
            // The file stands for work of the user that the import must not overwrite. Afterwards
            // only this file is deleted; the empty folder stays, and the import that follows has
            // to succeed with it.
            QVERIFY(QDir().mkpath(szSuya) && EscribeFichero(szSuya + "mia.kca", "mía"));
            const Avisos avisos;
            Importa("ana", "Este equipo");
            QCOMPARE(avisos.Textos(), QString("Ya existe la solución Taller"));
            QVERIFY(Lee(szSuya + "mia.kca") == "mía" && QFile::remove(szSuya + "mia.kca"));
        }
        Importa("ana", "Este equipo");
        QVERIFY(e->Solucion().GetSitio() && e->Solucion().GetSitio()->EsLocal() && Contenidos() == m_contenidos);
        {
            // Adds a box that the solution on the server doesn't have. The import names it in its
            // question, and after Yes the 4 imported boxes are left without it.
            VCMapCaja *pMia = GetEstibador()->NewCajaAplicacion();
            pMia->m_szNombre = "De aquí";
            QVERIFY(e->Solucion().AddCaja(pMia));
            const Avisos avisos(QMessageBox::Yes);
            Importa("ana", "Este equipo");
            QVERIFY2(avisos.Textos().contains("no tiene estos proyectos de la solución: De aquí."), qPrintable(avisos.Textos()));
            QVERIFY(e->Solucion().GetSitio() && Contenidos() == m_contenidos && GetEstibador()->GetAllCajas().size() == 4);
        }

        const Avisos avisos;
        ServidorPrueba otro;
        QVERIFY(PasaA(*e, otro));
        Importa("ana", otro.GetUrl());
        // The target is a new server without this solution, so the import has nothing to ask.
        QCOMPARE(avisos.Textos(), QString());
        QVERIFY(e->Solucion().GetSitio() && !e->Solucion().GetSitio()->EsLocal() && Contenidos() == m_contenidos);
        QCOMPARE(Lee(otro.GetSenda("solutions/Taller/attached/manual.txt")), QByteArray("Así se usa"));
        QCOMPARE(otro.Verbo({"deploy", "Taller"}), 0);
        QVERIFY(e->Solucion().Cierra() && e->Solucion().Desconecta());
    }
};

ENTORNO_MAIN(tst_EntornoPaquetes)
#include "tst_entorno_paquetes.moc"
