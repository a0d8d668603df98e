#pragma once
#include <QString>

class VCFormula;
class VCMapObjeto;

// Formulas are stored with the identifiers of boxes, JavaScript behind its marker; people see the names of boxes and no
// marker. Languages are VCFormula::ELenguaje.
namespace TextoFormula {

QString Editable(VCFormula const &formula);
VCFormula Almacenable(int nLenguaje, QString const &szEditable);
QString ConNombresDeCaja(QString const &szAlmacenado);

// The quote that closes a text literal, from a place inside it; -1 when there is none.
int CierreDeLiteral(QString const &szTexto, int nDesde);
bool AcabaDentroDeLiteral(QString const &szTexto);

// How each language names an object, as people see it. pCampo is null for the name of a static table's item.
QString DeCampoJavaScript(VCMapObjeto const *pCampo, QString const &szSenda);
QString DeConstante(int nLenguaje, VCMapObjeto const *pConstante);
QString DeVariableGlobal(int nLenguaje, VCMapObjeto const *pVariable);
QString DeVariableLocal(int nLenguaje, VCMapObjeto const *pVariable);
QString DeVariableSistema(int nLenguaje, int nVariable);
QString DeFuncionDll(VCMapObjeto const *pFuncion);
QString DeFuncionProceso(VCMapObjeto const *pFuncion);

}
