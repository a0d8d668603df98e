#include "zevidivadmin.h"

static ZEvidivAdmin *g_pAdmin = nullptr;
static thread_local int g_nUltimoErrorAdmin = ZEvidivAdmin::ErrorNone;

void ZEvidivAdmin::setLastErrorCode(int nCodigo)
{
    g_nUltimoErrorAdmin = nCodigo;
}

int ZEvidivAdmin::getLastErrorCode()
{
    return g_nUltimoErrorAdmin;
}

void SetServerAdminForJavaScript(ZEvidivAdmin *pAdmin)
{
    g_pAdmin = pAdmin;
}

ZEvidivAdmin *GetServerAdminForJavaScript()
{
    return g_pAdmin;
}
