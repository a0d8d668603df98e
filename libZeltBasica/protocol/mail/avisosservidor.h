#pragma once
#include <QString>

// Messages from a server to its users, mostly developers. The server writes them in
// English, also in its log. Programs translate them.
enum class EAvisoServidor { VersionAnterior, VersionEnEspera, CampoEstrecho, ClaveRepetida, EnlaceCorto, NoCarga, HeredaOtra, SinDestinatario };

QString GetAvisoServidor(EAvisoServidor eAviso);         // %1, %2 … stand for values
QString TraduceAvisoServidor(QString const &szTexto);    // returns other texts unchanged
