#pragma once
#include <QComboBox>
#include <QPersistentModelIndex>

class QItemSelectionModel;
class VCTreeView;

// A combo box whose popup is a tree. chosenIndex is the chosen node, whatever QComboBox takes for its current row.
class VCComboTree : public QComboBox
{
    Q_OBJECT
public:
    explicit VCComboTree(QWidget *pParent = nullptr);

    void setModel(QAbstractItemModel *pModel);
    void setSelectionModel(QItemSelectionModel *pSelectionModel);
    int expandRootsOnly() const;                                        // returns how many rows the popup then shows
    void expandRoots() const;                                           // also makes the popup high enough for them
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
