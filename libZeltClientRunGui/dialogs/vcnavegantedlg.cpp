/*
 * Lets the user pick a relation of a table on the left and, on the right, a list object that can
 * show the records at its other end. Each change of relation refills the right-hand list and
 * selects its first object, and that selection sets m_pMOPVC and enables the accept button. The
 * caller reads the chosen identifier and object from the public fields. Schemas can be added as a
 * further way to choose, which ends the dialog as rejected.
 */
#include "vcnavegantedlg.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/vcsubobjetosmodel.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/genericos.h"
#include "catalogue/graphics/esquema.h"
#include "editviews/base/edicion.h"
#include "model/punteromapobjeto.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include <QIcon>
#include <QMenu>
#include <QPushButton>
#include <QTreeWidget>
#include <QVBoxLayout>

VCNaveganteDlg::VCNaveganteDlg(int nModo, VCMapCaja const *pCaja, VCMapObjeto const *pMOTabla, QWidget *pParent)
    : QDialog(pParent)
    , m_nModo(nModo)
    , m_pCaja(pCaja)
    , m_pMOTabla(pMOTabla)
    , m_pObjetos(new QTreeWidget)
    , m_pAceptar(new QPushButton(tr("Aceptar")))
    , m_pEsquemas(new QPushButton(GetIconoTipo(EMITipoMapObjeto::Esquema), tr("Por un esquema"), this))
{
    PonMarco();
    m_pObjetos->setHeaderLabel(tr("Objetos visuales"));
    m_pObjetos->setRootIsDecorated(false);
    m_pAceptar->setDefault(true);
    m_pAceptar->setEnabled(false);
    m_pEsquemas->setMenu(new QMenu(this));
    m_pEsquemas->hide();
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    connect(m_pAceptar, &QPushButton::clicked, this, &QDialog::accept);
    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    // Connected before CreaRelaciones runs: that function selects the first relation, which fills
    // this list and selects an object. Connected later, the dialog would open with an object
    // selected but the accept button disabled.
    connect(m_pObjetos, &QTreeWidget::currentItemChanged, this, &VCNaveganteDlg::onObjetoPVCCurrentItemChanged);
    connect(m_pObjetos, &QTreeWidget::itemActivated, this, &VCNaveganteDlg::onObjetoPVCItemActivated);

    auto *pListas = new QHBoxLayout;
    pListas->addWidget(CreaRelaciones());
    pListas->addWidget(m_pObjetos);
    auto *pBotones = new QHBoxLayout;
    pBotones->addWidget(m_pEsquemas);
    pBotones->addStretch();
    pBotones->addWidget(m_pAceptar);
    pBotones->addWidget(pCancelar);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addLayout(pListas);
    pLayout->addLayout(pBotones);
    resize(600, 340);
}

void VCNaveganteDlg::AddOtroCamino(VCMapObjeto const *pEsquema, std::function<void()> const &elige)
{
    // A schema without a name appears in the menu under the text of its identifier.
    const QString szNombre = pEsquema->GetNombre().isEmpty() ? pEsquema->GetIdentificador().GetTexto() : pEsquema->GetNombre();
    QIcon icono;
    GetIconoEsquema(pEsquema, icono);
    m_pEsquemas->menu()->addAction(icono, szNombre, this, [this, elige] {
        elige();
        reject();
    });
    // The button stays hidden until there is a schema in its menu.
    m_pEsquemas->show();
}

void VCNaveganteDlg::PonMarco()
{
    using R = VCGestorRecursos;
    QString szQue, szTabla;
    R::EIdIcono eIcono = R::tl_navegarmaestros;
    if (m_nModo == eMaestros) {
        szQue = tr("maestros");
        szTabla = m_pMOTabla->GetNombre();
    } else if (m_nModo == ePluralesDeUno) {
        szQue = tr("plurales de uno");
        // One record is the starting point in this mode, so the title has the table's singular
        // name. The other modes use the name of the table object.
        szTabla = GetNombreSingularTabla(m_pMOTabla).GetCurrentString(true);
        eIcono = R::tl_navegarhistoricosuno;
    } else if (m_nModo == ePluralesDeTodos) {
        szQue = tr("plurales de todos");
        szTabla = m_pMOTabla->GetNombre();
        eIcono = R::tl_navegarhistoricostodos;
    }
    // Passing both texts in one arg() call keeps a "%1" or "%2" inside a table name from being
    // replaced. In mode eMaestros, a table named Clientes gives "Navegante maestros: Clientes" if
    // the texts aren't translated.
    setWindowTitle(tr("Navegante %1: %2").arg(szQue, szTabla));
    setWindowIcon(GetGestorRecursos()->GetIcono(eIcono));
}

QWidget *VCNaveganteDlg::CreaRelaciones()
{
    using F = VCFiltroSubObjetos;
    // Masters are reached through pointer fields of the table, plurals through its historical
    // links, so the mode decides which kind of subobject the tree lists. The filter applies to
    // fields; plurals are listed with filter 0.
    const EMITipoMapObjeto eTipo = EsDePlurales() ? EMITipoMapObjeto::Historico : EMITipoMapObjeto::Campo;
    const unsigned int nFiltro = m_nModo == eMaestros ? F::Maestro | F::Indirecto | F::MaestroExtension : 0u;
    QString szCabecera;
    VCMapObjeto::GetMapInfoNombrePlural(eTipo, szCabecera);
    m_pRelaciones = new VCSubObjetosModel(szCabecera, this);
    const QModelIndex tabla = m_pRelaciones->setMapObjetoPadre(m_pMOTabla, eTipo, nFiltro, 0, 0, 0, true);
    auto *pVista = new VCTreeView;
    pVista->setModel(m_pRelaciones);
    pVista->expand(tabla);
    pVista->resizeColumnToContents(0);
    connect(pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCNaveganteDlg::onSubObjetoCurrentChanged);
    // Activating a relation doesn't accept the dialog, but moves on to the list of objects, where
    // activating an item does.
    connect(pVista, &QAbstractItemView::activated, m_pObjetos, QOverload<>::of(&QWidget::setFocus));
    // Comes after the connection above, so that this first selection already fills the list of
    // objects. The row is the first relation below the table, not the table itself.
    pVista->setCurrentIndex(m_pRelaciones->index(0, 0, tabla));
    return pVista;
}

void VCNaveganteDlg::onSubObjetoCurrentChanged(QModelIndex const &actual)
{
    m_pObjetos->clear();
    // Clears the chosen object explicitly, because the function may return or find nothing below.
    // The accept button then stays disabled.
    onObjetoPVCCurrentItemChanged(nullptr);
    VCMapObjeto const *pRelacion = actual.isValid() ? m_pRelaciones->getSubObjeto(actual) : nullptr;
    // The root row of the tree is the table itself, which isn't a relation. The identifier of the
    // last relation remains stored, but can't be accepted because no object is chosen.
    if (!pRelacion || pRelacion == m_pMOTabla)
        return;
    (EsDePlurales() ? m_idHistorico : m_idCampo) = pRelacion->GetIdentificador();
    QList<VCMapObjeto const *> objetos;
    // The objects must list the table at the far end of the relation: the plural table of a
    // historical link, or the table to which a pointer field points.
    m_pCaja->GetAllObjetosAparcablesSegunOrigen(EMIOrigenDeDatos::Lista, EsDePlurales() ? GetIDTablaHistorico(pRelacion) : GetIDTablaEnlazada(pRelacion),
                                                objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
        if (pObjeto->TieneEstilo(VCMapObjeto::Privado))
            continue;
        QString szIcono;
        pObjeto->GetMapInfoMimeSourceIcos(szIcono, 0);
        auto *pItem = new QTreeWidgetItem(m_pObjetos, {pObjeto->GetNombre()});
        pItem->setIcon(0, QIcon(szIcono));
        pItem->setData(0, Qt::UserRole, QVariant::fromValue(pObjeto));
    }
    m_pObjetos->setCurrentItem(m_pObjetos->topLevelItem(0));
}

void VCNaveganteDlg::onObjetoPVCCurrentItemChanged(QTreeWidgetItem *pActual)
{
    // Keeps m_pMOPVC and the button in step: the dialog can be accepted exactly while an object is
    // chosen.
    m_pMOPVC = pActual ? pActual->data(0, Qt::UserRole).value<VCMapObjeto const *>() : nullptr;
    m_pAceptar->setEnabled(m_pMOPVC);
}

void VCNaveganteDlg::onObjetoPVCItemActivated()
{
    if (m_pMOPVC)
        accept();
}
