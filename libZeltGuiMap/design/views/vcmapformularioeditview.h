#pragma once
#include "vcmapdisenoeditview.h"

class VCFormulario;

// The designer of a form.
class VCMapFormularioEditView : public VCMapDisenoEditView
{
    Q_OBJECT
public:
    explicit VCMapFormularioEditView(VCMapObjeto *pFormulario, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    VCTrackerContenedor *GetTrackerActivo() const override { return m_pTracker; }
    void Reset() override;
    void SelectMapObjeto(VCMapObjeto *pObjeto) override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

public slots:
    void OnAplicarLayouts();
    void OnPrevisualizar();

protected:
    QList<VCTrackerContenedor *> GetTrackers() const override { return {m_pTracker}; }
    void OnMapControlAdded(VCMapObjeto *pControl) override;
    void UpdateUserInterface() override;
    void OnUpdateViewMOInsertado(VCMapObjeto const *pObjeto) override;
    void OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun) override;
    void showEvent(QShowEvent *pEvento) override;

private:
    bool Muestra(VCMapObjeto const *pObjeto) const;
    void Caduca();

    // --- vcmapformularioeditview_herramientas.cpp ---
    void CreateActionsNuevoControl();
    QMenu *CreateToolButtonGrupoNuevoControl(QString const &szTitulo, QIcon const &icono);
    void CreateActionsLayouts(QMenu *pMenu);
    void CedeLetrasAlMenu();
    void populateMenuNuevoControlSvg();
    void onNewControlSvg(VCMapObjeto const *pSvgcontrol);

    VCTrackerContenedor *m_pTracker;
    VCFormulario *m_pFormulario;
    QAction *m_pActionAplicarLayouts;
    QMenu *m_pMenuSvg = nullptr;
    // The object of the last notice, if this view doesn't show it. Cached, because moving
    // many controls sends hundreds of notices.
    mutable VCObjetoVivo m_pAjeno;
    bool m_bCaducado = false;                            // true: shown objects changed while this was hidden
};
