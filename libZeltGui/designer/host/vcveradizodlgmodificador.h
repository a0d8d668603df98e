#pragma once
#include <QObject>
#include <QVariant>

class QDataWidgetMapper;
class VCVERadizoDesigner;

// Adapts one of the designer's dialogs, whose widgets it finds by name; what it doesn't find it leaves. It is the dialog's child.
class VCVERadizoDlgModificador : public QObject
{
    Q_OBJECT
public:
    VCVERadizoDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo);

    int GetSourceTypeComboValue(QString const &szCombo) const;         // a VERadizoItem::SourceType; -1 without that combo

protected:
    // Into the cell of the current row that this widget shows, if any. The dialog sees it as an edit.
    void EscribeEnMapper(QDataWidgetMapper *pMapper, QString const &szWidget, QVariant const &valor) const;

    VCVERadizoDesigner *const m_pDesigner;
    QWidget *const m_pDialogo;
};
