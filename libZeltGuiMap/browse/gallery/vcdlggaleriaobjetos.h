#pragma once
#include "shell/windows/vcdialog.h"

class VCGaleriaObjetos;
class VCMapCaja;

// The gallery of objects as a dialog. Its result is the chosen kind of object; -1: none.
class VCDlgGaleriaObjetos : public VCDialog
{
    Q_OBJECT
public:
    VCDlgGaleriaObjetos(VCMapCaja *pCaja, QWidget *pParent, Qt::WindowFlags flags = Qt::WindowFlags());

    void accept() override;
    void reject() override { done(-1); }

public slots:
    void onObjetoNuevoGaleria(int nTipo) { done(nTipo); }

private:
    VCGaleriaObjetos *m_pGaleria;
};
