#pragma once
#include "model/vcmapobjeto.h"
#include <QPointer>
#include <memory>
#include <optional>

class QIcon;
class VCIdentificadorTotal;
class VCView;

// Functions for all code that edits map objects.

using EPropiedadComun = VCMapObjeto::EPropiedadComun;

// Returns the box of an object, or pContenedor itself if it is a box. Null for null and for objects outside any box.
VCMapCaja *GetCajaDe(VCContenedorMapObjetos const *pContenedor);

// True: this program has locked the object's box for editing. Check this before any edit:
// if it is false, the setters throw.
bool PuedeModificarse(VCContenedorMapObjetos const *pContenedor);

// Notify the other views before and after a property changes: a row in the property table of the object's kind (nFila), or
// a common property (eComun, with nFila = -1).
void NotificaAntesModificar(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun);
void NotificaModificado(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun);

// Both change the object and send a notice before and after that. False, without notices: the box may not be changed,
// nothing would change, or the identifier is empty or taken.
bool CambiaIdentificador(VCView *pEmisor, VCMapObjeto *pObjeto, VCIdentificadorPrimario const &id);
// Changes only the name in the current language.
bool CambiaNombre(VCView *pEmisor, VCMapObjeto *pObjeto, QString const &szNombre);

// Read the arguments of a notice. GetObjetoAviso() returns null if the first argument is a box: in notices about the
// project, and before a main object is created.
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

// True if all these uses are in objects that the system creates itself (plural links). It creates those again,
// so nobody has to replace what they refer to.
bool SoloLoUsanDerivados(VCIdentificadorTotalConUsos const &usado);

// True if pObjeto or an object below it refers to pUsado, also as its associated table.
bool UsaObjeto(VCMapObjeto const *pObjeto, VCMapObjeto const *pUsado);

// Return a paragraph for the question before a deletion. It lists the objects that use the ones in the list,
// or the given names. Empty if there are none.
QString GetParrafoUsuarios(QList<VCMapObjeto *> const &objetos);
QString GetParrafoUsuarios(QStringList aszUsuarios);

// Creates the plural links of all tables again and notifies all views. VCObjetoVivo pointers then point to the new links.
void RenuevaHistoricos();

// Creates an object outside any box, to read saved data into.
std::unique_ptr<VCMapObjeto> NuevoObjetoSuelto(EMITipoMapObjeto eTipo);

// Writes the object's SaveBinary() data and, for a table, its origins
// (boxes/historiatablas.h), which aren't part of that data.
void GuardaConOrigenes(QDataStream &flujo, VCMapObjeto const *pObjeto);
void LeeOrigenes(QDataStream &flujo, VCMapObjeto *pObjeto);          // call after reading the object's own data

// After pRenombrado was renamed: replaces its old identifier in data that GuardaConOrigenes() wrote. The
// data contains main objects of pCaja, of the kinds in tipos, or else only the sub-object pDentro.
// False: not possible; the data stays unchanged.
bool SigueRenombrado(QByteArray &baImagenes, QList<EMITipoMapObjeto> const &tipos, VCMapCaja const *pCaja,
                     VCMapObjeto const *pDentro, VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes);

// Remembers the old identifier of an object between the two notices about its renaming.
class VCNombreAnterior
{
public:
    void AntesDeModificar(VCMapObjeto const *pObjeto, EPropiedadComun eComun);
    // pAntes: the old identifier if the notice contains it (after an undo), else null. Returns nothing if it is unknown.
    std::optional<VCIdentificadorPrimario> Toma(VCMapObjeto const *pObjeto, VCIdentificadorPrimario const *pAntes);

private:
    QPointer<VCMapObjeto const> m_pObjeto;               // object that is about to be renamed
    VCIdentificadorPrimario m_id;
};

VCIdentificadorTotal GetIdTotal(VCMapObjeto const *pObjeto);
QString GetNombreTipo(EMITipoMapObjeto eTipo);           // in the singular
QString GetNombreTipos(EMITipoMapObjeto eTipo);
QIcon GetIconoTipo(EMITipoMapObjeto eTipo, int nSize = 0);
