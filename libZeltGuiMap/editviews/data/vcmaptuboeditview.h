#pragma once
#include "editviews/base/vcmapobjetoeditview.h"
#include "formula/vcformula.h"

class VCEditFormulaIdentificadorListTubos;

// Edits the capillaries (capilares) of a pipe for records or lists: the formulas that fill
// the fields of the destination table.
class VCMapTuboEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapTuboEditView(VCMapObjeto *pTubo, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

public slots:
    void onCapilaresAutomaticos();                        // adds those for fields that both tables have

private:
    void CreaBarra();
    VCMapObjeto const *GetTablaOrigen() const;            // these two: null if the table isn't loaded
    VCMapObjeto const *GetTablaDestino() const;
    QList<QVariant> GetCandidatos() const;
    void Cambia(QString const &szPaso, std::function<void()> const &cambia);
    void onChangeSelection();

    const bool m_bDeLista;
    const int m_nFila;                                    // row of the property that contains the formulas
    VCEditFormulaIdentificadorListTubos *m_pLista;
    QAction *m_pActionNuevo, *m_pActionBorrar, *m_pActionAutomaticos, *m_pActionSubir, *m_pActionBajar;
    QList<QPair<VCIdentificadorPrimario, VCFormula>> m_aCapilares;           // contents of m_pLista before a change
    bool m_bCambiando = false;
};
using VCMapTuboFichaEditView = VCMapTuboEditView;
using VCMapTuboListaEditView = VCMapTuboEditView;
