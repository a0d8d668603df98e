#pragma once
#include "editviews/base/edicion.h"
#include "model/values/vcimagen.h"
#include <QVariant>

// The values of properties as they travel between models and editors: each in a QVariant of its own class, integers as int
// or unsigned. Those that write send no notices, and need a box that may be changed.

Q_DECLARE_METATYPE(VCStringsMapIdiomas)
Q_DECLARE_METATYPE(VCImagen)

QVariant GetValorPropiedad(VCMapObjeto const *pObjeto, int nFila);
QVariant GetValorComun(VCMapObjeto const *pObjeto, EPropiedadComun eComun);
void SetValorPropiedad(VCMapObjeto *pObjeto, int nFila, QVariant const &valor);
void SetValorComun(VCMapObjeto *pObjeto, EPropiedadComun eComun, QVariant const &valor);

// For Qt::DisplayRole: a text, or the value itself where a delegate paints it.
QVariant GetVistaPropiedad(VCMapObjeto *pObjeto, int nFila);
QVariant GetVistaComun(VCMapObjeto const *pObjeto, EPropiedadComun eComun);

EMITipoDeDato GetTipoDeDatoComun(EPropiedadComun eComun);
bool SonDatosIguales(QVariant const &uno, QVariant const &otro, EMITipoDeDato eDato);    // QVariant itself can't tell

// The parameters of instructions are stored as texts, whatever type they stand for.
QVariant StringVariableToVariant(QString const &szTexto, EMITipoDeDato eDato);
QString VariantToStringVariable(QVariant const &valor, EMITipoDeDato eDato);
