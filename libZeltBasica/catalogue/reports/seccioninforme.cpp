#include "seccioninforme.h"
#include "catalogue/reports/informe.h"
#include "catalogue/reglas.h"
#include <QCoreApplication>

static constexpr char const *aszTiposSeccionInforme[] = {
    QT_TRANSLATE_NOOP("MapSeccionInformeTipos", "Cabecera de informe"),
    QT_TRANSLATE_NOOP("MapSeccionInformeTipos", "Cabecera de página"),
    QT_TRANSLATE_NOOP("MapSeccionInformeTipos", "Cabecera de agrupamiento"),
    QT_TRANSLATE_NOOP("MapSeccionInformeTipos", "Detalle"),
    QT_TRANSLATE_NOOP("MapSeccionInformeTipos", "Pie de agrupamiento"),
    QT_TRANSLATE_NOOP("MapSeccionInformeTipos", "Pie de página"),
    QT_TRANSLATE_NOOP("MapSeccionInformeTipos", "Pie de informe")
};
const VCTextosEnum _apszMOSeccionInformeTipos("MapSeccionInformeTipos", aszTiposSeccionInforme);

static constexpr EMITipoMapObjeto aeHijosSeccionInforme[] = {
    EMITipoMapObjeto::ControlInforme
};

using Seccion = EMITipoSeccionInforme;

static void OnInitSeccionInforme(VCMapObjeto *pSeccion)
{
    using F = FilaSeccionInforme;
    VCMapObjeto const *pInforme = GetInformeSeccionInforme(pSeccion);
    if (!pInforme)
        return;
    // SetDataPropiedadOnly(): the width of a new section must not change the widths of the others.
    pSeccion->SetDataPropiedadOnly(F::Ancho, static_cast<unsigned short>(qMin(CalculaAnchoInforme(pInforme), AnchoMaximoInforme)));
    pSeccion->SetDataPropiedadOnly(F::Alto, static_cast<unsigned short>(50));
    OrdenaSeccionInforme(pSeccion);
}

static bool IsVisiblePropiedadSeccionInforme(int n, VCMapObjeto *pSeccion)
{
    const Seccion eTipo = GetTipoSeccionInforme(pSeccion);
    switch (n) {
    case FilaSeccionInforme::SaltoDePagina:
        return EnMascara(int(eTipo), Mascara(Seccion::CabeceraDeInforme, Seccion::CabeceraDeAgrupamiento, Seccion::Detalle, Seccion::PieDeAgrupamiento));
    case FilaSeccionInforme::Agrupamiento: return EsSeccionAgrupamiento(eTipo);
    default: return true;
    }
}

// Adapts the widths of the other sections. A detail section is as wide as one column, the others are as wide as all columns
// together. The setter of each changed section calls this function again, until no width changes.
static void IgualaAnchos(VCMapObjeto const *pSeccion)
{
    VCMapObjeto *pInforme = GetInformeSeccionInforme(pSeccion);
    if (!pInforme)
        return;
    const int nAncho = GetAnchoSeccionInforme(pSeccion), nColumnas = qMax(1, GetColumnasDeDetalleInforme(pInforme));
    const bool bDetalle = GetTipoSeccionInforme(pSeccion) == Seccion::Detalle;
    const int nEntero = bDetalle ? qMin(nAncho * nColumnas, AnchoMaximoInforme) : nAncho;
    const int nColumna = bDetalle ? nAncho : nAncho / nColumnas;
    QList<VCMapObjeto *> secciones;
    if (VCContenedorMapObjetos::Subcaja const *pSecciones = pInforme->GetSubcaja(EMITipoMapObjeto::SeccionInforme))
        secciones = pSecciones->values();
    for (VCMapObjeto *pOtra : qAsConst(secciones)) {
        if (pOtra != pSeccion)
            SetAnchoSeccionInforme(pOtra, GetTipoSeccionInforme(pOtra) == Seccion::Detalle ? nColumna : nEntero);
    }
}

static void PostSetPropiedadSeccionInforme(int n, VCMapObjeto *pSeccion)
{
    if (n == FilaSeccionInforme::TipoDeSeccion && !EsSeccionAgrupamiento(GetTipoSeccionInforme(pSeccion)))
        SetAgrupamientoSeccionInforme(pSeccion, VCIdentificadorPrimario());
    if (n == FilaSeccionInforme::TipoDeSeccion || n == FilaSeccionInforme::Agrupamiento)
        OrdenaSeccionInforme(pSeccion);
    else if (n == FilaSeccionInforme::Ancho)
        IgualaAnchos(pSeccion);
}

static void GetTablaPropiedadSeccionInforme(int n, VCMapObjeto *pSeccion, VCIdentificadorRef &tabla)
{
    using F = FilaSeccionInforme;
    tabla = n == F::CondicionDeVisible || n == F::SaltoDePagina || n == F::Agrupamiento ? GetIDTablaAsociada(pSeccion)
                                                                                        : VCIdentificadorRef();
}

static void GetItemsPropiedadSeccionInforme(int n, VCMapObjeto *pSeccion, VCEnumList &lista)
{
    if (n == FilaSeccionInforme::Agrupamiento)
        AddItemsHijos(GetInformeSeccionInforme(pSeccion), EMITipoMapObjeto::AgrupamientoInforme, lista, false);
}

static VCMapObjeto *GetObjetoPropiedadSeccionInforme(int n, VCMapObjeto const *pSeccion)
{
    VCMapObjeto const *pInforme = GetInformeSeccionInforme(pSeccion);
    return n == FilaSeccionInforme::Agrupamiento && pInforme
        ? pInforme->GetObjeto(EMITipoMapObjeto::AgrupamientoInforme, GetAgrupamientoSeccionInforme(pSeccion))
        : nullptr;
}

const VCMapinfo _MapinfoSeccionInforme = {
    .eTipo = EMITipoMapObjeto::SeccionInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Sección"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Secciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SECCION"),
    .szClave = "mo_seccioninforme",
    .nMagic = 0x0FAF,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosSeccionInforme,
    .nHijos = int(std::size(aeHijosSeccionInforme)),
    .aPropiedades = aFilasSeccionInforme,
    .nPropiedades = int(std::size(aFilasSeccionInforme)),
    .anPosiciones = anPosicionesSeccionInforme.data(),
    .OnInit = OnInitSeccionInforme,
    .IsVisiblePropiedad = IsVisiblePropiedadSeccionInforme,
    .PostSetPropiedad = PostSetPropiedadSeccionInforme,
    .GetTablaPropiedad = GetTablaPropiedadSeccionInforme,
    .GetItemsPropiedad = GetItemsPropiedadSeccionInforme,
    .GetObjetoPropiedad = GetObjetoPropiedadSeccionInforme,
};

bool EsSeccionAgrupamiento(EMITipoSeccionInforme eTipo)
{
    return eTipo == Seccion::CabeceraDeAgrupamiento || eTipo == Seccion::PieDeAgrupamiento;
}

QString GetDescripcionTipoSeccionInforme(VCMapObjeto const *pSeccion)
{
    VCMapObjeto const *pAgrupamiento = EsSeccionAgrupamiento(GetTipoSeccionInforme(pSeccion))
        ? GetObjetoPropiedadSeccionInforme(6, pSeccion) : nullptr;
    VCMapObjeto const *pConNombre = pAgrupamiento ? pAgrupamiento : pSeccion;
    const QString szNombre = pConNombre->GetNombre();
    return QCoreApplication::translate("MapSeccionInforme", "%1 (%2)")
        .arg(_apszMOSeccionInformeTipos.Texto(int(GetTipoSeccionInforme(pSeccion))),
             szNombre.isEmpty() ? pConNombre->GetIdentificador().GetTexto() : szNombre);
}

bool TieneCondicionVisibleSeccionInforme(VCMapObjeto const *pSeccion) { return !GetVisibleSeccionInforme(pSeccion).IsEmpty(); }
bool TieneSaltoDePaginaSeccionInforme(VCMapObjeto const *pSeccion) { return !GetSaltoDePaginaSeccionInforme(pSeccion).IsEmpty(); }

VCMapObjeto *GetInformeSeccionInforme(VCMapObjeto const *pSeccion)
{
    return pSeccion->GetObjetoPadre();
}

int GetPosAgrupamientoSeccionInforme(VCMapObjeto const *pSeccion)
{
    VCMapObjeto const *pInforme = GetInformeSeccionInforme(pSeccion);
    VCMapObjeto const *pAgrupamiento = EsSeccionAgrupamiento(GetTipoSeccionInforme(pSeccion))
        ? GetObjetoPropiedadSeccionInforme(6, pSeccion) : nullptr;
    return pAgrupamiento ? pInforme->LocalizaObjeto(pAgrupamiento) : -1;
}

// --- Order -------------------------------------------------------------------------------------------------------------

static bool VaDespues(VCMapObjeto const *pOtra, Seccion eTipo, int nAgrupamiento)
{
    const Seccion eOtro = GetTipoSeccionInforme(pOtra);
    if (eOtro != eTipo)
        return eOtro > eTipo;
    return (eTipo == Seccion::CabeceraDeAgrupamiento && GetPosAgrupamientoSeccionInforme(pOtra) > nAgrupamiento)
        || (eTipo == Seccion::PieDeAgrupamiento && GetPosAgrupamientoSeccionInforme(pOtra) < nAgrupamiento);
}

void OrdenaSeccionInforme(VCMapObjeto const *pSeccion)
{
    VCMapObjeto *pInforme = GetInformeSeccionInforme(pSeccion);
    VCContenedorMapObjetos::Sublista const *pSecciones = pInforme ? pInforme->GetSublista(EMITipoMapObjeto::SeccionInforme) : nullptr;
    if (!pSecciones || pSecciones->size() < 2)
        return;
    const Seccion eTipo = GetTipoSeccionInforme(pSeccion);
    const int nAgrupamiento = GetPosAgrupamientoSeccionInforme(pSeccion);
    int nDestino = 0;                                      // sections that stay before this one
    for (VCMapObjeto const *pOtra : *pSecciones) {
        if (pOtra == pSeccion)
            continue;
        if (VaDespues(pOtra, eTipo, nAgrupamiento))
            break;
        nDestino++;
    }
    if (pInforme->LocalizaObjeto(pSeccion) != nDestino)
        pInforme->MoverObjeto(pSeccion, nDestino);
}

// --- Pixels ------------------------------------------------------------------------------------------------------------

int PixelsInforme(int nCentesimas, int nPorPulgada)
{
    return qRound(nPorPulgada * (nCentesimas / 100.0));
}

int CentesimasInforme(int nPixels, int nPorPulgada)
{
    return nPorPulgada > 0 ? quint16(qRound(double(nPixels) / nPorPulgada * 100)) : 0;
}

int GetAnchoPixelsSeccionInforme(VCMapObjeto const *pSeccion, int nPorPulgada) { return PixelsInforme(GetAnchoSeccionInforme(pSeccion), nPorPulgada); }
int GetAltoPixelsSeccionInforme(VCMapObjeto const *pSeccion, int nPorPulgada) { return PixelsInforme(GetAltoSeccionInforme(pSeccion), nPorPulgada); }
void SetAnchoPixelsSeccionInforme(VCMapObjeto *pSeccion, int nPixels, int nPorPulgada) { SetAnchoSeccionInforme(pSeccion, CentesimasInforme(nPixels, nPorPulgada)); }
void SetAltoPixelsSeccionInforme(VCMapObjeto *pSeccion, int nPixels, int nPorPulgada) { SetAltoSeccionInforme(pSeccion, CentesimasInforme(nPixels, nPorPulgada)); }
