#pragma once
#include "report/definition/veradizodata.h"

// Between the indexes of combo boxes and what they stand for. Alignments go left or top, right or bottom, centre, justified.
class VERDEnumData
{
public:
    static Qt::Alignment indexToAlignH(int index);
    static Qt::Alignment indexToAlignV(int index);
    static int alignToIndex(Qt::Alignment alignment);   // of a single flag; 0 for a combination
    static QString alignToText(Qt::Alignment alignment);
    static Qt::BrushStyle indexToBrushStyle(int index);
    static Qt::BGMode indexToBGMode(int index) { return Qt::BGMode(index); }
    static VERadizoData::DataType indexToDataType(int index) { return VERadizoData::DataType(index); }
    static Qt::PenStyle indexToPenStyle(int index) { return Qt::PenStyle(index); }
};
