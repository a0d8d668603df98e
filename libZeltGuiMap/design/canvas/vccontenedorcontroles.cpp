/*
 * Keeps the widgets for the children of one map object, and records the designer's changes to them
 * for undo. m_controles owns the controls, and each one is made by MuestraControl(). AbrePaso()
 * prepares an undo step, AnotaCambio() puts it on the stack when something is about to change, and
 * CierraPaso() ends it. Code that changes the map within a step must call AnotaCambio() first.
 */
#include "vccontenedorcontroles.h"
#include "browse/pickers/filasselector.h"
#include "design/trackers/geometriadiseno.h"
#include "editviews/base/vcundocommandmo.h"
#include "vcctrlbase.h"
#include <QAbstractButton>
#include <QGroupBox>
#include <QPaintEvent>
#include <QPainter>
#include <QRegularExpression>
#include <QTabBar>

VCContenedorControles::VCContenedorControles(EMITipoMapObjeto eTipoControles, EModo eModo, QWidget *pParent)
    : QWidget(pParent), m_eModo(eModo), m_eTipoControles(eTipoControles)
{
    setBackgroundRole(QPalette::Window);
    setAutoFillBackground(true);
}

VCContenedorControles::~VCContenedorControles()
{
    // Runs before QWidget's destructor deletes the child widgets, so the controls go while their
    // widgets still exist.
    DeleteAllControles();
}

void VCContenedorControles::SetColorFondo(QColor const &color)
{
    QPalette paleta = palette();
    paleta.setBrush(backgroundRole(), color);
    setPalette(paleta);
}

void VCContenedorControles::SetGridEnabled(bool bGrid)
{
    m_bGrid = bGrid;
    update();
}

void VCContenedorControles::paintEvent(QPaintEvent *pEvento)
{
    if (!m_pMapObjeto || !m_bGrid)
        return;
    // A transparent tile with one black pixel in its corner, repeated by the brush, gives a dot at
    // every grid step. The pattern starts at the widget's origin and not at the exposed area, so
    // partial repaints fit together.
    QImage celda(GeometriaDiseno::PasoGrid, GeometriaDiseno::PasoGrid, QImage::Format_ARGB32_Premultiplied);
    celda.fill(Qt::transparent);
    celda.setPixelColor(0, 0, Qt::black);
    QPainter(this).fillRect(pEvento->rect(), QBrush(celda));
}

// --- Controls ----------------------------------------------------------------------------------------------------------

// Disables keyboard input for a control in the designer: the focus, and Alt letters, which the window's menus need.
static void QuitaTeclado(QWidget *pWidget)
{
    // Finds an ampersand that marks a letter, and keeps the pairs that stand for a real one.
    // "&Ver" becomes "Ver", "&&&Ver" becomes "&&Ver", and "A&&B" stays the same.
    static const QRegularExpression letra(QStringLiteral("(?<!&)((?:&&)*)&(?!&)"));
    const auto sinLetra = [](QString szTexto) { return szTexto.replace(letra, QStringLiteral("\\1")); };
    pWidget->setFocusPolicy(Qt::NoFocus);
    if (auto *pBoton = qobject_cast<QAbstractButton *>(pWidget)) {
        // Qt sets this shortcut whenever the button's text is set, so it must be cleared after the
        // text is in place. Group boxes and tabs lose the mark in their text instead.
        pBoton->setShortcut(QKeySequence());
    } else if (auto *pGrupo = qobject_cast<QGroupBox *>(pWidget)) {
        pGrupo->setTitle(sinLetra(pGrupo->title()));
    } else if (auto *pTabs = qobject_cast<QTabBar *>(pWidget)) {
        for (int i = 0; i < pTabs->count(); i++)
            pTabs->setTabText(i, sinLetra(pTabs->tabText(i)));
    }
    for (QObject *pHijo : pWidget->children()) {
        if (pHijo->isWidgetType())
            QuitaTeclado(static_cast<QWidget *>(pHijo));
    }
}

VCCtrlBase *VCContenedorControles::MuestraControl(VCMapObjeto *pObjeto)
{
    VCCtrlBase *pControl = CreaControl(pObjeto);
    // Must come before QuitaTeclado(), which works on the texts that the widget has at that
    // moment.
    pControl->MapControlToWidget();
    QWidget *pWidget = pControl->GetWidget();
    if (m_eModo == eDiseno)
        QuitaTeclado(pWidget);
    // Qt doesn't show a child that is added to a visible parent by itself. If the container is
    // still hidden, the child appears together with it.
    if (pWidget && isVisible())
        pWidget->show();
    return pControl;
}

void VCContenedorControles::CreaControles()
{
    for (VCMapObjeto const *pControl : FilasSelector::Hijos(m_pMapObjeto, m_eTipoControles))
        m_controles.append(MuestraControl(const_cast<VCMapObjeto *>(pControl)));
}

VCCtrlBase *VCContenedorControles::RenuevaControl(VCCtrlBase *pControl)
{
    VCCtrlBase *pNuevo = MuestraControl(pControl->GetMapObjeto());
    // The new widget goes directly below the old one, so it has the same place in the stack once
    // the old one is gone. The list keeps its order too. The caller must use the returned control,
    // because the old one is deleted.
    pNuevo->GetWidget()->stackUnder(pControl->GetWidget());
    m_controles[m_controles.indexOf(pControl)] = pNuevo;
    delete pControl;
    return pNuevo;
}

void VCContenedorControles::DeleteControl(VCCtrlBase *pControl)
{
    m_controles.removeOne(pControl);
    delete pControl;
}

void VCContenedorControles::DeleteAllControles()
{
    // Empties the list before deleting, so that nothing called meanwhile finds a deleted control
    // in it.
    qDeleteAll(std::exchange(m_controles, {}));
}

QSize VCContenedorControles::CalculaSizeMin() const
{
    QSize size(12, 12);
    for (VCCtrlBase const *pControl : m_controles) {
        // A widget at (100, 20) of 50 x 30 needs 150 x 50.
        if (QWidget const *pWidget = pControl->GetWidget())
            size = size.expandedTo(QSize(pWidget->x() + pWidget->width(), pWidget->y() + pWidget->height()));
    }
    return size;
}

// --- Changes -----------------------------------------------------------------------------------------------------------

void VCContenedorControles::AbrePaso(QUndoCommand *pPaso)
{
    // Also deletes an earlier step that never reached the stack.
    m_pPaso.reset(pPaso);
}

void VCContenedorControles::AbrePaso(QString const &szTexto)
{
    AbrePaso(new VCUndoCommandMO(m_pMapObjeto, szTexto));
}

// Adds the open step to the undo stack, before its first change. The step also contains later changes, because it
// saves the new state only when it is undone.
void VCContenedorControles::AnotaCambio()
{
    if (m_pPaso)
        m_pUndoStack->push(m_pPaso.release());
}

void VCContenedorControles::CierraPaso()
{
    // Does nothing to a step that is on the stack. One without changes is deleted here and leaves
    // no trace in the undo list.
    m_pPaso.reset();
    OnControlesChanged();
}

VCCtrlBase *VCContenedorControles::CreaNewControl(QRect rect, int nTipo, ESubtipoControl eSubtipo)
{
    using GeometriaDiseno::LadoMinimo;
    AnotaCambio();
    VCCtrlBase *pControl = MuestraControl(NewMapControl(nTipo, eSubtipo));
    // A click without dragging gives a tiny rectangle. If either side is too short, both are
    // replaced by the suggested size, and the position stays.
    if (rect.width() < LadoMinimo || rect.height() < LadoMinimo)
        rect.setSize(pControl->GetSizeHint().expandedTo(QSize(LadoMinimo, LadoMinimo)));
    pControl->SetX(rect.x());
    pControl->SetY(rect.y());
    pControl->SetAncho(rect.width());
    pControl->SetAlto(rect.height());
    pControl->GetWidget()->setGeometry(rect);
    m_controles.append(pControl);
    return pControl;
}

QList<VCCtrlBase *> VCContenedorControles::CreaControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos)
{
    QList<VCCtrlBase *> nuevos;
    for (VCMapObjeto *pControl : NewMapControlesDeCampo(punto, baFormula, juntos)) {
        AnotaCambio();
        nuevos.append(MuestraControl(pControl));
    }
    m_controles += nuevos;
    return nuevos;
}

void VCContenedorControles::Redimensiona(QSize const &nuevo)
{
    AnotaCambio();
    // Each side is stored only if it differs from the current size, so resize() must come last.
    if (nuevo.width() != width())
        SetAncho(nuevo.width());
    if (nuevo.height() != height())
        SetAlto(nuevo.height());
    resize(nuevo);
}
