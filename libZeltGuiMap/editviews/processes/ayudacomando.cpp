/*
 * Builds the HTML help for an instruction from its catalogue entry. The page starts with the
 * description and the group, followed by notes on origins, nested lines and the need for the
 * interface, and ends with the parameters if there are some. The sentence about origins can also
 * be fetched alone.
 */
#include "ayudacomando.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/instruccion.h"
#include <QCoreApplication>

namespace {

struct AyudaComando
{
    static QString Parametro(EMIComandoInstruccion eComando, int n);
    static QString Origenes(VCInstruinfo const &info);
    static QStringList Notas(VCInstruinfo const &info);
    static QString Pagina(EMIComandoInstruccion eComando);

    // Gives tr() to a struct that is not a QObject. The name is the translation context, so
    // changing it loses the existing translations.
    Q_DECLARE_TR_FUNCTIONS(AyudaComando)
};

// Points are inserted as they are, so callers escape them first. An empty list would still give
// one empty point, which is why callers check for that.
QString ListaDeAyuda(char const *pszEtiqueta, QStringList const &aszPuntos)
{
    return QStringLiteral("<%1><li>%2</li></%1>").arg(QLatin1String(pszEtiqueta), aszPuntos.join(QLatin1String("</li><li>")));
}

// n counts from 1: with a minimum of 2 parameters, parameter 3 is the first optional one.
QString AyudaComando::Parametro(EMIComandoInstruccion eComando, int n)
{
    VCParametroInstruinfo const &info = _apParametrosInstruccion[GetParametroInstruinfo(eComando, n)];
    QString szHtml = GetDescripcionParamInstruccion(eComando, n).toHtmlEscaped();
    if (n > GetNumeroMinimoParametrosComandoInstruccion(eComando))
        szHtml = tr("%1 (opcional)").arg(szHtml);
    if (info.nDeclara != VCParametroInstruinfo::NoDeclara)
        szHtml += QStringLiteral("<br><small>%1</small>").arg(tr("Si la variable no existe, se crea."));
    QStringList aszValores;
    for (int i = 0; info.pTextos && i < info.pTextos->nTextos; i++)
        aszValores.append(info.pTextos->Texto(i).toHtmlEscaped());
    // Empty texts would show as blank points; if no others remain, the list is left out.
    aszValores.removeAll(QString());
    return aszValores.isEmpty() ? szHtml : szHtml + ListaDeAyuda("ul", aszValores);
}

QString AyudaComando::Origenes(VCInstruinfo const &info)
{
    if (info.nOrigenes == VCInstruinfo::Todos)
        return tr("Puede usarse con cualquier origen.");
    QStringList aszOrigenes;
    for (const EMIOrigenDeDatos eOrigen : {EMIOrigenDeDatos::Ninguno, EMIOrigenDeDatos::Ficha, EMIOrigenDeDatos::Lista}) {
        // nOrigenes has one bit for each origin: an origin with the value 2 is tested with 4.
        if (info.nOrigenes & (1 << int(eOrigen)))
            aszOrigenes.append(GetDescripcionOrigenDeDatos(eOrigen));
    }
    return tr("Origen que necesita: %1.").arg(aszOrigenes.join(QLatin1String(", ")));
}

QStringList AyudaComando::Notas(VCInstruinfo const &info)
{
    using B = EMICuerpoInstruccion;
    QStringList aszNotas {Origenes(info)};
    // These tests rely on the order of the enum: bodies with a record come before Lista, those
    // with a list from there up to DestinoProceso, and those that depend on the chosen object from
    // DestinoProceso on. Mismo is tested first, so its position doesn't matter. A new value has to
    // go into the right range.
    if (info.eCuerpo == B::Mismo)
        aszNotas.append(tr("Tiene líneas anidadas, con el mismo origen."));
    else if (info.eCuerpo >= B::DestinoProceso)
        aszNotas.append(tr("Tiene líneas anidadas, cuyo origen depende del objeto elegido."));
    else if (info.eCuerpo != B::Ninguno)
        aszNotas.append(info.eCuerpo < B::Lista ? tr("Tiene líneas anidadas, cuyo origen es una ficha.")
                                                : tr("Tiene líneas anidadas, cuyo origen es una lista."));
    if (info.nFlags & VCInstruinfo::GUI)
        aszNotas.append(tr("Necesita la interfaz: no se ejecuta en segundo plano ni en el servidor."));
    return aszNotas;
}

QString AyudaComando::Pagina(EMIComandoInstruccion eComando)
{
    VCInstruinfo const &info = GetInstruinfo(eComando);
    QString szHtml = QStringLiteral("<h1>%1</h1><p>%2</p>").arg(GetDescripcionComandoInstruccion(eComando).toHtmlEscaped(),
                                                                GetDescripcionGrupoInstrucciones(info.eGrupo).toHtmlEscaped());
    szHtml += ListaDeAyuda("ul", Notas(info));
    QStringList aszParametros;
    for (int n = 1; n <= info.nParametros; n++)
        aszParametros.append(Parametro(eComando, n));
    // The ordered list numbers the parameters from 1, in step with n.
    if (!aszParametros.isEmpty())
        szHtml += QStringLiteral("<h3>%1</h3>").arg(tr("Parámetros")) + ListaDeAyuda("ol", aszParametros);
    return szHtml;
}

}

QString GetPaginaAyudaComando(EMIComandoInstruccion eComando)
{
    return AyudaComando::Pagina(eComando);
}

QString GetOrigenesComando(EMIComandoInstruccion eComando)
{
    return AyudaComando::Origenes(GetInstruinfo(eComando));
}
