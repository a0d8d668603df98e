// The window's commands for actions, and the menus that offer them.
#include "catalogue/frames/action.h"
#include "catalogue/frames/lanzadoraction.h"
#include "controls/vcpvcontrollista.h"
#include "dialogs/vcnavegantedlg.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorlista.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vctabladir.h"
#include "shell/about/vcdlgacercade.h"
#include "shell/calculator/vccalculadorawidget.h"
#include "shell/menus/menusmap.h"
#include "shell/menus/vcmenulistas.h"
#include "tools/caches/vccachesregistrosdlg.h"
#include "tools/reports/vconfigimpresoraslogicasdlg.h"
#include "vcventanacliente.h"
#include "vcventanacliente_listas.h"
#include <QCoreApplication>

namespace {
using C = EMIComandoAction;
using Ventana = VCVentanaCliente;
using Lista = VCPVControlLista;

// A row of aComandosVentana. The command is the key that FilaDeComando looks for. The action is a
// plain function pointer, so a row can hold a static function or a lambda without captures, and
// whatever it needs has to come in through the window.
struct VCComandoVentana
{
    C eComando;
    void (*pEjecuta)(Ventana &);
};

// A command for the current view.
struct VCComandoVista
{
    // FilaDeComando compares this field by name in both tables, so the two row types must keep the
    // same name for it.
    C eComando;
    // The control is a reference because RunComando calls this only after GetControlActual has
    // returned one. Whether that control has an active list is left for the function to check.
    void (*pEjecuta)(Ventana &, VCPVControl &);
};

// An entry of the tools menu. The text is stored untranslated, and CreaMenuHerramientas translates
// it when it builds the menu.
struct VCHerramienta
{
    char const *pszTexto;                                 // null: a separator
    // Null in separator rows. It is never called there, because CreaMenuHerramientas connects an
    // action only for rows with a text.
    void (*pEjecuta)(Ventana &);
};
}

// Returns the list that "Partir" splits: the active one. If a form is active that a list control shows, returns this
// control. Null if there is no list, or if it can't be split.
static Lista *ListaQueSeParte(VCPVControl &control)
{
    // The active list comes first. The control itself is tried only if there is none, and the cast
    // gives null when the control isn't a list.
    Lista *pLista = control.GetListaActiva();
    if (!pLista)
        pLista = qobject_cast<Lista *>(&control);
    return pLista && pLista->GetComando(VCMenuListas::eAccionPartir) ? pLista->GetDuenoDeLista() : nullptr;
}

// SeOfreceEn asks the same ListaQueSeParte, so the menu entry is enabled exactly when this
// function finds a list to split.
static void ParteLista(Ventana &ventana, VCPVControl &control)
{
    Lista *pLista = ListaQueSeParte(control);
    // Both a missing list and a null result of CreateProcesador_Partir end here without opening a
    // view.
    if (VCProcesador *pNueva = pLista ? pLista->CreateProcesador_Partir(pLista->GetCurrentPundir()) : nullptr)
        ventana.addNewViewPVC(pNueva, nullptr);
}

static void AbreSeleccionadas(Ventana &ventana, VCPVControl &control)
{
    // Unlike ParteLista, this doesn't fall back to the control itself: without an active list
    // nothing is opened.
    Lista *pLista = control.GetListaActiva();
    if (VCProcesador *pNueva = pLista ? pLista->CreateProcesadorMultiseleccion() : nullptr)
        ventana.addNewViewPVC(pNueva, nullptr);
}

static void AbreAcercaDe(Ventana &ventana)
{
    VCDlgAcercaDe dialogo(QCoreApplication::applicationName(), &ventana);
    // The address is placed inside rich text, so it is escaped. Otherwise an ampersand or an angle
    // bracket in it would be read as markup.
    dialogo.AddTexto(VCVentanaCliente::tr("Servidor: <b>%1</b>").arg(ventana.GetUrlServidorKurio().toHtmlEscaped()));
    dialogo.AddTextoSslInfo(ventana.GetUrlServidorKurio());
    dialogo.exec();
}

// There is only one calculator. It keeps its numbers while it is closed.
static void AbreCalculadora(Ventana &ventana)
{
    // No field holds the calculator: the window's own children are searched for it. It must
    // therefore stay a direct child of the window, or each call would create another one.
    auto *pCalculadora = ventana.findChild<VCCalculadoraWidget *>(QString(), Qt::FindDirectChildrenOnly);
    if (!pCalculadora) {
        pCalculadora = new VCCalculadoraWidget(&ventana);
        // A widget with a parent is normally drawn inside it. This flag makes the calculator a
        // separate window that still belongs to the main window. Changing the flags hides a
        // widget, so this has to come before show().
        pCalculadora->setWindowFlags(Qt::Dialog);
        pCalculadora->setWindowTitle(VCVentanaCliente::tr("Calculadora"));
    }
    pCalculadora->show();
    // If the calculator is already open, show() changes nothing, and this call is what brings it
    // to the user.
    pCalculadora->activateWindow();
    pCalculadora->setFocus();
}

// Commands that need the control of the current view. The table also decides what the menus
// contain: CreaMenuDeVista removes entries whose command has no row here, so deleting a row also
// deletes its menu entry.
static const VCComandoVista aComandosVista[] = {
    {C::FichaFormularioDeAlta,         [](Ventana &, VCPVControl &c) { c.onFormularioAlta(); }},
    {C::FichaFormularioDeModificacion, [](Ventana &, VCPVControl &c) { c.onFormularioModificacion(); }},
    {C::FichaFormularioDeBaja,         [](Ventana &, VCPVControl &c) { c.onFormularioBaja(); }},
    {C::ListaPartir,                   ParteLista},
    {C::ListaInvertir,                 [](Ventana &, VCPVControl &c) { c.onInvertirOrden(); }},
    {C::ListaGenerarConSeleccionados,  AbreSeleccionadas},
    {C::ListaQuitarSeleccionado,       [](Ventana &, VCPVControl &c) { c.onQuitar(); }},
    {C::ListaFiltrar,                  [](Ventana &, VCPVControl &c) { c.onFiltrar(); }},
    {C::ListaReordenar,                [](Ventana &, VCPVControl &c) { c.onOrdenar(); }},
    {C::ListaModificarCampo,           [](Ventana &, VCPVControl &c) { c.onModificarCampo(); }},
    {C::ListaModificarCampoCondicionado, [](Ventana &, VCPVControl &c) { c.onModificarCampoSi(); }},
    {C::ListaMultipartir,              MultiparteLista},
    {C::ListaCamposDuplicados,         AbreDuplicados},
    {C::ListaGenerarVista,             AbreConOtroVisor},
    {C::NaveganteNavegarAMaestros,        [](Ventana &v, VCPVControl &c) { Navega(v, c, VCNaveganteDlg::eMaestros); }},
    {C::NaveganteNavegarAPluralesDeUno,   [](Ventana &v, VCPVControl &c) { Navega(v, c, VCNaveganteDlg::ePluralesDeUno); }},
    {C::NaveganteNavegarAPluralesDeTodos, [](Ventana &v, VCPVControl &c) { Navega(v, c, VCNaveganteDlg::ePluralesDeTodos); }},
    {C::EditarCortar,                  [](Ventana &, VCPVControl &c) { c.EditaSeleccion(C::EditarCortar); }},
    {C::EditarCopiar,                  [](Ventana &, VCPVControl &c) { c.EditaSeleccion(C::EditarCopiar); }},
    {C::EditarPegar,                   [](Ventana &, VCPVControl &c) { c.EditaSeleccion(C::EditarPegar); }},
};

// Commands that work without an open view. RunComando searches this table first, so a command with
// a row in both tables would run from this one.
static const VCComandoVentana aComandosVentana[] = {
    {C::ArchivoSalir,                       [](Ventana &v) { v.close(); }},
    {C::VentanaCerrar,                      [](Ventana &v) { v.closeView(); }},
    {C::VentanaCerrarTodas,                 [](Ventana &v) { v.closeAllViews(); }},
    {C::VentanaCascada,                     [](Ventana &v) { v.arreglarMdiCascada(); }},
    {C::VentanaMosaico,                     [](Ventana &v) { v.arreglarMdiMosaico(); }},
    {C::VentanaPanelAnterior,               [](Ventana &v) { v.prevView(); }},
    {C::VentanaPanelSiguiente,              [](Ventana &v) { v.nextView(); }},
    {C::VerPantallaCompleta,                [](Ventana &v) { v.OnFullScreen(); }},
    {C::AyudaAcercaDe,                      AbreAcercaDe},
    {C::ArchivoModificarContrasena,         [](Ventana &v) { v.dialogChangeUserPassword(); }},
    {C::ArchivoConfigurarImpresorasLogicas, [](Ventana &v) { VConfigImpresorasLogicasDlg(&v).exec(); }},
    {C::ArchivoMultitarea,                  [](Ventana &v) { v.toggleDockBackgroundProcesses(); }},
    {C::ArchivoCacheDeFichas,               [](Ventana &v) { VCCachesRegistrosDlg(&v).exec(); }},
    {C::MensajesYAlertas,                   [](Ventana &v) { v.onKurio(); }},
    {C::VentanaPestanas,                    [](Ventana &v) { v.changeModoMarcoToTAB(); }},
    {C::VentanaMdi,                         [](Ventana &v) { v.changeModoMarcoToMDI(); }},
    {C::VentanaSdi,                         [](Ventana &v) { v.changeModoMarcoToSDI(); }},
};

// The program's own menu, the same for all applications.
static const VCHerramienta aHerramientas[] = {
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "Buscar por &palabras..."), [](Ventana &v) { BuscaPalabras(v, false); }},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "Buscar por &trozos de palabras..."), [](Ventana &v) { BuscaPalabras(v, true); }},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "&Ver todos los campos de la lista"), AbreTodosLosCampos},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "Ver la lista con sus p&lurales..."), AbreConPlurales},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "Ver los &dibujos o textos de la lista..."), AbreComoCasillas},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "Ver los dibujos de la lista en carr&usel..."), AbreComoCarrusel},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "&Calculadora"), AbreCalculadora},
    {nullptr, nullptr},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "P&rocesos, colas y servicios"), [](Ventana &v) { v.RunComando(C::ArchivoMultitarea); }},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "Caché de &fichas..."), [](Ventana &v) { v.RunComando(C::ArchivoCacheDeFichas); }},
    {nullptr, nullptr},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "&Impresoras lógicas..."), [](Ventana &v) { v.RunComando(C::ArchivoConfigurarImpresorasLogicas); }},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "Cambiar la c&ontraseña..."), [](Ventana &v) { v.RunComando(C::ArchivoModificarContrasena); }},
    {nullptr, nullptr},
    {QT_TRANSLATE_NOOP("VCVentanaCliente", "&Acerca de..."), AbreAcercaDe},
};

// The commands of the entries in the menus "Ficha", "Lista" and "Navegante". Entries whose
// command isn't in aComandosVista are removed.
static const QMap<int, C> comandosDeEntradas {
    {VCMenuListas::eAccionAlta, C::FichaFormularioDeAlta},
    {VCMenuListas::eAccionModificacion, C::FichaFormularioDeModificacion},
    {VCMenuListas::eAccionBaja, C::FichaFormularioDeBaja},
    {VCMenuListas::eAccionInvertir, C::ListaInvertir},
    {VCMenuListas::eAccionFiltrar, C::ListaFiltrar},
    {VCMenuListas::eAccionOrdenar, C::ListaReordenar},
    {VCMenuListas::eAccionPartir, C::ListaPartir},
    {VCMenuListas::eAccionMultipartir, C::ListaMultipartir},
    {VCMenuListas::eAccionQuitar, C::ListaQuitarSeleccionado},
    {VCMenuListas::eAccionDuplicados, C::ListaCamposDuplicados},
    {VCMenuListas::eAccionModificarCampo, C::ListaModificarCampo},
    {VCMenuListas::eAccionModificarCampoSi, C::ListaModificarCampoCondicionado},
    {VCMenuListas::eAccionGenerarVista, C::ListaGenerarConSeleccionados},
    {VCMenuListas::eAccionMaestros, C::NaveganteNavegarAMaestros},
    {VCMenuListas::eAccionPlurales, C::NaveganteNavegarAPluralesDeUno},
    {VCMenuListas::eAccionPluralesDeTodos, C::NaveganteNavegarAPluralesDeTodos},
    {VCMenuListas::eAccionOtroVisor, C::ListaGenerarVista},
};

// Searches either table from the start and returns the first matching row, or null. The array size
// is deduced from the argument, so new rows need no other change. The pointer stays valid because
// the tables are static.
template <typename Fila, size_t n> static Fila const *FilaDeComando(Fila const (&aFilas)[n], C eComando)
{
    const auto it = std::find_if(aFilas, aFilas + n, [eComando](Fila const &fila) { return fila.eComando == eComando; });
    return it == aFilas + n ? nullptr : it;
}

void VCVentanaCliente::RunComando(EMIComandoAction eComando)
{
    // For example, VentanaCerrar is found here and runs at once. ListaFiltrar isn't, so it goes on
    // to the table of view commands and needs a current control.
    if (auto const *pFila = FilaDeComando(aComandosVentana, eComando)) {
        pFila->pEjecuta(*this);
    } else if (auto const *pFilaVista = FilaDeComando(aComandosVista, eComando)) {
        // Without a control the user gets a message, except for the edit commands, which do
        // nothing. They are recognised as the range from EditarCortar to EditarPegar, so this
        // depends on the order of the enum: a value inserted between them would be silent too.
        if (VCPVControl *pControl = GetControlActual())
            pFilaVista->pEjecuta(*this, *pControl);
        else if (eComando < C::EditarCortar || eComando > C::EditarPegar)
            GetGestorMensajes()->Send(tr("\"%1\" trabaja con una lista o una ficha abierta").arg(GetDescripcionComandoAction(eComando)),
                                      VCGestorMensajes::Informacion, 0);
    } else {
        // Reached by commands that have no row in either table, so a frame can name such a command
        // and the user still gets an answer.
        GetGestorMensajes()->Send(tr("Este programa no ofrece \"%1\"").arg(GetDescripcionComandoAction(eComando)), VCGestorMensajes::Informacion, 0);
    }
}

// Decides whether a menu entry is enabled for the current control, which may be null. It only
// affects the menu: RunComando doesn't ask it, so the functions in the tables need their own
// checks.
static bool SeOfreceEn(VCPVControl *pControl, C eComando)
{
    // This must precede the test for an active list, because ListaQueSeParte can also find a list
    // when GetListaActiva returns null.
    if (pControl && eComando == C::ListaPartir)
        return ListaQueSeParte(*pControl);
    Lista *pLista = pControl ? pControl->GetListaActiva() : nullptr;
    if (!pLista) {
        // Without an active list, only these two navigations can work, and only if the active
        // processor has a record. NaveganteNavegarAPluralesDeTodos isn't among them and stays
        // disabled.
        const bool bNavega = eComando == C::NaveganteNavegarAMaestros || eComando == C::NaveganteNavegarAPluralesDeUno;
        return bNavega && pControl && pControl->GetProcesadorActivo()->GetFicha();
    }
    switch (eComando) {
    case C::FichaFormularioDeAlta: return pLista->Permite(Lista::eAlta);
    case C::FichaFormularioDeModificacion: return pLista->Permite(Lista::eModificacion);
    case C::FichaFormularioDeBaja: return pLista->Permite(Lista::eBaja);
    case C::ListaInvertir:
    case C::ListaFiltrar:
    case C::ListaReordenar:
    case C::ListaQuitarSeleccionado:
    case C::ListaModificarCampo:
    // Goes back from the command to the menu's own number, for example from ListaFiltrar to
    // eAccionFiltrar, and asks the list whether it has that action. This needs each command to
    // appear only once in comandosDeEntradas, since key() returns just the first match.
    case C::ListaModificarCampoCondicionado: return bool(pLista->GetComando(comandosDeEntradas.key(eComando)));
    case C::ListaGenerarConSeleccionados: {
        // GetMultiSeleccion needs a table to fill. Only its result counts here, and the table is
        // discarded.
        VCTabladir seleccionadas;
        return pLista->GetMultiSeleccion(&seleccionadas);
    }
    // Commands without a condition of their own, such as ListaMultipartir or
    // ListaCamposDuplicados, need no more than an active list.
    default: return true;
    }
}

// Returns null if the menu has no entries. The entries have no shortcuts, because the view's own menu has
// them; the menu "Ficha" shows them as text.
static QMenu *CreaMenuDeVista(Ventana *pVentana, VCMenuListas::ETipoMenu eTipo)
{
    // Held by a unique_ptr so that a menu left without entries is deleted on return instead of
    // staying with the window.
    auto pMenu = std::make_unique<VCMenuListas>(eTipo, VCMenuListas::eModificarCampos, pVentana);
    for (int n = 0; n < VCMenuListas::NumeroAcciones; n++) {
        QAction *pAction = pMenu->GetAction(n);
        // Numbers missing from the map become DispararObjetos. That command has no row in
        // aComandosVista, so the entry is removed below; giving it a row would make all unmapped
        // entries appear. The names don't run in parallel: eAccionGenerarVista stands for
        // ListaGenerarConSeleccionados, while ListaGenerarVista belongs to eAccionOtroVisor.
        const C eComando = comandosDeEntradas.value(n, C::DispararObjetos);
        if (!pAction)
            continue;
        if (!FilaDeComando(aComandosVista, eComando)) {
            pMenu->removeAction(pAction);
            continue;
        }
        // Qt shows the text after a tab in the shortcut column. A shortcut Ctrl+N is thus still
        // displayed after it stops working here. The text must be taken before the next statement
        // clears the shortcuts.
        if (eTipo == VCMenuListas::eFicha && !pAction->shortcut().isEmpty())
            pAction->setText(pAction->text() + QLatin1Char('\t') + pAction->shortcut().toString(QKeySequence::NativeText));
        pAction->setShortcuts(QList<QKeySequence>());
        VCEsperaServidor::ConectaDespues(pAction, &QAction::triggered, pVentana, [=](bool) { pVentana->RunComando(eComando); });
        // The state is worked out each time the menu opens, because the current view and its
        // selection change in between.
        QObject::connect(pMenu.get(), &QMenu::aboutToShow, pAction, [=] {
            pAction->setEnabled(SeOfreceEn(pVentana->GetControlActual(), eComando));
        });
    }
    return pMenu->isEmpty() ? nullptr : pMenu.release();
}

void VCVentanaCliente::PrestaMenus()
{
    using S = EMIMenuStockLanzadorAction;
    // CreaMenuDeVista can return null, so any of these three menus may be passed as null.
    SetMenuEnStock(S::Ficha, CreaMenuDeVista(this, VCMenuListas::eFicha));
    SetMenuEnStock(S::Lista, CreaMenuDeVista(this, VCMenuListas::eLista));
    SetMenuEnStock(S::Navegante, CreaMenuDeVista(this, VCMenuListas::eNavegante));
    SetMenuEnStock(S::Ventana, createMenuVentana());
    SetMenuEnStock(S::Ver, createMenuVer());
    SetMenuEnStock(S::Personalizar, m_pMenuPersonalizar);
    SetMenuEnStock(S::Estilo, GetMenuEstilos());
    SetMenuEnStock(S::Idioma, m_pMenuIdiomas);
    SetMenuEnStock(S::BarraDeHerramientas, m_pMenuToolbars);
}

QMenu *VCVentanaCliente::CreaMenuHerramientas()
{
    // The window is the parent and deletes the menu.
    auto *pMenu = new QMenu(tr("&Herramientas"), this);
    for (VCHerramienta const &herramienta : aHerramientas) {
        // The lambda keeps a reference to the row, which is valid for as long as the menu exists
        // because aHerramientas is static. A local copy of the row would be gone by the time the
        // user clicks.
        if (herramienta.pszTexto)
            pMenu->addAction(tr(herramienta.pszTexto), this, [this, &herramienta] { herramienta.pEjecuta(*this); });
        else
            pMenu->addSeparator();
    }
    return pMenu;
}
