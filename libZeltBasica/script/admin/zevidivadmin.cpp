#include "zevidivadmin.h"

static ZEvidivAdmin *g_pAdmin = nullptr;

void ZEvidivAdmin::setLastErrorCode(int nCodigo)
{
    m_codigos.setLocalData(new int(nCodigo));
}

int ZEvidivAdmin::getLastErrorCode()
{
    return m_codigos.hasLocalData() ? *m_codigos.localData() : int(ErrorNone);
}

void SetServerAdminForJavaScript(ZEvidivAdmin *pAdmin)
{
    g_pAdmin = pAdmin;
}

ZEvidivAdmin *GetServerAdminForJavaScript()
{
    return g_pAdmin;
}
