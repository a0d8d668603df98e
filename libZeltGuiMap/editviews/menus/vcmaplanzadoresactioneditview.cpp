/*
 * Shows a live preview of a menu or a toolbar in the upper part of a splitter and the editor for
 * its entries below. The constructor picks the preview by the kind of object: a button that opens
 * the menu, or a toolbar. Reset() refills both the editor and the preview. It runs after a change
 * made in the editor, which is first announced to other views, and after notices about actions or
 * menus that the editor merely offers.
 */
#include "vcmaplanzadoresactioneditview.h"
#include "vcmaplanzadoresactioneditor.h"
#include "vcmenu.h"
#include <QPushButton>
#include <QSplitter>

VCMapLanzadoresActionEditView::VCMapLanzadoresActionEditView(VCMapObjeto *pObjeto, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pObjeto, pParent, flags)
    , m_pEditor(new VCMapLanzadoresActionEditor(pObjeto, m_pUndoStack))
{
    auto *pPartes = new QSplitter(Qt::Vertical);
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Menu) {
        m_pBotonMenu = new QPushButton(pPartes);
        m_pMenu = new VCMenu(m_pBotonMenu);
        m_pBotonMenu->setMenu(m_pMenu);
        m_pBotonMenu->setStyleSheet(
            QStringLiteral("QPushButton { text-align: left; padding-left: 10px; padding-top: 6px; padding-bottom: 6px;}"));
    } else {
        m_pToolbar = new VCMapToolbar(pPartes);
        m_pToolbar->setAutoFillBackground(true);
    }
    // The editor is the second part, as the preview joined the splitter when it was created with
    // pPartes as its parent. The stretch factor below relies on this: index 1 gets the extra
    // height.
    pPartes->addWidget(m_pEditor);
    pPartes->setStretchFactor(1, 1);
    setCentralWidget(pPartes);
    setFocusProxy(m_pEditor);
    connect(m_pEditor, &VCMapLanzadoresActionEditor::SeleccionChanged, this, &VCMapObjetoEditView::onMapObjetoSelectChange);
    connect(m_pEditor, &VCMapLanzadoresActionEditor::MapObjetoModified, this, [this] {
        NotificaUpdate(this, eHintOrdenFisico, m_pMapObjeto.Get());
        Reset();
    });
    Reset();
}

void VCMapLanzadoresActionEditView::Reset()
{
    if (!m_pMapObjeto)
        return;
    m_pEditor->FillActions();
    if (m_pToolbar) {
        m_pToolbar->SetMapToolbar(m_pMapObjeto);
        return;
    }
    m_pMenu->SetMapMenu(m_pMapObjeto);
    m_pBotonMenu->setIcon(m_pMenu->icon());
    m_pBotonMenu->setText(m_pMenu->title());
    // Must follow setText(), which derives a shortcut from a mnemonic: "&File" would give Alt+F
    // again.
    m_pBotonMenu->setShortcut(QKeySequence());            // its Alt key may be that of a menu of the window
}

void VCMapLanzadoresActionEditView::SelectMapObjeto(VCMapObjeto *pObjeto) { m_pEditor->SelectMapObjeto(pObjeto); }

void VCMapLanzadoresActionEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    m_pEditor->SetSoloLectura(bSoloLectura);
}

// True if the object only appears in the list of available ones. For objects that the menu or
// toolbar contains, the base class calls Reset().
bool VCMapLanzadoresActionEditView::EsDelCatalogo(VCMapObjeto const *pObjeto) const
{
    return pObjeto && (pObjeto->GetTipo() == EMITipoMapObjeto::Action || pObjeto->GetTipo() == EMITipoMapObjeto::Menu) && !LeToca(pObjeto);
}

void VCMapLanzadoresActionEditView::OnUpdateViewMOInsertado(VCMapObjeto const *pObjeto)
{
    VCMapObjetoEditView::OnUpdateViewMOInsertado(pObjeto);
    if (EsDelCatalogo(pObjeto))
        Reset();
}

void VCMapLanzadoresActionEditView::OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    VCMapObjetoEditView::OnUpdateViewMOModificado(pObjeto, nFila, eComun);
    if (EsDelCatalogo(pObjeto))
        Reset();
}

void VCMapLanzadoresActionEditView::OnUpdateViewMOPreBorrado(VCMapObjeto const *pObjeto)
{
    // Has to be found out before the deletion, while the object can still be examined. The |=
    // keeps a true left by an earlier object.
    m_bResetTrasBorrado |= EsDelCatalogo(pObjeto);
    VCMapObjetoEditView::OnUpdateViewMOPreBorrado(pObjeto);
}

// pContenedor is null after a deletion or an undo in the project: the available actions and menus may have changed.
void VCMapLanzadoresActionEditView::OnUpdateViewMOBorrado(VCMapObjeto const *pContenedor)
{
    m_bResetTrasBorrado |= !pContenedor;
    VCMapObjetoEditView::OnUpdateViewMOBorrado(pContenedor);
}
