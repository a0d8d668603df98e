/*
 * Holds the fixed choices offered for a new form and turns a choice's number into its block count,
 * control types, translated text or picture path. Constant tables indexed by the header's enums
 * supply the data, so nothing here changes at run time. Control templates are instead computed: a
 * field's type leads to a control, whose place in a list gives an odd number without a label and
 * an even one with it. The reverse calculation recovers the controls from that number. Templates
 * that show linked records or static tables come after this range and have only descriptions here.
 */
#include "plantillasformulario.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "shell/vcgestorrecursos.h"
#include <QCoreApplication>
#include <algorithm>

namespace PlantillasFormulario {
namespace {

// One row of a choice table. The block counts matter only for the block templates; the other
// tables leave them at 0.
struct Eleccion
{
    // Untranslated source text, which is also the key for the lookup in Traduce.
    char const *pszTexto;
    // Base name of the picture, not a path; Recurso resolves it.
    char const *pszIcono;
    int nBloques = 0;
    int nBloqueEstirar = 0;
};

// Rows must follow the order of EBloques, because the enum value is the index. A missing row would
// still compile and leave null pointers at the end. In "2 horiz. + 1" the third block spans the
// other two, in "1 + 2 horiz." the first.
constexpr Eleccion _aPlantillasBloques[NumeroPlantillasBloques] = {
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Vacía"), "plb_vacia"},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "1 bloque"), "plb_1", 1},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "2 vert."), "plb_2v", 2},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "2 horiz."), "plb_2h", 2},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "2 horiz. + 1"), "plb_2h_1", 3, 3},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "1 + 2 horiz."), "plb_1_2h", 3, 1},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "2 vert. + 1"), "plb_2v_1", 3},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "1 + 2 vert."), "plb_1_2v", 3},
};

constexpr Eleccion _aDistribuciones[NumeroDistribuciones] = {
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Etiqueta encima de edición"), "plb_dis_arriba"},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Etiq. al lado edición alin. derecha"), "plb_dis_ladod"},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Etiq. al lado edición alin. izquierda"), "plb_dis_ladoi"},
};

constexpr Eleccion _aPosicionesBotones[NumeroPosiciones] = {
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Abajo"), "plb_btn_abajo"},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Derecha"), "plb_btn_derecha"},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Izquierda"), "plb_btn_izquierda"},
    {QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Arriba"), "plb_btn_arriba"},
};

// Template 0 is only the label. Each of these controls has two templates: without and with its label.
constexpr EMITipoControl _aeControles[] = {
    EMITipoControl::EdicionAlfabetica, EMITipoControl::EdicionNumerica, EMITipoControl::EdicionFechaHora,
    EMITipoControl::EdicionFecha, EMITipoControl::EdicionHora, EMITipoControl::ObjetoDibujo, EMITipoControl::CajaDeTexto,
    EMITipoControl::CajaDeTextoEnriquecido, EMITipoControl::BotonDeCheck, EMITipoControl::EdicionFormula};
// Ten controls give templates 1 to 20, plus 0 for the label, so the link templates start at 21.
// Adding a control means raising eNombreMaestro by two, and inserting one in the middle renumbers
// those after it.
static_assert(2 * std::size(_aeControles) + 1 == eNombreMaestro);

// Indexed by template minus eNombreMaestro, so the order must match EControles from that value on.
constexpr char const *_apszControlesDeEnlace[NumeroPlantillasControles - eNombreMaestro] = {
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Nombre maestro"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Id+Nombre maestro"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Id"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Nombre tabla estatica"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Icono tabla estatica"),
};

// EdicionFecha is at index 3, so it gives 7 alone and 8 with its label. The type must be in
// _aeControles: for any other, find returns the end and the result would run into the link
// templates.
int PlantillaDeControl(EMITipoControl eTipo, bool bTrasNombre = true)
{
    return 2 * int(std::find(std::begin(_aeControles), std::end(_aeControles), eTipo) - _aeControles) + 1 + bTrasNombre;
}

int PlantillaDeTipoCampo(EMITipoCampo eTipo)
{
    using C = EMITipoCampo;
    switch (eTipo) {
    case C::Alfa256: case C::Alfa128: case C::Alfa64: case C::Alfa40: case C::AlfaLatin1: case C::AlfaUTF16: case C::FormulaAlfabetica:
    case C::FormulaPlural: case C::FormulaDinamica: case C::PunteroVirtual: return PlantillaDeControl(EMITipoControl::EdicionAlfabetica);
    case C::Numerico: case C::FormulaNumerica: return PlantillaDeControl(EMITipoControl::EdicionNumerica);
    case C::Fecha: case C::FormulaFecha: return PlantillaDeControl(EMITipoControl::EdicionFecha);
    case C::Hora: return PlantillaDeControl(EMITipoControl::EdicionHora);
    case C::Tiempo: case C::FormulaTiempo: return PlantillaDeControl(EMITipoControl::EdicionFechaHora);
    case C::Booleano: return PlantillaDeControl(EMITipoControl::BotonDeCheck, false);            // the button shows the name itself
    // GetDefaultPlantillaCampo sends object fields to PlantillaDeTipoObjeto, which looks at the
    // kind of object.
    case C::Objeto: break;
    }
    return -1;
}

int PlantillaDeTipoObjeto(EMITipoCampoObjeto eTipo)
{
    switch (eTipo) {
    case EMITipoCampoObjeto::Dibujo: return PlantillaDeControl(EMITipoControl::ObjetoDibujo);
    case EMITipoCampoObjeto::Texto: return PlantillaDeControl(EMITipoControl::CajaDeTexto);
    case EMITipoCampoObjeto::TextoEnriquecido: return PlantillaDeControl(EMITipoControl::CajaDeTextoEnriquecido);
    case EMITipoCampoObjeto::Formula: return PlantillaDeControl(EMITipoControl::EdicionFormula);
    case EMITipoCampoObjeto::Binario: break;
    }
    return -1;
}

// The context must be the one in the tables' QT_TRANSLATE_NOOP marks, or the lookup finds no
// translation. Translating on each call, not in the tables, follows the language installed at that
// moment.
QString Traduce(char const *pszTexto) { return QCoreApplication::translate("VCNuevoFormularioWizard", pszTexto); }
QString Recurso(QString const &szNombre) { return GetGestorRecursos()->GetPathResource(szNombre, 2); }
}

// The index isn't checked here or in the other table getters, so callers must pass a value below
// the enum's final count.
int GetNumBloquesPlantillaBloques(int nPlantilla) { return _aPlantillasBloques[nPlantilla].nBloques; }
int GetNumBloqueEstirar(int nPlantilla) { return _aPlantillasBloques[nPlantilla].nBloqueEstirar; }

QList<EMITipoControl> GetTiposPlantillaControles(int nPlantilla)
{
    QList<EMITipoControl> tipos;
    // Link templates must stop here: 21 would read entry 10 of _aeControles, one past its last.
    if (nPlantilla < 0 || nPlantilla >= eNombreMaestro)
        return tipos;
    if (nPlantilla % 2 == 0)
        tipos.append(EMITipoControl::NombreDeCampo);
    // Undoes PlantillaDeControl: 7 and 8 both give index 3, since the division drops the
    // remainder. Template 0 has no control.
    if (nPlantilla > 0)
        tipos.append(_aeControles[(nPlantilla - 1) / 2]);
    return tipos;
}

// The order of the tests matters: a static table isn't a field, and a pointer field gets a link
// template whatever its field type.
int GetDefaultPlantillaCampo(VCMapObjeto const *pCampo, QByteArray const &baSenda)
{
    if (!pCampo)
        return -1;
    // The dot makes the whole last part of the path match, not just the end of a longer name. Any
    // other path gets the name template.
    if (pCampo->GetTipo() == EMITipoMapObjeto::TablaEstatica)
        return baSenda.endsWith('.' + GetIdentificadorCampoIconoTablaEstatica().GetBytes()) ? eIconoEstatica : eNombreEstatica;
    if (GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Ninguno)
        return GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Estatica ? eIdEstatica : eNombreMaestro;
    return GetTipoCampo(pCampo) == EMITipoCampo::Objeto ? PlantillaDeTipoObjeto(GetTipoCampoObjeto(pCampo)) : PlantillaDeTipoCampo(GetTipoCampo(pCampo));
}

// For -1 the list of types is empty, and so is the text.
QString GetDescripcionPlantillaControles(int nPlantilla)
{
    if (nPlantilla >= eNombreMaestro)
        return Traduce(_apszControlesDeEnlace[nPlantilla - eNombreMaestro]);
    QStringList aszTipos;
    for (const EMITipoControl eTipo : GetTiposPlantillaControles(nPlantilla))
        aszTipos.append(GetDescripcionTipoControl(eTipo));
    return aszTipos.join(QCoreApplication::translate("VCNuevoFormularioWizard", "+"));
}

QString GetDescripcionPlantillaBloques(int nPlantilla) { return Traduce(_aPlantillasBloques[nPlantilla].pszTexto); }
QString GetDescripcionDistribucion(int nDistribucion) { return Traduce(_aDistribuciones[nDistribucion].pszTexto); }
QString GetDescripcionPosicionBotones(int nPosicion) { return Traduce(_aPosicionesBotones[nPosicion].pszTexto); }

QString GetMimeSourceIcosPlantillaBloques(int nPlantilla, int nBloque)
{
    // The minus sign of the negated number serves as the separator: block 2 of "plb_2h" gives
    // "plb_2h-2", and block 0 leaves "plb_2h".
    return Recurso(_aPlantillasBloques[nPlantilla].pszIcono + (nBloque ? QString::number(-nBloque) : QString()));
}

QString GetMimeSourceDistribucion(int nDistribucion) { return Recurso(_aDistribuciones[nDistribucion].pszIcono); }
QString GetMimeSourcePosicionBotones(int nPosicion) { return Recurso(_aPosicionesBotones[nPosicion].pszIcono); }
}
