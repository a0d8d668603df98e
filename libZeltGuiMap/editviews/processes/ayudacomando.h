#pragma once
#include <QString>

enum class EMIComandoInstruccion : qint16;

// The help page of a command, written from its row of the catalogue: where it may stand, its parameters, its nested lines.
QString GetPaginaAyudaComando(EMIComandoInstruccion eComando);
// A sentence: with which data it may be used.
QString GetOrigenesComando(EMIComandoInstruccion eComando);
