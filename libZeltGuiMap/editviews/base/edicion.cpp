#include "edicion.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjdetabla.h"
#include "objetovivo.h"
#include "shell/windows/vcview.h"
#include <QCoreApplication>
#include <QIcon>

VCMapCaja *GetCajaDe(VCContenedorMapObjetos const *pContenedor)
{
    if (auto *pObjeto = qobject_cast<VCMapObjeto const *>(pContenedor))
        return pObjeto->GetCaja();
    return const_cast<VCMapCaja *>(qobject_cast<VCMapCaja const *>(pContenedor));
}

bool PuedeModificarse(VCContenedorMapObjetos const *pContenedor)
{
    VCMapCaja const *pCaja = GetCajaDe(pContenedor);
    return pCaja && pCaja->m_bBloqueada;
}

void NotificaAntesModificar(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun)
{
    int nComun = eComun;
    VCView::NotificaUpdate(pEmisor, VCView::eHintAntesModificar, pObjeto, &nFila, &nComun);
}

void NotificaModificado(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun)
{
    int nComun = eComun;
    VCView::NotificaUpdate(pEmisor, VCView::eHintModificado, pObjeto, &nFila, &nComun);
}

void RenuevaHistoricos()
{
    {
        const VCObjetoVivo::Relevo relevo;
        GetEstibador()->ReinitHistoricos();
    }
    VCView::NotificaUpdate(nullptr, VCView::eHintHistoricos);
}

std::unique_ptr<VCMapObjeto> NuevoObjetoSuelto(EMITipoMapObjeto eTipo)
{
    if (VCMapObjeto::EsObjetoAsociadoTabla(eTipo))
        return std::make_unique<VCMapObjDeTabla>(nullptr, eTipo);
    return std::make_unique<VCMapObjeto>(nullptr, eTipo);
}

VCIdentificadorTotal GetIdTotal(VCMapObjeto const *pObjeto)
{
    return VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID());
}

QString GetNombreTipo(EMITipoMapObjeto eTipo)
{
    QString szNombre;
    VCMapObjeto::GetMapInfoNombreSingular(eTipo, szNombre);
    return szNombre;
}

QString GetNombreTipos(EMITipoMapObjeto eTipo)
{
    QString szNombre;
    VCMapObjeto::GetMapInfoNombrePlural(eTipo, szNombre);
    return szNombre;
}

// Trees ask for the icon of every row that they paint.
QIcon GetIconoTipo(EMITipoMapObjeto eTipo, int nSize)
{
    static QHash<QString, QIcon> iconos;
    QString szPath;
    VCMapObjeto::GetMapInfoMimeSourceIcos(eTipo, szPath, nSize);
    if (iconos.isEmpty())
        qAddPostRoutine([] { iconos.clear(); });         // pictures must not outlive the application
    auto it = iconos.constFind(szPath);
    return it != iconos.constEnd() ? *it : *iconos.insert(szPath, QIcon(szPath));
}
