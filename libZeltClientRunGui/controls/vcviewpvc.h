#pragma once
#include "shell/vcviewdezazodaz.h"

class VCPVControl;

// Base of the views that show the data of a processor.
class VCViewPVC : public VCViewDezAzodaz
{
    Q_OBJECT
public:
    using VCViewDezAzodaz::VCViewDezAzodaz;

    virtual VCPVControl *GetPVControl() = 0;
    void Create_JS_VMdiView() override;
    void SetStyleHints() override;                        // the buttons that its object allows, when it stands in a sub-window

public slots:
    QObject *root();                                      // of its control, for scripts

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
