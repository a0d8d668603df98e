/*
 * Hosts the data source tree in a dock widget; the form creates the tree, and tree() only lends it
 * to the caller.
 */
#include "verddatasourcetreedockwidget.h"
#include "ui_verddatasourcetreedockwidget.h"

VERDDataSourceTreeDockWidget::VERDDataSourceTreeDockWidget(QWidget *parent)
    : QDockWidget(parent), ui(new Ui_VERDDataSourceTreeDockWidget)
{
    ui->setupUi(this);
}

VERDDataSourceTreeDockWidget::~VERDDataSourceTreeDockWidget() = default;

VERDDataSourceTree *VERDDataSourceTreeDockWidget::tree() const
{
    return ui->treeWidget;
}
