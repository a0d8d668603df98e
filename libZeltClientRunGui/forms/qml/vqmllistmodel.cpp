/*
 * Serves a list of records to a QML page by calculating, for a row and a role, a formula of the
 * list's object. Init() sets up role names and formulas, then hands the list to InitBasico(). The
 * selected place is kept in the list's owner, as m_nDirActual, not in the model. Sort() and
 * SetFilter() both run through CambiaConActual(), which finds the current record again after the
 * change. Running a process or fetching a register first emits vaATrabajar.
 */
#include "vqmllistmodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/auxmodel.h"
#include "catalogue/data/userrole.h"
#include "catalogue/lists/pvclistaqml.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "script/procesosscript.h"
#include "script/records/vregister.h"
#include <QScopedValueRollback>
#include <QWidget>

VQmlListModel::VQmlListModel(QObject *pParent)
    : VCListProModel(pParent)
    , m_nombres(VCListProModel::roleNames())
{
}

// Defined here because unique_ptr can't delete the two classes that the header only declares.
VQmlListModel::~VQmlListModel() = default;

// Rebuilds names and formulas from nothing, so that no role of a former list remains. An object of
// another type than the two below gets just its user roles. Only pointers to the formulas are
// kept.
void VQmlListModel::Init(VCProcesadorListaClient *pLista)
{
    VCMapObjeto const *pObjeto = pLista->m_pMOMain;
    m_nombres = VCListProModel::roleNames();
    m_formulas.clear();
    if (pObjeto->GetTipo() == EMITipoMapObjeto::PVCListaQML) {
        m_formulas[Qt::DisplayRole] = &GetFormulaContenidoPVCListaQML(pObjeto);
        m_formulas[Qt::DecorationRole] = &GetFormulaUrlImagenPVCListaQML(pObjeto);
    } else if (pObjeto->GetTipo() == EMITipoMapObjeto::AuxModel) {
        m_formulas[Qt::DisplayRole] = &GetFormulaContenidoAuxModel(pObjeto);
        m_formulas[Qt::DecorationRole] = &GetFormulaUrlImagenAuxModel(pObjeto);
    }
    auto const *pRoles = pObjeto->GetSublista(EMITipoMapObjeto::UserRole);
    for (int i = 0; pRoles && i < pRoles->size(); i++) {
        // User roles are numbered by their place in the sublist: the third one (i = 2) gets 256 +
        // 1 + 2 = 259. Name and formula must share the number, as data() finds the formula by it.
        m_nombres[Qt::UserRole + 1 + i] = GetRoleNameUserRole(pRoles->at(i)).toLatin1();
        m_formulas[Qt::UserRole + 1 + i] = &GetFormulaUserRole(pRoles->at(i));
    }
    InitBasico(pLista);
}

void VQmlListModel::InitBasico(VCProcesadorListaClient *pLista)
{
    // The callback destroys the register before the processor it uses. GetRegisterAt() creates
    // both again on demand.
    TomaLista(pLista, [this] {
        m_pRegister.reset();
        m_pProcesadorFicha.reset();
    });
}

QVariant VQmlListModel::data(QModelIndex const &index, int nRole) const
{
    // No messages: pages read data while they scroll, and each record would report a lost server.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const VCMainSucursalRunData::SoloMuestra muestra;
    VCFormula const *pFormula = m_formulas.value(nRole);
    // An invalid QVariant means no such role, column or record; an empty formula gives an empty
    // text instead.
    if (!pFormula || index.column() != 0 || !GetFichaAt(index))
        return QVariant();
    return pFormula->IsEmpty() ? QString() : m_pLista->CalcularFormula(*pFormula).GetTexto();
}

// --- The list ----------------------------------------------------------------------------------------------------------

int VQmlListModel::GetIndexSelect() const { return m_pLista ? m_pLista->GetPropietario()->m_nDirActual : -1; }

void VQmlListModel::SetIndexSelect(int nIndex)
{
    // A place outside the list is stored as -1: with five records, 4 is kept but 5 becomes -1.
    if (m_pLista)
        m_pLista->GetPropietario()->m_nDirActual = nIndex >= 0 && nIndex < Count() ? nIndex : -1;
}

// Changes the list, and selects the current record again at its new place. Calls Reset() after the change, not around it: a
// progress dialog may cause pages to be painted meanwhile.
bool VQmlListModel::CambiaConActual(std::function<bool()> const &cambia)
{
    // The model may be deleted while a progress dialog runs. este is then null, and no member may
    // be touched any more.
    const QPointer<VQmlListModel> este(this);
    // Remembers the record, not its place, since the change may move it. 0 stands for no current
    // record.
    const unsigned int nDir = unsigned(GetItem(GetIndexSelect()));
    if (!m_pLista || !cambia() || !este)
        return false;
    SetIndexSelect(nDir ? Localiza(nDir) : -1);
    Reset();
    return true;
}

bool VQmlListModel::Sort(QString szIDCampo, bool bInvertirLista, bool bProgressDialog)
{
    return !szIDCampo.isEmpty() && CambiaConActual([&] {
        if (!m_pLista->Ordenar(szIDCampo, bProgressDialog, m_pLista->GetProcesadorPrincipal()->m_pWidgetEventos))
            return false;
        if (bInvertirLista)
            m_pLista->InvertirOrden();
        return true;
    });
}

bool VQmlListModel::SetFilter(QString szFormulaJS, bool bProgressDialog)
{
    VCFormula filtro;
    filtro.SetFormulaJavaScript(szFormulaJS);
    return CambiaConActual([&] {
        return m_pLista->Filtrar(filtro, bProgressDialog, m_pLista->GetProcesadorPrincipal()->m_pWidgetEventos);
    });
}

void VQmlListModel::RemoveAtIndex(int nIndex)
{
    if (RemoveAt(unsigned(nIndex)))
        SetIndexSelect(GetIndexSelect());                 // corrects the place if the last record was removed
}

void VQmlListModel::SetItemAt(int nIndex, int nDir)
{
    // The range is checked before the cast, as -1 would become 4294967295.
    if (nIndex >= 0 && nIndex < Count())
        Cambia(VCProcesadorLista::eSetDir, [=](VCProcesadorLista &lista) { lista.SetDirAt(unsigned(nIndex), unsigned(nDir)); });
}

// --- Records -----------------------------------------------------------------------------------------------------------

bool VQmlListModel::RunProcess(QString szIDProceso)
{
    emit vaATrabajar();
    VCIdentificadorRef proceso;
    proceso.SetID(szIDProceso);
    return EjecutaProcesoDesdeScript(m_pLista.get(), GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, proceso), szIDProceso);
}

bool VQmlListModel::runProcess(QString szIdRefProceso)
{
    emit vaATrabajar();
    return EjecutaProcesoDesdeScript(m_pLista.get(), szIdRefProceso);
}

// Reuses one register, so a call for another row changes the object that the page got earlier.
// Without bLocked, a register that already holds the row's record number is returned without
// another read.
QObject *VQmlListModel::GetRegisterAt(int nIndex, bool bLocked)
{
    if (!m_pLista)
        return nullptr;
    emit vaATrabajar();
    if (!m_pRegister) {
        m_pProcesadorFicha.reset(static_cast<VCProcesadorFicha *>(m_pLista->CrearProcesadorFichaMismaTabla()));
        m_pProcesadorFicha->SetProcesadorPadre(m_pLista.get());          // works in the transaction of the list
        m_pRegister = std::make_unique<VRegister>(m_pProcesadorFicha.get(), this);
    }
    VCFicha *pFicha = m_pRegister->GetFicha();
    const unsigned int nDir = unsigned(GetItem(nIndex)), nTransaccion = m_pLista->GetProcesadorPrincipal()->m_nTransaccion;
    int nError = VRegister::ErrorNone;
    if (nIndex < 0 || nIndex >= Count()) {
        pFicha->Init();
        nError = VRegister::ErrorTransUnknown;            // existing pages expect this error number
    } else if (bLocked) {                                 // locks the record even if it was already read
        if (!EnTransaccionDeScript(m_pLista.get(), [&] { return m_pLista->LockLeerEn(unsigned(nIndex), *pFicha, nTransaccion); }))
            nError = VRegister::ErrorReadLocking;
    } else if (pFicha->GetDir() != nDir && !pFicha->Leer(nDir)) {
        nError = VRegister::ErrorRead;
    }
    // Set on success too, which clears the error of a former call.
    m_pRegister->SetError(nError);
    return m_pRegister.get();
}
