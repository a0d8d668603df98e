#pragma once
#include <QList>
#include <QMap>
#include <QPalette>

class QAbstractButton;
class QFrame;
class QImage;
class QLayout;
class QSize;
class QWidget;
class VCColor;
class VCMapObjeto;
enum class EMISizeIconoGeneric : qint8;

// What the controls of a form look like and where they stand, for the designer and for running forms. Has no state; never
// changes a map object.
class VCMapFormularioControles
{
public:
    // --- Layouts. A form lists its controls flat, each with its rectangle; some hold others in a layout.
    // What each holds, in order: the form, its layouts, and the boxes drawn around a layout, whose first element that is.
    using Jerarquia = QMap<VCMapObjeto const *, QList<VCMapObjeto const *>>;
    bool CalculaJerarquiaLayoutsMOFormulario(VCMapObjeto const *pFormulario, Jerarquia &jerarquia) const;
    void OrdenaMOControlesPorX(QList<VCMapObjeto const *> const &aControles, QList<VCMapObjeto const *> &aOrdenados) const;
    int CalculaColumnaControlEnGrid(VCMapObjeto const *pControl, QList<VCMapObjeto const *> const &aPorX) const;
    // Whether it begins a row below that of the control before it.
    bool EmpiezaFilaEnGrid(VCMapObjeto const *pControl, VCMapObjeto const *pAnterior) const;

    // The widgets stand in the order of the form's controls, null for those without one. The layout has no parent: the
    // caller gives it to the widget that shows the form. Null: the form has none, the widgets keep their places.
    QLayout *CreaLayoutMOFormulario(VCMapObjeto const *pFormulario, QList<QWidget *> const &aWidgets) const;
    QLayout *CreaLayoutMO(VCMapObjeto const *pContenedor, Jerarquia const &jerarquia, QList<QWidget *> const &aWidgets) const;

    // --- Looks
    void SetColorPalControl(QPalette &paleta, VCMapObjeto const *pControl, QPalette::ColorRole eRol, VCColor const &color) const;
    void SetColoresControl(QPalette &paleta, VCMapObjeto const *pControl) const;       // the six that a control has
    void SetBordeQtControl(VCMapObjeto const *pControl, QFrame *pMarco) const;
    void SetIconoControlBoton(VCMapObjeto const *pControl, QAbstractButton *pBoton) const;
    void CalculaSizeIconoControl(QWidget const *pWidget, QImage const *pImagen, EMISizeIconoGeneric eSize, QSize &size) const;
};
