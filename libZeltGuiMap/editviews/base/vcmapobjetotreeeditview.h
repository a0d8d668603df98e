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

// An edit view with a toolbar and a tree of the object's sub-objects. Reset() keeps current row,
// selection, collapsed branches and scroll position.
class VCMapObjetoTreeEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    VCTreeView *GetTreeView() const { return m_pTreeView; }

    void SelectMapObjeto(VCMapObjeto *pObjeto) override { Select({pObjeto}); }
    void Select(QList<VCMapObjeto *> const &objetos);    // the last one becomes current; no effect if it has no row
    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

protected:
    // Takes ownership of the tree and the model. The derived constructor must call Reset() at its end.
    VCMapObjetoTreeEditView(VCMapObjeto *pMapObjeto, VCTreeView *pTreeView, VCMapObjetoModel *pModel, QWidget *pParent,
                            Qt::WindowFlags flags);

    // Updates actions and panels. Called when the current row, its object or the read-only state has changed.
    virtual void MuestraActual() = 0;
    void onChangeSelection();                            // calls MuestraActual(), emits onMapObjetoSelectChange()

    // Actions and separators are added to the toolbar and to the tree's context menu. The
    // shortcuts work while the tree has the focus.
    void CreaToolbar(QString const &szTitulo, char const *pszNombre);
    VCAction *AddAccion(QIcon const &icono, QString const &szTexto, std::function<void()> const &ejecuta);
    void AddSeparador();

    // Call before creating an undo command. Moves the focus to the tree, which ends any input elsewhere: that is an undo
    // step of its own. False: the object may not be changed.
    bool EmpiezaCambio();
    VCMapObjeto *GetObjetoActual() const;                // for a folder or without a current row: the edited object
    // Leaves out objects that the system created itself, and those below another selected object.
    QList<VCMapObjeto *> GetSeleccionados() const;
    QModelIndex GetIndex(VCMapObjeto const *pObjeto) const;
    bool PreguntaBorrar(QList<VCMapObjeto *> const &objetos);
    // Deletes the objects in one undo step and makes the row next to the last one current.
    void DeleteObjetos(QList<VCMapObjeto *> const &objetos, QAction const *pAction);

    void focusInEvent(QFocusEvent *pEvento) override;

    VCTreeView *m_pTreeView;                             // these three are children of the view
    VCMapObjetoModel *m_pModeloObjetos;
    QToolBar *m_pToolBar = nullptr;

private:
    struct Estado
    {
        VCObjetoVivo pActual;
        QList<int> anFilasActual;                        // rows from the root down, in case the object is deleted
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

    std::optional<Estado> m_estadoPrevio;                // state before an undo, while the rows still have objects
    bool m_bEnSilencio = false;
};
