// Dates, times and numbers as people write them, entered at random: typed, pasted or composed.
#include "azar.h"
#include "shell/editors/vdatetimeedit.h"
#include "shell/editors/vnumberspinbox.h"
#include "shell/editors/vtimeedit.h"
#include "shell/browsers/vdateeditbrowser.h"
#include <QAction>
#include <QApplication>
#include <QClipboard>
#include <QInputMethodEvent>
#include <QLineEdit>
#include <QScopedValueRollback>
#include <QStandardPaths>
#include <QTimer>
#include <QVBoxLayout>
#include <QtTest/QTest>

// pszCampos: f and F are dates, h a time, m and M both, n a number. pszDice: the expected value; "*": this part
// stays as shown; null: the text is refused.
struct Escrito { char const *pszIdioma, *pszCampos, *pszTexto, *pszDice; };

// Each row is entered in every field that pszCampos names, because the kind of field can change
// the meaning. 24/3/1951 is a date for f and F, but m and M refuse it, where 1951 could also be
// the time 19:51; with 23:30 after it, it's clear. For the same reason 5/4 2130 is a time there,
// while 5/4 2030 is a year. The language decides the order: 5/4 is 5 April in es_ES, and 5/17 is
// 17 May in en_US.
static const Escrito aEscritos[] = {
    {"es_ES", "fFmM", "1/10/2026", "2026-10-1"},
    {"es_ES", "fFmM", "1-10-26", "2026-10-1"},
    {"es_ES", "fFmM", "1.10.2026", "2026-10-1"},
    {"es_ES", "fFmM", "1 10 2026", "2026-10-1"},
    {"es_ES", "fFmM", "011026", "2026-10-1"},
    {"es_ES", "mM", "0110261430", "2026-10-1 14:30"},
    {"es_ES", "fFmM", "2026-10-01", "2026-10-1"},
    {"es_ES", "fFmM", "1 oct 2026", "2026-10-1"},
    {"es_ES", "fFmM", "1 de octubre de 2026", "2026-10-1"},
    {"es_ES", "fFmM", "1º de octubre de 2026", "2026-10-1"},
    {"es_ES", "fFmM", "jueves, 1 de octubre de 2026", "2026-10-1"},
    {"es_ES", "fFmM", "mar 17 nov 2026", "2026-11-17"},
    {"es_ES", "fFmM", "26/1", "*-1-26"},
    {"es_ES", "fFmM", "17 nov", "*-11-17"},
    {"es_ES", "mM", "5/4 1430", "*-4-5 14:30"},
    {"es_ES", "mM", "16/10 1845", "*-10-16 18:45"},
    {"es_ES", "mM", "5/4 2130", "*-4-5 21:30"},
    {"es_ES", "mM", "5/4 2030", "2030-4-5"},
    {"es_ES", "fFmM", "1012 10:00", "*-12-10 10:0"},
    {"es_ES", "fFmM", "2012 10:00", "*-12-20 10:0"},
    {"es_ES", "fFmM", "31/12/2999", "2999-12-31"},
    {"es_ES", "fF", "24/3/1951", "1951-3-24"},
    {"es_ES", "mM", "24/3/1951", nullptr},
    {"es_ES", "mM", "24/3/1951 23:30", "1951-3-24 23:30"},
    {"es_ES", "fFmM", "5/4/0815", nullptr},
    {"es_ES", "fFmMh", "martes 17 de noviembre de 2026 16:01", "2026-11-17 16:1"},
    {"es_ES", "fFmMh", "2026-11-17T16:01", "2026-11-17 16:1"},
    {"es_ES", "fFmMh", "Factura 1234", nullptr},
    {"es_ES", "fFmMh", "31/2/2026", nullptr},
    {"es_ES", "fFmMh", "45/26", nullptr},
    {"es_ES", "fFmMh", "1/10/2026 y 2/10/2026", nullptr},
    {"es_ES", "fFmMh", "2024-12-31T00:00:00Z", nullptr},
    {"es_ES", "fFmMh", "12'50", nullptr},
    {"es_ES", "fFmMh", "@", nullptr},
    {"es_ES", "fF", "16:30", nullptr},
    {"es_ES", "hmM", "14:30", "14:30"},
    {"es_ES", "h", "14.30", "14:30"},
    {"es_ES", "h", "14 30", "14:30"},
    {"es_ES", "h", "1430", "14:30"},
    {"es_ES", "hmM", "1h30", "1:30"},
    {"es_ES", "hmM", "2h15", "2:15"},
    {"es_ES", "hmM", "16:01h", "16:1"},
    {"es_ES", "hmM", "8:30 p. m.", "20:30"},
    {"es_ES", "hmM", "8:30 pm", "20:30"},
    {"es_ES", "h", "20:26 16:01", nullptr},
    {"es_ES", "h", "11:50h 16", nullptr},
    {"es_ES", "h", "8 a 10", nullptr},
    {"es_ES", "h", "25:00", nullptr},
    {"es_ES", "hmM", "12:15:00", "12:15"},
    {"es_ES", "hmM", "12:15:30", nullptr},
    {"es_ES", "h", "5/10", nullptr},
    {"es_ES", "h", "5/10/2026", nullptr},

    {"en_US", "fFmM", "10/1/2026", "2026-10-1"},
    {"en_US", "fFmM", "Oct 1, 2026", "2026-10-1"},
    {"en_US", "fFmM", "October 1st, 2026", "2026-10-1"},
    {"en_US", "fFmM", "Thursday, October 1, 2026", "2026-10-1"},
    {"en_US", "fFmM", "5/17", "*-5-17"},
    {"en_US", "fFmM", "2 Dec", "*-12-2"},
    {"en_US", "mM", "3/25 0815", "*-3-25 8:15"},
    {"en_US", "fFmM", "17/5/2026", nullptr},
    {"en_US", "hmM", "2:30 PM", "14:30"},
    {"en_US", "hmM", "11:05am", "11:5"},
    {"en_US", "hmM", "16:45", "16:45"},
    {"en_US", "h", "9 pm", "21:0"},
    {"en_US", "hmM", "12:15", "12:15"},
    {"en_US", "hmM", "12:15 am", "0:15"},
    {"en_GB", "fFmM", "1st October 2026", "2026-10-1"},
    {"en_GB", "fFmM", "2nd October 2026", "2026-10-2"},
    {"en_GB", "fFmM", "the 3rd", nullptr},
    {"en_GB", "fFmM", "21st Oct 2026", "2026-10-21"},
    {"en_GB", "fFmM", "01/10/2026", "2026-10-1"},
    {"en_GB", "fFmMh", "October 27, 2026 10:47 AM", "2026-10-27 10:47"},
    {"en_GB", "fFmMh", "Invoice 1234", nullptr},
    {"en_GB", "fFmMh", "Friday 2/10, 9 am", nullptr},

    {"fr_FR", "fFmM", "1er octobre 2026", "2026-10-1"},
    {"fr_FR", "fFmM", "2 févr. 2026", "2026-2-2"},
    {"fr_FR", "fFmM", "jeudi 1 octobre 2026", "2026-10-1"},
    {"fr_FR", "hmM", "14h30", "14:30"},
    {"fr_FR", "hmM", "8 h 30", "8:30"},
    {"fr_FR", "fFmMh", "facture 12", nullptr},
    {"fr_CA", "fFmM", "12/25", "*-12-25"},
    {"fr_CA", "hmM", "16 h 01", "16:1"},

    {"de_DE", "fFmM", "1. Oktober 2026", "2026-10-1"},
    {"de_DE", "fFmM", "Do, 1.10.2026", "2026-10-1"},
    {"de_DE", "fFmM", "1.10.", "*-10-1"},
    {"de_DE", "fFmMh", "Rechnung 1234", nullptr},
    {"de_DE", "fFmMh", "05.03.2028.4.27", nullptr},
    {"de_AT", "fFmM", "2. Jänner 2026", "2026-1-2"},

    {"zh_CN", "fFmM", "2026年10月1日", "2026-10-1"},
    {"zh_CN", "fFmM", "2026年1月25日", "2026-1-25"},
    {"zh_CN", "fFmM", "2026年11月2号", "2026-11-2"},
    {"zh_CN", "fFmM", "2026年12月25日星期五", "2026-12-25"},
    {"zh_CN", "fFmM", "2026年12月25日 星期五", "2026-12-25"},
    {"zh_CN", "fFmM", "２０２６年１０月１日", "2026-10-1"},
    {"zh_CN", "fFmM", "10月5日", "*-10-5"},
    {"zh_CN", "fFmM", "1月25日", "*-1-25"},
    {"zh_CN", "fFmM", "12/25", "*-12-25"},
    {"zh_CN", "fFmM", "2026/10/1", "2026-10-1"},
    {"zh_CN", "fFmM", "2026-10", "2026-10-*"},
    {"zh_CN", "fFmMh", "2026年1月25日 下午3:05", "2026-1-25 15:5"},
    {"zh_CN", "fFmMh", "发票1234", nullptr},
    {"zh_CN", "hmM", "3点30分", "3:30"},
    {"zh_CN", "hmM", "2点30分", "2:30"},
    {"zh_CN", "hmM", "下午3点30分", "15:30"},
    {"zh_CN", "hmM", "下午2:15", "14:15"},
    {"zh_CN", "hmM", "１６：４５", "16:45"},
    {"es_ES", "fFmM", "10月5日", "*-10-5"},

    {"sv_SE", "fFmM", "2026-10-01", "2026-10-1"},
    {"sv_SE", "fFmM", "12/25", "*-12-25"},
    {"sv_SE", "fFmM", "5 oktober 2026", "2026-10-5"},
    {"sv_SE", "fFmM", "5 okt", "*-10-5"},
    {"sv_SE", "fFmMh", "25/12", nullptr},
    {"hu_HU", "fFmM", "2026. december 5.", "2026-12-5"},

    {"bg_BG", "fFmM", "17.11.2026", "2026-11-17"},
    {"bg_BG", "fFmM", "17.11.26 г.", "2026-11-17"},
    {"bg_BG", "fFmM", "17 ноември 2026 г.", "2026-11-17"},
    {"bg_BG", "hmM", "16:01 ч.", "16:1"},
    {"ar_EG", "fFmM", "17/11/2026", "2026-11-17"},
    {"ar_EG", "fFmM", "١٧/١٢/٢٠٢٦", "2026-12-17"},
    {"ar_EG", "fFmM", "١٧ ديسمبر ٢٠٢٦", "2026-12-17"},
    {"ar_EG", "hmM", "٤:٠١ م", "16:1"},

    {"es_ES", "n", "12,5", "12.5"},
    {"es_ES", "n", "1.234,5", "1234.5"},
    {"es_ES", "n", "1 234,5", "1234.5"},
    {"es_ES", "n", "1'234'567.5", "1234567.5"},
    {"es_ES", "n", "- 5", "-5"},
    {"es_ES", "n", "12,5 €", "12.5"},
    {"es_ES", "n", "1.234,5 EUR", "1234.5"},
    {"es_ES", "n", "12€50", nullptr}, {"es_ES", "n", "1€250", nullptr},
    {"es_ES", "n", "\t12,5 \n", "12.5"},
    {"es_ES", "n", "12'50", nullptr},
    {"es_ES", "n", "12 50", nullptr},
    {"es_ES", "n", "10\t20", nullptr},
    {"es_ES", "n", "10\n200", nullptr},
    {"es_ES", "n", "125 00", nullptr},
    {"es_ES", "n", "Factura 1234", nullptr},
    {"es_ES", "n", "12kg", nullptr},
    {"es_ES", "n", "1,234", nullptr},
    {"en_US", "n", "1,234.5", "1234.5"},
    {"en_US", "n", "$ 12.50", "12.5"},
    {"fr_FR", "n", "1 234,5", "1234.5"},
    {"zh_CN", "n", "１２．５", "12.5"},
    {"zh_CN", "n", "１，２３４．５", "1234.5"},
    {"ar_EG", "n", "١٬٢٣٤٫٥", "1234.5"},
};

// escritos enters the texts of the table over some old value, unaParte replaces only the part of a
// value that changes, and fichas makes a long series of entries in one field that shows several
// records. All their choices come from a generator seeded by the test row, and the row's name has
// the seed, so a failure can be repeated. The list of gestures made so far is the failure message.
class tst_TecleadoAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void escritos_data();
    void escritos();
    void unaParte_data();
    void unaParte();
    void fichas_data();
    void fichas();
};

void tst_TecleadoAlAzar::initTestCase()
{
    // Sends the standard settings and data paths to test locations, so that a run doesn't touch
    // the user's own files. The application's name becomes part of those paths.
    QStandardPaths::setTestModeEnabled(true);
    QCoreApplication::setApplicationName("tst_tecleadoalazar");
}

// A window with the field, and another field above it. Values are texts as in the table above.
class Ventana : public QWidget
{
public:
    // The upper field is created first, so Tab leads from it into the tested field. It also gets
    // the focus at the end, so that each entry starts from outside.
    explicit Ventana(char cCampo) : m_cCampo(cCampo)
    {
        auto *pLayout = new QVBoxLayout(this);
        pLayout->addWidget(m_pAntes = new QLineEdit);
        // f, h and m are the program's own classes; F and M put VEditorMomento round Qt's editors.
        // All other letters make a number field.
        switch (cCampo) {
        case 'f': m_pCampo = new VDateEdit(this); break;
        case 'F': m_pCampo = new VEditorMomento<QDateEdit>(this); break;
        case 'h': m_pCampo = new VTimeEdit(this); break;
        case 'm': m_pCampo = new VDateTimeEdit(this); break;
        case 'M': m_pCampo = new VEditorMomento<QDateTimeEdit>(this); break;
        default: {
            auto *pNumero = new VNumberSpinBox(this);
            // Wide enough for every number in the table, negative ones too, so that none is cut to
            // the limits.
            pNumero->setRange(-1e9, 1e9);
            m_pCampo = pNumero;
        }
        }
        pLayout->addWidget(m_pCampo);
        show();
        activateWindow();
        // A QVERIFY here would only leave the constructor, and the test would go on without the
        // focus it relies on.
        if (!QTest::qWaitForWindowActive(this))
            qFatal("no active window");
        m_pAntes->setFocus();
    }

    // Shows a value by code, not by typing. An invalid value empties f and m. The number field
    // takes the seconds as its value, so it gets 0 to 59.
    void Pon(QDateTime const &valor)
    {
        if (auto *pMomento = qobject_cast<VDateTimeEdit *>(m_pCampo))
            m_cCampo == 'f' ? pMomento->setDate(valor.date()) : pMomento->setDateTime(valor);
        else if (auto *pHora = qobject_cast<VTimeEdit *>(m_pCampo))
            pHora->setTime(valor.time());
        else if (auto *pOtro = qobject_cast<QDateTimeEdit *>(m_pCampo))
            pOtro->setDateTime(valor);
        else
            static_cast<VNumberSpinBox *>(m_pCampo)->setValue(valor.time().second());
    }
    QString Valor() const
    {
        if (auto *pMomento = qobject_cast<VDateTimeEdit *>(m_pCampo))
            return Escribe(pMomento->dateTime());
        if (auto *pOtro = qobject_cast<QDateTimeEdit *>(m_pCampo))
            return Escribe(pOtro->dateTime());
        // Twelve digits, because the default of six would write 1234567.5 as 1.23457e+06.
        return QString::number(static_cast<QDoubleSpinBox *>(m_pCampo)->value(), 'g', 12);
    }
    QString Escribe(QDateTime const &valor) const
    {
        // No leading zeros, as in the table: 2026-10-1 and 16:1. Parts that the field doesn't have
        // are left out, and an invalid value gives an empty text, which the tests take as a blank
        // field.
        return valor.toString(m_cCampo == 'h' ? "h:m" : m_cCampo == 'f' || m_cCampo == 'F' ? "yyyy-M-d" : "yyyy-M-d h:m");
    }
    // Returns the value that the table expects. Missing parts are those of the shown value.
    QString Espera(QString const &szDice, QDateTime const &mostrado) const
    {
        if (m_cCampo == 'n')
            return szDice;
        // Suppose *-4-5 14:30 is expected while 2031-10-20 8:00 is shown. The date part splits
        // into *, 4 and 5, the star takes 2031, and the result is 2031-4-5 14:30. A text without a
        // date or without a time gets stars for that whole half, so the shown one stays.
        const bool bHora = szDice.contains(':'), bFecha = szDice.contains('-');
        const QStringList fecha = (bFecha ? szDice.section(' ', 0, 0) : "*-*-*").split('-'), hora = (bHora ? szDice.section(' ', -1) : "*:*").split(':');
        const auto valor = [](QString const &sz, int nMostrado) { return sz == "*" ? nMostrado : sz.toInt(); };
        const QDate dia = mostrado.date();
        return Escribe(QDateTime(QDate(valor(fecha[0], dia.year()), valor(fecha[1], dia.month()), valor(fecha[2], dia.day())),
                                 QTime(valor(hora[0], mostrado.time().hour()), valor(hora[1], mostrado.time().minute()))));
    }

    // Only these two kinds can be blank; the others always have a value.
    bool PuedeEstarVacio() const { return m_cCampo == 'f' || m_cCampo == 'm'; }
    // The line edit inside the spin box, which holds the visible text, the cursor and the
    // selection.
    QLineEdit *Linea() const { return m_pCampo->findChild<QLineEdit *>(); }
    QLineEdit *m_pAntes;
    QAbstractSpinBox *m_pCampo;
    const char m_cCampo;
};

// Acts as the user of one Ventana and writes down each gesture. It keeps references only, so the
// window and the generator must outlive it, and a new one is made for each entry to start with an
// empty record.
class Mano
{
public:
    Mano(Ventana &ventana, std::mt19937 &azar) : m_ventana(ventana), m_azar(azar) {}

    // Gives 0 to nCaras - 1, so !Dado(n) is true about once in n times; nCaras must be above 0. It
    // takes the remainder itself because the standard fixes the numbers of mt19937 but not those
    // of its distributions, so a seed repeats everywhere.
    int Dado(int nCaras) { return int(m_azar() % uint(nCaras)); }
    QString const &GetHecho() const { return m_szHecho; }
    void Cuenta(QString const &szGesto) { m_szHecho += szGesto + ", "; }

    // Enters the field. True: the old text is deleted, or selected so that typing replaces it. bEntero: the new text is
    // complete, so parts of the old one may remain.
    bool EntraYBorra(bool bEntero)
    {
        // Puts the cursor anywhere in the old text without deleting anything, so the new text
        // lands in the middle of it. This is only fair if the new text has all its parts, since it
        // must then replace the old value by itself.
        if (bEntero && !Dado(6)) {
            m_ventana.m_pCampo->setFocus(Qt::MouseFocusReason);
            m_ventana.Linea()->deselect();
            const QString szTexto = m_ventana.Linea()->text();
            m_ventana.Linea()->setCursorPosition(Dado(szTexto.size() + 1));
            Cuenta("click at " + QString::number(m_ventana.Linea()->cursorPosition()));
            return false;
        }
        if (Dado(2)) {
            Cuenta("Tab");
            QTest::keyClick(m_ventana.m_pAntes, Qt::Key_Tab);
        } else {
            Cuenta("click");
            m_ventana.m_pCampo->setFocus(Qt::MouseFocusReason);
            // Sets the cursor at the end with nothing selected, unlike Tab, which selects a part.
            m_ventana.Linea()->end(false);
        }
        // Sometimes the next key comes before the events queued by the focus change, sometimes
        // after; both must work.
        if (Dado(2))
            QCoreApplication::processEvents();
        switch (Dado(6)) {
        case 0: Tecla(Qt::Key_A, Qt::ControlModifier); return true;
        case 1: Tecla(Qt::Key_A, Qt::ControlModifier); Tecla(Qt::Key_Delete); return true;
        case 2: Tecla(Qt::Key_A, Qt::ControlModifier); Tecla(Qt::Key_Backspace); return true;
        case 3: Tecla(Qt::Key_A, Qt::ControlModifier); Tecla(Qt::Key_X, Qt::ControlModifier); return true;
        case 4:
            // One Backspace for each character that was there at the start. The count is taken
            // once, since the text changes with each key.
            Tecla(Qt::Key_End);
            for (int i = m_ventana.Linea()->text().size(); i > 0; i--)
                Tecla(Qt::Key_Backspace);
            return true;
        default:                                                      // Tab has selected one part
            // Leaves the field and comes back, so that Tab makes its selection whichever way the
            // field was entered first. Then up to two deletions follow, and as the rest of the old
            // text remains, the result is false.
            m_ventana.m_pAntes->setFocus();
            Cuenta("Tab");
            QTest::keyClick(m_ventana.m_pAntes, Qt::Key_Tab);
            for (int i = Dado(3); i > 0; i--)
                Tecla(Dado(2) ? Qt::Key_Backspace : Qt::Key_Delete);
            return false;
        }
    }

    void Escribe(QString const &szTexto)
    {
        // Tabs and line breaks can't be typed into the field, as the Tab key would leave it, so a
        // text with any of them is always pasted. Other texts are pasted once in four times.
        const bool bSeTeclea = std::all_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.isPrint(); });
        if (!bSeTeclea || !Dado(4))
            return Pega(szTexto);
        // Works in pieces: i is the start of a piece and nFin its end, from which the next one
        // begins.
        for (int i = 0, nFin; i < szTexto.size(); i = nFin) {
            // Characters from U+2000 on, such as Chinese ones and full-width digits, always come
            // from the input method; the ones below mostly come as keys.
            const bool bLatina = szTexto.at(i).unicode() < 0x2000;
            nFin = i + 1;
            if (!Dado(12)) {
                Teclea('7');                                          // a wrong digit, which is deleted again
                Tecla(Qt::Key_Backspace);
            }
            if (bLatina && Dado(10)) {
                Teclea(szTexto.at(i));
            } else {
                // Extends the piece over characters of the same kind. 2026年 composed from its
                // first digit gives the piece 2026, and 年 makes the next.
                while (nFin < szTexto.size() && (szTexto.at(nFin).unicode() >= 0x2000) != bLatina)
                    nFin++;
                Compone(szTexto.mid(i, nFin - i));
            }
            if (!Dado(4))
                QCoreApplication::processEvents();
            // Lets a test act between two pieces, as a program might that refreshes its form while
            // the user types. Pasted text has no such pause.
            if (m_entreTeclas)
                m_entreTeclas();
        }
    }

    void Pega(QString const &szTexto)
    {
        QGuiApplication::clipboard()->setText(szTexto);
        if (Dado(2)) {
            Cuenta("Ctrl+V");
            QTest::keySequence(m_ventana.m_pCampo, QKeySequence::Paste);
        } else {
            Cuenta("paste by the menu");
            // The menu runs its own event loop inside the sendEvent below, so the timer must be
            // set first and do its work there. trigger() doesn't close the menu, so close()
            // follows, and with it sendEvent returns.
            QTimer::singleShot(0, [] {
                QWidget *pMenu = QApplication::activePopupWidget();
                const QList<QAction *> acciones = pMenu->actions();
                (*std::find_if(acciones.begin(), acciones.end(), [](QAction *p) { return p->text().contains("aste"); }))->trigger();
                pMenu->close();
            });
            QContextMenuEvent pide(QContextMenuEvent::Keyboard, m_ventana.m_pCampo->rect().center());
            QCoreApplication::sendEvent(m_ventana.m_pCampo, &pide);
            // The window has to be active again after the menu, or the field wouldn't get the keys
            // that come next.
            QApplication::setActiveWindow(&m_ventana);
        }
    }

    void Tecla(Qt::Key eTecla, Qt::KeyboardModifiers mandos = Qt::NoModifier)
    {
        Cuenta(QKeySequence(eTecla | int(mandos)).toString());
        // Sent to the spin box, not to its line edit, so that the field's own key handling comes
        // first.
        QTest::keyClick(m_ventana.m_pCampo, eTecla, mandos);
    }

    // May be empty; Escribe checks that before each call.
    std::function<void()> m_entreTeclas;

private:
    void Teclea(QChar c)                                              // QTest can only type Latin letters
    {
        Cuenta(c);
        // The key code is 0, so the field can only go by the text of the event.
        QKeyEvent tecla(QEvent::KeyPress, 0, Qt::NoModifier, c);
        QCoreApplication::sendEvent(m_ventana.m_pCampo, &tecla);
    }
    void Compone(QString const &szTexto)                              // by an input method, which first shows other letters
    {
        Cuenta("composed " + szTexto);
        // Up to three unfinished compositions come first. With three, the field sees yue, then
        // nothing, then yue again. None of them may remain in the text.
        for (int i = Dado(4); i > 0; i--) {
            QInputMethodEvent latina(i == 2 ? "" : "yue", {});        // or nothing, as when it's cancelled
            QCoreApplication::sendEvent(m_ventana.m_pCampo, &latina);
        }
        // Has no composition text and so ends the one being shown, and puts in the finished text
        // in the same step.
        QInputMethodEvent hecho;
        hecho.setCommitString(szTexto);
        QCoreApplication::sendEvent(m_ventana.m_pCampo, &hecho);
    }

    Ventana &m_ventana;
    std::mt19937 &m_azar;
    QString m_szHecho;
};

// Keeps letters and digits only, in any script: 31/2/2026 becomes 3122026. A refused text can thus
// be found again even if the field shows it with other signs between its parts.
static QString SinSignos(QString szTexto) { return szTexto.remove(QRegularExpression("[^\\p{L}\\d]", QRegularExpression::UseUnicodePropertiesOption)); }

void tst_TecleadoAlAzar::escritos_data()
{
    QTest::addColumn<int>("nCaso");
    QTest::addColumn<quint32>("semilla");
    for (const quint32 nSemilla : AlAzar::Semillas(1)) {
        // A row holds only the index in the table and the seed; the language and the text are in
        // its name to make it readable.
        for (int i = 0; i < int(std::size(aEscritos)); i++)
            QTest::addRow("%s %s, SEMILLA=%u", aEscritos[i].pszIdioma, aEscritos[i].pszTexto, nSemilla) << i << nSemilla;
    }
}

void tst_TecleadoAlAzar::escritos()
{
    QFETCH(int, nCaso);
    QFETCH(quint32, semilla);
    Escrito const &escrito = aEscritos[nCaso];
    const QString szTexto = QString::fromUtf8(escrito.pszTexto);
    // Each row has its own generator, so it makes the same choices when run alone as in a full
    // run. The factor keeps the rows of neighbouring seeds apart while the table has fewer than
    // 1000 rows.
    std::mt19937 azar(semilla * 1000 + quint32(nCaso));
    // Must come before the window is made, as a widget takes the default locale when it's created.
    QLocale::setDefault(QLocale(escrito.pszIdioma));
    for (char const *pCampo = escrito.pszCampos; *pCampo; pCampo++) {
        auto pVentana = std::make_unique<Ventana>(*pCampo);
        // The same field is used for several entries, so that anything left from one would show in
        // the next.
        for (int i = 0; i < 8; i++) {
            // Taken anew in each round, since a refused text can lead to a new window.
            Ventana &ventana = *pVentana;
            Mano mano(ventana, azar);
            // Days stop at 28, so every combination of year, month and day is valid.
            const QDateTime antes(QDate(1950 + mano.Dado(90), 1 + mano.Dado(12), 1 + mano.Dado(28)), QTime(mano.Dado(24), mano.Dado(60), mano.Dado(60)));
            // Kept from before the typing, because missing parts may be filled from the present
            // moment.
            const QDateTime empieza = QDateTime::currentDateTime();
            const bool bVacio = ventana.PuedeEstarVacio() && !mano.Dado(3);
            ventana.Pon(bVacio ? QDateTime() : antes);
            const QString szAntes = ventana.Valor();
            mano.Cuenta(QString("%1 over %2 in %3").arg(szTexto, szAntes).arg(*pCampo));
            // The text is complete if no star asks for a part of the old value. Numbers and texts
            // of up to four characters are left out, as they could merge with what is left of the
            // old text.
            const bool bEntero = *pCampo != 'n' && szTexto.size() > 4 && (!escrito.pszDice || !strpbrk(escrito.pszDice, "*"));
            const bool bNuevo = mano.EntraYBorra(bEntero) || bVacio;
            mano.Escribe(szTexto);
            mano.Tecla(Qt::Key_Tab);
            // A field that still has the focus after Tab has refused the text. The focus is then
            // moved away by code as well, so that a refusing field has to take it back.
            const bool bQueda = ventana.m_pCampo->hasFocus();
            ventana.m_pAntes->setFocus();
            QCoreApplication::processEvents();
            const QByteArray baHecho = mano.GetHecho().toUtf8() + " gave " + ventana.Valor().toUtf8() + " and shows " + ventana.Linea()->text().toUtf8();
            if (escrito.pszDice) {
                // In an emptied field that can be blank, missing parts come from today; otherwise
                // from the old value. 26/1 over 1987-5-3 gives 1987-1-26, but in a blank field it
                // gets the present year.
                const bool bPresente = bNuevo && ventana.PuedeEstarVacio();
                const QString szEspera = ventana.Espera(escrito.pszDice, bPresente ? empieza : antes);
                // Also accepts the moment after the typing, in case the minute or the day changed
                // meanwhile.
                const bool bBien = ventana.Valor() == szEspera || (bPresente && ventana.Valor() == ventana.Espera(escrito.pszDice, QDateTime::currentDateTime()));
                QVERIFY2(bBien, baHecho + " for " + szEspera.toUtf8());
                QVERIFY2(!bQueda, baHecho + ", and stays");
            } else {
                // The field may take the focus back only after some events, so this waits up to a
                // second.
                QTRY_VERIFY2_WITH_TIMEOUT(ventana.m_pCampo->hasFocus(), baHecho + ", and is left", 1000);
                // The refused text must stay visible so that the user can correct it, marked in
                // red, while the value remains the old one or blank.
                QVERIFY2(SinSignos(ventana.Linea()->text()).contains(SinSignos(szTexto)), baHecho);
                QVERIFY2(ventana.Linea()->palette().color(QPalette::Text) == Qt::red, baHecho + " unmarked");
                QVERIFY2(ventana.Valor() == szAntes || ventana.Valor().isEmpty(), baHecho);
                if (!mano.Dado(3)) {
                    pVentana = std::make_unique<Ventana>(*pCampo);    // deletes the old field with the refused text
                    // ventana and mano refer to the deleted window from here on, so the round must
                    // end.
                    continue;
                }
                // The user gives up the text, or another record is shown.
                const bool bOlvida = isupper(*pCampo) || mano.Dado(2);
                // The new value must differ from the old one in each kind of field: the added year
                // does this for dates, and the added second for the number field, which shows
                // nothing else.
                bOlvida ? dynamic_cast<VTecleable *>(ventana.m_pCampo)->Olvida() : ventana.Pon(antes.addYears(1).addSecs(1));
                // Giving up the text must bring back the old value and not commit part of what was
                // typed.
                QVERIFY2(!bOlvida || ventana.Valor() == szAntes || ventana.Valor().isEmpty(), baHecho + " and then " + ventana.Valor().toUtf8());
                QVERIFY2(ventana.Linea()->palette().color(QPalette::Text) != Qt::red, baHecho + " and is still marked");
                ventana.m_pAntes->setFocus();
                QCoreApplication::processEvents();
            }
        }
    }
}

void tst_TecleadoAlAzar::unaParte_data()
{
    QTest::addColumn<QString>("szIdioma");
    QTest::addColumn<quint32>("semilla");
    // The languages differ in the order of the parts, the signs between them, the script and the
    // place of AM or PM, so the selected part falls in different places.
    for (const quint32 nSemilla : AlAzar::Semillas(1)) {
        for (char const *psz : {"es_ES", "en_US", "en_GB", "fr_FR", "de_DE", "zh_CN", "sv_SE", "bg_BG", "ar_EG", "ko_KR"})
            QTest::addRow("%s, SEMILLA=%u", psz, nSemilla) << psz << nSemilla;
    }
}

// Selects the part of the old text that differs from the new value, and writes the new part over it.
void tst_TecleadoAlAzar::unaParte()
{
    QFETCH(QString, szIdioma);
    QFETCH(quint32, semilla);
    std::mt19937 azar(semilla);
    QLocale::setDefault(QLocale(szIdioma));
    for (char cCampo : {'f', 'F', 'h', 'm', 'M'}) {
        Ventana ventana(cCampo);
        for (int i = 0; i < 150; i++) {
            Mano mano(ventana, azar);
            const auto momento = [&mano] {                            // from 1:00 on: 12 without AM or PM would be noon
                return QDateTime(QDate(2000 + mano.Dado(30), 1 + mano.Dado(12), 1 + mano.Dado(28)), QTime(1 + mano.Dado(23), mano.Dado(60)));
            };
            // Both values start equal, and then only the old one changes, in its time or in its
            // date. Half of the date changes touch just the day, which keeps the differing part
            // small.
            QDateTime despues = momento(), antes = despues;
            if (cCampo != 'f' && cCampo != 'F' && mano.Dado(2))
                antes.setTime(momento().time());
            else
                antes.setDate(mano.Dado(2) ? momento().date() : QDate(antes.date().year(), antes.date().month(), 1 + mano.Dado(28)));
            // The new value is shown first, only to learn its text and value in this field's
            // format. Then the old one is shown, to be edited into it.
            ventana.Pon(despues);
            const QString szNuevo = ventana.Linea()->text(), szEspera = ventana.Valor();
            ventana.Pon(antes);
            const QString szViejo = ventana.Linea()->text();
            int nInicio = 0, nFinal = 0;
            const int nMenor = qMin(szViejo.size(), szNuevo.size());
            // From 15/03/2026 to 18/03/2026, the first character and the last eight are equal, so
            // 5 is selected and 8 is written. Both loops stop one short, so at least one character
            // is left: if the texts are equal, the last one is written over itself.
            while (nInicio < nMenor - 1 && szViejo.at(nInicio) == szNuevo.at(nInicio))
                nInicio++;
            while (nFinal < nMenor - nInicio - 1 && szViejo.at(szViejo.size() - 1 - nFinal) == szNuevo.at(szNuevo.size() - 1 - nFinal))
                nFinal++;
            // Tells whether the differing part of the new text has a character of some kind.
            const auto hay = [&](auto es) { return std::any_of(szNuevo.begin() + nInicio, szNuevo.end() - nFinal, es); };
            if (hay([](QChar c) { return c.isLetter(); }) && hay([](QChar c) { return c.isDigit(); }))
                nInicio = nFinal = 0;                                 // selects all: letters and digits are different sections
            // The new text without the equal ends. The selection below has the same ends but takes
            // its length from the old text, which may be longer or shorter.
            const QString szParte = szNuevo.mid(nInicio, szNuevo.size() - nFinal - nInicio);
            mano.Cuenta(szViejo + " to " + szNuevo + " in " + cCampo + ": over " + szViejo.mid(nInicio, szViejo.size() - nFinal - nInicio));
            ventana.m_pCampo->setFocus(Qt::MouseFocusReason);
            ventana.Linea()->setSelection(nInicio, szViejo.size() - nFinal - nInicio);
            // Two times in three the part is deleted first; otherwise the new text replaces the
            // selection directly.
            if (!mano.Dado(3))
                mano.Tecla(Qt::Key_Backspace);
            mano.Escribe(szParte);
            // Leaves backwards, while the other tests leave forwards; the value must be committed
            // either way.
            mano.Tecla(Qt::Key_Backtab);
            QVERIFY2(ventana.Valor() == szEspera, mano.GetHecho().toUtf8() + " gave " + ventana.Valor().toUtf8());
            ventana.m_pAntes->setFocus();
        }
    }
}

// A form that shows one of several records in this field. When the field emits a change, the form stores it in the record.
class Bloque : public Ventana
{
public:
    explicit Bloque(char cCampo) : Ventana(cCampo)
    {
        // All records start with what the new field reads, so the first display of one changes
        // nothing.
        m_fichas.fill(Lee());
        auto *pCampo = static_cast<QDateTimeEdit *>(m_pCampo);
        // Changes made by Muestra itself are ignored. They come from the record, and storing them
        // would overwrite it with whatever the field holds halfway through.
        const auto recoge = [this] {
            if (!m_bMuestra)
                m_fichas[m_nFicha] = Lee();
        };
        // Each kind listens to the signal for what it edits; recoge then reads the whole value
        // again.
        if (cCampo == 'f')
            connect(pCampo, &QDateTimeEdit::dateChanged, this, recoge);
        else if (cCampo == 'h')
            connect(pCampo, &QDateTimeEdit::timeChanged, this, recoge);
        else
            connect(pCampo, &QDateTimeEdit::dateTimeChanged, this, recoge);
    }
    void Muestra()
    {
        // Sets the flag and restores it on leaving, whichever way the function ends.
        const QScopedValueRollback<bool> muestra(m_bMuestra, true);
        // Writes only if the value differs. This is what allows a call in the middle of typing:
        // the unfinished text is left alone as long as the record agrees with the field's value.
        if (Lee() != m_fichas[m_nFicha])
            Pon(m_fichas[m_nFicha]);
    }
    void Va(int nFicha, bool bNueva)
    {
        // The index changes before the field does, so that the record being left can't get the
        // value of the one being shown.
        m_nFicha = nFicha;
        // A new record is blank, except for a time, which can't be blank and starts at 0:00.
        if (bNueva)
            m_fichas[nFicha] = m_cCampo == 'h' ? QDateTime(QDate(2000, 1, 1), QTime(0, 0)) : QDateTime();
        Muestra();
    }
    QDateTime GetFicha() const { return m_fichas[m_nFicha]; }

private:
    // Parts that the field doesn't edit are fixed: a time always has the same day as in Va, and a
    // date always has 0:00. Records and field can therefore be compared as whole values. Only f, h
    // and m are handled.
    QDateTime Lee() const
    {
        if (m_cCampo == 'h')
            return QDateTime(QDate(2000, 1, 1), static_cast<VTimeEdit *>(m_pCampo)->time());
        auto const *pCampo = static_cast<VDateTimeEdit *>(m_pCampo);
        return m_cCampo == 'm' ? pCampo->dateTime() : pCampo->date().isValid() ? QDateTime(pCampo->date(), QTime(0, 0)) : QDateTime();
    }

    std::array<QDateTime, 4> m_fichas;
    int m_nFicha = 0;
    bool m_bMuestra = false;
};

void tst_TecleadoAlAzar::fichas_data()
{
    QTest::addColumn<QString>("szIdioma");
    QTest::addColumn<char>("cCampo");
    QTest::addColumn<quint32>("semilla");
    for (const quint32 nSemilla : AlAzar::Semillas(1)) {
        for (char const *psz : {"es_ES", "en_US", "de_DE"}) {
            // Only these three, as Bloque can't read the other kinds.
            for (char cCampo : {'f', 'h', 'm'})
                QTest::addRow("%s %c, SEMILLA=%u", psz, cCampo, nSemilla) << psz << cCampo << nSemilla;
        }
    }
}

// Returns which number in the text the cursor touches, from 0. -1: none.
static int NumeroEn(QString const &szTexto, int nPos)
{
    static const QRegularExpression numero("\\d+");
    int n = 0;
    for (auto it = numero.globalMatch(szTexto); it.hasNext(); n++) {
        const auto hallado = it.next();
        // Takes the first number that doesn't end before the cursor. In 14:30, position 2 is the
        // end of the first number and gives 0, and position 3 gives 1. In "5, 12", position 2 lies
        // before the 12 without touching it and gives -1.
        if (nPos <= hallado.capturedEnd())
            return nPos >= hallado.capturedStart() ? n : -1;
    }
    return -1;
}

// There are only a few dates and times, so that the same ones occur again. Each record must
// have the value that was last entered in it.
void tst_TecleadoAlAzar::fichas()
{
    QFETCH(QString, szIdioma);
    QFETCH(char, cCampo);
    QFETCH(quint32, semilla);
    std::mt19937 azar(semilla);
    QLocale::setDefault(QLocale(szIdioma));
    const bool bFecha = cCampo != 'h', bHora = cCampo != 'f', bMesDelante = szIdioma == "en_US";
    // No day is above 25, so the day of one date with the month of another is still a valid date.
    // Several days are also valid months, so a swapped order wouldn't always be refused and has to
    // show in the value.
    const QVector<QDate> dias {{2026, 3, 5}, {2026, 11, 12}, {2025, 1, 15}, {2019, 10, 10}, {2026, 3, 25}};
    const QVector<QTime> horas {{8, 0}, {9, 30}, {12, 15}, {14, 30}, {23, 5}, {0, 45}};
    int nVacias = 0, nOtras = 0, nRechazadas = 0;
    // Failures are collected, not reported at once, so that the result shows how many of each kind
    // there are.
    QStringList malas;
    auto pBloque = std::make_unique<Bloque>(cCampo);
    const int nVeces = AlAzar::Veces(100);
    for (int i = 0; i < nVeces; i++) {
        Bloque &bloque = *pBloque;
        Mano mano(bloque, azar);
        // Goes to one of the four records; about once in four times it is a new one.
        bloque.Va(mano.Dado(4), !mano.Dado(4));
        const QDateTime antes = bloque.GetFicha();
        mano.Cuenta("over '" + bloque.Linea()->text() + "'");

        // Enters the field. nParte: the selected part. Parts that aren't typed stay as they were, or are the present ones.
        bool bPresente = !antes.isValid();
        int nParte = 0;
        if (mano.Dado(3)) {
            mano.Cuenta("Tab");
            QTest::keyClick(bloque.m_pAntes, Qt::Key_Tab);
            // Further Tabs move from part to part: a date has 3 and a time 2, so n stays below 3,
            // 2 or 5. A blank field has no parts to move through, so there n is 0.
            for (int n = bPresente || mano.Dado(3) ? 0 : mano.Dado(bFecha * 3 + bHora * 2); nParte < n; nParte++)
                mano.Tecla(Qt::Key_Tab);
            // Selecting all discards the old value, so missing parts will come from the present.
            // Deleting the part, or typing a wrong digit and deleting it, still counts as editing
            // that part. In the other half of the cases nothing happens before the typing.
            switch (mano.Dado(6)) {
            case 0:
                mano.Tecla(Qt::Key_A, Qt::ControlModifier);
                bPresente = true;
                nParte = 0;
                break;
            case 1: mano.Tecla(mano.Dado(2) ? Qt::Key_Backspace : Qt::Key_Delete); break;
            case 2: mano.Tecla(Qt::Key_7); mano.Tecla(Qt::Key_Backspace); break;
            }
        } else {
            bloque.m_pCampo->setFocus(Qt::MouseFocusReason);
            bloque.Linea()->deselect();
            bloque.Linea()->setCursorPosition(mano.Dado(bloque.Linea()->text().size() + 1));
            mano.Cuenta("click at " + QString::number(bloque.Linea()->cursorPosition()));
            // The click may land between numbers, which gives -1; a single number isn't tried
            // then.
            nParte = bPresente ? 0 : NumeroEn(bloque.Linea()->text(), bloque.Linea()->cursorPosition());
        }

        // The text to be typed, and the value that it means.
        const QDate dia = dias[mano.Dado(dias.size())];
        const QTime hora = horas[mano.Dado(horas.size())];
        const QDateTime ahora = QDateTime::currentDateTime();
        // The source of the parts that aren't typed. A time field has no present value to fall
        // back on and keeps its old one.
        const QDateTime queda = bPresente && bFecha ? ahora : antes;
        QDate suDia = queda.date();
        QTime suHora = queda.time();
        // Writes a number with or without a leading zero: 5 becomes 5 or 05.
        const auto numero = [&mano](int n) { return QString::number(n).rightJustified(mano.Dado(2) + 1, '0'); };
        const QString szDia = numero(dia.day()), szMes = numero(dia.month()), szYear = dia.toString(mano.Dado(2) ? "yyyy" : "yy");
        const QString szSigno = QStringList {"/", "-", "."}[mano.Dado(3)];
        const QString szHora = bMesDelante ? hora.toString(mano.Dado(2) ? "h:mm AP" : "HH:mm") : hora.toString("H:mm");
        // 0 is a single number, 1 a time alone where there's also a date, up to 2 a date without
        // year, 3 and 4 one with year, and from 5 on a time is added where the field has one. A
        // case that doesn't suit the field falls through to the next branch that does.
        const int nForma = mano.Dado(8);
        QString szTexto;
        // Needs a known part to replace. In a blank field it is only tried for dates with the day
        // first, so that the number is the day.
        if (nForma == 0 && nParte >= 0 && (!bPresente || (bFecha && !bMesDelante))) {         // a single number
            // The parts in the order of the text; a time field skips the first three letters, so
            // its part 0 is the hour.
            const char cParte = (bMesDelante ? "MdyHm" : "dMyHm")[nParte + (bFecha ? 0 : 3)];
            szTexto = cParte == 'd' ? szDia : cParte == 'M' ? szMes : cParte == 'y' ? szYear : numero(cParte == 'H' ? hora.hour() : hora.minute());
            // If an afternoon time is shown with PM and only the hour is typed, PM stays. Over
            // 2:30 PM, an 8 means 20:30, but 08 is read as a 24-hour value and gives 8:30. Hours
            // of 0 or from 12 on are also taken as they are.
            const bool bPM = bMesDelante && queda.time().hour() >= 12 && hora.hour() > 0 && hora.hour() < 12 && !szTexto.startsWith('0');
            suDia = QDate(cParte == 'y' ? dia.year() : suDia.year(), cParte == 'M' ? dia.month() : suDia.month(),
                          cParte == 'd' ? dia.day() : suDia.day());
            suHora = QTime(cParte == 'H' ? hora.hour() + 12 * bPM : suHora.hour(), cParte == 'm' ? hora.minute() : suHora.minute());
        } else if (!bFecha || (bHora && nForma == 1)) {
            szTexto = szHora;
            suHora = hora;
        } else {
            szTexto = bMesDelante ? szMes + szSigno + szDia : szDia + szSigno + szMes;
            suDia = QDate(queda.date().year(), dia.month(), dia.day());
            if (nForma > 2) {
                // Once in four times without signs: 5 March 2026 is then 050326 or 05032026, and
                // here day and month always have two digits.
                szTexto = mano.Dado(4) ? szTexto + szSigno + szYear : dia.toString(bMesDelante ? "MMdd" : "ddMM") + szYear;
                suDia = dia;
            }
            if (bHora && nForma > 4) {
                szTexto += ' ' + szHora;
                suHora = hora;
            }
        }
        // The form shows its record again now and then while the user types. That must not disturb
        // the unfinished text.
        mano.m_entreTeclas = [&] {
            if (!mano.Dado(6))
                bloque.Muestra();
        };
        mano.Escribe(szTexto);

        // Whether the entry ends with Tab, Return, a save of the form or, in the fourth case, just
        // a click elsewhere, the result must be the same.
        switch (mano.Dado(4)) {
        case 0: mano.Tecla(Qt::Key_Tab); break;
        case 1: mano.Tecla(Qt::Key_Return); break;
        case 2: mano.Cuenta("save"); TerminaDeTeclearEn(&bloque); break;
        }
        bloque.m_pAntes->setFocus(Qt::MouseFocusReason);
        QCoreApplication::processEvents();
        const QString szEspera = bloque.Escribe(QDateTime(suDia, suHora)), szHay = bloque.Escribe(bloque.GetFicha());
        // After the focus was moved away and the events have run, a field that has it again has
        // refused the text.
        const bool bRechazada = bloque.m_pCampo->hasFocus();
        const QString szQueda = QLocale().toString(QDateTime(suDia, suHora), static_cast<QDateTimeEdit *>(bloque.m_pCampo)->displayFormat());
        // The record, the field's value and its visible text must all agree. A right value under
        // an outdated text is a failure too.
        const bool bBien = szHay == szEspera && bloque.Valor() == szEspera && bloque.Linea()->text() == szQueda && !bRechazada;
        // If the minute changed meanwhile, parts taken from the present may differ from ahora, so
        // a mismatch proves nothing and is skipped.
        if (bBien || QTime::currentTime().minute() != ahora.time().minute())
            continue;
        (bRechazada ? nRechazadas : szHay.isEmpty() ? nVacias : nOtras)++;
        malas << mano.GetHecho() + "gave " + szHay + " and shows " + bloque.Linea()->text() + " for " + szEspera;
        // The next entry starts with a new field and new records, so one failure doesn't cause
        // others.
        pBloque = std::make_unique<Bloque>(cCampo);
    }
    // Gives the count of each kind of failure, but describes only the first five, to keep the
    // message readable.
    QVERIFY2(malas.isEmpty(), qPrintable(QString("%1 blank, %2 wrong, %3 refused of %4: ").arg(nVacias).arg(nOtras).arg(nRechazadas).arg(nVeces)
                                         + malas.mid(0, 5).join("; ")));
}

QTEST_MAIN(tst_TecleadoAlAzar)
#include "tst_tecleadoalazar.moc"
