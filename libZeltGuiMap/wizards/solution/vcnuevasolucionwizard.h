#pragma once
#include "shell/wizards/vccomplexwizard.h"

class VCMapCaja;
class VCNuevaSolucionCajasPage;
class VCNuevaSolucionCajasSharedPage;
class VCNuevaSolucionFinPage;
class VCNuevaSolucionIdiomasPage;
class VCNuevaSolucionInicioPage;
class VCNuevaSolucionPlantillasPage;

// Asks the user for the initial contents of a new solution. The wizard creates nothing: the
// caller must read the choices before deleting it.
class VCNuevaSolucionWizard : public VCComplexWizard
{
    Q_OBJECT
public:
    enum EPlantilla { eVacia, eDatos, eAplicacion, eDatosYAplicacion, NumeroPlantillas };

    explicit VCNuevaSolucionWizard(QWidget *pParent);

    void AddServidores(QStringList const &aszServidores);
    void SetServidor(QString const &szServidor);
    void OfreceLocal();                                  // shows "Local", checked if no server is chosen

    QString GetNombre() const;
    bool EsLocal() const;
    bool EsShared() const;
    QString GetServidor() const;
    int GetPlantilla() const;
    QString GetPlantillaDescripcion() const;
    bool TienePlantillaConCajasDatos() const;
    bool TienePlantillaConCajasAplicacion() const;
    QString GetNombreCaja1() const;                      // if the template has both types: the data box
    QString GetNombreCaja2() const;
    QString GetNombreCaja3() const;
    void GetIdiomasToCaja(VCMapCaja *pCaja);
    bool HayCajasShared() const;                         // true: there are boxes that could be inherited
    void GetCajasShared(QList<VCMapCaja *> &cajas) const;                // appends the ticked ones; owned by the wizard

    VCNuevaSolucionInicioPage *const m_pInicio;
    VCNuevaSolucionPlantillasPage *const m_pPlantillas;
    VCNuevaSolucionCajasPage *const m_pCajas;
    VCNuevaSolucionCajasSharedPage *const m_pCajasShared;
    VCNuevaSolucionIdiomasPage *const m_pIdiomas;
    VCNuevaSolucionFinPage *const m_pFin;
};
