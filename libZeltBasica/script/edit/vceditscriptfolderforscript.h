#pragma once
#include "boxes/files/vcbankdir.h"
#include "vceditforscript.h"

// Adds folders to a folder with files of a project.
class VCEditScriptFolderForScript : public VCEditForScript
{
    Q_OBJECT
public:
    VCEditScriptFolderForScript(VCBankDir *pCarpeta, QObject *pParent) : VCEditForScript(pCarpeta, pParent), m_pCarpeta(pCarpeta) {}
    VCBankDir *GetCarpeta() const { return m_pCarpeta; }

public slots:
    QObject *newSubScriptFolder(QString const &szName)
    {
        return SiSeDeja([&] { return new VCEditScriptFolderForScript(m_pCarpeta->NewItemDir(szName), this); });
    }

private:
    VCBankDir *const m_pCarpeta;
};
