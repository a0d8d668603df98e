#pragma once
#include "vcpvcdlg.h"

class VCMainSucursalRun;
class VCPVControlFicha;
class VCProcesador;
class VCProcesadorFichaClient;
class VCProcesadorSinOrigenClient;

// Base of the dialogs that are filled by a form, and close when it is accepted or cancelled. Closed by its window it asks first
// when something isn't saved.
class VCFichaDlg : public VCPVCDlg
{
    Q_OBJECT
public:
    static VCFichaDlg *Crea(VCMapObjeto const *pFormulario, QWidget *pParent);           // the caller's; null for what is no form

    // They take the processor, and work in its open transaction. False: there is nothing to show.
    bool InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario);
    bool InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador);
    bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador);

    // After exec(): commits what the form has saved while it held its record. False: that is undone, and the user knows.
    bool Cierra();

    VCPVControlFicha *GetControl() const;
    void setVisible(bool bVisible) override;
    void reject() override;

    bool m_bFichaEliminada = false;                       // in the form

protected:
    VCFichaDlg(VCPVControlFicha *pControl, QWidget *pParent);            // takes the control
    virtual void PonVentana() = 0;                        // as the form wants it, once that is ready
    bool Termina(bool bOK);

private:
    void UneTransaccionDe(VCProcesador *pProcesador);
};
