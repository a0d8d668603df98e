#pragma once
#include "report/items/veradizoitem.h"
#include <QComboBox>

// Lists all source types. The index is the VERadizoItem::SourceType.
class VERDItemSourceTypeCombo : public QComboBox
{
    Q_OBJECT
public:
    explicit VERDItemSourceTypeCombo(QWidget *parent = nullptr);

    void setValue(VERadizoItem::SourceType type) { setCurrentIndex(type); }
    VERadizoItem::SourceType value() const { return VERadizoItem::SourceType(currentIndex()); }
    void setAvailableItems(QList<int> const &types);    // disables the others; setValue() can still select them
    void setTypeEnabled(int type, bool enabled);
    QString title() const;                              // label for the source's text, by the selected type
};
