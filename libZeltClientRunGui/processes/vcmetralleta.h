#pragma once
#include <QList>

class QWidget;
class VCIdentificadorTotal;
class VCMainSucursalRun;
class VCMapObjeto;
class VCProcesador;
class VCPVControl;

// Runs a list of objects, each over what the one before it gave: a search, then the grid that shows what it found. Where it
// shows something is up to the deriving class. It stops at an object that is missing, that needs other data or that the
// user cancels.
class VCMetralleta
{
public:
    VCMetralleta(QWidget *pParent, VCMainSucursalRun *pSucursal) : m_pParent(pParent), m_pSucursal(pSucursal) {}
    virtual ~VCMetralleta() = default;

    // pOrigen stays the caller's; null: the objects begin without data.
    void DispararObjetos(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen);
    // Leaves out what would be shown and answers the data at the end, the caller's, or null.
    VCProcesador *DispararObjetosSinWidgets(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen);

protected:
    virtual void LanzarPVC(VCProcesador *pProcesador) = 0;               // shows its main object, and takes it
    virtual void LanzarPVCSinOrigen(VCMapObjeto const *pFormulario);     // the same, over no data

    QWidget *m_pParent;                                   // of the dialogs
    VCMainSucursalRun *m_pSucursal;                       // where objects without data run

private:
    VCProcesador *Dispara(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen, bool bConWidgets);
};

// As dialogs, one after another.
class VCMetralletaLanzaDialogos : public VCMetralleta
{
public:
    using VCMetralleta::VCMetralleta;

protected:
    void LanzarPVC(VCProcesador *pProcesador) override;
};

// As controls inside another one.
class VCMetralletaPegaControles : public VCMetralleta
{
public:
    VCMetralletaPegaControles(VCPVControl *pPadre, VCMainSucursalRun *pSucursal);
    ~VCMetralletaPegaControles() override;                // with the controls that nobody took

    VCPVControl *CapturarControl();                       // the first one, the caller's from then on; null without any

protected:
    void LanzarPVC(VCProcesador *pProcesador) override;

private:
    VCPVControl *m_pPadre;
    QList<VCPVControl *> m_controles;                     // owned
};
