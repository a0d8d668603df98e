// Leaving a record without accepting it. A new one may be stored by then, for its first line needs it: nothing of that goes unread.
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

// The rows that lists inside show and that belong to it, and at last the record itself.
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
            if (!leida.EsFalloDeRed())                    // else what can't be read counts, and nobody waits for each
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

// "Orden 401, 3 Líneas"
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

// By a trigger, with another one, or by somebody else.
static bool HaDesaparecido(VCClientFicha const &ficha)
{
    const VCMotivoFallo callado;
    VCRegistro guardado(ficha.GetMapTabla());
    guardado.m_nDir = ficha.GetDir();
    return ficha.GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Escribir, &guardado).GetClase() == VCResultado::NoHay;
}

// Who accepts a new record believes that it is there.
bool VCPVControlFormulario::SigueGuardada()
{
    if (GetTransaccionEnCurso() || !HaDesaparecido(*GetFicha()))             // nobody deletes it under the transaction
        return true;
    m_bAltaGuardada = false;
    m_bLecturaFallida = true;
    GetFicha()->m_pRegistro->m_nDir = 0;
    return PuedeGuardar();                                // which says so
}

// A new record that is stored, and the rows that its user has added; the server refuses it while anything else hangs on it. All of it or
// nothing. False: refused, and the user stays with it; when there is no server to ask it stays stored, or nobody would get out.
bool VCPVControlFormulario::BorraAlta(Guardadas const &guardadas)
{
    const unsigned int nDir = GetDir();
    if (!m_bAltaGuardada) {                               // written under the lock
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
    const QString szTodo = Enumera(guardadas);            // a busy record is empty afterwards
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

// eGuardado: he has accepted it after all. bPregunta: also where nothing of it would go unread.
VCPVControl::ETrasFin VCPVControlFormulario::Deja(bool bPregunta, QMessageBox::StandardButton eDefecto)
{
    const QPointer<VCPVControl> este(this);
    const bool bAlta = EsAltaSinAceptar(), bBorrada = bAlta && HaDesaparecido(*GetFicha());
    const Guardadas guardadas = bAlta ? GetGuardadas(!bBorrada) : Guardadas();           // another record may have its code by now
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
