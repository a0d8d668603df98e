// A plugin that plays a user who clicks, drags and types at random. It works in any of the programs, and sends events as
// the platform plugins of Qt do. tst_azar.cpp shows how Qt loads it.
#include <QAbstractButton>
#include <QAbstractItemView>
#include <QAbstractSlider>
#include <QAbstractSpinBox>
#include <QApplication>
#include <QComboBox>
#include <QDeadlineTimer>
#include <QDir>
#include <QFileDialog>
#include <QGenericPlugin>
#include <QGraphicsView>
#include <QHeaderView>
#include <QHelpEvent>
#include <QLineEdit>
#include <QMenu>
#include <QMenuBar>
#include <QMessageBox>
#include <QPlainTextEdit>
#include <QPointer>
#include <QQueue>
#include <QRandomGenerator>
#include <QTabBar>
#include <QTextEdit>
#include <QTimer>
#include <QWindow>
#include <csignal>
#include <qpa/qwindowsysteminterface.h>
#include <unistd.h>

using Sistema = QWindowSystemInterface;                   // interface that platform plugins use

// Weak: in a program built without a sanitizer the address is null, which AlQuejarse() tests
// before the call.
extern "C" void __sanitizer_print_stack_trace() __attribute__((weak));

// Prints the program's log messages, which make the test fail. With a sanitizer it also prints the stack.
// Leaves out messages with a harmless cause: a missing screen, printer or font; a row or file that was
// deleted while Qt's views used it; a dock that a damaged layout names; a picture of a QML page that was lost
// on a bad line; KDE's styles without its desktop.
static void AlQuejarse(QtMsgType, QMessageLogContext const &, QString const &szTexto)
{
    // Compared with the start of the message only, so the same words further inside another
    // message still count as a complaint.
    for (char const *pszNormal : {"This plugin does not support", "Data set on unsupported clipboard mode", "Sandboxing disabled",
                                  "QPageSetupDialog: Cannot be used on non-native", "edit: ", "Dock '", "  OpenType support missing",
                                  "Could not find any platform plugin", "QPixmap::scaleWidth: "}) {
        if (szTexto.startsWith(QLatin1String(pszNormal)))
            return;
    }
    if (szTexto.contains(QLatin1String("in model QFileSystemModel")) || szTexto.contains(QLatin1String("Failed to get image from provider")))
        return;
    // Has no "azar: " in front, so Usa() takes the line as a complaint and fails the run.
    fprintf(stderr, "%s\n", qPrintable(szTexto));
    if (__sanitizer_print_stack_trace)
        __sanitizer_print_stack_trace();
}

// Works as a queue that a timer empties. Tic() executes one step of m_pasos; when none is left,
// NuevoGesto() picks a window and has EnMenu(), EnFicheros() or EnVentana() draw up the next
// gesture, mostly by appending steps with Clic(), Tecla() and the like. After the last gesture,
// Acaba() closes the windows. Steps run later than they are made, and an earlier one may delete a
// widget, so they hold a QPointer and do nothing if it has become null.
class VCUsuarioAlAzar : public QObject
{
public:
    // szOrden: "SEED GESTURES", or "SEED GESTURES 3+17-20" to run only gestures 3 and 17 to 20.
    explicit VCUsuarioAlAzar(QString const &szOrden)
    {
        const QStringList partes = szOrden.split(' ');
        m_nSemilla = partes.value(0).toUInt();
        m_nGestos = partes.value(1).toInt();
        // "3+17-20" becomes the pairs (3,3) and (17,20): without a hyphen, the first and the last
        // section are both the whole text. A missing third part leaves the list empty.
        for (QString const &szTramo : partes.value(2).split('+', Qt::SkipEmptyParts))
            m_tramos.append({szTramo.section('-', 0, 0).toInt(), szTramo.section('-', -1).toInt()});
        qInstallMessageHandler(AlQuejarse);
        std::signal(SIGALRM, [](int) { std::abort(); });  // the program hangs: abort there, for the stack
        // Qt creates generic plugins while the application object is still being set up. The timer
        // puts off the first step until an event loop runs.
        QTimer::singleShot(0, this, &VCUsuarioAlAzar::Tic);
    }

private:
    using Paso = std::function<void()>;
    // Callers must rule out an empty list, as there would be no element to return. std::size lets
    // it take plain arrays as well.
    template <typename Lista> auto Uno(Lista const &lista) { return lista[m_azar.bounded(int(std::size(lista)))]; }
    // UnaDe(4) is true in about a quarter of the calls. Each call advances m_azar, so a call added
    // or moved changes what a seed does in the rest of the gesture.
    bool UnaDe(int nVeces) { return m_azar.bounded(nVeces) == 0; }

    // Executes one event at a time, in whichever event loop is running: dialogs and menus have their own.
    void Tic();
    void NuevoGesto();
    // Writes a line such as "azar: 17 key Tab". The number is the one to put into SOLO to repeat
    // the gesture.
    void Di(QString const &szGesto) const { Escribe(QStringLiteral("%1 %2").arg(m_nGesto).arg(szGesto)); }
    // Uses write() without a buffer, so that the last gesture is in the output even if the program
    // crashes right after it. Line breaks become blanks: a second line would lack the prefix, and
    // Usa() would take it for a complaint.
    static void Escribe(QString const &szTexto)
    {
        const QByteArray baLinea = "azar: " + szTexto.left(200).toUtf8().replace('\n', ' ') + '\n';
        if (::write(STDOUT_FILENO, baLinea.constData(), size_t(baLinea.size())) < 0)
            std::abort();
    }

    void Raton(QWidget *pWidget, QPoint const &punto, QEvent::Type eTipo, Qt::MouseButton eBoton, Qt::KeyboardModifiers teclas = {});
    void Clic(QWidget *pWidget, QPoint const &punto, Qt::MouseButton eBoton, int nVeces = 1);
    void Arrastra(QWidget *pDesde, QPoint const &desde, QWidget *pHasta, QPoint const &hasta);
    void Tecla(int nTecla, Qt::KeyboardModifiers modificadores, QString const &szTexto = QString());
    void Teclea(QString const &szTexto);
    void Pulsa(QKeySequence const &teclas);

    QString Texto();
    QWidget *Control(QWidget *pVentana);
    QPoint Punto(QWidget *pWidget);
    void EnMenu(QMenu *pMenu);
    void EnFicheros(QFileDialog *pDialogo);
    void EnVentana(QWidget *pVentana);
    void EligeEntrada(QWidget const *pVentana);
    void Acaba();

    quint32 m_nSemilla = 0;
    int m_nGestos = 0;
    // Counts from 1, and includes the gestures that m_tramos leaves out, so that numbers mean the
    // same in a partial run.
    int m_nGesto = 0;
    QList<QPair<int, int>> m_tramos;                     // empty: all gestures
    QRandomGenerator m_azar;
    QQueue<Paso> m_pasos;                                // remaining events of the current gesture
    // While it runs, Tic() executes nothing. A default timer has already expired, so the first
    // step doesn't wait.
    QDeadlineTimer m_espera;
    // Time stamp of the events. Each gesture adds a second, so that two clicks aren't taken for a double click.
    int m_nMilisegundos = 1;
    // The message box reported last, which is written and counted once however many gestures it
    // stays open.
    QPointer<QWidget> m_pAviso;
    // Different message boxes in a row. A gesture that finds something else in front sets it back
    // to 0.
    int m_nAvisosSeguidos = 0;
    QDeadlineTimer m_plazo {QDeadlineTimer::Forever};    // for ending the program; set by Acaba()
};

constexpr int nSegundosMaximos = 100;                    // for one event, and for ending the program

// Names a widget in the output. It is also the key by which NuevoGesto() sorts windows, so it must
// not contain anything that changes from run to run, such as an address.
static QString Nombre(QWidget const *pWidget)
{
    QString szTexto = pWidget->windowTitle();
    // Buttons rarely have a window title, and those with just an icon have no text either; the
    // tool tip tells them apart.
    if (auto const *pBoton = qobject_cast<QAbstractButton const *>(pWidget))
        szTexto = pBoton->text() + pBoton->toolTip();
    return QStringLiteral("%1 %2 '%3'").arg(pWidget->metaObject()->className(), pWidget->objectName(), szTexto);
}

void VCUsuarioAlAzar::Tic()
{
    // Sets the alarm anew at each tick. If a step blocks for 100 seconds and no event loop runs
    // meanwhile, SIGALRM aborts the program.
    alarm(nSegundosMaximos);
    const bool bEspera = !m_espera.hasExpired();
    // Must come before the step: this may open a dialog whose exec() doesn't return until the
    // dialog is closed, and the loop inside needs a tick to go on with. During a wait it looks
    // again every 10 ms.
    QTimer::singleShot(bEspera ? 10 : 0, this, &VCUsuarioAlAzar::Tic);
    if (bEspera)
        return;
    if (m_pasos.isEmpty())
        NuevoGesto();
    else
        m_pasos.dequeue()();
}

void VCUsuarioAlAzar::NuevoGesto()
{
    // Beyond the last gesture, each tick that finds no steps comes here and calls Acaba() again,
    // until the program ends.
    if (++m_nGesto > m_nGestos) {
        Acaba();
        return;
    }
    // With "3+17-20", gestures 1, 2 and 4 to 16 return here without an event.
    if (!m_tramos.isEmpty() && std::none_of(m_tramos.begin(), m_tramos.end(), [this](auto t) { return t.first <= m_nGesto && m_nGesto <= t.second; }))
        return;
    m_azar.seed(m_nSemilla * 1000003 + quint32(m_nGesto));              // a seed for each gesture: others can be left out
    m_nMilisegundos += 1000;
    // A popup takes the input before a modal dialog, and this blocks the windows behind it, so
    // they are tried in this order.
    QWidget *pVentana = QApplication::activePopupWidget();
    if (!pVentana)
        pVentana = QApplication::activeModalWidget();
    auto *pAviso = qobject_cast<QMessageBox *>(pVentana);
    if (!pAviso) {
        m_nAvisosSeguidos = 0;
    } else if (pAviso != m_pAviso) {
        m_pAviso = pAviso;
        Escribe("box: " + pAviso->text());
        // Closing one box may open the next for ever. After 40 different ones in a row, the 41st
        // ends the program.
        if (++m_nAvisosSeguidos > 40)
            qFatal("message boxes without end");
    }
    if (!pVentana) {
        QWidgetList ventanas;
        for (QWidget *pUna : QApplication::topLevelWidgets()) {
            // Mouse events go to the native window, so a widget without a windowHandle() can't be
            // used.
            if (pUna->isVisible() && pUna->windowHandle() && pUna->windowType() != Qt::ToolTip && pUna->windowType() != Qt::SplashScreen)
                ventanas.append(pUna);
        }
        // topLevelWidgets() promises no order. Sorted by name, the same seed picks the same
        // window.
        std::sort(ventanas.begin(), ventanas.end(), [](auto *p1, auto *p2) { return Nombre(p1) < Nombre(p2); });
        // Mostly stays in the active window. One time in four, or if none is active, it takes a
        // random one.
        pVentana = UnaDe(4) || !QApplication::activeWindow() ? (ventanas.isEmpty() ? nullptr : Uno(ventanas)) : QApplication::activeWindow();
    }
    if (!pVentana || !pVentana->windowHandle())
        return;
    if (QApplication::activeWindow() != pVentana && pVentana->windowType() != Qt::Popup && !(pVentana->windowFlags() & Qt::WindowDoesNotAcceptFocus)) {
        pVentana->activateWindow();                      // without a window manager nothing else does so
        QApplication::setActiveWindow(pVentana);
    }
    if (auto *pMenu = qobject_cast<QMenu *>(pVentana))
        EnMenu(pMenu);
    else if (auto *pFicheros = qobject_cast<QFileDialog *>(pVentana))
        EnFicheros(pFicheros);
    else
        EnVentana(pVentana);
}

// --- Events ------------------------------------------------------------------------------------------------------------

void VCUsuarioAlAzar::Raton(QWidget *pWidget, QPoint const &punto, QEvent::Type eTipo, Qt::MouseButton eBoton, Qt::KeyboardModifiers teclas)
{
    // The point is converted to screen coordinates when the step runs, since earlier steps may
    // have moved or scrolled the widget.
    m_pasos.enqueue([=, p = QPointer<QWidget>(pWidget)] {
        QWindow *pVentana = p ? p->window()->windowHandle() : nullptr;
        if (!pVentana)
            return;
        const QPoint global = p->mapToGlobal(punto);
        // The buttons that are down after the event: none after a release, the dragging button
        // during a move. For a move, the button that caused the event must be NoButton.
        const Qt::MouseButtons pulsados = eTipo == QEvent::MouseButtonRelease ? Qt::NoButton : Qt::MouseButtons(eBoton);
        Sistema::handleMouseEvent<Sistema::AsynchronousDelivery>(pVentana, ulong(++m_nMilisegundos), pVentana->mapFromGlobal(global), global, pulsados,
                                                                 eTipo == QEvent::MouseMove ? Qt::NoButton : eBoton, eTipo, teclas);
    });
}

void VCUsuarioAlAzar::Clic(QWidget *pWidget, QPoint const &punto, Qt::MouseButton eBoton, int nVeces)
{
    // Moves the pointer there first, as a real mouse does. With nVeces = 2, the two presses have
    // time stamps 2 ms apart, which Qt joins into a double click.
    Raton(pWidget, punto, QEvent::MouseMove, Qt::NoButton);
    for (int n = 0; n < nVeces; n++) {
        Raton(pWidget, punto, QEvent::MouseButtonPress, eBoton);
        Raton(pWidget, punto, QEvent::MouseButtonRelease, eBoton);
    }
}

void VCUsuarioAlAzar::Arrastra(QWidget *pDesde, QPoint const &desde, QWidget *pHasta, QPoint const &hasta)
{
    // The whole drag is sent in coordinates of pDesde, even if it ends elsewhere: the widget that
    // got the press keeps the mouse until the release.
    const QPoint fin = pDesde->mapFromGlobal(pHasta->mapToGlobal(hasta));
    Raton(pDesde, desde, QEvent::MouseButtonPress, Qt::LeftButton);
    // Goes there in four moves, as Qt starts a drag only at some distance from the press. From
    // (10,10) to (50,30) they are (20,15), (30,20), (40,25) and (50,30).
    for (int n = 1; n <= 4; n++)
        Raton(pDesde, desde + (fin - desde) * n / 4, QEvent::MouseMove, Qt::LeftButton);
    Raton(pDesde, fin, QEvent::MouseButtonRelease, Qt::LeftButton);
}

// Sends a key to the window that has the focus when the event is executed.
void VCUsuarioAlAzar::Tecla(int nTecla, Qt::KeyboardModifiers modificadores, QString const &szTexto)
{
    // Press and release are separate steps, and each looks up the focus. If the press opens a
    // dialog, the release may go to this.
    for (const QEvent::Type eTipo : {QEvent::KeyPress, QEvent::KeyRelease}) {
        m_pasos.enqueue([=] {
            if (QWindow *pVentana = QGuiApplication::focusWindow())
                Sistema::handleKeyEvent<Sistema::AsynchronousDelivery>(pVentana, eTipo, nTecla, modificadores, szTexto);
        });
    }
}

void VCUsuarioAlAzar::Teclea(QString const &szTexto)
{
    // Qt's key codes for ASCII letters are those of the capitals: "a" is sent as Key_A with the
    // text "a". Other characters, such as "ñ", have key 0 and only their text. A character of two
    // UTF-16 units, such as the emoji, is sent as two keys.
    for (const QChar c : szTexto)
        Tecla(c.unicode() < 0x80 ? c.toUpper().unicode() : 0, c.isUpper() ? Qt::ShiftModifier : Qt::NoModifier, c);
}

void VCUsuarioAlAzar::Pulsa(QKeySequence const &teclas)
{
    for (int n = 0; n < teclas.count(); n++) {
        const int nTecla = teclas[uint(n)] & ~int(Qt::KeyboardModifierMask);
        const auto modificadores = Qt::KeyboardModifiers(teclas[uint(n)] & int(Qt::KeyboardModifierMask));
        // Keys that write something have codes below 0x80, special ones such as Return lie far
        // above. So "+" carries the text "+", while "Shift+Tab" and "Ctrl+V" carry none.
        const bool bTexto = nTecla < 0x80 && !(modificadores & ~Qt::ShiftModifier);
        Tecla(nTecla, modificadores, bTexto ? QString(QChar(nTecla).toLower()) : QString());
    }
}

// --- Gestures ----------------------------------------------------------------------------------------------------------

QString VCUsuarioAlAzar::Texto()
{
    static char const *const apszTextos[] = {"0", "1", "7", "-1", "12,5", "1.234,56", "99999999999999999999", "1e400", "31/12/2024", "30/02/2024", "25:61",
        "a", "Ana", "GARCIA", "CLIENTES", "NAME", "%NAME", "#NAME", "1/0", "\"", "'; --", "%1%n%s", "../..", "(", ")", "*", "{}[]<>&", " ", "a\tb",
        "ñandú", "漢字", "\u0301", "😀", "if (1) 2 else", "for(;i<3;i++)", "null", "true", "C:\\x", "x@y.z", "http://127.0.0.1:1/", "<img src=/dev/ptmx>", "Perfil <A> 20", "+ - * /", "==", "2*3"};
    QString szTexto = QString::fromUtf8(Uno(apszTextos));
    // Sometimes makes a long text: "a" becomes 60 characters, while the 600 of "31/12/2024" are
    // cut to 200.
    if (UnaDe(15))
        szTexto = szTexto.repeated(60).left(200);
    return szTexto;
}

// Returns the widget at a random point, or a random one, mostly of those that users can operate. Then each class has
// the same chance, however many widgets it has.
QWidget *VCUsuarioAlAzar::Control(QWidget *pVentana)
{
    // The point may have no child under it, and then the window itself is returned. qMax keeps the
    // range valid for a window without size.
    if (UnaDe(3)) {
        QWidget *pUno = pVentana->childAt(m_azar.bounded(qMax(1, pVentana->width())), m_azar.bounded(qMax(1, pVentana->height())));
        return pUno ? pUno : pVentana;
    }
    // A QMap, because its sorted keys let the same seed choose the same class.
    QMap<QByteArray, QWidgetList> clases;
    for (QWidget *pUno : pVentana->findChildren<QWidget *>()) {
        // findChildren() also returns the contents of dialogs that belong to this window; these
        // have another window(). An empty visibleRegion() means that nothing of the widget can be
        // seen, for example because it is scrolled away.
        if (pUno->window() != pVentana || !pUno->isVisible() || pUno->visibleRegion().isEmpty())
            continue;
        const bool bUtil = qobject_cast<QAbstractButton *>(pUno) || qobject_cast<QAbstractScrollArea *>(pUno) || qobject_cast<QLineEdit *>(pUno)
            || qobject_cast<QComboBox *>(pUno) || qobject_cast<QAbstractSpinBox *>(pUno) || qobject_cast<QAbstractSlider *>(pUno)
            || qobject_cast<QTabBar *>(pUno) || qobject_cast<QMenuBar *>(pUno) || pUno->focusPolicy() != Qt::NoFocus;
        // Now and then lets in a disabled or passive widget, too.
        if ((bUtil && pUno->isEnabled()) || UnaDe(40))
            clases[pUno->metaObject()->className()].append(pUno);
    }
    return clases.isEmpty() ? pVentana : Uno(Uno(clases.values()));
}

// Goes down a tree from the root, and from the first cell on stops at a level one time in four. An
// empty model gives an invalid index; the limit of 8 levels ends models that go on without end.
static QModelIndex Celda(QAbstractItemModel const *pModel, QRandomGenerator &azar)
{
    QModelIndex celda;
    for (int nNivel = 0; nNivel < 8; nNivel++) {
        const int nFilas = pModel->rowCount(celda), nColumnas = pModel->columnCount(celda);
        if (nFilas <= 0 || nColumnas <= 0 || (celda.isValid() && azar.bounded(4) == 0))
            break;
        // Two cells in three are in column 0. The parent is taken from column 0 as well, where
        // models usually have their children.
        celda = pModel->index(azar.bounded(nFilas), azar.bounded(3) ? 0 : azar.bounded(nColumnas), celda.siblingAtColumn(0));
    }
    return celda;
}

QPoint VCUsuarioAlAzar::Punto(QWidget *pWidget)
{
    auto *pVista = qobject_cast<QAbstractItemView *>(pWidget);
    if (!pVista && pWidget->parentWidget())
        pVista = qobject_cast<QAbstractItemView *>(pWidget->parentWidget());
    // Aims at a cell most of the time, since a random point in a view often hits its empty part.
    // Headers are item views, too, but are treated like other widgets.
    if (pVista && pVista->model() && !qobject_cast<QHeaderView *>(pVista) && !UnaDe(6)) {
        const QModelIndex celda = Celda(pVista->model(), m_azar);
        // Scrolls first, as the cell may be outside the visible part. If it still can't be seen,
        // or is invalid, the rectangle is empty and the general case below applies.
        pVista->scrollTo(celda);
        const QRect rect = pVista->visualRect(celda) & pVista->viewport()->rect();
        if (!rect.isEmpty())
            return pVista->viewport()->mapTo(pVista, UnaDe(4) ? rect.topLeft() + QPoint(m_azar.bounded(rect.width()), m_azar.bounded(rect.height())) : rect.center());
    }
    QRect rect = pWidget->rect();
    // In tab bars and menu bars, aims at one entry instead of the whole bar, whose centre may be
    // empty.
    if (auto const *pPestanas = qobject_cast<QTabBar *>(pWidget); pPestanas && pPestanas->count())
        rect = pPestanas->tabRect(m_azar.bounded(pPestanas->count()));
    if (auto const *pBarra = qobject_cast<QMenuBar *>(pWidget); pBarra && !pBarra->actions().isEmpty())
        rect = pBarra->actionGeometry(Uno(pBarra->actions()));
    if (UnaDe(2))
        return rect.center();
    return rect.topLeft() + QPoint(m_azar.bounded(qMax(1, rect.width())), m_azar.bounded(qMax(1, rect.height())));
}

void VCUsuarioAlAzar::EnMenu(QMenu *pMenu)
{
    if (pMenu->actions().isEmpty() || UnaDe(8)) {
        Di("Esc in a menu");
        Tecla(Qt::Key_Escape, {});
        return;
    }
    // Clicks the entry instead of triggering it, so that submenus open as they do for a user.
    // Separators and disabled entries can be hit as well.
    QAction *pEntrada = Uno(pMenu->actions());
    Di("entry " + pEntrada->text());
    Clic(pMenu, pMenu->actionGeometry(pEntrada).center(), Qt::LeftButton);
}

// Chooses a file of the current folder, or cancels. Other folders aren't touched.
void VCUsuarioAlAzar::EnFicheros(QFileDialog *pDialogo)
{
    const bool bGuardar = pDialogo->acceptMode() == QFileDialog::AcceptSave;
    const QStringList ficheros = QDir::current().entryList(QDir::Files);
    // For saving, half of the names are azar0 to azar4, few enough for a later gesture to meet a
    // file that exists.
    const QString szNombre = ficheros.isEmpty() || (bGuardar && UnaDe(2)) ? QStringLiteral("azar%1").arg(m_azar.bounded(5)) : Uno(ficheros);
    if (UnaDe(3)) {
        Di("no file");
        pDialogo->reject();
        return;
    }
    Di("file " + szNombre);
    pDialogo->setDirectory(QDir::current());
    // Writes the full path into the name field of Qt's own dialog, so the choice doesn't depend on
    // the folder shown.
    if (auto *pEditor = pDialogo->findChild<QLineEdit *>(QStringLiteral("fileNameEdit")))
        pEditor->setText(pDialogo->fileMode() == QFileDialog::Directory ? QDir::currentPath() : QDir::current().filePath(szNombre));
    // accept() is protected in QFileDialog, so it is called by name. If the dialog refuses the
    // file and stays open, it is cancelled, or the next gestures would be stuck in it. The pointer
    // is tested again because the dialog may be gone after accept().
    m_pasos.enqueue([=, p = QPointer<QFileDialog>(pDialogo)] {
        if (p)
            QMetaObject::invokeMethod(p, "accept");
        if (p && p->isVisible() && !QApplication::activePopupWidget())
            p->reject();
    });
}

// Triggers a random entry of the window's menus and submenus.
void VCUsuarioAlAzar::EligeEntrada(QWidget const *pVentana)
{
    QList<QAction *> entradas;
    QList<QMenu const *> menus;
    for (QMenuBar const *pBarra : pVentana->findChildren<QMenuBar *>()) {
        for (QAction const *pMenu : pBarra->actions()) {
            if (pMenu->menu())
                menus.append(pMenu->menu());
        }
    }
    // The list grows while the loop runs, so that submenus are visited, too. The limit ends menus
    // that contain each other.
    for (int n = 0; n < menus.size() && n < 1000; n++) {
        for (QAction *pEntrada : menus[n]->actions()) {
            if (pEntrada->menu())
                menus.append(pEntrada->menu());
            else if (pEntrada->isEnabled() && !pEntrada->isSeparator())
                entradas.append(pEntrada);
        }
    }
    if (entradas.isEmpty())
        return;
    QAction *pEntrada = Uno(entradas);
    Di("choose " + pEntrada->text());
    // Triggered in a step of its own, as the command may open a dialog that runs until later steps
    // close it.
    m_pasos.enqueue([p = QPointer<QAction>(pEntrada)] {
        if (p)
            p->trigger();
    });
}

// nSuerte, from 0 to 99, picks the gesture: the distance between two limits is its chance in
// percent. For example, 45 is a double click, as it lies between 38 and 48. If the window isn't a
// main one with a menu bar, 0 to 7 are clicks as well.
void VCUsuarioAlAzar::EnVentana(QWidget *pVentana)
{
    // Keys listed more than once are chosen more often: Tab three times as often as Esc.
    static constexpr char const *apszTeclas[] = {"Return", "Return", "Esc", "Tab", "Tab", "Tab", "Shift+Tab", "Down", "Down", "Up", "Left", "Right", "Home",
        "End", "PgDown", "PgUp", "Del", "Del", "Backspace", "Ins", "Space", "Space", "F1", "F2", "F3", "F4", "F5", "F6", "F7", "F8", "F9", "F10", "F11",
        "F12", "Ctrl+A", "Ctrl+C", "Ctrl+V", "Ctrl+V", "Ctrl+X", "Ctrl+Z", "Ctrl+Z", "Ctrl+Y", "Ctrl+S", "Ctrl+N", "Ctrl+F", "Ctrl+P", "Ctrl+Tab",
        "Ctrl+Home", "Ctrl+End", "Ctrl+Down", "Shift+Down", "Shift+End", "Alt+Down", "Alt+A", "Alt+E", "+", "-", "*"};
    const bool bPrincipal = !QApplication::activeModalWidget() && !QApplication::activePopupWidget();
    const int nSuerte = m_azar.bounded(100);
    QWidget *pControl = Control(pVentana);
    // Most clicks in a message box should hit a button, or the box would stay open for many
    // gestures.
    if (auto const *pAviso = qobject_cast<QMessageBox *>(pVentana); pAviso && !UnaDe(4))
        pControl = Uno(pAviso->buttons());
    const QPoint punto = Punto(pControl);
    const QString szDonde = QStringLiteral(" %1 (%2,%3)").arg(Nombre(pControl)).arg(punto.x()).arg(punto.y());
    if ((m_nGesto == 1 || nSuerte < 8) && bPrincipal && pVentana->findChild<QMenuBar *>()) {
        EligeEntrada(pVentana);
    } else if (nSuerte < 38) {
        Di("click" + szDonde);
        Clic(pControl, punto, Qt::LeftButton);
    } else if (nSuerte < 48) {
        Di("double" + szDonde);
        Clic(pControl, punto, Qt::LeftButton, 2);
    } else if (nSuerte < 56) {
        Di("right" + szDonde);
        Clic(pControl, punto, Qt::RightButton);
    } else if (nSuerte < 63) {
        // Two drags in three stay within one widget, as for marking text or moving a slider.
        QWidget *pHasta = UnaDe(3) ? Control(pVentana) : pControl;
        const QPoint hasta = Punto(pHasta);
        Di("drag" + szDonde + QStringLiteral(" to %1 (%2,%3)").arg(Nombre(pHasta)).arg(hasta.x()).arg(hasta.y()));
        Arrastra(pControl, punto, pHasta, hasta);
    } else if (nSuerte < 80) {
        char const *pszTeclas = Uno(apszTeclas);
        Di(QStringLiteral("key ") + pszTeclas);
        Pulsa(QKeySequence(pszTeclas));
    } else if (nSuerte < 93) {
        const QString szTexto = Texto();
        Di("type " + szTexto);
        // Only a text field gets a click first, to have the focus, and half of the time Ctrl+A, so
        // that the text replaces the old one. Otherwise the keys go to whatever has the focus.
        const bool bEditor = qobject_cast<QLineEdit *>(pControl) || qobject_cast<QAbstractSpinBox *>(pControl) || qobject_cast<QTextEdit *>(pControl);
        if (bEditor) {
            Clic(pControl, punto, Qt::LeftButton);
            if (UnaDe(2))
                Tecla(Qt::Key_A, Qt::ControlModifier);
        }
        Teclea(szTexto);
        if (UnaDe(2))
            Tecla(UnaDe(2) ? Qt::Key_Tab : Qt::Key_Return, {});
    } else if (nSuerte < 95) {
        Di("wheel" + szDonde);
        // Direction and Ctrl key are drawn here, when the step is made, so that the step itself
        // uses no random numbers. 240 is two notches of a common wheel.
        m_pasos.enqueue([=, p = QPointer<QWidget>(pControl), nGiro = UnaDe(2) ? 240 : -240, teclas = UnaDe(3) ? Qt::ControlModifier : Qt::NoModifier] {
            if (QWindow *pEn = p ? p->window()->windowHandle() : nullptr) {
                const QPoint global = p->mapToGlobal(punto);
                QWheelEvent giro(pEn->mapFromGlobal(global), global, {}, {0, nGiro}, {}, teclas, Qt::NoScrollPhase, false);
                QCoreApplication::sendEvent(pEn, &giro);
            }
        });
    } else if (nSuerte < 96) {
        // From 200x150 to 1599x1049. It is applied at once, not as a step.
        const QSize grande(200 + m_azar.bounded(1400), 150 + m_azar.bounded(900));
        Di(QStringLiteral("resize %1x%2").arg(grande.width()).arg(grande.height()));
        pVentana->resize(grande);
    } else if (nSuerte < 97) {
        Di("tip" + szDonde);
        m_pasos.enqueue([=, p = QPointer<QWidget>(pControl)] {
            QWidget *pEn = p && p->childAt(punto) ? p->childAt(punto) : p.data();
            if (!pEn)
                return;
            QHelpEvent ayuda(QEvent::ToolTip, pEn->mapFrom(p, punto), p->mapToGlobal(punto));
            QCoreApplication::sendEvent(pEn, &ayuda);
        });
    } else if (nSuerte < 98) {
        Di("wait");
        // Up to 599 ms without input, in which timers and answers of the server can arrive.
        m_espera.setRemainingTime(m_azar.bounded(600));
    } else if (!bPrincipal || UnaDe(10)) {
        Di("close " + Nombre(pVentana));
        m_pasos.enqueue([p = QPointer<QWidget>(pVentana)] {
            if (p)
                p->close();
        });
    }
}

// Closes one window or dialog after another until the program ends. Mostly discards unsaved changes.
void VCUsuarioAlAzar::Acaba()
{
    m_pasos.clear();
    // Only the first call sets the deadline; the later ones must not extend it.
    if (m_plazo.isForever())
        m_plazo.setRemainingTime(nSegundosMaximos * 1000);
    if (m_plazo.hasExpired()) {
        for (QWidget const *pVentana : QApplication::topLevelWidgets()) {
            if (pVentana->isVisible())
                Escribe("still there: " + Nombre(pVentana));
        }
        qFatal("the program doesn't end");
    }
    if (QWidget *pMenu = QApplication::activePopupWidget()) {
        pMenu->close();
    } else if (auto *pPregunta = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
        QAbstractButton *pBoton = nullptr;
        // Keeps the first button that the box has, in this order: with Yes and No it is No, with
        // Save, Discard and Cancel it is Discard.
        for (const auto eBoton : {QMessageBox::Discard, QMessageBox::No, QMessageBox::Yes, QMessageBox::Ok})
            pBoton = pBoton ? pBoton : pPregunta->button(eBoton);
        // Now and then presses any button. If that is Cancel, the window may stay open, and a
        // later call tries again.
        if (UnaDe(7))
            pBoton = Uno(pPregunta->buttons());
        (pBoton ? pBoton : pPregunta->buttons().first())->click();
        m_espera.setRemainingTime(5);                    // lets the message box's event loop end first
    } else if (QWidget *pDialogo = QApplication::activeModalWidget()) {
        pDialogo->close();
    } else {
        const bool bSuelta = UnaDe(50);
        // Guarded pointers, since closing one window may delete others of the list.
        QList<QPointer<QWidget>> ventanas;
        for (QWidget *pVentana : QApplication::topLevelWidgets()) {
            ventanas.append(pVentana);
            for (QAction *pEntrada : bSuelta ? pVentana->findChildren<QAction *>() : QList<QAction *>()) {
                if (pEntrada->text() == QLatin1String("Retener o soltar las vistas")) {     // this example keeps all views open
                    m_espera.setRemainingTime(5);        // lets the command run before the next attempt
                    return pEntrada->trigger();
                }
            }
        }
        for (QPointer<QWidget> const &pVentana : qAsConst(ventanas)) {
            // If a window answers close() with a dialog that stays open, the rest are left for a
            // later call, which deals with the dialog first.
            if (pVentana && pVentana->isVisible() && !QApplication::activeModalWidget())
                pVentana->close();
        }
    }
}

class VCEnchufeAlAzar : public QGenericPlugin
{
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "usuarioalazar.json")
public:
    // Ignores the key, its first argument. szOrden is the text that Usa() puts behind "azar:".
    QObject *create(QString const &, QString const &szOrden) override { return new VCUsuarioAlAzar(szOrden); }
};

#include "usuarioalazar.moc"
