/*
 * Makes map objects, gives them an identifier and a name, and finds those made before. Objects
 * refer to a table by its full ID, so DeTabla looks the table up in the data box through Tabla,
 * and that box has to be filled first. Names and formulas are read as UTF-8, which keeps their
 * accents.
 */
#pragma once
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcmapobjdetabla.h"

// Short forms for whoever builds map objects by hand.

inline VCMapObjeto *Nuevo(VCContenedorMapObjetos *pEn, EMITipoMapObjeto eTipo, char const *pszID, char const *pszNombre = "")
{
    VCMapObjeto *pObjeto = pEn->NewObjeto(eTipo);
    pObjeto->SetIdentificador(VCIdentificadorPrimario(pszID), true);
    // An empty name leaves the object with the one it was made with; the pointer itself must not
    // be null.
    if (*pszNombre)
        pObjeto->SetNombre(QString::fromUtf8(pszNombre));
    return pObjeto;
}

// The tables stand in the data box, below the application.
inline VCMapObjeto *Tabla(char const *pszID)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, QStringLiteral("TALLERDAT"), QString::fromLatin1(pszID));
}

inline VCMapObjeto *DeTabla(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, char const *pszTabla, char const *pszID, char const *pszNombre)
{
    VCMapObjeto *pObjeto = pCaja->NewObjeto(eTipo);
    // The cast isn't checked, so eTipo must be a kind whose class derives from VCMapObjDeTabla.
    static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(Tabla(pszTabla)->GetFullID());
    pObjeto->SetIdentificador(VCIdentificadorPrimario(pszID), true);
    pObjeto->SetNombre(QString::fromUtf8(pszNombre));
    return pObjeto;
}

inline VCIdentificadorPrimario Id(char const *pszID) { return VCIdentificadorPrimario(pszID); }
inline VCFormula Formula(char const *pszFormula) { return VCFormula(QString::fromUtf8(pszFormula)); }

inline VCIdentificadorTotal IdTotal(VCMapObjeto const *pObjeto)
{
    return VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID());
}

// An object of the application made before.
inline VCMapObjeto *De(VCMapCaja const *pCaja, EMITipoMapObjeto eTipo, char const *pszID)
{
    VCMapObjeto *pObjeto = pCaja->GetObjeto(eTipo, Id(pszID));
    // The assertion is compiled out of release builds, where a missing object comes back as null.
    Q_ASSERT_X(pObjeto, "taller", pszID);
    return pObjeto;
}
