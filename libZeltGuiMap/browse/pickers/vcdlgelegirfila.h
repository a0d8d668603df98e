#pragma once
#include <QDialog>

class QAbstractItemModel;
class QHBoxLayout;
class VCTreeView;

// Base of the small dialogs in which users choose a row of a tree. Activating a row does the same as "Aceptar".
class VCDlgElegirFila : public QDialog
{
    Q_OBJECT
public:
    void accept() override;

protected:
    VCDlgElegirFila(QAbstractItemModel *pModel, QWidget *pParent);   // takes ownership of pModel

    virtual void Elige(QModelIndex const &index) = 0;        // calls QDialog::accept() if this row can be chosen
    void PonTitulo(QString const &szDe, QString const &szTitulo, bool bConDe);

    VCTreeView *m_pTreeView;
    QHBoxLayout *m_pLayoutBotones;
};
