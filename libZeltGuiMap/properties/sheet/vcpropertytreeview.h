#pragma once
#include "shell/itemviews/vctreeview.h"
#include "vcmapdelegate.h"

// Paints the rows of a VCPropertyModel, also through proxies: thin lines, folders as bands, values in bold.
class VCPropertyDelegate : public VCMapDelegate
{
    Q_OBJECT
public:
    using VCMapDelegate::VCMapDelegate;

    void paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;

protected:
    virtual void drawDescripcion(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const;
    virtual void drawValor(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const;
    virtual bool hayLineaSeparadora(QModelIndex const &index) const;
};

// A property sheet. Selecting a row opens its editor.
class VCPropertyTreeView : public VCTreeView
{
public:
    explicit VCPropertyTreeView(QWidget *pParent = nullptr);

    using VCTreeView::edit;
    void keyboardSearch(QString const &szLetras) override;

protected:
    bool edit(QModelIndex const &index, EditTrigger eDisparo, QEvent *pEvento) override;
    void drawBranches(QPainter *pPintor, QRect const &rect, QModelIndex const &index) const override;
};
