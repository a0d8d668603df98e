#pragma once
#include "vcpvcdlg.h"

class VCMainSucursalRun;
class VCPVControlFormulario;
class VCProcesador;
class VCProcesadorFichaClient;
class VCProcesadorSinOrigenClient;

// A form in a dialog, which closes when the form is accepted or cancelled. Closed by its window it asks first when something
// isn't saved.
class VCFormularioDlg : public VCPVCDlg
{
    Q_OBJECT
public:
    explicit VCFormularioDlg(QWidget *pParent = nullptr);

    // They take the processor, and work in its open transaction. False: there is nothing to show.
    bool InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario);
    bool InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador);
    bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador);
    // The form shares the record of that processor, which stays its owner's, and leaves saving it to its owner.
    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador);

    // After exec(): commits what the form has saved while it held its record. False: that is undone, and the user knows.
    bool Cierra();

    VCPVControlFormulario *GetFormulario() const { return m_pFormulario; }
    void setVisible(bool bVisible) override;
    void reject() override;

    bool m_bFichaEliminada = false;                       // in the form

private:
    bool Termina(VCMapObjeto const *pFormulario, bool bOK);
    void SetTiTuloIconoMarco(VCMapObjeto const *pFormulario);
    void AjustaPosicion();

    VCPVControlFormulario *m_pFormulario;
};
