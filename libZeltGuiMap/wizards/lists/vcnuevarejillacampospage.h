#pragma once
#include <QWidget>

class QListWidget;
class VCCamposTreeModel;
class VCMapObjeto;
class VCTreeView;

// The fields of a table and of its masters, and those of them that are to be a grid's columns.
class VCNuevaRejillaCamposPage : public QWidget
{
    Q_OBJECT
public:
    VCNuevaRejillaCamposPage(VCMapObjeto const *pTabla, QWidget *pParent);   // the table may be null

    VCMapObjeto const *GetMapObjetoCampo(int nLugar) const;                  // null out of range
    void ModificaMapInfo(VCMapObjeto *pRejilla) const;    // its columns are made anew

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
