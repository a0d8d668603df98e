#pragma once
#include "model/emitipomapobjeto.h"
#include <QWidget>

class QAbstractItemView;
class QActionGroup;
class QToolBar;
class QToolButton;
class QWebEngineView;
class VCGaleriaObjetosModel;
class VCListView;
class VCMapCaja;
class VCTreeView;

// Lets developers choose the kind of a new object, and shows the help about each kind. The
// settings keep its mode and last choice.
class VCGaleriaObjetos : public QWidget
{
    Q_OBJECT
public:
    enum EViewMode { eSegunSettings = -1, eArbol, eLista, eIconos };

    VCGaleriaObjetos(VCMapCaja *pCaja, QWidget *pParent, EViewMode eModo = eSegunSettings);
    ~VCGaleriaObjetos() override;

    EMITipoMapObjeto GetCurrentTipoMapObjeto() const;    // the last one that was current or under the mouse
    EMITipoMapObjeto GetTipoElegido();                   // the current row's kind, else GetCurrentTipoMapObjeto()
    static QString GetPaginaAyuda(EMITipoMapObjeto eTipo);               // HTML; Ninguno: the general page

    QToolButton *m_pBotonCrear;                          // the parent must connect both buttons
    QToolButton *m_pBotonCancelar;

signals:
    void objetoNuevoGaleria(int nTipo);

public slots:
    void onObjetoNuevoGaleria(QModelIndex const &index);
    void onCambioFocoObjeto(QModelIndex const &index);
    void onModosVer(QAction *pAction);
    void onModoArbolado();
    void onModoLista() { PonModoLineal(eLista); }
    void onModoIconos() { PonModoLineal(eIconos); }
    void onVerAyuda(bool bVer);

protected:
    void focusInEvent(QFocusEvent *pEvento) override;

private:
    void LoadSettings();
    void SaveSettings() const;
    void Init();
    QToolBar *CreaToolBar();
    void InitVista();
    void PonModoLineal(EViewMode eModo);
    void MuestraVista(EViewMode eModo);
    QAbstractItemView *GetVistaVisible() const;
    bool EsDeAplicacion() const;
    void Recuerda(EMITipoMapObjeto eTipo) { (EsDeAplicacion() ? m_nUltimoObjApp : m_nUltimoObjData) = int(eTipo); }
    void SaveTreeState() const;
    void RestoreTreeState();
    void setCurrentAyuda();

    VCMapCaja *m_pCaja;                                  // not owned
    VCGaleriaObjetosModel *m_pModel;
    VCTreeView *m_pTreeView;
    VCListView *m_pListView;
    QWidget *m_pMarcoAyuda;
    QWebEngineView *m_pAyuda = nullptr;                  // created when needed: starting it takes a while
    int m_nTipoAyuda = NumeroTiposMapObjeto;             // the kind whose page is shown
    QActionGroup *m_pModos;                              // in the order of EViewMode
    bool m_bVerAyuda = true;
    int m_nViewMode = eSegunSettings;
    int m_nUltimoObjApp = -1;
    int m_nUltimoObjData = -1;
    static QList<int> m_aListExpandedNodes;              // expanded groups of application boxes; not stored
};
