#pragma once
#include <QItemDelegate>

// Edits the cells of a VCMapModel, also through proxies. The cell's property selects the editor
// (editorespropiedad.cpp). Reads and writes values with Qt::EditRole, in the form described in valorpropiedad.h. Writes
// only what the user has changed, as some editors can't show every stored value. Return commits and leaves the editor
// open. Other cells are edited as by QItemDelegate.
class VCMapDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;

    // Null if the cell can't be edited. *ppFoco returns the widget that gets the keys: the
    // editor or a part of it. ppFoco may be null.
    virtual QWidget *CreaEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index, QWidget **ppFoco) const;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override;
    // Writes what the editor shows, even if the user hasn't changed it. This clears a stored
    // value that is no longer among the choices.
    void GuardaLoMostrado(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const;

    void paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    static bool EsTeclaDeFilas(QKeyEvent const *pTecla);     // keys that select another row instead of changing the value

    bool m_bPasarFlechas = true;                             // True: the view handles these keys

public slots:
    void emitCommitData(QWidget *pEditor = nullptr);         // null: the sender

private:
    void Escribe(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index, bool bSoloCambios) const;
    void PintaEditBrowserColor(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const;
};
