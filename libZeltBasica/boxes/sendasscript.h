#pragma once
#include <QStringList>

class VCMapCaja;
class VCMapObjeto;

// Script files are named by their path, BOX/FOLDER/FILE: in properties, and in quotes in scripts.

// A file or folder has another path now: what names it, or what lies in it, follows. The second form does so in every loaded
// box, and holds those for editing that it reaches; the first throws "not locked".
bool CambiaSendaScript(VCMapCaja *pCaja, QString const &szAntes, QString const &szAhora);
void CambiaSendaScript(QString const &szAntes, QString const &szAhora);

// The objects and files of all loaded boxes that name it or what lies in it, as the user knows them.
QStringList GetQuienesNombranSenda(QString const &szSenda);

// What a script of that box includes, itself or through others, and can't be found from there.
QStringList GetIncludesPerdidos(QByteArray const &baTexto, VCMapCaja const *pCaja);
// What an object names and would not find if it stood in that box.
QStringList GetScriptsPerdidosEn(VCMapObjeto const *pObjeto, VCMapCaja const *pCaja);

// The first character of code from a position on, behind blanks, line feeds and comments. The text ends in a zero.
int saltarComentariosScript(char const *pTexto, int nDesde);
