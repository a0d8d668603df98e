#pragma once
#include "vcveradizodlgmodificador.h"
#include <QMap>

class VCVERadizoFieldEditControl;

// Gives edits that hold a column or a condition an expression control over the same text; the print-when at once.
class VCVERadizoFieldPropDlgModificador : public VCVERadizoDlgModificador
{
    Q_OBJECT
public:
    // The mapper of a dialog that edits a list of entries: the controls then write into its model. Else null.
    VCVERadizoFieldPropDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo, QDataWidgetMapper *pMapper);

    // The caller places the control; null without such an edit. szValorVacio, if any, is what a first, blank entry writes.
    VCVERadizoFieldEditControl *CambiaLineEditPorFormula(QString const &szEdit, bool bEsScript, QString const &szValorVacio);
    VCVERadizoFieldEditControl *CambiaTextEditPorFormula(QString const &szEdit, bool bEsScript, QString const &szValorVacio);
    // The first of these; then edit and control share the edit's place.
    VCVERadizoFieldEditControl *PonJuntoA(QString const &szEdit, bool bEsScript, QString const &szValorVacio = QString());
    // From here on the control shows only for the source types that read data sources. pDonde null: the dialog.
    void SetComboSourceType(QString const &szCombo, VCVERadizoFieldEditControl *pControl, QObject *pDonde);

public slots:
    void onSourceTypeChanged(int nTipo);
    void onTextEdited(QString const &szTexto);
    void onMapperCurrentIndexChanged(int nFila);

private:
    VCVERadizoFieldEditControl *CreaControl(QString const &szEdit, bool bEsScript, QString const &szValorVacio);

    QMap<QString, VCVERadizoFieldEditControl *> m_controles;           // by the name of their edit
    VCVERadizoFieldEditControl *m_pControlSegunTipo = nullptr;
    QDataWidgetMapper *m_pMapper;
};
