#pragma once
#include <QAbstractSpinBox>
#include <QApplication>
#include <QClipboard>
#include <QDialog>
#include <QInputMethodEvent>
#include <QKeyEvent>
#include <QLineEdit>
#include <QMdiSubWindow>
#include <QPointer>
#include <QPushButton>
#include <QStackedWidget>
#include <QTabWidget>
#include <QTimer>
#include <QToolBox>
#include <QToolTip>
#include <QWheelEvent>
#include <QWindow>
#include <algorithm>
#include <functional>
#include <optional>

// True: no window of this program is active. The user may be looking something up elsewhere, and type on afterwards.
inline bool EstaEnOtroPrograma() { return !QApplication::activeWindow(); }
inline bool SaleAOtroPrograma(QEvent const *pFocusOut)
{
    return EstaEnOtroPrograma() && static_cast<QFocusEvent const *>(pFocusOut)->reason() == Qt::ActiveWindowFocusReason;
}

// True: the focus only moves to a menu, a popup or another window. The user may still go on typing in the field.
inline bool VuelveLuego(QFocusEvent const *pFocusOut)
{
    const Qt::FocusReason eMotivo = pFocusOut->reason();
    return eMotivo == Qt::PopupFocusReason || eMotivo == Qt::ActiveWindowFocusReason || eMotivo == Qt::MenuBarFocusReason;
}

// While this object exists, no widget gets the FocusOut event that an opening menu causes.
struct VSordinaDeFoco : QObject
{
    VSordinaDeFoco() { qApp->installEventFilter(this); }
    bool eventFilter(QObject *, QEvent *pEvento) override
    {
        return pEvento->type() == QEvent::FocusOut && static_cast<QFocusEvent *>(pEvento)->reason() == Qt::PopupFocusReason;
    }
};

// The mouse wheel changes the field only while it has the focus. Otherwise the field
// ignores it, so that the page around can scroll.
inline void RuedaSoloConFoco(QWidget *pCampo)
{
    struct Filtro : QObject
    {
        using QObject::QObject;
        bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
        {
            if (pEvento->type() != QEvent::Wheel || static_cast<QWidget *>(pObjeto)->hasFocus())
                return false;
            pEvento->ignore();
            return true;
        }
    };
    pCampo->setFocusPolicy(Qt::StrongFocus);
    pCampo->installEventFilter(new Filtro(pCampo));
}

// Calls vuelve, which gives the focus back to a field whose text is invalid. Waits until no mouse button is pressed:
// earlier it would undo a click on "Cancel". False: the field is hidden, or another one is already waiting, as the two
// would take the focus from each other for ever.
inline bool RetieneFoco(QWidget *pCampo, std::function<void()> const &vuelve)
{
    static QPointer<QWidget> pEspera;
    if (pEspera == pCampo)
        return true;
    if (pEspera || !pCampo->isVisible())
        return false;
    pEspera = pCampo;
    QApplication::beep();
    auto *pReloj = new QTimer(pCampo);
    QObject::connect(pReloj, &QTimer::timeout, pCampo, [pReloj, vuelve] {
        if (QApplication::mouseButtons() != Qt::NoButton)
            return pReloj->setInterval(20);
        pReloj->deleteLater();
        vuelve();
        pEspera.clear();
    });
    pReloj->start(0);
    return true;
}

// Shows a tip below a field. It covers the next field, so clicks pass through it.
inline void MuestraTip(QPoint const &punto, QString const &szTexto, QWidget *pCampo = nullptr)
{
    QToolTip::showText(punto, szTexto, pCampo);
    const QWidgetList ventanas = QApplication::topLevelWidgets();
    for (QWidget *pVentana : ventanas)
        if (pVentana->inherits("QTipLabel") && pVentana->windowHandle())
            pVentana->windowHandle()->setFlag(Qt::WindowTransparentForInput);
}

// Shows a tip with the reason why a field doesn't accept its text. Waits a moment, since Qt closes tips at the key press,
// click or change of focus that led here.
inline void MuestraMotivo(QWidget *pCampo, QString const &szMotivo, bool bLibre = false)
{
    constexpr int nEspera = 50;
    const bool bAhora = pCampo->isActiveWindow() && QApplication::mouseButtons() == Qt::NoButton;
    if (!bLibre || !bAhora)
        return QTimer::singleShot(nEspera, pCampo, [=] { MuestraMotivo(pCampo, szMotivo, bAhora); });
    MuestraTip(pCampo->mapToGlobal(QPoint(0, pCampo->height() / 2)), szMotivo, pCampo);
}

class VTecleable
{
public:
    // Deletes the guard before the field: destroying the field moves the focus, and the guard would then call the field.
    virtual ~VTecleable() { delete m_pGuardia; }
    virtual bool LeeLoTecleado() = 0;         // reads the typed text; false: invalid
    virtual void Olvida() = 0;                // replaces an invalid text by the previous value

protected:
    void PonSinLeer(QWidget *pLinea, QWidget *pCampo, bool bSinLeer);         // call it at each change of the text
    void PonMarca(QWidget *pLinea, bool bMal)
    {
        if (std::exchange(m_bMarcado, bMal) == bMal)
            return;
        if (bMal)
            m_colores = pLinea->testAttribute(Qt::WA_SetPalette) ? pLinea->palette() : QPalette();
        QPalette colores = m_colores;
        if (bMal)
            colores.setColor(QPalette::Text, Qt::red);
        pLinea->setPalette(colores);
    }

private:
    QObject *m_pGuardia = nullptr;            // child of the field; watches it while its text is invalid
    QPalette m_colores;                       // the line's own palette, restored when the red mark goes
    bool m_bMarcado = false;
};

// Gives the focus to a field and first selects the pages of pDonde (tabs, stacks, tool boxes) on which it lies. A field
// that stays hidden doesn't get the focus: it would receive the keys meant for a visible one.
inline void PonALaVista(QWidget *pCampo, QWidget const *pDonde)
{
    for (QWidget *p = pCampo; p != pDonde && p->parentWidget(); p = p->parentWidget()) {
        QWidget *const pMarco = p->parentWidget(), *const pFuera = pMarco->parentWidget();
        if (auto *pPestanas = qobject_cast<QTabWidget *>(pFuera))
            pPestanas->setCurrentWidget(p);
        else if (auto *pPila = qobject_cast<QStackedWidget *>(pMarco))
            pPila->setCurrentWidget(p);
        else if (auto *pCaja = qobject_cast<QToolBox *>(pFuera ? pFuera->parentWidget() : nullptr))
            pCaja->setCurrentWidget(p);
    }
    if (pCampo->isVisible())
        pCampo->setFocus(Qt::MouseFocusReason);
}

// Ends typing in a field, before its value is used. False: the text is invalid; the field gets the focus if it is visible.
inline bool TerminaDeTeclear(QWidget *pCampo)
{
    auto *pTecleable = dynamic_cast<VTecleable *>(pCampo);
    if (!pTecleable || pTecleable->LeeLoTecleado())
        return true;
    PonALaVista(pCampo, pCampo);
    return false;
}

// Ends typing in all fields of a form or dialog. False: one has an invalid text; its page is shown and it gets the focus.
inline bool TerminaDeTeclearEn(QWidget const *pDonde)
{
    const QList<QWidget *> campos = pDonde->findChildren<QWidget *>();
    const auto malo = std::find_if_not(campos.begin(), campos.end(), TerminaDeTeclear);
    if (malo != campos.end())
        PonALaVista(*malo, pDonde);
    return malo == campos.end();
}

// Replaces invalid texts in a form or control by their previous values, for example when
// the user cancels or another record is shown.
inline void OlvidaLoTecleadoEn(QWidget *pDonde)
{
    const QList<QWidget *> campos = pDonde->findChildren<QWidget *>() << pDonde;
    for (QWidget *pCampo : campos) {
        if (auto *pTecleable = dynamic_cast<VTecleable *>(pCampo))
            pTecleable->Olvida();
    }
}

// Exists while the text of a field is invalid. Filters the events by which the user would leave the field: otherwise a list
// would close its cell, or a dialog would be accepted.
class VGuardiaDeCampo : public QObject
{
public:
    explicit VGuardiaDeCampo(QWidget *pCampo) : QObject(pCampo), m_pCampo(pCampo)
    {
        qApp->installEventFilter(this);
        // In windows that aren't dialogs the default button may belong to another form.
        auto const *pDialogo = qobject_cast<QDialog *>(pCampo->window());
        const QList<QPushButton *> botones = pDialogo ? pDialogo->findChildren<QPushButton *>() : QList<QPushButton *>();
        for (QPushButton *pBoton : botones) {
            if (pBoton->isDefault())          // looked up now: "Cancel" becomes the default when it is pressed
                m_pAceptar = pBoton;
        }
    }

    ~VGuardiaDeCampo() override { QToolTip::hideText(); }

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        switch (pEvento->type()) {
        case QEvent::Timer: return pObjeto->inherits("QTipLabel");            // keeps the tip with the reason: its timers would hide it
        case QEvent::KeyPress: {
            const int nTecla = static_cast<QKeyEvent *>(pEvento)->key();
            const bool bSale = nTecla == Qt::Key_Tab || nTecla == Qt::Key_Backtab || nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter;
            if (!bSale || pObjeto != m_pCampo || LeeLoTecleado())
                return false;
            QApplication::beep();
            return true;
        }
        case QEvent::FocusOut: {
            if (pObjeto != m_pCampo || LeeLoTecleado())
                return false;
            const bool bVuelve = VuelveLuego(static_cast<QFocusEvent *>(pEvento));
            // A hidden field doesn't get the focus back: the user has selected another page.
            return bVuelve || !m_pCampo->isVisible() || RetieneFoco(m_pCampo, [pCampo = m_pCampo] {
                if (pCampo->isVisible())
                    pCampo->setFocus(Qt::MouseFocusReason);           // this reason leaves the cursor where it was
            });
        }
        case QEvent::MouseButtonDblClick:
        case QEvent::MouseButtonPress:            // invalid text: no clicks on "OK" or on parents of the field, such as a list
            if (!pObjeto->isWidgetType() || (pObjeto != m_pAceptar && !EstaEn(static_cast<QWidget *>(pObjeto))) || LeeLoTecleado())
                return false;
            PonALaVista(m_pCampo, m_pCampo->window());
            QApplication::beep();
            return true;
        default: return false;
        }
    }

private:
    bool LeeLoTecleado() const { return dynamic_cast<VTecleable *>(m_pCampo)->LeeLoTecleado(); }
    bool EstaEn(QWidget const *pDonde) const
    {
        const bool bMarco = qobject_cast<QMdiSubWindow const *>(pDonde);             // clicks on a window's frame pass: they move or close it
        return !bMarco && m_pCampo->isVisible() && pDonde->isAncestorOf(m_pCampo);
    }

    QWidget *const m_pCampo;
    QPointer<QPushButton> m_pAceptar;
};

inline void VTecleable::PonSinLeer(QWidget *pLinea, QWidget *pCampo, bool bSinLeer)
{
    PonMarca(pLinea, false);
    if (!bSinLeer)
        delete std::exchange(m_pGuardia, nullptr);
    else if (!m_pGuardia)
        m_pGuardia = new VGuardiaDeCampo(pCampo);
}

// Base of the editors of numbers, dates and times. An invalid text stays in the field, is
// marked red, and keeps the focus there.
template <typename Base> class VCampoTecleado : public Base, public VTecleable
{
public:
    template <typename... Valores> explicit VCampoTecleado(Valores &&...valores) : Base(std::forward<Valores>(valores)...)
    {
        this->setFocusPolicy(Qt::StrongFocus);                        // not WheelFocus: scrolling would change the value
        this->lineEdit()->installEventFilter(this);
    }

    void stepBy(int nPasos) override
    {
        if (LeeLoTecleado())
            Base::stepBy(nPasos);
    }

protected:
    // When an input method begins to compose, Qt deletes the selected text. Here it stays
    // until the composed text replaces it.
    bool event(QEvent *pEvento) override
    {
        auto *pMetodo = pEvento->type() == QEvent::InputMethod ? static_cast<QInputMethodEvent *>(pEvento) : nullptr;
        if (!pMetodo || pMetodo->replacementLength() || this->isReadOnly())
            return Base::event(pEvento);
        QLineEdit *const pLinea = this->lineEdit();
        if (!pMetodo->commitString().isEmpty() || pMetodo->preeditString().isEmpty()) {
            QInputMethodEvent fin;
            Base::event(&fin);
            if (m_marcado.second)
                pLinea->setSelection(m_marcado.first, std::exchange(m_marcado.second, 0));
            if (!pMetodo->commitString().isEmpty())
                Compuesto(pMetodo->commitString());
        }
        if (!pMetodo->preeditString().isEmpty()) {
            if (pLinea->hasSelectedText()) {
                m_marcado = {pLinea->selectionStart(), pLinea->selectedText().size()};
                pLinea->deselect();
            }
            QInputMethodEvent compone(pMetodo->preeditString(), pMetodo->attributes());
            Base::event(&compone);
        }
        return true;
    }
    void Compuesto(QString const &szTexto)
    {
        Comienza(false);
        QInputMethodEvent compuesto;
        compuesto.setCommitString(szTexto);
        Base::event(&compuesto);
    }

    virtual void Comienza(bool) {}            // called before the user changes the text; true: by erasing

    // The middle mouse button replaces the whole text by the one that is selected elsewhere (X11).
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        QLineEdit *const pLinea = this->lineEdit();
        if (pObjeto != pLinea || pEvento->type() != QEvent::MouseButtonRelease || !this->isEnabled() || this->isReadOnly()
            || static_cast<QMouseEvent *>(pEvento)->button() != Qt::MiddleButton)
            return Base::eventFilter(pObjeto, pEvento);
        QString szTexto = QGuiApplication::clipboard()->text(QClipboard::Selection);
        if (szTexto.isEmpty())
            return true;
        int nPos = 0;
        pLinea->validator()->validate(szTexto, nPos);                 // adds the unit: if Qt added it later, nothing could be undone
        Olvida();
        Comienza(false);
        pLinea->selectAll();
        pLinea->insert(szTexto);
        return true;
    }

    // The field gets no FocusOut event when its context menu opens: the menu acts on the text that is being typed.
    void contextMenuEvent(QContextMenuEvent *pEvento) override
    {
        const VSordinaDeFoco sordina;
        Base::contextMenuEvent(pEvento);
    }

    void focusOutEvent(QFocusEvent *pEvento) override
    {
        if (EstaEnOtroPrograma()) {
            QMouseEvent suelta(QEvent::MouseButtonRelease, QPointF(), Qt::LeftButton, {}, {});
            return Base::mouseReleaseEvent(&suelta);                  // otherwise a pressed arrow would go on counting
        }
        m_marcado = {};
        LeeLoTecleado();
        Base::focusOutEvent(pEvento);
    }

    // Ignores spontaneous events, which come when the window is minimised: Qt would read a
    // half-typed text then, and rewrite it.
    void hideEvent(QHideEvent *pEvento) override
    {
        if (!pEvento->spontaneous())
            Base::hideEvent(pEvento);
    }

    void showEvent(QShowEvent *pEvento) override
    {
        if (!pEvento->spontaneous())
            Base::showEvent(pEvento);
    }

    void wheelEvent(QWheelEvent *pEvento) override
    {
        if (this->hasFocus())
            Base::wheelEvent(pEvento);
        else
            pEvento->ignore();
    }

    void PonSinLeer(bool bSinLeer) { VTecleable::PonSinLeer(this->lineEdit(), this, bSinLeer); }
    void PonMarca(bool bMal) { VTecleable::PonMarca(this->lineEdit(), bMal); }

private:
    QPair<int, int> m_marcado;                // while an input method composes: start and length of the selection
};

// A line or box of text. SetLectura() makes it an editor of other values: a text that the given function can't read
// stays in the field, which keeps the focus.
template <typename Base> class VTextoTecleado : public Base, public VTecleable
{
public:
    using Base::Base;

    using Lectura = std::function<std::optional<QString>(QString const &szTexto)>;
    void SetLectura(Lectura const &lectura)
    {
        m_lectura = lectura;
        QObject::connect(this, &Base::textChanged, this, [this] { PonSinLeer(this, this, !SeEntiende()); });
    }
    bool TieneLectura() const { return bool(m_lectura); }
    bool SeEntiende() const { return GetLeido().has_value(); }
    QString GetContenido() const { return GetLeido().value_or(m_szDado); }       // the previous text while the new one is invalid
    virtual bool HaTecleado() const = 0;      // false: set by a script, for example; then it isn't checked

    bool LeeLoTecleado() override
    {
        m_szDado = GetContenido();
        PonMarca(this, !SeEntiende());
        return SeEntiende();
    }
    void Olvida() override
    {
        if (!SeEntiende())
            PonTexto(m_szDado);
    }

protected:
    virtual QString GetTexto() const = 0;
    virtual void PonTexto(QString const &szTexto) = 0;

    void focusInEvent(QFocusEvent *pEvento) override
    {
        LeeLoTecleado();                      // the accepted text becomes the one to restore
        Base::focusInEvent(pEvento);
    }

    QString m_szDado;                         // text to restore: the last one that was set or accepted

private:
    std::optional<QString> GetLeido() const
    {
        const QString szTexto = GetTexto();
        return m_lectura && HaTecleado() && szTexto != m_szDado ? m_lectura(szTexto) : szTexto;
    }

    Lectura m_lectura;
};
