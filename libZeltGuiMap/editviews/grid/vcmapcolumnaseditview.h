#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

// Base of the edit views of both kinds of grid: a toolbar that adds, deletes and moves their columns.
class VCMapColumnasEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    void SetSoloLectura(bool bSoloLectura) override;
    void SelectMapObjeto(VCMapObjeto *pObjeto) override { Select(pObjeto, true); }
    void Select(VCMapObjeto *pObjeto, bool bAnunciar);    // a column, or the grid itself
    void Select(int nColumna, bool bAnunciar);            // nothing out of range
    void MueveColumna(int nDesde, int nHasta);            // they change places

public slots:
    void OnPropiedadesRejilla() { Select(m_pMapObjeto, true); }
    void OnNuevaColumna(int nNumNewCol = -1);
    void OnInsertarColumna() { OnNuevaColumna(m_nColumna); }
    void OnDeleteObjetoSelect();
    void OnMoverIzquierda() { MueveColumna(m_nColumna, m_nColumna - 1); }
    void OnMoverDerecha() { MueveColumna(m_nColumna, m_nColumna + 1); }

protected:
    // The derived constructor adds its own actions, then AddAccionesMover(), and ends with Reset().
    VCMapColumnasEditView(VCMapObjeto *pRejilla, EMITipoMapObjeto eTipoColumna, QWidget *pParent, Qt::WindowFlags flags);
    void AddAccionesMover();

    virtual void MarcaColumna(int nColumna) = 0;          // shows it as the selected one; -1: none
    virtual void IniciaColumna(VCMapObjeto *) const {}    // a new one
    virtual void ActualizaAcciones();
    void ReponeSeleccion();                               // after a reset
    int GetNumeroColumnas() const;
    VCMapObjeto *GetColumna(int nColumna) const;          // null out of range
    bool HayColumnaEditable() const;

    QToolBar *m_pToolBar;
    int m_nColumna = -1;                                  // the selected one
    bool m_bReiniciando = false;                          // what the preview signals meanwhile is not the user's doing

private:
    const EMITipoMapObjeto m_eTipoColumna;
    QAction *m_pActionAnadir, *m_pActionInsertar, *m_pActionBorrar, *m_pActionIzquierda = nullptr, *m_pActionDerecha = nullptr;
};
