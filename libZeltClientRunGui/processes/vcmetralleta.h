#pragma once
#include <QList>

class QWidget;
class VCIdentificadorTotal;
class VCMainSucursalRun;
class VCMapObjeto;
class VCProcesador;
class VCPVControl;

// Runs a list of objects in order. Each gets the result of the one before: for example a search, then a grid that
// shows the records found. Derived classes decide where views are shown. The run ends early if an object is missing
// or needs other data, or if the user cancels.
class VCMetralleta
{
public:
    VCMetralleta(QWidget *pParent, VCMainSucursalRun *pSucursal) : m_pParent(pParent), m_pSucursal(pSucursal) {}
    virtual ~VCMetralleta() = default;

    // Doesn't take ownership of pOrigen. Null: the objects begin without data.
    void DispararObjetos(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen);
    // Skips the objects that would be shown. Returns the final data, which the caller owns; can be null.
    VCProcesador *DispararObjetosSinWidgets(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen);

protected:
    virtual void LanzarPVC(VCProcesador *pProcesador) = 0;               // shows its main object; takes ownership
    virtual void LanzarPVCSinOrigen(VCMapObjeto const *pFormulario);     // for forms without data

    QWidget *m_pParent;                                   // parent of dialogs
    VCMainSucursalRun *m_pSucursal;                       // branch for objects without data

private:
    VCProcesador *Dispara(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen, bool bConWidgets);
};

// Shows the views as dialogs, one after another.
class VCMetralletaLanzaDialogos : public VCMetralleta
{
public:
    using VCMetralleta::VCMetralleta;

protected:
    void LanzarPVC(VCProcesador *pProcesador) override;
};

// Creates the views as controls inside another one.
class VCMetralletaPegaControles : public VCMetralleta
{
public:
    VCMetralletaPegaControles(VCPVControl *pPadre, VCMainSucursalRun *pSucursal);
    ~VCMetralletaPegaControles() override;                // deletes the controls that nobody has taken

    VCPVControl *CapturarControl();                       // returns the first one, which the caller then owns; null: none

protected:
    void LanzarPVC(VCProcesador *pProcesador) override;

private:
    VCPVControl *m_pPadre;
    QList<VCPVControl *> m_controles;                     // owned
};
