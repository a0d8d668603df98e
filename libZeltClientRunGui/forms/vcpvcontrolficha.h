#pragma once
#include "controls/vcpvcontrol.h"
#include "processes/vcprocesadorpropio.h"

class VCMainSucursalRun;
class VCProcesadorSinOrigenClient;
class VCRegistro;

// Base of the forms, which consist of widgets or of a QML page. A form shows one record, or none. It locks its record in a
// transaction while it shows it, if its map object demands this (BloqueoDuro) or if a transaction is already open.
class VCPVControlFicha : public VCPVControl
{
    Q_OBJECT
public:
    ~VCPVControlFicha() override;                         // commits what was saved while the record was locked

    // --- Start. The form takes ownership of the processor. False: delete the form ---
    bool InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario);
    bool InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador);
    virtual bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador);
    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pPadre);        // doesn't take ownership

    VCProcesador *GetProcesadorInterno() override { return m_pProcesador.get(); }
    VCMainSucursalRun *GetSucursal() const;
    VCClientFicha *GetFicha() const;                      // this and the next: null if the form has no record
    VCMapObjeto const *GetMapTabla() const;
    VCFicha *GetFichaAtPoint(QPoint const &) override;
    unsigned int GetDir() const;                          // record number; 0: new record, or none
    bool HaCambiadoFicha() const;
    QString GetNombreSingularTablaFicha() const;
    // Returns the extension record in the given table, which may still be new. Null if the form's record can't have one
    // there, or if the form doesn't support extension records.
    virtual VCClientFicha *GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &) { return nullptr; }
    bool EsDeTablaExtension() const { return m_bSubformularioTablaExtension; }

    // Shows another record; 0: a new one. Discards what was typed: call TerminaEdicion(ePregunta)
    // first. False: a handler refuses, for example.
    virtual bool SetDir(unsigned int nDir) = 0;
    bool AseguraBloqueo() override;
    QString GetAvisoTransaccionPerdida() const override;
    bool EstaBloqueada() const { return m_bBloqueoDuro; }
    bool OpenBloqueoDuro();                               // locks the record if necessary. False: failed; the user knows why
    bool CloseBloqueoDuro();                              // unlocks the record and commits. False: the commit has failed
    bool SueltaFicha();                                   // commits before the form leaves its record; reports a failure

    bool m_bAceptadoSinCerrar = false;                    // accepted, but the user continues with another record

signals:
    void aceptado();
    void cancelado();
    void eliminado();
    void contenidoChanged();
    void fichaAgregada();                                 // a new record was stored; it may not be accepted yet
    void signalAceptado(unsigned int nDir);
    void signalEliminado(unsigned int nDir);

protected:
    VCPVControlFicha(Tipo eTipo, QWidget *pParent);

    virtual bool InitBasico() = 0;                        // builds the form for m_pProcesador
    virtual bool DebeBloquear() const = 0;                // true: the record must be locked now
    // Locks the additional records of the form in that transaction; throws if others have locked one. Returns what others
    // have saved in fields that the user has changed.
    virtual QString OpenBloqueoDuroFichasExtension(unsigned int) { return QString(); }
    void ContenidoCambiado() override { emit contenidoChanged(); }

    QString GetNombreTabla() const;
    bool TieneEstiloBloqueoDuro() const;
    bool PuedeDejarFicha();                               // asks the handlers. False: one refuses, or has closed the form
    void LeeFicha(unsigned int nDir);                     // also locks the record, if necessary and possible
    void DeshazBloqueoDuro();                             // unlocks the record; rolls back the form's own transaction
    void AvisaOtraFicha();
    void AvisaAceptado();

    VCProcesadorPropio<VCProcesador> m_pProcesador;
    bool m_bBloqueoDuro = false;                          // the record is locked, or must be locked again
    bool m_bTransaccionPropia = false;                    // the form has opened this transaction, not joined it
    bool m_bAcabada = false;                              // just accepted or cancelled; the window closes a moment later
    bool m_bLecturaFallida = false;                       // there is no record to show: nothing may be saved
    bool m_bFichaPrestada = false;                        // the record belongs to the form that contains or opened this one
    bool m_bSubformularioTablaExtension = false;          // shows an extension record of that form's record

    // Locks the record and reads it, into pLeida if given. Returns why this has failed; or what others have saved in
    // additional records, in fields that the user has changed.
    QString Bloquea(VCRegistro *pLeida = nullptr);

private:
    bool RehazBloqueoDuro();
    VCProcesador *CreaProcesadorDeSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pPadre);
};
