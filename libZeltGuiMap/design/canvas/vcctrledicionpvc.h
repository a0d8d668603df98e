#pragma once
#include <QFrame>

class VCMapObjeto;

// Placeholder for a data view. Shows the grid or form that the view will contain, or else the name of its object.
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
