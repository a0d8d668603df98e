#pragma once
#include "vcmapobjetoeditview.h"
#include <QSet>
#include <functional>
#include <optional>

class QItemSelection;
class QToolBar;
class VCAction;
class VCMapObjetoModel;
class VCTreeView;

// An edit view made of a toolbar and a tree of the object's sub-objects. A reset leaves the tree as the user had it:
// current row, selection, closed branches, scroll position.
class VCMapObjetoTreeEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    VCTreeView *GetTreeView() const { return m_pTreeView; }

    void SelectMapObjeto(VCMapObjeto *pObjeto) override { Select({pObjeto}); }
    void Select(QList<VCMapObjeto *> const &objetos);    // the last one becomes current; nothing unless it has a row
    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

protected:
    // Takes over the tree and the model. The derived constructor ends with Reset().
    VCMapObjetoTreeEditView(VCMapObjeto *pMapObjeto, VCTreeView *pTreeView, VCMapObjetoModel *pModel, QWidget *pParent,
                            Qt::WindowFlags flags);

    // The current row, its object or the read-only state is another one: actions and panels follow.
    virtual void MuestraActual() = 0;
    void onChangeSelection();                            // that, and the window is told

    // Actions and separators stand in the toolbar and in the tree's menu. Their keys work while the tree has the focus.
    void CreaToolbar(QString const &szTitulo, char const *pszNombre);
    VCAction *AddAccion(QIcon const &icono, QString const &szTexto, std::function<void()> const &ejecuta);
    void AddSeparador();

    // Before a step is opened. Ends what is being typed, here or elsewhere, which is a step of its own.
    bool EmpiezaCambio();
    VCMapObjeto *GetObjetoActual() const;                // the edited object for a folder and without a current row
    QList<VCMapObjeto *> GetSeleccionados() const;       // neither automatic ones nor those below another of them
    QModelIndex GetIndex(VCMapObjeto const *pObjeto) const;
    bool PreguntaBorrar(QList<VCMapObjeto *> const &objetos);
    // In one step, each between its notices. The row that takes the place of the last one is selected.
    void DeleteObjetos(QList<VCMapObjeto *> const &objetos, QAction const *pAction);

    void focusInEvent(QFocusEvent *pEvento) override;

    VCTreeView *m_pTreeView;                             // children, all three
    VCMapObjetoModel *m_pModeloObjetos;
    QToolBar *m_pToolBar = nullptr;

private:
    struct Estado
    {
        VCObjetoVivo pActual;
        QList<int> anFilasActual;                        // its place from the root down, for when it is gone
        int nColumna = 0;
        QList<VCObjetoVivo> seleccionados;
        QList<VCObjetoVivo> contraidos;
        QList<int> anCarpetasContraidas;
        int nScroll = 0;
    };
    using Objetos = QSet<VCMapObjeto const *>;

    Estado AnotaEstado() const;
    void AnotaContraidos(QModelIndex const &padre, Estado &estado) const;
    Objetos GetVivos(QList<VCObjetoVivo> const &lista) const;
    void AbreRamas(Estado const &estado);
    bool RestauraEstado(Estado const &estado);
    void Expande(QModelIndex const &padre, Objetos const &contraidos, QList<int> const &anCarpetas);
    void ReuneFilas(QModelIndex const &padre, Objetos const &objetos, QItemSelection &seleccion) const;
    void PonSeleccion(Objetos const &objetos, QModelIndex const &actual);
    void EnSilencio(std::function<void()> const &cambio);

    std::optional<Estado> m_estadoPrevio;                // noted before an undo, while the rows still have their objects
    bool m_bEnSilencio = false;
};
