/*
 * Handles stored boxes that are to be replaced, unlocked or deleted on a server. It lists what new
 * versions of data boxes would lose, releases locks after asking the user, deletes a box and drops
 * a solution that has no boxes left. Box headers loaded for these checks belong to the functions
 * here, which delete them before returning. A refusal reaches the caller as false, with the reason
 * in szMotivo or shown by Avisa.
 */
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "mensajes.h"
#include "protocol/codigos.h"
#include "services/sessions/vcsitio.h"
#include "vcsolucionabierta.h"
#include <QMessageBox>
#include <QScopeGuard>

// Gives one paragraph for each data box with losses: its name, then one loss per line. Other
// boxes, and those for which LeeGuardada gives null, add nothing, so the result can be empty.
QString VCSolucionAbierta::GetPerdidas(VCSitio const *pSitio, QList<VCMapCaja const *> const &nuevas)
{
    QStringList aszPerdidas;
    for (VCMapCaja const *pNueva : nuevas) {
        const bool bDatos = pNueva->m_eTipoCaja == VCMapCaja::CajaDatos;
        const std::unique_ptr<VCMapCaja> pGuardada = bDatos ? GetEstibador()->LeeGuardada(pSitio, pNueva->m_szID) : nullptr;
        // The stored tables are compared with all the new boxes, not just pNueva, so a table that
        // moves from one of them to another can still be found.
        const QStringList aszSuyas = pGuardada ? GetPerdidas(VCTablasGuardadas(pGuardada.get(), nuevas), pNueva) : QStringList();
        if (!aszSuyas.isEmpty())
            aszPerdidas.append(pNueva->m_szNombre + QLatin1String(":\n") + aszSuyas.join(QLatin1Char('\n')));
    }
    return aszPerdidas.join(QLatin1String("\n\n"));
}

bool VCSolucionAbierta::ConfirmaAbandonado(VCMapCaja const *pCaja, QWidget *pParent)
{
    // The arg() with two values fills both places in one pass, so a "%2" inside the user name is
    // not replaced by the project name.
    const QString szPregunta = tr("%1 tiene desprotegido el proyecto %2, pero su programa no da señales. "
                                  "¿Quiere desprotegerlo aquí?\n\n"
                                  "Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.")
                                   .arg(pCaja->GetUsuarioBloqueo(), pCaja->m_szNombre);
    return QMessageBox::question(pParent, pCaja->m_szNombre, szPregunta) == QMessageBox::Yes;
}

static bool ConfirmaPropio(VCMapCaja const *pCaja, QWidget *pParent)
{
    const QString szPregunta = VCSolucionAbierta::tr("El proyecto %1 sigue desprotegido desde otra sesión suya. ¿Quiere sustituirlo?\n\n"
                                                     "Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.").arg(pCaja->m_szNombre);
    return QMessageBox::question(pParent, pCaja->m_szNombre, szPregunta) == QMessageBox::Yes;
}

// An empty aszIDs means every locked box of the solution. Stops at the first lock that isn't
// released; those released before it stay released.
bool VCSolucionAbierta::LiberaBloqueos(VCSitio *pSitio, QStringList const &aszIDs, QWidget *pParent, QString &szMotivo)
{
    QList<VCMapCaja *> cabeceras;
    // Captures the list by reference before it is filled, so each return below deletes whatever
    // headers were loaded.
    const auto borra = qScopeGuard([&cabeceras] { qDeleteAll(cabeceras); });
    if (!GetEstibador()->LoadDirSitio(pSitio, cabeceras)) {
        szMotivo = tr("No se ha podido leer la lista de proyectos de %1").arg(pSitio->m_szNombre);
        return false;
    }
    for (VCMapCaja *pCabecera : qAsConst(cabeceras)) {
        if (pCabecera->GetUsuarioBloqueo().isEmpty() || (!aszIDs.isEmpty() && !aszIDs.contains(pCabecera->m_szID)))
            continue;
        // The user's own lock and an abandoned one each need a confirmation. Another user's lock
        // that isn't abandoned is refused without asking.
        const bool bSuyo = EsBloqueoPropio(pCabecera) ? ConfirmaPropio(pCabecera, pParent)
                                                      : EstaBloqueoAbandonado(pCabecera) && ConfirmaAbandonado(pCabecera, pParent);
        if (!bSuyo || !GetEstibador()->QuitaBloqueoAjeno(pCabecera)) {
            szMotivo = GetMotivoSoloLectura(pCabecera);
            return false;
        }
    }
    return true;
}

static QString GetMotivoNoEliminada(unsigned short nError)
{
    switch (nError) {
    case eNoAutorizado: return VCSolucionAbierta::tr("No tiene permiso para eliminar proyectos de esta solución.");
    case eCajaBloqueada: return VCSolucionAbierta::tr("Otro usuario lo tiene desprotegido.");
    case eCajasConInstancias: return VCSolucionAbierta::tr("El servidor tiene instancias suyas.");
    default: return QString();
    }
}

bool VCSolucionAbierta::EliminaGuardada(VCSitio const *pSitio, QString const &szID, QString const &szNombre)
{
    unsigned short nError = 0;
    if (GetEstibador()->EliminarCajaDelDisco(pSitio, szID, &nError))
        return true;
    // An unlisted error code gives no reason text; trimmed() then removes the space left after the
    // full stop.
    Avisa(tr("No se ha podido eliminar el proyecto %1. %2").arg(szNombre, GetMotivoNoEliminada(nError)).trimmed());
    return false;
}

void VCSolucionAbierta::OlvidaSiVacia(VCSitio *pSitio)
{
    QList<VCMapCaja *> cabeceras;
    // The list is also empty when it can't be read, so the solution is dropped only if the reading
    // succeeded.
    if (GetEstibador()->LoadDirSitio(pSitio, cabeceras) && cabeceras.isEmpty())
        GetEstibador()->DeleteSitio(pSitio);
    qDeleteAll(cabeceras);
    GetEstibador()->SaveSitios();
}
