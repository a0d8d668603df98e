#pragma once
#include "editviews/base/vcmapobjetoeditview.h"
#include "formula/vcformula.h"

class VCEditFormulaIdentificadorListTubos;

// Edits the capillaries of a pipe, of records or of lists: for each field of the destination, the formula that fills it.
class VCMapTuboEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapTuboEditView(VCMapObjeto *pTubo, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

public slots:
    void onCapilaresAutomaticos();                        // for the fields that the origin has under the same name

private:
    void CreaBarra();
    VCMapObjeto const *GetTablaOrigen() const;            // both null when they aren't loaded
    VCMapObjeto const *GetTablaDestino() const;
    QList<QVariant> GetCandidatos() const;
    void Cambia(QString const &szPaso, std::function<void()> const &cambia);
    void onChangeSelection();

    const bool m_bDeLista;
    const int m_nFila;                                    // of the property with the formulas
    VCEditFormulaIdentificadorListTubos *m_pLista;
    QAction *m_pActionNuevo, *m_pActionBorrar, *m_pActionAutomaticos, *m_pActionSubir, *m_pActionBajar;
    QList<QPair<VCIdentificadorPrimario, VCFormula>> m_aCapilares;           // as the list showed them before a change
    bool m_bCambiando = false;
};
using VCMapTuboFichaEditView = VCMapTuboEditView;
using VCMapTuboListaEditView = VCMapTuboEditView;
