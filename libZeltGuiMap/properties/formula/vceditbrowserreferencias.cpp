/*
 * Provides line fields whose value is picked in a dialog: a control, a platform or a file. For a
 * control the text is itself the value, whereas the other two keep the value in a member and
 * derive the text from it, so they must be changed through setEso() and SetPath(). Each dialog
 * opens with the current value selected and changes nothing unless it is accepted.
 */
#include "vceditbrowserreferencias.h"
#include "boxes/registry/vcmapestibador.h"
#include "browse/filebank/vcbankdirselectfiledialog.h"
#include "browse/pickers/vccontrolestreedlg.h"
#include "browse/pickers/vcplataformassosdlg.h"
#include "editviews/base/edicion.h"
#include "shell/vcgestorrecursos.h"

VCEditBrowserControles::VCEditBrowserControles(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_moverabajo));
}

void VCEditBrowserControles::onPressBrowser()
{
    VCControlesTreeDlg dlg(m_pMapFormulario, m_bSoloContenedores, m_bColumnasRejilla, this);
    dlg.SetControlSelect(text());
    PosicionaVentanaRespectoPadre(&dlg);
    if (dlg.exec() != QDialog::Accepted)
        return;
    setText(dlg.GetControlSelect());
    // Comes after setText(), because Qt's line edits clear their modified flag when code sets the
    // text.
    setModified(true);
}

// --- Platform ----------------------------------------------------------------------------------------------------------

VCEditBrowserPlataformasSos::VCEditBrowserPlataformasSos(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(GetIconoTipo(EMITipoMapObjeto::FicheroAdjunto));
}

void VCEditBrowserPlataformasSos::setEso(VSysInfo::ePlatformSO eSO)
{
    m_eSO = eSO;
    setText(GetDescripcion());
}

void VCEditBrowserPlataformasSos::onPressBrowser()
{
    VCPlataformasSosDlg dlg(this);
    dlg.SetPlatformSOSelect(m_eSO);
    PosicionaVentanaRespectoPadre(&dlg);
    if (dlg.exec() == QDialog::Accepted)
        setEso(dlg.GetPlatformSOSelect());
}

// --- Script ------------------------------------------------------------------------------------------------------------

VCEditBrowserScriptFilePath::VCEditBrowserScriptFilePath(VCMapCaja const *pCaja, QWidget *pParent)
    : VLineEditBrowser(pParent, true), m_pCaja(pCaja)
{
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::ts_localizarscript));
    // Typing is barred because the text is a readable form of m_szPath and isn't converted back.
    m_pEditor->setReadOnly(true);
}

void VCEditBrowserScriptFilePath::SetPath(QString const &szPath)
{
    m_szPath = szPath;
    setText(GetEstibador()->ObtenerPathLegibleFileScript(szPath));
}

void VCEditBrowserScriptFilePath::onPressBrowser()
{
    if (!m_pCaja)
        return;
    VCBankDirSelectFileDialog dlg(m_pCaja, true, this);
    dlg.SelectItemByPath(m_szPath);
    PosicionaVentanaRespectoPadre(&dlg);
    // Accepting the file that is already set counts as no change, so textEdited isn't emitted for
    // it.
    if (dlg.exec() != QDialog::Accepted || dlg.GetPathItemSelect() == m_szPath)
        return;
    SetPath(dlg.GetPathItemSelect());
    // Emitted by hand with the stored path, not with the readable text that the field shows.
    emit textEdited(m_szPath);
}
