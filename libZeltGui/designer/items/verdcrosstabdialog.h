#pragma once
#include "verditemdialog.h"

class QDataWidgetMapper;
class VERadizoCrossTabItem;
class VERDCrossTabCellModel;
namespace Ui { class VERDCrossTabDialog; }

class VERDCrossTabDialog : public VERDItemDialog
{
    Q_OBJECT
public:
    VERDCrossTabDialog(VERadizoItem *item, VERDDocument *document);
    ~VERDCrossTabDialog() override;

public slots:
    void slotItemChanged(QModelIndex const &current, QModelIndex const &previous);

private:
    VERadizoCrossTabItem *crossTab() const;
    void setupMapper();
    void setupDialog();
    void bindSizes();
    void store() override;

    std::unique_ptr<Ui::VERDCrossTabDialog> ui;
    VERDCrossTabCellModel *m_cells;
    QDataWidgetMapper *m_mapper;
};
