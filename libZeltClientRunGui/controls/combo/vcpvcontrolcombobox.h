#pragma once
#include "controls/vcpvcontrollistpro.h"

class VCDragComboBox;

// The records of a list in a drop-down box; the entry it shows is the current one.
class VCPVControlComboBox : public VCPVControlListPro
{
    Q_OBJECT
public:
    explicit VCPVControlComboBox(QWidget *pParent = nullptr);
    ~VCPVControlComboBox() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCFicha *GetFichaAtPoint(QPoint const &) override;                   // of the entry it shows
    QWidget *GetWidgetMain() override;
    void SetCurrentPundir(unsigned int nPosicion) override;

public slots:
    void showPopup();
    void hidePopup();

protected:
    int GetFilaActual() const override;

private:
    void onSelectChanged(int nFila);
    void onItemActivated();

    VCDragComboBox *m_pCombo;
};
