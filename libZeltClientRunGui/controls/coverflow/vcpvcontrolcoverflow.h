#pragma once
#include "controls/vcpvcontrollistpro.h"

class VCCoverFlow;

// The records of a list as a row of pictures: a field of each, or each as a form shows it.
class VCPVControlCoverFlow : public VCPVControlListPro
{
    Q_OBJECT
public:
    explicit VCPVControlCoverFlow(QWidget *pParent = nullptr);

    bool Init(VCProcesadorListaClient *pProcesador) override;
    QWidget *GetWidgetMain() override;
    void SetCurrentPundir(unsigned int nPosicion) override;
    void RemoveTabladir(VCTabladir *pTabladir) override;

public slots:
    bool isTitleVisible() const;
    void setTitleVisible(bool bVisible);

protected:
    int GetFilaActual() const override;

private:
    void onSelectChanged();
    void onItemActivated(int nIndex);

    VCCoverFlow *m_pVista;
};
