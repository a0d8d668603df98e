#pragma once
#include "editorescelda.h"
#include <QItemDelegate>

class VCModeloDeCeldas;

// Base of the delegates for tables of records. Paints pictures and rich text. When the user changes a value in an editor,
// writes it into the edited record at once. Doesn't write values that he hasn't changed.
class VCDelegadoDeCeldas : public QItemDelegate
{
    Q_OBJECT
public:
    VCDelegadoDeCeldas(VCModeloDeCeldas *pModelo, QObject *pParent) : QItemDelegate(pParent), m_pModelo(pModelo) {}

    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const override;

protected:
    virtual VCEditorCelda const *GetEditor(int nColumna) const = 0;          // null: the column has no editor
    virtual VCCeldaEditada GetCelda(QModelIndex const &index) const = 0;
    virtual void ValorCambiado(QWidget *) {}              // called after the user's change has been stored in the record

    static void Termina(QWidget *pEditor);                // completes a search for the typed text
    static bool VuelveElFoco(QWidget const *pEditor);     // true: the focus is in a dialog or another program, and will return
    // Neither of these paints the cell's background.
    void PaintImage(QImage const &imagen, QPainter *pPainter, QStyleOptionViewItem const &opcion) const;
    void PaintTextoEnriquecido(QString const &szHtml, QPainter *pPainter, QStyleOptionViewItem const &opcion) const;

private:
    void onEditorValueChanged(QWidget *pEditor);

    VCModeloDeCeldas *m_pModelo;                          // not owned
    mutable bool m_bLlenando = false;                     // true: the editor is being filled; ignores its signals
    bool m_bEntregando = false;                           // true: storing the editor's value; doesn't fill it again
};
