/*
 * Describes the Funcion kind of map object, whose property rows all hold the identifier of a
 * parameter variable. The same row access serves to show the rows one after another and to collect
 * the parameters in use.
 */
#include "funcion.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijosFuncion[] = {
    EMITipoMapObjeto::Instruccion, EMITipoMapObjeto::Variable
};

// The cast holds only while every row of the kind is an identifier.
static VCIdentificadorPrimario const &Parametro(VCMapObjeto const *pFuncion, int n)
{
    return *static_cast<VCIdentificadorPrimario const *>(pFuncion->GetDataPropiedad(n));
}

static bool IsVisiblePropiedadFuncion(int nPropiedad, VCMapObjeto *pFuncion)
{
    // A row shows once the one before it is filled: with only the first parameter set, the second
    // row shows and the third doesn't.
    return nPropiedad <= FilaFuncion::Parametro1 || !Parametro(pFuncion, nPropiedad - 1).IsEmpty();
}

static void GetItemsPropiedadFuncion(int, VCMapObjeto *pFuncion, VCEnumList &lista)
{
    AddItemsHijos(pFuncion, EMITipoMapObjeto::Variable, lista, true);
}

const VCMapinfo _MapinfoFuncion = {
    .eTipo = EMITipoMapObjeto::Funcion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Función"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Funciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FUNCION"),
    .szClave = "mo_funcion",
    .nMagic = 0x13E2,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x21,
    .aeHijos = aeHijosFuncion,
    .nHijos = int(std::size(aeHijosFuncion)),
    .aPropiedades = aFilasFuncion,
    .nPropiedades = int(std::size(aFilasFuncion)),
    .anPosiciones = anPosicionesFuncion.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadFuncion,
    .GetItemsPropiedad = GetItemsPropiedadFuncion,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

void GetIdVariablesFuncion(VCMapObjeto const *pFuncion, QList<VCIdentificadorPrimario> &variables)
{
    // Appends in row order without clearing the list. Empty rows are skipped, so positions in the
    // list can differ from row numbers.
    for (int i = 0; i < int(std::size(aFilasFuncion)); i++) {
        if (!Parametro(pFuncion, i).IsEmpty())
            variables.append(Parametro(pFuncion, i));
    }
}
