#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/genericos.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "shell/windows/vcview.h"
#include "vcpvcontrollista.h"
#include <QMetaMethod>
#include <QModelIndex>
#include <QShortcut>

VCPVControlLista::Comando VCPVControlLista::GetComando(int nAccion)
{
    using M = VCMenuListas;
    using C = EMIComandoAction;
    const auto si = [this](bool bOfrecido, auto pOperacion) { return bOfrecido ? [=] { (this->*pOperacion)(); } : Comando(); };
    const auto conFormulario = [this](EFormulario eFormulario, auto senal) {
        return FormulariosCedidos() ? isSignalConnected(QMetaMethod::fromSignal(senal)) : Permite(eFormulario);
    };
    // The window creates new views from the list of one of its own views, but not from lists inside other controls.
    const auto enVentana = [this](C eComando) {
        VCPVControl const *pPrincipal = GetPVControlPrincipal();
        const bool bEnVista = pPrincipal->EsTipoLista() && dynamic_cast<VCView *>(pPrincipal->GetParentFrame());
        return bEnVista ? [this, eComando] { EmitSignalComandoRun(eComando); } : Comando();
    };
    switch (nAccion) {
    case M::eAccionAlta: return si(conFormulario(eAlta, &VCPVControl::doInsert), &VCPVControl::onFormularioAlta);
    case M::eAccionModificacion: return si(!FormulariosCedidos() && Permite(eModificacion), &VCPVControl::onFormularioModificacion);
    case M::eAccionBaja: return si(conFormulario(eBaja, &VCPVControl::doDelete), &VCPVControl::onFormularioBaja);
    case M::eAccionInvertir: return si(true, &VCPVControl::onInvertirOrden);
    case M::eAccionFiltrar: return si(true, &VCPVControl::onFiltrar);
    case M::eAccionOrdenar: return si(true, &VCPVControl::onOrdenar);
    case M::eAccionModificarCampo: return si(true, &VCPVControl::onModificarCampo);
    case M::eAccionModificarCampoSi: return si(true, &VCPVControl::onModificarCampoSi);
    case M::eAccionQuitar: return si(true, &VCPVControl::onQuitar);
    case M::eAccionPartir: return enVentana(C::ListaPartir);
    case M::eAccionMultipartir: return enVentana(C::ListaMultipartir);
    case M::eAccionDuplicados: return enVentana(C::ListaCamposDuplicados);
    case M::eAccionOtroVisor: return enVentana(C::ListaGenerarVista);
    case M::eAccionGenerarVista: return enVentana(C::ListaGenerarConSeleccionados);
    case M::eAccionSeleccionadasACesta: return si(HayCestas(), &VCPVControlLista::selectedToBasket);
    case M::eAccionTodasACesta: return si(HayCestas(), &VCPVControlLista::allToBasket);
    case M::eAccionAbrirCestas: return si(HayCestas(), &VCPVControlLista::openBasket);
    case M::eAccionExportarXml: return si(GetModeloExportado(), &VCPVControl::onExportarXml);
    default: return {};
    }
}

// Returns the command of the active list.
VCPVControlLista::Comando VCPVControlLista::GetComandoActivo(int nAccion)
{
    VCPVControlLista *pActiva = GetListaActiva();
    return pActiva ? pActiva->GetComando(nAccion) : Comando();
}

VCMenuListas *VCPVControlLista::CreaMenuDeComandos(VCMenuListas::ETipoMenu eTipo, int nOpciones, QWidget *pParent)
{
    auto *pMenu = new VCMenuListas(eTipo, static_cast<unsigned char>(nOpciones), pParent);
    for (int n = 0; n < VCMenuListas::NumeroAcciones; n++) {
        QAction *pAction = pMenu->GetAction(n);
        if (!pAction)
            continue;
        VCEsperaServidor::ConectaDespues(pAction, &QAction::triggered, this, [this, n](bool) {
            if (const Comando comando = GetComandoActivo(n))
                comando();
        });
    }
    m_menus.append(pMenu);
    connect(pMenu, &QMenu::aboutToShow, this, &VCPVControlLista::ActualizaMenus);
    ActualizaMenu(pMenu);
    return pMenu;
}

void VCPVControlLista::ActualizaMenu(VCMenuListas *pMenu)
{
    for (int n = 0; n < VCMenuListas::NumeroAcciones; n++) {
        if (QAction *pAction = pMenu->GetAction(n))
            pAction->setVisible(bool(GetComandoActivo(n)));
    }
    const QList<QAction *> entradas = pMenu->actions();
    pMenu->menuAction()->setVisible(std::any_of(entradas.begin(), entradas.end(), [](QAction const *p) {
        return p->isVisible() && !p->isSeparator();
    }));
}

void VCPVControlLista::ActualizaMenus()
{
    for (VCMenuListas *pMenu : qAsConst(m_menus))
        ActualizaMenu(pMenu);
}

QMenu *VCPVControlLista::CreateMenuCestas()
{
    if (!m_pMenuCestas)
        m_pMenuCestas = CreaMenuDeComandos(VCMenuListas::eCestas, 0, this);
    return m_pMenuCestas;
}

QMenu *VCPVControlLista::PonMenuDeObjeto(QWidget *pVista, EMITipoDeMenupopupGeneric eTipo, VCIdentificadorRef const &menu,
                                         VCFormaMenu const &forma)
{
    using T = EMITipoDeMenupopupGeneric;
    QMenu *pMenu = nullptr;
    if (eTipo == T::PorDefecto || eTipo == T::PorDefectoExtendido) {
        pMenu = CreaMenuDeComandos(forma.eTipo, eTipo == T::PorDefecto ? forma.nOpciones : forma.nOpcionesExtendido, this);
        AddOpcionesAlternadorToMenu(pMenu);
    } else if (eTipo == T::Personalizado) {
        if (VCMapObjeto const *pPropio = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, menu))
            pMenu = CreateMenu(pPropio);
    }
    if (pMenu)
        PonMenuContexto(pVista, pMenu);
    return pMenu;
}

void VCPVControlLista::PonTecla(QKeySequence const &tecla, Comando const &comando)
{
    auto *pTecla = new QShortcut(tecla, this);
    pTecla->setContext(Qt::WidgetWithChildrenShortcut);   // other views in the window have the same keys
    connect(pTecla, &QShortcut::activated, this, comando);
}

void VCPVControlLista::PonTeclasDeFormularios()
{
    PonTecla(QKeySequence(tr("Ins"), QKeySequence::NativeText), [this] { onFormularioAlta(); });
    PonTecla(QKeySequence(tr("Del"), QKeySequence::NativeText), [this] { onFormularioBaja(); });
}
