#pragma once
#include "vcfichadlg.h"

class VCPVControlFormulario;

// Dialog for a form that is made of widgets. VCFormularioQMLDlg shows QML forms.
class VCFormularioDlg : public VCFichaDlg
{
    Q_OBJECT
public:
    explicit VCFormularioDlg(QWidget *pParent = nullptr);

    // The form shares the record of pProcesador, and leaves saving it to the owner of pProcesador. Doesn't take ownership.
    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador);

    VCPVControlFormulario *GetFormulario() const;
    void SetTiTuloIconoMarco();
    void AjustaPosicionBugQt56();                         // sets the size; centres on the nearest visible parent

protected:
    void PonVentana() override;

private:
    void DesplazaLoQueNoCabe(QSize const &sitio);
};
