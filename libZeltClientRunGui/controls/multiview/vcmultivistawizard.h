#pragma once
#include <QDialog>

class QPushButton;
class VCHeaderBox;
class VCProcesadorListaClient;
class VCPVControlMultiVista;

// Wizard that shows the views of a multi-view one after the other. The user chooses a record in each of them.
class VCMultiVistaWizard : public QDialog
{
    Q_OBJECT
public:
    explicit VCMultiVistaWizard(QWidget *pParent = nullptr);

    bool Init(VCProcesadorListaClient *pProcesador);      // takes ownership; false: a handler refuses
    VCPVControlMultiVista *GetPVC() const { return m_pControl; }

public slots:
    void backButtonClicked();
    void nextButtonClicked();
    void EnDisableButtons();

private:
    VCHeaderBox *m_pCabecera;                             // child widget, like the next ones
    VCPVControlMultiVista *m_pControl;
    QPushButton *m_pRetroceder;
    QPushButton *m_pSiguiente;
    QPushButton *m_pFinalizar;
};
