#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "shell/itemviews/vctreemodel.h"
#include "vcfiltrosubobjetos.h"

class VCFormula;

// A table, its fields, and under every link the fields it leads to. The tree may be endless: never expand all of it.
class VCCamposTreeModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ENodo { eNodoTabla, eNodoCampo, eNodoNombreEstatica, eNodoIconoEstatica, eNodoNinguno };

    explicit VCCamposTreeModel(QObject *pParent = nullptr);

    // The masks are those of VCFiltroSubObjetos. Gives the table's node.
    QModelIndex setMapTabla(VCMapObjeto const *pTabla, bool bExpandirPunteros = true, bool bNinguno = false, unsigned int nFiltrosON = 0,
                            unsigned int nFiltrosOFF = 0, unsigned int nEstilosON = 0, unsigned int nEstilosOFF = 0);
    QModelIndex GetIndexTabla() const;                       // invalid without a table

    VCMapObjeto const *getMapObjeto(QModelIndex const &index) const;
    VCMapObjeto *getMapObjeto(QModelIndex const &index);
    // PUNTERO.CAMPO; as a formula, #PUNTERO.CAMPO or ##EXTENSION.CAMPO.
    QByteArray getIdCampo(QModelIndex const &index, bool bComoFormula) const;
    bool GetIndexFromFormula(VCFormula const &formula, QModelIndex &hallado, QModelIndex const &desde = QModelIndex()) const;

    bool EsPunteroValido(VCMapObjeto const *pCampo) const;   // shown whatever the masks say, for what lies behind it
    bool EsNodoPermitidoPorFiltros(VCMapObjeto const *pCampo) const { return m_filtro.Admite(pCampo); }

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;     // Qt::UserRole: the formula

    // Further tables beside the first one, index for index; filled before setMapTabla.
    QList<VCIdentificadorPrimario> m_aIdsExtensiones;
    QList<VCMapObjeto *> m_aTablasExtensiones;

private:
    void CargaRaiz() const;
    void CargaEnlace(VCTreeItem *pItem) const;
    void CargaCampos(VCTreeItem *pItem, VCMapObjeto const *pTabla) const;
    int GetExtension(QModelIndex const &index) const;        // negative for any other node
    QVariant GetIcono(QModelIndex const &index) const;
    QVariant GetTexto(QModelIndex const &index) const;

    VCMapObjeto const *m_pMapTabla = nullptr;
    bool m_bExpandirPunteros = true;
    bool m_bNinguno = false;
    VCFiltroSubObjetos m_filtro;
};
