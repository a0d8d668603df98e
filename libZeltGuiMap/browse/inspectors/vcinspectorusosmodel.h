#pragma once
#include "vchallazgosmodel.h"

class VCIdentificadorTotalConUsos;

// One object, under it the objects at the other end of its uses, and under each of those the places that hold the reference.
class VCInspectorUsosModel : public VCHallazgosModel
{
    Q_OBJECT
public:
    QModelIndex setMapObjeto(VCMapObjeto const *pObjeto);                // answers its row; null empties the model
    VCMapObjeto const *getMapObjeto(QModelIndex const &index) const { return GetObjetoAt(index); }

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

protected:
    enum ENodo { eInspeccionado, eEntrada, eUso };

    using VCHallazgosModel::VCHallazgosModel;

    virtual void Busca(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &entradas) const = 0;
    virtual VCMapObjeto const *GetUsuario(QModelIndex const &uso) const = 0;     // whose part the place of that row is
    virtual QString GetAyudaUso(QModelIndex const &) const { return QString(); }

private:
    QVariant GetTextoUso(QModelIndex const &index) const;
};

// What an object uses.
class VCInspectorUsadosModel : public VCInspectorUsosModel
{
    Q_OBJECT
public:
    explicit VCInspectorUsadosModel(QObject *pParent = nullptr) : VCInspectorUsosModel(pParent) {}

private:
    void Busca(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &entradas) const override;
    VCMapObjeto const *GetUsuario(QModelIndex const &uso) const override { return GetObjetoAt(uso.parent().parent()); }
};

// Who uses an object, in all loaded boxes.
class VCInspectorUsosDeModel : public VCInspectorUsosModel
{
    Q_OBJECT
public:
    explicit VCInspectorUsosDeModel(QObject *pParent = nullptr);

private:
    void Busca(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &entradas) const override;
    VCMapObjeto const *GetUsuario(QModelIndex const &uso) const override { return GetObjetoAt(uso.parent()); }
    QString GetAyudaUso(QModelIndex const &uso) const override { return GetCadena(GetObjetoAt(uso), GetUsuario(uso)); }
};
