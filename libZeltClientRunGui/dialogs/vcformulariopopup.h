#pragma once
#include "shell/browsers/vceditorpopup.h"

class VCMainSucursalRun;
class VCMapObjeto;
class VCPVControlFormulario;
class VCProcesador;
class VCProcesadorFichaClient;

// A form that opens below a button of another form, and shares its record.
class VCFormularioPopup : public VCEditorPopup
{
    Q_OBJECT
public:
    explicit VCFormularioPopup(QWidget *pParent = nullptr);

    bool InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario);
    bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador);                          // takes ownership
    bool InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador);   // doesn't take ownership
    VCPVControlFormulario *GetFormulario() const { return m_pFormulario; }
    void onAceptar() override;

public slots:
    void onAceptarPulsado() { onAceptar(); }

signals:
    void seHaAceptado();                                  // also after cancelling: the record already has the typed values

private:
    VCPVControlFormulario *m_pFormulario;
};
