#pragma once
#include <QLocale>
#include <optional>
class QLineEdit;
class QPlainTextEdit;
class QTextEdit;
class QWidget;
class VCDato;
class VCMapObjeto;

// Checks text that users type, paste or enter with an input method. A field accepts the whole text or nothing. Alphabetic
// fields show the reason; lines for other fields keep the focus while their text can't be read.

bool EsCampoDeValor(VCMapObjeto const *pCampo);           // true: number, date, time or Boolean

// Returns why an alphabetic field can't store the text unchanged. Empty if it can, and for other fields.
QString MotivoSinSitio(VCMapObjeto const *pCampo, QString const &szTexto);
// Returns whether an alphabetic field can store the text unchanged. For numeric fields, checks that the text is a number
// whose decimal sign is a point, and that it has no more decimals than the field.
bool CabeEntero(VCMapObjeto const *pCampo, QString const &szTexto);
void AvisaSinSitio(QWidget *pEditor, QString const &szMotivo);
// Converts typed numbers, dates, times and Booleans to the form that the field reads: "12,50" becomes "12.50". Nothing if
// the text can't be read or doesn't fit. Returns text for other fields unchanged, without checking it.
std::optional<QString> ContenidoTecleado(VCMapObjeto const *pCampo, QString const &szTexto, QLocale const &locale = QLocale());
// Like ContenidoTecleado(), but for lines that show numbers with a decimal point. So the point in "1.234" may be either a
// decimal point or a thousands separator. Nothing if this isn't clear.
std::optional<QString> ContenidoDeLinea(VCMapObjeto const *pCampo, QString const &szTexto);
std::optional<QString> ContenidoDeLinea(VCDato variable, QString const &szTexto);      // read as the type of variable
// Converts typed or pasted text to one line, as spreadsheets add a line break at the end. Combines letters with separate
// accents, which some systems produce, but not in paths (bSenda): files couldn't be found any more.
QString EnUnaLinea(QString szTexto, bool bSenda = false);
// Replaces quotes, dashes and similar characters of word processors by those of keyboards,
// if the field's alphabet lacks them.
QString ConSignosDelCampo(VCMapObjeto const *pCampo, QString szTexto);

// Make the editor accept each change completely or not at all.
void PonLimitesDeCampo(QLineEdit *pLinea, VCMapObjeto const *pCampo, bool bSenda = false);
void PonLimitesDeCampo(QTextEdit *pCaja, VCMapObjeto const *pCampo);
void PonLimitesDeCampo(QPlainTextEdit *pCaja, VCMapObjeto const *pCampo);
