#pragma once
#include "commands/comandos.h"

// What the logins and logouts of all groups share.

// Parameters user and digest, payload the client's system: a key, or the refusal. nInstancia goes into the session.
unsigned short EntraUsuario(VCPeticion &peticion, quint8 nTipo, QByteArray &clave, quint32 &nUsuario, qint32 nInstancia = 0);
unsigned short EntraConClave(VCPeticion &peticion, quint8 nTipo);        // the reply is the key alone
unsigned short SaleUsuario(VCPeticion &peticion);                        // its row takes any key
