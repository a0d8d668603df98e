/*
 * Looks after the additional records that a form shows, changes and saves along with its own. They
 * come from pointer fields of the form's record, from processes or from extension tables.
 * InitFichasExtension makes them known to the formulas and notes which record each one shows.
 * RefrescarFichasExtensionPendientes later compares these notes and moves edited records that the
 * form has left to m_dejadas, from where GuardaDejadas saves them if the user agrees.
 * doAltaModificacionFichasExtension saves the others in two passes, before and after the main
 * record. Saving, listing and deleting also descend into embedded forms.
 */
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcgestormensajes.h"
#include "records/vcregistro.h"
#include "processes/vcprocesador.h"
#include "processes/vctransaccionexception.h"
#include "records/vcclientcalculador.h"
#include "records/vcclientficha.h"
#include "session/vcmotivofallo.h"
#include "shell/vcgestorrecursos.h"
#include "textorico.h"
#include "vcpvcontrolformulario.h"
#include <QIcon>
#include <QMenu>
#include <QScopeGuard>
#include <QSplitter>
#include <QStackedWidget>
#include <QTabBar>
#include <QTabWidget>
#include <QToolBox>
#include <QToolButton>

static QList<VCMapObjeto const *> GetExtensiones(VCMapObjeto const *pFormulario)
{
    QList<VCMapObjeto const *> extensiones;
    pFormulario->GetObjetos(EMITipoMapObjeto::FichaExtension, extensiones);
    return extensiones;
}

QList<VCMapObjeto const *> VCPVControlFormulario::GetExtensionesQueGuarda() const
{
    // Saving includes the extensions received from other forms, while InitFichasExtension and
    // GetBajasExtension look only at those that this form defines.
    return GetExtensiones(m_pProcesador->m_pMOMain) + m_extensionesRecibidas;
}

// Takes over the additional records of a form that a button has opened for the same record: this form saves them.
void VCPVControlFormulario::RecibeExtensiones(VCPVControlFormulario &otro)
{
    // Both forms must work on the very same object. Otherwise the pointer fields of the other form
    // would lead to masters of a different record.
    if (!GetFicha() || otro.GetFicha() != GetFicha())
        return;
    for (VCMapObjeto const *pExtension : otro.GetExtensionesQueGuarda()) {
        const bool bProceso = GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::Proceso;
        // If this form already has an entry for that process extension, it keeps its own and
        // doesn't take over the other.
        if (bProceso && m_mapFichasExtension.contains(pExtension->GetIdentificador()))
            continue;
        if (bProceso)
            m_mapFichasExtension.insert(pExtension->GetIdentificador(), otro.m_mapFichasExtension.value(pExtension->GetIdentificador()));
        if (!m_extensionesRecibidas.contains(pExtension))
            m_extensionesRecibidas.append(pExtension);
    }
    for (VCIdentificadorRef const &tabla : otro.m_mapFichasTablasExtension.keys())
        GetFichaExtensionParaTablaExtension(tabla);
}

// The initial values of a new record don't count as changes.
static void EmpiezaSinCambios(VCFicha *pFicha)
{
    // Makes the old buffer equal to the current one, so HaCambiado is false until something
    // departs from the initial values. A stored record isn't touched, as its differences are edits
    // that still have to be saved.
    if (pFicha && !pFicha->GetDir())
        pFicha->m_pRegistro->IgualaBuffers();
}

static bool HaCambiado(VCRegistro const &registro)
{
    // The second test is for object fields, such as texts and pictures, whose changes are tracked
    // apart from the buffer.
    return !registro.EsIgualAlViejo(registro.GetBuffer()) || registro.IsModifiedAlgunCampoObjeto();
}

static bool ExtiendeA(VCClientFicha const &ficha, VCClientFicha const *pPrincipal)
{
    VCMapObjeto const *pTabla = ficha.GetMapTabla();
    // True if the record's table is an extension of the table of pPrincipal. Without a main record
    // nothing is extended.
    return pPrincipal && GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension && GetMapTablaDatosPadre(pTabla) == pPrincipal->GetMapTabla();
}

// Returns true if saving must add this new record. A master must contain changes by the user. For an extension record, or
// one returned by a process, it is enough not to be empty.
static bool HayQueAnadir(VCMapObjeto const *pExtension, VCClientFicha const &ficha, VCClientFicha const *pPrincipal)
{
    VCRegistro const &registro = *ficha.m_pRegistro;
    // Example: a new client has only its initial country. It isn't empty, but HaCambiado is false
    // since EmpiezaSinCambios, so it isn't added. Once the user types a name, it is. The same
    // untouched record coming from a process would be added.
    return !registro.IsEmpty()
        && (GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::Proceso || ExtiendeA(ficha, pPrincipal) || HaCambiado(registro));
}

VCClientFicha *VCPVControlFormulario::GetFichaExtension(VCMapObjeto const *pExtension) const
{
    if (GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::Proceso)
        return m_mapFichasExtension.value(pExtension->GetIdentificador()).get();
    return GetMaestro(GetCampoPunteroFichaExtension(pExtension));
}

VCClientFicha *VCPVControlFormulario::GetMaestro(VCIdentificadorPrimario const &idCampo) const
{
    // The master belongs to the form's record, which hands it out; callers must not delete it.
    VCFicha *pMaestro = GetFicha() ? GetFicha()->GetFichaMaestro(idCampo) : nullptr;
    // Doesn't search for a new master that is being filled in: the pointer field can't lead to it yet.
    if (pMaestro && (pMaestro->GetDir() || !pMaestro->m_bContenidosIniciados)) {
        pMaestro = GetFicha()->TicarMaestroOrInitContenidosMaestro(idCampo);
        EmpiezaSinCambios(pMaestro);
    }
    return static_cast<VCClientFicha *>(pMaestro);
}

QList<VCPVControlFormulario *> VCPVControlFormulario::GetFormulariosHijos() const
{
    QList<VCPVControlFormulario *> hijos;
    // Covers forms embedded directly as a control and those that are pages of a container. Deeper
    // levels are reached because the callers call themselves for each child.
    for (QWidget *pWidget : m_aControles) {
        if (auto *pFormulario = qobject_cast<VCPVControlFormulario *>(pWidget))
            hijos.append(pFormulario);
        hijos += GetPaginas(pWidget);
    }
    return hijos;
}

QList<VCClientFicha *> VCPVControlFormulario::GetFichasExtension() const
{
    // A record that is reached in two ways is listed twice, as duplicates aren't removed.
    QList<VCClientFicha *> fichas;
    for (VCMapObjeto const *pExtension : GetExtensionesQueGuarda())
        if (VCClientFicha *pFicha = GetFichaExtension(pExtension))
            fichas.append(pFicha);
    fichas += m_mapFichasTablasExtension.values();
    for (VCPVControlFormulario const *pHijo : GetFormulariosHijos())
        fichas += pHijo->GetFichasExtension();
    return fichas;
}

// --- Reading -----------------------------------------------------------------------------------------------------------

// Runs the process and returns a copy of the record that it returns; null: none.
std::unique_ptr<VCClientFicha> VCPVControlFormulario::EjecutaProcesoExtension(VCMapObjeto const *pProceso)
{
    // The process works with the form's record. pProcesador goes away at the end of this method
    // and takes its output along, which is why a copy is returned.
    const VCProcesadorDestroyer pProcesador = CreaProcesadorDeProceso(pProceso, GetFicha());
    pProcesador->EjecutarProceso(pProceso, this, nullptr);
    VCFicha const *pSalida = pProcesador->m_pProcesadorSalida ? pProcesador->m_pProcesadorSalida->GetFicha() : nullptr;
    // An output that isn't a single record, such as a list, counts as none.
    if (!pSalida || pProcesador->m_pProcesadorSalida->m_eOrigen != EMIOrigenDeDatos::Ficha)
        return nullptr;
    auto pCopia = std::make_unique<VCClientFicha>(*static_cast<VCClientFicha const *>(pSalida));
    pCopia->CopyFrom(pSalida);
    // What the process has filled in isn't an edit by the user. A new record is saved all the same
    // if it isn't empty, as HayQueAnadir makes an exception for processes.
    EmpiezaSinCambios(pCopia.get());
    return pCopia;
}

void VCPVControlFormulario::InitFichasExtension()
{
    for (VCMapObjeto const *pExtension : GetExtensiones(GetObjetoMain())) {
        VCMapObjeto const *pProceso = GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::Proceso
            ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetIdProcesoFichaExtension(pExtension)) : nullptr;
        if (pProceso)
            m_mapFichasExtension.insert(pExtension->GetIdentificador(), EjecutaProcesoExtension(pProceso));
        if (VCClientFicha *pFicha = GetFichaExtension(pExtension)) {                     // formulas use the record by this identifier
            static_cast<VCClientCalculador *>(m_pProcesador->m_pCalculador.get())->AddFichaExtension(pExtension->GetIdentificador(), pFicha);
            // RefrescarFichasExtensionPendientes compares with this value and visits only the
            // extensions entered here.
            m_mapDirsExtension.insert(pExtension, pFicha->GetDir());
        }
    }
}

void VCPVControlFormulario::DeleteFichasExtension()
{
    m_mapDirsExtension.clear();
    m_mapFichasTablasExtension.clear();
    // The formulas must let go of the process records before clear() gives up the form's hold on
    // them. The maps cleared above own none of the main record's masters.
    for (VCIdentificadorPrimario const &id : m_mapFichasExtension.keys())
        static_cast<VCClientCalculador *>(m_pProcesador->m_pCalculador.get())->AddFichaExtension(id, nullptr);
    m_mapFichasExtension.clear();
}

void VCPVControlFormulario::RefrescarFichasExtensionPendientes()
{
    // Example: the user changes the phone number of client 12, and a copy goes into m_tecleadas.
    // Then he selects client 15. On the next call nDir is 15 but the copy belongs to 12, so it
    // moves to m_dejadas. The stored 12 becomes 15, and the controls of this record are
    // recalculated.
    for (auto it = m_mapDirsExtension.begin(); it != m_mapDirsExtension.end(); ++it) {
        VCClientFicha const *pFicha = GetFichaExtension(it.key());
        if (!pFicha)
            continue;
        const unsigned int nDir = pFicha->GetDir();
        // take() also removes the copy, so nothing remains if the user has undone his edits.
        std::shared_ptr<VCClientFicha> pTecleada = m_tecleadas.take(it.key());
        if (pTecleada && pTecleada->GetDir() != nDir)
            m_dejadas.append(std::move(pTecleada));
        // Changes that couldn't be saved for lack of permission aren't kept, as the user would be
        // asked about them in vain.
        if (HaCambiado(*pFicha->m_pRegistro) && PermiteCambiar(it.key())) {
            // A copy is needed because the object itself is reused for the next record that the
            // pointer field leads to.
            pTecleada = std::make_shared<VCClientFicha>(*pFicha);
            pTecleada->CopyFrom(pFicha);
            m_tecleadas.insert(it.key(), pTecleada);
        }
        if (std::exchange(*it, nDir) != nDir)
            onDirChangedFichaExtension_Aux(pFicha);
    }
}

void VCPVControlFormulario::onDirChangedFichaExtension_Aux(VCClientFicha const *pFicha)
{
    // Compares the record objects, not their contents, so embedded forms can be given the same
    // pointer.
    for (int i = 0; i < m_aControles.size(); i++) {
        if (GetControlPVC(i) && GetFichaDelControl(i) == pFicha)
            RecalculaControlPVC(i);
    }
    for (VCPVControlFormulario *pHijo : GetFormulariosHijos())
        pHijo->onDirChangedFichaExtension_Aux(pFicha);
}

// Reads the additional records again. Keeps the VCClientFicha objects, to which widgets and formulas refer.
void VCPVControlFormulario::ReinitFichasExtension()
{
    // The edits noted so far are dropped, and nobody is asked about them. Extensions received from
    // another form are forgotten as well.
    m_tecleadas.clear();
    m_dejadas.clear();
    m_extensionesRecibidas.clear();
    for (VCMapObjeto const *pExtension : GetExtensiones(GetObjetoMain())) {
        // For a pointer field this call already reads the master again. A process runs anew below,
        // but only if it returned a record before; if it now returns none, the old contents stay.
        VCClientFicha *pFicha = GetFichaExtension(pExtension);
        VCMapObjeto const *pProceso = pFicha && GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::Proceso
            ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetIdProcesoFichaExtension(pExtension)) : nullptr;
        if (const auto pNueva = pProceso ? EjecutaProcesoExtension(pProceso) : nullptr)
            pFicha->CopyFrom(pNueva.get());
    }
    for (auto it = m_mapFichasTablasExtension.begin(); it != m_mapFichasTablasExtension.end(); ++it)
        GetMaestro(GetFicha()->GetIdCampoPunteroParaTablaExtension(it.key()));
    populateMenuTablasExtension();
    EnDisabledSubFormulariosTablasExtension();
    for (VCPVControlFormulario *pHijo : GetFormulariosHijos())
        if (pHijo->EsSubformulario())
            pHijo->ReinitFichasExtension();
}

// Locks a record and reads it again, but keeps what the user has typed. Returns what
// others have saved meanwhile in the same fields.
static QString Toma(VCClientFicha &ficha, unsigned int nTransaccion)
{
    // Must be copied before LockLeer, which replaces the contents with those on the server.
    const VCRegistro tecleado(*ficha.m_pRegistro);
    {
        // The guard puts the typed values back however the block is left, also by an exception. If
        // nothing was typed, the fresh values stay.
        const auto repone = qScopeGuard([&] {
            if (HaCambiado(tecleado))
                *ficha.m_pRegistro = tecleado;
        });
        ficha.LockLeer(tecleado.m_nDir, nTransaccion);
    }
    QString szCambios;
    // Comes after the block, as the merge needs the typed values in the record again.
    if (HaCambiado(tecleado))
        ficha.MezclaCambiosDeOtros(&szCambios);
    return szCambios;
}

QString VCPVControlFormulario::OpenBloqueoDuroFichasExtension(unsigned int nTransaccion)
{
    QString szCambios;
    for (VCClientFicha *pFicha : GetFichasExtension())
        if (pFicha->GetDir())
            szCambios += Toma(*pFicha, nTransaccion);
    return szCambios;
}

// --- Saving and deleting, before or after the form's own record --------------------------------------------------------

bool VCPVControlFormulario::HayOperacionesFichasExtension(int nOperacion)
{
    for (VCMapObjeto const *pExtension : GetExtensionesQueGuarda()) {
        VCClientFicha const *pFicha = GetFichaExtension(pExtension);
        if (!pFicha)
            continue;
        VCRegistro const &registro = *pFicha->m_pRegistro;
        // The permission depends on two operations: the one on the main record and the one that
        // this record would need, which is an addition if m_nDir is 0 and a modification
        // otherwise.
        if (registro.m_nDir ? hayPermisoOperacionFichaExtension(pExtension, nOperacion, eModificacionPrincipal) && HaCambiado(registro)
                                 : hayPermisoOperacionFichaExtension(pExtension, nOperacion, eAltaPrincipal) && HayQueAnadir(pExtension, *pFicha, GetFicha()))
            return true;
    }
    for (VCClientFicha const *pFicha : qAsConst(m_mapFichasTablasExtension))
        if (pFicha->GetDir() && HaCambiado(*pFicha->m_pRegistro))                      // saving never adds new extension records
            return true;
    const QList<VCPVControlFormulario *> hijos = GetFormulariosHijos();
    return std::any_of(hijos.begin(), hijos.end(), [nOperacion](VCPVControlFormulario *p) { return p->HayOperacionesFichasExtension(nOperacion); });
}

bool VCPVControlFormulario::PermiteCambiar(VCMapObjeto const *pExtension) const
{
    if (GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::Proceso)
        return true;                                      // processes may use the changes
    VCClientFicha const *pFicha = GetFichaExtension(pExtension);
    // Applies the same pair of permissions as GuardaFichaExtension, but works out the main
    // operation itself: the form modifies if its record is stored and adds if not.
    return pFicha && hayPermisoOperacionFichaExtension(pExtension, GetDir() ? eModificacionPrincipal : eAltaPrincipal,
                                                       pFicha->GetDir() ? eModificacionPrincipal : eAltaPrincipal);
}

bool VCPVControlFormulario::HanCambiadoFichasExtension()
{
    const QList<VCClientFicha *> fichas = GetFichasExtension();
    const auto cambiada = [](VCClientFicha const *p) { return HaCambiado(*p->m_pRegistro); };
    // An edited record is required besides an operation to do, because
    // HayOperacionesFichasExtension is also true for a new process record that nobody has touched.
    // That alone must not count as a change.
    return !m_dejadas.isEmpty()
        || (std::any_of(fichas.begin(), fichas.end(), cambiada) && HayOperacionesFichasExtension(GetDir() ? eModificacionPrincipal : eAltaPrincipal));
}

// Saves changes of an additional record. Without a transaction they are merged with those of others. In a transaction,
// eCampoModificado is reported if others have changed the same fields.
static bool ModificaExtension(VCClientFicha &ficha, unsigned int nTransaccion)
{
    if (!nTransaccion)
        return ficha.ModificarNoAsegurada();
    // Toma locks the record and reads it again, so Modificar works on the current state. A
    // non-empty result means a conflict in the same field, and nothing is written.
    if (Toma(ficha, nTransaccion).isEmpty())
        return ficha.Modificar(nTransaccion);
    VCMotivoFallo::Anota(eCampoModificado);
    return false;
}

// Copies the code of the main record to its extension record. A new main record gets its code only when it is stored.
static void HeredaCodigo(VCClientFicha &ficha, VCClientFicha *pPrincipal)
{
    VCMapObjeto const *pTabla = ficha.GetMapTabla();
    if (!ExtiendeA(ficha, pPrincipal))
        return;
    const int nCodigo = GetNumeroCampoCodigo(pTabla), nCodigoPrincipal = GetNumeroCampoCodigo(pPrincipal->GetMapTabla());
    // A negative number means that the table has no code field.
    if (nCodigo < 0 || nCodigoPrincipal < 0)
        return;
    QString szCodigo;
    pPrincipal->m_pRegistro->GetCampo(nCodigoPrincipal, szCodigo);
    ficha.SetCampo(nCodigo, szCodigo);
}

// Asks whether to save changes in additional records that the form doesn't show any more. Example: in an order the user
// changes the client's phone number, and then selects another client.
bool VCPVControlFormulario::GuardaDejadas()
{
    // The embedded forms ask first. One refusal ends the whole process.
    for (VCPVControlFormulario *pHijo : GetFormulariosHijos()) {
        if (!pHijo->GuardaDejadas())
            return false;
    }
    const QPointer<VCPVControlFormulario> este(this);
    // A record leaves the list only when it has been saved or the user has declined. After Cancel
    // or a failure, it and the remaining ones are still there for the next attempt.
    while (!m_dejadas.isEmpty()) {
        // Holds the record itself, so it survives even if the form is closed while the question is
        // open.
        const std::shared_ptr<VCClientFicha> pFicha = m_dejadas.last();
        VCMapObjeto const *pTabla = pFicha->GetMapTabla();
        QString szNombre, szCambios;
        pFicha->m_pRegistro->GetCampoNombre(szNombre);
        for (int i = 0; i < NumeroCampos(pTabla); i++) {
            QString szValor;
            pFicha->m_pRegistro->GetCampo(i, szValor);
            // Lists just the changed fields with their new values, each on its own line, such as
            // "Phone: 123".
            if (pFicha->HaCambiado(i))
                szCambios += QStringLiteral("\n%1: %2").arg(GetCampo(pTabla, i)->GetNombre(), szValor);
        }
        const bool bAlta = !pFicha->GetDir();
        const QString szSingular = GetNombreSingularTabla(pTabla).GetCurrentString(true);
        const QString szPregunta = (bAlta ? tr("También ha empezado una ficha nueva de %1:").arg(szSingular)
                                          : tr("También ha cambiado la ficha de %1 \"%2\":").arg(szSingular, szNombre))
            + szCambios + QLatin1String("\n\n") + tr("¿Guardar esos cambios?");
        const auto eRespuesta = QMessageBox::question(this, GetGestorMensajes()->GetTitulo(), TalCual(szPregunta),
                                                      QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel);
        // The form may have been closed during the question. Whatever isn't Yes or No counts as
        // Cancel.
        if (!este || (eRespuesta != QMessageBox::Yes && eRespuesta != QMessageBox::No))
            return false;
        const QString szTitulo = (bAlta ? tr("Alta ficha %1") : VCPVControlFicha::tr("Modificación ficha %1")).arg(pTabla->GetNombre());
        const auto guarda = [&](unsigned int nTransaccion) { return bAlta ? pFicha->Agregar(nTransaccion) : ModificaExtension(*pFicha, nTransaccion); };
        // Is created before Guarda runs, because ModificaExtension notes its reason through
        // VCMotivoFallo while saving.
        VCMotivoFallo motivo;
        if (eRespuesta == QMessageBox::Yes && !Guarda(szTitulo, guarda)) {
            motivo.DejaDeOir();
            motivo.Avisa((bAlta ? tr("Error al dar alta de ficha de: %1") : tr("Error al modificar ficha de: %1")).arg(pTabla->GetNombre()),
                         motivo.Detalla({pFicha.get()}));
            return false;
        }
        m_dejadas.removeLast();
    }
    return true;
}

bool VCPVControlFormulario::GuardaFichaExtension(VCMapObjeto const *pExtension, VCClientFicha &ficha, int nOperacion)
{
    VCRegistro const &registro = *ficha.m_pRegistro;
    // Is fixed before saving: registro refers to the live record, and the choice between
    // SetMaestro and RenuevaMaestro below must still know what it was.
    const bool bAlta = !registro.m_nDir;
    if (!hayPermisoOperacionFichaExtension(pExtension, nOperacion, bAlta ? eAltaPrincipal : eModificacionPrincipal)
        || !(bAlta ? HayQueAnadir(pExtension, ficha, GetFicha()) : HaCambiado(registro)))
        return true;
    bool bOK = false;
    if (!bAlta) {
        bOK = ModificaExtension(ficha, GetTransaccionEnCurso());
    } else if (IniciarTransaccion(tr("Alta ficha %1").arg(ficha.GetMapTabla()->GetNombre()))) {
        // Works only if the main record has been stored by now, as its code is read here.
        HeredaCodigo(ficha, GetFicha());
        bOK = ficha.Agregar(GetTransaccionEnCurso());
        // Runs even if Agregar has failed, so that the transaction begun above is ended in either
        // case.
        bOK &= FinalizarTransaccion();
    }
    if (!bOK)
        return false;                                     // the caller informs the user
    // Matters after an addition: the record no longer has the number 0, but the typed copy does.
    // RefrescarFichasExtensionPendientes would take that copy for a record left behind and ask
    // whether to save it again.
    m_tecleadas.remove(pExtension);
    const int nCampo = GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::CampoPuntero && GetFicha()
        ? GetFicha()->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetCampoPunteroFichaExtension(pExtension)) : -1;
    // Only extensions reached by a pointer field have a field to update. A new record is entered
    // in it, while for a modified one the main record just renews what it knows of its master.
    if (nCampo >= 0)
        bAlta ? GetFicha()->SetMaestro(nCampo, &ficha) : GetFicha()->RenuevaMaestro(nCampo, &ficha);
    return true;
}

bool VCPVControlFormulario::doAltaModificacionFichasExtension(int nOperacion, bool bPrevio)
{
    for (VCMapObjeto const *pExtension : GetExtensionesQueGuarda()) {
        if (m_bSubformularioTablaExtension && GetCampoPunteroFichaExtension(pExtension) == VCIdentificadorPrimario("ID"))
            continue;                                     // the parent form's record, which the parent form saves
        // Each extension belongs to one of the two passes, so it isn't saved twice.
        VCClientFicha *pFicha = EsPreFichaExtensionOnOperacion(pExtension, nOperacion) == bPrevio ? GetFichaExtension(pExtension) : nullptr;
        if (pFicha && !GuardaFichaExtension(pExtension, *pFicha, nOperacion))
            return false;
    }
    for (VCClientFicha *pFicha : qAsConst(m_mapFichasTablasExtension))
        if (!bPrevio && pFicha->GetDir() && HaCambiado(*pFicha->m_pRegistro) && !ModificaExtension(*pFicha, GetTransaccionEnCurso()))
            return false;
    if (!bPrevio)
        m_tecleadas.clear();                              // all of them are saved
    const QList<VCPVControlFormulario *> hijos = GetFormulariosHijos();
    // Stops at the first embedded form that fails, and the failure goes up to the caller.
    return std::all_of(hijos.begin(), hijos.end(), [=](VCPVControlFormulario *p) { return p->doAltaModificacionFichasExtension(nOperacion, bPrevio); });
}

// Lists the additional records to delete with the form's record. Extension records are listed only if they must be deleted
// before it: otherwise the server deletes them with the main record.
QList<VCPVControlFormulario::VCBajaExtension> VCPVControlFormulario::GetBajasExtension()
{
    QList<VCBajaExtension> bajas;
    for (VCMapObjeto const *pExtension : GetExtensiones(GetObjetoMain())) {
        VCClientFicha *pFicha = hayPermisoOperacionFichaExtension(pExtension, eBajaPrincipal, eBajaPrincipal) ? GetFichaExtension(pExtension) : nullptr;
        const bool bPrevia = EsPreFichaExtensionOnOperacion(pExtension, eBajaPrincipal);
        // Records that aren't stored are left out. nDir is kept beside the pointer so that
        // EliminaExtensiones can read exactly this record again, whatever the object contains by
        // then.
        if (pFicha && pFicha->GetDir() && (bPrevia || !ExtiendeA(*pFicha, GetFicha())))
            bajas.append({pFicha, pFicha->GetDir(), bPrevia});
    }
    for (VCPVControlFormulario *pHijo : GetFormulariosHijos())
        bajas += pHijo->GetBajasExtension();
    return bajas;
}

// Deletes additional records. If others still need a record, it stays, and the rest is deleted all the same. If others
// have locked it, throws VCTransaccionException.
void VCPVControlFormulario::EliminaExtensiones(QList<VCBajaExtension> const &bajas, bool bPrevias)
{
    for (VCBajaExtension const &baja : bajas) {
        // Deletes only the entries of the requested pass. If LockLeer gives false, the entry is
        // skipped and the loop goes on; only the result Ocupado ends it.
        if (baja.bPrevia == bPrevias && baja.pFicha->LockLeer(baja.nDir, GetTransaccionEnCurso())
            && baja.pFicha->Haz(&VCFicha::Eliminar, GetTransaccionEnCurso()).GetClase() == VCResultado::Ocupado)
            throw VCTransaccionException(eFichaBloqueada);
    }
}

// --- Extension records -------------------------------------------------------------------------------------------------

VCClientFicha *VCPVControlFormulario::GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla)
{
    const VCIdentificadorPrimario idCampo = GetFicha() ? GetFicha()->GetIdCampoPunteroParaTablaExtension(tabla) : VCIdentificadorPrimario();
    // Gives null without a main record, or if its table has no pointer to this extension table.
    VCClientFicha *pFicha = idCampo.IsEmpty() ? nullptr : GetMaestro(idCampo);
    // Only the first call registers the record and sets its pointer back; later ones just return
    // it. The map merely refers to the record, which belongs to the main one.
    if (pFicha && !m_mapFichasTablasExtension.contains(tabla)) {
        pFicha->InitFichaMaestroExterna(VCIdentificadorPrimario("ID"), GetFicha());      // the pointer back to the main record
        m_mapFichasTablasExtension.insert(tabla, pFicha);
    }
    return pFicha;
}

VCClientFicha *VCPVControlFormulario::AltaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla)
{
    VCClientFicha *pFicha = GetFichaExtensionParaTablaExtension(tabla);
    if (!pFicha)
        return nullptr;
    const QString szTabla = pFicha->GetMapTabla()->GetNombre();
    const auto crea = [&](unsigned int nTransaccion) { return GetFicha()->AltaFichaExtensionParaTablaExtension(tabla, nTransaccion); };
    // If the main record is stored but its extension seems to be missing, the server is asked once
    // more by code, so that a second one isn't created.
    const bool bFalta = GetDir() && !pFicha->GetDir();
    if (const unsigned int nDir = bFalta ? pFicha->BuscaCodigo(nullptr, 0) : 0)
        pFicha->Leer(nDir);                               // another user has created it meanwhile
    // An existing record only leads to a message. The form is then refreshed and the record
    // returned as after an addition.
    if (pFicha->GetDir()) {
        GetGestorMensajes()->Send(tr("Ya existe en %1").arg(szTabla), tr("Alta ficha"), VCGestorMensajes::Aviso, 0);
    } else if (!GuardaFichaNueva()) {
        return nullptr;                                   // the main record must be stored first
    } else if (VCMotivoFallo motivo; !Guarda(tr("Alta ficha %1").arg(szTabla), crea)) {
        AvisaFallo(tr("Error al dar alta de ficha de: %1").arg(szTabla), motivo);
        return nullptr;
    }
    TrasCambiarExtension(pFicha);
    return pFicha;
}

bool VCPVControlFormulario::BajaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla)
{
    VCClientFicha *pFicha = GetDir() ? GetFichaExtensionParaTablaExtension(tabla) : nullptr;
    const unsigned int nDir = pFicha ? pFicha->GetDir() : 0;
    if (!nDir)
        return false;
    const QString szTabla = pFicha->GetMapTabla()->GetNombre();
    const auto borra = [&](unsigned int nTransaccion) {
        // Locks and reads the record in the same transaction first. If that fails, nothing is
        // deleted.
        return pFicha->LockLeer(nDir, nTransaccion) && GetFicha()->BajaFichaExtensionParaTablaExtension(tabla, nTransaccion);
    };
    if (VCMotivoFallo motivo; !Guarda(tr("Baja ficha %1").arg(szTabla), borra)) {
        AvisaFallo(tr("Error al dar de baja ficha de: %1").arg(szTabla), motivo);
        return false;
    }
    TrasCambiarExtension(pFicha);
    return true;
}

void VCPVControlFormulario::TrasCambiarExtension(VCClientFicha const *pFicha)
{
    populateMenuTablasExtension();
    EnDisabledSubFormulariosTablasExtension();
    // Shows everything anew. Embedded forms that work on this very record follow it afterwards.
    FichaToControles(-1);
    for (VCPVControlFormulario *pHijo : GetFormulariosHijos())
        if (pHijo->GetFicha() == pFicha)
            pHijo->SigueFicha();
}

QAction *VCPVControlFormulario::CreaActionExtension(VCClientFicha const &ficha, bool bAlta, bool bPreguntar)
{
    VCMapObjeto const *pTabla = ficha.GetMapTabla();
    const QString szNombre = GetNombreSingularTabla(pTabla).GetCurrentString(true);
    auto *pAction = new QAction(GetGestorRecursos()->GetIcono(bAlta ? VCGestorRecursos::fe_crearextension : VCGestorRecursos::fe_eliminarextension, 0), szNombre);
    const bool bExiste = ficha.GetDir();
    // Adding is possible only if the record doesn't exist, and deleting only if it does. Example:
    // bAlta and bExiste both true give a disabled action, whose status tip says that the record
    // already exists.
    pAction->setEnabled(bAlta != bExiste);
    if (pAction->isEnabled()) {
        pAction->setToolTip((bAlta ? tr("Crear extensión: %1") : tr("Eliminar extensión: %1")).arg(szNombre));
        pAction->setStatusTip((bAlta ? tr("Crea la ficha de extensión: %1") : tr("Elimina la ficha de extensión: %1")).arg(szNombre));
    } else if (bAlta) {
        pAction->setStatusTip(tr("Ya existe como %1").arg(szNombre));
    }
    // The slot runs later, so it captures the table's identifier by value instead of referring to
    // ficha.
    const VCIdentificadorRef tabla = pTabla->GetFullID();
    connect(pAction, &QAction::triggered, this, [=] {
        const QString szPregunta = (bAlta ? tr("¿Está seguro de crear la extensión %1?") : tr("¿Está seguro de eliminar la extensión %1?")).arg(szNombre);
        const QString szTitulo = bAlta ? tr("Extensión de ficha") : tr("Eliminar ficha de extensión");
        const auto ePropuesta = bAlta ? QMessageBox::Yes : QMessageBox::No;      // not Yes for deleting: the user may still be typing
        if (bPreguntar && QMessageBox::question(this, szTitulo, szPregunta, QMessageBox::Yes | QMessageBox::No, ePropuesta) != QMessageBox::Yes)
            return;
        if (bAlta)
            AltaFichaExtensionParaTablaExtension(tabla);
        else
            BajaFichaExtensionParaTablaExtension(tabla);
    }, Qt::QueuedConnection);                             // queued, as the called function deletes this action
    // The action has no parent yet. The caller must set one, or nobody would delete it.
    return pAction;
}

void VCPVControlFormulario::populateMenuTablasExtension()
{
    // Fills two menus with the same entries; those of the second one ask for confirmation before
    // they add the record.
    for (const bool bPreguntar : {false, true}) {
        QMenu *pMenu = bPreguntar ? m_pMenuAltaTablaExtensionControlada : m_pMenuAltaTablaExtension;
        pMenu->clear();                                   // also deletes the actions, which are its children
        for (VCClientFicha const *pFicha : qAsConst(m_mapFichasTablasExtension)) {
            QAction *pAction = CreaActionExtension(*pFicha, true, bPreguntar);
            // Makes the menu the owner, without which clear() above would take the action out but
            // not delete it.
            pAction->setParent(pMenu);
            pMenu->addAction(pAction);
        }
    }
}

// Enables the pages of existing extension records, and updates the buttons on the tabs that add or delete them.
void VCPVControlFormulario::EnDisabledSubFormulariosTablasExtension()
{
    for (QWidget *pWidget : qAsConst(m_aControles)) {
        const QList<VCPVControlFormulario *> paginas = GetPaginas(pWidget);
        for (VCPVControlFormulario *pPagina : paginas) {
            // Ordinary pages keep their state; only those that show an extension record depend on
            // its existence.
            if (!pPagina->m_bSubformularioTablaExtension)
                continue;
            const bool bExiste = pPagina->GetDir();
            if (auto *pTabs = qobject_cast<QTabWidget *>(pWidget)) {
                const int n = pTabs->indexOf(pPagina);
                pTabs->setTabEnabled(n, bExiste);
                if (auto *pBoton = qobject_cast<QToolButton *>(pTabs->tabBar()->tabButton(n, QTabBar::RightSide))) {
                    // The properties of the button tell whether this tab offers adding and
                    // deleting. The button disappears while the operation that is possible now
                    // isn't offered.
                    pBoton->setVisible(pBoton->property(bExiste ? "bBaja" : "bAlta").toBool());
                    if (QAction *pAnterior = pBoton->defaultAction()) {
                        pBoton->removeAction(pAnterior);  // with two actions the button would look like a menu
                        // Deleted later rather than at once, as this method may be running as a
                        // consequence of that very action.
                        pAnterior->deleteLater();
                    }
                    // The button changes its role with the record: it adds without asking if the
                    // record is missing, and deletes after a question if it exists.
                    QAction *pAction = CreaActionExtension(*pPagina->GetFicha(), !bExiste, bExiste);
                    pAction->setParent(pBoton);
                    const QIcon propio = pBoton->property(bExiste ? "iconoBaja" : "iconoAlta").value<QIcon>();
                    if (!propio.isNull())
                        pAction->setIcon(propio);
                    pBoton->setDefaultAction(pAction);
                    if (!bExiste)                         // after adding the record, the user continues on its page
                        connect(pAction, &QAction::triggered, pPagina, [=] {
                            // This slot is queued after the one from CreaActionExtension, which
                            // adds the record. If the addition failed, GetDir() is still 0 and the
                            // current page stays.
                            if (pPagina->GetDir()) {
                                pTabs->setCurrentWidget(pPagina);
                                pPagina->setFocusToFirst();
                            }
                        }, Qt::QueuedConnection);
                }
            } else if (auto *pCaja = qobject_cast<QToolBox *>(pWidget)) {
                pCaja->setItemEnabled(pCaja->indexOf(pPagina), bExiste);
            } else if (qobject_cast<QStackedWidget *>(pWidget) || qobject_cast<QSplitter *>(pWidget)) {
                // These containers have no header that could be disabled, so the page itself is
                // shown or hidden.
                pPagina->setVisible(bExiste);
            }
        }
    }
}
