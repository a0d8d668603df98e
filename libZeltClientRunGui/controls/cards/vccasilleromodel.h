#pragma once
#include "controls/models/vccampolista.h"
#include "vcmodelodecasillas.h"

class VCMainSucursalRunData;

// Model of cards that show an object field of their records: a picture or a text. The tool tip is the record's name.
class VCCasilleroModel : public VCModeloDeCasillas
{
    Q_OBJECT
public:
    using VCModeloDeCasillas::VCModeloDeCasillas;

    // Take ownership of the list. Can be called again.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCIdentificadorPrimario const &idCampo,
              VCTabladir *pTabladir, int nColumnas);
    void Init(VCProcesadorListaClient *pLista, VCIdentificadorPrimario const &idCampo, int nColumnas);
    VCMapObjeto const *GetMapCampo() const { return m_campo.GetCampo(); }    // null if the table doesn't have the field

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;

signals:
    void resizeRow(int nRow);                             // a card of this row has got its content

private:
    QVariant GetContenido(QModelIndex const &index) const;

    VCCampoLista m_campo;
};
