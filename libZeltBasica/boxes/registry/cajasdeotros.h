#pragma once
#include <QList>

class QString;
class VCMapCaja;
class VCMapEstibador;
class VCSitio;

// Whether the program that holds the box's edit lock has been silent for so long that another user may force the lock.
bool EstaBloqueoAbandonado(VCMapCaja const *pCaja);

// That user holds what this program held: nobody works on here in vain. What was changed goes into a file, and the user is told.
void PierdeBloqueo(VCMapCaja *pCaja, QString const &szUsuario);
QString GetAvisoDeCopia(VCMapCaja const *pCaja);         // where that file is; empty if it couldn't be written

// Boxes held here that nobody holds on the server: while this program was silent somebody has taken them, and given them back.
QList<VCMapCaja *> GetBloqueosSueltos(VCSitio const *pSitio);
// Takes the edit lock again. Where somebody saved the box meanwhile, the server's copy wins; what was changed here goes into that file.
bool RecuperaBloqueo(VCMapCaja *pCaja);

// Reads again what others have saved of the boxes not held here. Beside older ones right formulas look wrong, links are given
// lengths that no longer hold, and nobody follows a new identifier who has begun to use the old one since.
void ReleeLoGuardadoPorOtros();

// The local solutions that another program of the same user has made since the registry was loaded.
void AddSitiosDeOtrosProgramas(VCMapEstibador &estibador);
