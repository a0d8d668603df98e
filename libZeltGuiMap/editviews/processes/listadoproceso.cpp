/*
 * Turns the tree of instructions of a process into an HTML table, one row for each line, with a
 * title and an icon. GetListadoProceso() makes the name and the title, and printModelProceso()
 * walks the top rows of the model and descends into the nested ones.
 */
#include "listadoproceso.h"
#include "catalogue/data/trigger.h"
#include "vclineasprocesomodel.h"
#include <QColor>

static void printModelIndexProceso(QAbstractItemModel const *pModel, QModelIndex const &index, int nNivel, QString &szHtml)
{
    // The state of a line is read back from its text colour, so these tests must match what
    // VCLineasProcesoModel::data() returns for Qt::ForegroundRole.
    const auto color = index.data(Qt::ForegroundRole).value<QColor>();
    const bool bDesactivada = color == QColor(VCLineasProcesoModel::ColorDesactivada);
    const QString szTexto = index.data().toString().toHtmlEscaped();
    szHtml += QLatin1String(bDesactivada ? "<tr><td style=\"color:Green\">"
                            : color == QColor(VCLineasProcesoModel::ColorDebug) ? "<tr><td style=\"color:Red\">" : "<tr><td>");
    // A line at level 2 gets 12 hard spaces, which HTML doesn't collapse.
    szHtml += QStringLiteral("&nbsp;").repeated(6 * nNivel);
    szHtml += bDesactivada ? QStringLiteral("<i>// %1</i>").arg(szTexto) : szTexto;
    szHtml += QLatin1String("</td></tr>");
    for (int n = 0; n < pModel->rowCount(index); n++)
        printModelIndexProceso(pModel, pModel->index(n, 0, index), nNivel + 1, szHtml);
}

QString printModelProceso(QAbstractItemModel const *pModel, QString const &szTitulo)
{
    // The image source "icono" is the key under which GetListadoProceso() passes the type of the
    // process.
    QString szHtml = QStringLiteral("<html><body><h2><img src=\"icono\" width=\"16\" height=\"16\"> %1</h2><table border=\"0\"><tr></tr>")
                         .arg(szTitulo);
    for (int n = 0; n < pModel->rowCount(); n++)
        printModelIndexProceso(pModel, pModel->index(n, 0), 0, szHtml);
    return szHtml + QLatin1String("</table></body></html>");
}

VCListado GetListadoProceso(VCMapObjeto const *pProceso, QAbstractItemModel const *pModel)
{
    QString szNombre = pProceso->GetIdentificador().GetTexto();
    QString szTitulo = QStringLiteral("%1: %2").arg(GetNombreTipo(pProceso->GetTipo()), szNombre);
    // A trigger is named with its table in front: ALTA of the table CLIENTES gives the name
    // CLIENTES_ALTA.
    if (pProceso->GetTipo() == EMITipoMapObjeto::Trigger) {
        const QString szTabla = pProceso->GetObjetoPrincipal()->GetIdentificador().GetTexto();
        szTitulo = QStringLiteral("%1 %2").arg(szTabla, GetDescripcionTipoTrigger(pProceso));
        szNombre.prepend(szTabla + QLatin1Char('_'));
    }
    return {szNombre, printModelProceso(pModel, szTitulo), {{QStringLiteral("icono"), pProceso->GetTipo()}}};
}
