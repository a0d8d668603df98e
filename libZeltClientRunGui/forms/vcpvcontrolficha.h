#pragma once
#include "controls/vcpvcontrol.h"
#include "processes/vcprocesadorpropio.h"

class VCMainSucursalRun;
class VCProcesadorSinOrigenClient;
class VCRegistro;

// Base of the forms, of widgets or of QML: what shows one record, or none. One whose object says so holds its record in a
// transaction for as long as it shows it; so does any that opens inside a transaction.
class VCPVControlFicha : public VCPVControl
{
    Q_OBJECT
public:
    ~VCPVControlFicha() override;                         // commits what was saved while it held its record

    // --- Start. They take the processor. False: the form is to be discarded ---
    bool InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario);
    bool InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador);
    virtual bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador);
    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pPadre);        // pPadre stays its owner's

    VCProcesador *GetProcesadorInterno() override { return m_pProcesador.get(); }
    VCMainSucursalRun *GetSucursal() const;
    VCClientFicha *GetFicha() const;                      // null for a form without a record, as the next one
    VCMapObjeto const *GetMapTabla() const;
    VCFicha *GetFichaAtPoint(QPoint const &) override;
    unsigned int GetDir() const;                          // 0 for a new record, and without one
    bool HaCambiadoFicha() const;
    QString GetNombreSingularTablaFicha() const;
    // The record's other half in a table that extends its own; null when there is no such table, or it keeps none.
    virtual VCClientFicha *GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &) { return nullptr; }
    bool EsDeTablaExtension() const { return m_bSubformularioTablaExtension; }

    // 0: a new record. False: a handler keeps it where it is. What was typed is dropped: TerminaEdicion(ePregunta) before.
    virtual bool SetDir(unsigned int nDir) = 0;
    bool AseguraBloqueo() override;
    QString GetAvisoTransaccionPerdida() const override;
    bool EstaBloqueada() const { return m_bBloqueoDuro; }
    bool OpenBloqueoDuro();                               // false: somebody else has the record, and the user knows
    bool CloseBloqueoDuro();                              // commits. False: what was saved under the lock is undone
    bool SueltaFicha();                                   // the same, for who leaves the record: the user is told

    bool m_bAceptadoSinCerrar = false;                    // the user goes on with another record; who opened the form clears it

signals:
    void aceptado();
    void cancelado();
    void eliminado();
    void contenidoChanged();
    void fichaAgregada();                                 // a new record has been written, accepted or not
    void signalAceptado(unsigned int nDir);
    void signalEliminado(unsigned int nDir);

protected:
    VCPVControlFicha(Tipo eTipo, QWidget *pParent);

    virtual bool InitBasico() = 0;                        // over the processor, with the lock taken
    virtual bool DebeBloquear() const = 0;                // its record, as things are now
    // In that transaction; throws when one is busy. Answers what others have written where the user has typed.
    virtual QString OpenBloqueoDuroFichasExtension(unsigned int) { return QString(); }
    void ContenidoCambiado() override { emit contenidoChanged(); }

    QString GetNombreTabla() const;
    bool TieneEstiloBloqueoDuro() const;
    bool PuedeDejarFicha();                               // asks its handlers; false also when one has closed it
    void LeeFicha(unsigned int nDir);                     // the lock follows; a busy record is shown without it
    void DeshazBloqueoDuro();                             // with all that was saved under it
    void AvisaOtraFicha();
    void AvisaAceptado();

    VCProcesadorPropio<VCProcesador> m_pProcesador;
    bool m_bBloqueoDuro = false;                          // its transaction holds the record
    bool m_bTransaccionPropia = false;                    // that one was opened for it, not joined
    bool m_bAcabada = false;                              // accepted or cancelled; who shows it hears so a moment later, and may close it
    bool m_bLecturaFallida = false;                       // what it shows is no record: it may not be saved
    bool m_bFichaPrestada = false;                        // by the form around it, or by the one that opened it
    bool m_bSubformularioTablaExtension = false;          // that record is of a table that extends the other's

    // Reads the record anew, or into that one. Answers why it could not, or what others have written in further records.
    QString Bloquea(VCRegistro *pLeida = nullptr);

private:
    bool RehazBloqueoDuro();
    VCProcesador *CreaProcesadorDeSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pPadre);
};
