#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QImage>
#include <QStringList>

class QIcon;
class VCClientFicha;
class VCMapObjeto;
class VCProcesadorListaClient;

// A field of the records of a list, by its path through masters and static tables, as views paint it: without waiting for
// the server. What the caches lack is asked of the list's reader, which tells when the cell can be painted again.
class VCCampoLista
{
public:
    VCCampoLista() = default;
    VCCampoLista(VCMapObjeto const *pTabla, QString const &szRuta);

    // To the name of what the field points to; empty when it shows its own value.
    static QString RutaDelNombre(VCMapObjeto const *pCampo);

    bool EsValido() const { return m_pCampo; }
    bool EsDibujo() const { return m_bDibujo; }           // a picture of the record, or the icon of a static item
    bool EsObjeto() const { return m_bObjeto; }           // a text or a picture that lies apart from the record
    static QIcon IconoDibujo();                           // stands for a picture that isn't there

    // Of the list's current record; the cell is the one that waits for it.
    QString GetTexto(VCProcesadorListaClient &lista, int nFila, int nColumna) const;     // "..." while it is being read
    QImage GetImagen(VCProcesadorListaClient &lista, int nFila, int nColumna) const;     // null while it is, or without one

    // For views that show the value in their own way. In row -1 no cell waits: what is missing is read at once.
    // The record that holds the field; null when a pointer on the way is empty, or its master still to be read.
    VCClientFicha *Llega(VCProcesadorListaClient &lista, VCClientFicha *pFicha, int nFila, int nColumna, bool &bPendiente) const;
    bool CargaObjeto(VCClientFicha &ficha, VCProcesadorListaClient &lista, int nFila, int nColumna) const;    // false: not yet
    VCMapObjeto const *GetCampo() const { return m_pCampo; }
    int GetNumeroCampo() const { return m_nCampo; }       // in the table of the record that holds it
    VCMapObjeto const *GetEstatica() const { return m_pEstatica; }
    VCIdentificadorPrimario GetItem(VCClientFicha &ficha) const;             // of the static table

private:
    QList<VCIdentificadorPrimario> m_punteros;            // to the record that holds the field
    VCMapObjeto const *m_pCampo = nullptr;                // not owned; null when the path leads nowhere
    VCMapObjeto const *m_pEstatica = nullptr;             // whose item the field points to; null for the field itself
    int m_nCampo = -1;                                    // its place in its table
    bool m_bObjeto = false;
    bool m_bDibujo = false;
};
