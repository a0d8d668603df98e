#pragma once
#include <QList>

class VCClientFicha;

// Checks, before saving, that the masters selected for these records still exist. Otherwise the records would point to the
// next master that gets the deleted one's code, or would follow a sub-master to its new master. False: has shown the user
// which masters are lost. nTransaccion: the transaction that will save the records, or 0.
bool EstanSusMaestros(QList<VCClientFicha *> const &fichas, unsigned int nTransaccion);
