/*
 * Shows one record in a QML page, which saves it itself through the published register.
 * InitBasico() prepares the page, creates the auxiliary models and the register, and then loads
 * the QML file, whose bindings need them. A save first passes through PuedeGuardar(), which locks
 * the record. When the form moves to another record or its content changes, PublicaFicha() updates
 * the page and forgets earlier typing. Unsaved typing is recognised by comparing the stored record
 * at the last edit with the present one.
 */
#include "vcpvcontrolformularioqml.h"
#include "catalogue/auxmodel.h"
#include "catalogue/forms/formularioqml.h"
#include "catalogue/genericos.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/maestroselegidos.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "script/records/vregister.h"
#include "vcpaginaqml.h"
#include "vqmllistmodel.h"
#include <QMessageBox>
#include <QVBoxLayout>

VCPVControlFormularioQML::VCPVControlFormularioQML(QWidget *pParent)
    : VCPVControlFicha(DataViewQmlForm, pParent)
    , m_pPagina(std::make_unique<VCPaginaQML>(this))
{
    // A hard lock lasts no longer than its transaction, whether the page ends it or the server
    // rolls it back.
    connect(m_pPagina.get(), &VCPaginaQML::transaccionTerminada, this, [this] { m_bBloqueoDuro = false; });
    connect(m_pPagina.get(), &VCPaginaQML::tecleado, this, [this] {
        // Keeps the stored version on which the user typed, not the typed text.
        // HayCambiosSinGuardar() compares it later.
        if (GetFicha())
            m_bufferAlTeclear = GetFicha()->m_pRegistro->GetBufferViejo();
    });
}

// The page goes while the other members still exist. reset() clears the pointer before it deletes,
// so GetWidgetMain() and sizeHint() give null and an empty size if they are called meanwhile.
VCPVControlFormularioQML::~VCPVControlFormularioQML() { m_pPagina.reset(); }

QWidget *VCPVControlFormularioQML::GetWidgetMain() { return m_pPagina ? m_pPagina->GetWidget() : nullptr; }
QSize VCPVControlFormularioQML::sizeHint() const { return m_pPagina ? m_pPagina->GetWidget()->sizeHint() : QSize(); }
// Without a stored record there is nothing to lock.
bool VCPVControlFormularioQML::DebeBloquear() const { return GetDir() && (GetTransaccionEnCurso() || TieneEstiloBloqueoDuro()); }

bool VCPVControlFormularioQML::InitBasico()
{
    // Handlers that run during the initialisation may delete the form, so this pointer is tested
    // before members are used again.
    const QPointer<VCPVControl> este(this);
    VCMapObjeto const *pObjeto = GetObjetoMain();
    m_pPagina->Prepara();
    if (!EmpiezaInit() || !este)
        return false;
    InitAuxModels();
    if (auto *pProcesador = qobject_cast<VCProcesadorFicha *>(m_pProcesador.get())) {
        m_pRegister = std::make_unique<VRegister>(pProcesador, this);
        // Each save through the register asks here first, and false stops it.
        m_pRegister->m_antesDeGuardar = [this] { return PuedeGuardar(); };
    }
    PublicaFicha();
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(GetWidgetMain(), 0, m_pPagina->Carga(GetPathFileScriptFormularioQML(pObjeto), GetResizeModeFormularioQML(pObjeto)));
    TerminaInit(int(GetTimerFormularioQML(pObjeto)));
    if (este)
        AvisaOtraFicha();
    return este;
}

// --- Record ------------------------------------------------------------------------------------------------------------

void VCPVControlFormularioQML::PublicaFicha()
{
    // Publishing the same object again makes the page evaluate its bindings on theRegisterIn,
    // which is how it shows another record.
    if (m_pRegister)
        m_pPagina->Publica(QStringLiteral("theRegisterIn"), m_pRegister.get());
    m_bufferAlTeclear.clear();
}

// Checks whether the record may be saved. What was typed is already in it. If it can't be locked, or others have changed
// it, the page shows it again, with the changes of both.
bool VCPVControlFormularioQML::PuedeGuardar()
{
    const QPointer<VCPVControl> este(this);
    const bool bBloqueada = AseguraBloqueo();
    if (!este)
        return false;
    // Locking may have opened a transaction. The processor and the models need its number before
    // the record is saved.
    m_pPagina->SigueTransaccion();
    if (!bBloqueada)
        PublicaFicha();
    return bBloqueada && EstanSusMaestros({GetFicha()}, GetTransaccionEnCurso());
}

bool VCPVControlFormularioQML::HayCambiosSinGuardar() const
{
    // A lent record belongs to the parent form, so its changes aren't reported here.
    if (!GetFicha() || m_bFichaPrestada || EstaRetenido())
        return false;
    // Typing counts while the stored record is still the one on which the user typed. If the user
    // typed on version A and the page saved it as B, the buffer holds A, the record gives B, and
    // nothing is unsaved.
    const bool bTecleado = !m_bufferAlTeclear.isEmpty() && m_bufferAlTeclear == GetFicha()->m_pRegistro->GetBufferViejo();
    // HaCambiadoFicha() is asked only for a stored record, so a new one counts as changed only
    // through typing.
    return bTecleado || (GetDir() && HaCambiadoFicha());
}

VCPVControl::ETrasFin VCPVControlFormularioQML::TerminaEdicion(EFin eFin)
{
    if (eFin == eFilas || !HayCambiosSinGuardar())
        return eNada;
    // Discards at once: a stored record is read again, while for a new one only the note of the
    // typing is cleared.
    if (eFin == eDescarta) {
        if (GetDir())
            m_bLecturaFallida = !GetFicha()->Leer(GetDir());
        PublicaFicha();
        return eDescartado;
    }
    // This case only asks for the state, so the user sees no question.
    if (eFin == eMira)
        return eSigue;
    const QPointer<VCPVControl> este(this);
    const QString szPregunta = tr("No se ha guardado lo escrito en %1. ¿Desea descartarlo?").arg(GetObjetoMain()->GetNombre());
    const auto eRespuesta = QMessageBox::question(this, GetGestorMensajes()->GetTitulo(), szPregunta, QMessageBox::Yes | QMessageBox::No, QMessageBox::No);
    // No is the default. The answer also counts as No if the form was deleted while the question
    // was open.
    return eRespuesta == QMessageBox::Yes && este ? eDescartado : eSigue;
}

bool VCPVControlFormularioQML::SetDir(unsigned int nDir)
{
    if (GetFicha() && !m_bFichaPrestada) {
        // If the present record can't be left, the form stays on it and nothing on the page
        // changes.
        if (!PuedeDejarFicha())
            return false;
        LeeFicha(nDir);
    }
    // Leaving the old record may have ended its transaction. The models and the page are updated
    // before AvisaOtraFicha(), so handlers find the new record in place.
    m_pPagina->SigueTransaccion();
    ResetModel();
    PublicaFicha();
    AvisaOtraFicha();
    return true;
}

void VCPVControlFormularioQML::ContenidoCambiado()
{
    PublicaFicha();
    VCPVControlFicha::ContenidoCambiado();
}

void VCPVControlFormularioQML::Refrescar() { m_pPagina->Repinta(); }

bool VCPVControlFormularioQML::beginTrans(QString szTitulo) { return m_pPagina->BeginTrans(szTitulo); }
bool VCPVControlFormularioQML::existTrans() { return m_pPagina->ExistTrans(); }
bool VCPVControlFormularioQML::commitTrans() { return m_pPagina->CommitTrans(); }
bool VCPVControlFormularioQML::rollbackTrans() { return m_pPagina->RollbackTrans(); }

// --- Auxiliary models --------------------------------------------------------------------------------------------------

void VCPVControlFormularioQML::InitAuxModels()
{
    for (VCMapObjeto const *pAuxModel : m_pPagina->GetAuxModels()) {
        const QString szNombre = GetModelNameAuxModel(pAuxModel);
        VQmlListModel *pModelo = m_modelos.value(szNombre);
        // Later calls come from ResetModel() and empty the same objects, so the page's references
        // to them stay valid. Models that don't load at the start remain empty until they are
        // requested.
        if (pModelo) {
            pModelo->Clear();
        } else {
            m_modelos[szNombre] = pModelo = m_pPagina->CreaAuxModel(pAuxModel);
            m_pPagina->Publica(szNombre, pModelo);
        }
        if (GetModoSincroAuxModel(pAuxModel) == EMIModoSincroAuxModel::AlInicio)
            CargarAuxModel(pModelo);
    }
}

void VCPVControlFormularioQML::ResetModel()
{
    if (!m_modelos.isEmpty())                             // false while the first handler runs: the models don't exist yet
        InitAuxModels();
}

void VCPVControlFormularioQML::CargarAuxModel(VQmlListModel *pModelo)
{
    if (!pModelo)
        return;
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = VCPaginaQML::GetCargador(pModelo)->GetOrigen(tabla);
    // A process without origin can run at any time. One that starts from a record needs a record
    // of its table in the form. In other cases the model keeps its contents.
    if (eOrigen == EMIOrigenDeDatos::Ninguno || (eOrigen == EMIOrigenDeDatos::Ficha && GetFicha() && m_pProcesador->EsTuTablaOrigen(tabla))) {
        auto *pDeFicha = qobject_cast<VCProcesadorFicha *>(m_pProcesador.get());
        // The process gets a duplicate because CargaAuxModel() destroys the processor that it
        // receives.
        m_pPagina->CargaAuxModel(pModelo, pDeFicha ? pDeFicha->DuplicarProcesadorConMismaFicha() : m_pProcesador->DuplicarProcesador());
    }
}
