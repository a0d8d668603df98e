#pragma once
#include <QItemDelegate>

// Edits the cells of a VCMapModel, also through proxies, with the editor that their property asks for (editorespropiedad.cpp).
// Values go by Qt::EditRole, as valorpropiedad.h has them. Only what the user has changed is written: an editor may be unable
// to show what is stored. Return commits and leaves the editor open. For other cells it is a plain delegate.
class VCMapDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;

    // Null for what is not edited. ppFoco may be null; it gets the widget that takes the keys, the editor or a part of it.
    virtual QWidget *CreaEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index, QWidget **ppFoco) const;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override;
    // Writes what the editor shows, touched or not: that empties a value which is no longer among its choices.
    void GuardaLoMostrado(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const;

    void paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    static bool EsTeclaDeFilas(QKeyEvent const *pTecla);     // moves among the rows, where an editor would change its value

    bool m_bPasarFlechas = true;                             // those are the view's

public slots:
    void emitCommitData(QWidget *pEditor = nullptr);         // null: the sender

private:
    void Escribe(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index, bool bSoloCambios) const;
    void PintaEditBrowserColor(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const;
};
