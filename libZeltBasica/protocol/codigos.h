#pragma once

// Why a command failed. The codes of the first group and the last code are set by the client, never sent.
enum ECodigo : unsigned short {
    eBien = 0,
    eSinRespuesta = 1,                       // the command may have been done
    eRespuestaIncorrecta = 2,
    eSinConexion = 31,                       // the command didn't reach the server

    eComandoDesconocido = 4,
    eUsuarioOPassword = 5,
    eSolucionDesconocida = 6,
    eCajaDesconocida = 7,
    eYaExiste = 8,
    eNoExiste = 9,
    eClaveIncorrecta = 10,
    eNoAutorizado = 11,
    eErrorOperacion = 12,
    eCajaBloqueada = 13,
    eCajaNoBloqueada = 14,
    eInstanciaDesconocida = 15,
    eTablaDesconocida = 16,
    eIndiceDesconocido = 17,
    eCampoDesconocido = 18,
    eTransaccionDesconocida = 19,
    eFichaBloqueada = 20,
    eFichaConPlurales = 21,
    eFichaNoExiste = 22,
    eCampoModificado = 23,
    eErrorLectura = 24,
    eErrorEscritura = 25,
    eUsuarioConSesiones = 29,
    eTransaccionDeshechaPorBloqueo = 30,
    eCodigoRepetido = 32,
    eCodigoNoValido = 33,
    eClaveRepetida = 34,
    eFichaYaNoExiste = 35,
    eNegadaPorTrigger = 36,
    eElementoNoExiste = 37,
    eCajasConInstancias = 38,
    eProcesoNoEjecutable = 39,
    eOrigenIncorrecto = 40,
    eSesionConProcesos = 45,
    eUsuarioBloqueado = 46,
    eSolucionNoCreada = 47,
    eTransaccionDeshecha = 51,
    eTransaccionNoFinalizada = 52,
    eCopiaNoHecha = 55,
    eBusquedaNoHecha = 56,

    eEnDuda = 0xFFFF,                        // a commit with an unknown result
};

// Percentage in the last progress message before a reply: the command has had an effect that stays even if its
// transaction is rolled back, such as a queued process.
constexpr int nPorcentajeFirme = 101;
// Percentage after a remote function without such an effect. Older servers send neither value.
constexpr int nPorcentajeSinRastro = 102;
