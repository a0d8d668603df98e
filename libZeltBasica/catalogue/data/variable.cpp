/*
 * Describes variables, which can stand alone or live inside another object, and answers questions
 * about their type. The type decides which property rows are shown, the description, the numeric
 * limits and the icon. Texts and icons are found by the number of the type, so their lists must
 * stay in the same order.
 */
#include "variable.h"
#include "catalogue/reglas.h"

static constexpr char const *aszPersistencias[] = {
    QT_TRANSLATE_NOOP("MapVariablePersistencias", "Disco"), QT_TRANSLATE_NOOP("MapVariablePersistencias", "Memoria")
};
const VCTextosEnum _apszMOVariablePersistencias("MapVariablePersistencias", aszPersistencias);

// The number of the type is the position of its text. The two icon lists at the end follow the
// same order, so a new type must be added to all three.
static constexpr char const *aszTiposVariable[] = {
    QT_TRANSLATE_NOOP("MapVariableTipos", "Alfabético"), QT_TRANSLATE_NOOP("MapVariableTipos", "Numérico"),
    QT_TRANSLATE_NOOP("MapVariableTipos", "Fecha"), QT_TRANSLATE_NOOP("MapVariableTipos", "Hora"),
    QT_TRANSLATE_NOOP("MapVariableTipos", "Tiempo"), QT_TRANSLATE_NOOP("MapVariableTipos", "Booleano")
};
const VCTextosEnum _apszMOVariableTipos("MapVariableTipos", aszTiposVariable);

static bool IsVisiblePropiedadVariable(int nPropiedad, VCMapObjeto *pVariable)
{
    // Decimales and Signo share one answer, as both make sense just for numbers. Dimensiones shows
    // only for an array.
    switch (nPropiedad) {
    case FilaVariable::Persistencia: return !pVariable->GetObjetoPadre(); // local variables only exist during a run
    case FilaVariable::Dimensiones: return GetArrayVariable(pVariable);
    case FilaVariable::Decimales:
    case FilaVariable::Signo: return GetTipoVariable(pVariable) == EMITipoVariable::Numerico;
    default: return true;
    }
}

const VCMapinfo _MapinfoVariable = {
    .eTipo = EMITipoMapObjeto::Variable,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Variable"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Variables"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "VARIABLE"),
    .szClave = "mo_variable",
    .nMagic = 0x13C4,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasVariable,
    .nPropiedades = int(std::size(aFilasVariable)),
    .anPosiciones = anPosicionesVariable.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadVariable,
};

QString GetDescripcionTipoVariable(VCMapObjeto const *pVariable)
{
    return _apszMOVariableTipos.Texto(int(GetTipoVariable(pVariable)));
}

// Gives the limits of a numeric variable through its two reference arguments.
void GetRangosMinimoMaximoVariable(VCMapObjeto const *pVariable, double &dMinimo, double &dMaximo)
{
    // For other types both arguments keep their values, so the caller has to set them beforehand.
    if (GetTipoVariable(pVariable) != EMITipoVariable::Numerico)
        return;
    // Fifteen nines. A double holds whole numbers exactly up to 2 to the power of 53, which is
    // about 9.007e15, so this limit isn't rounded.
    dMaximo = 999999999999999.0;
    // With sign the range is symmetric around 0; without it the minimum is 0. The maximum must be
    // set first, as the minimum is taken from it.
    dMinimo = GetSignoVariable(pVariable) ? -dMaximo : 0;
}

void GetMimeSourceIcosTipoVariable(EMITipoVariable eTipo, QString &szIcono, bool bArray)
{
    // The position is the number of the type, as in aszTiposVariable: 1 gives tva_numerico, or
    // tva_numerico_array for an array. Both lists need the same length and order, since bArray
    // just picks between them.
    static constexpr char const *aszIconos[]
        = {"tva_alfabetico", "tva_numerico", "tva_fecha", "tva_hora", "tva_tiempo", "tva_booleano"};
    static constexpr char const *aszIconosArray[] = {"tva_alfabetico_array", "tva_numerico_array", "tva_fecha_array",
                                                     "tva_hora_array", "tva_tiempo_array", "tva_booleano_array"};
    PonIconoRecurso(bArray ? aszIconosArray : aszIconos, int(eTipo), szIcono);
}
