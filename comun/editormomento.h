#pragma once
#include "campotecleado.h"
#include "fechatecleada.h"
#include <QDateTimeEdit>
#include <QKeyEvent>
#include <QScopedValueRollback>

// Qt's editors of dates and times, but what is typed or pasted is read all together. While it is no date it stays in sight, and
// the value is the one from before; the field marks it and keeps the focus. What wasn't typed stays as shown.
template <typename Base> class VEditorMomento : public VCampoTecleado<Base>
{
public:
    template <typename... Valores> explicit VEditorMomento(Valores &&...valores) : VCampoTecleado<Base>(std::forward<Valores>(valores)...)
    {
        if (TieneYearCorto(this->displayFormat()))                    // two digits would mean the last century
            this->setDisplayFormat(this->displayFormat().replace(QLatin1String("yy"), QLatin1String("yyyy")));
        QObject::connect(Linea(), &QLineEdit::textEdited, this, [this] {
            m_bPorFuera = !m_bTecla;
            Comienza();
            m_bTecleado = true;
        });
        QObject::connect(Linea(), &QLineEdit::textChanged, this, [this] {
            if (std::exchange(m_bPorFuera, false))
                Editado();
            Sigue();
        });
        QObject::connect(Linea(), &QLineEdit::selectionChanged, this, [this] { Recuerda(); });
        QObject::connect(Linea(), &QLineEdit::cursorPositionChanged, this, [this] { Recuerda(); });
        QObject::connect(this, &QDateTimeEdit::dateTimeChanged, this, [this] {
            if (!m_bTecleando && this->hasFocus() && !Linea()->text().isEmpty())
                this->setSelectedSection(this->currentSection());     // Qt marks as much as was marked of the value before
        });
    }

    bool LeeLoTecleado() override
    {
        if (!m_bTecleando)
            return true;
        const QString szTexto = Linea()->text();
        QDateTime valor = this->QDateTimeEdit::dateTime();
        if (szTexto != TextoDe(valor) && !szTexto.trimmed().isEmpty() && !Lee(szTexto, valor)) {
            this->PonMarca(true);
            return false;
        }
        const int nSeccion = SigueDondeEstaba() ? m_tecleo.GetSeccion() : this->sectionCount() - 1;
        Acaba();
        if (szTexto.trimmed().isEmpty())
            Vaciado();
        else
            PonValor(valor);
        if (nSeccion < this->sectionCount() && !Linea()->text().isEmpty()) {
            Linea()->home(false);             // Qt takes note of a section only as the cursor gets there
            this->setCurrentSectionIndex(nSeccion);
            this->setSelectedSection(this->sectionAt(nSeccion));
        }
        return true;
    }

    void Olvida() override
    {
        if (HayTextoSinLeer())
            PonAntes();
        m_bTecleado = false;                  // another value may come
    }

    QValidator::State validate(QString &szTexto, int &) const override
    {
        QDateTime valor;
        const bool bBien = szTexto == TextoDe(this->QDateTimeEdit::dateTime()) || Lee(szTexto, valor);
        return bBien ? QValidator::Acceptable : QValidator::Intermediate;
    }
    void fixup(QString &) const override {}

protected:
    // For editors that may be blank.
    virtual bool EstaVacio() const { return false; }
    virtual QDateTime GetParaEmpezar() const { return this->QDateTimeEdit::dateTime(); }      // shown when all of it is typed anew
    virtual void PonValor(QDateTime const &valor) { this->QDateTimeEdit::setDateTime(valor); }
    virtual void Vaciado() { PonAntes(); }                            // all was erased
    virtual void Leido() {}                                           // the text in sight is the value

    bool EstaTecleando() const { return m_bTecleando; }
    bool HayTextoSinLeer() const { return m_bTecleando && !this->hasAcceptableInput(); }
    bool EstabaVacio() const { return m_bEstabaVacio; }
    void PonAntes()
    {
        Acaba();
        PonValor(m_bEstabaVacio ? QDateTime() : m_antes);
    }
    void Acaba()
    {
        if (!std::exchange(m_bTecleando, false))
            return;
        this->PonSinLeer(false);
        QObject::connect(Linea(), SIGNAL(cursorPositionChanged(int,int)), this, SLOT(_q_editorCursorPositionChanged(int,int)));
    }

    QDateTime dateTimeFromText(QString const &szTexto) const override
    {
        QDateTime valor = this->QDateTimeEdit::dateTime();
        if (szTexto != TextoDe(valor))
            Lee(szTexto, valor);
        return valor;
    }
    // Qt writes its value back whenever it likes: not over what can't be read yet.
    QString textFromDateTime(QDateTime const &valor) const override
    {
        return m_bTecleando && valor == m_antes && HayTextoSinLeer() ? Linea()->text() : TextoDe(valor);
    }

    void keyPressEvent(QKeyEvent *pEvento) override
    {
        const int nTecla = pEvento->key();
        const Qt::KeyboardModifiers mandos = pEvento->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier);
        const QString szTexto = pEvento->text();
        const bool bBorra = (nTecla == Qt::Key_Backspace || nTecla == Qt::Key_Delete) && !pEvento->matches(QKeySequence::Cut);
        const bool bMueve = nTecla == Qt::Key_Left || nTecla == Qt::Key_Right || nTecla == Qt::Key_Home || nTecla == Qt::Key_End;
        if (this->isReadOnly()) {
            Base::keyPressEvent(pEvento);
        } else if (!szTexto.isEmpty() && szTexto.at(0).isPrint() && (!mandos || mandos == (Qt::ControlModifier | Qt::AltModifier))) {     // both: AltGr
            Teclea(szTexto);
        } else if (bBorra && Linea()->text().isEmpty()) {
            pEvento->accept();
        } else if (nTecla == Qt::Key_Backspace && !mandos && SigueDondeEstaba() && !m_tecleo.GetTeclas().isEmpty()) {
            m_tecleo.Borra();
            if (m_tecleo.GetTeclas().isEmpty() && m_tecleo.EmpezoVacia())
                Vacia();
            else
                Escribe();
        } else if (bBorra) {
            if (!BorraSeccion(Linea()->text(), Linea()->selectionStart(), Linea()->selectedText().size()))
                Corrige([pEvento, this] { QCoreApplication::sendEvent(Linea(), pEvento); });
        } else if (bMueve && !mandos && m_bTecleando) {
            Edita([pEvento, this] { QCoreApplication::sendEvent(Linea(), pEvento); });
        } else {
            const bool bPaso = nTecla == Qt::Key_Up || nTecla == Qt::Key_Down || nTecla == Qt::Key_PageUp || nTecla == Qt::Key_PageDown;
            if (!(bPaso || bMueve || nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter) || LeeLoTecleado())
                Base::keyPressEvent(pEvento);
        }
    }

    bool event(QEvent *pEvento) override
    {
        Recuerda();                           // Qt writes without a signal
        if (pEvento->type() != QEvent::InputMethod || this->isReadOnly())
            return VCampoTecleado<Base>::event(pEvento);
        Comienza();
        const bool bHecho = VCampoTecleado<Base>::event(pEvento);
        if (!m_bTecleado && static_cast<QInputMethodEvent *>(pEvento)->preeditString().isEmpty())
            Acaba();
        return bHecho;
    }
    void Compuesto(QString const &szTexto) override { Teclea(szTexto); }

    // Qt goes from section to section: only while nothing was typed.
    bool focusNextPrevChild(bool bSiguiente) override
    {
        return LeeLoTecleado() && m_bTecleado ? this->QWidget::focusNextPrevChild(bSiguiente) : Base::focusNextPrevChild(bSiguiente);
    }

    void focusOutEvent(QFocusEvent *pEvento) override
    {
        VCampoTecleado<Base>::focusOutEvent(pEvento);
        m_bTecleado = m_bTecleado && (m_bTecleando || VuelveLuego(pEvento));
    }

private:
    QLineEdit *Linea() const { return this->lineEdit(); }
    QString TextoDe(QDateTime const &valor) const { return Base::textFromDateTime(valor); }

    bool TieneFecha() const { return this->displayedSections() & QDateTimeEdit::DateSections_Mask; }
    bool TieneHora() const { return this->displayedSections() & QDateTimeEdit::TimeSections_Mask; }

    // False: it is no such thing, or tells nothing of what the field shows. A date may have its time with it, and a time its date.
    bool LeePartes(QString const &szTexto, VMomentoLeido &leido) const
    {
        if (TieneFecha())
            return LeeMomento(szTexto, this->displayFormat(), this->locale(), leido) && (leido.TieneAlgoDeFecha() || TieneHora());
        return LeeMomento(szTexto, QString(), this->locale(), leido)
            || (LeeMomento(szTexto, this->locale().dateFormat(QLocale::ShortFormat), this->locale(), leido) && leido.TieneAlgoDeHora());
    }

    bool Lee(QString const &szTexto, QDateTime &valor) const
    {
        const QDateTime mostrado = m_bTecleando ? m_mostrado : this->QDateTimeEdit::dateTime();
        VMomentoLeido leido;
        if (!LeePartes(szTexto, leido))
            return false;
        if (leido.nYear == mostrado.date().year() % 100 && TieneYearCorto(this->displayFormat())) {
            leido.nYear = mostrado.date().year();                     // as shown
            leido.nCifrasYear = 4;
        }
        const QDate fecha = TieneFecha() ? leido.GetFecha(mostrado.date()) : mostrado.date();
        const QTime hora = TieneHora() ? leido.GetHora(mostrado.time()) : mostrado.time();
        const QDateTime leida = MomentoDe(fecha, hora, this->timeSpec());
        if (TieneHora() && leido.nSegundo > 0 && !(this->displayedSections() & QDateTimeEdit::SecondSection))
            return false;                                             // it takes whole minutes
        if (!fecha.isValid() || !hora.isValid() || !leida.isValid() || leida < this->minimumDateTime() || leida > this->maximumDateTime())
            return false;
        valor = leida;
        return true;
    }

    // From here on the text is the user's: Qt's sections would move his cursor.
    void Comienza()
    {
        if (std::exchange(m_bTecleando, true))
            return;
        m_tecleo = VFechaTecleada();
        m_nCorregido = -1;
        m_bEstabaVacio = EstaVacio();
        m_antes = this->QDateTimeEdit::dateTime();
        m_mostrado = m_bEstabaVacio ? GetParaEmpezar() : m_antes;
        QObject::disconnect(Linea(), SIGNAL(cursorPositionChanged(int,int)), this, SLOT(_q_editorCursorPositionChanged(int,int)));
    }

    bool SigueDondeEstaba() const
    {
        return m_bTecleando && !m_tecleo.GetSecciones().isEmpty() && Linea()->text() == m_tecleo.GetTexto()
            && Linea()->cursorPosition() == m_tecleo.GetCursor() && Linea()->selectedText().size() == m_tecleo.GetSeleccion();
    }

    // By keys, an input method or from the clipboard.
    void Teclea(QString const &szTeclas)
    {
        Comienza();
        if (!SigueDondeEstaba() && (SigueCorrigiendo() || !Situa(szTeclas))) {
            Corrige([&szTeclas, this] { Linea()->insert(szTeclas); });
            return;
        }
        m_tecleo.Teclea(szTeclas);
        Escribe();
    }

    // Which section they go to. False: they change a part of one.
    bool Situa(QString const &szTeclas)
    {
        const QString szTexto = Linea()->text();
        const int nInicio = Linea()->selectionStart(), nLargo = Linea()->selectedText().size();
        const bool bTodo = szTexto.isEmpty() || nLargo == szTexto.size();
        if (bTodo) {
            m_mostrado = GetParaEmpezar();
            m_tecleo.Empieza(0, true);
            return m_tecleo.Parte(this->displayFormat(), TextoDe(m_mostrado));
        }
        if (!m_tecleo.Parte(this->displayFormat(), szTexto))
            return false;
        const QChar c = szTeclas.at(0);
        const int nPos = nLargo ? nInicio : Linea()->cursorPosition();
        const int nSeccion = nLargo ? m_tecleo.SeccionMarcada(nInicio, nLargo) : m_tecleo.SeccionEn(nPos);
        if (nSeccion < 0)
            return false;
        const int nPrincipio = m_tecleo.Principio(nSeccion);
        VFechaTecleada::Seccion const seccion = m_tecleo.GetSecciones().at(nSeccion);
        const bool bAlFinal = nPos == nPrincipio + seccion.szTexto.size();
        if (!nLargo && c.isDigit() && nPos > nPrincipio && !bAlFinal && seccion.szTexto.size() < seccion.Cifras())
            return false;
        const bool bSigueCifras = szTeclas.size() == 1 && bAlFinal && !seccion.EstaLlena();           // a pasted "5/10" behind a "1" is no 15th
        const bool bDetras = !nLargo && !seccion.EsPalabra() && !c.isLetter() && (!c.isDigit() || bSigueCifras);
        m_tecleo.Empieza(nSeccion, false, bDetras ? seccion.szTexto : QString());
        return true;
    }

    // A marked section is erased with all the rest. False: none was, alone.
    bool BorraSeccion(QString const &szTexto, int nInicio, int nLargo)
    {
        VFechaTecleada tecleo;
        const int nSeccion = nLargo && tecleo.Parte(this->displayFormat(), szTexto) ? tecleo.SeccionMarcada(nInicio, nLargo) : -1;
        if (nSeccion < 0)
            return false;
        tecleo.Empieza(nSeccion, false);
        Comienza();
        m_tecleo = tecleo;
        Vacia();
        return true;
    }

    void Vacia()
    {
        m_tecleo.Vacia();
        Edita([this] { Linea()->clear(); });
    }

    static bool SoloCifras(QString const &szTexto)
    {
        return std::all_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isDigit(); });
    }

    bool EsEntero(QString const &szTexto) const
    {
        constexpr int nCifrasDeFecha = 6;
        VMomentoLeido leido;
        return (TieneFecha() && szTexto.size() >= nCifrasDeFecha && SoloCifras(szTexto))
            || (LeePartes(szTexto, leido) && (TieneFecha() ? leido.TieneFecha() : leido.TieneHora()));
    }

    // What reads as a date or time stands as it was typed, and so does what the sections can't take. They show the rest, and what
    // reads the same in them.
    void Escribe()
    {
        const QString szSolas = m_tecleo.GetSoloTeclas(), szTeclas = m_tecleo.GetTeclas();
        bool bSecciones = m_tecleo.MuestraSecciones();
        // A whole date is that one also when it was begun in the middle. Only "1/5/2026" behind the "1" of a day may be the 11th.
        const bool bDetras = szSolas != szTeclas;
        QDateTime valor;
        const bool bSigue = bDetras ? Lee(bSecciones ? m_tecleo.GetTexto() : szTeclas, valor) : !m_tecleo.EmpiezaDentro();
        if (!bSigue && EsEntero(szSolas)) {
            m_tecleo.Empieza(0, false);
            m_tecleo.Teclea(szSolas);
            return Escribe();
        }
        VMomentoLeido tecleado, mostrado;
        if (bSecciones && !m_tecleo.EmpiezaDentro() && !SoloCifras(szTeclas)) {
            const bool bLeido = LeePartes(szTeclas, tecleado);
            if (bLeido || std::any_of(szTeclas.begin(), szTeclas.end(), [](QChar c) { return c.isLetter(); }))
                bSecciones = LeePartes(m_tecleo.GetTexto(), mostrado) && (!bLeido || tecleado.EstaEn(mostrado));
        }
        if (!bSecciones)
            m_tecleo.MuestraTeclas();
        const QString szTexto = m_tecleo.GetTexto();
        Edita([&szTexto, this] { Linea()->setText(szTexto); });
        if (Linea()->text() != szTexto)                               // whoever heard of the value has set another
            return;
        Linea()->setSelection(m_tecleo.GetCursor() - m_tecleo.GetSeleccion(), m_tecleo.GetSeleccion());
        if (!m_tecleo.GetSeleccion())
            Linea()->setCursorPosition(m_tecleo.GetCursor());
    }

    template <typename Cambio> void Edita(Cambio cambio)
    {
        const QScopedValueRollback<bool> tecla(m_bTecla, true);
        Comienza();
        m_bTecleado = true;
        cambio();
    }

    // Within the text in sight, not by its sections. What is typed next goes on there.
    template <typename Cambio> void Corrige(Cambio cambio)
    {
        Edita(cambio);
        m_nCorregido = Linea()->cursorPosition();
    }
    bool SigueCorrigiendo() const
    {
        return m_nCorregido == Linea()->cursorPosition() && !Linea()->hasSelectedText() && !Linea()->text().isEmpty();
    }

    // By the context menu, the middle button, Ctrl+X or Ctrl+V: what was put in counts as typed.
    void Editado()
    {
        const QString szTexto = Linea()->text(), szPuesto = szTexto.mid(m_nInicio, Linea()->cursorPosition() - m_nInicio);
        if (szTexto != m_szLinea.left(m_nInicio) + szPuesto + m_szLinea.mid(m_nInicio + m_nLargo))
            return;
        if (szPuesto.isEmpty()) {
            BorraSeccion(m_szLinea, m_nInicio, m_nLargo);
            return;
        }
        const QString szAntes = m_szLinea;
        const int nInicio = m_nInicio, nLargo = m_nLargo;
        Edita([&, this] {
            Linea()->setText(szAntes);
            nLargo ? Linea()->setSelection(nInicio, nLargo) : Linea()->setCursorPosition(nInicio);
        });
        Teclea(szPuesto);
    }

    void Recuerda()
    {
        m_szLinea = Linea()->text();
        m_nLargo = Linea()->selectedText().size();
        m_nInicio = m_nLargo ? Linea()->selectionStart() : Linea()->cursorPosition();
    }

    // What was read on the way to a text that is no date must not stay.
    void Sigue()
    {
        if (!m_bTecleando)
            return;
        this->PonSinLeer(!this->hasAcceptableInput());
        if (this->hasAcceptableInput())
            Leido();
        else if (this->QDateTimeEdit::dateTime() != m_antes)
            this->QDateTimeEdit::setDateTime(m_antes);
    }

    VFechaTecleada m_tecleo;
    QDateTime m_antes, m_mostrado;            // the value before, and what stands where nothing was typed
    bool m_bEstabaVacio = false;
    bool m_bTecleando = false;                // the text in sight is the user's, not that of the value
    bool m_bTecleado = false;                 // something was typed since the field was entered
    bool m_bTecla = false;                    // the text is being changed from here
    bool m_bPorFuera = false;                 // it was changed by others
    QString m_szLinea;                        // the text before, where it was marked or the cursor stood, and how much
    int m_nInicio = 0, m_nLargo = 0;
    int m_nCorregido = -1;                    // where the cursor was left
};
