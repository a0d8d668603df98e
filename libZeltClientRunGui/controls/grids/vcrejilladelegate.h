#pragma once
#include "controls/models/vcdelegadodeceldas.h"
#include <QPointer>

class VCPVControlRejilla;

// Edits the cells of a grid with the widget that their column asks for. The handlers of the column hear of all that happens in
// the editor, and may refuse to let it go.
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
    bool Informa(QWidget *pEditor, QEvent *pEvento);      // false: a handler refuses it

    VCPVControlRejilla *m_pControl;                       // not owned: it owns this one
    mutable QPointer<VCMapObjeto const> m_pColumna;       // of the editor that is open
};
