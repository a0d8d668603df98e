/*
 * Fills a tool bar with the controls for moving through numbered pages that the flags ask for.
 * Buttons, slider and number field all lead to GotoPagina(), which stores the page, refreshes the
 * controls and emits numPaginaChanged(); SetPaginaActual() and SetTotalPaginas() do it without the
 * signal. Init() builds the parts anew, and a part that isn't wanted stays null, so the refreshing
 * methods test the pointers. Pages count from 1, and an empty set has page 0.
 */
#include "vcpaginadortoolbar.h"
#include <QAction>
#include <QIntValidator>
#include <QLabel>
#include <QLineEdit>
#include <QSignalBlocker>
#include <QSlider>
#include <limits>

// The widgets count in int: 3000000000 becomes 2147483647 and not a negative number.
static int AEntero(unsigned int nPagina)
{
    return int(qMin(nPagina, unsigned(std::numeric_limits<int>::max())));
}

namespace {
// Replaces an invalid number by that of the current page.
struct ValidadorDePagina : QIntValidator
{
    ValidadorDePagina(VCPaginadorToolbar const &barra, QObject *pParent) : QIntValidator(pParent), barra(barra) {}
    // QLineEdit calls this if the input isn't acceptable when Enter is pressed or the focus
    // leaves: on page 7 an empty field becomes "7".
    void fixup(QString &szNumero) const override { szNumero = QString::number(barra.GetPaginaActual()); }

    VCPaginadorToolbar const &barra;
};
}

VCPaginadorToolbar::VCPaginadorToolbar(unsigned int nTotal, QWidget *pParent, unsigned int nActual, unsigned int nFlags)
    : QToolBar(pParent), labelInicial(tr("Registro:")), labelFinal(tr("de")), paginaActual(nTotal ? nActual : 0),
      totalPaginas(nTotal), flags(nFlags)
{
    connect(this, &QToolBar::orientationChanged, this, &VCPaginadorToolbar::onCambioOrientacionToolbar);
    Init();
}

void VCPaginadorToolbar::AddEspacio()
{
    // An empty label serves as a gap.
    addWidget(new QLabel);
}

QAction *VCPaginadorToolbar::AddBoton(QString const &szIcono, QKeySequence const &teclas,
                                      void (VCPaginadorToolbar::*slot)())
{
    QAction *pAction = addAction(QIcon(QStringLiteral(":/Resources/%1.png").arg(szIcono)), QString());
    pAction->setShortcut(teclas);
    // The keys work while the focus is in this bar, so several bars in one window don't compete
    // for them.
    pAction->setShortcutContext(Qt::WidgetWithChildrenShortcut);
    connect(pAction, &QAction::triggered, this, slot);
    return pAction;
}

void VCPaginadorToolbar::Init()
{
    // Deletes the old parts later: a signal of one of them may have led here.
    const QList<QAction *> antiguas = actions();
    // Takes the actions out of the bar without deleting them, hence the list made before.
    clear();
    for (QAction *pAction : antiguas) {
        // The caller's actions may be children of this bar too, and are added again below.
        // Deleting the action that addWidget() made also deletes its widget.
        if (pAction->parent() == this && !accionesExtra.contains(pAction))
            pAction->deleteLater();
    }
    // The old parts live on until control returns to the event loop, so no pointer may lead to
    // them from here on.
    m_pLabelInicial = m_pLabelFinal = m_pLabelTotal = nullptr;
    m_pEditNumero = nullptr;
    m_pSlider = nullptr;
    m_pSeparadorSlider = m_pPrimera = m_pUltima = m_pAnterior = m_pSiguiente = nullptr;

    AddEspacio();
    if (flags & LabelInicial)
        addWidget(m_pLabelInicial = new QLabel(labelInicial));
    if (flags & PrimeraUltima)
        m_pPrimera = AddBoton("tg_arrow_first", Qt::CTRL | Qt::Key_Home, &VCPaginadorToolbar::onPrimeraPagina);
    if (flags & AnteriorSiguiente)
        m_pAnterior = AddBoton("tg_arrow_left", Qt::CTRL | Qt::Key_PageUp, &VCPaginadorToolbar::onPaginaAnterior);
    if (flags & EditNumero) {
        AddEspacio();
        m_pEditNumero = new QLineEdit;
        m_pEditNumero->setAlignment(Qt::AlignRight);
        m_pEditNumero->setValidator(new ValidadorDePagina(*this, m_pEditNumero));
        connect(m_pEditNumero, &QLineEdit::returnPressed, this, &VCPaginadorToolbar::onPaginaTextEdit);
        // On Enter, returnPressed comes before editingFinished, so onPaginaTextEdit() reads the
        // number before RefrescaInterfaz() overwrites it. If the focus just leaves, the current
        // page's number returns.
        connect(m_pEditNumero, &QLineEdit::editingFinished, this, &VCPaginadorToolbar::RefrescaInterfaz);
        addWidget(m_pEditNumero);
        AddEspacio();
    }
    if (flags & AnteriorSiguiente)
        m_pSiguiente = AddBoton("tg_arrow_right", Qt::CTRL | Qt::Key_PageDown, &VCPaginadorToolbar::onPaginaSiguiente);
    if (flags & PrimeraUltima)
        m_pUltima = AddBoton("tg_arrow_last", Qt::CTRL | Qt::Key_End, &VCPaginadorToolbar::onUltimaPagina);
    if (flags & LabelFinal) {
        AddEspacio();
        addWidget(m_pLabelFinal = new QLabel(labelFinal));
    }
    if (flags & LabelTotal) {
        AddEspacio();
        addWidget(m_pLabelTotal = new QLabel);
    }
    AddEspacio();
    accionesExtra.removeAll(nullptr);                                   // deleted by their owner meanwhile
    if (flags & AccionesPropias && !accionesExtra.isEmpty()) {
        addSeparator();
        for (QAction *pAction : qAsConst(accionesExtra))
            addAction(pAction);
    }
    if (flags & Slider) {
        m_pSeparadorSlider = addSeparator();
        AddEspacio();
        m_pSlider = new QSlider(orientation());
        // Dragging then reports a page when the slider is released, and not every page on the way.
        m_pSlider->setTracking(false);
        connect(m_pSlider, &QSlider::valueChanged, this, &VCPaginadorToolbar::onPaginaSlider);
        addWidget(m_pSlider);
        AddEspacio();
    }
    // The total goes first: the slider's range and the field's length would otherwise cut the new
    // page number.
    RefrescaTotal();
    RefrescaInterfaz();
}

void VCPaginadorToolbar::SetFlags(unsigned int nFlags)
{
    flags = nFlags;
    Init();
}

void VCPaginadorToolbar::SetPaginaActual(unsigned int nPagina)
{
    paginaActual = nPagina;
    RefrescaInterfaz();
}

void VCPaginadorToolbar::SetTotalPaginas(unsigned int nTotal)
{
    // On page 35 of 50, a new total of 20 leads to page 20.
    SetTotalPaginas(nTotal, qMin(paginaActual, nTotal));
}

void VCPaginadorToolbar::SetTotalPaginas(unsigned int nTotal, unsigned int nActual)
{
    totalPaginas = nTotal;
    paginaActual = nTotal ? nActual : 0;
    RefrescaTotal();
    RefrescaInterfaz();
}

void VCPaginadorToolbar::GotoPagina(unsigned int nPagina)
{
    // Choosing the current page again emits nothing.
    if (nPagina == paginaActual)
        return;
    // Stored before the signal, so that its receivers find the new page here.
    SetPaginaActual(nPagina);
    emit numPaginaChanged(nPagina);
}

void VCPaginadorToolbar::SetLabelInicial(QString const &szLabel)
{
    labelInicial = szLabel;
    if (m_pLabelInicial)
        m_pLabelInicial->setText(szLabel);
}

void VCPaginadorToolbar::SetLabelFinal(QString const &szLabel)
{
    labelFinal = szLabel;
    if (m_pLabelFinal)
        m_pLabelFinal->setText(szLabel);
}

void VCPaginadorToolbar::InsertarAccion(QAction *pAction)
{
    // A separator sets the first extra action apart. Without a slider m_pSeparadorSlider is null,
    // and Qt then inserts at the end.
    if (accionesExtra.isEmpty())
        insertSeparator(m_pSeparadorSlider);
    accionesExtra.append(pAction);
    insertAction(m_pSeparadorSlider, pAction);
}

void VCPaginadorToolbar::InsertarAcciones(QList<QAction *> const &acciones)
{
    for (QAction *pAction : acciones)
        InsertarAccion(pAction);
}

void VCPaginadorToolbar::onPrimeraPagina()
{
    // Gives 0 if there are no pages.
    GotoPagina(qMin(1u, totalPaginas));
}

void VCPaginadorToolbar::onUltimaPagina()
{
    GotoPagina(totalPaginas);
}

void VCPaginadorToolbar::onPaginaAnterior()
{
    // The test also keeps the unsigned number from wrapping round at 0.
    if (paginaActual > 1)
        GotoPagina(paginaActual - 1);
}

void VCPaginadorToolbar::onPaginaSiguiente()
{
    if (paginaActual < totalPaginas)
        GotoPagina(paginaActual + 1);
}

void VCPaginadorToolbar::onPaginaSlider(int nPos)
{
    GotoPagina(unsigned(nPos));
}

void VCPaginadorToolbar::onPaginaTextEdit()
{
    // toUInt() gives 0 for a text that isn't a number. The next line refuses 0, though the
    // validator's range includes it.
    const unsigned int nPagina = m_pEditNumero ? m_pEditNumero->text().toUInt() : 0;
    if (nPagina > 0 && nPagina <= totalPaginas)
        GotoPagina(nPagina);
}

void VCPaginadorToolbar::onCambioOrientacionToolbar(Qt::Orientation Orientacion)
{
    if (m_pSlider)
        m_pSlider->setOrientation(Orientacion);
}

void VCPaginadorToolbar::RefrescaTotal()
{
    const QString szTotal = QString::number(totalPaginas);
    if (m_pLabelTotal)
        m_pLabelTotal->setText(szTotal);
    if (m_pSlider) {
        const QSignalBlocker sinSaltos(m_pSlider);                      // a new range may change the value
        const int nTotal = AEntero(totalPaginas);
        // From 1 to the total, or 0 to 0 without pages.
        m_pSlider->setRange(qMin(1, nTotal), nTotal);
        // A tenth of the pages, rounded up: 45 give 4 + 1 = 5, and 7 give 1.
        m_pSlider->setPageStep(nTotal / 10 + (nTotal % 10 != 0));
        m_pSlider->setEnabled(nTotal >= 2);
    }
    if (m_pEditNumero) {
        const int nCifras = szTotal.size();
        // validator() returns a const pointer. The cast holds because Init() gives the field a
        // ValidadorDePagina, which is a QIntValidator.
        static_cast<QIntValidator *>(const_cast<QValidator *>(m_pEditNumero->validator()))
            ->setRange(0, AEntero(totalPaginas));
        m_pEditNumero->setMaxLength(nCifras);
        // Room for two digits more than needed, counting at least three: 50 pages give 5 digits,
        // 12345 give 7.
        m_pEditNumero->setMaximumWidth(m_pEditNumero->fontMetrics().horizontalAdvance('0') * (qMax(nCifras, 3) + 2));
    }
}

void VCPaginadorToolbar::RefrescaInterfaz()
{
    if (m_pEditNumero)
        m_pEditNumero->setText(QString::number(paginaActual));
    if (m_pSlider) {
        // Without this, setValue() would call onPaginaSlider() as if the user had moved the
        // slider.
        const QSignalBlocker sinSaltos(m_pSlider);
        m_pSlider->setValue(AEntero(paginaActual));
    }
    for (QAction *pAction : {m_pPrimera, m_pAnterior}) {
        if (pAction)
            pAction->setEnabled(paginaActual >= 2);
    }
    for (QAction *pAction : {m_pSiguiente, m_pUltima}) {
        // On page 50 of 50 both buttons turn off; on page 49 they are on.
        if (pAction && paginaActual <= totalPaginas)
            pAction->setEnabled(paginaActual < totalPaginas);
    }
}
