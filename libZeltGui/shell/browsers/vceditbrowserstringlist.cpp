/*
 * Edits a list of texts in a popup and shows the first one in a read-only field. The popup is
 * filled from m_textos when it opens, and its signal brings the edited list back.
 */
#include "vceditbrowserstringlist.h"
#include "vceditorpopupstringlist.h"
#include "shell/itemviews/vclistboxtext.h"
#include <QIcon>

VCEditBrowserStringList::VCEditBrowserStringList(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(QIcon(":/Resources/tg_fuente.png"));
    m_pEditor->setReadOnly(true);
}

void VCEditBrowserStringList::setStringList(QStringList const &textos)
{
    m_textos = textos;
    // value(0) gives an empty string if the list is empty.
    setText(textos.value(0));
}

void VCEditBrowserStringList::onPressBrowser()
{
    if (m_pPopup)
        m_pPopup->deleteLater();              // a new popup each time, with the current value
    m_pPopup = new VCEditorPopupStringList(this);
    m_pPopup->GetLista()->AddStrings(m_textos);
    connect(m_pPopup, &VCEditorPopupStringList::stringListChanged, this, &VCEditBrowserStringList::OnStringListChanged);
    m_pPopup->show();
}

void VCEditBrowserStringList::OnStringListChanged()
{
    QStringList textos;
    m_pPopup->GetLista()->GetStrings(textos);
    setStringList(textos);
    // setText() on a line edit doesn't raise this signal, so the change is reported here.
    emit editingFinished();
}
