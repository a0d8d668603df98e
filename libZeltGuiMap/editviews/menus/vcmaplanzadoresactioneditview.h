#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class QPushButton;
class VCMapLanzadoresActionEditor;
class VCMapToolbar;
class VCMenu;

// Edits a menu or a toolbar, with a preview above the editor.
class VCMapLanzadoresActionEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapLanzadoresActionEditView(VCMapObjeto *pObjeto, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SelectMapObjeto(VCMapObjeto *pObjeto) override;
    void SetSoloLectura(bool bSoloLectura) override;

protected:
    void OnUpdateViewMOInsertado(VCMapObjeto const *pObjeto) override;
    void OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun) override;
    void OnUpdateViewMOPreBorrado(VCMapObjeto const *pObjeto) override;
    void OnUpdateViewMOBorrado(VCMapObjeto const *pContenedor) override;

private:
    bool EsDelCatalogo(VCMapObjeto const *pObjeto) const;

    VCMapLanzadoresActionEditor *m_pEditor;
    VCMapToolbar *m_pToolbar = nullptr;                   // null for a menu, which has the next two instead
    VCMenu *m_pMenu = nullptr;
    QPushButton *m_pBotonMenu = nullptr;
};
