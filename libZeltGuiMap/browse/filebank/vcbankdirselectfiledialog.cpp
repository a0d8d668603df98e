/*
 * Shows the banks of a box and of the boxes it inherits from in one tree and lets the user choose
 * an item. Activating a file and accepting the dialog both lead to Elige(), which stores the item
 * and the macro setting and closes the dialog. The getters work from these stored values, so call
 * them after the dialog was accepted, while the bank's items still exist.
 */
#include "vcbankdirselectfiledialog.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "vcbankdirmodel.h"
#include "vcbankdirtreewidget.h"
#include <QBoxLayout>
#include <QCheckBox>

VCBankDirSelectFileDialog::VCBankDirSelectFileDialog(VCMapCaja const *pCaja, bool, QWidget *pParent)
    : VCDialog(tr("Scripts"), pParent, QStringLiteral("DlgBankDirSelectFile"), Qt::Dialog | Qt::WindowTitleHint), m_pCaja(pCaja),
      m_pModel(new VCBankDirModel(this)), m_pTree(new VCBankDirTreeWidget(m_pModel)),
      m_pAplicarMacros(new QCheckBox(tr("Aplicar macros")))
{
    QList<VCBankDir const *> bancos;
    for (VCMapCaja const *pVista : FilasSelector::CajaYHeredadas(pCaja))
        bancos.append(&pVista->m_bankDir);
    m_pModel->setBankDir(bancos);
    connect(m_pTree, &QAbstractItemView::activated, this, &VCBankDirSelectFileDialog::onItemActivated);
    m_pAplicarMacros->setChecked(true);

    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pTree);
    AddBotonesAceptarCancelar();
    m_pLayoutBotones->insertWidget(0, m_pAplicarMacros);
    resize(520, 400);
    LoadSettings();
    setFocusProxy(m_pTree);
    m_pTree->setFocus();
}

void VCBankDirSelectFileDialog::SelectItemByPath(QString const &szPath)
{
    // Macros are resolved first, so a path from GetPathItemSelect() can be passed back in. If the
    // item is gone, the last part of its path that exists is selected.
    QString szResuelto = szPath;
    m_pCaja->ResolverMacrosJavaScript_Path(szResuelto);
    const QModelIndex index = m_pModel->GetIndexByPath(szResuelto);
    m_pTree->scrollTo(index);
    m_pTree->setCurrentIndex(index);
}

void VCBankDirSelectFileDialog::accept()
{
    if (m_bSeleccionarCarpetas && m_pTree->currentIndex().isValid())
        Elige(m_pTree->currentIndex());
    else
        onItemActivated(m_pTree->currentIndex());
}

void VCBankDirSelectFileDialog::onItemActivated(QModelIndex const &index)
{
    if (m_pModel->getTipoNodo(index) == VCBankDirModel::eNodoFichero)
        Elige(index);
}

void VCBankDirSelectFileDialog::Elige(QModelIndex const &index)
{
    m_pItemSelect = m_pModel->getBankItem(index);
    m_bAplicarMacros = m_pAplicarMacros->isChecked();
    // Calls the base version, because the override above would lead back here without end.
    QDialog::accept();
}

QString VCBankDirSelectFileDialog::GetPathItemSelect() const
{
    QString szPath = m_pItemSelect ? m_pItemSelect->GetFullPath() : QString();
    if (m_bAplicarMacros)
        m_pCaja->PonerMacrosJavaScript_Path(szPath);
    return szPath;
}

QString VCBankDirSelectFileDialog::GetDescripcionProjectItemSelect() const
{
    VCMapCaja const *pCaja = m_pItemSelect ? GetEstibador()->GetCaja(m_pItemSelect->GetItemRaiz()->m_szNombre) : nullptr;
    // With macros ticked, an item of the dialog's own box A gives an empty name and one of an
    // inherited box B gives "B". Unticked, A's item gives "A".
    return !pCaja || (m_bAplicarMacros && pCaja == m_pCaja) ? QString() : pCaja->m_szNombre;
}
