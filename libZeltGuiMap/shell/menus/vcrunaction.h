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

// For a button that runs the action: a double click runs it once, unless people press that command several times in a row.
void EscuchaUnClic(QWidget *pBoton, VCMapObjeto const *pAction);
void EscuchaUnClic(QWidget *pBoton);                     // whatever it runs
