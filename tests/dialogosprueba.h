#pragma once
#include <QAbstractButton>
#include <QAction>
#include <QApplication>
#include <QDir>
#include <QLineEdit>
#include <QMessageBox>
#include <QPointer>
#include <QProgressDialog>
#include <QTest>
#include <QTimer>
#include <QWindow>

// The offscreen platform gives the focus even to windows with Qt::WindowDoesNotAcceptFocus, which no desktop does. Only
// tooltips don't get it there, so this filter turns such windows into tooltips.
class SinFoco : public QObject
{
    bool eventFilter(QObject *pReceptor, QEvent *pEvento) override
    {
        auto *pWindow = pEvento->type() == QEvent::Show ? qobject_cast<QWindow *>(pReceptor) : nullptr;
        if (pWindow && pWindow->flags() & Qt::WindowDoesNotAcceptFocus)
            pWindow->setFlags((pWindow->flags() & ~Qt::WindowType_Mask) | Qt::ToolTip);
        return false;
    }
};
static void PonSinFoco()
{
    static SinFoco filtro;
    qApp->installEventFilter(&filtro);
}
Q_COREAPP_STARTUP_FUNCTION(PonSinFoco)

// Returns the visible progress dialog, or null.
inline QProgressDialog *Progreso()
{
    for (QWidget *pVentana : QApplication::topLevelWidgets()) {
        if (auto *pProgreso = qobject_cast<QProgressDialog *>(pVentana); pProgreso && pProgreso->isVisible())
            return pProgreso;
    }
    return nullptr;
}

// Calls responde with the next modal dialog of type Dialogo that opens.
template <typename Dialogo = QWidget, typename Respuesta> void AlAbrirDialogo(Respuesta responde)
{
    auto *pReloj = new QTimer(qApp);
    QObject::connect(pReloj, &QTimer::timeout, [pReloj, responde, pActual = QPointer<QWidget>(QApplication::activeModalWidget())] {
        auto *pDialogo = qobject_cast<Dialogo *>(QApplication::activeModalWidget());
        if (!pDialogo || pDialogo == pActual || !pDialogo->isVisible())
            return;
        pReloj->stop();
        pReloj->deleteLater();
        QTimer::singleShot(30000, pDialogo, &QWidget::close);                // in case responde has left it open
        responde(pDialogo);
    });
    pReloj->start(10);
}

// Stores the text of the next message box in szTexto, and clicks its button eBoton.
inline void AlAvisar(QString &szTexto, QMessageBox::StandardButton eBoton = QMessageBox::Ok)
{
    AlAbrirDialogo([&szTexto, eBoton](QWidget *pDialogo) {
        auto *pAviso = qobject_cast<QMessageBox *>(pDialogo);
        QVERIFY(pAviso && pAviso->button(eBoton));
        szTexto = pAviso->text();
        pAviso->button(eBoton)->click();
    });
}

// Types the path into the next file dialog and accepts the dialog.
inline void EligeFichero(QString const &szSenda, std::function<void()> const &despues = {})
{
    AlAbrirDialogo([=](QWidget *pDialogo) {
        auto *pNombre = pDialogo->findChild<QLineEdit *>("fileNameEdit");
        QVERIFY(pNombre);
        pNombre->setText(szSenda);
        if (despues)
            despues();
        QMetaObject::invokeMethod(pDialogo, "accept");
    });
}

// While an object of this class exists, every message box is closed: with eBoton, or with
// its first button if it has no eBoton.
class Avisos
{
public:
    explicit Avisos(QMessageBox::StandardButton eBoton = QMessageBox::Ok)
    {
        QObject::connect(&m_reloj, &QTimer::timeout, [this, eBoton] {
            if (auto *pAviso = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
                m_textos.append(pAviso->text());
                (pAviso->button(eBoton) ? pAviso->button(eBoton) : pAviso->buttons().first())->click();
            }
        });
        m_reloj.start(10);
    }
    QString Textos() const { return m_textos.join(" // "); }

private:
    QTimer m_reloj;
    QStringList m_textos;
};

// Saves a picture of the widget in the folder that the environment variable FOTOS names, after
// nEspera milliseconds. Does nothing without FOTOS.
inline void Retrata(QWidget *pWidget, QString const &szNombre, int nEspera = 0)
{
    const QString szCarpeta = qEnvironmentVariable("FOTOS");
    if (szCarpeta.isEmpty() || !QDir().mkpath(szCarpeta))
        return;
    if (nEspera)
        QTest::qWait(nEspera);
    pWidget->grab().save(szCarpeta + '/' + szNombre + ".png");
}

inline QAbstractButton *Boton(QWidget const *pEn, QString const &szTexto)
{
    for (QAbstractButton *pBoton : pEn->findChildren<QAbstractButton *>()) {
        if (pBoton->text().remove('&') == szTexto && pBoton->isVisible())
            return pBoton;
    }
    return nullptr;
}

inline QAction *Accion(QWidget const *pEn, QString const &szTexto)
{
    for (QAction *pAction : pEn->findChildren<QAction *>()) {
        if (pAction->text() == szTexto)
            return pAction;
    }
    qFatal("no action %s", qPrintable(szTexto));
}
