#pragma once
#include "formula/vcformula.h"
#include "model/values/vcidentificadorprimario.h"
#include <QIcon>
#include <QWidget>

class QTreeWidgetItem;
class VCFormulaIdentificadorListDelegate;
class VCTreeWidget;

// List of pairs of an identifier and a formula, which the user edits in place. The owner reads m_aPares after
// itemModificado() and after calling functions that change the list.
class VCEditFormulaIdentificadorList : public QWidget
{
    Q_OBJECT
public:
    using Par = QPair<VCIdentificadorPrimario, VCFormula>;

    VCEditFormulaIdentificadorList(QString const &szRaiz, QIcon const &iconoRaiz, QWidget *pParent = nullptr);

    void reInit(QList<Par> const &pares, VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla,
                QList<QVariant> const &candidatos);
    int GetCurrentItem() const;                              // place of the current pair; -1: none
    void NewItem();                                          // adds a pair with the first unused candidate, if any
    void DeleteItem(int nItem);
    void SubirItem(int nItem) { Intercambia(nItem, nItem - 1); }
    void BajarItem(int nItem) { Intercambia(nItem, nItem + 1); }
    void SetSoloLectura(bool bSoloLectura);
    void TerminaEdicion();                                   // commits the open editor; no pair is current afterwards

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
    bool m_bRellenando = false;                              // True: ignores changes of items, as they aren't the user's
};

// List for pipes (tubos): the identifiers are fields of a table, shown with their icons.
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
