#pragma once
#include "campotecleado.h"
#include "fechas.h"
#include <QDateTimeEdit>
#include <QPainter>

// Extends Qt's editors of dates and times. Until something is typed, their sections work as in Qt. The first key replaces
// the whole text by a new one, which is then read as a whole; a number alone changes only the section that was selected.
// Parts that aren't typed keep their values.
template <typename Base> class VEditorMomento : public VCampoTecleado<Base>
{
public:
    template <typename... Valores> explicit VEditorMomento(Valores &&...valores) : VCampoTecleado<Base>(std::forward<Valores>(valores)...)
    {
        if (TieneYearCorto(this->displayFormat()))                    // Qt reads years of two digits as 19xx
            this->setDisplayFormat(this->displayFormat().replace(QLatin1String("yy"), QLatin1String("yyyy")));
        QObject::disconnect(Linea(), SIGNAL(cursorPositionChanged(int,int)), this, SLOT(_q_editorCursorPositionChanged(int,int)));
        QObject::connect(Linea(), &QLineEdit::cursorPositionChanged, this, [this](int nDesde, int nPos) {
            if (!m_antes && !Linea()->isModified())                   // not while typing: Qt would select a section
                QMetaObject::invokeMethod(this, "_q_editorCursorPositionChanged", Q_ARG(int, nDesde), Q_ARG(int, nPos));
        });
        QObject::connect(Linea(), &QLineEdit::textEdited, this, [this] {
            if (!m_antes)                                             // changed by something other than a key
                Empieza(-1, true);
            m_bTecleado = true;
        });
        QObject::connect(Linea(), &QLineEdit::textChanged, this, [this] { Sigue(); });
        QObject::connect(this, &QDateTimeEdit::dateTimeChanged, this, [this] {
            if (!Linea()->isModified())                               // another value was set
                Acaba();
            MarcaParte();                                             // selects the whole section: Qt keeps the old length
        });
    }

    bool LeeLoTecleado() override
    {
        QDateTime valor;
        const bool bBien = !m_antes || Lee(Linea()->text(), valor);
        if (!bBien)
            this->PonMarca(true);
        else if (m_antes)
            Deja(valor);
        return bBien;
    }

    void Olvida() override
    {
        if (!LeeLoTecleado())
            Deja(QDateTime(*m_antes));
        m_bTecleado = false;                  // otherwise Tab would leave the field
    }

    QValidator::State validate(QString &szTexto, int &) const override
    {
        QDateTime valor;
        const bool bBien = szTexto.isEmpty() || (m_antes ? Lee(szTexto, valor) : szTexto == TextoDe(this->QDateTimeEdit::dateTime()));
        return bBien ? QValidator::Acceptable : QValidator::Intermediate;
    }
    void fixup(QString &) const override {}

protected:
    // Editors that can be blank override these functions. A null value means a blank field.
    virtual QDateTime GetValor() const { return this->QDateTimeEdit::dateTime(); }
    virtual void PonValor(QDateTime const &valor) { this->QDateTimeEdit::setDateTime(valor); }
    // Returns the value that supplies the missing parts when the whole text is replaced.
    virtual QDateTime GetPresente() const { return *m_antes; }
    virtual QDateTime GetVacio() const { return *m_antes; }           // the value of a text that was erased completely

    bool EstaTecleando() const { return m_antes.has_value(); }
    void Acaba()
    {
        if (!m_antes)
            return;
        m_antes.reset();
        this->PonSinLeer(false);
        PonResto(QDateTime());
        const QSignalBlocker sordo(Linea());
        Linea()->setText(Linea()->text());    // clears the undo history
    }

    QDateTime dateTimeFromText(QString const &szTexto) const override
    {
        QDateTime valor;
        return m_antes && Lee(szTexto, valor) && valor.isValid() ? valor : this->QDateTimeEdit::dateTime();
    }
    // Qt often replaces the text by that of its value. Returns the typed text instead if it means this value.
    QString textFromDateTime(QDateTime const &valor) const override
    {
        QDateTime leido;
        const bool bLeido = m_antes && (Lee(Linea()->text(), leido), valor == (leido.isValid() ? leido : this->QDateTimeEdit::dateTime()));
        return bLeido ? Linea()->text() : TextoDe(valor);
    }

    void keyPressEvent(QKeyEvent *pEvento) override
    {
        const int nTecla = pEvento->key();
        const Qt::KeyboardModifiers mandos = pEvento->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier);
        const bool bBorra = nTecla == Qt::Key_Backspace || nTecla == Qt::Key_Delete || pEvento->matches(QKeySequence::Cut);
        const bool bSigno = !pEvento->text().isEmpty() && pEvento->text().at(0).isPrint()
            && (!mandos || mandos == (Qt::ControlModifier | Qt::AltModifier));                // Ctrl and Alt together: AltGr
        if (this->isReadOnly() || !(bBorra || bSigno || pEvento->matches(QKeySequence::Paste))) {
            if (nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter)
                LeeLoTecleado();
            return Base::keyPressEvent(pEvento);
        }
        Comienza(bBorra);
        QCoreApplication::sendEvent(Linea(), pEvento);
        if (!Linea()->isModified())           // the key has changed nothing
            m_antes.reset();
        if (m_antes && Linea()->text().isEmpty() && !m_bBorrado)
            Vuelve();
    }

    void contextMenuEvent(QContextMenuEvent *pEvento) override
    {
        Comienza(false);                      // text pasted from the menu counts as typed
        m_bBorrado = true;
        const QPointer<QWidget> este(this);
        VCampoTecleado<Base>::contextMenuEvent(pEvento);
        if (este && !Linea()->isModified())
            m_antes.reset();
    }

    void mousePressEvent(QMouseEvent *pEvento) override
    {
        LeeLoTecleado();                      // the calendar may open, and needs the typed date
        VCampoTecleado<Base>::mousePressEvent(pEvento);
    }

    // Paints the rest of the value in grey behind the typed text.
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        if (pObjeto != Linea() || pEvento->type() != QEvent::Paint || m_szResto.isEmpty())
            return VCampoTecleado<Base>::eventFilter(pObjeto, pEvento);
        pObjeto->event(pEvento);
        constexpr int nAntesDelCursor = 5;    // pixels from the left edge of Qt's cursor rectangle
        QRect lugar = Linea()->inputMethodQuery(Qt::ImCursorRectangle).toRect();
        lugar.moveLeft(lugar.left() + nAntesDelCursor + Linea()->fontMetrics().horizontalAdvance(Linea()->text().mid(Linea()->cursorPosition())));
        QPainter pintor(Linea());
        pintor.setPen(Linea()->palette().color(QPalette::PlaceholderText));
        pintor.drawText(lugar, Qt::AlignLeft | Qt::AlignTop | Qt::TextDontClip, m_szResto);
        return true;
    }

    // In Qt, Tab moves from section to section. Here it leaves the field once something was typed.
    bool focusNextPrevChild(bool bSiguiente) override
    {
        return LeeLoTecleado() && m_bTecleado ? this->QWidget::focusNextPrevChild(bSiguiente) : Base::focusNextPrevChild(bSiguiente);
    }

    void focusOutEvent(QFocusEvent *pEvento) override
    {
        VCampoTecleado<Base>::focusOutEvent(pEvento);
        m_bTecleado = m_bTecleado && (m_antes || VuelveLuego(pEvento));
    }

private:
    QLineEdit *Linea() const { return this->lineEdit(); }
    QString TextoDe(QDateTime const &valor) const { return Base::textFromDateTime(valor); }
    bool TieneFecha() const { return this->displayedSections() & QDateTimeEdit::DateSections_Mask; }
    bool TieneHora() const { return this->displayedSections() & QDateTimeEdit::TimeSections_Mask; }

    // --- What the text means ---

    // True: the number read as a year can be one. Four digits may also be a time ("5/4 1430") or, before
    // a time, a day and a month. In a field with a time, a number under 1970 is a year only if a time
    // follows: records can't store earlier dates with a time.
    bool EsYear(VMomentoLeido const &leido) const
    {
        const int nPrimero = TieneHora() && leido.nHora < 0 ? 1970 : 1000;
        return leido.nCifrasYear < 4 || (leido.nYear >= nPrimero && (leido.nHora < 0 || leido.nMes >= 0));
    }

    // Reads a text that is only a number, as the value of the selected section. Each separator before the number means one
    // section further. False: the text is something else, or has too many or too few digits for the section.
    bool LeeNumero(QString const &szTexto, VMomentoLeido &leido) const
    {
        static const QRegularExpression solo(QStringLiteral("^([/.:,-]*)(\\d\\d?|\\d{4})[/.:,-]?$"));
        const auto hallado = solo.match(szTexto);
        const int nParte = qMax(0, m_nParte) + hallado.capturedLength(1), nValor = hallado.captured(2).toInt();
        leido = {};
        leido.nCifrasYear = hallado.capturedLength(2);
        switch (hallado.hasMatch() ? this->sectionAt(nParte + (this->sectionAt(nParte) == QDateTimeEdit::AmPmSection)) : QDateTimeEdit::NoSection) {
        case QDateTimeEdit::YearSection: leido.nYear = nValor; return leido.nCifrasYear > 1 && EsYear(leido);
        case QDateTimeEdit::MonthSection: leido.nMes = nValor; break;
        case QDateTimeEdit::DaySection: leido.nDia = nValor; break;
        case QDateTimeEdit::HourSection: leido.nHora = nValor; leido.nMinuto = m_mostrado.time().minute(); break;
        case QDateTimeEdit::MinuteSection: leido.nMinuto = nValor; break;
        case QDateTimeEdit::SecondSection: leido.nSegundo = nValor; break;
        default: return false;
        }
        return leido.nCifrasYear <= 2;
    }

    // Inserts missing separators: "0110261430" becomes "01.10.26 14:30".
    QString ConSignos(QString szTexto) const
    {
        static const QRegularExpression hora(QStringLiteral("(^| )(\\d\\d?)(\\d\\d)(?=\\D*$)")),
            conSegundos(QStringLiteral("(^| )(\\d\\d?)(\\d\\d)(\\d\\d)(?=\\D*$)"));
        if (TieneFecha() && !(szTexto.size() <= 4 && this->sectionAt(qMax(0, m_nParte)) & QDateTimeEdit::TimeSections_Mask)) {
            const QString szOrden = OrdenDeFecha(this->displayFormat());
            QString szPartes;                 // a group for each part of the date; "MM/yyyy" has two
            for (QChar c : szOrden)
                szPartes += c == 'y' ? QStringLiteral("(\\d\\d|\\d{4})?") : QStringLiteral("(\\d\\d)");
            szTexto.replace(QRegularExpression('^' + szPartes + QStringLiteral("(\\d{4})?(?= |$)")),
                            QStringLiteral("\\1.\\2.\\3.").left(3 * szOrden.size() - 1) + QStringLiteral(" \\%1").arg(szOrden.size() + 1));
        }
        if (!TieneHora())                     // "5 4 205" has no time but a mistyped year
            return szTexto;
        return szTexto.replace(hora, QStringLiteral("\\1\\2:\\3")).replace(conSegundos, QStringLiteral("\\1\\2:\\3:\\4"));
    }

    // Reads a date, a time or both: a date may be pasted with its time, and a time with its date. False: the text can't be
    // read, or has nothing that the field shows.
    bool LeePartes(QString const &szTexto, VMomentoLeido &leido) const
    {
        if (TieneFecha())
            return LeeMomento(szTexto, this->displayFormat(), this->locale(), leido) && (leido.TieneAlgoDeFecha() || TieneHora()) && EsYear(leido);
        return LeeMomento(szTexto, QString(), this->locale(), leido)
            || (LeeMomento(szTexto, this->locale().dateFormat(QLocale::ShortFormat), this->locale(), leido) && leido.TieneAlgoDeHora());
    }

    bool LeeTodo(QString const &szTexto, VMomentoLeido &leido) const
    {
        const QString szLlano = LecturaDeFechas::Llana(szTexto);
        const bool bCifras = std::all_of(szLlano.begin(), szLlano.end(), [](QChar c) { return c.isDigit(); });
        const bool bNumero = LeeNumero(szLlano, leido);
        const QTime hora = m_mostrado.time();
        static const QRegularExpression noche(QStringLiteral(" 2[1-3][0-5]\\d$"));            // a time, not a year: "5/4 2130"
        if (!bNumero && (bCifras || noche.match(szLlano).hasMatch() || !LeePartes(szTexto, leido)) && !LeePartes(ConSignos(szLlano), leido))
            return TieneHora() && szLlano.at(0).isLetter()                                    // only AM or PM was typed
                && LeePartes(QTime((hora.hour() + 11) % 12 + 1, hora.minute()).toString(QStringLiteral("h:mm ")) + szLlano, leido);
        // A time typed alone, without AM or PM, may keep the one that is shown. All others are read as 24-hour times.
        const bool bDetras = this->sectionAt(this->sectionCount() - 1) == QDateTimeEdit::AmPmSection;
        if ((bDetras || (bNumero && this->displayedSections() & QDateTimeEdit::AmPmSection)) && m_nParte >= 0 && leido.nMitad < 0
            && leido.nHora > 0 && leido.nHora < 12 && !leido.TieneAlgoDeFecha() && !szLlano.startsWith('0'))
            leido.nMitad = hora.hour() / 12;
        return true;
    }

    // False: the text is invalid; valor gets the value from before typing.
    bool Lee(QString const &szTexto, QDateTime &valor) const
    {
        valor = *m_antes;
        const bool bVacio = LecturaDeFechas::Llana(szTexto).isEmpty();
        if (bVacio && m_bBorrado)
            valor = GetVacio();
        if (bVacio || (valor.isValid() && szTexto == TextoDe(valor)))
            return true;
        VMomentoLeido leido;
        if (!LeeTodo(szTexto, leido))
            return false;
        if (leido.nYear == m_mostrado.date().year() % 100 && TieneYearCorto(this->displayFormat())) {
            leido.nYear = m_mostrado.date().year();                   // the century that is shown
            leido.nCifrasYear = 4;
        }
        const QDate fecha = TieneFecha() ? leido.GetFecha(m_mostrado.date()) : m_mostrado.date();
        const QTime hora = TieneHora() ? leido.GetHora(m_mostrado.time()) : m_mostrado.time();
        const QDateTime leida = MomentoDe(fecha, hora, this->timeSpec());
        if (TieneHora() && leido.nSegundo > 0 && !(this->displayedSections() & QDateTimeEdit::SecondSection))
            return false;                                             // the field shows no seconds
        if (!fecha.isValid() || !hora.isValid() || !leida.isValid() || leida < this->minimumDateTime() || leida > this->maximumDateTime())
            return false;
        valor = leida;
        return true;
    }

    // --- Typing ---

    void Empieza(int nParte, bool bBorra)
    {
        if (!m_antes)
            m_antes = GetValor();
        m_nParte = nParte;
        m_bBorrado = bBorra;
        m_mostrado = nParte < 0 ? GetPresente() : *m_antes;
    }

    void MarcaTodo()                          // blocks signals: Qt would change its current section
    {
        const QSignalBlocker sordo(Linea());
        Linea()->selectAll();
    }
    void MarcaParte()
    {
        if (!m_antes && this->window()->focusWidget() == this && !Linea()->text().isEmpty())
            this->setSelectedSection(this->currentSection());
    }

    // Starts typing, before a key changes the text. The key will replace the whole text, unless it erases without a
    // selection, or something other than exactly one section is selected.
    void Comienza(bool bBorra) override
    {
        const int nInicio = Linea()->selectionStart(), nLargo = Linea()->selectedText().size();
        const bool bTodo = nLargo == Linea()->text().size();
        if (this->isReadOnly() || (m_antes && !(bTodo && nLargo)))
            return;
        if (bTodo || (!nLargo && bBorra))
            return Empieza(-1, bBorra);
        const int nPos = nLargo ? nInicio : Linea()->cursorPosition();
        Linea()->home(false);                 // Qt updates its current section only when the cursor moves into it
        Linea()->end(false);
        Linea()->setCursorPosition(nPos);
        const int nActual = this->currentSectionIndex(), nParte = nActual >= 0 ? nActual : nPos ? this->sectionCount() - 1 : 0;
        this->setSelectedSection(this->currentSection());
        if (nLargo && (Linea()->selectionStart() != nInicio || Linea()->selectedText().size() != nLargo)) {
            Linea()->setSelection(nInicio, nLargo);                   // restores the selection, which isn't exactly one section
            return Empieza(-1, true);
        }
        Empieza(nParte, bBorra);
        MarcaTodo();
    }

    // Called at each change of the text.
    void Sigue()
    {
        if (!m_antes)
            return;
        if (!Linea()->isModified())           // the user has undone everything
            return Vuelve();
        QDateTime valor;
        this->PonSinLeer(!Lee(Linea()->text(), valor));
        if (this->keyboardTracking())
            PonValor(valor);
        PonResto(valor);
    }

    // Shows in grey the end of the value's text, if it completes the typed text without changing the value.
    void PonResto(QDateTime const &valor)
    {
        const QString szTexto = Linea()->text(), szValor = valor.isValid() && !szTexto.isEmpty() ? TextoDe(valor) : QString();
        m_szResto.clear();
        QDateTime mismo;
        for (int i = 0; i < szValor.size() && m_szResto.isEmpty(); i++) {
            const QString szFinal = szValor.mid(i);
            const bool bFalta = !szFinal.at(0).isLetterOrNumber() && !szTexto.endsWith(szFinal.trimmed(), Qt::CaseInsensitive);
            if (bFalta && Lee(szTexto + szFinal, mismo) && mismo == valor)
                m_szResto = szFinal;
        }
        constexpr int nBordes = 6;            // pixels for the margins of the line and its cursor
        if (Linea()->fontMetrics().horizontalAdvance(szTexto + m_szResto) + nBordes > Linea()->width())
            m_szResto.clear();                // no room: the typed text would scroll
        Linea()->setTextMargins(0, 0, Linea()->fontMetrics().horizontalAdvance(m_szResto), 0);
    }

    // Ends typing and shows the text of the value.
    void Deja(QDateTime const &valor)
    {
        Acaba();
        PonValor(valor);
        MarcaParte();
    }
    void Vuelve()
    {
        const bool bTodo = m_nParte < 0;
        Deja(QDateTime(*m_antes));
        if (bTodo)
            MarcaTodo();
    }

    std::optional<QDateTime> m_antes;         // while the user types: the value from before the first key
    QDateTime m_mostrado;                     // supplies the parts that aren't typed
    int m_nParte = -1;                        // section that was selected; -1: none, or the whole text
    bool m_bBorrado = false;                  // true: an empty text means a blank field, not the old value
    bool m_bTecleado = false;                 // something was typed since the field got the focus
    QString m_szResto;                        // the rest of the value, in grey behind the text
};
