#pragma once
#include <QKeyEvent>
#include <QLineEdit>
#include <QTimeEdit>
#include <QWheelEvent>

class VTimeEdit : public QTimeEdit
{
    Q_OBJECT
public:
    explicit VTimeEdit(QWidget *pParent = nullptr) : QTimeEdit(pParent) { setFocusPolicy(Qt::StrongFocus); }
    explicit VTimeEdit(QTime const &hora, QWidget *pParent = nullptr) : QTimeEdit(hora, pParent)
    {
        setFocusPolicy(Qt::StrongFocus);      // Qt's own takes the focus, and so the value, with the wheel
    }

protected:
    void keyPressEvent(QKeyEvent *pEvento) override
    {
        const QString szTexto = pEvento->text();
        if (!szTexto.isEmpty() && szTexto.at(0).isDigit() && lineEdit()->hasSelectedText() && lineEdit()->selectedText() == lineEdit()->text())
            setSelectedSection(sectionAt(0));                // Qt refuses a digit in the place of everything
        QTimeEdit::keyPressEvent(pEvento);
    }
    void wheelEvent(QWheelEvent *pEvento) override
    {
        if (hasFocus())
            QTimeEdit::wheelEvent(pEvento);
        else
            pEvento->ignore();
    }
};
