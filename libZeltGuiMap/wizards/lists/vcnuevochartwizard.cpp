/*
 * Asks for the kind of a new chart in a gallery drawn with sample data, then for a table, a
 * category field and a value field. Choosing a table refills the two field trees. The answers
 * aren't stored apart: the getters read the widgets. CreateChart() turns them into a chart with
 * one series in the box. It needs the first page to exist, because the kind is read through a
 * plain pointer, while the widgets of the second page may be absent.
 */
#include "vcnuevochartwizard.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "browse/pickers/vccampostreemodel.h"
#include "catalogue/graphics/chart.h"
#include "catalogue/graphics/serie.h"
#include "combosasistente.h"
#include "editviews/base/edicion.h"
#include "formula/vcformula.h"
#include "graphics/chart/vcchart.h"
#include "graphics/chart/vcchartview.h"
#include "model/vcmapobjdetabla.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/vcgestorrecursos.h"
#include <QGridLayout>
#include <QLabel>
#include <QListWidget>
#include <QtCharts/QPieSeries>

VCNuevoChartWizard::VCNuevoChartWizard(VCMapCaja *pCaja, QWidget *pParent)
    : VCSimpleWizard(pParent), m_pCaja(pCaja)
{
    titulo = tr("Asistente de nuevo gráfico");
    SetTextoHeaderBox(titulo);
    setWindowTitle(titulo);
    setNumPages(2);
    // Stays disabled until the gallery reports a first selection.
    setButtonEnabled(false);
    resize(720, 680);
}

QWidget *VCNuevoChartWizard::createPage(int nPaso) { return nPaso == 0 ? CreaPaginaTipos() : nPaso == 1 ? CreaPaginaCampos() : nullptr; }

// --- The kind ----------------------------------------------------------------------------------------------------------

static QPixmap MuestraDeChart(EMITipoSerie eTipo, QSize const &size, qreal dEscala)
{
    VCGeneradorSeriesChart generador(GetTipoSerieQtSerie(eTipo));
    generador.m_bEtiquetasVisibles = eTipo == EMITipoSerie::BarrasPorcentualesVerticales || eTipo == EMITipoSerie::BarrasPorcentualesHorizontales;
    // The value i + i % 3 + 1 gives 1, 3, 5, 4, 6 for parts 0 to 4, so neighbours differ. With
    // labels only 5, 4 and 6 remain, of a total of 15: 33%, 27% and 40%.
    for (int i = generador.m_bEtiquetasVisibles ? 2 : 0; i < 5; i++)         // only three parts, so that their texts fit
        generador.AddDato(QString::number(i), QString::number(i), i + i % 3 + 1, QString(), QString(), QColor(), nullptr);
    auto *pChart = new VCChart;
    VCChartView vista(pChart);
    pChart->setMargins({});
    pChart->setBackgroundVisible(false);
    pChart->legend()->hide();
    pChart->RepresentaGeneradoresSeries({&generador});
    // value(0) gives null if there is no series, and the cast gives null for the other kinds, so
    // this touches pies only. 1 is the largest relative size.
    if (auto *pTarta = qobject_cast<QtCharts::QPieSeries *>(pChart->series().value(0)))
        pTarta->setPieSize(1);
    for (QtCharts::QAbstractAxis *pEje : pChart->axes())
        pEje->hide();
    vista.resize(size);
    vista.grab();                                         // computes the layout
    // The pixmap is measured in device pixels, the painter in logical ones. At a scale of 2, 138 x
    // 128 needs 276 x 256 pixels, and the drawing below still uses 138 x 128. Without the ratio
    // the chart would cover only a quarter of the picture.
    QPixmap muestra(size * dEscala);
    muestra.setDevicePixelRatio(dEscala);
    muestra.fill(Qt::white);
    QPainter painter(&muestra);
    painter.setRenderHint(QPainter::Antialiasing);
    // The scene is reached through vista, so the view has to live until here.
    vista.scene()->render(&painter, QRect({}, size), pChart->geometry());
    painter.setPen(Qt::gray);
    painter.drawRect(QRect({}, size));
    return muestra;
}

QWidget *VCNuevoChartWizard::CreaPaginaTipos()
{
    m_pTipos = new QListWidget;
    m_pTipos->setViewMode(QListView::IconMode);
    m_pTipos->setMovement(QListView::Static);
    m_pTipos->setResizeMode(QListView::Adjust);
    m_pTipos->setIconSize({138, 128});
    m_pTipos->setGridSize({160, 172});
    m_pTipos->setWordWrap(true);
    // The row is also the kind: items are added in the order of the enum, and CreateChart() casts
    // the current row back. Sorting the list or leaving out a kind in the middle would create
    // charts of another kind. Cajas and whatever follows it aren't offered.
    for (int nTipo = 0; nTipo < int(EMITipoSerie::Cajas); nTipo++) {
        const auto eTipo = EMITipoSerie(nTipo);
        new QListWidgetItem(MuestraDeChart(eTipo, m_pTipos->iconSize(), devicePixelRatioF()), GetDescripcionTipoSerie(eTipo), m_pTipos);
    }
    connect(m_pTipos, &QListWidget::currentRowChanged, this, [this] { setButtonEnabled(true); });
    auto *pPagina = new QWidget(this);
    auto *pLayout = new QVBoxLayout(pPagina);
    pLayout->addWidget(new QLabel(tr("Tipo de gráfico")));
    pLayout->addWidget(m_pTipos);
    return pPagina;
}

int VCNuevoChartWizard::GetTipoSerie() const { return m_pTipos->currentRow(); }

// --- Table and fields --------------------------------------------------------------------------------------------------

QWidget *VCNuevoChartWizard::CreaPaginaCampos()
{
    m_pTablas = new QComboBox;
    // This entry carries an empty reference: the user can create a chart without a table.
    m_pTablas->addItem(tr(".Ninguna"), QVariant::fromValue(VCIdentificadorRef()));
    AddObjetosACombo(m_pTablas, m_pCaja, EMITipoMapObjeto::Tabla);
    // Loops over pointers to the members, because it assigns them. Each combo is the parent of its
    // model, which is deleted with it.
    for (QPointer<VCComboTree> *ppCombo : {&m_pCategoria, &m_pValor}) {
        *ppCombo = new VCComboTree;
        (*ppCombo)->parentsSelectable = true;
        (*ppCombo)->setModel(new VCCamposTreeModel(*ppCombo));
    }
    auto *pPagina = new QWidget(this);
    auto *pLayout = new QGridLayout(pPagina);
    pLayout->setContentsMargins(20, 20, 20, 20);
    pLayout->setColumnStretch(1, 1);
    const auto fila = [&](QString const &szTexto, QIcon const &icono, QWidget *pCombo) {
        // Each call takes three rows: the text at n, icon and combo at n + 1, and a gap of 12 at n
        // + 2. Setting the height of the gap makes its row count, so the next call starts below
        // it.
        const int n = pLayout->rowCount();
        auto *pIcono = new QLabel;
        pIcono->setPixmap(icono.pixmap(m_pTablas->sizeHint().height()));
        pLayout->addWidget(new QLabel(szTexto), n, 1);
        pLayout->addWidget(pIcono, n + 1, 0);
        pLayout->addWidget(pCombo, n + 1, 1);
        pLayout->setRowMinimumHeight(n + 2, 12);
    };
    fila(tr("Tabla"), GetIconoTipo(EMITipoMapObjeto::Tabla, 1), m_pTablas);
    fila(tr("Categoría"), GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_fuente, 1), m_pCategoria);
    fila(tr("Valor"), GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_numeric, 1), m_pValor);
    pLayout->setRowStretch(pLayout->rowCount(), 1);
    // Connected only now, because adding the first entry to an empty combo selects it and emits
    // the signal, and at that moment the field combos didn't exist. The direct call does the first
    // fill.
    connect(m_pTablas, QOverload<int>::of(&QComboBox::currentIndexChanged), this, &VCNuevoChartWizard::onTablasChanged);
    onTablasChanged();
    return pPagina;
}

void VCNuevoChartWizard::onTablasChanged()
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIdTabla());
    for (VCComboTree *pCombo : {m_pCategoria, m_pValor}) {
        // Only the value has to be numeric; a category can be a field of another type.
        const unsigned int nFiltro = pCombo == m_pValor ? VCFiltroSubObjetos::Numerico : 0u;
        // The model returns the index to select, so a change of table also sets the field again.
        // Without a table the model gets null and the combo is disabled.
        pCombo->onSeleccionado(static_cast<VCCamposTreeModel *>(pCombo->model())->setMapTabla(pTabla, true, false, nFiltro));
        pCombo->expandRootsOnPopup = true;
        pCombo->setEnabled(pTabla);
    }
}

static QString CampoDeCombo(VCComboTree const *pCombo)
{
    if (!pCombo)
        return {};
    const QModelIndex elegido = pCombo->chosenIndex;
    // The id is asked for at column 0 of the chosen row, whatever column the index itself is in.
    return QString::fromLatin1(static_cast<VCCamposTreeModel *>(pCombo->model())->getIdCampo(elegido.siblingAtColumn(0), true));
}

VCIdentificadorRef VCNuevoChartWizard::GetIdTabla() const { return GetReferenciaDeCombo(m_pTablas); }
QString VCNuevoChartWizard::GetIdCampoCategoria() const { return CampoDeCombo(m_pCategoria); }
QString VCNuevoChartWizard::GetIdCampoValor() const { return CampoDeCombo(m_pValor); }

// --- The chart ---------------------------------------------------------------------------------------------------------

VCMapObjeto *VCNuevoChartWizard::CreateChart() const
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIdTabla());
    // Finds the field of the chosen table that a formula names. The first character of the
    // formula's text is dropped and the rest is looked up as the id. Gives null without a table or
    // if the formula isn't of class eCampo.
    const auto campoPropio = [pTabla](VCFormula const &formula) {
        const bool bPropio = pTabla && formula.GetClase() == VCFormula::eCampo;
        return bPropio ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(formula.GetFormula().mid(1))) : nullptr;
    };
    // The chart is in the box from here on, and nothing below takes it out again.
    VCMapObjeto *pChart = m_pCaja->NewObjeto(EMITipoMapObjeto::Chart);
    if (pTabla) {
        static_cast<VCMapObjDeTabla *>(pChart)->SetTablaAsociada(pTabla->GetFullID());
        pChart->SetNombre(pTabla->GetNombre());
    }
    // Without a selection the row is -1, which becomes 0, the first kind in the gallery.
    const auto eTipo = EMITipoSerie(qMax(GetTipoSerie(), 0));
    SetModoLeyendaChart(pChart, eTipo == EMITipoSerie::Tartas ? EMIModoLeyendaChart::Interactiva : EMIModoLeyendaChart::Oculta);
    if (eTipo == EMITipoSerie::Tartas)
        SetPosicionLeyendaChart(pChart, EMIPosicionLeyendaChart::Derecha);

    VCMapObjeto *pSerie = pChart->NewObjeto(EMITipoMapObjeto::Serie);
    const VCFormula categoria(GetIdCampoCategoria()), valor(GetIdCampoValor());
    SetTipoSerie(pSerie, eTipo);
    SetCategoriaSerie(pSerie, categoria);
    SetValorSerie(pSerie, valor);
    // If the category field links to a table that has a field NAME, that field supplies the
    // category's text: a category formula F gets the text F.NAME.
    VCMapObjeto const *pMaestra = campoPropio(categoria) ? FilasSelector::TablaTrasEnlace(campoPropio(categoria)) : nullptr;
    if (pMaestra && pMaestra->GetObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NAME")))
        SetTextoCategoriaSerie(pSerie, VCFormula(categoria.GetFormula() + QLatin1String(".NAME")));
    // The series takes the name of the value field only if that field belongs to the chosen table
    // itself.
    if (VCMapObjeto const *pCampo = campoPropio(valor))
        pSerie->SetNombre(pCampo->GetNombre());
    return pChart;
}
