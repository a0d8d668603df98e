#pragma once
#include "vcdlgelegirfila.h"

class QCheckBox;
class VCCamposTreeModel;
class VCMapObjeto;

// Dialog to choose a field of a table, or one that its links lead to.
class VCDlgCamposTree : public VCDlgElegirFila
{
    Q_OBJECT
public:
    // From pTabla on, the arguments are those of VCCamposTreeModel::setMapTabla().
    VCDlgCamposTree(bool bConInvertirOrden, VCMapObjeto const *pTabla, bool bExpandirPunteros, bool bNinguno,
                    unsigned int nFiltrosON, unsigned int nFiltrosOFF, unsigned int nEstilosON, unsigned int nEstilosOFF,
                    QWidget *pParent = nullptr);

    void SetTitulo(QString const &szTitulo, bool bConNombreTabla);

    QString m_szIdCampo;                                     // PUNTERO.CAMPO; set when accepted, as is the next one
    bool m_bInvertirOrden = false;

public slots:
    void OnCampoSelected(QModelIndex const &index);

private:
    void Elige(QModelIndex const &index) override { OnCampoSelected(index); }
    VCCamposTreeModel *GetModel() const;

    VCMapObjeto const *m_pMapTabla;
    QCheckBox *m_pInvertirOrden = nullptr;
};
