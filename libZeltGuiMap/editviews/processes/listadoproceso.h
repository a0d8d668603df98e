#pragma once
#include "editviews/base/listado.h"

class QAbstractItemModel;
class VCMapObjeto;

// Returns all lines of a model of instructions as HTML, indented and with their colours.
QString printModelProceso(QAbstractItemModel const *pModel, QString const &szTitulo);
VCListado GetListadoProceso(VCMapObjeto const *pProceso, QAbstractItemModel const *pModel);
