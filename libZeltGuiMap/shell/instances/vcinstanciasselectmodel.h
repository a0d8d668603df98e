#pragma once
#include "shell/itemviews/vcmodel.h"

class VCInstancia;
class VCInstanciaApp;
class VCInstanciaDatos;

// List of instances with name and logo. Doesn't copy the caller's list, which must exist as long as the model is used.
class VCInstanciasSelectModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCInstanciasSelectModel(QObject *pParent);

    void SetInstanciasDatos(QList<VCInstanciaDatos> const *pLista);
    void SetInstanciasApp(QList<VCInstanciaApp> const *pLista);
    VCInstancia *GetInstancia(QModelIndex const &index) const;           // null if index is invalid

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    template <typename Instancia> void SetInstancias(QList<Instancia> const &lista);

    QList<VCInstancia *> m_aInstancias;
};

// Model for a QML page, which gets the logos by URL.
class VCInstanciasSelectModelQml : public VCInstanciasSelectModel
{
    Q_OBJECT
public:
    using VCInstanciasSelectModel::VCInstanciasSelectModel;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
};
