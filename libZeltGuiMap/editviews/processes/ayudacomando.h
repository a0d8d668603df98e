#pragma once
#include <QString>

enum class EMIComandoInstruccion : qint16;

// Returns the help page of a command. It is made from the catalogue: the data that the
// command needs, its parameters, its nested lines.
QString GetPaginaAyudaComando(EMIComandoInstruccion eComando);
// Returns a sentence about the data with which the command can be used.
QString GetOrigenesComando(EMIComandoInstruccion eComando);
