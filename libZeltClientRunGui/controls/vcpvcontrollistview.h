/*
 * Presents the records of a list processor in a single item view, with layout options that forms
 * and scripts can set as Qt properties. Init brings in the processor, which the model then owns,
 * and the view draws from that model. Records are addressed in two ways that must not be mixed: by
 * position in the list (nPosicion) or by record number (nDir). The onFicha slots receive record
 * numbers, while selection and editing by index work with positions.
 */
#pragma once
#include "vcpvcontrollista.h"

class VCDragListView;
class VCListProModel;

// The records of a list as a column of texts or as icons.
class VCPVControlListView : public VCPVControlLista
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
    // Has to be defined where VCListProModel is a complete type, because the unique_ptr below
    // deletes it. A destructor defaulted here, with only the forward declaration in view, would
    // not compile.
    ~VCPVControlListView() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCProcesador *GetProcesadorInterno() override;
    VCProcesador *GetProcesadorActivo() override;
    void ResetModel() override;
    void Refrescar() override;
    VCFicha *GetFichaAtPoint(QPoint const &punto) override;
    QWidget *GetWidgetMain() override;
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;

    void SetTabladir(VCTabladir *pTabladir) override;
    void AddTabladir(VCTabladir *pTabladir) override;
    void RemoveTabladir(VCTabladir *pTabladir) override;
    void cruzarTabladir(VCTabladir *pTabladir) override;
    void AddDir(unsigned int nDir) override;
    void RemoveDir(unsigned int nDir) override;
    void RemoveAt(unsigned int nPosicion) override;
    void SelectDir(unsigned int nDir) override;
    // Selecting a position and making it current are the same thing here, since only one record
    // can be selected.
    void SelectPundir(unsigned int nPosicion) override { SetCurrentPundir(nPosicion); }
    bool GetMultiSeleccion(VCTabladir *pTabladir) override;
    void ClearMultiSeleccion() override {}                // one record at a time
    void AddToMultiSeleccion(unsigned int) override {}
    void RemoveFromMultiSeleccion(unsigned int) override {}

    bool onFormularioAlta() override;
    bool onFormularioBaja() override;
    bool onFormularioModificacion() override;
    bool onFormularioModificacionAtIndex(unsigned int nPosicion);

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
    // Changes one side and keeps the other: with a grid of 80 x 60, setGridWidth(100) calls
    // setGridSize(100, 60). The getter must therefore return the value now in force, or the other
    // side is lost.
    void setGridWidth(int n) { setGridSize(n, gridHeight()); }
    int gridHeight() const;
    void setGridHeight(int n) { setGridSize(gridWidth(), n); }

public slots:
    void onFichaAgregada(unsigned int nDir) override;
    void onFichaBorrada(unsigned int nDir) override;
    void onFichaModificada(unsigned int nDir) override;
    void onQuitar() override;
    void selectAll() override;
    void setGridSize(int nWidth, int nHeight);
    void scrollToBottom();
    void scrollToTop();
    void scrollToItem(int nIndex);

private:
    bool QuitaFila(unsigned int nPosicion);
    void PonVista(VCMapObjeto const *pObjeto);
    void onSelectChanged(QModelIndex const &actual, QModelIndex const &anterior);
    void onItemActivated(QModelIndex const &index);
    void onItemClickedDispara(QModelIndex const &index);

    // Destroyed with the members of this class, so it goes before the QWidget base deletes its
    // child widgets.
    std::unique_ptr<VCListProModel> m_pModelo;            // owns the processor from Init on
    VCDragListView *m_pVista;
};
