#pragma once
#include <QString>

// What a server tells its users, mostly those who are developing on it. It writes English, in its log too; the programs show it in their language.
enum class EAvisoServidor { VersionAnterior, VersionEnEspera, CampoEstrecho, ClaveRepetida, EnlaceCorto, NoCarga, HeredaOtra, SinDestinatario };

QString GetAvisoServidor(EAvisoServidor eAviso);         // to be completed with its data
QString TraduceAvisoServidor(QString const &szTexto);    // a text that is none of these stays as it is
