/*
 * Places a QML form control in the common form dialog, and titles the window with the name of the
 * form object once that is initialized.
 */
#pragma once
#include "forms/qml/vcpvcontrolformularioqml.h"
#include "model/vcmapobjeto.h"
#include "vcfichadlg.h"

// A QML form in a dialog.
class VCFormularioQMLDlg : public VCFichaDlg
{
    Q_OBJECT
public:
    explicit VCFormularioQMLDlg(QWidget *pParent = nullptr) : VCFichaDlg(new VCPVControlFormularioQML, pParent) {}

    void SetTiTuloIconoMarco() { setWindowTitle(m_pPVC->GetObjetoMain()->GetNombre()); }

protected:
    void PonVentana() override { SetTiTuloIconoMarco(); }
};
