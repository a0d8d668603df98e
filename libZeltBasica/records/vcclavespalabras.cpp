#include "vcclavespalabras.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "codecscampo.h"
#include "palabras.h"
#include "records/vckeydirarray.h"
#include <QtEndian>

VCClavesPalabras::VCClavesPalabras(VCMapObjeto const *pIndice, VCKeydirArray &claves, unsigned int nPosicion)
    : m_pIndice(pIndice)
    , m_claves(claves)
    , m_nPosicion(nPosicion)
{
}

static bool EsLetraDePalabra(QChar c)
{
    const ushort n = c.unicode();
    return (n >= 'A' && n <= 'Z') || (n >= '0' && n <= '9') || n == 0xC7 || n == 0xD1;
}

void VCClavesPalabras::Pon(QString szTexto)
{
    szTexto = szTexto.toUpper();
    QuitarAcentos(szTexto);
    for (int i = 0, nFin; i < szTexto.size(); i = nFin + 1) {
        for (nFin = i; nFin < szTexto.size() && EsLetraDePalabra(szTexto.at(nFin));)
            nFin++;
        if (nFin > i)
            PonPalabra(szTexto.mid(i, nFin - i));
    }
}

void VCClavesPalabras::PonPalabra(QString const &szPalabra)
{
    if (m_claves.GetTipoIndice() == EMITipoIndice::TrozosDePalabras) {
        for (int i = 0; i + 3 <= szPalabra.size(); i++)
            PonClave(szPalabra.mid(i, 3), 2);
        return;
    }
    const bool bComplejo = m_pIndice->GetTipo() == EMITipoMapObjeto::IndiceComplejo;
    if (!(bComplejo ? GetListaNegraIndiceComplejo(m_pIndice).contains(szPalabra, Qt::CaseInsensitive) : EstaEnListaNegra(m_pIndice, szPalabra)))
        PonClave(szPalabra, 6);
}

void VCClavesPalabras::PonClave(QString const &szTexto, int nBytes)
{
    char a[8] = {};
    Empaqueta40(szTexto, a, nBytes);
    const quint64 nClave = qFromBigEndian<quint64>(a);
    if (m_puestas.contains(nClave))
        return;
    m_puestas.insert(nClave);
    char *p = m_claves.Add()->data();
    memcpy(p, a, size_t(nBytes));
    qToBigEndian<quint32>(m_nPosicion, p + nBytes);
    qToBigEndian<quint32>(m_nPosicion, p + nBytes + 4);
}
