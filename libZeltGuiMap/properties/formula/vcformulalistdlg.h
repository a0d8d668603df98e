#pragma once
#include "formula/vcformula.h"
#include "model/values/vcidentificadorprimario.h"
#include "shell/windows/vcdialog.h"
#include <QAbstractItemDelegate>

class QTableWidget;
class VCEnumList;

// Base of the dialogs with a table of formulas, whose first cell is being edited from the start.
class VCTablaFormulasDlg : public VCDialog
{
    Q_OBJECT
public:
    bool eventFilter(QObject *pObjeto, QEvent *pEvent) override;

public slots:
    void editFirst();
    void onCloseEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint);

protected:
    VCTablaFormulasDlg(QString const &szTitulo, QString const &szSettings, QWidget *pParent);

    void CreaTabla(QString const &szPrimeraColumna, QAbstractItemDelegate *pDelegate);
    void AddFila(QString const &szTexto, bool bTextoEditable, VCFormula const &formula);
    QList<QPair<QString, VCFormula>> LeeFilas();             // ends the edit that is open
    void showEvent(QShowEvent *pEvent) override;

private:
    QTableWidget *m_pTabla;
};

// A formula for each name. Those beyond the names are dropped.
class VCFormulaListDlg : public VCTablaFormulasDlg
{
    Q_OBJECT
public:
    VCFormulaListDlg(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, QStringList const *paszNombres,
                     QList<VCFormula> const &formulas, QString const &szTitulo, QWidget *pParent = nullptr);

    void accept() override;

    QList<VCFormula> m_aFormulas;                            // set by accepting; without the empty ones at the end
};

// A formula for any of some identifiers.
class VCFormulaIdentificadorListDlg : public VCTablaFormulasDlg
{
    Q_OBJECT
public:
    VCFormulaIdentificadorListDlg(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, VCEnumList const &candidatos,
                                  QList<QPair<VCIdentificadorPrimario, VCFormula>> const &pares, QString const &szTitulo,
                                  QWidget *pParent = nullptr);

    void accept() override;

    QList<QPair<VCIdentificadorPrimario, VCFormula>> m_aPares;       // set by accepting; only rows that have both
};
