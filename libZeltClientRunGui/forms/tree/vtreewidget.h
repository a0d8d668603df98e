#pragma once
#include "vtreeitem.h"
#include <QTreeWidget>

class QActionGroup;
class QMenu;

// A tree that scripts fill with items or records. For the commands of its menu it only emits signals: the form that
// contains the tree opens the forms of the records.
class VTreeWidget : public QTreeWidget
{
    Q_OBJECT
public:
    explicit VTreeWidget(QWidget *pParent = nullptr);

    void LimpiaActionGroupAltas();

public slots:
    void onFormularioAlta();
    void onFormularioAltaChild(QAction *pAction);
    void onFormularioBaja();
    void onFormularioModificacion();

    // --- For scripts. Functions with a null item do nothing ---
    void setIconSize(int nWidth, int nHeight) { QTreeWidget::setIconSize(QSize(nWidth, nHeight)); }
    void setHeaderLabels(QStringList aszLabels) { QTreeWidget::setHeaderLabels(aszLabels); }
    void setHeaderLabel(QString szLabel) { QTreeWidget::setHeaderLabel(szLabel); }
    void setHeaderLabel(int nCol, QString szLabel) { headerItem()->setText(nCol, szLabel); }
    int sortColumn() const { return QTreeWidget::sortColumn(); }
    void sortItems(int nCol, int order) { QTreeWidget::sortItems(nCol, Qt::SortOrder(order)); }
    int currentColumn() const { return QTreeWidget::currentColumn(); }
    int topLevelItemCount() const { return QTreeWidget::topLevelItemCount(); }
    QObject *addTopLevelItem() { return insertTopLevelItem(topLevelItemCount()); }
    QObject *insertTopLevelItem(int nIndex) { return VTreeItem::Inserta(invisibleRootItem(), nIndex); }
    QObject *topLevelItem(int nIndex) const { return VTreeItem::De(QTreeWidget::topLevelItem(nIndex)); }
    QObject *currentItem() const { return VTreeItem::De(QTreeWidget::currentItem()); }
    void deleteTopLevelItem(int nIndex) { delete QTreeWidget::topLevelItem(nIndex); }
    QObject *addTopLevelItemRegister(VRegister *pVReg, VItemRegisterPattern *pPattern);
    int addTopLevelItemRegisterList(VCKorlanRegisterListObjectForScript *pVRegList, VItemRegisterPattern *pPattern);
    void setCurrentItem(VTreeItem *pVItem, int nCol = 0);
    void collapseItem(VTreeItem *pVItem);
    void expandItem(VTreeItem *pVItem);
    void scrollToItem(VTreeItem *pVItem, int hint = QAbstractItemView::EnsureVisible);
    void editItem(VTreeItem *pVItem, int nCol = 0);
    int columnWidth(int nCol) const { return QTreeWidget::columnWidth(nCol); }
    void setColumnWidth(int nCol, int nWidth) { QTreeWidget::setColumnWidth(nCol, nWidth); }
    QObject *createItemRegPattern();                      // owned by the tree; offered in its menu if no record is current

signals:
    // With a pattern: add a record of that pattern below pItem, or at the top level if pItem is null. Without a pattern:
    // add a record like that of pItem, beside it.
    void signalFormularioAlta(QTreeWidgetItem *pItem, int nCol, VItemRegisterPattern *pVItemPattern);
    void signalFormularioBaja(QTreeWidgetItem *pItem, int nCol);
    void signalFormularioModificacion(QTreeWidgetItem *pItem, int nCol);

protected:
    void contextMenuEvent(QContextMenuEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;

private:
    void LlenaMenuAltas(QList<QPointer<VItemRegisterPattern>> const &patrones);

    QList<QPointer<VItemRegisterPattern>> m_patrones;     // children of the tree, like the next members
    QMenu *m_pMenu;
    QMenu *m_pMenuAltas;
    QActionGroup *m_pGrupoAltas;
    QAction *m_pActionAlta;
    QAction *m_pActionBaja;
    QAction *m_pActionModificacion;
};
