#pragma once
#include "vcbasewizard.h"
#include <QList>

class VCWizardPage;

// A wizard in which each page decides which one follows.
class VCComplexWizard : public VCBaseWizard
{
    Q_OBJECT
public:
    VCComplexWizard(QWidget *pParent, QString const &szTitulo, QString const &szSettings);

    void setFirstPage(VCWizardPage *pPagina);
    void switchPage(VCWizardPage *pAnterior);

    QList<VCWizardPage *> historial;                     // from the first page to the current one; not owned

public slots:
    void backButtonClicked() override;
    void nextButtonClicked() override;
    void completeStateChanged();
};
