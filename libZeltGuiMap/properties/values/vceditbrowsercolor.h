#pragma once
#include "model/values/vccolor.h"
#include "model/values/vcgestorpaletas.h"
#include "shell/browsers/vlineeditbrowser.h"

// A colour, shown on its button. editingFinished tells of a new one.
class VCEditBrowserColor : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserColor(QWidget *pParent = nullptr, QColor color = QColor());

    void SetColor(VCColor const &color);
    VCColor const &GetColor() const { return m_color; }
    void onPressBrowser() override;

    VCGestorPaletas m_paletas;                               // offered in the dialog

signals:
    void colorSelected(VCColor const &color);                // after every dialog, also when it is the same

private:
    VCColor m_color;
};
