#pragma once
#include <QString>

// The alphabets in which fields store their texts. A character's code is its place in the array; 0 is the
// blank. The order is part of the file format.

extern const ushort aAlfa40[40], aAlfa64[64], aAlfa128[128], aAlfa256[256];

// Return an array with the code of each of the 65536 characters, for storing texts; -1: the character can't be stored. In
// Alfa 40 and 64, letters that aren't in the alphabet have the code of their plain capital.
qint16 const *GetCodigosAlfa40();
qint16 const *GetCodigosAlfa64();
qint16 const *GetCodigosAlfa128();
qint16 const *GetCodigosAlfa256();

// Return -1 for a character that isn't in the alphabet, and for NUL.
int GetCodeCharAlfa40(QChar c);
int GetCodeCharAlfa64(QChar c);
int GetCodeCharAlfa128(QChar c);
int GetCodeCharAlfa256(QChar c);
// Like the functions above, but a letter that isn't in the alphabet has the code of its plain capital: é that of E.
int GetCodeCharPlegadoAlfa40(QChar c);
int GetCodeCharPlegadoAlfa64(QChar c);

// Return a blank for a code that isn't in the alphabet.
QChar GetCharAlfa40(int nCodigo);
QChar GetCharAlfa64(int nCodigo);
QChar GetCharAlfa128(int nCodigo);
QChar GetCharAlfa256(int nCodigo);

// Change a text as storing it does: letters can become plain capitals, and characters that can't be stored
// become blanks. Blanks at both ends are removed.
void AjustaStringToAlfa40(QString &sz);
void AjustaStringToAlfa64(QString &sz);
void AjustaStringToAlfa128(QString &sz);
void AjustaStringToAlfa256(QString &sz);

// nAlfabeto is 40, 64, 128 or 256.
bool IsCharDelSet(int nAlfabeto, QString const &sz);
// Returns the place of the first character that is in the alphabet; -1: none; 0: unknown nAlfabeto.
int GetFirstCharDelSet(int nAlfabeto, QString const &sz);
