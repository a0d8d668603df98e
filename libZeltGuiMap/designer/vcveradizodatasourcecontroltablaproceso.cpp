/*
 * Translates between the id of a model, which combines a table, a process and the order fields,
 * and the combo boxes that edit these parts. SetContenido splits the id and loads the widgets,
 * while m_bCargando holds back the notices. A choice by the user runs a slot that first adapts the
 * dependent combo boxes; then emitContenidoChanged reads all of them and sends the new id with the
 * name of the parent source. The table has to be selected before the order fields are loaded,
 * since their models take it from m_pComboTablas.
 */
#include "vcveradizodatasourcecontroltablaproceso.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/vccampostreemodel.h"
#include "designer/host/vcveradizodesigner.h"
#include "editviews/base/edicion.h"
#include "formula/vcformula.h"
#include "objetosdeinforme.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vctreeview.h"
#include <QGridLayout>
#include <QLabel>
#include <QScopedValueRollback>

using ControlTablaProceso = VCVERadizoDatasourceControlTablaProceso;

// Rows 0 to 2 hold the three combo boxes of the constructor. Six order fields take rows 3 to 8.
static constexpr int PrimeraFilaDeOrden = 3;
static constexpr int MaximoCamposDeOrden = 6;           // the user can't add more
// The user role holds the name of the parent source, so the id of its model needs a role of its
// own.
static constexpr int RolIdModeloPadre = Qt::UserRole + 1;

static VCCamposTreeModel *ModeloDeCampos(VCComboTree const *pCombo)
{
    // The cast holds because AddComboTreeOrdenacion gives each of these combo boxes a
    // VCCamposTreeModel.
    return static_cast<VCCamposTreeModel *>(pCombo->model());
}

// False for the empty entry and for the entry of the table itself.
static bool TieneCampoDeOrden(VCComboTree const *pCombo)
{
    return pCombo->chosenIndex.parent().isValid();
}

VCVERadizoDatasourceControlTablaProceso::VCVERadizoDatasourceControlTablaProceso(VCMapCaja const *pCaja, QWidget *pParent)
    : VCVERadizoDatasourceControl(pParent), m_pCaja(pCaja), m_pGrid(new QGridLayout(this))
{
    m_pComboTablas = AddCombo("comboTablas", VCVERadizoDatasourceControl::tr("Identificador para tabla de Korlan"),
                              &ControlTablaProceso::onComboTablasChanged);
    m_pComboItemModels = AddCombo("comboPadres", VCVERadizoDatasourceControl::tr("Padre del origen de datos"),
                                  &ControlTablaProceso::onComboItemModelsChanged);
    m_pComboProcesos = AddCombo("comboProcesos", VCVERadizoDatasourceControl::tr("Proceso del origen de datos"),
                                &ControlTablaProceso::onComboProcesosChanged);
    m_pGrid->setContentsMargins(0, 0, 0, 0);
    // An empty row below the order fields takes the spare height and keeps the others together at
    // the top.
    m_pGrid->setRowStretch(10, 1);
    m_pGrid->setColumnStretch(1, 1);
    CargaComboTablas();
}

QComboBox *VCVERadizoDatasourceControlTablaProceso::AddCombo(char const *pszNombre, QString const &szRotulo,
                                                             void (ControlTablaProceso::*alCambiar)(int))
{
    // Each row holds a label and a combo box, so the counts 0, 2 and 4 give rows 0, 1 and 2. This
    // must be read before the two widgets are added.
    const int nFila = m_pGrid->count() / 2;
    auto *pCombo = new QComboBox(this);
    pCombo->setObjectName(QLatin1String(pszNombre));
    pCombo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    m_pGrid->addWidget(new QLabel(szRotulo, this), nFila, 0);
    m_pGrid->addWidget(pCombo, nFila, 1);
    connect(pCombo, qOverload<int>(&QComboBox::currentIndexChanged), this, alCambiar);
    return pCombo;
}

void VCVERadizoDatasourceControlTablaProceso::CargaComboTablas()
{
    // Without a box the combo box stays empty, even without the entry for "none"; Elegido then
    // returns an empty string.
    if (!m_pCaja)
        return;
    ObjetosDeInforme::Lista tablas;
    m_pCaja->GetAllObjetos(EMITipoMapObjeto::Tabla, tablas);
    ObjetosDeInforme::CargaCombo(m_pComboTablas, VCVERadizoDatasourceControl::tr(".Ninguna"), tablas, QString());
    // The blocker in CargaCombo has ended, so sorting needs its own. The dot in ".Ninguna" sorts
    // before letters and digits, which keeps that entry above descriptors that begin with these.
    const QSignalBlocker callado(m_pComboTablas);
    m_pComboTablas->model()->sort(0);
}

void VCVERadizoDatasourceControlTablaProceso::CargaComboItemModels(QString const &szPadre)
{
    VCVERadizoDesigner::Fuentes fuentes;
    QString szEditada;
    if (VCVERadizoDesigner const *pDesigner = GetVERadizoDesigner()) {
        pDesigner->GetDataSourcesItemsModelsEnEdicion(fuentes);
        pDesigner->GetCurrentDataSourceEnEdicion(szEditada);
    }
    const QSignalBlocker callado(m_pComboItemModels);
    m_pComboItemModels->clear();
    m_pComboItemModels->addItem(VCVERadizoDatasourceControl::tr(".Ninguno"), QString());
    for (auto const &[szFuente, szIdModelo] : qAsConst(fuentes)) {
        // A source can't be its own parent, and a single source has no other to choose.
        if (fuentes.size() == 1 || szFuente == szEditada)
            continue;
        const QString szTabla = GetEstibador()->ObtenerIDLegible(ObjetosDeInforme::TablaDeModelo(szIdModelo));
        m_pComboItemModels->addItem(GetIconoTipo(EMITipoMapObjeto::Tabla), QStringLiteral("%1 [%2]").arg(szTabla, szFuente), szFuente);
        // The entry now carries the source name for emitContenidoChanged and the model id, from
        // which onComboItemModelsChanged gets the parent's table.
        m_pComboItemModels->setItemData(m_pComboItemModels->count() - 1, szIdModelo, RolIdModeloPadre);
    }
    ObjetosDeInforme::Elige(m_pComboItemModels, szPadre);
}

void VCVERadizoDatasourceControlTablaProceso::CargaComboProcesos(QString const &szTablaPadre, QString const &szProceso)
{
    // The processes offered are those for a record of the parent's table. Without a parent just
    // "none" remains, and the table can be chosen freely.
    ObjetosDeInforme::CargaCombo(m_pComboProcesos, VCVERadizoDatasourceControl::tr(".Ninguno"),
                                 ObjetosDeInforme::ProcesosDeFicha(m_pCaja, szTablaPadre), szProceso);
    m_pComboTablas->setEnabled(szTablaPadre.isEmpty());                // a child source has the table of its process
}

void VCVERadizoDatasourceControlTablaProceso::CargaCombosTreeOrdenacion(QString const &szOrden)
{
    // The lists are emptied as well as their widgets deleted, because AddComboTreeOrdenacion
    // derives the row and the label number from the list size.
    qDeleteAll(std::exchange(m_apCombosOrden, {}));
    qDeleteAll(std::exchange(m_apRotulosOrden, {}));
    // Splitting an empty string gives one empty part, so there is at least one combo box and
    // last() is valid. Two fields give two combo boxes and a spare one; six give no spare.
    const QStringList aszCampos = szOrden.split(QLatin1Char(','));
    for (QString const &szCampo : aszCampos) {
        VCComboTree *pCombo = AddComboTreeOrdenacion();
        // A field that the table doesn't have leaves the combo box on its first entry, and the
        // next notice omits it from the order.
        if (QModelIndex campo; ModeloDeCampos(pCombo)->GetIndexFromFormula(VCFormula(szCampo), campo)) {
            pCombo->chosenIndex = campo;
            pCombo->treeView->scrollTo(campo);
        }
    }
    if (!aszCampos.last().isEmpty() && m_apCombosOrden.size() < MaximoCamposDeOrden)
        AddComboTreeOrdenacion();
}

VCComboTree *VCVERadizoDatasourceControlTablaProceso::AddComboTreeOrdenacion()
{
    // Read before the append, so the first combo box goes to row 3; its label counts after the
    // append and shows 1.
    const int nFila = PrimeraFilaDeOrden + m_apCombosOrden.size();
    auto *pCombo = new VCComboTree(this);
    pCombo->parentsSelectable = true;
    pCombo->setModel(new VCCamposTreeModel(pCombo));
    PonTablaElegida(pCombo);
    connect(pCombo, &VCComboTree::modelIndexSelected, this, &ControlTablaProceso::onComboTreeOrdenacionChanged);
    m_apCombosOrden.append(pCombo);
    m_apRotulosOrden.append(new QLabel(VCVERadizoDatasourceControl::tr("Campo ordenación %1").arg(m_apCombosOrden.size()), this));
    m_pGrid->addWidget(m_apRotulosOrden.last(), nFila, 0);
    m_pGrid->addWidget(pCombo, nFila, 1);
    return pCombo;
}

void VCVERadizoDatasourceControlTablaProceso::PonTablaElegida(VCComboTree *pCombo) const
{
    ModeloDeCampos(pCombo)->setMapTabla(ObjetosDeInforme::Tabla(ObjetosDeInforme::Elegido(m_pComboTablas)), true, true);
    // The former index belongs to the fields of the previous table. The first top-level entry
    // isn't an order field, so changing the table clears the order.
    pCombo->chosenIndex = pCombo->model()->index(0, 0);
    pCombo->expandRootsOnPopup = true;
    pCombo->update();
}

void VCVERadizoDatasourceControlTablaProceso::SetContenido(QString const &szTablaProceso, QString const &szItemModelIdRelacion,
                                                           QString const &szDatasourceRelacion)
{
    // Elige can trigger onComboTablasChanged here, and without this flag half-loaded content would
    // be sent.
    const QScopedValueRollback cargando(m_bCargando, true);
    QString szTabla, szProceso, szOrden;
    VCVERadizoDesigner::DescomponerIdModelo(szTablaProceso, szTabla, szProceso, szOrden);
    ObjetosDeInforme::Elige(m_pComboTablas, szTabla);
    CargaComboItemModels(szDatasourceRelacion);
    CargaComboProcesos(ObjetosDeInforme::TablaDeModelo(szItemModelIdRelacion), szProceso);
    CargaCombosTreeOrdenacion(szOrden);
}

void VCVERadizoDatasourceControlTablaProceso::onComboTablasChanged(int)
{
    for (VCComboTree *pCombo : qAsConst(m_apCombosOrden))
        PonTablaElegida(pCombo);
    emitContenidoChanged();
}

void VCVERadizoDatasourceControlTablaProceso::onComboItemModelsChanged(int nIndex)
{
    const QString szIdModelo = m_pComboItemModels->itemData(nIndex, RolIdModeloPadre).toString();
    // The chosen process is kept if the new parent's table offers it too, otherwise "none" is
    // selected. CargaCombo is silent, so onComboProcesosChanged doesn't run.
    CargaComboProcesos(ObjetosDeInforme::TablaDeModelo(szIdModelo), ObjetosDeInforme::Elegido(m_pComboProcesos));
    emitContenidoChanged();
}

void VCVERadizoDatasourceControlTablaProceso::onComboProcesosChanged(int)
{
    if (const QString szProceso = ObjetosDeInforme::Elegido(m_pComboProcesos); !szProceso.isEmpty())
        ObjetosDeInforme::Elige(m_pComboTablas, ObjetosDeInforme::DestinoDeProceso(szProceso));
    emitContenidoChanged();
}

void VCVERadizoDatasourceControlTablaProceso::onComboTreeOrdenacionChanged(QModelIndex const &)
{
    // Keeps a spare combo box at the end: a field chosen in the third adds a fourth, but one
    // chosen in the sixth adds nothing.
    if (TieneCampoDeOrden(m_apCombosOrden.last()) && m_apCombosOrden.size() < MaximoCamposDeOrden)
        AddComboTreeOrdenacion();
    emitContenidoChanged();
}

void VCVERadizoDatasourceControlTablaProceso::emitContenidoChanged()
{
    if (m_bCargando)
        return;
    QStringList aszOrden;
    for (VCComboTree const *pCombo : qAsConst(m_apCombosOrden)) {
        // Gaps are skipped: a field, an empty entry and another field give two names with one
        // comma.
        if (TieneCampoDeOrden(pCombo))
            aszOrden.append(QString::fromLatin1(ModeloDeCampos(pCombo)->getIdCampo(pCombo->chosenIndex, true)));
    }
    QString szIdModelo;
    VCVERadizoDesigner::ComponerIdModelo(ObjetosDeInforme::Elegido(m_pComboTablas), ObjetosDeInforme::Elegido(m_pComboProcesos),
                                         aszOrden.join(QLatin1Char(',')), szIdModelo);
    emit contenidoChanged(szIdModelo, ObjetosDeInforme::Elegido(m_pComboItemModels));
}
