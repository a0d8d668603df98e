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

// Whoever types and looks something up there comes back to what he was typing.
inline bool EstaEnOtroPrograma() { return !QApplication::activeWindow(); }
inline bool SaleAOtroPrograma(QEvent const *pFocusOut)
{
    return EstaEnOtroPrograma() && static_cast<QFocusEvent const *>(pFocusOut)->reason() == Qt::ActiveWindowFocusReason;
}

// To a menu, or to a window in front: whoever types hasn't left the field.
inline bool VuelveLuego(QFocusEvent const *pFocusOut)
{
    const Qt::FocusReason eMotivo = pFocusOut->reason();
    return eMotivo == Qt::PopupFocusReason || eMotivo == Qt::ActiveWindowFocusReason || eMotivo == Qt::MenuBarFocusReason;
}

// While a menu opens, nobody hears that the focus goes there.
struct VSordinaDeFoco : QObject
{
    VSordinaDeFoco() { qApp->installEventFilter(this); }
    bool eventFilter(QObject *, QEvent *pEvento) override
    {
        return pEvento->type() == QEvent::FocusOut && static_cast<QFocusEvent *>(pEvento)->reason() == Qt::PopupFocusReason;
    }
};

// The wheel belongs to the field that has the focus; without it, it scrolls what lies around.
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

// A field with a text that it can't take gets the focus back; not from another one that is waiting for it, or the two would never
// stop, and not before the mouse button is up, for that would undo the click on "Cancel". False: it has to let go.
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

// Shows why a field can't take its text. The tip lies over the next field, whose clicks pass through it. It appears only after the key,
// click or change of focus that caused it: Qt closes tips at each of those.
inline void MuestraMotivo(QWidget *pCampo, QString const &szMotivo, bool bLibre = false)
{
    constexpr int nEspera = 50;
    const bool bAhora = pCampo->isActiveWindow() && QApplication::mouseButtons() == Qt::NoButton;
    if (!bLibre || !bAhora)
        return QTimer::singleShot(nEspera, pCampo, [=] { MuestraMotivo(pCampo, szMotivo, bAhora); });
    QToolTip::showText(pCampo->mapToGlobal(QPoint(0, pCampo->height() / 2)), szMotivo, pCampo);
    const QWidgetList ventanas = QApplication::topLevelWidgets();
    for (QWidget *pVentana : ventanas)
        if (pVentana->inherits("QTipLabel") && pVentana->windowHandle())
            pVentana->windowHandle()->setFlag(Qt::WindowTransparentForInput);
}

class VTecleable
{
public:
    virtual ~VTecleable() { delete m_pGuardia; }              // first: a field that dies loses the focus, and the guard would ask it
    virtual bool LeeLoTecleado() = 0;         // reads what was typed; false: it is no value for this field, and marked
    virtual void Olvida() = 0;                // what can't be read gives way to the value

protected:
    void PonSinLeer(QWidget *pLinea, QWidget *pCampo, bool bSinLeer);         // at each change of its text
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
    QObject *m_pGuardia = nullptr;            // a child of the field
    QPalette m_colores;                       // its own, if it has any, while it is marked
    bool m_bMarcado = false;
};

// Also from another page of that form or dialog. A field that stays hidden would get the keys meant for what is in sight.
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

// Before what somebody has typed is used. False: it can't be read, and stays in sight with the focus.
inline bool TerminaDeTeclear(QWidget *pCampo)
{
    auto *pTecleable = dynamic_cast<VTecleable *>(pCampo);
    if (!pTecleable || pTecleable->LeeLoTecleado())
        return true;
    PonALaVista(pCampo, pCampo);
    return false;
}

// The same for all fields of a form or dialog.
inline bool TerminaDeTeclearEn(QWidget const *pDonde)
{
    const QList<QWidget *> campos = pDonde->findChildren<QWidget *>();
    const auto malo = std::find_if_not(campos.begin(), campos.end(), TerminaDeTeclear);
    if (malo != campos.end())
        PonALaVista(*malo, pDonde);
    return malo == campos.end();
}

// The user takes back what he has done in the form, or can't reach that control any more.
inline void OlvidaLoTecleadoEn(QWidget *pDonde)
{
    const QList<QWidget *> campos = pDonde->findChildren<QWidget *>() << pDonde;
    for (QWidget *pCampo : campos) {
        if (auto *pTecleable = dynamic_cast<VTecleable *>(pCampo))
            pTecleable->Olvida();
    }
}

// While the text of a field can't be read, nobody around it may hear that it was left: a list would close its cell, a dialog accept.
class VGuardiaDeCampo : public QObject
{
public:
    explicit VGuardiaDeCampo(QWidget *pCampo) : QObject(pCampo), m_pCampo(pCampo)
    {
        qApp->installEventFilter(this);
        auto const *pDialogo = qobject_cast<QDialog *>(pCampo->window());     // a window of several forms may mean another one's
        const QList<QPushButton *> botones = pDialogo ? pDialogo->findChildren<QPushButton *>() : QList<QPushButton *>();
        for (QPushButton *pBoton : botones) {
            if (pBoton->isDefault())          // "Cancel" is the default one too late, once it is pressed
                m_pAceptar = pBoton;
        }
    }

    ~VGuardiaDeCampo() override { QToolTip::hideText(); }

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        switch (pEvento->type()) {
        case QEvent::Timer: return pObjeto->inherits("QTipLabel");            // else the reason goes as soon as the mouse moves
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
            return bVuelve || !m_pCampo->isVisible() || RetieneFoco(m_pCampo, [pCampo = m_pCampo] {      // else its page is shown again
                if (pCampo->isVisible())
                    pCampo->setFocus(Qt::MouseFocusReason);           // the cursor stays where it was
            });
        }
        case QEvent::MouseButtonDblClick:
        case QEvent::MouseButtonPress:            // on "OK", or on what it stands in, as other cells of a list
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
        const bool bMarco = qobject_cast<QMdiSubWindow const *>(pDonde);             // which is moved and closed as any window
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

// What the editors of numbers, dates and times share: the text in sight is the value, or it is marked, and the focus stays.
template <typename Base> class VCampoTecleado : public Base, public VTecleable
{
public:
    template <typename... Valores> explicit VCampoTecleado(Valores &&...valores) : Base(std::forward<Valores>(valores)...)
    {
        this->setFocusPolicy(Qt::StrongFocus);                        // Qt's own takes the focus, and so the value, with the wheel
        this->lineEdit()->installEventFilter(this);
    }

    void stepBy(int nPasos) override
    {
        if (LeeLoTecleado())
            Base::stepBy(nPasos);
    }

protected:
    // An input method deletes what is marked as soon as it composes. Here only what it has composed replaces that.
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

    virtual void Comienza(bool) {}            // something is about to write; true: it erases

    // The middle button puts in what is marked elsewhere, in place of all.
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
        pLinea->validator()->validate(szTexto, nPos);                 // its unit, too: if Qt adds it later, nothing can be undone
        Olvida();
        Comienza(false);
        pLinea->selectAll();
        pLinea->insert(szTexto);
        return true;
    }

    // Its own menu acts on what is being typed.
    void contextMenuEvent(QContextMenuEvent *pEvento) override
    {
        const VSordinaDeFoco sordina;
        Base::contextMenuEvent(pEvento);
    }

    void focusOutEvent(QFocusEvent *pEvento) override
    {
        if (EstaEnOtroPrograma()) {
            QMouseEvent suelta(QEvent::MouseButtonRelease, QPointF(), Qt::LeftButton, {}, {});
            return Base::mouseReleaseEvent(&suelta);                  // an arrow that is held down would count on
        }
        m_marcado = {};
        LeeLoTecleado();
        Base::focusOutEvent(pEvento);
    }

    // In a window that is minimised Qt would read what is half typed, and write it anew.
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
    QPair<int, int> m_marcado;                // where and how much was marked, while an input method composes
};

// A line or box of text. Where it holds no texts, it reads what is typed: what it can't stays in sight, with the focus.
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
    QString GetContenido() const { return GetLeido().value_or(m_szDado); }       // while it can't be read, what was there before
    virtual bool HaTecleado() const = 0;      // what a script writes isn't judged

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
        LeeLoTecleado();                      // what was typed before, and taken
        Base::focusInEvent(pEvento);
    }

    QString m_szDado;                         // what to go back to: the last text that wasn't typed, or was taken

private:
    std::optional<QString> GetLeido() const
    {
        const QString szTexto = GetTexto();
        return m_lectura && HaTecleado() && szTexto != m_szDado ? m_lectura(szTexto) : szTexto;
    }

    Lectura m_lectura;
};
