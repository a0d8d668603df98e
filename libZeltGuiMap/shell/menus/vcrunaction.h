#pragma once
#include "model/punteromapobjeto.h"
#include <QAction>

// QAction for an action of the application, in menus and toolbars. data() contains the map object. When processes enable,
// disable, show or hide that object, the QAction follows.
class VCRunAction : public QAction
{
    Q_OBJECT
public:
    VCRunAction(VCMapObjeto const *pAction, QObject *pParent);

public slots:
    void onSignalRun(int nSignal);
};

// For a button that runs an action: a double click runs it only once, except for commands that users repeat quickly.
void EscuchaUnClic(QWidget *pBoton, VCMapObjeto const *pAction);
void EscuchaUnClic(QWidget *pBoton);                     // for any other button
