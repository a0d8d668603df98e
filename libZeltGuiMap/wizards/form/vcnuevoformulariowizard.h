#pragma once
#include "constructorformulario.h"
#include "shell/wizards/vccomplexwizard.h"

class VCNuevoFormularioControlesPage;
class VCNuevoFormularioInicioPage;

// Asks the user for the properties of a new form. The form is created by CreateFormulario(), which the caller
// calls when the user has finished the wizard.
class VCNuevoFormularioWizard : public VCComplexWizard
{
    Q_OBJECT
public:
    VCNuevoFormularioWizard(VCMapCaja *pCaja, VCIdentificadorRef const &tabla, bool bOtraTabla, QWidget *pParent);

    VCMapObjeto *CreateFormulario() const;               // the box owns the form

    VCIdentificadorPrimario GetIdentificadorFormulario() const;
    VCStringsMapIdiomas GetNombres() const;
    VCIdentificadorRef GetIdTabla() const;
    VCMapObjeto const *GetMapTabla() const;
    int GetPlantillaBloques() const;
    bool GetGenerarLayouts() const;
    bool TieneBotones() const;
    int GetPosicionBotones() const;
    QList<ConstructorFormulario::tagInfoBloque> GetInfoBloques() const;

private:
    friend class VCNuevoFormularioInicioPage;
    friend class VCNuevoFormularioControlesPage;

    VCMapCaja *m_pCaja;
    VCNuevoFormularioInicioPage *m_pInicio;              // the pages are children of the wizard
    VCNuevoFormularioControlesPage *m_pControles;
    VCWizardPage *m_pFin;
};
