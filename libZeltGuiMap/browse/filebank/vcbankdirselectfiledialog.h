#pragma once
#include "shell/windows/vcdialog.h"

class QCheckBox;
class VCBankDirModel;
class VCBankDirTreeWidget;
class VCBankItem;
class VCMapCaja;

// Asks for a file of a box's bank or of the banks it inherits.
class VCBankDirSelectFileDialog : public VCDialog
{
    Q_OBJECT
public:
    VCBankDirSelectFileDialog(VCMapCaja const *pCaja, bool, QWidget *pParent = nullptr);

    void SelectItemByPath(QString const &szPath);
    QString GetPathItemSelect() const;                       // with macros, (CurrentProject) stands for the own box
    QString GetDescripcionProjectItemSelect() const;         // the name of its box; empty where the macro stands

    void accept() override;

    bool m_bSeleccionarCarpetas = false;                     // "Aceptar" also takes a folder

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
