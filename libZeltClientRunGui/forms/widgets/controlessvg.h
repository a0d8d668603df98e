#pragma once
#include "graphics/vcsvgbutton.h"
#include "graphics/vcsvgslideswitch.h"
#include "graphics/vcsvgtoggleswitch.h"

class VCMapObjeto;

// The buttons and switches of SVG images as scripts see them: BOX/CONTROL names an object that lists the images.

// The first images of such an object, empty where it has none.
QList<QByteArray> GetImagenesSvgcontrol(VCMapObjeto const *pSvgcontrol, int nCuantas);

class VSvgButton : public VCSvgButton
{
    Q_OBJECT
public:
    using VCSvgButton::VCSvgButton;
    void SetSvgcontrol(VCMapObjeto const *pSvgcontrol);

public slots:
    bool setSvgControlObject(QString szIdRefSCO);
};

class VSvgToggleSwitch : public VCSvgToggleSwitch
{
    Q_OBJECT
public:
    using VCSvgToggleSwitch::VCSvgToggleSwitch;
    void SetSvgcontrol(VCMapObjeto const *pSvgcontrol);

public slots:
    bool setSvgControlObject(QString szIdRefSCO);
};

class VSvgSlideSwitch : public VCSvgSlideSwitch
{
    Q_OBJECT
public:
    using VCSvgSlideSwitch::VCSvgSlideSwitch;
    void SetSvgcontrol(VCMapObjeto const *pSvgcontrol);

public slots:
    bool setSvgControlObject(QString szIdRefSCO);
};
