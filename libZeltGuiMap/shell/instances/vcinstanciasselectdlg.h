#pragma once
#include "shell/login/vcpaginaentradaforscript.h"
#include "shell/windows/vcdialog.h"

class VCInstancia;
class VCInstanciasSelectForScript;
class VCInstanciasSelectModel;
class VCTreeView;

// Dialog to choose an instance. Fill m_pModel, call exec(), then GetInstanciaSelect(). If the client's installation has a
// QML page for this, the dialog shows that page instead of its list.
class VCInstanciasSelectDlg : public VCDialog
{
    Q_OBJECT
public:
    VCInstanciasSelectDlg(QString const &szTitulo, QWidget *pParent);
    ~VCInstanciasSelectDlg() override;

    VCInstancia *GetInstanciaSelect() const;             // may be null even if the dialog was accepted

    VCInstanciasSelectModel *m_pModel = nullptr;

private:
    bool CreaPagina(QString const &szPagina);            // false: show the list instead
    void CreaLista();

    VCInstanciasSelectForScript *m_pScript = nullptr;
    VCTreeView *m_pTreeView = nullptr;
    QQuickWidget *m_pQuickWidget = nullptr;
};

// The object "theInstances" in the QML page.
class VCInstanciasSelectForScript : public VCPaginaEntradaForScript
{
    Q_OBJECT
public:
    explicit VCInstanciasSelectForScript(VCInstanciasSelectDlg *pDlg) : VCPaginaEntradaForScript(pDlg), m_pDlg(pDlg) {}

    VCInstancia *m_pInstancia = nullptr;                 // instance chosen in the page

public slots:
    QObject *instancesModel();
    void setInstance(int nInstance);

private:
    VCInstanciasSelectDlg *m_pDlg;
};
