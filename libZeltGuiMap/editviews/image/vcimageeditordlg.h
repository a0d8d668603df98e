#pragma once
#include "model/values/vcimagen.h"
#include "shell/windows/vcdialog.h"
#include "vcimageeditor.h"

// The image editor over a copy of a picture.
class VCImageEditorDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VCImageEditorDlg(QWidget *pParent);

    void SetImage(QImage const &imagen);                 // an empty one becomes a transparent square
    QImage &GetImage() { return m_imagen.GetImage(); }
    bool IsImagenModified() const;                       // not after undoing all

    void reject() override;                              // asks, when something was drawn

    VCImageEditor m_editor;

private:
    VCImagen m_imagen;
};
