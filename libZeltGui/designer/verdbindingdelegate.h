#pragma once
#include <QItemDelegate>

// Applies the rule of VERDBinding to a QDataWidgetMapper: a value is written to the model only if the user has
// changed it. This happens when the widget loses the focus, or on submit(). Don't pass a property name to
// addMapping(): the mapper would then bypass its delegate.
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
