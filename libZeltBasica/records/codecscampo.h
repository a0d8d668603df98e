#pragma once
#include <QtGlobal>

class QDate;
class QDateTime;
class QString;
class QTime;
class VCDato;
class VCDecimal;
enum class EMITipoCampo : qint8;

// The bytes in which records and index keys hold values. Compared as unsigned bytes they have the order of the values; all
// zeros are an empty field. Numbers begin with their highest byte. The last int is the number of bytes.

// Alfa 128, 64 and 40 drop blanks at the beginning and fill whole groups of 7, 3 and 2 bytes; Alfa 128 clears the bytes
// that remain, the other two leave them alone. No text but UTF-16 keeps blanks at its end.
void Empaqueta256(QString const &szTexto, char *pDestino, int nBytes);
void Empaqueta128(QString const &szTexto, char *pDestino, int nBytes);
void Empaqueta64(QString const &szTexto, char *pDestino, int nBytes);
void Empaqueta40(QString const &szTexto, char *pDestino, int nBytes);
void EmpaquetaLatin1(QString const &szTexto, char *pDestino, int nBytes);
void EmpaquetaUtf16(QString const &szTexto, char *pDestino, int nBytes);
void Desempaqueta256(QString &szTexto, char const *pOrigen, int nBytes);
void Desempaqueta128(QString &szTexto, char const *pOrigen, int nBytes);
void Desempaqueta64(QString &szTexto, char const *pOrigen, int nBytes);
void Desempaqueta40(QString &szTexto, char const *pOrigen, int nBytes);
void DesempaquetaLatin1(QString &szTexto, char const *pOrigen, int nBytes);
int ComparaLatin1(char const *p, int nBytes, QString const &szTexto);     // as the text read from there: -1, 0, 1
void DesempaquetaUtf16(QString &szTexto, char const *pOrigen, int nBytes);

void EmpaquetaFecha(QDate fecha, char *pDestino);                      // 3 bytes; the nearest for years outside 1 to 32767
void EmpaquetaHora(QTime hora, char *pDestino);                        // 3 bytes, whole seconds
void EmpaquetaDateTime(QDateTime tiempo, char *pDestino);              // 4 bytes; the last one for those outside 1970 to 2106
void DesempaquetaFecha(QDate &fecha, char const *pOrigen);
void DesempaquetaHora(QTime &hora, char const *pOrigen);
void DesempaquetaDateTime(QDateTime &tiempo, char const *pOrigen);

// With a sign zero lies in the middle of the range. The lowest number would be all zeros, which reads as 0.
void EmpaquetaNumero(unsigned int nValor, char *pDestino, int nBytes);
void EmpaquetaNumero(unsigned long long nValor, char *pDestino, int nBytes);
void EmpaquetaNumero(int nValor, char *pDestino, int nBytes);
void EmpaquetaNumero(long long nValor, char *pDestino, int nBytes);
void DesempaquetaNumero(unsigned int &nValor, char const *pOrigen, int nBytes);
void DesempaquetaNumero(unsigned long long &nValor, char const *pOrigen, int nBytes);
void DesempaquetaNumero(int &nValor, char const *pOrigen, int nBytes);
void DesempaquetaNumero(long long &nValor, char const *pOrigen, int nBytes);
// Further decimals are cut. False, and nothing written, for a number that has no place in so many bytes.
bool EmpaquetaNumero(VCDecimal nValor, char *pDestino, int nBytes, int nDecimales, bool bSigno);
void DesempaquetaNumero(VCDecimal &nValor, char const *pOrigen, int nBytes, int nDecimales, bool bSigno);

// How a field, or a part of an index key, holds its value.
struct VCFormaValor
{
    EMITipoCampo eTipo;
    int nLongitud;
    int nDecimales;
    bool bSigno;
};

// Writes exactly nLongitud bytes. False, and nothing written, for a value that has no place there; with bCercano the
// nearest one takes it instead. Computed types give zeros.
bool EmpaquetaDato(VCDato const &dato, VCFormaValor const &forma, char *pDestino, bool bCercano);
// By the type of the field; Latin-1 for one that is not alphabetic.
void EmpaquetaTexto(EMITipoCampo eTipo, QString const &szTexto, char *pDestino, int nBytes);
void DesempaquetaTexto(EMITipoCampo eTipo, QString &szTexto, char const *pOrigen, int nBytes);
QString CaracteresSinSitio(EMITipoCampo eTipo, QString const &szTexto);      // each once: those that would be stored as blanks

// The one reading of a Boolean: a number other than 0, or a text that begins like Sí, True, Verdadero or Yes.
bool EsTextoCierto(QString const &szTexto);
bool EsDatoCierto(VCDato const &dato);
