#pragma once
#include "controls/vcpvcontrollistpro.h"

class VCDragComboBox;

// A combo box with the records of a list. The shown entry is the current record.
class VCPVControlComboBox : public VCPVControlListPro
{
    Q_OBJECT
public:
    explicit VCPVControlComboBox(QWidget *pParent = nullptr);
    ~VCPVControlComboBox() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCFicha *GetFichaAtPoint(QPoint const &) override;                   // always the record of the shown entry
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
