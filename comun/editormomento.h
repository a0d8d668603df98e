#pragma once
#include "campotecleado.h"
#include "fechatecleada.h"
#include <QClipboard>
#include <QDateTimeEdit>
#include <QGuiApplication>
#include <QKeyEvent>
#include <QSignalBlocker>

// Qt's editors of dates and times, but what is typed or pasted is read all together. While it is no date it stays in sight, and
// the value is the one from before; the field marks it and keeps the focus. What wasn't typed stays as shown.
template <typename Base> class VEditorMomento : public VCampoTecleado<Base>
{
public:
    template <typename... Valores> explicit VEditorMomento(Valores &&...valores) : VCampoTecleado<Base>(std::forward<Valores>(valores)...)
    {
        if (TieneYearCorto(this->displayFormat()))                    // two digits would mean the last century
            this->setDisplayFormat(this->displayFormat().replace(QLatin1String("yy"), QLatin1String("yyyy")));
        QObject::connect(Linea(), &QLineEdit::textEdited, this, [this] { Editado(); });
        QObject::connect(Linea(), &QLineEdit::textChanged, this, [this] { Sigue(); });
    }

    bool Termina() override
    {
        if (!m_bTecleando)
            return true;
        const QString szTexto = Linea()->text();
        QDateTime valor = this->QDateTimeEdit::dateTime();
        if (szTexto != TextoDe(valor) && !szTexto.trimmed().isEmpty() && !Lee(szTexto, valor)) {
            this->PonMarca(true);
            return false;
        }
        const int nSeccion = m_tecleo.GetSeccion();
        Acaba();
        if (szTexto.trimmed().isEmpty())
            Vaciado();
        else
            PonValor(valor);
        if (nSeccion < this->sectionCount() && !Linea()->text().isEmpty()) {
            this->setCurrentSectionIndex(nSeccion);
            this->setSelectedSection(this->sectionAt(nSeccion));
        }
        return true;
    }

    QValidator::State validate(QString &szTexto, int &) const override
    {
        QDateTime valor;
        if (szTexto == TextoDe(this->QDateTimeEdit::dateTime()) || Lee(szTexto, valor))
            return QValidator::Acceptable;
        const bool bAlgo = szTexto.isEmpty() || std::any_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isDigit(); });
        return bAlgo ? QValidator::Intermediate : QValidator::Invalid;
    }
    void fixup(QString &) const override {}

protected:
    // For editors that may be blank.
    virtual bool EstaVacio() const { return false; }
    virtual QDateTime GetParaEmpezar() const { return this->QDateTimeEdit::dateTime(); }      // shown when all of it is typed anew
    virtual void PonValor(QDateTime const &valor) { this->QDateTimeEdit::setDateTime(valor); }
    virtual void Vaciado() { PonValor(m_antes); }                     // all was erased
    virtual void Leido() {}                                           // the text in sight is the value

    bool EstaTecleando() const { return m_bTecleando; }
    bool HayTextoSinLeer() const { return m_bTecleando && !this->hasAcceptableInput(); }
    bool EstabaVacio() const { return m_bEstabaVacio; }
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
        const bool bBorra = nTecla == Qt::Key_Backspace || nTecla == Qt::Key_Delete;
        const bool bMueve = nTecla == Qt::Key_Left || nTecla == Qt::Key_Right || nTecla == Qt::Key_Home || nTecla == Qt::Key_End;
        if (this->isReadOnly()) {
            Base::keyPressEvent(pEvento);
        } else if (!szTexto.isEmpty() && szTexto.at(0).isPrint() && (!mandos || mandos == (Qt::ControlModifier | Qt::AltModifier))) {     // both: AltGr
            for (QChar c : szTexto)
                Teclea(c);
        } else if (nTecla == Qt::Key_Backspace && !mandos && SigueDondeEstaba() && !m_tecleo.GetTeclas().isEmpty()) {
            if (!m_tecleo.Borra() && m_bEstabaVacio)
                Vaciado();
            else
                Escribe();
        } else if (bBorra || (bMueve && !mandos && m_bTecleando)) {
            Edita([pEvento, this] { QCoreApplication::sendEvent(Linea(), pEvento); });
        } else {
            const bool bPaso = nTecla == Qt::Key_Up || nTecla == Qt::Key_Down || nTecla == Qt::Key_PageUp || nTecla == Qt::Key_PageDown;
            if (!(bPaso || bMueve || nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter) || Termina())
                Base::keyPressEvent(pEvento);
        }
    }

    bool focusNextPrevChild(bool bSiguiente) override
    {
        Termina();                            // Qt goes from section to section
        return Base::focusNextPrevChild(bSiguiente);
    }

private:
    QLineEdit *Linea() const { return this->lineEdit(); }
    QString TextoDe(QDateTime const &valor) const { return Base::textFromDateTime(valor); }

    bool Lee(QString const &szTexto, QDateTime &valor) const
    {
        const QDateTime mostrado = m_bTecleando ? m_mostrado : this->QDateTimeEdit::dateTime();
        const QString szFormato = this->displayFormat(), szCorto = this->locale().dateFormat(QLocale::ShortFormat);
        const bool bFecha = this->displayedSections() & QDateTimeEdit::DateSections_Mask, bHora = this->displayedSections() & QDateTimeEdit::TimeSections_Mask;
        VMomentoLeido leido;
        if (!LeeMomento(szTexto, bFecha ? szFormato : QString(), this->locale(), leido) && (bFecha || !LeeMomento(szTexto, szCorto, this->locale(), leido)))
            return false;
        if (leido.nYear == mostrado.date().year() % 100 && TieneYearCorto(szFormato)) {
            leido.nYear = mostrado.date().year();                     // as shown
            leido.nCifrasYear = 4;
        }
        const QDate fecha = bFecha ? leido.GetFecha(mostrado.date()) : mostrado.date();
        const QTime hora = bHora ? leido.GetHora(mostrado.time()) : mostrado.time();
        const QDateTime leida(fecha, hora, this->timeSpec());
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
        m_bEstabaVacio = EstaVacio();
        m_antes = this->QDateTimeEdit::dateTime();
        m_mostrado = m_bEstabaVacio ? GetParaEmpezar() : m_antes;
        QObject::disconnect(Linea(), SIGNAL(cursorPositionChanged(int,int)), this, SLOT(_q_editorCursorPositionChanged(int,int)));
    }

    bool SigueDondeEstaba() const
    {
        return m_bTecleando && Linea()->text() == m_tecleo.GetTexto() && Linea()->cursorPosition() == m_tecleo.GetCursor()
            && Linea()->selectedText().size() == m_tecleo.GetSeleccion();
    }

    void Teclea(QChar c)
    {
        if (!SigueDondeEstaba() && !Situa(c)) {
            Edita([c, this] { Linea()->insert(c); });
            return;
        }
        const bool bSabe = m_tecleo.Teclea(c);
        if (bSabe || m_bTecleando)
            Comienza();
        if (!bSabe)
            return;
        // A whole one is that one, also when the typing began in its middle.
        if (m_tecleo.EmpiezaDentroYNoCabe() && EsEntero(m_tecleo.GetTeclas()))
            m_tecleo.Empieza(0, m_bEstabaVacio, QString(m_tecleo.GetTeclas()));
        Escribe();
    }

    bool EsEntero(QString const &szTexto) const
    {
        const bool bFecha = this->displayedSections() & QDateTimeEdit::DateSections_Mask;
        QDateTime valor;
        VMomentoLeido leido;
        return Lee(szTexto, valor) && LeeMomento(szTexto, bFecha ? this->displayFormat() : QString(), this->locale(), leido)
            && (bFecha ? leido.TieneFecha() : leido.TieneHora());
    }

    // Which section the key goes to. False: it changes a part of one.
    bool Situa(QChar c)
    {
        const QString szTexto = Linea()->text();
        const int nInicio = Linea()->selectionStart(), nLargo = Linea()->selectedText().size();
        if (szTexto.isEmpty() || nLargo == szTexto.size()) {
            Comienza();
            m_mostrado = GetParaEmpezar();
            const bool bCabe = m_tecleo.Parte(this->displayFormat(), TextoDe(m_mostrado), this->locale());
            m_tecleo.Empieza(0, m_bEstabaVacio);
            return bCabe;
        }
        if (!m_tecleo.Parte(this->displayFormat(), szTexto, this->locale()))
            return false;
        const int nPos = nLargo ? nInicio : Linea()->cursorPosition(), nSeccion = m_tecleo.SeccionEn(nPos), nPrincipio = m_tecleo.Principio(nSeccion);
        VFechaTecleada::Seccion const seccion = m_tecleo.GetSecciones().at(nSeccion);
        const bool bAlFinal = nPos == nPrincipio + seccion.szTexto.size();
        if (nLargo && (nPos != nPrincipio || nLargo != seccion.szTexto.size()))
            return false;
        if (!nLargo && c.isDigit() && nPos > nPrincipio && !bAlFinal && seccion.szTexto.size() < seccion.Cifras())
            return false;
        const bool bDetras = !nLargo && !seccion.EsPalabra() && (!c.isDigit() || (bAlFinal && !seccion.EstaLlena()));
        m_tecleo.Empieza(nSeccion, false, bDetras ? seccion.szTexto : QString());
        return true;
    }

    void Escribe()
    {
        const QString szTexto = m_tecleo.GetTexto();
        Linea()->setText(szTexto);
        if (Linea()->text() != szTexto)                               // whoever heard of the value has set another
            return;
        Linea()->setSelection(m_tecleo.GetCursor() - m_tecleo.GetSeleccion(), m_tecleo.GetSeleccion());
        if (!m_tecleo.GetSeleccion())
            Linea()->setCursorPosition(m_tecleo.GetCursor());
    }

    template <typename Cambio> void Edita(Cambio cambio)
    {
        m_bTecla = true;
        Comienza();
        cambio();
        m_bTecla = false;
    }

    // By the context menu, the middle button, an input method or Ctrl+V.
    void Editado()
    {
        if (m_bTecla)
            return;
        Comienza();
        const QString szTexto = Linea()->text();
        for (QClipboard::Mode eModo : {QClipboard::Clipboard, QClipboard::Selection}) {
            const QString szPegado = QGuiApplication::clipboard()->text(eModo).simplified();
            if (szPegado.isEmpty() || !szTexto.simplified().contains(szPegado))
                continue;
            const bool bFecha = this->displayedSections() & QDateTimeEdit::DateSections_Mask;
            if (EsEntero(szPegado)) {
                Linea()->setText(szPegado);                           // it replaces the whole value, wherever it was put
                Termina();
                this->setSelectedSection(this->sectionAt(this->sectionCount() - 1));
            } else if ((szTexto.simplified() == szPegado || (bFecha && szPegado.size() >= 6 && szPegado.toLongLong())) && m_tecleo.Parte(this->displayFormat(), TextoDe(m_mostrado), this->locale())) {
                m_tecleo.Empieza(0, m_bEstabaVacio, szPegado);    // as typed
                Escribe();
            }
            return;
        }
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
    bool m_bTecla = false;
};
