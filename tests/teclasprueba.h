#pragma once
#include <QWindow>
#include <qpa/qwindowsysteminterface_p.h>

// Returns the timestamp for the next simulated input. The program measures pauses in typing by it, so each is later than the last.
inline ulong HoraDeEntrada(ulong nDespues = 1)
{
    static ulong nHora = 0;
    return nHora = qMax(nHora + nDespues, ulong(QWindowSystemInterfacePrivate::eventTime.elapsed()));
}

// Teclea() and Pulsa() simulate keys and clicks as they arrive from the window system: they wait in Qt's queue while the
// program is busy. The functions of QTest deliver them at once.
inline void Teclea(QWindow *pVentana, int nTecla, Qt::KeyboardModifiers modificadores = {}, QString const &szTexto = {}, bool bRepetida = false)
{
    using Sistema = QWindowSystemInterface;
    const bool bLetra = nTecla < 0x80 && !(modificadores & ~Qt::ShiftModifier);
    for (const QEvent::Type eTipo : {QEvent::KeyPress, QEvent::KeyRelease})
        Sistema::handleKeyEvent<Sistema::AsynchronousDelivery>(pVentana, HoraDeEntrada(), eTipo, nTecla, modificadores, bLetra ? QString(QChar(nTecla).toLower()) : szTexto, bRepetida);
}

// By default, the click comes a second after the last input: otherwise two clicks would be a double click.
inline void Pulsa(QWindow *pVentana, QPoint const &punto, int nVeces = 1, ulong nPausa = 1000)
{
    using Sistema = QWindowSystemInterface;
    const ulong nHora = HoraDeEntrada(nPausa);
    for (int n = 0; n < nVeces; n++) {
        for (const QEvent::Type eTipo : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease})
            Sistema::handleMouseEvent<Sistema::AsynchronousDelivery>(pVentana, nHora, punto, pVentana->mapToGlobal(punto),
                eTipo == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton, Qt::LeftButton, eTipo);
    }
}
