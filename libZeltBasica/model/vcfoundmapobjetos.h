#pragma once
#include <QHash>
#include <QList>
#include <QObject>

class VCMapObjeto;

// An object that a search has found, and where in it.
class VCFoundMOItem : public QObject
{
public:
    // Codes below 0; the others are numbers of property rows.
    enum ECodigo { Nombre = -1, Comentarios = -3, TablaAsociada = -4, Identificador = -5 };

    explicit VCFoundMOItem(VCMapObjeto const *pMapObjeto) : m_pMapObjeto(pMapObjeto) {}

    VCMapObjeto const *m_pMapObjeto;             // not owned: who keeps results removes those of objects that go
    QList<int> m_aCodigos;                       // as they were found
};

// The objects that a search has found, each once, in the order in which they were.
class VCFoundMapObjetos : public QObject
{
public:
    VCFoundMapObjetos() = default;
    ~VCFoundMapObjetos() override { clear(); }

    VCFoundMOItem *add(VCMapObjeto const *pObjeto);
    VCFoundMOItem *add(VCMapObjeto const *pObjeto, int nCodigo);
    VCFoundMOItem *add(VCMapObjeto const *pObjeto, QList<int> const &aCodigos);
    VCFoundMOItem *find(VCMapObjeto const *pObjeto) const { return m_mapItems.value(pObjeto); }
    void deleteItem(VCFoundMOItem *pItem);       // nothing when it isn't one of these
    void clear();
    QList<VCFoundMOItem *> const &GetItems() const { return m_items; }

private:
    QList<VCFoundMOItem *> m_items;              // owned
    QHash<VCMapObjeto const *, VCFoundMOItem *> m_mapItems;
};
