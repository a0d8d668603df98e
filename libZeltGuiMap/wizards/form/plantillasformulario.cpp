#include "plantillasformulario.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "shell/vcgestorrecursos.h"
#include <QCoreApplication>

namespace PlantillasFormulario {
namespace {

struct Eleccion
{
    char const *pszTexto;
    char const *pszIcono;
    int nBloques = 0;
    int nBloqueEstirar = 0;
};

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

// Template 0 is the label alone. Then each of these has two: the control alone, and behind its label.
constexpr EMITipoControl _aeControles[] = {
    EMITipoControl::EdicionAlfabetica, EMITipoControl::EdicionNumerica, EMITipoControl::EdicionFechaHora,
    EMITipoControl::EdicionFecha, EMITipoControl::EdicionHora, EMITipoControl::ObjetoDibujo, EMITipoControl::CajaDeTexto,
    EMITipoControl::CajaDeTextoEnriquecido, EMITipoControl::BotonDeCheck, EMITipoControl::EdicionFormula};
static_assert(2 * std::size(_aeControles) + 1 == eNombreMaestro);

constexpr char const *_apszControlesDeEnlace[NumeroPlantillasControles - eNombreMaestro] = {
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Nombre maestro"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Id+Nombre maestro"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Id"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Nombre tabla estatica"),
    QT_TRANSLATE_NOOP("VCNuevoFormularioWizard", "Nombre campo+Icono tabla estatica"),
};

// By EMITipoCampo and by EMITipoCampoObjeto.
constexpr int _anPlantillasControlesTiposCampos[NumeroTiposCampo] = {2, 2, 2, 2, 2, 2, 4, 8, 10, 6, 17, -1, 4, 2, 8, 6, 2, 2, 2};
constexpr int _anPlantillasControlesTiposObjeto[] = {12, 14, 16, -1, 20};

template <size_t N> int PlantillaDeFila(int const (&anPlantillas)[N], int n) { return size_t(n) < N ? anPlantillas[n] : -1; }
QString Traduce(char const *pszTexto) { return QCoreApplication::translate("VCNuevoFormularioWizard", pszTexto); }
QString Recurso(QString const &szNombre) { return GetGestorRecursos()->GetPathResource(szNombre, 2); }
}

int GetNumBloquesPlantillaBloques(int nPlantilla) { return _aPlantillasBloques[nPlantilla].nBloques; }
int GetNumBloqueEstirar(int nPlantilla) { return _aPlantillasBloques[nPlantilla].nBloqueEstirar; }

QList<EMITipoControl> GetTiposPlantillaControles(int nPlantilla)
{
    QList<EMITipoControl> tipos;
    if (nPlantilla < 0 || nPlantilla >= eNombreMaestro)
        return tipos;
    if (nPlantilla % 2 == 0)
        tipos.append(EMITipoControl::NombreDeCampo);
    if (nPlantilla > 0)
        tipos.append(_aeControles[(nPlantilla - 1) / 2]);
    return tipos;
}

int GetDefaultPlantillaCampo(VCMapObjeto const *pCampo, QByteArray const &baSenda)
{
    if (!pCampo)
        return -1;
    if (pCampo->GetTipo() == EMITipoMapObjeto::TablaEstatica)
        return baSenda.endsWith('.' + GetIdentificadorCampoIconoTablaEstatica().GetBytes()) ? eIconoEstatica : eNombreEstatica;
    if (GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Ninguno)
        return GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Estatica ? eIdEstatica : eNombreMaestro;
    if (GetTipoCampo(pCampo) == EMITipoCampo::Objeto)
        return PlantillaDeFila(_anPlantillasControlesTiposObjeto, int(GetTipoCampoObjeto(pCampo)));
    return PlantillaDeFila(_anPlantillasControlesTiposCampos, int(GetTipoCampo(pCampo)));
}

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
    return Recurso(_aPlantillasBloques[nPlantilla].pszIcono + (nBloque ? QString::number(-nBloque) : QString()));
}

QString GetMimeSourceDistribucion(int nDistribucion) { return Recurso(_aDistribuciones[nDistribucion].pszIcono); }
QString GetMimeSourcePosicionBotones(int nPosicion) { return Recurso(_aPosicionesBotones[nPosicion].pszIcono); }
}
