#pragma once
#include "shell/vcapplicationmap.h"

// The libraries recognize the client program by the name of this class.
class VCClientApplication : public VCApplicationMap
{
    Q_OBJECT
public:
    using VCApplicationMap::VCApplicationMap;
};
