#pragma once
#include "columnasorden.h"
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vcmodel.h"
#include "shell/windows/vcview.h"

class QItemSelection;

// The sub-objects of one kind of one object, in their physical order or else by identifier, with the columns of that kind.
// It moves and deletes them between notices, from which others make the undo steps; nothing in a box that may not be changed.
class VCOrdenFisicoModel : public VCModel, public VCView
{
    Q_OBJECT
public:
    explicit VCOrdenFisicoModel(QObject *pParent = nullptr);

    void SetMapObjeto(VCMapObjeto *pMapObjeto, EMITipoMapObjeto eTipo);
    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }
    EMITipoMapObjeto GetTipo() const { return m_eTipo; }
    std::vector<VCColumnaOrden> const &GetColumnas() const { return m_aColumnas; }
    QList<VCMapObjeto *> const *GetSublista() const;         // null where there is no order to change

    void PonAlDia();                                         // editors make and move sub-objects without a notice
    QModelIndex GetIndex(VCMapObjeto const *pSubobjeto) const;
    VCMapObjeto *GetSubobjeto(QModelIndex const &index) const { return GetSubobjeto(index.row()); }

    // A row that would leave the list stays. The new rows of the others are added to the selection.
    void DesplazaSubobjetosEnLista(QList<QModelIndex> const &indices, int nDesplazamiento, QItemSelection &seleccion);
    bool DeleteSubobjetosEnLista(QList<QModelIndex> const &indices);     // false: there was none that may be deleted

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

private:
    QList<VCMapObjeto *> GetFilas() const;
    VCMapObjeto *GetSubobjeto(int nFila) const;
    void Borra(VCMapObjeto *pSubobjeto);
    void Reinicia() { SetMapObjeto(m_pMapObjeto, m_eTipo); }

    VCObjetoVivo m_pMapObjeto;
    EMITipoMapObjeto m_eTipo = EMITipoMapObjeto::Ninguno;
    std::vector<VCColumnaOrden> m_aColumnas;
    QList<VCMapObjeto *> m_filasAvisadas;                    // as views know them, only to compare: the rows are read from the object
};

// The entries of a menu or a toolbar; Qt::UserRole gives their identifiers.
class VCOrdenFisicoLanzadoresActionModel : public VCOrdenFisicoModel
{
    Q_OBJECT
public:
    explicit VCOrdenFisicoLanzadoresActionModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
};
