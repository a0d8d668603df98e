#pragma once
#include "shell/vcsettings.h"

class QMainWindow;

// Keeps where a main window stood and how its toolbars and docks were arranged.
class VCSettingsMainWindow : public VCSettings
{
public:
    enum EFlags : unsigned short { ePosicion = 1, eSize = 2, eEstado = 4, eTodo = 7 };

    explicit VCSettingsMainWindow(QString const &szGrupo);

    bool GetMaximized() const;
    // False when something that the flags ask for was never stored; the rest is applied all the same.
    bool LoadSettings(QMainWindow *pVentana, unsigned short nFlags, bool bMostrarMaximizada) const;
    void SaveSettings(QMainWindow const *pVentana, unsigned short nFlags);
};
