/*
 * Holds the texts of the enumerations that several kinds of object share, and converts some of
 * those enumerations to Qt values. Each array is wrapped in a VCTextosEnum, which looks a text up
 * by position and translates it on request; the description functions and the lists of values both
 * go through it. The conversions deal with values out of range themselves, since the numbers come
 * from stored properties. The order of each array is therefore tied to its enumeration, and a
 * change in one needs the same change in the other.
 */
#include "genericos.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

// QT_TRANSLATE_NOOP only marks a text for extraction and leaves it as it is, so the array can be
// constexpr. The context in each macro must equal the one passed to VCTextosEnum below, or the
// translation would not be found and the Spanish source text would appear.
static constexpr char const *aszGenericOrigenesDeDatos[] = {
    QT_TRANSLATE_NOOP("MapGenericOrigenDeDatos", "Ninguno"),
    QT_TRANSLATE_NOOP("MapGenericOrigenDeDatos", "Ficha"), QT_TRANSLATE_NOOP("MapGenericOrigenDeDatos", "Lista")
};
// No count is passed, as the size comes from the array itself. The header declares this object
// extern, which is what makes a const at namespace scope visible to other sources.
const VCTextosEnum _apszMOGenericOrigenesDeDatos("MapGenericOrigenDeDatos", aszGenericOrigenesDeDatos);

// Left, right, centred, justified: the same order as aHorizontal in AlineacionGenericToQt.
static constexpr char const *aszGenericAlineacionesHorizontales[] = {
    QT_TRANSLATE_NOOP("MapGenericAlineaciones", "Izquierda"),
    QT_TRANSLATE_NOOP("MapGenericAlineaciones", "Derecha"),
    QT_TRANSLATE_NOOP("MapGenericAlineaciones", "Centrado"),
    QT_TRANSLATE_NOOP("MapGenericAlineaciones", "Justificado")
};
const VCTextosEnum _apszMOGenericAlineacionesHorizontales("MapGenericAlineaciones", aszGenericAlineacionesHorizontales);

// Shares its context with the horizontal texts, so "Centrado" has a single translation for both
// directions. The order matches aVertical in AlineacionGenericToQt.
static constexpr char const *aszGenericAlineacionesVerticales[] = {
    QT_TRANSLATE_NOOP("MapGenericAlineaciones", "Arriba"), QT_TRANSLATE_NOOP("MapGenericAlineaciones", "Abajo"),
    QT_TRANSLATE_NOOP("MapGenericAlineaciones", "Centrado")
};
const VCTextosEnum _apszMOGenericAlineacionesVerticales("MapGenericAlineaciones", aszGenericAlineacionesVerticales);

static constexpr char const *aszGenericOrientaciones[] = {
    QT_TRANSLATE_NOOP("MapGenericOrientaciones", "Horizontal"),
    QT_TRANSLATE_NOOP("MapGenericOrientaciones", "Vertical")
};
const VCTextosEnum _apszMOGenericOrientaciones("MapGenericOrientaciones", aszGenericOrientaciones);

static constexpr char const *aszGenericPosiciones[] = {
    QT_TRANSLATE_NOOP("MapGenericPosiciones", "Arriba"), QT_TRANSLATE_NOOP("MapGenericPosiciones", "Abajo")
};
const VCTextosEnum _apszMOGenericPosiciones("MapGenericPosiciones", aszGenericPosiciones);

// The enumeration for these texts comes from dibujo.h, not from genericos.h, so check the order
// there before changing the array.
static constexpr char const *aszGenericAspectosDibujo[] = {
    QT_TRANSLATE_NOOP("MapGenericAspectosDibujo", "Original centrado"),
    QT_TRANSLATE_NOOP("MapGenericAspectosDibujo", "Estirar / Encoger"),
    QT_TRANSLATE_NOOP("MapGenericAspectosDibujo", "Proporcionar sin ampliar"),
    QT_TRANSLATE_NOOP("MapGenericAspectosDibujo", "Proporcionar"),
    QT_TRANSLATE_NOOP("MapGenericAspectosDibujo", "Mosaico"),
    QT_TRANSLATE_NOOP("MapGenericAspectosDibujo", "Original")
};
const VCTextosEnum _apszMOGenericAspectosDibujo("MapGenericAspectosDibujo", aszGenericAspectosDibujo);

// These six follow the numbers of Qt::PenStyle from NoPen (0) to DashDotDotLine (5), which lets
// EstiloLineaGenericToQt cast the value.
static constexpr char const *aszGenericEstilosLinea[] = {
    QT_TRANSLATE_NOOP("MapGenericEstilosLinea", "Ninguna"),
    QT_TRANSLATE_NOOP("MapGenericEstilosLinea", "Sólida"),
    QT_TRANSLATE_NOOP("MapGenericEstilosLinea", "Guiones"),
    QT_TRANSLATE_NOOP("MapGenericEstilosLinea", "Puntos"),
    QT_TRANSLATE_NOOP("MapGenericEstilosLinea", "Guión punto"),
    QT_TRANSLATE_NOOP("MapGenericEstilosLinea", "Guión punto punto")
};
const VCTextosEnum _apszMOGenericEstilosLinea("MapGenericEstilosLinea", aszGenericEstilosLinea);

static constexpr char const *aszGenericSizeIconos[] = {
    QT_TRANSLATE_NOOP("MapGenericSizeIconos", "Pequeño"), QT_TRANSLATE_NOOP("MapGenericSizeIconos", "Grande"),
    QT_TRANSLATE_NOOP("MapGenericSizeIconos", "Original")
};
const VCTextosEnum _apszMOGenericSizeIconos("MapGenericSizeIconos", aszGenericSizeIconos);

// Position is the number of EMITeclaAceleradoraGeneric, and CalculaTeclaQt relies on the same
// runs: 1 to 12 function keys, 13 to 18 editing keys, 19 to 28 digits, 29 to 54 letters. A text
// added in the middle would shift all later keys.
static constexpr char const *aszGenericTeclasAceleradoras[] = {
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Ninguna"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F1"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F2"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F3"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F4"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F5"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F6"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F7"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F8"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F9"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F10"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F11"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F12"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Insertar"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Suprimir"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Inicio"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Fin"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Re Pág"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Av Pág"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "0"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "1"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "2"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "3"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "4"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "5"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "6"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "7"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "8"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "9"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "A"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "B"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "C"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "D"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "E"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "F"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "G"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "H"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "I"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "J"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "K"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "L"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "M"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "N"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "O"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "P"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Q"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "R"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "S"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "T"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "U"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "V"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "W"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "X"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Y"),
    QT_TRANSLATE_NOOP("MapGenericTeclasAceleradoras", "Z")
};
const VCTextosEnum _apszMOGenericTeclasAceleradoras("MapGenericTeclasAceleradoras", aszGenericTeclasAceleradoras);

// Same order as anModificadores in CalculaTeclaQt.
static constexpr char const *aszGenericCombinacionTeclas[] = {
    QT_TRANSLATE_NOOP("MapGenericCombinacionTeclas", "Tecla"),
    QT_TRANSLATE_NOOP("MapGenericCombinacionTeclas", "Shift + Tecla"),
    QT_TRANSLATE_NOOP("MapGenericCombinacionTeclas", "Control + Tecla"),
    QT_TRANSLATE_NOOP("MapGenericCombinacionTeclas", "Control + Shift + Tecla")
};
const VCTextosEnum _apszMOGenericCombinacionTeclas("MapGenericCombinacionTeclas", aszGenericCombinacionTeclas);

// The extended default comes last, after Personalizado, so values 0 to 2 mean the same as in the
// context menu texts below.
static constexpr char const *aszGenericTiposDeMenupopup[] = {
    QT_TRANSLATE_NOOP("MapGenericTiposDeMenupopup", "Ninguno"),
    QT_TRANSLATE_NOOP("MapGenericTiposDeMenupopup", "Por defecto"),
    QT_TRANSLATE_NOOP("MapGenericTiposDeMenupopup", "Personalizado"),
    QT_TRANSLATE_NOOP("MapGenericTiposDeMenupopup", "Por defecto extendido")
};
const VCTextosEnum _apszMOGenericTiposDeMenupopup("MapGenericTiposDeMenupopup", aszGenericTiposDeMenupopup);

static constexpr char const *aszTiposMenuContexto[] = {
    QT_TRANSLATE_NOOP("MapTiposMenuContexto", "Ninguno"),
    QT_TRANSLATE_NOOP("MapTiposMenuContexto", "Por defecto"),
    QT_TRANSLATE_NOOP("MapTiposMenuContexto", "Personalizado")
};
const VCTextosEnum _apszMOTiposMenuContexto("MapTiposMenuContexto", aszTiposMenuContexto);

static constexpr char const *aszTiposFormatoNumerico[] = {
    QT_TRANSLATE_NOOP("MapTiposFormatoNumerico", "Ninguno"),
    QT_TRANSLATE_NOOP("MapTiposFormatoNumerico", "Local"),
    QT_TRANSLATE_NOOP("MapTiposFormatoNumerico", "Moneda")
};
const VCTextosEnum _apszMOTiposFormatoNumerico("MapTiposFormatoNumerico", aszTiposFormatoNumerico);

static constexpr char const *aszTipoBotonesSpinBox[] = {
    QT_TRANSLATE_NOOP("MapTipoBotonesSpinBox", "Arriba/abajo"),
    QT_TRANSLATE_NOOP("MapTipoBotonesSpinBox", "Según estilo"),
    QT_TRANSLATE_NOOP("MapTipoBotonesSpinBox", "Ocultos")
};
const VCTextosEnum _apszMOTipoBotonesSpinBox("MapTipoBotonesSpinBox", aszTipoBotonesSpinBox);

static constexpr char const *aszModoValidarEnlazado[] = {
    QT_TRANSLATE_NOOP("MapModoValidarEnlazado", "No validar"),
    QT_TRANSLATE_NOOP("MapModoValidarEnlazado", "Validar permitiendo vacío"),
    QT_TRANSLATE_NOOP("MapModoValidarEnlazado", "Validar no permitiendo vacío")
};
const VCTextosEnum _apszMOModoValidarEnlazado("MapModoValidarEnlazado", aszModoValidarEnlazado);

static constexpr char const *aszQMLResizeModes[] = {
    QT_TRANSLATE_NOOP("MapQMLResizeModes", "Original QML"),
    QT_TRANSLATE_NOOP("MapQMLResizeModes", "Expandir/Contraer")
};
const VCTextosEnum _apszMOQMLResizeModes("MapQMLResizeModes", aszQMLResizeModes);

// Indexed by Qt::TextElideMode itself, so the order is that of Qt: ElideLeft 0, ElideRight 1,
// ElideMiddle 2, ElideNone 3.
static constexpr char const *aszGenericTextElideModes[] = {
    QT_TRANSLATE_NOOP("MapGenericTextElideModes", "Izquierda"),
    QT_TRANSLATE_NOOP("MapGenericTextElideModes", "Derecha"),
    QT_TRANSLATE_NOOP("MapGenericTextElideModes", "Centro"),
    QT_TRANSLATE_NOOP("MapGenericTextElideModes", "Ninguno")
};
const VCTextosEnum _apszMOGenericTextElideModes("MapGenericTextElideModes", aszGenericTextElideModes);

// These functions differ only in the set of texts they use. The enumeration value becomes the
// index, and a value without a text gives an empty string.
QString GetDescripcionOrigenDeDatos(EMIOrigenDeDatos eValor) { return _apszMOGenericOrigenesDeDatos.Texto(int(eValor)); }
QString GetDescripcionAlineacionHorizontal(EMIAlineacionHorizontalGeneric eValor) { return _apszMOGenericAlineacionesHorizontales.Texto(int(eValor)); }
QString GetDescripcionAlineacionVertical(EMIAlineacionVerticalGeneric eValor) { return _apszMOGenericAlineacionesVerticales.Texto(int(eValor)); }
QString GetDescripcionOrientacion(EMIOrientacionGeneric eValor) { return _apszMOGenericOrientaciones.Texto(int(eValor)); }
QString GetDescripcionPosicion(EMIPosicionGeneric eValor) { return _apszMOGenericPosiciones.Texto(int(eValor)); }
QString GetDescripcionAspectoDibujo(EMIAspectoDibujoGeneric eValor) { return _apszMOGenericAspectosDibujo.Texto(int(eValor)); }
QString GetDescripcionEstiloLinea(EMIEstiloLineaGeneric eValor) { return _apszMOGenericEstilosLinea.Texto(int(eValor)); }
QString GetDescripcionSizeIcono(EMISizeIconoGeneric eValor) { return _apszMOGenericSizeIconos.Texto(int(eValor)); }
QString GetDescripcionCombinacionTeclasAceleradoras(EMICombinacionTeclasAceleradorasGeneric eValor) { return _apszMOGenericCombinacionTeclas.Texto(int(eValor)); }
QString GetDescripcionTipoDeMenupopup(EMITipoDeMenupopupGeneric eValor) { return _apszMOGenericTiposDeMenupopup.Texto(int(eValor)); }
QString GetDescripcionTipoMenuContexto(EMITipoMenuContexto eValor) { return _apszMOTiposMenuContexto.Texto(int(eValor)); }
QString GetDescripcionTipoFormatoNumerico(EMITipoFormatoNumerico eValor) { return _apszMOTiposFormatoNumerico.Texto(int(eValor)); }
QString GetDescripcionTipoBotonesSpinBox(EMITipoBotonesSpinBox eValor) { return _apszMOTipoBotonesSpinBox.Texto(int(eValor)); }
QString GetDescripcionModoValidarEnlazado(EMIModoValidarEnlazado eValor) { return _apszMOModoValidarEnlazado.Texto(int(eValor)); }
QString GetDescripcionResizeModeQML(EMIResizeModeQML eValor) { return _apszMOQMLResizeModes.Texto(int(eValor)); }
QString GetDescripcionTextElideMode(Qt::TextElideMode eValor) { return _apszMOGenericTextElideModes.Texto(int(eValor)); }

// Translates at each call and keeps no result, so a translator installed later takes effect the
// next time the text is asked for.
QString VCTextosEnum::Texto(int nValor) const
{
    // The range check comes first because nValor may be a stored number that no enumerator has.
    // With three texts, 2 gives the last one, while 3 and -1 give an empty QString.
    return nValor >= 0 && nValor < nTextos ? QCoreApplication::translate(szContexto, apszTextos[nValor]) : QString();
}

// Adds the texts in order of value, each paired with its own number, so that a choice maps back to
// the enumerator. Items already in the list are not cleared here.
void VCTextosEnum::AddItems(VCEnumList &lista) const
{
    for (int i = 0; i < nTextos; i++)
        lista.addItem(Texto(i), i);
}

// Offers a subset, in the order given by the caller. Each item still carries the value of the
// enumerator and not its place in the list: {0, 2} adds two items numbered 0 and 2.
void VCTextosEnum::AddItems(VCEnumList &lista, std::initializer_list<int> valores) const
{
    // A value without a text is not skipped; it gets an item with an empty text.
    for (int nValor : valores)
        lista.addItem(Texto(nValor), nValor);
}

// Each array turns one direction into its Qt flag, and the two flags are joined. For example,
// Derecha (1) with Centrado (2) gives Qt::AlignRight | Qt::AlignVCenter.
Qt::Alignment AlineacionGenericToQt(EMIAlineacionHorizontalGeneric eHorizontal, EMIAlineacionVerticalGeneric eVertical)
{
    static constexpr Qt::AlignmentFlag aHorizontal[] = {Qt::AlignLeft, Qt::AlignRight, Qt::AlignHCenter, Qt::AlignJustify};
    static constexpr Qt::AlignmentFlag aVertical[] = {Qt::AlignTop, Qt::AlignBottom, Qt::AlignVCenter};
    // Clamping keeps the index inside the array: a horizontal value of 9 is treated as 3,
    // justified, and a negative one as 0, left. The upper limits 3 and 2 must grow with the
    // arrays.
    return aHorizontal[qBound(0, int(eHorizontal), 3)] | aVertical[qBound(0, int(eVertical), 2)];
}

Qt::Orientation OrientacionGenericToQt(EMIOrientacionGeneric eOrientacion)
{
    // Anything other than Vertical counts as horizontal, including values out of range.
    return eOrientacion == EMIOrientacionGeneric::Vertical ? Qt::Vertical : Qt::Horizontal;
}

// The cast works because both enumerations share their numbers: Guiones is 2 and so is
// Qt::DashLine. Numbers outside 0 to 5 draw no line.
Qt::PenStyle EstiloLineaGenericToQt(EMIEstiloLineaGeneric eEstilo)
{
    return int(eEstilo) >= 0 && int(eEstilo) <= 5 ? Qt::PenStyle(eEstilo) : Qt::NoPen;
}

// Joins the key and its modifiers into the single integer that Qt uses for a key combination. The
// key is found by the run its number falls in, then offset from the first key of that run. For
// example, key 31 with ControlTecla is Qt::Key_A + 2, which is Qt::Key_C, joined with Qt::CTRL.
int CalculaTeclaQt(EMITeclaAceleradoraGeneric eTecla, EMICombinacionTeclasAceleradorasGeneric eCombinacion)
{
    // The editing keys are looked up one by one, in the order of the enumeration from 13 on,
    // because that order is not the numeric order of the Qt codes.
    static constexpr Qt::Key aeEdicion[]
        = {Qt::Key_Insert, Qt::Key_Delete, Qt::Key_Home, Qt::Key_End, Qt::Key_PageUp, Qt::Key_PageDown};
    // Indexed by the combination: none, Shift, Control, both.
    static constexpr int anModificadores[] = {0, Qt::SHIFT, Qt::CTRL, Qt::CTRL | Qt::SHIFT};
    const int n = int(eTecla);
    // Zero stays as the mark for no key, for Ninguna and for numbers that belong to no run.
    int nTecla = 0;
    if (n >= 1 && n <= 12)
        nTecla = Qt::Key_F1 + n - 1;
    else if (n >= 13 && n <= 18)
        nTecla = aeEdicion[n - 13];
    else if (n >= 19 && n <= 28)
        nTecla = Qt::Key_0 + n - 19;
    else if (n >= 29 && n <= 54)
        nTecla = Qt::Key_A + n - 29;
    // Without a key the modifiers are dropped too, so a stored Control with Ninguna gives 0 and
    // not a lone modifier. An unknown combination is clamped to 0 to 3.
    return nTecla ? nTecla | anModificadores[qBound(0, int(eCombinacion), 3)] : 0;
}

// Adds all the keys, with Ninguna first as value 0, so the user can also remove a shortcut.
void CargaEnumConTeclasAceleradoras(VCEnumList &lista)
{
    _apszMOGenericTeclasAceleradoras.AddItems(lista);
}
