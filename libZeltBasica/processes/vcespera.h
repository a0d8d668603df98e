#pragma once
#include "protocol/vcresultado.h"
#include <QtGlobal>
#include <functional>
#include <utility>

// For runs that nobody waits for: while this lives, a run on its thread that has met a busy record, no server or its full disk
// calls the function, which waits for a while, and begins again. Only when nothing of it stands.
class VCEspera
{
public:
    explicit VCEspera(std::function<void(VCResultado const &)> espera) : m_espera(std::move(espera)), m_pExterior(std::exchange(s_pActual, this)) {}
    ~VCEspera() { s_pActual = m_pExterior; }
    Q_DISABLE_COPY(VCEspera)

    static bool Pasara(VCResultado const &fin)            // what a run has met
    {
        return fin.GetClase() == VCResultado::Ocupado || fin.EsFalloDeRed() || fin.GetCodigo() == eErrorEscritura;
    }
    static bool Espera(VCResultado const &fin)            // false: there is none
    {
        if (s_pActual)
            s_pActual->m_espera(fin);
        return s_pActual;
    }
    // The same for a transaction that is gone, and nobody has said why: the server has been started anew. A process may order it,
    // too, and would do so for ever.
    static bool EsperaTrasPerdida(VCResultado const &fin) { return s_pActual && s_pActual->m_nPerdidas++ < PerdidasMaximas && Espera(fin); }

private:
    static constexpr int PerdidasMaximas = 10;
    static inline thread_local VCEspera *s_pActual = nullptr;
    const std::function<void(VCResultado const &)> m_espera;
    VCEspera *const m_pExterior;
    int m_nPerdidas = 0;
};
