#pragma once
#include <QHash>
#include <QList>
#include <QObject>

class VCMapObjeto;

// An object that a search has found, and the places in the object where the text was found.
class VCFoundMOItem : public QObject
{
public:
    // Codes of places that aren't property rows. From 0 on a code is the number of a property row.
    enum ECodigo { Nombre = -1, Comentarios = -3, TablaAsociada = -4, Identificador = -5 };

    explicit VCFoundMOItem(VCMapObjeto const *pMapObjeto) : m_pMapObjeto(pMapObjeto) {}

    VCMapObjeto const *m_pMapObjeto;             // not owned: remove this item when the object is deleted
    QList<int> m_aCodigos;                       // in the order found
};

// The results of a search: each object once, in the order found.
class VCFoundMapObjetos : public QObject
{
public:
    VCFoundMapObjetos() = default;
    ~VCFoundMapObjetos() override { clear(); }

    VCFoundMOItem *add(VCMapObjeto const *pObjeto);
    VCFoundMOItem *add(VCMapObjeto const *pObjeto, int nCodigo);
    VCFoundMOItem *add(VCMapObjeto const *pObjeto, QList<int> const &aCodigos);
    VCFoundMOItem *find(VCMapObjeto const *pObjeto) const { return m_mapItems.value(pObjeto); }
    void deleteItem(VCFoundMOItem *pItem);       // does nothing if the item isn't in this list
    void clear();
    QList<VCFoundMOItem *> const &GetItems() const { return m_items; }

private:
    QList<VCFoundMOItem *> m_items;              // owned
    QHash<VCMapObjeto const *, VCFoundMOItem *> m_mapItems;
};
