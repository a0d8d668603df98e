#pragma once
#include <QString>

// Codes with which a login can end beside the server's others.
enum EErrorConectar : unsigned short {
    eErrorSocket = 1, eErrorDireccion = 3, eErrorUsuarioPassword = 5, eErrorYaConectado = 8, eErrorOperacion = 12,
    eErrorLectura = 24, eErrorEscritura = 25, eErrorVersionAnticuada = 42, eErrorVersionDiferente = 43, eErrorUsuarioBloqueado = 46
};

// What it means to the user; null for any other code.
QString GetMensajeErrorConectar(unsigned short nError, QString const &szServidor);
