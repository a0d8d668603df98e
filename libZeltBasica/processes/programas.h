#pragma once

// Asked before a process or a script starts a program; null: always. A server says no to what a caller of its has made up.
extern bool (*g_pPuedeIniciarProgramas)();

inline bool PuedeIniciarProgramas() { return !g_pPuedeIniciarProgramas || g_pPuedeIniciarProgramas(); }
