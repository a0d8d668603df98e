#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

// Base of the edit views of both kinds of grid. Its toolbar adds, deletes and moves columns.
class VCMapColumnasEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    void SetSoloLectura(bool bSoloLectura) override;
    void SelectMapObjeto(VCMapObjeto *pObjeto) override { Select(pObjeto, true); }
    void Select(VCMapObjeto *pObjeto, bool bAnunciar);    // a column, or the grid itself
    void Select(int nColumna, bool bAnunciar);            // no effect if out of range
    void MueveColumna(int nDesde, int nHasta);            // swaps two columns

public slots:
    void OnPropiedadesRejilla() { Select(m_pMapObjeto, true); }
    void OnNuevaColumna(int nNumNewCol = -1);
    void OnInsertarColumna() { OnNuevaColumna(m_nColumna); }
    void OnDeleteObjetoSelect();
    void OnMoverIzquierda() { MueveColumna(m_nColumna, m_nColumna - 1); }
    void OnMoverDerecha() { MueveColumna(m_nColumna, m_nColumna + 1); }

protected:
    // A derived constructor adds its own actions, then calls AddAccionesMover(), and at its end Reset().
    VCMapColumnasEditView(VCMapObjeto *pRejilla, EMITipoMapObjeto eTipoColumna, QWidget *pParent, Qt::WindowFlags flags);
    void AddAccionesMover();

    virtual void MarcaColumna(int nColumna) = 0;          // highlights the column; -1: none
    virtual void IniciaColumna(VCMapObjeto *) const {}    // sets initial values of a new column
    virtual void ActualizaAcciones();
    void ReponeSeleccion();                               // call after a reset
    int GetNumeroColumnas() const;
    VCMapObjeto *GetColumna(int nColumna) const;          // null if out of range
    bool HayColumnaEditable() const;

    QToolBar *m_pToolBar;
    int m_nColumna = -1;                                  // the selected column; -1: none
    bool m_bReiniciando = false;                          // true: signals of the preview don't come from the user

private:
    const EMITipoMapObjeto m_eTipoColumna;
    QAction *m_pActionAnadir, *m_pActionInsertar, *m_pActionBorrar, *m_pActionIzquierda = nullptr, *m_pActionDerecha = nullptr;
};
