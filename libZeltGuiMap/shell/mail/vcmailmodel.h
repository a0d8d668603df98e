#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCKrtlMail;

// List of internal messages, the latest first. VCGestorKurioClient owns the messages.
class VCMailModel : public VCTreeModel
{
    Q_OBJECT
public:
    VCMailModel(bool bRemitente, QObject *pParent);      // bRemitente: shows senders instead of recipients

    void setMails(QList<VCKrtlMail *> const &aKurios);
    QList<VCKrtlMail *> const &GetMails() const { return m_aKurios; }
    QString GetRemitente(QModelIndex const &index) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole) const override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const override;

private:
    bool m_bRemitente;
    QList<VCKrtlMail *> m_aKurios;
};
