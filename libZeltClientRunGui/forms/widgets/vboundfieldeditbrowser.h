/*
 * Puts a VBoundFieldEdit inside a navigator widget and gives it the editor's interface. Calls go
 * inwards to m_pEditor, which holds the record and the list, and its valueChanged() comes out
 * again as the signal of this widget.
 */
#pragma once
#include "shell/browsers/vnavegadortipado.h"
#include "vboundfieldedit.h"
#include "vcnavegadorbuscador.h"

class VBoundFieldEditBrowser : public VCNavegadorBuscador<VBoundFieldEdit>
{
    Q_OBJECT
    PROPIEDADES_NAVEGADOR_SPIN
public:
    explicit VBoundFieldEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false)
        : VCNavegadorBuscador(pParent, bFocoEnBoton)
    {
        connect(m_pEditor, &VBoundFieldEdit::valueChanged, this, &VBoundFieldEditBrowser::valueChanged);
    }

    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador) { m_pEditor->Init(pObjeto, pProcesador); }

public slots:
    /* These slots add no checks or state of their own, so what the editor does with a missing
       record or a closed list holds here, too. */
    void onEditingFinished() { m_pEditor->onEditingFinished(); }
    bool getMasterRegister(VRegister *pRegister) { return m_pEditor->getMasterRegister(pRegister); }
    bool setMasterRegister(VRegister *pRegister) { return m_pEditor->setMasterRegister(pRegister); }
    void updateListDataView() { m_pEditor->updateListDataView(); }
    bool hasListDataView() { return m_pEditor->hasListDataView(); }
    void showPopup() { m_pEditor->showPopup(); }
    void hidePopup() { m_pEditor->hidePopup(); }
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    void stepDown() { m_pEditor->stepDown(); }
    void stepUp() { m_pEditor->stepUp(); }

signals:
    void valueChanged();
};
