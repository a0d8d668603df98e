// The position and preferred size of controls, and new controls for the fields of a table.
#include "control.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/reglas.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/graphics/svg.h"
#include "catalogue/forms/svgcontrol.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "catalogue/data/variable.h"
#include "boxes/registry/vcmapestibador.h"
#include <QFontMetrics>
#include <QSvgRenderer>

QRect GetRectControl(VCMapObjeto const *pControl)
{
    return QRect(GetXControl(pControl), GetYControl(pControl), GetAnchoControl(pControl), GetAltoControl(pControl));
}

void SetRectControl(VCMapObjeto *pControl, int x, int y, int nAncho, int nAlto)
{
    SetXControl(pControl, x);
    SetYControl(pControl, y);
    SetAnchoControl(pControl, nAncho);
    SetAltoControl(pControl, nAlto);
}

void SetRectControl(VCMapObjeto *pControl, QRect const &rect)
{
    SetRectControl(pControl, rect.x(), rect.y(), rect.width(), rect.height());
}

// --- Preferred sizes ---------------------------------------------------------------------------------------------------

static QSize SizeDeTexto(VCMapObjeto const *pControl, QString const &szTexto)
{
    return szTexto.isEmpty() ? QSize(-1, -1)
                             : QFontMetrics(GetFuenteControl(pControl).getFont()).size(Qt::TextSingleLine, szTexto);
}

QSize GetSizeHintNombreControl(VCMapObjeto const *pControl)
{
    return SizeDeTexto(pControl, pControl->GetNombres().GetLongestString());
}

// Returns the size of a field's label. It shows the name of the field, which can differ from the name of the label.
static QSize GetSizeHintEtiqueta(VCMapObjeto const *pControl)
{
    int nColumna = 0;
    VCMapObjeto const *pCampo = GetMapCampoFormula(GetCampoControl(pControl), GetMapTablaDelControl(pControl), &nColumna);
    if (!pCampo)
        return GetSizeHintNombreControl(pControl);
    return SizeDeTexto(pControl, nColumna ? GetNombreCampoControl(pControl) : pCampo->GetNombres().GetLongestString());
}

QSize GetSizeHintContenidoControl(VCMapObjeto const *pControl)
{
    VCFormula const &contenido = GetContenidoControl(pControl);
    if (contenido.IsEmpty())
        return GetSizeHintNombreControl(pControl);
    const QFontMetrics medidas(GetFuenteControl(pControl).getFont());
    return QSize(medidas.horizontalAdvance(QLatin1Char('0')) * contenido.GetLenResultado(GetTablaAsociada(pControl)),
                 medidas.height());
}

// Returns the width that a combo box needs for the names of a static table's items. 0 for other combo boxes.
static int GetAnchoOpciones(VCMapObjeto const *pControl)
{
    constexpr int nIconoYFlecha = 52;
    VCMapObjeto const *pCampo = GetMapCampoFormula(GetContenidoControl(pControl), GetMapTablaDelControl(pControl));
    VCMapObjeto const *pEstatica
        = pCampo ? GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo)) : nullptr;
    int nAncho = 0;
    for (int i = 0; VCMapObjeto const *pItem = pEstatica ? GetHijo(pEstatica, EMITipoMapObjeto::TablaEstaticaItem, i) : nullptr; i++)
        nAncho = qMax(nAncho, nIconoYFlecha + SizeDeTexto(pControl, pItem->GetNombres().GetLongestString()).width());
    return nAncho;
}

static QSize SizeSvg(QByteArray const &baSvg)
{
    return baSvg.isEmpty() ? QSize() : QSvgRenderer(baSvg).defaultSize();
}

void GetSizeHintControl(VCMapObjeto const *pControl, QSize &size)
{
    const auto conMargen = [&size](QSize const &texto, int nAncho, int nAlto) {
        if (texto.isValid())
            size = texto + QSize(nAncho, nAlto);
    };
    const bool bContenido = !GetContenidoControl(pControl).IsEmpty();
    switch (GetTipoControl(pControl)) {
    case EMITipoControl::Dibujo: {
        VCImagen const *pImagen = GetImagenDibujoControl(pControl);
        if (pImagen && !pImagen->GetImage().isNull())
            size = pImagen->GetImage().size();
        break;
    }
    case EMITipoControl::CajaDeGrupo: {
        const QSize grupo(GetSizeHintContenidoControl(pControl).width() + 24,
                          5 * QFontMetrics(GetFuenteControl(pControl).getFont()).height());
        conMargen(grupo, 0, 0);
        break;
    }
    case EMITipoControl::TextoEstatico:
        conMargen(GetSizeHintContenidoControl(pControl), 0, 0);
        break;
    case EMITipoControl::NombreDeCampo:
        conMargen(GetSizeHintEtiqueta(pControl), 0, 0);
        break;
    case EMITipoControl::ComboBox:
        if (bContenido)
            size = (GetSizeHintContenidoControl(pControl) + QSize(2, 6)).expandedTo(QSize(GetAnchoOpciones(pControl), 0));
        break;
    case EMITipoControl::EdicionAlfabetica:
    case EMITipoControl::EdicionFormula:
    case EMITipoControl::EdicionSendaDeFichero:
    case EMITipoControl::EdicionSendaDeDirectorio:
    case EMITipoControl::DataCatcherEdit:
        if (bContenido)
            size = GetSizeHintContenidoControl(pControl) + QSize(2, 6);
        break;
    case EMITipoControl::EdicionNumerica:
        if (bContenido)
            size = GetSizeHintContenidoControl(pControl) + QSize(22, 6);
        break;
    case EMITipoControl::EdicionFechaHora:
    case EMITipoControl::EdicionFecha:
    case EMITipoControl::EdicionHora:                                // wide enough for the longest value
        if (bContenido)
            size = GetSizeHintContenidoControl(pControl) + QSize(30, 6);
        break;
    case EMITipoControl::Boton:
        conMargen(GetSizeHintContenidoControl(pControl), 8, 8);
        break;
    case EMITipoControl::BotonDeRadio:
        conMargen(GetSizeHintContenidoControl(pControl), 20, 0);
        break;
    case EMITipoControl::BotonDeCheck:
        conMargen(GetSizeHintNombreControl(pControl), 20, 0);
        break;
    case EMITipoControl::SeparadorDeFormularios: {
        VCMapObjeto const *pPagina = GetHijo(pControl, EMITipoMapObjeto::Subcontrol, 0);
        if (VCMapObjeto const *pFormulario = pPagina ? GetMapObjetoFormularioSubcontrol(pPagina) : nullptr)
            size = QSize(GetAnchoFormulario(pFormulario) + 2, GetAltoFormulario(pFormulario) + 32);
        break;
    }
    case EMITipoControl::CajaDeTexto:
    case EMITipoControl::CajaDeTextoEnriquecido:
        size = QSize(256, 169);
        break;
    case EMITipoControl::ObjetoDibujo:
    case EMITipoControl::Reloj:
    case EMITipoControl::Manometro:
        size = QSize(100, 100);
        break;
    case EMITipoControl::Termometro:
        size = QSize(32, 124);
        break;
    case EMITipoControl::ImagenSvg:
        conMargen(SizeSvg(GetImagenSvgControl(pControl)), 0, 0);
        break;
    case EMITipoControl::BotonSvg:
    case EMITipoControl::InterruptorSvg:
    case EMITipoControl::SwitchSvg:
    case EMITipoControl::RelojIndicadorSvg: {
        QList<VCMapObjeto const *> imagenes;
        GetImagenesSvgControl(pControl, imagenes);
        if (VCMapObjeto const *pImagen = imagenes.value(0))
            conMargen(SizeSvg(GetImagenSvg(pImagen)), 0, 0);
        break;
    }
    default:
        break;
    }
}

void GetImagenesSvgControl(VCMapObjeto const *pControl, QList<VCMapObjeto const *> &imagenes)
{
    imagenes.clear();
    VCMapObjeto const *pSvgcontrol = GetSvgcontrolControl(pControl);
    if (!pSvgcontrol || pSvgcontrol->GetTipo() != EMITipoMapObjeto::Svgcontrol)
        return;
    for (int i = 1; i <= GetNumeroImagenesSvgcontrol(pSvgcontrol); i++)
        imagenes.append(GetMapObjetoSvgSvgcontrol(pSvgcontrol, i));
}

// --- Fields and variables of controls ----------------------------------------------------------------------------------

static void GetInfoNumericoVariable(VCMapObjeto const *pVariable, int &nDecimales, double &nMinimo, double &nMaximo)
{
    if (!pVariable || GetTipoVariable(pVariable) != EMITipoVariable::Numerico)
        return;
    nDecimales = GetDecimalesVariable(pVariable);
    GetRangosMinimoMaximoVariable(pVariable, nMinimo, nMaximo);
}

void GetInfoNumericoContenidoControl(VCMapObjeto const *pControl, int &nDecimales, double &nMinimo, double &nMaximo)
{
    static constexpr quint64 TiposNumericos
        = Mascara(EMITipoCampo::Numerico, EMITipoCampo::Booleano, EMITipoCampo::FormulaNumerica);
    VCFormula const &contenido = GetContenidoControl(pControl);
    VCMapObjeto const *pFormulario = pControl->GetObjetoPadre();
    switch (contenido.GetClase()) {
    case VCFormula::eCampo:
    case VCFormula::eRutaCampo: {
        VCMapObjeto const *pCampo = GetMapCampoFormula(contenido, GetMapTablaDelControl(pControl));
        if (pCampo && EnMascara(int(GetTipoCampo(pCampo)), TiposNumericos)) {
            nDecimales = GetDecimalesCampo(pCampo);
            GetRangosMinimoMaximoCampo(pCampo, nMinimo, nMaximo);
        }
        break;
    }
    case VCFormula::eVariableGlobal:
        GetInfoNumericoVariable(GetEstibador()->GetObjeto(EMITipoMapObjeto::Variable,
                                                          contenido.GetReferencias().value(0)),
                                nDecimales, nMinimo, nMaximo);
        break;
    case VCFormula::eVariableLocal:
        if (pFormulario)
            GetInfoNumericoVariable(pFormulario->GetObjeto(EMITipoMapObjeto::Variable, contenido.GetVariableLocal()),
                                    nDecimales, nMinimo, nMaximo);
        break;
    default:
        break;
    }
}

QString GetNombreCampoControl(VCMapObjeto const *pControl)
{
    int nColumna = 0;
    VCMapObjeto const *pCampo
        = GetMapCampoFormula(GetCampoControl(pControl), GetMapTablaDelControl(pControl), &nColumna);
    if (!pCampo)
        return QString();
    return nColumna == 1 ? GetNombreCampoNombreTablaEstatica()
        : nColumna == 2  ? GetNombreCampoIconoTablaEstatica()
                         : pCampo->GetNombre();
}

// --- New controls for fields -------------------------------------------------------------------------------------------

VCFormula FormulaDeEtiqueta(VCFormula const &formula, VCMapObjeto const *pCampo)
{
    const bool bSobra = pCampo->GetTipo() != EMITipoMapObjeto::Campo || EsCampoNombre(pCampo) || EsCampoCodigo(pCampo);
    if (formula.GetClase() != VCFormula::eRutaCampo || !bSobra)
        return formula;
    const QString szRuta = formula.GetTextoCompacto();
    return VCFormula(szRuta.left(szRuta.lastIndexOf(QLatin1Char('.'))));
}

VCMapObjeto *NewMapControlDeCampo(VCMapObjeto *pFormulario, EMITipoControl eTipo, VCMapObjeto const *pCampo,
                                  QByteArray const &baFormula, int x, int y, int nAncho, int *pAncho, int *pAlto)
{
    static constexpr quint64 TiposALaDerecha
        = Mascara(EMITipoCampo::Numerico, EMITipoCampo::Fecha, EMITipoCampo::Hora, EMITipoCampo::Tiempo,
                  EMITipoCampo::FormulaNumerica, EMITipoCampo::FormulaFecha, EMITipoCampo::FormulaTiempo);
    const bool bEtiqueta = eTipo == EMITipoControl::NombreDeCampo;
    const VCFormula formula(QString::fromLatin1(baFormula));

    VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, eTipo);
    const QByteArray baID = (bEtiqueta ? "NF_" : "ED_") + pCampo->GetIdentificador().GetBytes();
    pControl->SetIdentificadorOnly(VCIdentificadorPrimario(baID), true);
    pControl->SetNombres(pCampo->GetNombres());
    if (pControl->IsVisiblePropiedad(FilaControl::Contenido))
        SetContenidoControl(pControl, formula);
    if (pControl->IsVisiblePropiedad(FilaControl::Campo))
        SetCampoControl(pControl, bEtiqueta ? FormulaDeEtiqueta(formula, pCampo) : formula);
    if (pControl->IsVisiblePropiedad(FilaControl::CampoObjeto))
        SetCampoObjetoControl(pControl, formula);
    if (!bEtiqueta && pCampo->GetTipo() == EMITipoMapObjeto::Campo
        && EnMascara(int(GetTipoCampo(pCampo)), TiposALaDerecha)) {
        SetAlineamientoHorizontalControl(pControl, EMIAlineacionHorizontalGeneric::Derecha);
        SetAnchoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl::Fijo);
    }

    QSize size(100, 20);
    GetSizeHintControl(pControl, size);
    if (bEtiqueta && nAncho != -1)
        size.setWidth(nAncho);
    SetRectControl(pControl, x, y, size.width(), size.height());
    if (pAncho)
        *pAncho = size.width();
    if (pAlto)
        *pAlto = size.height();
    return pControl;
}
