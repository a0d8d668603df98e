#pragma once
#include "vchallazgosmodel.h"

class VCIdentificadorTotalConUsos;

// An object; below it the objects that it uses, or that use it; below each of these the places with the reference.
class VCInspectorUsosModel : public VCHallazgosModel
{
    Q_OBJECT
public:
    QModelIndex setMapObjeto(VCMapObjeto const *pObjeto);                // returns the object's row; null clears the model
    VCMapObjeto const *getMapObjeto(QModelIndex const &index) const { return GetObjetoAt(index); }

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

protected:
    enum ENodo { eInspeccionado, eEntrada, eUso };

    using VCHallazgosModel::VCHallazgosModel;

    virtual void Busca(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &entradas) const = 0;
    virtual VCMapObjeto const *GetUsuario(QModelIndex const &uso) const = 0;     // the object that uses the other one
    virtual QString GetAyudaUso(QModelIndex const &) const { return QString(); }

private:
    QVariant GetTextoUso(QModelIndex const &index) const;
};

// The objects that an object uses.
class VCInspectorUsadosModel : public VCInspectorUsosModel
{
    Q_OBJECT
public:
    explicit VCInspectorUsadosModel(QObject *pParent = nullptr) : VCInspectorUsosModel(pParent) {}

private:
    void Busca(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &entradas) const override;
    VCMapObjeto const *GetUsuario(QModelIndex const &uso) const override { return GetObjetoAt(uso.parent().parent()); }
};

// The objects that use an object, in all loaded boxes.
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
