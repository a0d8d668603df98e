/*
 * Adds pictures and rich text to what QItemDelegate can draw, choosing by the field of the model.
 */
#pragma once
#include <QItemDelegate>

// Paints the cards of a VCCasilleroModel.
class VCCasilleroDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;
    void paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
};
