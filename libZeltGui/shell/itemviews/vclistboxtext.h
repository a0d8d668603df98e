#pragma once
#include "vclistboxstring.h"

// Unique, non-empty texts in order, edited in place.
class VCListBoxText : public VCListBoxString
{
    Q_OBJECT
public:
    explicit VCListBoxText(QWidget *pParent = nullptr, bool bSorted = true);

    void AddStrings(QStringList const &textos);
    void GetStrings(QStringList &textos) const;
    bool isItemValido(QListWidgetItem const *pItem) const;

    bool editItem(int nFila) override;
    void delItem(int nFila) override;
    void changedItem(QListWidgetItem *pItem) override;

private:
    void BorraVacios();
};
