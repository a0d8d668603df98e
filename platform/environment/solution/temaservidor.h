#pragma once
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"

// Returns an object to pass to AbreVista() as pDe. Its view is closed at each login and logout. The window owns the object.
inline QObject *NuevoTemaDeServidor(VCVentanaEntorno &ventana)
{
    auto *pTema = new QObject(&ventana);
    QObject::connect(&ventana.GetSolucion(), &VCSolucionAbierta::servidorCambiado, pTema, [&ventana, pTema] {
        ventana.CierraVistas([pSuya = ventana.GetVista(pTema)](QWidget *pVista) { return pVista == pSuya; });
    });
    return pTema;
}
