/*
 * Turns the English messages of a server into the user's language by recognising their wording.
 * One table pairs each English template with a translatable text: GetAvisoServidor() hands out the
 * template, and TraduceAvisoServidor() takes a finished text apart again, line by line. The
 * English wording is the link between both, so a message written with an older wording isn't
 * recognised and stays in English.
 */
#include "avisosservidor.h"
#include <QCoreApplication>
#include <QRegularExpression>
#include <algorithm>

namespace {

// The rows must follow the order of EAvisoServidor, whose value is the index: EnlaceCorto is 4 and
// gets the fifth row.
const struct
{
    char const *pszServidor;
    char const *pszTexto;
} aAvisos[] = {
    {"The old version goes on: %1", QT_TRANSLATE_NOOP("AvisoServidor", "Sigue la versión anterior: %1")},
    {"The new version waits until all have closed the old one: %1",
     QT_TRANSLATE_NOOP("AvisoServidor", "La versión nueva espera a que todos cierren la anterior: %1")},
    {"table %1, field %2: too narrow for %3 of its stored values",
     QT_TRANSLATE_NOOP("AvisoServidor", "tabla %1, campo %2: no caben %3 de los valores guardados")},
    {"table %1, unique index %2 of %3: another record has the key of %4 of its records",
     QT_TRANSLATE_NOOP("AvisoServidor", "tabla %1, índice único %2 de %3: la clave de %4 de sus fichas la tiene ya otra")},
    {"table %1, field %2: shorter than the key of %3. Save %4 again",
     QT_TRANSLATE_NOOP("AvisoServidor", "tabla %1, campo %2: más corto que la clave de %3. Guarde de nuevo %4")},
    {"%1 doesn't load", QT_TRANSLATE_NOOP("AvisoServidor", "%1 no se puede cargar")},
    {"%1 inherits %2 now: deploy its solution", QT_TRANSLATE_NOOP("AvisoServidor", "%1 hereda ahora %2: despliegue su solución")},
    {"Nobody gets this: there is no user %1, nor a group with members",
     QT_TRANSLATE_NOOP("AvisoServidor", "Esto no le llega a nadie: no hay un usuario %1, ni un grupo con miembros")},
};

QString TraduceLinea(QString const &szLinea)
{
    for (auto const &aviso : aAvisos) {
        QString szPatron = QRegularExpression::escape(QLatin1String(aviso.pszServidor));
        // escape() has turned %1 into \%1, hence the backslash here. Groups are numbered by
        // position, so the English templates must have %1, %2 … in ascending order; the
        // translations may reorder them.
        szPatron.replace(QRegularExpression(QStringLiteral("\\\\%\\d")), QStringLiteral("(.+)"));
        const QRegularExpressionMatch datos = QRegularExpression(QRegularExpression::anchoredPattern(szPatron)).match(szLinea);
        if (!datos.hasMatch())
            continue;
        // Values can be messages themselves: in "The old version goes on: X doesn't load", the
        // value "X doesn't load" is translated by the recursive call below.
        const QStringList aszPartes = QCoreApplication::translate("AvisoServidor", aviso.pszTexto).split(QLatin1Char('%'));
        QString szTexto = aszPartes.first();
        for (int n = 1; n < aszPartes.size(); n++)                       // each part begins with the number of its value
            szTexto += TraduceLinea(datos.captured(aszPartes.at(n).at(0).digitValue())) + aszPartes.at(n).mid(1);
        return szTexto;
    }
    return szLinea;
}
}

QString GetAvisoServidor(EAvisoServidor eAviso)
{
    return QLatin1String(aAvisos[int(eAviso)].pszServidor);
}

QString TraduceAvisoServidor(QString const &szTexto)
{
    QStringList aszLineas = szTexto.split(QLatin1Char('\n'));
    std::transform(aszLineas.begin(), aszLineas.end(), aszLineas.begin(), TraduceLinea);
    return aszLineas.join(QLatin1Char('\n'));
}
