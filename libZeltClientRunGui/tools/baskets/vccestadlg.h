#pragma once
#include <QDialog>

class QStatusBar;
class QVBoxLayout;
class VCMainSucursalRunApp;
class VCMapObjeto;
class VCProcesadorListaClient;
class VCRejillaCesta;

// Baskets of one table, to clean them and to take records out. Those that are moved leave when the dialog is destroyed.
class VCCestaDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCCestaDlg(QWidget *pParent = nullptr);
    ~VCCestaDlg() override;

    bool AddCesta(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal);
    void NoMoreCestas();                                  // before it is shown
    VCProcesadorListaClient *CrearProcesadorListaSelect();               // the caller's; null when nothing is selected

public slots:
    void accept() override;                               // to move the selected records
    void onCopiar() { QDialog::accept(); }
    void onLimpiar();
    void onSelectAll();

private:
    VCRejillaCesta *GetActual() const { return m_aRejillas.value(m_nCestaActual); }
    QWidget *CreaPestanas();

    QVBoxLayout *m_pLayout;
    QStatusBar *m_pEstado;
    QList<VCRejillaCesta *> m_aRejillas;                  // Qt's
    int m_nCestaActual = -1;
    bool m_bMover = false;
};
