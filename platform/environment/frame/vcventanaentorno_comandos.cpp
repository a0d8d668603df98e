// Menus, toolbar and docks, which are filled by extensions.
#include "vcventanaentorno.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/acciones.h"
#include "shell/windows/vcdockwidget.h"
#include "vcsolucionabierta.h"
#include <QMenuBar>
#include <QTimer>
#include <QToolBar>
#include <map>

static std::multimap<int, void (*)(VCVentanaEntorno &)> &GetExtensiones()
{
    static std::multimap<int, void (*)(VCVentanaEntorno &)> extensiones;
    return extensiones;
}

VCExtension::VCExtension(int nOrden, void (*pAnade)(VCVentanaEntorno &))
{
    GetExtensiones().emplace(nOrden, pAnade);
}

void VCVentanaEntorno::AddExtensiones()
{
    for (auto const &extension : GetExtensiones())
        extension.second(*this);
}

// --- Commands ------------------------------------------------------------------------------------------------------------

QAction *VCVentanaEntorno::AddComando(VCComando const &comando)
{
    auto *pAction = new QAction(comando.szTexto, this);
    pAction->setData(comando.eRequiere);
    if (comando.pszIcono)
        pAction->setIcon(QIcon(GetGestorRecursos()->GetPathResource(QLatin1String(comando.pszIcono), 0)));
    pAction->setToolTip(SinLetraAlt(pAction->iconText()));
    SetShortcutToAction(pAction, comando.teclas, Qt::WindowShortcut, !comando.teclas.isEmpty());
    connect(pAction, &QAction::triggered, this, [this, comando] {
        if (comando.eMenu != VCComando::eEditar)         // commands of "Editar" use the open cell editor
            TerminaEdicion();
        if (SePuede(comando) && (comando.eRequiere != VCComando::eCajaEditable || m_pSolucion->Bloquea(GetCajaActual())))
            comando.ejecuta();
        ActualizaComandos();
    });
    const auto vaAntes = [](VCComando const &uno, Entrada const &otra) {
        return std::pair(uno.eMenu, uno.nLugar) < std::pair(otra.comando.eMenu, otra.comando.nLugar);
    };
    m_aEntradas.insert(std::upper_bound(m_aEntradas.begin(), m_aEntradas.end(), comando, vaAntes), {comando, pAction});
    return pAction;
}

bool VCVentanaEntorno::SePuede(VCComando const &comando) const
{
    const bool abTiene[] = {true, !m_pSolucion->GetServidor().isEmpty(), m_pSolucion->GetSitio() != nullptr,
                            GetCajaActual() != nullptr, GetCajaActual() != nullptr, GetObjetoActual() != nullptr};
    return abTiene[comando.eRequiere] && (!comando.sePuede || comando.sePuede());
}

void VCVentanaEntorno::ActualizaComandos()
{
    if (!m_pRelojComandos->isActive())
        m_pRelojComandos->start();
}

void VCVentanaEntorno::OnActualizar()
{
    OnCajasCambiadas();
    m_pRelojComandos->stop();
    for (Entrada const &entrada : qAsConst(m_aEntradas))
        entrada.pAction->setEnabled(SePuede(entrada.comando));
    emit comandosActualizados();
}

// Adds the entries for which toma returns true. Separators divide the menus and the hundreds of nLugar.
template <typename Entradas, typename Destino, typename Toma>
static void AddEntradas(Entradas const &entradas, Destino *pDestino, Toma toma)
{
    std::pair<int, int> grupo(-1, -1);
    for (auto const &entrada : entradas) {
        if (!toma(entrada.comando))
            continue;
        const std::pair<int, int> suyo(entrada.comando.eMenu, entrada.comando.nLugar / 100);
        if (std::exchange(grupo, suyo) != suyo && !pDestino->actions().isEmpty())
            pDestino->addSeparator();
        pDestino->addAction(entrada.pAction);
    }
}

QList<QAction *> VCVentanaEntorno::GetAcciones(VCComando::EOpcion eOpcion) const
{
    QList<QAction *> acciones;
    for (Entrada const &entrada : m_aEntradas) {
        if (entrada.comando.nOpciones & eOpcion)
            acciones.append(entrada.pAction);
    }
    return acciones;
}

void VCVentanaEntorno::MuestraMenu(VCComando::EOpcion eOpcion, QPoint const &puntoGlobal)
{
    OnActualizar();
    QMenu menu(this);
    AddEntradas(m_aEntradas, &menu, [eOpcion](VCComando const &comando) { return comando.nOpciones & eOpcion; });
    menu.exec(puntoGlobal);
}

void VCVentanaEntorno::CreaMenus()
{
    const QString aszTitulos[] = {tr("Se&rvidor"), tr("&Solución"), tr("&Proyecto"), tr("&Objeto"), tr("&Editar"), QString(),
                                  tr("&Herramientas"), tr("A&yuda")};
    static_assert(std::size(aszTitulos) == VCComando::NumeroMenus);
    for (int nMenu = 0; nMenu < VCComando::NumeroMenus; nMenu++) {
        QMenu *pMenu = nMenu == VCComando::eVer ? createMenuVerOffline() : new QMenu(aszTitulos[nMenu], this);
        AddEntradas(m_aEntradas, pMenu, [nMenu](VCComando const &comando) { return comando.eMenu == nMenu; });
        if (!pMenu->isEmpty())
            menuBar()->addMenu(pMenu);
    }
    QToolBar *pBarra = addToolBar(tr("Principal"));
    pBarra->setObjectName(QStringLiteral("Principal"));
    pBarra->setIconSize(QSize(16, 16));
    AddEntradas(m_aEntradas, pBarra, [](VCComando const &comando) { return comando.nOpciones & VCComando::eEnBarra; });
}

// --- Docks ---------------------------------------------------------------------------------------------------------------

VCDockWidget *VCVentanaEntorno::AddDock(char const *pszNombre, QString const &szTitulo, QWidget *pWidget, Qt::DockWidgetArea eLado,
                                        QKeySequence const &teclas, char const *pszDetrasDe)
{
    auto *pDock = new VCDockWidget(szTitulo, this);
    pDock->setObjectName(QLatin1String(pszNombre));
    pDock->setWidget(pWidget);
    addDockWidget(eLado, pDock);
    if (auto *pDelante = pszDetrasDe ? findChild<QDockWidget *>(QLatin1String(pszDetrasDe)) : nullptr) {
        const QList<QDockWidget *> detras = tabifiedDockWidgets(pDelante);
        tabifyDockWidget(detras.isEmpty() ? pDelante : detras.last(), pDock);
        pDelante->raise();
    }
    AddComando({VCComando::eVer, 0, szTitulo, nullptr, teclas, VCComando::eSiempre, [this, pWidget] { MuestraDock(pWidget); }});
    return pDock;
}

void VCVentanaEntorno::MuestraDock(QWidget *pWidget)
{
    QWidget *pPadre = pWidget;
    while (pPadre && !qobject_cast<VCDockWidget *>(pPadre))
        pPadre = pPadre->parentWidget();
    auto *pDock = static_cast<VCDockWidget *>(pPadre);
    if (!pDock)
        return;
    if (pDock->IsAutoOcultable())
        pDock->ShowDockAutoOcultable();
    else
        pDock->show();
    pDock->raise();
    pDock->activateWindow();
    pWidget->setFocus();
}
