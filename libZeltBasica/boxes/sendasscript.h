#pragma once
#include <QStringList>

class VCMapCaja;
class VCMapObjeto;

// Properties and scripts refer to a script file by its path, BOX/FOLDER/FILE. In scripts the path is in quotes.

// Updates the references to a script file or folder, and to files in that folder, after it was moved or renamed. The first
// function changes one box and returns true if there was a reference; if it would have to change a box that isn't locked
// for editing, it throws "not locked". The second changes all loaded boxes and locks those that need it.
bool CambiaSendaScript(VCMapCaja *pCaja, QString const &szAntes, QString const &szAhora);
void CambiaSendaScript(QString const &szAntes, QString const &szAhora);

// Returns readable names of the objects and files, in all loaded boxes, that refer to a script
// file or folder or to files in that folder.
QStringList GetQuienesNombranSenda(QString const &szSenda);

// Returns the files that a script of that box includes, directly or through other files, but that don't exist or are in a
// box that the including one doesn't inherit from.
QStringList GetIncludesPerdidos(QByteArray const &baTexto, VCMapCaja const *pCaja);
// Returns the script files that an object refers to and wouldn't find if it were in that box.
QStringList GetScriptsPerdidosEn(VCMapObjeto const *pObjeto, VCMapCaja const *pCaja);

// Returns the index of the first character of code from nDesde on, after spaces, line feeds
// and comments. The text ends in a zero byte.
int saltarComentariosScript(char const *pTexto, int nDesde);
