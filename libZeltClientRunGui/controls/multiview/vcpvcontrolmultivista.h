#pragma once
#include "controls/vcpvcontrolcompuesto.h"

class QStackedWidget;

// Up to five views in a chain: the first shows the list, each of the others what a process gives for the current record of the
// one before. They stand side by side, or are the pages of a wizard. Views are numbered from 0, and named by their objects.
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
    VCPVControl *GetPVCHijoActivo() const;                // the page that is shown; else the view with the focus, or null

    unsigned int LocalizarPVCHijo(VCPVControl const *pHijo) const;           // these two: SinPosicion when there is none
    unsigned int LocalizarIdPVCHijo(QString const &szID) const;
    VCPVControl *GetPVCHijo(QString const &szID) const { return m_hijos.value(int(LocalizarIdPVCHijo(szID))); }
    bool TieneControles() const override { return true; }
    VCPVControl *ResolverIdCompuestoControl(QString const &szIDCompuesto, VCIdentificadorPrimario &idUltimo);
    QWidget *GetControl(QString const &szIDCompuesto) override;
    VCPVControl *GetControlPVC(QString const &szIDCompuesto) override;

    void onSelectChanged(int nVista);                     // those behind it get their data anew
    void RecalculaPVCHijo(VCPVControl const *pHijo) override;            // it, and those behind it

    // Of a wizard; else false.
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
    void seleccionCambiada();                             // in whichever view
    void ultimaPaginaActivada();                          // a record of a wizard's last page was chosen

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
    bool PuedenSeguir(int nVista);                        // the views behind it; false also when this control has closed meanwhile
    void Alimenta(int nVista);
    VCProcesadorDestroyer RunSincronizador(int nVista);
    void MuestraPagina(int nPagina);

    QStackedWidget *m_pPaginas = nullptr;                 // of a wizard
    QList<VCPVControl *> m_hijos;                         // Qt's
    QList<unsigned int> m_seguidas;                       // for each view, the record that the next one was last fed from
    int m_nPorSeguir = INT_MAX;                           // the first view whose follower waits for its data
    bool m_bSincronizando = true;                         // and until all views are there
};
