#pragma once
#include "model/values/vccolor.h"
#include "model/values/vcgestorpaletas.h"
#include <QPushButton>

class VCPaletaWidget;

// Button that shows a colour and lets the user choose another one, from the list of its
// owner or, without a list, in the colour dialog.
class VCBotonColor : public QPushButton
{
    Q_OBJECT
public:
    explicit VCBotonColor(QWidget *pParent = nullptr, QList<QColor> *pColores = nullptr, bool bFlecha = false);

    void setColorList(QList<QColor> *pColores);              // not owned; may be null
    void setColor(VCColor const &color);
    VCColor const &getColor() const { return m_color; }
    void setShowFlecha(bool bFlecha);
    void selectColor();

    VCGestorPaletas m_paletas;                               // palettes offered in the dialog

signals:
    void colorSelected(VCColor const &color);                // also if the colour stays the same

public slots:
    void onColorSelected(VCColor const &color);

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    VCColor m_color;
    bool m_bFlecha;
    VCPaletaWidget *m_pRejilla = nullptr;                    // child; null without a list of colours
};
