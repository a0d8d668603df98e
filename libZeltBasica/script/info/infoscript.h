#pragma once
#include "services/memoria.h"
#include <QObject>
#include <QThread>
#include <atomic>

// What the information objects share. Each shows one object of the model, read-only, and is made when first asked for and
// deleted by that object. Nothing fails: what finds nothing gives the Nulo() of its class, which answers empty values.

// Qt's tree of objects may only be changed from its own thread.
inline QObject *PadreDeInfo(QObject const *pModelo)
{
    return pModelo && isGuiThread() && pModelo->thread() == QThread::currentThread() ? const_cast<QObject *>(pModelo) : nullptr;
}

// With a parent, for QML deletes what it is given without one.
template <typename Info>
Info *InfoNula()
{
    static QObject padre;
    static Info *const pNula = [] {
        Info *pInfo = new Info(nullptr);
        pInfo->setParent(&padre);
        return pInfo;
    }();
    return pNula;
}

// Of two threads that ask at once, both get the same.
template <typename Info, typename Modelo>
Info *InfoDe(Modelo const *pModelo, std::atomic<QObject *> &hueco)
{
    QObject *pInfo = hueco.load(std::memory_order_acquire);
    if (!pInfo) {
        QObject *pNueva = new Info(pModelo);
        pNueva->moveToThread(pModelo->thread());
        if (hueco.compare_exchange_strong(pInfo, pNueva, std::memory_order_acq_rel))
            pInfo = pNueva;
        else
            delete pNueva;
    }
    if (QObject *pPadre = PadreDeInfo(pModelo))
        pInfo->setParent(pPadre);
    return static_cast<Info *>(pInfo);
}
