/*
 * Packs field formulas and their table's reference into MIME data, and unpacks them again if the
 * receiver uses the same table.
 */
#include "arrastrecampos.h"
#include "model/vcmapobjeto.h"
#include <QMimeData>

// Format: the table's reference, then a line for each formula.
static const QString szMimeCampos = QStringLiteral("VCMap/aCampos");

QMimeData *NuevoArrastreCampos(VCMapObjeto const *pTabla, QByteArrayList const &formulas)
{
    auto *pDatos = new QMimeData;
    pDatos->setData(szMimeCampos, pTabla->GetFullID().GetTexto().toUtf8() + '\n' + formulas.join('\n'));
    return pDatos;
}

QByteArrayList GetCamposArrastrados(QMimeData const *pDatos, VCMapObjeto const *pTabla)
{
    // Splitting missing data still gives one empty line, so first() has something to return.
    const QByteArrayList lineas = pDatos->data(szMimeCampos).split('\n');
    return pTabla && lineas.first() == pTabla->GetFullID().GetTexto().toUtf8() ? lineas.mid(1) : QByteArrayList();
}
