/*
 * Builds a gallery page that holds a complete main window with a toolbar, a status bar and docks
 * on three sides. CreaPaginaVentana makes the window first, because the toolbar and every dock
 * need it as their parent, and CreaDock does the steps that all docks share. One dock is then
 * switched to hiding by itself, so that both kinds can be compared. The static object at the end
 * supplies the page to the gallery window.
 */
#include "galeria.h"
#include "shell/windows/vcdockwidget.h"
#include "shell/windows/vctoolbar.h"
#include <QFormLayout>
#include <QLineEdit>
#include <QListWidget>
#include <QMainWindow>
#include <QMenu>
#include <QStatusBar>
#include <QTextEdit>
#include <QToolButton>

static QIcon Icono(char const *pszNombre)
{
    return QIcon(QString(":/Resources/%1.png").arg(pszNombre));
}

// Returns the dock so that a caller can go on configuring it once it has its place in the window.
// The object name should be unique within the window, because QMainWindow::saveState() tells docks
// apart by it.
static VCDockWidget *CreaDock(QMainWindow *pVentana, char const *pszNombre, QString const &szTitulo, Qt::DockWidgetArea area, QWidget *pWidget)
{
    auto *pDock = new VCDockWidget(szTitulo, pVentana);
    pDock->setObjectName(pszNombre);
    pDock->setWidget(pWidget);
    pVentana->addDockWidget(area, pDock);
    return pDock;
}

// Docks that stay and docks that hide by themselves, and a toolbar whose menus open when pointed at.
static QWidget *CreaPaginaVentana()
{
    auto *pVentana = new QMainWindow;
    // QMainWindow makes itself a top-level window; without that flag it can be shown as an
    // ordinary child inside the gallery's stack.
    pVentana->setWindowFlags(Qt::Widget);
    pVentana->setCentralWidget(new QTextEdit(Texto("Apunte a las pestañas de la derecha: los paneles aparecen y, medio segundo después "
                                                   "de dejarlos, se esconden.")));
    auto *pBarra = new VCToolBar(pVentana, VCToolBar::eSegunOrientacion | VCToolBar::eMenusInstantaneos);
    pBarra->setWindowTitle(Texto("Archivo"));
    pBarra->addAction(Icono("tg_abrir"), Texto("Abrir"));
    pBarra->addAction(Icono("tg_guardar"), Texto("Guardar"));
    pBarra->addSeparator();
    // The macro marks the titles for translation but leaves them as plain literals; Texto()
    // translates them inside the loop.
    for (char const *pszMenu : {QT_TRANSLATE_NOOP("Galeria", "Clientes"), QT_TRANSLATE_NOOP("Galeria", "Artículos")}) {
        auto *pBoton = new QToolButton;
        pBoton->setText(Texto(pszMenu));
        pBoton->setIcon(Icono("mo_formulario"));
        pBoton->setToolButtonStyle(Qt::ToolButtonTextBesideIcon);
        // The button has to be the parent here, because QToolButton::setMenu() doesn't take
        // ownership of the menu.
        auto *pMenu = new QMenu(pBoton);
        pMenu->addAction(Icono("tg_add"), Texto("Alta"));
        pMenu->addAction(Icono("tg_buscar"), Texto("Buscar"));
        pBoton->setMenu(pMenu);
        pBarra->addWidget(pBoton);
    }
    pVentana->addToolBar(pBarra);

    auto *pLista = new QListWidget;
    pLista->addItems({Texto("Clientes"), Texto("Proveedores"), Texto("Artículos")});
    CreaDock(pVentana, "tablas", Texto("Tablas"), Qt::LeftDockWidgetArea, pLista);
    auto *pForm = new QWidget;
    auto *pLayout = new QFormLayout(pForm);
    pLayout->addRow(Texto("Nombre"), new QLineEdit("CLIENTES"));
    pLayout->addRow(Texto("Ancho"), new QLineEdit("120"));
    CreaDock(pVentana, "propiedades", Texto("Propiedades"), Qt::RightDockWidgetArea, pForm);
    VCDockWidget *pAyuda = CreaDock(pVentana, "ayuda", Texto("Ayuda"), Qt::RightDockWidgetArea, new QTextEdit);
    CreaDock(pVentana, "mensajes", Texto("Mensajes"), Qt::BottomDockWidgetArea, new QListWidget);
    pAyuda->SetAutoOcultable(true, true);
    pVentana->statusBar()->showMessage(Texto("Preparado"));
    return pVentana;
}

static const VCPaginaGaleria paginaVentana(10, QT_TRANSLATE_NOOP("Galeria", "Ventana y paneles"), CreaPaginaVentana);
