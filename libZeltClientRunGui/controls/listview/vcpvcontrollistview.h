/*
 * Declares a list control built around a single view, with its layout settings published as Qt
 * properties that can be read and written by name. Modes travel as plain ints, and the two sides
 * of the grid are separate properties that meet in setGridSize. The private handlers work with
 * model indexes, while the public methods speak of records, points and row numbers.
 */
#pragma once
#include "controls/vcpvcontrollistpro.h"

class VCDragListView;

// Shows the records of a list as texts or icons.
class VCPVControlListView : public VCPVControlListPro
{
    Q_OBJECT
    Q_PROPERTY(int flow READ flow WRITE setFlow)
    Q_PROPERTY(bool isWrapping READ isWrapping WRITE setWrapping)
    Q_PROPERTY(int layoutMode READ layoutMode WRITE setLayoutMode)
    Q_PROPERTY(int movement READ movement WRITE setMovement)
    Q_PROPERTY(int resizeMode READ resizeMode WRITE setResizeMode)
    Q_PROPERTY(int spacing READ spacing WRITE setSpacing)
    Q_PROPERTY(bool uniformItemSizes READ uniformItemSizes WRITE setUniformItemSizes)
    Q_PROPERTY(int viewMode READ viewMode WRITE setViewMode)
    Q_PROPERTY(bool wordWrap READ wordWrap WRITE setWordWrap)
    Q_PROPERTY(int gridWidth READ gridWidth WRITE setGridWidth)
    Q_PROPERTY(int gridHeight READ gridHeight WRITE setGridHeight)
public:
    explicit VCPVControlListView(QWidget *pParent = nullptr);
    ~VCPVControlListView() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCFicha *GetFichaAtPoint(QPoint const &punto) override;
    QWidget *GetWidgetMain() override;
    void SetCurrentPundir(unsigned int nPosicion) override;

    int flow() const;
    void setFlow(int n);
    bool isWrapping() const;
    void setWrapping(bool b);
    int layoutMode() const;
    void setLayoutMode(int n);
    int movement() const;
    void setMovement(int n);
    int resizeMode() const;
    void setResizeMode(int n);
    int spacing() const;
    void setSpacing(int n);
    bool uniformItemSizes() const;
    void setUniformItemSizes(bool b);
    int viewMode() const;
    void setViewMode(int n);
    bool wordWrap() const;
    void setWordWrap(bool b);
    int gridWidth() const;
    // Changes one side and passes on the other as it is now: if gridHeight() gives 40,
    // setGridWidth(80) calls setGridSize(80, 40). Setting both properties therefore runs
    // setGridSize twice.
    void setGridWidth(int n) { setGridSize(n, gridHeight()); }
    int gridHeight() const;
    void setGridHeight(int n) { setGridSize(gridWidth(), n); }

public slots:
    void selectAll() override;
    void setGridSize(int nWidth, int nHeight);
    void scrollToBottom();
    void scrollToTop();
    void scrollToItem(int nIndex);

protected:
    int GetFilaActual() const override;

private:
    void PonVista(VCMapObjeto const *pObjeto);
    // Takes its parameters in the order of QItemSelectionModel::currentChanged, new index first.
    // In Qt either one can be invalid, for example when nothing was current before.
    void onSelectChanged(QModelIndex actual, QModelIndex anterior);
    void onItemActivated(QModelIndex const &index);
    void onItemClickedDispara(QModelIndex const &index);

    VCDragListView *m_pVista;
};
