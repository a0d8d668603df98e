/*
 * Declares the entry of a directory listing and the attribute bits it carries. An entry and its
 * listing point to each other: the listing owns the entry, and the entry uses the listing for its
 * path and when it is destroyed. The listing must therefore outlive it.
 */
#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>
#include <QString>

class QFileInfo;
class VCDosDir;

// Attributes of a file of the server's disk, as bits.
enum EAtributoDos : quint32 {
    eDosDirectorio = 1,
    eDosRaiz = 2,
    eDosFichero = 4,
    eDosEjecutable = 8,
    // Can occur together with eDosFichero or eDosDirectorio, as QFileInfo follows the link for
    // those two.
    eDosEnlace = 16,
    eDosOculto = 32,
    eDosLegible = 64,
    eDosEscribible = 128,
    // Tells whether the QFileInfo object had caching on; it isn't a property of the file.
    eDosEnCache = 256,
};
quint32 GetAtributosDos(QFileInfo const &info);

// An entry of a directory listing. Its destructor removes it from the listing.
class VCDosFileInfo : public VCObjeto
{
public:
    // The constructors don't add the entry to the listing. The creator does that, as in
    // VCDosDir::NewFileInfo.
    explicit VCDosFileInfo(VCDosDir *pPadre) : m_pPadre(pPadre) {}
    VCDosFileInfo(VCDosDir *pPadre, QString const &szNombre) : m_pPadre(pPadre), m_szNombre(szNombre) {}
    VCDosFileInfo(VCDosDir *pPadre, QFileInfo const &info);
    VCDosFileInfo(VCDosFileInfo const &) = delete;
    VCDosFileInfo &operator=(VCDosFileInfo const &) = delete;
    ~VCDosFileInfo() override;

    void SetFileInfo(QFileInfo const &info);
    QString GetAbsolutePath() const;
    QString GetBaseName() const;
    QString GetCompleteBaseName() const;
    QString GetSuffix() const;
    QString GetCompleteSuffix() const;
    void GetMimeSourceIcos(QString &szSenda) const;
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    VCDosDir *m_pPadre;                      // not owned, never null
    QString m_szNombre;
    qint64 m_nSize = 0;
    quint32 m_nAtributos = 0;
    QDateTime m_dtCreado;
    QDateTime m_dtModificado;
    QDateTime m_dtLeido;
};
