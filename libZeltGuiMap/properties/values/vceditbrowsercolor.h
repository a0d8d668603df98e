#pragma once
#include "model/values/vccolor.h"
#include "model/values/vcgestorpaletas.h"
#include "shell/browsers/vlineeditbrowser.h"

// Field for a colour, which its button shows. Emits editingFinished when the user has chosen another colour.
class VCEditBrowserColor : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserColor(QWidget *pParent = nullptr, QColor color = QColor());

    void SetColor(VCColor const &color);
    VCColor const &GetColor() const { return m_color; }
    void onPressBrowser() override;

    VCGestorPaletas m_paletas;                               // palettes offered in the dialog

signals:
    void colorSelected(VCColor const &color);                // after each dialog, even if the colour stays the same

private:
    VCColor m_color;
};
