#pragma once

class QDir;
class QString;
class VCMapCaja;

// Cache of the boxes that servers have sent, with a file for each one, so that an unchanged box isn't sent again. False:
// the file doesn't exist, or can't be read or written. These functions show no messages.
void GetPathFileCajaEnCache(QString const &szServidor, QString const &szCaja, QString &szPath);
bool LoadInfoDirCajaFromCache(QString const &szServidor, QString const &szCaja, VCMapCaja *pCaja);       // only the header
bool LoadCajaFromCache(QString const &szServidor, QString const &szCaja, VCMapCaja *pCaja);
bool SaveCajaToCache(QString const &szServidor, VCMapCaja const *pCaja);                 // also exports its script files
void DeleteCajaFromCache(QString const &szServidor, QString const &szCaja);
void DeleteAllContenidoDir(QDir &dir);                   // removes links, but not their targets

// Remove boxes from the registry of boxes: pCaja itself, or other boxes with its identifier that no open branch uses.
void QuitaCaja(VCMapCaja *pCaja);
void QuitaCajasAnteriores(VCMapCaja const *pCaja);
