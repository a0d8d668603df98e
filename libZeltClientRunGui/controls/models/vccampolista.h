#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QImage>
#include <QStringList>

class QIcon;
class VCClientFicha;
class VCMapObjeto;
class VCProcesadorListaClient;

// A field of the records of a list, found by a path through masters and static tables. Views can paint it without waiting
// for the server: the list's reader reads what the caches lack, and reports when the cell can be painted again.
class VCCampoLista
{
public:
    VCCampoLista() = default;
    VCCampoLista(VCMapObjeto const *pTabla, QString const &szRuta);

    // Returns the path to the name of the record or item that the field points to; empty if the field shows its own value.
    static QString RutaDelNombre(VCMapObjeto const *pCampo);

    bool EsValido() const { return m_pCampo; }
    bool EsDibujo() const { return m_bDibujo; }           // a picture of the record, or the icon of a static item
    bool EsObjeto() const { return m_bObjeto; }           // a text or picture that is stored outside the record
    static QIcon IconoDibujo();                           // shown instead of a missing picture

    // Return the value in the list's current record. nFila, nColumna: the cell that is
    // painted again once the value has been read.
    QString GetTexto(VCProcesadorListaClient &lista, int nFila, int nColumna) const;     // "..." while it is being read
    QImage GetImagen(VCProcesadorListaClient &lista, int nFila, int nColumna) const;     // null: none, or being read

    // For views that format the value themselves. nFila = -1: reads missing data at once.
    // Returns the record that has the field. Null if a pointer on the path is empty, or if its master hasn't been read yet.
    VCClientFicha *Llega(VCProcesadorListaClient &lista, VCClientFicha *pFicha, int nFila, int nColumna, bool &bPendiente) const;
    bool CargaObjeto(VCClientFicha &ficha, VCProcesadorListaClient &lista, int nFila, int nColumna) const;    // false: not read yet
    VCMapObjeto const *GetCampo() const { return m_pCampo; }
    int GetNumeroCampo() const { return m_nCampo; }       // place of the field in its table
    VCMapObjeto const *GetEstatica() const { return m_pEstatica; }
    VCIdentificadorPrimario GetItem(VCClientFicha &ficha) const;             // identifier of the static item

private:
    QList<VCIdentificadorPrimario> m_punteros;            // pointer fields that lead to the record with the field
    VCMapObjeto const *m_pCampo = nullptr;                // not owned; null: there is no such field
    VCMapObjeto const *m_pEstatica = nullptr;             // table of the static item that is shown; null: shows the field itself
    int m_nCampo = -1;                                    // place of the field in its table
    bool m_bObjeto = false;
    bool m_bDibujo = false;
};
