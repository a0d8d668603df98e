#pragma once
#include "boxes/vcproyectocarpeta.h"
#include "vceditforscript.h"

// Script object for a folder in the tree of a project. Can only add subfolders.
class VCEditFolderForScript : public VCEditForScript
{
    Q_OBJECT
public:
    VCEditFolderForScript(VCProyectoCarpeta *pCarpeta, QObject *pParent) : VCEditForScript(pCarpeta, pParent), m_pCarpeta(pCarpeta) {}
    VCProyectoCarpeta *GetCarpeta() const { return m_pCarpeta; }

public slots:
    // Doesn't check that the box is open for editing, and doesn't mark it as modified.
    QObject *newSubFolder(QString const &szName)
    {
        VCProyectoCarpeta *pNueva = m_pCarpeta->NewCarpeta();
        pNueva->m_szTitulo = szName;
        return new VCEditFolderForScript(pNueva, this);
    }

private:
    VCProyectoCarpeta *const m_pCarpeta;
};
