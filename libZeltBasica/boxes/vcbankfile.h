#pragma once
#include "vcbankitem.h"
#include <QMutex>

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

    // Pictures are never searched. The caller owns the records; null when nothing was found.
    bool ContienesElTexto(QString const &szTexto) const { return m_baContenido.contains(szTexto.toUtf8()); }
    bool BuscarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas) const;
    VCFoundInFile *BuscarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas) const;
    // Only in files that are UTF-8 text.
    bool ReemplazarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);
    VCFoundInFile *ReemplazarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas, QString const &szNuevo);

    QByteArray m_baContenido;                                        // uncompressed
    bool m_bIncludesResueltos = false;                               // not stored
    mutable QMutex m_mutex;                                          // both members above, while includes are resolved

private:
    bool EsImagen() const;
};
