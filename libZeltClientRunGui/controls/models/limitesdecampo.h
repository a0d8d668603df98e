#pragma once
#include <QString>
class QLineEdit;
class QTextEdit;
class QWidget;
class VCMapObjeto;

// What an alphabetic field can't hold doesn't get into its editor: neither more characters nor those that its alphabet lacks, which
// would be stored as blanks. The user is told which. Other fields have no limits.
void PonLimitesDeCampo(QLineEdit *pLinea, VCMapObjeto const *pCampo);
void PonLimitesDeCampo(QTextEdit *pTexto, VCMapObjeto const *pCampo);
// The text without them, for editors that aren't ours.
QString AjustaTextoACampo(QString const &szTexto, VCMapObjeto const *pCampo, QWidget *pDonde);
