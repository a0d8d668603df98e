#pragma once
#include "controls/vcpvcontrollista.h"
#include "processes/vcprocesadorpropio.h"

class VCPaginadorToolbar;
class VCPVControlFormulario;

// One form that pages through a list. What becomes of unsaved changes when it leaves a record, its object says; a record that
// can't be saved isn't left. Commands go to the list inside the form that has the focus, else to the block's own.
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
    VCPVControl *GetMaestroDeHijo(VCPVControl const *) override { return nullptr; }      // its record is the form's
    void ResetModel() override;
    void Refrescar() override;
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id) override;
    ETrasFin TerminaEdicion(EFin eFin) override;          // asks as its object says
    QSize sizeHint() const override;

    bool TieneControles() const override { return true; }
    QWidget *GetControl(QString const &szIDCompuesto) override;
    VCPVControl *GetControlPVC(QString const &szIDCompuesto) override;

    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;                  // beyond the list: no record
    void SelectDir(unsigned int nDir) override;                              // the first one for a record that the list lacks
    void AddDir(unsigned int nDir) override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) override { return GetPVCActivo() != this && VCPVControlLista::GetMultiSeleccion(pTabladir); }

public slots:
    QObject *form() const;
    void onCopy() override { VCPVControl::onCopy(); }     // scripts call it
    void onGoToFicha(quint32 nFicha);                     // from 1

protected:
    void focusInEvent(QFocusEvent *pEvento) override;

private:
    void CreaNavegador(VCMapObjeto const *pObjeto);
    bool AbreFormulario(VCMapObjeto const *pObjeto);
    void PonPosicion(unsigned int nPosicion);
    void onSelectChanged(QModelIndex const &indexCurrent, QModelIndex const &indexPrevious);

    VCProcesadorPropio<VCProcesadorListaClient> m_pProcesador;
    VCPVControlFormulario *m_pFormulario;                 // Qt's, as the next one
    VCPaginadorToolbar *m_pNavegador = nullptr;
};
