#pragma once
#include "model/vcmapobjeto.h"
#include <QPointer>
#include <memory>
#include <optional>

class QIcon;
class VCIdentificadorTotal;
class VCView;

// What all who edit map objects share.

using EPropiedadComun = VCMapObjeto::EPropiedadComun;

// The box itself or that of an object; null for null and outside a box.
VCMapCaja *GetCajaDe(VCContenedorMapObjetos const *pContenedor);

// The question before any edit: does this program hold the box? The setters throw where the answer is no.
bool PuedeModificarse(VCContenedorMapObjetos const *pContenedor);

// The notices before and after the change of a property: a row of the kind's table, or else -1 and a common property.
void NotificaAntesModificar(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun);
void NotificaModificado(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun);

// Each between its two notices. False, and nobody told, where nothing would change or the identifier is taken.
bool CambiaIdentificador(VCView *pEmisor, VCMapObjeto *pObjeto, VCIdentificadorPrimario const &id);
bool CambiaNombre(VCView *pEmisor, VCMapObjeto *pObjeto, QString const &szNombre);   // in the current language alone

// What notices carry. The first argument is a box in those of the project and before a main object is made: then null.
inline VCMapObjeto *GetObjetoAviso(void *p1)
{
    return qobject_cast<VCMapObjeto *>(static_cast<VCContenedorMapObjetos *>(p1));
}
inline int GetFilaAviso(void const *p2)
{
    return p2 ? *static_cast<int const *>(p2) : -1;
}
inline EPropiedadComun GetComunAviso(void const *p3)
{
    return EPropiedadComun(GetFilaAviso(p3));
}

// Plural links, which are derived anew wherever their table is: nobody has to find a replacement for what they lead to.
bool SoloLoUsanDerivados(VCIdentificadorTotalConUsos const &usado);

// Whether an object or one below it names another, also as its table.
bool UsaObjeto(VCMapObjeto const *pObjeto, VCMapObjeto const *pUsado);

// For a question before they go: a paragraph that names who uses them, or those names. Empty when nobody does.
QString GetParrafoUsuarios(QList<VCMapObjeto *> const &objetos);
QString GetParrafoUsuarios(QStringList aszUsuarios);

// Derives the plural links of all tables anew; kept pointers follow, and all views are told.
void RenuevaHistoricos();

// An object outside any box, to read an image into.
std::unique_ptr<VCMapObjeto> NuevoObjetoSuelto(EMITipoMapObjeto eTipo);

// An image that is read back in this program, with what only the project's history says of a table.
void GuardaConOrigenes(QDataStream &flujo, VCMapObjeto const *pObjeto);
void LeeOrigenes(QDataStream &flujo, VCMapObjeto *pObjeto);          // after its image

// Such images of main objects of a box, or the one of an object inside another, may name something renamed since: they then do
// so by its new identifier. False, and nothing changes, when they can't.
bool SigueRenombrado(QByteArray &baImagenes, QList<EMITipoMapObjeto> const &tipos, VCMapCaja const *pCaja,
                     VCMapObjeto const *pDentro, VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes);

// What an object was called before the rename that a notice tells of.
class VCNombreAnterior
{
public:
    void AntesDeModificar(VCMapObjeto const *pObjeto, EPropiedadComun eComun);
    // pAntes: where an undo has brought back another name. None: it is not known.
    std::optional<VCIdentificadorPrimario> Toma(VCMapObjeto const *pObjeto, VCIdentificadorPrimario const *pAntes);

private:
    QPointer<VCMapObjeto const> m_pObjeto;               // the last whose identifier was about to change
    VCIdentificadorPrimario m_id;
};

VCIdentificadorTotal GetIdTotal(VCMapObjeto const *pObjeto);
QString GetNombreTipo(EMITipoMapObjeto eTipo);           // in the singular
QString GetNombreTipos(EMITipoMapObjeto eTipo);
QIcon GetIconoTipo(EMITipoMapObjeto eTipo, int nSize = 0);
