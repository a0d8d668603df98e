#pragma once
#include <QApplication>
#include <QDialog>
#include <QPushButton>
#include <functional>
#include <thread>

// Does something on the GUI thread after a delay, as a user may while the program waits
// for a server. Timers don't run then.
struct DuranteLaEspera
{
    DuranteLaEspera(int nMilisegundos, std::function<void()> const &haz)
        : hilo([=] {
            std::this_thread::sleep_for(std::chrono::milliseconds(nMilisegundos));
            QMetaObject::invokeMethod(qApp, haz, Qt::QueuedConnection);
        })
    {
    }
    ~DuranteLaEspera() { hilo.join(); }
    std::thread hilo;
};

// Returns the dialog that the program shows during a long wait for a server, or null.
inline QDialog *AvisoDeEspera()
{
    for (QWidget *pVentana : QApplication::topLevelWidgets()) {
        if (pVentana->objectName() == QLatin1String("esperaServidor") && pVentana->isVisible())
            return static_cast<QDialog *>(pVentana);
    }
    return nullptr;
}

inline void CancelaLaEspera()
{
    if (QDialog *pAviso = AvisoDeEspera())
        pAviso->findChild<QPushButton *>()->click();
}
