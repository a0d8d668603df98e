#pragma once

// Returns whether processes and scripts may start programs now. Null: they always may. A server refuses
// this to processes that only a client has sent.
extern bool (*g_pPuedeIniciarProgramas)();

inline bool PuedeIniciarProgramas() { return !g_pPuedeIniciarProgramas || g_pPuedeIniciarProgramas(); }
