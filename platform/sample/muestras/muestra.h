#pragma once
#include "piezas/filas.h"
#include "taller/registrostaller.h"

struct VCCajasTaller;

// The two boxes of specimens, which inherit the workshop's, while they are being filled.
struct VCMuestrario
{
    // An entry of "Muestras". The submenu is made when its Spanish name is first met.
    void Entrada(char const *pszSubmenu, VCMapObjeto const *pAccion);
    // The same with a new action, which triggers those objects.
    VCMapObjeto *Entrada(char const *pszSubmenu, char const *pszID, char const *pszNombre, QList<VCMapObjeto const *> const &objetos);

    VCMapCaja *pDatos;
    VCMapCaja *pAplicacion;
    VCMapObjeto *pMarco;
    QMap<QString, VCMapObjeto *> submenus;
};

// A specimen registers itself: one static object of this class in its own file. Specimens are built and their records
// added in the order of their names, but after those that they need.
struct VCMuestra
{
    VCMuestra(char const *pszNombre, void (*pCrea)(VCMuestrario &), QVector<VCTablaTaller> const &registros = {},
              QByteArrayList const &necesita = {});

    void (*pCrea)(VCMuestrario &);
    QVector<VCTablaTaller> registros;
    QByteArrayList necesita;
};

void CreaCajasMuestras(VCCajasTaller const &taller);
QVector<VCTablaTaller> GetTablasMuestras();
