#pragma once
#include "vcdlgelegirfila.h"

class VCListaMapObjetosModel;
class VCMapObjeto;

// Asks for one of some objects.
class VCListaMapObjetosDlg : public VCDlgElegirFila
{
    Q_OBJECT
public:
    explicit VCListaMapObjetosDlg(QList<VCMapObjeto const *> const &objetos, QWidget *pParent = nullptr);

    VCListaMapObjetosModel *GetModel() const;

    VCMapObjeto const *m_pMapObjeto = nullptr;               // set by accepting

public slots:
    void OnObjetoSelected(QModelIndex const &index);

private:
    void Elige(QModelIndex const &index) override { OnObjetoSelected(index); }
};
