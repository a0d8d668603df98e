#pragma once
#include "shell/windows/vcdialog.h"

class VCControlesTreeModel;
class VCMapObjeto;
class VCTreeView;

// Asks for a control path from a form or a frame. The empty path is the object itself.
class VCControlesTreeDlg : public VCDialog
{
    Q_OBJECT
public:
    VCControlesTreeDlg(VCMapObjeto const *pObjeto, bool bSoloContenedores, bool bColumnasRejilla, QWidget *pParent = nullptr);

    QString GetControlSelect() const;
    void SetControlSelect(QString const &szSenda);

private:
    VCControlesTreeModel *m_pModel;
    VCTreeView *m_pTreeView;
};
