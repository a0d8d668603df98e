// The toolbar "Nuevo control".
#include "boxes/vcmapcaja.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/svgcontrol.h"
#include "design/canvas/vcformulario.h"
#include "design/trackers/vctrackercontenedor.h"
#include "editviews/base/vcundocommandmo.h"
#include "model/values/vcidentificadortotal.h"
#include "shell/windows/acciones.h"
#include "shell/windows/vctoolbar.h"
#include "vcmapformularioeditview.h"
#include <QActionGroup>
#include <QMenu>
#include <QMenuBar>
#include <QToolButton>

// Adds a button with an empty menu to the toolbar and returns the menu for the caller to fill.
// m_pGrupoNuevos must already hold an action, because the first one is used without a check.
QMenu *VCMapFormularioEditView::CreateToolButtonGrupoNuevoControl(QString const &szTitulo, QIcon const &icono)
{
    auto *pBoton = new QToolButton(m_pToolBarNuevos);
    // The button is the menu's parent, since setMenu doesn't take ownership.
    auto *pMenu = new QMenu(szTitulo, pBoton);
    pMenu->setIcon(icono);
    pBoton->setMenu(pMenu);
    pBoton->setPopupMode(QToolButton::InstantPopup);
    pBoton->setIcon(icono);
    // An ampersand in the title also gives the button an Alt shortcut: "E&ntrada" gets Alt+N.
    // CedeLetrasAlMenu can take it away later.
    pBoton->setText(szTitulo);
    pBoton->setToolTip(SinLetraAlt(pMenu->menuAction()->iconText()));
    pBoton->setAutoRaise(true);
    pBoton->setFocusPolicy(Qt::NoFocus);
    static_cast<VCToolBar *>(m_pToolBarNuevos)->addWidget(pBoton);
    // A button shows the icon of the chosen tool, if that is in its menu.
    connect(m_pGrupoNuevos->actions().first(), &QAction::toggled, pBoton, [pBoton, icono] { pBoton->setIcon(icono); });
    // An action changes its checked state before it sends triggered, so a reset through the first
    // action's toggled comes before the new icon is set. A tool from another button's menu puts
    // this button back to its own icon.
    connect(m_pGrupoNuevos, &QActionGroup::triggered, pBoton, [pBoton, icono](QAction *pAction) {
        pBoton->setIcon(pBoton->menu()->actions().contains(pAction) ? pAction->icon() : icono);
    });
    return pMenu;
}

void VCMapFormularioEditView::CreateActionsNuevoControl()
{
    using K = EMITipoControl;
    const auto icono = [this](K eTipo) { return m_pFormulario->GetIconoControl(int(eTipo), VCFormulario::eSinSubtipo); };
    // Each inner list is a section of the menu. The first type of the first section lends the
    // button its icon, so that section can't be empty. "Visualización" gets 11 actions in sections
    // of 2, 3, 3 and 3, with 3 separators.
    const auto grupo = [&](QString const &szTitulo, std::initializer_list<std::initializer_list<K>> tramos) {
        QMenu *pMenu = CreateToolButtonGrupoNuevoControl(szTitulo, icono(*tramos.begin()->begin()));
        for (auto const &tramo : tramos) {
            if (!pMenu->isEmpty())
                pMenu->addSeparator();
            for (const K eTipo : tramo)
                pMenu->addAction(CreateActionNuevoControl(icono(eTipo), GetDescripcionTipoControl(eTipo), int(eTipo)));
        }
    };
    grupo(tr("&Visualización"), {{K::TextoEstatico, K::NombreDeCampo}, {K::VisorHTML, K::Dibujo, K::ImagenSvg},
                                 {K::CajaDeGrupo, K::MenuArbolado, K::BarraDeProgreso}, {K::Reloj, K::Manometro, K::Termometro}});
    grupo(tr("&Edición"), {{K::EdicionAlfabetica, K::EdicionNumerica, K::DataCatcherEdit}, {K::ObjetoDibujo},
                           {K::EdicionFechaHora, K::EdicionFecha, K::EdicionHora}, {K::CajaDeTexto, K::CajaDeTextoEnriquecido},
                           {K::EdicionFormula, K::EdicionSendaDeFichero, K::EdicionSendaDeDirectorio}});
    grupo(tr("E&ntrada"), {{K::Boton, K::BotonDeRadio, K::BotonDeCheck}, {K::ComboBox, K::ListBox}, {K::Deslizador, K::Rueda, K::Dial},
                           {K::Calendario}});
    grupo(tr("&Contenedores"), {{K::SeparadorDeFormularios, K::Splitter, K::PilaDeFormularios, K::CajaDeFormularios}, {K::AreaDeScroll},
                                {K::VistaDeDatos}});
    CreateActionsLayouts(CreateToolButtonGrupoNuevoControl(tr("&Layouts"), icono(K::Layout)));
    grupo(tr("Widgets &JavaScript"), {{K::TreeWidget}});
    m_pToolBarNuevos->addSeparator();
    m_pMenuSvg = CreateToolButtonGrupoNuevoControl(tr("Controles SVG"), icono(K::ImagenSvg));
    // The menu is filled when it opens, not here, so that it shows the SVG objects that the box
    // has at that moment.
    connect(m_pMenuSvg, &QMenu::aboutToShow, this, &VCMapFormularioEditView::populateMenuNuevoControlSvg);
}

void VCMapFormularioEditView::CreateActionsLayouts(QMenu *pMenu)
{
    using C = VCContenedorControles;
    const auto anade = [&](EMITipoControl eTipo, C::ESubtipoControl eSubtipo, QString const &szTexto) {
        pMenu->addAction(CreateActionNuevoControl(m_pFormulario->GetIconoControl(int(eTipo), eSubtipo), szTexto, int(eTipo), eSubtipo));
    };
    // The cast needs the layout subtypes to have the same values as EMITipoLayout. The spacers
    // below name both constants instead.
    for (const C::ESubtipoControl eSubtipo : {C::eLayoutHorizontal, C::eLayoutVertical, C::eLayoutGrid})
        anade(EMITipoControl::Layout, eSubtipo, GetDescripcionTipoLayout(EMITipoLayout(eSubtipo)));
    pMenu->addSeparator();
    anade(EMITipoControl::Espaciador, C::eEspaciadorFijo, GetDescripcionTipoEspaciadorControl(EMITipoEspaciadorControl::Fijo));
    anade(EMITipoControl::Espaciador, C::eEspaciadorExpandible, GetDescripcionTipoEspaciadorControl(EMITipoEspaciadorControl::Expandible));
}

// Qt activates neither of two equal Alt letters, so the buttons lose those that the window's menus use.
void VCMapFormularioEditView::CedeLetrasAlMenu()
{
    // The view must already be in its window, and the buttons must have their texts, since setText
    // sets the shortcut again. Without a menu bar the loop does nothing.
    auto const *pMenus = window()->findChild<QMenuBar *>(QString(), Qt::FindDirectChildrenOnly);
    for (QAction const *pMenu : pMenus ? pMenus->actions() : QList<QAction *>()) {
        for (QToolButton *pBoton : m_pToolBarNuevos->findChildren<QToolButton *>()) {
            // For a window menu "&Edición" and the button of the same title both sides are Alt+E,
            // and the button loses its shortcut. A menu without an Alt letter gives an empty
            // sequence, which matches just the buttons without a shortcut.
            if (pBoton->shortcut() == QKeySequence::mnemonic(pMenu->text()))
                pBoton->setShortcut(QKeySequence());
        }
    }
}

// --- Controls that are drawn by the application's SVG objects ----------------------------------------------------------

void VCMapFormularioEditView::populateMenuNuevoControlSvg()
{
    using K = EMITipoControl;
    // addMenu makes the submenus children of m_pMenuSvg, and deleting them also removes their
    // entries. Without this, each opening would add four more.
    qDeleteAll(m_pMenuSvg->findChildren<QMenu *>());
    QList<VCMapObjeto const *> objetos;
    if (m_pMapObjeto)
        m_pMapObjeto->GetCaja()->GetAllObjetos(EMITipoMapObjeto::Svgcontrol, objetos);
    for (const K eTipo : {K::BotonSvg, K::InterruptorSvg, K::SwitchSvg, K::RelojIndicadorSvg}) {
        QMenu *pMenu = m_pMenuSvg->addMenu(m_pFormulario->GetIconoControl(int(eTipo), VCFormulario::eSinSubtipo),
                                           GetDescripcionTipoControl(eTipo));
        for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
            const QString szNombre = pObjeto->GetNombre().isEmpty() ? pObjeto->GetIdentificador().GetTexto() : pObjeto->GetNombre();
            // The QPointer becomes null if the object is deleted before the user chooses it, and
            // onNewControlSvg then returns at once.
            if (GetTipoControlSvgcontrol(pObjeto) == eTipo)
                pMenu->addAction(szNombre, this, [this, pElegido = QPointer<VCMapObjeto const>(pObjeto)] { onNewControlSvg(pElegido); });
        }
        // A type without objects stays visible but disabled. Without a box, that applies to all
        // four.
        pMenu->setEnabled(!pMenu->isEmpty());
    }
}

void VCMapFormularioEditView::onNewControlSvg(VCMapObjeto const *pSvgcontrol)
{
    if (!pSvgcontrol || !EsEditable())
        return;
    // Constructed before the control exists and alive until the method returns, so creating the
    // control and setting its properties both happen within its lifetime.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, VCUndoCommandMO::eCrear, EMITipoMapObjeto::Control));
    VCMapObjeto *pControl = m_pMapObjeto->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, GetTipoControlSvgcontrol(pSvgcontrol));
    SetRectControl(pControl, 0, 0, 48, 48);
    SetIdObjetoControl(pControl, 0, GetIdTotal(pSvgcontrol));
    if (GetTipoControl(pControl) == EMITipoControl::RelojIndicadorSvg) {
        SetMinimoControl(pControl, GetMinimoSvgcontrol(pSvgcontrol));
        SetMaximoControl(pControl, GetMaximoSvgcontrol(pSvgcontrol));
    }
    // The view hears of the control after its type, rectangle, object and range are set. The
    // selection comes last, after Reset.
    OnMapControlAdded(pControl);
    Reset();
    SelectMapObjeto(pControl);
}
