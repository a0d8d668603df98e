// Dock "Ficheros": the files of the current box.
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/sendasscript.h"
#include "boxes/vcmapcaja.h"
#include "browse/filebank/vcbankdirmodel.h"
#include "browse/filebank/vcbankdirtreewidget.h"
#include "editoresscript.h"
#include "editviews/base/edicion.h"
#include "frame/mensajes.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "project/vcdelegadonombre.h"
#include "properties/script/vceditscript.h"
#include "shell/vcgestorrecursos.h"
#include <QBoxLayout>
#include <QFileDialog>
#include <QHeaderView>
#include <QLineEdit>
#include <QMenu>
#include <QMessageBox>
#include <QToolBar>
#include <QToolButton>

namespace {

// If the user types a new name without an extension, the old extension is kept.
class DelegadoFichero : public VCDelegadoNombre
{
public:
    using VCDelegadoNombre::VCDelegadoNombre;

    // Takes the old extension from the last dot on: "menu.js" has it at 4, so typing "inicio"
    // gives "inicio.js". A typed name with a dot, an empty one, a folder, or an old name without a
    // dot goes to the base class instead.
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override
    {
        auto const *pLinea = qobject_cast<QLineEdit *>(pEditor);
        const QString szAntes = index.data(Qt::EditRole).toString();
        const int nExtension = szAntes.lastIndexOf(QLatin1Char('.'));
        if (!pLinea || pLinea->text().isEmpty() || pLinea->text().contains(QLatin1Char('.')) || nExtension < 0
            || static_cast<VCBankDirModel *>(pModel)->getTipoNodo(index) != VCBankDirModel::eNodoFichero)
            return VCDelegadoNombre::setModelData(pEditor, pModel, index);
        pModel->setData(index, pLinea->text() + szAntes.mid(nExtension));
    }
};

// SetCaja() ties the tree and its actions to one box; when that box is about to be read again, the
// panel lets go of it and takes the window's current box afterwards. Actions built by
// NuevaAccion() lock the box first and then work on the current row, which Bloquea() restores if
// the lock has rebuilt the tree.
class PanelBanco : public QWidget
{
public:
    explicit PanelBanco(VCVentanaEntorno &ventana) : m_ventana(ventana)
    {
        m_pArbol->setFrameShape(QFrame::NoFrame);
        m_pArbol->header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);      // even in a narrow dock, names are shown whole
        // Editing starts from Renombra(), which runs after the lock, not from a click or key in
        // the tree.
        m_pArbol->setEditTriggers(QAbstractItemView::NoEditTriggers);
        m_pArbol->setItemDelegateForColumn(0, new DelegadoFichero(this));
        m_pArbol->setContextMenuPolicy(Qt::ActionsContextMenu);
        m_pArbol->m_bloquea = [this] { return Bloquea(); };
        m_pBarra->setIconSize(QSize(16, 16));
        // Must come before the SetCaja() at the end of the constructor, as ActualizaAcciones()
        // uses m_pEnDisco, null until now.
        CreaAcciones();
        auto *pLayout = new QVBoxLayout(this);
        pLayout->setContentsMargins(0, 0, 0, 0);
        pLayout->setSpacing(0);
        pLayout->addWidget(m_pBarra);
        pLayout->addWidget(m_pArbol);
        setFocusProxy(m_pArbol);

        connect(m_pArbol, &QAbstractItemView::activated, this, &PanelBanco::Abre);
        connect(m_pArbol->selectionModel(), &QItemSelectionModel::currentChanged, this, &PanelBanco::ActualizaAcciones);
        connect(&ventana, &VCVentanaEntorno::cajaActualCambiada, this, &PanelBanco::SetCaja);
        connect(m_pModel, &VCBankDirModel::nombreRechazado, this, [this](QString const &szNombre) {
            m_ventana.Informa(Drafton::tr("%1 no es un nombre válido o ya existe en la carpeta.").arg(szNombre));
        });
        connect(m_pModel, &VCBankDirModel::sendaCambiada, this, [this] {
            for (VCEditScript *pEditor : m_ventana.findChildren<VCEditScript *>())
                pEditor->reload();
        });
        // Reading the box again may replace its items, so the model must drop them first.
        connect(GetEstibador(), &VCMapEstibador::signalAntesReleerCaja, this, [this](VCMapCaja *pCaja) {
            if (pCaja == m_pCaja)
                SetCaja(nullptr);
        });
        connect(GetEstibador(), &VCMapEstibador::signalCajaReleida, this, [this] {
            // Without this test, reading some other box again would set the model anew and could
            // lose the current row.
            if (!m_pCaja)
                SetCaja(m_ventana.GetCajaActual());
        });
        SetCaja(nullptr);
    }

private:
    using I = VCGestorRecursos;

    void SetCaja(VCMapCaja *pCaja)
    {
        // Otherwise setting the same box twice would leave two repaint connections.
        if (m_pCaja)
            m_pCaja->m_bankDir.disconnect(this);
        m_pCaja = pCaja;
        m_pModel->setBankDir(pCaja ? &pCaja->m_bankDir : nullptr, true);
        if (pCaja)                                       // repaints sizes and dates after changes
            connect(&pCaja->m_bankDir, &VCBankItem::signalModified, this, [this] { m_pArbol->viewport()->update(); });
        setEnabled(pCaja);
        ActualizaAcciones();
    }

    VCBankItem *GetItem() const { return m_pModel->getBankItem(m_pArbol->currentIndex()); }

    // Returns the folder for new files: the current one, or that of the current file.
    QModelIndex GetCarpeta() const
    {
        const QModelIndex actual = m_pArbol->currentIndex().siblingAtColumn(0);
        return m_pModel->getTipoNodo(actual) == VCBankDirModel::eNodoFichero ? actual.parent() : actual;
    }

    // Locks the box. This may read it again, so searches the current file again. False:
    // not locked, or the file no longer exists.
    bool Bloquea()
    {
        // Kept as text, because the item may be destroyed when the lock reads the box again.
        const QString szPath = GetItem() ? GetItem()->GetFullPath() : QString();
        if (!m_ventana.GetSolucion().Bloquea(m_pCaja))
            return false;
        m_pArbol->setCurrentIndex(m_pModel->GetIndexByPath(szPath));
        // With no current item before, the lock is enough. Otherwise the same path must be current
        // again, or the action would hit another item.
        return szPath.isEmpty() || (GetItem() && GetItem()->GetFullPath() == szPath);
    }

    QAction *NuevaAccion(I::EIdIcono eIcono, QString const &szTexto, std::function<void()> const &haz, bool bCambia = true)
    {
        auto *pAction = new QAction(GetGestorRecursos()->GetIcono(eIcono), szTexto, this);
        // F2 and Delete then work while the tree has the focus and don't take these keys from
        // other widgets, such as an editor.
        pAction->setShortcutContext(Qt::WidgetShortcut);
        // Copies haz, as the parameter may be gone by the time the action is triggered.
        connect(pAction, &QAction::triggered, this, [this, haz, bCambia] {
            if (!bCambia || Bloquea())
                haz();
            // Also after a failed lock: a click has already flipped the check mark of m_pEnDisco,
            // and this sets it back to the stored flag.
            ActualizaAcciones();
        });
        return pAction;
    }

    QAction *NuevoMenuFicheros()
    {
        auto *pMenu = new QMenu(Drafton::tr("Nuevo fichero"), this);
        pMenu->setIcon(GetGestorRecursos()->GetIcono(I::tg_add));
        const std::tuple<char const *, char const *, I::EIdIcono> aTipos[] = {
            {"JavaScript", "js", I::sf_js}, {"QML", "qml", I::sf_qml}, {"HTML", "html", I::sf_html}, {"CSS", "css", I::sf_defecto},
            {"XML", "xml", I::sf_defecto}, {"SVG", "svg", I::sf_svg},
        };
        for (auto const &[pszNombre, pszExtension, eIcono] : aTipos) {
            // C++17 lambdas can't capture a structured binding directly, hence the copy. The
            // folder is asked for on the click, not when the menu is built.
            pMenu->addAction(NuevaAccion(eIcono, QLatin1String(pszNombre), [this, pszExtension = pszExtension] {
                Renombra(m_pModel->NuevoFichero(GetCarpeta(), pszExtension));
            }));
        }
        return pMenu->menuAction();
    }

    void CreaAcciones()
    {
        const QList<QAction *> nuevos {
            NuevoMenuFicheros(),
            NuevaAccion(I::cp_nueva, Drafton::tr("Nueva carpeta"), [this] { Renombra(m_pModel->NuevaCarpeta(GetCarpeta())); }),
            NuevaAccion(I::ts_importarscript, Drafton::tr("Importar ficheros..."), [this] { ImportaFicheros(); }),
            NuevaAccion(I::ts_importardirectorioscripts, Drafton::tr("Importar carpeta..."), [this] { ImportaCarpeta(); }),
        };
        QAction *pRenombrar = NuevaAccion(I::tg_edit, Drafton::tr("Renombrar"), [this] { Renombra(m_pArbol->currentIndex()); });
        QAction *pEliminar = NuevaAccion(I::tg_delete, Drafton::tr("Eliminar"), [this] { Elimina(); });
        pRenombrar->setShortcut(Qt::Key_F2);
        pEliminar->setShortcut(QKeySequence::Delete);
        m_pEnDisco = NuevaAccion(I::as_disco, Drafton::tr("Guardar en el disco del cliente"), [this] {
            // GetItem() isn't null here: the action is enabled with a current item, and Bloquea()
            // has just found it again.
            GetItem()->m_nFlags ^= VCBankItem::EnDiscoCliente;
            GetItem()->SetModified();
        });
        m_pEnDisco->setCheckable(true);
        m_aDeItem = {pRenombrar, pEliminar, m_pEnDisco};

        // The tree's context menu is made of its own actions, so tree and toolbar get the same
        // groups and the same separators.
        for (QList<QAction *> const &grupo : {nuevos, m_aDeItem}) {
            m_pBarra->addActions(grupo);
            m_pArbol->addActions(grupo);
            m_pArbol->addAction(m_pBarra->addSeparator());
        }
        // Each group ends with a separator; deleting the last one also takes it out of the tree's
        // actions.
        delete m_pBarra->actions().last();
        static_cast<QToolButton *>(m_pBarra->widgetForAction(nuevos.first()))->setPopupMode(QToolButton::InstantPopup);
    }

    void ActualizaAcciones()
    {
        // The root has no parent, so it can't be renamed, deleted or flagged from here.
        for (QAction *pAction : qAsConst(m_aDeItem))
            pAction->setEnabled(GetItem() && GetItem()->GetParent());
        // setChecked() doesn't emit triggered(), so showing the flag doesn't change it.
        m_pEnDisco->setChecked(GetItem() && (GetItem()->m_nFlags & VCBankItem::EnDiscoCliente));
    }

    void Abre(QModelIndex const &index)
    {
        if (m_pModel->getTipoNodo(index) == VCBankDirModel::eNodoFichero)
            AbreFichero(m_ventana, m_pModel->getBankItem(index)->GetFullPath());
    }

    void Elige(QModelIndex const &index)
    {
        m_pArbol->scrollTo(index);
        m_pArbol->setCurrentIndex(index);
        m_pArbol->setFocus();
    }

    void Renombra(QModelIndex const &index)
    {
        Elige(index);
        // A call to edit() works in spite of NoEditTriggers. Names are in column 0, whatever cell
        // was current.
        m_pArbol->edit(index.siblingAtColumn(0));
    }

    void Elimina()
    {
        const QString szPregunta = Drafton::tr("¿Eliminar %1? No se puede deshacer.").arg(GetItem()->GetFullPathSinProyecto());
        // Whatever names this path is added to the question, so the user sees it before the file
        // goes.
        const QString szUsuarios = GetParrafoUsuarios(GetQuienesNombranSenda(GetItem()->GetFullPath()));
        if (QMessageBox::question(this, Drafton::tr("Eliminar"), szPregunta + szUsuarios) == QMessageBox::Yes)
            m_pModel->EliminarItemAt(m_pArbol->currentIndex());
    }

    void OnImportado(QModelIndex const &nuevo, QStringList const &aszFallidos)
    {
        if (nuevo.isValid())
            Elige(nuevo);
        // The message names ten failures at most: of 25, the first ten.
        if (!aszFallidos.isEmpty())
            Avisa(Drafton::tr("No se ha podido importar %1").arg(aszFallidos.mid(0, 10).join(QLatin1Char('\n'))));
    }

    void ImportaFicheros()
    {
        QStringList aszFallidos;
        for (QString const &szPath : QFileDialog::getOpenFileNames(this, Drafton::tr("Importar ficheros"))) {
            // Each imported file becomes the current row, and GetCarpeta() then returns its
            // parent, so the next one lands in the same folder.
            if (const QModelIndex nuevo = m_pModel->ImportarFichero(GetCarpeta(), szPath); nuevo.isValid())
                Elige(nuevo);
            else
                aszFallidos.append(szPath);
        }
        OnImportado({}, aszFallidos);
    }

    void ImportaCarpeta()
    {
        const QString szPath = QFileDialog::getExistingDirectory(this, Drafton::tr("Importar carpeta"));
        if (szPath.isEmpty())
            return;
        QStringList aszOmitidos;
        const QModelIndex nueva = m_pModel->ImportarDir(GetCarpeta(), QDir(szPath), &aszOmitidos);
        // An invalid index means that the import failed, so the folder itself is reported;
        // otherwise the list of what was left out is used.
        OnImportado(nueva, nueva.isValid() ? aszOmitidos : QStringList {szPath});
    }

    VCVentanaEntorno &m_ventana;
    QPointer<VCMapCaja> m_pCaja;
    // Declared before m_pArbol, whose initializer needs it.
    VCBankDirModel *m_pModel = new VCBankDirModel(this);
    VCBankDirTreeWidget *m_pArbol = new VCBankDirTreeWidget(m_pModel);
    QToolBar *m_pBarra = new QToolBar;
    QList<QAction *> m_aDeItem;                          // enabled unless the current row is the root
    QAction *m_pEnDisco = nullptr;
};

void AddPanelBanco(VCVentanaEntorno &v)
{
    v.AddDock("Ficheros", Drafton::tr("Ficheros"), new PanelBanco(v), Qt::LeftDockWidgetArea, Qt::ALT + Qt::Key_5, "Proyecto");
}

const VCExtension extensionPanelBanco(300, AddPanelBanco);
}
