#pragma once
#include <QObject>
#include <QVariant>

class QDataWidgetMapper;
class VCVERadizoDesigner;

// Adapts one of the designer's dialogs, which owns this object. It finds the widgets by
// their names and ignores missing ones.
class VCVERadizoDlgModificador : public QObject
{
    Q_OBJECT
public:
    VCVERadizoDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo);

    int GetSourceTypeComboValue(QString const &szCombo) const;         // VERadizoItem::SourceType; -1: no such combo box

protected:
    // Writes into the cell of the current row that the widget is mapped to. For the dialog, this is a change by the user.
    void EscribeEnMapper(QDataWidgetMapper *pMapper, QString const &szWidget, QVariant const &valor) const;

    VCVERadizoDesigner *const m_pDesigner;
    QWidget *const m_pDialogo;
};
