#pragma once
#include "formula/vcformula.h"
#include "model/values/vcidentificadorprimario.h"
#include "shell/windows/vcdialog.h"
#include <QAbstractItemDelegate>

class QTableWidget;
class VCEnumList;

// Base of the dialogs with a table of formulas. When the dialog opens, the first row is being edited.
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
    QList<QPair<QString, VCFormula>> LeeFilas();             // closes the open editor first, which commits it
    void showEvent(QShowEvent *pEvent) override;

private:
    QTableWidget *m_pTabla;
};

// Dialog with one formula for each name. Surplus formulas are dropped.
class VCFormulaListDlg : public VCTablaFormulasDlg
{
    Q_OBJECT
public:
    VCFormulaListDlg(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, QStringList const *paszNombres,
                     QList<VCFormula> const &formulas, QString const &szTitulo, QWidget *pParent = nullptr);

    void accept() override;

    QList<VCFormula> m_aFormulas;                            // set on accept, without the empty ones at the end
};

// Dialog with pairs of an identifier and its formula.
class VCFormulaIdentificadorListDlg : public VCTablaFormulasDlg
{
    Q_OBJECT
public:
    VCFormulaIdentificadorListDlg(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, VCEnumList const &candidatos,
                                  QList<QPair<VCIdentificadorPrimario, VCFormula>> const &pares, QString const &szTitulo,
                                  QWidget *pParent = nullptr);

    void accept() override;

    QList<QPair<VCIdentificadorPrimario, VCFormula>> m_aPares;       // set on accept, without incomplete rows
};
