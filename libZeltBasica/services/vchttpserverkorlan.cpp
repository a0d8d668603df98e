/*
 * Supplies the Korlan request class in place of the plain one.
 */
#include "vchttpserverkorlan.h"
#include "services/vchttprequestkorlan.h"

VCHttpRequest *VCHttpServerKorlan::NewHttpRequest()
{
    return new VCHttpRequestKorlan(this);
}
