#pragma once
#include "editorescelda.h"
#include <QItemDelegate>

class VCModeloDeCeldas;

// Base of the delegates of a table of records. It paints pictures and rich text, and gives each change that the user makes in
// an editor, and nothing else, to the edited record at once.
class VCDelegadoDeCeldas : public QItemDelegate
{
    Q_OBJECT
public:
    VCDelegadoDeCeldas(VCModeloDeCeldas *pModelo, QObject *pParent) : QItemDelegate(pParent), m_pModelo(pModelo) {}

    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const override;

protected:
    virtual VCEditorCelda const *GetEditor(int nColumna) const = 0;          // null: it has none
    virtual VCCeldaEditada GetCelda(QModelIndex const &index) const = 0;
    virtual void ValorCambiado(QWidget *) {}              // by the user; the record has it already

    static void Termina(QWidget *pEditor);                // what is typed may still have to be looked up
    static bool VuelveElFoco(QWidget const *pEditor);     // from a dialog or another program: no reason to write the cell
    // Both without the cell's background.
    void PaintImage(QImage const &imagen, QPainter *pPainter, QStyleOptionViewItem const &opcion) const;
    void PaintTextoEnriquecido(QString const &szHtml, QPainter *pPainter, QStyleOptionViewItem const &opcion) const;

private:
    void onEditorValueChanged(QWidget *pEditor);

    VCModeloDeCeldas *m_pModelo;                          // not owned
    mutable bool m_bLlenando = false;                     // the editor gets its value: its signals say nothing
    bool m_bEntregando = false;                           // the editor gives its value, and must not get it back
};
