#pragma once
#include "catalogue/dictionary/diccionario.h"
#include "vcceldasobjetomodel.h"

// The sub-objects of a table, in a folder for each kind.
class VCMapTablaModel : public VCCeldasObjetoModel
{
    Q_OBJECT
public:
    enum { eColTipo = eColNombre + 1, eColLongitud, eColEnlace };

    explicit VCMapTablaModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    int GetPropiedadMapInfo(QModelIndex const &index) const override;

    // Create a sub-object at the end of its folder. The caller makes the undo step. Null if the box may not be changed.
    VCMapObjeto *newCampo(EMITipoCampo eTipo);
    VCMapObjeto *newIndice(EMITipoIndice eTipo);
    VCMapObjeto *newActualizacion(VCMapObjeto const *pCampo);
    VCMapObjeto *newTrigger(EMITipoTrigger eTipo);

    static QString GetTextoObjetoEnlazado(VCMapObjeto const *pCampo);        // table that the field points to, or empty

private:
    VCMapObjeto *ConFila(VCMapObjeto *pNuevo);
    static QVariant GetTextoEnlace(VCMapObjeto const *pObjeto);
};
