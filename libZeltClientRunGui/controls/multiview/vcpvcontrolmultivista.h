#pragma once
#include "controls/vcpvcontrolcompuesto.h"

class QStackedWidget;

// Up to five views in a chain. The first one shows the list. Each of the others shows what a process returns for the
// current record of the view before. They are side by side, or pages of a wizard. Views are numbered from 0, and
// have the identifiers of their map objects.
class VCPVControlMultiVista : public VCPVControlCompuesto
{
    Q_OBJECT
public:
    explicit VCPVControlMultiVista(QWidget *pParent = nullptr);
    ~VCPVControlMultiVista() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    void Refrescar() override;
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id) override;
    VCPVControl *BuscarPVCListaHijo(VCMapObjeto const *pTabla) override;
    VCPVControl *GetMaestroDeHijo(VCPVControl const *pHijo) override;
    unsigned int GetDirDeMaestro(VCPVControl const *pHijo) override { return m_seguidas.value(int(LocalizarPVCHijo(pHijo)) - 1); }
    VCPVControl *GetPVCHijoActivo() const;                // wizards: the shown page; otherwise the view with the focus. May be null

    unsigned int LocalizarPVCHijo(VCPVControl const *pHijo) const;           // SinPosicion if there is none; also the next one
    unsigned int LocalizarIdPVCHijo(QString const &szID) const;
    VCPVControl *GetPVCHijo(QString const &szID) const { return m_hijos.value(int(LocalizarIdPVCHijo(szID))); }
    bool TieneControles() const override { return true; }
    VCPVControl *ResolverIdCompuestoControl(QString const &szIDCompuesto, VCIdentificadorPrimario &idUltimo);
    QWidget *GetControl(QString const &szIDCompuesto) override;
    VCPVControl *GetControlPVC(QString const &szIDCompuesto) override;

    void onSelectChanged(int nVista);                     // updates the views behind this one
    void RecalculaPVCHijo(VCPVControl const *pHijo) override;            // updates this view and those behind it

    // Only for wizards; otherwise false.
    bool isFirstPage() const;
    bool isLastPage() const;
    bool hayItemSelectEnCurrentPage() const;

public slots:
    void nextPage();
    void prevPage();
    QObject *dataViewActive() const { return GetPVCHijoActivo(); }
    int viewCount() const { return m_hijos.size(); }
    QObject *viewAt(int nIndex) const { return m_hijos.value(nIndex); }

signals:
    void seleccionCambiada();                             // another record may be current in one of the views
    void ultimaPaginaActivada();                          // the user has activated a record on the last page of the wizard

protected:
    VCPVControl *GetHijoConLista() const override { return m_hijos.value(0); }
    VCPVControl *GetPVCActivo() override { return GetPVCHijoActivo(); }
    void OtraFichaActual() override { Sigue(0); }

private:
    QWidget *CreaContenedor(VCMapObjeto const *pObjeto);
    VCPVControl *CreaHijo(VCMapObjeto const *pObjeto);
    void AnadeHijo(VCPVControl *pHijo, QWidget *pContenedor);
    unsigned int GetDirDeVista(int nVista) const;
    void Sigue(int nVista);
    bool PuedenSeguir(int nVista);                        // asks the views behind; also false if this control was deleted meanwhile
    void Alimenta(int nVista);
    VCProcesadorDestroyer RunSincronizador(int nVista);
    void MuestraPagina(int nPagina);

    QStackedWidget *m_pPaginas = nullptr;                 // null if it isn't a wizard
    QList<VCPVControl *> m_hijos;                         // child controls
    QList<unsigned int> m_seguidas;                       // for each view: the record for which the next view was last updated
    int m_nPorSeguir = INT_MAX;                           // first view whose next one must be updated
    bool m_bSincronizando = true;                         // true: views are being updated or created
};
