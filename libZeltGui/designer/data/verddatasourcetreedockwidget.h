/*
 * Declares the dock widget around the data source tree; the form class is incomplete here, so the
 * destructor has to be defined in the source file.
 */
#pragma once
#include <QDockWidget>
#include <memory>

class Ui_VERDDataSourceTreeDockWidget;
class VERDDataSourceTree;

class VERDDataSourceTreeDockWidget : public QDockWidget
{
    Q_OBJECT
public:
    explicit VERDDataSourceTreeDockWidget(QWidget *parent = nullptr);
    ~VERDDataSourceTreeDockWidget() override;

    VERDDataSourceTree *tree() const;

private:
    std::unique_ptr<Ui_VERDDataSourceTreeDockWidget> ui;
};
