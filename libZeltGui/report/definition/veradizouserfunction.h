#pragma once

class VERadizoEvaluator;
class VERadizoItem;
class VERadizoOutput;

// A function of the application that items call by its name (funcID) when they are updated
// for a record. It may change all of the item.
class VERadizoUserFunction
{
public:
    enum UserAccess { Hidden, ReadOnly, Editable };     // how the designer shows the item's function fields

    virtual ~VERadizoUserFunction() = default;
    virtual void updateValue(VERadizoItem *item, VERadizoOutput *output, VERadizoEvaluator *evaluator) = 0;  // output may be null

    void setUserAccess(int access) { m_userAccess = access; }
    int userAccess() const { return m_userAccess; }

private:
    int m_userAccess = Editable;
};
