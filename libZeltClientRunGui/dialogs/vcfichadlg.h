#pragma once
#include "vcpvcdlg.h"

class VCMainSucursalRun;
class VCPVControlFicha;
class VCProcesador;
class VCProcesadorFichaClient;
class VCProcesadorSinOrigenClient;

// Base of the dialogs that contain a form. The dialog closes when the form is accepted or cancelled. If the user closes the
// window while something isn't saved, the dialog asks first.
class VCFichaDlg : public VCPVCDlg
{
    Q_OBJECT
public:
    static VCFichaDlg *Crea(VCMapObjeto const *pFormulario, QWidget *pParent);           // the caller owns it; null: not a form

    // Initialize the form, which takes ownership of the processor and joins its open
    // transaction. False: don't show the dialog.
    bool InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario);
    bool InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador);
    bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador);

    // Call it after exec(): commits what the form has saved while its record was locked. False: saved changes are
    // lost, or may be; the user has been informed.
    bool Cierra();

    VCPVControlFicha *GetControl() const;
    void setVisible(bool bVisible) override;
    void reject() override;

    bool m_bFichaEliminada = false;                       // the record was deleted in the form

protected:
    VCFichaDlg(VCPVControlFicha *pControl, QWidget *pParent);            // takes ownership
    virtual void PonVentana() = 0;                        // sets up the window for the initialized form
    bool Termina(bool bOK);

private:
    void UneTransaccionDe(VCProcesador *pProcesador);
};
