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
    struct Celda
    {
        int nFila = 0, nColumna = 0, nColumnas = 1;
    };
    using Celdas = QHash<VCMapObjeto const *, Celda>;
    Celdas CalculaCeldasGrid(QList<VCMapObjeto const *> const &aControles) const;      // of what a grid holds, in order

    // The widgets stand in the order of the form's controls, null for those without one. The layout has no parent: the
    // caller gives it to the widget that shows the form. Null: the form has none, the widgets keep their places.
    // pItems gets what stands in the layouts for the controls without a widget: spacers and inner layouts.
    using Items = QHash<VCMapObjeto const *, QLayoutItem *>;
    QLayout *CreaLayoutMOFormulario(VCMapObjeto const *pFormulario, QList<QWidget *> const &aWidgets, Items *pItems = nullptr) const;
    QLayout *CreaLayoutMO(VCMapObjeto const *pContenedor, Jerarquia const &jerarquia, QList<QWidget *> const &aWidgets) const;

    // --- Widgets that need no running application (atributoscontrol.cpp). An edit with a menu button stands in a browser.
    // Null for data views, layouts, spacers, splitters and tree widgets.
    QWidget *CreaControl(QWidget *pParent, VCMapObjeto const *pControl, bool bAtributos) const;
    VCMapObjeto const *GetMapCampoControl(VCMapObjeto const *pControl) const;          // a plain field of the form's table, or null
    static QWidget *GetEditorControl(VCMapObjeto const *pControl, QWidget *pWidget);   // out of that browser
    static QLineEdit *GetLineaControl(QWidget *pEditor);                               // itself, or the one inside it

    // --- Looks. The widget is of the class that CreaControl makes for the kind, or of one derived from it.
    static constexpr int MaxDecimales = 6;               // of a number edit
    void AplicaAtributosControl(VCMapObjeto const *pControl, QWidget *pWidget) const;  // the next three
    void AplicaAtributosTipo(VCMapObjeto const *pControl, QWidget *pWidget) const;     // ranges, masks, borders, pictures
    void AplicaAtributosGlobales(VCMapObjeto const *pControl, QWidget *pWidget) const; // font, colours, tip
    void AplicaAtributosComunes(VCMapObjeto const *pControl, QWidget *pWidget) const;  // Tab, rectangle
    void SetColorPalControl(QPalette &paleta, VCMapObjeto const *pControl, QPalette::ColorRole eRol, VCColor const &color) const;
    void SetColoresControl(QPalette &paleta, VCMapObjeto const *pControl) const;       // the six that a control has
    void SetBordeQtControl(VCMapObjeto const *pControl, QFrame *pMarco) const;
    void SetIconoControlBoton(VCMapObjeto const *pControl, QAbstractButton *pBoton) const;
    void CalculaSizeIconoControl(QWidget const *pWidget, QImage const *pImagen, EMISizeIconoGeneric eSize, QSize &size) const;
};

// The images that an SVG control object lists.
void PonSvgcontrol(VCSvgButton *pBoton, VCMapObjeto const *pSvgcontrol);
void PonSvgcontrol(VCSvgToggleSwitch *pInterruptor, VCMapObjeto const *pSvgcontrol);
void PonSvgcontrol(VCSvgSlideSwitch *pInterruptor, VCMapObjeto const *pSvgcontrol);
