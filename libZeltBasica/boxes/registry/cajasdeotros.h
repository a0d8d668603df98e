#pragma once
#include <QList>

class QString;
class VCMapCaja;
class VCMapEstibador;
class VCSitio;

// True: the program that has the box's edit lock has been silent for so long that another user may force the lock.
bool EstaBloqueoAbandonado(VCMapCaja const *pCaja);

// Unlocks a box because another user has the edit lock now: changes made here could no longer be saved. Writes
// unsaved changes to a file, and shows a message.
void PierdeBloqueo(VCMapCaja *pCaja, QString const &szUsuario);
QString GetAvisoDeCopia(VCMapCaja const *pCaja);         // message with the path of that file; empty if there is none

// Returns the boxes of pSitio that are locked here, but by nobody on the server. This happens if another user forces the
// lock while this program is silent, and then releases it.
QList<VCMapCaja *> GetBloqueosSueltos(VCSitio const *pSitio);
// Locks the box again. If somebody has saved it meanwhile, reads the server's version and writes the changes
// made here to the same file as PierdeBloqueo().
bool RecuperaBloqueo(VCMapCaja *pCaja);

// Reads the boxes again that others have saved since, except those locked here. With old versions correct formulas look
// wrong, links get outdated lengths, and renaming an object misses the references that others have added to it.
void ReleeLoGuardadoPorOtros();

// Adds the local solutions that other programs of the same user have created since the registry was loaded.
void AddSitiosDeOtrosProgramas(VCMapEstibador &estibador);
