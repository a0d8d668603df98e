#pragma once
#include "report/definition/veradizodata.h"

// Converts between indexes of combo boxes and Qt's values. The order of alignments is: left
// or top, right or bottom, centre, justified.
class VERDEnumData
{
public:
    static Qt::Alignment indexToAlignH(int index);
    static Qt::Alignment indexToAlignV(int index);
    static int alignToIndex(Qt::Alignment alignment);   // only for a single flag; 0 for a combination
    static QString alignToText(Qt::Alignment alignment);
    static Qt::BrushStyle indexToBrushStyle(int index);
    static Qt::BGMode indexToBGMode(int index) { return Qt::BGMode(index); }
    static VERadizoData::DataType indexToDataType(int index) { return VERadizoData::DataType(index); }
    static Qt::PenStyle indexToPenStyle(int index) { return Qt::PenStyle(index); }
};
