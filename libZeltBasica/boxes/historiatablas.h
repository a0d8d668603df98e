#pragma once
#include <QJsonObject>

class VCMapCaja;
class VCMapObjeto;

// Tables and fields may be renamed or moved while a server has records of them. So each has an origin, which stays the same.
// For those that existed when the list of origins was created, the origin is their identifier at that time, such as
// "CAJA.kcd/CLIENTES" for a table and "TELEFONO" for a field. Later ones also have "@" and a random number, except for the
// first fields of a new table. Tables or fields with the same origin are the same. If an origin with "@" is found nowhere
// else, the table or field is new.
//
// The list of origins at the last save is a file in the project's file bank:
//     {"SOCIOS": {"": "CAJA.kcd/CLIENTES", "ID": "ID", "MOVIL": "TELEFONO", "EMAIL": "EMAIL@1f4k0q"}, …}
// A program that doesn't know the list may have added or renamed tables and fields since. They aren't in the list, so their
// identifier counts as origin, with a "~" if another one has that origin. The entry "plurales" contains the names of plural
// links (VCMapCajaDatos::m_plurales).

// Gives an origin to each table and field that has none yet. If a table or field was deleted since the last save and a new
// one has its identifier, the new one gets its origin, and so continues it.
void DaOrigenes(VCMapCaja &caja);
// Writes the list of a data box to its file bank. Called before each save. The development environment also calls it after
// loading, so that a box has a list before anything in it changes.
void AnotaHistoria(VCMapCaja &caja);
void AplicaHistoria(VCMapCaja &caja);                // sets the origins of a box just loaded
// Call after a box was read again without its unsaved changes. If a table had been moved from it to another box, both boxes
// have that table now: the one in the other box becomes a new table, unless that box was already saved with it.
void SueltaDevueltas(VCMapCaja const &releida);

// The origins of a table and its fields by identifier; the table's own has an empty key. For copies that are
// kept elsewhere, for example on the clipboard.
QJsonObject GetOrigenes(VCMapObjeto const *pTabla);
void PonOrigenes(VCMapObjeto *pTabla, QJsonObject const &origenes);
