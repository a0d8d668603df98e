#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/records/vcregistro.h"
#include "processes/vctransaccionexception.h"
#include "session/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrundata.h"
#include "session/vcmotivofallo.h"
#include "vcpvcontrolformulario.h"
#include <QMessageBox>

static void Avisa(QString const &szTexto) { GetGestorMensajes()->Send(szTexto, VCGestorMensajes::Aviso, 0); }

bool VCPVControlFormulario::UsaBloqueoDuro() const { return TieneEstiloBloqueoDuro() && !EsSubformulario(); }

// Not the record of who opened it: read again, it would lose his changes.
bool VCPVControlFormulario::DebeBloquear() const
{
    return !m_bSubformularioEnDialogo && (GetTransaccionEnCurso() || UsaBloqueoDuro());
}

// --- Save --------------------------------------------------------------------------------------------------------------

// Buttons of a page are those of the form around it. One that a button has opened answers for itself.
VCPVControlFormulario *VCPVControlFormulario::GetQuienGuarda()
{
    VCPVControlFormulario *pFormulario = this;
    while (VCPVControlFormulario *pPadre = pFormulario->m_bSubformularioEnDialogo ? nullptr : pFormulario->GetPadreFormulario())
        pFormulario = pPadre;
    return pFormulario;
}

static QString TextoDeshecha()
{
    return VCPVControlFormulario::tr("La transacción de esta ficha ha sido deshecha. Ciérrela y vuelva a abrirla.");
}

// What is shown may be no record, or one whose changes were undone: saved, it would bring back what is gone.
bool VCPVControlFormulario::PuedeGuardar()
{
    constexpr unsigned short FichaInexistente = 22;
    if (m_bLecturaFallida)
        Avisa(tr("Error al modificar ficha de: %1").arg(GetNombreTabla()) + QLatin1String("\n\n") + VCMotivoFallo::GetTexto(FichaInexistente));
    else if (m_bBloqueoDuro && !GetTransaccionEnCurso() && !RehazBloqueoDuro())
        Avisa(TextoDeshecha());
    else
        return true;
    return false;
}

// The pages of records that somebody else has deleted close, so that the rest can be saved. Their names.
QString VCPVControlFormulario::CierraExtensionesBorradas()
{
    QString szTablas;
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    const QList<VCClientFicha *> fichas = m_mapFichasTablasExtension.values();
    for (VCClientFicha *pFicha : fichas) {
        VCClientFicha guardada(*pFicha);
        const unsigned int nDir = pFicha->m_pRegistro->m_nPosicion;
        if (!nDir || guardada.Leer(nDir) || VCTransaccionException::EsFalloDeRed(guardada.m_pRegistro->m_nError))
            continue;
        pFicha->Init();
        szTablas += QLatin1Char('\n') + pFicha->GetMapTabla()->GetNombre();
        TrasCambiarExtension(pFicha);
    }
    return szTablas;
}

// One box, which says why and what is left to do.
void VCPVControlFormulario::AvisaFallo(QString const &szTexto, VCMotivoFallo &motivo)
{
    motivo.Termina();
    if (m_bBloqueoDuro && !GetTransaccionEnCurso()) {
        const bool bOcupadas = motivo.GetError() == VCTransaccionException::FichasOcupadas;
        Avisa(bOcupadas ? TextoDeshecha() + QLatin1String("\n\n") + VCMotivoFallo::GetTexto(motivo.GetError()) : TextoDeshecha());
        return;
    }
    QList<VCClientFicha *> fichas = GetFichasExtension();                    // it may be in any of them
    fichas.prepend(GetFicha());
    QString szDetalle = motivo.Detalla(fichas);
    if (motivo.GetError() == VCMotivoFallo::CampoModificado) {
        FichaToControles(-1);
        szDetalle += QLatin1String("\n\n") + tr("Si acepta de nuevo, se guardará lo que usted ha escrito.");
    } else if (motivo.GetError() == VCMotivoFallo::FichaNoExiste) {
        szDetalle = CierraExtensionesBorradas();
    }
    motivo.Avisa(szTexto, szDetalle);
}

// Runs what writes in the transaction around, or else in one of its own. False: it has written nothing, and the record is
// again what it was.
bool VCPVControlFormulario::Guarda(QString const &szTitulo, std::function<bool(unsigned int)> const &escribe)
{
    const bool bUnida = GetTransaccionEnCurso();
    std::vector<std::pair<VCRegistro *, VCRegistro>> antes;
    QList<VCClientFicha *> fichas = GetFichasExtension();
    fichas.append(GetFicha());
    for (VCClientFicha *pFicha : qAsConst(fichas))
        antes.emplace_back(pFicha->m_pRegistro, *pFicha->m_pRegistro);
    if (!IniciarTransaccion(szTitulo))
        return false;
    bool bOK = false;
    try {
        bOK = escribe(GetTransaccionEnCurso());
    } catch (VCTransaccionException const &error) {       // and all that was saved in it before
        if (bUnida && VCMotivoFallo::Anota(error.m_nError))
            VCTransaccion(GetTransaccion()).Deshecha();
        else if (bUnida)
            TransaccionDeshecha();
    }
    if (bOK || bUnida)
        bOK &= FinalizarTransaccion();
    else
        AbortarTransaccion();
    for (auto const &registro : antes)
        if (!bOK)
            *registro.first = registro.second;
    return bOK;
}

bool VCPVControlFormulario::Alta()
{
    VCClientFicha &ficha = *GetFicha();
    const bool bVacia = ficha.m_pRegistro->IsEmpty() && !ficha.m_pRegistro->HayAlgunCampoObjetoConContenido();
    if (bVacia && !HayOperacionesFichasExtension(eAltaPrincipal)) {
        Avisa(tr("La ficha de %1 está vacía.\n\nRellene algún campo..").arg(GetNombreTabla()));
        FichaToControles(-1);
        return false;
    }
    VCMotivoFallo motivo;
    const auto agrega = [&] {
        return Guarda(tr("Alta ficha %1").arg(GetNombreTabla()), [&](unsigned int nTransaccion) {
            return doAltaModificacionFichasExtension(eAltaPrincipal, true) && (bVacia || ficha.Agregar(nTransaccion))
                && doAltaModificacionFichasExtension(eAltaPrincipal, false);
        });
    };
    // The server may have lost the transaction meanwhile.
    const bool bOK = agrega() || (m_bBloqueoDuro && !GetTransaccionEnCurso() && RehazBloqueoDuro() && agrega());
    motivo.Termina();
    if (!bOK)
        AvisaFallo(tr("Error al dar alta de ficha de: %1").arg(GetNombreTabla()), motivo);
    FichaToControles(-1);
    if (bOK && GetDir()) {
        m_nTransaccionDeAlta = m_bBloqueoDuro && m_bTransaccionPropia ? GetTransaccionEnCurso() : 0;
        emit fichaAgregada();
    }
    return bOK;
}

bool VCPVControlFormulario::Modifica()
{
    m_bFichaModificada = HaCambiadoFicha() || HayOperacionesFichasExtension(eModificacionPrincipal);
    if (!m_bFichaModificada)
        return true;
    VCClientFicha &ficha = *GetFicha();
    const auto modifica = [&](unsigned int nTransaccion) {
        // Without a transaction it is merged with what others have saved.
        return doAltaModificacionFichasExtension(eModificacionPrincipal, true)
            && (!HaCambiadoFicha() || (nTransaccion ? ficha.Modificar(nTransaccion) : ficha.ModificarNoAsegurada()))
            && doAltaModificacionFichasExtension(eModificacionPrincipal, false);
    };
    VCMotivoFallo motivo;
    bool bOK = false;
    if (GetTransaccionEnCurso()) {
        bOK = Guarda(QString(), modifica);
    } else {
        try {
            bOK = modifica(0);
        } catch (VCTransaccionException const &) {        // of a further record, which is added in one of its own
            AbortarTransaccion();
        }
    }
    if (!bOK)
        AvisaFallo(tr("Error al modificar ficha de: %1").arg(GetNombreTabla()), motivo);
    return bOK;
}

bool VCPVControlFormulario::doAltaModificacion()
{
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this)
        return pOtro->doAltaModificacion();
    const QPointer<VCPVControlFormulario> este(this);
    AvisaEdicionPendiente();
    if (!este)
        return false;
    ControlesToFicha();
    m_bFichaModificada = false;
    if (m_bSubformularioEnDialogo || !GetFicha())
        return true;
    return PuedeGuardar() && (GetDir() ? Modifica() : Alta());
}

void VCPVControlFormulario::accept()
{
    if (EstaRetenido())
        return;
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this) {
        pOtro->accept();
    } else if (doAltaModificacion()) {
        m_nTransaccionDeAlta = 0;
        AvisaAceptado();
    }
}

void VCPVControlFormulario::acceptNoClose()
{
    if (EstaRetenido())
        return;
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this) {
        pOtro->acceptNoClose();
    } else if (doAltaModificacion()) {
        m_bAceptadoSinCerrar = true;
        AvisaAceptado();
    }
}

void VCPVControlFormulario::cancel()
{
    if (!EstaRetenido())
        emit GetQuienGuarda()->cancelado();
}

// --- Delete and undo ---------------------------------------------------------------------------------------------------

bool VCPVControlFormulario::Elimina()
{
    VCClientFicha &ficha = *GetFicha();
    const bool bBloqueada = m_bBloqueoDuro;
    if (!PuedeGuardar())
        return false;
    VCMotivoFallo motivo;
    const bool bOK = Guarda(tr("Elimina ficha %1").arg(GetNombreTabla()), [&](unsigned int nTransaccion) {
        doEliminateFichasExtension(true);
        if ((!bBloqueada && !ficha.LockLeer(GetDir(), nTransaccion)) || !ficha.Eliminar(nTransaccion))
            return false;
        doEliminateFichasExtension(false);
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
        emit eliminado();
        if (este)
            emit signalEliminado(nDir);
    }
    if (este)
        emit aceptado();
}

void VCPVControlFormulario::undo()
{
    if (EstaRetenido())
        return;
    VCPVControlFormulario *pOtro = GetQuienGuarda();
    pOtro->DeshazBloqueoDuro();
    emit pOtro->cancelado();
}

// --- With a question: about what the button would really save, leave or delete, also from a page --------------------------

static QMessageBox::StandardButton Pregunta(QWidget *pParent, QString const &szTexto, QMessageBox::StandardButtons botones)
{
    return QMessageBox::question(pParent, GetGestorMensajes()->GetTitulo(), szTexto, botones, QMessageBox::Yes);
}

QMessageBox::StandardButton VCPVControlFormulario::PreguntaGuardar()
{
    return Pregunta(this, (GetDir() && !EsAltaSinAceptar() ? tr("La ficha de %1 ha cambiado. ¿Modificar?") : tr("¿Confirma alta de %1?")).arg(GetNombreSingularTablaFicha()),
                    QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel);
}

bool VCPVControlFormulario::HaCambiadoAlguna() { return HaCambiadoFicha() || HanCambiadoFichasExtension(); }

bool VCPVControlFormulario::acceptConfirm()
{
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this)
        return pOtro->acceptConfirm();
    ControlesToFicha();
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
    const QPointer<VCPVControlFormulario> este(this);
    AvisaEdicionPendiente();
    if (!este)
        return false;
    ControlesToFicha();
    if (!GetFicha() || m_bSubformularioEnDialogo)
        return false;
    VCRegistro const &registro = *GetFicha()->m_pRegistro;
    const bool bComoEmpezo = !GetDir() && registro.GetBuffer() == m_bufferInicial && !registro.IsModifiedAlgunCampoObjeto();
    return (HaCambiadoFicha() && !bComoEmpezo) || HanCambiadoFichasExtension();
}

// Its first line has stored it.
bool VCPVControlFormulario::EsAltaSinAceptar() const
{
    return m_nTransaccionDeAlta && m_nTransaccionDeAlta == GetTransaccionEnCurso();
}

bool VCPVControlFormulario::PuedeCerrarse()
{
    const QPointer<VCPVControl> este(this);
    const bool bCambios = HayCambiosSinGuardar();
    if (!este || (!bCambios && (!EsAltaSinAceptar() || EstaRetenido())))
        return true;
    switch (PreguntaGuardar()) {
    case QMessageBox::Yes: accept(); return false;
    case QMessageBox::No:
        if (EsAltaSinAceptar())
            DeshazBloqueoDuro();
        return true;
    default: return false;
    }
}

bool VCPVControlFormulario::cancelConfirm()
{
    if (VCPVControlFormulario *pOtro = GetQuienGuarda(); pOtro != this)
        return pOtro->cancelConfirm();
    ControlesToFicha();
    if (HaCambiadoAlguna()
        && Pregunta(this, tr("La ficha de %1 ha cambiado. ¿Está seguro de cancelarla?").arg(GetNombreSingularTablaFicha()), QMessageBox::Yes | QMessageBox::No) != QMessageBox::Yes)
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
    else if (eRespuesta == QMessageBox::No)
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
