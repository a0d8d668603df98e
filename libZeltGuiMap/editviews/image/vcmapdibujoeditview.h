#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class VCImageEditor;

// The image editor on the picture that a drawing stores; on a copy while it may not be changed. Its history is the editor's.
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
