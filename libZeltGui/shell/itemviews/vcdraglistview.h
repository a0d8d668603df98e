/*
 * Makes a list view announce drags with iniciarDrag(). The signal is declared here because moc
 * doesn't support class templates such as the base.
 */
#pragma once
#include "vclistview.h"
#include "vcvistaarrastrable.h"

class VCDragListView : public VCVistaArrastrable<VCListView>
{
    Q_OBJECT
public:
    explicit VCDragListView(QWidget *pParent = nullptr) : VCVistaArrastrable(pParent) {}

signals:
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void AnunciaArrastre() override { emit iniciarDrag(this); }
};
