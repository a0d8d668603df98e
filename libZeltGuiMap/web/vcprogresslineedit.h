#pragma once
#include <QLineEdit>

// A line with a bar of progress behind its text, while nobody types in it.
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
