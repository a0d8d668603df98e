#pragma once
#include "vcceldasobjetomodel.h"

// The items of a static table. Their identifiers have one character.
class VCMapTablaEstaticaModel : public VCCeldasObjetoModel
{
    Q_OBJECT
public:
    enum { eColDibujo = eColNombre + 1 };

    explicit VCMapTablaEstaticaModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    int GetPropiedadMapInfo(QModelIndex const &index) const override;
    void EditorCreado(QWidget *pEditor, QModelIndex const &index) const override;

    // Creates an item with the first free identifier (1 to 9, A to Z). Null if there is
    // none, or if the box may not be changed.
    VCMapObjeto *newItem();
};
