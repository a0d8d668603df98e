#pragma once
#include "records/codecscampo.h"
#include <QByteArray>
#include <QList>
#include <QPair>

class VCIdentificadorPrimario;
class VCMapObjeto;

// Which bytes a search key has: only the parts given (eBusParcial), or the whole length,
// filled up with the lowest or the highest bytes.
enum E_ModoBus { eBusParcial, eBusLimiteInferior, eBusLimiteSuperior };

// Build the key for searching an index and return its length. -1: there is no such index, or no key can contain one of the
// values. Limits use the nearest possible value instead.
unsigned int CalcularBufferClave(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores,
                                 QByteArray &clave, E_ModoBus eModo);
unsigned int CalcularBufferClaveIC(VCMapObjeto const *pIndiceComplejo, QList<VCDato> const &valores, QByteArray &clave, E_ModoBus eModo);

// Return the beginnings of keys, or the ranges of keys, that find all records with these values, or between them. The index
// can be simple or complex. The list is empty if no key can contain one of the values. It can have several elements: a
// signed number that was never set is stored as zeros, not as the key of 0, but must be found as 0.
using VCTramoClaves = QPair<QByteArray, QByteArray>;
QList<QByteArray> CalcularPrefijos(VCMapObjeto const *pIndice, QList<VCDato> const &valores);
QList<VCTramoClaves> CalcularLimites(VCMapObjeto const *pIndice, QList<VCDato> const &desde, QList<VCDato> const &hasta);

// Returns how a part of an index stores its value: like its field, unless the part has a conversion or a formula.
VCFormaValor GetFormaParte(VCMapObjeto const *pParte);
VCFormaValor GetFormaParteComplejo(VCMapObjeto const *pParte);
