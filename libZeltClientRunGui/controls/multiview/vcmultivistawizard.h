#pragma once
#include <QDialog>

class QPushButton;
class VCHeaderBox;
class VCProcesadorListaClient;
class VCPVControlMultiVista;

// The views of a multi-view one after another: the user chooses a record in each.
class VCMultiVistaWizard : public QDialog
{
    Q_OBJECT
public:
    explicit VCMultiVistaWizard(QWidget *pParent = nullptr);

    bool Init(VCProcesadorListaClient *pProcesador);      // takes it. False: its handler refuses
    VCPVControlMultiVista *GetPVC() const { return m_pControl; }

public slots:
    void backButtonClicked();
    void nextButtonClicked();
    void EnDisableButtons();

private:
    VCHeaderBox *m_pCabecera;                             // Qt's, as all these
    VCPVControlMultiVista *m_pControl;
    QPushButton *m_pRetroceder;
    QPushButton *m_pSiguiente;
    QPushButton *m_pFinalizar;
};
