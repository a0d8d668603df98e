#pragma once
#include <QListWidget>
#include <QToolBar>
#include <QVBoxLayout>
#include <QWidget>

// List with its own toolbar. Derived classes implement editItem(). Here it returns false, so the user can't add entries.
class VCListBoxString : public QWidget
{
    Q_OBJECT
public:
    explicit VCListBoxString(QWidget *pParent = nullptr, bool bSorted = false);

    void addItem(QString const &szTexto, bool bEditable, bool bEnabled);
    void addItem(QIcon const &icon, QString const &szTexto, bool bEditable, bool bEnabled);

    virtual bool addNewItem();
    virtual bool insertNewItem(int nFila);
    virtual bool editItem(int nFila);                                   // false: a new entry is deleted again
    virtual void delItem(int nFila);
    virtual void bajarItem(int nFila);
    virtual void subirItem(int nFila);
    virtual void changedItem(QListWidgetItem *pItem);                   // called only in sorted lists

    QListWidget list;

public slots:
    void onNuevoItem();
    void onInsertItemOnSelected();
    void onDelItemSelected();
    void onEditItemSelected();
    void onBajarItemSelected();
    void onSubirItemSelected();
    void onItemChanged(QListWidgetItem *pLWI);

protected:
    QToolBar toolBar;
    QVBoxLayout boxLayout;
    bool sorted;
    bool inPlaceEdit = false;

private:
    void AddAccion(QString const &szTexto, QString const &szIcono, QKeySequence const &teclas,
                   void (VCListBoxString::*slot)());
    QListWidgetItem *CreaItem(int nFila);
    void MueveItem(int nFila, int nDestino);
};
