#pragma once
#include "textorico.h"
#include <QPointer>
#include <QTreeWidgetItem>
#include <memory>

class VCImagen;
class VCKorlanRegisterListObjectForScript;
class VItemRegisterPattern;
class VRegister;
class VTreeItem;

// An item of a tree widget. Owns the object that represents it in scripts.
class VTreeWidgetItem_Private : public QTreeWidgetItem
{
public:
    ~VTreeWidgetItem_Private() override;

    std::unique_ptr<VTreeItem> m_pVItem;
};

// Represents an item of a tree widget in scripts. The item owns this object, and its
// parent item owns the item. Colours are QRgb.
class VTreeItem : public QObject
{
    Q_OBJECT
public:
    static VTreeItem *De(QTreeWidgetItem *pItem);         // null for null or the invisible root

    // Add items below pPadre, which may be the invisible root of a tree. AnadeFicha returns null if the record or the
    // pattern is missing. AnadeLista returns the place of the first new item.
    static VTreeItem *Inserta(QTreeWidgetItem *pPadre, int nIndex);
    static VTreeItem *AnadeFicha(QTreeWidgetItem *pPadre, VRegister *pVReg, VItemRegisterPattern *pPattern);
    static int AnadeLista(QTreeWidgetItem *pPadre, VCKorlanRegisterListObjectForScript *pVRegList, VItemRegisterPattern *pPattern);

    QTreeWidgetItem *GetItem() const { return m_pItem; }

public slots:
    virtual bool isRegisterType() const { return false; }
    QObject *parentItem() const { return De(m_pItem->parent()); }
    int columnCount() const { return m_pItem->columnCount(); }
    int flags() const { return int(m_pItem->flags()); }
    void setFlags(int flags) { m_pItem->setFlags(Qt::ItemFlags(flags)); }
    bool isExpanded() const { return m_pItem->isExpanded(); }
    void setExpanded(bool bExpand) { m_pItem->setExpanded(bExpand); }
    bool isSelected() const { return m_pItem->isSelected(); }
    void setSelected(bool bSelect) { m_pItem->setSelected(bSelect); }
    bool isHidden() const { return m_pItem->isHidden(); }
    void setHidden(bool bHide) { m_pItem->setHidden(bHide); }

    void setIcon(int nCol, VCImagen *pImage);
    QString text(int nCol) const { return m_pItem->text(nCol); }
    void setText(int nCol, QString szText) { m_pItem->setText(nCol, szText); }
    QString toolTip(int nCol) const { return m_pItem->toolTip(nCol); }
    void setToolTip(int nCol, QString szText) { m_pItem->setToolTip(nCol, Compuesto(szText)); }
    QString statusTip(int nCol) const { return m_pItem->statusTip(nCol); }
    void setStatusTip(int nCol, QString szText) { m_pItem->setStatusTip(nCol, szText); }
    QString whatsThis(int nCol) const { return m_pItem->whatsThis(nCol); }
    void setWhatsThis(int nCol, QString szText) { m_pItem->setWhatsThis(nCol, szText); }
    int checkState(int nCol) const { return m_pItem->checkState(nCol); }
    void setCheckState(int nCol, int state) { m_pItem->setCheckState(nCol, Qt::CheckState(state)); }
    int textAlignment(int nCol) const { return m_pItem->textAlignment(nCol); }
    void setTextAlignment(int nCol, int nAlignment) { m_pItem->setTextAlignment(nCol, nAlignment); }
    QFont font(int nCol) const { return m_pItem->font(nCol); }
    void setFont(int nCol, QFont font) { m_pItem->setFont(nCol, font); }
    uint backgroundColor(int nCol) const { return m_pItem->background(nCol).color().rgba(); }
    uint foregroundColor(int nCol) const { return m_pItem->foreground(nCol).color().rgba(); }
    void setBackgroundColor(int nCol, uint rgba) { m_pItem->setBackground(nCol, QColor(rgba)); }         // ignores the alpha value
    void setBackgroundColor(int nCol, int r, int g, int b, int a = 255) { m_pItem->setBackground(nCol, QColor(r, g, b, a)); }
    void setForegroundColor(int nCol, uint rgba) { m_pItem->setForeground(nCol, QColor(rgba)); }
    void setForegroundColor(int nCol, int r, int g, int b, int a = 255) { m_pItem->setForeground(nCol, QColor(r, g, b, a)); }

    QObject *addChild() { return Inserta(m_pItem, childCount()); }
    int childCount() const { return m_pItem->childCount(); }
    QObject *child(int nIndex) const { return De(m_pItem->child(nIndex)); }
    void deleteChild(int nIndex) { delete m_pItem->child(nIndex); }
    QObject *addChildRegister(VRegister *pVReg, VItemRegisterPattern *pPattern) { return AnadeFicha(m_pItem, pVReg, pPattern); }
    // Returns the place of the first new item.
    int addChildRegisterList(VCKorlanRegisterListObjectForScript *pVRegList, VItemRegisterPattern *pPattern)
    {
        return AnadeLista(m_pItem, pVRegList, pPattern);
    }

protected:
    VTreeItem();                                          // creates its item, which owns this object and isn't in a tree yet

    VTreeWidgetItem_Private *const m_pItem;
};

// An item that shows a record. Its pattern defines how.
class VTreeItemRegister : public VTreeItem
{
    Q_OBJECT
public:
    static VTreeItemRegister *De(QTreeWidgetItem *pItem) { return qobject_cast<VTreeItemRegister *>(VTreeItem::De(pItem)); }

    VItemRegisterPattern *GetPattern() const;             // null: the tree that owned the pattern was deleted
    unsigned int GetDir() const { return m_nDir; }
    void populate(VRegister *pRegister);                  // shows that record from now on

public slots:
    bool isRegisterType() const override { return true; }
    bool getRegister(VRegister *pRegister);               // reads the item's record into pRegister
    bool setRegister(VRegister *pRegister);               // this and getRegister(): false if pRegister is of another table

private:
    friend class VTreeItem;
    explicit VTreeItemRegister(VItemRegisterPattern *pPattern);

    QPointer<VItemRegisterPattern> m_pPattern;
    unsigned int m_nDir = 0;
};
