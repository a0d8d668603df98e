#pragma once
#include "vcpvcontrollista.h"

class VCFont;
class VCColor;
class VCFormula;
class VCListProModel;

// Base of the controls that show a text and an icon for each record. One record is the current one.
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
    VCPVControlListPro(Tipo eTipo, VCListProModel *pModelo, QWidget *pParent);           // takes ownership of the model
    virtual int GetFilaActual() const = 0;                // the view's current row; -1: none
    void PonFilaActual(int nFila);                        // stores it in the list as the current one
    void InitModelo(VCProcesadorListaClient *pProcesador, VCFormula const &contenido, VCFormula const &icono);
    // Sets font, colour and icon of the view that shows the model. pIconoVacio may be null.
    void PonAspecto(QWidget *pVista, VCFont const &fuente, VCColor const &color, VCMapObjeto const *pIconoVacio);

    std::unique_ptr<VCListProModel> m_pModelo;            // owns the processor after Init()

private:
    void ConMismaFicha(std::function<void()> const &cambio);
    bool QuitaFila(unsigned int nPosicion);
};
