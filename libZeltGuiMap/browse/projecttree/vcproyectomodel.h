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

// The project folders of a box and the objects in them. Whoever changes the folders must call the functions below: after
// adding an item and before deleting one. The model learns of changed objects and of the project's undo from notices.
class VCProyectoModel : public VCTreeModel, public VCView
{
    Q_OBJECT
public:
    enum EColumna { eIdentificador, eNombre, eEntrada, eSalida };

    explicit VCProyectoModel(QObject *pParent = nullptr);

    void SetCaja(VCMapCaja *pCaja);                      // before you delete the box, set another one or null
    VCMapCaja *GetCaja() const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

    VCProyectoItem *GetItem(QModelIndex const &index) const;
    VCMapObjeto *GetObjeto(VCProyectoItem const *pItem) const;
    VCMapObjeto *GetObjeto(QModelIndex const &index) const { return GetObjeto(GetItem(index)); }
    VCProyectoCarpeta *GetCarpeta(QModelIndex const &index) const;       // the folder itself or its row's folder; null: the root
    void GetObjetosCarpetas(QList<QModelIndex> const &indices, QList<VCMapObjeto *> &objetos, QList<VCProyectoCarpeta *> &carpetas) const;
    QModelIndex LocalizarObjeto(VCMapObjeto const *pObjeto) const;
    QModelIndex LocalizarCarpeta(VCProyectoCarpeta const *pCarpeta) const;

    // --- For changes of the folders. New rows get the place that their item has in its folder. ---
    QModelIndex AddObjeto(VCMapObjeto *pObjeto);
    void AddObjetos(QList<VCMapObjeto *> const &objetos, QList<QModelIndex> *pIndices = nullptr);
    bool DelObjeto(VCMapObjeto *pObjeto);
    void UpdateObjeto(VCMapObjeto *pObjeto, bool bIdentificador);
    QModelIndex onObjetoMoved(VCMapObjeto *pObjeto);
    QModelIndex AddCarpeta(VCProyectoCarpeta *pCarpeta);
    void DelCarpeta(VCProyectoCarpeta *pCarpeta);
    void UpdateCarpeta(VCProyectoCarpeta *pCarpeta);

    // --- These also change the folders, if the box is locked. Null: the root folder. Position -1: the end. ---
    QModelIndex MoveItemTo(EMITipoMapObjeto eTipo, VCIdentificadorPrimario id, VCProyectoCarpeta *pDestino, int nPosicion);
    QModelIndex MoveCarpetaTo(VCProyectoCarpeta *pCarpeta, VCProyectoCarpeta *pDestino, int nPosicion);
    void sortCarpeta(QModelIndex const &index, bool bCarpetasPrimero);   // sorts the folder that contains the row

    // --- Copying to the clipboard. The copied items are appended to the lists. ---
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
    bool m_bVacio = false;                               // true while an undo replaces the folders
};
