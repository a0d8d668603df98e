#include "vceditbrowserdosdir.h"
#include "shell/vcgestorrecursos.h"
#include "vcdosdirselectdlg.h"

VCEditBrowserDosDir::VCEditBrowserDosDir(QWidget *pParent, bool bCrearDirectorio)
    : VLineEditBrowser(pParent, true), m_pDialogo(new VCDosDirSelectDlg(bCrearDirectorio, this))
{
    getLineEdit()->setReadOnly(true);
    SetAlignBoton(Qt::AlignRight);
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_carpeta));
}

void VCEditBrowserDosDir::SetInfo(QString const &szServidor, QString const &szEnganche, unsigned char nTipos)
{
    m_pDialogo->SetInfo(szServidor, szEnganche, nTipos, QDir::Dirs | QDir::Drives);
}

void VCEditBrowserDosDir::SetPathDosDir(QString const &szPath)
{
    m_szPath = szPath;
    setText(szPath);
}

void VCEditBrowserDosDir::onPressBrowser()
{
    if (m_pDialogo->exec() != QDialog::Accepted || m_pDialogo->GetPathSelect() == m_szPath)
        return;
    SetPathDosDir(m_pDialogo->GetPathSelect());
    emit textEdited(m_szPath);
}
