#pragma once
#include <QChar>
#include <QList>
#include <QString>

class VCFoundInFile;

// --- Accents and words: Latin-1 for bytes, a few letters more for texts; Ñ and Ç stay ---
char QuitarAcentos(char c);
QChar QuitarAcentos(QChar c);
void QuitarAcentos(QByteArray &ba);
void QuitarAcentos(QString &sz);
inline void PartirFrase(QString const &, QStringList &) {}           // does nothing; programs still call it
void MakeReverse(QString &sz);
int PosicionParaCortarPalabrasEnteras(QString const &szTexto, int nPosicion);
bool IsCharValidoPalabra(QChar c);

// --- Names that become files and folders ---
bool EsNombrePathValido(QString const &szNombre, QString *pszMensaje);
void ValidaNombrePath(QString &szNombre, QChar cReemplazo);

// --- The client's folder of QML and script files of a server ---
void GetPathDirQML(QString const &szServidor, QString &szPath);
void AseguraDirQML(QString const &szServidor);

// --- Finding and replacing in scripts: true when there was something ---
bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas);
bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas, VCFoundInFile *pHallado);
bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, QList<int> &anPosiciones,
                            Qt::CaseSensitivity eMayusculas, QString const &szNuevo);
bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas,
                            QString const &szNuevo, VCFoundInFile *pHallado);

// The first character of code from a position on, behind blanks, line feeds and comments. The text ends in a zero.
int saltarComentariosScript(char const *pTexto, int nDesde);

// Adds the line and column of each position, which ascend.
void ApuntaLineas(QString const &szTexto, QList<int> const &anPosiciones, VCFoundInFile *pHallado);
