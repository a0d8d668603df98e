#pragma once
#include "shell/editors/vctextedit.h"
#include <QCompleter>

class QSortFilterProxyModel;
class VCModelUnion;

// Completes paths with dots. Each part of a path is a level of the model's tree.
class VCCompleter : public QCompleter
{
    Q_OBJECT
public:
    using QCompleter::QCompleter;

    QString pathFromIndex(QModelIndex const &index) const override;
    QStringList splitPath(QString const &szPath) const override { return szPath.split(QLatin1Char('.')); }
};

// Editor for a formula in the built-in language. While the user types a name, it offers the names that match. The
// mark before the name selects the list: $ for global variables, # for fields. Ctrl+E opens the list,
// Ctrl+Shift+E turns completion off in this editor.
class VCEditFormulaNativa : public VCTextEdit
{
    Q_OBJECT
public:
    explicit VCEditFormulaNativa(QWidget *pParent = nullptr);

    // None of the models is owned.
    void SetModelCampos(QAbstractItemModel *pModel) { m_pCampos = pModel; }
    void SetModelConstantes(QAbstractItemModel *pModel) { m_pConstantes = pModel; }
    void SetModelVariablesGlobales(QAbstractItemModel *pModel) { m_pVariablesGlobales = pModel; }
    void SetModelFuncionesDll(QAbstractItemModel *pModel) { m_pFuncionesDll = pModel; }
    void SetModelFuncionesProceso(QAbstractItemModel *pModel) { m_pFuncionesProceso = pModel; }
    void SetModelFuncionesCampo(QAbstractItemModel *pModel) { m_pFuncionesCampo = pModel; }
    // Names of these three kinds have no mark. Their models are offered together, as one list.
    void SetModelVariablesLocales(QAbstractItemModel *pModel) { AddModelPalabras(pModel); }
    void SetModelVariablesSistema(QAbstractItemModel *pModel) { AddModelPalabras(pModel); }
    void SetModelFunciones(QAbstractItemModel *pModel) { AddModelPalabras(pModel); }

signals:
    // Emitted when the user has chosen a name. What was typed of it has been removed: the receiver inserts the whole name.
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
        int nInicio = 0;                                     // where the text to be replaced begins in the line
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
    QSortFilterProxyModel *m_pPalabras;                      // m_pUnion, sorted
    QAbstractItemModel *m_pCampos = nullptr;
    QAbstractItemModel *m_pConstantes = nullptr;
    QAbstractItemModel *m_pVariablesGlobales = nullptr;
    QAbstractItemModel *m_pFuncionesDll = nullptr;
    QAbstractItemModel *m_pFuncionesProceso = nullptr;
    QAbstractItemModel *m_pFuncionesCampo = nullptr;
    int m_nInicio = 0;                                       // Oferta::nInicio of the open list
    bool m_bCompletar = true;
};
