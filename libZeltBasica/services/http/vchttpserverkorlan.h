#pragma once
#include "services/http/vchttpserver.h"

// Creates requests that are answered with the objects of a box.
class VCHttpServerKorlan : public VCHttpServer
{
    Q_OBJECT
public:
    using VCHttpServer::VCHttpServer;
    VCHttpRequest *NewHttpRequest() override;
};
