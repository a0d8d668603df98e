#pragma once
#include <QLocale>

// The language in which a thread reads and writes numbers and dates. A program has one, QLocale(); a server works on each
// thread in that of the client for whom it runs a process. The application's texts may need another: one that it has.
class IdiomaDelHilo
{
public:
    IdiomaDelHilo(QLocale const &idioma, QLocale const &textos) : m_idioma(idioma), m_textos(textos), m_pAnterior(s_pActual)
    {
        s_pActual = this;
    }
    ~IdiomaDelHilo() { s_pActual = m_pAnterior; }
    Q_DISABLE_COPY(IdiomaDelHilo)

    static QLocale Get() { return s_pActual ? s_pActual->m_idioma : QLocale(); }
    static QLocale const &GetTextos(QLocale const &delPrograma) { return s_pActual ? s_pActual->m_textos : delPrograma; }

private:
    static inline thread_local IdiomaDelHilo const *s_pActual = nullptr;

    const QLocale m_idioma, m_textos;
    IdiomaDelHilo const *const m_pAnterior;
};
