#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vctreemodel.h"

// The commands of instructions, in groups or in one list. Commands that aren't allowed at the given instruction's place are
// disabled. Qt::EditRole returns the number of a command.
class VCComandosModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum EModo { eArbol, eLista };
    enum ETag { eGrupo, eComando };

    explicit VCComandosModel(VCMapObjeto *pInstruccion, QObject *pParent = nullptr);

    int GetModo() const { return m_nModo; }
    void SetModo(int nModo);
    QModelIndex GetIndexComando(int nComando) const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;

private:
    VCObjetoVivo m_pInstruccion;
    int m_nModo = eArbol;
};
