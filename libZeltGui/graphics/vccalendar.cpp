/*
 * Shows one month as a grid of day cells below two selectors and a row of day names, and lets the
 * user choose a date with the mouse or the keys. The chosen date is m_fecha; turning the selectors
 * only refills the grid and leaves m_fecha as it was. A click reaches selectDia from a cell, a key
 * arrives in keyPressEvent, and both end in SeleccionaFecha, which stores the date, shows its
 * month and emits fechaSelected. setFecha stores and shows a date without the signal.
 */
#include "vccalendar.h"
#include "vccalendaritem.h"
#include "vcdrawer.h"
#include <QComboBox>
#include <QFontInfo>
#include <QKeyEvent>
#include <QLabel>
#include <QLocale>
#include <QPainter>
#include <QScreen>
#include <QSignalBlocker>
#include <QSpinBox>
#include <QVBoxLayout>

static const int nFilas = 6;
static const int nDiasSemana = 7;

// An invalid date is replaced by today, and the later setters refuse invalid ones, so m_fecha is
// valid throughout.
VCCalendar::VCCalendar(QWidget *pParent, QDate fecha, bool bPopup)
    : QFrame(pParent, bPopup ? Qt::Popup : Qt::Widget), m_fecha(fecha.isValid() ? fecha : QDate::currentDate()),
      m_fontBase(font()), m_fontEscalada(font())
{
    setFrameStyle(QFrame::StyledPanel);
    setSizePolicy(QSizePolicy::MinimumExpanding, QSizePolicy::MinimumExpanding);
    setFocusPolicy(Qt::StrongFocus);
    initControles();
}

void VCCalendar::initControles()
{
    const QLocale locale;
    m_pMeses = new QComboBox;
    for (int n = 1; n <= 12; n++)
        m_pMeses->addItem(locale.monthName(n));
    // Without focus of their own, the selectors leave the arrow keys to keyPressEvent of the
    // calendar.
    m_pMeses->setFocusPolicy(Qt::NoFocus);
    // The selectors and the day names ignore their size hints, so the stretch factors of the
    // layouts decide their size.
    m_pMeses->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);
    m_pYear = new QSpinBox;
    m_pYear->setFocusPolicy(Qt::NoFocus);
    m_pYear->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);
    m_pYear->setRange(0, 4000);
    m_pYear->setMinimumHeight(20);
    QHBoxLayout *pLayoutSelectores = new QHBoxLayout;
    pLayoutSelectores->addWidget(m_pMeses);
    pLayoutSelectores->addWidget(m_pYear);

    m_pCabecera = new QFrame;
    QPalette paleta = palette();
    paleta.setColor(m_pCabecera->foregroundRole(), Qt::white);
    paleta.setColor(m_pCabecera->backgroundRole(), paleta.color(QPalette::Active, QPalette::Highlight));
    m_pCabecera->setPalette(paleta);
    m_pCabecera->setAutoFillBackground(true);                           // the white names need a dark background
    m_pCabecera->setContentsMargins(0, 0, 0, 0);
    m_pLayoutCabecera = new QHBoxLayout(m_pCabecera);
    m_pLayoutCabecera->setContentsMargins(0, 0, 0, 0);
    for (int n = 0; n < nDiasSemana; n++) {
        QLabel *pLabel = new QLabel;
        pLabel->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);
        pLabel->setAlignment(Qt::AlignCenter);
        // The layout makes the label a child of the header, so it inherits the header's palette;
        // recolouring the header is enough to recolour the names.
        m_pLayoutCabecera->addWidget(pLabel);
        m_labelsDias.append(pLabel);
    }
    PonNombresDias();

    QGridLayout *pRejilla = new QGridLayout;
    pRejilla->setSpacing(0);
    for (int n = 0; n < nFilas * nDiasSemana; n++) {
        m_items.append(new VCCalendarItem(this));
        // The cells fill the grid row by row: n = 10 goes to row 1, column 3. fillPaginaMes relies
        // on this order.
        pRejilla->addWidget(m_items.last(), n / nDiasSemana, n % nDiasSemana);
    }

    QVBoxLayout *pLayout = new QVBoxLayout(this);
    pLayout->setSpacing(1);
    pLayout->addLayout(pLayoutSelectores, 1);
    pLayout->addWidget(m_pCabecera, 1);
    pLayout->addLayout(pRejilla, 5);

    // Needs the selectors and all the cells, so it comes after both have been created.
    MuestraFecha();
    connect(m_pMeses, QOverload<int>::of(&QComboBox::activated), this, &VCCalendar::onChangeFecha);
    connect(m_pYear, QOverload<int>::of(&QSpinBox::valueChanged), this, &VCCalendar::onChangeFecha);
}

void VCCalendar::PonNombresDias()
{
    const QLocale locale;
    for (int n = 0; n < nDiasSemana; n++) {
        // Qt numbers the days from Monday = 1 to Sunday = 7. With Sunday first, the columns get 7,
        // 1, 2 ... 6, otherwise 1 to 7.
        const int nDia = m_bDomingoFirst ? (n == 0 ? int(Qt::Sunday) : n) : n + 1;
        m_labelsDias.at(n)->setText(locale.dayName(nDia, QLocale::ShortFormat));
    }
}

void VCCalendar::MuestraFecha()
{
    // setValue would otherwise call onChangeFecha and fill the grid twice. The month selector
    // needs no blocker, since activated is emitted only when the user chooses.
    const QSignalBlocker sinCambio(m_pYear);
    m_pMeses->setCurrentIndex(m_fecha.month() - 1);
    m_pYear->setValue(m_fecha.year());
    fillPaginaMes(m_fecha.year(), m_fecha.month());
}

// Changes the cells only, neither the selectors nor m_fecha. The chosen day is marked only if it
// belongs to the month given.
void VCCalendar::fillPaginaMes(int nYear, int nMes)
{
    const QDate hoy = QDate::currentDate();
    const QDate primero(nYear, nMes, 1);                                // invalid in year 0, which has no days
    // Number of empty cells before day 1. If the month begins on a Wednesday (3), that is 2 with
    // Monday first and 3 with Sunday first. At most 6 + 31 = 37 of the 42 cells are needed.
    const int nHueco = m_bDomingoFirst ? primero.dayOfWeek() % nDiasSemana : primero.dayOfWeek() - 1;
    for (int n = 0; n < m_items.size(); n++) {
        const int nDia = n - nHueco + 1;
        // For an invalid month daysInMonth() is 0, so every cell is left empty.
        if (nDia < 1 || nDia > primero.daysInMonth()) {
            m_items.at(n)->setDia(0, false, false, false);
            continue;
        }
        const QDate fecha(nYear, nMes, nDia);
        m_items.at(n)->setDia(nDia, fecha.dayOfWeek() == Qt::Sunday, fecha == hoy, fecha == m_fecha);
    }
}

void VCCalendar::setFecha(QDate const &fecha)
{
    if (!fecha.isValid() || fecha == m_fecha)
        return;
    m_fecha = fecha;
    MuestraFecha();
}

// Common end of clicks and keys. It keeps the date within the years that the selector can show,
// and stores it before the signal, so that a slot calling getFecha gets the new date.
void VCCalendar::SeleccionaFecha(QDate const &fecha)
{
    if (!fecha.isValid() || fecha.year() < 1 || fecha.year() > m_pYear->maximum())
        return;
    m_fecha = fecha;
    MuestraFecha();
    emit fechaSelected(fecha);
}

void VCCalendar::selectDia(int nDia)
{
    // Takes month and year from the selectors, not from m_fecha: the user may have turned to
    // another month before clicking.
    SeleccionaFecha(QDate(m_pYear->value(), m_pMeses->currentIndex() + 1, nDia));
}

void VCCalendar::onChangeFecha()
{
    fillPaginaMes(m_pYear->value(), m_pMeses->currentIndex() + 1);
}

void VCCalendar::setDomingoFirst(bool bDomingoFirst)
{
    if (bDomingoFirst == m_bDomingoFirst)
        return;
    m_bDomingoFirst = bDomingoFirst;
    PonNombresDias();
    // The gap before day 1 changes along with the names, so the cells must be filled again. This
    // also returns to the month of m_fecha.
    MuestraFecha();
}

// Hides QWidget::setFont, which is not virtual. The font is kept as the base from which
// resizeEvent scales.
void VCCalendar::setFont(QFont const &font)
{
    m_fontBase = font;
    AplicaFont(font);
}

void VCCalendar::AplicaFont(QFont const &font)
{
    m_fontEscalada = font;
    m_pMeses->setFont(font);
    // QFontInfo gives a point size even for a font whose size was set in pixels.
    const int nPuntos = QFontInfo(font).pointSize();
    m_pMeses->setIconSize(QSize(nPuntos, nPuntos));
    m_pYear->setFont(font);
    for (QLabel *pLabel : qAsConst(m_labelsDias))
        pLabel->setFont(font);
    updateGeometry();
    update();
}

void VCCalendar::setAutoescalaFont(bool bAutoescala)
{
    m_bAutoescala = bAutoescala;
}

void VCCalendar::resizeEvent(QResizeEvent *pEvent)
{
    QFrame::resizeEvent(pEvent);
    if (!m_bAutoescala)
        return;
    // Starts from the base font each time, so that the text can shrink again with the calendar,
    // though not below the base size. At 400 x 320 the result is 16 points, if the base is
    // smaller.
    QFont font = m_fontBase;
    const int nPuntos = int(qMin(width(), height()) * 0.05);
    if (nPuntos > QFontInfo(font).pointSize())                          // not font.pointSize(): -1 if the size is in pixels
        font.setPointSize(nPuntos);
    AplicaFont(font);
}

void VCCalendar::SetImagenFondo(QPixmap const &pixmap, EMIAspectoDibujoGeneric aspecto)
{
    m_imagenFondo = pixmap;
    m_aspectoFondo = aspecto;
    update();
}

static void PonColor(QWidget *pWidget, QPalette::ColorRole rol, QColor const &color)
{
    QPalette paleta = pWidget->palette();
    paleta.setBrush(rol, color);
    pWidget->setPalette(paleta);
}

void VCCalendar::setColorFondo(QColor const &calendario, QColor const &cabecera)
{
    // A child widget does not paint its palette's background unless this is set.
    setAutoFillBackground(true);
    PonColor(this, backgroundRole(), calendario);
    PonColor(m_pCabecera, backgroundRole(), cabecera);
}

void VCCalendar::setColorTexto(QColor const &calendario, QColor const &cabecera)
{
    PonColor(this, foregroundRole(), calendario);
    PonColor(m_pCabecera, foregroundRole(), cabecera);
}

QColor VCCalendar::getColorTextoItem() const
{
    return palette().color(foregroundRole());
}

void VCCalendar::cierraPopup()
{
    if (windowType() == Qt::Popup)
        close();
}

void VCCalendar::keyPressEvent(QKeyEvent *pEvent)
{
    // Remembered because the base class may hide the calendar, and a closed popup must not go on
    // to select a date.
    const bool bVisible = isVisible();
    QFrame::keyPressEvent(pEvent);                                      // closes a popup on Escape
    if (bVisible && !isVisible())
        return;                                                         // Escape has closed the popup
    QDate fecha = m_fecha;
    const int nDia = m_fecha.day();
    const int nDiasMes = m_fecha.daysInMonth();
    bool bConocida = true;
    switch (pEvent->key()) {
    case Qt::Key_Left:
        fecha = fecha.addDays(-1);
        break;
    case Qt::Key_Right:
        fecha = fecha.addDays(1);
        break;
    case Qt::Key_Up:                                                    // from the first week to the last day of the previous month
        fecha = fecha.addDays(nDia > nDiasSemana ? -nDiasSemana : -nDia);
        break;
    case Qt::Key_Down:
        // Mirrors Key_Up: in a month of 31 days, 24 goes to 31, but 25 goes to the first of the
        // next month (31 - 25 + 1 = 7 days).
        fecha = fecha.addDays(nDia <= nDiasMes - nDiasSemana ? nDiasSemana : nDiasMes - nDia + 1);
        break;
    case Qt::Key_Enter:
    case Qt::Key_Space:
        cierraPopup();
        break;
    case Qt::Key_Return:                                                // in a form, Return belongs to the default button
        bConocida = windowType() == Qt::Popup;
        cierraPopup();
        break;
    default:
        bConocida = false;
        break;
    }
    // The base class has ignored the event, so a key handled here must be accepted again, or it
    // would also go to the parent.
    pEvent->setAccepted(bConocida);
    if (bConocida)                                                      // also an unchanged date: a field without a date shows today
        SeleccionaFecha(fecha);
}

void VCCalendar::paintEvent(QPaintEvent *pEvent)
{
    if (!m_imagenFondo.isNull()) {
        // Painted before the frame, which is drawn over the picture.
        QPainter painter(this);
        VCDrawer::DrawPixmapHdpi(&painter, rect(), m_aspectoFondo, m_imagenFondo);
    }
    QFrame::paintEvent(pEvent);
}

QSize VCCalendar::sizeHint() const
{
    const QFontMetrics medidas(m_fontEscalada);
    const int nCifra = medidas.horizontalAdvance(QLatin1Char('0'));
    const QSize meses = m_pMeses->sizeHint();
    const QSize year = m_pYear->sizeHint();
    // Seven columns of four digits plus some spacing, unless the two selectors side by side need
    // more.
    const int nAncho = qMax(qMax(21 * nCifra, 28 * nCifra + 2 * m_pLayoutCabecera->spacing()),
                            meses.width() + year.width());
    return QSize(nAncho, 7 * medidas.height() + meses.height() + year.height());
}

QPoint VCCalendar::GetPosicionPopup() const
{
    QWidget const *pParent = parentWidget();
    const QRect pantalla = pParent->screen()->availableGeometry();
    QPoint posicion = pParent->mapToGlobal(QPoint(0, pParent->height() - 1));
    // Shifts the popup left if it would pass the right edge of the screen; the left edge has
    // priority if it is too wide. right() and bottom() are the last pixels inside, hence the + 1.
    posicion.setX(qMax(pantalla.left(), qMin(posicion.x(), pantalla.right() + 1 - width())));
    // With a field of height 20 at y = 1000, a calendar of height 200 and a screen ending at 1079,
    // 1019 + 20 + 200 exceeds 1080, so the popup moves up to 799.
    if (posicion.y() + pParent->height() + height() > pantalla.bottom() + 1)
        posicion.setY(qMax(pantalla.top(), posicion.y() - pParent->height() - height()));
    return posicion;
}

// Not virtual in QWidget: a call through a QWidget pointer shows the popup without placing it.
void VCCalendar::show()
{
    if (windowType() == Qt::Popup && parentWidget()) {
        // GetPosicionPopup reads width() and height(), which must be final by then.
        adjustSize();
        move(GetPosicionPopup());
    }
    QFrame::show();
}
