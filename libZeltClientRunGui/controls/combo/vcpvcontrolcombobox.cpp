/*
 * Shows the records of a list in a combo box and keeps the list's current row equal to the shown
 * entry. The box reads its entries from the model of the base class, which Init() fills before it
 * sets appearance, menu and toolbar. A change of entry, by the user or by code, arrives in
 * onSelectChanged(), which stores the row and then informs others.
 */
#include "vcpvcontrolcombobox.h"
#include "catalogue/lists/combobox.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "shell/itemviews/vcdragcombobox.h"
#include "controls/models/vclistpromodel.h"
#include "shell/menus/vcmenulistas.h"
#include <QAction>
#include <QListView>

// Keeps Qt from measuring, and so from reading, all entries of long lists. It would do this for the width of the
// box, and for popups in the style of a menu.
static void AligeraCombo(QComboBox *pCombo)
{
    // Exactly 1000 entries are still measured, 1001 are not. The minimum length set below also
    // marks the box as done, so later resets return here at once, and the settings stay if the
    // list becomes short again.
    constexpr int nMuchas = 1000;
    if (pCombo->count() <= nMuchas || pCombo->minimumContentsLength())
        return;
    pCombo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    pCombo->setMinimumContentsLength(30);
    pCombo->setStyleSheet(QStringLiteral("QComboBox { combobox-popup: 0 }"));
    // Needs the list view that a QComboBox has by default. With uniform sizes it measures one
    // entry instead of all.
    static_cast<QListView *>(pCombo->view())->setUniformItemSizes(true);
}

VCPVControlComboBox::VCPVControlComboBox(QWidget *pParent)
    : VCPVControlListPro(DataViewComboView, pParent)
    , m_pCombo(new VCDragComboBox(this))
{
    // Connected before setModel(), because Qt calls slots in the order of connection: at a reset
    // the limits are in place before the box itself reacts and measures.
    connect(m_pModelo.get(), &QAbstractItemModel::modelReset, m_pCombo, [this] { AligeraCombo(m_pCombo); });
    m_pCombo->setModel(m_pModelo.get());
    m_pCombo->installEventFilter(this);
    connect(m_pCombo, QOverload<int>::of(&QComboBox::currentIndexChanged), this, &VCPVControlComboBox::onSelectChanged);
    connect(m_pCombo, QOverload<int>::of(&QComboBox::activated), this, &VCPVControlComboBox::onItemActivated);
    SetMainWidget(m_pCombo);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Maximum);
}

VCPVControlComboBox::~VCPVControlComboBox()
{
    // Destroying the box may still change its index. Without this, the slots of an object that is
    // already being destroyed would run.
    m_pCombo->disconnect(this);
    delete m_pCombo;                                      // before the model that it shows
}

bool VCPVControlComboBox::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    InitModelo(pProcesador, GetFormulaContenidoComboBox(pObjeto), GetCampoIconoComboBox(pObjeto));
    if (!EmpiezaInit())
        return false;
    PonAspecto(m_pCombo, GetFuenteComboBox(pObjeto), GetColorTextComboBox(pObjeto), GetMapDibujoIconoVacioComboBox(pObjeto));
    m_pCombo->setIconSize(GetQtSizeIconoComboBox(pObjeto));
    // The first record becomes the current one; in an empty list there is none.
    SetCurrentPundir(0);
    SetFormularios(GetFormularioAltaComboBox(pObjeto), GetFormularioModificacionComboBox(pObjeto), GetFormularioBajaComboBox(pObjeto));
    if (auto *pMenu = qobject_cast<VCMenuListas *>(PonMenuDeObjeto(m_pCombo, GetTipoDeMenupopupComboBox(pObjeto), GetMenupopupComboBox(pObjeto)))) {
        for (const int nAccion : {VCMenuListas::eAccionAlta, VCMenuListas::eAccionBaja})
            pMenu->GetAction(nAccion)->setShortcuts(QList<QKeySequence>());  // combo boxes have no such keys
    }
    PonToolbarDeObjeto(GetToolbarComboBox(pObjeto), GetPosicionToolbarComboBox(pObjeto));
    // Comes after font, icon size and toolbar, as these may change the size hint.
    setMaximumHeight(sizeHint().height());
    TerminaInit(int(GetTimerComboBox(pObjeto)));
    return true;
}

QWidget *VCPVControlComboBox::GetWidgetMain() { return m_pCombo; }
int VCPVControlComboBox::GetFilaActual() const { return m_pCombo->currentIndex(); }
VCFicha *VCPVControlComboBox::GetFichaAtPoint(QPoint const &) { return m_pModelo->GetFichaAt(m_pModelo->index(GetFilaActual(), 0)); }
void VCPVControlComboBox::showPopup() { m_pCombo->showPopup(); }
void VCPVControlComboBox::hidePopup() { m_pCombo->hidePopup(); }

void VCPVControlComboBox::SetCurrentPundir(unsigned int nPosicion)
{
    // A position beyond the end, or -1 converted to unsigned, shows no entry. PonFilaActual() is
    // called here too because the box emits no signal when its index stays the same, for example 0
    // again after other records were loaded.
    const int nFila = nPosicion < unsigned(m_pModelo->rowCount()) ? int(nPosicion) : -1;
    m_pCombo->setCurrentIndex(nFila);
    PonFilaActual(nFila);
}

void VCPVControlComboBox::onSelectChanged(int nFila)
{
    // The row is stored before the signals, so that receivers already find the new current record.
    // The indexes in currentChanged are invalid; receivers must ask for the row.
    PonFilaActual(nFila);
    emitSignalCurrentChanged(m_pCombo, nFila);
    emit currentChanged(QModelIndex(), QModelIndex());
}

// Choosing an entry makes it the current one, but doesn't open its form. The menu does that.
void VCPVControlComboBox::onItemActivated()
{
    emitSignalItemActivated(m_pCombo, QModelIndex());
    emit activated(QModelIndex());
}
