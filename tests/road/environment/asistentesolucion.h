#pragma once
#include "wizards/solution/vcnuevasolucionwizard.h"
#include <QPushButton>
#include <QTest>

// Fills in the solution wizard with keys: a data project and an application that inherits it. The names must be ASCII.
inline void RellenaNuevaSolucion(QWidget *pDialogo, QString const &szSolucion, QString const &szDatos, QString const &szAplicacion)
{
    auto *pAsistente = qobject_cast<VCNuevaSolucionWizard *>(pDialogo);
    QVERIFY(pAsistente);
    QTest::keyClicks(pAsistente->focusWidget(), szSolucion + '\r');
    QTest::keyClick(pAsistente->focusWidget(), Qt::Key_End);
    QTest::keyClick(pAsistente->focusWidget(), Qt::Key_Return);
    QTest::keyClicks(pAsistente->focusWidget(), szAplicacion + '\t');
    QTest::keyClicks(pAsistente->focusWidget(), szDatos + '\r');
    while (pAsistente->botonNext->isEnabled())
        pAsistente->botonNext->click();
    QVERIFY(pAsistente->botonFin->isEnabled());
    pAsistente->botonFin->click();
}
