#include "catalogue/action.h"
#include "catalogue/lanzadoraction.h"
#include "model/vcidentificadortotal.h"
#include "shell/menusmap.h"
#include "shell/vcmainwindowmap.h"
#include "shell/vcrunaction.h"
#include "vcpvcontrol.h"
#include <QActionGroup>
#include <QMenu>

// What the global ready-made menus are while a control builds its own.
namespace {
class VCMenuPrestado
{
public:
    VCMenuPrestado(EMIMenuStockLanzadorAction eMenu, QMenu *pMenu) : m_eMenu(eMenu), m_pAnterior(GetMenuEnStock(eMenu)) { SetMenuEnStock(eMenu, pMenu); }
    ~VCMenuPrestado() { SetMenuEnStock(m_eMenu, m_pAnterior); }
    Q_DISABLE_COPY(VCMenuPrestado)

private:
    EMIMenuStockLanzadorAction m_eMenu;
    QMenu *m_pAnterior;
};
}

QMenu *VCPVControl::CreateMenu(VCMapObjeto const *pMenu)
{
    // Neither other views of the same list nor baskets are offered here.
    const VCMenuPrestado vistas(EMIMenuStockLanzadorAction::VistasAlternativas, nullptr), cestas(EMIMenuStockLanzadorAction::Cestas, nullptr);
    return createMenu(pMenu, this, m_actions);
}

void VCPVControl::PonMenuContexto(QWidget *pVista, QMenu *pMenu)
{
    const QList<QAction *> entradas = pMenu->actions();
    for (QAction *pEntrada : entradas)
        pEntrada->setShortcutContext(Qt::WidgetWithChildrenShortcut);    // two open views have the same keys
    pVista->addActions(entradas);
    pVista->setContextMenuPolicy(Qt::ActionsContextMenu);
}

void VCPVControl::ConnectActions()
{
    auto const *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow());
    m_pGrupoAcciones = new QActionGroup(this);
    m_pGrupoAcciones->setExclusive(false);
    for (auto it = m_actions.cbegin(); it != m_actions.cend(); ++it) {
        m_pGrupoAcciones->addAction(*it);
        if (QAction const *pGlobal = pVentana ? pVentana->GetAction(it.key()) : nullptr) {
            (*it)->setEnabled(pGlobal->isEnabled());
            (*it)->setVisible(pGlobal->isVisible());
        }
    }
    // Queued: a command may close what shows the entry.
    connect(m_pGrupoAcciones, &QActionGroup::triggered, this, &VCPVControl::onActionRun, Qt::QueuedConnection);
}

void VCPVControl::onActionRun(QAction *pAction)
{
    if (auto const *pObjeto = pAction->data().value<VCMapObjeto const *>())
        RunAction(pObjeto);
}

void VCPVControl::EmitSignalDispararObjetos(QList<VCIdentificadorTotal> &objetos, VCProcesador *pOrigen)
{
    emit GetPVControlPrincipal()->signalDispararObjetos(objetos, pOrigen);
}

void VCPVControl::EmitActionRun(VCMapObjeto const *pAction)
{
    emit GetPVControlPrincipal()->signalActionRun(pAction);
}

void VCPVControl::EmitSignalComandoRun(EMIComandoAction eComando)
{
    emit GetPVControlPrincipal()->signalComandoRun(eComando);
}

bool VCPVControl::RunAction(VCMapObjeto const *pAction)
{
    using C = EMIComandoAction;
    auto *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow());
    QAction const *pGlobal = pVentana ? pVentana->GetAction(pAction->GetFullID()) : nullptr;
    if (pGlobal && !pGlobal->isEnabled())
        return true;
    switch (GetComandoAction(pAction)) {
    case C::FichaFormularioDeModificacion: onFormularioModificacion(); break;
    case C::FichaFormularioDeBaja: onFormularioBaja(); break;
    case C::ListaInvertir: onInvertirOrden(); break;
    case C::ListaQuitarSeleccionado: onQuitar(); break;
    case C::DispararSenal: return RunAccionDisparada(pAction);
    default: EmitSignalComandoRun(GetComandoAction(pAction));
    }
    return true;
}
