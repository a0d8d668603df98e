#pragma once
#include "controls/vcpvcontrollista.h"
#include "processes/vcprocesadorpropio.h"
#include <QIcon>

class QComboBox;
class QGraphicsScene;
class QGraphicsView;
class QSlider;
class VCGraphicsView;

// Shows a list as many small windows (panels) on an area that can be zoomed. There is a panel for what a process returns
// for each record, or a panel for each value of a field. Commands are for the active panel; if there is none, for the whole
// list. Places are those of the panels' records in the list; panels for values have numbers of their own.
class VCPVControlMultiPanel : public VCPVControlLista
{
    Q_OBJECT
public:
    explicit VCPVControlMultiPanel(QWidget *pParent = nullptr);
    ~VCPVControlMultiPanel() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override;
    void ResetModel() override;
    void Refrescar() override;
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id) override;

    // --- Panels ---
    int GetNumeroPaneles() const { return m_paneles.size(); }
    VCGraphicsView *GetVentanaPanel(int nPanel) const { return m_paneles.value(nPanel).pVentana; }       // these three may be null
    VCPVControl *GetPVCPanel(int nPanel) const { return m_paneles.value(nPanel).pControl; }
    VCPVControl *GetPVCPanelActivo() const { return GetPVCPanel(GetPanelActivo()); }
    VCPVControl *GetPVCActivo() override { return GetPVCPanelActivo() ? GetPVCPanelActivo() : this; }
    VCPVControl *GetMaestroDeHijo(VCPVControl const *) override;          // null: a panel for a value has no master
    unsigned int GetDirDeMaestro(VCPVControl const *pHijo) override { return m_paneles.value(int(LocalizarPVCPanel(pHijo))).nDir; }
    unsigned int LocalizarPVCPanel(VCPVControl const *pControl) const;
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;

    void DoCloseEvent(QCloseEvent *pEvento);

    // --- Appearance (vcpvcontrolmultipanel_vista.cpp) ---
    void SetSceneScale(double dEscala);
    void SetEfectoAutoLupa(bool bActivo);
    void SetEfectoClickLupa(bool bActivo);
    void RedimAllPanels(double dAncho, double dAlto);     // 0: keeps the current value
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    void AddDir(unsigned int nDir) override;

public slots:
    void onFirstPVCPanel() { VeAlPanel(0); }
    void onPrevPVCPanel();
    void onNextPVCPanel();
    void onLastPVCPanel() { VeAlPanel(m_paneles.size() - 1); }
    void onLupaAuto();
    void onSceneScaleChanged(QString const &szScale);
    void onResizeItemWidth(int nWidth) { RedimAllPanels(nWidth, 0); }
    void onResizeItemHeight(int nHeight) { RedimAllPanels(0, nHeight); }

protected:
    QList<VCPVControl *> GetHijos() const override;
    ETrasFin TerminaHijos(EFin eFin) override;            // asks for each panel, or once for all of them

private:
    struct VCPanel
    {
        VCPVControl *pControl = nullptr;                  // owned by its window
        VCGraphicsView *pVentana = nullptr;               // owned by the scene
        int nFila = 0;
        int nColumna = 0;
        unsigned int nDir = 0;                            // the record in the panel's title; 0: a panel for a value
    };

    void InitEscena();
    int GetColumnas(int nPaneles);
    void CreaPanelesDeFichas(VCMapObjeto const *pObjetoPanel);
    void CreaPanelesDePartes(VCMapObjeto const *pObjetoPanel);
    void PonTitulos();
    QString GetTituloDeFicha(unsigned int nDir);          // empty if the record can't be read
    void CreaView(QString const &szTitulo, VCProcesador *pProcesador, int nFila, int nColumna, unsigned int nDir = 0);   // takes ownership
    void LimpiarEscena();
    void onItemActivado();
    void DejaPaneles() { ActivaPanel(-1); }               // commands are then for the whole list
    int GetPanelActivo() const;                           // -1: none
    void ActivaPanel(int nPanel);
    void AnotaActual();
    unsigned int GetPundirDePanel(int nPanel) const;

    void CreateToolBarMutipanel();
    QSlider *CreaDeslizador(QToolBar *pBarra, QString const &szTexto, int nMaximo);
    void PreparaVista();
    void ColocaPaneles();
    void AjustaSizeEscena();
    void VeAlPanel(int nPanel);
    void MuestraActivo();

    VCProcesadorPropio<VCProcesadorListaClient> m_pProcesador;
    QGraphicsView *m_pVista;                              // child of this control, like all widgets and actions
    QGraphicsScene *m_pEscena = nullptr;                  // null until EmpiezaInit() has returned
    QList<VCPanel> m_paneles;
    QList<QPointer<VCGraphicsView>> m_retiradas;          // waiting for deleteLater(): a handler may still be running
    QPointer<VCGraphicsView> m_pActiva;                   // stays set while the window isn't active
    unsigned int m_nEscenas = 0;                          // number of scenes built so far
    QSizeF m_sizeItem {0, 0};                             // size of the first panel, until the user changes it
    double m_dEscala = 0;
    QAction *m_pLupaAuto = nullptr;
    QComboBox *m_pZoom = nullptr;
    QSlider *m_pAncho = nullptr;
    QSlider *m_pAlto = nullptr;
};
