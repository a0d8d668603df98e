/*
 * Builds a table definition in a few calls, so that a test can state just the fields and indexes
 * it needs. Fields are added first; the places that Campo() and Formula() return are then used to
 * set initial contents and to compose indexes.
 */
#pragma once
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vcformula.h"

// A table in its own box, for tests of records. The destructor deletes all data boxes.
class TablaPrueba
{
public:
    explicit TablaPrueba(char const *szID = "FICHAS")
        : pCaja(GetEstibador()->NewCajaDatos())
        , pTabla(pCaja->NewObjeto(EMITipoMapObjeto::Tabla))
    {
        pTabla->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    }
    // This includes the boxes of any other TablaPrueba, so one must be gone before the next is
    // created.
    ~TablaPrueba() { GetEstibador()->DeleteAllCajasDatos(); }

    // Adds a field and returns its place in the table.
    int Campo(char const *szID, EMITipoCampo eTipo, int nLongitud = 0, int nDecimales = 0, bool bSigno = false)
    {
        VCMapObjeto *pCampo = CrearCampo(pTabla, eTipo, szID);
        // A length of 0 keeps the one that CrearCampo() gave.
        if (nLongitud)
            SetLongitudCampo(pCampo, nLongitud);
        pCampo->SetDataPropiedad(FilaCampo::Decimales, static_cast<unsigned char>(nDecimales));
        pCampo->SetDataPropiedad(FilaCampo::Signo, bSigno);
        // The new field is the last one, so its place is the count less one.
        return NumeroCampos(pTabla) - 1;
    }
    int Formula(char const *szID, EMITipoCampo eTipo, char const *szFormula, int nDecimales = 0)
    {
        const int n = Campo(szID, eTipo, 0, nDecimales);
        ::GetCampo(pTabla, n)->SetDataPropiedad(FilaCampo::Formula, VCFormula(QString::fromUtf8(szFormula)));
        return n;
    }
    void ContenidoInicial(int nCampo, char const *szFormula) { ::GetCampo(pTabla, nCampo)->SetDataPropiedad(FilaCampo::ContenidoInicial, VCFormula(QString::fromUtf8(szFormula))); }

    VCMapObjeto *Indice(EMITipoIndice eTipo, QList<int> const &campos)
    {
        VCMapObjeto *pIndice = CrearIndice(pTabla, eTipo);
        // The order of campos is the order of the parts in the key. An empty list gives an index
        // without parts.
        for (int n : campos)
            CrearParteIndiceCampoCompleto(pIndice, ::GetCampo(pTabla, n));
        return pIndice;
    }

    // Must stay before pTabla, which is created from it: members are initialised in the order of
    // their declaration.
    VCMapCajaDatos *pCaja;
    VCMapObjeto *pTabla;
};
