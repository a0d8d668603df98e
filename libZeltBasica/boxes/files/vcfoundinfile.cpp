/*
 * Finds or replaces a text in a script and reports where it stands. The search yields character
 * positions, which ApuntaLineas turns into lines and columns.
 */
#include "vcfoundinfile.h"

bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas)
{
    anPosiciones.clear();
    // An empty text would match everywhere without moving the search forward, so the loop below
    // would not end.
    if (szBuscado.isEmpty())
        return false;
    // The search goes on after the whole match, so matches don't overlap: "aa" in "aaaa" gives 0
    // and 2.
    for (int n = szTexto.indexOf(szBuscado, 0, eMayusculas); n >= 0;
         n = szTexto.indexOf(szBuscado, n + szBuscado.length(), eMayusculas))
        anPosiciones.append(n);
    return !anPosiciones.isEmpty();
}

void ApuntaLineas(QString const &szTexto, QList<int> const &anPosiciones, VCFoundInFile *pHallado)
{
    int nLinea = 1, nInicio = 0;
    for (const int nPosicion : anPosiciones) {
        for (int n; (n = szTexto.indexOf(QLatin1Char('\n'), nInicio)) >= 0 && n < nPosicion; nLinea++)
            nInicio = n + 1;
        pHallado->addItem(nLinea, nPosicion + 1 - nInicio);
    }
}

bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas, VCFoundInFile *pHallado)
{
    QList<int> anPosiciones;
    if (!BuscarEnScriptText(szTexto, szBuscado, anPosiciones, eMayusculas))
        return false;
    ApuntaLineas(szTexto, anPosiciones, pHallado);
    return true;
}

bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, QList<int> &anPosiciones,
                            Qt::CaseSensitivity eMayusculas, QString const &szNuevo)
{
    if (!BuscarEnScriptText(szTexto, szBuscado, anPosiciones, eMayusculas))
        return false;
    const int nCrece = szNuevo.length() - szBuscado.length();
    QString szFinal;
    int nDesde = 0;
    for (int i = 0; i < anPosiciones.size(); i++) {
        szFinal += szTexto.midRef(nDesde, anPosiciones.at(i) - nDesde) + szNuevo;
        nDesde = anPosiciones.at(i) + szBuscado.length();
        // Each earlier replacement shifts this one by nCrece. Replacing "a" by "bbb" in "a a"
        // turns positions 0 and 2 into 0 and 2 + 1 * 2 = 4. The old position is needed until here.
        anPosiciones[i] += i * nCrece;                               // position in the new text
    }
    szTexto = szFinal + szTexto.midRef(nDesde);
    return true;
}

bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas,
                            QString const &szNuevo, VCFoundInFile *pHallado)
{
    QList<int> anPosiciones;
    if (!ReemplazarEnScriptText(szTexto, szBuscado, anPosiciones, eMayusculas, szNuevo))
        return false;
    // szTexto is already the new text, so lines and columns refer to it.
    ApuntaLineas(szTexto, anPosiciones, pHallado);
    return true;
}
