#pragma once
#include "piezas/filas.h"
#include "taller/registrostaller.h"

struct VCCajasTaller;

// The two boxes of the examples (muestras) while they are being filled. They inherit the workshop's boxes.
struct VCMuestrario
{
    // Adds an entry to the menu "Muestras". Creates the submenu if it doesn't exist.
    void Entrada(char const *pszSubmenu, VCMapObjeto const *pAccion);
    // Adds an entry with a new action, which runs these objects in order.
    VCMapObjeto *Entrada(char const *pszSubmenu, char const *pszID, char const *pszNombre, QList<VCMapObjeto const *> const &objetos);

    VCMapCaja *pDatos;
    VCMapCaja *pAplicacion;
    VCMapObjeto *pMarco;
    QMap<QString, VCMapObjeto *> submenus;
};

// An example of a feature. Each example registers itself through a static object of this class in its own file. The examples are
// created, and their records added, in the order of their names, but after those in necesita.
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
