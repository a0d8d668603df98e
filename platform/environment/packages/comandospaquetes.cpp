// Commands in "Solución" to create, install and view packages.
#include "boxes/packages/vcinstalacioncreator.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/packages/vcmultifiledirmodel.h"
#include "ficheros.h"
#include "flujo.h"
#include "frame/mensajes.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "shell/vcwaitcursor.h"
#include "vcdlgpaquete.h"
#include "vcinstalador.h"
#include <QDialogButtonBox>
#include <QFileDialog>
#include <QHeaderView>
#include <QMessageBox>
#include <QPushButton>
#include <QTreeView>
#include <QVBoxLayout>
#include <cstdio>

// The package is renamed to its final name only when it is complete. Until then an older one stays.
static void CreaPaquete(VCVentanaEntorno &v)
{
    VCSolucionAbierta &solucion = v.GetSolucion();
    VCSitio *pSitio = solucion.GetSitio();
    // A local solution has its package built through the server of the current connection, a
    // remote one through its own. If the result is empty, the dialog can't add data files.
    const QString szServidor = pSitio->EsLocal() ? solucion.GetServidor() : pSitio->m_szServidor;
    QString szClave;
    GetGestorEnganchesClient()->GetClave(szServidor, szClave);
    VCDlgPaquete dialogo(pSitio->m_szNombre, szServidor, szClave, &v);
    if (dialogo.exec() != QDialog::Accepted)
        return;
    // The dialog comes first, so that a user who cancels it isn't asked about unsaved changes.
    // Nothing of the package has been written yet.
    if (!solucion.OfreceGuardar(Drafton::tr("El paquete no llevará los cambios sin guardar.\n¿Guardarlos antes?")))
        return;
    // The package's path is the template of the temporary folder, so the folder lies beside the
    // final file. This matters because std::rename can't move a file to another file system. The
    // folder's destructor removes whatever a failed run leaves inside.
    const QTemporaryDir carpeta(dialogo.m_szPaquete);
    if (!carpeta.isValid())
        return Avisa(Drafton::tr("No se puede escribir %1").arg(dialogo.m_szPaquete));
    const QString szProvisional = carpeta.filePath(QStringLiteral("paquete"));
    VCInstalacionCreator creador(szServidor, szClave, &dialogo.m_info, szProvisional);
    if (!creador.GenerarInstalacion(&v))
        Avisa(creador.GetErrores());
    else if (std::rename(QFile::encodeName(szProvisional), QFile::encodeName(dialogo.m_szPaquete)) != 0)
        Avisa(Drafton::tr("No se puede escribir %1").arg(dialogo.m_szPaquete));
    else
        v.Informa(Drafton::tr("Paquete generado: %1").arg(dialogo.m_szPaquete));
}

// Asks before any solution of the server is replaced, and closes the open one if it is among them.
static bool HaceSitioAPaquete(VCVentanaEntorno &v, VCPaquete const &paquete)
{
    VCSolucionAbierta &solucion = v.GetSolucion();
    solucion.RenuevaSitios();
    QStringList aszExistentes, aszPerdidas;
    // Borrowed from paquete, which owns the boxes. Those of all its solutions go into one list, so
    // the check of losses for one solution sees the whole package.
    QList<VCMapCaja const *> cajas;
    for (VCPaquete::Solucion const &nueva : paquete.m_soluciones) {
        for (VCPaquete::Caja const &caja : nueva.cajas)
            cajas.append(caja.pCaja.get());
    }
    bool bEnUso = false;
    for (VCPaquete::Solucion const &nueva : paquete.m_soluciones) {
        if (VCSitio const *pSitio = GetEstibador()->GetSitioRemoto(solucion.GetServidor(), nueva.szNombre)) {
            const VCWaitCursor espera;
            aszExistentes.append(nueva.szNombre);
            aszPerdidas.append(VCSolucionAbierta::GetPerdidas(pSitio, cajas));
            // In use means that it is the open solution or that some of its boxes are loaded. One
            // such solution is enough to make the open one close at the end.
            bEnUso = bEnUso || pSitio == solucion.GetSitio() || GetEstibador()->HayCajasSitio(pSitio);
        }
    }
    // Solutions that lose nothing give an empty text, which would leave blank paragraphs. With A
    // and B on the server and losses only in A, the message is the losses of A, a blank line and a
    // single question that names A and B.
    aszPerdidas.removeAll(QString());
    const QString szPregunta = (aszPerdidas << Drafton::tr("%1 ya tiene: %2.\n¿Desea sustituir sus proyectos por los del paquete?")
                                                   .arg(solucion.GetServidor(), aszExistentes.join(QLatin1String(", "))))
                                   .join(QLatin1String("\n\n"));
    const auto botones = QMessageBox::Yes | QMessageBox::No;
    if (!aszExistentes.isEmpty() && QMessageBox::question(&v, QString(), szPregunta, botones, QMessageBox::No) != QMessageBox::Yes)
        return false;
    // Cierra() runs only after a Yes, and its result counts: if the solution stays open, the
    // installation doesn't start.
    return !bEnUso || solucion.Cierra();
}

static void InstalaPaquete(VCVentanaEntorno &v)
{
    VCSolucionAbierta &solucion = v.GetSolucion();
    const QString szPath = QFileDialog::getOpenFileName(&v, Drafton::tr("Instalar en %1").arg(solucion.GetServidor()), QString(),
                                                        Drafton::tr("Paquetes de instalación (*.kin);;Todos los ficheros (*)"));
    if (szPath.isEmpty())
        return;
    VCPaquete paquete;
    if (!paquete.Abre(szPath))
        return Avisa(Drafton::tr("No se puede instalar %1\n%2").arg(szPath, paquete.m_szError));
    // Remembered here because HaceSitioAPaquete may close it. If the wizard is then cancelled,
    // this is the solution to open again.
    VCSitio *pSitio = solucion.GetSitio();
    if (!HaceSitioAPaquete(v, paquete))
        return;
    if (VCInstalador(solucion.GetServidor(), solucion.GetClave(), paquete, &v).exec() == QDialog::Accepted)
        pSitio = GetEstibador()->GetSitioRemoto(solucion.GetServidor(), paquete.m_info.GetSitio());
    // A solution that is still open stays in view, even after a successful installation. Otherwise
    // the installed one is opened, or the earlier one if the wizard wasn't accepted.
    if (!solucion.GetSitio() && pSitio)
        solucion.Abre(pSitio);
}

static void ExtraeDeArchivo(VCMultiFileRun &archivo, VCMultiFileDirItem const *pItem, QWidget *pParent)
{
    // Takes the part after the last backslash: datos\logo.png proposes logo.png. A name without
    // backslashes is proposed whole.
    const QString szPropuesto = pItem->m_szNombre.section(QLatin1Char('\\'), -1);
    const QString szPath = QFileDialog::getSaveFileName(pParent, QString(), szPropuesto);
    if (!szPath.isEmpty() && !archivo.ExtractFile(pItem, szPath, nullptr))
        Avisa(Drafton::tr("%1 no se ha podido extraer entero").arg(pItem->m_szNombre));
}

// Opens a file that contains a single project, such as the copy of unsaved changes that is written when a user loses the
// lock. Creates a local solution with it and the boxes it inherits, so that its objects can be copied.
static void AbreCopiaDeProyecto(VCVentanaEntorno &v, VCMapCaja const &cabecera, QByteArray const &baImagen)
{
    QMap<QString, QByteArray> imagenes {{cabecera.m_szID, baImagen}};
    QList<VCMapCaja const *> heredadas;
    // The file holds just one box. Those it inherits come from the loaded copy of the same box, if
    // there is one, and must be written to memory before Cierra() closes the open solution.
    if (VCMapCaja const *pAbierta = GetEstibador()->GetCaja(cabecera.m_szID))
        pAbierta->GetAllCajasHeredadas(heredadas);
    for (VCMapCaja const *pHeredada : qAsConst(heredadas)) {
        VCFlujo imagen(&imagenes[pHeredada->m_szID], QIODevice::WriteOnly);
        pHeredada->SaveBinary(imagen);
    }

    QString szProyecto = cabecera.m_szNombre;            // becomes the name of a folder
    szProyecto.replace(QLatin1Char('/'), QLatin1Char('-')).replace(QLatin1Char('\\'), QLatin1Char('-'));
    QString szNombre = Drafton::tr("%1 (copia)").arg(szProyecto);
    AddSitiosDeOtrosProgramas(*GetEstibador());
    // Tries Ventas (copia), then Ventas (copia 2), Ventas (copia 3) and so on until a name is
    // free. Both values go into one arg() call, so that a %2 inside the project's name isn't taken
    // for a placeholder.
    for (int n = 2; VCSolucionAbierta::ExisteLocal(szNombre); n++)
        szNombre = Drafton::tr("%1 (copia %2)").arg(szProyecto, QString::number(n));
    // Nothing has been created on disk so far, so there is nothing to undo if the open solution
    // isn't closed.
    if (!v.GetSolucion().Cierra())
        return;
    VCSitio *pSitio = GetEstibador()->NewSitioLocal(szNombre, false, QString());
    QString szCarpeta;
    if (pSitio)
        pSitio->GetPathLocal(szCarpeta);
    const auto escribe = [&](QString const &szID) { return EscribeFichero(szCarpeta + szID, imagenes.value(szID)); };
    const QStringList aszIDs = imagenes.keys();
    // All the files are written or the solution isn't kept: the first failure stops all_of and the
    // new solution is deleted.
    if (!pSitio || !std::all_of(aszIDs.cbegin(), aszIDs.cend(), escribe)) {
        GetEstibador()->DeleteSitio(pSitio);
        return Avisa(VCSolucionAbierta::tr("No se puede crear la carpeta de la solución %1").arg(szNombre));
    }
    GetEstibador()->SaveSitios();
    v.GetSolucion().Abre(pSitio);
}

static void VerArchivo(VCVentanaEntorno &v)
{
    const QString szPath = QFileDialog::getOpenFileName(&v, QString(), QString(), Drafton::tr("Archivos (*.kin *.kcs *.bak);;Todos los ficheros (*)"));
    if (szPath.isEmpty())
        return;
    QFile fichero(szPath);
    VCFlujo flujo(&fichero);
    // The file is tried as a single project first. The conditions run in order: it must open, its
    // header must load, and its identifier must be a plain name, because it is later joined to a
    // folder path. If one fails, the file is read as an archive.
    if (VCMapCaja cabecera; fichero.open(QIODevice::ReadOnly) && cabecera.LoadBinaryInfoDir(flujo) && EsNombrePlano(cabecera.m_szID)) {
        fichero.seek(0);
        return AbreCopiaDeProyecto(v, cabecera, fichero.readAll());
    }
    VCMultiFileRun archivo(szPath);
    // An archive that breaks off is still shown with the entries read up to that point.
    if (!archivo.LoadDir())
        Avisa(Drafton::tr("%1 no se puede leer hasta el final").arg(szPath));
    if (archivo.m_root.m_items.isEmpty())
        return;
    QDialog dialogo(&v);
    dialogo.setWindowTitle(QFileInfo(szPath).fileName());
    // The model points into archivo.m_root. It belongs to the dialog, which is declared after
    // archivo and is therefore destroyed before it.
    auto *pModelo = new VCMultiFileDirModel(&dialogo);
    pModelo->setRootItem(&archivo.m_root);
    auto *pArbol = new QTreeView;
    pArbol->setModel(pModelo);
    pArbol->expandToDepth(2);
    pArbol->header()->setStretchLastSection(false);
    pArbol->header()->setSectionResizeMode(QHeaderView::ResizeToContents);
    // Must follow the general mode, which would overwrite this column, and setModel(), without
    // which the section wouldn't exist.
    pArbol->header()->setSectionResizeMode(VCMultiFileDirModel::eColNombre, QHeaderView::Stretch);
    auto *pBotones = new QDialogButtonBox(QDialogButtonBox::Close);
    QPushButton *pExtraer = pBotones->addButton(Drafton::tr("&Extraer..."), QDialogButtonBox::ActionRole);
    pExtraer->setEnabled(false);
    // Needs the selection model that setModel() created. Folders can't be extracted, so the button
    // follows the current entry.
    QObject::connect(pArbol->selectionModel(), &QItemSelectionModel::currentChanged, pExtraer, [=](QModelIndex const &index) {
        pExtraer->setEnabled(index.isValid() && !pModelo->getItem(index)->EsCarpeta());
    });
    QObject::connect(pExtraer, &QPushButton::clicked, [&] { ExtraeDeArchivo(archivo, pModelo->getItem(pArbol->currentIndex()), &dialogo); });
    QObject::connect(pBotones, &QDialogButtonBox::rejected, &dialogo, &QDialog::reject);
    auto *pLayout = new QVBoxLayout(&dialogo);
    pLayout->addWidget(pArbol);
    pLayout->addWidget(pBotones);
    dialogo.resize(760, 440);
    dialogo.exec();
}

static void AddPaquetes(VCVentanaEntorno &v)
{
    using C = VCComando;
    // CreaPaquete takes for granted that a solution is open, which is why the command is
    // registered with eConSolucion.
    v.AddComando({C::eSolucion, 300, Drafton::tr("Crear pa&quete de instalación..."), "sf_zip_box", {}, C::eConSolucion, [&v] { CreaPaquete(v); }});
    v.AddComando({C::eSolucion, 310, Drafton::tr("&Instalar paquete..."), "ms_reconstruccioninicioserver", {}, C::eConServidor,
                  [&v] { InstalaPaquete(v); }});
    v.AddComando({C::eSolucion, 320, Drafton::tr("&Ver el contenido de un archivo..."), nullptr, {}, C::eSiempre, [&v] { VerArchivo(v); }});
}

// AddPaquetes is not called by name: this static object, built when the program starts, passes it
// on.
static const VCExtension extensionPaquetes(500, AddPaquetes);
