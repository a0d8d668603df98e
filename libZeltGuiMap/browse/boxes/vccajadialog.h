#pragma once
#include "boxes/vcmapcaja.h"
#include <QDialog>

class QPushButton;
class QTextEdit;
class VCCajaColoresTab;
class VCCajaFontsTab;
class VCCajaGeneralTab;
class VCCajaHerenciaTab;
class VCCajaIdiomasTab;

// Dialog with the properties of a box (caja), an existing or a new one. Only GetInfoCaja() changes the box. "Aceptar" is
// disabled for an existing box that this program hasn't locked.
class VCCajaDialog : public QDialog
{
    Q_OBJECT
public:
    VCCajaDialog(VCSitio const *pSitio, VCMapCaja::ECajaTipo eTipo, QWidget *pParent);
    VCCajaDialog(VCMapCaja const *pCaja, QWidget *pParent);

    void GetInfoCaja(VCMapCaja *pCaja);                  // does nothing if the box isn't locked
    bool EsPasswordConfirmada() const;

    VCCajaGeneralTab *m_pGeneral;
    VCCajaHerenciaTab *m_pHerencia;
    VCCajaColoresTab *m_pColores;
    VCCajaFontsTab *m_pFonts;
    VCCajaIdiomasTab *m_pIdiomas;
    QTextEdit *m_pComentarios;

public slots:
    void accept() override;

private:
    void ConstruyeControles();
    void SetSitio(VCSitio const *pSitio);
    void SetTipoCaja(VCMapCaja::ECajaTipo eTipo);
    void SetInfoCaja(VCMapCaja const *pCaja);
    void SetBuildNumber(unsigned int nBuild);
    void SetBuildDateTime(QDateTime const &dtBuild);
    void SetHerencia();
    void LlenaAllCajasHeredables();
    void GetHerencia(VCMapCaja *pCaja) const;
    void GetFonts(VCMapCaja *pCaja) const;

    QPushButton *m_pAceptar;
    VCMapCaja::ECajaTipo m_eTipo = VCMapCaja::CajaDatos;
    VCMapCaja const *m_pCaja = nullptr;                  // null for a new box
};
