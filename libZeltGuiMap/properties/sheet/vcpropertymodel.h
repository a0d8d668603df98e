#pragma once
#include "editviews/base/vcmapmodel.h"

// Base of the property sheets: names in one column, values in the other.
class VCPropertyModel : public VCMapModel
{
    Q_OBJECT
public:
    enum ETag { eCarpeta, ePropiedad, eSubObjeto };
    enum EColumna { eDescripcion, eValor };

    explicit VCPropertyModel(QObject *pParent = nullptr);

    void SetEditable(bool bEditable) { m_bEditable = bEditable; }        // doesn't notify the views
    static int GetTag(QModelIndex const &index);             // also for an index of a proxy; -1 if it is invalid

    Qt::ItemFlags flags(QModelIndex const &index) const override;
    QModelIndex buddy(QModelIndex const &index) const override;

protected:
    bool m_bEditable = true;
};
