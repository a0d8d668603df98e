#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>
#include <atomic>

class VCBankDir;
class VCInfoBankItemForScript;
class VCMapCaja;

// A file or folder of the bank that a box carries.
class VCBankItem : public VCObjeto
{
    Q_OBJECT
public:
    enum EFlag : qint32 { EnDiscoCliente = 1 };                      // the client keeps it on disk; of a folder, all below it

    VCBankItem(bool bCarpeta, VCBankItem *pParent);
    VCBankItem &operator=(VCBankItem const &otro);                   // name, time and flags
    ~VCBankItem() override;
    bool operator<(VCBankItem const &otro) const;                    // folders first, then by name ignoring case

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    bool EsCarpeta() const { return m_bCarpeta; }
    VCBankDir *GetParent() const;
    VCInfoBankItemForScript *GetBankInfo() const;                    // owned by the item
    // The file in the root that keeps what became of the project's tables (boxes/historiatablas.h): no user's text.
    static QString GetNombreHistoria() { return QStringLiteral("historia-tablas.json"); }
    bool EsHistoria() const { return m_pParent && !m_pParent->m_pParent && m_szNombre == GetNombreHistoria(); }
    QString GetExtension() const;
    QString GetFullPath() const;                                     // from the root on, whose name is the box's identifier
    QString GetFullPathSinProyecto() const;
    VCBankItem *GetItemRaiz();

    void AseguraModificable() const;                                 // throws "not locked" before anything changes
    void SetModified();
    void emitSignalModified() { emit signalModified(); }

    QString m_szNombre;
    QDateTime m_dtModificado;
    qint32 m_nFlags = 0;                                             // EFlag; other bits are kept as they come

signals:
    void signalModified();

private:
    friend class VCBankDir;
    QString Camino(bool bConRaiz) const;

    const bool m_bCarpeta;
    VCBankItem *m_pParent;                                           // a folder; null for the root
    mutable std::atomic<QObject *> m_pBankInfo {nullptr};            // owned; made when first asked for
};

bool casepBankItemMenorQue(VCBankItem *pUno, VCBankItem *pOtro);
