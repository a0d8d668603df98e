/*
 * Lets the user pick one value from a list of texts, shown in a combo box or a list widget as
 * chosen at construction. SetEnumList() fills the widget that exists and stores each value as data
 * beside its text; accepting copies the chosen value to m_elegido. Fill the dialog before showing
 * it.
 */
#include "vcdlgenumselect.h"
#include "model/values/vcenumlist.h"
#include "shell/vcapplication.h"
#include "shell/windows/vcheaderbox.h"
#include <QComboBox>
#include <QLabel>
#include <QListWidget>
#include <QVBoxLayout>

VCDlgEnumSelect::VCDlgEnumSelect(QWidget *pParent, QString const &szTitulo, QString const &szEtiqueta, EMITipoMapObjeto eTipo,
                                 bool bCombo)
    : VCDialog(szTitulo, pParent, QStringLiteral("DlgEnumSelect"), Qt::Dialog | Qt::WindowTitleHint)
{
    AseguraMainLayout();
    if (eTipo != EMITipoMapObjeto::Ninguno)
        AddCabecera(szTitulo);
    auto *pLayout = new QVBoxLayout;
    pLayout->setSpacing(5);
    pLayout->setContentsMargins(10, 10, 10, 5);
    if (!szEtiqueta.isEmpty())
        pLayout->addWidget(new QLabel(szEtiqueta));
    if (bCombo) {
        m_pCombo = new QComboBox;
        pLayout->addWidget(m_pCombo);
    } else {
        m_pLista = new QListWidget;
        connect(m_pLista, &QListWidget::itemActivated, this, &VCDlgEnumSelect::OnSeleccionEnum);
        pLayout->addWidget(m_pLista);
    }
    pLayout->addStretch(1);
    m_pMainLayout->addLayout(pLayout);
    AddBotonesAceptarCancelar();
    // Measured once all the widgets are in place. A hint 200 wide gives a fixed width of 300.
    setFixedSize(sizeHint().width() * 3 / 2, sizeHint().height());
}

void VCDlgEnumSelect::AddCabecera(QString const &szTitulo)
{
    // Without an application object, or with no valid colour from it, the banner uses the
    // palette's highlight colour.
    const QColor color = GetApplication() ? GetApplication()->GetColorApp(VCApplication::eColorNinguno) : QColor();
    SetHeaderBox(new VCHeaderBox(Qt::white, color.isValid() ? color : palette().color(QPalette::Highlight), szTitulo, 1.6));
}

void VCDlgEnumSelect::SetEnumList(VCEnumList const &lista)
{
    m_elegido.clear();
    if (m_pCombo) {
        m_pCombo->clear();
        // If there are fewer values than texts, value(n) gives a default value where at(n) would
        // run past the end.
        for (int n = 0; n < lista.m_aszTextos.size(); n++)
            m_pCombo->addItem(lista.m_aszTextos.at(n), lista.m_aValores.value(n));
        return;
    }
    m_pLista->clear();
    for (int n = 0; n < lista.m_aszTextos.size(); n++)
        (new QListWidgetItem(lista.m_aszTextos.at(n), m_pLista))->setData(Qt::UserRole, lista.m_aValores.value(n));
    m_pLista->setCurrentRow(0);
}

void VCDlgEnumSelect::accept()
{
    // With nothing to choose, accepting counts as cancelling, and m_elegido stays as it was.
    if (m_pCombo ? m_pCombo->count() == 0 : !m_pLista->currentItem()) {
        reject();
        return;
    }
    m_elegido = m_pCombo ? m_pCombo->currentData() : m_pLista->currentItem()->data(Qt::UserRole);
    QDialog::accept();
}

void VCDlgEnumSelect::OnSeleccionEnum(QListWidgetItem *pItem)
{
    // Activating an entry that has a null value does nothing, and the dialog stays open.
    if (!pItem || pItem->data(Qt::UserRole).isNull())
        return;
    m_elegido = pItem->data(Qt::UserRole);
    QDialog::accept();
}
