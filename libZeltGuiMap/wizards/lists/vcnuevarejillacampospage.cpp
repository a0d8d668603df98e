/*
 * Lets the user choose fields in a tree and turns them into the columns of a grid. The list of
 * chosen fields holds all the state: each item keeps the path, the formula text, the field and the
 * column title. The tree model looks into that list to block fields already chosen, so the tree is
 * repainted when the list changes. Additions pass through GetVisible() and Anade(), and
 * ModificaMapInfo() reads the list from top to bottom to rebuild the columns.
 */
#include "vcnuevarejillacampospage.h"
#include "browse/pickers/vccampostreemodel.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/genericos.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "formula/vcformula.h"
#include "model/vcmapobjeto.h"
#include "properties/sheet/valorpropiedad.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include <QApplication>
#include <QBoxLayout>
#include <QLabel>
#include <QListWidget>
#include <QStyleOptionHeader>
#include <QToolButton>

// Qt::UserRole itself holds the pointer to the field, so the title needs a role of its own.
static constexpr int RolTitulo = Qt::UserRole + 1;

namespace {
// Fields can't be chosen twice. Compares their paths, because two links may lead to the
// same table, and so to the same fields.
class VCCamposTreeModelPrivate : public VCCamposTreeModel
{
public:
    VCCamposTreeModelPrivate(QListWidget *pElegidos, QObject *pParent) : VCCamposTreeModel(pParent), m_pElegidos(pElegidos) {}

    Qt::ItemFlags flags(QModelIndex const &index) const override
    {
        // Anade() writes the item's text with the same getIdCampo(index, false). If the two calls
        // differed, chosen fields would not be found.
        const bool bElegido = !m_pElegidos->findItems(QString::fromLatin1(getIdCampo(index, false)), Qt::MatchExactly).isEmpty();
        // A chosen field with children stays enabled, so that its branch can still be used, but it
        // can't be selected. Anade() relies on the missing ItemIsSelectable to refuse duplicates.
        return !bElegido ? Qt::ItemIsEnabled | Qt::ItemIsSelectable : hasChildren(index) ? Qt::ItemIsEnabled : Qt::NoItemFlags;
    }

private:
    QListWidget *m_pElegidos;
};
}

// The model receives m_pElegidos, so that member must stay declared before m_pCampos: members are
// initialized in the order of their declaration.
VCNuevaRejillaCamposPage::VCNuevaRejillaCamposPage(VCMapObjeto const *pTabla, QWidget *pParent)
    : QWidget(pParent), m_pElegidos(new QListWidget), m_pArbol(new VCTreeView), m_pCampos(new VCCamposTreeModelPrivate(m_pElegidos, this))
{
    using R = VCGestorRecursos;
    using P = VCNuevaRejillaCamposPage;
    m_pArbol->setModel(m_pCampos);
    // The view needs its model before this, because it can only expand indexes of the model it
    // shows.
    m_pArbol->expand(m_pCampos->setMapTabla(pTabla));
    m_pArbol->setColumnWidth(0, 260);
    m_pArbol->setExpandsOnDoubleClick(false);                // a double click chooses a field
    m_pArbol->setSelectionMode(QAbstractItemView::ExtendedSelection);
    m_pElegidos->setSelectionMode(QAbstractItemView::ExtendedSelection);
    // The slot ignores the activated index and adds the whole selection, as the button does.
    connect(m_pArbol, &QAbstractItemView::activated, this, &P::AddSelectedItem);

    // The type of slot is left open because the calls below pass both member functions and
    // lambdas.
    const auto boton = [this](QBoxLayout *pEn, R::EIdIcono eIcono, QString const &szTexto, auto slot) {
        auto *pBoton = new QToolButton;
        pBoton->setIcon(GetGestorRecursos()->GetIcono(eIcono));
        pBoton->setText(szTexto);
        pBoton->setToolTip(szTexto);
        connect(pBoton, &QAbstractButton::clicked, this, slot);
        pEn->addWidget(pBoton);
    };
    auto *pBotones = new QHBoxLayout, *pAbajo = new QHBoxLayout;
    pBotones->addStretch();
    boton(pBotones, R::tg_moverabajo, tr("Añadir"), &P::AddSelectedItem);
    boton(pBotones, R::tg_moverarriba, tr("Quitar"), &P::DelSelectedItem);
    boton(pBotones, R::tg_moverabajotodos, tr("Añadir todos"), &P::AddAllItems);
    boton(pBotones, R::tg_moverarribatodos, tr("Quitar todos"), &P::DelAllItems);
    pBotones->addStretch();
    auto *pOrden = new QVBoxLayout;
    boton(pOrden, R::tg_arrow_up, tr("Subir"), [this] { Mueve(-1); });
    boton(pOrden, R::tg_arrow_down, tr("Bajar"), [this] { Mueve(1); });
    pOrden->addStretch();
    pAbajo->addLayout(pOrden);
    pAbajo->addWidget(m_pElegidos);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(tr("Campos disponibles:")));
    pLayout->addWidget(m_pArbol, 3);
    pLayout->addLayout(pBotones);
    pLayout->addLayout(pAbajo, 2);
}

void VCNuevaRejillaCamposPage::Anade(QModelIndex const &index)
{
    VCMapObjeto const *pCampo = m_pCampos->getMapObjeto(index);
    // Ignores nodes that aren't fields and fields already in the list. The flags are worked out
    // from the list at each call, so a field added earlier in the same loop is refused too.
    if (!pCampo || pCampo->GetTipo() != EMITipoMapObjeto::Campo || !(index.flags() & Qt::ItemIsSelectable))
        return;
    // Passing the list as parent appends the item at once, and the list owns it.
    auto *pItem = new QListWidgetItem(index.data(Qt::DecorationRole).value<QIcon>(),
                                      QString::fromLatin1(m_pCampos->getIdCampo(index, false)), m_pElegidos);
    // This is data, not only help: ModificaMapInfo() builds the column's formula from the tooltip.
    pItem->setToolTip(QString::fromLatin1(m_pCampos->getIdCampo(index, true)));
    // Only the pointer is stored, so the field must exist as long as the item. GetMapObjetoCampo()
    // gives it back as const.
    pItem->setData(Qt::UserRole, QVariant::fromValue<void *>(const_cast<VCMapObjeto *>(pCampo)));
    // A name field under a link takes the link's names as its title. One directly under the table
    // has no field as parent and keeps its own.
    VCMapObjeto const *pEnlace = EsCampoNombre(pCampo) ? m_pCampos->getMapObjeto(index.parent()) : nullptr;
    const bool bDeMaestro = pEnlace && pEnlace->GetTipo() == EMITipoMapObjeto::Campo;        // for the title "Cliente", not "Nombre"
    pItem->setData(RolTitulo, QVariant::fromValue((bDeMaestro ? pEnlace : pCampo)->GetNombres()));
}

// For a link to a master returns the master's name field, as forms do.
QModelIndex VCNuevaRejillaCamposPage::GetVisible(QModelIndex const &index) const
{
    VCMapObjeto const *pCampo = m_pCampos->getMapObjeto(index);
    if (!pCampo || pCampo->GetTipo() != EMITipoMapObjeto::Campo || GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Maestro)
        return index;
    for (int n = 0; n < m_pCampos->rowCount(index); n++) {
        VCMapObjeto const *pHijo = m_pCampos->getMapObjeto(m_pCampos->index(n, 0, index));
        if (pHijo && pHijo->GetTipo() == EMITipoMapObjeto::Campo && EsCampoNombre(pHijo))
            return m_pCampos->index(n, 0, index);
    }
    // A master without a name field among its children is represented by the link itself.
    return index;
}

void VCNuevaRejillaCamposPage::AddSelectedItem()
{
    // selectedRows() returns a list of its own, so the loop doesn't depend on what happens to the
    // selection meanwhile.
    for (QModelIndex const &index : m_pArbol->selectionModel()->selectedRows())
        Anade(GetVisible(index));
    // The added rows can no longer be selected, so the selection is dropped. The repaint makes the
    // view ask flags() again.
    m_pArbol->clearSelection();
    m_pArbol->viewport()->update();
}

void VCNuevaRejillaCamposPage::AddAllItems()
{
    // Starting from an empty list makes the columns follow the table's order, and flags() no
    // longer refuses the fields chosen before.
    DelAllItems();
    const QModelIndex tabla = m_pCampos->GetIndexTabla();
    // Without a table the index is invalid and the list stays empty. The repaint requested by
    // DelAllItems() comes after this loop, because update() only schedules it.
    for (int n = 0; tabla.isValid() && n < m_pCampos->rowCount(tabla); n++)
        Anade(GetVisible(m_pCampos->index(n, 0, tabla)));
}

void VCNuevaRejillaCamposPage::DelSelectedItem()
{
    // Deleting a QListWidgetItem also takes it out of its list.
    qDeleteAll(m_pElegidos->selectedItems());
    m_pArbol->viewport()->update();
}

void VCNuevaRejillaCamposPage::DelAllItems()
{
    m_pElegidos->clear();
    m_pArbol->viewport()->update();
}

void VCNuevaRejillaCamposPage::Mueve(int nLugares)
{
    const int nDesde = m_pElegidos->currentRow(), nHasta = nDesde + nLugares;
    // item() returns null outside the list, which stops a move up from row 0 (to -1) or, with
    // three rows, down from row 2 (to 3).
    if (nDesde < 0 || !m_pElegidos->item(nHasta))
        return;
    // The item is taken out before it is inserted, so nHasta counts in the shortened list. Moving
    // B down in A, B, C leaves A, C, and inserting at 2 gives A, C, B.
    m_pElegidos->insertItem(nHasta, m_pElegidos->takeItem(nDesde));
    // Selects the moved item again, so that repeated clicks keep moving the same one.
    m_pElegidos->setCurrentRow(nHasta, QItemSelectionModel::ClearAndSelect);
}

VCMapObjeto const *VCNuevaRejillaCamposPage::GetMapObjetoCampo(int nLugar) const
{
    QListWidgetItem const *pItem = m_pElegidos->item(nLugar);
    return pItem ? static_cast<VCMapObjeto const *>(pItem->data(Qt::UserRole).value<void *>()) : nullptr;
}

// Returns a width that is also enough for the heading, which is bold while a row is selected.
static quint16 GetAnchoDeColumnaNueva(VCMapObjeto *pColumna)
{
    QFont fuente = GetFuenteCabeceraColumna(pColumna).getFont();
    fuente.setBold(true);
    QStyleOptionHeader cabecera;
    cabecera.text = pColumna->GetNombre();
    cabecera.fontMetrics = QFontMetrics(fuente);
    // Reserves room for the sort arrow, even though the new column isn't sorted.
    cabecera.sortIndicator = QStyleOptionHeader::SortUp;
    return quint16(qMax(CalculaAnchoContenidoColumna(pColumna),
                        QApplication::style()->sizeFromContents(QStyle::CT_HeaderSection, &cabecera, QSize()).width()));
}

void VCNuevaRejillaCamposPage::ModificaMapInfo(VCMapObjeto *pRejilla) const
{
    SetAltoCabeceraRejilla(pRejilla, 0);
    SetAltoCuerpoRejilla(pRejilla, 0);
    SetModoVerCabecerasRejilla(pRejilla, EMIModoVerCabecerasRejilla::Horizontal);
    // Runs backwards so that a deletion doesn't shift the columns still to be deleted: with three
    // columns, n is 2, 1, 0.
    for (int n = NumeroColumnasRejilla(pRejilla); n-- > 0;)
        pRejilla->DeleteObjeto(GetColumnaRejilla(pRejilla, n));
    for (int n = 0; n < m_pElegidos->count(); n++) {
        VCMapObjeto const *pCampo = GetMapObjetoCampo(n);
        VCMapObjeto *pColumna = pRejilla->NewObjeto(EMITipoMapObjeto::Columna);
        pColumna->SetNombres(m_pElegidos->item(n)->data(RolTitulo).value<VCStringsMapIdiomas>());
        SetContenidoCuerpoColumna(pColumna, VCFormula(m_pElegidos->item(n)->toolTip()));
        // Must come after SetNombres(), because the heading is measured with the column's name.
        SetAnchoColumna(pColumna, GetAnchoDeColumnaNueva(pColumna));
        if (GetTipoCampo(pCampo) == EMITipoCampo::Numerico || GetTipoCampo(pCampo) == EMITipoCampo::FormulaNumerica) {
            SetAlineamientoHorizontalTextoCabecera(pColumna, EMIAlineacionHorizontalGeneric::Centrado);
            SetAlineamientoHorizontalTextoCuerpo(pColumna, EMIAlineacionHorizontalGeneric::Derecha);
            // A numeric field without decimals, such as a count or a code, is aligned to the right
            // but keeps its number format.
            if (GetDecimalesCampo(pCampo) > 0)               // probably an amount
                SetFormatoNumericoCuerpoColumna(pColumna, EMITipoFormatoNumerico::Local);
        }
        SetAlineamientoVerticalTextoCabecera(pColumna, EMIAlineacionVerticalGeneric::Centrado);
        SetAlineamientoVerticalTextoCuerpo(pColumna, EMIAlineacionVerticalGeneric::Centrado);
    }
}
