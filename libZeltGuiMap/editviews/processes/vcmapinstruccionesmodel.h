#pragma once
#include "vclineasprocesomodel.h"

class QUndoStack;

// The lines of the process editor, with a column for the command and one for each parameter.
class VCMapInstruccionesModel : public VCLineasProcesoModel
{
    Q_OBJECT
public:
    enum { eColTexto, eColComando, eColPunto = 8 };      // parameter n is in eColComando + n

    explicit VCMapInstruccionesModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    // Makes one undo step, which includes the changes that slots make when they receive dataChanged().
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    int GetTipoDato(QModelIndex const &) const override { return ePropiedadMapInfo; }
    int GetPropiedadMapInfo(QModelIndex const &index) const override;

    // The caller makes the undo step. Position -1: at the end of the block.
    VCMapObjeto *NewInstruccion() { return NewMapObjeto(EMITipoMapObjeto::Instruccion); }
    VCMapObjeto *NewInstruccionHermana(QModelIndex const &index, int nPosicion);
    bool DeleteMapObjeto(QModelIndex const &index) override;         // false for the last line of a block: it is only emptied

    QUndoStack *m_pUndoStack = nullptr;                  // undo stack of the view, which is the parent; null: no editing

private:
    void Escribe(QModelIndex const &index, QVariant const &valor);
    void RecargaHijos(VCTreeItem *pItem);

    bool m_bEnPaso = false;
};
