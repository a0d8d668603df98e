#pragma once
#include "shell/wizards/vccomplexwizard.h"

class VCMapCaja;
class VCNuevaSolucionCajasPage;
class VCNuevaSolucionCajasSharedPage;
class VCNuevaSolucionFinPage;
class VCNuevaSolucionIdiomasPage;
class VCNuevaSolucionInicioPage;
class VCNuevaSolucionPlantillasPage;

// Asks what a new solution is to begin with. It makes nothing: whoever runs it reads the answers while it lives.
class VCNuevaSolucionWizard : public VCComplexWizard
{
    Q_OBJECT
public:
    enum EPlantilla { eVacia, eDatos, eAplicacion, eDatosYAplicacion, NumeroPlantillas };

    explicit VCNuevaSolucionWizard(QWidget *pParent);

    void AddServidores(QStringList const &aszServidores);
    void SetServidor(QString const &szServidor);
    void OfreceLocal();                                  // shows "Local", checked while no server is chosen

    QString GetNombre() const;
    bool EsLocal() const;
    bool EsShared() const;
    QString GetServidor() const;
    int GetPlantilla() const;
    QString GetPlantillaDescripcion() const;
    bool TienePlantillaConCajasDatos() const;
    bool TienePlantillaConCajasAplicacion() const;
    QString GetNombreCaja1() const;                      // of the data box where the template has both
    QString GetNombreCaja2() const;
    QString GetNombreCaja3() const;
    void GetIdiomasToCaja(VCMapCaja *pCaja);
    bool HayCajasShared() const;                         // whether any could be inherited
    void GetCajasShared(QList<VCMapCaja *> &cajas) const;                // appends the ticked ones: headers, the wizard's

    VCNuevaSolucionInicioPage *const m_pInicio;
    VCNuevaSolucionPlantillasPage *const m_pPlantillas;
    VCNuevaSolucionCajasPage *const m_pCajas;
    VCNuevaSolucionCajasSharedPage *const m_pCajasShared;
    VCNuevaSolucionIdiomasPage *const m_pIdiomas;
    VCNuevaSolucionFinPage *const m_pFin;
};
