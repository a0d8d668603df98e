#pragma once
#include "vcdlgelegirfila.h"

class VCListaMapObjetosModel;
class VCMapObjeto;

// Dialog to choose one of the given objects.
class VCListaMapObjetosDlg : public VCDlgElegirFila
{
    Q_OBJECT
public:
    explicit VCListaMapObjetosDlg(QList<VCMapObjeto const *> const &objetos, QWidget *pParent = nullptr);

    VCListaMapObjetosModel *GetModel() const;

    VCMapObjeto const *m_pMapObjeto = nullptr;               // set when accepted

public slots:
    void OnObjetoSelected(QModelIndex const &index);

private:
    void Elige(QModelIndex const &index) override { OnObjetoSelected(index); }
};
