#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCKrtlMail;

// Internal messages, the latest first. They belong to the manager of messages.
class VCMailModel : public VCTreeModel
{
    Q_OBJECT
public:
    VCMailModel(bool bRemitente, QObject *pParent);      // shows who sent each message, else to whom it goes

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
