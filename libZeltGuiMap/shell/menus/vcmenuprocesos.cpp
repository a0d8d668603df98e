/*
 * Lists processes in a menu that is built only when needed. The SetOrigen functions store the
 * origin, the box and the table and mark the list as stale; aboutToShow() then fills the menu.
 * Each entry carries its process object as data, and a triggered entry sends that object out
 * through EjecutaProceso(). The origin must therefore be set before the menu opens.
 */
#include "vcmenuprocesos.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/genericos.h"
#include "model/punteromapobjeto.h"
#include "model/vcmapobjeto.h"

VCMenuProcesos::VCMenuProcesos(QString const &szTitulo, QWidget *pParent)
    : QMenu(szTitulo, pParent)
{
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Proceso, szIcono, 0);
    setIcon(QIcon(szIcono));
    connect(this, &QMenu::aboutToShow, this, &VCMenuProcesos::CreateActions);
    connect(this, &QMenu::triggered, this, &VCMenuProcesos::OnEjecutaProceso);
}

void VCMenuProcesos::SetOrigen(EMIOrigenDeDatos eOrigen, VCMapCaja const *pCaja, VCIdentificadorRef const &tabla, QString const &szTitulo)
{
    // The flag accumulates: a second call with unchanged values must not hide an earlier change
    // that the menu hasn't shown yet.
    m_bAntiguo = m_bAntiguo || eOrigen != m_eOrigen || pCaja != m_pCaja || tabla != m_tabla;
    m_eOrigen = eOrigen;
    m_pCaja = pCaja;
    m_tabla = tabla;
    if (title().isEmpty())
        setTitle(szTitulo);
}

void VCMenuProcesos::SetOrigenNinguno(VCMapCaja const *pCaja)
{
    SetOrigen(EMIOrigenDeDatos::Ninguno, pCaja, VCIdentificadorRef(), tr("Procesos sin &origen"));
}

void VCMenuProcesos::SetOrigenFicha(VCMapCaja const *pCaja, VCIdentificadorRef const &tabla)
{
    SetOrigen(EMIOrigenDeDatos::Ficha, pCaja, tabla, tr("&Procesos con origen &ficha"));
}

void VCMenuProcesos::SetOrigenLista(VCMapCaja const *pCaja, VCIdentificadorRef const &tabla)
{
    SetOrigen(EMIOrigenDeDatos::Lista, pCaja, tabla, tr("&Procesos con origen &lista"));
}

void VCMenuProcesos::SetOrigenFicha(VCMapCaja const *pCaja, VCMapObjeto const *pTabla)
{
    SetOrigenFicha(pCaja, pTabla ? pTabla->GetFullID() : VCIdentificadorRef());
}

void VCMenuProcesos::SetOrigenLista(VCMapCaja const *pCaja, VCMapObjeto const *pTabla)
{
    SetOrigenLista(pCaja, pTabla ? pTabla->GetFullID() : VCIdentificadorRef());
}

void VCMenuProcesos::CreateActions()
{
    // Reads and resets the flag in one step, so opening the menu again with the same origin keeps
    // the existing actions.
    if (!std::exchange(m_bAntiguo, false))
        return;
    clear();
    QList<VCMapObjeto const *> procesos;
    // Without a box the list stays empty, and so does the menu, because the old entries are
    // already gone.
    if (m_pCaja)
        m_pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Proceso, m_eOrigen, m_tabla, procesos);
    for (VCMapObjeto const *pProceso : qAsConst(procesos)) {
        if (pProceso->TieneEstilo(VCMapObjeto::Privado))
            continue;
        QString szTexto = pProceso->GetNombre();
        // A process without a name would give a blank entry, so its descriptor takes the place of
        // the name.
        if (szTexto.isEmpty())
            pProceso->GetFullDescriptor(szTexto);
        addAction(icon(), szTexto)->setData(QVariant::fromValue(pProceso));
    }
}

void VCMenuProcesos::OnEjecutaProceso(QAction *pAction) { emit EjecutaProceso(pAction->data().value<VCMapObjeto const *>()); }
