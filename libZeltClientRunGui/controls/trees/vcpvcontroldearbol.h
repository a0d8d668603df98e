#pragma once
#include "controls/vcpvcontrollista.h"

class QTreeView;
class VCModeloArbolDeLista;

// Base of the controls that show a tree.
class VCPVControlDeArbol : public VCPVControlLista
{
    Q_OBJECT
public:
    ~VCPVControlDeArbol() override;

    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override;
    void ResetModel() override;
    void Refrescar() override;
    Comando GetComando(int nAccion) override;

    void SetTabladir(VCTabladir *pTabladir) override;
    void AddTabladir(VCTabladir *pTabladir) override;
    void RemoveTabladir(VCTabladir *pTabladir) override;
    void cruzarTabladir(VCTabladir *pTabladir) override;

public slots:
    void onInvertirOrden() override {}                    // trees have their own order
    void onOrdenar() override {}

    // --- For scripts ---
    bool expandsOnDoubleClick() const;
    void setExpandsOnDoubleClick(bool bEnable);
    bool isHeaderHidden() const;
    void setHeaderHidden(bool bHide);
    int indentation() const;
    void setIndentation(int nPixels);
    bool itemsExpandable() const;
    void setItemsExpandable(bool bEnable);
    bool rootIsDecorated() const;
    void setRootIsDecorated(bool bShow);
    bool uniformRowHeights() const;
    void setUniformRowHeights(bool bUniform);
    void collapseAll();
    void expandAll();
    void expandToDepth(int nDepth);

protected:
    VCPVControlDeArbol(Tipo eTipo, QTreeView *pVista, VCModeloArbolDeLista *pModelo, QWidget *pParent);      // takes ownership

    bool InitArbol(VCProcesadorListaClient *pProcesador); // false: a handler refuses
    void Elige(QModelIndex const &index);                 // selects only this item and shows it; invalid: selects none

    QTreeView *m_pVista;                                  // child of this control
    std::unique_ptr<VCModeloArbolDeLista> m_pModelo;

private:
    void onItemExpanded(QModelIndex const &index);
};
