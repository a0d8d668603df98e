#pragma once
#include <QModelIndex>

// An index that may have been seen through proxy models.
class VCModelIndex : public QModelIndex
{
public:
    VCModelIndex() = default;
    VCModelIndex(QModelIndex const &index) : QModelIndex(index) {}
    virtual ~VCModelIndex() = default;

    QModelIndex GetSourceIndex() const;                                 // one proxy down; itself when there is none
};

// The same item in the first model below that is no proxy.
class VCModelIndexSource : public VCModelIndex
{
public:
    explicit VCModelIndexSource(QModelIndex const &index);
};
