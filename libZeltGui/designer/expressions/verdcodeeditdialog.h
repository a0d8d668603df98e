#pragma once
#include <QDialog>
#include <memory>
#include <optional>

namespace Ui { class VERDCodeEditDialog; }

// Edits a text that is too long for a line edit.
class VERDCodeEditDialog : public QDialog
{
    Q_OBJECT
public:
    explicit VERDCodeEditDialog(QWidget *parent = nullptr);
    ~VERDCodeEditDialog() override;

    static std::optional<QString> edit(QWidget *parent, QString const &text);      // std::nullopt if cancelled

    void setCodeText(QString const &text);
    QString codeText() const;

private:
    std::unique_ptr<Ui::VERDCodeEditDialog> ui;
};
