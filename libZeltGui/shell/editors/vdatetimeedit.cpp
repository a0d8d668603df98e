/*
 * Adds a blank state to QDateTimeEdit, which by itself has a value at all times. m_bTieneValor
 * says whether Qt's value counts; while it is false, the getters return null and the text is kept
 * empty, though Qt still holds its old value. Setters update this flag before they call Qt,
 * because Qt's signals run listeners that may read the value at once. Qt's change signals come
 * back to OnDateTimeChanged() and OnDateChanged(), which set the flag again, and SetIsValidDate()
 * shares it with the calendar.
 */
#include "vdatetimeedit.h"
#include "fechas.h"
#include "shell/editors/vccalendarwidget.h"
#include "shell/vcsettings.h"
#include <QCoreApplication>
#include <QKeyEvent>
#include <QRegularExpression>
#include <QSignalBlocker>
#include <QStyleOptionComboBox>

VDateTimeEdit::VDateTimeEdit(QWidget *pParent) : VEditorMomento(pParent)
{
    Inicia();
    // Inicia() sets the flag from the date that Qt starts with, so blank has to be set after it.
    SetIsValidDate(false);
}

VDateTimeEdit::VDateTimeEdit(QDateTime const &tiempo, QWidget *pParent) : VEditorMomento(tiempo, pParent)
{
    Inicia();
}

VDateTimeEdit::VDateTimeEdit(QDate const &fecha, QWidget *pParent) : VEditorMomento(fecha, pParent)
{
    Inicia();
}

VDateTimeEdit::VDateTimeEdit(QTime const &hora, QWidget *pParent) : VEditorMomento(hora, pParent)
{
    Inicia();
}

VDateTimeEdit::VDateTimeEdit(QVariant const &valor, QVariant::Type eTipo, QWidget *pParent)
    : VEditorMomento(valor, eTipo, pParent)
{
    // The type is passed on because EsSoloFecha() is still false here: while this base constructor
    // runs, inherits() doesn't know the derived class yet.
    Inicia(eTipo == QVariant::Date);
}

void VDateTimeEdit::Inicia(bool bSoloFecha)
{
    // Asks Qt's own function, since dateTime() of this class returns null until the flag is set.
    SetIsValidDate(MomentoONada(QDateTimeEdit::dateTime()).isValid());
    connect(this, &QDateTimeEdit::dateChanged, this, &VDateTimeEdit::OnDateChanged);
    connect(this, &QDateTimeEdit::dateTimeChanged, this, &VDateTimeEdit::OnDateTimeChanged);
    QString szFormato = VCSettings().value(QStringLiteral("DateFormat")).toString();
    if (szFormato.isEmpty())
        szFormato = displayFormat();
    // Cuts from the first h, with the blanks and commas before it: "dd/MM/yyyy, hh:mm" becomes
    // "dd/MM/yyyy".
    if (bSoloFecha)
        szFormato.remove(QRegularExpression(QStringLiteral("[\\s,]*[hH].*")));
    setDisplayFormat(szFormato);
    setMinimumDate(QDate(100, 1, 1));         // Qt's own is in 1752
}

void VDateTimeEdit::SetIsValidDate(bool bValida)
{
    m_bTieneValor = bValida;
    if (auto *pCalendario = qobject_cast<VCCalendarWidget *>(calendarWidget()))
        pCalendario->SetIsValidDate(bValida);
    if (!bValida)
        VaciaTexto();
}

// Removes the text of a blank field. Called before each event, since Qt often writes its own value again.
void VDateTimeEdit::VaciaTexto()
{
    if (EstaTecleando() || lineEdit()->text().isEmpty())
        return;
    const QSignalBlocker bloqueo(lineEdit());
    lineEdit()->setText(QString());           // not clear(): that could be undone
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
    Acaba();
    Pon(tiempo);
}

void VDateTimeEdit::Pon(QDateTime const &tiempo)
{
    const bool bEstabaVacio = !m_bTieneValor;
    const QDateTime antes = QDateTimeEdit::dateTime();
    // In a date field 1 January 1970 is a real date, so MomentoONada() isn't asked there.
    SetIsValidDate(EsSoloFecha() ? tiempo.isValid() : MomentoONada(tiempo).isValid());
    // Qt ignores an invalid value and keeps the old one, so the text has to be emptied afterwards.
    QDateTimeEdit::setDateTime(tiempo);
    if (!m_bTieneValor) {
        VaciaTexto();
        return;
    }
    // Qt emits no signal if a blank field gets the value that Qt still has for it.
    if (bEstabaVacio && EsSoloFecha() && antes.date() == QDateTimeEdit::date())
        emit dateChanged(QDateTimeEdit::date());
    else if (bEstabaVacio && !EsSoloFecha() && antes == QDateTimeEdit::dateTime())
        emit dateTimeChanged(antes);
}

void VDateTimeEdit::setDate(QDate const &fecha)
{
    // Qt's popup calls this slot too. The sender and the index of its signal tell a popup that
    // closes without a choice from an ordinary call.
    auto *pCalendario = qobject_cast<VCCalendarWidget *>(calendarWidget());
    if (pCalendario && sender() == pCalendario->parent()
        && senderSignalIndex() == sender()->metaObject()->indexOfSignal("hidingCalendar(QDate)")) {
        // The calendar was closed without a choice: the date from before returns.
        const QDate antes = pCalendario->GetFechaAlAbrir();
        if (antes.isValid())
            QDateTimeEdit::setDate(antes);
        else
            PonValor(QDateTime());
        return;
    }
    Acaba();
    const bool bEstabaVacio = !m_bTieneValor;
    const QDateTime antes = QDateTimeEdit::dateTime();
    SetIsValidDate(fecha.isValid());
    if (bEstabaVacio && fecha.isValid())
        QDateTimeEdit::setDateTime(fecha.startOfDay());                 // midnight, not the time of an erased value
    else
        QDateTimeEdit::setDate(fecha);
    if (!m_bTieneValor) {
        VaciaTexto();
        return;
    }
    // If Qt still holds 5 March 0:00 from before and 5 March is set, Qt sees no change, so the
    // signals are sent by hand.
    if (bEstabaVacio && antes == QDateTimeEdit::dateTime() && !EsSoloFecha())
        emit dateTimeChanged(antes);
    if (bEstabaVacio && antes.date() == QDateTimeEdit::date())
        emit dateChanged(antes.date());
}

// Sets a value that the user has chosen. Unlike setDateTime(), also emits a signal when the field becomes blank.
void VDateTimeEdit::PonValor(QDateTime const &valor)
{
    // Read before Pon() changes it: the extra signal is due only when a value is lost, not when a
    // blank field stays blank.
    const bool bTenia = m_bTieneValor;
    Pon(valor);
    if (bTenia && !m_bTieneValor)
        EsSoloFecha() ? emit dateChanged(QDate()) : emit dateTimeChanged(QDateTime());
}

void VDateTimeEdit::OnDateTimeChanged(QDateTime const &tiempo)
{
    SetIsValidDate(MomentoONada(tiempo).isValid());
}

void VDateTimeEdit::OnDateChanged(QDate const &fecha)
{
    // Qt emits dateTimeChanged before dateChanged, so in a date field this result is the last and
    // 1 January 1970 stays valid.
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

// Returns the place of the button that opens the calendar.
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

QDateTime VDateTimeEdit::GetPresente() const
{
    const QDateTime ahora = QDateTime::currentDateTime();
    const int nSegundos = displayedSections() & SecondSection ? ahora.time().second() : 0;       // only what the field shows
    // In a field without seconds, 14:05:37 gives 14:05:00.
    return MomentoDe(ahora.date(), EsSoloFecha() ? QTime(0, 0) : QTime(ahora.time().hour(), ahora.time().minute(), nSegundos));
}

void VDateTimeEdit::stepBy(int nPasos)
{
    if (!LeeLoTecleado() || m_bTieneValor) {
        VEditorMomento::stepBy(nPasos);
        return;
    }
    // The first step in a blank field sets the present moment, whatever nPasos is; later steps
    // count from there.
    setDateTime(GetPresente());
    setCurrentSectionIndex(0);
    setSelectedSection(currentSection());
}

void VDateTimeEdit::keyPressEvent(QKeyEvent *pEvento)
{
    const int nTecla = pEvento->key();
    if ((nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter) && LeeLoTecleado() && !m_bTieneValor) {
        // ignore() lets the key go on to the parent, such as a dialog with a default button.
        pEvento->ignore();
        emit editingFinished();
        return;
    }
    if (nTecla == Qt::Key_F4 && calendarPopup()) {
        // A click in the middle of the arrow makes Qt open the calendar as the mouse would.
        QMouseEvent clic(QEvent::MouseButtonPress, GetRectFlecha().center(), Qt::LeftButton, Qt::LeftButton, Qt::NoModifier);
        QCoreApplication::sendEvent(this, &clic);
        return;
    }
    VEditorMomento::keyPressEvent(pEvento);
}

bool VDateTimeEdit::event(QEvent *pEvento)
{
    if (!m_bTieneValor)
        VaciaTexto();
    return VEditorMomento::event(pEvento);
}

bool VDateTimeEdit::focusNextPrevChild(bool bSiguiente)
{
    // A blank field has no sections to walk through, so Tab leaves it at once.
    return m_bTieneValor || EstaTecleando() ? VEditorMomento::focusNextPrevChild(bSiguiente) : QWidget::focusNextPrevChild(bSiguiente);
}
