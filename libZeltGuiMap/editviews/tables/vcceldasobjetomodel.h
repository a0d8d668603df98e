#pragma once
#include "editviews/base/vcmapobjetomodel.h"

class QUndoStack;

// Sub-objects whose cells are edited in place: identifier, name, and the properties that derived classes give
// to further columns. Each edit is a step.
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

    QUndoStack *m_pUndoStack = nullptr;                  // that of its view, which is its parent; without one nothing is edited

protected:
    VCMapObjeto *GetSubObjeto(QModelIndex const &index) const;       // null for a folder
};
