/*
 * Collects the examples that register themselves while the program starts, and later builds two
 * boxes from them, one for data and one for the application. Each VCMuestra enters a shared map by
 * name; a recursive walk then lists them by name, but with their requirements first. Both the
 * creation of the boxes and the list of tables with records use that walk, so they follow the same
 * order. The examples fill one VCMuestrario in turn, which also gathers their submenus until the
 * end, when these are hung from the menu.
 */
#include "muestra.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/frames/marco.h"
#include "taller/cajastaller.h"

using T = EMITipoMapObjeto;

// The map is a static inside the function so that it is built on first use. The examples are
// static objects of other files, whose order of construction is not fixed, and each can register
// without finding the map unbuilt.
static QMap<QByteArray, VCMuestra const *> &Registradas()
{
    static QMap<QByteArray, VCMuestra const *> muestras;
    return muestras;
}

VCMuestra::VCMuestra(char const *pszNombre, void (*pCrea)(VCMuestrario &), QVector<VCTablaTaller> const &registros,
                     QByteArrayList const &necesita)
    : pCrea(pCrea)
    , registros(registros)
    , necesita(necesita)
{
    // The names are the keys of the map and of necesita, so a repeated one stops the program
    // instead of replacing the first example.
    if (Registradas().contains(pszNombre))
        qFatal("two specimens are called %s", pszNombre);
    Registradas().insert(pszNombre, this);
}

// Goes through the requirements of each example before adding it. Requirements must not form a
// circle, since an example enters the list only after the call for its own requirements returns.
static void AnadeEnOrden(QByteArrayList const &nombres, QList<VCMuestra const *> &muestras)
{
    for (QByteArray const &baNombre : nombres) {
        VCMuestra const *pMuestra = Registradas().value(baNombre);
        if (!pMuestra)
            qFatal("no specimen %s", baNombre.constData());
        if (muestras.contains(pMuestra))
            continue;
        AnadeEnOrden(pMuestra->necesita, muestras);
        muestras.append(pMuestra);
    }
}

static QList<VCMuestra const *> MuestrasEnOrden()
{
    QList<VCMuestra const *> muestras;
    // The keys of a QMap come sorted. For instance, "manejadores" is reached before "proveedores"
    // and "scripts", but it needs both, so they are placed ahead of it and skipped when their own
    // turn comes.
    AnadeEnOrden(Registradas().keys(), muestras);
    return muestras;
}

QVector<VCTablaTaller> GetTablasMuestras()
{
    QVector<VCTablaTaller> tablas;
    for (VCMuestra const *pMuestra : MuestrasEnOrden())
        tablas += pMuestra->registros;
    return tablas;
}

void VCMuestrario::Entrada(char const *pszSubmenu, VCMapObjeto const *pAccion)
{
    const QString szNombre = Nombres(pszSubmenu).GetCurrentString(true);
    // This is a reference to the map's own entry: a new name inserts a null pointer, and the
    // assignment below stores the new menu in the map. The key is the caption, so entries that
    // pass the same text share a submenu.
    VCMapObjeto *&pSubmenu = submenus[szNombre];
    if (!pSubmenu)
        pSubmenu = Nuevo(pAplicacion, T::Menu, "M_" + VCIdentificadorPrimario(szNombre).GetBytes(), pszSubmenu);
    Lanzador(pSubmenu, pAccion);
}

VCMapObjeto *VCMuestrario::Entrada(char const *pszSubmenu, char const *pszID, char const *pszNombre,
                                   QList<VCMapObjeto const *> const &objetos)
{
    VCMapObjeto *pAccion = Accion(pAplicacion, pszID, pszNombre, objetos);
    Entrada(pszSubmenu, pAccion);
    return pAccion;
}

static VCMapObjeto *CopiaEn(VCMapCaja *pCaja, VCMapObjeto const *pObjeto)
{
    return &pCaja->NewObjeto(pObjeto->GetTipo())->SetIgualA_Especial(*pObjeto);
}

void CreaCajasMuestras(VCCajasTaller const &taller)
{
    VCMuestrario muestrario {GetEstibador()->NewCajaDatos(), GetEstibador()->NewCajaAplicacion(), nullptr, {}};
    Bautiza(muestrario.pDatos, "muestrasdat.kcd", "MUESTRASDAT", "Muestras, datos");
    Bautiza(muestrario.pAplicacion, "muestras.kca", "MUESTRAS", "Muestras");
    Hereda(muestrario.pDatos, taller.pDatos);
    Hereda(muestrario.pAplicacion, taller.pAplicacion);
    // Tables go in one box and the objects that use them in the other, so the application box
    // inherits the new data box as well as the workshop's.
    Hereda(muestrario.pAplicacion, muestrario.pDatos);

    // Copies the workshop's window, and adds a menu.
    muestrario.pMarco = CopiaEn(muestrario.pAplicacion, De(T::Marco, "AUTOEXEC"));
    // The menu is copied too, so that the launcher added below goes into the copy and not into the
    // workshop's own menu. The copied frame still points to the old menu here, which is how it is
    // found; only then is it pointed to the copy.
    VCMapObjeto *pPrincipal = CopiaEn(muestrario.pAplicacion, GetEstibador()->GetObjeto(T::Menu, GetMenuMarco(muestrario.pMarco)));
    SetMenuMarco(muestrario.pMarco, pPrincipal->GetFullID());
    VCMapObjeto *pMenu = Nuevo(muestrario.pAplicacion, T::Menu, "MUESTRAS", "&Muestras|E&xamples");
    Lanzador(pPrincipal, pMenu);

    for (VCMuestra const *pMuestra : MuestrasEnOrden())
        pMuestra->pCrea(muestrario);
    // The submenus are hung after all the examples have run, so they come out in the order of
    // their names and not in that of their creation.
    for (VCMapObjeto const *pSubmenu : qAsConst(muestrario.submenus))
        Lanzador(pMenu, pSubmenu);
    PonIngles(muestrario.pDatos);
    PonIngles(muestrario.pAplicacion);
}
