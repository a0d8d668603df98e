/*
 * Shows the application's login dialogs, main windows and a list menu inside one gallery page,
 * with no server behind them. Small subclasses supply the virtual methods with empty or fixed
 * answers, so the real base classes can run. CreaPaginaEntorno creates the windows, turns them
 * into child widgets and places them in a grid of three columns.
 */
#include "catalogue/frames/marco.h"
#include "galeria.h"
#include "shell/login/vcdlgserverconnect.h"
#include "shell/vcmainwindowdezazodaz.h"
#include "shell/menus/vcmenulistas.h"
#include "shell/login/vcuserpassworddlg.h"
#include "shell/vcviewdezazodaz.h"
#include <QFrame>
#include <QGridLayout>
#include <QLabel>
#include <QMenuBar>

namespace {
struct VCViewEjemplo : VCViewDezAzodaz
{
    VCViewEjemplo(QString const &szTitulo, char const *pszIcono)
    {
        m_szTitulo = szTitulo;
        m_icono = QIcon(QString::fromLatin1(pszIcono));
        auto *pTexto = new QLabel(szTitulo);
        pTexto->setAlignment(Qt::AlignCenter);
        setCentralWidget(pTexto);
    }
    // The sample view has no processor behind it, so whoever asks for one gets null.
    VCProcesador *GetProcesadorActivo() override { return nullptr; }
    VCProcesador *GetProcesadorInterno() override { return nullptr; }
    void Create_JS_VMdiView() override {}
};

struct VCVentanaEjemplo : VCMainWindowDezAzodaz
{
    explicit VCVentanaEjemplo(EMIModoArranqueMarco eModo) : VCMainWindowDezAzodaz("Pellow")
    {
        // Runs before the menus and views are added. Virtual calls made from here reach the
        // overrides below.
        Init(eModo);
        menuBar()->addMenu(createMenuVer());
        menuBar()->addMenu(createMenuVentana());
        AddView(new VCViewEjemplo(Texto("Clientes"), ":/Resources/mo_rejilla.png"));
        AddView(new VCViewEjemplo(Texto("Órdenes"), ":/Resources/mo_formulario.png"));
        // Done last because findChildren only sees actions that already exist, at any depth; one
        // created later keeps its shortcut. Qt triggers neither of two actions with the same
        // shortcut in one window, so duplicates would also block those of the gallery.
        for (QAction *pAction : findChildren<QAction *>())
            pAction->setShortcut(QKeySequence());         // the gallery's own window has them
    }
    QString GetUrlServidorKurio() override { return QString(); }
    QString GetUsuarioKurio() override { return QString(); }
    QString GetClaveConexionKurio() override { return QString(); }
    void onChangedView(VCViewDezAzodaz *) override {}
    void onAddedView(VCViewDezAzodaz *) override {}
    // Answers true for every view, without asking anything.
    bool onPreCloseView(VCViewDezAzodaz *) override { return true; }
    void onPostCloseView() override {}
    void addNewViewFormularioAlta(VCProcesador *, VCPVControl *) override {}
    void addNewViewFormularioBaja(VCProcesador *, VCPVControl *) override {}
    void addNewViewFormularioModificacion(VCProcesador *, VCPVControl *) override {}
};

struct VCLoginEjemplo : VCDlgServerConnect
{
    explicit VCLoginEjemplo(int nError) : VCDlgServerConnect("Pellow", "krtl://localhost", "ana", nullptr), m_nError(nError)
    {
        // By now m_nError is set and doConectar() resolves to the override below, so a connection
        // attempt started by accept() gets nError back at once. With 0 the dialog is left as first
        // opened.
        if (nError)
            accept();
    }
    int doConectar() override { return m_nError; }
    int m_nError;
};
}

static QWidget *CreaPaginaEntorno()
{
    auto *pPagina = new QWidget;
    auto *pLayout = new QGridLayout(pPagina);
    const QList<QWidget *> aVentanas = {
        new VCLoginEjemplo(0), new VCLoginEjemplo(1), new VCUserPasswordDlg(QPixmap(), Texto("Usuario/contraseña incorrectos"), nullptr),
        new VCVentanaEjemplo(EMIModoArranqueMarco::Tab), new VCVentanaEjemplo(EMIModoArranqueMarco::MDI),
        new VCMenuListas(VCMenuListas::eFichaListaCestas, 63, nullptr)
    };
    int nPosicion = 0;
    for (QWidget *pVentana : aVentanas) {
        auto *pMarco = new QFrame;
        pMarco->setFrameShape(QFrame::StyledPanel);
        pVentana->setWindowFlags(Qt::Widget);
        auto *pDentro = new QVBoxLayout(pMarco);
        pDentro->setContentsMargins(0, 0, 0, 0);
        pDentro->addWidget(pVentana);
        // Changing the window flags can hide a widget, so it is shown again. This must follow
        // addWidget: without a parent it would open as a separate window.
        pVentana->show();
        // Position 4 goes to row 1, column 1. AlignTop keeps a low window at the top of its cell
        // instead of stretching it to the row's height.
        pLayout->addWidget(pMarco, nPosicion / 3, nPosicion % 3, Qt::AlignTop);
        nPosicion++;
    }
    return pPagina;
}

static const VCPaginaGaleria paginaEntorno(31, QT_TRANSLATE_NOOP("Galeria", "Entorno"), CreaPaginaEntorno);
