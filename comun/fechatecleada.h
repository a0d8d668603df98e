#pragma once
#include "fechas.h"

// A date or time while it is being typed: the sections of the text in sight, and the keys since the first one. Digits and plain signs
// are laid over those sections together, so "45" is the 4th of May and "45/" a day that doesn't exist. What the text means isn't known here.
class VFechaTecleada
{
public:
    struct Seccion
    {
        QChar cTipo;                          // d, M, y, h, m, s, z; a: half of the day; w: day of the week
        QString szAntes;                      // between it and the section before
        QString szTexto;
        bool bLetras;                         // written in words: a month's name, for one
        bool EsDeFecha() const { return cTipo == 'd' || cTipo == 'M' || cTipo == 'y' || cTipo == 'w'; }
        bool EsPalabra() const { return cTipo == 'a' || cTipo == 'w'; }
        int Cifras() const { return cTipo == 'y' ? 4 : cTipo == 'z' ? 3 : 2; }
        // No second digit can follow.
        bool Basta(QChar c) const { return c.digitValue() > (cTipo == 'd' ? 3 : cTipo == 'M' ? 1 : cTipo == 'h' ? 2 : cTipo == 'm' || cTipo == 's' ? 5 : 9); }
        bool EstaLlena() const { return szTexto.size() >= Cifras() || (szTexto.size() == 1 && Basta(szTexto.at(0))); }
    };

    // False: the text has other parts than the format.
    bool Parte(QString const &szFormato, QString const &szTexto)
    {
        m_secciones.clear();
        m_szTeclas.clear();
        m_szFinal.clear();
        m_nPrimera = 0;
        m_bVaciada = false;
        for (int i = 0; i < szFormato.size(); i++) {
            const QChar c = szFormato.at(i);
            if (c == QLatin1Char('\'')) {
                while (++i < szFormato.size() && szFormato.at(i) != c)
                    m_szFinal += szFormato.at(i);
                continue;
            }
            const int nIgual = i;
            const bool bMitad = c.toLower() == 'a';
            while (i + 1 < szFormato.size() && (szFormato.at(i + 1) == c || (bMitad && i == nIgual && szFormato.at(i + 1).toLower() == 'p')))
                i++;
            if (!bMitad && !QStringLiteral("dMyhHmsz").contains(c)) {
                m_szFinal += szFormato.midRef(nIgual, i - nIgual + 1);
                continue;
            }
            const bool bLetras = bMitad || (i - nIgual > 1 && (c == 'd' || c == 'M'));
            m_secciones.append({bMitad ? 'a' : c == 'd' && bLetras ? 'w' : c == 'H' ? 'h' : c, m_szFinal, QString(), bLetras});
            m_szFinal.clear();
        }
        int nPos = 0;
        for (int i = 0; i < m_secciones.size(); i++) {
            Seccion &seccion = m_secciones[i];
            if (szTexto.midRef(nPos, seccion.szAntes.size()) != seccion.szAntes)
                return false;
            nPos += seccion.szAntes.size();
            const QString szDespues = i + 1 < m_secciones.size() ? m_secciones.at(i + 1).szAntes : m_szFinal;
            int nFin = nPos;
            if (!szDespues.isEmpty() || i + 1 == m_secciones.size())
                nFin = szDespues.isEmpty() ? szTexto.size() : szTexto.indexOf(szDespues, nPos);
            else
                while (nFin < szTexto.size() && szTexto.at(nFin).isDigit() != seccion.EsPalabra())
                    nFin++;
            if (nFin < 0)
                return false;
            seccion.szTexto = szTexto.mid(nPos, nFin - nPos);
            nPos = nFin;
        }
        return !m_secciones.isEmpty() && szTexto.midRef(nPos) == m_szFinal;
    }

    QVector<Seccion> const &GetSecciones() const { return m_secciones; }
    int Principio(int nSeccion) const
    {
        int nPos = 0;
        for (int i = 0; i <= nSeccion; i++)
            nPos += m_secciones.at(i).szAntes.size() + (i < nSeccion ? m_secciones.at(i).szTexto.size() : 0);
        return nPos;
    }
    int SeccionEn(int nPos) const             // the one that ends there or later
    {
        for (int i = 0; i < m_secciones.size(); i++) {
            if (nPos <= Principio(i) + m_secciones.at(i).szTexto.size())
                return i;
        }
        return m_secciones.size() - 1;
    }

    int SeccionMarcada(int nInicio, int nLargo) const         // whole and alone, else -1
    {
        for (int i = 0; i < m_secciones.size(); i++) {
            if (Principio(i) == nInicio && m_secciones.at(i).szTexto.size() == nLargo)
                return i;
        }
        return -1;
    }

    // bEntero: nothing was there, or all of it is replaced; the text shows the present. szDelante: what the keys go on with.
    void Empieza(int nSeccion, bool bEntero, QString const &szDelante = QString())
    {
        m_nPrimera = nSeccion;
        m_bEntero = bEntero;
        m_szTeclas = szDelante;
        m_nDelante = szDelante.size();
    }
    void Teclea(QString const &szTeclas) { m_szTeclas += szTeclas; }
    void Borra() { m_szTeclas.chop(1); }
    // Nothing is in sight. What is typed next still counts from the same section, and the others come back with it.
    void Vacia()
    {
        m_szTeclas.clear();
        m_szTexto.clear();
        m_nDelante = m_nCursor = m_nSeleccion = 0;
        m_bVaciada = true;
    }
    bool EmpezoVacia() const { return m_bEntero || m_bVaciada; }
    QString const &GetTeclas() const { return m_szTeclas; }
    QString GetSoloTeclas() const { return m_szTeclas.mid(m_nDelante); }
    bool EmpiezaDentro() const { return m_nPrimera > 0; }

    // What is to be seen now; selected is what the next key replaces.
    QString const &GetTexto() const { return m_szTexto; }
    int GetSeccion() const { return m_nActual; }
    int GetCursor() const { return m_nCursor; }
    int GetSeleccion() const { return m_nSeleccion; }

    void MuestraTeclas()
    {
        m_szTexto = m_szTeclas;
        m_nActual = m_secciones.size() - 1;
        m_nCursor = m_szTexto.size();
        m_nSeleccion = 0;
    }

    // False: there are other signs, or more than the sections can take.
    bool MuestraSecciones()
    {
        QVector<Seccion> secciones = m_secciones;
        bool bTocada = false;
        int i = m_nPrimera;
        for (int p = 0, q; p < m_szTeclas.size(); p = q) {
            const QChar c = m_szTeclas.at(p);
            for (q = p + 1; c.isLetterOrNumber() && q < m_szTeclas.size() && m_szTeclas.at(q).isLetter() == c.isLetter() && m_szTeclas.at(q).isDigit() == c.isDigit();)
                q++;
            if (c.isDigit()) {
                if (!Reparte(secciones, m_szTeclas.mid(p, q - p), q < m_szTeclas.size(), bTocada, i))
                    return false;
                bTocada = true;
            } else if (c.isLetter()) {
                i += bTocada;
                if (i >= secciones.size() || !secciones.at(i).bLetras)
                    return false;
                secciones[i].szTexto = m_szTeclas.mid(p, q - p);
                bTocada = true;
            } else if (c != ' ' || !p || m_szTeclas.at(p - 1).isLetterOrNumber()) {           // ". " is one
                if (i + 1 >= secciones.size() || !EsSeparador(c, secciones.at(i), secciones.at(i + 1)))
                    return false;
                i++;
                bTocada = false;
            }
        }
        if (bTocada && i + 1 < secciones.size() && !secciones.at(i).EsPalabra() && secciones.at(i).EstaLlena()) {
            i++;
            bTocada = false;
        }
        m_szTexto.clear();
        for (int n = 0; n < secciones.size(); n++) {
            m_szTexto += secciones.at(n).szAntes + secciones.at(n).szTexto;
            if (n == i)
                m_nCursor = m_szTexto.size();
        }
        m_szTexto += m_szFinal;
        m_nActual = i;
        m_nSeleccion = bTocada ? 0 : secciones.at(i).szTexto.size();
        return true;
    }

private:
    static bool EsSeparador(QChar c, Seccion const &antes, Seccion const &despues)
    {
        return QString(antes.EsDeFecha() != despues.EsDeFecha() ? " ," : antes.EsDeFecha() ? "/-., " : ":., ").contains(c);
    }

    // Digits over the sections from nSeccion on: all in the one where a separator ends them, else as many as each can take.
    bool Reparte(QVector<Seccion> &secciones, QString szCifras, bool bCerrada, bool bTocada, int &nSeccion) const
    {
        const auto numerica = [&secciones](int n) {
            while (n < secciones.size() && secciones.at(n).EsPalabra())
                n++;
            return n;
        };
        const int nDesde = nSeccion;
        for (int i = numerica(nSeccion + bTocada); i < secciones.size(); i = numerica(i + 1)) {
            Seccion &seccion = secciones[i];
            const int nDosCifras = szCifras.size() > 1 ? szCifras.at(0).digitValue() * 10 + szCifras.at(1).digitValue() : 0;
            for (int n = 0; n < secciones.size(); n++) {
                // Typed over it, or never chosen by anybody: by the 24-hour clock, and no seconds of the present. 12 alone is noon.
                const bool bSinMitad = m_bEntero || (n >= m_nPrimera && n < i) || nDosCifras == 12;
                if (secciones.at(n).cTipo == 'a' && seccion.cTipo == 'h' && !(bTocada && n == nDesde) && bSinMitad)
                    secciones[n].szTexto.clear();
                if (secciones.at(n).cTipo == 's' && seccion.cTipo == 'm' && m_bEntero)
                    secciones[n].szTexto = QStringLiteral("00");
            }
            int nCaben = seccion.Cifras();
            if (!bCerrada || szCifras.size() > nCaben) {
                if (seccion.cTipo == 'y' && nDosCifras != 19 && nDosCifras != 20 && szCifras.size() > 4)
                    nCaben = 2;
                else if (seccion.Basta(szCifras.at(0)))
                    nCaben = 1;
            }
            nSeccion = i;
            seccion.szTexto = szCifras.left(nCaben);
            szCifras.remove(0, nCaben);
            if (szCifras.isEmpty())
                return true;
        }
        return false;
    }

    QVector<Seccion> m_secciones;
    QString m_szFinal, m_szTeclas, m_szTexto;
    int m_nPrimera = 0, m_nDelante = 0, m_nActual = 0, m_nCursor = 0, m_nSeleccion = 0;
    bool m_bEntero = false, m_bVaciada = false;
};
