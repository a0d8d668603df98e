#pragma once
#include "editviews/grid/vcmaprejillamodel.h"
#include "editviews/grid/vcmaprejillatableview.h"

// The preview of a grid: sample rows whose cells show their column's formula. One row shows the column widths.
class VCMapRejillaEdicionModel : public VCMapRejillaModel
{
    Q_OBJECT
public:
    using VCMapRejillaModel::VCMapRejillaModel;

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : 1000; }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    QVariant GetPieData(int nSeccion, int nRole = Qt::DisplayRole) const override;
    void SetFilaAnchoColumnas(int nFila);                 // -1: none

private:
    int m_nFilaAnchoColumnas = 0;
};

// Applies the appearance of the grid again when the model is reset, and shows the column widths in the first visible row.
class VCMapRejillaEdicionTableView : public VCMapRejillaTableView
{
    Q_OBJECT
public:
    explicit VCMapRejillaEdicionTableView(QWidget *pParent = nullptr);
    void reset() override;

protected:
    void focusInEvent(QFocusEvent *pEvento) override;
    void scrollContentsBy(int dx, int dy) override;
};
