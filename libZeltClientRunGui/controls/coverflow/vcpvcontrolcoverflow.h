#pragma once
#include "controls/vcpvcontrollistpro.h"

class VCCoverFlow;

// Shows the records of a list as a row of pictures: either a picture field, or the record in a form.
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
