#pragma once
#include "commands/comandos.h"

// Login and logout, for all groups of commands.

// Checks the login and opens a session. Its key is returned in clave. Parameters 0 and 1 are the user and the
// digest, the payload is the client's VSysInfo.
unsigned short EntraUsuario(VCPeticion &peticion, quint8 nTipo, QByteArray &clave, quint32 &nUsuario, qint32 nInstancia = 0);
unsigned short EntraConClave(VCPeticion &peticion, quint8 nTipo);        // the reply is only the key
unsigned short SaleUsuario(VCPeticion &peticion);                        // for a command with eCualquierClave
