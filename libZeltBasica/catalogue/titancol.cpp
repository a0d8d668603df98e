#include "titancol.h"

static constexpr char const *aszEditores[] = {
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Ninguno"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Auto"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "String"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Memo"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "ComboBoxBlob"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Numeric"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "CheckBox"), QT_TRANSLATE_NOOP("MapTitanColEditores", "ComboBox"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Tabla"), QT_TRANSLATE_NOOP("MapTitanColEditores", "DateTime"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Time"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Date"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Picture"), QT_TRANSLATE_NOOP("MapTitanColEditores", "ComboBoxPicture"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Manómetro"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Reloj"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Barra de progreso"), QT_TRANSLATE_NOOP("MapTitanColEditores", "Slider"),
    QT_TRANSLATE_NOOP("MapTitanColEditores", "Vista de datos")
};
const VCTextosEnum _apszMOTitanColEditores("MapTitanColEditores", aszEditores);

static constexpr char const *aszEditorFocusPolicy[] = {
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "ClickNoFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "ClickFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "MousePressNoFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "MousePressFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "DblClickNoFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "DblClickFocused"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "KeyboardFocus"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "KeyPress"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "Enter"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "KeyPress_F2"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "EatingKeyEvents"),
    QT_TRANSLATE_NOOP("MapTitanColEditorFocusPolicy", "EatingMouseEvents")
};
const VCTextosEnum _apszMOTitanColEditorFocusPolicy("MapTitanColEditorFocusPolicy", aszEditorFocusPolicy);

static constexpr char const *aszSummaryTypes[] = {
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Ninguno"), QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Suma"),
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Menor"), QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Mayor"),
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Nº fichas"),
    QT_TRANSLATE_NOOP("MapTitanColSummaryTypes", "Porcentaje")
};
const VCTextosEnum _apszMOTitanColSummaryTypes("MapTitanColSummaryTypes", aszSummaryTypes);

static constexpr char const *aszFixedKinds[] = {
    QT_TRANSLATE_NOOP("MapTitanColFixedKinds", "No"), QT_TRANSLATE_NOOP("MapTitanColFixedKinds", "Izquierda"),
    QT_TRANSLATE_NOOP("MapTitanColFixedKinds", "Derecha")
};
const VCTextosEnum _apszMOTitanColFixedKinds("MapTitanColFixedKinds", aszFixedKinds);

static constexpr char const *aszIconApperance[] = {
    QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Invisible"), QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Solo"),
    QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Izquierda"),
    QT_TRANSLATE_NOOP("MapTitanColIconApperance", "Derecha")
};
const VCTextosEnum _apszMOTitanColIconApperance("MapTitanColIconApperance", aszIconApperance);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::CondicionEstilo, EMITipoMapObjeto::Subindexador
};

const VCMapinfo _MapinfoTitanCol = {
    .eTipo = EMITipoMapObjeto::TitanCol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Columna"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Columnas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COLUMNA"),
    .szClave = "mo_columna",
    .nMagic = 0xAC01,
    .nVersion = 1,
    .nEstilo = 0x0092,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasTitanCol,
    .nPropiedades = int(std::size(aFilasTitanCol)),
    .anPosiciones = anPosicionesTitanCol.data(),
};
