#pragma once
#include "controls/vcpvcontrollista.h"
#include "processes/vcprocesadorpropio.h"

class VCPaginadorToolbar;
class VCPVControlFormulario;

// Shows the records of a list in a form, one at a time. The map object defines what happens to unsaved changes when the
// user goes to another record. If they can't be saved, the form stays at the record. Commands are for the list with the
// focus inside the form; if there is none, for the list of the block.
class VCPVControlBlocFormularios : public VCPVControlLista
{
    Q_OBJECT
public:
    explicit VCPVControlBlocFormularios(QWidget *pParent = nullptr);
    ~VCPVControlBlocFormularios() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCPVControlFormulario *GetFormulario() const { return m_pFormulario; }
    VCProcesador *GetProcesadorInterno() override;
    VCPVControl *GetPVCActivo() override;
    QWidget *GetWidgetMain() override { return this; }
    VCPVControl *GetMaestroDeHijo(VCPVControl const *) override { return nullptr; }      // the form has the record
    void ResetModel() override;
    void Refrescar() override;
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id) override;
    ETrasFin TerminaEdicion(EFin eFin) override;          // asks or saves as the map object defines
    QSize sizeHint() const override;

    bool TieneControles() const override { return true; }
    QWidget *GetControl(QString const &szIDCompuesto) override;
    VCPVControl *GetControlPVC(QString const &szIDCompuesto) override;

    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;                  // a place behind the end: no record
    void SelectDir(unsigned int nDir) override;                              // selects the first record if this one isn't in the list
    void AddDir(unsigned int nDir) override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) override { return GetPVCActivo() != this && VCPVControlLista::GetMultiSeleccion(pTabladir); }

public slots:
    QObject *form() const;
    void onCopy() override { VCPVControl::onCopy(); }     // makes it available to scripts
    void onGoToFicha(quint32 nFicha);                     // from 1

protected:
    void focusInEvent(QFocusEvent *pEvento) override;

private:
    void CreaNavegador(VCMapObjeto const *pObjeto);
    bool AbreFormulario(VCMapObjeto const *pObjeto);
    void PonPosicion(unsigned int nPosicion);
    void onSelectChanged(QModelIndex const &indexCurrent, QModelIndex const &indexPrevious);

    VCProcesadorPropio<VCProcesadorListaClient> m_pProcesador;
    VCPVControlFormulario *m_pFormulario;                 // child of this control, like the next one
    VCPaginadorToolbar *m_pNavegador = nullptr;
};
