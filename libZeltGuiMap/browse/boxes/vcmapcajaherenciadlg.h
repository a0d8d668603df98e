#pragma once
#include "browse/pickers/vcdlgelegirfila.h"

class VCMapCaja;
class VCMapCajaHerenciaModel;
class VCProyectoCarpeta;

// Dialog to choose a box or a folder from a VCMapCajaHerenciaModel.
class VCMapCajaHerenciaDlg : public VCDlgElegirFila
{
    Q_OBJECT
public:
    VCMapCajaHerenciaDlg(VCMapCaja const *pCaja, bool bSoloDirecta, bool bConCarpetas, QWidget *pParent);
    VCMapCajaHerenciaDlg(int nModo, VCMapCaja const *pCaja, QWidget *pParent);

    void accept() override;                              // without a current row both results are null

    VCMapCaja *m_pCajaSelect = nullptr;
    VCProyectoCarpeta *m_pCarpetaSelect = nullptr;       // null if the user chose a box

public slots:
    void OnItemSelected(QModelIndex const &index);

private:
    VCMapCajaHerenciaModel *GetModel() const;
    void Init(VCMapCaja const *pCaja);
    void SetInfoSelect(QModelIndex const &index);
    void Elige(QModelIndex const &index) override { OnItemSelected(index); }
};
