#pragma once
#include "columnasorden.h"
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vcmodel.h"
#include "shell/windows/vcview.h"

class QItemSelection;

// The sub-objects of one kind in an object, in their physical order if the kind has one, else by
// identifier. Sends notices before and after it moves or deletes them; others make the undo steps from
// these. Changes nothing in a box that may not be changed.
class VCOrdenFisicoModel : public VCModel, public VCView
{
    Q_OBJECT
public:
    explicit VCOrdenFisicoModel(QObject *pParent = nullptr);

    void SetMapObjeto(VCMapObjeto *pMapObjeto, EMITipoMapObjeto eTipo);
    VCMapObjeto *GetMapObjeto() const { return m_pMapObjeto; }
    EMITipoMapObjeto GetTipo() const { return m_eTipo; }
    std::vector<VCColumnaOrden> const &GetColumnas() const { return m_aColumnas; }
    QList<VCMapObjeto *> const *GetSublista() const;         // null if there is no order that can be changed

    void PonAlDia();                                         // resets the model if rows have changed without a notice
    QModelIndex GetIndex(VCMapObjeto const *pSubobjeto) const;
    VCMapObjeto *GetSubobjeto(QModelIndex const &index) const { return GetSubobjeto(index.row()); }

    // Rows that would leave the list stay. The new rows of the others are added to seleccion.
    void DesplazaSubobjetosEnLista(QList<QModelIndex> const &indices, int nDesplazamiento, QItemSelection &seleccion);
    bool DeleteSubobjetosEnLista(QList<QModelIndex> const &indices);     // false: none of them may be deleted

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
    QList<VCMapObjeto *> m_filasAvisadas;                    // rows that the views know; only for comparisons
};

// The entries of a menu or a toolbar. Qt::UserRole returns their identifiers.
class VCOrdenFisicoLanzadoresActionModel : public VCOrdenFisicoModel
{
    Q_OBJECT
public:
    explicit VCOrdenFisicoLanzadoresActionModel(QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
};
