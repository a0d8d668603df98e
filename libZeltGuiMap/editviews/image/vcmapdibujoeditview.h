#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class VCImageEditor;

// The image editor for the picture of a drawing (dibujo), or for a copy of it while the drawing may not be changed.
// GetUndoStack() returns the undo stack of the image editor.
class VCMapDibujoEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapDibujoEditView(VCMapObjeto *pDibujo, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    QUndoStack *GetUndoStack() const override;
    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

    void Cortar() override;
    void Copiar() const override;
    void Pegar(bool) override;
    bool IsCopiarEnabled() const override;
    bool IsPegarEnabled() const override;

protected:
    void hideEvent(QHideEvent *pEvento) override;

private:
    VCImageEditor *m_pEditor;
    bool m_bPorAnunciar = false;
};
