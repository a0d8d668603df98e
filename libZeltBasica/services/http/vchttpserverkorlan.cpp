/*
 * Makes the server create VCHttpRequestKorlan objects, whose box and processor the receiver must
 * still set.
 */
#include "vchttpserverkorlan.h"
#include "services/http/vchttprequestkorlan.h"

VCHttpRequest *VCHttpServerKorlan::NewHttpRequest()
{
    return new VCHttpRequestKorlan(this);
}
