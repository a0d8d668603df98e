#pragma once

// The wait cursor, for as long as the object lives.
class VCWaitCursor
{
public:
    VCWaitCursor();
    ~VCWaitCursor();

private:
    VCWaitCursor(VCWaitCursor const &) = delete;
    VCWaitCursor &operator=(VCWaitCursor const &) = delete;
};
