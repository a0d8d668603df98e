#pragma once
#include "shell/login/vcpaginaentradaforscript.h"
#include "shell/windows/vcdialog.h"

class VCInstancia;
class VCInstanciasSelectForScript;
class VCInstanciasSelectModel;
class VCTreeView;

// The choice of one instance: fill the model, exec(), GetInstanciaSelect(). Where the client's installation has a page for it,
// the dialog shows that.
class VCInstanciasSelectDlg : public VCDialog
{
    Q_OBJECT
public:
    VCInstanciasSelectDlg(QString const &szTitulo, QWidget *pParent);
    ~VCInstanciasSelectDlg() override;

    VCInstancia *GetInstanciaSelect() const;             // may be null, also when accepted

    VCInstanciasSelectModel *m_pModel = nullptr;

private:
    bool CreaPagina(QString const &szPagina);            // false: the list must do
    void CreaLista();

    VCInstanciasSelectForScript *m_pScript = nullptr;
    VCTreeView *m_pTreeView = nullptr;
    QQuickWidget *m_pQuickWidget = nullptr;
};

// "theInstances" of the page.
class VCInstanciasSelectForScript : public VCPaginaEntradaForScript
{
    Q_OBJECT
public:
    explicit VCInstanciasSelectForScript(VCInstanciasSelectDlg *pDlg) : VCPaginaEntradaForScript(pDlg), m_pDlg(pDlg) {}

    VCInstancia *m_pInstancia = nullptr;                 // that the page has chosen

public slots:
    QObject *instancesModel();
    void setInstance(int nInstance);

private:
    VCInstanciasSelectDlg *m_pDlg;
};
