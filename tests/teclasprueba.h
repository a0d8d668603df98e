#pragma once
#include <QWindow>
#include <qpa/qwindowsysteminterface_p.h>

// Of the next input: the program puts them in order by it.
inline ulong HoraDeEntrada(ulong nDespues = 1)
{
    static ulong nHora = 0;
    return nHora = qMax(nHora + nDespues, ulong(QWindowSystemInterfacePrivate::eventTime.elapsed()));
}

// A user's keys and clicks, as they come from a screen. Those of QTest reach the window at once, whatever the program does.
inline void Teclea(QWindow *pVentana, int nTecla, Qt::KeyboardModifiers modificadores = {}, QString const &szTexto = {}, bool bRepetida = false)
{
    using Sistema = QWindowSystemInterface;
    const bool bLetra = nTecla < 0x80 && !(modificadores & ~Qt::ShiftModifier);
    for (const QEvent::Type eTipo : {QEvent::KeyPress, QEvent::KeyRelease})
        Sistema::handleKeyEvent<Sistema::AsynchronousDelivery>(pVentana, HoraDeEntrada(), eTipo, nTecla, modificadores, bLetra ? QString(QChar(nTecla).toLower()) : szTexto, bRepetida);
}

inline void Pulsa(QWindow *pVentana, QPoint const &punto, int nVeces = 1)
{
    using Sistema = QWindowSystemInterface;
    const ulong nHora = HoraDeEntrada(1000);              // or it would be the second half of a double click
    for (int n = 0; n < nVeces; n++) {
        for (const QEvent::Type eTipo : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease})
            Sistema::handleMouseEvent<Sistema::AsynchronousDelivery>(pVentana, nHora, punto, pVentana->mapToGlobal(punto),
                eTipo == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton, Qt::LeftButton, eTipo);
    }
}
