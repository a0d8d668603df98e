#pragma once
#include <QList>
#include <QString>

class QComboBox;
class VCMapCaja;
class VCMapObjeto;

// Finds the tables, processes and charts that a report can use, and fills combo boxes with them.
namespace ObjetosDeInforme {

using Lista = QList<VCMapObjeto const *>;

QString TablaDeModelo(QString const &szIdModelo);
VCMapObjeto const *Tabla(QString const &szTabla);       // null if it isn't loaded
QString DestinoDeProceso(QString const &szProceso);     // table of the process's result

// Return the processes for a record of this table, and the charts for a list of it: those of the box and of the
// boxes that it inherits from. pCaja may be null.
Lista ProcesosDeFicha(VCMapCaja const *pCaja, QString const &szTabla);
Lista ChartsDeLista(VCMapCaja const *pCaja, QString const &szTabla);

// Fills the combo box with an entry for "none" and with the objects that aren't private, without emitting signals. Selects
// szElegido, or "none" if the combo box doesn't contain that.
void CargaCombo(QComboBox *pCombo, QString const &szNinguno, Lista const &objetos, QString const &szElegido);
void Elige(QComboBox *pCombo, QString const &szReferencia);
QString Elegido(QComboBox const *pCombo);

}
