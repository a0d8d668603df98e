#pragma once
#include "editviews/base/vcmapobjetomodel.h"

class QUndoStack;

// Sub-objects whose cells are edited in place: identifier, name, and further columns that
// derived classes add. Each edit is an undo step.
class VCCeldasObjetoModel : public VCMapObjetoModel
{
    Q_OBJECT
public:
    enum { eColIdentificador, eColNombre };

    explicit VCCeldasObjetoModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    int GetTipoDato(QModelIndex const &index) const override;
    EPropiedadComun GetPropiedadComun(QModelIndex const &index) const override;

    QUndoStack *m_pUndoStack = nullptr;                  // undo stack of the view, which is the parent; null: no editing

protected:
    VCMapObjeto *GetSubObjeto(QModelIndex const &index) const;       // null for a folder
};
