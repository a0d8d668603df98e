#pragma once
#include "fechas.h"

// A date or time while it is being typed: the sections of the text in sight, and the keys since the first one, which are always
// laid over those sections together. So "45" is the 4th of May, "45/" a day that doesn't exist, and "4/5/11" has no old year.
class VFechaTecleada
{
public:
    struct Seccion
    {
        QChar cTipo;                          // d, M, y, h, m, s, z; a: half of the day; w: day of the week
        QString szAntes;                      // between it and the section before
        QString szTexto;
        bool EsDeFecha() const { return cTipo == 'd' || cTipo == 'M' || cTipo == 'y' || cTipo == 'w'; }
        bool EsPalabra() const { return cTipo == 'a' || cTipo == 'w'; }
        int Cifras() const { return cTipo == 'y' ? 4 : cTipo == 'z' ? 3 : 2; }
        // No second digit can follow.
        bool Basta(QChar c) const { return c > (cTipo == 'd' ? '3' : cTipo == 'M' ? '1' : cTipo == 'h' ? '2' : cTipo == 'm' || cTipo == 's' ? '5' : '9'); }
        bool EstaLlena() const { return szTexto.size() >= Cifras() || (szTexto.size() == 1 && Basta(szTexto.at(0))); }
    };

    // False: the text has other parts than the format.
    bool Parte(QString const &szFormato, QString const &szTexto, QLocale const &locale)
    {
        m_locale = locale;
        m_secciones.clear();
        m_szTeclas.clear();
        m_szFinal.clear();
        m_nPrimera = 0;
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
            m_secciones.append({bMitad ? 'a' : c == 'd' && i - nIgual > 1 ? 'w' : c == 'H' ? 'h' : c, m_szFinal, QString()});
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
        Compon();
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

    // bVacia: nothing was there, the text shows the present.
    void Empieza(int nSeccion, bool bVacia, QString const &szTeclas = QString())
    {
        m_nPrimera = nSeccion;
        m_bVacia = bVacia;
        m_szTeclas = szTeclas;
        Compon();
    }
    bool Teclea(QChar c)                      // false: there is no place for such a letter
    {
        m_szTeclas += c;
        if (Compon())
            return true;
        m_szTeclas.chop(1);
        Compon();
        return false;
    }
    bool Borra()
    {
        m_szTeclas.chop(1);
        Compon();
        return !m_szTeclas.isEmpty();
    }
    QString const &GetTeclas() const { return m_szTeclas; }
    bool EmpiezaDentroYNoCabe() const { return m_nPrimera > 0 && m_bSobra; }

    // What is to be seen now; selected is what the next key replaces.
    QString const &GetTexto() const { return m_szTexto; }
    int GetSeccion() const { return m_nActual; }
    int GetCursor() const { return m_nCursor; }
    int GetSeleccion() const { return m_nSeleccion; }

private:
    static bool EsSeparador(QChar c) { return !c.isLetterOrNumber() || QString::fromUtf8("年月日").contains(c); }

    bool EsMitad(QString const &szPalabra) const
    {
        return szPalabra.startsWith('a') || szPalabra.startsWith('p') || m_locale.amText().toLower().startsWith(szPalabra) || m_locale.pmText().toLower().startsWith(szPalabra);
    }
    bool Admite(int nSeccion, QString const &szPalabra) const
    {
        const QChar cTipo = nSeccion < m_secciones.size() ? m_secciones.at(nSeccion).cTipo : QChar();
        return cTipo == 'w' || (cTipo == 'a' && EsMitad(szPalabra)) || (cTipo == 'M' && LecturaDeFechas::Mes(szPalabra, m_locale, 1));
    }

    bool Compon()
    {
        const QVector<Seccion> antes = m_secciones;
        QString szSuelto;                     // what has no place in the format
        bool bTocada = false, bBien = true;
        int i = m_nPrimera;
        for (int p = 0; p < m_szTeclas.size() && bBien && szSuelto.isEmpty();) {
            int q = p + 1;
            const QChar c = m_szTeclas.at(p);
            if (c.isDigit()) {
                while (q < m_szTeclas.size() && m_szTeclas.at(q).isDigit())
                    q++;
                const bool bCerrada = q < m_szTeclas.size() && EsSeparador(m_szTeclas.at(q));
                if (p == 0 && i == 0 && q - p == 4 && bCerrada && m_secciones.at(0).EsDeFecha() && m_secciones.at(0).cTipo != 'y') {
                    m_szTexto = m_szTeclas;   // the year first, where it stands last
                    return Situa(antes, m_secciones.size() - 1, m_szTexto.size(), 0);
                }
                szSuelto = Reparte(m_szTeclas.mid(p, q - p), bCerrada, bTocada, i);
                if (!szSuelto.isEmpty())
                    szSuelto += m_szTeclas.mid(q);
                bTocada = true;
            } else if (EsSeparador(c)) {
                const bool bUltima = i + 1 >= m_secciones.size();
                const bool bFecha = m_secciones.at(i).EsDeFecha(), bCambia = !bUltima && bFecha != m_secciones.at(i + 1).EsDeFecha();
                const bool bVale = bCambia ? c.isSpace() || c == ',' || !c.isPunct() : bFecha ? c != ':' : c != '/' && c != '-';
                if ((c.isSpace() && p && EsSeparador(m_szTeclas.at(p - 1))) || (bUltima && m_szFinal.contains(c)))
                    ;                         // ". " is one
                else if (bUltima || !bVale)
                    szSuelto = m_szTeclas.mid(p);
                else
                    i++, bTocada = false;
            } else {
                while (q < m_szTeclas.size() && !m_szTeclas.at(q).isDigit() && !EsSeparador(m_szTeclas.at(q)))
                    q++;
                const QString szPalabra = m_szTeclas.mid(p, q - p).toLower();
                if (p && !m_nPrimera && m_secciones.at(i).EsDeFecha() && !Admite(i + 1, szPalabra) && (bTocada || !Admite(i, szPalabra))
                    && LecturaDeFechas::Mes(szPalabra, m_locale, 1)) {
                    m_szTexto = m_szTeclas;   // "3 Jan 26", where the month stands first
                    return Situa(antes, m_secciones.size() - 1, m_szTexto.size(), 0);
                }
                if ((bTocada || !Admite(i, szPalabra)) && Admite(i + 1, szPalabra))
                    i++;
                if (Admite(i, szPalabra))
                    m_secciones[i].szTexto = m_szTeclas.mid(p, q - p);
                else if (m_secciones.at(i).EsDeFecha() ? m_nPrimera > 0 && LecturaDeFechas::Mes(szPalabra, m_locale, 1) : EsMitad(szPalabra))
                    szSuelto = m_szTeclas.mid(p);                     // "2:30 pm" where 24 hours are shown; a whole date begun in its middle
                else
                    bBien = false;
                bTocada = true;
            }
            p = q;
        }
        m_bSobra = !szSuelto.isEmpty();
        m_szTexto.clear();
        int nCursor = 0;
        for (int n = 0; n < m_secciones.size(); n++) {
            m_szTexto += m_secciones.at(n).szAntes + m_secciones.at(n).szTexto + (n == i ? szSuelto : QString());
            if (n == i)
                nCursor = m_szTexto.size();
        }
        m_szTexto += m_szFinal;
        if (bTocada && szSuelto.isEmpty() && i + 1 < m_secciones.size() && !m_secciones.at(i).EsPalabra() && m_secciones.at(i).EstaLlena()) {
            nCursor += m_secciones.at(i + 1).szAntes.size() + m_secciones.at(i + 1).szTexto.size();
            i++;
            bTocada = false;
        }
        Situa(antes, i, nCursor, bTocada || !szSuelto.isEmpty() ? 0 : m_secciones.at(i).szTexto.size());
        return bBien;
    }

    bool Situa(QVector<Seccion> const &antes, int nSeccion, int nCursor, int nSeleccion)
    {
        m_nActual = nSeccion;
        m_nCursor = nCursor;
        m_nSeleccion = nSeleccion;
        m_secciones = antes;
        return true;
    }

    // Digits over the sections from nSeccion on: all in the one where a separator ends them, else as many as each can take.
    QString Reparte(QString szCifras, bool bCerrada, bool bTocada, int &nSeccion)
    {
        const auto numerica = [this](int n) {
            while (n < m_secciones.size() && m_secciones.at(n).EsPalabra())
                n++;
            return n;
        };
        const int nDesde = nSeccion;
        int i = numerica(nSeccion + bTocada);
        while (i < m_secciones.size()) {
            Seccion &seccion = m_secciones[i];
            for (int n = 0; seccion.cTipo == 'h' && n < m_secciones.size(); n++) {
                // Typed over it, or never chosen by anybody: by the 24-hour clock.
                if (m_secciones.at(n).cTipo == 'a' && !(bTocada && n == nDesde) && (m_bVacia || (n >= m_nPrimera && n < i)))
                    m_secciones[n].szTexto.clear();
            }
            const bool bSiglo = szCifras.startsWith(QLatin1String("19")) || szCifras.startsWith(QLatin1String("20"));
            int nCaben = seccion.Cifras();
            if (!bCerrada || szCifras.size() > nCaben) {
                if (seccion.cTipo == 'y' && !bSiglo && szCifras.size() > 4)
                    nCaben = 2;
                else if (seccion.Basta(szCifras.at(0)))
                    nCaben = 1;
            }
            nSeccion = i;
            seccion.szTexto = szCifras.left(nCaben);
            szCifras.remove(0, nCaben);
            if (szCifras.isEmpty())
                return QString();
            i = numerica(i + 1);
        }
        return szCifras;
    }

    QLocale m_locale;
    QVector<Seccion> m_secciones;
    QString m_szFinal, m_szTeclas, m_szTexto;
    int m_nPrimera = 0, m_nActual = 0, m_nCursor = 0, m_nSeleccion = 0;
    bool m_bVacia = false;
    bool m_bSobra = false;                    // more was typed than there are sections
};
