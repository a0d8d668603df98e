#pragma once
#include <QApplication>
#include <QElapsedTimer>

// What a user types to find an entry of a list: letters that follow one another quickly belong together. Accents don't count.
class VCLetrasTecleadas
{
public:
    bool Siguen() const { return m_ultima.isValid() && !m_ultima.hasExpired(QApplication::keyboardInputInterval()); }
    QString const &Suma(QString const &szLetras)
    {
        if (!Siguen())
            m_szTexto.clear();
        m_ultima.start();
        return m_szTexto += SinAcentos(szLetras);
    }
    bool Empieza(QString const &szEntrada) const { return !m_szTexto.isEmpty() && SinAcentos(szEntrada).startsWith(m_szTexto); }

    static QString SinAcentos(QString const &szTexto)
    {
        QString szSimple;
        for (QChar c : szTexto.normalized(QString::NormalizationForm_D).toCaseFolded()) {
            if (!c.isMark())
                szSimple += c;
        }
        return szSimple;
    }

private:
    QString m_szTexto;
    QElapsedTimer m_ultima;
};
