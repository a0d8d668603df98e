#pragma once
#include "editviews/base/edicion.h"
#include "model/values/vcimagen.h"
#include <QVariant>

// Read and write the properties of map objects. Models and editors exchange the values as QVariants that
// contain the property's own class, or int or unsigned for integers. The functions that write don't notify the
// views, and need a box that may be changed.

Q_DECLARE_METATYPE(VCStringsMapIdiomas)
Q_DECLARE_METATYPE(VCImagen)

QVariant GetValorPropiedad(VCMapObjeto const *pObjeto, int nFila);
QVariant GetValorComun(VCMapObjeto const *pObjeto, EPropiedadComun eComun);
void SetValorPropiedad(VCMapObjeto *pObjeto, int nFila, QVariant const &valor);
void SetValorComun(VCMapObjeto *pObjeto, EPropiedadComun eComun, QVariant const &valor);

// Return the value for Qt::DisplayRole: a text, or the value itself if a delegate paints it.
QVariant GetVistaPropiedad(VCMapObjeto *pObjeto, int nFila);
QVariant GetVistaComun(VCMapObjeto const *pObjeto, EPropiedadComun eComun);

EMITipoDeDato GetTipoDeDatoComun(EPropiedadComun eComun);
bool SonDatosIguales(QVariant const &uno, QVariant const &otro, EMITipoDeDato eDato);    // QVariant can't compare these classes

// Convert the parameters of instructions, which are stored as texts whatever their type is.
QVariant StringVariableToVariant(QString const &szTexto, EMITipoDeDato eDato);
QString VariantToStringVariable(QVariant const &valor, EMITipoDeDato eDato);
