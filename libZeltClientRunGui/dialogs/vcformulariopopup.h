#pragma once
#include "shell/browsers/vceditorpopup.h"

class VCMapObjeto;
class VCPVControlFormulario;
class VCProcesador;

// A form that drops below the button of another one, and shares its record.
class VCFormularioPopup : public VCEditorPopup
{
    Q_OBJECT
public:
    explicit VCFormularioPopup(QWidget *pParent = nullptr);

    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador);   // which stays its owner's
    VCPVControlFormulario *GetFormulario() const { return m_pFormulario; }
    void onAceptar() override;

signals:
    void seHaAceptado();                                  // also when it was cancelled: what was typed is in the record

private:
    VCPVControlFormulario *m_pFormulario;
};
