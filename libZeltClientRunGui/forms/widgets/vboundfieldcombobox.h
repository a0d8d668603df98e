#pragma once
#include "registrosenlazados.h"
#include "vcombobox.h"

// Combo box for a pointer field. Offers all records of the linked table.
class VBoundFieldComboBox : public VComboBox, public VCRegistrosEnlazados
{
    Q_OBJECT
public:
    explicit VBoundFieldComboBox(QWidget *pParent = nullptr) : VComboBox(pParent) { setModel(&m_modelo); }
    ~VBoundFieldComboBox() override;

private:
    int GetFila() const override { return currentIndex(); }
    void PonFila(int nFila) override { setCurrentIndex(nFila); }
};
