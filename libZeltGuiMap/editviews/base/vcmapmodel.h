#pragma once
#include "edicion.h"
#include "shell/itemviews/vctreemodel.h"

// A tree model that knows which property of which map object each cell edits. Delegates use that to create their editors.
class VCMapModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ETipoDato { eSinDato = -1, ePropiedadComun, ePropiedadMapInfo };

    using VCTreeModel::VCTreeModel;

    virtual int GetTipoDato(QModelIndex const &) const { return eSinDato; }
    virtual VCMapObjeto *GetMapObjeto(QModelIndex const &) const { return nullptr; }
    virtual EPropiedadComun GetPropiedadComun(QModelIndex const &) const { return VCMapObjeto::NingunaComun; }
    virtual int GetPropiedadMapInfo(QModelIndex const &) const { return 0; }
    virtual void EditorCreado(QWidget *, QModelIndex const &) const {}
};
