#pragma once
#include "shell/windows/vcdialog.h"

class VCControlesTreeModel;
class VCMapObjeto;
class VCTreeView;

// Dialog to choose the path of a control in a form or a frame. An empty path stands for the form or frame itself.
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
