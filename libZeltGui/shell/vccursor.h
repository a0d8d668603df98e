#pragma once
#include <memory>

class QCursor;

// A cursor by number: 0 to 21 are those of Qt::CursorShape, the others are for drawing tools.
class VCCursor
{
public:
    enum ECursor { eLapiz = 22, eVaso, eGetColor };

    explicit VCCursor(int nCursor);
    ~VCCursor();

    const std::unique_ptr<QCursor> m_pCursor;
};
