#pragma once
#include "shell/itemviews/vcmodel.h"

class VCInstancia;
class VCInstanciaApp;
class VCInstanciaDatos;

// Instances by name and logo. The lists are the caller's, who keeps them while the model is used.
class VCInstanciasSelectModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCInstanciasSelectModel(QObject *pParent);

    void SetInstanciasDatos(QList<VCInstanciaDatos> const *pLista);
    void SetInstanciasApp(QList<VCInstanciaApp> const *pLista);
    VCInstancia *GetInstancia(QModelIndex const &index) const;           // null for an invalid one

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    template <typename Instancia> void SetInstancias(QList<Instancia> const &lista);

    QList<VCInstancia *> m_aInstancias;
};

// A page gets its pictures by address.
class VCInstanciasSelectModelQml : public VCInstanciasSelectModel
{
    Q_OBJECT
public:
    using VCInstanciasSelectModel::VCInstanciasSelectModel;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
};
