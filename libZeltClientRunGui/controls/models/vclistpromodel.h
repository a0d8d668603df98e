#pragma once
#include "formula/vcformula.h"
#include "vccampolista.h"
#include "vcmodelodelista.h"
#include <QIcon>

// Model with a text and an icon for each record of a list. Used by lists, combo boxes and cell editors.
class VCListProModel : public VCModeloDeLista
{
    Q_OBJECT
public:
    explicit VCListProModel(QObject *pParent = nullptr);

    // Take ownership of the processor. The path of the icon may be empty.
    void Init(VCProcesadorListaClient *pLista, QString const &szCampo, QString const &szCampoIcono = QString());
    void Init(VCProcesadorListaClient *pLista, VCFormula const &formula, QString const &szCampoIcono);
    void SetIconoVacio(QIcon const &icono);               // for records without a picture; all icons get its size

    int columnCount(QModelIndex const & = QModelIndex()) const override { return 1; }
    QVariant data(QModelIndex const &index, int nRole) const override;

    using VCModeloDeLista::SetTabladir;
    void SetTabladir(VCTabladir *pTabladir, bool bOrdenar);              // bOrdenar: sorts by the shown field

private:
    QIcon ConstruirIcono(QImage imagen) const;

    QString m_szCampo;                                    // path of the shown field; empty: shows m_formula
    VCCampoLista m_campo;
    VCFormula m_formula;
    VCCampoLista m_campoIcono;
    QIcon m_iconoVacio;
};
