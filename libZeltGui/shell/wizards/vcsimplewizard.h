#pragma once
#include "vcbasewizard.h"
#include <QList>

// A wizard with a fixed number of steps. The page of a step is created when the user reaches it.
class VCSimpleWizard : public VCBaseWizard
{
    Q_OBJECT
public:
    explicit VCSimpleWizard(QWidget *pParent);

    void setNumPages(int nPaginas);                      // creates and shows the first page
    void setButtonEnabled(bool bEnabled);                // "Siguiente" or, in the last step, "Finalizar"
    void switchButtonsBackNextFin();
    void switchPage(QWidget *pAnterior);

    QString titulo;
    bool mostrarPaso = false;                            // true: the window title shows the step
    QList<QWidget *> paginas;                            // one for each step up to the current one; owned
    int numPaginas = 0;

public slots:
    void backButtonClicked() override;
    void nextButtonClicked() override;

protected:
    virtual QWidget *createPage(int nPaso) = 0;          // nPaso: from 0; null: stay on this page

private:
    void AvanzaPagina();
};
