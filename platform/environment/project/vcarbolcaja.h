#pragma once
#include "frame/vcventanaentorno.h"
#include "model/values/vcidentificadortotal.h"
#include "shell/itemviews/vctreeview.h"

class VCProyectoCarpeta;

// Base of the trees with the current box's objects. Opens, renames, deletes, copies and pastes them. Keeps the state of
// the tree for each box, also after an undo.
class VCArbolCaja : public VCTreeView, public VCView, public VCPanelEditable
{
    Q_OBJECT
public:
    virtual VCMapObjeto *GetObjeto(QModelIndex const &index) const = 0;
    QList<VCMapObjeto *> GetElegidos(bool bConCarpetas = true) const;     // main objects, and those in selected folders
    bool PuedeRenombrar() const;
    void Renombra();                                     // edits the name in its row
    void Elimina();                                      // after asking

    void Cortar() override;
    void Copiar() override;
    void Pegar(bool bRenombrar) override;
    bool IsCortarEnabled() const override { return IsCopiarEnabled(); }
    bool IsCopiarEnabled() const override;
    bool IsPegarEnabled() const override;

    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

protected:
    // Selected rows, none of which is inside another.
    struct Seleccion
    {
        QList<VCMapObjeto *> objetos;                    // main objects
        QList<VCProyectoCarpeta *> carpetas;
    };

    explicit VCArbolCaja(VCVentanaEntorno &ventana) : m_ventana(ventana) {}
    void Init(QAbstractItemModel *pModel);

    virtual void SetCaja(VCMapCaja *pCaja) = 0;
    virtual QModelIndex Localiza(VCMapObjeto *pObjeto) const = 0;
    virtual void OnCreado(VCMapObjeto *pObjeto) = 0;
    virtual void OnAntesBorrar(VCMapObjeto *pObjeto) = 0;
    virtual VCProyectoCarpeta *GetCarpetaDeFila(QModelIndex const &) const { return nullptr; }       // null if the row is no folder
    virtual void OnFilaActual() {}

    Seleccion GetSeleccion() const;
    void Elige(QModelIndex const &index);
    void currentChanged(QModelIndex const &actual, QModelIndex const &anterior) override;
    void contextMenuEvent(QContextMenuEvent *pEvento) override;
    void focusInEvent(QFocusEvent *pEvento) override;
    QSize sizeHint() const override { return QSize(m_ventana.GetAnchoDock(340, 250), 520); }

    VCVentanaEntorno &m_ventana;

private:
    void OnCaja(VCMapCaja *pCaja);
    void AnunciaObjeto();
    void GuardaEstado();
    void PonEstado();

    QHash<QString, Estado> m_estados;                    // key: identifier of the box
    QList<VCIdentificadorTotal> m_elegidos;              // selected objects; restored if the box is read again
    QString m_szCaja;                                    // box whose rows are shown
    QString m_szCajaSiguiente;
};
