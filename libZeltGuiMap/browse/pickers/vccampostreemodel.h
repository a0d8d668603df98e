#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "shell/itemviews/vctreemodel.h"
#include "vcfiltrosubobjetos.h"

class VCFormula;

// A table and its fields. Below each link: the fields of the table it leads to. Links may
// form a circle, so never expand the whole tree.
class VCCamposTreeModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ENodo { eNodoTabla, eNodoCampo, eNodoNombreEstatica, eNodoIconoEstatica, eNodoNinguno };

    explicit VCCamposTreeModel(QObject *pParent = nullptr);

    // For the masks see VCFiltroSubObjetos. Returns the table's row.
    QModelIndex setMapTabla(VCMapObjeto const *pTabla, bool bExpandirPunteros = true, bool bNinguno = false, unsigned int nFiltrosON = 0,
                            unsigned int nFiltrosOFF = 0, unsigned int nEstilosON = 0, unsigned int nEstilosOFF = 0);
    QModelIndex GetIndexTabla() const;                       // invalid without a table

    VCMapObjeto const *getMapObjeto(QModelIndex const &index) const;
    VCMapObjeto *getMapObjeto(QModelIndex const &index);
    // Returns the path to a field: PUNTERO.CAMPO, or as a formula #PUNTERO.CAMPO or ##EXTENSION.CAMPO.
    QByteArray getIdCampo(QModelIndex const &index, bool bComoFormula) const;
    bool GetIndexFromFormula(VCFormula const &formula, QModelIndex &hallado, QModelIndex const &desde = QModelIndex()) const;

    // True: the field is a link that is shown despite the masks, so that users can reach the fields behind it.
    bool EsPunteroValido(VCMapObjeto const *pCampo) const;
    bool EsNodoPermitidoPorFiltros(VCMapObjeto const *pCampo) const { return m_filtro.Admite(pCampo); }

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;     // Qt::UserRole: the formula

    // Other tables beside the first one, and their identifiers in the same order. Fill both lists before setMapTabla().
    QList<VCIdentificadorPrimario> m_aIdsExtensiones;
    QList<VCMapObjeto *> m_aTablasExtensiones;

private:
    void CargaRaiz() const;
    void CargaEnlace(VCTreeItem *pItem) const;
    void CargaCampos(VCTreeItem *pItem, VCMapObjeto const *pTabla) const;
    int GetExtension(QModelIndex const &index) const;        // place in m_aTablasExtensiones; negative: another node
    QVariant GetIcono(QModelIndex const &index) const;
    QVariant GetTexto(QModelIndex const &index) const;

    VCMapObjeto const *m_pMapTabla = nullptr;
    bool m_bExpandirPunteros = true;
    bool m_bNinguno = false;
    VCFiltroSubObjetos m_filtro;
};
