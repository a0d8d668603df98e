#pragma once
#include <QByteArrayList>

class QMimeData;
class VCMapObjeto;

// Fields as they are dragged onto a form or a report: by their formulas, "#NAME" or "#CLIENTES.NAME".
QMimeData *NuevoArrastreCampos(VCMapObjeto const *pTabla, QByteArrayList const &formulas);
// None unless they are of that table.
QByteArrayList GetCamposArrastrados(QMimeData const *pDatos, VCMapObjeto const *pTabla);
