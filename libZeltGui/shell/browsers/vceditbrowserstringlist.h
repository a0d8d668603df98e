/*
 * Holds a list of texts as the value of a browse field and edits it in a popup.
 */
#pragma once
#include "vlineeditbrowser.h"
class VCEditorPopupStringList;

// A list of texts; the field shows the first.
class VCEditBrowserStringList : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserStringList(QWidget *pParent = nullptr);

    void setStringList(QStringList const &textos);
    QStringList getStringList() const { return m_textos; }
    void onPressBrowser() override;

protected slots:
    void OnStringListChanged();

private:
    QStringList m_textos;
    // Becomes null by itself once the popup is deleted.
    QPointer<VCEditorPopupStringList> m_pPopup;
};
