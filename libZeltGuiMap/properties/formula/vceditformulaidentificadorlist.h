#pragma once
#include "formula/vcformula.h"
#include "model/values/vcidentificadorprimario.h"
#include <QIcon>
#include <QWidget>

class QTreeWidgetItem;
class VCFormulaIdentificadorListDelegate;
class VCTreeWidget;

// Pairs of an identifier and a formula under one root row, edited in place. The owner reads m_aPares after
// itemModificado() and after the operations on the list.
class VCEditFormulaIdentificadorList : public QWidget
{
    Q_OBJECT
public:
    using Par = QPair<VCIdentificadorPrimario, VCFormula>;

    VCEditFormulaIdentificadorList(QString const &szRaiz, QIcon const &iconoRaiz, QWidget *pParent = nullptr);

    void reInit(QList<Par> const &pares, VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla,
                QList<QVariant> const &candidatos);
    int GetCurrentItem() const;                              // -1 when no pair is current
    void NewItem();                                          // with the first candidate that is free, if any
    void DeleteItem(int nItem);
    void SubirItem(int nItem) { Intercambia(nItem, nItem - 1); }
    void BajarItem(int nItem) { Intercambia(nItem, nItem + 1); }
    void SetSoloLectura(bool bSoloLectura);
    void TerminaEdicion();                                   // what is being typed goes into its pair; none is current then

    QList<Par> m_aPares;

signals:
    void itemModificado();
    void currentItemChanged();

public slots:
    void onItemChanged(QTreeWidgetItem *pItem, int nColumn);

protected:
    virtual void SetIdentificadorFormulaToItem(Par const &par, QTreeWidgetItem *pItem);

private:
    QTreeWidgetItem *AddFila(int nItem);
    void Rellena(int nItem);
    void Intercambia(int nItem, int nOtro);

    VCTreeWidget *m_pTree;
    QTreeWidgetItem *m_pRaiz;
    VCFormulaIdentificadorListDelegate *m_pDelegate;
    bool m_bRellenando = false;                              // changes of items are not the user's
};

// For pipes: the identifiers are fields of a table and show their icons.
class VCEditFormulaIdentificadorListTubos : public VCEditFormulaIdentificadorList
{
    Q_OBJECT
public:
    using VCEditFormulaIdentificadorList::VCEditFormulaIdentificadorList;

    void reInit(QList<Par> const &pares, VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla,
                QList<QVariant> const &candidatos, VCMapObjeto const *pMapTablaTubo);

protected:
    void SetIdentificadorFormulaToItem(Par const &par, QTreeWidgetItem *pItem) override;

private:
    VCMapObjeto const *m_pMapTablaTubo = nullptr;
};
