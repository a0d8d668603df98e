#pragma once
#include <QString>

// The alphabets in which fields store their texts: a character's code is its place, 0 the blank. They are the file format.

extern const ushort aAlfa40[40], aAlfa64[64], aAlfa128[128], aAlfa256[256];

// For whole texts: the code of each of the 65536 characters as texts are stored, -1 for none.
qint16 const *GetCodigosAlfa40();
qint16 const *GetCodigosAlfa64();
qint16 const *GetCodigosAlfa128();
qint16 const *GetCodigosAlfa256();

// -1 for a character that the alphabet doesn't have, and for NUL.
int GetCodeCharAlfa40(QChar c);
int GetCodeCharAlfa64(QChar c);
int GetCodeCharAlfa128(QChar c);
int GetCodeCharAlfa256(QChar c);
// The same; letters that are missing as written, in lower case or with an accent, count as the plain capital.
int GetCodeCharPlegadoAlfa40(QChar c);
int GetCodeCharPlegadoAlfa64(QChar c);

// A blank for a code outside the alphabet.
QChar GetCharAlfa40(int nCodigo);
QChar GetCharAlfa64(int nCodigo);
QChar GetCharAlfa128(int nCodigo);
QChar GetCharAlfa256(int nCodigo);

// What remains of a text once it has been stored: other characters become blanks, those at both ends go.
void AjustaStringToAlfa40(QString &sz);
void AjustaStringToAlfa64(QString &sz);
void AjustaStringToAlfa128(QString &sz);
void AjustaStringToAlfa256(QString &sz);

// By the number of an alphabet: 40, 64, 128, 256.
bool IsCharDelSet(int nAlfabeto, QString const &sz);
int GetFirstCharDelSet(int nAlfabeto, QString const &sz);      // 0 for another number, -1 when there is none
