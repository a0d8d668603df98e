#pragma once
#include "boxes/vcproyectocarpeta.h"
#include "vceditforscript.h"

// A folder of a project's tree.
class VCEditFolderForScript : public VCEditForScript
{
    Q_OBJECT
public:
    VCEditFolderForScript(VCProyectoCarpeta *pCarpeta, QObject *pParent) : VCEditForScript(pCarpeta, pParent), m_pCarpeta(pCarpeta) {}
    VCProyectoCarpeta *GetCarpeta() const { return m_pCarpeta; }

public slots:
    QObject *newSubFolder(QString const &szName)          // marks nothing
    {
        VCProyectoCarpeta *pNueva = m_pCarpeta->NewCarpeta();
        pNueva->m_szTitulo = szName;
        return new VCEditFolderForScript(pNueva, this);
    }

private:
    VCProyectoCarpeta *const m_pCarpeta;
};
