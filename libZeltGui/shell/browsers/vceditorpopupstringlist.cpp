/*
 * Puts a list of texts into a popup as its editor.
 */
#include "vceditorpopupstringlist.h"
#include "shell/itemviews/vclistboxtext.h"

VCEditorPopupStringList::VCEditorPopupStringList(QWidget *pParent)
    : VCEditorPopup(pParent), m_pLista(new VCListBoxText(this, true))
{
    setEditor(m_pLista);
}
