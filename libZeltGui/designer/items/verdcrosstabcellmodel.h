#pragma once
#include "report/items/tables/veradizocrosstabitemcell.h"
#include <QAbstractItemModel>

// Copies of the nine cell formats of a cross table. There is a row for each format, and a column for
// each property. The values have the form that the editors need: indexes of combo boxes, names of
// colours. The model never emits dataChanged().
class VERDCrossTabCellModel : public QAbstractItemModel
{
    Q_OBJECT
public:
    enum Column : int {
        Name, AlignH, AlignV, FontFamily, FontSize, Bold, Italic, Underline, ForeColor, BackColor, FillPattern, BackgroundMode,
        FormatString, Unused, FieldWidth, FormatCode, Precision, BlankIfZero, Localized, Formatting, FillChar, DataType, Text,
        TopBorder, RightBorder = 27, BottomBorder = 31, LeftBorder = 35, Rotation = 39, ColumnCount
    };
    enum BorderColumn : int { BorderStyle, BorderWidth, BorderColor, BorderEnabled };       // offset from the border's first column

    explicit VERDCrossTabCellModel(QObject *parent = nullptr);

    void setCell(VERadizoCrossTabItemCell const &cell, int cellType) { m_cells.at(cellType) = cell; }
    VERadizoCrossTabItemCell const &cell(int cellType) const { return m_cells.at(cellType); }
    static QString cellName(int cellType);

    QModelIndex index(int row, int column, QModelIndex const & = {}) const override { return createIndex(row, column); }
    QModelIndex parent(QModelIndex const &) const override { return {}; }
    int rowCount(QModelIndex const &parent = {}) const override { return parent.isValid() ? 0 : int(m_cells.size()); }
    int columnCount(QModelIndex const & = {}) const override { return ColumnCount; }
    QVariant data(QModelIndex const &index, int role = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &value, int role = Qt::EditRole) override;
    QVariant headerData(int, Qt::Orientation, int = Qt::DisplayRole) const override { return {}; }

private:
    bool serves(QModelIndex const &index, int role) const;

    std::array<VERadizoCrossTabItemCell, VERadizoCrossTabItemCell::cellTypeCount> m_cells;
};
