#pragma once
#include "vchallazgosmodel.h"

// The pictures of a box as thumbnails. Pictures that are added later appear after the next SetCaja().
class VCInspectorDibujosModel : public VCHallazgosModel
{
    Q_OBJECT
public:
    static constexpr int LadoMiniatura = 128;

    VCInspectorDibujosModel(VCMapCaja *pCaja, bool bConHerencia, QObject *pParent);

    void SetCaja(VCMapCaja *pCaja);
    VCMapObjeto *GetMapObjeto(QModelIndex const &index) const { return GetObjetoAt(index); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    const bool m_bConHerencia;
};
