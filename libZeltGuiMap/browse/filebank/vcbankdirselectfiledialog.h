#pragma once
#include "shell/windows/vcdialog.h"

class QCheckBox;
class VCBankDirModel;
class VCBankDirTreeWidget;
class VCBankItem;
class VCMapCaja;

// Dialog to choose a file from the bank of a box or of the boxes it inherits from.
class VCBankDirSelectFileDialog : public VCDialog
{
    Q_OBJECT
public:
    VCBankDirSelectFileDialog(VCMapCaja const *pCaja, bool, QWidget *pParent = nullptr);

    void SelectItemByPath(QString const &szPath);
    // Returns the full path of the chosen item. If the user has ticked macros, it begins with
    // "(CurrentProject)" for an item of the dialog's own box.
    QString GetPathItemSelect() const;
    QString GetDescripcionProjectItemSelect() const;         // name of its box; empty if the path has the macro

    void accept() override;

    bool m_bSeleccionarCarpetas = false;                     // true: "Aceptar" also accepts a folder

public slots:
    void onItemActivated(QModelIndex const &index);

private:
    void Elige(QModelIndex const &index);

    VCMapCaja const *m_pCaja;
    VCBankItem *m_pItemSelect = nullptr;
    bool m_bAplicarMacros = true;
    VCBankDirModel *m_pModel;
    VCBankDirTreeWidget *m_pTree;
    QCheckBox *m_pAplicarMacros;
};
