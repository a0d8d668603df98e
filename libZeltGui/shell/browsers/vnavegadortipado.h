/*
 * Puts a typed Qt editor inside a VAbstractBrowser and passes calls on to it, in three layers: any
 * editor, spin boxes, and editors of dates or times. The editor is created in the constructor and
 * holds the values; the templates keep no copy, so a getter reads what the editor has at that
 * moment. The forwarding functions are compiled only when used, so an editor type needs only those
 * that its browser calls. Mouse events take another path: once setRebotarEventos() has installed
 * the browser as an event filter, the browser sees them before the editor does.
 */
#pragma once
#include "vabstractbrowser.h"
#include <QAbstractSpinBox>
#include <QCoreApplication>
#include <QDateTimeEdit>
#include <QEvent>
#include <QToolButton>

// Base of the browsers around one editor. Derived classes add signals, and properties that call these functions.
template <typename Editor>
class VNavegadorTipado : public VAbstractBrowser
{
public:
    // The browser is the parent of the new editor, so Qt deletes the two together.
    // VAbstractBrowser is built first, which makes the pointer this usable as a parent here, and
    // SetWidget() comes last because it needs the finished editor.
    VNavegadorTipado(QWidget *pParent, bool bFocoEnBoton) : VAbstractBrowser(pParent), m_pEditor(new Editor(this))
    {
        SetWidget(m_pEditor, bFocoEnBoton);
    }

    Editor *GetEditor() const { return m_pEditor; }
    bool isReadOnly() const { return m_pEditor->isReadOnly(); }
    // Also disables the buttons. To lock only the text, call setReadOnly() of the editor.
    void setReadOnly(bool bSoloLectura)
    {
        m_pEditor->setReadOnly(bSoloLectura);
        m_pBoton->setEnabled(!bSoloLectura);
        setBotonMenuReadOnly(bSoloLectura);
    }
    bool TieneFocoEditor() const { return m_pEditor->hasFocus(); }
    void setSizePolicyFullExpanding()
    {
        // Only the vertical policy changes: the editor takes spare height but doesn't shrink below
        // its size hint. The horizontal policy is read and written back as it was.
        m_pEditor->setSizePolicy(m_pEditor->sizePolicy().horizontalPolicy(), QSizePolicy::MinimumExpanding);
    }
    // After this call the browser also gets the mouse events of its editor.
    void setRebotarEventos() { m_pEditor->installEventFilter(this); }

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        const QEvent::Type eTipo = pEvento->type();
        if (pObjeto == m_pEditor
            && (eTipo == QEvent::MouseButtonPress || eTipo == QEvent::MouseButtonRelease
                || eTipo == QEvent::MouseButtonDblClick || eTipo == QEvent::MouseMove)) {
            // With the filter off, an event that the browser sends on to the editor while handling
            // this one doesn't come back here and recurse.
            m_pEditor->removeEventFilter(this);
            // sendEvent() returns after the browser has handled the event. The position isn't
            // converted: it still counts from the corner of the editor, not from that of the
            // browser.
            QCoreApplication::sendEvent(this, pEvento);
            pEvento->accept();                // or the editor would pass the event to the browser again
            m_pEditor->installEventFilter(this);
        }
        // The base class decides whether the editor still gets the event: true would stop it here.
        return VAbstractBrowser::eventFilter(pObjeto, pEvento);
    }

protected:
    Editor *const m_pEditor;                  // owned
};

// Base of the browsers around a spin box, with the functions for their common properties.
template <typename Editor>
class VNavegadorSpin : public VNavegadorTipado<Editor>
{
public:
    using VNavegadorTipado<Editor>::VNavegadorTipado;

    // m_pEditor comes from a base that depends on the template parameter, so the compiler finds it
    // only through this->.
    bool wrapping() const { return this->m_pEditor->wrapping(); }
    void setWrapping(bool b) { this->m_pEditor->setWrapping(b); }
    bool hasFrame() const { return this->m_pEditor->hasFrame(); }
    void setFrame(bool b) { this->m_pEditor->setFrame(b); }
    Qt::Alignment alignment() const { return this->m_pEditor->alignment(); }
    void setAlignment(Qt::Alignment a) { this->m_pEditor->setAlignment(a); }
    QAbstractSpinBox::ButtonSymbols buttonSymbols() const { return this->m_pEditor->buttonSymbols(); }
    void setButtonSymbols(QAbstractSpinBox::ButtonSymbols e) { this->m_pEditor->setButtonSymbols(e); }
    QString specialValueText() const { return this->m_pEditor->specialValueText(); }
    void setSpecialValueText(QString const &sz) { this->m_pEditor->setSpecialValueText(sz); }
    QString text() const { return this->m_pEditor->text(); }
    bool isAccelerated() const { return this->m_pEditor->isAccelerated(); }
    void setAccelerated(bool b) { this->m_pEditor->setAccelerated(b); }
    QAbstractSpinBox::CorrectionMode correctionMode() const { return this->m_pEditor->correctionMode(); }
    void setCorrectionMode(QAbstractSpinBox::CorrectionMode e) { this->m_pEditor->setCorrectionMode(e); }
    bool hasAcceptableInput() const { return this->m_pEditor->hasAcceptableInput(); }
    bool keyboardTracking() const { return this->m_pEditor->keyboardTracking(); }
    void setKeyboardTracking(bool b) { this->m_pEditor->setKeyboardTracking(b); }
};

// A class template can't contain Q_OBJECT, so each concrete browser lists these properties in its
// own class with this macro. The functions named here may be inherited. Since readOnly is written
// through setReadOnly(), setting the property also disables the buttons. Properties without WRITE
// can only be read.
#define PROPIEDADES_NAVEGADOR_SPIN \
    Q_PROPERTY(bool wrapping READ wrapping WRITE setWrapping) \
    Q_PROPERTY(bool frame READ hasFrame WRITE setFrame) \
    Q_PROPERTY(Qt::Alignment alignment READ alignment WRITE setAlignment) \
    Q_PROPERTY(bool readOnly READ isReadOnly WRITE setReadOnly) \
    Q_PROPERTY(QAbstractSpinBox::ButtonSymbols buttonSymbols READ buttonSymbols WRITE setButtonSymbols) \
    Q_PROPERTY(QString specialValueText READ specialValueText WRITE setSpecialValueText) \
    Q_PROPERTY(QString text READ text) \
    Q_PROPERTY(bool accelerated READ isAccelerated WRITE setAccelerated) \
    Q_PROPERTY(QAbstractSpinBox::CorrectionMode correctionMode READ correctionMode WRITE setCorrectionMode) \
    Q_PROPERTY(bool acceptableInput READ hasAcceptableInput) \
    Q_PROPERTY(bool keyboardTracking READ keyboardTracking WRITE setKeyboardTracking) \
    Q_PROPERTY(bool focus READ TieneFocoEditor)

// Base of the browsers around an editor of dates or times.
template <typename Editor>
class VNavegadorTiempo : public VNavegadorSpin<Editor>
{
public:
    using VNavegadorSpin<Editor>::VNavegadorSpin;

    // The call is made on the type Editor, so where Editor hides a non-virtual function of
    // QDateTimeEdit, its own version runs.
    QDateTime dateTime() const { return this->m_pEditor->dateTime(); }
    void setDateTime(QDateTime const &t) { this->m_pEditor->setDateTime(t); }
    QDate date() const { return this->m_pEditor->date(); }
    void setDate(QDate const &d) { this->m_pEditor->setDate(d); }
    QTime time() const { return this->m_pEditor->time(); }
    void setTime(QTime const &t) { this->m_pEditor->setTime(t); }
    QDateTime maximumDateTime() const { return this->m_pEditor->maximumDateTime(); }
    void setMaximumDateTime(QDateTime const &t) { this->m_pEditor->setMaximumDateTime(t); }
    QDateTime minimumDateTime() const { return this->m_pEditor->minimumDateTime(); }
    void setMinimumDateTime(QDateTime const &t) { this->m_pEditor->setMinimumDateTime(t); }
    QDate maximumDate() const { return this->m_pEditor->maximumDate(); }
    void setMaximumDate(QDate const &d) { this->m_pEditor->setMaximumDate(d); }
    QDate minimumDate() const { return this->m_pEditor->minimumDate(); }
    void setMinimumDate(QDate const &d) { this->m_pEditor->setMinimumDate(d); }
    QTime maximumTime() const { return this->m_pEditor->maximumTime(); }
    void setMaximumTime(QTime const &t) { this->m_pEditor->setMaximumTime(t); }
    QTime minimumTime() const { return this->m_pEditor->minimumTime(); }
    void setMinimumTime(QTime const &t) { this->m_pEditor->setMinimumTime(t); }
    QDateTimeEdit::Section currentSection() const { return this->m_pEditor->currentSection(); }
    void setCurrentSection(QDateTimeEdit::Section e) { this->m_pEditor->setCurrentSection(e); }
    QDateTimeEdit::Sections displayedSections() const { return this->m_pEditor->displayedSections(); }
    QString displayFormat() const { return this->m_pEditor->displayFormat(); }
    void setDisplayFormat(QString const &sz) { this->m_pEditor->setDisplayFormat(sz); }
    bool calendarPopup() const { return this->m_pEditor->calendarPopup(); }
    void setCalendarPopup(bool b) { this->m_pEditor->setCalendarPopup(b); }
    int currentSectionIndex() const { return this->m_pEditor->currentSectionIndex(); }
    // Counts from 0, so the last section is sectionCount() - 1. The index tells apart two sections
    // of the same kind in one format, which currentSection() can't.
    void setCurrentSectionIndex(int n) { this->m_pEditor->setCurrentSectionIndex(n); }
    int sectionCount() const { return this->m_pEditor->sectionCount(); }
    Qt::TimeSpec timeSpec() const { return this->m_pEditor->timeSpec(); }
    void setTimeSpec(Qt::TimeSpec e) { this->m_pEditor->setTimeSpec(e); }
};
