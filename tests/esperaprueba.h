#pragma once
#include <QApplication>
#include <QDialog>
#include <QPushButton>
#include <functional>
#include <thread>

// Something that the user does while the program waits for a server: timers don't run then.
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

// The notice of a wait that lasts; null when there is none.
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
