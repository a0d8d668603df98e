#pragma once
#include <QByteArrayList>

class QMimeData;
class VCMapObjeto;

// Drag data with fields for a form or a report. They are identified by formulas: "#NAME" or "#CLIENTES.NAME".
QMimeData *NuevoArrastreCampos(VCMapObjeto const *pTabla, QByteArrayList const &formulas);
// Returns nothing if the fields are of another table.
QByteArrayList GetCamposArrastrados(QMimeData const *pDatos, VCMapObjeto const *pTabla);
