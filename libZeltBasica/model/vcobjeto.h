#pragma once
#include <QObject>

class QDataStream;

// Root of the core's value and model classes: one polymorphic assignment and one binary image.
class VCObjeto : public QObject
{
public:
    VCObjeto() = default;
    VCObjeto(VCObjeto const &) : QObject() {}        // a copy is a new object without parent or name

    virtual VCObjeto &operator=(VCObjeto const &);
    virtual bool LoadBinary(QDataStream &);          // derived classes call the base's first and stop when it is false
    virtual void SaveBinary(QDataStream &) const;
};
