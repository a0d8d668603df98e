#pragma once
#include <QWidget>

class QListWidget;
class VCCamposTreeModel;
class VCMapObjeto;
class VCTreeView;

// Page to choose the columns of a grid: the fields of a table and its masters, and the chosen fields.
class VCNuevaRejillaCamposPage : public QWidget
{
    Q_OBJECT
public:
    VCNuevaRejillaCamposPage(VCMapObjeto const *pTabla, QWidget *pParent);   // pTabla may be null

    VCMapObjeto const *GetMapObjetoCampo(int nLugar) const;                  // null if out of range
    void ModificaMapInfo(VCMapObjeto *pRejilla) const;    // replaces all columns of the grid

public slots:
    void AddSelectedItem();
    void DelSelectedItem();
    void AddAllItems();
    void DelAllItems();

private:
    void Anade(QModelIndex const &index);
    QModelIndex GetVisible(QModelIndex const &index) const;
    void Mueve(int nLugares);

    QListWidget *m_pElegidos;
    VCTreeView *m_pArbol;
    VCCamposTreeModel *m_pCampos;
};
