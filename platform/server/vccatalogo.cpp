/*
 * Loads users, groups, folders, solutions and instances from the database into maps, and answers
 * questions about rights from these maps alone. The constructor runs one query per table and does
 * all the filling; the other methods only read. Most checks of rights go through AlgunGrupo(),
 * which lets administrators pass and otherwise asks the user's groups one by one. The raw pointers
 * handed out point into the maps, so a caller must keep the catalogue alive while using them.
 */
#include "vccatalogo.h"
#include "protocol/cargaskrtl.h"
#include "protocol/users/vuser.h"
#include "script/admin/vusergroup.h"
#include "vcalmacen.h"
#include <QFileInfo>

VCCatalogo::VCCatalogo(VCAlmacen &almacen)
{
    const auto recorre = [&almacen](const char *pszSQL, auto lee) {
        QSqlQuery consulta = almacen.Ejecuta(QLatin1String(pszSQL));
        while (consulta.next())
            lee(consulta);
        consulta.finish();
    };
    recorre("SELECT imagen FROM usuarios", [this](QSqlQuery const &fila) {
        auto pUsuario = std::make_shared<VUser>();
        // A row whose image can't be read is left out, and the rest still load. Groups and
        // solutions are treated the same way.
        if (!LeeImagenKrtl(fila.value(0).toByteArray(), *pUsuario))
            return;
        m_porNombre.insert(pUsuario->m_szNombre, pUsuario->m_nID);
        m_usuarios.insert(pUsuario->m_nID, pUsuario);
    });
    recorre("SELECT imagen FROM grupos", [this](QSqlQuery const &fila) {
        auto pGrupo = std::make_shared<VUserGroup>();
        if (LeeImagenKrtl(fila.value(0).toByteArray(), *pGrupo))
            m_grupos.insert(pGrupo->m_nID, pGrupo);
    });
    recorre("SELECT nombre, senda, atributos FROM carpetas", [&](QSqlQuery const &fila) {
        const QString szNombre = fila.value(0).toString();
        QString szSenda = fila.value(1).toString();
        // A folder inside the data folder. Older servers have stored its full path, but the
        // data folder may have been moved or copied.
        const QString szPropia = QStringLiteral("shared/") + szNombre;
        // Example: for the folder "docs", a stored "/old/data/shared/docs" ends with
        // "/shared/docs", so it becomes the path in the present data folder if that directory
        // exists there. Otherwise the stored path stays, as it may be a folder elsewhere that just
        // ends alike.
        if (szSenda == szPropia || (szSenda.endsWith(QLatin1Char('/') + szPropia) && QFileInfo(almacen.GetSenda(szPropia)).isDir()))
            szSenda = almacen.GetSenda(szPropia);
        m_carpetas.insert(szNombre, {szSenda, fila.value(2).toUInt()});
    });
    recorre("SELECT imagen, creador FROM soluciones", [this](QSqlQuery const &fila) {
        auto pSolucion = std::make_shared<VCSolucionServidor>();
        pSolucion->nCreador = fila.value(1).toUInt();
        if (LeeImagenKrtl(fila.value(0).toByteArray(), pSolucion->sitio))
            m_soluciones.insert(pSolucion->sitio.m_szNombre, pSolucion);
    });
    recorre("SELECT codigo, identificador, nombre, aplicacion, solucion, caja FROM instancias", [this](QSqlQuery const &fila) {
        VCInstanciaServidor instancia;
        instancia.nCodigo = fila.value(0).toInt();
        instancia.szIdentificador = fila.value(1).toString();
        instancia.szNombre = fila.value(2).toString();
        instancia.bAplicacion = fila.value(3).toBool();
        instancia.szSolucion = fila.value(4).toString();
        instancia.szCaja = fila.value(5).toString();
        m_instancias.insert(instancia.nCodigo, instancia);
    });
    // Must come after the instances are loaded: each row is added to an instance already in the
    // map, and a row with an unknown code is dropped.
    recorre("SELECT codigo, caja, heredada FROM herencias", [this](QSqlQuery const &fila) {
        const auto it = m_instancias.find(fila.value(0).toInt());
        if (it != m_instancias.end())
            it->herencias.insert(fila.value(1).toString(), fila.value(2).toUInt());
    });
}

VCUsuariosEntry const *VCCatalogo::GetUsuario(QString const &szNombre) const
{
    const auto it = m_porNombre.constFind(szNombre);
    return it == m_porNombre.cend() ? nullptr : GetUsuario(*it);
}

QList<VUserGroup const *> VCCatalogo::GetGrupos(quint32 nUsuario) const
{
    QList<VUserGroup const *> grupos;
    if (VCUsuariosEntry const *pUsuario = GetUsuario(nUsuario)) {
        for (quint32 nGrupo : pUsuario->m_aGrupos) {
            // A group number without a loaded group gives null and is skipped, so callers needn't
            // check the list's entries. An unknown user gets an empty list, and so no rights.
            if (VUserGroup const *pGrupo = m_grupos.value(nGrupo).get())
                grupos.append(pGrupo);
        }
    }
    return grupos;
}

// --- rights: a user has those of all his groups, an administrator has all

template <typename Tiene> static bool AlgunGrupo(VCCatalogo const &catalogo, quint32 nUsuario, Tiene tiene)
{
    if (catalogo.EsAdministrador(nUsuario))
        return true;
    const auto grupos = catalogo.GetGrupos(nUsuario);
    // Stops at the first group for which the predicate is true; a user without groups gets false.
    return std::any_of(grupos.cbegin(), grupos.cend(), tiene);
}

bool VCCatalogo::EsAdministrador(quint32 nUsuario) const
{
    VCUsuariosEntry const *pUsuario = GetUsuario(nUsuario);
    return pUsuario && pUsuario->TieneFlag(VCUsuariosEntry::eAdministrador);
}

bool VCCatalogo::EsUltimoAdministrador(quint32 nUsuario) const
{
    // Disabled administrators don't count as others, but the user's own disabled state isn't
    // looked at. False for a user who isn't an administrator.
    return EsAdministrador(nUsuario) && std::none_of(m_usuarios.cbegin(), m_usuarios.cend(), [nUsuario](auto const &pOtro) {
        return pOtro->m_nID != nUsuario && pOtro->TieneFlag(VUser::eAdministrador) && !pOtro->TieneFlag(VUser::eDesactivado);
    });
}

bool VCCatalogo::PuedeDerecho(quint32 nUsuario, quint32 nDerecho) const
{
    // If nDerecho has several bits, one of them is enough, unlike in PuedeSolucion(), which wants
    // all the flags.
    return AlgunGrupo(*this, nUsuario, [=](VUserGroup const *pGrupo) { return pGrupo->m_nDerechos & nDerecho; });
}

bool VCCatalogo::PuedeSolucion(quint32 nUsuario, QString const &szSolucion, quint32 nFlags) const
{
    const auto pSolucion = m_soluciones.value(szSolucion);
    if (pSolucion && pSolucion->nCreador == nUsuario)
        return true;
    quint32 nTiene = 0;                      // the rights of several groups are added
    // The predicate keeps its sum between groups. Example: for nFlags 6, a first group with 2
    // isn't enough, but a second with 4 makes 2 | 4 = 6, and the answer is true.
    return AlgunGrupo(*this, nUsuario, [&](VUserGroup const *pGrupo) {
        nTiene |= pGrupo->editPermission(szSolucion);
        return (nTiene & nFlags) == nFlags;
    });
}

bool VCCatalogo::PuedeCarpeta(quint32 nUsuario, QString const &szCarpeta) const
{
    return AlgunGrupo(*this, nUsuario, [&](VUserGroup const *pGrupo) { return pGrupo->isAuthorizedSharedFolder(szCarpeta); });
}

bool VCCatalogo::PuedeInstancia(quint32 nUsuario, VCInstanciaServidor const &instancia) const
{
    const auto nCodigo = quint32(instancia.nCodigo);
    if (instancia.bAplicacion)
        return AlgunGrupo(*this, nUsuario, [=](VUserGroup const *pGrupo) { return pGrupo->hasAppPermission(nCodigo); });
    // Other instances need both the general right and the permission for this one, but the two may
    // come from different groups.
    return PuedeDerecho(nUsuario, VUserGroup::eEjecutarClienteDatos)
        && AlgunGrupo(*this, nUsuario, [=](VUserGroup const *pGrupo) { return pGrupo->hasDataPermission(nCodigo); });
}

VCInstanciaServidor const *VCCatalogo::GetInstancia(QString const &szPath) const
{
    VCInstanciaServidor const *pPorNombre = nullptr;
    // An equal identifier wins even if an instance with a matching name came earlier. Among equal
    // names the lowest code wins, because the map is sorted by code. Names ignore case,
    // identifiers don't.
    for (VCInstanciaServidor const &instancia : m_instancias) {
        if (!instancia.bAplicacion)
            continue;
        if (instancia.szIdentificador == szPath)
            return &instancia;
        if (!pPorNombre && instancia.szNombre.compare(szPath, Qt::CaseInsensitive) == 0)
            pPorNombre = &instancia;
    }
    return pPorNombre;
}

VCInstanciaServidor const *VCCatalogo::GetInstanciaDeCaja(QString const &szCaja) const
{
    // If several instances have the same box, this finds the one with the lowest code.
    const auto it = std::find_if(m_instancias.begin(), m_instancias.end(), [&szCaja](auto const &instancia) { return instancia.szCaja == szCaja; });
    return it != m_instancias.end() ? &*it : nullptr;
}
