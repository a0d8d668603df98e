#pragma once
#include <QHash>
#include <QList>
#include <QMap>
#include <QPalette>

class QAbstractButton;
class QFrame;
class QImage;
class QLayout;
class QLayoutItem;
class QLineEdit;
class QSize;
class QWidget;
class VCColor;
class VCMapObjeto;
class VCSvgButton;
class VCSvgSlideSwitch;
class VCSvgToggleSwitch;
enum class EMISizeIconoGeneric : qint8;

// Creates the widgets and layouts of a form's controls, for the designer and for running forms.
// Has no state, and never changes a map object.
class VCMapFormularioControles
{
public:
    // --- Layouts. A form has a flat list of controls with their rectangles. Some controls contain others in a layout.
    // Maps each container to its controls, in their order. Containers are the form, its layouts, and controls that are
    // drawn around a layout: their first element is that layout.
    using Jerarquia = QMap<VCMapObjeto const *, QList<VCMapObjeto const *>>;
    bool CalculaJerarquiaLayoutsMOFormulario(VCMapObjeto const *pFormulario, Jerarquia &jerarquia) const;
    void OrdenaMOControlesPorX(QList<VCMapObjeto const *> const &aControles, QList<VCMapObjeto const *> &aOrdenados) const;
    int CalculaColumnaControlEnGrid(VCMapObjeto const *pControl, QList<VCMapObjeto const *> const &aPorX) const;
    struct Celda
    {
        int nFila = 0, nColumna = 0, nColumnas = 1;
    };
    using Celdas = QHash<VCMapObjeto const *, Celda>;
    Celdas CalculaCeldasGrid(QList<VCMapObjeto const *> const &aControles) const;      // aControles: those in a grid, in order

    // Both return a layout without a parent, which the caller must set on the container's widget. Null: the
    // container has no layout, so its widgets keep their places. aWidgets has an element for each control of the
    // form, in the same order: null for a control without a widget. pItems receives the layout items for controls
    // without a widget: spacers and inner layouts.
    using Items = QHash<VCMapObjeto const *, QLayoutItem *>;
    QLayout *CreaLayoutMOFormulario(VCMapObjeto const *pFormulario, QList<QWidget *> const &aWidgets, Items *pItems = nullptr) const;
    QLayout *CreaLayoutMO(VCMapObjeto const *pContenedor, Jerarquia const &jerarquia, QList<QWidget *> const &aWidgets) const;

    // --- Widgets that work outside a running application (atributoscontrol.cpp)
    // Returns null for data views, layouts, spacers, splitters and tree widgets. An edit
    // with a menu button is in a VAbstractBrowser.
    QWidget *CreaControl(QWidget *pParent, VCMapObjeto const *pControl, bool bAtributos) const;
    VCMapObjeto const *GetMapCampoControl(VCMapObjeto const *pControl) const;          // a field of the form's table; else null
    static QWidget *GetEditorControl(VCMapObjeto const *pControl, QWidget *pWidget);   // pWidget, or the edit in its browser
    static QLineEdit *GetLineaControl(QWidget *pEditor);                               // pEditor, or the line edit inside it

    // --- Appearance. The widget's class must be the one that CreaControl() uses for the kind, or derived from it.
    static constexpr int MaxDecimales = 6;               // decimals of a number edit
    void AplicaAtributosControl(VCMapObjeto const *pControl, QWidget *pWidget) const;  // calls the next three, if they apply
    void AplicaAtributosTipo(VCMapObjeto const *pControl, QWidget *pWidget) const;     // ranges, masks, borders, pictures
    void AplicaAtributosGlobales(VCMapObjeto const *pControl, QWidget *pWidget) const; // font, colours, tooltip
    void AplicaAtributosComunes(VCMapObjeto const *pControl, QWidget *pWidget) const;  // Tab key, rectangle
    void SetColorPalControl(QPalette &paleta, VCMapObjeto const *pControl, QPalette::ColorRole eRol, VCColor const &color) const;
    void SetColoresControl(QPalette &paleta, VCMapObjeto const *pControl) const;       // all six colours of a control
    void SetBordeQtControl(VCMapObjeto const *pControl, QFrame *pMarco) const;
    void SetIconoControlBoton(VCMapObjeto const *pControl, QAbstractButton *pBoton) const;
    void CalculaSizeIconoControl(QWidget const *pWidget, QImage const *pImagen, EMISizeIconoGeneric eSize, QSize &size) const;
};

// Set the images that an SVG control object lists.
void PonSvgcontrol(VCSvgButton *pBoton, VCMapObjeto const *pSvgcontrol);
void PonSvgcontrol(VCSvgToggleSwitch *pInterruptor, VCMapObjeto const *pSvgcontrol);
void PonSvgcontrol(VCSvgSlideSwitch *pInterruptor, VCMapObjeto const *pSvgcontrol);
