#pragma once
#include "protocol/codigos.h"
#include <type_traits>

// The result of reading or writing a record. It can't be ignored, and converts only to bool: true if done.
class [[nodiscard]] VCResultado
{
public:
    enum EClase {
        Bien,
        NoHay,                                            // there is no such record
        Rechazado,                                        // by a rule of the table; the transaction stays
        Ocupado,                                          // locked by somebody else: may work later
        Deshecho,                                         // the transaction doesn't exist any more
        SinServidor                                       // no reply, or the server couldn't do it
    };

    constexpr VCResultado(ECodigo eCodigo = eBien) : m_eCodigo(eCodigo) {}
    explicit constexpr VCResultado(unsigned short nCodigo) : m_eCodigo(ECodigo(nCodigo)) {}
    VCResultado(bool) = delete;                           // true would become code 1
    template <typename T, typename = std::enable_if_t<std::is_same_v<T, bool>>> constexpr operator T() const { return m_eCodigo == eBien; }

    constexpr ECodigo GetCodigo() const { return m_eCodigo; }
    constexpr EClase GetClase() const
    {
        switch (m_eCodigo) {
        case eBien: return Bien;
        case eFichaNoExiste:
        case eElementoNoExiste: return NoHay;
        case eFichaConPlurales:
        case eCampoModificado:
        case eCodigoRepetido:
        case eCodigoNoValido:
        case eClaveRepetida:
        case eFichaYaNoExiste:
        case eNegadaPorTrigger: return Rechazado;
        case eFichaBloqueada:
        case eTransaccionDeshechaPorBloqueo: return Ocupado;
        case eTransaccionDesconocida:
        case eTransaccionDeshecha:
        case eTransaccionNoFinalizada: return Deshecho;
        default: return SinServidor;
        }
    }
    constexpr bool EsFalloDeRed() const { return m_eCodigo == eSinRespuesta || m_eCodigo == eSinConexion; }
    // True: the server has rolled back the whole transaction. With all other codes of a write it hasn't.
    constexpr bool HaDeshecho() const { return m_eCodigo == eTransaccionDeshechaPorBloqueo || m_eCodigo == eTransaccionDeshecha; }

private:
    ECodigo m_eCodigo;
};
