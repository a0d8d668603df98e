#pragma once
#include "editviews/base/edicion.h"
#include <QVariant>
#include <functional>

class QModelIndex;
class QWidget;

// Which property of which object a cell of a VCMapModel stands for.
struct VCCeldaPropiedad
{
    explicit VCCeldaPropiedad(QModelIndex const &index);     // also through proxies
    explicit operator bool() const { return pObjeto; }       // false: the model says nothing of it

    VCMapObjeto *pObjeto = nullptr;
    EPropiedadComun eComun = VCMapObjeto::NingunaComun;      // this or the next
    int nFila = -1;
    EMITipoDeDato eDeclarado = EMITipoDeDato::Ninguno;       // how the model holds the value
    EMITipoDeDato eDato = EMITipoDeDato::Ninguno;            // what it stands for: the editor works on that
    EMITipoEditor eEditor = EMITipoEditor::PorTipo;
};

// A row of the table of editors.
struct VCEditorPropiedad
{
    QMetaObject const *pClase;                               // Llena and Lee take no widget of another
    std::function<QWidget *(QWidget *pParent, VCCeldaPropiedad const &)> Crea;
    std::function<void(QWidget *, VCCeldaPropiedad const &, QVariant const &valor)> Llena;
    std::function<QVariant(QWidget *)> Lee;                  // invalid when no choice is the current one
    bool bAlTerminar;                                        // a browse field whose editingFinished commits
};

VCEditorPropiedad const *GetEditorPropiedad(VCCeldaPropiedad const &celda);      // null: it is not edited
