#pragma once
#include "protocol/codigos.h"
#include <type_traits>

// What has become of a read or a write of a record. It can't be dropped, and it converts to bool alone: done, or not.
class [[nodiscard]] VCResultado
{
public:
    enum EClase {
        Bien,
        NoHay,                                            // there is no such record
        Rechazado,                                        // by a rule of its table; all else goes on
        Ocupado,                                          // somebody else holds it: later it may pass
        Deshecho,                                         // the transaction is gone
        SinServidor                                       // the server could not be asked, or could not do it
    };

    constexpr VCResultado(ECodigo eCodigo = eBien) : m_eCodigo(eCodigo) {}
    explicit constexpr VCResultado(unsigned short nCodigo) : m_eCodigo(ECodigo(nCodigo)) {}
    VCResultado(bool) = delete;                           // would be code 1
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
    // The server has undone the whole transaction, which it does not for any other code of a write.
    constexpr bool HaDeshecho() const { return m_eCodigo == eTransaccionDeshechaPorBloqueo || m_eCodigo == eTransaccionDeshecha; }

private:
    ECodigo m_eCodigo;
};
