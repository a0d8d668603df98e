#pragma once
#include <QLocale>

// While this object exists, its thread uses another language than the program: idioma for numbers and
// dates, and textos for the texts of the application, which may not be translated to idioma. The server
// uses it when it runs a process for a client.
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
