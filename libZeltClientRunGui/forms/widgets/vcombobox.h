/*
 * Offers QComboBox's item functions to scripts as slots with plain int, QString and QObject
 * parameters. An item's value, a number or a text, lies in Qt::UserRole, where setItemData()
 * writes it and findData() searches. The addItem() overloads append by passing count() to
 * insertItem(). The wheel changes the selection only with the focus, which takes both the focus
 * policy from the constructor and wheelEvent().
 */
#pragma once
#include "imagenawidget.h"
#include "shell/itemviews/vccomboletras.h"

// Combo box of texts. Each has a value, and may have a picture.
class VComboBox : public VCComboLetras
{
    Q_OBJECT
public:
    // StrongFocus leaves out the wheel. With QComboBox's default, WheelFocus, turning it would
    // first give the box the focus, and the test in wheelEvent() would let the event through.
    explicit VComboBox(QWidget *pParent = nullptr) : VCComboLetras(pParent) { setFocusPolicy(Qt::StrongFocus); }

public slots:
    // Pictures are QObject, not VCImagen: otherwise the script engine could confuse them with texts.
    void addItem(QString szText, int nData = 0) { insertItem(count(), szText, nData); }
    void addItem(QString szText, QString szData) { insertItem(count(), szText, szData); }
    void addItem(QObject *pImagen, QString szText, int nData = 0) { insertItem(count(), pImagen, szText, nData); }
    void addItem(QObject *pImagen, QString szText, QString szData) { insertItem(count(), pImagen, szText, szData); }
    void insertItem(int nIndex, QString szText, int nData = 0) { QComboBox::insertItem(nIndex, szText, nData); }
    void insertItem(int nIndex, QString szText, QString szData) { QComboBox::insertItem(nIndex, szText, szData); }
    // qobject_cast gives null for an object that isn't a VCImagen, so IconoDe() gets a picture or
    // null.
    void insertItem(int nIndex, QObject *pImagen, QString szText, int nData = 0) { QComboBox::insertItem(nIndex, IconoDe(qobject_cast<VCImagen *>(pImagen)), szText, nData); }
    void insertItem(int nIndex, QObject *pImagen, QString szText, QString szData) { QComboBox::insertItem(nIndex, IconoDe(qobject_cast<VCImagen *>(pImagen)), szText, szData); }
    void removeItem(int nIndex) { QComboBox::removeItem(nIndex); }
    int findText(QString szText, int flags = nExacto) { return QComboBox::findText(szText, Qt::MatchFlags(flags)); }
    // Items added without a value hold 0, so findData(0) finds the first of them.
    int findData(int nData, int flags = nExacto) { return QComboBox::findData(nData, Qt::UserRole, Qt::MatchFlags(flags)); }
    int findData(QString szData, int flags = nExacto) { return QComboBox::findData(szData, Qt::UserRole, Qt::MatchFlags(flags)); }
    QString itemText(int nIndex) { return QComboBox::itemText(nIndex); }
    void setItemText(int nIndex, QString szText) { QComboBox::setItemText(nIndex, szText); }
    QVariant itemData(int nIndex) { return QComboBox::itemData(nIndex); }
    void setItemData(int nIndex, int nData) { QComboBox::setItemData(nIndex, nData); }
    void setItemData(int nIndex, QString szData) { QComboBox::setItemData(nIndex, szData); }
    void setItemImage(int nIndex, const VCImagen *pImagen) { setItemIcon(nIndex, IconoDe(pImagen)); }
    void showPopup() override { VCComboLetras::showPopup(); }
    void hidePopup() override { QComboBox::hidePopup(); }

protected:
    void wheelEvent(QWheelEvent *pEvento) override;       // without the focus, lets the parent scroll

private:
    // Qt::MatchExactly is 0, so this also demands the whole text.
    static constexpr int nExacto = Qt::MatchCaseSensitive;
};
