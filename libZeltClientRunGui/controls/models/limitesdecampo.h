#pragma once
#include <QLocale>
#include <optional>
class QLineEdit;
class QPlainTextEdit;
class QTextEdit;
class QWidget;
class VCDato;
class VCMapObjeto;

// What a field takes of what people type, paste or enter by an input method: all of it, or nothing. An alphabetic one tells them why;
// in a line for any other, what can't be read keeps the focus.

bool EsCampoDeValor(VCMapObjeto const *pCampo);           // a number, a date, a time or yes and no

// Why it can't hold a text as it stands; empty: it can.
QString MotivoSinSitio(VCMapObjeto const *pCampo, QString const &szTexto);
// The same of any field that holds codes: also whether it is a number that keeps its decimals there, which have a point.
bool CabeEntero(VCMapObjeto const *pCampo, QString const &szTexto);
void AvisaSinSitio(QWidget *pEditor, QString const &szMotivo);
// What somebody has typed for a field, as the field reads it: "12,50" is "12.50" there. Nothing: it can't be told, or has no place.
std::optional<QString> ContenidoTecleado(VCMapObjeto const *pCampo, QString const &szTexto, QLocale const &locale = QLocale());
// The same where numbers are shown with a decimal point: "1.234" may be either there.
std::optional<QString> ContenidoDeLinea(VCMapObjeto const *pCampo, QString const &szTexto);
std::optional<QString> ContenidoDeLinea(VCDato variable, QString const &szTexto);      // whose present value tells its type
// What was typed or pasted as one line. Spreadsheets end it with a line break; some systems write letters and accents apart, but a
// path keeps those: files are found by them.
QString EnUnaLinea(QString szTexto, bool bSenda = false);
// A word processor's quotes, dashes and the like as keyboards have them, where the field's alphabet lacks them.
QString ConSignosDelCampo(VCMapObjeto const *pCampo, QString szTexto);

// An editor takes a change whole or stays as it was.
void PonLimitesDeCampo(QLineEdit *pLinea, VCMapObjeto const *pCampo, bool bSenda = false);
void PonLimitesDeCampo(QTextEdit *pCaja, VCMapObjeto const *pCampo);
void PonLimitesDeCampo(QPlainTextEdit *pCaja, VCMapObjeto const *pCampo);
