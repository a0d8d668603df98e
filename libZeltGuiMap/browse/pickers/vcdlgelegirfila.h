#pragma once
#include <QDialog>

class QAbstractItemModel;
class QHBoxLayout;
class VCTreeView;

// Base of the small dialogs that ask for one row of a tree: activating it and "Aceptar" are the same.
class VCDlgElegirFila : public QDialog
{
    Q_OBJECT
public:
    void accept() override;

protected:
    VCDlgElegirFila(QAbstractItemModel *pModel, QWidget *pParent);   // takes the model over

    virtual void Elige(QModelIndex const &index) = 0;        // ends with QDialog::accept() when the row will do
    void PonTitulo(QString const &szDe, QString const &szTitulo, bool bConDe);

    VCTreeView *m_pTreeView;
    QHBoxLayout *m_pLayoutBotones;
};
