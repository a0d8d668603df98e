#pragma once
#include "model/emitipomapobjeto.h"
#include "model/values/vcidentificadorprimario.h"
#include "vcdlgelegirfila.h"

class VCMapObjeto;
class VCSubObjetosModel;

// Dialog to choose a sub-object of a given kind.
class VCDlgSubObjetos : public VCDlgElegirFila
{
    Q_OBJECT
public:
    // For the masks see VCFiltroSubObjetos. nColumnas is a VCSubObjetosModel::EColumnas.
    VCDlgSubObjetos(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo, unsigned int nFiltrosON, unsigned int nFiltrosOFF,
                    unsigned int nEstilosON, unsigned int nEstilosOFF, int nColumnas, QWidget *pParent = nullptr);

    void SetTitulo(QString const &szTitulo, bool bConNombrePadre);

    VCIdentificadorPrimario m_idSubObjeto;                   // set when accepted

public slots:
    void OnSubObjetoSelected(QModelIndex const &index);

private:
    void Elige(QModelIndex const &index) override { OnSubObjetoSelected(index); }
    VCSubObjetosModel *GetModel() const;

    VCMapObjeto const *m_pPadre;
};
