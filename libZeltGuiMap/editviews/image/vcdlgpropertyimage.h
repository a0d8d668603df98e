#pragma once
#include "shell/windows/vcdialog.h"

class VCImagen;
class VCPropertyImageModel;

// Shows size and format of a picture. The user can change them.
class VCDlgPropertyImage : public VCDialog
{
    Q_OBJECT
public:
    VCDlgPropertyImage(VCImagen *pImagen, QWidget *pParent, bool bSoloLectura);

    bool IsModified() const;
    // Applies the size and format that were entered. A new size crops or extends the picture at its right and bottom. If it
    // needs too much memory, the picture becomes empty.
    void AplicaPropiedades();

private:
    VCImagen *m_pImagen;
    VCPropertyImageModel *m_pModel;
};
