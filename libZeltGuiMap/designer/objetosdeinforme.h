#pragma once
#include <QList>
#include <QString>

class QComboBox;
class VCMapCaja;
class VCMapObjeto;

// The objects that a report may name, and the combo boxes that offer them.
namespace ObjetosDeInforme {

using Lista = QList<VCMapObjeto const *>;

QString TablaDeModelo(QString const &szIdModelo);
VCMapObjeto const *Tabla(QString const &szTabla);       // null when it isn't loaded
QString DestinoDeProceso(QString const &szProceso);     // the table of what it gives

// Those of a box, which may be null, and of the boxes it inherits from.
Lista ProcesosDeFicha(VCMapCaja const *pCaja, QString const &szTabla);
Lista ChartsDeLista(VCMapCaja const *pCaja, QString const &szTabla);

// An entry for none, then those that aren't private. Nothing is emitted; none is chosen when that one isn't there.
void CargaCombo(QComboBox *pCombo, QString const &szNinguno, Lista const &objetos, QString const &szElegido);
void Elige(QComboBox *pCombo, QString const &szReferencia);
QString Elegido(QComboBox const *pCombo);

}
