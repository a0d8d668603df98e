/*
 * Gathers the children of a container that match a kind, a table, or a data origin or destination,
 * and hands them out as pointers, identifiers or entries of a choice list. The overloads that fill
 * a QList do the selecting. Those that fill a VCEnumList run the matching QList overload on a
 * local list and then turn the result into entries. Nothing here changes the container, and the
 * pointers handed out still belong to it, so they must not be used after the child is deleted.
 */
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"

// --- Collecting children: lists --------------------------------------------------------------------------------------

void VCContenedorMapObjetos::GetObjetos(EMITipoMapObjeto eTipo, QList<VCMapObjeto const *> &objetos) const
{
    for (VCMapObjeto const *pHijo : HijosEnOrden(eTipo))
        objetos.append(pHijo);
}

void VCContenedorMapObjetos::GetObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla,
                                        QList<VCMapObjeto const *> &objetos) const
{
    // The cast in the loop is only valid for kinds tied to a table, so this test must stay before
    // it. For other kinds nothing is appended.
    if (!VCMapObjeto::EsObjetoAsociadoTabla(eTipo))
        return;
    for (VCMapObjeto const *pHijo : HijosEnOrden(eTipo)) {
        if (static_cast<VCMapObjDeTabla const *>(pHijo)->GetTablaAsociada() == tabla)
            objetos.append(pHijo);
    }
}

static void AddIdentificadores(QList<VCMapObjeto const *> const &objetos, QList<VCIdentificadorPrimario> &ids)
{
    for (VCMapObjeto const *pObjeto : objetos)
        ids.append(pObjeto->GetIdentificador());
}

void VCContenedorMapObjetos::GetIDObjetos(EMITipoMapObjeto eTipo, QList<VCIdentificadorPrimario> &ids) const
{
    // The local list keeps the conversion to the objects found by this call; identifiers already
    // in ids stay in front of them.
    QList<VCMapObjeto const *> objetos;
    GetObjetos(eTipo, objetos);
    AddIdentificadores(objetos, ids);
}

void VCContenedorMapObjetos::GetIDObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla,
                                          QList<VCIdentificadorPrimario> &ids) const
{
    QList<VCMapObjeto const *> objetos;
    GetObjetos(eTipo, tabla, objetos);
    AddIdentificadores(objetos, ids);
}

// Appends the children that acepta() accepts, ordered by identifier even if their kind has a physical order.
template <typename Acepta>
void VCContenedorMapObjetos::Recoge(EMITipoMapObjeto eTipo, QList<VCMapObjeto const *> &objetos, Acepta acepta) const
{
    // The pointer is null when the container never had children of this kind; then nothing is
    // appended.
    if (Subcaja const *pSubcaja = GetSubcaja(eTipo)) {
        // Iterating a QMap yields its values in key order. With identifiers that sort A, B, C and
        // the physical order C, A, B, this gives A, B, C, while GetObjetos() gives C, A, B.
        for (VCMapObjeto const *pHijo : *pSubcaja) {
            if (acepta(pHijo))
                objetos.append(pHijo);
        }
    }
}

void VCContenedorMapObjetos::GetObjetosSegunOrigen(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen,
                                                   VCIdentificadorRef const &tabla, QList<VCMapObjeto const *> &objetos) const
{
    // GetOrigen() has to run before idTabla is compared, and the left side of && guarantees that.
    // A new idTabla for each child keeps the table of one child from being matched against the
    // next.
    Recoge(eTipo, objetos, [&](VCMapObjeto const *pHijo) {
        VCIdentificadorRef idTabla;
        return pHijo->GetOrigen(idTabla) == eOrigen && idTabla == tabla;
    });
}

void VCContenedorMapObjetos::GetObjetosSegunDestino(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eDestino,
                                                    VCIdentificadorRef const &tabla, QList<VCMapObjeto const *> &objetos) const
{
    Recoge(eTipo, objetos, [&](VCMapObjeto const *pHijo) {
        VCIdentificadorRef idTabla;
        return pHijo->GetDestino(idTabla) == eDestino && idTabla == tabla;
    });
}

void VCContenedorMapObjetos::GetObjetosSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla,
                                                   QList<VCMapObjeto const *> &objetos) const
{
    // The result is grouped by kind in the numeric order of the enum, and sorted by identifier
    // only within each kind.
    for (int i = 0; i < NumeroTiposMapObjeto; i++)
        GetObjetosSegunOrigen(EMITipoMapObjeto(i), eOrigen, tabla, objetos);
}

void VCContenedorMapObjetos::GetObjetosSegunDestino(EMIOrigenDeDatos eDestino, VCIdentificadorRef const &tabla,
                                                    QList<VCMapObjeto const *> &objetos) const
{
    for (int i = 0; i < NumeroTiposMapObjeto; i++)
        GetObjetosSegunDestino(EMITipoMapObjeto(i), eDestino, tabla, objetos);
}

// --- Collecting children: choices ------------------------------------------------------------------------------------

static void AddNinguno(VCEnumList &lista, bool bNinguno)
{
    // The entry carries an empty VCIdentificadorRef, also in lists whose other entries carry a
    // VCIdentificadorPrimario.
    if (bNinguno)
        lista.addItemNinguno(QVariant::fromValue(VCIdentificadorRef()));
}

// Shows the full descriptor of each object and stores its full ID as the value of the entry, so a
// choice leads back to the object without keeping a pointer to it.
static void AddReferencias(QList<VCMapObjeto const *> const &objetos, VCEnumList &lista, bool bNinguno)
{
    AddNinguno(lista, bNinguno);
    for (VCMapObjeto const *pObjeto : objetos) {
        QString szDescriptor;
        pObjeto->GetFullDescriptor(szDescriptor);
        lista.addItem(szDescriptor, QVariant::fromValue(pObjeto->GetFullID()));
    }
}

// Unlike AddReferencias(), text and value both come from the primary identifier alone.
static void AddIdentificadores(QList<VCIdentificadorPrimario> const &ids, VCEnumList &lista, bool bNinguno)
{
    AddNinguno(lista, bNinguno);
    for (VCIdentificadorPrimario const &id : ids)
        lista.addItem(id.GetTexto(), QVariant::fromValue(id));
}

void VCContenedorMapObjetos::GetObjetos(EMITipoMapObjeto eTipo, VCEnumList &lista, bool bNinguno) const
{
    QList<VCMapObjeto const *> objetos;
    GetObjetos(eTipo, objetos);
    AddReferencias(objetos, lista, bNinguno);
}

void VCContenedorMapObjetos::GetObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista,
                                        bool bNinguno) const
{
    // For a kind not tied to a table this list stays empty, but the choice "none" is still added
    // if bNinguno is set.
    QList<VCMapObjeto const *> objetos;
    GetObjetos(eTipo, tabla, objetos);
    AddReferencias(objetos, lista, bNinguno);
}

void VCContenedorMapObjetos::GetIDObjetos(EMITipoMapObjeto eTipo, VCEnumList &lista, bool bNinguno) const
{
    QList<VCIdentificadorPrimario> ids;
    GetIDObjetos(eTipo, ids);
    AddIdentificadores(ids, lista, bNinguno);
}

void VCContenedorMapObjetos::GetIDObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista,
                                          bool bNinguno) const
{
    QList<VCIdentificadorPrimario> ids;
    GetIDObjetos(eTipo, tabla, ids);
    AddIdentificadores(ids, lista, bNinguno);
}

void VCContenedorMapObjetos::GetObjetosSegunOrigen(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen,
                                                   VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    QList<VCMapObjeto const *> objetos;
    GetObjetosSegunOrigen(eTipo, eOrigen, tabla, objetos);
    AddReferencias(objetos, lista, bNinguno);
}

void VCContenedorMapObjetos::GetObjetosSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla,
                                                   VCEnumList &lista, bool bNinguno) const
{
    QList<VCMapObjeto const *> objetos;
    // All kinds are collected before any entry is made, so "none" appears once at the top. Calling
    // the VCEnumList overload for each kind instead would repeat it per kind.
    GetObjetosSegunOrigen(eOrigen, tabla, objetos);
    AddReferencias(objetos, lista, bNinguno);
}

void VCContenedorMapObjetos::GetObjetosSegunDestino(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eDestino,
                                                    VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    QList<VCMapObjeto const *> objetos;
    GetObjetosSegunDestino(eTipo, eDestino, tabla, objetos);
    AddReferencias(objetos, lista, bNinguno);
}

void VCContenedorMapObjetos::GetObjetosSegunDestino(EMIOrigenDeDatos eDestino, VCIdentificadorRef const &tabla,
                                                    VCEnumList &lista, bool bNinguno) const
{
    QList<VCMapObjeto const *> objetos;
    GetObjetosSegunDestino(eDestino, tabla, objetos);
    AddReferencias(objetos, lista, bNinguno);
}
