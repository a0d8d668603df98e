/*
 * Shows the cards in a table without headers, whose columns share the width evenly. The
 * constructor connects model, table and delegate; Init() can then give the model a list, and calls
 * PonOrigenDeProcesos() only after that. Rows start with a fixed height, and OnResizeRow() lets a
 * row follow its contents when the model reports that a card has got them. Callers use places in
 * the list, which the model translates to and from cells.
 */
#include "vccasillerorunview.h"
#include "shell/itemviews/vctableview.h"
#include "vccasillerodelegate.h"
#include <QHeaderView>

VCCasilleroRunView::VCCasilleroRunView(QWidget *pParent, Qt::WindowFlags flags)
    : VCRunViewLista(pParent, flags)
    , m_pModelo(new VCCasilleroModel)
    , m_pVista(new VCTableView(this))
{
    m_eTipo = eCasillero;
    m_pVista->horizontalHeader()->setSectionResizeMode(QHeaderView::Stretch);
    m_pVista->verticalHeader()->setSectionResizeMode(QHeaderView::Fixed);
    m_pVista->horizontalHeader()->hide();
    m_pVista->verticalHeader()->hide();
    m_pVista->setModel(m_pModelo.get());
    // A view doesn't take ownership of its delegate, so this object is the parent that deletes it.
    m_pVista->setItemDelegate(new VCCasilleroDelegate(this));
    // Queued, because the model emits the signal while the view paints.
    connect(m_pModelo.get(), &VCCasilleroModel::resizeRow, this, &VCCasilleroRunView::OnResizeRow, Qt::QueuedConnection);
    VCMenuListas const *pMenu = CreaMenuContexto(m_pVista, VCMenuListas::eFichaLista, VCMenuListas::eModificarCampos);
    for (const int nAccion : {VCMenuListas::eAccionAlta, VCMenuListas::eAccionModificacion, VCMenuListas::eAccionBaja})
        pMenu->GetAction(nAccion)->setEnabled(false);
    setCentralWidget(m_pVista);
    setFocusProxy(m_pVista);
}

// As a child, the table would otherwise be deleted by the base class, after the member m_pModelo
// has already destroyed the model that the table uses.
VCCasilleroRunView::~VCCasilleroRunView()
{
    delete m_pVista;                                      // before the model
}

void VCCasilleroRunView::Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCIdentificadorPrimario const &idCampo,
                              VCTabladir *pTabladir, int nColumnas)
{
    m_pModelo->Init(pSucursal, idTabla, idCampo, pTabladir, nColumnas);
    PonOrigenDeProcesos();
}

void VCCasilleroRunView::Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idCampo, int nColumnas)
{
    m_pModelo->Init(pProcesador, idCampo, nColumnas);
    PonOrigenDeProcesos();
}

void VCCasilleroRunView::Refrescar() { m_pVista->viewport()->update(); }
// Without a current card, or on a cell without a record, this is VCTabladir::NoEsta converted to
// int.
int VCCasilleroRunView::GetCurrentIndex() const { return int(m_pModelo->GetPundir(m_pVista->currentIndex())); }

bool VCCasilleroRunView::GetMultiSeleccion(VCTabladir *pTabladir) const
{
    return m_pModelo->GetFichas(m_pVista->selectionModel()->selection(), *pTabladir);
}

void VCCasilleroRunView::SelectFicha(unsigned int nPundir)
{
    m_pVista->selectionModel()->setCurrentIndex(m_pModelo->GetIndex(nPundir), QItemSelectionModel::Select);
}

void VCCasilleroRunView::OnResizeRow(int nRow)
{
    QHeaderView *pFilas = m_pVista->verticalHeader();
    // The signal arrives later, when the model may have fewer rows, so the number is checked
    // first. A row that has already been switched is left alone, however many of its cards report
    // content.
    if (nRow < pFilas->count() && pFilas->sectionResizeMode(nRow) == QHeaderView::Fixed)
        pFilas->setSectionResizeMode(nRow, QHeaderView::ResizeToContents);
}
