#pragma once
#include "controls/models/vcdelegadodeceldas.h"
#include <QPointer>

class VCPVControlRejilla;

// Edits the cells of a grid with the widget that the column specifies. Handlers of the column get the events of the
// editor, and can refuse to let it lose the focus.
class VCRejillaDelegate : public VCDelegadoDeCeldas
{
    Q_OBJECT
public:
    explicit VCRejillaDelegate(VCPVControlRejilla *pControl);

    void paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

signals:
    void signalCreadoEditorAt(const QModelIndex &index);
    void signalEventoCancelado();                         // a handler keeps the focus in the editor

protected:
    VCEditorCelda const *GetEditor(int nColumna) const override;
    VCCeldaEditada GetCelda(QModelIndex const &index) const override;
    void ValorCambiado(QWidget *pEditor) override;

private:
    bool Informa(QWidget *pEditor, QEvent *pEvento);      // false: a handler has refused it, or deleted the editor

    VCPVControlRejilla *m_pControl;                       // owns this delegate
    mutable QPointer<VCMapObjeto const> m_pColumna;       // column of the open editor
};
