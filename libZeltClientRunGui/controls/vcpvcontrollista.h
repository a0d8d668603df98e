#pragma once
#include "vcpvcontrol.h"

class QVBoxLayout;
class VCProcesadorLista;
class VCProcesadorListaClient;
class VCTabladir;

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

    unsigned int GetDirActual();                                         // of the selected record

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
    // The menu of kind "Por defecto" or, extended, "Por defecto extendido", for the view.
    void PonMenuPorDefecto(QWidget *pVista, bool bExtendido);

    // --- Record forms (formulariosdelista.cpp). They open in a view of the main window, which tells the control later what
    // came of it, or as a dialog. True: the list changed. What a deleted record leaves behind is the caller's ---
    enum EFormularios {
        eFormulariosPropios = 0,
        eAvisaBaja = 1,                                   // says doDelete before a record is deleted
        eCedeAlAnfitrion = 2                              // opens none while the host has its own
    };
    bool AltaConFormulario(VCIdentificadorTotal const &formulario, int nOpciones);
    bool ModificaConFormulario(VCIdentificadorTotal const &formulario, unsigned int nDir, int nOpciones);
    bool BorraConFormulario(VCIdentificadorTotal const &formulario, unsigned int nDir, int nOpciones, QModelIndex const &index);

private:
    VCProcesadorLista *GetLista();                        // null before Init
    template <typename Cambio> void CambiaConSeleccion(Cambio cambio);

    QVBoxLayout *m_pLayout;
    QWidget *m_pWidgetMain = nullptr;
    QToolBar *m_pToolBar = nullptr;
    bool m_bToolBarArriba = false;
};
