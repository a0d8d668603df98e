#pragma once
#include <QByteArray>
#include <functional>
#include <memory>

class VCMapObjeto;
class VCProcesador;
class VCRegistro;
class VCTablaGuardada;
enum class EMITipoTrigger : qint8;

// One write of one record, in its order: "before" trigger, checks, storing, "inside" trigger, masters, "after" trigger.
//
// The answers are the protocol's codes; after 0 the record is as stored. What a refused or interrupted write has stored by
// then is taken back by the table. VCTransaccionException: a trigger has undone the transaction, met a busy record or called
// itself without end.
//
// What a trigger of an addition or a modification changes in its record is written with it. The triggers of one write share the
// table's local variables.
class VCEscrituraRegistro
{
public:
    explicit VCEscrituraRegistro(VCTablaGuardada &tabla);
    ~VCEscrituraRegistro();

    // Old values are those of the stored record, whatever the caller once read.
    [[nodiscard]] unsigned short Alta(VCRegistro &registro);
    [[nodiscard]] unsigned short Modifica(VCRegistro &registro);
    [[nodiscard]] unsigned short ModificaCambiados(VCRegistro &registro);          // the fields that the caller left alone stay as they are stored
    [[nodiscard]] unsigned short Baja(unsigned int nPosicion, bool bActualiza);    // bActualiza: also takes its part out of its masters
    // Follows a master whose code has changed. Totals stay, but for those of a master that the record had with it: with a car that is
    // sold its orders go to another client. The old buffer is the stored one.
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
    std::unique_ptr<VCProcesador> m_pProcesador;          // of the triggers; made for the first one
    bool m_bDisparado = false;                            // one has run, and nobody has looked at its record since
};
