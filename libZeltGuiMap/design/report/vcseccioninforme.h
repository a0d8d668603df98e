#pragma once
#include "design/canvas/vccontenedorcontroles.h"

// A section of a report at its real size, on white paper.
class VCSeccionInforme : public VCContenedorControles
{
    Q_OBJECT
public:
    explicit VCSeccionInforme(QWidget *pParent);

    void SetMapObjetoContenedor(VCMapObjeto *pSeccion) override;
    QIcon GetIconoControl(int nTipo, ESubtipoControl eSubtipo) const override;
    QSize GetSizeMinimo() const override;                // wide enough for the controls of all sections
    QSize sizeHint() const override;

protected:
    VCCtrlBase *CreaControl(VCMapObjeto *pControl) override;
    VCMapObjeto *NewMapControl(int nTipo, ESubtipoControl eSubtipo) override;
    QList<VCMapObjeto *> NewMapControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos) override;
    void SetAncho(int nAncho) override;
    void SetAlto(int nAlto) override;
};
