#pragma once
#include "report/data/veradizodatasource.h"

// Placeholder for a data source that only the application can supply. It keeps the common settings and has no data.
class VERDCustomDataSource : public VERadizoDataSource
{
    Q_OBJECT
public:
    explicit VERDCustomDataSource(QObject *parent = nullptr) : VERadizoDataSource(parent)
    {
        setDataSourceType(Custom);
        setLocationType(Static);
    }

    bool open() override { return true; }
    bool close() override { return true; }
    bool first() override { return true; }
    bool last() override { return true; }
    bool next() override { return true; }
    bool previous() override { return true; }
    bool hasNext() override { return false; }
    bool seek(int) override { return true; }
    int size() const override { return 0; }
    QVariant value(QString const &, bool * = nullptr, int = PlainValue) const override { return {}; }
    QVariant value(int, bool * = nullptr, int = PlainValue) const override { return {}; }
    bool isValid() const override { return true; }
};
