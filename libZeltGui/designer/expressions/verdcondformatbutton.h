#pragma once
#include <QPushButton>

// Contains the code of an item's conditional format. A click opens the editor for it.
class VERDCondFormatButton : public QPushButton
{
    Q_OBJECT
    Q_PROPERTY(QString conditionalFormatCode READ conditionalFormatCode WRITE setConditionalFormatCode USER true)
public:
    explicit VERDCondFormatButton(QWidget *parent = nullptr);

    QString conditionalFormatCode() const { return m_code; }
    void setConditionalFormatCode(QString const &code) { m_code = code; }

public slots:
    void editCondFormatCode();

private:
    QString m_code;
};
