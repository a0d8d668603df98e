#pragma once
#include "model/emitipomapobjeto.h"
#include "model/values/vcidentificadorprimario.h"
#include "shell/itemviews/vctreemodel.h"
#include "shell/windows/vcview.h"
#include <QPointer>

class VCMapCaja;
class VCMapObjeto;
class VCProyectoCarpeta;
class VCProyectoItem;

// The project folders of a box and the objects in them. It mirrors them item for item: whoever changes them tells it, after
// adding and before deleting. Changed objects and the project's undo reach it through the notices.
class VCProyectoModel : public VCTreeModel, public VCView
{
    Q_OBJECT
public:
    enum EColumna { eIdentificador, eNombre, eEntrada, eSalida };

    explicit VCProyectoModel(QObject *pParent = nullptr);

    void SetCaja(VCMapCaja *pCaja);                      // another one or null before the box goes
    VCMapCaja *GetCaja() const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    VCProyectoItem *GetItem(QModelIndex const &index) const;
    VCMapObjeto *GetObjeto(VCProyectoItem const *pItem) const;
    VCMapObjeto *GetObjeto(QModelIndex const &index) const { return GetObjeto(GetItem(index)); }
    VCProyectoCarpeta *GetCarpeta(QModelIndex const &index) const;       // itself, or where it stands; null for the root
    void GetObjetosCarpetas(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos, QList<VCProyectoCarpeta *> &carpetas) const;
    QModelIndex LocalizarObjeto(VCMapObjeto const *pObjeto) const;
    QModelIndex LocalizarCarpeta(VCProyectoCarpeta const *pCarpeta) const;

    // --- Following the folders. A new row takes the place that its item has there. ---
    QModelIndex AddObjeto(VCMapObjeto *pObjeto);
    void AddObjetos(QList<VCMapObjeto *> const &objetos, QList<QModelIndex> *pIndices = nullptr);
    bool DelObjeto(VCMapObjeto *pObjeto);
    void UpdateObjeto(VCMapObjeto *pObjeto, bool bIdentificador);
    QModelIndex onObjetoMoved(VCMapObjeto *pObjeto);
    QModelIndex AddCarpeta(VCProyectoCarpeta *pCarpeta);
    void DelCarpeta(VCProyectoCarpeta *pCarpeta);
    void UpdateCarpeta(VCProyectoCarpeta *pCarpeta);

    // --- These change the folders too, if the box may be changed. A null destination is the root, position -1 its end. ---
    QModelIndex MoveItemTo(EMITipoMapObjeto eTipo, VCIdentificadorPrimario id, VCProyectoCarpeta *pDestino, int nPosicion);
    QModelIndex MoveCarpetaTo(VCProyectoCarpeta *pCarpeta, VCProyectoCarpeta *pDestino, int nPosicion);
    void sortCarpeta(QModelIndex const &index, bool bCarpetasPrimero);   // the folder in which that row stands

    // --- To the clipboard; the lists get what was copied ---
    bool Copiar(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos, QList<VCProyectoCarpeta *> &carpetas);
    bool Copiar(QModelIndex const &index, QList<VCMapObjeto *> &objetos, QList<VCProyectoCarpeta *> &carpetas);
    bool Copiar(QList<QModelIndex> const &indices);
    bool IsCopiarEnabled(QModelIndex const &index) const { return GetObjeto(index) || GetCarpeta(index); }
    bool IsCortarEnabled(QModelIndex const &index) const { return IsCopiarEnabled(index); }

private:
    enum ETag { eCarpeta, eObjeto };
    class Nodo;
    VCTreeItem *GetNodo(VCProyectoItem const *pItem) const;
    VCTreeItem *GetNodo(VCTreeItem *pDesde, VCMapObjeto const *pObjeto) const;
    void AddItems(QList<VCProyectoItem *> const &items);
    void InsertaBloque(VCTreeItem *pPadre, int nFila, QList<VCProyectoItem *> const &items);
    bool QuitaNodo(VCTreeItem *pNodo);
    QVariant DataObjeto(VCProyectoItem const *pItem, int nColumna, int nRole) const;

    QPointer<VCMapCaja> m_pCaja;
    bool m_bVacio = false;                               // while an undo replaces the folders
};
