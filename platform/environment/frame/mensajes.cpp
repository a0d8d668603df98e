// Dock with the messages of the libraries that don't interrupt the user. It appears with the first message.
#include "mensajes.h"
#include "model/vcgestormensajes.h"
#include "properties/formula/vceditorformulasdlg.h"
#include "shell/windows/vcdockwidget.h"
#include "vcventanaentorno.h"
#include <QApplication>
#include <QPlainTextEdit>
#include <QTime>

void Avisa(QString const &szTexto)
{
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaVentana, szTexto, VCGestorMensajes::Aviso, 0);
}

namespace {
struct TextoMensajes : QPlainTextEdit
{
    QSize sizeHint() const override { return {QPlainTextEdit::sizeHint().width(), 5 * fontMetrics().lineSpacing()}; }
};
}

// True: the formula editor is open, which shows these errors itself.
static bool HayEditorDeFormulas()
{
    return qobject_cast<VCEditorFormulasDlg *>(QApplication::activeModalWidget());
}

static void AddMensajes(VCVentanaEntorno &ventana)
{
    auto *pTexto = new TextoMensajes;
    pTexto->setReadOnly(true);
    pTexto->setTextInteractionFlags(Qt::TextSelectableByMouse | Qt::TextSelectableByKeyboard);
    pTexto->setMaximumBlockCount(5000);
    pTexto->setFrameShape(QFrame::NoFrame);
    VCDockWidget *pDock = ventana.AddDock("Mensajes", Drafton::tr("Mensajes"), pTexto, Qt::BottomDockWidgetArea, Qt::ALT + Qt::Key_9);
    pDock->hide();
    const auto apunta = [pTexto, pDock](QString const &szMensaje, int nTipo) {
        pTexto->appendPlainText(QTime::currentTime().toString() + QLatin1String("  ") + szMensaje);
        pDock->show();
        if (nTipo != VCGestorMensajes::Informacion)
            pDock->raise();                              // the dock may be a tab behind another
    };
    for (auto pSalida : {&VCGestorMensajes::sigOutput1, &VCGestorMensajes::sigOutput3}) {
        QObject::connect(GetGestorMensajes(), pSalida, pTexto, [apunta, pSalida](QString const &szMensaje, int nTipo) {
            if (pSalida == &VCGestorMensajes::sigOutput3 && HayEditorDeFormulas())
                return;
            apunta(szMensaje, nTipo);
            if (nTipo == VCGestorMensajes::Critico)
                GetGestorMensajes()->Send(VCGestorMensajes::SalidaVentana, szMensaje, VCGestorMensajes::Critico, 0);
        });
    }
    // The second output is meant for the status bar. Queued: web views still send messages
    // while the window is being destroyed.
    QObject::connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput2, &ventana, [apunta, &ventana](QString const &szMensaje, int nTipo) {
        ventana.Informa(szMensaje);
        if (nTipo != VCGestorMensajes::Informacion)
            apunta(szMensaje, nTipo);
    }, Qt::QueuedConnection);
}

static const VCExtension extensionMensajes(200, AddMensajes);
