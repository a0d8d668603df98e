#pragma once
#include <QDial>

// Only names for the widgets that forms create and scripts see; so are VSlider and VProgressBar.
class VDial : public QDial
{
    Q_OBJECT
public:
    using QDial::QDial;
};
