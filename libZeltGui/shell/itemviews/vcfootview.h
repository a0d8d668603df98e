#pragma once
#include <QHeaderView>

// Footer line of a grid: shows the header texts of the model that the grid gives it.
class VCFootView : public QHeaderView
{
    Q_OBJECT
public:
    using QHeaderView::QHeaderView;
};
