#pragma once
#include "protocol/codigos.h"
#include <QString>

// Error codes of a login. The server can return others, too.
enum EErrorConectar : unsigned short {
    eErrorSocket = eSinRespuesta, eErrorDireccion = 3, eErrorUsuarioPassword = eUsuarioOPassword, eErrorYaConectado = eYaExiste,
    eErrorVersionAnticuada = 42, eErrorVersionDiferente = 43, eErrorUsuarioBloqueado = eUsuarioBloqueado
};

// Returns the text for the user; null for a code without one.
QString GetMensajeErrorConectar(unsigned short nError, QString const &szServidor);
