#pragma once
#include <QComboBox>
#include <QPersistentModelIndex>

class QItemSelectionModel;
class VCTreeView;

// Combo box whose popup is a tree. The chosen node is its own, whatever the combo box's current row says.
class VCComboTree : public QComboBox
{
    Q_OBJECT
public:
    explicit VCComboTree(QWidget *pParent = nullptr);

    void setModel(QAbstractItemModel *pModel);
    void setSelectionModel(QItemSelectionModel *pSelectionModel);
    int expandRootsOnly() const;                                        // the rows that the popup shows then
    void expandRoots() const;                                           // and makes the popup that high
    QModelIndex getCurrentModelIndexFirstCol() const;
    bool EsSeleccionable(QModelIndex const &index) const;

    bool eventFilter(QObject *pObject, QEvent *pEvent) override;
    void showPopup() override;

    VCTreeView *treeView;
    QPersistentModelIndex chosenIndex;
    bool parentsSelectable = false;                                     // nodes with children can be chosen too
    bool expandRootsOnPopup = false;                                    // at the next opening only

signals:
    void modelIndexSelected(QModelIndex const &index);

public slots:
    void onCurrentChanged(QModelIndex const &index);
    void onSeleccionado(QModelIndex const &index);

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
    void paintEvent(QPaintEvent *pEvent) override;
};
