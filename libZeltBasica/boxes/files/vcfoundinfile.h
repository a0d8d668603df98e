#pragma once
#include "model/values/vcidentificadortotal.h"
#include <QList>
#include <QObject>

// The places where a text was found in a file of a box's file bank, or in a script of a map object.
class VCFoundInFile : public QObject
{
public:
    explicit VCFoundInFile(QString const &szPath) : m_szPath(szPath) {}
    VCFoundInFile(EMITipoMapObjeto eTipo, VCIdentificadorRef const &idObjeto, VCIdentificadorPrimario const &idSubObjeto)
        : m_eTipo(eTipo), m_idObjeto(idObjeto), m_idSubObjeto(idSubObjeto) {}

    void addItem(int nLinea, int nColumna)
    {
        m_anLineas.append(nLinea);
        m_anColumnas.append(nColumna);
    }

    QString m_szPath;                                                // full path in the bank; empty for a map object
    EMITipoMapObjeto m_eTipo = EMITipoMapObjeto::Ninguno;
    VCIdentificadorRef m_idObjeto;
    VCIdentificadorPrimario m_idSubObjeto;
    QList<int> m_anLineas;                                           // lines and columns: from 1
    QList<int> m_anColumnas;
};

// Search and replace in scripts. True: the text was found.
bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas);
bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas, VCFoundInFile *pHallado);
bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, QList<int> &anPosiciones,
                            Qt::CaseSensitivity eMayusculas, QString const &szNuevo);
bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas,
                            QString const &szNuevo, VCFoundInFile *pHallado);

// Adds the line and column of each position to pHallado. The positions must be in ascending order.
void ApuntaLineas(QString const &szTexto, QList<int> const &anPosiciones, VCFoundInFile *pHallado);
