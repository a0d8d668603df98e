#include "historico.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"
#include <QSet>

static void GetTablaPropiedadHistorico(int nPropiedad, VCMapObjeto *pHistorico, VCIdentificadorRef &tabla)
{
    if (nPropiedad == FilaHistorico::Indice)
        tabla = GetIDTablaHistorico(pHistorico);
}

const VCMapinfo _MapinfoHistorico = {
    .eTipo = EMITipoMapObjeto::Historico,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Enlace plural"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Enlaces plurales"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "HISTORICO"),
    .szClave = "mo_historico",
    .nMagic = 0x13AB,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::Auto,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasHistorico,
    .nPropiedades = int(std::size(aFilasHistorico)),
    .anPosiciones = anPosicionesHistorico.data(),
    .GetTablaPropiedad = GetTablaPropiedadHistorico,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetIDLegibleTablaHistorico(VCMapObjeto const *pHistorico)
{
    return GetEstibador()->ObtenerIDLegible(GetIDTablaHistorico(pHistorico));
}

// --- Names (VCMapCajaDatos::m_plurales) --------------------------------------------------------------------------------

// Of a table or one of its indexes: "ORDENES" or "ORDENES.VENDEDOR", and the box that knows it.
static QString GetEnCaja(VCIdentificadorRef const &id)
{
    return id.GetTexto().section(QLatin1Char('@'), 1);
}

static VCMapCajaDatos *GetSuCaja(VCIdentificadorRef const &id)
{
    return GetEstibador()->GetCajaDatos(id.GetTexto().section(QLatin1Char('@'), 0, 0));
}

static QString GetClave(VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &indice)
{
    return GetEnCaja(tabla) + QLatin1Char('.') + indice.GetTexto();
}

VCIdentificadorPrimario GetNombreHistorico(VCMapObjeto const *pMaestro, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &indice,
                                           VCIdentificadorPrimario id)
{
    const QString szMaestro = pMaestro->GetFullID().GetTexto() + QLatin1Char('.'), szClave = GetClave(tabla, indice);
    VCMapCaja const *pSuya = GetSuCaja(tabla);
    QSet<VCIdentificadorPrimario> ajenos;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        auto const *pDatos = qobject_cast<VCMapCajaDatos const *>(pCaja);
        const QVariantMap nombres = pDatos ? pDatos->m_plurales : QVariantMap();
        for (auto it = nombres.lowerBound(szMaestro); it != nombres.end() && it.key().startsWith(szMaestro); ++it) {
            const VCIdentificadorPrimario dado(it.key().mid(szMaestro.size()));
            if (pCaja == pSuya && it.value() == szClave && !pMaestro->GetObjeto(EMITipoMapObjeto::Historico, dado))
                return dado;
            ajenos.insert(dado);
        }
    }
    while (ajenos.contains(id) || pMaestro->GetObjeto(EMITipoMapObjeto::Historico, id))
        id.AddNumerador();
    return id;
}

void AnotaNombreHistorico(VCMapObjeto const *pHistorico)
{
    if (VCMapCajaDatos *pSuya = GetSuCaja(GetIDTablaHistorico(pHistorico)))
        pSuya->m_plurales.insert(pHistorico->GetFullID().GetTexto(), GetClave(GetIDTablaHistorico(pHistorico), GetIndiceHistorico(pHistorico)));
}

void LlevaNombresHistoricos(VCIdentificadorRef const &antes, VCIdentificadorRef const &ahora)
{
    VCMapCajaDatos *pDe = GetSuCaja(antes), *pA = GetSuCaja(ahora);
    const QString szAntes = GetEnCaja(antes) + QLatin1Char('.'), szAhora = GetEnCaja(ahora) + QLatin1Char('.');
    if (!pDe || !pA)
        return;
    for (QVariant &indice : pA->m_plurales) {
        if (pA != pDe && indice.toString().startsWith(szAhora))      // of another table that was called so there
            indice = indice.toString() + QLatin1Char('~');
    }
    const QVariantMap nombres = pDe->m_plurales;
    for (auto it = nombres.begin(); it != nombres.end(); ++it) {
        if (it.value().toString().startsWith(szAntes))
            pA->m_plurales.insert(it.key(), szAhora + it.value().toString().mid(szAntes.size()));
    }
}

static void SigueMaestro(VCMapCajaDatos *pCaja, QString const &szAntes, QString const &szAhora)
{
    const QVariantMap nombres = pCaja->m_plurales;
    for (auto it = nombres.begin(); it != nombres.end(); ++it) {
        if (it.key().startsWith(szAntes + QLatin1Char('.')))
            pCaja->m_plurales.insert(szAhora + it.key().mid(szAntes.size()), pCaja->m_plurales.take(it.key()));
    }
}

// Links of another index that was called so, and has gone, wait behind a "~" until that is free again.
static void SigueIndice(VCMapCajaDatos *pCaja, QString const &szAntes, QString const &szAhora)
{
    for (QVariant &indice : pCaja->m_plurales) {
        const QString szIndice = indice.toString(), szID = szIndice.section(QLatin1Char('~'), 0, 0);
        if (szIndice == szAntes)
            indice = szAhora;
        else if (szID == szAntes)
            indice = szIndice.chopped(1);
        else if (szID == szAhora)
            indice = szIndice + QLatin1Char('~');
    }
}

void SiguenNombresHistoricos(VCIdentificadorRef const &antes, VCMapObjeto const *pRenombrado)
{
    const VCIdentificadorRef ahora = pRenombrado->GetFullID();
    if (pRenombrado->GetTipo() == EMITipoMapObjeto::Indice) {
        if (VCMapCajaDatos *pSuya = GetSuCaja(ahora))
            SigueIndice(pSuya, GetEnCaja(antes), GetEnCaja(ahora));
        return;
    }
    LlevaNombresHistoricos(antes, ahora);
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pCaja))
            SigueMaestro(pDatos, antes.GetTexto(), ahora.GetTexto());
    }
}

// --- Derivation --------------------------------------------------------------------------------------------------------

static bool TieneHistorico(VCMapObjeto const *pMaestro, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &indice)
{
    VCContenedorMapObjetos::Subcaja const *pHistoricos = pMaestro->GetSubcaja(EMITipoMapObjeto::Historico);
    return pHistoricos && std::any_of(pHistoricos->begin(), pHistoricos->end(), [&](VCMapObjeto const *pHistorico) {
        return GetIDTablaHistorico(pHistorico) == tabla && GetIndiceHistorico(pHistorico) == indice;
    });
}

// Named after the table it leads to.
static void CreaHistorico(VCMapObjeto *pMaestro, VCIdentificadorPrimario const &id, VCStringsMapIdiomas const &nombres,
                          VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &indice)
{
    if (TieneHistorico(pMaestro, tabla, indice))
        return;
    const VCIdentificadorPrimario nombre = GetNombreHistorico(pMaestro, tabla, indice, id);
    VCMapObjeto *pHistorico = pMaestro->NewObjetoAuto(EMITipoMapObjeto::Historico);
    pHistorico->SetDataPropiedadOnly(FilaHistorico::TablaEnlazada, tabla);
    pHistorico->SetDataPropiedadOnly(FilaHistorico::Indice, indice);
    pHistorico->SetIdentificadorOnly(nombre, true);
    pHistorico->SetNombres(nombres);
    AnotaNombreHistorico(pHistorico);
}

void CrearHistoricosAlIndice(VCMapObjeto const *pIndice)
{
    const EMITipoIndice eTipo = GetTipoIndice(pIndice);
    VCMapObjeto const *pTabla = pIndice->GetObjetoPadre();
    if (!pTabla || (eTipo != EMITipoIndice::ClaveUnica && eTipo != EMITipoIndice::AceptaRepetidas))
        return;
    const VCIdentificadorRef idTabla = pTabla->GetFullID();
    QList<VCIdentificadorPrimario> anteriores;              // fields of the parts already walked
    for (int i = 0; VCMapObjeto *pParte = GetParteIndice(pIndice, i); i++) {
        VCMapObjeto const *pCampo
            = GetModoParteIndice(pParte) == EMIModoParteIndice::CampoCompleto ? GetMapCampoParte(pParte) : nullptr;
        QList<VCIdentificadorPrimario> ascendientes;
        if (!pCampo || GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Maestro
            || !GetIDCamposAscendientes(pCampo, ascendientes) || ascendientes != anteriores)
            return;
        anteriores.append(pCampo->GetIdentificador());
        pParte->m_bHistoricoAuto = true;
        if (VCMapObjeto *pMaestro = GetMapTablaEnlazada(pCampo))
            CreaHistorico(pMaestro, pTabla->GetIdentificador(), pTabla->GetNombres(), idTabla, pIndice->GetIdentificador());
    }
}

// The way back from a master to the record that extends it: a field that takes no room.
static void CreaPunteroExtension(VCMapObjeto *pPadre, VCMapObjeto const *pExtension)
{
    const VCIdentificadorRef idExtension = pExtension->GetFullID();
    for (int i = 0; VCMapObjeto const *pCampo = GetCampo(pPadre, i); i++) {
        if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::MaestroExtension && GetIDTablaEnlazada(pCampo) == idExtension)
            return;
    }
    VCMapObjeto *pCampo = pPadre->NewObjetoAuto(EMITipoMapObjeto::Campo);
    pCampo->SetDataPropiedadOnly(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::MaestroExtension));
    pCampo->SetDataPropiedadOnly(FilaCampo::TablaEnlazada, idExtension);
    pCampo->SetDataPropiedadOnly(FilaCampo::Tipo, static_cast<signed char>(EMITipoCampo::PunteroVirtual));
    pCampo->SetDataPropiedadOnly(FilaCampo::Longitud, static_cast<unsigned short>(0));
    pCampo->SetIdentificadorOnly(pExtension->GetIdentificador(), true);
    pCampo->SetNombres(pExtension->GetNombres());
}

void CrearHistoricosEnLosMaestrosDe(VCMapObjeto const *pTabla)
{
    const bool bExtension = GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension;
    VCMapObjeto const *pIndiceCodigo = GetIndiceCodigo(pTabla);
    if (VCContenedorMapObjetos::Subcaja const *pIndices = pTabla->GetSubcaja(EMITipoMapObjeto::Indice)) {
        for (VCMapObjeto const *pIndice : *pIndices) {
            if (!bExtension || pIndice != pIndiceCodigo)
                CrearHistoricosAlIndice(pIndice);
        }
    }
    VCMapObjeto *pPadre = bExtension && pIndiceCodigo ? GetMapTablaDatosPadre(pTabla) : nullptr;
    if (pPadre)
        CreaPunteroExtension(pPadre, pTabla);
}

static void Hereda(VCMapObjeto *pTabla, QSet<VCMapObjeto const *> &vistas)
{
    VCMapObjeto *pPadre = GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension ? GetMapTablaDatosPadre(pTabla) : nullptr;
    vistas.insert(pTabla);
    if (!pPadre || vistas.contains(pPadre))
        return;
    Hereda(pPadre, vistas);
    if (VCContenedorMapObjetos::Subcaja const *pHistoricos = pPadre->GetSubcaja(EMITipoMapObjeto::Historico)) {
        for (VCMapObjeto const *pHistorico : *pHistoricos)
            CreaHistorico(pTabla, pHistorico->GetIdentificador(), pHistorico->GetNombres(), GetIDTablaHistorico(pHistorico),
                GetIndiceHistorico(pHistorico));
    }
}

void HeredarHistoricosTablaExtension(VCMapObjeto *pTabla)
{
    QSet<VCMapObjeto const *> vistas;
    Hereda(pTabla, vistas);
}

void LimpiarHistoricos(VCMapObjeto *pTabla)
{
    pTabla->DeleteAllObjetos(EMITipoMapObjeto::Historico);
    for (int i = NumeroCampos(pTabla) - 1; i >= 0; i--) {
        VCMapObjeto *pCampo = GetCampo(pTabla, i);
        if (pCampo->EsObjetoAuto() && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::MaestroExtension)
            pTabla->DeleteObjeto(pCampo);
    }
}
