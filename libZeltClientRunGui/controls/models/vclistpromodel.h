#pragma once
#include "formula/vcformula.h"
#include "vccampolista.h"
#include "vcmodelodelista.h"
#include <QIcon>

// One text and one icon for each record of a list. Lists, boxes and the editors of cells show it.
class VCListProModel : public VCModeloDeLista
{
    Q_OBJECT
public:
    explicit VCListProModel(QObject *pParent = nullptr);

    // Take the processor. The icon's path may be empty.
    void Init(VCProcesadorListaClient *pLista, QString const &szCampo, QString const &szCampoIcono = QString());
    void Init(VCProcesadorListaClient *pLista, VCFormula const &formula, QString const &szCampoIcono);
    void SetIconoVacio(QIcon const &icono);               // of records without a picture; all icons get its size

    int columnCount(QModelIndex const & = QModelIndex()) const override { return 1; }
    QVariant data(QModelIndex const &index, int nRole) const override;

    using VCModeloDeLista::SetTabladir;
    void SetTabladir(VCTabladir *pTabladir, bool bOrdenar);              // by the field that is shown

private:
    QIcon ConstruirIcono(QImage imagen) const;

    QString m_szCampo;                                    // the path that is shown; empty: the formula
    VCCampoLista m_campo;
    VCFormula m_formula;
    VCCampoLista m_campoIcono;
    QIcon m_iconoVacio;
};
