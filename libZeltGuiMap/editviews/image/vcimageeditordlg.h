#pragma once
#include "model/values/vcimagen.h"
#include "shell/windows/vcdialog.h"
#include "vcimageeditor.h"

// A dialog with the image editor. It edits a copy of the picture.
class VCImageEditorDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VCImageEditorDlg(QWidget *pParent);

    void SetImage(QImage const &imagen);                 // an empty picture becomes a transparent square
    QImage &GetImage() { return m_imagen.GetImage(); }
    bool IsImagenModified() const;                       // false after undoing everything

    void reject() override;                              // asks the user if the picture has changed

    VCImageEditor m_editor;

private:
    VCImagen m_imagen;
};
