#pragma once
#include "model/punteromapobjeto.h"
#include <QAction>

// The entry that an action of the application has in menus and toolbars. Its data is the action, which processes
// enable, disable, show and hide.
class VCRunAction : public QAction
{
    Q_OBJECT
public:
    VCRunAction(VCMapObjeto const *pAction, QObject *pParent);

public slots:
    void onSignalRun(int nSignal);
};
