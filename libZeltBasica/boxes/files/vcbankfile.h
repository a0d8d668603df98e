#pragma once
#include "vcbankitem.h"
#include <QMutex>
#include <QPair>
#include <QVector>

class VCFoundInFile;

class VCBankFile : public VCBankItem
{
    Q_OBJECT
public:
    explicit VCBankFile(VCBankItem *pParent) : VCBankItem(false, pParent) {}
    VCBankFile &operator=(VCBankFile const &otro);

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    bool ExportToDisco(QString const &szPath) const;

    bool EsImagen() const;
    // False: the file isn't UTF-8 text (fonts, archives, Latin-1), and saving szTexto would lose bytes.
    bool GetTexto(QString &szTexto) const;
    void SetTexto(QString const &szTexto);                           // keeps the file's byte order mark

    // BuscarEnContenido() never searches pictures. The caller owns the returned object; null if nothing was found.
    bool ContienesElTexto(QString const &szTexto) const { return m_baContenido.contains(szTexto.toUtf8()); }
    bool BuscarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas) const;
    VCFoundInFile *BuscarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas) const;
    // These two replace only in UTF-8 text, not in pictures.
    bool ReemplazarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);
    VCFoundInFile *ReemplazarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);

    QByteArray CopiaContenido() const
    {
        const QMutexLocker cierre(&m_mutex);
        return m_baContenido;
    }

    QByteArray m_baContenido;                                        // uncompressed
    // Locked by CopiaContenido(), and while the paths in scripts are checked or changed.
    // Other code uses m_baContenido without locking.
    mutable QMutex m_mutex;

    // Cache of VCMapEstibador::GetFileScriptConIncludesResueltos(): the content with its
    // includes. Not stored in the box's file.
    struct Resuelto
    {
        QByteArray baContenido;                                      // the content that baTexto was made from
        QByteArray baTexto;
        QVector<QPair<QString, QVector<QByteArray>>> incluidos;      // included paths with their contents
    };
    Resuelto m_resuelto;
};
