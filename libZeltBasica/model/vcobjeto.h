#pragma once
#include <QObject>

class QDataStream;

// Base class of map objects and several value classes: virtual assignment, reading and writing as binary data.
class VCObjeto : public QObject
{
public:
    VCObjeto() = default;
    VCObjeto(VCObjeto const &) : QObject() {}        // a copy is a new object without parent or name

    virtual VCObjeto &operator=(VCObjeto const &);
    virtual bool LoadBinary(QDataStream &);          // false: the data can't be read
    virtual void SaveBinary(QDataStream &) const;
};
