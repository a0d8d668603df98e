#pragma once
#include "processes/vcprocesadorpropio.h"
#include "vcpvcontrollista.h"

// Base of lists whose records are shown by child controls. One of these has the list.
class VCPVControlCompuesto : public VCPVControlLista
{
    Q_OBJECT
public:
    VCPVControlCompuesto(Tipo eTipo, QWidget *pParent);
    ~VCPVControlCompuesto() override;                     // the derived class must have deleted the children that share the list

    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override { return this; }
    // Null: the children show the control's own records, not details of them.
    VCPVControl *GetMaestroDeHijo(VCPVControl const *) override { return nullptr; }

    // --- Passed on to the child that has the list ---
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

    // Creates a child that shows this control's own list, and repeats the events of its items. Null if the child refuses.
    VCPVControl *CreaHijoConLista(VCMapObjeto const *pObjeto);
    virtual void OtraFichaActual() {}                     // another one is current in that child; called before the handlers
    void focusInEvent(QFocusEvent *pEvento) override;

    VCProcesadorPropio<VCProcesadorListaClient> m_pProcesador;           // null before Init()

private:
    VCPVControlLista *ConLista() const;
};
