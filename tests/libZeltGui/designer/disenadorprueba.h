/*
 * Gives tests a real designer window and a simulated mouse to work on it. Disenador writes a
 * report from a string to its temporary folder, opens it and finds sections and items in the
 * active document, so a report must be open before these are asked for. Raton finds the view that
 * shows a section and sends its events to the viewport, with scene positions converted at each
 * call.
 */
#pragma once
#include "designer/surface/verddesignarea.h"
#include "designer/surface/verddesignsection.h"
#include "designer/surface/verdsectionscene.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "dialogosprueba.h"
#include "report/definition/veradizodef.h"
#include "shell/vcsettings.h"
#include <QTemporaryDir>
#include <QUndoStack>

using Orden = VERDBaseWindow::Action;

// The designer's window, active, with a folder for its files. The settings are deleted with it.
class Disenador : public VERDMainWindow
{
public:
    Disenador()
    {
        showNormal();
        resize(1300, 900);
        activateWindow();
        // The test program is aborted here, because keyboard focus and shortcuts depend on an
        // active window.
        if (!QTest::qWaitForWindowActive(this))
            qFatal("the designer isn't active");
    }
    ~Disenador() override { VCSettings().clear(); }

    QString Senda(QString const &szNombre) const { return m_carpeta.filePath(szNombre); }

    // Writes a report file and opens it, maximized.
    VERDDocument *Abre(QString const &szXml, QString const &szNombre = "informe.vrz")
    {
        QFile fichero(Senda(szNombre));
        fichero.open(QIODevice::WriteOnly);
        fichero.write(szXml.toUtf8());
        // The text may still be in the buffer of QFile, so it has to be closed before the designer
        // reads it.
        fichero.close();
        open(fichero.fileName());
        if (activeDocument())
            activeDocument()->showMaximized();
        // Lets the maximized window get its final size before a test converts positions with it.
        QCoreApplication::processEvents();
        return activeDocument();
    }
    // Opens a report with one detail, 80 mm high, which contains these items.
    VERDDocument *AbreCon(QString const &szElementos, QString const &szOtrasBandas = QString())
    {
        return Abre("<VERadizo version='2.20.1' name='n' type='report'>" + szOtrasBandas
                    + "<details><detail id='D' height='80'><items>" + szElementos + "</items></detail></details></VERadizo>");
    }

    void Manda(Orden eOrden) { action(eOrden)->trigger(); }
    VERDSectionScene *Detalle() const { return static_cast<VERDSectionScene *>(activeDocument()->reportDef()->details().first()); }
    // Looks through all sections and returns the first item with this id, or null if there is
    // none.
    VERadizoItem *Elemento(QString const &szId) const
    {
        for (VERadizoSection *pSeccion : activeDocument()->reportDef()->sections()) {
            for (VERadizoItem *pElemento : pSeccion->itemsBottomToTop()) {
                if (pElemento->itemData()->id() == szId)
                    return pElemento;
            }
        }
        return nullptr;
    }

private:
    QTemporaryDir m_carpeta;
};

// Simulates the mouse on a section. Positions are pixels of its scene.
class Raton
{
public:
    explicit Raton(QGraphicsView *pArea) : m_pArea(pArea) { }
    explicit Raton(VERDSectionScene const *pEscena) : m_pArea(pEscena->document()->designSection(pEscena)->designArea()) { }

    QGraphicsView *Area() const { return m_pArea; }
    void Pulsa(QPointF const &punto, Qt::KeyboardModifiers teclas = {})
    {
        // A move without buttons comes first, so the view knows what is under the mouse before the
        // button goes down.
        Envia(punto, Qt::NoButton, teclas);
        QTest::mousePress(m_pArea->viewport(), Qt::LeftButton, teclas, m_pArea->mapFromScene(punto));
    }
    void Mueve(QPointF const &punto, Qt::KeyboardModifiers teclas = {}) { Envia(punto, Qt::LeftButton, teclas); }
    void Suelta(QPointF const &punto, Qt::KeyboardModifiers teclas = {})
    {
        QTest::mouseRelease(m_pArea->viewport(), Qt::LeftButton, teclas, m_pArea->mapFromScene(punto));
    }
    void Clic(QPointF const &punto, Qt::KeyboardModifiers teclas = {})
    {
        Pulsa(punto, teclas);
        Suelta(punto, teclas);
    }
    void Arrastra(QPointF const &desde, QPointF const &hasta, Qt::KeyboardModifiers teclas = {})
    {
        Pulsa(desde, teclas);
        // Goes through the middle, so the drag has a step on its way: from (10, 10) to (50, 30) it
        // passes (30, 20). Pending events are handled there, before the last move and the release.
        Mueve((desde + hasta) / 2, teclas);
        QCoreApplication::processEvents();
        Mueve(hasta, teclas);
        Suelta(hasta, teclas);
    }

private:
    // QTest::mouseMove can't pass buttons or modifiers, so the event is built here. sendEvent
    // returns after it has been handled, which is why it can live on the stack.
    void Envia(QPointF const &punto, Qt::MouseButtons botones, Qt::KeyboardModifiers teclas)
    {
        const QPoint local = m_pArea->mapFromScene(punto);
        QMouseEvent evento(QEvent::MouseMove, local, m_pArea->viewport()->mapToGlobal(local), Qt::NoButton, botones, teclas);
        QApplication::sendEvent(m_pArea->viewport(), &evento);
    }

    QGraphicsView *m_pArea;
};
