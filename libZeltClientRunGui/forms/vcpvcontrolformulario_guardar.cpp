// How a form saves its record. The button "Aceptar" calls accept(), and each of these functions calls the next one:
//   accept              If the form is a page of another form, leaves this to the topmost form, which saves the record
//                       for all its pages. After saving, emits aceptado(): dialogs close then.
//   GuardaAceptada      Copies what is still being typed into the record. Asks whether to save changes in additional
//                       records that the form doesn't show any more. After saving, commits the form's own transaction
//                       if the form stays open.
//   GuardaTodo          First saves what the form contains: edited rows of lists, and forms with records of their own.
//   GuardaLaSuya        Checks the form's own record, for example whether the masters selected by the user still exist.
//   Alta, Modifica      Store a new or a changed record, and its additional records. If this fails, show the user why.
//   Guarda              Runs these writes in one transaction, so that all of them are stored, or none. Modifica calls
//                       it only if a transaction is already open.
// "Own transaction": some forms lock their record in a transaction while they show it (vcpvcontrolficha.h). "Additional
// records": other records that controls of the form show, for example the client in an order (vcpvcontrolformulario.h).
//
// Some callers need only the inner steps:
//   doAltaModificacion  For scripts and processes, for example. Calls GuardaTodo.
//   TerminaEdicion      With eGuarda, when the form around is being saved. Calls GuardaTodo.
//   GuardaFichaNueva    When the user adds the first detail row to a new record: the row must refer to a stored record.
//                       Calls GuardaLaSuya, because the user is still editing the forms inside.
#include "campotecleado.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcregistro.h"
#include "processes/vctransaccionexception.h"
#include "protocol/codigos.h"
#include "records/maestroselegidos.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "records/vcmainsucursalrundata.h"
#include "session/vcmotivofallo.h"
#include "vcpvcontrolformulario.h"
#include "widgets/vboundfieldedit.h"
#include <QApplication>
#include <QMessageBox>
#include <QTimer>

static void Avisa(QString const &szTexto) { GetGestorMensajes()->Send(szTexto, VCGestorMensajes::Aviso, 0); }

bool VCPVControlFormulario::UsaBloqueoDuro() const { return TieneEstiloBloqueoDuro() && !EsSubformulario(); }

// A form in a dialog or popup of another form doesn't lock the record that they share: the lock would read
// it again, and unsaved changes would be lost.
bool VCPVControlFormulario::DebeBloquear() const
{
    return !m_bSubformularioEnDialogo && (GetTransaccionEnCurso() || UsaBloqueoDuro());
}

// --- Save --------------------------------------------------------------------------------------------------------------

// Returns the form that runs the commands of this form's buttons: the topmost one that shares
// the record, within the same dialog or popup.
VCPVControlFormulario *VCPVControlFormulario::GetQuienGuarda()
{
    VCPVControlFormulario *pFormulario = this;
    while (VCPVControlFormulario *pPadre = pFormulario->m_bSubformularioEnDialogo ? nullptr : pFormulario->GetPadreFormulario())
        pFormulario = pPadre;
    return pFormulario;
}

// False: the record couldn't be read, for example because others have deleted it, or AseguraBloqueo() refuses. Saving could
// bring back what was deleted or rolled back. The user has been informed.
bool VCPVControlFormulario::PuedeGuardar()
{
    if (m_bLecturaFallida)
        Avisa(tr("Error al modificar ficha de: %1").arg(GetNombreTabla()) + QLatin1String("\n\n") + VCMotivoFallo::GetTexto(eFichaNoExiste));
    return !m_bLecturaFallida && AseguraBloqueo();
}

QString VCPVControlFormulario::GetAvisoTransaccionPerdida() const
{
    const QString szAviso = VCPVControlFicha::GetAvisoTransaccionPerdida();
    return szAviso.isEmpty() || !m_nTransaccionDeAlta ? szAviso
                                                      : tr("El servidor, que quizá se ha reiniciado, ha perdido esta ficha nueva: no estaba aceptada. "
                                                           "Ciérrela y empiece otra.");
}

// Empties extension records that others have deleted, and disables their pages, so that the rest can
// be saved. Returns the names of their tables.
QString VCPVControlFormulario::CierraExtensionesBorradas()
{
    QString szTablas;
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    const QList<VCClientFicha *> fichas = m_mapFichasTablasExtension.values();
    for (VCClientFicha *pFicha : fichas) {
        VCClientFicha guardada(*pFicha);
        const unsigned int nDir = pFicha->GetDir();
        if (!nDir || guardada.Lee(nDir).GetClase() != VCResultado::NoHay)
            continue;
        pFicha->Init();
        szTablas += QLatin1Char('\n') + pFicha->GetMapTabla()->GetNombre();
        TrasCambiarExtension(pFicha);
    }
    return szTablas;
}

// Shows one message that says what has failed, why, and what the user can do, if anything.
void VCPVControlFormulario::AvisaFallo(QString const &szTexto, VCMotivoFallo &motivo, QString const &szCual)
{
    motivo.DejaDeOir();
    if (!GetAvisoTransaccionPerdida().isEmpty()) {
        const bool bOcupadas = motivo.GetError() == VCTransaccionException::FichasOcupadas;
        Avisa(GetAvisoTransaccionPerdida() + (bOcupadas ? QLatin1String("\n\n") + VCMotivoFallo::GetTexto(motivo.GetError()) : QString()));
        return;
    }
    QList<VCClientFicha *> fichas = GetFichasExtension();                    // the failure may concern any of them
    fichas.prepend(GetFicha());
    QString szDetalle = szCual + motivo.Detalla(fichas);
    if (motivo.GetError() == eCampoModificado) {
        FichaToControles(-1);
        szDetalle += QLatin1String("\n\n") + tr("Si acepta de nuevo, se guardará lo que usted ha escrito.");
    } else if (motivo.GetError() == eFichaNoExiste) {
        szDetalle = CierraExtensionesBorradas();
    }
    motivo.Avisa(szTexto, szDetalle);
}

// Runs escribe in the open transaction, or else in one of its own. False: nothing that it has written remains, and the
// form's records have their previous content again.
bool VCPVControlFormulario::Guarda(QString const &szTitulo, std::function<bool(unsigned int)> const &escribe, bool bVarias)
{
    const bool bUnida = GetTransaccionEnCurso();
    std::vector<std::pair<VCRegistro *, VCRegistro>> antes;
    QList<VCClientFicha *> fichas = GetFichasExtension();
    fichas.append(GetFicha());
    for (VCClientFicha *pFicha : qAsConst(fichas))
        antes.emplace_back(pFicha->m_pRegistro, *pFicha->m_pRegistro);
    bVarias = bUnida && (bVarias || fichas.size() > 1);   // a single refused write needs no rollback
    const std::function<bool()> vuelve = bVarias ? GetSucursal()->MarcaTransaccion(GetTransaccionEnCurso()) : nullptr;
    if (!IniciarTransaccion(szTitulo))
        return false;
    bool bOK = false;
    try {
        bOK = escribe(GetTransaccionEnCurso());
    } catch (VCTransaccionException const &error) {       // the transaction is lost, unless a record was locked by others
        const bool bDeshecha = bUnida && error.m_nError != eFichaBloqueada;
        if (bDeshecha && VCMotivoFallo::Anota(error.m_nError))
            VCTransaccion(GetTransaccion()).Deshecha();
        else if (bDeshecha)
            TransaccionDeshecha();
    }
    if (!bOK && vuelve && GetTransaccionEnCurso() && !vuelve())
        VCTransaccion(GetTransaccion()).Deshecha();
    if (bOK || bUnida)
        bOK &= FinalizarTransaccion();
    else
        AbortarTransaccion();
    if (!bUnida)
        UneTransaccion({});                               // forgets it: if it was rolled back, later saves must work
    for (auto const &registro : antes)
        if (!bOK)
            *registro.first = registro.second;
    return bOK;
}

// Sets the pointer fields of the record as in fila, which has the masters that the controls around the form show. Keeps
// pointers that the user or a handler has chosen, and those that depend on them.
static void TomaEnlaces(VCFicha &ficha, VCFicha &fila, QByteArray const &bufferVacio)
{
    VCMapObjeto const *pTabla = ficha.m_pRegistro->GetMapTabla();
    const auto numero = [pTabla](VCIdentificadorPrimario const &idCampo) { return pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo); };
    VCRegistro tecleada(*ficha.m_pRegistro);
    tecleada.SetBufferOnlyVie(bufferVacio);
    for (VCIdentificadorPrimario const &idCampo : fila.GetCamposConFichaMaestro()) {
        QList<VCIdentificadorPrimario> campos {idCampo};
        GetIDCamposAscendientes(GetCampo(pTabla, numero(idCampo)), campos);
        const bool bElegido = std::any_of(campos.begin(), campos.end(), [&](auto const &id) { return tecleada.HaCambiado(numero(id)); });
        if (!bElegido && !fila.IsEmpty(numero(idCampo)))
            ficha.RenuevaMaestro(numero(idCampo), fila.GetFichaMaestro(idCampo));
    }
}

bool VCPVControlFormulario::Alta()
{
    VCClientFicha &ficha = *GetFicha();
    const bool bVacia = (ficha.m_pRegistro->IsEmpty() || ficha.m_pRegistro->GetBuffer() == m_bufferPropuesto)
        && !ficha.m_pRegistro->HayAlgunCampoObjetoConContenido();
    if (bVacia && !HayOperacionesFichasExtension(eAltaPrincipal)) {
        Avisa(tr("La ficha de %1 está vacía.\n\nRellene algún campo..").arg(GetNombreTabla()));
        FichaToControles(-1);
        return false;
    }
    VCClientFicha fila(ficha);
    if (!bVacia && GetMaestroMostrado() && (!InducirMaestrosTo(&fila, false) || !EstanSusMaestros({&fila}, GetTransaccionEnCurso())))
        return false;
    VCMotivoFallo motivo;
    const bool bOK = Guarda(tr("Alta ficha %1").arg(GetNombreTabla()), [&](unsigned int nTransaccion) {
        TomaEnlaces(ficha, fila, m_bufferVacio);
        return doAltaModificacionFichasExtension(eAltaPrincipal, true) && (bVacia || ficha.Agregar(nTransaccion))
            && doAltaModificacionFichasExtension(eAltaPrincipal, false)
            && (bVacia || !HaCambiadoFicha() || ficha.Modificar(nTransaccion));          // adds pointers to additional records
    });
    motivo.DejaDeOir();
    if (!bOK)
        AvisaFallo(tr("Error al dar alta de ficha de: %1").arg(GetNombreTabla()), motivo);
    FichaToControles(-1);
    if (bOK && GetDir()) {
        m_nTransaccionDeAlta = m_bBloqueoDuro && m_bTransaccionPropia ? GetTransaccionEnCurso() : 0;
        VCPVControl::AnotaFila(GetMapTabla(), GetDir());
        emit fichaAgregada();
    }
    return bOK;
}

bool VCPVControlFormulario::Modifica()
{
    m_bFichaModificada = HaCambiadoFicha() || HayOperacionesFichasExtension(eModificacionPrincipal);
    if (!m_bFichaModificada)
        return !m_bAltaGuardada || SigueGuardada();
    VCClientFicha &ficha = *GetFicha();
    const auto modifica = [&](unsigned int nTransaccion) {
        // Without a transaction the changes are merged with those of others.
        const auto escribe = [&] { return !HaCambiadoFicha() || (nTransaccion ? ficha.Modificar(nTransaccion) : ficha.ModificarNoAsegurada()); };
        return doAltaModificacionFichasExtension(eModificacionPrincipal, true) && escribe()
            && doAltaModificacionFichasExtension(eModificacionPrincipal, false) && escribe();     // adds pointers to new masters
    };
    VCMotivoFallo motivo;
    bool bOK = false;
    if (GetTransaccionEnCurso()) {
        bOK = Guarda(QString(), modifica);
    } else {
        try {
            bOK = modifica(0);
        } catch (VCTransaccionException const &) {        // adding an additional record has failed, in its own transaction
            AbortarTransaccion();
        }
    }
    if (!bOK)
        AvisaFallo(tr("Error al modificar ficha de: %1").arg(GetNombreTabla()), motivo);
    else
        VCPVControl::AnotaFila(GetMapTabla(), GetDir(), false);
    return bOK;
}

bool VCPVControlFormulario::doAltaModificacion() { return GetQuienGuarda()->GuardaTodo() == eGuardado; }

// Stores a new record before its first detail row. Doesn't save embedded forms: the user is still editing them.
bool VCPVControlFormulario::GuardaFichaNueva()
{
    if (GetDir())
        return true;
    const QPointer<VCPVControlFormulario> pOtro(GetQuienGuarda());
    if (pOtro->TerminaHijos(eFilas) == eSigue || !pOtro)
        return false;
    const bool bNueva = !pOtro->GetDir();
    if (!pOtro->GuardaLaSuya() || !pOtro)
        return false;
    pOtro->m_bAltaGuardada |= bNueva && pOtro->GetDir() && !pOtro->m_nTransaccionDeAlta;
    return true;
}

// Copies what is still being typed or looked up into the record, and runs the handlers of
// ValueChanged. False: one of them has closed the form.
bool VCPVControlFormulario::RecogeTodo()
{
    const QPointer<VCPVControlFormulario> este(this);
    for (int i = 0; este && i < 2; i++) {                 // a record found in the first round is a change, too
        AvisaEdicionPendiente();
        if (este)
            ControlesToFicha();
    }
    return este;
}

// False: a field for a master has a text that can't be saved. Gives the focus to the first such field.
bool VCPVControlFormulario::SonValidosLosMaestros()
{
    for (VBoundFieldEdit *pEdicion : findChildren<VBoundFieldEdit *>()) {
        VCPVControlFormulario *pSuyo = nullptr;
        for (QWidget *p = pEdicion->parentWidget(); p && !pSuyo; p = p->parentWidget())
            pSuyo = qobject_cast<VCPVControlFormulario *>(p);
        // Also checks texts in embedded forms with records of their own. Such a form checks its texts only when it is
        // saved, and a text alone doesn't make it save.
        const bool bMio = pEdicion->TieneOtroTexto()
            || (pSuyo->GetQuienGuarda() == this && pEdicion->isVisibleTo(this));
        if (!bMio || !pEdicion->isEnabled() || pSuyo->GetControlNumber(pEdicion) < 0 || pEdicion->PuedeGuardarse())
            continue;
        PonALaVista(pEdicion, this);
        if (!pEdicion->isVisibleTo(this))
            continue;                                     // hidden for another reason than its page
        QApplication::beep();
        return false;
    }
    return true;
}

bool VCPVControlFormulario::GuardaLaSuya()
{
    if (!TerminaDeTeclearEn(this) || !RecogeTodo() || !SonValidosLosMaestros())
        return false;
    m_bFichaModificada = false;
    if ((m_bSubformularioEnDialogo && !m_bDeProceso) || !GetFicha())
        return true;
    QList<VCClientFicha *> fichas = GetFichasExtension();
    fichas.prepend(GetFicha());
    if (m_bSubformularioEnDialogo)
        return EstanSusMaestros(fichas, GetTransaccionEnCurso());
    return PuedeGuardar() && EstanSusMaestros(fichas, GetTransaccionEnCurso()) && (GetDir() ? Modifica() : Alta());
}

bool VCPVControlFormulario::GuardaAceptada(bool bSinCerrar)
{
    const QPointer<VCPVControl> este(this);
    if (!RecogeTodo())
        return false;
    for (VCEdicionBuscadora *pEdicion : findChildren<VCEdicionBuscadora *>()) {
        if (pEdicion->AcabaDeVaciarse()) {                // the form would close before the user sees the empty field
            QApplication::beep();
            pEdicion->Olvida();
            pEdicion->setFocus(Qt::OtherFocusReason);
            return false;
        }
    }
    if (!GuardaDejadas())
        return false;
    const auto pEscrito = GetFicha() ? std::make_unique<VCRegistro>(*GetFicha()->m_pRegistro) : nullptr;
    if (GuardaTodo() == eSigue || !este)
        return false;
    const bool bSuya = m_bBloqueoDuro && m_bTransaccionPropia && GetGestorSucursalesRun()->HaCambiadoAlgo(GetTransaccionEnCurso());
    if (bSuya && (m_pPVCPadre || bSinCerrar) && !Confirma(*pEscrito))
        return false;
    m_nTransaccionDeAlta = 0;
    return true;
}

// Commits the form's own transaction, as the form stays open: neither a later "Cancelar" nor a lost server may roll back
// what the user has accepted. False: the commit has failed. The form shows the accepted values again, for another try.
bool VCPVControlFormulario::Confirma(VCRegistro const &escrito)
{
    if (SueltaFicha()) {
        m_bLecturaFallida = !OpenBloqueoDuro() && !GetFicha()->Leer(GetDir());           // a failed lock empties the record
        FichaToControles(-1);
        return true;
    }
    VCRegistro &registro = *GetFicha()->m_pRegistro;
    registro = escrito;
    Bloquea();
    registro = escrito;
    ReinitFichasExtension();
    FichaToControles(-1);
    SigueFicha();
    return false;
}

void VCPVControlFormulario::accept()
{
    if (EstaRetenido())
        return;
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this) {
        pOtro->accept();
    } else if (GuardaAceptada()) {
        AvisaAceptado();
    }
}

void VCPVControlFormulario::acceptNoClose()
{
    if (EstaRetenido())
        return;
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this) {
        pOtro->acceptNoClose();
    } else if (GuardaAceptada(true)) {
        m_bAceptadoSinCerrar = true;
        AvisaAceptado();
    }
}

// --- Delete ------------------------------------------------------------------------------------------------------------

bool VCPVControlFormulario::Elimina()
{
    VCClientFicha &ficha = *GetFicha();
    const bool bBloqueada = m_bBloqueoDuro;
    if (!PuedeGuardar())
        return false;
    VCMotivoFallo motivo;
    const bool bOK = Guarda(tr("Elimina ficha %1").arg(GetNombreTabla()), [&](unsigned int nTransaccion) {
        const QList<VCBajaExtension> bajas = GetBajasExtension();          // before the lock, which reads the record again
        EliminaExtensiones(bajas, true);
        if ((!bBloqueada && !ficha.LockLeer(GetDir(), nTransaccion)) || !ficha.Eliminar(nTransaccion))
            return false;
        EliminaExtensiones(bajas, false);
        return true;
    });
    if (!bOK)
        AvisaFallo(tr("Error al eliminar ficha de: %1").arg(GetNombreTabla()), motivo);
    return bOK;
}

void VCPVControlFormulario::eliminate()
{
    if (EstaRetenido())
        return;
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this) {
        pOtro->eliminate();
        return;
    }
    ControlesToFicha();
    const QPointer<VCPVControlFormulario> este(this);
    const unsigned int nDir = GetDir();
    if (nDir && !m_bSubformularioEnDialogo) {
        if (!Elimina())
            return;
        TerminaHijos(eDescarta);
        if (!este)
            return;
        emit eliminado();
        if (este)
            emit signalEliminado(nDir);
    }
    if (este)
        emit aceptado();
}

// --- Commands that first ask the user. The question is about the whole form, also if the button is on one of its pages ----

static QMessageBox::StandardButton Pregunta(QWidget *pParent, QString const &szTexto, QMessageBox::StandardButtons botones,
                                            QMessageBox::StandardButton eDefecto = QMessageBox::Yes)
{
    return QMessageBox::question(pParent, GetGestorMensajes()->GetTitulo(), szTexto, botones, eDefecto);
}

QMessageBox::StandardButton VCPVControlFormulario::PreguntaGuardar(QString const &szGuardado, QMessageBox::StandardButton eDefecto)
{
    QString szTexto = (GetDir() && szGuardado.isEmpty() ? tr("La ficha de %1 ha cambiado. ¿Modificar?") : tr("¿Confirma alta de %1?")).arg(GetNombreSingularTablaFicha());
    if (!szGuardado.isEmpty())
        szTexto += QLatin1Char(' ') + tr("Si no, se elimina lo que ya está guardado: %1.").arg(szGuardado);
    else if (m_bFilasCambiadas)
        szTexto += QLatin1Char(' ') + tr("Lo que ya ha cambiado en sus listas se queda así en todo caso.");
    return Pregunta(this, szTexto, QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel, eDefecto);
}

QString VCPVControlFormulario::TextoCancelar() const
{
    return tr("La ficha de %1 ha cambiado. ¿Está seguro de cancelarla?").arg(GetNombreSingularTablaFicha());
}

bool VCPVControlFormulario::HaCambiadoAlguna() { return HaCambiadoFicha() || HanCambiadoFichasExtension(); }

bool VCPVControlFormulario::acceptConfirm()
{
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this)
        return pOtro->acceptConfirm();
    ControlesToFicha();
    if (EsAltaSinAceptar() && HaCambiadoAlguna())
        return SigueGuardada() && Cancela(false, true, QMessageBox::Yes) == eGuardado;
    const auto eRespuesta = HaCambiadoAlguna() ? PreguntaGuardar() : QMessageBox::Yes;
    if (eRespuesta == QMessageBox::Yes)
        accept();
    else if (eRespuesta == QMessageBox::No)
        cancel();
    return eRespuesta == QMessageBox::Yes;
}

bool VCPVControlFormulario::HayCambiosSinGuardar()
{
    if (EstaRetenido())
        return false;
    if (GetFicha() && !m_bSubformularioEnDialogo && !TerminaDeTeclearEn(this))
        return true;
    if (!RecogeTodo() || !GetFicha() || m_bSubformularioEnDialogo)
        return false;
    VCRegistro const &registro = *GetFicha()->m_pRegistro;
    const bool bComoEmpezo = !GetDir() && registro.GetBuffer() == m_bufferInicial && !registro.IsModifiedAlgunCampoObjeto();
    return (HaCambiadoFicha() && !bComoEmpezo) || HanCambiadoFichasExtension();
}

// The new record is stored without a transaction, or in the form's own one, which is still open.
bool VCPVControlFormulario::EsAltaSinAceptar() const
{
    return (m_bAltaGuardada && GetDir() && GetAvisoTransaccionPerdida().isEmpty()) || (m_nTransaccionDeAlta && m_nTransaccionDeAlta == GetTransaccionEnCurso());
}

VCPVControl::ETrasFin VCPVControlFormulario::TerminaEdicion(EFin eFin)
{
    if (EstaRetenido())
        return eNada;
    const QPointer<VCPVControl> este(this);
    if (eFin == eFilas || (EsSubformulario() && !m_bSubformularioEnDialogo)) {
        const ETrasFin eTras = TerminaHijos(eFin);
        if (este && eFin == eFilas && eTras != eSigue)
            RefrescaFicha();                              // the rows may have changed totals in the record
        return eTras;
    }
    switch (eFin) {
    case eMira: return HayCambiosSinGuardar() || !este || EsAltaSinAceptar() ? eSigue : TerminaHijos(eMira);
    case ePregunta: return PreguntaYTermina();
    case eDescarta: {
        const ETrasFin eTras = Deja();
        if (eTras == eDescartado && GetFicha() && !m_bSubformularioEnDialogo)
            ReponeFicha();
        return eTras;
    }
    default: {                                            // eGuarda, from the parent form: skips a new record without changes
        const bool bIntacta = GetFicha() && !GetDir() && !m_bSubformularioEnDialogo && !HayCambiosSinGuardar();
        return !este ? eSigue : bIntacta ? TerminaHijos(eGuarda) : GuardaTodo();
    }
    }
}

VCPVControl::ETrasFin VCPVControlFormulario::GuardaTodo()
{
    if (EstaRetenido())
        return eNada;
    const QPointer<VCPVControl> este(this);
    if (TerminaHijos(eGuarda) == eSigue || !este || !GuardaLaSuya() || !este)
        return eSigue;
    m_bAltaGuardada = false;                              // accepted now, also if a process or the parent form saves
    return eGuardado;
}

VCPVControl::ETrasFin VCPVControlFormulario::PreguntaYTermina()
{
    const QPointer<VCPVControl> este(this);
    const bool bCambios = HayCambiosSinGuardar();
    if (!este)
        return eSigue;
    if (!GetAvisoTransaccionPerdida().isEmpty())
        return bCambios || TerminaHijos(eMira) == eSigue ? DejaPerdida() : eNada;
    if (!bCambios && !EsAltaSinAceptar())
        return TerminaHijos(ePregunta) == eSigue ? eSigue : eNada;
    const ETrasFin eTras = Deja(true, QMessageBox::Yes);
    if (eTras == eGuardado)
        emit signalAceptado(GetDir());
    return eTras;
}

// Asks whether to discard changes that can't be saved any more. The user may want to look at them first.
VCPVControl::ETrasFin VCPVControlFormulario::DejaPerdida()
{
    const QPointer<VCPVControl> este(this);
    if (Pregunta(this, GetAvisoTransaccionPerdida() + QLatin1String("\n\n") + TextoCancelar(), QMessageBox::Yes | QMessageBox::No) != QMessageBox::Yes || !este)
        return eSigue;
    TerminaHijos(eDescarta);
    return este ? eDescartado : eSigue;
}

void VCPVControlFormulario::ReponeFicha()
{
    if (m_pTimerEdicionRetardada)
        m_pTimerEdicionRetardada->stop();
    m_pControlEdicionRetardada = nullptr;
    OlvidaLoTecleadoEn(this);
    VCClientFicha *pFicha = GetFicha();
    if (const unsigned int nDir = GetDir()) {
        m_bLecturaFallida = !pFicha->Leer(nDir);
    } else {
        pFicha->m_pRegistro->ClearCampoObjetos();
        pFicha->m_pRegistro->SetBufferOnlyNew(m_bufferInicial);
        pFicha->CheckAllFichasMaestros();
    }
    ReinitFichasExtension();
    FichaToControles(-1);
}

bool VCPVControlFormulario::cancelConfirm()
{
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this)
        return pOtro->cancelConfirm();
    ControlesToFicha();
    if (EsAltaSinAceptar())
        return Cancela(false, true) == eDescartado;
    if ((HaCambiadoAlguna() || TerminaHijos(eMira) == eSigue)
        && Pregunta(this, TextoCancelar(), QMessageBox::Yes | QMessageBox::No) != QMessageBox::Yes)
        return false;
    cancel();
    return true;
}

bool VCPVControlFormulario::eliminateConfirm()
{
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this)
        return pOtro->eliminateConfirm();
    const auto eRespuesta = Pregunta(this, tr("¿Eliminar %1?").arg(GetNombreSingularTablaFicha()), QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel);
    if (eRespuesta == QMessageBox::Yes)
        eliminate();
    else if (eRespuesta == QMessageBox::No && !EsAltaSinAceptar())          // cancelling would delete a stored new record
        cancel();
    return eRespuesta == QMessageBox::Yes;
}

void VCPVControlFormulario::undoConfirm()
{
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this) {
        pOtro->undoConfirm();
        return;
    }
    ControlesToFicha();
    if (EsAltaSinAceptar()) {
        Cancela(true, true);
        return;
    }
    QStringList partes;
    if (HaCambiadoAlguna())
        partes.append(tr("La ficha de %1 ha cambiado.").arg(GetNombreSingularTablaFicha()));
    const unsigned int nTransaccion = GetTransaccionEnCurso();
    const unsigned int nOperaciones = nTransaccion ? ProcesadorClient_GetSucursal(m_pProcesador.get())->GetNumeroDataOperacionesTransaccion(nTransaccion) : 0;
    if (nOperaciones)
        partes.append(tr("Hay %1 operaciones en la transacción.").arg(nOperaciones));
    if (partes.isEmpty()
        || Pregunta(this, partes.join(QLatin1Char('\n')) + QStringLiteral("\n\n") + tr("¿Está seguro de deshacer todos los cambios?"), QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes)
        undo();
}
