#pragma once
#include <QLineEdit>

// A line edit with a progress bar behind its text. The bar is hidden while the line has the focus.
class VCProgressLineEdit : public QLineEdit
{
    Q_OBJECT
public:
    using QLineEdit::QLineEdit;

    void SetProgreso(int nPorcentaje);                       // 0: no bar

protected:
    void paintEvent(QPaintEvent *pEvent) override;

private:
    int m_nProgreso = 0;
};
