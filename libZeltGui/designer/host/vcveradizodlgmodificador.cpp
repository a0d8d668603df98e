/*
 * Base for the dialog modifiers: reads a combo box by name and writes values through a mapper into
 * its model.
 */
#include "vcveradizodlgmodificador.h"
#include <QComboBox>
#include <QDataWidgetMapper>

VCVERadizoDlgModificador::VCVERadizoDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo)
    : QObject(pDialogo), m_pDesigner(pDesigner), m_pDialogo(pDialogo)
{
}

int VCVERadizoDlgModificador::GetSourceTypeComboValue(QString const &szCombo) const
{
    const auto *pCombo = m_pDialogo->findChild<QComboBox *>(szCombo);
    return pCombo ? pCombo->currentIndex() : -1;
}

void VCVERadizoDlgModificador::EscribeEnMapper(QDataWidgetMapper *pMapper, QString const &szWidget, QVariant const &valor) const
{
    QAbstractItemModel *pModelo = pMapper ? pMapper->model() : nullptr;
    if (!pModelo)
        return;
    // For a widget that is missing or not mapped, the section is -1. The index is then invalid and
    // names no cell.
    const int nColumna = pMapper->mappedSection(m_pDialogo->findChild<QWidget *>(szWidget));
    pModelo->setData(pModelo->index(pMapper->currentIndex(), nColumna), valor, Qt::DisplayRole);
}
