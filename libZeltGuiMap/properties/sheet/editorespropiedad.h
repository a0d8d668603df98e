#pragma once
#include "editviews/base/edicion.h"
#include <QVariant>
#include <functional>

class QModelIndex;
class QWidget;

// The object and the property that a cell of a VCMapModel shows.
struct VCCeldaPropiedad
{
    explicit VCCeldaPropiedad(QModelIndex const &index);     // also accepts an index of a proxy model
    explicit operator bool() const { return pObjeto; }       // false: the cell shows no property

    VCMapObjeto *pObjeto = nullptr;
    EPropiedadComun eComun = VCMapObjeto::NingunaComun;      // a common property, or NingunaComun if nFila is valid
    int nFila = -1;
    EMITipoDeDato eDeclarado = EMITipoDeDato::Ninguno;       // type that the model uses for the value
    EMITipoDeDato eDato = EMITipoDeDato::Ninguno;            // type that the editor uses
    EMITipoEditor eEditor = EMITipoEditor::PorTipo;
};

// A row of the table of editors: functions to create, fill and read an editor.
struct VCEditorPropiedad
{
    QMetaObject const *pClase;                               // class of the widgets that Llena and Lee accept
    std::function<QWidget *(QWidget *pParent, VCCeldaPropiedad const &)> Crea;
    std::function<void(QWidget *, VCCeldaPropiedad const &, QVariant const &valor)> Llena;
    std::function<QVariant(QWidget *)> Lee;                  // returns an invalid QVariant if nothing is chosen
    bool bAlTerminar;                                        // True: editingFinished commits (browse fields)
};

VCEditorPropiedad const *GetEditorPropiedad(VCCeldaPropiedad const &celda);      // null: the cell can't be edited
