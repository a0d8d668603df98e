#pragma once
#include <QVariant>
#include <functional>

class QWidget;
class VBoundFieldEdit;
class VCMapObjeto;
class VCRejillaModel;
enum class EMITipoEditorColumna : qint8;

// What an editor has to know of its cell.
struct VCCeldaEditada
{
    VCRejillaModel *pModelo;
    QModelIndex const &index;
    VCMapObjeto const *pColumna;
    VCMapObjeto const *pCampo;                            // that it edits; null for none
    bool bMenu;                                           // room for the column's menu
};

// One kind of cell editor.
struct VCEditorCelda
{
    EMITipoEditorColumna eTipo;
    // cambiado is called whenever the user changes the value.
    QWidget *(*pCrea)(VCCeldaEditada const &celda, QWidget *pParent, std::function<void()> const &cambiado);
    void (*pMuestra)(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &valor);
    QVariant (*pRecoge)(VCCeldaEditada const &celda, QWidget *pEditor);      // invalid: nothing to be written
    // Into the edited record, for what is more than a value of its field; null: the model does it.
    void (*pEntrega)(VCCeldaEditada const &celda, QWidget *pEditor) = nullptr;
};
VBoundFieldEdit *GetEdicionEnlazada(QWidget *pEditor);       // the editor, or the one inside it; null for other kinds
VCEditorCelda const *GetEditorCelda(EMITipoEditorColumna eTipo);             // null when cells of that kind can't be edited
