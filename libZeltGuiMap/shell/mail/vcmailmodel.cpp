/*
 * Shows a list of message pointers as a flat tree whose items are created in reverse order, so the
 * last pointer becomes row 0. setMails() replaces the list and resets the model, CargarNodo()
 * builds the items, and data() reads each message through its item. headerData() gets only a row
 * number, so it repeats the reversal itself; the two must change together.
 */
#include "vcmailmodel.h"
#include "protocol/mail/vckrtlmail.h"
#include "shell/itemviews/vctreeitem.h"
#include <QApplication>
#include <QFontMetrics>
#include <QStyle>

static VCKrtlMail const *GetMail(QModelIndex const &index)
{
    // index must be valid. Its internal pointer is the tree item, whose data is the message.
    return static_cast<VCKrtlMail const *>(static_cast<VCTreeItem const *>(index.internalPointer())->data);
}

VCMailModel::VCMailModel(bool bRemitente, QObject *pParent) : VCTreeModel(pParent), m_bRemitente(bRemitente)
{
    headerLabels = QStringList {bRemitente ? tr("Remitente") : tr("Destinatario"), tr("Asunto"), tr("Mensaje"), tr("Fecha/Hora")};
}

void VCMailModel::setMails(QList<VCKrtlMail *> const &aKurios)
{
    // The old items point to the old messages, so the list and the items are replaced within one
    // reset.
    beginResetModel();
    m_aKurios = aKurios;
    root->ReinitRoot(nullptr);
    endResetModel();
}

void VCMailModel::CargarNodo(VCTreeItem *pItem) const
{
    // Only the root gets children. With 3 messages it adds at(2), at(1) and at(0), marked as
    // loaded because a message has nothing below it.
    for (int n = pItem == root ? m_aKurios.size() : 0; n > 0; n--)
        pItem->AddChild(m_aKurios.at(n - 1))->loaded = true;
    pItem->loaded = true;
}

QString VCMailModel::GetRemitente(QModelIndex const &index) const
{
    return index.isValid() ? GetMail(index)->m_remitente.m_szUsuario : QString();
}

QVariant VCMailModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return QVariant();
    VCKrtlMail const *pMail = GetMail(index);
    const int nColumna = index.column();
    switch (nRole) {
    case Qt::DisplayRole:
        switch (nColumna) {
        case 0: return m_bRemitente ? pMail->m_remitente.m_szUsuario : pMail->m_destinatario.m_szUsuario;
        case 1: return pMail->m_szAsunto;
        case 2: return pMail->m_szTexto;
        default: return pMail->m_dtFecha;
        }
    case Qt::FontRole: {
        QFont font = QApplication::font();
        font.setBold(true);
        return nColumna < 2 ? QVariant(font) : QVariant();
    }
    case Qt::TextAlignmentRole:
        return int(Qt::AlignTop | (nColumna < 2 ? Qt::AlignLeft : nColumna == 2 ? Qt::AlignJustify : Qt::AlignRight));
    case Qt::SizeHintRole:
        // The first three columns ask for three lines of text in height; the date gives no hint.
        return nColumna < 3 ? QVariant(QSize(0, 3 * QFontMetrics(QApplication::font()).height())) : QVariant();
    default:
        return QVariant();
    }
}

// The vertical header shows an icon for the urgency of each message.
QVariant VCMailModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    if (orientacion == Qt::Horizontal)
        return VCTreeModel::headerData(nSeccion, orientacion, nRole);
    if (nRole != Qt::DecorationRole || nSeccion < 0 || nSeccion >= m_aKurios.size())
        return QVariant();
    // Same reversal as in CargarNodo(): row 0 of 3 is at(2).
    const qint8 nTipo = m_aKurios.at(m_aKurios.size() - 1 - nSeccion)->m_nTipo;
    const auto eIcono = nTipo == VCKrtlMail::eAlerta ? QStyle::SP_MessageBoxCritical
        : nTipo == VCKrtlMail::eAtencion ? QStyle::SP_MessageBoxWarning : QStyle::SP_MessageBoxInformation;
    return QApplication::style()->standardIcon(eIcono).pixmap(16);
}
