/*
 * Declares the table model for the components of a search, whose own columns follow the name
 * column; newItem() adds a component through the base class.
 */
#pragma once
#include "editviews/tables/vcceldasobjetomodel.h"

// The components of a search.
class VCMapBusquedaModel : public VCCeldasObjetoModel
{
    Q_OBJECT
public:
    enum { eColIndice = eColNombre + 1, eColMezcla, eColModo };

    explicit VCMapBusquedaModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    int GetPropiedadMapInfo(QModelIndex const &index) const override;

    VCMapObjeto *newItem() { return NewMapObjeto(EMITipoMapObjeto::ComponenteBusqueda); }
};
