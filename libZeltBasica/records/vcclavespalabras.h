#pragma once
#include <QSet>
#include <QString>

class VCKeydirArray;
class VCMapObjeto;

// The keys of an index of words, or of their pieces of three letters: each once for a record, whatever texts it is given.
class VCClavesPalabras
{
public:
    // The index may be a complex one; the array is of its type and length.
    VCClavesPalabras(VCMapObjeto const *pIndice, VCKeydirArray &claves, unsigned int nPosicion);
    void Pon(QString szTexto);

private:
    void PonPalabra(QString const &szPalabra);
    void PonClave(QString const &szTexto, int nBytes);

    VCMapObjeto const *m_pIndice;
    VCKeydirArray &m_claves;
    unsigned int m_nPosicion;
    QSet<quint64> m_puestas;
};
