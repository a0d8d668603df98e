#pragma once
#include "shell/windows/vcdialog.h"

class VCImagen;
class VCPropertyImageModel;

// Shows a picture's size and format, and takes others.
class VCDlgPropertyImage : public VCDialog
{
    Q_OBJECT
public:
    VCDlgPropertyImage(VCImagen *pImagen, QWidget *pParent, bool bSoloLectura);

    bool IsModified() const;
    // Cuts or extends it from its top left corner, and converts it. One too large for the memory ends up empty.
    void AplicaPropiedades();

private:
    VCImagen *m_pImagen;
    VCPropertyImageModel *m_pModel;
};
