#pragma once
#include <QByteArray>
#include <functional>
#include <memory>

class VCMapObjeto;
class VCProcesador;
class VCRegistro;
class VCTablaGuardada;
enum class EMITipoTrigger : qint8;

// Writes one record, in this order: "before" trigger, checks, storing, "inside" trigger, masters, "after" trigger.
//
// The functions return 0 or an error code of the protocol. After a success, Alta(), Modifica() and
// ModificaCambiados() leave the record as it is stored. If a write is refused or interrupted, the table rolls back
// what it has stored so far. A VCTransaccionException means that a trigger has rolled back the transaction, found
// a locked record or called itself endlessly.
//
// If a trigger changes the record while it is added or modified, these changes are stored, too. All triggers of
// one write share the table's local variables.
class VCEscrituraRegistro
{
public:
    explicit VCEscrituraRegistro(VCTablaGuardada &tabla);
    ~VCEscrituraRegistro();

    // Old values come from the stored record, not from what the caller has read.
    [[nodiscard]] unsigned short Alta(VCRegistro &registro);
    [[nodiscard]] unsigned short Modifica(VCRegistro &registro);
    [[nodiscard]] unsigned short ModificaCambiados(VCRegistro &registro);          // only the fields that the caller has changed
    [[nodiscard]] unsigned short Baja(unsigned int nPosicion, bool bActualiza);    // bActualiza: also updates its masters
    // Stores a record whose master has got another code or another master. A new code alone changes no totals. Another
    // master does: if a car is sold, its orders are subtracted from the old client's totals and added to the new client's.
    // The old buffer must be that of the stored record.
    [[nodiscard]] unsigned short Traslada(VCRegistro &registro);

private:
    bool Dispara(EMITipoTrigger eTipo, VCRegistro const &registro);
    bool DisparaAntes(EMITipoTrigger eTipo, VCRegistro &registro);
    VCRegistro *TomaDisparado();
    [[nodiscard]] unsigned short Comprueba(VCRegistro &registro, std::function<unsigned short()> const &comprueba);
    [[nodiscard]] unsigned short GuardaCambio(VCRegistro &registro);
    bool TrasladaPlurales(VCRegistro &registro);
    [[nodiscard]] unsigned short TrasGuardar(EMITipoTrigger eInterno, VCRegistro &registro, bool bActualiza = true);
    [[nodiscard]] unsigned short Retoca(VCRegistro &registro, bool bMaestros);
    bool PonSobreGuardado(VCRegistro &registro);
    bool LeeGuardado(unsigned int nPosicion, QByteArray &buffer);
    void Relee(VCRegistro &registro);

    VCTablaGuardada &m_tabla;
    VCMapObjeto const *const m_pTabla;
    std::unique_ptr<VCProcesador> m_pProcesador;          // runs the triggers; created for the first one
    bool m_bDisparado = false;                            // the last Dispara() has run a trigger; reset by TomaDisparado()
};
