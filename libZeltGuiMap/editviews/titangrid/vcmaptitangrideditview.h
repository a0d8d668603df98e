#pragma once
#include "editviews/grid/vcmapcolumnaseditview.h"

class VCTitanGridEditViewModel;
namespace GridKit {
class Grid;
class GridViewBase;
}

// Edits an advanced grid with sample rows: its columns, their widths and its groups.
class VCMapTitanGridEditView : public VCMapColumnasEditView
{
    Q_OBJECT
public:
    explicit VCMapTitanGridEditView(VCMapObjeto *pGrid, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    bool AddCampos(QByteArrayList const &formulas);       // adds a column for each, after the selected one

public slots:
    void OnAjustarSize();

protected:
    void MarcaColumna(int nColumna) override;
    void IniciaColumna(VCMapObjeto *pColumna) const override;
    void ActualizaAcciones() override;

private:
    GridKit::GridViewBase *GetVista() const;
    void ConectaVista();
    void onFocusChanged();
    void onColumnsUpdated();
    void onStartGrouping();

    GridKit::Grid *m_pGrid;
    VCTitanGridEditViewModel *m_pModelo;
    QAction *m_pActionAjustar;
};
