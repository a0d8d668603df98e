#pragma once
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"

// What AbreVista is to know a view by that closes at every login and logout. The window's.
inline QObject *NuevoTemaDeServidor(VCVentanaEntorno &ventana)
{
    auto *pTema = new QObject(&ventana);
    QObject::connect(&ventana.GetSolucion(), &VCSolucionAbierta::servidorCambiado, pTema, [&ventana, pTema] {
        ventana.CierraVistas([pSuya = ventana.GetVista(pTema)](QWidget *pVista) { return pVista == pSuya; });
    });
    return pTema;
}
