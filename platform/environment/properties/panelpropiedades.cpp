// Dock "Propiedades": the property grid for the current object, and the commands for its current row.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/reglas.h"
#include "editviews/order/vcordenfisicotabview.h"
#include "frame/vchistorial.h"
#include "frame/vcventanaentorno.h"
#include "project/objetosproyecto.h"
#include "project/vcarbolcaja.h"
#include "properties/sheet/valorpropiedad.h"
#include "properties/sheet/vcmapobjetopropertymodel.h"
#include "properties/sheet/vcmapobjetopropertytreeview.h"
#include "scripts/editoresscript.h"
#include "shell/itemviews/vcmodelindex.h"
#include "shell/vcsettings.h"
#include <QAction>
#include <QApplication>
#include <QBoxLayout>
#include <QLabel>
#include <QTimer>
#include <QToolBar>

namespace {

// The view works on a filter over m_pModel, so its indexes must be translated before they are used
// with the model. A change to the object shown is repeated in m_otros, which follows the selection
// in the tree or list with the focus. If an edit is denied, the panel asks for the lock and then
// opens the editor by itself.
class PanelPropiedades : public QWidget
{
public:
    explicit PanelPropiedades(VCVentanaEntorno &ventana);
    ~PanelPropiedades() override;

    void AddComandos();
    QSize sizeHint() const override { return QSize(m_ventana.GetAnchoDock(380, 210), 520); }
    QSize minimumSizeHint() const override { return QSize(m_ventana.GetAnchoDock(320, 200), 120); }

private:
    QLayout *CreaCabecera();
    void SigueElegidos();
    void CambiaOtros(int nFila, EPropiedadComun eComun, QVariant const &valor);
    void Rotula();
    void SigueObjetoActual();
    void PideBloqueo();
    QModelIndex GetCelda() const;                            // value of the current row, in m_pModel
    QString GetScript() const;                               // path of the script in the current row
    VCMapObjeto *NuevoReferido(VCMapObjeto *pObjeto, EMITipoMapObjeto eTipo, bool bPrincipal);
    void CreaReferido();

    VCVentanaEntorno &m_ventana;
    VCMapObjetoPropertyModel *m_pModel = new VCMapObjetoPropertyModel(this);
    VCMapObjetoPropertyTreeView *m_pArbol = new VCMapObjetoPropertyTreeView(this);
    QLabel *m_pIcono = new QLabel;
    QLabel *m_pTitulo = new QLabel;
    QToolBar *m_pBarra = new QToolBar;
    QList<VCObjetoVivo> m_otros;                             // other selected objects of the same kind
    bool m_bBloqueoPedido = false;                           // True: has already tried to lock the object's box
};

const QString szAjustesPropiedades = QStringLiteral("Propiedades");
const QString szAnchoDescripcion = QStringLiteral("AnchoDescripcion");

PanelPropiedades::PanelPropiedades(VCVentanaEntorno &ventana) : m_ventana(ventana)
{
    auto *pFiltro = new VCMapObjetoPropertyProxyModel(this);
    pFiltro->setSourceModel(m_pModel);
    m_pArbol->setModel(pFiltro);
    m_pArbol->setFrameShape(QFrame::NoFrame);
    m_pArbol->setIndentation(14);
    m_pArbol->setColumnWidth(0, VCSettings(szAjustesPropiedades).value(szAnchoDescripcion, ventana.GetAnchoDock(175, 95)).toInt());
    m_pArbol->setContextMenuPolicy(Qt::ActionsContextMenu);
    // Focus given to the dock goes to the grid, where PideBloqueo() expects it.
    setFocusProxy(m_pArbol);

    auto *pFilas = new QVBoxLayout(this);
    pFilas->setContentsMargins(0, 0, 0, 0);
    pFilas->setSpacing(0);
    pFilas->addLayout(CreaCabecera());
    pFilas->addWidget(m_pArbol);

    connect(&ventana, &VCVentanaEntorno::objetoActualCambiado, this, &PanelPropiedades::SigueObjetoActual);
    connect(&ventana, &VCVentanaEntorno::propiedadesPedidas, this, [this] { m_ventana.MuestraDock(this); });
    connect(&ventana, &VCVentanaEntorno::propiedadPedida, this, [this, pFiltro](int nPropiedad) {
        // The filter may hide the property. The index is then invalid and the current row stays.
        const QModelIndex celda = pFiltro->mapFromSource(m_pModel->GetIndex(nPropiedad, VCPropertyModel::eValor));
        if (celda.isValid())
            m_pArbol->setCurrentIndex(celda);
    });
    connect(&ventana, &VCVentanaEntorno::bloqueoCambiado, this, [this] {
        // After a change of lock, a denied edit may ask for the lock again.
        m_bBloqueoPedido = false;
        // Without the right to modify the object, an open editor is closed and its input dropped.
        if (!PuedeModificarse(m_pModel->GetMapObjeto()))
            m_pArbol->TerminaEdicion(false);
        Rotula();
    });
    connect(m_pModel, &QAbstractItemModel::modelReset, this, &PanelPropiedades::Rotula);
    connect(&ventana, &VCVentanaEntorno::comandosActualizados, this, &PanelPropiedades::Rotula);
    connect(m_pModel, &QAbstractItemModel::layoutChanged, this, &PanelPropiedades::Rotula);
    connect(m_pModel, &VCMapObjetoPropertyModel::identificadorRechazado, this, [this](QString const &szID) {
        m_ventana.Informa(Drafton::tr("El identificador %1 no es válido o ya existe.").arg(szID));
    });
    connect(m_pModel, &VCMapObjetoPropertyModel::numeroAjustado, this, [this](QString const &szPropiedad, int nTomado) {
        m_ventana.Informa(Drafton::tr("%1: queda en %2, lo más próximo que puede ser.").arg(szPropiedad).arg(nTomado));
    });
    connect(m_pArbol, &VCMapObjetoPropertyTreeView::valorSinLeer, this, [this](QString const &szTexto) {
        m_ventana.Informa(Drafton::tr("%1 no se entiende: la propiedad queda como estaba.").arg(szTexto));
    });
    connect(m_pModel, &VCMapObjetoPropertyModel::escrita, this, [this](VCMapObjeto *pObjeto, int nFila, int nComun, QVariant const &valor) {
        // The identifier isn't repeated in the other objects, as it can't be given to two of them.
        // Writes to an object other than the one shown aren't repeated either.
        if (pObjeto == m_pModel->GetMapObjeto() && nComun != VCMapObjeto::Identificador)
            m_ventana.GetHistorial().Junta([&] { CambiaOtros(nFila, EPropiedadComun(nComun), valor); });
    });
    // Whether the commands of this dock are enabled depends on the current row.
    connect(m_pArbol->selectionModel(), &QItemSelectionModel::currentChanged, &ventana, &VCVentanaEntorno::ActualizaComandos);
    connect(qApp, &QApplication::focusChanged, this, [this](QWidget const *pAnterior, QWidget const *pNuevo) {
        // Only focus that comes from outside counts, not moves between the widgets of this dock.
        // isAncestorOf() is false for null, so focus that comes from no widget counts as from
        // outside.
        if (isAncestorOf(pNuevo) && !isAncestorOf(pAnterior) && m_ventana.GetObjetoActual())
            m_ventana.SetObjetoActual(m_ventana.GetObjetoActual());          // selects the language of its box again
    });
    // Queued: locking the box may read it again while the grid is handling a click.
    connect(m_pArbol, &VCMapObjetoPropertyTreeView::edicionDenegada, this, &PanelPropiedades::PideBloqueo, Qt::QueuedConnection);
    Rotula();
}

PanelPropiedades::~PanelPropiedades()
{
    // Has to be read before the tree is deleted below.
    VCSettings(szAjustesPropiedades).setValue(szAnchoDescripcion, m_pArbol->columnWidth(0));
    delete m_pArbol;                                         // first: an open editor writes to the model
}

QLayout *PanelPropiedades::CreaCabecera()
{
    // Rotula() writes HTML, so it must escape the identifier.
    m_pTitulo->setTextFormat(Qt::RichText);
    m_pTitulo->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Preferred);      // a long identifier must not widen the dock
    m_pTitulo->setWordWrap(true);
    m_pBarra->setIconSize(QSize(16, 16));
    // The labels and the toolbar have no parent yet. They get the panel as parent when the
    // constructor adds this layout to its own.
    auto *pCabecera = new QHBoxLayout;
    pCabecera->setContentsMargins(6, 0, 0, 0);
    pCabecera->setSpacing(6);
    pCabecera->addWidget(m_pIcono);
    pCabecera->addWidget(m_pTitulo, 1);
    pCabecera->addWidget(m_pBarra);
    return pCabecera;
}

// Gets the selected objects of the tree or list that has the focus. Does nothing while the focus is in this dock,
// as the user is then changing these objects.
void PanelPropiedades::SigueElegidos()
{
    // Without a focus widget the last selection stays valid.
    if (!m_ventana.GetFoco())
        return;
    VCMapObjeto const *pMostrado = m_pModel->GetMapObjeto();
    QList<VCMapObjeto *> objetos;
    // Goes up from the focus widget through its parents and stops at the first view that yields
    // selected objects.
    for (QWidget const *pWidget = m_ventana.GetFoco(); pWidget && objetos.isEmpty(); pWidget = pWidget->parentWidget()) {
        if (pWidget == this)
            return;
        // Without the contents of selected folders, as a change would otherwise reach objects that
        // the user hasn't selected one by one.
        if (auto const *pArbol = dynamic_cast<VCArbolCaja const *>(pWidget))
            objetos = pArbol->GetElegidos(false);
        else if (auto const *pOrden = qobject_cast<VCOrdenFisicoTabView const *>(pWidget))
            pOrden->GetMapObjetosSeleccionados(objetos);
    }
    // Also emptied if the loop has found no selection, so that a change then only reaches the
    // object shown.
    m_otros.clear();
    for (VCMapObjeto *pObjeto : qAsConst(objetos)) {
        // The selection only counts if the object shown is part of it. If A is shown and A, B and
        // C are selected, with C of another type, only B is added. If nothing is shown, contains()
        // is false, which keeps pMostrado from being used while null.
        if (pObjeto != pMostrado && objetos.contains(const_cast<VCMapObjeto *>(pMostrado)) && pObjeto->GetTipo() == pMostrado->GetTipo())
            m_otros.append(pObjeto);
    }
}

void PanelPropiedades::CambiaOtros(int nFila, EPropiedadComun eComun, QVariant const &valor)
{
    // Works on a copy, as Rotula() fills m_otros again and may run while the values are being set.
    for (VCObjetoVivo const &pOtro : QList<VCObjetoVivo>(m_otros)) {
        // Leaves out objects that no longer exist, can't be modified or are automatic, and those
        // for which this property isn't visible. A negative nFila means a common property, which
        // has no row to test.
        if (!pOtro || !PuedeModificarse(pOtro) || pOtro->EsObjetoAuto() || (nFila >= 0 && !pOtro->IsVisiblePropiedad(nFila)))
            continue;
        // Must come before the value changes, as its counterpart must come after. Both get the
        // same row and common property.
        NotificaAntesModificar(nullptr, pOtro, nFila, eComun);
        if (nFila < 0)
            SetValorComun(pOtro, eComun, valor);
        else
            SetValorPropiedad(pOtro, nFila, valor);
        NotificaModificado(nullptr, pOtro, nFila, eComun);
    }
}

void PanelPropiedades::Rotula()
{
    VCMapObjeto const *pObjeto = m_pModel->GetMapObjeto();
    // Before the title is made, as the title gives the number of selected objects.
    SigueElegidos();
    m_pIcono->setVisible(pObjeto);
    if (!pObjeto)
        return m_pTitulo->setText(Drafton::tr("Ningún objeto elegido"));
    const QString szTipo = GetNombreTipo(pObjeto->GetTipo());
    // Only a box that someone has locked counts as read-only here. If nobody has, the title
    // doesn't say so, as the first edit will ask for the lock.
    const bool bDeOtro = !PuedeModificarse(pObjeto) && !pObjeto->GetCaja()->GetUsuarioBloqueo().isEmpty();
    const bool bEditable = !bDeOtro && !pObjeto->EsObjetoAuto();
    m_pIcono->setPixmap(GetIconoTipo(pObjeto->GetTipo()).pixmap(16));
    QString szTitulo = QStringLiteral("<b>%1</b>&nbsp; %2").arg(pObjeto->GetIdentificador().GetTexto().toHtmlEscaped(),
                                                                bEditable ? szTipo : Drafton::tr("%1 (solo lectura)").arg(szTipo));
    // The object shown isn't in m_otros, hence the 1: with two others the title says 3.
    if (!m_otros.isEmpty())
        szTitulo += QLatin1String("<br>") + Drafton::tr("Se cambian los %1 elegidos a la vez.").arg(m_otros.size() + 1);
    m_pTitulo->setText(szTitulo);
}

void PanelPropiedades::SigueObjetoActual()
{
    // The model must not get another object in the middle of a write, so this tries again from the
    // event loop.
    if (m_pModel->EstaEscribiendo())
        return QTimer::singleShot(0, this, &PanelPropiedades::SigueObjetoActual);
    // Keeps the open editor and the other objects if the current object is set again.
    if (m_ventana.GetObjetoActual() && m_ventana.GetObjetoActual() == m_pModel->GetMapObjeto())
        return;
    // Commits the input, unless there is no current object: the last one is then about to be deleted.
    m_pArbol->TerminaEdicion(m_ventana.GetObjetoActual());
    m_bBloqueoPedido = false;
    // Only after the editor has been closed above, as its input still has to reach the other
    // objects. Rotula() fills the list again.
    m_otros.clear();
    m_pModel->setMapObjeto(m_ventana.GetObjetoActual());
}

void PanelPropiedades::PideBloqueo()
{
    VCMapObjeto *pObjeto = m_pModel->GetMapObjeto();
    // The flag is only set if there is an object that can't be modified. A second denied edit then
    // does nothing until the object or the lock changes, so the user isn't asked at every click.
    if (!pObjeto || PuedeModificarse(pObjeto) || std::exchange(m_bBloqueoPedido, true))
        return;
    QStringList aszOtros;                                    // to find them again if locking reads the box again
    for (VCMapObjeto const *pOtro : qAsConst(m_otros)) {
        QString szOtro;
        GetEstibador()->ComponerIdObjetoConJerarquia(pOtro, szOtro, true);
        aszOtros.append(szOtro);
    }
    // Continue with the object that BloqueaObjeto() returns. After this call pObjeto must not be
    // used, as the box may have been read again.
    m_ventana.SetObjetoActual(m_ventana.BloqueaObjeto(pObjeto));
    m_otros.clear();
    for (QString const &szOtro : qAsConst(aszOtros)) {
        // Objects that are no longer found are left out.
        if (VCMapObjeto *pOtro = GetEstibador()->DescomponerIdObjetoConJerarquia(szOtro, nullptr))
            m_otros.append(pOtro);
    }
    Rotula();
    // Carries on with the edit that was denied, but only if the grid still has the focus and the
    // value can now be edited.
    if (m_ventana.GetFoco() == m_pArbol && m_pArbol->currentIndex().siblingAtColumn(VCPropertyModel::eValor).flags().testFlag(Qt::ItemIsEditable))
        m_pArbol->edit(m_pArbol->currentIndex());
}

// --- Objects that properties refer to ------------------------------------------------------------------------------------

QModelIndex PanelPropiedades::GetCelda() const
{
    // The current cell may be in the column of descriptions, and it belongs to the filter. Callers
    // need the value's cell in the model.
    return VCModelIndexSource(m_pArbol->currentIndex()).siblingAtColumn(VCPropertyModel::eValor);
}

QString PanelPropiedades::GetScript() const
{
    const QModelIndex celda = GetCelda();
    VCMapObjeto const *pObjeto = m_pModel->GetMapObjeto(celda);
    // -1 stands for no property, for which the result is empty.
    const int nFila = pObjeto ? m_pModel->GetPropiedadMapInfo(celda) : -1;
    return nFila < 0 ? QString() : GetSendaScript(pObjeto, nFila);
}

VCMapObjeto *PanelPropiedades::NuevoReferido(VCMapObjeto *pObjeto, EMITipoMapObjeto eTipo, bool bPrincipal)
{
    if (!bPrincipal) {
        // A sub-object is created inside the main object that owns pObjeto, except for a
        // ComponenteBusqueda, where it goes into the associated table.
        VCMapObjeto *pEn = pObjeto->GetTipo() == EMITipoMapObjeto::ComponenteBusqueda ? GetTablaAsociada(pObjeto)
                                                                                      : pObjeto->GetObjetoPrincipal();
        // Views are told before and after the insertion. Before it they can only get the type, as
        // the object doesn't exist yet.
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, pEn, &eTipo);
        VCMapObjeto *pNuevo = pEn->NewObjeto(eTipo);
        VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, pNuevo);
        return pNuevo;
    }
    // Most properties accept only objects of the same table.
    VCIdentificadorRef tabla;
    pObjeto->GetTablaPropiedad(m_pModel->GetPropiedadMapInfo(GetCelda()), tabla);
    return CreaObjetos(m_ventana, pObjeto->GetCaja(), [&] {
        VCMapObjeto *pNuevo = pObjeto->GetCaja()->NewObjeto(eTipo);
        // If the property names no table, the new object gets the table of the object that refers
        // to it.
        SetValorComun(pNuevo, VCMapObjeto::TablaAsociada, QVariant::fromValue(tabla.IsEmpty() ? GetIDTablaAsociada(pObjeto) : tabla));
        return QList<VCMapObjeto *> {pNuevo};
    }).first();
}

// Makes two undo steps: the new object, and the property that refers to it.
void PanelPropiedades::CreaReferido()
{
    // Commits the open editor first, so that it can't overwrite the new reference later.
    m_pArbol->TerminaEdicion(true);
    // Creating the object may move the rows, and the cell is still needed afterwards to set the
    // reference.
    const QPersistentModelIndex celda = GetCelda();
    const EMITipoMapObjeto eTipo = m_pModel->CanCreateObjetoPropiedad(celda);
    if (!EsTipoMapObjeto(eTipo))
        return;
    VCMapObjeto *pObjeto = m_pModel->GetMapObjeto(celda);
    const int nFila = m_pModel->GetPropiedadMapInfo(celda);
    // A property of type Referencia refers to a main object and takes its full identifier. Others
    // refer to a sub-object and take its plain identifier.
    const bool bPrincipal = VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nFila) == EMITipoDeDato::Referencia;
    VCMapObjeto *pNuevo = NuevoReferido(pObjeto, eTipo, bPrincipal);
    m_pModel->setData(celda, bPrincipal ? QVariant::fromValue(pNuevo->GetFullID()) : QVariant::fromValue(pNuevo->GetIdentificador()));
    m_ventana.Localiza(pNuevo);
    m_ventana.AbreObjeto(pNuevo);
}

void PanelPropiedades::AddComandos()
{
    using C = VCComando;
    const auto abre = [this] {
        // The input in an open editor may name another object, so it is committed before the
        // object is looked up.
        m_pArbol->TerminaEdicion(true);
        // The script is only tried if the property leads to no object.
        if (VCMapObjeto *pNombrado = m_pModel->GetObjetoPropiedad(GetCelda()))
            m_ventana.AbreObjeto(pNombrado);
        else if (const QString szScript = GetScript(); !szScript.isEmpty())
            AbreFichero(m_ventana, szScript);
    };
    const auto puedeCrear = [this] {
        return PuedeModificarse(m_pModel->GetMapObjeto()) && EsTipoMapObjeto(m_pModel->CanCreateObjetoPropiedad(GetCelda()));
    };
    const QList<QAction *> acciones {
        m_ventana.AddComando({C::eObjeto, 300, Drafton::tr("&Ir al objeto de la propiedad"), "tg_arrow_right", Qt::Key_F12, C::eConObjeto,
                              abre, [this] { return m_pModel->GetObjetoPropiedad(GetCelda()) || !GetScript().isEmpty(); }}),
        m_ventana.AddComando({C::eObjeto, 310, Drafton::tr("Crear el objeto de la &propiedad"), "tg_nuevoobjeto", Qt::SHIFT + Qt::Key_F12,
                              C::eConObjeto, [this] { CreaReferido(); }, puedeCrear}),
    };
    // The same actions serve the toolbar and the grid, which shows its actions as its context
    // menu.
    m_pBarra->addActions(acciones);
    m_pArbol->addActions(acciones);
}

void AddPanelPropiedades(VCVentanaEntorno &v)
{
    auto *pPanel = new PanelPropiedades(v);
    v.AddDock("Propiedades", Drafton::tr("Propiedades"), pPanel, Qt::RightDockWidgetArea, Qt::ALT + Qt::Key_4);
    pPanel->AddComandos();
}

const VCExtension extensionPropiedades(110, AddPanelPropiedades);
}
