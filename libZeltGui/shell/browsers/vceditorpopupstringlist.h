/*
 * Popup around a list of texts; its signal carries no data, so the receiver reads the texts
 * through GetLista().
 */
#pragma once
#include "vceditorpopup.h"
class VCListBoxText;

class VCEditorPopupStringList : public VCEditorPopup
{
    Q_OBJECT
public:
    explicit VCEditorPopupStringList(QWidget *pParent = nullptr);

    VCListBoxText *GetLista() const { return m_pLista; }
    void onAceptar() override { emit stringListChanged(); }

signals:
    void stringListChanged();

private:
    VCListBoxText *m_pLista;
};
