#pragma once
#include <QDialog>

class QStatusBar;
class QVBoxLayout;
class VCMainSucursalRunApp;
class VCMapObjeto;
class VCProcesadorListaClient;
class VCRejillaCesta;

// Dialog with the baskets of one table. The user can remove records from them, and select records to copy or move. Records
// to move are removed from their basket when the dialog is destroyed.
class VCCestaDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCCestaDlg(QWidget *pParent = nullptr);
    ~VCCestaDlg() override;

    bool AddCesta(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal);
    void NoMoreCestas();                                  // call this before showing the dialog
    VCProcesadorListaClient *CrearProcesadorListaSelect();               // the caller owns it; null: nothing is selected

public slots:
    void accept() override;                               // also moves the selected records out of the basket
    void onCopiar() { QDialog::accept(); }
    void onLimpiar();
    void onSelectAll();

private:
    VCRejillaCesta *GetActual() const { return m_aRejillas.value(m_nCestaActual); }
    QWidget *CreaPestanas();

    QVBoxLayout *m_pLayout;
    QStatusBar *m_pEstado;
    QList<VCRejillaCesta *> m_aRejillas;                  // children
    int m_nCestaActual = -1;
    bool m_bMover = false;
};
