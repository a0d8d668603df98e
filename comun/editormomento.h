#pragma once
#include "campotecleado.h"
#include "fechas.h"
#include <QDateTimeEdit>
#include <QPainter>

// Qt's editors of dates and times. Until something is typed, their parts work as Qt's own. The first key begins a text in place of all
// that stood there, and it is read whole; a number alone is for the part that was marked. What isn't typed stays as it was.
template <typename Base> class VEditorMomento : public VCampoTecleado<Base>
{
public:
    template <typename... Valores> explicit VEditorMomento(Valores &&...valores) : VCampoTecleado<Base>(std::forward<Valores>(valores)...)
    {
        if (TieneYearCorto(this->displayFormat()))                    // two digits would mean the last century
            this->setDisplayFormat(this->displayFormat().replace(QLatin1String("yy"), QLatin1String("yyyy")));
        QObject::disconnect(Linea(), SIGNAL(cursorPositionChanged(int,int)), this, SLOT(_q_editorCursorPositionChanged(int,int)));
        QObject::connect(Linea(), &QLineEdit::cursorPositionChanged, this, [this](int nDesde, int nPos) {
            if (!m_antes && !Linea()->isModified())                   // else Qt would send it to one of its parts
                QMetaObject::invokeMethod(this, "_q_editorCursorPositionChanged", Q_ARG(int, nDesde), Q_ARG(int, nPos));
        });
        QObject::connect(Linea(), &QLineEdit::textEdited, this, [this] {
            if (!m_antes)                                             // not by a key
                Empieza(-1, true);
            m_bTecleado = true;
        });
        QObject::connect(Linea(), &QLineEdit::textChanged, this, [this] { Sigue(); });
        QObject::connect(this, &QDateTimeEdit::dateTimeChanged, this, [this] {
            if (!Linea()->isModified())                               // another value stands there
                Acaba();
            MarcaParte();                                             // Qt marks as much as was marked of the one before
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
        m_bTecleado = false;                  // another value may come
    }

    QValidator::State validate(QString &szTexto, int &) const override
    {
        QDateTime valor;
        const bool bBien = szTexto.isEmpty() || (m_antes ? Lee(szTexto, valor) : szTexto == TextoDe(this->QDateTimeEdit::dateTime()));
        return bBien ? QValidator::Acceptable : QValidator::Intermediate;
    }
    void fixup(QString &) const override {}

protected:
    // For editors that may be blank: then their value is a null one.
    virtual QDateTime GetValor() const { return this->QDateTimeEdit::dateTime(); }
    virtual void PonValor(QDateTime const &valor) { this->QDateTimeEdit::setDateTime(valor); }
    virtual QDateTime GetPresente() const { return *m_antes; }        // the rest, where nothing is left of what stood there
    virtual QDateTime GetVacio() const { return *m_antes; }           // what it means that all was erased

    bool EstaTecleando() const { return m_antes.has_value(); }
    void Acaba()
    {
        if (!m_antes)
            return;
        m_antes.reset();
        this->PonSinLeer(false);
        PonResto(QDateTime());
        const QSignalBlocker sordo(Linea());
        Linea()->setText(Linea()->text());    // nothing of it can be undone any more
    }

    QDateTime dateTimeFromText(QString const &szTexto) const override
    {
        QDateTime valor;
        return m_antes && Lee(szTexto, valor) && valor.isValid() ? valor : this->QDateTimeEdit::dateTime();
    }
    // Qt writes its value back whenever it likes: not over the text that it was read from.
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
            && (!mandos || mandos == (Qt::ControlModifier | Qt::AltModifier));                // both: AltGr
        if (this->isReadOnly() || !(bBorra || bSigno || pEvento->matches(QKeySequence::Paste))) {
            if (nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter)
                LeeLoTecleado();
            return Base::keyPressEvent(pEvento);
        }
        Comienza(bBorra);
        QCoreApplication::sendEvent(Linea(), pEvento);
        if (!Linea()->isModified())           // there was nothing to erase
            m_antes.reset();
        if (m_antes && Linea()->text().isEmpty() && !m_bBorrado)
            Vuelve();
    }

    void contextMenuEvent(QContextMenuEvent *pEvento) override
    {
        Comienza(false);                      // what it puts in is typed as well
        m_bBorrado = true;
        const QPointer<QWidget> este(this);
        VCampoTecleado<Base>::contextMenuEvent(pEvento);
        if (este && !Linea()->isModified())
            m_antes.reset();
    }

    void mousePressEvent(QMouseEvent *pEvento) override
    {
        LeeLoTecleado();                      // the calendar takes its date now
        VCampoTecleado<Base>::mousePressEvent(pEvento);
    }

    // Behind what is typed the rest is painted in grey.
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        if (pObjeto != Linea() || pEvento->type() != QEvent::Paint || m_szResto.isEmpty())
            return VCampoTecleado<Base>::eventFilter(pObjeto, pEvento);
        pObjeto->event(pEvento);
        constexpr int nAntesDelCursor = 5;    // of the rectangle that Qt gives
        QRect lugar = Linea()->inputMethodQuery(Qt::ImCursorRectangle).toRect();
        lugar.moveLeft(lugar.left() + nAntesDelCursor + Linea()->fontMetrics().horizontalAdvance(Linea()->text().mid(Linea()->cursorPosition())));
        QPainter pintor(Linea());
        pintor.setPen(Linea()->palette().color(QPalette::PlaceholderText));
        pintor.drawText(lugar, Qt::AlignLeft | Qt::AlignTop | Qt::TextDontClip, m_szResto);
        return true;
    }

    // Qt goes from part to part: only while nothing was typed.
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

    // Four figures may also be a time: "5/4 1430"; before one, a day and a month. Records hold no date with its time from before 1970.
    bool EsYear(VMomentoLeido const &leido) const
    {
        const int nPrimero = TieneHora() && leido.nHora < 0 ? 1970 : 1000;
        return leido.nCifrasYear < 4 || (leido.nYear >= nPrimero && (leido.nHora < 0 || leido.nMes >= 0));
    }

    // A number alone. With a sign in front it is for the next part.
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

    // "0110261430" as "01.10.26 14:30".
    QString ConSignos(QString szTexto) const
    {
        static const QRegularExpression hora(QStringLiteral("(^| )(\\d\\d?)(\\d\\d)(?=\\D*$)")),
            conSegundos(QStringLiteral("(^| )(\\d\\d?)(\\d\\d)(\\d\\d)(?=\\D*$)"));
        if (TieneFecha() && !(szTexto.size() <= 4 && this->sectionAt(qMax(0, m_nParte)) & QDateTimeEdit::TimeSections_Mask)) {
            const QString szOrden = OrdenDeFecha(this->displayFormat());
            QString szPartes;                 // "MM/yyyy" has two
            for (QChar c : szOrden)
                szPartes += c == 'y' ? QStringLiteral("(\\d\\d|\\d{4})?") : QStringLiteral("(\\d\\d)");
            szTexto.replace(QRegularExpression('^' + szPartes + QStringLiteral("(\\d{4})?(?= |$)")),
                            QStringLiteral("\\1.\\2.\\3.").left(3 * szOrden.size() - 1) + QStringLiteral(" \\%1").arg(szOrden.size() + 1));
        }
        if (!TieneHora())                     // "5 4 205" is a slip in the year
            return szTexto;
        return szTexto.replace(hora, QStringLiteral("\\1\\2:\\3")).replace(conSegundos, QStringLiteral("\\1\\2:\\3:\\4"));
    }

    // False: it is no such thing, or tells nothing of what the field shows. A date may have its time with it, and a time its date.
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
        static const QRegularExpression noche(QStringLiteral(" 2[1-3][0-5]\\d$"));            // "5/4 2130"
        if (!bNumero && (bCifras || noche.match(szLlano).hasMatch() || !LeePartes(szTexto, leido)) && !LeePartes(ConSignos(szLlano), leido))
            return TieneHora() && szLlano.at(0).isLetter()                                    // AM or PM alone
                && LeePartes(QTime((hora.hour() + 11) % 12 + 1, hora.minute()).toString(QStringLiteral("h:mm ")) + szLlano, leido);
        // It stays where it stands behind a time that is typed alone; all else goes by the 24-hour clock.
        const bool bDetras = this->sectionAt(this->sectionCount() - 1) == QDateTimeEdit::AmPmSection;
        if ((bDetras || (bNumero && this->displayedSections() & QDateTimeEdit::AmPmSection)) && m_nParte >= 0 && leido.nMitad < 0
            && leido.nHora > 0 && leido.nHora < 12 && !leido.TieneAlgoDeFecha() && !szLlano.startsWith('0'))
            leido.nMitad = hora.hour() / 12;
        return true;
    }

    // False: it can't be read, and the value from before holds.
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
            leido.nYear = m_mostrado.date().year();                   // as shown
            leido.nCifrasYear = 4;
        }
        const QDate fecha = TieneFecha() ? leido.GetFecha(m_mostrado.date()) : m_mostrado.date();
        const QTime hora = TieneHora() ? leido.GetHora(m_mostrado.time()) : m_mostrado.time();
        const QDateTime leida = MomentoDe(fecha, hora, this->timeSpec());
        if (TieneHora() && leido.nSegundo > 0 && !(this->displayedSections() & QDateTimeEdit::SecondSection))
            return false;                                             // it takes whole minutes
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

    void MarcaTodo()                          // Qt would take note of another part
    {
        const QSignalBlocker sordo(Linea());
        Linea()->selectAll();
    }
    void MarcaParte()
    {
        if (!m_antes && this->window()->focusWidget() == this && !Linea()->text().isEmpty())
            this->setSelectedSection(this->currentSection());
    }

    // A key is about to write. It replaces all that stands there, but for what is corrected in its place.
    void Comienza(bool bBorra) override
    {
        const int nInicio = Linea()->selectionStart(), nLargo = Linea()->selectedText().size();
        const bool bTodo = nLargo == Linea()->text().size();
        if (this->isReadOnly() || (m_antes && !(bTodo && nLargo)))
            return;
        if (bTodo || (!nLargo && bBorra))
            return Empieza(-1, bBorra);
        const int nPos = nLargo ? nInicio : Linea()->cursorPosition();
        Linea()->home(false);                 // Qt takes note of a part only as the cursor gets there
        Linea()->end(false);
        Linea()->setCursorPosition(nPos);
        const int nActual = this->currentSectionIndex(), nParte = nActual >= 0 ? nActual : nPos ? this->sectionCount() - 1 : 0;
        this->setSelectedSection(this->currentSection());
        if (nLargo && (Linea()->selectionStart() != nInicio || Linea()->selectedText().size() != nLargo)) {
            Linea()->setSelection(nInicio, nLargo);                   // no part, or more than one
            return Empieza(-1, true);
        }
        Empieza(nParte, bBorra);
        MarcaTodo();
    }

    // At each change of the text.
    void Sigue()
    {
        if (!m_antes)
            return;
        if (!Linea()->isModified())           // all was undone
            return Vuelve();
        QDateTime valor;
        this->PonSinLeer(!Lee(Linea()->text(), valor));
        if (this->keyboardTracking())
            PonValor(valor);
        PonResto(valor);
    }

    // As much of the value's text as means the same behind what was typed.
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
        constexpr int nBordes = 6;            // of the line, and its cursor
        if (Linea()->fontMetrics().horizontalAdvance(szTexto + m_szResto) + nBordes > Linea()->width())
            m_szResto.clear();                // else what is typed would give way
        Linea()->setTextMargins(0, 0, Linea()->fontMetrics().horizontalAdvance(m_szResto), 0);
    }

    // From here on the text is that of the value.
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

    std::optional<QDateTime> m_antes;         // while somebody types: the value from before the first key
    QDateTime m_mostrado;                     // what isn't typed stays as in this one
    int m_nParte = -1;                        // the one that was marked; -1: all, or none
    bool m_bBorrado = false;                  // it began by erasing: it may end blank
    bool m_bTecleado = false;                 // something was typed since the field was entered
    QString m_szResto;                        // in grey behind the text
};
