/*
 * Draws the title of a dock with the current style and puts three small buttons on it, whose
 * clicks go straight to slots of the dock. The dock is always the parent widget: the size hint and
 * the painting cast parentWidget() back to it, so the bar must not be given another parent.
 */
#include "vctitlebarwidget.h"
#include "vcdockwidget.h"
#include <QCoreApplication>
#include <QHBoxLayout>
#include <QStyleOptionDockWidget>
#include <QStylePainter>
#include <QToolButton>

namespace {
// Gives access to initStyleOption() of the dock, which is protected.
struct VCOpcionDock : VCDockWidget
{
    // The address of a protected member may be taken through a derived class. The pointer has the
    // type of the class that declares the member, so it works on any dock and no VCOpcionDock
    // object is needed.
    static void Rellena(VCDockWidget const *pDock, QStyleOptionDockWidget *pOpcion)
    {
        (pDock->*(&VCOpcionDock::initStyleOption))(pOpcion);
    }
};
}

VCTitleBarWidget::VCTitleBarWidget(VCDockWidget *pDock, Qt::WindowFlags flags) : QWidget(pDock, flags)
{
    const int nLado = style()->pixelMetric(QStyle::PM_SmallIconSize, nullptr, this);
    const auto creaBoton = [this, nLado](QIcon const &icono, QString const &szAyuda) {
        auto *pBoton = new QToolButton(this);
        pBoton->setIcon(icono);
        pBoton->setToolTip(szAyuda);
        pBoton->setAutoRaise(true);
        // A click on the title bar buttons must not take the keyboard focus from the widget that
        // has it.
        pBoton->setFocusPolicy(Qt::NoFocus);
        pBoton->setMaximumSize(nLado, nLado);
        return pBoton;
    };
    // The texts use the translation context of VCDockWidget, since this class has no Q_OBJECT and
    // so no context of its own.
    m_pBotonCerrar = creaBoton(style()->standardIcon(QStyle::SP_TitleBarCloseButton, nullptr, this),
                               VCDockWidget::tr("Cerrar"));
    m_pBotonFlotar = creaBoton(style()->standardIcon(QStyle::SP_TitleBarNormalButton, nullptr, this),
                               VCDockWidget::tr("Separar de la ventana"));
    m_pBotonAutoOcultar = creaBoton(QIcon(QStringLiteral(":/Resources/tg_autohide.png")),
                                    VCDockWidget::tr("Ocultar automáticamente"));
    connect(m_pBotonCerrar, &QToolButton::clicked, pDock, &QWidget::close);
    connect(m_pBotonFlotar, &QToolButton::clicked, pDock, &VCDockWidget::onFloating);
    connect(m_pBotonAutoOcultar, &QToolButton::clicked, pDock, &VCDockWidget::onAutoOcultable);

    auto *pLayout = new QHBoxLayout(this);
    pLayout->setContentsMargins(1, 1, 1, 1);
    pLayout->setSpacing(1);
    pLayout->addStretch();
    pLayout->addWidget(m_pBotonAutoOcultar);
    pLayout->addWidget(m_pBotonFlotar);
    pLayout->addWidget(m_pBotonCerrar);
}

QSize VCTitleBarWidget::minimumSizeHint() const
{
    auto const *pDock = static_cast<QDockWidget const *>(parentWidget());
    const int nLado = style()->pixelMetric(QStyle::PM_SmallIconSize, nullptr, this);
    const int nMargen = 2 * style()->pixelMetric(QStyle::PM_DockWidgetTitleMargin, nullptr, pDock);
    // Room for the three buttons in a row: with icons of 16 and a title margin of 2, 3 * 16 + 4 =
    // 52 by 16 + 4 = 20. A vertical title bar swaps the two.
    const QSize size(3 * nLado + nMargen, nLado + nMargen);
    return pDock->features() & QDockWidget::DockWidgetVerticalTitleBar ? size.transposed() : size;
}

void VCTitleBarWidget::paintEvent(QPaintEvent *)
{
    QStylePainter painter(this);
    QStyleOptionDockWidget opcion;
    VCOpcionDock::Rellena(static_cast<VCDockWidget const *>(parentWidget()), &opcion);
    // The option was filled for the dock, but the painter works in the coordinates of this widget.
    opcion.rect = rect();
    // The style leaves room for two buttons; there are three.
    if (!opcion.verticalTitleBar)
        opcion.title = fontMetrics().elidedText(opcion.title, Qt::ElideRight, m_pBotonAutoOcultar->x() - 2 * style()->pixelMetric(QStyle::PM_DockWidgetTitleMargin));
    painter.drawControl(QStyle::CE_DockWidgetTitle, opcion);
}
