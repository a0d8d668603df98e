#pragma once
#include "vclistboxstring.h"
#include <QFont>

// Fonts, edited with the font dialog. Entry i shows font i.
class VCListBoxFont : public VCListBoxString
{
    Q_OBJECT
public:
    explicit VCListBoxFont(QWidget *pParent = nullptr);

    void addFont(QFont const &font);

    bool addNewItem() override;
    bool insertNewItem(int nFila) override;
    bool editItem(int nFila) override;
    void delItem(int nFila) override;
    void bajarItem(int nFila) override;
    void subirItem(int nFila) override;

    QList<QFont> fonts;
};
