#pragma once
#include "controls/models/vccampolista.h"
#include "vcmodelodecasillas.h"

class VCMainSucursalRunData;

// Cards that show one object field of their records: a picture or a text, with the record's name as tool tip.
class VCCasilleroModel : public VCModeloDeCasillas
{
    Q_OBJECT
public:
    using VCModeloDeCasillas::VCModeloDeCasillas;

    // Both take over the list they are given, and may be called again.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCIdentificadorPrimario const &idCampo,
              VCTabladir *pTabladir, int nColumnas);
    void Init(VCProcesadorListaClient *pLista, VCIdentificadorPrimario const &idCampo, int nColumnas);
    VCMapObjeto const *GetMapCampo() const { return m_campo.GetCampo(); }    // null when the table lacks it

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;

signals:
    void resizeRow(int nRow);                             // it has got a content

private:
    QVariant GetContenido(QModelIndex const &index) const;

    VCCampoLista m_campo;
};
