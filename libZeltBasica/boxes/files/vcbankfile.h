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
    // False for what is no UTF-8 text (fonts, archives, Latin-1): storing that text again would lose bytes.
    bool GetTexto(QString &szTexto) const;
    void SetTexto(QString const &szTexto);                           // keeps the file's byte order mark

    // Pictures are never searched. The caller owns the records; null when nothing was found.
    bool ContienesElTexto(QString const &szTexto) const { return m_baContenido.contains(szTexto.toUtf8()); }
    bool BuscarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas) const;
    VCFoundInFile *BuscarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas) const;
    // Only in files that are UTF-8 text.
    bool ReemplazarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);
    VCFoundInFile *ReemplazarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);

    QByteArray CopiaContenido() const
    {
        const QMutexLocker cierre(&m_mutex);
        return m_baContenido;
    }

    QByteArray m_baContenido;                                        // uncompressed
    mutable QMutex m_mutex;                                          // the content, where threads may meet

    // The content with its includes in place, for the box registry. Not stored: the script's own text stays as its author wrote it.
    struct Resuelto
    {
        QByteArray baContenido;                                      // that it was made of
        QByteArray baTexto;
        QVector<QPair<QString, QVector<QByteArray>>> incluidos;      // paths, with what lay there
    };
    Resuelto m_resuelto;
};
