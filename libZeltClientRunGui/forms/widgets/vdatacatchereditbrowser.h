#pragma once
#include "shell/browsers/vnavegadortipado.h"
#include "vcnavegadorbuscador.h"
#include "vdatacatcheredit.h"

class VDataCatcherEditBrowser : public VCNavegadorBuscador<VDataCatcherEdit>
{
    Q_OBJECT
    PROPIEDADES_NAVEGADOR_SPIN
public:
    explicit VDataCatcherEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false)
        : VCNavegadorBuscador(pParent, bFocoEnBoton)
    {
        connect(m_pEditor, &VDataCatcherEdit::valueChanged, this, &VDataCatcherEditBrowser::valueChanged);
    }

    void Init(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idCampo)
    {
        m_pEditor->Init(pSucursal, tabla, idCampo);
    }
    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador) { m_pEditor->Init(pObjeto, pProcesador); }
    void Init(VCMapObjeto const *pObjeto, VCClientFicha *pFicha) { m_pEditor->Init(pObjeto, pFicha); }

public slots:
    void onEditingFinished() { m_pEditor->onEditingFinished(); }
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    void stepDown() { m_pEditor->stepDown(); }
    void stepUp() { m_pEditor->stepUp(); }
    bool getRegister(VRegister *pRegister) { return m_pEditor->getRegister(pRegister); }
    bool setRegister(VRegister *pRegister) { return m_pEditor->setRegister(pRegister); }
    void setRegisterList(VCKorlanRegisterListObjectForScript *pVRL) { m_pEditor->setRegisterList(pVRL); }
    bool hasRegisterList() { return m_pEditor->hasRegisterList(); }
    void cancelRegisterList() { m_pEditor->cancelRegisterList(); }
    void updateListDataView() { m_pEditor->updateListDataView(); }
    bool hasListDataView() { return m_pEditor->hasListDataView(); }
    void showPopup() { m_pEditor->showPopup(); }
    void hidePopup() { m_pEditor->hidePopup(); }

signals:
    void valueChanged();
};
