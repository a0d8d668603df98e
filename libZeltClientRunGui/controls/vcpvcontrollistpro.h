#pragma once
#include "vcpvcontrollista.h"

class VCFont;
class VCColor;
class VCFormula;
class VCListProModel;

// Base of the controls that show a text and an icon for each record, one of which is the current one.
class VCPVControlListPro : public VCPVControlLista
{
    Q_OBJECT
public:
    VCPVControlListPro(Tipo eTipo, QWidget *pParent);
    ~VCPVControlListPro() override;

    VCProcesador *GetProcesadorInterno() override;
    void ResetModel() override;
    void Refrescar() override;
    unsigned int GetCurrentPundir() const override;

    void SetTabladir(VCTabladir *pTabladir) override;
    void AddTabladir(VCTabladir *pTabladir) override;
    void RemoveTabladir(VCTabladir *pTabladir) override;
    void cruzarTabladir(VCTabladir *pTabladir) override;
    void AddDir(unsigned int nDir) override;
    void RemoveAt(unsigned int nPosicion) override;

public slots:
    bool onFormularioBaja() override;
    bool onFormularioModificacionAtIndex(unsigned int nPosicion);
    void onFichaAgregada(unsigned int nDir) override;
    void onFichaBorrada(unsigned int nDir) override;
    void onFichaModificada(unsigned int nDir) override;
    void onQuitar() override;

protected:
    VCPVControlListPro(Tipo eTipo, VCListProModel *pModelo, QWidget *pParent);           // takes the model
    virtual int GetFilaActual() const = 0;                // that the view shows as the current one; -1: none
    void PonFilaActual(int nFila);                        // the same in the list
    void InitModelo(VCProcesadorListaClient *pProcesador, VCFormula const &contenido, VCFormula const &icono);
    // Of the view that shows the model. pIconoVacio may be null.
    void PonAspecto(QWidget *pVista, VCFont const &fuente, VCColor const &color, VCMapObjeto const *pIconoVacio);

    std::unique_ptr<VCListProModel> m_pModelo;            // owns the processor from Init on

private:
    void ConMismaFicha(std::function<void()> const &cambio);
    bool QuitaFila(unsigned int nPosicion);
};
