#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>
#include <atomic>

class VCBankDir;
class VCInfoBankItemForScript;
class VCMapCaja;

// A file or folder in the file bank of a box.
class VCBankItem : public VCObjeto
{
    Q_OBJECT
public:
    enum EFlag : qint32 { EnDiscoCliente = 1 };                      // the client writes it to disk; in a folder: all files below

    VCBankItem(bool bCarpeta, VCBankItem *pParent);
    VCBankItem &operator=(VCBankItem const &otro);                   // copies name, time and flags
    ~VCBankItem() override;
    bool operator<(VCBankItem const &otro) const;                    // folders first, then by name ignoring case

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    bool EsCarpeta() const { return m_bCarpeta; }
    VCBankDir *GetParent() const;
    VCInfoBankItemForScript *GetBankInfo() const;                    // owned by the item
    // A file in the root that contains the origins of the project's tables (boxes/historiatablas.h). Users don't edit it.
    static QString GetNombreHistoria() { return QStringLiteral("historia-tablas.json"); }
    bool EsHistoria() const { return m_pParent && !m_pParent->m_pParent && m_szNombre == GetNombreHistoria(); }
    QString GetExtension() const;
    QString GetFullPath() const;                                     // begins with the name of the root, the box's identifier
    QString GetFullPathSinProyecto() const;
    VCBankItem *GetItemRaiz();

    void AseguraModificable() const;                                 // throws "not locked" if the box isn't locked for editing
    void SetModified();
    void emitSignalModified() { emit signalModified(); }

    QString m_szNombre;
    QDateTime m_dtModificado;
    qint32 m_nFlags = 0;                                             // EFlag; other bits stay unchanged

signals:
    void signalModified();

private:
    friend class VCBankDir;
    QString Camino(bool bConRaiz) const;

    const bool m_bCarpeta;
    VCBankItem *m_pParent;                                           // a folder; null for the root
    mutable std::atomic<QObject *> m_pBankInfo {nullptr};            // owned; created on first use
};

bool casepBankItemMenorQue(VCBankItem *pUno, VCBankItem *pOtro);
