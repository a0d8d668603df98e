#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class VCTitanGridEditViewModel;
namespace GridKit {
class Grid;
class GridViewBase;
}

// Edits an advanced grid over sample rows: its columns, their widths and its groups.
class VCMapTitanGridEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapTitanGridEditView(VCMapObjeto *pGrid, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;
    void SelectMapObjeto(VCMapObjeto *pObjeto) override { Select(pObjeto, false); }
    void Select(VCMapObjeto *pObjeto, bool bAnunciar);
    void Select(int nColumna, bool bAnunciar);
    void MueveColumna(int nDesde, int nHasta);            // they change places

public slots:
    void OnPropiedadesRejilla() { Select(m_pMapObjeto, true); }
    void OnNuevaColumna(int nNumNewCol = -1);
    void OnInsertarColumna();
    void OnDeleteObjetoSelect();
    void OnAjustarSize();
    void OnMoverIzquierda();
    void OnMoverDerecha();

private:
    GridKit::GridViewBase *GetVista() const;
    void CreaToolBar();
    void ConectaVista();
    void ActualizaAcciones();
    void onFocusChanged();
    void onColumnsUpdated();
    void onStartGrouping();

    GridKit::Grid *m_pGrid;
    VCTitanGridEditViewModel *m_pModelo;
    QAction *m_pActionAnadir, *m_pActionInsertar, *m_pActionBorrar, *m_pActionAjustar, *m_pActionIzquierda, *m_pActionDerecha;
    bool m_bReiniciando = false;                          // what the grid signals meanwhile is not the user's doing
};
