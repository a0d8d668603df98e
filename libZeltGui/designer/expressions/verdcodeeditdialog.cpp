/*
 * Runs a modal editor for one text: edit() fills a dialog on the stack and hands the text back
 * only if the user accepted.
 */
#include "verdcodeeditdialog.h"
#include "designer/verdbinding.h"
#include "ui_verdcodeeditdialog.h"

VERDCodeEditDialog::VERDCodeEditDialog(QWidget *parent) : QDialog(parent), ui(new Ui::VERDCodeEditDialog)
{
    ui->setupUi(this);
    ui->codeEdit->installHighlighter();
}

VERDCodeEditDialog::~VERDCodeEditDialog() = default;

std::optional<QString> VERDCodeEditDialog::edit(QWidget *parent, QString const &text)
{
    VERDCodeEditDialog dialog(parent);
    dialog.setCodeText(text);
    // An accepted empty text is still a value, so the caller can tell clearing from cancelling.
    if (dialog.exec() != Accepted)
        return std::nullopt;
    return dialog.codeText();
}

void VERDCodeEditDialog::setCodeText(QString const &text)
{
    ui->codeEdit->setPlainText(text);
}

QString VERDCodeEditDialog::codeText() const
{
    return VERDBinding::shown(ui->codeEdit).toString();
}
