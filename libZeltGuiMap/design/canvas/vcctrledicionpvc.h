#pragma once
#include <QFrame>

class VCMapObjeto;

// Stands for a data view: the grid or the form that it will hold, or else the name of that object.
class VCCtrlEdicionPVC : public QFrame
{
public:
    explicit VCCtrlEdicionPVC(QWidget *pParent);

    void Init(VCMapObjeto const *pControl);
    QSize sizeHint() const override { return m_pMostrado ? m_pMostrado->sizeHint() : QFrame::sizeHint(); }

private:
    QWidget *CreaRejilla(VCMapObjeto const *pRejilla);
    QWidget *CreaRotulo(VCMapObjeto const *pControl, VCMapObjeto const *pObjeto);

    QWidget *m_pMostrado = nullptr;                      // a child
};
