#pragma once
#include "processes/vcprocesadorpropio.h"
#include "vcpvcontrollista.h"

// Base of the lists that are shown by other controls, their children, one of which has the list.
class VCPVControlCompuesto : public VCPVControlLista
{
    Q_OBJECT
public:
    VCPVControlCompuesto(Tipo eTipo, QWidget *pParent);
    ~VCPVControlCompuesto() override;                     // the deriving class has deleted the children that share the list

    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override { return this; }
    VCPVControl *GetMaestroDeHijo(VCPVControl const *) override { return nullptr; }      // its records are its children's own

    // --- Of the child that has the list ---
    std::shared_ptr<VCProcesador> SinOcultas(VCProcesador *pLista) override;
    void ResetModel() override;
    unsigned int GetPundir(QModelIndex const &index) const override;
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;
    void SetTabladir(VCTabladir *pTabladir) override;
    void AddTabladir(VCTabladir *pTabladir) override;
    void RemoveTabladir(VCTabladir *pTabladir) override;
    void cruzarTabladir(VCTabladir *pTabladir) override;
    void AddDir(unsigned int nDir) override;
    void RemoveDir(unsigned int nDir) override;
    void RemoveAt(unsigned int nPosicion) override;
    void SelectDir(unsigned int nDir) override;
    void SelectPundir(unsigned int nPosicion) override;
    void onFichaAgregada(unsigned int nDir) override;
    void onFichaBorrada(unsigned int nDir) override;
    void onFichaModificada(unsigned int nDir) override;

protected:
    virtual VCPVControl *GetHijoConLista() const = 0;     // may be null

    // A child that shows this control's own list, and whose items' events become this control's. Null when it refuses.
    VCPVControl *CreaHijoConLista(VCMapObjeto const *pObjeto);
    virtual void OtraFichaActual() {}                     // in that child, before this control's handlers hear of it
    void focusInEvent(QFocusEvent *pEvento) override;

    VCProcesadorPropio<VCProcesadorListaClient> m_pProcesador;           // from Init on

private:
    VCPVControlLista *ConLista() const;
};
