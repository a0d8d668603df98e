#pragma once
#include "records/codecscampo.h"
#include <QByteArray>
#include <QList>
#include <QPair>

class VCIdentificadorPrimario;
class VCMapObjeto;

// A search key: only the parts given, or the whole length filled up with the lowest or the highest bytes.
enum E_ModoBus { eBusParcial, eBusLimiteInferior, eBusLimiteSuperior };

// Builds the key by which an index is searched and answers its length; -1 without such an index and for a value that no
// key can hold. The bounds take the nearest value instead.
unsigned int CalcularBufferClave(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores,
                                 QByteArray &clave, E_ModoBus eModo);
unsigned int CalcularBufferClaveIC(VCMapObjeto const *pIndiceComplejo, QList<VCDato> const &valores, QByteArray &clave, E_ModoBus eModo);

// What finds all records with these values, or between them, by an index of either kind; nothing for a value that no key can hold.
// A signed number that was never written is stored as zeros, below all others, and is 0 as well.
using VCTramoClaves = QPair<QByteArray, QByteArray>;
QList<QByteArray> CalcularPrefijos(VCMapObjeto const *pIndice, QList<VCDato> const &valores);
QList<VCTramoClaves> CalcularLimites(VCMapObjeto const *pIndice, QList<VCDato> const &desde, QList<VCDato> const &hasta);

// How a part of an index holds its value: as its field does, unless it has a conversion.
VCFormaValor GetFormaParte(VCMapObjeto const *pParte);
VCFormaValor GetFormaParteComplejo(VCMapObjeto const *pParte);
