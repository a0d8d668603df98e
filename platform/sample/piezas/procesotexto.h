#pragma once
#include "catalogue/processes/instruccion.h"
#include "catalogue/data/variable.h"
#include "model/vcmapobjeto.h"
#include <QHash>
#include <QRegularExpression>
#include <QStringList>

// Writes processes as text. Each line is an instruction: "Command | parameter 1 | parameter 2 …". An indented line belongs
// to the instruction above it. A hyphen at the beginning disables the instruction. A bar inside a formula is written "\|".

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

// pParametro returns the stored value for the text of parameter n.
inline void EscribeProceso(VCMapObjeto *pProceso, char const *szTexto,
                           QString (*pParametro)(VCMapObjeto const *pInstr, int n, QString const &) = nullptr)
{
    static const QRegularExpression barra(QStringLiteral(R"((?<!\\)\|)"));
    QList<QPair<int, VCMapObjeto *>> abiertas {{-1, pProceso}};
    const QStringList lineas = QString::fromUtf8(szTexto).split(QLatin1Char('\n'), Qt::SkipEmptyParts);
    for (QString const &szLinea : lineas) {
        const QString szInstr = szLinea.trimmed();
        if (szInstr.isEmpty())
            continue;
        const int nSangria = szLinea.indexOf(szInstr);
        const bool bPrimera = abiertas.size() > 1 && abiertas.last().first < nSangria;
        while (abiertas.last().first >= nSangria)
            abiertas.removeLast();
        QStringList partes = szInstr.split(barra);
        const bool bDesactivada = partes.first().startsWith(QLatin1Char('-'));
        VCMapObjeto *pBloque = abiertas.last().second;    // setting its command has added an empty instruction
        VCMapObjeto *pInstr = bPrimera && pBloque->GetNumeroObjetos(EMITipoMapObjeto::Instruccion) == 1
            ? pBloque->GetSublista(EMITipoMapObjeto::Instruccion)->first() : pBloque->NewObjeto(EMITipoMapObjeto::Instruccion);
        SetComandoInstruccion(pInstr, ComandoDe(partes.takeFirst().mid(bDesactivada).trimmed()));
        for (int n = 0; n < partes.size(); n++) {
            const QString szParametro = partes.at(n).trimmed().replace(QLatin1String("\\|"), QLatin1String("|"));
            SetParamInstruccion(pInstr, n + 1, pParametro ? pParametro(pInstr, n + 1, szParametro) : szParametro);
        }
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
