#pragma once
#include <QList>

class VCClientFicha;

// Before records are saved: whether the masters that were chosen for them are still there. They would pass to the next one with the
// code of one that somebody has deleted, and with a sub-master to whoever has that now. False: the user has been told.
// nTransaccion: in which they will be saved, or 0.
bool EstanSusMaestros(QList<VCClientFicha *> const &fichas, unsigned int nTransaccion);
