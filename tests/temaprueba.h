#pragma once
#include <QApplication>
#include <QPalette>

// While an object of this class exists, the application has the colours of a dark desktop theme.
struct TemaOscuro
{
    TemaOscuro()
    {
        QPalette oscura(QColor(49, 54, 59));
        oscura.setColor(QPalette::Base, QColor(35, 38, 41));
        QApplication::setPalette(oscura);
    }
    ~TemaOscuro() { QApplication::setPalette(m_anterior); }

    const QPalette m_anterior = QApplication::palette();
};

inline bool SeLee(QColor const &tinta, QColor const &fondo)
{
    return qAbs(qGray(tinta.rgb()) - qGray(fondo.rgb())) > 80;
}
