/*
 * Builds a dialog that holds one VTextEdit, adding it to the main layout before the accept and
 * cancel buttons.
 */
#include "vcdlgtexteditor.h"
#include "vtextedit.h"
#include <QVBoxLayout>

VCDlgTextEditor::VCDlgTextEditor(QString const &szTitulo, QWidget *pParent)
    : VCDialog(szTitulo, pParent, QStringLiteral("DlgTexEdit")), m_pEditor(new VTextEdit(this))
{
    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pEditor);
    AddBotonesAceptarCancelar();
    resize(620, 420);
    LoadSettings();
}
