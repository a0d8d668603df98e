#pragma once
#include "vcmainwindowmap.h"
#include <QPointer>

class QMdiSubWindow;
class QVBoxLayout;
class VCPVControl;
enum class EMIModoArranqueMarco : qint8;

// The client's main window: its views stand in tabs, in sub-windows or one at a time, and move from one frame to
// another while they are open. A view belongs to the frame, and to the window once it is taken out.
class VCMainWindowDezAzodaz : public VCMainWindowMap
{
    Q_OBJECT
public:
    explicit VCMainWindowDezAzodaz(QString const &szNombre, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCMainWindowDezAzodaz() override;

    // --- For the program
    virtual void onChangedView(VCViewDezAzodaz *pView) = 0;              // not while a view is added
    virtual void onAddedView(VCViewDezAzodaz *pView) = 0;                // also after each change of frame
    virtual bool onPreCloseView(VCViewDezAzodaz *pView) = 0;             // false keeps it open
    virtual void onPostCloseView() = 0;
    // Show the processor's form, which adds, deletes or changes its record, in a new view. All take the processor.
    virtual void addNewViewFormularioAlta(VCProcesador *pProcesador, VCPVControl *pControl) = 0;
    virtual void addNewViewFormularioBaja(VCProcesador *pProcesador, VCPVControl *pControl) = 0;
    virtual void addNewViewFormularioModificacion(VCProcesador *pProcesador, VCPVControl *pControl) = 0;

    void Init(EMIModoArranqueMarco eModo);                               // before the first view

    // In the order of the tabs, or of their creation.
    void GetAllViews(QList<VCViewDezAzodaz *> &aViews) const;
    int GetNumeroViews() const;
    VCViewDezAzodaz *GetView(int nIndex) const;
    VCViewDezAzodaz *GetCurrentView() const;
    void AddView(VCViewDezAzodaz *pView);
    void AddView(VCViewDezAzodaz *pView, VCMapObjeto const *pObjeto, QString const *pszSufijo);      // with its name and icon
    void RemoveView(VCViewDezAzodaz *pView);
    void SetCurrentView(VCViewDezAzodaz *pView);
    void setCurrentView(QWidget *pWidget) override;
    QMdiSubWindow *GetMdiFrame(VCViewDezAzodaz *pView) const;            // null in the other modes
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
    QPointer<QWidget> m_pMarcoCentral;                                   // null before Init
    QPointer<VCViewDezAzodaz> m_pViewAnterior;                           // in view when the last one was added
    bool m_bAddingView = false;
    QMenu *m_pMenuVentana = nullptr;
    QActionGroup *m_pGrupoViews = nullptr;                               // new whenever the menu opens
};
