/*
 * Lets a test open a map object in the design view of a running environment, edit it through
 * commands, mouse events and dropped fields, and read the outcome from the view. m_p must hold a
 * started environment before Abre is called, and Abre must come before the methods that use
 * m_pVista. Points are given in the coordinates of the widget concerned and are converted to
 * window coordinates before an event is sent. Commands, drags and drops end with Calma, so pending
 * events are handled before the test looks at the result; plain clicks don't.
 */
#pragma once
#include "browse/pickers/filasselector.h"
#include "catalogue/forms/control.h"
#include "design/trackers/vctrackercontenedor.h"
#include "design/views/vcmapdisenoeditview.h"
#include "entornoabierto.h"
#include <QDropEvent>
#include <QMimeData>
#include <QTreeView>
#include <QUndoStack>

// Operates the designer of a form or a report (informe). Mouse events are sent to the window, as real ones are.
struct DisenoPrueba
{
    using T = EMITipoMapObjeto;
    using K = EMITipoControl;

    // The object must open in a VCMapDisenoEditView: for another kind of view the cast in
    // m_p->Abre gives null, and the result is used at once.
    VCMapObjeto *Abre(T eTipo, char const *pszID)
    {
        m_pVista = m_p->Abre<VCMapDisenoEditView>(eTipo, pszID);
        return m_pVista->GetMapObjeto();
    }
    VCTrackerContenedor *Lienzo() const { return m_pVista->GetTrackerActivo(); }
    // With three commands pushed and one undone this is 2, although the stack still holds three.
    int Pasos() const { return m_pVista->GetUndoStack()->index(); }
    QList<VCMapObjeto *> Elegidos() const { return Lienzo()->GetMapObjetosSeleccionados(); }
    QRect Visto(VCMapObjeto const *pControl) const { return Lienzo()->BuscaFantasma(pControl)->GetRect(); }
    QList<VCMapObjeto const *> Controles() const { return FilasSelector::Hijos(m_pVista->GetMapObjeto(), T::Control); }
    // Returns the first control of this type whose content is this formula; null if there is none.
    static VCMapObjeto *Control(VCMapObjeto const *pFormulario, K eTipo, char const *pszContenido)
    {
        for (VCMapObjeto const *pControl : FilasSelector::Hijos(pFormulario, T::Control)) {
            if (GetTipoControl(pControl) == eTipo && GetFormulaContenidoControl(pControl).GetFormula() == pszContenido)
                return const_cast<VCMapObjeto *>(pControl);
        }
        return nullptr;
    }

    void Haz(QString const &szAccion) const
    {
        // A failed check leaves only this method; the calling test is marked as failed but runs
        // on.
        QVERIFY2(Accion(m_pVista, szAccion)->isEnabled(), qPrintable(szAccion));
        Accion(m_pVista, szAccion)->trigger();
        m_p->Calma();
    }
    static void Raton(QTest::MouseAction eAccion, QWidget *pWidget, QPoint const &punto, Qt::KeyboardModifiers teclas = {})
    {
        // A move changes no button, so it names none. The widget's window must have been shown, as
        // windowHandle() is null before.
        QTest::mouseEvent(eAccion, pWidget->window()->windowHandle(), eAccion == QTest::MouseMove ? Qt::NoButton : Qt::LeftButton, teclas,
                          pWidget->mapTo(pWidget->window(), punto));
    }
    void Clic(QPoint const &punto, Qt::KeyboardModifiers teclas = {}) const { Raton(QTest::MouseClick, Lienzo(), punto, teclas); }
    void Clic(VCMapObjeto const *pControl, Qt::KeyboardModifiers teclas = {}) const { Clic(Visto(pControl).center(), teclas); }
    void Arrastra(QPoint const &desde, QPoint const &delta) const { Arrastra(Lienzo(), desde, delta); }
    void Arrastra(QWidget *pWidget, QPoint const &desde, QPoint const &delta) const
    {
        QWidget *pVentana = pWidget->window();
        // Computed once, before the press, so the path stays fixed in the window even if the drag
        // moves pWidget itself.
        const QPoint inicio = pWidget->mapTo(pVentana, desde);
        Raton(QTest::MousePress, pVentana, inicio);
        // With delta (40, 10) the moves go to start + (20, 5) and start + (40, 10), and the
        // release happens where the last move ended.
        Raton(QTest::MouseMove, pVentana, inicio + delta / 2);
        Raton(QTest::MouseMove, pVentana, inicio + delta);
        Raton(QTest::MouseRelease, pVentana, inicio + delta);
        m_p->Calma();
    }

    // Makes the field's row in the dock "Campos" current.
    QTreeView *SenalaCampo(QString const &szCampo) const
    {
        auto *pArbol = m_p->EnDock<QTreeView>("Campos");
        m_p->Ventana().MuestraDock(pArbol);
        m_p->Calma();
        QAbstractItemModel const *pModel = pArbol->model();
        // Searches only the children of the first top-level row. Without a match, value(0) is an
        // invalid index, which leaves no current row; SueltaCampo then fails its flag check.
        pArbol->setCurrentIndex(pModel->match(pModel->index(0, 0, pModel->index(0, 0)), Qt::DisplayRole, szCampo, 1, Qt::MatchExactly).value(0));
        return pArbol;
    }
    // Simulates dragging a field from the dock "Campos" to pLienzo. Tests without a screen have no real drag and drop.
    void SueltaCampo(QString const &szCampo, VCTrackerContenedor *pLienzo, QPoint const &punto) const
    {
        QTreeView const *pArbol = SenalaCampo(szCampo);
        QVERIFY2(pArbol->currentIndex().flags() & Qt::ItemIsDragEnabled, qPrintable(szCampo));
        // The events only point to this data, so it must outlive both of them.
        const std::unique_ptr<QMimeData> pDatos(pArbol->model()->mimeData({pArbol->currentIndex()}));
        const QPoint enVentana = pLienzo->mapTo(pLienzo->window(), punto);
        QDragEnterEvent entra(enVentana, Qt::CopyAction, pDatos.get(), Qt::LeftButton, {});
        QDropEvent cae(enVentana, Qt::CopyAction, pDatos.get(), Qt::LeftButton, {});
        QCoreApplication::sendEvent(pLienzo->window()->windowHandle(), &entra);
        // As in a real drag, a target that refuses the enter event gets no drop.
        if (entra.isAccepted())
            QCoreApplication::sendEvent(pLienzo->window()->windowHandle(), &cae);
        m_p->Calma();
    }

    std::unique_ptr<EntornoAbierto> m_p;
    // Not owned; becomes null when the view is deleted.
    QPointer<VCMapDisenoEditView> m_pVista;
};
