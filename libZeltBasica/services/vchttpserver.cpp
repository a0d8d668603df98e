/*
 * Creates the plain request and response objects, which receive this server as their argument.
 */
#include "vchttpserver.h"
#include "services/vchttprequest.h"
#include "services/vchttpresponse.h"

VCHttpRequest *VCHttpServer::NewHttpRequest()
{
    return new VCHttpRequest(this);
}

VCHttpResponse *VCHttpServer::NewHttpResponse()
{
    return new VCHttpResponse(this);
}
