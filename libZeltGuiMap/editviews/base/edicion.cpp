#include "edicion.h"
#include "boxes/historiatablas.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/usuarios.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/dictionary/historico.h"
#include "flujo.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "model/vcmapobjdetabla.h"
#include "objetovivo.h"
#include "shell/vcwaitcursor.h"
#include "shell/windows/vcview.h"
#include <QScopeGuard>

VCMapCaja *GetCajaDe(VCContenedorMapObjetos const *pContenedor)
{
    if (auto *pObjeto = qobject_cast<VCMapObjeto const *>(pContenedor))
        return pObjeto->GetCaja();
    return const_cast<VCMapCaja *>(qobject_cast<VCMapCaja const *>(pContenedor));
}

bool PuedeModificarse(VCContenedorMapObjetos const *pContenedor)
{
    VCMapCaja const *pCaja = GetCajaDe(pContenedor);
    return pCaja && pCaja->m_bBloqueada;
}

void NotificaAntesModificar(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun)
{
    int nComun = eComun;
    VCView::NotificaUpdate(pEmisor, VCView::eHintAntesModificar, pObjeto, &nFila, &nComun);
}

void NotificaModificado(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun)
{
    int nComun = eComun;
    VCView::NotificaUpdate(pEmisor, VCView::eHintModificado, pObjeto, &nFila, &nComun);
}

bool CambiaIdentificador(VCView *pEmisor, VCMapObjeto *pObjeto, VCIdentificadorPrimario const &id)
{
    if (!PuedeModificarse(pObjeto) || id.IsEmpty() || pObjeto->GetParent()->GetObjeto(pObjeto->GetTipo(), id))
        return false;
    const VCWaitCursor espera;
    NotificaAntesModificar(pEmisor, pObjeto, -1, VCMapObjeto::Identificador);
    pObjeto->SetIdentificador(id, false);
    NotificaModificado(pEmisor, pObjeto, -1, VCMapObjeto::Identificador);
    return true;
}

bool CambiaNombre(VCView *pEmisor, VCMapObjeto *pObjeto, QString const &szNombre)
{
    if (!PuedeModificarse(pObjeto) || szNombre == pObjeto->GetNombre())
        return false;
    NotificaAntesModificar(pEmisor, pObjeto, -1, VCMapObjeto::Nombre);
    pObjeto->SetNombre(szNombre);
    NotificaModificado(pEmisor, pObjeto, -1, VCMapObjeto::Nombre);
    return true;
}

bool SoloLoUsanDerivados(VCIdentificadorTotalConUsos const &usado)
{
    return std::all_of(usado.m_aUsos.begin(), usado.m_aUsos.end(),
                       [](VCInspectorUsoItem const &uso) { return uso.m_pMapObjeto->EsObjetoAuto(); });
}

bool UsaObjeto(VCMapObjeto const *pObjeto, VCMapObjeto const *pUsado)
{
    if (!pObjeto || !pUsado || pUsado->GetTipo() == EMITipoMapObjeto::Instruccion)       // nobody names a line
        return false;
    return pUsado->GetObjetoPadre() ? pObjeto->UsasElObjeto(pUsado) : pObjeto->UsasElObjeto(GetIdTotal(pUsado));
}

QString GetParrafoUsuarios(QStringList aszUsuarios)
{
    constexpr int nVisibles = 10;
    aszUsuarios.removeDuplicates();
    if (aszUsuarios.isEmpty())
        return QString();
    const QString szMas = aszUsuarios.size() > nVisibles ? QStringLiteral(", …") : QString();
    return QLatin1String("\n\n") + QObject::tr("Lo usan: %1").arg(aszUsuarios.mid(0, nVisibles).join(QLatin1String(", ")) + szMas);
}

QString GetParrafoUsuarios(QList<VCMapObjeto *> const &objetos)
{
    const VCWaitCursor espera;
    if (std::all_of(objetos.begin(), objetos.end(), PuedeModificarse))   // else they might be read again themselves
        ReleeLoGuardadoPorOtros();
    QSet<VCIdentificadorTotal> principales;
    QList<VCIdentificadorTotal> usuarios;
    for (VCMapObjeto const *pObjeto : objetos) {
        if (pObjeto->GetObjetoPadre())
            GetEstibador()->GetObjetosQueLoUsan(pObjeto, usuarios);
        else
            principales.insert(GetIdTotal(pObjeto));
    }
    if (!principales.isEmpty())
        usuarios += GetObjetosQueUsanAlguno(principales);
    QStringList aszUsuarios;
    for (VCIdentificadorTotal const &id : qAsConst(usuarios)) {
        VCMapObjeto const *pUsuario = id.GetMapObjeto();
        if (pUsuario && std::none_of(objetos.cbegin(), objetos.cend(), [=](auto *p) { return p->GetObjetoPrincipal() == pUsuario; }))
            aszUsuarios.append(id.ObtenerIDLegible());
    }
    return GetParrafoUsuarios(aszUsuarios);
}

// The links of each master, by the table and the index that they follow.
static QMap<VCIdentificadorRef, QMap<QByteArray, VCIdentificadorPrimario>> GetHistoricos()
{
    QMap<VCIdentificadorRef, QMap<QByteArray, VCIdentificadorPrimario>> historicos;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        QList<VCMapObjeto const *> tablas;
        pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
        for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
            if (VCMapObjeto::Subcaja const *pSuyos = pTabla->GetSubcaja(EMITipoMapObjeto::Historico)) {
                for (VCMapObjeto const *p : *pSuyos)
                    historicos[pTabla->GetFullID()].insert(GetIDTablaHistorico(p).GetBytes() + ' ' + GetIndiceHistorico(p).GetBytes(), p->GetIdentificador());
            }
        }
    }
    return historicos;
}

void DerivaHistoricos()
{
    const auto antes = GetHistoricos();
    GetEstibador()->ReinitHistoricos();
    const auto ahora = GetHistoricos();
    for (auto maestro = antes.cbegin(); maestro != antes.cend(); ++maestro) {
        const QMap<QByteArray, VCIdentificadorPrimario> suyos = ahora.value(maestro.key());
        if (suyos == *maestro || suyos.keys() != maestro->keys())
            continue;
        QMap<VCIdentificadorPrimario, VCIdentificadorPrimario> cambios;          // by the name that they had
        for (auto historico = maestro->cbegin(); historico != maestro->cend(); ++historico) {
            if (suyos.value(historico.key()) != *historico)
                cambios.insert(*historico, suyos.value(historico.key()));
        }
        const auto cambia = [&](VCIdentificadorPrimario const &viejo, VCIdentificadorPrimario const &nuevo) {
            VCIdentificadorRef historico;
            historico.SetID(maestro.key().GetBytes() + '.' + viejo.GetBytes());
            GetEstibador()->OnChangeIDHistorico(historico, nuevo);
        };
        while (!cambios.isEmpty()) {
            auto cambio = std::find_if(cambios.begin(), cambios.end(), [&](auto const &nuevo) { return !cambios.contains(nuevo); });
            if (cambio == cambios.end()) {                                       // in a circle: one steps aside
                const VCIdentificadorPrimario aparte("HISTORICO_APARTE");
                cambia(cambios.firstKey(), aparte);
                cambios.insert(aparte, cambios.take(cambios.firstKey()));
                continue;
            }
            cambia(cambio.key(), *cambio);
            cambios.erase(cambio);
        }
    }
}

void RenuevaHistoricos()
{
    {
        const VCObjetoVivo::Relevo relevo;
        DerivaHistoricos();
    }
    VCView::NotificaUpdate(nullptr, VCView::eHintHistoricos);
}

std::unique_ptr<VCMapObjeto> NuevoObjetoSuelto(EMITipoMapObjeto eTipo)
{
    if (VCMapObjeto::EsObjetoAsociadoTabla(eTipo))
        return std::make_unique<VCMapObjDeTabla>(nullptr, eTipo);
    return std::make_unique<VCMapObjeto>(nullptr, eTipo);
}

void GuardaConOrigenes(QDataStream &flujo, VCMapObjeto const *pObjeto)
{
    pObjeto->SaveBinary(flujo);
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
        flujo << GetOrigenes(pObjeto).toVariantMap();
}

void LeeOrigenes(QDataStream &flujo, VCMapObjeto *pObjeto)
{
    QVariantMap origenes;
    if (pObjeto->GetTipo() != EMITipoMapObjeto::Tabla)
        return;
    flujo >> origenes;
    PonOrigenes(pObjeto, QJsonObject::fromVariantMap(origenes));
}

bool SigueRenombrado(QByteArray &baImagenes, QList<EMITipoMapObjeto> const &tipos, VCMapObjeto *pRenombrado,
                     VCIdentificadorPrimario const &idAntes)
{
    const VCIdentificadorPrimario idAhora = pRenombrado->GetIdentificador();
    // The images are understood only while the old name leads there.
    if (!PuedeModificarse(pRenombrado) || !pRenombrado->SetIdentificadorOnly(idAntes, false))
        return false;
    const auto repone = qScopeGuard([&] { pRenombrado->SetIdentificadorOnly(idAhora, false); });
    bool bUsado = false;
    QByteArray baNuevas;
    VCFlujo lee(baImagenes), escribe(&baNuevas, QIODevice::WriteOnly);
    for (EMITipoMapObjeto eTipo : tipos) {
        const std::unique_ptr<VCMapObjeto> pCopia = NuevoObjetoSuelto(eTipo);
        if (!pCopia->LoadBinary(lee))
            return false;
        LeeOrigenes(lee, pCopia.get());
        if (UsaObjeto(pCopia.get(), pRenombrado)) {
            if (pRenombrado->GetTipo() == EMITipoMapObjeto::Tabla)           // its plural links have got other names, too
                return false;
            pCopia->OnChangeIDMapObjeto(pRenombrado, idAhora);
            bUsado = true;
        }
        GuardaConOrigenes(escribe, pCopia.get());
    }
    if (bUsado)
        baImagenes = baNuevas;
    return true;
}

void VCNombreAnterior::AntesDeModificar(VCMapObjeto const *pObjeto, EPropiedadComun eComun)
{
    m_pObjeto = eComun == VCMapObjeto::Identificador ? pObjeto : nullptr;
    m_id = pObjeto->GetIdentificador();
}

std::optional<VCIdentificadorPrimario> VCNombreAnterior::Toma(VCMapObjeto const *pObjeto, VCIdentificadorPrimario const *pAntes)
{
    const bool bAnunciado = std::exchange(m_pObjeto, nullptr) == pObjeto;
    return pAntes ? std::optional(*pAntes) : bAnunciado ? std::optional(m_id) : std::nullopt;
}

VCIdentificadorTotal GetIdTotal(VCMapObjeto const *pObjeto)
{
    return VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID());
}

QString GetNombreTipo(EMITipoMapObjeto eTipo)
{
    QString szNombre;
    if (EsTipoMapObjeto(eTipo))
        VCMapObjeto::GetMapInfoNombreSingular(eTipo, szNombre);
    return szNombre;
}

QString GetNombreTipos(EMITipoMapObjeto eTipo)
{
    QString szNombre;
    if (EsTipoMapObjeto(eTipo))
        VCMapObjeto::GetMapInfoNombrePlural(eTipo, szNombre);
    return szNombre;
}

QIcon GetIconoTipo(EMITipoMapObjeto eTipo, int nSize)
{
    QString szPath;
    if (EsTipoMapObjeto(eTipo))
        VCMapObjeto::GetMapInfoMimeSourceIcos(eTipo, szPath, nSize);
    return FilasSelector::Icono(szPath);
}
