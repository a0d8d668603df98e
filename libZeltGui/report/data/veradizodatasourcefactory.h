#pragma once
#include "veradizodatasource.h"

// Makes the sources that a file calls "custom". Null: no such source.
class VERadizoDataSourceFactory
{
public:
    virtual ~VERadizoDataSourceFactory() = default;
    virtual VERadizoDataSource *createCustomDataSource(QString const &id) = 0;
};

class VERadizoDummyDataSourceFactory : public VERadizoDataSourceFactory
{
public:
    VERadizoDataSource *createCustomDataSource(QString const &) override { return nullptr; }
};

// A definition that has one asks it for every source of the file, whatever its type. Null drops the source.
class VERadizoCustomDSProvider : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;
    virtual VERadizoDataSource *createCustomDataSource(QString const &id, VERadizoDataSource::DataSourceType type, QObject *parent) = 0;
};
