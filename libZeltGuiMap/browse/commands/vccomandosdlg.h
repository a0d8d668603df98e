#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/browsers/vabstractbrowser.h"
#include "shell/windows/vcdialog.h"

class QLineEdit;
class QSortFilterProxyModel;
class VCComandosModel;
class VCTreeView;

// Asks for the command of a line. The filter finds its text anywhere in a description, whatever the case and the accents.
class VCComandosDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VCComandosDlg(VCMapObjeto *pInstruccion, QWidget *pParent = nullptr);

    void SetCurrentCmd(int nComando);
    int GetCmdSelected() const;                          // 0 unless a command is current

    void accept() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

protected:
    void showEvent(QShowEvent *pEvento) override;

private:
    bool HayComandoElegido() const;
    void OnChangeSelection();
    void OnFiltrar();

    VCComandosModel *m_pModel;                           // children
    QSortFilterProxyModel *m_pProxy;
    VCTreeView *m_pTreeView;
    QLineEdit *m_pFiltro;
};

// Puts a button for that dialog beside a combo box whose items carry the numbers of the commands.
class VCEditBrowserComandos : public VAbstractBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserComandos(QWidget *pParent = nullptr);
    void onPressBrowser() override;

    VCObjetoVivo m_pInstruccion;

signals:
    void ComandoActivated(int nFila);                    // of the combo box
};
