#pragma once
#include <QString>
class QLineEdit;
class QPlainTextEdit;
class QTextEdit;
class QWidget;
class VCMapObjeto;

// What an alphabetic field takes of what people type, paste or enter by an input method: all of it, or nothing, and they are told
// why. Other fields have no limits.

// Why it can't hold a text as it stands; empty: it can.
QString MotivoSinSitio(VCMapObjeto const *pCampo, QString const &szTexto);
// The same of any field that holds codes: also whether it is a number that keeps its decimals there, which have a point.
bool CabeEntero(VCMapObjeto const *pCampo, QString const &szTexto);
void AvisaSinSitio(QWidget *pEditor, QString const &szMotivo);
// What was typed or pasted as one line. Spreadsheets end it with a line break; some systems write letters and accents apart, but a
// path keeps those: files are found by them.
QString EnUnaLinea(QString szTexto, bool bSenda = false);

// An editor takes a change whole or stays as it was.
void PonLimitesDeCampo(QLineEdit *pLinea, VCMapObjeto const *pCampo, bool bSenda = false);
void PonLimitesDeCampo(QTextEdit *pCaja, VCMapObjeto const *pCampo);
void PonLimitesDeCampo(QPlainTextEdit *pCaja, VCMapObjeto const *pCampo);
