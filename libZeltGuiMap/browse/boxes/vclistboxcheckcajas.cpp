/*
 * Each row stores its box under Qt::UserRole when it is added, and GetCajasSelect reads the ticked
 * ones back from there in row order.
 */
#include "vclistboxcheckcajas.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "services/sessions/vcsitio.h"

QListWidgetItem *VCListBoxCheckCajas::AddCaja(VCMapCaja *pCaja)
{
    QString szTexto = FilasSelector::NombreYVersion(pCaja);
    if (pCaja->m_pSitio)
        szTexto += QLatin1String(" : ") + pCaja->m_pSitio->GetNombreCompleto();
    return addItem(FilasSelector::IconoCaja(pCaja), szTexto, false, QVariant::fromValue(pCaja));
}

int VCListBoxCheckCajas::GetCajasSelect(QList<VCMapCaja *> &cajas) const
{
    // cajas isn't cleared first. With 2 of 5 rows ticked it grows by 2 and the result is 5.
    for (int n = 0; n < count(); n++) {
        if (item(n)->checkState() == Qt::Checked)
            cajas.append(item(n)->data(Qt::UserRole).value<VCMapCaja *>());
    }
    return count();
}
