#pragma once
#include <QtGlobal>

// The commands and error codes of the protocol.

constexpr int nGruposKrtl = 5;
constexpr int nErroresKrtl = 58;

struct VCGrupoKrtl {
    char cLetra;                             // the group's letter in the command line
    int nComandos;
    const char *const *paszDescripciones;
    const quint32 *panParametrosMinimos;
};
extern const VCGrupoKrtl _aGruposKrtl[nGruposKrtl];
extern const char *const _aszDescGruposKrtl[nGruposKrtl];
extern const char *const _aszDescErroresKrtl[nErroresKrtl];
