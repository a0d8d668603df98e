#pragma once
#include "report/items/veradizoitem.h"
#include <QComboBox>

// Every source type, at the index of its value.
class VERDItemSourceTypeCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VERDItemSourceTypeCombo(QWidget *parent = nullptr);

    void setValue(VERadizoItem::SourceType type) { setCurrentIndex(type); }
    VERadizoItem::SourceType value() const { return VERadizoItem::SourceType(currentIndex()); }
    void setAvailableItems(QList<int> const &types);    // the others stay listed, and only the program can select them
    void setTypeEnabled(int type, bool enabled);
    QString title() const;                              // the caption for the source's text under the selected type
};
