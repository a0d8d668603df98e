#pragma once
#include <QItemDelegate>

// VERDBinding's rule for a QDataWidgetMapper: a widget reaches the model only once the user has changed it, when it loses
// the focus or on submit(), which is thus safe. Map without property names: with one the mapper bypasses its delegate.
class VERDBindingDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;

    void setEditorData(QWidget *editor, QModelIndex const &index) const override;
    void setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const override;

protected:
    bool eventFilter(QObject *editor, QEvent *event) override;

private:
    mutable QHash<QWidget const *, QVariant> m_shown;
};
