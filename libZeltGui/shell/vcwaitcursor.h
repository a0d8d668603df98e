#pragma once

// Shows the wait cursor while this object exists.
class VCWaitCursor
{
public:
    VCWaitCursor();
    ~VCWaitCursor();

private:
    VCWaitCursor(VCWaitCursor const &) = delete;
    VCWaitCursor &operator=(VCWaitCursor const &) = delete;
};
