/*
 * Lets the reader compare how the current style draws Qt's standard widgets. CreaColumna builds
 * the same column twice, once enabled and once disabled, and CreaPaginaEstilo puts both beside a
 * tab widget with a filled table. The values are fixed samples, and nothing here reacts to input
 * beyond what the widgets do by themselves.
 */
#include "galeria.h"
#include <QCheckBox>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QDoubleSpinBox>
#include <QGroupBox>
#include <QHBoxLayout>
#include <QLabel>
#include <QLineEdit>
#include <QProgressBar>
#include <QPushButton>
#include <QRadioButton>
#include <QSlider>
#include <QTabWidget>
#include <QTableWidget>
#include <QToolButton>

// Qt's own widgets, enabled and disabled, as the style shows them.
static QWidget *CreaColumna(bool bActiva)
{
    auto *pGrupo = new QGroupBox(bActiva ? Texto("Activos") : Texto("Desactivados"));
    auto *pLayout = new QVBoxLayout(pGrupo);
    pLayout->addWidget(new QLineEdit(Texto("Texto de una línea")));
    // Left empty, since the placeholder shows only while there is no text.
    auto *pVacio = new QLineEdit;
    pVacio->setPlaceholderText(Texto("Escriba un nombre"));
    pLayout->addWidget(pVacio);
    auto *pCombo = new QComboBox;
    pCombo->addItems({Texto("Clientes"), Texto("Proveedores"), Texto("Artículos")});
    pLayout->addWidget(pCombo);
    auto *pNumero = new QDoubleSpinBox;
    // Must precede setValue: a QDoubleSpinBox stops at 99.99 by default and would cut 12345.5 down
    // to that.
    pNumero->setRange(0, 1e6);
    pNumero->setValue(12345.5);
    pLayout->addWidget(pNumero);
    auto *pCheck = new QCheckBox(Texto("Enviar copia"));
    pCheck->setChecked(true);
    pLayout->addWidget(pCheck);
    // Radio buttons with the same parent exclude each other, so choosing the second one clears
    // this one without a QButtonGroup.
    auto *pRadio = new QRadioButton(Texto("Al contado"));
    pRadio->setChecked(true);
    pLayout->addWidget(pRadio);
    pLayout->addWidget(new QRadioButton(Texto("A plazos")));
    auto *pSlider = new QSlider(Qt::Horizontal);
    pSlider->setValue(40);
    pLayout->addWidget(pSlider);
    auto *pBarra = new QProgressBar;
    pBarra->setValue(65);
    pLayout->addWidget(pBarra);
    auto *pHerramientas = new QHBoxLayout;
    for (char const *pszIcono : {"tg_guardar", "tg_deshacer", "tg_rehacer", "tg_buscar", "mo_tabla", "mo_formulario", "mo_proceso"}) {
        auto *pBoton = new QToolButton;
        pBoton->setIcon(QIcon(QString(":/Resources/%1.png").arg(pszIcono)));
        // The button's frame then appears only under the mouse, as in a toolbar.
        pBoton->setAutoRaise(true);
        pHerramientas->addWidget(pBoton);
    }
    pHerramientas->addStretch();
    // The tool buttons have no parent until this call, which makes them children of the group box.
    pLayout->addLayout(pHerramientas);
    pLayout->addWidget(new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    pLayout->addStretch();
    // Qt disables children along with their parent, so this one call covers the whole column.
    pGrupo->setEnabled(bActiva);
    return pGrupo;
}

static QWidget *CreaPaginaEstilo()
{
    auto *pPagina = new QWidget;
    auto *pLayout = new QHBoxLayout(pPagina);
    pLayout->addWidget(CreaColumna(true));
    pLayout->addWidget(CreaColumna(false));
    auto *pTabla = new QTableWidget(12, 3);
    pTabla->setHorizontalHeaderLabels({Texto("Código"), Texto("Nombre"), Texto("Saldo")});
    pTabla->setAlternatingRowColors(true);
    pTabla->setSelectionBehavior(QAbstractItemView::SelectRows);
    // Row i = 2 gets code 1003, "Cliente 3" and 1234.5 * 3 = 3703.5, written with two decimals in
    // the default locale. The table takes ownership of the items.
    for (int i = 0; i < pTabla->rowCount(); i++) {
        pTabla->setItem(i, 0, new QTableWidgetItem(QString::number(1001 + i)));
        pTabla->setItem(i, 1, new QTableWidgetItem(Texto("Cliente %1").arg(i + 1)));
        auto *pSaldo = new QTableWidgetItem(QLocale().toString(1234.5 * (i + 1), 'f', 2));
        pSaldo->setTextAlignment(Qt::AlignRight | Qt::AlignVCenter);
        pTabla->setItem(i, 2, pSaldo);
    }
    // Leaves a row selected so that the page also shows the selection colours.
    pTabla->selectRow(2);
    auto *pTabs = new QTabWidget;
    pTabs->addTab(pTabla, Texto("Saldos"));
    pTabs->addTab(new QWidget, Texto("Vencimientos"));
    // Only the tabs have a stretch factor, so they take the spare width and the two columns keep
    // their natural size.
    pLayout->addWidget(pTabs, 1);
    return pPagina;
}

static const VCPaginaGaleria paginaEstilo(1, QT_TRANSLATE_NOOP("Galeria", "Estilo"), CreaPaginaEstilo);
