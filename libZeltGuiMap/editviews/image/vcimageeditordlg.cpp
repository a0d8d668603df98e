/*
 * Gives the editor a picture that belongs to the dialog, so that GetImage() returns the result of
 * the drawing.
 */
#include "vcimageeditordlg.h"
#include "vcimageeditorscrollarea.h"
#include <QMessageBox>
#include <QVBoxLayout>

VCImageEditorDlg::VCImageEditorDlg(QWidget *pParent) : VCDialog(tr("Editor de imágenes"), pParent)
{
    AseguraMainLayout();
    m_pMainLayout->addWidget(&m_editor, 1);
    AddBotonesAceptarCancelar();
    addActions(m_editor.actions());                      // their shortcuts also work while a button has the focus
    resize(sizeHint().expandedTo({760, 520}));
    m_editor.setFocus();
}

void VCImageEditorDlg::SetImage(QImage const &imagen)
{
    m_imagen.SetImage(imagen);
    m_editor.SetImagenExterna(&m_imagen);
}

bool VCImageEditorDlg::IsImagenModified() const
{
    return m_editor.m_pScrollArea->IsImagenModified();
}

void VCImageEditorDlg::reject()
{
    // An unchanged picture closes without a question. Cancel is the default button, so pressing
    // Enter at the question keeps the dialog open.
    if (!IsImagenModified()
        || QMessageBox::warning(this, windowTitle(), tr("Se perderá lo que ha dibujado."), QMessageBox::Discard | QMessageBox::Cancel,
                                QMessageBox::Cancel) == QMessageBox::Discard)
        VCDialog::reject();
}
