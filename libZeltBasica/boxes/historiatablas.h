#pragma once
#include <QJsonObject>

class VCMapCaja;
class VCMapObjeto;

// Records outlive the names of their tables and fields. So each of these has an origin, a name that no rename or move changes:
// "CAJA.kcd/CLIENTES" or "TELEFONO" for what was there when the history began, with "@" and the number of the save that first
// had it for all that came later. Equal origins are the same thing, and one with "@" that is met nowhere else is new.
//
// The list of the last save lies in the project's file bank, and goes wherever the project goes:
//     {"SOCIOS": {"": "CAJA.kcd/CLIENTES", "ID": "ID", "MOVIL": "TELEFONO", "EMAIL": "EMAIL@1f4k0q"}, …}
// What a program that knows nothing of it has renamed or made since is not in that list, and has no known origin; it ends in
// "~" where the plain one is another's. Under "plurales" it has the names of plural links (VCMapCajaDatos::m_plurales).

// To all that has none yet. What takes the identifier of something that has gone since the last save continues it.
void DaOrigenes(VCMapCaja &caja);
// Before each save of a box; and of one that has no list yet, before anything changes in it.
void AnotaHistoria(VCMapCaja &caja);
void AplicaHistoria(VCMapCaja &caja);                // to the tables of a box just loaded
// What a box has got back, as its unsaved changes were dropped, goes on there: where it had been taken since it is new.
void SueltaDevueltas(VCMapCaja const &releida);

// The same for one table, wherever else it is kept.
QJsonObject GetOrigenes(VCMapObjeto const *pTabla);
void PonOrigenes(VCMapObjeto *pTabla, QJsonObject const &origenes);
