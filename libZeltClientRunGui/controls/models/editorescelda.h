#pragma once
#include <QVariant>
#include <functional>

class QWidget;
class VBoundFieldEdit;
class VCClientFicha;
class VCDato;
class VCEdicionBuscadora;
class VCFormula;
class VCMapObjeto;
enum class EMITipoEditorColumna : qint8;

// What an editor has to know of its cell.
struct VCCeldaEditada
{
    VCMapObjeto const *pCampo;                            // that it edits; null for none
    VCClientFicha *pFicha;                                // the edited record; null until its edit has begun
    // Of a grid; without one the editor is as its field has it.
    VCMapObjeto const *pColumna = nullptr;
    std::function<VCDato(VCFormula const &)> calcula {};  // the column's formulas, on the row's record; empty without one
    bool bMenu = false;                                   // room for the column's menu
};

// One kind of cell editor.
struct VCEditorCelda
{
    EMITipoEditorColumna eTipo;
    // cambiado is called whenever the user changes the value.
    QWidget *(*pCrea)(VCCeldaEditada const &celda, QWidget *pParent, std::function<void()> const &cambiado);
    void (*pMuestra)(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &valor);
    QVariant (*pRecoge)(VCCeldaEditada const &celda, QWidget *pEditor);      // invalid: nothing to be written
    // Into the edited record, for what is more than a value of its field. Null or false: the value is written.
    bool (*pEntrega)(VCCeldaEditada const &celda, QWidget *pEditor) = nullptr;
};
// QVariant takes amounts for the same that differ by a cent in ten thousand millions.
inline bool EsMismoContenido(QVariant const &uno, QVariant const &otro)
{
    const bool bNumeros = uno.type() == QVariant::Double && otro.type() == QVariant::Double;
    return bNumeros ? uno.toDouble() == otro.toDouble() : uno == otro;
}

// These two: the editor, or the one inside it; null for other kinds.
VCEdicionBuscadora *GetEdicionBuscadora(QWidget *pEditor);
VBoundFieldEdit *GetEdicionEnlazada(QWidget *pEditor);
VCEditorCelda const *GetEditorCelda(EMITipoEditorColumna eTipo);             // null when cells of that kind can't be edited
