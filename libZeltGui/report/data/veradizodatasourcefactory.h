#pragma once
#include "veradizodatasource.h"

// Creates the sources whose type in the file is "custom". Null: there is no such source.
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

// Creates all data sources of a definition's file, whatever their type. Null: the source is left out.
class VERadizoCustomDSProvider : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;
    virtual VERadizoDataSource *createCustomDataSource(QString const &id, VERadizoDataSource::DataSourceType type, QObject *parent) = 0;
};
