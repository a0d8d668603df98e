#pragma once
#include <QWidget>
#include <functional>

class QButtonGroup;
class QComboBox;
class QGraphicsView;
class QPagedPaintDevice;
class QToolBar;
class VCMapCaja;
class VCSitio;
class VCSolucionScene;

// A VCSolucionScene with its toolbars.
class VCSolucionView : public QWidget
{
    Q_OBJECT
public:
    // The actions belong to the program. Each may be null. pActionProyecto is enabled when
    // a box is selected; its data is that box.
    VCSolucionView(QAction *pActionPrimera, QAction *pActionSegunda, QAction *pActionTercera, QAction *pActionProyecto,
                   QWidget *pParent = nullptr);

    void InitFromEstibadorEnDisco(int nModoCarga);
    void InitFromEstibadorEnMemoria(int nModoCarga);
    void InitFromSitioEnDisco(VCSitio *pSitio, int nModoCarga);
    void InitFromSitioEnMemoria(VCSitio *pSitio, int nModoCarga);
    void InitFromServerSharedOnly(QString const &szServidor, QSize size);        // size (0, 0): this view's size

    VCSolucionScene *GetScene() const { return m_pScene; }
    void ReinitOnCajaDeleted(VCMapCaja const *pCaja);
    void ReinitOnCajaModified(VCMapCaja const *pCaja);
    bool TienesElSitio(VCSitio *pSitio) const;
    void SetSizeIcono(int nSize);
    void SetSceneScale(double dScale);

signals:
    void signalProyectoActivado(VCMapCaja const *pCaja);

public slots:
    void onAddCaja(VCMapCaja *pCaja);
    void onProyectoActivado(VCMapCaja const *pCaja) { emit signalProyectoActivado(pCaja); }
    void onFiltrarHerenciaRedundante(bool bChecked);
    void onPointerGroupClicked(int nPointerType);
    void onModoCargaChanged(int nModoCarga);
    void onPrint();
    void onPrintToFile();

private:
    void createActionsAndToolbar(QList<QList<QAction *>> const &gruposAjenos);
    void CreaBotonesModo();
    void CreaListas();
    void createActionsShared();
    void EnDisableActions();
    void Init(std::function<void(int)> const &carga, int nModoCarga);
    void onSceneSelectionChanged();
    void onShowHideShared(QAction *pAction, VCSitio *pSitio);
    bool Pinta(QPagedPaintDevice *pPapel) const;

    VCSolucionScene *m_pScene;
    QGraphicsView *m_pGraphicsView;
    QToolBar *m_pToolBar;
    QToolBar *m_pToolBarShared;
    QAction *m_pActionProyecto;
    QButtonGroup *m_pPointerGroup = nullptr;
    QComboBox *m_pComboModoCarga = nullptr;
    QList<QAction *> m_aConCajas;                        // disabled while the diagram is empty
    std::function<void(int)> m_carga;                    // loads the boxes again; argument: an EModoCarga
};
