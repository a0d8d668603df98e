// How a form leaves its record without accepting it, for example when the user cancels or closes the window: see Deja().
//
// Usually nothing is stored by then. But a new record is stored as soon as the user adds a detail row, because the row must
// refer to it (GuardaFichaNueva). Such a record is deleted again, with the rows that the user has added. If it has rows, the
// user is first asked whether to save it instead.
#include "campotecleado.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/vcpvcontrollista.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/vcresultado.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "session/vcmotivofallo.h"
#include "vcpvcontrolformulario.h"

using Guardadas = VCPVControlFormulario::Guardadas;

// Returns the form's stored record as the last element. With bConFilas the rows of
// embedded lists that belong to it come before.
Guardadas VCPVControlFormulario::GetGuardadas(bool bConFilas) const
{
    const VCMotivoFallo callado;
    const VCMainSucursalRunData::SoloMuestra muestra;
    auto pSuya = std::make_unique<VCClientFicha>(*GetFicha());
    pSuya->m_pRegistro->SetBuffer(GetFicha()->m_pRegistro->GetBufferViejo());
    pSuya->m_pRegistro->m_nDir = GetDir();
    QSet<QPair<VCMapObjeto const *, unsigned int>> vistas {{GetMapTabla(), GetDir()}};
    Guardadas guardadas;
    VCResultado leida;
    for (VCPVControlLista *pLista : bConFilas ? GetListas() : QList<VCPVControlLista *>()) {
        VCMapObjeto const *pTabla = pLista->GetMapTabla();
        if (!pTabla || !TieneAlgunCampoPunteroMaestroA(pTabla, GetMapTabla()->GetFullID()))
            continue;
        auto *pProcesador = static_cast<VCProcesadorListaClient *>(pLista->GetLista());
        for (const unsigned int nDir : pProcesador->GetTabladir()) {
            auto pFila = std::make_unique<VCClientFicha>(*pProcesador->GetClientFicha());
            // If the server doesn't answer, the remaining rows are returned unread:
            // otherwise the user would wait for each of them.
            if (!leida.EsFalloDeRed())
                leida = pFila->Lee(nDir);
            if (leida.GetClase() == VCResultado::NoHay || (leida && !EsDe(*pFila, *pSuya)) || vistas.contains({pTabla, nDir}))
                continue;
            pFila->m_pRegistro->m_nDir = nDir;
            vistas.insert({pTabla, nDir});
            guardadas.push_back(std::move(pFila));
        }
    }
    guardadas.push_back(std::move(pSuya));
    return guardadas;
}

static QString Nombra(VCClientFicha const &ficha)
{
    QString szCodigo;
    ficha.m_pRegistro->GetCampoCodigo(szCodigo);
    return (GetNombreSingularTabla(ficha.GetMapTabla()).GetCurrentString(true) + QLatin1Char(' ') + szCodigo).trimmed();
}

// Returns, for example, "Orden 401, 3 Líneas".
static QString Enumera(Guardadas const &guardadas)
{
    QStringList partes(Nombra(*guardadas.back()));
    QList<VCMapObjeto const *> tablas;
    for (size_t i = 0; i + 1 < guardadas.size(); i++)
        tablas.append(guardadas[i]->GetMapTabla());
    while (!tablas.isEmpty()) {
        VCMapObjeto const *pTabla = tablas.first();
        const int nCuantas = tablas.removeAll(pTabla);
        partes.append(QString::number(nCuantas) + QLatin1Char(' ')
                      + (nCuantas == 1 ? GetNombreSingularTabla(pTabla).GetCurrentString(true) : pTabla->GetNombre()));
    }
    return partes.join(QLatin1String(", "));
}

// Returns true if the record isn't stored any more: others have deleted it, or a trigger has.
static bool HaDesaparecido(VCClientFicha const &ficha)
{
    const VCMotivoFallo callado;
    VCRegistro guardado(ficha.GetMapTabla());
    guardado.m_nDir = ficha.GetDir();
    return ficha.GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Escribir, &guardado).GetClase() == VCResultado::NoHay;
}

// Checks that a new record, which was stored before the user accepts it, still exists. False: it has
// been deleted, and the user has been informed.
bool VCPVControlFormulario::SigueGuardada()
{
    if (GetTransaccionEnCurso() || !HaDesaparecido(*GetFicha()))             // the transaction locks the record
        return true;
    m_bAltaGuardada = false;
    m_bLecturaFallida = true;
    GetFicha()->m_pRegistro->m_nDir = 0;
    return PuedeGuardar();                                // informs the user and returns false
}

// Deletes a new record that is already stored, and the rows that the user has added to it: all or nothing. False: refused,
// for example because other records refer to it; the user stays in the form. If the server doesn't answer, the record stays
// stored, but the result is true: otherwise the user couldn't leave the form.
bool VCPVControlFormulario::BorraAlta(Guardadas const &guardadas)
{
    const unsigned int nDir = GetDir();
    if (!m_bAltaGuardada) {                               // stored in the form's own transaction
        DeshazBloqueoDuro();
        GetFicha()->m_pRegistro->m_nDir = 0;
        emit signalEliminado(nDir);
        return true;
    }
    QList<VCClientFicha *> suyas;
    for (auto const &fila : qAsConst(m_filasAnotadas))
        for (auto const &pFicha : guardadas)
            if (fila == qMakePair(pFicha->GetMapTabla(), pFicha->GetDir()))
                suyas.append(pFicha.get());
    suyas.append(guardadas.back().get());
    VCMotivoFallo motivo;
    const QString szTodo = Enumera(guardadas);            // before a failed lock empties a record
    QString szCual;
    const bool bBorradas = Guarda(tr("Elimina ficha %1").arg(GetNombreTabla()), [&](unsigned int nTransaccion) {
        return std::all_of(suyas.begin(), suyas.end(), [&](VCClientFicha *pFicha) {
            szCual = Nombra(*pFicha);
            return HaDesaparecido(*pFicha) || (pFicha->LockLeer(pFicha->GetDir(), nTransaccion) && pFicha->Eliminar(nTransaccion));
        });
    }, true);
    if (!bBorradas) {
        const bool bHayServidor = VCResultado(motivo.GetError()).GetClase() != VCResultado::SinServidor;
        AvisaFallo(tr("No se ha podido eliminar lo que ya está guardado: %1.").arg(szTodo), motivo,
                   bHayServidor ? QLatin1Char('\n') + szCual : QString());
        if (bHayServidor)
            return false;
    }
    m_bAltaGuardada = false;
    if (bBorradas) {
        GetFicha()->m_pRegistro->m_nDir = 0;
        emit signalEliminado(nDir);
    }
    return true;
}

// Leaves the record. If it is new and already stored, deletes it. Asks first if it has stored rows, or if bPregunta is set.
// eGuardado: the record was saved instead, as the user has answered.
VCPVControl::ETrasFin VCPVControlFormulario::Deja(bool bPregunta, QMessageBox::StandardButton eDefecto)
{
    const QPointer<VCPVControl> este(this);
    const bool bAlta = EsAltaSinAceptar(), bBorrada = bAlta && HaDesaparecido(*GetFicha());
    // The rows of a deleted record don't count: by now they may belong to another record with the same code.
    const Guardadas guardadas = bAlta ? GetGuardadas(!bBorrada) : Guardadas();
    if (bBorrada && bPregunta) {
        GetGestorMensajes()->Send(VCMotivoFallo::GetTexto(eFichaNoExiste), VCGestorMensajes::Aviso, 0);
    } else if (bPregunta || guardadas.size() > 1) {
        const auto eRespuesta = PreguntaGuardar(guardadas.empty() ? QString() : Enumera(guardadas), eDefecto);
        if (!este || (eRespuesta != QMessageBox::Yes && eRespuesta != QMessageBox::No))
            return eSigue;
        if (eRespuesta == QMessageBox::Yes)
            return GuardaAceptada() ? eGuardado : eSigue;
    }
    if ((!guardadas.empty() && !BorraAlta(guardadas)) || !este)
        return eSigue;
    return TerminaHijos(eDescarta) == eSigue || !este ? eSigue : eDescartado;
}

VCPVControl::ETrasFin VCPVControlFormulario::Cancela(bool bDeshace, bool bPregunta, QMessageBox::StandardButton eDefecto)
{
    if (EstaRetenido())
        return eSigue;
    const QPointer<VCPVControlFormulario> pOtro(GetQuienGuarda());
    const ETrasFin eTras = pOtro->Deja(bPregunta, eDefecto);
    if (!pOtro || eTras == eSigue)
        return eSigue;
    if (eTras == eGuardado) {
        pOtro->AvisaAceptado();
        return eGuardado;
    }
    if (bDeshace)
        pOtro->DeshazBloqueoDuro();
    OlvidaLoTecleadoEn(pOtro);
    emit pOtro->cancelado();
    return eDescartado;
}

void VCPVControlFormulario::cancel() { Cancela(false); }
void VCPVControlFormulario::undo() { Cancela(true); }
