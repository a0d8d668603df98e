#include "vdatetimeedit.h"
#include "fechas.h"
#include "shell/editors/vccalendarwidget.h"
#include "shell/vcsettings.h"
#include <QClipboard>
#include <QCoreApplication>
#include <QGuiApplication>
#include <QKeyEvent>
#include <QLineEdit>
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QSignalBlocker>
#include <QStyleOptionComboBox>
#include <QWheelEvent>

static bool EsValor(QDateTime const &tiempo)
{
    return tiempo.isValid() && tiempo.toSecsSinceEpoch() != 0;
}

VDateTimeEdit::VDateTimeEdit(QWidget *pParent) : QDateTimeEdit(pParent)
{
    Inicia();
    SetIsValidDate(false);
}

VDateTimeEdit::VDateTimeEdit(QDateTime const &tiempo, QWidget *pParent) : QDateTimeEdit(tiempo, pParent)
{
    Inicia();
}

VDateTimeEdit::VDateTimeEdit(QDate const &fecha, QWidget *pParent) : QDateTimeEdit(fecha, pParent)
{
    Inicia();
}

VDateTimeEdit::VDateTimeEdit(QTime const &hora, QWidget *pParent) : QDateTimeEdit(hora, pParent)
{
    Inicia();
}

VDateTimeEdit::VDateTimeEdit(QVariant const &valor, QVariant::Type eTipo, QWidget *pParent)
    : QDateTimeEdit(valor, eTipo, pParent)
{
    Inicia(eTipo == QVariant::Date);
}

void VDateTimeEdit::Inicia(bool bSoloFecha)
{
    SetIsValidDate(EsValor(QDateTimeEdit::dateTime()));
    connect(this, &QDateTimeEdit::dateChanged, this, &VDateTimeEdit::OnDateChanged);
    connect(this, &QDateTimeEdit::dateTimeChanged, this, &VDateTimeEdit::OnDateTimeChanged);
    QString szFormato = VCSettings().value(QStringLiteral("DateFormat")).toString();
    if (szFormato.isEmpty())
        szFormato = TieneYearCorto(displayFormat()) ? displayFormat().replace(QLatin1String("yy"), QLatin1String("yyyy"))
                                                    : displayFormat();
    if (bSoloFecha)
        szFormato.remove(QRegularExpression(QStringLiteral("[\\s,]*[hH].*")));
    setDisplayFormat(szFormato);
    setFocusPolicy(Qt::StrongFocus);
}

void VDateTimeEdit::SetIsValidDate(bool bValida)
{
    m_bTieneValor = bValida;
    if (auto *pCalendario = qobject_cast<VCCalendarWidget *>(calendarWidget()))
        pCalendario->SetIsValidDate(bValida);
    if (!bValida)
        VaciaTexto();
}

// Qt writes its own value back whenever it likes, so a blank field is blanked again before it is painted.
void VDateTimeEdit::VaciaTexto()
{
    if (lineEdit()->text().isEmpty())
        return;
    const QSignalBlocker bloqueo(lineEdit());
    lineEdit()->clear();
}

QDateTime VDateTimeEdit::dateTime() const
{
    return m_bTieneValor ? QDateTimeEdit::dateTime() : QDateTime();
}

QDate VDateTimeEdit::date() const
{
    return m_bTieneValor ? QDateTimeEdit::date() : QDate();
}

void VDateTimeEdit::setDateTime(QDateTime const &tiempo)
{
    const bool bEstabaVacio = !m_bTieneValor;
    const QDateTime antes = QDateTimeEdit::dateTime();
    SetIsValidDate(EsValor(tiempo));
    QDateTimeEdit::setDateTime(tiempo);
    if (!m_bTieneValor) {
        VaciaTexto();
        return;
    }
    // Qt reports nothing when a blank field gets the value that lay under it.
    if (bEstabaVacio && EsSoloFecha() && antes.date() == QDateTimeEdit::date())
        emit dateChanged(QDateTimeEdit::date());
    else if (bEstabaVacio && !EsSoloFecha() && antes == QDateTimeEdit::dateTime())
        emit dateTimeChanged(antes);
}

void VDateTimeEdit::setDate(QDate const &fecha)
{
    auto *pCalendario = qobject_cast<VCCalendarWidget *>(calendarWidget());
    if (pCalendario && sender() == pCalendario->parent()
        && senderSignalIndex() == sender()->metaObject()->indexOfSignal("hidingCalendar(QDate)")) {
        // Closed by Escape or without a choice: as before it opened.
        const QDate antes = pCalendario->GetFechaAlAbrir();
        if (antes.isValid())
            QDateTimeEdit::setDate(antes);
        else if (m_bTieneValor)
            VaciaYAvisa();
        return;
    }
    const bool bEstabaVacio = !m_bTieneValor;
    const QDateTime antes = QDateTimeEdit::dateTime();
    SetIsValidDate(fecha.isValid());
    if (bEstabaVacio && fecha.isValid())
        QDateTimeEdit::setDateTime(QDateTime(fecha, QTime(0, 0)));      // not the time of an erased value
    else
        QDateTimeEdit::setDate(fecha);
    if (!m_bTieneValor) {
        VaciaTexto();
        return;
    }
    if (bEstabaVacio && antes == QDateTimeEdit::dateTime() && !EsSoloFecha())
        emit dateTimeChanged(antes);
    if (bEstabaVacio && antes.date() == QDateTimeEdit::date())
        emit dateChanged(antes.date());
}

void VDateTimeEdit::VaciaYAvisa()
{
    setDateTime(QDateTime());
    if (EsSoloFecha())
        emit dateChanged(QDate());
    else
        emit dateTimeChanged(QDateTime());
}

void VDateTimeEdit::OnDateTimeChanged(QDateTime const &tiempo)
{
    SetIsValidDate(EsValor(tiempo));
}

void VDateTimeEdit::OnDateChanged(QDate const &fecha)
{
    if (EsSoloFecha())
        SetIsValidDate(fecha.isValid());
}

void VDateTimeEdit::setCalendarPopup(bool bPopup)
{
    QDateTimeEdit::setCalendarPopup(bPopup);
    if (!bPopup)
        return;
    setButtonSymbols(QAbstractSpinBox::NoButtons);
    auto *pCalendario = new VCCalendarWidget(this);
    pCalendario->SetIsValidDate(m_bTieneValor);
    setCalendarWidget(pCalendario);
}

// The button that drops the calendar.
QRect VDateTimeEdit::GetRectFlecha() const
{
    QStyleOptionComboBox opcion;
    opcion.initFrom(this);
    opcion.editable = true;
    return style()->subControlRect(QStyle::CC_ComboBox, &opcion, QStyle::SC_ComboBoxArrow, this);
}

QSize VDateTimeEdit::sizeHint() const
{
    return QDateTimeEdit::sizeHint() + QSize(calendarPopup() ? GetRectFlecha().width() : 0, 0);
}

QSize VDateTimeEdit::minimumSizeHint() const
{
    return QDateTimeEdit::minimumSizeHint() + QSize(calendarPopup() ? GetRectFlecha().width() : 0, 0);
}

QDateTime VDateTimeEdit::dateTimeFromText(QString const &szTexto) const
{
    const QDateTime actual = QDateTimeEdit::dateTime();
    if (szTexto.isEmpty() && !m_bTieneValor)
        return actual;                        // leaving a blank field changes nothing
    QDateTime tiempo = QDateTimeEdit::dateTimeFromText(szTexto);
    if (TieneYearCorto(displayFormat()) && tiempo.date().year() % 100 != actual.date().year() % 100)
        tiempo.setDate(AjustaSigloFecha(tiempo.date()));
    return tiempo;
}

QValidator::State VDateTimeEdit::validate(QString &szTexto, int &nPos) const
{
    if (szTexto.isEmpty() && !m_bTieneValor)
        return QValidator::Acceptable;
    // Where the day comes first, it may be typed before the month that has it.
    const QString szFormato = displayFormat();
    if (currentSection() == DaySection && szFormato.startsWith('d') && !szFormato.startsWith(QLatin1String("ddd"))) {
        const bool bFebrero = date().month() == 2;
        if (szTexto.startsWith(QLatin1String("31"))
            || (bFebrero && (szTexto.startsWith('3') || szTexto.startsWith(QLatin1String("29")))))
            return QValidator::Acceptable;
    }
    // A year left with two digits is read as everywhere else.
    const QString szCorto = QString(szFormato).replace(QLatin1String("yyyy"), QLatin1String("yy"));
    if (!m_bTecleando && szCorto != szFormato) {
        const QDateTime tiempo = LeeFechaHoraSegun(szTexto, szCorto, locale());
        if (tiempo.isValid())
            szTexto = textFromDateTime(tiempo);
    }
    return QDateTimeEdit::validate(szTexto, nPos);
}

void VDateTimeEdit::LlenaConAhora()
{
    const QDateTime ahora = QDateTime::currentDateTime();
    const int nSegundos = displayedSections() & SecondSection ? ahora.time().second() : 0;       // no more than it shows
    setDateTime(QDateTime(ahora.date(), QTime(ahora.time().hour(), ahora.time().minute(), nSegundos)));
    setCurrentSectionIndex(0);
    setSelectedSection(currentSection());
}

void VDateTimeEdit::stepBy(int nPasos)
{
    if (m_bTieneValor)
        QDateTimeEdit::stepBy(nPasos);
    else
        LlenaConAhora();
}

// A copied date replaces the whole value, however it is written; other texts go the usual way.
bool VDateTimeEdit::PegaFecha()
{
    const QString szTexto = QGuiApplication::clipboard()->text();
    const QDateTime tiempo = LeeFechaHora(szTexto, locale());
    if (tiempo.isValid() && !EsSoloFecha()) {
        setDateTime(tiempo);
        return true;
    }
    const QDate fecha = tiempo.isValid() ? tiempo.date() : LeeFecha(szTexto, locale());
    if (fecha.isValid())
        setDate(fecha);
    return fecha.isValid();
}

void VDateTimeEdit::keyPressEvent(QKeyEvent *pEvento)
{
    const int nTecla = pEvento->key();
    const bool bTodo = m_bTieneValor && lineEdit()->selectedText() == lineEdit()->text();
    if ((nTecla == Qt::Key_Backspace || nTecla == Qt::Key_Delete) && bTodo && !isReadOnly()) {
        pEvento->accept();
        VaciaYAvisa();
        return;
    }
    if ((nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter) && !m_bTieneValor) {
        pEvento->ignore();
        emit editingFinished();
        return;
    }
    if (nTecla == Qt::Key_F4 && calendarPopup()) {
        QMouseEvent clic(QEvent::MouseButtonPress, GetRectFlecha().center(), Qt::LeftButton, Qt::LeftButton, Qt::NoModifier);
        QCoreApplication::sendEvent(this, &clic);
        return;
    }
    if (pEvento->matches(QKeySequence::Paste) && !isReadOnly() && PegaFecha())
        return;
    const Qt::KeyboardModifiers modificadores = pEvento->modifiers() & (Qt::ControlModifier | Qt::AltModifier);
    const QString szTexto = modificadores == Qt::AltModifier ? QString() : pEvento->text();      // with both it is AltGr
    if ((!m_bTieneValor || bTodo) && !szTexto.isEmpty() && !isReadOnly() && szTexto.at(0).isLetterOrNumber())
        LlenaConAhora();
    Teclea(pEvento);
}

// Qt goes on to the next section by itself when one is full, and clips a day that the old month or year doesn't have.
// Typed straight through, with or without separators, a date must still be the one typed.
void VDateTimeEdit::Teclea(QKeyEvent *pEvento)
{
    const QChar c = pEvento->text().isEmpty() ? QChar() : pEvento->text().at(0);
    if (m_bSeccionLlena && (c.isPunct() || c.isSpace())) {
        m_bSeccionLlena = false;
        return;
    }
    const Section eSeccion = currentSection();
    if (eSeccion == YearSection && TecleaYearDeCeros(c))
        return;
    if (c.isNull() || (c.isPrint() && !c.isDigit()))
        CompletaYear();
    const int nSeccion = currentSectionIndex();
    const QDate antes = QDateTimeEdit::date();
    const int nDia = ((lineEdit()->hasSelectedText() ? QString() : sectionText(DaySection)) + c).toInt();
    {
        const QScopedValueRollback<bool> guarda(m_bTecleando, c.isPrint() || pEvento->key() == Qt::Key_Backspace);
        QDateTimeEdit::keyPressEvent(pEvento);
    }
    m_bSeccionLlena = c.isLetterOrNumber() && currentSectionIndex() != nSeccion;
    if (!c.isPrint() || isReadOnly()) {
        m_nDiaTecleado = 0;
        m_szYearTecleado.clear();
        return;
    }
    // Four digits of a year where two are shown: Qt stops at the century.
    const bool bEnYearCorto = eSeccion == YearSection && TieneYearCorto(displayFormat()) && c.isDigit() && !m_bSeccionLlena;
    m_szYearTecleado = bEnYearCorto ? m_szYearTecleado + c : QString();
    const int nYear = m_szYearTecleado.toInt();
    if (nYear >= 1900 && nYear < 2100) {
        PonYearTecleado(nYear);
        return;
    }
    if (eSeccion == DaySection && c.isDigit()) {
        if (m_bSeccionLlena && c == '3' && antes.month() == 2 && sectionText(DaySection) == QLatin1String("3")) {
            lineEdit()->setCursorPosition(lineEdit()->text().indexOf('3') + 1);      // 30 or 31, of a month to come
            m_bSeccionLlena = false;
        }
        m_nDiaTecleado = sectionText(DaySection).toInt();
        if (m_nDiaTecleado == antes.daysInMonth() && nDia > m_nDiaTecleado && nDia <= 31)
            m_nDiaTecleado = nDia;
    } else if (m_nDiaTecleado) {
        const QDate fecha = QDateTimeEdit::date();
        const QDate tecleada(fecha.year(), fecha.month(), m_nDiaTecleado);
        if (tecleada.isValid() && tecleada != fecha)
            QDateTimeEdit::setDate(tecleada);
    }
}

void VDateTimeEdit::PonYearTecleado(int nYear)
{
    const QDate fecha = QDateTimeEdit::date();
    const QDate tecleada(nYear, fecha.month(), qMax(fecha.day(), m_nDiaTecleado));
    QDateTimeEdit::setDate(tecleada.isValid() ? tecleada : QDate(nYear, fecha.month(), fecha.day()));
    m_szYearTecleado.clear();
}

// Left with two digits it is read as everywhere else; with a time behind it Qt would put back the old one.
void VDateTimeEdit::CompletaYear()
{
    const QString szYear = currentSection() == YearSection && !TieneYearCorto(displayFormat()) ? sectionText(YearSection) : QString();
    if (szYear.size() == 2)
        PonYearTecleado(AjustaSigloFecha(QDate(1900 + szYear.toInt(), 1, 1)).year());
}

// Of four digits no year begins with a 0, which Qt makes 0000 at once: it is one of the two in "05".
bool VDateTimeEdit::TecleaYearDeCeros(QChar c)
{
    const bool bSegundo = m_szYearTecleado == QLatin1String("0");
    const bool bPrimero = m_szYearTecleado.isEmpty() && c == '0'
        && (sectionText(YearSection).isEmpty() || lineEdit()->selectedText() == sectionText(YearSection));
    if (TieneYearCorto(displayFormat()) || isReadOnly() || !c.isDigit() || !(bPrimero || bSegundo))
        return false;
    if (bPrimero)
        m_szYearTecleado = c;
    else
        PonYearTecleado(AjustaSigloFecha(QDate(1900 + c.digitValue(), 1, 1)).year());
    return true;
}

void VDateTimeEdit::focusOutEvent(QFocusEvent *pEvento)
{
    m_bSeccionLlena = false;
    m_nDiaTecleado = 0;
    m_szYearTecleado.clear();
    QDateTimeEdit::focusOutEvent(pEvento);
}

void VDateTimeEdit::paintEvent(QPaintEvent *pEvento)
{
    if (!m_bTieneValor)
        VaciaTexto();
    QDateTimeEdit::paintEvent(pEvento);
}

bool VDateTimeEdit::focusNextPrevChild(bool bSiguiente)
{
    CompletaYear();
    return m_bTieneValor ? QDateTimeEdit::focusNextPrevChild(bSiguiente) : QWidget::focusNextPrevChild(bSiguiente);
}

void VDateTimeEdit::wheelEvent(QWheelEvent *pEvento)
{
    if (hasFocus())
        QDateTimeEdit::wheelEvent(pEvento);
    else
        pEvento->ignore();
}
