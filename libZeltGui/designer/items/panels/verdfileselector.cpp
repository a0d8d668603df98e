/*
 * Ties a line edit to a file dialog. A click runs selectFile(), which starts from the present name
 * and writes the chosen one into the edit. The edit holds the name itself, and a change of its
 * text, typed or set, goes on as fileNameChanged().
 */
#include "verdfileselector.h"
#include <QAbstractButton>
#include <QFileDialog>
#include <QLineEdit>

VERDFileSelector::VERDFileSelector(QWidget *parent, QLineEdit *edit, QAbstractButton *button)
    : QObject(parent), m_edit(edit), m_parent(parent)
{
    connect(button, &QAbstractButton::clicked, this, &VERDFileSelector::selectFile);
    connect(edit, &QLineEdit::textChanged, this, &VERDFileSelector::slotFileNameChanged);
}

void VERDFileSelector::setEditMode(EditMode mode)
{
    m_edit->setReadOnly(mode == ReadOnly);
}

void VERDFileSelector::setFileName(QString const &name)
{
    m_edit->setText(name);
}

QString VERDFileSelector::fileName() const
{
    return m_edit->text();
}

void VERDFileSelector::selectFile()
{
    QString name;
    if (m_selectMode == SaveFile)
        name = QFileDialog::getSaveFileName(m_parent, m_description, fileName(), m_fileTypes);
    else if (m_selectMode == OpenFile)
        name = QFileDialog::getOpenFileName(m_parent, m_description, fileName(), m_fileTypes);
    // The dialogs return an empty string when cancelled, and the old name then stays.
    if (!name.isEmpty())
        setFileName(name);
}
