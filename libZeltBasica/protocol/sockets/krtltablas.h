#pragma once
#include <QtGlobal>

// What the protocol knows of its commands and error codes; no socket here.

constexpr int nGruposKrtl = 5;
constexpr int nErroresKrtl = 58;

struct VCGrupoKrtl {
    char cLetra;                             // as the command line names the group
    int nComandos;
    const char *const *paszDescripciones;
    const quint32 *panParametrosMinimos;
};
extern const VCGrupoKrtl _aGruposKrtl[nGruposKrtl];
extern const char *const _aszDescGruposKrtl[nGruposKrtl];
extern const char *const _aszDescErroresKrtl[nErroresKrtl];
