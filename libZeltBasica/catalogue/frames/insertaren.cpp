#include "insertaren.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

static constexpr char const *aszFlags[] = {
    QT_TRANSLATE_NOOP("MapFichaExtensionOpFlags", "Botón alta tabla extensión"),
    QT_TRANSLATE_NOOP("MapFichaExtensionOpFlags", "Botón baja tabla extensión")
};

static bool IsVisiblePropiedadInsertarEn(int nPropiedad, VCMapObjeto *pInsertar)
{
    if (nPropiedad < FilaInsertarEn::TablasDeExtension)
        return true;
    VCMapObjeto const *pDueno = pInsertar->GetObjetoPadre();
    VCMapObjeto const *pTabla = pDueno && pDueno->GetTipo() != EMITipoMapObjeto::Action ? GetTablaAsociada(pInsertar) : nullptr;
    return pTabla && GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension;
}

static void GetTablaPropiedadInsertarEn(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    if (nPropiedad == FilaInsertarEn::CondicionDeVisible)
        tabla = GetIDTablaAsociada(pObjeto);
}

static void AddItemsPuntosInsercion(VCMapObjeto const *pInsertar, VCEnumList &lista)
{
    VCMapObjeto const *pDueno = pInsertar->GetObjetoPadre();
    VCMapCaja const *pCaja = pInsertar->GetCaja();
    if (!pDueno || !pCaja)
        return;
    QList<VCMapObjeto const *> puntos;
    pCaja->GetAllObjetosPuntoInsercion(pDueno->GetTipo(), puntos);
    for (VCMapObjeto const *pPunto : qAsConst(puntos)) {
        QString szDescriptor;
        pPunto->GetFullDescriptor(szDescriptor);
        lista.addItem(szDescriptor, QVariant::fromValue(VCIdentificadorTotal(pPunto->GetTipo(), pPunto->GetFullID())));
    }
    lista.Sort();
}

static void GetItemsPropiedadInsertarEn(int nPropiedad, VCMapObjeto *pInsertar, VCEnumList &lista)
{
    if (nPropiedad == FilaInsertarEn::PuntoDeInsercion) {
        AddItemsPuntosInsercion(pInsertar, lista);
    } else if (nPropiedad == FilaInsertarEn::TablasDeExtension) {
        for (int i = 0; i < GetSize_InsertarEnFlagsTablasExt(); i++)
            lista.addItem(GetDescripcion_InsertarEnFlagsTablasExt(i), GetFlag_InsertarEnFlagsTablasExt(i));
    } else if (nPropiedad >= FilaInsertarEn::IconoBotonAlta) {
        GetItemsReferencia(nPropiedad, pInsertar, lista);
        if (!lista.m_aszTextos.isEmpty())                               // without a picture the button has its default icon
            lista.m_aszTextos.first() = QCoreApplication::translate("MapInsertarEn", ".Por defecto");
    }
}

static EMITipoDeDato const *GetInfoVersion_MigracionInsertarEn(VCMapObjeto const *, unsigned short, int &nFilas)
{
    static constexpr EMITipoDeDato aeVersion0[] = {EMITipoDeDato::IdentificadorTotal, EMITipoDeDato::Formula};
    nFilas = int(std::size(aeVersion0));
    return aeVersion0;
}

const VCMapinfo _MapinfoInsertarEn = {
    .eTipo = EMITipoMapObjeto::InsertarEn,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Inserción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Inserciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INSERT"),
    .szClave = "mo_generico",
    .nMagic = 0x1F23,
    .nVersion = 1,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasInsertarEn,
    .nPropiedades = int(std::size(aFilasInsertarEn)),
    .anPosiciones = anPosicionesInsertarEn.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadInsertarEn,
    .GetTablaPropiedad = GetTablaPropiedadInsertarEn,
    .GetItemsPropiedad = GetItemsPropiedadInsertarEn,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionInsertarEn,
    .Do_Migracion = MigracionSinMover,
};

int GetSize_InsertarEnFlagsTablasExt()
{
    return int(std::size(aszFlags));
}

QString GetDescripcion_InsertarEnFlagsTablasExt(int nFlag)
{
    return nFlag >= 0 && nFlag < GetSize_InsertarEnFlagsTablasExt()
        ? QCoreApplication::translate("MapFichaExtensionOpFlags", aszFlags[nFlag])
        : QString();
}

int GetFlag_InsertarEnFlagsTablasExt(int nFlag)
{
    return nFlag >= 0 && nFlag < GetSize_InsertarEnFlagsTablasExt() ? 1 << nFlag : 0;
}
