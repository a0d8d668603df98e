#pragma once
#include "editviews/base/objetovivo.h"
#include "editviews/image/vimageedit.h"
#include "shell/widgets/vimagewidget.h"
#include <QGroupBox>
#include <QPushButton>

// Widgets of the designer, for controls that are invisible in a running form, or that only a running form can create.

// Draws the layout of a form or a control: its frame, and an arrow or the lines of its grid. Fills the painter's device.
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
    // The lists contain the ends of rows and columns, in this widget's coordinates.
    void SetGrid(QVector<int> const &filas, QVector<int> const &columnas);

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    const VCObjetoVivo m_pControl;
    QVector<int> m_filas;
    QVector<int> m_columnas;
};

// These three contain a VCCtrlEdicionLayout.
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

// Placeholder with the icon and the identifier of a control. It expands like a data view.
class VCCtrlEdicionGenerico : public QPushButton
{
public:
    VCCtrlEdicionGenerico(VCMapObjeto const *pControl, QWidget *pParent);

protected:
    void paintEvent(QPaintEvent *pEvento) override;
};
