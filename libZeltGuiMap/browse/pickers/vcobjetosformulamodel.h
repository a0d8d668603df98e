/*
 * Declares the list models for variables, constants and functions that a formula can use. The base
 * class holds the list and answers the view, while the subclasses only choose what goes in,
 * through SetOrigen(). A model is empty until that call, which can be repeated to change the list.
 */
#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vcmodel.h"

class VCMapObjeto;

// Base of the lists of objects that a formula may contain. Objects of a box are shown with the box's name: IVA@Taller.
class VCObjetosFormulaModel : public VCModel
{
    Q_OBJECT
public:
    // Null if the index is invalid or its row is out of range.
    VCMapObjeto const *GetMapObjeto(QModelIndex const &index) const { return m_aObjetos.value(index.row()); }

    // A flat list: its rows have no children, so a valid parent has 0 rows.
    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : m_aObjetos.size(); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

protected:
    VCObjetosFormulaModel(bool bConNombre, QObject *pParent);

    // Resets the model, so views lose their current row and selection.
    void SetObjetos(QList<VCMapObjeto const *> const &objetos);
    void SetObjetosDeCaja(VCMapObjeto const *pOrigen, EMITipoMapObjeto eTipo);       // includes inherited boxes

private:
    // The objects aren't owned and must live as long as they are listed.
    QList<VCMapObjeto const *> m_aObjetos;                   // sorted by identifier
};

enum class EMITipoVariableEditor { Locales, Globales };

class VCMapVariablesModel : public VCObjetosFormulaModel
{
    Q_OBJECT
public:
    explicit VCMapVariablesModel(bool bConNombre, QObject *pParent = nullptr) : VCObjetosFormulaModel(bConNombre, pParent) {}

    // pOrigen must not be null. It is read during the call and not kept.
    void SetOrigen(VCMapObjeto const *pOrigen, EMITipoVariableEditor eTipo);
};

class VCMapConstantesModel : public VCObjetosFormulaModel
{
    Q_OBJECT
public:
    explicit VCMapConstantesModel(bool bConNombre, QObject *pParent = nullptr) : VCObjetosFormulaModel(bConNombre, pParent) {}

    void SetOrigen(VCMapObjeto const *pOrigen) { SetObjetosDeCaja(pOrigen, EMITipoMapObjeto::Constante); }
};

class VCFuncionesProcesoModel : public VCObjetosFormulaModel
{
    Q_OBJECT
public:
    explicit VCFuncionesProcesoModel(QObject *pParent = nullptr) : VCObjetosFormulaModel(true, pParent) {}

    void SetOrigen(VCMapObjeto const *pOrigen) { SetObjetosDeCaja(pOrigen, EMITipoMapObjeto::Funcion); }
};
