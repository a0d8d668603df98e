/*
 * Makes a table view announce drags with iniciarDrag(), passing itself as the source. The template
 * base can't declare signals, hence the override here.
 */
#pragma once
#include "vctableview.h"
#include "vcvistaarrastrable.h"

class VCDragTableView : public VCVistaArrastrable<VCTableView>
{
    Q_OBJECT
public:
    explicit VCDragTableView(QWidget *pParent = nullptr) : VCVistaArrastrable(pParent) {}

signals:
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void AnunciaArrastre() override { emit iniciarDrag(this); }
};
