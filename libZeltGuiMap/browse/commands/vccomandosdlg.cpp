/*
 * Lets the user pick the command of an instruction from a tree that a text field narrows, and
 * hands the pick back to a combo box. The text decides the shape of the model: groups while it is
 * empty, one list as soon as it holds something. A proxy sorts and filters the rows between model
 * and view. Each change of text or current row ends in OnChangeSelection(), which enables OK by
 * the same test that accept() repeats.
 */
#include "vccomandosdlg.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "vccomandosmodel.h"
#include <QBoxLayout>
#include <QComboBox>
#include <QKeyEvent>
#include <QLabel>
#include <QLineEdit>
#include <QSortFilterProxyModel>

VCComandosDlg::VCComandosDlg(VCMapObjeto *pInstruccion, QWidget *pParent)
    : VCDialog(tr("Selección de comando de instrucción"), pParent, QStringLiteral("ComandosDlg"))
    , m_pModel(new VCComandosModel(pInstruccion, this))
    , m_pProxy(new QSortFilterProxyModel(this))
    , m_pTreeView(new VCTreeView)
    , m_pFiltro(new QLineEdit)
{
    m_pProxy->setSourceModel(m_pModel);
    m_pProxy->setSortLocaleAware(true);
    m_pProxy->sort(0);
    m_pTreeView->setModel(m_pProxy);
    m_pTreeView->setUniformRowHeights(true);
    m_pFiltro->installEventFilter(this);

    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pTreeView);
    AddBotonesAceptarCancelar();
    m_pLayoutBotones->insertWidget(0, m_pFiltro, 100);
    m_pLayoutBotones->insertWidget(0, new QLabel(tr("Filtro:")));
    connect(m_pFiltro, &QLineEdit::textChanged, this, &VCComandosDlg::OnFiltrar);
    // setModel() gives the view a new selection model, so this connection has to come after it.
    // Another setModel() later would leave the dialog listening to the old one.
    connect(m_pTreeView->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCComandosDlg::OnChangeSelection);
    connect(m_pTreeView, &QAbstractItemView::activated, this, &VCComandosDlg::accept);
    resize(sizeHint().width() * 5 / 4, sizeHint().height() * 6 / 4);
    LoadSettings();
    OnChangeSelection();
    m_pFiltro->setFocus();                               // eventFilter() passes its arrow keys on to the tree
}

void VCComandosDlg::SetCurrentCmd(int nComando)
{
    // A command that isn't in the model, or that the filter hides, maps to an invalid index, and
    // the current row then stays as it is.
    const QModelIndex index = m_pProxy->mapFromSource(m_pModel->GetIndexComando(nComando));
    if (!index.isValid())
        return;
    m_pTreeView->scrollTo(index);
    m_pTreeView->selectionModel()->setCurrentIndex(index, QItemSelectionModel::ClearAndSelect);
}

int VCComandosDlg::GetCmdSelected() const
{
    return m_pTreeView->currentIndex().data(Qt::EditRole).toInt();
}

bool VCComandosDlg::HayComandoElegido() const
{
    const QModelIndex actual = m_pTreeView->currentIndex();
    // Command numbers start at 0, so the number can't tell whether a command is current. The model
    // returns no EditRole for a group, which makes isValid() the test.
    return actual.data(Qt::EditRole).isValid() && actual.flags().testFlag(Qt::ItemIsEnabled);
}

void VCComandosDlg::OnChangeSelection()
{
    setEnabledBotonOK(HayComandoElegido());
}

void VCComandosDlg::accept()
{
    // The tree's activated() signal comes here without passing the OK button, so a group or a
    // disabled command must be turned away again.
    if (HayComandoElegido())
        VCDialog::accept();
}

void VCComandosDlg::showEvent(QShowEvent *pEvento)
{
    VCDialog::showEvent(pEvento);
    // SetCurrentCmd() may have scrolled before the dialog was laid out, so the current row is
    // brought into view again.
    m_pTreeView->scrollTo(m_pTreeView->currentIndex());
}

static QString PatronSinAcentos(QString const &szTexto)
{
    // Escaping comes first, as it would otherwise neutralise the brackets added below. Each plain
    // vowel then becomes a class of its variants: "de" gives "d[eéèëêEÉÈËÊ]". No class holds
    // another plain vowel of the list, so later rounds don't touch earlier classes.
    QString szPatron = QRegExp::escape(szTexto.toLower());
    for (char const *pszVocales : {"aáàäâ", "eéèëê", "iíìïî", "oóòöô", "uúùüû"}) {
        const QString szVocales = QString::fromUtf8(pszVocales);
        szPatron.replace(szVocales.front(), QLatin1Char('[') + szVocales + szVocales.toUpper() + QLatin1Char(']'));
    }
    return szPatron;
}

void VCComandosDlg::OnFiltrar()
{
    // Read before SetModo(), because the model reset clears the current index.
    const int nComando = GetCmdSelected();
    const int nModo = m_pFiltro->text().isEmpty() ? VCComandosModel::eArbol : VCComandosModel::eLista;
    if (nModo != m_pModel->GetModo())
        m_pModel->SetModo(nModo);
    m_pProxy->setFilterRegExp(QRegExp(PatronSinAcentos(m_pFiltro->text()), Qt::CaseInsensitive));
    m_pTreeView->setRootIsDecorated(nModo == VCComandosModel::eArbol);
    if (nModo == VCComandosModel::eArbol) {
        SetCurrentCmd(nComando);
    } else {
        // The first allowed command that begins with the text, or else the first one that contains it.
        QModelIndex elegida;
        for (int n = 0; n < m_pProxy->rowCount(); n++) {
            const QModelIndex fila = m_pProxy->index(n, 0);
            const bool bEmpieza = m_pProxy->filterRegExp().indexIn(fila.data().toString()) == 0;
            // With "sal" typed and the rows "Asaltar", "Resaltar" and "Saltar", the first is
            // taken, the second is skipped because there is a candidate already, and the third
            // replaces it and ends the loop.
            if (!fila.flags().testFlag(Qt::ItemIsEnabled) || (elegida.isValid() && !bEmpieza))
                continue;
            elegida = fila;
            if (bEmpieza)
                break;
        }
        // If no row qualifies, the invalid index leaves the view without a current row.
        m_pTreeView->setCurrentIndex(elegida);
    }
    // A model reset clears the current index without emitting currentChanged(), so the button is
    // updated here in any case.
    OnChangeSelection();
}

bool VCComandosDlg::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto != m_pFiltro || pEvento->type() != QEvent::KeyPress)
        return VCDialog::eventFilter(pObjeto, pEvento);
    const int nTecla = static_cast<QKeyEvent *>(pEvento)->key();
    if (nTecla == Qt::Key_Up || nTecla == Qt::Key_Down || nTecla == Qt::Key_PageUp || nTecla == Qt::Key_PageDown) {
        QKeyEvent tecla(QEvent::KeyPress, nTecla, Qt::NoModifier);
        // The cast is needed because event() is public in QObject but protected in the view.
        static_cast<QObject *>(m_pTreeView)->event(&tecla);          // not sendEvent(): ignored keys would reach the dialog
        return true;
    }
    // In an empty field these keys have no cursor to move, so they collapse or expand the current
    // group. With text they only edit.
    if ((nTecla == Qt::Key_Left || nTecla == Qt::Key_Right) && m_pFiltro->text().isEmpty())
        m_pTreeView->setExpanded(m_pTreeView->currentIndex(), nTecla == Qt::Key_Right);
    return false;
}

VCEditBrowserComandos::VCEditBrowserComandos(QWidget *pParent) : VAbstractBrowser(pParent)
{
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_arrow_down));
}

void VCEditBrowserComandos::onPressBrowser()
{
    auto *pCombo = qobject_cast<QComboBox *>(GetWidget());
    if (!pCombo)
        return;
    VCComandosDlg dlg(m_pInstruccion, this);
    dlg.SetCurrentCmd(pCombo->currentData().toInt());
    PosicionaVentanaRespectoPadre(&dlg);
    // Cancelling and choosing a command that the combo box lacks both give -1, and the combo box
    // is left alone.
    const int nFila = dlg.exec() == QDialog::Accepted ? pCombo->findData(dlg.GetCmdSelected()) : -1;
    if (nFila < 0)
        return;
    pCombo->setCurrentIndex(nFila);
    // Emitted even if the row is the one that was already current, unlike the combo box's own
    // currentIndexChanged().
    emit ComandoActivated(nFila);
}
