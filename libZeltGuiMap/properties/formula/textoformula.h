#pragma once
#include <QString>

class VCFormula;
class VCMapObjeto;

// Formulas are stored with the identifiers of boxes, and JavaScript behind a marker. Users see the names of boxes and no
// marker. nLenguaje is a VCFormula::ELenguaje.
namespace TextoFormula {

QString Editable(VCFormula const &formula);
VCFormula Almacenable(int nLenguaje, QString const &szEditable);
QString ConNombresDeCaja(QString const &szAlmacenado);

// CierreDeLiteral() returns the place of the quote that closes a text literal, or -1 if
// there is none. nDesde is inside the literal.
int CierreDeLiteral(QString const &szTexto, int nDesde);
bool AcabaDentroDeLiteral(QString const &szTexto);

// These return the text that refers to an object in a formula, as users see it. pCampo is
// null for the name of a static table's item.
QString DeCampoJavaScript(VCMapObjeto const *pCampo, QString const &szSenda);
QString DeConstante(int nLenguaje, VCMapObjeto const *pConstante);
QString DeVariableGlobal(int nLenguaje, VCMapObjeto const *pVariable);
QString DeVariableLocal(int nLenguaje, VCMapObjeto const *pVariable);
QString DeVariableSistema(int nLenguaje, int nVariable);
QString DeFuncionDll(VCMapObjeto const *pFuncion);
QString DeFuncionProceso(VCMapObjeto const *pFuncion);

}
