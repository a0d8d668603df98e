#pragma once
#include "protocol/vcresultado.h"
#include <QtGlobal>
#include <functional>
#include <utility>

// For background runs. While this object exists, a run on its thread that fails because of a locked record, a
// lost server or a write error of the server calls the function, which waits, and then starts again. This happens
// only if all effects of the run were undone.
class VCEspera
{
public:
    explicit VCEspera(std::function<void(VCResultado const &)> espera) : m_espera(std::move(espera)), m_pExterior(std::exchange(s_pActual, this)) {}
    ~VCEspera() { s_pActual = m_pExterior; }
    Q_DISABLE_COPY(VCEspera)

    static bool Pasara(VCResultado const &fin)            // true: waiting may help after this failure
    {
        return fin.GetClase() == VCResultado::Ocupado || fin.EsFalloDeRed() || fin.GetCodigo() == eErrorEscritura;
    }
    static bool Espera(VCResultado const &fin)            // false: there is no VCEspera on this thread
    {
        if (s_pActual)
            s_pActual->m_espera(fin);
        return s_pActual;
    }
    // Also waits if the transaction was lost without a reason, as after a restart of the server. Only a limited number of
    // times: a process can also cause this itself, and would start again forever.
    static bool EsperaTrasPerdida(VCResultado const &fin) { return s_pActual && s_pActual->m_nPerdidas++ < PerdidasMaximas && Espera(fin); }

private:
    static constexpr int PerdidasMaximas = 10;
    static inline thread_local VCEspera *s_pActual = nullptr;
    const std::function<void(VCResultado const &)> m_espera;
    VCEspera *const m_pExterior;
    int m_nPerdidas = 0;
};
