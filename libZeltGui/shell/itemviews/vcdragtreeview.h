/*
 * Makes a tree view announce drags with iniciarDrag(). AnunciaArrastre() is the link between the
 * template base and this signal, which needs a class that moc can process.
 */
#pragma once
#include "vctreeview.h"
#include "vcvistaarrastrable.h"

class VCDragTreeView : public VCVistaArrastrable<VCTreeView>
{
    Q_OBJECT
public:
    explicit VCDragTreeView(QWidget *pParent = nullptr) : VCVistaArrastrable(pParent) {}

signals:
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void AnunciaArrastre() override { emit iniciarDrag(this); }
};
