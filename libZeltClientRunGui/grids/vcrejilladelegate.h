#pragma once
#include <QItemDelegate>
#include <QPointer>

class VCMapObjeto;
class VCPVControlRejilla;
class VCRejillaModel;

// Paints pictures and rich text in the cells of a grid, and edits cells with the widget that their column asks for. Each
// change goes to the edited record at once; the handlers of the column hear of all that happens in the editor, and may refuse
// to let it go.
class VCRejillaDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    explicit VCRejillaDelegate(VCPVControlRejilla *pControl);

    void paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

signals:
    void signalCreadoEditorAt(const QModelIndex &index);
    void signalEventoCancelado();                         // a handler keeps the focus in the editor

private:
    void PaintImage(QImage const &imagen, QPainter *pPainter, QStyleOptionViewItem const &opcion) const;
    void PaintTextoEnriquecido(QString const &szHtml, QPainter *pPainter, QStyleOptionViewItem const &opcion) const;
    void onEditorValueChanged(QWidget *pEditor);
    bool Informa(QWidget *pEditor, QEvent *pEvento);      // false: a handler refuses it

    VCPVControlRejilla *m_pControl;                       // not owned: it owns this one
    mutable QPointer<VCMapObjeto const> m_pColumna;       // of the editor that is open
    mutable bool m_bLlenando = false;                     // the editor gets its value: its signals say nothing
    bool m_bEntregando = false;                           // the editor gives its value, and must not get it back
};
