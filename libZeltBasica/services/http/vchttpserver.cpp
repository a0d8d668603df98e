/*
 * Supplies the plain request and response classes, which derived servers can replace by
 * overriding.
 */
#include "vchttpserver.h"
#include "services/http/vchttprequest.h"
#include "services/http/vchttpresponse.h"

VCHttpRequest *VCHttpServer::NewHttpRequest()
{
    return new VCHttpRequest(this);
}

VCHttpResponse *VCHttpServer::NewHttpResponse()
{
    return new VCHttpResponse(this);
}
