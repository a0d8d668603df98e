#include "vcmodelindex.h"
#include <QAbstractProxyModel>

static QAbstractProxyModel const *GetProxy(QModelIndex const &index)
{
    return index.isValid() ? qobject_cast<QAbstractProxyModel const *>(index.model()) : nullptr;
}

QModelIndex VCModelIndex::GetSourceIndex() const
{
    QAbstractProxyModel const *pProxy = GetProxy(*this);
    return pProxy ? pProxy->mapToSource(*this) : QModelIndex(*this);
}

VCModelIndexSource::VCModelIndexSource(QModelIndex const &index)
    : VCModelIndex(index)
{
    while (QAbstractProxyModel const *pProxy = GetProxy(*this))
        QModelIndex::operator=(pProxy->mapToSource(*this));
}
