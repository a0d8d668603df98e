#pragma once
#include <QSet>
#include <QString>

class VCKeydirArray;
class VCMapObjeto;

// Creates the keys of one record for an index of words, or of their pieces of three letters. Each key is
// added once, even if several texts contain it.
class VCClavesPalabras
{
public:
    // The index can be a complex one. The array must have its type and key length.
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
