/*
 * Builds a small solution for tests: tables and fields in a data box, and other objects in an
 * application box that inherits it. Both boxes belong to the registry behind GetEstibador(), so
 * the constructor creates them and the destructor removes them, and pointers to their objects must
 * not be used after that. The free functions below give the choices that a property offers and the
 * total identifier of an object.
 */
#pragma once
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"

// A data box, and an application box that inherits it. Both are registered, and locked for editing.
struct SolucionPrueba
{
    VCMapCajaDatos *pDatos = GetEstibador()->NewCajaDatos();
    VCMapCajaAplicacion *pAplicacion = GetEstibador()->NewCajaAplicacion();

    SolucionPrueba()
    {
        pDatos->m_bBloqueada = pAplicacion->m_bBloqueada = true;
        // The inherited box is described by four parallel lists, so one entry goes into each of
        // them, at the same index.
        pAplicacion->m_aIDCajasHeredadas.append(pDatos->m_szID);
        pAplicacion->m_aNombresCajasHeredadas.append(pDatos->m_szNombre);
        pAplicacion->m_aVersionesCajasHeredadas.append(pDatos->m_szVersion);
        pAplicacion->m_aCajasHeredadas.append(pDatos);
    }
    ~SolucionPrueba()
    {
        // The application box goes first, because its list m_aCajasHeredadas points to the data
        // box.
        GetEstibador()->DeleteCajaAplicacion(pAplicacion);
        GetEstibador()->DeleteCajaDatos(pDatos);
    }

    VCMapObjeto *Tabla(char const *pszID)
    {
        VCMapObjeto *pTabla = pDatos->NewObjeto(EMITipoMapObjeto::Tabla);
        pTabla->SetIdentificador(VCIdentificadorPrimario(pszID), true);
        return pTabla;
    }
    static VCMapObjeto *Campo(VCMapObjeto *pTabla, char const *pszID, EMITipoCampo eTipo)
    {
        VCMapObjeto *pCampo = pTabla->NewObjeto(EMITipoMapObjeto::Campo);
        pCampo->SetIdentificador(VCIdentificadorPrimario(pszID), true);
        SetTipoCampo(pCampo, eTipo);
        return pCampo;
    }
    // Adds a pointer field to the master pMaestro.
    static VCMapObjeto *Puntero(VCMapObjeto *pTabla, VCMapObjeto const *pMaestro)
    {
        // The field takes the identifier of its master: a pointer to CLIENTE is itself called
        // CLIENTE.
        VCMapObjeto *pCampo = Campo(pTabla, pMaestro->GetIdentificador().GetBytes(), EMITipoCampo::Numerico);
        pCampo->SetDataPropiedad(FilaCampo::TablaEnlazada, pMaestro->GetFullID());
        pCampo->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::Maestro));
        return pCampo;
    }
    // Pass pTabla only for kinds whose class is VCMapObjDeTabla, as the static_cast doesn't check
    // it.
    VCMapObjeto *Nuevo(EMITipoMapObjeto eTipo, VCMapObjeto const *pTabla = nullptr)
    {
        VCMapObjeto *pObjeto = pAplicacion->NewObjeto(eTipo);
        if (pTabla)
            static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(pTabla->GetFullID());
        return pObjeto;
    }
};

inline QStringList Elecciones(VCMapObjeto *pObjeto, int nPropiedad)
{
    VCEnumList lista;
    pObjeto->GetItemsPropiedad(nPropiedad, lista);
    return lista.m_aszTextos;
}

inline VCIdentificadorTotal IdTotal(VCMapObjeto const *pObjeto)
{
    return VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID());
}
