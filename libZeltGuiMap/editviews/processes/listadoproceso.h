#pragma once
#include "editviews/base/listado.h"

class QAbstractItemModel;
class VCMapObjeto;

// All lines of a model of instructions as HTML, indented, with the colours that it gives them.
QString printModelProceso(QAbstractItemModel const *pModel, QString const &szTitulo);
VCListado GetListadoProceso(VCMapObjeto const *pProceso, QAbstractItemModel const *pModel);
