#pragma once
#include <QtGlobal>

class QDate;
class QDateTime;
class QString;
class QTime;
class VCDato;
class VCDecimal;
enum class EMITipoCampo : qint8;

// Convert values to the bytes that records and index keys contain, and back. Compared as unsigned bytes, they have the
// order of the values. All zeros are an empty field. Numbers begin with their highest byte. nBytes is the number of bytes.

// Alfa 128, 64 and 40 remove blanks at the beginning and write whole groups of 7, 3 and 2 bytes. Alfa 128 sets the bytes
// after the last group to 0, the other two don't change them. Only UTF-16 keeps blanks at the end of a text.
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
int ComparaLatin1(char const *p, int nBytes, QString const &szTexto);     // compares the stored text with szTexto: -1, 0, 1
void DesempaquetaUtf16(QString &szTexto, char const *pOrigen, int nBytes);

void EmpaquetaFecha(QDate fecha, char *pDestino);                      // 3 bytes; years outside 1 to 32767 become the nearest
void EmpaquetaHora(QTime hora, char *pDestino);                        // 3 bytes, whole seconds
void EmpaquetaDateTime(QDateTime tiempo, char *pDestino);              // 4 bytes; all bits set if invalid or not in 1970 to 2106
void DesempaquetaFecha(QDate &fecha, char const *pOrigen);
void DesempaquetaHora(QTime &hora, char const *pOrigen);
void DesempaquetaDateTime(QDateTime &tiempo, char const *pOrigen);

// Signed numbers have an offset, so that 0 is in the middle of the range. The lowest one
// would be stored as zeros, which are read as 0.
void EmpaquetaNumero(unsigned int nValor, char *pDestino, int nBytes);
void EmpaquetaNumero(unsigned long long nValor, char *pDestino, int nBytes);
void EmpaquetaNumero(int nValor, char *pDestino, int nBytes);
void EmpaquetaNumero(long long nValor, char *pDestino, int nBytes);
void DesempaquetaNumero(unsigned int &nValor, char const *pOrigen, int nBytes);
void DesempaquetaNumero(unsigned long long &nValor, char const *pOrigen, int nBytes);
void DesempaquetaNumero(int &nValor, char const *pOrigen, int nBytes);
void DesempaquetaNumero(long long &nValor, char const *pOrigen, int nBytes);
// Truncates further decimals. False: the number doesn't fit into nBytes; nothing is written.
bool EmpaquetaNumero(VCDecimal nValor, char *pDestino, int nBytes, int nDecimales, bool bSigno);
void DesempaquetaNumero(VCDecimal &nValor, char const *pOrigen, int nBytes, int nDecimales, bool bSigno);

// How a field, or a part of an index key, stores its value.
struct VCFormaValor
{
    EMITipoCampo eTipo;
    int nLongitud;
    int nDecimales;
    bool bSigno;
};

// Writes exactly nLongitud bytes. False: the value can't be stored, and nothing is written. With bCercano the nearest
// possible value is stored instead. Computed types are stored as zeros.
bool EmpaquetaDato(VCDato const &dato, VCFormaValor const &forma, char *pDestino, bool bCercano);
// The encoding depends on the type of the field; Latin-1 if it isn't alphabetic.
void EmpaquetaTexto(EMITipoCampo eTipo, QString const &szTexto, char *pDestino, int nBytes);
void DesempaquetaTexto(EMITipoCampo eTipo, QString &szTexto, char const *pOrigen, int nBytes);
QString CaracteresSinSitio(EMITipoCampo eTipo, QString const &szTexto);      // characters that would be stored as blanks, each once

// Convert a value to a Boolean. True: a number other than 0, or a text that begins with S,
// T, V or Y (Sí, True, Verdadero, Yes).
bool EsTextoCierto(QString const &szTexto);
bool EsDatoCierto(VCDato const &dato);
