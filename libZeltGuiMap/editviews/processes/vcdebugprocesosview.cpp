/*
 * Follows a running process in a window: a title and the tree of instructions in the centre, two
 * docks with variables at the right. onSetCurrentProcesador() loads the process and its variables,
 * onSetCurrentInstruccion() then selects each line and reads the variables again, and
 * onClearCurrentProceso() empties everything. The variable models hold plain pointers, so
 * m_pVariables shares the ownership of the local set as long as it is shown.
 */
#include "vcdebugprocesosview.h"
#include "processes/vcprocesador.h"
#include "vcdebugvariablesmodel.h"
#include "vcinstruccionestreeview.h"
#include "vcmapinstruccionesmodel.h"
#include <QDockWidget>
#include <QEventLoop>
#include <QHeaderView>
#include <QLabel>
#include <QTimer>
#include <QVBoxLayout>

VCDebugProcesosView::VCDebugProcesosView(QWidget *pParent, Qt::WindowFlags flags)
    : QMainWindow(pParent, flags)
    , m_pTitulo(new QLabel)
    , m_pTreeView(new VCInstruccionesTreeView)
    , m_pModel(new VCMapInstruccionesModel(this))
    , m_pLocales(AddDockVariables(tr("Variables locales"), "DEBUGVARLOC"))
    , m_pGlobales(AddDockVariables(tr("Variables globales"), "DEBUGVARGLOB"))
{
    m_pTitulo->setMargin(4);
    m_pTreeView->setModel(m_pModel);
    // Needs the model set above, because the columns are hidden and moved in the header. Only the
    // breakpoint column stays beside the text.
    m_pTreeView->SetColumnasMargen({VCMapInstruccionesModel::eColPunto});
    setCentralWidget(new QWidget);
    auto *pLayout = new QVBoxLayout(centralWidget());
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(m_pTitulo);
    pLayout->addWidget(m_pTreeView);
}

// Runs in the initialiser list of the constructor, so it must not use the members that are set
// there.
VCDebugVariablesModel *VCDebugProcesosView::AddDockVariables(QString const &szTitulo, char const *pszNombre)
{
    auto *pModel = new VCDebugVariablesModel(this);
    auto *pArbol = new VCTreeView;
    pArbol->setModel(pModel);
    QHeaderView *pCabecera = pArbol->header();
    pCabecera->setStretchLastSection(false);
    pCabecera->setSectionResizeMode(VCDebugVariablesModel::eColIdentificador, QHeaderView::Stretch);
    // With a default width of 100, the type gets 75, the value 125, and the tree is at least 400
    // wide.
    pCabecera->resizeSection(VCDebugVariablesModel::eColTipo, pCabecera->defaultSectionSize() * 75 / 100);
    pCabecera->resizeSection(VCDebugVariablesModel::eColValor, pCabecera->defaultSectionSize() * 125 / 100);
    pArbol->setMinimumWidth(4 * pCabecera->defaultSectionSize());
    auto *pDock = new QDockWidget(szTitulo, this);
    // QMainWindow::saveState() and restoreState() find a dock by its object name, so each dock
    // needs its own fixed one.
    pDock->setObjectName(QLatin1String(pszNombre));
    pDock->setWidget(pArbol);
    addDockWidget(Qt::RightDockWidgetArea, pDock);
    return pModel;
}

void VCDebugProcesosView::onSetCurrentProcesador(VCProcesador *pProcesador, VCMapObjeto const *pMapContenedorInstrucciones)
{
    VCMapObjeto const *pProceso = pMapContenedorInstrucciones;
    m_pTitulo->setText(tr("%1: %2").arg(GetNombreTipo(pProceso->GetTipo()), pProceso->GetFullID().GetTexto()));
    m_pModel->SetMapObjeto(const_cast<VCMapObjeto *>(pProceso));
    m_pTreeView->expandAll();
    // The model changes to the new set before the next line releases the old one, which may be
    // deleted there.
    m_pLocales->setRunVariables(pProcesador->m_pRunVariables.get());
    m_pVariables = pProcesador->m_pRunVariables;
}

void VCDebugProcesosView::onSetCurrentInstruccion(VCMapObjeto const *pMOInstruccion)
{
    const QModelIndex linea = m_pModel->GetIndexObjeto(pMOInstruccion);
    m_pTreeView->selectionModel()->setCurrentIndex(linea, QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
    m_pTreeView->scrollTo(linea);
    // The instructions run so far may have changed values or the size of arrays, so the rows are
    // built again.
    m_pLocales->Reinit();
    if (pMOInstruccion && pMOInstruccion->TieneEstilo(VCMapObjeto::PuntoInterrupcion)) {
        // A local event loop keeps the window painting for these 1000 ms. Other slots can run
        // meanwhile, so don't use pMOInstruccion after it.
        QEventLoop espera;
        QTimer::singleShot(1000, &espera, &QEventLoop::quit);
        espera.exec();
    }
}

void VCDebugProcesosView::onClearCurrentProceso()
{
    m_pTitulo->clear();
    m_pModel->SetMapObjeto(nullptr);
    // The models drop their pointers before m_pVariables gives up the set.
    m_pLocales->setRunVariables(nullptr);
    m_pGlobales->setRunVariables(nullptr);
    m_pVariables.reset();
}
