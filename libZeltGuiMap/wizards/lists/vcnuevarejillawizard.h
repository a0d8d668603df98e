#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "model/values/vcidentificadorref.h"
#include "model/values/vcstringsmapidiomas.h"
#include "shell/wizards/vcsimplewizard.h"
#include <QPointer>

class QComboBox;
class VCColor;
class VCEditBrowserIdiomas;
class VCMapCaja;
class VCMapObjeto;
class VCNuevaRejillaCamposPage;

// Makes a grid: its table, name and forms, its columns, its colours. The grid is in the box from the start, for the preview;
// unless the wizard is finished it leaves it again.
class VCNuevaRejillaWizard : public VCSimpleWizard
{
    Q_OBJECT
public:
    VCNuevaRejillaWizard(VCMapCaja *pCaja, VCIdentificadorRef const &tabla, bool bOtraTabla, QWidget *pParent);
    ~VCNuevaRejillaWizard() override;

    VCMapObjeto *GetNewRejilla() const { return m_pRejilla; }
    VCIdentificadorPrimario GetIdentificadorRejilla() const;
    VCStringsMapIdiomas GetNombresRejilla() const;
    VCIdentificadorRef GetIdTablaRejilla() const;
    VCMapObjeto const *GetMapObjetoCampo(int nLugar) const;                  // null while their page doesn't exist
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void nextButtonClicked() override;

protected:
    QWidget *createPage(int nPaso) override;

private:
    VCMapObjeto const *GetTabla() const;
    QWidget *CreaPaginaInicio();
    QWidget *CreaPaginaEstilos();
    QWidget *CreaPaginaFin();
    void FillComboForms();
    void GuardaInicio();
    void SetPaletaColores(VCColor color);                 // its role is not looked at

    VCMapCaja *m_pCaja;
    const bool m_bCajaModificada;                         // before the grid was made
    VCMapObjeto *m_pRejilla;
    QComboBox *m_pTablas = nullptr;
    VCEditBrowserIdiomas *m_pNombre = nullptr;
    QComboBox *m_apFormularios[3] = {};                   // that add, change and delete
    QPointer<VCNuevaRejillaCamposPage> m_pCampos;
};
