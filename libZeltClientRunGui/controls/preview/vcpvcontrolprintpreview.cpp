/*
 * Shows a report in Qt's print preview widget and prints it on a printer or to a file. The widget
 * asks for its pages with paintRequested, DoImpresion runs the report on the screen output, and
 * previewChanged then brings the toolbar up to date. The same VCImpresorInformes serves for
 * printing: ImprimeEn exchanges its output, runs the report and puts the screen output back. Both
 * raise m_nImprimiendo, which keeps ResetModel from asking for new pages meanwhile. Init has to
 * create the printer, the widget and the toolbar in this order, since each step uses the one
 * before.
 */
#include "vcpvcontrolprintpreview.h"
#include "numeros.h"
#include "catalogue/reports/informe.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcmainwindow.h"
#include "shell/vcwaitcursor.h"
#include "tools/reports/vcimpresorinformes.h"
#include "tools/reports/vcprintoutput.h"
#include <QActionGroup>
#include <QComboBox>
#include <QDoubleValidator>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPageSetupDialog>
#include <QPainter>
#include <QPrintPreviewWidget>
#include <QScopeGuard>
#include <QScopedValueRollback>
#include <QTimer>
#include <QToolBar>

using R = VCGestorRecursos;

namespace {
constexpr double ZoomMinimo = 1, ZoomMaximo = 1000;       // per cent
// Reducing divides by the same number, so 100% goes to 110% and back to 100%.
constexpr double PasoZoom = 1.1;

// Accepts a percentage, with or without the sign.
class ZoomFactorValidator : public QDoubleValidator
{
public:
    using QDoubleValidator::QDoubleValidator;

    // The sign is cut off for the base class, which only knows numbers, and put back afterwards
    // because szTexto is the text of the field itself.
    State validate(QString &szTexto, int &nPos) const override
    {
        constexpr int nCifras = 4;
        const bool bSigno = szTexto.endsWith(QLatin1Char('%'));
        if (bSigno)
            szTexto.chop(1);
        const State eEstado = QDoubleValidator::validate(szTexto, nPos);
        if (bSigno)
            szTexto += QLatin1Char('%');
        const int nPunto = szTexto.indexOf(QLocale::system().decimalPoint());
        // Counts the characters before the decimal point, or the whole text if there is none.
        // Where the base class answers Intermediate for a number above the maximum, 2000 can still
        // be edited but 20000 is refused.
        const bool bLargo = nPunto == -1 ? szTexto.size() > nCifras : nPunto > nCifras;
        return eEstado == Intermediate && bLargo ? Invalid : eEstado;
    }
};
}

VCPVControlPrintPreview::VCPVControlPrintPreview(QWidget *pParent)
    : VCPVControlLista(DataViewPrintPreview, pParent)
{
}

VCPVControlPrintPreview::~VCPVControlPrintPreview()
{
    hide();                                               // applies a typed zoom or page while the preview still exists
    // Leaving this to the parent would be too late: members such as m_pImpresor are destroyed
    // before the QWidget base class deletes its children.
    delete m_pVista;                                      // before the printer that it uses
}

bool VCPVControlPrintPreview::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pInforme = pProcesador->m_pMOMain;
    m_pImpresor = std::make_unique<VCImpresorInformes>(pProcesador);
    m_pImpresor->InitPrinterModeScreen();
    // The cast relies on the screen mode having set an output of this class. The widget doesn't
    // own the printer that it is given, so m_pImpresor has to outlive it.
    m_pVista = new QPrintPreviewWidget(static_cast<VCPrintOutputPrinter *>(m_pImpresor->GetPrintOutput())->GetPrinter(), this);
    connect(m_pVista, &QPrintPreviewWidget::paintRequested, this, &VCPVControlPrintPreview::DoImpresion);
    connect(m_pVista, &QPrintPreviewWidget::previewChanged, this, &VCPVControlPrintPreview::onPreviewChanged);
    m_pVista->installEventFilter(this);
    if (!EmpiezaInit())
        return false;
    SetMainWidget(m_pVista, 1);
    PonBarra();
    // The orientation is used as an index, here and in setOrientation, so PonBarra has to add the
    // two actions in the order of the values.
    m_pOrientacion->actions().at(orientation())->setChecked(true);
    setViewMode(int(GetModoPrintPreviewInforme(pInforme)));
    // When all pages are shown there is no single page to fit, and setViewMode has disabled the
    // two fit entries.
    if (viewMode() != AllPagesView)
        GetZoomPrintPreviewInforme(pInforme) == EMIZoomPrintPreviewInforme::AnchoDePagina ? fitToWidth() : fitInView();
    TerminaInit(0);
    ResetModel();
    return true;
}

// --- Toolbar -----------------------------------------------------------------------------------------------------------

void VCPVControlPrintPreview::PonBarra()
{
    QToolBar *pBarra = CreateToolBar(true);
    // Returns the action so that the caller can make it checkable. Checkable actions in one group
    // exclude each other, which is the default of QActionGroup.
    const auto accion = [this, pBarra](QIcon const &icono, QString const &szTexto, QActionGroup *pGrupo, auto hace) {
        QAction *pAction = pBarra->addAction(icono, szTexto);
        if (pGrupo)
            pGrupo->addAction(pAction);
        connect(pAction, &QAction::triggered, this, hace);
        return pAction;
    };
    const auto icono = [](R::EIdIcono eIcono) { return GetGestorRecursos()->GetIcono(eIcono); };
    const auto flecha = [](char const *pszNombre) { return QIcon(QStringLiteral(":/Resources/%1.png").arg(QLatin1String(pszNombre))); };

    // The order counts: setFitting and the two fit methods take the first action for the width and
    // the last for the whole page.
    m_pAjuste = new QActionGroup(this);
    accion(icono(R::te_igualancho), tr("Ajustar ancho"), m_pAjuste, [this] { fitToWidth(); })->setCheckable(true);
    accion(icono(R::te_igualalto), tr("Ajustar página"), m_pAjuste, [this] { fitInView(); })->setCheckable(true);
    m_pZoom = new QComboBox;
    m_pZoom->setEditable(true);
    m_pZoom->setCompleter(nullptr);                      // otherwise a typed 80 would become "800%"
    m_pZoom->setMinimumContentsLength(6);
    m_pZoom->setInsertPolicy(QComboBox::NoInsert);
    m_pZoom->lineEdit()->setValidator(new ZoomFactorValidator(ZoomMinimo, ZoomMaximo, 1, m_pZoom));
    for (char const *pszZoom : {"12.5%", "25%", "50%", "100%", "125%", "150%", "200%", "400%", "800%"})
        m_pZoom->addItem(QLatin1String(pszZoom));
    // With a validator, editingFinished comes only for an acceptable text, on Enter or when the
    // field loses the focus. It also comes if nothing was typed, so onZoomFactorChanged compares
    // before it acts.
    connect(m_pZoom->lineEdit(), &QLineEdit::editingFinished, this, &VCPVControlPrintPreview::onZoomFactorChanged);
    connect(m_pZoom, QOverload<int>::of(&QComboBox::activated), this, &VCPVControlPrintPreview::onZoomFactorChanged);
    pBarra->addWidget(m_pZoom);
    accion(icono(R::tg_ampliar), tr("Aumentar zoom"), nullptr, [this] { onZoom(PasoZoom); });
    accion(icono(R::tg_reducir), tr("Reducir zoom"), nullptr, [this] { onZoom(1 / PasoZoom); });

    pBarra->addSeparator();
    m_pOrientacion = new QActionGroup(this);
    accion(icono(R::tp_orientacionvertical), tr("Orientación vertical"), m_pOrientacion, [this] { setOrientation(Portrait); })->setCheckable(true);
    accion(icono(R::tp_orientacionhorizontal), tr("Orientación horizontal"), m_pOrientacion, [this] { setOrientation(Landscape); })->setCheckable(true);

    pBarra->addSeparator();
    // This group isn't for checking. onPreviewChanged goes through its actions by position: the
    // first two go back and the other two go forward.
    m_pNavegacion = new QActionGroup(this);
    accion(flecha("tg_arrow_first"), tr("Primera página"), m_pNavegacion, [this] { setCurrentPage(1); });
    // May ask for page 0; setCurrentPage ignores pages outside the report.
    accion(flecha("tg_arrow_left"), tr("Página anterior"), m_pNavegacion, [this] { setCurrentPage(currentPage() - 1); });
    m_pPagina = new QLineEdit;
    m_pPagina->setAlignment(Qt::AlignRight);
    m_pPagina->setFixedWidth(m_pPagina->fontMetrics().horizontalAdvance(QStringLiteral("000000")));
    // Text that isn't a number gives 0, which setCurrentPage refuses before it writes the real
    // page number back.
    connect(m_pPagina, &QLineEdit::editingFinished, this, [this] { setCurrentPage(m_pPagina->text().toInt()); });
    pBarra->addWidget(m_pPagina);
    pBarra->addWidget(m_pPaginas = new QLabel);
    accion(flecha("tg_arrow_right"), tr("Página siguiente"), m_pNavegacion, [this] { setCurrentPage(currentPage() + 1); });
    accion(flecha("tg_arrow_last"), tr("Ultima página"), m_pNavegacion, [this] { setCurrentPage(pageCount()); });

    pBarra->addSeparator();
    // The view mode is the index into this group, so the actions have to stay in the order of the
    // modes.
    m_pModo = new QActionGroup(this);
    accion(icono(R::tp_vistapaginasimple), tr("Vista página simple"), m_pModo, [this] { setViewMode(SinglePageView); })->setCheckable(true);
    accion(icono(R::tp_vistadoblepagina), tr("Vista doble página"), m_pModo, [this] { setViewMode(FacingPagesView); })->setCheckable(true);
    accion(icono(R::tp_vistamultiplespaginas), tr("Vista múltiples páginas"), m_pModo, [this] { setViewMode(AllPagesView); })->setCheckable(true);

    pBarra->addSeparator();
    accion(icono(R::cp_propiedades), tr("Configurar página"), nullptr, [this] { onPageSetup(); });
    accion(icono(R::tg_imprimir), tr("Imprimir"), nullptr, [this] { onPrint(); });
    accion(icono(R::tg_print_pdf), tr("Imprimir a fichero"), nullptr, [this] { onPrintToFile(); });
    AddOpcionesAlternadorToToolbar(pBarra);
}

void VCPVControlPrintPreview::PonCerrar()
{
    QToolBar *pBarra = CreateToolBar(true);               // returns the existing one
    // Connects a signal to a signal: this control only passes the click on, and whoever contains
    // it decides what to close.
    connect(pBarra->addAction(GetGestorRecursos()->GetIcono(R::tg_cerrar), tr("Cerrar")), &QAction::triggered, this, &VCPVControlPrintPreview::cerrar);
}

// --- The list ----------------------------------------------------------------------------------------------------------

VCProcesador *VCPVControlPrintPreview::GetProcesadorInterno() { return m_pImpresor ? m_pImpresor->GetLista() : nullptr; }
QWidget *VCPVControlPrintPreview::GetWidgetMain() { return m_pVista; }

void VCPVControlPrintPreview::ResetModel()
{
    // A new preview would start m_pImpresor again in the middle of a report, and during ImprimeEn
    // its output isn't the screen.
    if (!m_nImprimiendo)
        m_pVista->updatePreview();
}

// While the control is hidden, any number of calls costs one new preview, made by showEvent. The
// signal is sent in both cases.
void VCPVControlPrintPreview::Refrescar()
{
    m_bAntigua = !isVisible();                            // records change often, and a report may take seconds
    if (!m_bAntigua)
        ResetModel();
    emitSignalListaCambiada(CambioPintado);
}

void VCPVControlPrintPreview::showEvent(QShowEvent *pEvento)
{
    VCPVControlLista::showEvent(pEvento);
    // Reads the mark and clears it in one step, so showing the control again without new changes
    // doesn't run the report.
    if (std::exchange(m_bAntigua, false))
        ResetModel();
}

VCPVControlLista::Comando VCPVControlPrintPreview::GetComando(int nAccion)
{
    const bool bDeLaActual = nAccion == VCMenuListas::eAccionQuitar || nAccion == VCMenuListas::eAccionPartir;
    return bDeLaActual ? Comando() : VCPVControlLista::GetComando(nAccion);
}

void VCPVControlPrintPreview::MuestraLista() { ResetModel(); }

// Returns true if the order of the list may be changed. With groupings it tells the user why not,
// and the callers then leave the list alone.
bool VCPVControlPrintPreview::AdmiteOtroOrden(QString const &szTitulo)
{
    VCMapObjeto const *pInforme = GetObjetoMain();
    if (!NumeroAgrupamientosInforme(pInforme))
        return true;
    QMessageBox::information(GetMainWindow(), szTitulo, tr("El informe %1 tiene agrupamientos que marcan el orden").arg(pInforme->GetNombre()));
    return false;
}

void VCPVControlPrintPreview::onInvertirOrden()
{
    if (AdmiteOtroOrden(tr("Invertir informe")))
        VCPVControlLista::onInvertirOrden();
}

void VCPVControlPrintPreview::onOrdenar()
{
    if (AdmiteOtroOrden(tr("Ordenar informe")))
        VCPVControlLista::onOrdenar();
}

// --- Pages -------------------------------------------------------------------------------------------------------------

void VCPVControlPrintPreview::DoImpresion()
{
    // A counter instead of a flag: each level puts back the value that it found, so the end of an
    // inner run can't release ResetModel while an outer one goes on.
    const QScopedValueRollback<int> imprimiendo(m_nImprimiendo, m_nImprimiendo + 1);
    const VCWaitCursor espera;
    m_pVista->setUpdatesEnabled(false);                   // the shown pages don't exist any more
    const auto repinta = qScopeGuard([this] { m_pVista->setUpdatesEnabled(true); });
    // Second pass after a failed run. The mark is cleared here, so this pass gives an empty page
    // and the next update tries the real report again.
    if (std::exchange(m_bIncompleta, false)) {
        const QPainter hoja(m_pImpresor->GetPrintOutput()->GetPaintDevice());  // empty, instead of the previous pages
    } else if (!m_pImpresor->Run(true)) {
        m_bIncompleta = true;                             // half a report would look complete
        // The widget is still collecting the pages of this request, so the new one waits for the
        // event loop. With m_pVista as context, the call is dropped if the widget is deleted
        // first.
        QTimer::singleShot(0, m_pVista, &QPrintPreviewWidget::updatePreview);
    }
}

void VCPVControlPrintPreview::onPreviewChanged()
{
    if (!m_pPagina)
        return;                                           // the toolbar doesn't exist yet
    const int nPagina = currentPage(), nPaginas = pageCount();
    const QList<QAction *> navegacion = m_pNavegacion->actions();
    // On page 1 of 3, the two actions that go back are disabled and the two that go forward are
    // enabled. When all pages are shown, the four are disabled.
    for (int i = 0; i < navegacion.size(); i++)
        navegacion.at(i)->setEnabled(viewMode() != AllPagesView && (i < 2 ? nPagina > 1 : nPagina < nPaginas));
    m_pPagina->setText(QString::number(nPagina));
    m_pPaginas->setText(QStringLiteral(" / %1").arg(nPaginas));
    // setText doesn't emit editingFinished, so showing the zoom doesn't set it again. A factor of
    // 0.8333 is shown as 83.3%.
    m_pZoom->lineEdit()->setText(QString::number(zoomFactor() * 100, 'f', 1) + QLatin1Char('%'));
}

int VCPVControlPrintPreview::pageCount() const { return m_pVista->pageCount(); }
int VCPVControlPrintPreview::currentPage() const { return m_pVista->currentPage(); }

void VCPVControlPrintPreview::setCurrentPage(int nPage)
{
    if (nPage >= 1 && nPage <= pageCount())
        m_pVista->setCurrentPage(nPage);
    // Needed for a refused page too: it replaces the wrong number in the field with the current
    // page.
    onPreviewChanged();
}

int VCPVControlPrintPreview::orientation() const { return m_pVista->orientation() == QPrinter::Landscape ? Landscape : Portrait; }

void VCPVControlPrintPreview::setOrientation(int nOrientation)
{
    // Any other value would be a wrong index for the actions below.
    if (nOrientation != Portrait && nOrientation != Landscape)
        return;
    // setChecked doesn't emit triggered, so this doesn't come back here through the button.
    m_pOrientacion->actions().at(nOrientation)->setChecked(true);
    m_pVista->setOrientation(nOrientation == Landscape ? QPrinter::Landscape : QPrinter::Portrait);
}

int VCPVControlPrintPreview::viewMode() const { return m_pVista->viewMode(); }

void VCPVControlPrintPreview::setViewMode(int nViewMode)
{
    // An unknown mode leaves the view as it was, and the index below stays within the group.
    if (nViewMode < SinglePageView || nViewMode > AllPagesView)
        return;
    const bool bSueltas = nViewMode != AllPagesView;
    m_pModo->actions().at(nViewMode)->setChecked(true);
    m_pAjuste->setEnabled(bSueltas);
    m_pPagina->setEnabled(bSueltas);
    m_pPaginas->setEnabled(bSueltas);
    m_pVista->setViewMode(QPrintPreviewWidget::ViewMode(nViewMode));
    // The fit entries follow the mode: one of them is in use for loose pages, and neither when all
    // pages are shown.
    setFitting(bSueltas);
    onPreviewChanged();
}

// --- Zoom --------------------------------------------------------------------------------------------------------------

bool VCPVControlPrintPreview::isFitting() const { return m_pAjuste->isExclusive() && m_pAjuste->checkedAction(); }

// In an exclusive group one entry is always checked. So the group isn't exclusive while neither entry is in use.
void VCPVControlPrintPreview::setFitting(bool bAjusta)
{
    if (isFitting() == bAjusta)
        return;
    const QList<QAction *> entradas = m_pAjuste->actions();
    // Has to be read before the group changes. Coming from a free zoom, the first entry is only
    // checked if the user has just clicked it. Otherwise the whole page is taken, and fitToWidth
    // then checks its own entry.
    const bool bAncho = entradas.first()->isChecked();
    m_pAjuste->setExclusive(bAjusta);
    entradas.first()->setChecked(bAjusta && bAncho);
    entradas.last()->setChecked(bAjusta && !bAncho);
}

void VCPVControlPrintPreview::fitInView()
{
    // Has to come first: it makes the group exclusive, so that checking one entry unchecks the
    // other.
    setFitting(true);
    m_pAjuste->actions().last()->setChecked(true);
    m_pVista->fitInView();
    onPreviewChanged();
}

void VCPVControlPrintPreview::fitToWidth()
{
    setFitting(true);
    m_pAjuste->actions().first()->setChecked(true);
    m_pVista->fitToWidth();
    onPreviewChanged();
}

double VCPVControlPrintPreview::zoomFactor() const { return m_pVista->zoomFactor(); }

// Takes a percentage, while zoomFactor() returns a ratio: 150 is passed to the widget as 1.5.
// Values outside 1 to 1000 are moved to the nearest limit. A zoom chosen like this ends the
// fitting.
void VCPVControlPrintPreview::setZoomFactor(double factor)
{
    setFitting(false);
    m_pVista->setZoomFactor(qBound(ZoomMinimo, factor, ZoomMaximo) / 100);
    onPreviewChanged();
}

// Turns the ratio into a percentage before it applies the step: 0.5 enlarged once is 0.5 * 100 *
// 1.1, so 55%.
void VCPVControlPrintPreview::onZoom(double factor) { setZoomFactor(zoomFactor() * 100 * factor); }

void VCPVControlPrintPreview::onZoomFactorChanged()
{
    double dZoom;
    constexpr double dIgual = 0.05;                       // percent; smaller differences are only rounding
    // The field shows one decimal. If fitting gives 83.33%, the text says 83.3 and the difference
    // of 0.03 is ignored; otherwise just leaving the field would set the zoom and end the fitting.
    // If the text can't be read, dZoom isn't used.
    if (LeeNumero(m_pZoom->lineEdit()->text().remove(QLatin1Char('%')), QLocale(), dZoom) && qAbs(dZoom - zoomFactor() * 100) > dIgual)
        setZoomFactor(dZoom);
}

// --- Printing ----------------------------------------------------------------------------------------------------------

// For a real printer, Qt's dialog only shows the margins if the page is in full-page mode, and it shows the
// printer's own paper size. So both are set here.
void VCPVControlPrintPreview::onPageSetup()
{
    QPrinter *pPrinter = static_cast<VCPrintOutputPrinter *>(m_pImpresor->GetPrintOutput())->GetPrinter();
    QPageLayout hoja = pPrinter->pageLayout();
    hoja.setUnits(QLocale().measurementSystem() == QLocale::MetricSystem ? QPageLayout::Millimeter : QPageLayout::Inch);
    pPrinter->setPageLayout(hoja);                        // the dialog uses these units
    pPrinter->setFullPage(true);
    QPageSetupDialog dialogo(pPrinter, this);
    // Looks for the paper list by the object name that it has inside Qt's own dialog. If there is
    // no such child, or it doesn't offer this paper, the dialog keeps its own choice.
    if (auto *pPapeles = dialogo.findChild<QComboBox *>(QStringLiteral("pageSizeCombo")); pPapeles && pPapeles->findText(hoja.pageSize().name()) >= 0)
        pPapeles->setCurrentIndex(pPapeles->findText(hoja.pageSize().name()));
    const bool bAceptado = dialogo.exec() == QDialog::Accepted;
    hoja = pPrinter->pageLayout();
    // Takes back the full-page mode that was set for the dialog. This comes before the test of the
    // answer because a cancelled dialog needs it too.
    hoja.setMode(QPageLayout::StandardMode);
    pPrinter->setPageLayout(hoja);                        // has no effect if the printer can't print up to the margins
    if (!bAceptado)
        return;
    // From now on ImprimeEn hands the page layout of the preview to the printer object before it
    // prints.
    m_bHojaElegida = true;
    setOrientation(orientation());                        // draws the pages again
}

// Prints the report on the output that prepara sets, with the orientation of the preview, unless the user has chosen
// another one for this output. Then restores the output to the screen.
template <typename Prepara> void VCPVControlPrintPreview::ImprimeEn(Prepara prepara)
{
    const QScopedValueRollback<int> imprimiendo(m_nImprimiendo, m_nImprimiendo + 1);
    // The orientation and the layout are read while the screen output is still in place; after
    // CambiaSalida they would be out of reach.
    const int nOrientacion = m_pImpresor->GetPrintOutput()->GetOrientation();
    if (m_bHojaElegida)
        m_pImpresor->SetHoja(m_pImpresor->GetPrintOutput()->GetPaintDevice()->pageLayout());
    std::unique_ptr<VCPrintOutput> pPantalla = m_pImpresor->CambiaSalida(nullptr);
    // Also runs when prepara fails or the user cancels. It is declared after pPantalla and
    // imprimiendo, so it runs before they are destroyed: the screen output is back before
    // ResetModel can work again. The page range is reset so that it doesn't limit the next
    // preview.
    const auto repone = qScopeGuard([&] {
        m_pImpresor->CambiaSalida(std::move(pPantalla));
        m_pImpresor->SetRangoPaginas(0, 0);
    });
    if (!prepara())
        return;
    // If the orientation isn't that of the report, the user has chosen it for this output.
    if (m_pImpresor->GetPrintOutput()->GetOrientation() == GetOrientacionQtInforme(GetObjetoMain()))
        m_pImpresor->GetPrintOutput()->SetOrientation(nOrientacion);
    // Created after prepara, so that its dialogs don't have the wait cursor.
    const VCWaitCursor espera;
    m_pImpresor->Run();
}

void VCPVControlPrintPreview::onPrint()
{
    ImprimeEn([this] {
        // The second way is only tried if the first one returns false, and its dialog only opens
        // if the high mode could be set.
        return m_pImpresor->InitPrinterLogicaDesdePreview(this) || (m_pImpresor->InitPrinterModeHigh() && m_pImpresor->InitPrinterFromDialog(this));
    });
}

void VCPVControlPrintPreview::print(QString const &szPrinterName, bool bHighRes)
{
    // Capturing by reference is enough, since ImprimeEn calls the lambda before it returns.
    ImprimeEn([&] { return m_pImpresor->InitPrinterFromSysPrinter(szPrinterName, bHighRes); });
}

void VCPVControlPrintPreview::onPrintToFile()
{
    ImprimeEn([this] { return m_pImpresor->InitPrinterFicheroInforme(this); });
}

void VCPVControlPrintPreview::printToFile(QString const &szPathFile)
{
    // An empty path does nothing, so the screen output isn't even exchanged.
    if (!szPathFile.isEmpty())
        ImprimeEn([&] { return m_pImpresor->InitPrinterModeFile(szPathFile); });
}
