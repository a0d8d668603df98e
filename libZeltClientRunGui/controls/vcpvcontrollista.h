#pragma once
#include "model/values/vcidentificadortotal.h"
#include "vcpvcontrol.h"
#include <memory>

class QVBoxLayout;
class VCProcesadorLista;
class VCProcesadorListaClient;
class VCTabladir;
enum class EMIPosicionGeneric : qint8;
enum class EMITipoDeMenupopupGeneric : qint8;

// Base of the controls that show a list of records. Positions and counts are those of the list that the processor works on,
// the owning processor's; a record is told by its number, 0 for none.
class VCPVControlLista : public VCPVControl
{
    Q_OBJECT
public:
    VCPVControlLista(Tipo eTipo, QWidget *pParent);

    bool EsTipoLista() const override { return true; }

    virtual bool Init(VCProcesadorListaClient *pProcesador) = 0;        // takes it over, whatever it answers

    virtual void SetTabladir(VCTabladir *pTabladir) = 0;                // takes the list over; the next three don't
    virtual void AddTabladir(VCTabladir *pTabladir) = 0;
    virtual void RemoveTabladir(VCTabladir *pTabladir) = 0;
    virtual void cruzarTabladir(VCTabladir *pTabladir) = 0;
    virtual void AddDir(unsigned int nDir) = 0;
    virtual void RemoveDir(unsigned int nDir) = 0;
    virtual void RemoveAt(unsigned int nPosicion) = 0;
    virtual void SelectDir(unsigned int nDir) = 0;
    virtual void SelectPundir(unsigned int nPosicion) = 0;
    virtual bool EsMultiSeleccion() const { return false; }
    virtual bool GetMultiSeleccion(VCTabladir *pTabladir) = 0;          // fills it; false when nothing is selected
    virtual void ClearMultiSeleccion() = 0;
    virtual void AddToMultiSeleccion(unsigned int nDir) = 0;
    virtual void RemoveFromMultiSeleccion(unsigned int nDir) = 0;

    QToolBar *CreateToolBar(bool bArriba);
    QToolBar *CreateToolBar(VCMapObjeto const *pToolbar, bool bArriba);

    enum EFormulario { eAlta, eModificacion, eBaja };
    virtual bool Permite(EFormulario eFormulario) const;                 // whether that command does anything here
    // New lists of the same table and object, the caller's; null when there would be nothing in them.
    VCProcesadorLista *CreateProcesadorMultiseleccion();                 // a copy of the selected records
    VCProcesadorLista *CreateProcesador_Partir(unsigned int nPosicion);  // takes those from there on out of this one

    unsigned int GetDirActual();                                         // of the selected record

    // One of the ready-made menus, with those of its entries that the control has a command for. VCMenuListas::ETipoMenu, EOpcion
    QMenu *CreaMenuDeComandos(int eTipo, int nOpciones, QWidget *pParent);

public slots:
    // A record form, or somebody else, has changed that record.
    virtual void onFichaAgregada(unsigned int) {}
    virtual void onFichaBorrada(unsigned int) {}
    virtual void onFichaModificada(unsigned int) {}

    void onInvertirOrden() override;
    void onQuitar() override;

    int listSize();
    int currentSelect() const { return int(GetCurrentPundir()); }
    void setCurrentSelect(int nPosicion) { SelectPundir(unsigned(nPosicion)); }
    void nextCurrentSelect();
    void prevCurrentSelect();
    void nextPageCurrentSelect();
    void prevPageCurrentSelect();
    void clearMultiSelection() { ClearMultiSeleccion(); }
    virtual void selectAll() {}

signals:
    void tabladirChanged();

protected:
    void SetMainWidget(QWidget *pWidget, int nStretch = 0, Qt::Alignment alineacion = {});
    // As the control's object has them; empty references: none.
    void PonMenuDeObjeto(QWidget *pVista, EMITipoDeMenupopupGeneric eTipo, VCIdentificadorRef const &menu);
    void PonToolbarDeObjeto(VCIdentificadorRef const &toolbar, EMIPosicionGeneric ePosicion);

    // --- Record forms (formulariosdelista.cpp). They open in a view of the main window, which tells the control later what
    // came of it, or as a dialog. True: records changed. What a deleted one leaves in the list is the caller's affair ---
    enum EOpcionFormularios {
        eAvisaBaja = 1,                                   // says doDelete before a record is deleted
        eCedeAlAnfitrion = 2                              // opens none while who holds the control has its own
    };
    void SetFormularios(VCIdentificadorTotal const &alta, VCIdentificadorTotal const &modificacion, VCIdentificadorTotal const &baja, int nOpciones = 0);
    bool AltaConFormulario();
    bool ModificaConFormulario(unsigned int nDir);
    bool BorraConFormulario(unsigned int nDir, QModelIndex const &index);

private:
    std::unique_ptr<VCProcesadorFichaClient> CreaProcesadorFormulario(EFormulario eFormulario, unsigned int nDir);
    VCProcesadorLista *GetLista();                        // null before Init
    template <typename Cambio> void CambiaConSeleccion(Cambio cambio);

    QVBoxLayout *m_pLayout;
    QWidget *m_pWidgetMain = nullptr;
    QToolBar *m_pToolBar = nullptr;
    bool m_bToolBarArriba = false;
    VCIdentificadorTotal m_formularios[3];
    int m_nOpcionesFormularios = 0;
};
