#pragma once
#include "controls/models/vcdelegadodeceldas.h"
#include <QPointer>

class VCTabladirModel;

// Edits each field with the editor for its type. The row is written when the focus leaves it. Tab in
// the last cell of a new row adds another row.
class VCTabladirDelegate : public VCDelegadoDeCeldas
{
    Q_OBJECT
public:
    VCTabladirDelegate(VCTabladirModel *pModelo, QObject *pParent);

    void paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    static bool EsDatoValido(QWidget *pEditor);           // false: no record was found for the typed text

signals:
    void otraFicha();                                     // a new record was written, and the user wants to add another one

protected:
    VCEditorCelda const *GetEditor(int nColumna) const override;
    VCCeldaEditada GetCelda(QModelIndex const &index) const override;

private:
    bool EsUltimaCeldaDeAlta() const;
    void SigueConOtraFicha(QWidget *pEditor);
    static bool SaleElFoco(QWidget *pEditor);

    VCTabladirModel *m_pTabla;                            // not owned
    mutable QPersistentModelIndex m_indexEditado;         // cell of the last editor
    mutable QPointer<QWidget> m_pEditor;
};
