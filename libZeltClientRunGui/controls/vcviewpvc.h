#pragma once
#include "shell/vcviewdezazodaz.h"

class VCPVControl;

// Base of the views that contain a control with data.
class VCViewPVC : public VCViewDezAzodaz
{
    Q_OBJECT
public:
    using VCViewDezAzodaz::VCViewDezAzodaz;

    virtual VCPVControl *GetPVControl() = 0;
    void Create_JS_VMdiView() override;
    void SetStyleHints() override;                        // sub-windows: the title bar buttons that its map object allows

public slots:
    QObject *root();                                      // the control's root object for scripts

protected:
    void focusInEvent(QFocusEvent *pEvento) override;
};

// A view around any widget.
class VCViewDezAzodazGenerico : public VCViewDezAzodaz
{
    Q_OBJECT
public:
    using VCViewDezAzodaz::VCViewDezAzodaz;

    void InitWidget(QWidget *pWidget) { setCentralWidget(pWidget); }
    VCProcesador *GetProcesadorActivo() override { return nullptr; }
    VCProcesador *GetProcesadorInterno() override { return nullptr; }
    void Create_JS_VMdiView() override;
};
