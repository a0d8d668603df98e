#pragma once
#include "constructorformulario.h"
#include "shell/wizards/vccomplexwizard.h"

class VCNuevoFormularioControlesPage;
class VCNuevoFormularioInicioPage;

// Asks what a new form shall be like. Nothing is made until CreateFormulario is called, once the user has finished it.
class VCNuevoFormularioWizard : public VCComplexWizard
{
    Q_OBJECT
public:
    VCNuevoFormularioWizard(VCMapCaja *pCaja, VCIdentificadorRef const &tabla, bool bOtraTabla, QWidget *pParent);

    VCMapObjeto *CreateFormulario() const;               // it belongs to the box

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
    VCNuevoFormularioInicioPage *m_pInicio;              // the pages are children
    VCNuevoFormularioControlesPage *m_pControles;
    VCWizardPage *m_pFin;
};
