#pragma once
#include "vcveradizodlgmodificador.h"

class VCVERadizoDatasourceControl;

// Adapts the item-model page of the data source dialog: replaces its fields with the application's control.
class VCVERadizoDataSourceDlgModificador : public VCVERadizoDlgModificador
{
    Q_OBJECT
public:
    VCVERadizoDataSourceDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo);

public slots:
    void onContenidoChanged(QString const &szIdModelo, QString const &szPadre);
    void onMapperCurrentIndexChanged(int nFila);

private:
    QString GetTexto(QString const &szWidget) const;
    void SigueAlPadre(bool bConPadre);

    VCVERadizoDatasourceControl *m_pControl = nullptr;
    QDataWidgetMapper *m_pMapper;
};
