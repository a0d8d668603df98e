#pragma once
#include "protocol/codigos.h"
#include <QString>

// Codes with which a login can end beside the server's others, and what some of those mean there.
enum EErrorConectar : unsigned short {
    eErrorSocket = eSinRespuesta, eErrorDireccion = 3, eErrorUsuarioPassword = eUsuarioOPassword, eErrorYaConectado = eYaExiste,
    eErrorVersionAnticuada = 42, eErrorVersionDiferente = 43, eErrorUsuarioBloqueado = eUsuarioBloqueado
};

// What it means to the user; null for any other code.
QString GetMensajeErrorConectar(unsigned short nError, QString const &szServidor);
