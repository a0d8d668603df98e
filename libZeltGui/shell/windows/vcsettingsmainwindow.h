#pragma once
#include "shell/vcsettings.h"

class QMainWindow;

// Stores the position and size of a main window, and the arrangement of its toolbars and docks.
class VCSettingsMainWindow : public VCSettings
{
public:
    enum EFlags : unsigned short { ePosicion = 1, eSize = 2, eEstado = 4, eTodo = 7 };

    explicit VCSettingsMainWindow(QString const &szGrupo);

    bool GetMaximized() const;
    // False: something that the flags name was never stored. The rest is applied all the same.
    bool LoadSettings(QMainWindow *pVentana, unsigned short nFlags, bool bMostrarMaximizada) const;
    void SaveSettings(QMainWindow const *pVentana, unsigned short nFlags);
};
