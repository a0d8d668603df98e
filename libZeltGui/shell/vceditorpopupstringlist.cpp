/*
 * Makes a VCListBoxText the editor of a VCEditorPopup.
 */
#include "vceditorpopupstringlist.h"
#include "vclistboxtext.h"

VCEditorPopupStringList::VCEditorPopupStringList(QWidget *pParent)
    : VCEditorPopup(pParent), m_pLista(new VCListBoxText(this, true))
{
    setEditor(m_pLista);
}
