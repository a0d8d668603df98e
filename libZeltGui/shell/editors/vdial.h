#pragma once
#include <QDial>

// VDial, VSlider and VProgressBar only give Qt's widgets our own class names, for forms and scripts.
class VDial : public QDial
{
    Q_OBJECT
public:
    using QDial::QDial;
};
