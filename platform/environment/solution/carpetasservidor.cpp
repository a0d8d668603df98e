// View of the folders that the server shares. Uses the session of the development environment.
#include "browse/disk/vcdosdirmodel.h"
#include "browse/disk/vcdosdirselectdlg.h"
#include "editviews/base/barravista.h"
#include "ficheros.h"
#include "frame/mensajes.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "protocol/remotodisco.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcwaitcursor.h"
#include "temaservidor.h"
#include <QFileDialog>
#include <QHeaderView>
#include <QInputDialog>
#include <QMessageBox>
#include <QStatusBar>

namespace {

// Shows the folders that a server shares in a tree, and creates, sends, downloads, renames and
// deletes entries there. The handlers work on the selected rows and don't check them again:
// HabilitaAcciones enables an action only for the selections that its handler can deal with, so
// the two must change together. Paths come from the model, and remote calls use the session data
// copied when the view is built. After a change either one folder is read again, with MuestraEn,
// or the model itself makes the change.
class VistaCarpetasServidor : public QMainWindow
{
public:
    explicit VistaCarpetasServidor(VCSolucionAbierta const &solucion) : m_szServidor(solucion.GetServidor()), m_szClave(solucion.GetClave())
    {
        // The model is set before anything uses selectionModel(), because setModel() gives the
        // tree a new selection model and a connection to the old one would stay silent.
        m_pArbol->setModel(m_pModel);
        m_pArbol->setFrameShape(QFrame::NoFrame);
        m_pArbol->setUniformRowHeights(true);
        m_pArbol->setSelectionMode(QAbstractItemView::ExtendedSelection);
        setCentralWidget(m_pArbol);
        setFocusProxy(m_pArbol);
        // Must come before Actualiza, which ends in HabilitaAcciones and uses the action pointers
        // that are null until here.
        CreaAcciones();
        Actualiza();
        m_pArbol->header()->setStretchLastSection(false);
        // A header section must exist before its resize mode can be set, so this follows the
        // filling of the model. The first column takes the spare width, which is why the last one
        // doesn't stretch.
        m_pArbol->header()->setSectionResizeMode(0, QHeaderView::Stretch);
        m_pArbol->setColumnWidth(2, 160);
        // A selection model that is reset emits no selectionChanged, so Actualiza and Elimina also
        // call HabilitaAcciones themselves.
        connect(m_pArbol->selectionModel(), &QItemSelectionModel::selectionChanged, this, &VistaCarpetasServidor::HabilitaAcciones);
    }

private:
    void CreaAcciones()
    {
        using I = VCGestorRecursos;
        QToolBar *pBarra = CreaBarraDeVista(this, Drafton::tr("Carpetas compartidas"), "Carpetas");
        pBarra->setToolButtonStyle(Qt::ToolButtonTextBesideIcon);
        pBarra->setIconSize(QSize(16, 16));
        m_pNuevo = AddAccionDeVista(pBarra, I::cp_nueva, Drafton::tr("Crear directorio..."), {},
                                    [this] { VCDosDirSelectDlg::CreaDirectorio(m_pArbol); });
        m_pEnviar = AddAccionDeVista(pBarra, I::ts_importarscript, Drafton::tr("Enviar ficheros..."), {}, [this] { Envia(); });
        m_pDescargar = AddAccionDeVista(pBarra, I::ts_exportarscript, Drafton::tr("Descargar..."), {}, [this] { Descarga(); });
        m_pRenombrar = AddAccionDeVista(pBarra, I::tg_edit, Drafton::tr("Renombrar..."), Qt::Key_F2, [this] { Renombra(); });
        m_pEliminar = AddAccionDeVista(pBarra, I::tg_delete, Drafton::tr("Eliminar"), QKeySequence::Delete, [this] { Elimina(); });
        // Not kept in a member, as it needs no selection and so is not switched on and off.
        AddAccionDeVista(pBarra, I::tg_refrescar, Drafton::tr("Actualizar"), Qt::Key_F5, [this] { Actualiza(); });
        PonMenuDeBarra(m_pArbol, pBarra);
    }

    void HabilitaAcciones()
    {
        const QModelIndexList filas = m_pArbol->selectionModel()->selectedRows();
        const bool bUna = filas.size() == 1;
        // Rows without a parent are the shared folders themselves. They can't be renamed or
        // deleted from here, only what is inside them.
        const auto estaDentro = [](QModelIndex const &fila) { return fila.parent().isValid(); };
        m_pNuevo->setEnabled(bUna);
        m_pEnviar->setEnabled(bUna);
        // The test of bUna comes first, since first() must not be called on an empty list.
        m_pDescargar->setEnabled(bUna && m_pModel->EsFichero(filas.first()));
        m_pRenombrar->setEnabled(bUna && estaDentro(filas.first()));
        // all_of is true for an empty list, hence the separate test. One shared folder among the
        // selected rows is enough to disable deleting.
        m_pEliminar->setEnabled(!filas.isEmpty() && std::all_of(filas.begin(), filas.end(), estaDentro));
    }

    // Gives an invalid index if nothing is selected, and just one of the rows if there are
    // several.
    QModelIndex GetFila() const { return m_pArbol->selectionModel()->selectedRows().value(0); }

    QString GetPath(QModelIndex const &fila) const
    {
        QString szPath;
        m_pModel->GetPath(fila, szPath);
        return szPath;
    }

    void Actualiza()
    {
        // Taken before the model is filled again and put back afterwards, so that refreshing
        // doesn't cost the user the state of the tree.
        const VCTreeView::Estado estado = m_pArbol->GetEstado();
        m_pModel->SetInfo(m_szServidor, m_szClave, VCDosDirModel::TodasLasCarpetas, {}, QDir::DirsFirst | QDir::IgnoreCase);
        m_pArbol->SetEstado(estado);
        HabilitaAcciones();
        statusBar()->showMessage(Drafton::tr("%1 no comparte ninguna carpeta con usted").arg(m_szServidor));
        // The text is set each time, but the bar is seen only while there are no top rows.
        statusBar()->setVisible(m_pModel->rowCount() == 0);
    }

    // Reads a single folder again and selects the entry with the given name. If the name isn't
    // there, for example because sending failed, the folder itself is selected.
    void MuestraEn(QModelIndex const &padre, QString const &szNombre)
    {
        m_pModel->Relee(padre);
        m_pArbol->expand(padre);
        const QModelIndex fila = m_pModel->GetIndexHijo(szNombre, padre);
        m_pArbol->setCurrentIndex(fila.isValid() ? fila : padre);
    }

    void Envia()
    {
        // With a file selected, the new files go to the folder that contains it.
        const QModelIndex destino = m_pModel->EsFichero(GetFila()) ? GetFila().parent() : GetFila();
        const QStringList aszLocales = QFileDialog::getOpenFileNames(this, Drafton::tr("Enviar ficheros"));
        if (aszLocales.isEmpty())
            return;
        for (QString const &szLocal : aszLocales) {
            const QString szNombre = QFileInfo(szLocal).fileName(), szRemoto = GetPath(destino) + QLatin1Char('/') + szNombre;
            const bool bExiste = m_pModel->GetIndexHijo(szNombre, destino).isValid();
            // A refusal skips this file only, while a failed write below ends the loop. In both
            // cases the files already sent stay on the server.
            if (bExiste && !Confirma(Drafton::tr("Enviar ficheros"), Drafton::tr("Ya existe %1. ¿Reemplazarlo?").arg(szRemoto)))
                continue;
            // Created after the question, so the wait cursor doesn't cover the message box. It
            // ends with each turn of the loop.
            const VCWaitCursor espera;
            // bExiste can be true here only if the user has agreed to replace the file.
            if (!RemotoDiscoWriteFile(m_szServidor, m_szClave, szLocal, szRemoto, bExiste))
                break;
        }
        // Also reached after a failed write, so that the tree shows the files that did arrive.
        MuestraEn(destino, QFileInfo(aszLocales.first()).fileName());
    }

    void Descarga()
    {
        const QString szNombre = GetFila().data().toString();
        // A name that EsNombrePlano rejects is not suggested, and the user has to type one.
        const QString szLocal = QFileDialog::getSaveFileName(this, Drafton::tr("Descargar"), EsNombrePlano(szNombre) ? szNombre : QString());
        if (szLocal.isEmpty())
            return;
        const VCWaitCursor espera;
        RemotoDiscoReadFile(m_szServidor, m_szClave, GetPath(GetFila()), szLocal);
    }

    void Renombra()
    {
        const QModelIndex fila = GetFila(), padre = fila.parent();
        const QString szAntes = fila.data().toString();
        bool bAceptado = false;
        const QString szNombre = QInputDialog::getText(this, Drafton::tr("Renombrar"), Drafton::tr("Nuevo nombre:"), QLineEdit::Normal,
                                                       szAntes, &bAceptado);
        if (!bAceptado || szNombre == szAntes)
            return;
        // The name is joined to the path of the folder below, where "sub/x" in folder A would mean
        // "A/sub/x", a different place. So it is checked before anything is sent.
        if (!EsNombrePlano(szNombre))
            Avisa(Drafton::tr("\"%1\" no vale como nombre").arg(szNombre));
        else if (!m_pModel->EsFichero(fila))
            m_pModel->ModDirectorio(fila, szNombre);
        else if (RemotoDiscoRenameFile(m_szServidor, m_szClave, GetPath(fila), GetPath(padre) + QLatin1Char('/') + szNombre))
            MuestraEn(padre, szNombre);
    }

    // The server deletes only empty folders, so the inner ones are deleted first.
    void Elimina()
    {
        QModelIndexList filas = m_pArbol->selectionModel()->selectedRows();
        const QString szQue = filas.size() == 1 ? GetPath(filas.first()) : Drafton::tr("%1 elementos").arg(filas.size());
        if (!Confirma(Drafton::tr("Eliminar"), Drafton::tr("¿Eliminar %1 del servidor? No se puede deshacer.").arg(szQue)))
            return;
        // Descending order puts a path before its own beginning: "A/B/C" comes first, then "A/B",
        // then "A".
        std::sort(filas.begin(), filas.end(), [this](QModelIndex const &a, QModelIndex const &b) { return GetPath(a) > GetPath(b); });
        const VCTreeView::Estado estado = m_pArbol->GetEstado();
        QModelIndex actual;
        m_pModel->DelNodos(filas, actual);
        m_pArbol->SetEstado(estado);
        HabilitaAcciones();
    }

    bool Confirma(QString const &szTitulo, QString const &szPregunta)
    {
        QMessageBox pregunta(QMessageBox::Question, szTitulo, szPregunta, QMessageBox::Yes | QMessageBox::No, this);
        // Names may contain characters that look like markup, which the automatic format of a
        // message box would render instead of showing.
        pregunta.setTextFormat(Qt::PlainText);
        return pregunta.exec() == QMessageBox::Yes;
    }

    const QString m_szServidor;
    const QString m_szClave;
    VCDosDirModel *m_pModel = new VCDosDirModel(this);
    // Has no parent here; setCentralWidget makes the window its owner.
    VCTreeView *m_pArbol = new VCTreeView;
    QAction *m_pNuevo = nullptr;
    QAction *m_pEnviar = nullptr;
    QAction *m_pDescargar = nullptr;
    QAction *m_pRenombrar = nullptr;
    QAction *m_pEliminar = nullptr;
};

void AddCarpetasServidor(VCVentanaEntorno &v)
{
    // pTema is created once, when the command is added, and passed on at each run. The session is
    // read only when the view is built, so a new view uses the solution's current server.
    const auto abre = [&v, pTema = NuevoTemaDeServidor(v)] {
        v.AbreVista(pTema, nullptr, GetGestorRecursos()->GetIcono(VCGestorRecursos::as_disco), Drafton::tr("Carpetas compartidas"),
                    [&v] { return new VistaCarpetasServidor(v.GetSolucion()); });
    };
    v.AddComando({VCComando::eServidor, 100, Drafton::tr("Carpetas com&partidas"), "as_disco", {}, VCComando::eConServidor, abre});
}

const VCExtension extensionCarpetasServidor(500, AddCarpetasServidor);
}
