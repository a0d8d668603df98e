/*
 * Lets the image editor work directly on the picture stored in a drawing, or on a copy if the
 * drawing isn't editable. SetSoloLectura() first sets the editor's mode, then calls Reset(), which
 * chooses the picture. Changes on the undo stack just set a flag, which hideEvent() turns into one
 * notice.
 */
#include "vcmapdibujoeditview.h"
#include "catalogue/graphics/dibujo.h"
#include "vcimageeditor.h"
#include "vcimageeditordeshacer.h"
#include "vcimageeditorscrollarea.h"
#include <QApplication>
#include <QClipboard>
#include <QMimeData>
#include <QTimer>

VCMapDibujoEditView::VCMapDibujoEditView(VCMapObjeto *pDibujo, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pDibujo, pParent, flags), m_pEditor(new VCImageEditor(this))
{
    setCentralWidget(m_pEditor);
    setFocusProxy(m_pEditor);
    m_pEditor->CedeTeclasDeEdicion();
    m_pEditor->m_pMapObjeto = pDibujo;
    // Undo and redo emit this signal too, so they also count as changes to announce.
    connect(GetUndoStack(), &QUndoStack::indexChanged, this, [this] { m_bPorAnunciar = true; });
    // Ends in Reset(), which gives the editor its first picture.
    SetSoloLectura(false);
}

QUndoStack *VCMapDibujoEditView::GetUndoStack() const
{
    return m_pEditor->m_pScrollArea->GetCanvas()->GetDeshacer()->GetPila();
}

void VCMapDibujoEditView::Reset()
{
    if (!m_pMapObjeto)
        return;
    auto *pImagen = static_cast<VCImagen *>(m_pMapObjeto->GetDataPropiedad(FilaDibujo::Imagen));
    if (!EsEditable()) {
        // A new copy at each call, as the drawing may have changed since the last one.
        m_pEditor->SetImagenInterna(new VCImagen(*pImagen));
    } else if (pImagen != m_pEditor->GetImagen()) {
        m_pEditor->SetImagenExterna(pImagen);
    } else {                                             // not SetImagenExterna(): a picture that was cut stays empty
        m_pEditor->m_pScrollArea->GetCanvas()->UpdateImagen();
        m_pEditor->UpdateUserInterface();
    }
}

void VCMapDibujoEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    // True if the editor is in the wrong mode: read-only while the drawing is editable, or the
    // reverse. Otherwise its mode is left alone.
    if (m_pEditor->m_pScrollArea->GetCanvas()->EsSoloLectura() == EsEditable())
        m_pEditor->SetSoloLectura(!EsEditable());
    Reset();
}

void VCMapDibujoEditView::Cortar() { m_pEditor->OnCortar(); }
void VCMapDibujoEditView::Copiar() const { m_pEditor->OnCopiar(); }
void VCMapDibujoEditView::Pegar(bool) { m_pEditor->OnPegar(); }
bool VCMapDibujoEditView::IsCopiarEnabled() const { return true; }

bool VCMapDibujoEditView::IsPegarEnabled() const
{
    QMimeData const *pDatos = QApplication::clipboard()->mimeData();
    return pDatos && pDatos->hasImage();
}

// Notifies the other views of changes when this view is hidden, not at every stroke. Does so later, as the
// view may be closing during another notice.
void VCMapDibujoEditView::hideEvent(QHideEvent *pEvento)
{
    VCMapObjetoEditView::hideEvent(pEvento);
    if (!std::exchange(m_bPorAnunciar, false) || !m_pMapObjeto)
        return;
    // The drawing is the timer's context object, so Qt drops the call if the drawing is deleted
    // first. The lambda must not use the view, which may be gone by then; hence nullptr.
    QTimer::singleShot(0, m_pMapObjeto.Get(), [pDibujo = m_pMapObjeto.Get()] {
        NotificaModificado(nullptr, pDibujo, FilaDibujo::Imagen, VCMapObjeto::NingunaComun);
    });
}
