#pragma once
#include "shell/windows/vcdialog.h"

// Base of the wizards: a dialog with four buttons, a banner, and a place for the current page.
class VCBaseWizard : public VCDialog
{
    Q_OBJECT
public:
    VCBaseWizard(QWidget *pParent, QString const &szTitulo, QString const &szSettings);

    void SetDefaultTextoBotonCancel();
    void SetDefaultTextoBotonBack();
    void SetDefaultTextoBotonNext();
    void SetDefaultTextoBotonFin();
    void SetTextoBotonCancel(QString const &szTexto);
    void SetTextoBotonBack(QString const &szTexto);
    void SetTextoBotonNext(QString const &szTexto);
    void SetTextoBotonFin(QString const &szTexto);
    void SetVisibleBotonCancel(bool bVisible);
    void SetVisibleBotonBack(bool bVisible);
    void SetVisibleBotonNext(bool bVisible);
    void SetVisibleBotonFin(bool bVisible);
    void SetTextoHeaderBox(QString const &szTexto);

    QPushButton *botonCancel;
    QPushButton *botonBack;
    QPushButton *botonNext;
    QPushButton *botonFin;
    VCHeaderBox *headerBox = nullptr;
    QHBoxLayout *layoutBotones;
    QVBoxLayout *layoutWizard;

public slots:
    virtual void backButtonClicked() = 0;
    virtual void nextButtonClicked() = 0;

protected:
    void PonPagina(QWidget *pAnterior, QWidget *pPagina);    // shows pPagina in the layout; pAnterior may be null
    void PonFoco(bool bUltima);                              // moves the focus into the new page, never to "Cancelar"
};
