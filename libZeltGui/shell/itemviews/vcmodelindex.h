#pragma once
#include <QModelIndex>

// An index that may belong to a proxy model.
class VCModelIndex : public QModelIndex
{
public:
    VCModelIndex() = default;
    VCModelIndex(QModelIndex const &index) : QModelIndex(index) {}
    virtual ~VCModelIndex() = default;

    QModelIndex GetSourceIndex() const;                                 // maps through one proxy; unchanged if there is none
};

// The same item in the source model below all proxies.
class VCModelIndexSource : public VCModelIndex
{
public:
    explicit VCModelIndexSource(QModelIndex const &index);
};
