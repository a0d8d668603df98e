#pragma once
#include "shell/editors/vctextedit.h"
#include <QCompleter>

class QSortFilterProxyModel;
class VCModelUnion;

// Completes dotted paths: each part is a level of the model's tree.
class VCCompleter : public QCompleter
{
    Q_OBJECT
public:
    using QCompleter::QCompleter;

    QString pathFromIndex(QModelIndex const &index) const override;
    QStringList splitPath(QString const &szPath) const override { return szPath.split(QLatin1Char('.')); }
};

// The text of a formula in the built-in language. While a name is typed it offers those of the list that its mark
// selects; Ctrl+E asks for them, Ctrl+Shift+E ends that for good.
class VCEditFormulaNativa : public VCTextEdit
{
    Q_OBJECT
public:
    explicit VCEditFormulaNativa(QWidget *pParent = nullptr);

    // None is owned.
    void SetModelCampos(QAbstractItemModel *pModel) { m_pCampos = pModel; }
    void SetModelConstantes(QAbstractItemModel *pModel) { m_pConstantes = pModel; }
    void SetModelVariablesGlobales(QAbstractItemModel *pModel) { m_pVariablesGlobales = pModel; }
    void SetModelFuncionesDll(QAbstractItemModel *pModel) { m_pFuncionesDll = pModel; }
    void SetModelFuncionesProceso(QAbstractItemModel *pModel) { m_pFuncionesProceso = pModel; }
    void SetModelFuncionesCampo(QAbstractItemModel *pModel) { m_pFuncionesCampo = pModel; }
    // These three have no mark and are offered together.
    void SetModelVariablesLocales(QAbstractItemModel *pModel) { AddModelPalabras(pModel); }
    void SetModelVariablesSistema(QAbstractItemModel *pModel) { AddModelPalabras(pModel); }
    void SetModelFunciones(QAbstractItemModel *pModel) { AddModelPalabras(pModel); }

signals:
    // What was typed of the name is gone by then: the receiver writes it whole.
    void completado(QAbstractItemModel *pModel, QModelIndex const &index);

public slots:
    void onInsertCompletion(QModelIndex const &index);

protected:
    bool event(QEvent *pEvent) override;
    void keyPressEvent(QKeyEvent *pEvent) override;

private:
    struct Oferta
    {
        QAbstractItemModel *pModel = nullptr;
        int nInicio = 0;                                     // in the line, of what a choice replaces
        QString szPrefijo;
    };

    void AddModelPalabras(QAbstractItemModel *pModel);
    bool EsTeclaDeLista(QKeyEvent const *pEvent) const;
    Oferta GetOferta(QString const &szAntes, bool bPedida) const;
    Oferta GetOfertaCampo(QString const &szAntes, int nMarca) const;
    void Prepara(Oferta const &oferta);
    bool EsNombreEntero(Oferta const &oferta);
    void Ofrece(Oferta const &oferta);

    VCCompleter *m_pCompleter;
    VCModelUnion *m_pUnion;
    QSortFilterProxyModel *m_pPalabras;                      // the union, sorted
    QAbstractItemModel *m_pCampos = nullptr;
    QAbstractItemModel *m_pConstantes = nullptr;
    QAbstractItemModel *m_pVariablesGlobales = nullptr;
    QAbstractItemModel *m_pFuncionesDll = nullptr;
    QAbstractItemModel *m_pFuncionesProceso = nullptr;
    QAbstractItemModel *m_pFuncionesCampo = nullptr;
    int m_nInicio = 0;                                       // of the offer that is shown
    bool m_bCompletar = true;
};
