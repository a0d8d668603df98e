/*
 * Builds the HTML listing of a table definition. GetSeccionesListado() is the table that drives
 * it: for each kind of sub-object it gives the icon, the function that prints a row, and the
 * columns. printTabla() writes the heading and the main properties and then calls printSeccion()
 * for each entry, which fetches the objects, prints the column headings and lets the row function
 * fill the cells. GetListadoTabla() adds the map from the icon names used in the HTML to object
 * types.
 */
#include "listadotabla.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "vcmaptablamodel.h"

namespace {

// Escapes each text, so names with < or & appear literally. An empty text still gives a cell,
// which keeps the later columns in place.
QString CeldasListado(QStringList const &aszTextos)
{
    QString szHtml;
    for (QString const &szTexto : aszTextos)
        szHtml += QLatin1String("<td>") + szTexto.toHtmlEscaped() + QLatin1String("</td>");
    return szHtml;
}

// Starts the row with identifier and name, matching the two headings that printSeccion() writes
// first.
QString CeldasObjetoListado(VCMapObjeto const *pObjeto, QStringList const &aszOtras)
{
    return CeldasListado(QStringList {pObjeto->GetIdentificador().GetTexto(), pObjeto->GetNombre()} + aszOtras);
}

QString CeldaConDetalle(QString const &szTexto, char const *pszEntre, QString const &szDetalle)
{
    if (szDetalle.isEmpty())
        return CeldasListado({szTexto});
    // The separator goes in unescaped, so it must be valid HTML. Passing all texts in one arg()
    // call keeps a %2 inside a text from being taken as a placeholder.
    return QStringLiteral("<td>%1%2<small>%3</small></td>").arg(szTexto.toHtmlEscaped(), QLatin1String(pszEntre), szDetalle.toHtmlEscaped());
}

QString printCampo(VCMapObjeto const *pCampo)
{
    const bool bObjeto = GetTipoCampo(pCampo) == EMITipoCampo::Objeto;
    const bool bEnlace = GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Ninguno;
    // Gives five cells: identifier, name, type, length and link. A field without a link type shows
    // no description in the last one.
    return CeldasObjetoListado(pCampo, {})
        + CeldaConDetalle(GetDescripcionTipoCampo(pCampo), " ", bObjeto ? GetDescripcionTipoCampoObjeto(pCampo) : QString())
        + QStringLiteral("<td align=\"right\">%1</td>").arg(GetLongitudCampo(pCampo))
        + CeldaConDetalle(bEnlace ? GetDescripcionTipoCampoPuntero(pCampo) : QString(), ": ",
                          VCMapTablaModel::GetTextoObjetoEnlazado(pCampo));
}

QString printIndice(VCMapObjeto const *pIndice)
{
    return CeldasObjetoListado(pIndice, {GetDescripcionTipoIndice(pIndice)});
}

QString printHistorico(VCMapObjeto const *pHistorico)
{
    return CeldasObjetoListado(pHistorico, {GetIDLegibleTablaHistorico(pHistorico), GetIndiceHistorico(pHistorico).GetTexto()});
}

QString printActualizacion(VCMapObjeto const *pActualizacion)
{
    return CeldasObjetoListado(pActualizacion, {GetCampoEnlazadoActualizacion(pActualizacion).GetTexto()});
}

QString printTrigger(VCMapObjeto const *pTrigger)
{
    // The type takes the first cell, where the other kinds show the identifier;
    // GetObjetosSeccion() sorts by it.
    return CeldasListado({GetDescripcionTipoTrigger(pTrigger), pTrigger->GetNombre()});
}

// Widths are in per cent; 0: automatic.
struct SeccionListado
{
    EMITipoMapObjeto eTipo;
    // Serves both as the image source in the HTML and as the key in the icon map, so the two
    // agree.
    char const *pszIcono;
    // Returns the cells of one row without the row tags. It must give two cells more than there
    // are entries in propiedades, or the columns shift against their headings.
    QString (*Celdas)(VCMapObjeto const *);
    int nAnchoIdentificador;
    int nAnchoNombre;
    std::vector<std::pair<int, int>> propiedades;        // property row and width of the other columns
};

std::vector<SeccionListado> GetSeccionesListado()
{
    // The order here is the order of the sections. For the fields the widths add up to 22 + 20 +
    // 18 + 28 = 88, which leaves 12 per cent for the automatic column.
    return {
        {EMITipoMapObjeto::Campo, "iCampo", printCampo, 22, 20, {{7, 18}, {11, 0}, {0, 28}}},
        {EMITipoMapObjeto::Indice, "iIndice", printIndice, 22, 20, {{0, 20}}},
        {EMITipoMapObjeto::Historico, "iHist", printHistorico, 22, 20, {{0, 20}, {1, 20}}},
        {EMITipoMapObjeto::Actualizacion, "iActua", printActualizacion, 22, 20, {{0, 20}}},
        {EMITipoMapObjeto::Trigger, "iTrigger", printTrigger, 40, 40, {}},
    };
}

QString NombrePropiedadListado(EMITipoMapObjeto eTipo, int nFila)
{
    QString szNombre;
    VCMapObjeto::GetNombrePropiedad(eTipo, nFila, szNombre);
    return szNombre.toHtmlEscaped();
}

QString printTH(QString const &szNombre, int nAncho)
{
    // A width of 22 gives width="22%"; with 0 the attribute is omitted.
    const QString szAncho = nAncho > 0 ? QStringLiteral(" width=\"%1%\"").arg(nAncho) : QString();
    return QLatin1String("<th align=\"left\"") + szAncho + QLatin1Char('>') + szNombre + QLatin1String("</th>");
}

QList<VCMapObjeto const *> GetObjetosSeccion(VCMapObjeto const *pTabla, EMITipoMapObjeto eTipo)
{
    QList<VCMapObjeto const *> objetos = FilasSelector::Hijos(pTabla, eTipo);
    // Only triggers are sorted here; the others keep the order in which Hijos() returns them.
    // Triggers of equal type have no fixed order among themselves, as std::sort is not stable.
    if (eTipo == EMITipoMapObjeto::Trigger)
        std::sort(objetos.begin(), objetos.end(), [](auto *p, auto *pOtro) { return GetTipoTrigger(p) < GetTipoTrigger(pOtro); });
    return objetos;
}

QString printSeccion(VCMapObjeto const *pTabla, SeccionListado const &seccion)
{
    const QList<VCMapObjeto const *> objetos = GetObjetosSeccion(pTabla, seccion.eTipo);
    // An empty section is left out, except for the histories: there the existence of the sub-box
    // decides, so the headings can appear without rows.
    if (seccion.eTipo == EMITipoMapObjeto::Historico ? !pTabla->HaySubcaja(seccion.eTipo) : objetos.isEmpty())
        return QString();
    QString szHtml = QStringLiteral("<h4><img src=\"%1\" width=\"16\" height=\"16\"> %2</h4><table border=\"0\"><tr></tr><tr>")
                         .arg(QLatin1String(seccion.pszIcono), GetNombreTipos(seccion.eTipo));
    szHtml += printTH(VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Identificador), seccion.nAnchoIdentificador);
    szHtml += printTH(VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre), seccion.nAnchoNombre);
    for (auto const &[nFila, nAncho] : seccion.propiedades)
        szHtml += printTH(NombrePropiedadListado(seccion.eTipo, nFila), nAncho);
    szHtml += QLatin1String("</tr>");
    for (VCMapObjeto const *pObjeto : objetos)
        szHtml += QLatin1String("<tr>") + seccion.Celdas(pObjeto) + QLatin1String("</tr>");
    return szHtml + QLatin1String("</table><br>");
}

}

QString printTabla(VCMapObjeto const *pTabla, QString const &szTitulo)
{
    // Each value is paired with the row number of its property, from which the label is obtained.
    // Number and value must be changed together.
    const std::pair<int, QString> aPropiedades[] = {
        {1, GetDescripcionTipoTabla(pTabla)}, {3, GetDescripcionResidenciaTabla(pTabla)},
        {4, QString::number(GetLongitudRegistro(pTabla))}, {5, QString::number(NumeroCampos(pTabla))},
        {6, QString::number(NumeroIndices(pTabla))},
    };
    QStringList aszPropiedades;
    for (auto const &[nFila, szValor] : aPropiedades)
        aszPropiedades.append(QStringLiteral("%1: <b>%2</b>").arg(NombrePropiedadListado(EMITipoMapObjeto::Tabla, nFila), szValor));
    QString szHtml = QStringLiteral("<html><body><h2><img src=\"iTabla\" width=\"16\" height=\"16\"> %1</h2>").arg(szTitulo.toHtmlEscaped());
    szHtml += aszPropiedades.join(QStringLiteral("&nbsp;").repeated(4));
    for (SeccionListado const &seccion : GetSeccionesListado())
        szHtml += printSeccion(pTabla, seccion);
    return szHtml + QLatin1String("</body></html>");
}

VCListado GetListadoTabla(VCMapObjeto const *pTabla)
{
    VCListado listado {pTabla->GetIdentificador().GetTexto(), printTabla(pTabla, pTabla->GetNombre()),
                       {{QStringLiteral("iTabla"), EMITipoMapObjeto::Tabla}}};
    // Registers the icons of all kinds, including those whose section turns out empty for this
    // table.
    for (SeccionListado const &seccion : GetSeccionesListado())
        listado.iconos.insert(QLatin1String(seccion.pszIcono), seccion.eTipo);
    return listado;
}
