/*
 * Gathers changes into one save: changeOccurred() restarts m_reloj, so changes at 0, 2 and 4
 * seconds are saved at 7.
 */
#include "vcwebautosaver.h"
#include <QThread>

VCWebAutoSaver::VCWebAutoSaver(QObject *pParent) : QObject(pParent)
{
    m_reloj.setInterval(3000);
    connect(&m_reloj, &QTimer::timeout, this, &VCWebAutoSaver::saveIfNeccessary);
}

VCWebAutoSaver::~VCWebAutoSaver()
{
    if (m_desdePrimerCambio.isValid())
        qWarning("AutoSaver: still active when destroyed, changes not saved.");
}

void VCWebAutoSaver::changeOccurred()
{
    if (!m_desdePrimerCambio.isValid())
        m_desdePrimerCambio.start();
    if (m_desdePrimerCambio.hasExpired(15000))
        saveIfNeccessary();
    else if (thread()->eventDispatcher())                    // null while the program ends
        m_reloj.start();
}

void VCWebAutoSaver::saveIfNeccessary()
{
    if (!m_desdePrimerCambio.isValid())
        return;
    // The state is reset before save() runs, so a change reported during the save is counted as
    // new and saved later.
    m_reloj.stop();
    m_desdePrimerCambio.invalidate();
    if (!QMetaObject::invokeMethod(parent(), "save", Qt::DirectConnection))
        qWarning("AutoSaver: error invoking slot save() on parent");
}
