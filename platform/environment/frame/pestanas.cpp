// The central area of the window: commands for its tabs, and the start page shown while there are none.
#include "campotecleado.h"
#include "services/sessions/vcsitio.h"
#include "shell/mdi/vctabwidgetwidthmenucontext.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/acciones.h"
#include "vcsolucionabierta.h"
#include "vcventanaentorno.h"
#include <QLabel>
#include <QMenu>
#include <QPushButton>
#include <QStatusBar>
#include <QVBoxLayout>

namespace {

// Start page. Without a solution, its buttons open or create one. With a solution, they work on it.
class Portada : public QWidget
{
public:
    // Builds the page without buttons. Actualiza() adds them at the first comandosActualizados(),
    // from the commands that the window has by then.
    explicit Portada(VCVentanaEntorno &ventana)
        : m_ventana(ventana), m_pTitulo(new QLabel), m_pTexto(new QLabel), m_pBotones(new QVBoxLayout)
    {
        auto *pIcono = new QLabel;
        pIcono->setPixmap(GetGestorRecursos()->GetIcono(VCGestorRecursos::ma_drafton, 2).pixmap(64));
        QFont fuente = font();
        // Takes the size from fontInfo(), since pixelSize() of a font that is set in points is -1.
        // A font of 15 pixels gives a title of 27.
        fuente.setPixelSize(fontInfo().pixelSize() * 9 / 5);
        fuente.setWeight(QFont::DemiBold);
        m_pTitulo->setFont(fuente);
        m_pTitulo->setTextFormat(Qt::PlainText);
        m_pTexto->setWordWrap(true);                     // on one line it would be wider than a small screen
        m_pTexto->setAlignment(Qt::AlignHCenter);
        auto *pColumna = new QVBoxLayout(this);
        // The free height is shared 2 to 3 with the stretch at the end, which puts the contents a
        // little above the middle: of 100 spare pixels, 40 go above and 60 below.
        pColumna->addStretch(2);
        for (QLabel *pRotulo : {pIcono, m_pTitulo})
            pColumna->addWidget(pRotulo, 0, Qt::AlignHCenter);
        // Added without an alignment, unlike the other labels, so that it gets the full width of
        // the column to wrap in.
        pColumna->addWidget(m_pTexto);
        pColumna->addSpacing(16);
        pColumna->addLayout(m_pBotones);
        pColumna->addStretch(3);
        setBackgroundRole(QPalette::Base);
        setAutoFillBackground(true);
        // The page and the views take turns: it is visible only while there is no current view.
        connect(&ventana, &VCVentanaEntorno::vistaActualCambiada, this, [this](QWidget *pVista) { setVisible(!pVista); });
        connect(&ventana, &VCVentanaEntorno::comandosActualizados, this, &Portada::Actualiza);
    }

private:
    // The button triggers the action itself, so it does the same as the menu command. The pair is
    // kept for Actualiza(), which decides later whether the button is visible.
    void AddBoton(QAction *pAction)
    {
        auto *pBoton = new QPushButton(pAction->icon(), QLatin1Char(' ') + SinLetraAlt(pAction->iconText()));
        pBoton->setToolTip(pAction->shortcut().toString(QKeySequence::NativeText));
        pBoton->setMinimumSize(240, pBoton->sizeHint().height() + 6);
        // Outside a dialog this is off by default, and Return wouldn't press the button that has
        // the focus.
        pBoton->setAutoDefault(true);
        connect(pBoton, &QPushButton::clicked, pAction, &QAction::trigger);
        m_pBotones->addWidget(pBoton, 0, Qt::AlignHCenter);
        m_aBotones.append({pAction, pBoton});
    }

    void Actualiza()
    {
        // An empty list means that the buttons haven't been made yet. Once there are some, later
        // calls only change texts and visibility.
        if (m_aBotones.isEmpty()) {
            for (QAction *pAction : m_ventana.GetAcciones(VCComando::eEnPortada))
                AddBoton(pAction);
        }
        VCSitio const *pSitio = m_ventana.GetSolucion().GetSitio();
        m_pTitulo->setText(pSitio ? pSitio->m_szNombre : m_ventana.windowTitle());
        m_pTexto->setText(pSitio ? Drafton::tr("Abra un objeto del proyecto con doble clic o con Intro.")
                                 : Drafton::tr("Abra una solución de este equipo o de un servidor, o cree una nueva."));
        for (auto const &[pAction, pBoton] : qAsConst(m_aBotones)) {
            // The data of the action tells when the command is available. One with eSiempre, such
            // as "Abrir solución", gets a button only while no solution is open. One with another
            // value gets it only while a solution is open, and in both cases the action must be
            // enabled.
            const bool bDeSolucion = pAction->data() != VCComando::eSiempre;
            pBoton->setVisible(pAction->isEnabled() && bDeSolucion == (pSitio != nullptr));
        }
    }

    VCVentanaEntorno &m_ventana;
    QLabel *m_pTitulo;
    QLabel *m_pTexto;
    QVBoxLayout *m_pBotones;
    QList<QPair<QAction *, QPushButton *>> m_aBotones;
};

// Shows user and server at the right of the status bar. The label is the context of the
// connection, so the updates end when it is destroyed.
void AddEstadoServidor(VCVentanaEntorno &v)
{
    auto *pServidor = new QLabel;
    // Names of users and servers are shown as they are, even if they look like HTML.
    pServidor->setTextFormat(Qt::PlainText);
    pServidor->setContentsMargins(6, 0, 6, 0);
    v.statusBar()->addPermanentWidget(pServidor);
    VCSolucionAbierta const &solucion = v.GetSolucion();
    QObject::connect(&v, &VCVentanaEntorno::comandosActualizados, pServidor, [&solucion, pServidor] {
        pServidor->setText(solucion.GetServidor().isEmpty() ? Drafton::tr("Sin servidor")
                                                            : Drafton::tr("%1 en %2").arg(solucion.GetUsuario(), solucion.GetServidor()));
    });
}

void AddPestanas(VCVentanaEntorno &v)
{
    using C = VCComando;
    // Makes the condition for a command: at least nVistas views are open. With one tab, hay(1) is
    // true and hay(2) false, so the tab can be closed but there is no next one to go to.
    const auto hay = [&v](int nVistas) { return [&v, nVistas] { return v.GetNumeroVistasMDI() >= nVistas; }; };
    // Closes all views except pSalvada, or every one if it is null. The signal goes out first, and
    // then the widget with the focus must finish its input. If TerminaDeTeclear() returns false,
    // no view is closed.
    const auto cierraSalvo = [&v](QWidget const *pSalvada) {
        emit v.GetSolucion().antesDeGuardar();
        if (TerminaDeTeclear(v.focusWidget()))
            v.CierraVistas([pSalvada](QWidget *pVista) { return pVista != pSalvada; });
    };
    // The view is used without a test for null, so hay(1) is needed here.
    v.AddComando({C::eVer, 100, Drafton::tr("&Editor"), nullptr, Qt::ALT + Qt::Key_0, C::eSiempre,
                  [&v] { v.GetCurrentVistaMDI()->setFocus(); }, hay(1)});
    v.AddComando({C::eVer, 110, Drafton::tr("Pestaña &siguiente"), "tw_panelsiguiente", Qt::CTRL + Qt::Key_PageDown, C::eSiempre,
                  [&v] { v.nextVistaMDI(); }, hay(2)});
    v.AddComando({C::eVer, 120, Drafton::tr("Pestaña &anterior"), "tw_panelanterior", Qt::CTRL + Qt::Key_PageUp, C::eSiempre,
                  [&v] { v.prevVistaMDI(); }, hay(2)});
    v.AddComando({C::eVer, 200, Drafton::tr("&Cerrar pestaña"), "tw_cerrar", Qt::CTRL + Qt::Key_W, C::eSiempre,
                  [&v] { v.closeVistaMDI(); }, hay(1), C::eEnPestana});
    // Reads the current view when the command runs, so the tab that is kept is the one in front at
    // that moment.
    v.AddComando({C::eVer, 210, Drafton::tr("Cerrar las &demás"), nullptr, {}, C::eSiempre,
                  [=, &v] { cierraSalvo(v.GetCurrentVistaMDI()); }, hay(2), C::eEnPestana});
    v.AddComando({C::eVer, 220, Drafton::tr("Cerrar &todas"), "tw_cerrartodas", {}, C::eSiempre,
                  [=] { cierraSalvo(nullptr); }, hay(1), C::eEnPestana});
    // The tab widget must already exist as a child of the window. Its menu holds the commands
    // marked with eEnPestana.
    QObject::connect(v.findChild<VCTabWidgetWidthMenuContext *>(), &VCTabWidgetWidthMenuContext::signalShowContextMenu, &v,
                     [&v](int, QPoint const &punto) { v.MuestraMenu(C::eEnPestana, punto); });
    // Shares the layout of the central widget with the tabs, which also makes the central widget
    // its owner.
    v.centralWidget()->layout()->addWidget(new Portada(v));
    AddEstadoServidor(v);
}

const VCExtension extensionPestanas(20, AddPestanas);
}
