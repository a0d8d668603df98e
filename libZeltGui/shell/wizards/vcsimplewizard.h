#pragma once
#include "vcbasewizard.h"
#include <QList>

// A wizard with a fixed number of steps; each step's page is made when it is reached.
class VCSimpleWizard : public VCBaseWizard
{
    Q_OBJECT
public:
    explicit VCSimpleWizard(QWidget *pParent);

    void setNumPages(int nPaginas);                      // makes and shows the first page
    void setButtonEnabled(bool bEnabled);                // of the button that leads on from the current step
    void switchButtonsBackNextFin();
    void switchPage(QWidget *pAnterior);

    QString titulo;
    bool mostrarPaso = false;                            // the window title says which step it is
    QList<QWidget *> paginas;                            // of the steps up to the current one; owned
    int numPaginas = 0;

public slots:
    void backButtonClicked() override;
    void nextButtonClicked() override;

protected:
    virtual QWidget *createPage(int nPaso) = 0;          // from 0; null: there is no way on for now

private:
    void AvanzaPagina();
};
