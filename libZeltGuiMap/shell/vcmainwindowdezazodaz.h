#pragma once
#include "vcmainwindowmap.h"
#include <QPointer>

class QMdiSubWindow;
class QVBoxLayout;
class VCPVControl;
enum class EMIModoArranqueMarco : qint8;

// Base of the client's main window. Shows its views in tabs, in sub-windows (MDI) or one at a time
// (SDI). The mode can change while views are open. Views are owned by the central frame
// (m_pMarcoCentral), and by the window after RemoveView().
class VCMainWindowDezAzodaz : public VCMainWindowMap
{
    Q_OBJECT
public:
    explicit VCMainWindowDezAzodaz(QString const &szNombre, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCMainWindowDezAzodaz() override;

    // --- Implemented by the program
    virtual void onChangedView(VCViewDezAzodaz *pView) = 0;              // another view is current; not called while adding one
    virtual void onAddedView(VCViewDezAzodaz *pView) = 0;                // also for each view after a change of mode
    virtual bool onPreCloseView(VCViewDezAzodaz *pView) = 0;             // false: the view stays open
    virtual void onPostCloseView() = 0;
    // Open a view with the form of the processor, to add, delete or change its record. All
    // three take ownership of the processor.
    virtual void addNewViewFormularioAlta(VCProcesador *pProcesador, VCPVControl *pControl) = 0;
    virtual void addNewViewFormularioBaja(VCProcesador *pProcesador, VCPVControl *pControl) = 0;
    virtual void addNewViewFormularioModificacion(VCProcesador *pProcesador, VCPVControl *pControl) = 0;

    void Init(EMIModoArranqueMarco eModo);                               // call it before adding views

    // Views have the order of the tabs, or the order in which they were created.
    void GetAllViews(QList<VCViewDezAzodaz *> &aViews) const;
    int GetNumeroViews() const;
    VCViewDezAzodaz *GetView(int nIndex) const;
    VCViewDezAzodaz *GetCurrentView() const;
    void AddView(VCViewDezAzodaz *pView);
    void AddView(VCViewDezAzodaz *pView, VCMapObjeto const *pObjeto, QString const *pszSufijo);      // title and icon of pObjeto
    void RemoveView(VCViewDezAzodaz *pView);
    void SetCurrentView(VCViewDezAzodaz *pView);
    void setCurrentView(QWidget *pWidget) override;
    QMdiSubWindow *GetMdiFrame(VCViewDezAzodaz *pView) const;            // null unless the mode is MDI
    void SetTituloView(VCViewDezAzodaz *pView);
    void SetTituloView(VCViewDezAzodaz *pView, QString const &szTitulo);
    QMenu *createMenuVentana();

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;

    EMIModoArranqueMarco m_nModoMarco {};

public slots:
    void onUpdateMenuVentana();
    void nextView();
    void prevView();
    void closeView();
    void closeView(VCViewDezAzodaz *pView);
    void closeView(int nIndex);
    void closeAllViews();
    void arreglarMdiCascada();
    void arreglarMdiMosaico();
    void changeModoMarcoToTAB();
    void changeModoMarcoToMDI();
    void changeModoMarcoToSDI();
    void changeModoMarcoTo(EMIModoArranqueMarco nModo);
    void currentChangedTabCentral(int nIndexNewCurrent);
    void currentChangedMdiCentral(QMdiSubWindow *pNewSubWindowActive);
    void onActivarView(QAction *pAction);

private:
    void CreaMarco();
    void MueveView(int nPaso);
    bool CierraView(VCViewDezAzodaz *pView);
    void VuelveViewAnterior();
    void CambiaView(QWidget *pView);

    QVBoxLayout *m_pLayoutCentral;
    QPointer<QWidget> m_pMarcoCentral;                                   // null before Init()
    QPointer<VCViewDezAzodaz> m_pViewAnterior;                           // current view before the last one was added
    bool m_bAddingView = false;
    QMenu *m_pMenuVentana = nullptr;
    QActionGroup *m_pGrupoViews = nullptr;                               // created again each time the menu opens
};
