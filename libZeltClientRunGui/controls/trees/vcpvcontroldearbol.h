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
    void onInvertirOrden() override {}                    // its order is its own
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
    VCPVControlDeArbol(Tipo eTipo, QTreeView *pVista, VCModeloArbolDeLista *pModelo, QWidget *pParent);      // takes both

    bool InitArbol(VCProcesadorListaClient *pProcesador); // up to the first handler, which may refuse
    void Elige(QModelIndex const &index);                 // the only selected one, in sight; none for an invalid one

    QTreeView *m_pVista;                                  // Qt's
    std::unique_ptr<VCModeloArbolDeLista> m_pModelo;

private:
    void onItemExpanded(QModelIndex const &index);
};
