#pragma once
#include "vcfichadlg.h"

class VCPVControlFormulario;

// A form of widgets in a dialog.
class VCFormularioDlg : public VCFichaDlg
{
    Q_OBJECT
public:
    explicit VCFormularioDlg(QWidget *pParent = nullptr);

    // The form shares the record of that processor, which stays its owner's, and leaves saving it to its owner.
    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador);

    VCPVControlFormulario *GetFormulario() const;
    void SetTiTuloIconoMarco();
    void AjustaPosicionBugQt56();                         // its size, and its place over the nearest visible window

protected:
    void PonVentana() override;

private:
    void DesplazaLoQueNoCabe(QSize const &sitio);
};
