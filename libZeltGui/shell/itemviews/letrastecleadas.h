#pragma once
#include <QApplication>
#include <QElapsedTimer>

// The text that a user types to find an entry of a list. Letters that follow one another quickly
// belong to the same text. Accents are ignored.
class VCLetrasTecleadas
{
public:
    bool Siguen() const { return m_ultima.isValid() && !m_ultima.hasExpired(QApplication::keyboardInputInterval()); }
    void Espera() { m_ultima.start(); }                   // call it after a delay: the next letter won't count as late
    QString const &Suma(QString const &szLetras)
    {
        if (!Siguen())
            m_szTalCual = QString();
        m_ultima.start();
        m_szTalCual = SinBorradas(m_szTalCual + szLetras);
        return m_szTexto = SinAcentos(m_szTalCual);
    }
    QString GetTexto() const { return m_szTexto.isEmpty() ? QString() : m_szTalCual; }       // as typed; empty: no letter
    bool Empieza(QString const &szEntrada) const { return !m_szTexto.isEmpty() && SinAcentos(szEntrada).startsWith(m_szTexto); }
    // Returns how well an entry matches the letters; 0: not at all. A whole match counts more than the same accents.
    int Valora(QString const &szEntrada) const
    {
        const QString szSimple = SinAcentos(szEntrada);
        if (m_szTexto.isEmpty() || !szSimple.startsWith(m_szTexto))
            return 0;
        return 1 + 2 * (szSimple.size() == m_szTexto.size()) + szEntrada.startsWith(m_szTalCual, Qt::CaseInsensitive);
    }

    // Returns the typed text with each Backspace ("\b") applied.
    static QString SinBorradas(QString const &szTecleado)
    {
        QString szQueda;
        for (QChar c : szTecleado)
            c == QLatin1Char('\b') ? szQueda.chop(1) : void(szQueda += c);
        return szQueda;
    }
    static QString SinAcentos(QString const &szTexto)
    {
        QString szSimple;
        for (QChar c : szTexto.normalized(QString::NormalizationForm_D).toCaseFolded().toUpper()) { // ẞ as ß, ı as I
            if (!c.isMark())
                szSimple += c;
        }
        return szSimple;
    }

private:
    QString m_szTexto;                                    // without accents
    QString m_szTalCual;
    QElapsedTimer m_ultima;
};
