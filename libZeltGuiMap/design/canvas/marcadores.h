#pragma once
#include "editviews/base/objetovivo.h"
#include "editviews/image/vimageedit.h"
#include "shell/widgets/vimagewidget.h"
#include <QGroupBox>
#include <QPushButton>

// What stands in the designer for the controls that a running form doesn't show, or that only it can make.

// The frame and the arrow or the grid of the layout of a form or a control, over the painter's whole device.
class VCLayoutDrawer
{
public:
    static void Draw(QPainter *pPainter, VCMapObjeto const *pObjeto, QVector<int> const &filas, QVector<int> const &columnas);
    static void DibujaFlecha(QPainter *pPainter, QRect const &rect, bool bHorizontal);
};

class VCCtrlEdicionLayout : public QWidget
{
    Q_OBJECT
public:
    VCCtrlEdicionLayout(VCMapObjeto const *pControl, QWidget *pParent) : QWidget(pParent), m_pControl(pControl) {}
    void SetGrid(QVector<int> const &filas, QVector<int> const &columnas);   // where each ends, in this widget

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    const VCObjetoVivo m_pControl;
    QVector<int> m_filas;
    QVector<int> m_columnas;
};

// These three have a VCCtrlEdicionLayout inside.
class VCCtrlEdicionGroupBox : public QGroupBox
{
public:
    VCCtrlEdicionGroupBox(VCMapObjeto const *pControl, QWidget *pParent);
};

class VCCtrlEdicionImagen : public VImageWidget
{
public:
    VCCtrlEdicionImagen(VCMapObjeto const *pControl, QWidget *pParent);
};

class VCCtrlEdicionObjetoDibujo : public VImageEdit
{
public:
    VCCtrlEdicionObjetoDibujo(VCMapObjeto const *pControl, QWidget *pParent);
};

class VCCtrlEdicionEspaciador : public QWidget
{
public:
    VCCtrlEdicionEspaciador(VCMapObjeto const *pControl, QWidget *pParent) : QWidget(pParent), m_pControl(pControl) {}

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    const VCObjetoVivo m_pControl;
};

// The icon of its kind and its identifier. It stands for a view, and takes room like one.
class VCCtrlEdicionGenerico : public QPushButton
{
public:
    VCCtrlEdicionGenerico(VCMapObjeto const *pControl, QWidget *pParent);

protected:
    void paintEvent(QPaintEvent *pEvento) override;
};
