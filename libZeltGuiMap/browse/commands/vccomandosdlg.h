#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/browsers/vabstractbrowser.h"
#include "shell/windows/vcdialog.h"

class QLineEdit;
class QSortFilterProxyModel;
class VCComandosModel;
class VCTreeView;

// Dialog to choose the command of an instruction. The filter finds text anywhere in a
// description, and ignores case and accents.
class VCComandosDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VCComandosDlg(VCMapObjeto *pInstruccion, QWidget *pParent = nullptr);

    void SetCurrentCmd(int nComando);
    int GetCmdSelected() const;                          // 0 if no command is current

    void accept() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

protected:
    void showEvent(QShowEvent *pEvento) override;

private:
    bool HayComandoElegido() const;
    void OnChangeSelection();
    void OnFiltrar();

    VCComandosModel *m_pModel;
    QSortFilterProxyModel *m_pProxy;
    VCTreeView *m_pTreeView;
    QLineEdit *m_pFiltro;
};

// Adds a button to a combo box of commands. It opens a VCComandosDlg. The item data of the
// combo box must be command numbers.
class VCEditBrowserComandos : public VAbstractBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserComandos(QWidget *pParent = nullptr);
    void onPressBrowser() override;

    VCObjetoVivo m_pInstruccion;

signals:
    void ComandoActivated(int nFila);                    // row of the combo box
};
