/*
 * Splits the time between two moments into units and joins those that aren't zero. The words come
 * from a table and are translated at run time in the caller's context, so each context needs its
 * own entries in aszTextos.
 */
#include "textoduracion.h"
#include <QCoreApplication>
#include <QDateTime>
#include <QStringList>

// Rows in the order of anValores; singular first, then plural.
static const char *const aaszUnidades[][2] = {{"día", "días"}, {"hora", "horas"}, {"minuto", "minutos"}, {"seg", "segs"}, {"mseg", "msegs"}};

// For the translators' tools, which read literals only.
[[maybe_unused]] static const char *const aszTextos[] = {
    QT_TRANSLATE_NOOP("VTareaRealizada", "día"), QT_TRANSLATE_NOOP("VTareaRealizada", "días"),
    QT_TRANSLATE_NOOP("VTareaRealizada", "hora"), QT_TRANSLATE_NOOP("VTareaRealizada", "horas"),
    QT_TRANSLATE_NOOP("VTareaRealizada", "minuto"), QT_TRANSLATE_NOOP("VTareaRealizada", "minutos"),
    QT_TRANSLATE_NOOP("VTareaRealizada", "seg"), QT_TRANSLATE_NOOP("VTareaRealizada", "segs"),
    QT_TRANSLATE_NOOP("VTareaRealizada", "mseg"), QT_TRANSLATE_NOOP("VTareaRealizada", "msegs"),
    QT_TRANSLATE_NOOP("VTareaDinamica", "día"), QT_TRANSLATE_NOOP("VTareaDinamica", "días"),
    QT_TRANSLATE_NOOP("VTareaDinamica", "hora"), QT_TRANSLATE_NOOP("VTareaDinamica", "horas"),
    QT_TRANSLATE_NOOP("VTareaDinamica", "minuto"), QT_TRANSLATE_NOOP("VTareaDinamica", "minutos"),
    QT_TRANSLATE_NOOP("VTareaDinamica", "seg"), QT_TRANSLATE_NOOP("VTareaDinamica", "segs"),
    QT_TRANSLATE_NOOP("VTareaDinamica", "mseg"), QT_TRANSLATE_NOOP("VTareaDinamica", "msegs"),
};

QString TextoDuracion(const char *pszContexto, QDateTime const &dtInicio, QDateTime const &dtFin, bool bConMilisegundos)
{
    const qint64 nMilisegundos = dtInicio.isValid() && dtFin.isValid() ? dtInicio.msecsTo(dtFin) : 0;
    const qint64 nSegundos = nMilisegundos / 1000;
    // 93784 seconds give 1, 2, 3 and 4: "1 día 2 horas 3 minutos 4 segs". Milliseconds are dropped
    // from one minute on.
    const qint64 anValores[] = {nSegundos / 86400, nSegundos / 3600 % 24, nSegundos / 60 % 60, nSegundos % 60,
                                bConMilisegundos && nMilisegundos < 60000 ? nMilisegundos % 1000 : 0};
    QStringList partes;
    for (int i = 0; i < 5; i++) {
        // Division and remainder keep the sign, so a negative duration has no positive part and
        // the text stays empty.
        if (anValores[i] > 0)
            partes.append(QStringLiteral("%1 %2").arg(anValores[i]).arg(QCoreApplication::translate(pszContexto, aaszUnidades[i][anValores[i] > 1])));
    }
    return partes.join(QLatin1Char(' '));
}
