#pragma once
#include "vcveradizodlgmodificador.h"
#include <QMap>

class VCVERadizoFieldEditControl;

// Adds controls to edits that contain a column or a condition. Control and edit change the same text. The
// constructor does this for the edit "printWhen".
class VCVERadizoFieldPropDlgModificador : public VCVERadizoDlgModificador
{
    Q_OBJECT
public:
    // pMapper: for a dialog that edits a list of entries. The controls then write into its model. Null for other dialogs.
    VCVERadizoFieldPropDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo, QDataWidgetMapper *pMapper);

    // Return a control, which the caller must add to a layout, or null if there is no such edit. If szValorVacio isn't
    // empty, the control gets a blank first entry that writes this text.
    VCVERadizoFieldEditControl *CambiaLineEditPorFormula(QString const &szEdit, bool bEsScript, QString const &szValorVacio);
    VCVERadizoFieldEditControl *CambiaTextEditPorFormula(QString const &szEdit, bool bEsScript, QString const &szValorVacio);
    // Calls CambiaLineEditPorFormula() and places the control beside the edit.
    VCVERadizoFieldEditControl *PonJuntoA(QString const &szEdit, bool bEsScript, QString const &szValorVacio = QString());
    // Shows the control only for source types that read data sources. pDonde contains the combo box; null: the dialog does.
    void SetComboSourceType(QString const &szCombo, VCVERadizoFieldEditControl *pControl, QObject *pDonde);

public slots:
    void onSourceTypeChanged(int nTipo);
    void onTextEdited(QString const &szTexto);
    void onMapperCurrentIndexChanged(int nFila);

private:
    VCVERadizoFieldEditControl *CreaControl(QString const &szEdit, bool bEsScript, QString const &szValorVacio);

    QMap<QString, VCVERadizoFieldEditControl *> m_controles;           // by the object name of the edit
    VCVERadizoFieldEditControl *m_pControlSegunTipo = nullptr;
    QDataWidgetMapper *m_pMapper;
};
