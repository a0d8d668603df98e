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

// Data that an editor needs about its cell.
struct VCCeldaEditada
{
    VCMapObjeto const *pCampo;                            // the edited field; may be null
    VCClientFicha *pFicha;                                // the edited record; null before the edit has begun
    // Only for grids. Without a column, the editor uses the properties of the field.
    VCMapObjeto const *pColumna = nullptr;
    std::function<VCDato(VCFormula const &)> calcula {};  // evaluates formulas of the column for the row's record; may be empty
    bool bMenu = false;                                   // true: the editor has the column's menu
};

// One kind of cell editor.
struct VCEditorCelda
{
    EMITipoEditorColumna eTipo;
    // cambiado is called whenever the user changes the value.
    QWidget *(*pCrea)(VCCeldaEditada const &celda, QWidget *pParent, std::function<void()> const &cambiado);
    void (*pMuestra)(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &valor);
    QVariant (*pRecoge)(VCCeldaEditada const &celda, QWidget *pEditor);      // invalid: there is nothing to write
    // Writes the value into the edited record by itself, for example a selected master. If this is null or returns
    // false, the caller writes the value from pRecoge.
    bool (*pEntrega)(VCCeldaEditada const &celda, QWidget *pEditor) = nullptr;
};
// QVariant compares doubles only approximately: it would ignore a cent in ten thousand millions.
inline bool EsMismoContenido(QVariant const &uno, QVariant const &otro)
{
    const bool bNumeros = uno.type() == QVariant::Double && otro.type() == QVariant::Double;
    return bNumeros ? uno.toDouble() == otro.toDouble() : uno == otro;
}

// Return the editor or the editor inside it; null if it is of another kind.
VCEdicionBuscadora *GetEdicionBuscadora(QWidget *pEditor);
VBoundFieldEdit *GetEdicionEnlazada(QWidget *pEditor);
VCEditorCelda const *GetEditorCelda(EMITipoEditorColumna eTipo);             // null if cells of this kind can't be edited
