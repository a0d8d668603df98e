#pragma once
#include "catalogue/processes/instruccion.h"
#include "catalogue/data/variable.h"
#include "model/vcmapobjeto.h"
#include <QHash>
#include <QStringList>

// Processes as text: a line for each instruction, "Command | parameter 1 | parameter 2 …". Blanks at its beginning put it
// inside the one above, a hyphen disables it.

inline EMIComandoInstruccion ComandoDe(QString const &szNombre)
{
    static const QHash<QString, int> comandos {
#define COMANDO(codigo, comando, ...) {QStringLiteral(#comando), codigo},
#include "catalogue/processes/instruinfo.def"
#undef COMANDO
    };
    if (!comandos.contains(szNombre))
        qFatal("no command %s", qPrintable(szNombre));
    return EMIComandoInstruccion(comandos.value(szNombre));
}

inline void EscribeProceso(VCMapObjeto *pProceso, char const *szTexto)
{
    QList<QPair<int, VCMapObjeto *>> abiertas {{-1, pProceso}};
    const QStringList lineas = QString::fromUtf8(szTexto).split(QLatin1Char('\n'), Qt::SkipEmptyParts);
    for (QString const &szLinea : lineas) {
        const QString szInstr = szLinea.trimmed();
        const int nSangria = szLinea.indexOf(szInstr);
        while (abiertas.last().first >= nSangria)
            abiertas.removeLast();
        QStringList partes = szInstr.split(QLatin1Char('|'));
        const bool bDesactivada = partes.first().startsWith(QLatin1Char('-'));
        VCMapObjeto *pInstr = abiertas.last().second->NewObjeto(EMITipoMapObjeto::Instruccion);
        SetComandoInstruccion(pInstr, ComandoDe(partes.takeFirst().mid(bDesactivada).trimmed()));
        for (int n = 0; n < partes.size(); n++)
            SetParamInstruccion(pInstr, n + 1, partes.at(n).trimmed());
        if (bDesactivada)
            SetDesactivadaInstruccion(pInstr, true);
        abiertas.append({nSangria, pInstr});
    }
}

inline VCMapObjeto *CreaVariable(VCMapObjeto *pObjeto, char const *szID, EMITipoVariable eTipo, bool bArray = false)
{
    VCMapObjeto *pVariable = pObjeto->NewObjeto(EMITipoMapObjeto::Variable);
    pVariable->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    SetTipoVariable(pVariable, eTipo);
    SetArrayVariable(pVariable, bArray);
    return pVariable;
}
