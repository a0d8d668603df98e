#pragma once
#include "graphics/vcsvgbutton.h"
#include "graphics/vcsvgslideswitch.h"
#include "graphics/vcsvgtoggleswitch.h"

// Buttons and switches made of SVG images, with functions for scripts. "BOX/CONTROL" names an object that lists the images.

class VSvgButton : public VCSvgButton
{
    Q_OBJECT
public:
    using VCSvgButton::VCSvgButton;

public slots:
    bool setSvgControlObject(QString szIdRefSCO);
};

class VSvgToggleSwitch : public VCSvgToggleSwitch
{
    Q_OBJECT
public:
    using VCSvgToggleSwitch::VCSvgToggleSwitch;

public slots:
    bool setSvgControlObject(QString szIdRefSCO);
};

class VSvgSlideSwitch : public VCSvgSlideSwitch
{
    Q_OBJECT
public:
    using VCSvgSlideSwitch::VCSvgSlideSwitch;

public slots:
    bool setSvgControlObject(QString szIdRefSCO);
};
