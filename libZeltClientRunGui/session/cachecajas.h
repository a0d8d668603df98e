#pragma once

class QDir;
class QString;
class VCMapCaja;

// The boxes that servers have sent, one file each, so that an unchanged one isn't sent again. False: there is none, it
// can't be read or written; nobody is told.
void GetPathFileCajaEnCache(QString const &szServidor, QString const &szCaja, QString &szPath);
bool LoadInfoDirCajaFromCache(QString const &szServidor, QString const &szCaja, VCMapCaja *pCaja);       // the header alone
bool LoadCajaFromCache(QString const &szServidor, QString const &szCaja, VCMapCaja *pCaja);
bool SaveCajaToCache(QString const &szServidor, VCMapCaja const *pCaja);                 // exports its script files too
void DeleteCajaFromCache(QString const &szServidor, QString const &szCaja);
void DeleteAllContenidoDir(QDir &dir);                   // links go, what they lead to stays

// In the registry of boxes: out with one, and with older ones of the same identifier that no open branch works with.
void QuitaCaja(VCMapCaja *pCaja);
void QuitaCajasAnteriores(VCMapCaja const *pCaja);
