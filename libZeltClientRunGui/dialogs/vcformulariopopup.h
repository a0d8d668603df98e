#pragma once
#include "shell/browsers/vceditorpopup.h"

class VCMainSucursalRun;
class VCMapObjeto;
class VCPVControlFormulario;
class VCProcesador;
class VCProcesadorFichaClient;

// A form that drops below the button of another one, and shares its record.
class VCFormularioPopup : public VCEditorPopup
{
    Q_OBJECT
public:
    explicit VCFormularioPopup(QWidget *pParent = nullptr);

    bool InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario);
    bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador);                          // takes it
    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador);   // which stays its owner's
    VCPVControlFormulario *GetFormulario() const { return m_pFormulario; }
    void onAceptar() override;

public slots:
    void onAceptarPulsado() { onAceptar(); }

signals:
    void seHaAceptado();                                  // also when it was cancelled: what was typed is in the record

private:
    VCPVControlFormulario *m_pFormulario;
};
