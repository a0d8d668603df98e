/*
 * Keeps one row for each box of the solution and ties the current row to the window's current box
 * in both directions. A row holds only the identifier of its box, from which GetCaja() finds the
 * box when a row is chosen or activated. Each time the window updates its commands, Actualiza()
 * fills the rows again with the signals blocked, so that only the user's choice changes the
 * current box from here.
 */
#include "vclistacajas.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "services/sessions/vcsitio.h"
#include <QContextMenuEvent>
#include <QHeaderView>

VCListaCajas::VCListaCajas(VCVentanaEntorno &ventana) : m_ventana(ventana)
{
    setColumnCount(2);
    setHeaderHidden(true);
    setRootIsDecorated(false);
    setFrameShape(QFrame::NoFrame);
    header()->setStretchLastSection(false);
    header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);      // if there is little room, names keep their width
    header()->setSectionResizeMode(1, QHeaderView::Stretch);
    connect(this, &QTreeWidget::currentItemChanged, this, [this](QTreeWidgetItem *pItem) { m_ventana.SetCajaActual(GetCaja(pItem)); });
    connect(this, &QTreeWidget::itemActivated, this, [this](QTreeWidgetItem *pItem) {
        m_ventana.GetSolucion().PideAcceso(GetCaja(pItem));
    });
    connect(&ventana, &VCVentanaEntorno::comandosActualizados, this, &VCListaCajas::Actualiza);
}

VCMapCaja *VCListaCajas::GetCaja(QTreeWidgetItem const *pItem) const
{
    return pItem ? GetEstibador()->GetCaja(pItem->data(0, Qt::UserRole).toString()) : nullptr;
}

// The first state that applies hides the others: a locked box with changes only shows that it is
// unsaved. A box locked here shows nothing if its site is local.
QString VCListaCajas::GetEstado(VCMapCaja const *pCaja)
{
    if (!VCSolucionAbierta::EsAccesible(pCaja))
        return tr("con contraseña");
    if (pCaja->IsModified())
        return tr("sin guardar");
    if (pCaja->m_bBloqueada)
        return pCaja->m_pSitio && pCaja->m_pSitio->EsLocal() ? QString() : tr("desprotegido");
    return pCaja->GetUsuarioBloqueo().isEmpty() ? QString() : tr("lo tiene %1").arg(pCaja->GetUsuarioBloqueo());
}

static int GetNumeroHeredadas(VCMapCaja const *pCaja)
{
    QList<VCMapCaja const *> heredadas;
    pCaja->GetAllCajasHeredadas(heredadas);
    return heredadas.size();
}

// Updates the rows instead of creating them again, as the user may be moving through them.
void VCListaCajas::Actualiza()
{
    // Deleting rows and setCurrentItem() would otherwise emit currentItemChanged, and so set the
    // window's current box during the update.
    const QSignalBlocker callada(this);
    QList<VCMapCaja *> cajas = m_ventana.GetSolucion().GetCajas();
    // Must be stable, so that boxes with equal numbers don't swap rows between updates. Numbers 2,
    // 0, 1, 0 become 0, 0, 1, 2, with both zeros in their old order.
    std::stable_sort(cajas.begin(), cajas.end(), [](VCMapCaja const *p, VCMapCaja const *pOtra) {     // inherited ones first
        return GetNumeroHeredadas(p) < GetNumeroHeredadas(pOtra);
    });
    // With five rows and three boxes, rows 4 and 3 go and rows 0 to 2 are used again.
    while (topLevelItemCount() > cajas.size())
        delete topLevelItem(topLevelItemCount() - 1);
    for (int n = 0; n < cajas.size(); n++) {
        VCMapCaja const *pCaja = cajas.at(n);
        QTreeWidgetItem *pItem = n < topLevelItemCount() ? topLevelItem(n) : new QTreeWidgetItem(this);
        QString szNombre, szIcono;
        pCaja->GetNombreAndVersion(szNombre);
        pCaja->GetNameMimeSourceCajaTipoConLocks(szIcono, 0);
        // The site is only named if it isn't the solution's own.
        if (pCaja->m_pSitio && pCaja->m_pSitio != m_ventana.GetSolucion().GetSitio())
            szNombre += QStringLiteral(" (%1)").arg(pCaja->m_pSitio->m_szNombre);
        pItem->setData(0, Qt::UserRole, pCaja->m_szID);
        pItem->setText(0, szNombre);
        // The last icon name is kept in column 1, so the icon is only loaded when the name
        // changes. Compare before storing the new name.
        if (pItem->data(1, Qt::UserRole) != szIcono)
            pItem->setIcon(0, QIcon(szIcono));
        pItem->setData(1, Qt::UserRole, szIcono);
        pItem->setText(1, GetEstado(pCaja));
        pItem->setTextAlignment(1, Qt::AlignRight | Qt::AlignVCenter);
        pItem->setForeground(1, palette().placeholderText());
        // A row may now show a different box than before, so the current row has to be set again.
        if (pCaja == m_ventana.GetCajaActual())
            setCurrentItem(pItem);
    }
}

QSize VCListaCajas::sizeHint() const
{
    return QSize(m_ventana.GetAnchoDock(340, 250), 120);
}

void VCListaCajas::contextMenuEvent(QContextMenuEvent *pEvento)
{
    m_ventana.MuestraMenu(VCComando::eEnCajas, pEvento->globalPos());
}
