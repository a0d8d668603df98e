/*
 * Shows a list in a QML page and keeps the page's view, the selected row of the model and the
 * listeners in step. Init() gives the model its processor, publishes the models and loads the
 * page, and ConectaVista() then connects the view. A selection in the page arrives at
 * onSelectChanged(). One made by the program goes through MuestraActual(), which moves the view
 * and announces the record if it is another one. Auxiliary models are either shared by the whole
 * list or created per record when the page requests them.
 */
#include "vcpvcontrollistaqml.h"
#include "catalogue/auxmodel.h"
#include "catalogue/genericos.h"
#include "catalogue/lists/pvclistaqml.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "vcpaginaqml.h"
#include "vqmllistmodel.h"
#include <QQuickItem>
#include <QScopedValueRollback>

VCPVControlListaQML::VCPVControlListaQML(QWidget *pParent)
    : VCPVControlListPro(DataViewQmlList, new VQmlListModel, pParent)
    , m_pPagina(std::make_unique<VCPaginaQML>(this))
{
    // The main model doesn't come from CreaAuxModel(), which does this for the others, so it is
    // connected here.
    m_pPagina->Atiende(GetModelo());
    connect(GetModelo(), &QAbstractItemModel::modelAboutToBeReset, this, &VCPVControlListaQML::onResetKorlanModel);
    // This signal comes before the removal, while GetItem() can still tell which records the rows
    // hold.
    connect(GetModelo(), &QAbstractItemModel::rowsAboutToBeRemoved, this, &VCPVControlListaQML::onRowsRemovedKorlanModel);
}

VCPVControlListaQML::~VCPVControlListaQML()
{
    // The view and the model can still send signals while the page is deleted, and their slots
    // must not run in a control that is being destroyed.
    if (m_pVista)
        m_pVista->disconnect(this);
    m_pModelo->disconnect(this);
    m_pPagina.reset();
}

// The cast is valid because the constructor passes a VQmlListModel to the base class.
VQmlListModel *VCPVControlListaQML::GetModelo() const { return static_cast<VQmlListModel *>(m_pModelo.get()); }
QWidget *VCPVControlListaQML::GetWidgetMain() { return m_pPagina ? m_pPagina->GetWidget() : nullptr; }

bool VCPVControlListaQML::Init(VCProcesadorListaClient *pProcesador)
{
    const QPointer<VCPVControl> este(this);
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    GetModelo()->Init(pProcesador);
    m_pPagina->Prepara();
    if (!EmpiezaInit() || !este)
        return false;
    // Without a valid row the model starts at row 0.
    GetModelo()->SetIndexSelect(qMax(GetFilaActual(), 0));
    InitAuxModels();
    m_pPagina->Publica(QStringLiteral("theListModel"), GetModelo());
    SetMainWidget(GetWidgetMain(), 0, m_pPagina->Carga(GetPathFileScriptPVCListaQML(pObjeto), GetResizeModeListaQML(pObjeto)));
    ConectaVista();
    SetFormularios(GetFormularioAltaPVCListaQML(pObjeto), GetFormularioModificacionPVCListaQML(pObjeto), GetFormularioBajaPVCListaQML(pObjeto));
    PonMenuDeObjeto(GetWidgetMain(), GetTipoDeMenupopupPVCListaQML(pObjeto), GetMenupopupPVCListaQML(pObjeto));
    PonToolbarDeObjeto(GetToolbarPVCListaQML(pObjeto), GetPosicionToolbarPVCListaQML(pObjeto));
    TerminaInit(int(GetTimerPVCListaQML(pObjeto)));
    if (este && GetFilaActual() >= 0)
        onSelectChanged(GetFilaActual());
    return este;
}

void VCPVControlListaQML::ConectaVista()
{
    // The root is null if the page failed to load. findChild() compares objectName, not the QML
    // id, and doesn't test the root itself. Without a view nothing is connected, and
    // MuestraActual() does nothing.
    QObject const *pRaiz = m_pPagina->GetWidget()->rootObject();
    m_pVista = pRaiz ? pRaiz->findChild<QObject *>(QStringLiteral("theListView")) : nullptr;
    if (!m_pVista)
        return;
    // Set before the signals are connected, so it doesn't count as a selection. Init() announces
    // the first record at its end, when menus and forms are ready.
    m_pVista->setProperty("currentIndex", GetFilaActual());
    // Both signals are optional for a page. Connecting to one that doesn't exist would fail with a
    // warning from Qt.
    const auto tiene = [this](char const *pszSenal) { return m_pVista->metaObject()->indexOfSignal(pszSenal) >= 0; };
    if (tiene("selectionChanged(int)"))
        connect(m_pVista, SIGNAL(selectionChanged(int)), this, SLOT(onSelectChanged(int)));
    if (tiene("itemActivated(int)"))
        connect(m_pVista, SIGNAL(itemActivated(int)), this, SLOT(onItemActivated(int)));
    connect(GetModelo(), &QAbstractItemModel::modelReset, this, &VCPVControlListaQML::MuestraActual);    // after the page's own handler
}

void VCPVControlListaQML::Refrescar()
{
    m_pPagina->Repinta();
    VCPVControlListPro::Refrescar();
}

void VCPVControlListaQML::onFichaModificada(unsigned int nDir)
{
    // Zero is not the position of a record, so MuestraActual() announces the current one even if
    // it is the same as before.
    m_nDirAvisada = 0;                                    // handlers must run again: related data may have changed
    ResetModel();
    SelectDir(nDir);
    emitSignalListaCambiada(CambioFicha);
}

// --- The current record ------------------------------------------------------------------------------------------------

int VCPVControlListaQML::GetFilaActual() const
{
    // The index can outlive its row: if it is 5 and the list shrinks to 3 records, the result is
    // -1, as for an empty list.
    const int nFila = GetModelo()->GetIndexSelect();
    return nFila < GetModelo()->Count() ? nFila : -1;
}

void VCPVControlListaQML::SetCurrentPundir(unsigned int nPosicion)
{
    GetModelo()->SetIndexSelect(int(nPosicion));
    MuestraActual();
}

// Marks the current record in the page. Commands use this record, so the user must see which one it is.
void VCPVControlListaQML::MuestraActual()
{
    if (!m_pVista)
        return;
    const int nFila = GetFilaActual();
    {
        // Setting currentIndex can make the view emit selectionChanged(). The flag makes
        // onSelectChanged() ignore it, as it isn't a choice by the user.
        const QScopedValueRollback<bool> mostrando(m_bMostrandoActual, true);
        m_pVista->setProperty("currentIndex", nFila);
        PonFilaActual(nFila);                             // the page may have changed it while it got currentIndex
    }
    // Compares records, not rows. If the current record moves from row 2 to row 3, nothing is
    // announced, but another record in row 2 is. This must stay outside the block above, because
    // onSelectChanged() returns at once while the flag is set.
    if (GetDirActual() != m_nDirAvisada)
        onSelectChanged(nFila);
}

void VCPVControlListaQML::onSelectChanged(int nCurrent)
{
    if (m_bMostrandoActual)
        return;
    const QPointer<VCPVControl> este(this);
    GetModelo()->SetIndexSelect(nCurrent);
    // Noted before the signals, so a handler that leads back to MuestraActual() doesn't announce
    // the same record again.
    m_nDirAvisada = GetDirActual();
    emitSignalCurrentChanged(GetWidgetMain(), nCurrent);
    if (este)
        emit currentChanged(QModelIndex(), QModelIndex());
    // Asks for the position again instead of using nCurrent, because a handler may have moved the
    // selection.
    if (este)
        CargarAllAuxModelsOnSelectChanged(GetCurrentPundir());
}

void VCPVControlListaQML::onItemActivated(int nSelect)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemActivated(GetWidgetMain(), m_pModelo->index(nSelect, 0));
    // In a list that serves to choose a record, activation opens no form and is only reported.
    if (este && !m_bElegir)
        onFormularioModificacionAtIndex(unsigned(nSelect));
    // The index is created again, since the form may have changed the model.
    if (este)
        emit activated(m_pModelo->index(nSelect, 0));
}

void VCPVControlListaQML::onItemClicked(QModelIndex const &index)
{
    // The first call runs handlers that may delete the control, so the signal is sent only if it
    // still exists. The double click works in the same way.
    const QPointer<VCPVControl> este(this);
    emitSignalItemClicked(GetWidgetMain(), index);
    if (este)
        emit itemClicked(index);
}

void VCPVControlListaQML::onItemDoubleClicked(QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    emitSignalItemDoubleClicked(GetWidgetMain(), index);
    if (este)
        emit itemDoubleClicked(index);
}

// --- Auxiliary models --------------------------------------------------------------------------------------------------

void VCPVControlListaQML::InitAuxModels()
{
    for (VCMapObjeto const *pAuxModel : m_pPagina->GetAuxModels()) {
        const QString szNombre = GetModelNameAuxModel(pAuxModel);
        // Only the definition is noted here. GetAuxModelFromArray() creates the models one by one,
        // so rows that the page doesn't request cost nothing.
        if (GetModoSincroAuxModel(pAuxModel) == EMIModoSincroAuxModel::UnModeloPorItem) {
            m_modelosPorFila.insert(szNombre, {pAuxModel, {}, {}});
            continue;
        }
        VQmlListModel *pModelo = m_modelos[szNombre] = m_pPagina->CreaAuxModel(pAuxModel);
        m_pPagina->Publica(szNombre, pModelo);
        // A process that starts from a record gets the first one of the list.
        if (GetModoSincroAuxModel(pAuxModel) == EMIModoSincroAuxModel::AlInicio)
            CargarAuxModel(pModelo, 0);
    }
}

void VCPVControlListaQML::CargarAuxModel(VQmlListModel *pModelo, unsigned int nPosicion)
{
    if (!pModelo)
        return;
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);      // no messages: runs for many rows
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = VCPaginaQML::GetCargador(pModelo)->GetOrigen(tabla);
    // A process for records of another table isn't run, and the model keeps its contents.
    if (!GetLista()->EsTuTablaOrigen(tabla))
        return;
    if (eOrigen != EMIOrigenDeDatos::Ficha) {
        m_pPagina->CargaAuxModel(pModelo, GetLista()->DuplicarProcesador());
    } else if (VCFicha const *pFicha = m_pModelo->GetFichaAt(m_pModelo->index(int(nPosicion), 0))) {
        VCProcesador *pDeFicha = GetLista()->CrearProcesadorFichaMismaTabla();
        // The process works on a copy, so the record of the list stays as it is when
        // CargaAuxModel() destroys this processor.
        pDeFicha->GetFicha()->CopyFrom(pFicha);
        m_pPagina->CargaAuxModel(pModelo, pDeFicha);
    } else {
        pModelo->Clear();                                 // otherwise it would show data of another record
    }
}

void VCPVControlListaQML::CargarAllAuxModelsOnSelectChanged(unsigned int nPosicion)
{
    const QPointer<VCPVControl> este(this);
    // values() returns a copy, so the loop doesn't depend on the map while processes run. The
    // control is tested before each model is touched, because its models are deleted with it.
    for (VQmlListModel *pModelo : m_modelos.values()) {
        if (este && GetModoSincroAuxModel(pModelo->GetLista()->m_pMOMain) == EMIModoSincroAuxModel::AlCambiarSeleccionado)
            CargarAuxModel(pModelo, nPosicion);
    }
}

// Notes that the page has requested the model of a record. If there are too many models, deletes the one whose last
// request is the oldest, unless a view shows it.
void VCPVControlListaQML::VCModelosPorFila::Pide(unsigned int nDir)
{
    constexpr int nGuardados = 256;
    // The list goes from the oldest request to the latest, and a repeated request moves to the
    // end. With 256 others noted, the first is taken out. If a view shows its model, it goes back
    // to the end, and the list grows to 257. Positions whose model is already gone are simply
    // dropped.
    pedidas.removeOne(nDir);
    if (pedidas.size() >= nGuardados) {
        const unsigned int nAntigua = pedidas.takeFirst();
        VQmlListModel *pModelo = porFicha.value(nAntigua);
        if (pModelo && pModelo->TieneVista())
            pedidas.append(nAntigua);
        else if (pModelo)
            porFicha.take(nAntigua)->deleteLater();
    }
    pedidas.append(nDir);
}

QObject *VCPVControlListaQML::GetAuxModelFromArray(QString const &szNameModel, int nIndex)
{
    const auto it = m_modelosPorFila.find(szNameModel);
    // Models are kept by record and not by row, so they stay correct when rows move. A row without
    // a record gives 0 and no model.
    const unsigned int nDir = unsigned(GetModelo()->GetItem(nIndex));
    if (it == m_modelosPorFila.end() || !nDir)
        return nullptr;
    it->Pide(nDir);
    if (VQmlListModel *pModelo = it->porFicha.value(nDir))
        return pModelo;
    // Stored before it is filled, so a second request during the process gets the same model
    // instead of starting another load. If the model is deleted meanwhile, the page gets null.
    const QPointer<VQmlListModel> pModelo = it->porFicha[nDir] = m_pPagina->CreaAuxModel(it->pAuxModel);
    CargarAuxModel(pModelo, unsigned(nIndex));
    return pModelo;
}

// deleteLater(): items of the page still show these models.
void VCPVControlListaQML::onResetKorlanModel()
{
    for (VCModelosPorFila &modelos : m_modelosPorFila) {
        // The map is emptied first, so later requests create new models. The noted positions stay,
        // and Pide() copes with those that have no model.
        for (VQmlListModel *pModelo : std::exchange(modelos.porFicha, {}))
            pModelo->deleteLater();
    }
}

void VCPVControlListaQML::onRowsRemovedKorlanModel(QModelIndex const &, int nInicio, int nFin)
{
    for (VCModelosPorFila &modelos : m_modelosPorFila) {
        for (int nFila = nInicio; nFila <= nFin; nFila++) {
            // take() gives null for records whose model was never requested.
            if (VQmlListModel *pModelo = modelos.porFicha.take(unsigned(GetModelo()->GetItem(nFila))))
                pModelo->deleteLater();
        }
    }
}
