#pragma once
#include "controls/vcpvcontrollista.h"
#include "processes/vcprocesadorpropio.h"
#include <QIcon>

class QComboBox;
class QGraphicsScene;
class QGraphicsView;
class QSlider;
class VCGraphicsView;

// A list as many small windows on a surface that can be zoomed: one for what a process gives for each record, or one for each
// value of a field. Commands go to the active one; without one, to the whole list, in which positions are those of the records that
// the panels are titled after; panels for values are numbered themselves.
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
    VCPVControl *GetMaestroDeHijo(VCPVControl const *) override;          // one for a value has none
    unsigned int GetDirDeMaestro(VCPVControl const *pHijo) override { return m_paneles.value(int(LocalizarPVCPanel(pHijo))).nDir; }
    unsigned int LocalizarPVCPanel(VCPVControl const *pControl) const;
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;

    void DoCloseEvent(QCloseEvent *pEvento);

    // --- Looks (vcpvcontrolmultipanel_vista.cpp) ---
    void SetSceneScale(double dEscala);
    void SetEfectoAutoLupa(bool bActivo);
    void SetEfectoClickLupa(bool bActivo);
    void RedimAllPanels(double dAncho, double dAlto);     // 0: as it is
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
    ETrasFin TerminaHijos(EFin eFin) override;            // asks for each panel, or once for all

private:
    struct VCPanel
    {
        VCPVControl *pControl = nullptr;                  // its window's
        VCGraphicsView *pVentana = nullptr;               // the scene's
        int nFila = 0;
        int nColumna = 0;
        unsigned int nDir = 0;                            // of the record that it is titled after
    };

    void InitEscena();
    int GetColumnas(int nPaneles);
    void CreaPanelesDeFichas(VCMapObjeto const *pObjetoPanel);
    void CreaPanelesDePartes(VCMapObjeto const *pObjetoPanel);
    void PonTitulos();
    QString GetTituloDeFicha(unsigned int nDir);          // empty when it can't be read
    void CreaView(QString const &szTitulo, VCProcesador *pProcesador, int nFila, int nColumna, unsigned int nDir = 0);   // takes the processor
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
    QGraphicsView *m_pVista;                              // Qt's, as all widgets and actions
    QGraphicsScene *m_pEscena = nullptr;                  // null until the first handler has run
    QList<VCPanel> m_paneles;
    QList<QPointer<VCGraphicsView>> m_retiradas;          // on their way out: one of their handlers may still be running
    QPointer<VCGraphicsView> m_pActiva;                   // also while the window isn't
    unsigned int m_nEscenas = 0;                          // built so far
    QSizeF m_sizeItem {0, 0};                             // that of the first panel, until the user changes it
    double m_dEscala = 0;
    QAction *m_pLupaAuto = nullptr;
    QComboBox *m_pZoom = nullptr;
    QSlider *m_pAncho = nullptr;
    QSlider *m_pAlto = nullptr;
};
