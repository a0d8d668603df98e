#pragma once
#include "controls/models/vcdelegadodeceldas.h"
#include <QPointer>

class VCTabladirModel;

// Edits each field with the widget of its type. The row is written when the focus leaves; Tab out of a new row begins the next.
class VCTabladirDelegate : public VCDelegadoDeCeldas
{
    Q_OBJECT
public:
    VCTabladirDelegate(VCTabladirModel *pModelo, QObject *pParent);

    void paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    static bool EsDatoValido(QWidget *pEditor);           // false: what is typed points to no record

signals:
    void otraFicha();                                     // a new record is written, and the user goes on with the next

protected:
    VCEditorCelda const *GetEditor(int nColumna) const override;
    VCCeldaEditada GetCelda(QModelIndex const &index) const override;

private:
    bool EsUltimaCeldaDeAlta() const;
    void SigueConOtraFicha(QWidget *pEditor);
    static bool SaleElFoco(QWidget *pEditor);

    VCTabladirModel *m_pTabla;                            // not owned
    mutable QPersistentModelIndex m_indexEditado;         // of the last editor
    mutable QPointer<QWidget> m_pEditor;
};
