/*
 * Lets the user choose a file or folder in a dialog and enters its path as if it had been typed.
 */
#include "vfilepatheditbrowser.h"
#include <QFileDialog>
#include <QIcon>

VFilePathEditBrowser::VFilePathEditBrowser(QWidget *pParent, bool bFocoEnBoton, bool bSoloCarpetas)
    : VLineEditBrowser(pParent, bFocoEnBoton), m_bSoloCarpetas(bSoloCarpetas)
{
    SetIcono(QIcon(":/Resources/tg_carpeta.png"));
}

void VFilePathEditBrowser::onPressBrowser()
{
    const QString szInicio = text().isEmpty() ? m_szCarpeta : text();
    // getOpenFileName() also writes the chosen filter to m_szFiltroElegido, so the next dialog
    // starts with it.
    const QString szElegida = m_bSoloCarpetas
        ? QFileDialog::getExistingDirectory(this, m_szTitulo, szInicio, QFileDialog::ShowDirsOnly)
        : QFileDialog::getOpenFileName(this, m_szTitulo, szInicio, m_szFiltro, &m_szFiltroElegido);
    // Empty after a cancelled dialog. The same path again must not mark the field as modified.
    if (szElegida.isEmpty() || szElegida == text())
        return;
    // insert() replaces the selection, here the whole old path.
    selectAll();
    insert(szElegida);                        // not setText(): limits of the field must apply
}
