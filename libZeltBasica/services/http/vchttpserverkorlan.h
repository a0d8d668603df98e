#pragma once
#include "services/http/vchttpserver.h"

// Its requests answer themselves from a box.
class VCHttpServerKorlan : public VCHttpServer
{
    Q_OBJECT
public:
    using VCHttpServer::VCHttpServer;
    VCHttpRequest *NewHttpRequest() override;
};
