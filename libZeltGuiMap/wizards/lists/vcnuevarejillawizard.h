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

// Wizard that creates a grid. Its pages are: table, name and forms; columns; colours. The grid is in the box from the
// start, because the preview needs it. If the user doesn't finish the wizard, the destructor deletes the grid.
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
    VCMapObjeto const *GetMapObjetoCampo(int nLugar) const;                  // null before its page exists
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
    void SetPaletaColores(VCColor color);                 // color: defines the palette; its role is ignored

    VCMapCaja *m_pCaja;
    const bool m_bCajaModificada;                         // true: the box was modified before this wizard
    VCMapObjeto *m_pRejilla;
    QComboBox *m_pTablas = nullptr;
    VCEditBrowserIdiomas *m_pNombre = nullptr;
    QComboBox *m_apFormularios[3] = {};                   // for adding, changing and deleting records
    QPointer<VCNuevaRejillaCamposPage> m_pCampos;
};
