/*
 * Fills combo boxes with objects of a box and reads the chosen one back. Both functions depend on
 * the same type of item data, so a change in one needs the same change in the other.
 */
#include "combosasistente.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include <QComboBox>

void AddObjetosACombo(QComboBox *pCombo, VCMapCaja const *pCaja, EMITipoMapObjeto eTipo, VCIdentificadorRef const *pTabla)
{
    QList<VCMapObjeto const *> objetos;
    if (pTabla)
        pCaja->GetAllObjetos(eTipo, *pTabla, objetos);
    else
        pCaja->GetAllObjetos(eTipo, objetos);
    // Stable, so objects with equal identifiers keep the order in which GetAllObjetos() gave them.
    std::stable_sort(objetos.begin(), objetos.end(), [](auto const *a, auto const *b) { return a->GetIdentificador() < b->GetIdentificador(); });
    const QIcon icono = GetIconoTipo(eTipo);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
        QString szDescriptor;
        pObjeto->GetFullDescriptor(szDescriptor);
        pCombo->addItem(icono, szDescriptor, QVariant::fromValue(pObjeto->GetFullID()));
    }
}

VCIdentificadorRef GetReferenciaDeCombo(QComboBox const *pCombo)
{
    // Without a current item the data are an invalid QVariant, which also gives an empty
    // reference.
    return pCombo ? pCombo->currentData().value<VCIdentificadorRef>() : VCIdentificadorRef();
}
