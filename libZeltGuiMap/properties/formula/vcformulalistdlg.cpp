/*
 * Shows formulas in a table with two columns and returns them when the dialog is accepted. A
 * derived constructor calls CreaTabla() with its delegate and then AddFila() for each row. The
 * hint with which the delegate closes an editor decides in onCloseEditor() whether the dialog
 * ends. On accept(), LeeFilas() reads the rows, and each dialog puts them into its own result
 * list.
 */
#include "vcformulalistdlg.h"
#include "model/values/vcenumlist.h"
#include "vcformuladelegate.h"
#include <QBoxLayout>
#include <QFocusEvent>
#include <QHeaderView>
#include <QPushButton>
#include <QTableWidget>
#include <QTimer>

VCTablaFormulasDlg::VCTablaFormulasDlg(QString const &szTitulo, QString const &szSettings, QWidget *pParent)
    : VCDialog(szTitulo, pParent, szSettings), m_pTabla(new QTableWidget(0, 2))
{
    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pTabla);
    m_pMainLayout->addSpacing(3);
    AddBotonesAceptarCancelar();
    m_pBotonCancelar->installEventFilter(this);
    resize(480, sizeHint().height());
}

void VCTablaFormulasDlg::CreaTabla(QString const &szPrimeraColumna, QAbstractItemDelegate *pDelegate)
{
    m_pTabla->setHorizontalHeaderLabels({szPrimeraColumna, tr("Fórmula")});
    m_pTabla->setColumnWidth(0, 160);
    m_pTabla->horizontalHeader()->setStretchLastSection(true);
    m_pTabla->horizontalHeader()->setSectionsClickable(false);
    m_pTabla->verticalHeader()->hide();
    // Tab and mouse clicks give the focus to the editors, not to the table. eventFilter() leads
    // Tab from the Cancel button back to the first row.
    m_pTabla->setFocusPolicy(Qt::NoFocus);
    m_pTabla->setEditTriggers(QAbstractItemView::AllEditTriggers);
    // setItemDelegate() doesn't take ownership, so the callers pass a delegate that has the dialog
    // as its parent.
    m_pTabla->setItemDelegate(pDelegate);
    connect(pDelegate, &QAbstractItemDelegate::closeEditor, this, &VCTablaFormulasDlg::onCloseEditor);
}

void VCTablaFormulasDlg::AddFila(QString const &szTexto, bool bTextoEditable, VCFormula const &formula)
{
    const Qt::ItemFlags editable = Qt::ItemIsSelectable | Qt::ItemIsEditable | Qt::ItemIsEnabled;
    auto *pTexto = new QTableWidgetItem(szTexto);
    // A cell without flags is disabled, so no editor opens in it.
    pTexto->setFlags(bTextoEditable ? editable : Qt::NoItemFlags);
    pTexto->setForeground(palette().text());                 // a name can't be edited, but shouldn't look disabled
    auto *pFormula = new QTableWidgetItem(VCFormulaDelegate::GetTextoCelda(formula));
    pFormula->setData(Qt::UserRole, formula.GetFormula());
    pFormula->setFlags(editable);
    const int nFila = m_pTabla->rowCount();
    m_pTabla->insertRow(nFila);
    m_pTabla->setItem(nFila, 0, pTexto);
    m_pTabla->setItem(nFila, 1, pFormula);
}

QList<QPair<QString, VCFormula>> VCTablaFormulasDlg::LeeFilas()
{
    m_pTabla->setCurrentIndex(QModelIndex());
    QList<QPair<QString, VCFormula>> filas;
    // The formula is read from Qt::UserRole, because the text of the cell has lost its line
    // breaks.
    for (int n = 0; n < m_pTabla->rowCount(); n++)
        filas.append({m_pTabla->item(n, 0)->text(), VCFormula(m_pTabla->item(n, 1)->data(Qt::UserRole).toString())});
    return filas;
}

void VCTablaFormulasDlg::editFirst()
{
    // Without rows item(0, 0) would be null below.
    if (m_pTabla->rowCount() == 0)
        return;
    m_pTabla->setCurrentIndex(QModelIndex());                // a cell opens its editor when it becomes current
    // Editing starts in column 0 if its text can be changed. A fixed name leads to the formula in
    // column 1.
    m_pTabla->setCurrentCell(0, m_pTabla->item(0, 0)->flags().testFlag(Qt::ItemIsEditable) ? 0 : 1);
}

void VCTablaFormulasDlg::onCloseEditor(QWidget *, QAbstractItemDelegate::EndEditHint hint)
{
    // Return in an editor gives SubmitModelCache, and Escape gives RevertModelCache. Tab and a
    // loss of focus give other hints and leave the dialog open. VCFormulaIdentificadorListDelegate
    // handles Return itself, so there it only commits.
    if (hint == QAbstractItemDelegate::SubmitModelCache)
        accept();
    else if (hint == QAbstractItemDelegate::RevertModelCache)
        reject();
}

void VCTablaFormulasDlg::showEvent(QShowEvent *pEvent)
{
    VCDialog::showEvent(pEvent);
    QTimer::singleShot(0, this, &VCTablaFormulasDlg::editFirst);     // after the dialog has set its own focus
}

bool VCTablaFormulasDlg::eventFilter(QObject *pObjeto, QEvent *pEvent)
{
    // Shift+Tab has another reason and isn't caught. The timer lets the change of focus finish
    // before the first editor opens.
    if (pObjeto == m_pBotonCancelar && pEvent->type() == QEvent::FocusOut
        && static_cast<QFocusEvent *>(pEvent)->reason() == Qt::TabFocusReason)
        QTimer::singleShot(0, this, &VCTablaFormulasDlg::editFirst);
    return VCDialog::eventFilter(pObjeto, pEvent);
}

// --- By name -----------------------------------------------------------------------------------------------------------

VCFormulaListDlg::VCFormulaListDlg(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, QStringList const *paszNombres,
                                   QList<VCFormula> const &formulas, QString const &szTitulo, QWidget *pParent)
    : VCTablaFormulasDlg(szTitulo, QString(), pParent)
{
    CreaTabla(QString(), new VCFormulaDelegate(pMapObjeto, pMapTabla, this));
    // value() gives an empty formula for a name beyond the end of the list.
    for (int n = 0; n < paszNombres->size(); n++)
        AddFila(paszNombres->at(n), false, formulas.value(n));
}

void VCFormulaListDlg::accept()
{
    m_aFormulas.clear();
    for (auto const &fila : LeeFilas())
        m_aFormulas.append(fila.second);
    // A formula belongs to its name by position, so an empty one in the middle must stay: A,
    // empty, B, empty becomes A, empty, B.
    while (!m_aFormulas.isEmpty() && m_aFormulas.last().IsEmpty())
        m_aFormulas.removeLast();
    QDialog::accept();
}

// --- By identifier -----------------------------------------------------------------------------------------------------

VCFormulaIdentificadorListDlg::VCFormulaIdentificadorListDlg(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla,
                                                             VCEnumList const &candidatos,
                                                             QList<QPair<VCIdentificadorPrimario, VCFormula>> const &pares,
                                                             QString const &szTitulo, QWidget *pParent)
    : VCTablaFormulasDlg(szTitulo, QStringLiteral("DlgFormulaIdentificadorList"), pParent)
{
    CreaTabla(tr("Identificador"), new VCFormulaIdentificadorListDelegate(pMapObjeto, pMapTabla, candidatos.m_aValores, this));
    // An identifier can be chosen in one row only, so there are as many rows as candidates. With 5
    // candidates and 2 pairs, the last 3 rows are empty. Pairs beyond the number of candidates get
    // no row.
    for (int n = 0; n < candidatos.m_aValores.size(); n++)
        AddFila(pares.value(n).first.GetTexto(), true, pares.value(n).second);
    LoadSettings();
}

void VCFormulaIdentificadorListDlg::accept()
{
    m_aPares.clear();
    for (auto const &[szID, formula] : LeeFilas()) {
        if (!szID.isEmpty() && !formula.IsEmpty())
            m_aPares.append({VCIdentificadorPrimario(szID), formula});
    }
    QDialog::accept();
}
