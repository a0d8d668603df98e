#include "vccookiedlg.h"
#include "shell/itemviews/vctableview.h"
#include "vccookiemodel.h"
#include <QBoxLayout>
#include <QCompleter>
#include <QFormLayout>
#include <QGroupBox>
#include <QHeaderView>
#include <QLineEdit>
#include <QPushButton>
#include <QSortFilterProxyModel>

VCCookieTablaDlg::VCCookieTablaDlg(QString const &szTitulo, QWidget *pParent)
    : QDialog(pParent, Qt::Sheet), m_pTabla(new VCTableView), m_pBorrarUna(new QPushButton(tr("Borrar la seleccionada"))),
      m_pBorrarTodas(new QPushButton(tr("Borrar todas")))
{
    setWindowTitle(szTitulo);
    m_pTabla->verticalHeader()->hide();
    m_pTabla->horizontalHeader()->setStretchLastSection(true);
    m_pTabla->horizontalHeader()->setHighlightSections(false);
    m_pTabla->setSelectionBehavior(QAbstractItemView::SelectRows);
    m_pTabla->setSelectionMode(QAbstractItemView::SingleSelection);
    m_pTabla->setTabKeyNavigation(false);
    connect(m_pBorrarUna, &QPushButton::clicked, this, &VCCookieTablaDlg::onDelSelect);
    connect(m_pBorrarTodas, &QPushButton::clicked, this, &VCCookieTablaDlg::onDelAll);
}

void VCCookieTablaDlg::SetModel(QAbstractItemModel *pModel)
{
    m_pTabla->setModel(pModel);
    m_pTabla->setColumnWidth(0, 180);
    connect(m_pTabla->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCCookieTablaDlg::onModelChanged);
    connect(pModel, &QAbstractItemModel::modelReset, this, &VCCookieTablaDlg::onModelChanged);
    connect(pModel, &QAbstractItemModel::rowsInserted, this, &VCCookieTablaDlg::onModelChanged);
    connect(pModel, &QAbstractItemModel::rowsRemoved, this, &VCCookieTablaDlg::onModelChanged);
    onModelChanged();
}

QBoxLayout *VCCookieTablaDlg::CreaFilaBorrar() const
{
    auto *pFila = new QHBoxLayout;
    pFila->addWidget(m_pBorrarUna);
    pFila->addWidget(m_pBorrarTodas);
    pFila->addStretch();
    return pFila;
}

QPushButton *VCCookieTablaDlg::CreaBotonSalir()
{
    auto *pSalir = new QPushButton(tr("Salir"), this);
    pSalir->setDefault(true);
    connect(pSalir, &QPushButton::clicked, this, &QDialog::accept);
    return pSalir;
}

void VCCookieTablaDlg::onModelChanged()
{
    m_pBorrarUna->setEnabled(m_pTabla->currentIndex().isValid());
    m_pBorrarTodas->setEnabled(m_pTabla->model()->rowCount() > 0);
}

void VCCookieTablaDlg::onDelSelect()
{
    const int nFila = m_pTabla->currentIndex().row();
    m_pTabla->model()->removeRow(nFila);
    m_pTabla->selectRow(qMin(nFila, m_pTabla->model()->rowCount() - 1));
}

void VCCookieTablaDlg::onDelAll()
{
    m_pTabla->model()->removeRows(0, m_pTabla->model()->rowCount());
}

// --- Cookies -----------------------------------------------------------------------------------------------------------

VCCookieDlg::VCCookieDlg(VCNetworkCookieJar *pJar, QWidget *pParent) : VCCookieTablaDlg(tr("Cookies"), pParent)
{
    SetModel(new VCCookieModel(pJar, this));
    m_pTabla->resizeColumnToContents(3);
    m_pTabla->setColumnWidth(4, 130);
    QBoxLayout *pBotones = CreaFilaBorrar();
    pBotones->addWidget(CreaBotonSalir());
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(m_pTabla);
    pLayout->addLayout(pBotones);
    resize(sizeHint().width() * 5 / 2, sizeHint().height() * 3 / 2);
}

// --- Exceptions --------------------------------------------------------------------------------------------------------

VCCookieExceptionsDlg::VCCookieExceptionsDlg(VCNetworkCookieJar *pJar, QWidget *pParent)
    : VCCookieTablaDlg(tr("Excepciones de Cookies"), pParent), m_pModel(new VCCookieExceptionsModel(pJar, this))
{
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(CreaGrupoNueva(pJar));
    pLayout->addWidget(CreaGrupoExcepciones());
    pLayout->addWidget(CreaBotonSalir(), 0, Qt::AlignRight);
    resize(sizeHint().width() * 5 / 4, sizeHint().height());
}

QGroupBox *VCCookieExceptionsDlg::CreaGrupoNueva(VCNetworkCookieJar *pJar)
{
    auto *pDominio = new QLineEdit;
    pDominio->setCompleter(new QCompleter(new VCCookieModel(pJar, this), pDominio));
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch();
    const auto addBoton = [&](QString const &szTexto, VCCookieExceptionsModel::EEstado eEstado) {
        auto *pBoton = new QPushButton(szTexto);
        pBoton->setEnabled(false);
        pBotones->addWidget(pBoton);
        connect(pDominio, &QLineEdit::textChanged, pBoton, [pBoton](QString const &szText) { pBoton->setEnabled(!szText.trimmed().isEmpty()); });
        connect(pBoton, &QPushButton::clicked, this,
                [this, eEstado, pDominio] { m_pModel->Add(eEstado, pDominio->text().trimmed()); });
    };
    addBoton(tr("Bloquear"), VCCookieExceptionsModel::eBloqueada);
    addBoton(tr("Permitir en esta sesión"), VCCookieExceptionsModel::ePermitidaEnSesion);
    addBoton(tr("Permitir"), VCCookieExceptionsModel::ePermitida);

    auto *pGrupo = new QGroupBox(tr("Nueva excepción"));
    auto *pLayout = new QFormLayout(pGrupo);
    pLayout->addRow(tr("Dominio:"), pDominio);
    pLayout->addRow(pBotones);
    return pGrupo;
}

QGroupBox *VCCookieExceptionsDlg::CreaGrupoExcepciones()
{
    auto *pProxy = new QSortFilterProxyModel(this);
    pProxy->setSourceModel(m_pModel);
    SetModel(pProxy);
    m_pTabla->setAlternatingRowColors(true);
    m_pTabla->setTextElideMode(Qt::ElideMiddle);
    m_pTabla->setShowGrid(false);
    m_pTabla->sortByColumn(0, Qt::AscendingOrder);
    m_pTabla->setSortingEnabled(true);
    auto *pFiltro = new QLineEdit;
    pFiltro->setPlaceholderText(tr("Buscar"));
    connect(pFiltro, &QLineEdit::textChanged, pProxy, &QSortFilterProxyModel::setFilterFixedString);

    auto *pGrupo = new QGroupBox(tr("Excepciones"));
    auto *pLayout = new QVBoxLayout(pGrupo);
    pLayout->addWidget(pFiltro);
    pLayout->addWidget(m_pTabla);
    pLayout->addLayout(CreaFilaBorrar());
    return pGrupo;
}
