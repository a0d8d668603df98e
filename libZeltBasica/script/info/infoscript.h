#pragma once
#include "services/memoria.h"
#include <QObject>
#include <QThread>
#include <atomic>

// Shared functions of the information objects, through which scripts read boxes, map objects, files and solutions. An
// information object is created when it is first needed, and deleted together with the object that it describes. If there
// is nothing to describe, functions return Nulo(), an information object with empty values.

// Returns pModelo as the parent of a new object. Null outside the GUI thread, or if pModelo belongs to another thread:
// QObject parents can't be set across threads.
inline QObject *PadreDeInfo(QObject const *pModelo)
{
    return pModelo && isGuiThread() && pModelo->thread() == QThread::currentThread() ? const_cast<QObject *>(pModelo) : nullptr;
}

// Creates the object for Nulo(). It has a parent, because QML deletes objects without one.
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

// Returns the information object of pModelo, and creates it if necessary. hueco: where its pointer is stored. Two threads
// that call this at once get the same object.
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
