#pragma once
#include "vlineeditbrowser.h"
#include <QFont>

// A font, shown by its description. There is no signal for a new font: callers read it when they save.
class VCEditBrowserFont : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserFont(QWidget *pParent = nullptr);

    void setFont(QFont const &fuente);
    QFont getFont() const { return m_fuente; }
    void onPressBrowser() override;

private:
    QFont m_fuente;
};
